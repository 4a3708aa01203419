import type { MealType, StoredMealType } from './records/mealType';

export type { MealType };

export const MEAL_TYPE_LABELS: Record<StoredMealType, string> = {
  breakfast: '早餐',
  morning_snack: '早加餐',
  lunch: '午餐',
  afternoon_snack: '午加餐',
  dinner: '晚餐',
  evening_snack: '晚加餐',
  snack: '加餐',
};

/** Where there is room, as in a sentence. */
export const FULL_MEAL_TYPE_LABELS: Record<StoredMealType, string> = {
  ...MEAL_TYPE_LABELS,
  morning_snack: '上午加餐',
  afternoon_snack: '下午加餐',
  evening_snack: '夜间加餐',
};

/** In the order of the day. */
export const MEAL_TYPES: readonly MealType[] = [
  'breakfast',
  'morning_snack',
  'lunch',
  'afternoon_snack',
  'dinner',
  'evening_snack',
];

export function getMealTypeLabel(mealType: string | null | undefined) {
  return MEAL_TYPE_LABELS[mealType as StoredMealType] ?? '餐食';
}

/** The meal that a stored value means today, if any: 'snack' is an old word. */
export const normalizeMealType = (stored: unknown): MealType | undefined =>
  stored === 'snack' ? 'afternoon_snack' : MEAL_TYPES.find((mealType) => mealType === stored);

/** The same, by the clock where nothing is known. */
export const toMealType = (stored: unknown, now = new Date()) =>
  normalizeMealType(stored) ?? inferDefaultMealTypeFromLocalTime(now);

const MEAL_ENDS: [minuteOfDay: number, mealType: MealType][] = [
  [5 * 60, 'evening_snack'],
  [10 * 60 + 30, 'breakfast'],
  [11 * 60 + 30, 'morning_snack'],
  [14 * 60 + 30, 'lunch'],
  [17 * 60, 'afternoon_snack'],
  [21 * 60, 'dinner'],
  [24 * 60, 'evening_snack'],
];

export function inferDefaultMealTypeFromLocalTime(now = new Date()): MealType {
  const minuteOfDay = now.getHours() * 60 + now.getMinutes();
  return MEAL_ENDS.find(([end]) => minuteOfDay < end)![1];
}
