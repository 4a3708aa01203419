import type { MealSuggestionPreview, MealType } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { getStoredUserId } from '../../shared/device/tokenStorage';
import { useScreenQuery } from '../../shared/queries';

const NONE: MealSuggestionPreview = {};

/** Other ones at each visit, and whenever they are asked for. */
export function useMealSuggestions(mealType: MealType, pulls = 0) {
  const { data, isFetching, error, refetch } = useScreenQuery({
    queryKey: ['home', 'meal suggestions', mealType, pulls],
    queryFn: async () => {
      const userId = await getStoredUserId();
      if (!userId) return NONE;
      const preview = await apiClient.previewMeals({ meal_type: mealType });
      // Another window may have signed somebody else in.
      return (await getStoredUserId()) === userId ? preview : NONE;
    },
    gcTime: 0,
    refetchOnWindowFocus: false,
  });
  return {
    /** Undefined while they are on their way. */
    suggestions: isFetching ? undefined : error ? [] : (data?.recommendations ?? []),
    notes: (data?.data_notes ?? []).filter((note) => typeof note === 'string'),
    error,
    reload: () => void refetch(),
  };
}
