import type { FoodRecordItem, FoodRecordItemPayload } from '@velmora/client';
import { normalizeNumber, UNNAMED_FOOD } from '@velmora/domain';
import { eatenPercent, totalsOf, waterOf } from '@velmora/domain/eatenFood';
import { amountText } from '../shared/amountTexts';

const NUTRIENTS = ['calories', 'protein', 'carbs', 'fat', 'fiber', 'sugar'] as const;
export type EditedField = 'name' | 'weight' | 'ratio' | (typeof NUTRIENTS)[number] | 'waterMl' | 'sodiumMg';

/** A food in the edit sheet: every value as the text in its field, also a half-typed one. */
export interface EditedFood extends Record<EditedField, string> {
  source: FoodRecordItem;
}

const fieldText = (value: unknown) => (normalizeNumber(value) ? amountText(value) : '');

export function editedFood(source: FoodRecordItem): EditedFood {
  const { name = '', weight, ratio, nutrients = {} } = source;
  const texts = NUTRIENTS.map((nutrient) => [nutrient, fieldText(nutrients[nutrient])]);
  return {
    ...(Object.fromEntries(texts) as Record<(typeof NUTRIENTS)[number], string>),
    name,
    weight: fieldText(weight),
    // An empty field would stand for all of it, also where nothing was eaten.
    ratio: amountText(eatenPercent(ratio)),
    waterMl: fieldText(waterOf(source)),
    sodiumMg: fieldText(nutrients.sodium_mg ?? nutrients.sodiumMg),
    source,
  };
}

const filled = (value: unknown) => String(value ?? '').trim() || undefined;
const positive = (value: unknown) => (normalizeNumber(value) > 0 ? normalizeNumber(value) : undefined);
const asStored = (value: unknown) => value ?? undefined;

/** Where a food and its values came from. Editing changes none of it. */
const ORIGIN: { [Field in keyof FoodRecordItemPayload]?: (value: unknown) => unknown } = {
  image_path: filled,
  image_paths: (paths) => (Array.isArray(paths) ? paths.filter(Boolean) : undefined),
  gross_weight_grams: positive,
  edible_portion_ratio: positive,
  edible_portion_reason: filled,
  edible_portion_source: filled,
  suggested_ratio: positive,
  suggested_ratio_reason: filled,
  suggested_ratio_source: filled,
  nutrition_source: asStored,
  nutrition_source_category: asStored,
  matched_food_id: asStored,
  packaged_food_id: filled,
  package_match_status: filled,
  package_match_confidence: positive,
  package_weight_source: filled,
  package_weight_applied: (applied) => (typeof applied === 'boolean' ? applied : undefined),
  package_weight_reason: filled,
  packaged_candidates: asStored,
  manual_source: asStored,
  manual_source_id: filled,
  manual_source_title: filled,
  manual_portion_label: filled,
};

function originOf(source: FoodRecordItem) {
  const fields = Object.entries(ORIGIN).map(
    ([field, read]) => [field, read(source[field as keyof FoodRecordItem])] as const,
  );
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined));
}

/** The food as it is sent, and as the sheet counts it while somebody types. */
export function foodPayload(edited: EditedFood): FoodRecordItemPayload {
  const { source } = edited;
  const weight = Math.max(0, normalizeNumber(edited.weight));
  const ratio = eatenPercent(edited.ratio);
  const water = normalizeNumber(edited.waterMl);
  const sodium = normalizeNumber(edited.sodiumMg);
  const amounts = NUTRIENTS.map((nutrient) => [nutrient, normalizeNumber(edited[nutrient])]);
  return {
    ...originOf(source),
    name: edited.name.trim() || source.name || UNNAMED_FOOD,
    weight,
    ratio,
    intake: (weight * ratio) / 100,
    water_ml: water,
    nutrients: {
      ...source.nutrients,
      ...Object.fromEntries(amounts),
      // Both spellings are read somewhere, and each amount counts once.
      waterMl: water,
      water_ml: water,
      sodiumMg: sodium,
      sodium_mg: sodium,
    },
  };
}

/** What an update holds when one food of a record goes. */
export function changesWithout(items: FoodRecordItem[], index: number) {
  const others = items.filter((_, at) => at !== index);
  return { items: others.map((item) => foodPayload(editedFood(item))), ...totalsOf(others) };
}
