import { useQueryClient } from '@tanstack/react-query';
import type { ExerciseLogQuery } from '@velmora/client';
import { apiClient } from '../apiClient';
import { emitHomeDashboardRefreshEvent } from '../dashboard/homeEvents';
import { onlyWhenOpened, useScreenQuery } from '../queries';

/** Weight, water and exercise: what one page changes is changed on the others. */
const BODY = ['body'];
export const useBodySummary = () =>
  useScreenQuery({
    ...onlyWhenOpened,
    queryKey: [...BODY, 'summary'],
    queryFn: () => apiClient.getBodyMetricsSummary('month'),
  });

export const useExerciseLogs = (days: ExerciseLogQuery) =>
  useScreenQuery({
    ...onlyWhenOpened,
    queryKey: [...BODY, 'exercise', days],
    queryFn: async () => (await apiClient.getExerciseLogs(days)).logs ?? [],
  });

/** Called after each change of a day. Resolves when the page shows it, or couldn't load it again. */
export function useBodyChange() {
  const client = useQueryClient();
  return async (date: string) => {
    emitHomeDashboardRefreshEvent({ date });
    // What is on its way may have been worked out before the change.
    await client.cancelQueries({ queryKey: BODY });
    await client.invalidateQueries({ queryKey: BODY });
  };
}
