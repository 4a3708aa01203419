import { useQueryClient } from '@tanstack/react-query';
import type { PetSummary } from '@velmora/client';
import { emitHomeDashboardRefreshEvent } from '../dashboard/homeEvents';
import { useScreenQuery } from '../queries';
import { useToday } from '../useClock';
import { loadPetSummary, knownPet } from './knownPet';

const PET = ['pet', 'summary'];

/** The companion, how it feels today, and what today's growth is. */
export function useTodaysPet() {
  const date = useToday();
  return useScreenQuery({
    queryKey: [...PET, date],
    queryFn: ({ client }) => loadPetSummary(client, date),
    placeholderData: (before) => before,
  });
}

/** Shows a change wherever the companion is to be seen, on the home tab too. */
export function usePetChange() {
  const client = useQueryClient();
  return async (change: Partial<PetSummary>) => {
    // An answer that is on its way may be older than the change.
    await client.cancelQueries({ queryKey: PET });
    client.setQueriesData<PetSummary>({ queryKey: PET }, (summary) => summary && { ...summary, ...change });
    if (change.pet) client.setQueryData(knownPet.queryKey, change.pet);
    emitHomeDashboardRefreshEvent();
  };
}

/** The same when only the backend knows what has changed. */
export function usePetReload() {
  const client = useQueryClient();
  return async () => {
    await client.refetchQueries({ queryKey: PET, type: 'active' });
    emitHomeDashboardRefreshEvent();
  };
}
