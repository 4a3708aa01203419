import { clamp, toTenth } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { Bar } from '../shared/Bar';
import { Card } from '../shared/Card';
import { usePalette } from '../shared/ColorScheme';
import { Figure } from '../shared/Figure';
import { Icon } from '../shared/Icon';
import { Text } from '../shared/Text';
import { spacing } from '../shared/theme';
import { macros, type ResultTotals } from './resultModel';

/** The meal as it stands after every change below it. */
export function TotalsCard({ totals }: { totals: ResultTotals }) {
  const palette = usePalette();
  const calories = Math.round(totals.calories);
  const most = Math.max(1, totals.protein, totals.carbs, totals.fat);
  const longest = Math.max(...macros.map(({ key }) => String(toTenth(totals[key])).length));
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text size="sm" tone="textSecondary">
          总热量
        </Text>
        <View style={[styles.weight, { backgroundColor: palette.soft }]}>
          <Icon name="scales" size={14} color={palette.textSecondary} />
          <Text size="sm" tone="textSecondary">{`约 ${Math.round(totals.weight)}g`}</Text>
        </View>
      </View>
      <View style={styles.figures}>
        <View accessible role="status" aria-live="polite" aria-label={`总热量${calories}千卡`}>
          <Figure value={calories} unit="kcal" size={60} style={longFigure(calories)} />
        </View>
        <View style={styles.macros}>
          {macros.map(({ key, label }) => (
            <View key={key} style={styles.macro}>
              <Text size="xs" tone="textSecondary" style={styles.name}>
                {label}
              </Text>
              <Bar
                label={label}
                progress={clamp(Math.round((totals[key] / most) * 100), 6, 100)}
                color={palette[key]}
                style={styles.bar}
              />
              <Figure
                value={toTenth(totals[key])}
                unit="g"
                size={13}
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
  macros: { flex: 1, maxWidth: 162 },
  macro: { height: 22, flexDirection: 'row', alignItems: 'center' },
  name: { width: 41 },
  bar: { flex: 1 },
  amount: { fontSize: 16, textAlign: 'right' },
});
