/*
 * Shows a small titled panel of supplement totals, used on the home screen for nutrients without a
 * target and for functional components.
 */
import type { SupplementComponent } from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { figureFont, radius, spacing } from '../../shared/views/theme';
import { nutrientAmount } from './micronutrientsModel';

interface SupplementTotalsPanelProps {
  title: string;
  note: string;
  /**
   * Missing and empty lists are treated alike: the panel is not drawn.
   */
  items?: SupplementComponent[];
  testID: string;
}

/**
 * At most six items are shown, which at a third of the width each makes two rows; of eight the
 * last two are left out. Amounts pass through `normalizeNumber` before they are formatted, and a
 * missing unit adds nothing. An item without a code takes its index as key.
 */
export function SupplementTotalsPanel({ title, note, items = [], testID }: SupplementTotalsPanelProps) {
  const palette = usePalette();
  if (!items.length) return null;
  return (
    <View testID={testID} style={[styles.panel, { backgroundColor: palette.soft }]}>
      <Text size="sm" strong>
        {title}
        <Text size="xs" tone="textSecondary" style={styles.note}>{`  ${note}`}</Text>
      </Text>
      <View style={styles.items}>
        {items.slice(0, 6).map(({ code, name, amount, unit }, index) => (
          <View key={code ?? index} style={styles.item}>
            <Text size="xs" tone="textSecondary" numberOfLines={1}>
              {name}
            </Text>
            <Text size="sm" numberOfLines={1} style={styles.amount}>
              {`${nutrientAmount(normalizeNumber(amount))}${unit ?? ''}`}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * `note` sets its weight itself because it is nested in the strong title and would inherit that
 * one. Three items of 33.3% stay just under the full width, so the third doesn't wrap.
 */
const styles = StyleSheet.create({
  panel: { marginTop: spacing.md, padding: spacing.md, borderRadius: radius.md },
  note: { fontWeight: '400' },
  items: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.sm, marginTop: spacing.sm },
  item: { width: '33.3%', paddingRight: spacing.sm },
  amount: { fontFamily: figureFont.strong },
});
