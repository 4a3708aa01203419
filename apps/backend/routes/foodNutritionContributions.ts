import type { FoodNutritionContributionRoutes } from '@velmora/client';
import { contributeFood, contributionsOf } from '../food/standardFoods';
import type { Family } from '../server/family';

export const foodNutritionContributions: Family<FoodNutritionContributionRoutes> = {
  routes: {
    'POST /api/food-nutrition-contributions': ({ body }, context) => ({
      item: contributeFood(context, body),
    }),
    'GET /api/food-nutrition-contributions/mine': (_, context) => ({ items: contributionsOf(context) }),
  },
};
