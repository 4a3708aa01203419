/*
 * Turns what is copied from a food package into the input for a custom food, with figures for 100
 * g and for the weight eaten. A label starts as `EMPTY_LABEL` and stays text while it is edited.
 * `labelProblems` has to come back empty before `labelFoodInput` reads it, because the conversion
 * divides by the basis. `deviceFood` then gives such an input the shape and the id of a listed
 * food.
 */
import type { CustomFoodInput, ManualFoodItem, Nutrients } from '@velmora/client';
import { KJ_PER_KCAL, normalizeNumber, toTenth } from '@velmora/domain';
import { positive } from './manualFood';

/** Grams to which the figures of a label may refer. */
export const CUSTOM_FOOD_LABEL_BASES = [100, 60, 30];

/** What a label may tell besides, by the keys under which records carry it. */
export const CUSTOM_FOOD_EXTRA_NUTRIENTS = [
  { key: 'fiber', label: '膳食纤维', unit: 'g' },
  { key: 'sugar', label: '糖', unit: 'g' },
  { key: 'sodium_mg', label: '钠', unit: 'mg' },
  { key: 'potassiumMg', label: '钾', unit: 'mg' },
  { key: 'calciumMg', label: '钙', unit: 'mg' },
  { key: 'ironMg', label: '铁', unit: 'mg' },
  { key: 'magnesiumMg', label: '镁', unit: 'mg' },
  { key: 'zincMg', label: '锌', unit: 'mg' },
  { key: 'vitaminARaeMcg', label: '维生素A', unit: 'μg RAE' },
  { key: 'vitaminCMg', label: '维生素C', unit: 'mg' },
  { key: 'vitaminDMcg', label: '维生素D', unit: 'μg' },
  { key: 'vitaminEMg', label: '维生素E', unit: 'mg' },
  { key: 'vitaminKMcg', label: '维生素K', unit: 'μg' },
  { key: 'thiaminMg', label: '维生素B1', unit: 'mg' },
  { key: 'riboflavinMg', label: '维生素B2', unit: 'mg' },
  { key: 'niacinMg', label: '烟酸B3', unit: 'mg' },
  { key: 'vitaminB6Mg', label: '维生素B6', unit: 'mg' },
  { key: 'folateMcg', label: '叶酸', unit: 'μg' },
  { key: 'vitaminB12Mcg', label: '维生素B12', unit: 'μg' },
];

/** A food as it is copied from its package, every number as typed. */
export interface LabelFood {
  name: string;
  /** Grams that are eaten. */
  weight: string;
  /** Grams to which the figures refer. */
  basis: string;
  energyUnit: 'kj' | 'kcal';
  /**
   * Refers to `basis` grams, like the amounts below. It must be above 0, whereas an empty protein,
   * carbs or fat counts as 0.
   */
  energy: string;
  protein: string;
  carbs: string;
  fat: string;
  /** By the keys of `CUSTOM_FOOD_EXTRA_NUTRIENTS`. */
  extras: Record<string, string>;
}

/**
 * One shared object, `extras` included. Edits belong on a copy, or later labels would start with
 * them.
 */
export const EMPTY_LABEL: LabelFood = {
  name: '',
  weight: '100',
  basis: '100',
  energyUnit: 'kj',
  energy: '',
  protein: '',
  carbs: '',
  fat: '',
  extras: {},
};

/**
 * Just these can hold a label back; the other amounts are not checked.
 */
export type RequiredField = 'name' | 'weight' | 'basis' | 'energy';

/** By field, what is wrong with it. */
export function labelProblems({ name, weight, basis, energy }: LabelFood) {
  // Gets a key only for a field with a problem, so an empty object means the label is ready. Keys
  // appear in the order of the checks.
  const problems: Partial<Record<RequiredField, string>> = {};
  if (!name.trim()) problems.name = '请输入食物名称';
  if (!positive(weight)) problems.weight = '请输入大于 0 的实际重量';
  if (!positive(basis)) problems.basis = '请输入大于 0 的营养标示重量';
  if (!positive(energy)) problems.energy = '请输入大于 0 的热量';
  return problems;
}

/** For a label without problems. */
export function labelFoodInput(label: LabelFood, imageUrl?: string): CustomFoodInput {
  const weight = Number(label.weight);
  const basis = Number(label.basis);
  const energy = Number(label.energy);
  // From here on energy is in kcal, not yet rounded, so that each figure is rounded only once.
  const calories = label.energyUnit === 'kj' ? energy / KJ_PER_KCAL : energy;
  const { protein, carbs, fat, extras } = label;
  // Scales an amount from `basis` grams to `grams`. Protein 12.3 on a basis of 60 g gives 12.3 ×
  // 100 / 60 = 20.5 for 100 g and 12.3 × 45 / 60 ≈ 9.2 for 45 g. Both start from the typed amount,
  // so the rounding of one doesn't enter the other.
  const inGrams = (amount: string | number, grams: number) =>
    toTenth((normalizeNumber(amount) * grams) / basis);

  const nutrients: Nutrients = {
    calories: inGrams(calories, 100),
    protein: inGrams(protein, 100),
    carbs: inGrams(carbs, 100),
    fat: inGrams(fat, 100),
  };
  // Every listed nutrient gets a figure, 0 where the label has none, so "not told" and "none" look
  // alike afterwards. Keys of `extras` outside the list are left out.
  for (const { key } of CUSTOM_FOOD_EXTRA_NUTRIENTS) nutrients[key] = inGrams(extras[key] ?? 0, 100);

  // Empty for a label in kcal, which would otherwise tell the same number twice.
  const asPrinted = label.energyUnit === 'kj' ? `${toTenth(energy)} kJ ≈ ` : '';
  // `nutrientsPer100g` and `extraNutrients` are one object, so a change to either shows in both.
  // Without a picture `imagePaths` is undefined, not an empty list.
  return {
    title: label.name.trim(),
    defaultWeightGrams: weight,
    totalCalories: inGrams(calories, weight),
    totalProtein: inGrams(protein, weight),
    totalCarbs: inGrams(carbs, weight),
    totalFat: inGrams(fat, weight),
    nutrientsPer100g: nutrients,
    extraNutrients: nutrients,
    imagePath: imageUrl,
    imagePaths: imageUrl ? [imageUrl] : undefined,
    portionLabel: `${toTenth(weight)}g`,
    recommendReason: `标示 ${asPrinted}${toTenth(calories)} kcal / 每${toTenth(basis)}g`,
    shareToPublic: false,
  };
}

/** The food as it is kept on the device while the backend can't be reached. */
export const deviceFood = (input: CustomFoodInput): ManualFoodItem => ({
  id: `custom:${Date.now()}:${input.title}`,
  source: 'custom',
  source_label: '自定义',
  title: input.title,
  default_weight_grams: normalizeNumber(input.defaultWeightGrams),
  display_unit: 'g',
  display_unit_label: 'g',
  portion_label: input.portionLabel,
  total_calories: normalizeNumber(input.totalCalories),
  total_protein: normalizeNumber(input.totalProtein),
  total_carbs: normalizeNumber(input.totalCarbs),
  total_fat: normalizeNumber(input.totalFat),
  nutrients_per_100g: input.nutrientsPer100g,
  extra_nutrients: input.extraNutrients,
  image_path: input.imagePath,
  image_paths: input.imagePaths,
  recommend_reason: input.recommendReason,
});
