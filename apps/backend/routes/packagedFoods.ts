import type { PackagedFoodRoutes } from '@velmora/client';
import { findPackagedFood, packagedFoodItem } from '../food/packagedFoods';
import type { Family } from '../server/family';
import { refuse } from '../server/refusal';

export const packagedFoods: Family<Pick<PackagedFoodRoutes, 'GET /api/packaged-food/{packagedFoodId}'>> = {
  routes: {
    'GET /api/packaged-food/{packagedFoodId}'({ params }) {
      const found = findPackagedFood(params.packagedFoodId);
      if (!found) throw refuse(404, '这个包装食品不存在或已下架');
      return { item: packagedFoodItem(found) };
    },
  },
};
