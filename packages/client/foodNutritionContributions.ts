/*
 * Submits nutrition values contributed by the user and lists that user's own contributions,
 * handing callers the bare item or list instead of the answer around it.
 */
import type {
  FoodNutritionContribution,
  FoodNutritionValues,
} from '@velmora/domain/records/foodNutritionContribution';
import type { ApiCore } from './core';
import { filledTexts } from './values';

export interface FoodNutritionContributionRoutes {
  'POST /api/food-nutrition-contributions': {
    body: Required<FoodNutritionValues>;
    answer: { item: FoodNutritionContribution };
  };
  'GET /api/food-nutrition-contributions/mine': { answer: { items?: FoodNutritionContribution[] } };
}

export const foodNutritionContributionOperations = (core: ApiCore) => ({
  async createFoodNutritionContribution(values: FoodNutritionValues) {
    // The cleaned fields must follow `...values`, or the raw ones would replace them. Missing
    // source text is sent as ''.
    const answer = await core.send('POST /api/food-nutrition-contributions', {
      body: {
        ...values,
        canonical_name: values.canonical_name.trim(),
        source_text: values.source_text?.trim() ?? '',
        evidence_image_paths: filledTexts(values.evidence_image_paths),
      },
      timeoutMs: 15_000,
    });
    return answer.item;
  },

  async listMyFoodNutritionContributions() {
    // An answer without `items` counts as an empty list, so callers can loop without a check.
    return (await core.send('GET /api/food-nutrition-contributions/mine')).items ?? [];
  },
});
