import { inferDefaultMealTypeFromLocalTime } from '@velmora/domain';
import { useState } from 'react';
import type { MealOfDay } from '../navigation/routes';
import { useClock, useToday } from '../useClock';
import { mealMeant } from './mealMeant';

/** The day and the meal that a page records, from its route's parameters. */
export function useMealMeant(asked: MealOfDay = {}) {
  const now = { today: useToday(), usual: useClock(inferDefaultMealTypeFromLocalTime) };
  const [opened] = useState(now);
  return mealMeant(asked, opened, now);
}
