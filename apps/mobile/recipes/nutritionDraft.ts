import type { Recipe, RecipeItem } from '@velmora/client';
import { normalizeNumber, numberIn, toHundredth } from '@velmora/domain';
import { energyOf } from '@velmora/domain/energy';
import { amountText } from '../shared/amountTexts';
import { sumRecipeMicronutrients } from './recipeNutrition';

const MACROS = ['protein', 'carbs', 'fat'] as const;
const FIELDS = ['calories', ...MACROS] as const;

export type NutritionField = (typeof FIELDS)[number];

/** What stands in the fields, which may be blank or half typed. */
export type NutritionDraft = Record<NutritionField, string>;

/** By how much each kind of nutrient changes; all but energy and macros are `micro`. */
type RecipeNutritionRatios = Record<NutritionField | 'micro', number>;

export const draftOf = (recipe: Recipe): NutritionDraft => ({
  calories: amountText(recipe.total_calories),
  protein: amountText(recipe.total_protein),
  carbs: amountText(recipe.total_carbs),
  fat: amountText(recipe.total_fat),
});

export function parseDraftNumber(text: string) {
  const number = numberIn(text);
  return number !== undefined && number >= 0 ? number : undefined;
}

/**
 * Energy follows the macros, and the macros follow a typed energy in proportion: to what they were
 * when its field was entered, as each digit on its way is an energy too.
 */
export function updateNutritionDraft(
  draft: NutritionDraft,
  field: NutritionField,
  text: string,
  entered = draft,
): NutritionDraft {
  const next = { ...draft, [field]: text };
  if (field !== 'calories') {
    const [protein, carbs, fat] = MACROS.map((macro) => parseDraftNumber(next[macro]));
    if (protein === undefined || carbs === undefined || fat === undefined) return next;
    return { ...next, calories: amountText(energyOf(protein, carbs, fat)) };
  }
  const calories = parseDraftNumber(text);
  const [protein = 0, carbs = 0, fat = 0] = MACROS.map((macro) => parseDraftNumber(entered[macro]));
  const energy = energyOf(protein, carbs, fat);
  if (calories === undefined || energy <= 0) return next;
  const factor = calories / energy;
  return {
    calories: text,
    protein: amountText(protein * factor),
    carbs: amountText(carbs * factor),
    fat: amountText(fat * factor),
  };
}

/** A field that is left shows its number, such as "12." as 12. */
export function tidied(draft: NutritionDraft, field: NutritionField): NutritionDraft {
  const number = parseDraftNumber(draft[field]);
  return number === undefined ? draft : { ...draft, [field]: amountText(number) };
}

/** A total that was 0 tells nothing about its parts, so these stay. */
function ratioOrOne(next: number, before: unknown) {
  const old = normalizeNumber(before);
  return old > 0 ? next / old : 1;
}

/** What the recipe's micronutrients come to with the energy in the fields. */
export function draftMicronutrients(recipe: Recipe, draft: NutritionDraft) {
  const calories = parseDraftNumber(draft.calories);
  const ratio = calories === undefined ? 1 : ratioOrOne(calories, recipe.total_calories);
  return sumRecipeMicronutrients(recipe).map((sum) => ({ ...sum, value: sum.value * ratio }));
}

function scaleRecipeItems(items: RecipeItem[], ratios: RecipeNutritionRatios): RecipeItem[] {
  const scale = ([key, amount]: [string, unknown]) => {
    const ratio = ratios[FIELDS.find((field) => field === key) ?? 'micro'];
    const number = amount === null ? 0 : numberIn(amount);
    return [key, number === undefined ? amount : toHundredth(number * ratio)];
  };
  return items.map((item) => {
    const nutrients = Object.fromEntries(Object.entries(item?.nutrients ?? {}).map(scale));
    // Both names of it are read elsewhere.
    const { sodium_mg = nutrients.sodiumMg, sodiumMg = nutrients.sodium_mg } = nutrients;
    return { ...item, nutrients: { ...nutrients, ...(sodium_mg !== undefined && { sodium_mg, sodiumMg }) } };
  });
}

/** What is sent to store the draft; nothing while a field holds no number. */
export function nutritionChanges(recipe: Recipe, draft: NutritionDraft) {
  const [calories, protein, carbs, fat] = FIELDS.map((field) => parseDraftNumber(draft[field]));
  if (calories === undefined || protein === undefined || carbs === undefined || fat === undefined) return;
  const energyRatio = ratioOrOne(calories, recipe.total_calories);
  const ratios = {
    calories: energyRatio,
    protein: ratioOrOne(protein, recipe.total_protein),
    carbs: ratioOrOne(carbs, recipe.total_carbs),
    fat: ratioOrOne(fat, recipe.total_fat),
    micro: energyRatio,
  };
  return {
    totalCalories: calories,
    totalProtein: protein,
    totalCarbs: carbs,
    totalFat: fat,
    // A recipe that came without its foods keeps them.
    items: recipe.items ? scaleRecipeItems(recipe.items, ratios) : undefined,
  };
}
