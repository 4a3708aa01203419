/*
 * Fetches a task that is waiting for the person and hands it to one of two rounds: taking pictures
 * again or answering questions. The round is read out of the task, and its session id decides
 * whether there is anything to show. Otherwise placeholders stand there during the fetch, and a
 * failure with a retry after it.
 */
import { useQuery } from '@tanstack/react-query';
import type { AnalysisTask } from '@velmora/client';
import { toMealType } from '@velmora/domain';
import { apiClient } from '../shared/apiClient';
import type { ScreenProps } from '../shared/navigation/routes';
import { Bone, LoadFailed, Loading } from '../shared/views/LoadStates';
import { spacing } from '../shared/views/theme';
import { QuestionRound } from './confirm/QuestionRound';
import { RetakeRound } from './confirm/RetakeRound';
import { roundOf } from './confirm/roundModel';

/** A strict look at a meal can't go on without the person. */
export default function PrecisionConfirmScreen({ route }: ScreenProps<'PrecisionConfirm'>) {
  // A missing or blank id leaves the query disabled, which ends in the failure below with a title
  // of its own.
  const taskId = route.params.taskId?.trim();
  const {
    data: task,
    error,
    isFetching,
    refetch,
  } = useQuery({
    queryKey: ['analyze', 'round', taskId],
    queryFn: () => apiClient.getAnalyzeTask(taskId),
    enabled: Boolean(taskId),
    // What a round asks never changes.
    staleTime: Infinity,
  });

  const round = task && roundOf(task);
  if (task && round?.sessionId) {
    // What the route says about the meal goes before what is stored with the task.
    const meal = {
      mealType: route.params.mealType ?? mealOf(task),
      date: route.params.date ?? task.payload?.date,
    };
    return round.wantsRetake ? (
      <RetakeRound round={round} meal={meal} />
    ) : (
      <QuestionRound round={round} meal={meal} stored={task.payload?.reference_object} />
    );
  }
  // Fetching and not just the first load, so that a retry brings the placeholders back. A task
  // without a session id gets past this with no error, which is why the failure has a hint for
  // that case.
  if (isFetching) {
    return (
      <Loading label="正在获取精准确认信息" style={styles.loading}>
        <Bone style={styles.title} />
        <Bone style={styles.pictures} />
        <Bone style={styles.card} />
      </Loading>
    );
  }
  return (
    <LoadFailed
      title={taskId ? '精准确认信息获取失败' : '缺少精准任务编号'}
      error={error}
      hint={error ? undefined : '精准确认信息不存在'}
      retry={{ label: '重试', spoken: '重新获取精准确认信息' }}
      onRetry={() => taskId && refetch()}
    />
  );
}

/**
 * Undefined and no default meal when the task names none, so the round can tell that it isn't
 * known.
 */
const mealOf = ({ payload }: AnalysisTask) =>
  payload?.meal_type ? toMealType(payload.meal_type) : undefined;

const styles = {
  loading: { padding: spacing.lg, gap: spacing.lg },
  title: { width: '56%', height: 26 },
  pictures: { height: 112, borderRadius: 12 },
  card: { height: 180, borderRadius: 16 },
} as const;
