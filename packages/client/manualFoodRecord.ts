/*
 * Builds the request that saves hand-picked foods as one meal. Each chosen food passes through
 * `manualItem`, which settles its weight and scales its nutrients; the meal's totals are then
 * summed from those items, so they agree with what is listed. Nothing is sent from here.
 */
import { normalizeNumber } from '@velmora/domain';
import type {
  FoodRecordItemPayload,
  FoodRecordSaveRequest,
  ManualFoodSource,
  Nutrients,
} from '@velmora/domain/records/foodRecord';
import type { ManualFoodItem } from '@velmora/domain/records/manualFood';
import type { MealType } from '@velmora/domain/records/mealType';
import { filledTexts } from './values';

export interface ManualFoodRecordInput {
  /** Without a weight the food's own portion is meant. */
  items: { item?: ManualFoodItem | null; weight?: number | string }[];
  mealType: MealType;
  date?: string;
  dietGoal?: string;
  activityTiming?: string;
  entryType?: string;
}

export interface SingleManualFoodInput {
  item: ManualFoodItem;
  weight?: number | string;
  mealType: MealType;
  date?: string;
}

/** Foods picked by hand as one meal, all of it eaten. */
export function buildManualFoodRecordsPayload(
  input: ManualFoodRecordInput,
  single = false,
): FoodRecordSaveRequest {
  // Entries without a food are skipped, so the check for an empty meal has to come after this
  // step.
  const items = input.items.flatMap(({ item, weight }) => (item ? [manualItem(item, weight)] : []));
  if (!items.length) throw new Error('请选择要记录的食物');

  const names = items.map((item) => item.name).join('、');
  // A nutrient that an item lacks goes through `normalizeNumber` before it is added.
  const sum = (nutrient: string) =>
    items.reduce((total, item) => total + normalizeNumber(item.nutrients[nutrient]), 0);
  return {
    meal_type: input.mealType,
    date: input.date || undefined,
    diet_goal: input.dietGoal,
    activity_timing: input.activityTiming,
    description: single && items.length === 1 ? names : `手动记录：${names}`,
    insight: items.some((item) => item.manual_source === 'custom')
      ? '手动记录，包含用户自定义营养数据'
      : '手动记录，数据来自食物词典',
    entry_type: input.entryType || 'food_library',
    items,
    total_calories: sum('calories'),
    total_protein: sum('protein'),
    total_carbs: sum('carbs'),
    total_fat: sum('fat'),
    total_weight_grams: items.reduce((total, item) => total + item.intake, 0),
  };
}

/**
 * Passing true lets the meal bear the food's bare name instead of the prefixed list.
 */
export function buildManualFoodRecordPayload({ item, weight, mealType, date }: SingleManualFoodInput) {
  return buildManualFoodRecordsPayload({ items: [{ item, weight }], mealType, date }, true);
}

/**
 * A food whose source isn't in this list is recorded as 'nutrition_library'.
 */
const SOURCES: ManualFoodSource[] = ['public_library', 'nutrition_library', 'packaged_food', 'custom'];

function manualItem(food: ManualFoodItem, givenWeight: number | string | undefined): FoodRecordItemPayload {
  // A missing or zero portion becomes 100 g.
  const portion = normalizeNumber(food.default_weight_grams) || 100;
  // A given weight of 0 or '' also means the food's own portion, so an item can't be recorded with
  // 0 g.
  const weight = normalizeNumber(givenWeight) || portion;
  // The totals of a food belong to its whole portion, so they scale by this factor: 150 g of a 100
  // g portion is 1.5. The check keeps a negative portion from turning the factor around.
  const portions = portion > 0 ? weight / portion : 1;

  const nutrients: Nutrients = {};
  // These values are per 100 g and don't depend on the portion. The two sources aren't merged: the
  // second is read when the first is missing.
  for (const [nutrient, per100g] of Object.entries(food.extra_nutrients || food.nutrients_per_100g || {})) {
    nutrients[nutrient] = (normalizeNumber(per100g) * weight) / 100;
  }
  // The four main nutrients are written after the loop, so they replace entries of the same name
  // from it. `??` keeps a total of 0, where `||` would go on to the other field.
  nutrients.calories = normalizeNumber(food.total_calories ?? food.calories) * portions;
  nutrients.protein = normalizeNumber(food.total_protein ?? food.protein) * portions;
  nutrients.carbs = normalizeNumber(food.total_carbs ?? food.carbs) * portions;
  nutrients.fat = normalizeNumber(food.total_fat ?? food.fat) * portions;

  const name = food.title || food.name || '手动食物';
  const images = filledTexts([food.image_path ?? '']);
  const allImages = filledTexts(food.image_paths);
  // With no picture at all, both image fields are undefined. The source id is always text, '' when
  // the food has neither id.
  return {
    name,
    weight,
    ratio: 100,
    intake: weight,
    image_path: images[0],
    image_paths: [allImages, images].find((paths) => paths.length),
    nutrients,
    manual_source: SOURCES.find((source) => source === food.source) ?? 'nutrition_library',
    manual_source_id: String(food.source_id || food.id || ''),
    manual_source_title: name,
    manual_portion_label: food.portion_label,
  };
}
