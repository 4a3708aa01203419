/*
 * Puts together the exercise page of one day: the total, the composer, the running analysis and
 * the list of logs. One query feeds both the total and the list, and pulling down, retrying or
 * sending something new refetches it. A sent entry goes from the composer to useExerciseTask,
 * whose card stays above the list for as long as there is one.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { apiClient } from '../../shared/apiClient';
import { useExerciseLogs } from '../../shared/body/bodyQueries';
import { useBodyDeletion } from '../../shared/body/useBodyDeletion';
import { useFailureAlert } from '../../shared/forms/useFailureAlert';
import { useToday } from '../../shared/useClock';
import { Card } from '../../shared/views/Card';
import { EmptyList, Loading, LoadFailed, RowBones } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { dayName } from '../body/bodyDay';
import { ExerciseComposer } from './ExerciseComposer';
import { ExerciseLogCard } from './ExerciseLogCard';
import { ExerciseTaskView } from './ExerciseTaskView';
import { ExerciseTotal } from './ExerciseTotal';
import { useExerciseTask } from './useExerciseTask';

export function ExercisePage({ date }: { date: string }) {
  const insets = useSafeAreaInsets();
  const query = useExerciseLogs({ date });
  // Logs are looked at before the error, so a failed refresh keeps the list already loaded. The
  // error card is for a day with nothing loaded.
  const { data: logs, error, refetch } = query;
  const pull = usePull(refetch);
  const task = useExerciseTask(date);
  // A log without an id must not match an undefined deleting value, hence the extra check in the
  // list.
  const { deleting, ask } = useBodyDeletion('删除运动记录失败');
  useFailureAlert('获取身体记录失败', query);
  // The total, the composer and the empty list share this name, which is '今天' when the date is
  // today.
  const day = dayName(date, useToday());

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + 32 }]}
      refreshControl={<Refresh {...pull} />}
    >
      <ExerciseTotal day={day} logs={logs} />
      <ExerciseComposer
        date={date}
        day={day}
        onSent={async (taskId, description, giveBack) => {
          // Starts reloading without waiting for it, so the list is refreshed even if no task id
          // came back.
          refetch();
          // An empty id skips following. Otherwise the description is restored when follow
          // resolves to something truthy.
          if (taskId && (await task.follow(taskId, description))) giveBack();
        }}
      />
      {task.card ? (
        <ExerciseTaskView task={task.card} polling={task.polling} onRefresh={task.refresh} />
      ) : null}
      {logs ? (
        logs.map((log, index) => (
          <ExerciseLogCard
            key={log.id || index}
            log={log}
            deleting={deleting !== undefined && deleting === log.id}
            onDelete={(name) =>
              ask({
                id: log.id,
                date,
                incomplete: '这条运动记录信息不完整，请刷新后重试。',
                title: '删除运动记录',
                message: `确定删除「${name}」吗？`,
                remove: apiClient.deleteExerciseLog,
              })
            }
          />
        ))
      ) : error ? (
        <Card>
          <LoadFailed error={error} onRetry={refetch} />
        </Card>
      ) : (
        <Loading>
          <RowBones />
        </Loading>
      )}
      {logs?.length === 0 && !task.card ? (
        <Card>
          <EmptyList text={`${day}还没有运动记录`} hint="上方输入运动内容或添加图片，系统会估算消耗。" />
        </Card>
      ) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { padding: spacing.lg, paddingTop: spacing.md, gap: spacing.md },
});
