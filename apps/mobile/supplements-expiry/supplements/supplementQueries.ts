import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { SupplementDashboard, SupplementIntake } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { emitHomeDashboardRefreshEvent } from '../../shared/dashboard/homeEvents';
import { onlyWhenOpened, useScreenQuery } from '../../shared/queries';
import { useToday } from '../../shared/useClock';

const SUPPLEMENTS = ['supplements'];
const dayKey = (date: string) => [...SUPPLEMENTS, 'day', date];
/** The cabinet and what was taken from it today. */
export function useCabinet() {
  const date = useToday();
  const client = useQueryClient();
  const day = useScreenQuery({
    ...onlyWhenOpened,
    queryKey: dayKey(date),
    queryFn: () => apiClient.getSupplementDashboard(date),
  });
  return {
    day,
    /** Shows what the backend has confirmed, even if the cabinet can't be loaded anew. */
    follow: async (change: (intakes: SupplementIntake[]) => SupplementIntake[]) => {
      await client.cancelQueries({ queryKey: dayKey(date) });
      client.setQueryData<SupplementDashboard>(
        dayKey(date),
        (known) => known && { ...known, intakes: change(known.intakes ?? []) },
      );
      emitHomeDashboardRefreshEvent({ date });
      await day.refetch();
    },
  };
}

/** With the query cache a late answer can't take the place of a newer search's. */
export const useSupplementCatalogue = (words: string) =>
  useQuery({
    ...onlyWhenOpened,
    queryKey: [...SUPPLEMENTS, 'catalogue', words],
    queryFn: () => apiClient.listSupplementCatalog(words),
  });

/** For a form, which must not save back what was loaded for an earlier visit. */
export const storedSupplement = (id: string) => ({
  queryKey: [...SUPPLEMENTS, 'one', id],
  queryFn: async () => {
    const supplement = (await apiClient.listSupplements('active')).find((one) => one.id === id);
    if (!supplement) throw new Error('补剂不存在或已归档');
    return supplement;
  },
  staleTime: Infinity,
  gcTime: 0,
});
