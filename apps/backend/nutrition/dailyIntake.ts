import type { MealType } from '@velmora/client';
import { addDays, toTenth } from '@velmora/domain';
import { dayOf, foodRecords } from '../records/foodRecords';
import type { PersonalContext } from '../server/context';
import type { Meal } from './meals';

export interface DayTotals {
  date: string;
  calories: number;
  protein: number;
  carbs: number;
  fat: number;
  byMeal: Partial<Record<MealType, number>>;
}

/** The days that have records, oldest first. */
export const dailyIntake = (context: PersonalContext, from: string, to: string) =>
  intakeByDay(context.own(foodRecords).list({ from, to }));

export function intakeByDay(records: Meal[]) {
  const days = new Map<string, DayTotals>();
  for (const record of records) {
    const date = dayOf(record);
    const day = days.get(date) ?? { date, calories: 0, protein: 0, carbs: 0, fat: 0, byMeal: {} };
    days.set(date, {
      date,
      calories: toTenth(day.calories + record.total_calories),
      protein: toTenth(day.protein + record.total_protein),
      carbs: toTenth(day.carbs + record.total_carbs),
      fat: toTenth(day.fat + record.total_fat),
      byMeal: {
        ...day.byMeal,
        [record.meal_type]: toTenth((day.byMeal[record.meal_type] ?? 0) + record.total_calories),
      },
    });
  }
  return [...days.values()];
}

/** Days in a row with a record, up to today; today may still be empty. */
export function streakDays(context: PersonalContext) {
  const recorded = new Set(context.own(foodRecords).days());
  const today = context.today();
  let day = recorded.has(today) ? today : addDays(today, -1);
  let streak = 0;
  for (; recorded.has(day); day = addDays(day, -1)) streak++;
  return streak;
}
