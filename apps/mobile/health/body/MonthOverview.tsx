/*
 * Lists the latest weight, today's water and the average daily water from a summary that is
 * already loaded. The figures belong to the summary and don't follow the day that the page is
 * about.
 */
import type { BodyMetricsSummary } from '@velmora/client';
import { toWhole } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

export function MonthOverview({ summary }: { summary: BodyMetricsSummary }) {
  const { divider } = usePalette();
  const { latest_weight, today_water, avg_daily_water_ml } = summary;
  // Without a weight the value becomes '--' and the unit is dropped with it. Missing water is left
  // to toWhole, and its unit stays.
  const rows = [
    { label: '最近体重', value: latest_weight?.value ?? '--', unit: latest_weight && 'kg' },
    { label: '今日喝水', value: toWhole(today_water?.total), unit: 'ml' },
    { label: '月均喝水', value: toWhole(avg_daily_water_ml), unit: 'ml' },
  ];
  // What is left of a row after its label goes to Figure as props, so a field added to a row
  // reaches Figure too. The label is also the key and has to be unique.
  return (
    <Card style={styles.card}>
      <CardTitle title="本月概览" />
      {rows.map(({ label, ...figure }, index) => (
        <View key={label} style={[styles.row, index > 0 && { borderColor: divider, borderTopWidth: 0.5 }]}>
          <Text tone="textSecondary" style={styles.label}>
            {label}
          </Text>
          <Figure size={18} {...figure} />
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl, paddingBottom: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', height: 46 },
  label: { flex: 1 },
});
