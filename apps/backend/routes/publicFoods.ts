import type { PublicFoodRoutes } from '@velmora/client';
import { bequeathFoods } from '../publicFood/bequeathFoods';
import { contributePictures, correctDish, revisionsOf } from '../publicFood/campusDishes';
import { collect, collected, uncollect } from '../publicFood/collected';
import { commentsOf, writeComment } from '../publicFood/comments';
import { keepFoodFeedback } from '../publicFood/feedback';
import { collectedFoods, foodsOfLibrary, oneFood, ownFoods } from '../publicFood/library';
import { deleteFood, needFood, targetOf } from '../publicFood/publicFoods';
import { changeFood, shareFood } from '../publicFood/sharing';
import type { Family } from '../server/family';
import { limit, number } from '../server/readers';
import { removeComment } from '../social/comments';
import { like, unlike } from '../social/likes';
import { Viewer } from '../social/viewer';

export const publicFoods: Family<PublicFoodRoutes> = {
  routes: {
    'GET /api/public-food-library': ({ query }, context) => foodsOfLibrary(context, query),
    'GET /api/public-food-library/mine': (_, context) => ownFoods(context),
    'GET /api/public-food-library/collections': (_, context) => collectedFoods(context),
    'GET /api/public-food-library/{foodId}': ({ params }, context) => oneFood(context, params.foodId),
    'POST /api/public-food-library': ({ body }, context) => ({ id: shareFood(context, body).id }),

    'PUT /api/public-food-library/{foodId}'({ params, body }, context) {
      changeFood(context, params.foodId, body);
      return oneFood(context, params.foodId);
    },

    'DELETE /api/public-food-library/{foodId}': ({ params }, context) => deleteFood(context, params.foodId),

    'POST /api/public-food-library/{foodId}/like'({ params }, context) {
      const food = needFood(context, new Viewer(context), params.foodId);
      like(context, targetOf(food), food.food_name);
    },
    'DELETE /api/public-food-library/{foodId}/like': ({ params }, context) => unlike(context, params.foodId),

    'POST /api/public-food-library/{foodId}/collect': ({ params }, context) =>
      collect(context, targetOf(needFood(context, new Viewer(context), params.foodId))),
    'DELETE /api/public-food-library/{foodId}/collect': ({ params }, context) =>
      uncollect(context, params.foodId),

    'GET /api/public-food-library/{foodId}/comments'({ params }, context) {
      const viewer = new Viewer(context);
      return { list: commentsOf(context, viewer, needFood(context, viewer, params.foodId).id) };
    },
    'POST /api/public-food-library/{foodId}/comments'({ params, body }, context) {
      context.services.attempts.spendWords(context.user);
      return { comment: writeComment(context, params.foodId, body) };
    },
    'DELETE /api/public-food-library/{foodId}/comments/{commentId}': ({ params }, context) =>
      removeComment(context, params.foodId, params.commentId),

    'POST /api/public-food-library/feedback': ({ body }, context) => keepFoodFeedback(context, body),

    'GET /api/public-food-library/{foodId}/campus-detail': ({ params }, context) => ({
      item: oneFood(context, params.foodId),
    }),

    'GET /api/public-food-library/{foodId}/revisions'({ params, query }, context) {
      const revisions = revisionsOf(context, params.foodId);
      const size = limit(query.limit, 100);
      const page = number(query.page ?? 1, { least: 1 });
      return { items: revisions.slice((page - 1) * size, page * size), total: revisions.length };
    },

    'POST /api/public-food-library/{foodId}/corrections'({ params, body }, context) {
      correctDish(context, params.foodId, body);
      return { item: oneFood(context, params.foodId) };
    },

    'POST /api/public-food-library/{foodId}/contribute-images': ({ params, body }, context) => ({
      accepted: contributePictures(context, params.foodId, body.image_paths),
    }),
  },

  bequeath: bequeathFoods,

  forget(leaving, context) {
    context.all(collected).removeAll({ where: { target_owner_id: leaving.id } });
  },
};
