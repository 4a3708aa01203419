/*
 * Lists the weights recorded on one day in a card, each with its value, short date and a delete
 * link. The entries come from the summary handed in through weightsOn, so the card fetches nothing
 * itself. Pressing a link hands the entry's id and the dialog texts to ask from useBodyDeletion,
 * and the deleting value from the same hook marks the row that is being removed.
 */
import type { BodyMetricsSummary, WeightEntry } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { useBodyDeletion } from '../../shared/body/useBodyDeletion';
import { formatShortDate } from '../../shared/dateTexts';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { DeleteLink } from '../DeleteLink';
import { weightsOn } from './bodyDay';

interface WeightRecordsProps {
  date: string;
  /** What it is called. */
  day: string;
  summary: BodyMetricsSummary;
}

export function WeightRecords({ date, day, summary }: WeightRecordsProps) {
  const { divider } = usePalette();
  // Rows compare this id with their own only after checking it for undefined. Otherwise an entry
  // without an id would look busy while nothing is being deleted.
  const { deleting, ask } = useBodyDeletion('删除体重记录失败');
  // Newest first, and a fresh array, since weightsOn filters before it sorts and so leaves the
  // summary's own order alone.
  const entries = weightsOn(date, summary);
  // An entry's id may be undefined and is passed on as it is, with the incomplete text beside it.
  const remove = (entry: WeightEntry) =>
    ask({
      id: entry.id,
      date,
      incomplete: '这条体重记录信息不完整，请刷新后重试。',
      title: '删除体重记录',
      message: `确定删除 ${entry.date} 的 ${entry.value}kg 吗？`,
      remove: apiClient.deleteBodyWeightRecord,
    });
  return (
    <Card style={styles.card}>
      <CardTitle title={`${day}记录`} />
      {entries.length ? null : <Text tone="textSecondary">这一天还没有体重记录</Text>}
      {entries.map((entry, index) => (
        <View
          key={entry.id ?? index}
          style={[styles.row, index > 0 && { borderColor: divider, borderTopWidth: 0.5 }]}
        >
          <Figure size={18} value={entry.value} unit="kg" />
          <Text size="sm" tone="textSecondary" style={styles.date}>
            {formatShortDate(entry.date)}
          </Text>
          <DeleteLink
            what={`${entry.value}kg`}
            busy={deleting !== undefined && deleting === entry.id}
            onPress={() => remove(entry)}
          />
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl, paddingBottom: spacing.md },
  row: { flexDirection: 'row', alignItems: 'center', height: 46 },
  date: { flex: 1, marginLeft: spacing.sm },
});
