/*
 * Shows the weight trend: the latest weight with its change, a line over thirty days and the
 * history by month. The three parts are derived from one body summary on each render, so they
 * agree with each other. A deletion starts in the history and goes through ask, and the id under
 * way returns to the history to lock its buttons.
 */
import type { WeightEntry } from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { StyleSheet } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { useBodySummary } from '../../shared/body/bodyQueries';
import { weightChange } from '../../shared/body/bodyRecords';
import { useBodyDeletion } from '../../shared/body/useBodyDeletion';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { spacing } from '../../shared/views/theme';
import { useTrendColors } from './trendColors';
import { weightHistory, weightPoints, type TrendProps } from './trendDays';
import { TrendHead } from './TrendHead';
import { TrendLineChart } from './TrendLineChart';
import { TrendPage } from './TrendPage';
import { formatSignedChange, formatTrendDay, formatTrendValue } from './trendTexts';
import { WeightHistory } from './WeightHistory';

export function WeightTrend({ day, today }: TrendProps) {
  const { accent, deep, danger } = useTrendColors('weight');
  const { deleting, ask } = useBodyDeletion('删除体重记录失败');
  // Handed to the history as onDelete. The weight goes through the same formatter as the row, so
  // the question repeats what was shown there.
  const deleteWeight = (entry: WeightEntry) =>
    ask({
      id: entry.id,
      date: entry.date,
      incomplete: '这条体重记录信息不完整，请刷新后重试。',
      title: '删除体重记录',
      message: `确定删除 ${formatTrendDay(entry.date)} 的 ${formatTrendValue(entry.value)}kg 吗？`,
      remove: apiClient.deleteBodyWeightRecord,
      done: '体重记录已删除',
    });
  // The hook is called while the props are built, so it runs on each render of WeightTrend; inside
  // the function below it would run only once there is data.
  return (
    <TrendPage kind="weight" query={useBodySummary()}>
      {(summary) => {
        const change = weightChange(summary);
        // A rise such as 0.4 is drawn in danger and a fall such as -0.4 in deep. With neither, the
        // colour stays undefined and the figure keeps its own.
        const tiles = [
          {
            label: '较上次',
            value: formatSignedChange(change),
            color: normalizeNumber(change) > 0 ? danger : normalizeNumber(change) < 0 ? deep : undefined,
          },
          { label: '记录次数', value: summary.weight_entries?.length ?? 0 },
        ];
        // Without a latest weight the unit is undefined as well, so no lone kg appears. The
        // history gets all entries, also those older than the line above it.
        return (
          <>
            <TrendHead
              kind="weight"
              day={day}
              value={formatTrendValue(summary.latest_weight?.value)}
              unit={summary.latest_weight && 'kg'}
              tiles={tiles}
            />
            <Card style={styles.card}>
              <CardTitle title="近 30 天趋势" />
              <TrendLineChart
                points={weightPoints(summary, today)}
                accent={accent}
                emptyText="近 30 天还没有可展示的体重趋势"
              />
            </Card>
            <WeightHistory
              groups={weightHistory(summary.weight_entries)}
              deleting={deleting}
              onDelete={deleteWeight}
            />
          </>
        );
      }}
    </TrendPage>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
});
