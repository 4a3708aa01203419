import type { PackagedFoodRoutes } from '@velmora/client';
import { findPackagedFood } from '../food/packagedFoods';
import type { Family } from '../server/family';
import { refuse } from '../server/refusal';

export const packagedFoods: Family<Pick<PackagedFoodRoutes, 'GET /api/packaged-food/{packagedFoodId}'>> = {
  routes: {
    'GET /api/packaged-food/{packagedFoodId}'({ params }) {
      const found = findPackagedFood(params.packagedFoodId);
      if (!found) throw refuse(404, '这个包装食品不存在或已下架');
      const { food, size } = found;
      const { per100g } = food;
      return {
        item: {
          id: size.id,
          brand: food.brand,
          product_name: food.name,
          display_name: `${food.brand} ${food.name}`,
          spec_text: size.label,
          package_category: food.category,
          ingredients_text: food.ingredientsText,
          net_weight_g: size.netWeightG ?? 0,
          nutrition_basis_unit: 'per_100g',
          review_status: 'approved',
          source_image_urls: [`/pictures/${food.kin.picture}`],
          kcal_per_100g: per100g.calories,
          protein_per_100g: per100g.protein,
          carbs_per_100g: per100g.carbs,
          fat_per_100g: per100g.fat,
          fiber_per_100g: per100g.fiber,
          sugar_per_100g: per100g.sugar,
          saturated_fat_per_100g: per100g.saturatedFat,
          sodium_mg_per_100g: per100g.sodiumMg,
          calcium_mg_per_100g: per100g.calciumMg,
        },
      };
    },
  },
};
