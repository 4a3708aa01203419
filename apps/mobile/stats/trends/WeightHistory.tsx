/*
 * Lists the weights in groups by month, each under a heading with the month's total change. A row
 * shows the day, the change since the weight before, the weight itself and a delete button. Groups
 * and changes arrive ready-made, so nothing is sorted or subtracted here. A deletion is only
 * reported to the parent, which passes back the id that is under way.
 */
import type { WeightEntry } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { WeightMonthGroup } from './trendDays';
import { TrendDelete } from './TrendDelete';
import { formatSignedChange, formatTrendDay, formatTrendValue } from './trendTexts';

interface WeightHistoryProps {
  /**
   * Two groups can have the same label, such as February of two years, so key tells them apart.
   * totalChange stays within the month, while an entry's delta may reach back into an older one.
   * Both can be undefined, for a month with one weight and for the very first weight.
   */
  groups: WeightMonthGroup[];
  /** The id of the entry that is being deleted. */
  deleting?: string;
  onDelete: (entry: WeightEntry) => void;
}

export function WeightHistory({ groups, deleting, onDelete }: WeightHistoryProps) {
  const { divider } = usePalette();
  // Rows after the first draw their own top line; the first already has the line below the month's
  // heading.
  return (
    <Card style={styles.card}>
      <CardTitle title="历史记录" />
      {groups.length ? null : <Text tone="textSecondary">还没有体重记录</Text>}
      {groups.map(({ key, label, totalChange, items }) => (
        <View key={key}>
          <View style={[styles.month, { borderColor: divider }]}>
            <Text strong>{label}</Text>
            <Text size="sm" tone="textSecondary">{`总变化 ${formatSignedChange(totalChange)}kg`}</Text>
          </View>
          {items.map((entry, index) => {
            // Without the check for undefined, an entry that has no id would look busy whenever
            // nothing is being deleted.
            const busy = deleting !== undefined && deleting === entry.id;
            const day = formatTrendDay(entry.date);
            return (
              <View
                key={entry.id ?? index}
                style={[
                  styles.row,
                  index > 0 && { borderColor: divider, borderTopWidth: 0.5 },
                  busy && styles.busy,
                ]}
              >
                <Text style={styles.day}>{day}</Text>
                <Text size="sm" tone="textSecondary" style={styles.change}>
                  {`${formatSignedChange(entry.delta)}kg`}
                </Text>
                <Figure size={18} value={formatTrendValue(entry.value)} unit="kg" />
                <TrendDelete
                  kind="weight"
                  label={`删除 ${day} 的体重记录`}
                  busy={busy}
                  disabled={deleting !== undefined}
                  onPress={() => onDelete(entry)}
                />
              </View>
            );
          })}
        </View>
      ))}
    </Card>
  );
}

/**
 * The change takes the free width and so pushes the weight and the button to the right edge.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl, paddingBottom: spacing.md },
  month: {
    height: 38,
    borderBottomWidth: 0.5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, height: 52 },
  day: { minWidth: 42 },
  change: { flex: 1 },
  busy: { opacity: 0.5 },
});
