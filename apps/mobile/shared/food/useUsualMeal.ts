import { keepPreviousData } from '@tanstack/react-query';
import { inferDefaultMealTypeFromLocalTime, isCalendarDay } from '@velmora/domain';
import { useState } from 'react';
import { apiClient } from '../apiClient';
import { useScreenQuery } from '../queries';

/**
 * The meal that the backend expects next on a day; what people eat at this hour until it has answered.
 * Nobody is asked when the meal is known already.
 */
export function useUsualMeal(date: string, wanted: boolean) {
  const [now] = useState(() => inferDefaultMealTypeFromLocalTime());
  const { data } = useScreenQuery({
    queryKey: ['usual meal', date],
    queryFn: async () => (await apiClient.getRecommendedMealType(date)).meal_type ?? null,
    enabled: wanted && isCalendarDay(date),
    placeholderData: keepPreviousData,
  });
  return data ?? now;
}
