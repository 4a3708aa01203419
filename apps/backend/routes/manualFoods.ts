import type { ManualFoodRoutes } from '@velmora/client';
import { FOOD_CATEGORIES } from '@velmora/domain/foodCategories';
import { customFoodsOf, saveCustomFood } from '../food/customFoods';
import { foodsOf, searchManualFoods } from '../food/manualFoods';
import type { Family } from '../server/family';
import { limit, number, optional, text } from '../server/readers';

export const manualFoods: Family<ManualFoodRoutes> = {
  routes: {
    'GET /api/manual-food/catalog'({ query }, context) {
      const page = number(query.page ?? 1, { least: 1 });
      const size = limit(query.page_size, 60, 30);
      const foods = foodsOf(context, optional(query.category, (category) => text(category)) ?? 'common');
      return {
        categories: FOOD_CATEGORIES,
        items: foods.slice((page - 1) * size, page * size),
        page,
        has_more: foods.length > page * size,
      };
    },

    'GET /api/manual-food/browse'({ query }, context) {
      const most = limit(query.limit, 50);
      return {
        recent_items: foodsOf(context, 'recent').slice(0, most),
        collected_public_library: foodsOf(context, 'favorites').slice(0, most),
        nutrition_library: foodsOf(context, 'common').slice(0, most),
      };
    },

    'GET /api/manual-food/search': ({ query }, context) => ({
      results: searchManualFoods(
        context,
        text(query.q, '请输入食物名称', 200),
        limit(query.limit, 50),
        optional(query.source, (source) => text(source)),
      ),
    }),

    'GET /api/manual-food/custom': ({ query }, context) => ({
      items: customFoodsOf(context).slice(0, limit(query.limit, 100)),
    }),

    'POST /api/manual-food/custom'({ body }, context) {
      const item = saveCustomFood(context, body);
      return { ...item, item };
    },
  },
};
