import type { Recipe, RecipeItem } from '@velmora/client';
import { normalizeNumber, numberIn } from '@velmora/domain';
import { formatRecipeDisplayText } from './recipeTexts';

interface RecipeMicronutrient {
  key: string;
  label: string;
  unit: string;
  /** Some foods name it so. */
  otherKey?: string;
}

/** In the order in which recipes show them. */
const RECIPE_MICRONUTRIENTS: readonly RecipeMicronutrient[] = [
  { key: 'fiber', label: '膳食纤维', unit: 'g' },
  { key: 'sugar', label: '糖', unit: 'g' },
  { key: 'sodium_mg', label: '钠', unit: 'mg', otherKey: 'sodiumMg' },
  { key: 'potassiumMg', label: '钾', unit: 'mg' },
  { key: 'calciumMg', label: '钙', unit: 'mg' },
  { key: 'ironMg', label: '铁', unit: 'mg' },
  { key: 'magnesiumMg', label: '镁', unit: 'mg' },
  { key: 'zincMg', label: '锌', unit: 'mg' },
  { key: 'vitaminARaeMcg', label: '维生素A', unit: 'mcg' },
  { key: 'vitaminCMg', label: '维生素C', unit: 'mg' },
  { key: 'vitaminDMcg', label: '维生素D', unit: 'mcg' },
  { key: 'vitaminEMg', label: '维生素E', unit: 'mg' },
  { key: 'vitaminKMcg', label: '维生素K', unit: 'mcg' },
  { key: 'thiaminMg', label: '维生素B1', unit: 'mg' },
  { key: 'riboflavinMg', label: '维生素B2', unit: 'mg' },
  { key: 'niacinMg', label: '烟酸', unit: 'mg' },
  { key: 'vitaminB6Mg', label: '维生素B6', unit: 'mg' },
  { key: 'folateMcg', label: '叶酸', unit: 'mcg' },
  { key: 'vitaminB12Mcg', label: '维生素B12', unit: 'mcg' },
];

/** The service may leave out the foods, or leave a row empty. */
const itemsOf = ({ items }: Recipe) => (items ?? []).map((item: RecipeItem | null) => item ?? {});

export type MicronutrientSum = RecipeMicronutrient & { value: number };

/** Only those of which the recipe has any. */
export function sumRecipeMicronutrients(recipe: Recipe): MicronutrientSum[] {
  const sumOf = ({ key, otherKey = key }: RecipeMicronutrient) =>
    itemsOf(recipe).reduce((sum, item) => {
      const amounts = [item.nutrients?.[key], item.nutrients?.[otherKey]].map(normalizeNumber);
      return sum + (amounts.find((amount) => amount > 0) ?? 0) * countedShare(item);
    }, 0);
  return RECIPE_MICRONUTRIENTS.map((micronutrient) => ({
    ...micronutrient,
    value: sumOf(micronutrient),
  })).filter(({ value }) => value > 0);
}

/** A share that isn't told is all of it, an empty one is nothing. In a recipe it may be more than the portion. */
const countedShare = ({ ratio }: RecipeItem) =>
  Math.max(0, numberIn(ratio === null ? 0 : ratio) ?? 100) / 100;

const firstFilled = (...values: unknown[]) => values.map(normalizeNumber).find((value) => value !== 0) ?? 0;

export interface Ingredient {
  name: string;
  grams: number;
  calories: number;
  /** Percent of the recipe's energy. */
  part: number;
}

/** The foods of a recipe as they are listed, whatever their fields are called. */
export function ingredientsOf(recipe: Recipe): Ingredient[] {
  const energy = normalizeNumber(recipe.total_calories);
  return itemsOf(recipe).map((item) => {
    const calories = firstFilled(item.nutrients?.calories, item.calories);
    return {
      name: formatRecipeDisplayText(item.name || item.food_name) || '食物',
      grams: firstFilled(item.weight, item.weight_grams, item.amount),
      calories,
      part: energy > 0 ? (calories * countedShare(item) * 100) / energy : 0,
    };
  });
}
