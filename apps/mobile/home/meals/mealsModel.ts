import type { HomeMeal } from '@velmora/client';
import { getMealTypeLabel } from '@velmora/domain';

export const mealName = (meal: HomeMeal) => meal.name?.trim() || getMealTypeLabel(meal.type);

const SIGNS: Record<string, string> = { breakfast: '早', lunch: '午', dinner: '晚' };
/** Stands where a meal has no picture. */
export const mealSign = (meal: HomeMeal) => SIGNS[meal.type] ?? '食';

/** Percent of the meal's share of the day; above 100 it is over. */
export function mealProgress({ progress, calorie, target }: HomeMeal) {
  const given = progress == null || String(progress).trim() === '' ? NaN : Number(progress);
  if (Number.isFinite(given)) return Math.max(0, given);
  return target && target > 0 && Number.isFinite(calorie) ? Math.max(0, (calorie / target) * 100) : 0;
}

/** The saved records that make up a meal; older answers name only the main one. */
export function mealRecords(meal: HomeMeal) {
  const entries = (meal.meal_record_entries ?? []).filter((entry) => entry.id?.trim());
  const main = meal.primary_record_id?.trim() || meal.primaryRecordId?.trim();
  if (entries.length || !main) return entries;
  return [{ id: main, title: meal.name, total_calories: meal.calorie }];
}
