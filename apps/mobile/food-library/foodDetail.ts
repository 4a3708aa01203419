import type { ManualFoodItem, MealType } from '@velmora/client';
import { numberIn } from '@velmora/domain';
import { positive } from './manualFood';

/** This page has names of its own for the meals between the meals. */
export const DETAIL_MEALS: { key: MealType; label: string }[] = [
  { key: 'breakfast', label: '早餐' },
  { key: 'morning_snack', label: '上午加餐' },
  { key: 'lunch', label: '午餐' },
  { key: 'afternoon_snack', label: '下午加餐' },
  { key: 'dinner', label: '晚餐' },
  { key: 'evening_snack', label: '夜间加餐' },
];

/** Grams of the usual portion. */
export const baseWeight = (food: ManualFoodItem) =>
  Math.max(1, Math.round(positive(food.default_weight_grams) ?? 100));

/** What was typed, but at least a gram; the usual portion where nothing was. */
export const chosenWeight = (food: ManualFoodItem, typed: string) =>
  Math.max(1, numberIn(typed) || baseWeight(food));

/** Its label can be corrected. */
export const packagedFoodId = ({ source, source_id, id }: ManualFoodItem) =>
  source === 'packaged_food' ? String(source_id || id || '').trim() || undefined : undefined;

/** Ids may come as numbers. */
export const foodWithId = (foods: ManualFoodItem[], wanted: string) =>
  foods.find(({ id, source_id }) => String(id ?? source_id) === wanted);
