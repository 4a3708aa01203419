/*
 * Turns a raw suggestion into what the views show: a list key, title, picture address, origin and
 * chat question. The functions are pure, apart from the clock default in nextMealType.
 */
import type { MealSuggestion, MealType } from '@velmora/client';
import { getMealTypeLabel } from '@velmora/domain';

export const MAIN_MEALS = ['breakfast', 'lunch', 'dinner'] as const satisfies MealType[];

/**
 * Goes by the local hour: 9:59 is breakfast, 10:00 lunch, 15:00 dinner. Dinner lasts until
 * midnight.
 */
export function nextMealType(now = new Date()): MealType {
  const hour = now.getHours();
  return hour < 10 ? 'breakfast' : hour < 15 ? 'lunch' : 'dinner';
}

/**
 * Without an id the position keeps keys of the same source apart.
 */
export const suggestionKey = ({ source, source_id }: MealSuggestion, index: number) =>
  `${source}:${source_id || index}`;

export function suggestionTitle({ title, items }: MealSuggestion) {
  // flatMap drops the empty array that stands for a missing name.
  const foods = (items ?? []).flatMap(({ name }) => name || []);
  return title || foods.join(' + ') || '餐食建议';
}

/** Pictures without a host can't be loaded. */
export const suggestionPicture = ({ image_path }: MealSuggestion) =>
  /^https?:\/\//i.test(image_path ?? '') ? image_path : undefined;

/** Where the meal comes from. */
export function suggestionOrigin(suggestion: MealSuggestion) {
  const { source, history_date, school_name, canteen_name, window_name, merchant_name } = suggestion;
  if (source === 'food_record') {
    // Cuts the year off: 2026-03-05 becomes 03-05.
    return history_date ? `${history_date.slice(5)} 记录过的餐食` : '你记录过的餐食';
  }
  // Campus food lists its known places from school to window; other food gets one name.
  const place = suggestion.is_campus_food
    ? [school_name, canteen_name, window_name]
    : [merchant_name || canteen_name || '已收录餐食'];
  return [...place, suggestion.requires_campus_access_confirmation && '校内就餐待确认']
    .filter(Boolean)
    .join(' · ');
}

/** What the companion is asked about it; the person sends it, or doesn't. */
export function starterQuestion({ title }: MealSuggestion, mealType: MealType) {
  const meal = getMealTypeLabel(mealType);
  return title ? `我想${meal}吃${title}，怎么搭配更合适？` : `帮我想想${meal}吃什么。`;
}
