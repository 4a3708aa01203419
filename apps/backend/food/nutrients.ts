import { toHundredth } from '@velmora/domain';

/** In the order of the table's columns. Everything but the energy is named with its unit or is in grams. */
export const NUTRIENT_KEYS = [
  'calories',
  'protein',
  'carbs',
  'fat',
  'waterMl',
  'fiber',
  'sugar',
  'saturatedFat',
  'cholesterolMg',
  'sodiumMg',
  'potassiumMg',
  'calciumMg',
  'ironMg',
  'magnesiumMg',
  'zincMg',
  'vitaminARaeMcg',
  'vitaminCMg',
  'vitaminDMcg',
  'vitaminEMg',
  'vitaminKMcg',
  'thiaminMg',
  'riboflavinMg',
  'niacinMg',
  'vitaminB6Mg',
  'folateMcg',
  'vitaminB12Mcg',
] as const;

export type NutrientKey = (typeof NUTRIENT_KEYS)[number];
export type FoodNutrients = Record<NutrientKey, number>;

/** A plain loop, since the whole table passes through here on first use. */
export function nutrientsBy(amount: (key: NutrientKey, index: number) => number) {
  const nutrients = {} as FoodNutrients;
  for (let index = 0; index < NUTRIENT_KEYS.length; index++) {
    const key = NUTRIENT_KEYS[index]!;
    nutrients[key] = amount(key, index);
  }
  return nutrients;
}

/** Rounded to what a person could mean; sums of many foods stay right to a tenth. */
export function nutrientsFor(per100g: FoodNutrients, grams: number) {
  return nutrientsBy((key) => Math.round(per100g[key] * grams) / 100);
}

export function sumNutrients(parts: FoodNutrients[]) {
  return nutrientsBy((key) => toHundredth(parts.reduce((sum, part) => sum + part[key], 0)));
}
