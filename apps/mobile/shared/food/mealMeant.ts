import type { MealType } from '@velmora/client';
import { isCalendarDay } from '@velmora/domain';
import type { MealOfDay } from '../navigation/routes';

interface Moment {
  today: string;
  /** What people eat at this hour. */
  usual: MealType;
}

/**
 * Which meal of which day a page records, that was `asked` for one when it was `opened`. A day is named only where
 * somebody chose it. Whoever came for today and goes on tomorrow means tomorrow, and no longer lunch at dinner time.
 */
export function mealMeant({ date, mealType }: MealOfDay, opened: Moment, now: Moment): Required<MealOfDay> {
  const day = date?.trim() ?? '';
  if (isCalendarDay(day)) return { date: day, mealType: mealType ?? now.usual };
  const holds = mealType !== opened.usual && now.today === opened.today;
  return { date: now.today, mealType: (holds && mealType) || now.usual };
}
