import type { ManualFoodItem } from '@velmora/client';
import { FULL_MEAL_TYPE_LABELS, MEAL_TYPES, numberIn } from '@velmora/domain';
import { positive } from './manualFood';

export const DETAIL_MEALS = MEAL_TYPES.map((key) => ({ key, label: FULL_MEAL_TYPE_LABELS[key] }));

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
