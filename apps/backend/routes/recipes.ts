import type { RecipeRoutes } from '@velmora/client';
import { changeRecipe, createRecipe, recipes as stored, recipesOf, useRecipe } from '../records/recipes';
import type { Family } from '../server/family';
import { visibleRecipe } from '../social/userPage';

export const recipes: Family<RecipeRoutes> = {
  routes: {
    'GET /api/recipes': ({ query }, context) => ({ recipes: recipesOf(context, query) }),

    'GET /api/recipes/count': ({ query }, context) => ({ count: recipesOf(context, query).length }),

    'GET /api/recipes/{recipeId}': ({ params }, context) => visibleRecipe(context, params.recipeId),

    'POST /api/recipes': ({ body }, context) => createRecipe(context, body),

    'PUT /api/recipes/{recipeId}': ({ params, body }, context) => ({
      recipe: changeRecipe(context, params.recipeId, body),
    }),

    'DELETE /api/recipes/{recipeId}'({ params }, context) {
      context.own(stored).take(params.recipeId);
    },

    'POST /api/recipes/{recipeId}/use': ({ params, body }, context) => ({
      record_id: useRecipe(context, params.recipeId, body).id,
    }),
  },
};
