import type { ManualFoodItem } from '@velmora/client';
import { normalizeNumber, numberIn } from '@velmora/domain';
import { shortSourceName } from '../shared/food/foodSources';

export const manualFoodTitle = ({ title, name }: ManualFoodItem) => title || name || '食物';

/** Two foods with the same key are the same food, wherever they came from. */
export function manualFoodKey(food: ManualFoodItem) {
  const id = String(food.source_id || food.id || '').trim();
  return `${food.source || 'manual'}:${id || manualFoodTitle(food)}`;
}

/** The first of each food stays, in its place. */
export function mergeFoods(foods: ManualFoodItem[]) {
  const known = new Set<string>();
  return foods.filter((food) => {
    const key = manualFoodKey(food);
    return !known.has(key) && known.add(key);
  });
}

export const isCampusFood = ({ source, is_campus_food, type }: ManualFoodItem) =>
  source === 'public_library' && (is_campus_food === true || type === 'campus');

export function manualFoodSourceLabel(food: ManualFoodItem) {
  const label = food.source_label?.trim();
  if (label) return label;
  return isCampusFood(food) ? '校园食堂' : (shortSourceName(food.source) ?? '标准食物');
}

/** Only addresses that an image can be loaded from. */
export function manualFoodImageUri({ image_path, image_paths }: ManualFoodItem) {
  const uri = [image_path, ...(image_paths ?? [])].find((path) => path?.trim())?.trim();
  return uri && /^(https?|file|content):/i.test(uri) ? uri : undefined;
}

/** Of the food's own portion. */
export const caloriesOf = (food: ManualFoodItem) => normalizeNumber(food.total_calories ?? food.calories);
export const proteinOf = (food: ManualFoodItem) => normalizeNumber(food.total_protein ?? food.protein);
export const carbsOf = (food: ManualFoodItem) => normalizeNumber(food.total_carbs ?? food.carbs);
export const fatOf = (food: ManualFoodItem) => normalizeNumber(food.total_fat ?? food.fat);

export function positive(value: unknown) {
  const number = numberIn(value);
  return number !== undefined && number > 0 ? number : undefined;
}

/** The food's totals belong to its own portion; where it has none, to the one given. */
export function scaledNutrition(food: ManualFoodItem, grams: number, portion = 100) {
  const portions = grams / (positive(food.default_weight_grams) ?? portion);
  return {
    calories: caloriesOf(food) * portions,
    protein: proteinOf(food) * portions,
    carbs: carbsOf(food) * portions,
    fat: fatOf(food) * portions,
  };
}
