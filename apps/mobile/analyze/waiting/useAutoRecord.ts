/*
 * Reads the person's wish for one task, sends it to the server and then lets them change it. The
 * wish query has to answer first, since its result enables the state query that does the sending.
 * Later changes go through the mutation, which writes the server's answer into that same cached
 * state. Callers can wait for `settled` before they follow the task.
 */
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import type { AutoRecordState, MealType } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { keepAutoRecordChoice, readAutoRecordChoice } from './autoRecordChoices';

/**
 * Neither query goes stale while it is in use, so the wish isn't sent again on focus. Both are
 * dropped once unused, so opening the task anew reads and sends it again.
 */
const once = { staleTime: Infinity, gcTime: 0 };

export const isInDiary = ({ status, record_id }: AutoRecordState) =>
  status === 'recorded' || Boolean(record_id);

/**
 * Keeps the task's own switch on the server the way it is shown here, so that the meal gets into
 * the diary even when the app is closed.
 */
export function useAutoRecord(taskId: string, mealType: MealType, follows: boolean) {
  const client = useQueryClient();
  const { alert } = useAppDialog();
  const tellFailure = useTellFailure();
  const send = (on: boolean) => apiClient.setAnalyzeTaskAutoRecord(taskId, on, mealType);

  const wish = useQuery({
    queryKey: ['analyze', 'auto-record wish', taskId],
    // A choice that can't be read counts as off, so nothing is recorded unasked.
    queryFn: () => readAutoRecordChoice(taskId).catch(() => false),
    enabled: follows,
    ...once,
  }).data;

  const stateKey = ['analyze', 'auto-record', taskId];
  const state = useQuery({
    queryKey: stateKey,
    queryFn: async (): Promise<AutoRecordState> => {
      try {
        // Off is sent as well as on. The `!` holds because the query is enabled only once the wish
        // is known.
        return await send(wish!);
      } catch (error) {
        const later = '本次识别完成后仍可在结果页确认并记录。';
        // Only someone who wanted the recording is told. Returning a state instead of throwing
        // lets the query settle at once, without retries.
        if (wish) alert('自动记录暂未开启', userFacingErrorMessage(error, later), 'warning');
        return { enabled: false };
      }
    },
    enabled: wish !== undefined,
    ...once,
  });

  const change = useMutation({
    mutationFn: send,
    onSuccess: (answer, on) => {
      client.setQueryData(stateKey, answer);
      keepAutoRecordChoice(taskId, on).catch(() => {});
    },
    onError: (error) => void tellFailure('自动记录设置失败', error),
  });

  // While a change is under way the switch already shows the new value; if it fails, the last
  // state from the server shows again.
  return {
    on: change.isPending ? change.variables : (state.data?.enabled ?? wish ?? false),
    busy: change.isPending || state.isFetching,
    /** The server knows the person's wish, or can't be told. */
    settled: state.isFetched,
    recorded: state.data !== undefined && isInDiary(state.data),
    change: (on: boolean) => change.mutate(on),
    send,
  };
}
