/*
 * Ranks the foods of the table by how much of one nutrient 100 g of them holds. The name asked for
 * is turned into a key of the table, which then filters, sorts and gives the unit.
 */
import type { FoodNutrientLeaderboard } from '@velmora/client';
import { toHundredth } from '@velmora/domain';
import { allFoods } from './foodTable';
import type { NutrientKey } from './nutrients';

/** As the boards are asked for. */
const NUTRIENTS = new Map<string, NutrientKey>([
  ['protein', 'protein'],
  ['fiber', 'fiber'],
  ['calcium', 'calciumMg'],
  ['iron', 'ironMg'],
  ['potassium', 'potassiumMg'],
  ['magnesium', 'magnesiumMg'],
  ['zinc', 'zincMg'],
  ['sodium', 'sodiumMg'],
  ['vitamin_a', 'vitaminARaeMcg'],
  ['vitamin_c', 'vitaminCMg'],
  ['vitamin_d', 'vitaminDMcg'],
  ['vitamin_e', 'vitaminEMg'],
  ['vitamin_k', 'vitaminKMcg'],
  ['vitamin_b12', 'vitaminB12Mcg'],
  ['folate', 'folateMcg'],
]);

/** The foods that hold most of a nutrient; what is only cooked with doesn't count. */
export function richestFoods(nutrient: string, most: number): FoodNutrientLeaderboard {
  const key = NUTRIENTS.get(nutrient);
  if (!key) return { list: [], unit: 'g' };
  // The filter makes a new array, so sorting in place leaves the order of the table alone.
  const foods = allFoods()
    .filter((food) => food.meals.length > 0 && food.per100g[key] > 0)
    .sort((a, b) => b.per100g[key] - a.per100g[key]);
  // The unit is read off the end of the key: "folateMcg" gives mcg, "ironMg" mg, and "protein",
  // without either ending, g.
  return {
    unit: key.endsWith('Mcg') ? 'mcg' : key.endsWith('Mg') ? 'mg' : 'g',
    list: foods.slice(0, most).map(({ id, name, picture, per100g }, index) => ({
      food_id: id,
      rank: index + 1,
      name,
      image_url: `/pictures/${picture}`,
      value: toHundredth(per100g[key]),
    })),
  };
}
