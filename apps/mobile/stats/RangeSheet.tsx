/*
 * A sheet that offers the periods in RANGES as a group of radio buttons. It keeps no choice of its
 * own: current marks the chosen row and onSelect reports a tap, after which the parent decides
 * what changes and whether the sheet closes.
 */
import type { StatsRange } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../shared/overlays/Sheet';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { RANGES } from './statsModel';

/**
 * Tapping a row calls onSelect but not onClose, so a parent that wants the sheet to close on a
 * choice has to do that in onSelect. Tapping the row that is already chosen reports it as well.
 */
interface RangeSheetProps {
  visible: boolean;
  current: StatsRange;
  onClose: () => void;
  onSelect: (range: StatsRange) => void;
}

export function RangeSheet({ visible, current, onClose, onSelect }: RangeSheetProps) {
  // The rows come from the keys of RANGES, in the order in which they are written there, so a new
  // period needs no change here. The cast is needed because Object.keys is typed as string[].
  const palette = usePalette();
  return (
    <Sheet visible={visible} onClose={onClose} title="统计周期">
      <View role="radiogroup" aria-label="统计周期" style={styles.rows}>
        {(Object.keys(RANGES) as StatsRange[]).map((range) => {
          const { label, period } = RANGES[range];
          const on = range === current;
          return (
            <Touchable
              key={range}
              role="radio"
              aria-checked={on}
              label={`${label}，${period}`}
              onPress={() => onSelect(range)}
              style={[
                styles.row,
                on
                  ? { backgroundColor: palette.selected, borderColor: palette.brand }
                  : { backgroundColor: palette.card, borderColor: palette.line },
              ]}
            >
              <View style={styles.words}>
                <Text strong={on}>{label}</Text>
                <Text size="sm" tone="textSecondary">
                  {period}
                </Text>
              </View>
              {on ? (
                <>
                  <Icon name="check" size={16} color={palette.brandText} />
                  <Text size="sm" tone="brandText">
                    已选
                  </Text>
                </>
              ) : null}
            </Touchable>
          );
        })}
      </View>
    </Sheet>
  );
}

/**
 * A row has a border whether chosen or not and merely changes its colour, so choosing doesn't
 * shift the layout. The words take the free width and push the check mark to the end.
 */
const styles = StyleSheet.create({
  rows: { gap: spacing.md },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
    borderWidth: 1,
    borderRadius: radius.md,
  },
  words: { flex: 1 },
});
