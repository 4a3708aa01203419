/*
 * Browses and searches the foods offered for manual records, and saves foods that a user defines.
 * The reading operations bring page and limit into range before sending. Saving turns the form's
 * camelCase input into the backend's snake_case body, with numbers normalised and blank texts left
 * to fallbacks, and then joins that body with the answer.
 */
import { normalizeNumber } from '@velmora/domain';
import type { Nutrients } from '@velmora/domain/records/foodRecord';
import type { ManualBrowseLists, ManualFoodItem, ManualFoodPage } from '@velmora/domain/records/manualFood';
import type { ApiCore } from './core';
import { filledTexts, optionalText, requiredText, wholeWithin } from './values';

export interface CustomFoodInput {
  title: string;
  /**
   * Amounts may be the raw text of an input field; `saveCustomFood` converts them.
   */
  defaultWeightGrams: number | string;
  totalCalories: number | string;
  totalProtein: number | string;
  totalCarbs: number | string;
  totalFat: number | string;
  nutrientsPer100g?: Nutrients;
  extraNutrients?: Nutrients;
  imagePath?: string;
  imagePaths?: string[];
  portionLabel?: string;
  recommendReason?: string;
  shareToPublic?: boolean;
}

/**
 * What goes over the wire: amounts are numbers by now, and the sharing flag is always set.
 */
interface CustomFoodBody {
  title: string;
  default_weight_grams: number;
  total_calories: number;
  total_protein: number;
  total_carbs: number;
  total_fat: number;
  nutrients_per_100g: Nutrients;
  extra_nutrients: Nutrients;
  image_path?: string;
  image_paths?: string[];
  portion_label?: string;
  recommend_reason?: string;
  share_to_public: boolean;
}

export interface ManualFoodRoutes {
  'GET /api/manual-food/catalog': {
    query: { category: string; page: number; page_size: number };
    answer: ManualFoodPage;
  };
  'GET /api/manual-food/browse': { query: { limit: number }; answer: ManualBrowseLists };
  'GET /api/manual-food/search': {
    query: { q: string; limit: number; source?: string };
    answer: { results?: ManualFoodItem[] };
  };
  'GET /api/manual-food/custom': { query: { limit: number }; answer: { items?: ManualFoodItem[] } };
  'POST /api/manual-food/custom': {
    body: CustomFoodBody;
    answer: ManualFoodItem & { item?: ManualFoodItem };
  };
}

export const manualFoodOperations = (core: ApiCore) => ({
  // A page or size of 0 counts as missing and becomes 1 or 30, because `||` is applied before the
  // range. Sizes are held to 1 to 60, and a blank category becomes 'common'.
  getManualFoodCatalog: (category?: string, { page, pageSize }: { page?: number; pageSize?: number } = {}) =>
    core.send('GET /api/manual-food/catalog', {
      query: {
        category: optionalText(category) ?? 'common',
        page: wholeWithin(page || 1, 1),
        page_size: wholeWithin(pageSize || 30, 1, 60),
      },
    }),

  getManualFoodBrowse: (limit = 20) =>
    core.send('GET /api/manual-food/browse', { query: { limit: wholeWithin(limit, 1, 50) } }),

  // Blank text gives an empty result without a request, in the shape the route answers with, so
  // callers treat both alike.
  async searchManualFood(text: string, limit = 20, { source }: { source?: string } = {}) {
    const q = text.trim();
    if (!q) return { results: [] };
    return core.send('GET /api/manual-food/search', {
      query: { q, limit: wholeWithin(limit, 1, 50), source: optionalText(source) },
    });
  },

  // The upper bound here is 100, against 50 for browsing and searching.
  getCustomFoods: (limit = 60) =>
    core.send('GET /api/manual-food/custom', { query: { limit: wholeWithin(limit, 1, 100) } }),

  // A blank title is refused before anything is sent, as a rejected promise.
  async saveCustomFood(input: CustomFoodInput) {
    const title = requiredText(input.title, '请输入食物名称');
    const calories = normalizeNumber(input.totalCalories);
    const protein = normalizeNumber(input.totalProtein);
    const carbs = normalizeNumber(input.totalCarbs);
    const fat = normalizeNumber(input.totalFat);
    const nutrients = input.nutrientsPer100g ?? { calories, protein, carbs, fat };
    // The first filled picture stands in when no single one is given. An empty list is sent as
    // undefined, not as [].
    const images = filledTexts(input.imagePaths);
    // Kept in a variable because it is needed twice: as the request and as the base of the
    // returned food. A default weight of 0 or '' becomes 100 g.
    const body = {
      title,
      default_weight_grams: normalizeNumber(input.defaultWeightGrams) || 100,
      total_calories: calories,
      total_protein: protein,
      total_carbs: carbs,
      total_fat: fat,
      nutrients_per_100g: nutrients,
      extra_nutrients: input.extraNutrients ?? nutrients,
      image_path: optionalText(input.imagePath) ?? images[0],
      image_paths: images.length ? images : undefined,
      portion_label: optionalText(input.portionLabel),
      recommend_reason: optionalText(input.recommendReason),
      share_to_public: Boolean(input.shareToPublic),
    };
    const answer = await core.send('POST /api/manual-food/custom', { body });
    // The saved food may come bare or inside `item`. Its fields are spread last, so the backend's
    // values win, and what it leaves out is filled from the body: an answer of just an id still
    // gives a food with title and totals.
    return { ...body, ...(answer.item ?? answer) };
  },
});
