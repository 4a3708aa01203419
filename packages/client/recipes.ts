/*
 * Lists, edits and uses recipes through ApiCore, with the route table fixing what each request
 * carries and returns. Creating and updating share recipePayload, which turns the camelCase form
 * values into the snake_case body. Required texts are checked before sending, and a failed check
 * rejects the promise. Using a recipe sends a meal type and is answered with the id of a record.
 */
import type { FoodRecordTotals } from '@velmora/domain/records/foodRecord';
import type { MealType } from '@velmora/domain/records/mealType';
import type { Recipe, RecipeItem } from '@velmora/domain/records/recipe';
import type { ApiCore } from './core';
import { filledTexts, optionalNumber, requiredText } from './values';

/**
 * All fields are optional because the same shape serves a new recipe and a partial change. The
 * totals may be typed text, which recipePayload converts.
 */
export interface RecipeInput {
  recipeName?: string;
  description?: string;
  imagePath?: string;
  items?: RecipeItem[];
  totalCalories?: number | string;
  totalProtein?: number | string;
  totalCarbs?: number | string;
  totalFat?: number | string;
  totalWeightGrams?: number | string;
  tags?: string[];
  mealType?: MealType;
  isFavorite?: boolean;
}

/** A field left out stays as it is; an empty text empties it. */
export interface RecipePayload extends Partial<FoodRecordTotals> {
  recipe_name?: string;
  description?: string;
  image_path?: string;
  items?: RecipeItem[];
  tags?: string[];
  meal_type?: MealType;
  is_favorite?: boolean;
}

export interface RecipeRoutes {
  'GET /api/recipes': {
    query: { meal_type?: MealType; is_favorite?: boolean };
    answer: { recipes?: Recipe[] };
  };
  'GET /api/recipes/count': { query: { is_favorite: boolean }; answer: { count: number } };
  'GET /api/recipes/{recipeId}': { answer: Recipe };
  'POST /api/recipes': { body: RecipePayload; answer: { id: string } };
  'PUT /api/recipes/{recipeId}': { body: RecipePayload; answer: { recipe: Recipe } };
  'DELETE /api/recipes/{recipeId}': { answer: unknown };
  'POST /api/recipes/{recipeId}/use': {
    body: { meal_type: MealType; entry_type: string };
    answer: { record_id: string };
  };
}

const ID_MISSING = '缺少食谱 ID';

export const recipeOperations = (core: ApiCore) => ({
  // The default {} allows a call without a filter. A filter left out is undefined, which is not
  // the same as isFavorite false: that value is passed on as a filter.
  listRecipes: ({ mealType, isFavorite }: Pick<RecipeInput, 'mealType' | 'isFavorite'> = {}) =>
    core.send('GET /api/recipes', { query: { meal_type: mealType, is_favorite: isFavorite } }),

  getFavoriteCount: () => core.send('GET /api/recipes/count', { query: { is_favorite: true } }),

  async getRecipe(recipeId: string) {
    const params = { recipeId: requiredText(recipeId, ID_MISSING) };
    return core.send('GET /api/recipes/{recipeId}', { params });
  },

  async createRecipe(input: RecipeInput) {
    // Only creation insists on a name. The trimmed result is unused here, since recipePayload
    // trims again.
    requiredText(input.recipeName, '请输入食谱名称');
    return core.send('POST /api/recipes', { body: recipePayload(input) });
  },

  async updateRecipe(recipeId: string, changes: RecipeInput) {
    const params = { recipeId: requiredText(recipeId, ID_MISSING) };
    // Just the fields present in the changes reach the body, so the others keep their stored
    // values. To empty a text, pass '' and not undefined.
    return core.send('PUT /api/recipes/{recipeId}', { params, body: recipePayload(changes) });
  },

  async deleteRecipe(recipeId: string) {
    // Awaited without a return, so callers learn that it succeeded but don't get the untyped
    // answer.
    await core.send('DELETE /api/recipes/{recipeId}', { params: { recipeId } });
  },

  /** Records the recipe as a meal of today. */
  useRecipe: (recipeId: string, mealType: MealType) =>
    core.send('POST /api/recipes/{recipeId}/use', {
      params: { recipeId },
      body: { meal_type: mealType, entry_type: 'favorite_recipe' },
    }),
});

/**
 * Maps one field to one field and leaves what is missing undefined, which JSON then omits. For
 * example, { recipeName: ' 番茄炒蛋 ', totalCalories: '约300' } becomes { recipe_name: '番茄炒蛋',
 * total_calories: 0 }: text that can't be read as a number counts as 0 and not as missing.
 */
export function recipePayload(input: RecipeInput): RecipePayload {
  // The satisfies clause at the end makes a missing key a compile error. The return type alone
  // wouldn't, because the fields of RecipePayload are optional.
  return {
    recipe_name: input.recipeName?.trim(),
    description: input.description?.trim(),
    image_path: input.imagePath?.trim(),
    items: input.items,
    total_calories: optionalNumber(input.totalCalories),
    total_protein: optionalNumber(input.totalProtein),
    total_carbs: optionalNumber(input.totalCarbs),
    total_fat: optionalNumber(input.totalFat),
    total_weight_grams: optionalNumber(input.totalWeightGrams),
    tags: input.tags && filledTexts(input.tags),
    meal_type: input.mealType,
    is_favorite: input.isFavorite,
  } satisfies Record<keyof RecipePayload, unknown>;
}
