import type { FoodRecordTotals } from '@velmora/client';
import { clamp, toTenth } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { Bar } from '../shared/Bar';
import { Card } from '../shared/Card';
import { usePalette } from '../shared/ColorScheme';
import { Figure } from '../shared/Figure';
import { Icon } from '../shared/Icon';
import { Text } from '../shared/Text';
import { spacing } from '../shared/theme';
import { macros } from './resultModel';

/** The meal as it stands after every change below it. */
export function TotalsCard({ totals }: { totals: FoodRecordTotals }) {
  const palette = usePalette();
  const calories = Math.round(totals.total_calories);
  const amounts = macros.map((macro) => ({ ...macro, grams: totals[`total_${macro.key}`] }));
  const most = Math.max(1, ...amounts.map(({ grams }) => grams));
  const longest = Math.max(...amounts.map(({ grams }) => String(toTenth(grams)).length));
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
      <View style={styles.figures}>
        <View accessible role="status" aria-live="polite" aria-label={`总热量${calories}千卡`}>
          <Figure value={calories} unit="kcal" size={60} style={longFigure(calories)} />
        </View>
        <View style={styles.macros}>
          {amounts.map(({ key, label, grams }) => (
            <View key={key} style={styles.macro}>
              <Text size="xs" tone="textSecondary" style={styles.name}>
                {label}
              </Text>
              <Bar
                label={label}
                progress={clamp(Math.round((grams / most) * 100), 6, 100)}
                color={palette[key]}
                style={styles.bar}
              />
              <Figure
                value={toTenth(grams)}
                unit="g"
                size={15}
                tone={key}
                style={[styles.amount, { width: Math.max(4, longest) * 9 + 14 }]}
              />
            </View>
          ))}
        </View>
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
  figures: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.md,
  },
  macros: { flex: 1, maxWidth: 162, marginTop: 5 },
  macro: { height: 22, flexDirection: 'row', alignItems: 'center' },
  name: { width: 41 },
  bar: { flex: 1 },
  amount: { textAlign: 'right' },
});
