import { loadPetSummary, knownPet } from '../../shared/pet/knownPet';
import { useScreenQuery } from '../../shared/queries';
import { useAuth } from '../../shared/session/AuthProvider';
import { eachVisit, lookedAt } from '../freshness';
import { homeKeys } from '../homeKeys';

/** How the companion feels, and what it asks about a day. Undefined while that is on its way. */
export function usePetSummary(date: string) {
  const { isAuthenticated } = useAuth();
  const { data } = useScreenQuery({
    queryKey: homeKeys.pet(date),
    queryFn: async (context) => {
      const { client } = context;
      // It stands there already.
      if (client.getQueryData(knownPet.queryKey)) await lookedAt(context);
      try {
        return await loadPetSummary(client, date);
      } catch {
        // Without the backend it is still the same companion.
        return { pet: (await client.ensureQueryData(knownPet)) ?? undefined };
      }
    },
    // Another day, the same pet; but what it asked was about that day.
    placeholderData: (before) => before && { ...before, meal_prompt: undefined },
    ...eachVisit,
    enabled: isAuthenticated,
  });
  return isAuthenticated ? data : {};
}
