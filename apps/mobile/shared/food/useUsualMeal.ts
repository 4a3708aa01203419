import { keepPreviousData } from '@tanstack/react-query';
import { isCalendarDay } from '@velmora/domain';
import { apiClient } from '../apiClient';
import type { MealOfDay } from '../navigation/routes';
import { useScreenQuery } from '../queries';

/**
 * The meal that the backend expects next on a day; the one that is meant by the clock until it has answered.
 * Nobody is asked when the meal is known already.
 */
export function useUsualMeal({ date, mealType }: Required<MealOfDay>, wanted: boolean) {
  const { data } = useScreenQuery({
    queryKey: ['usual meal', date],
    queryFn: async () => (await apiClient.getRecommendedMealType(date)).meal_type ?? null,
    enabled: wanted && isCalendarDay(date),
    placeholderData: keepPreviousData,
  });
  return data ?? mealType;
}
