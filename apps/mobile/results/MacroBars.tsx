/*
 * Turns the macro totals of a meal into bars that can be compared with each other, in two layouts.
 * Both take their figures from barsOf, which scales the bars against the largest amount; a full
 * bar therefore means the largest macro, not a goal that was reached.
 */
import type { FoodRecordTotals } from '@velmora/client';
import { clamp, toTenth } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { Bar } from '../shared/views/Bar';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { macros } from './resultModel';

interface MacroBarsProps {
  totals: FoodRecordTotals;
}

/** Each beside the largest of them. */
function barsOf(totals: FoodRecordTotals) {
  // The key of a macro picks its total by name, so a new entry in macros needs a matching total_
  // field.
  const amounts = macros.map((macro) => ({ ...macro, grams: totals[`total_${macro.key}`] }));
  // The floor of 1 keeps the division below from being 0 / 0 when the meal has no macros at all.
  const most = Math.max(1, ...amounts.map(({ grams }) => grams));
  // Scales from the unrounded grams: 60, 30 and 2 give 100, 50 and 3, and the last is lifted to 6
  // so that a sliver stays visible. An amount of 0 gets that sliver too.
  return amounts.map(({ grams, ...macro }) => ({
    ...macro,
    grams: toTenth(grams),
    progress: clamp(Math.round((grams / most) * 100), 6, 100),
  }));
}

/** One below the other, narrow enough to stand beside the energy. */
export function MacroRows({ totals }: MacroBarsProps) {
  const palette = usePalette();
  const bars = barsOf(totals);
  // Gives the amounts one common width, so the bars beside them end at the same place. With 123.4
  // as the longest, 5 characters make 5 * 9 + 14 = 59; shorter ones count as 4 and make 50.
  const longest = Math.max(4, ...bars.map(({ grams }) => String(grams).length));
  return (
    <View style={styles.rows}>
      {bars.map(({ key, label, grams, progress }) => (
        <View key={key} style={styles.row}>
          <Text size="xs" tone="textSecondary" style={styles.name}>
            {label}
          </Text>
          <Bar label={label} progress={progress} color={palette[key]} style={styles.bar} />
          <Figure
            value={grams}
            unit="g"
            size={15}
            tone={key}
            style={[styles.amount, { width: longest * 9 + 14 }]}
          />
        </View>
      ))}
    </View>
  );
}

/** Side by side, over the whole width. */
export function MacroColumns({ totals }: MacroBarsProps) {
  const palette = usePalette();
  return (
    <View style={styles.columns}>
      {barsOf(totals).map(({ key, label, grams, progress }) => (
        <View key={key} style={styles.column}>
          <Bar label={label} progress={progress} color={palette[key]} style={styles.above} />
          <Text size="sm" tone="textSecondary">
            {label}
          </Text>
          <Figure value={grams} unit="g" size={18} tone={key} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { flex: 1, maxWidth: 162, marginTop: 5 },
  row: { height: 22, flexDirection: 'row', alignItems: 'center' },
  name: { width: 41 },
  bar: { flex: 1 },
  amount: { textAlign: 'right' },
  columns: { marginTop: spacing.lg, marginBottom: 4, flexDirection: 'row', gap: spacing.md },
  column: { flex: 1 },
  above: { marginBottom: 6 },
});
