/*
 * Lays out the totals of a record as cells in a wrapping card, three to a line.
 */
import type { FoodRecord } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Card } from '../shared/views/Card';
import { spacing } from '../shared/views/theme';
import { recordTotals } from './recordModel';
import { SummaryCell } from './SummaryCell';

export function RecordTotals({ record }: { record: FoodRecord }) {
  // The first total is the highlighted one, so the order in which recordTotals returns them
  // decides which leads.
  return (
    <Card style={styles.card}>
      {recordTotals(record).map((total, index) => (
        <View key={total.label} style={styles.cell}>
          <SummaryCell {...total} highlight={index === 0} />
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 14, padding: spacing.xl },
  cell: { width: '33.3%' },
});
