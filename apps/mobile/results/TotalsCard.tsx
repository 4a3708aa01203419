/*
 * Shows a meal's energy, weight and macros in one card. The energy is rounded once, and that
 * number feeds both the large figure and the sentence for screen readers, so the two can't differ.
 * The layout is either side by side with macro rows or, if tall, stacked with macro columns.
 */
import type { FoodRecordTotals } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { useSpoken } from '../shared/device/useSpoken';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { MacroColumns, MacroRows } from './MacroBars';

interface TotalsCardProps {
  /**
   * May have fractions; energy and weight are rounded here for display.
   */
  totals: FoodRecordTotals;
  /** The macros have a row of their own below the energy. */
  tall?: boolean;
}

/** The meal as it stands after every change below it. */
export function TotalsCard({ totals, tall }: TotalsCardProps) {
  const palette = usePalette();
  const calories = Math.round(totals.total_calories);
  // Serves as the label of the figure and goes to useSpoken as well, so the wording is the same in
  // both.
  const spoken = `总热量${calories}千卡`;
  useSpoken(spoken);
  // Beside the macros a figure above 999 shrinks with its digits: 1234 gets 208 / 4 = 52 and 12345
  // gets 42, while 999 stays at 60. The tall layout keeps 60 throughout.
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text size="sm" tone="textSecondary">
          总热量
        </Text>
        <View style={[styles.weight, { backgroundColor: palette.soft }]}>
          <Icon name="scales" size={14} color={palette.textSecondary} />
          <Text size="xs" tone="textSecondary">{`约 ${Math.round(totals.total_weight_grams)}g`}</Text>
        </View>
      </View>
      <View style={tall ? styles.tall : styles.figures}>
        <View accessible role="status" aria-label={spoken}>
          <Figure value={calories} unit="kcal" size={60} style={!tall && longFigure(calories)} />
        </View>
        {tall ? <MacroColumns totals={totals} /> : <MacroRows totals={totals} />}
      </View>
    </Card>
  );
}

/** Leaves the macros their room on a narrow phone. */
const longFigure = (value: number) => value > 999 && { fontSize: Math.round(208 / String(value).length) };

const styles = StyleSheet.create({
  card: { padding: spacing.xl, paddingTop: 14, paddingBottom: spacing.lg },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  weight: {
    height: 24,
    paddingHorizontal: 10,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
  tall: { marginTop: spacing.sm },
  figures: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.md,
  },
});
