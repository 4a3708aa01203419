/*
 * Turns the result of an analysis into the request that saves a meal. Each recognised food gets
 * its weight and nutrients settled, is marked as eaten whole, and then passes through the general
 * item builder, which also takes foods with another share or intake and holds their numbers within
 * limits. The meal's totals come from the result where it gives them, else from the finished
 * items, so the items must be built first.
 */
import { camelCase } from './camelCase';
import { waterOf } from './eatenFood';
import { clamp, normalizeNumber } from './numbers';
import type { AnalysisResultItem, AnalysisTask } from './records/analysisTask';
import type {
  FoodProvenance,
  FoodRecordItemPayload,
  FoodRecordNutrients,
  FoodRecordSaveRequest,
  Nutrients,
} from './records/foodRecord';
import type { MealType } from './records/mealType';

export const UNNAMED_FOOD = '未命名食物';

/** The request that saves a recognised meal as it stands, everything eaten. */
export function buildSaveFoodRecordRequestFromTask(
  task: AnalysisTask,
  options: { mealType: MealType; date?: string; entryType?: string },
): FoodRecordSaveRequest {
  // A task without a result gives an empty meal with totals of 0, not an error.
  const result = task.result ?? {};
  const items = (result.items ?? []).map(buildFoodRecordItemPayloadFromAnalyzeItem);
  // Used only where the result lacks a total. It adds the nutrients of whole portions, which is
  // right here because these items are all eaten at 100 %.
  const sum = (amountOf: (item: FoodRecordItemPayload) => unknown) =>
    items.reduce((total, item) => total + normalizeNumber(amountOf(item)), 0);

  // Totals fall back with `??`, so a given 0 is kept and only null or undefined leads to the sum.
  // A given total isn't compared with the items.
  return {
    meal_type: options.mealType,
    image_path: task.image_url || undefined,
    image_paths: task.image_paths ?? undefined,
    description: result.description ?? undefined,
    insight: result.insight ?? undefined,
    pfc_ratio_comment: wordsIn(result.pfc_ratio_comment),
    absorption_notes: wordsIn(result.absorption_notes),
    context_advice: wordsIn(result.context_advice),
    items,
    total_calories: normalizeNumber(result.total_calories ?? sum((item) => item.nutrients.calories)),
    total_protein: normalizeNumber(result.total_protein ?? sum((item) => item.nutrients.protein)),
    total_carbs: normalizeNumber(result.total_carbs ?? sum((item) => item.nutrients.carbs)),
    total_fat: normalizeNumber(result.total_fat ?? sum((item) => item.nutrients.fat)),
    total_weight_grams: normalizeNumber(result.total_weight_grams ?? sum((item) => item.weight)),
    source_task_id: task.id,
    entry_type: options.entryType || 'analyze_history',
    date: options.date,
  };
}

/**
 * Gives the trimmed text. Blank texts and values of another type become undefined, so they don't
 * count as a comment.
 */
const wordsIn = (text: unknown) => (typeof text === 'string' && text.trim()) || undefined;

export function buildFoodRecordItemPayloadFromAnalyzeItem(item: AnalysisResultItem) {
  // `||` rather than `??`: an estimate of 0 also gives way to the original weight.
  const weight = normalizeNumber(item.estimatedWeightGrams || item.originalWeightGrams);
  const nutrients = buildFoodRecordNutrients(item.nutrients, waterOf(item));
  // The spread comes first, so that weight, share and intake set here replace whatever the item
  // carried.
  return buildFoodRecordItemPayloadFromResultItem({ ...item, weight, ratio: 100, intake: weight }, nutrients);
}

/** A food of an analysis, of a stored record or of an editor, whose numbers may still be texts. */
type FoodItem = Omit<AnalysisResultItem, 'ratio' | 'intake' | 'nutrients'> & {
  weight?: unknown;
  ratio?: unknown;
  intake?: unknown;
};

/** One food as it is sent. `nutrients` are those of its whole weight. */
export function buildFoodRecordItemPayloadFromResultItem(
  item: FoodItem,
  nutrients: Nutrients,
): FoodRecordItemPayload {
  const weight = normalizeNumber(item.weight);
  // Looks at the item's own water before that of the nutrients, and lifts negative amounts to 0.
  const water = Math.max(0, waterOf({ ...item, nutrients }));
  // Water can't weigh more than its food: 500 ml in 200 g becomes 200. With a weight of 0 there is
  // nothing to measure against, so the water stays as told.
  const water_ml = weight > 0 ? Math.min(water, weight) : water;
  // Intake is held between 0 and the weight, and the share between 0 and 100; neither is derived
  // from the other. The settled water is written under both spellings after the spread, so the
  // three copies agree.
  return {
    ...provenanceOf(item),
    name: item.name || UNNAMED_FOOD,
    weight,
    ratio: clamp(normalizeNumber(item.ratio), 0, 100),
    intake: Math.max(0, Math.min(normalizeNumber(item.intake), weight)),
    water_ml,
    nutrients: { ...nutrients, waterMl: water_ml, water_ml },
  };
}

/**
 * Fills the named nutrients with numbers, 0 where missing or unreadable. The spread comes first,
 * so others such as `vitaminDMcg` pass through unchanged. `waterMl` replaces any water among the
 * given nutrients.
 */
export function buildFoodRecordNutrients(
  nutrients: Nutrients | null | undefined,
  waterMl: number,
): FoodRecordNutrients {
  const given = nutrients ?? {};
  return {
    ...given,
    calories: normalizeNumber(given.calories),
    protein: normalizeNumber(given.protein),
    carbs: normalizeNumber(given.carbs),
    fat: normalizeNumber(given.fat),
    fiber: normalizeNumber(given.fiber),
    sugar: normalizeNumber(given.sugar),
    sodium_mg: normalizeNumber(given.sodium_mg ?? given.sodiumMg),
    waterMl,
    water_ml: waterMl,
  };
}

/**
 * Also the list of what may pass: a provenance field that isn't named here is dropped from the
 * payload.
 */
const PROVENANCE: (keyof FoodProvenance)[] = [
  'gross_weight_grams',
  'edible_portion_ratio',
  'edible_portion_reason',
  'edible_portion_source',
  'suggested_ratio',
  'suggested_ratio_reason',
  'suggested_ratio_source',
  'nutrition_source',
  'nutrition_source_category',
  'matched_food_id',
  'packaged_food_id',
  'package_match_status',
  'package_match_confidence',
  'package_weight_source',
  'package_weight_applied',
  'package_weight_reason',
  'packaged_candidates',
];

/** Each field under its own name, else under the camel-case one; missing ones are left out. */
function provenanceOf(item: FoodItem): FoodProvenance {
  // `grossWeight` doesn't follow from the camel-case form of `gross_weight_grams`, so it is mapped
  // by hand, after the spread so that it takes precedence over `grossWeightGrams`.
  const fields: Record<string, unknown> = {
    ...item,
    grossWeightGrams: item.grossWeight ?? item.grossWeightGrams,
  };
  const found = PROVENANCE.map((name) => [name, fields[name] ?? fields[camelCase(name)]] as const);
  // Tests for null and undefined rather than truthiness, so that false and 0 are still sent.
  return Object.fromEntries(found.filter(([, value]) => value !== undefined && value !== null));
}
