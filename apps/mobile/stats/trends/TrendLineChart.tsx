/*
 * Shows a series of weights as a line, with a sentence on its change and the number of days that
 * have a weight. The known points supply the figures in the texts, while the chart gets the whole
 * series with its gaps. Without any known point only emptyText appears.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { LineChart } from './LineChart';
import type { TrendPoint } from './trendDays';
import { formatSignedChange, formatTrendDay, formatTrendValue } from './trendTexts';

interface TrendLineChartProps {
  points: TrendPoint[];
  accent: string;
  emptyText: string;
}

export function TrendLineChart({ points, accent, emptyText }: TrendLineChartProps) {
  // Only null is dropped; a value of 0 would stay.
  const known = points.flatMap(({ date, value }) => (value === null ? [] : { date, value }));
  // Both are missing only when nothing is known. A single weight is first and last at once, so its
  // change is 0.
  const [first, last] = [known[0], known.at(-1)];
  if (!first || !last) {
    return (
      <Text tone="textSecondary" style={styles.empty}>
        {emptyText}
      </Text>
    );
  }
  const values = known.map(({ value }) => value);
  const [from, to] = [formatTrendDay(first.date), formatTrendDay(last.date)];
  // Where the line begins and ends is told below: the first weight may be younger than the axis.
  const axis = [0, Math.floor(points.length / 2), -1].map((at) => formatTrendDay(points.at(at)?.date));
  // From the first weight to the last, not from highest to lowest: 60, 63, 59 gives -1, though the
  // label names 63 and 59 as extremes.
  const change = formatSignedChange(last.value - first.value);
  const most = formatTrendValue(Math.max(...values));
  const least = formatTrendValue(Math.min(...values));
  // The chart needs the nulls too, or its values would no longer line up with the axis, which is
  // taken from points.
  return (
    <>
      <LineChart
        values={points.map(({ value }) => value)}
        color={accent}
        formatValue={formatTrendValue}
        axis={axis}
        label={`体重折线图，最高 ${most}千克，最低 ${least}千克，${from} 到 ${to}，变化 ${change}千克`}
      />
      <View style={styles.notes}>
        <Text size="sm" strong>{`${from} 到 ${to}：${change}kg`}</Text>
        <Text size="sm" tone="textSecondary">{`有体重数据的自然日：${known.length} 天`}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  empty: { textAlign: 'center', paddingVertical: spacing.xl },
  notes: {
    marginTop: spacing.lg,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: spacing.md,
  },
});
