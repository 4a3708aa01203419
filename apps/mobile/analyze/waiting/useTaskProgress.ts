import { useQuery } from '@tanstack/react-query';
import { VelmoraApiError, type AnalysisTask, type MealType } from '@velmora/client';
import { needsPrecisionUserAction } from '@velmora/domain';
import { isRecorded } from '@velmora/domain/isRecorded';
import { apiClient } from '../../shared/apiClient';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { hasEnded, statusLabel, SUBMITTED, taskFailure, UNSTEADY, type AnalyzeFailure } from './taskModel';
import { isInDiary, useAutoRecord } from './useAutoRecord';

const PAUSE_MS = 2500;
const LATE_RECORD_MS = 750;

interface FollowedTask {
  taskId: string;
  mealType: MealType;
  /** Exercise is written down by the analysis itself. */
  isExercise: boolean;
}

/** Follows a task until it ends, also while the screen is covered and through a lost connection. */
export function useTaskProgress({ taskId, mealType, isExercise }: FollowedTask) {
  const autoRecord = useAutoRecord(taskId, mealType, taskId !== '' && !isExercise);

  const {
    data: task,
    error,
    failureCount,
  } = useQuery({
    queryKey: ['analyze', 'task', taskId],
    queryFn: (): Promise<AnalysisTask | null> => apiClient.getAnalyzeTask(taskId),
    enabled: taskId !== '' && (isExercise || autoRecord.settled),
    // With an answer from the start, a failure stays in view until the next real one.
    initialData: null,
    initialDataUpdatedAt: 0,
    gcTime: 0,
    retry: 2,
    retryDelay: PAUSE_MS,
    refetchInterval: ({ state }) =>
      (state.data && hasEnded(state.data)) || isRefusal(state.error) ? false : PAUSE_MS,
  });

  const done = task?.status === 'done' ? task : undefined;
  const recorded = autoRecord.recorded || (done !== undefined && isRecorded(done));
  // What waits for the person's answers is recorded after them.
  const comes = done && !recorded && autoRecord.on && !needsPrecisionUserAction(done);
  const late = useLateRecord(taskId, comes ? autoRecord.send : undefined);

  return {
    task,
    label: failureCount > 0 ? UNSTEADY : task ? statusLabel(task.status) : SUBMITTED,
    failure: error ? unreachable(error) : task ? taskFailure(task) : undefined,
    /** Goes on by itself as soon as the server answers again. */
    reconnecting: error !== null && !isRefusal(error),
    recorded: recorded || late === 'recorded',
    done: late === 'waiting' ? undefined : done,
    autoRecord,
  };
}

/** An answer that trying again won't change, such as for a deleted task. */
const isRefusal = (error: unknown) => error instanceof VelmoraApiError && error.status < 500;

const unreachable = (error: unknown): AnalyzeFailure => ({
  title: '暂时连不上任务',
  message: userFacingErrorMessage(error, '网络暂时不稳定，可以稍后到识别记录查看结果。'),
  tone: 'failed',
});

class NotYet extends Error {}

/** The server may write the meal down a moment after the task is done. */
function useLateRecord(
  taskId: string,
  send?: (on: boolean) => ReturnType<typeof apiClient.setAnalyzeTaskAutoRecord>,
) {
  const { status } = useQuery({
    queryKey: ['analyze', 'late record', taskId],
    queryFn: async () => {
      if (!isInDiary(await send!(true))) throw new NotYet();
      return true;
    },
    enabled: send !== undefined,
    gcTime: 0,
    staleTime: Infinity,
    retry: (tries, error) => error instanceof NotYet && tries < 3,
    retryDelay: LATE_RECORD_MS,
  });
  if (status === 'success') return 'recorded';
  return send && status === 'pending' ? 'waiting' : 'given up';
}
