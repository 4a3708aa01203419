import type { Recipe, RecipeItem } from '@velmora/client';
import { fullLabel, MICRONUTRIENTS, normalizeNumber, numberIn } from '@velmora/domain';
import { formatRecipeDisplayText } from './recipeTexts';

/** In the order in which recipes show them. */
const RECIPE_MICRONUTRIENTS = MICRONUTRIENTS.filter(
  ({ key }) => key !== 'saturatedFat' && key !== 'cholesterolMg',
).map(({ key, label, unit }) => ({ key, label: fullLabel(label), unit }));

/** The service may leave out the foods, or leave a row empty. */
const itemsOf = ({ items }: Recipe) => (items ?? []).map((item: RecipeItem | null) => item ?? {});

export type MicronutrientSum = (typeof RECIPE_MICRONUTRIENTS)[number] & { value: number };

/** Only those of which the recipe has any. */
export function sumRecipeMicronutrients(recipe: Recipe): MicronutrientSum[] {
  const sumOf = (key: string) =>
    itemsOf(recipe).reduce((sum, item) => {
      const { sodium_mg, [key]: amount } = item.nutrients ?? {};
      const amounts = [key === 'sodiumMg' ? sodium_mg : 0, amount].map(normalizeNumber);
      return sum + (amounts.find((amount) => amount > 0) ?? 0) * countedShare(item);
    }, 0);
  return RECIPE_MICRONUTRIENTS.map((micronutrient) => ({
    ...micronutrient,
    value: sumOf(micronutrient.key),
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
