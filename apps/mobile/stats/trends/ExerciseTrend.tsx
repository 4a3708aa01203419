/*
 * Loads the exercise logs of the trend's days and lays them out as a head, a heatmap and a list.
 * TrendPage takes the query and calls the function inside it with the logs, from which
 * exerciseTrend derives the points and totals. Deletion is handed to useBodyDeletion, whose
 * deleting value goes on to the list.
 */
import type { ExerciseLog } from '@velmora/client';
import { StyleSheet } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { useExerciseLogs } from '../../shared/body/bodyQueries';
import { exerciseName } from '../../shared/body/bodyRecords';
import { useBodyDeletion } from '../../shared/body/useBodyDeletion';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { useColorScheme } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { RecentExercise } from './RecentExercise';
import { exerciseTrend, trendDays, trendExerciseDate, type TrendProps } from './trendDays';
import { TrendHead } from './TrendHead';
import { TrendHeatmap } from './TrendHeatmap';
import { TrendPage } from './TrendPage';

export function ExerciseTrend({ day, today }: TrendProps) {
  // What burned most is bright in the dark.
  const { isDark } = useColorScheme();
  const { deleting, ask } = useBodyDeletion('删除运动记录失败');
  // Nothing is deleted here yet: the request is passed on as a function. It travels without its
  // object, so it must not rely on apiClient being its this.
  const deleteExercise = (log: ExerciseLog) =>
    ask({
      id: log.id,
      date: trendExerciseDate(log),
      incomplete: '这条运动记录信息不完整，请刷新后重试。',
      title: '删除运动记录',
      message: `确定删除「${exerciseName(log)}」吗？`,
      remove: apiClient.deleteExerciseLog,
      done: '运动记录已删除',
    });
  // Uses the first of trendDays as the start, so that list has to begin with the oldest day. Both
  // ends rest on the same today that exerciseTrend gets.
  const window = { start_date: trendDays(today)[0], end_date: today };
  return (
    <TrendPage kind="exercise" query={useExerciseLogs(window)}>
      {(logs) => {
        // The number of records is counted from all loaded logs, not from recent, which feeds only
        // the list. The heatmap's maximum needs at least one point, because Math.max of nothing is
        // -Infinity.
        const { points, total, activeDays, activeAverage, recent } = exerciseTrend(logs, today);
        return (
          <>
            <TrendHead
              kind="exercise"
              day={day}
              value={Math.round(total)}
              unit="kcal"
              tiles={[
                { label: '活跃天数', value: activeDays },
                { label: '记录次数', value: logs.length },
                { label: '活跃日均', value: Math.round(activeAverage) },
              ]}
            />
            <Card style={styles.card}>
              <CardTitle title="近 30 天活跃" />
              <TrendHeatmap
                variant="exercise"
                points={points}
                maxValue={Math.max(...points.map(({ value }) => value))}
              />
              <Text size="sm" tone="textSecondary" style={styles.legend}>
                {isDark ? '亮色表示当天运动消耗更高' : '深色表示当天运动消耗更高'}
              </Text>
            </Card>
            <RecentExercise logs={recent} deleting={deleting} onDelete={deleteExercise} />
          </>
        );
      }}
    </TrendPage>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  legend: { marginTop: spacing.lg },
});
