import type { MealSuggestionPreview, MealType } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { getStoredUserId } from '../../shared/device/tokenStorage';
import { useScreenQuery } from '../../shared/queries';
import { FRESH_MS } from '../freshness';
import { homeKeys } from '../homeKeys';

const NONE: MealSuggestionPreview = {};

/**
 * Other ones when they are asked for, and when what they rest on has changed. Whoever has looked at
 * where one comes from finds it again.
 */
export function useMealSuggestions(mealType: MealType) {
  const { data, isFetching, error, refetch } = useScreenQuery({
    queryKey: [...homeKeys.mealSuggestions, mealType],
    queryFn: async () => {
      const userId = await getStoredUserId();
      if (!userId) return NONE;
      const preview = await apiClient.previewMeals({ meal_type: mealType });
      // Another window may have signed somebody else in.
      return (await getStoredUserId()) === userId ? preview : NONE;
    },
    staleTime: FRESH_MS,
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
