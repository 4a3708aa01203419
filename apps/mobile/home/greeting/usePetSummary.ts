import { useAuth } from '../../shared/session/AuthProvider';
import { apiClient } from '../../shared/apiClient';
import { getStoredUserId } from '../../shared/device/tokenStorage';
import { useScreenQuery } from '../../shared/queries';
import { drawn, eachVisit } from '../freshness';
import { homeKeys } from '../homeKeys';
import { getKnownPet, rememberPet } from '../homePreferences';

/** How the companion feels, and what it asks about a day. Undefined while that is on its way. */
export function usePetSummary(date: string) {
  const { isAuthenticated } = useAuth();
  const { data } = useScreenQuery({
    queryKey: homeKeys.pet(date),
    queryFn: async () => {
      await drawn();
      const userId = (await getStoredUserId()) ?? '';
      try {
        const summary = await apiClient.getPetSummary(date);
        rememberPet(userId, summary.pet);
        return summary;
      } catch {
        // Without the backend it is still the same companion.
        return { pet: (await getKnownPet(userId)) ?? undefined };
      }
    },
    // Another day, the same pet; but what it asked was about that day.
    placeholderData: (before) => before && { ...before, meal_prompt: undefined },
    ...eachVisit,
    enabled: isAuthenticated,
  });
  return isAuthenticated ? data : {};
}
