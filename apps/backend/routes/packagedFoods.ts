import type { PackagedFoodRoutes } from '@velmora/client';
import { recogniseAtOnce } from '../analysis/plannedOutcome';
import { startTask } from '../analysis/taskStages';
import { needProduct } from '../food/packagedProducts';
import { packagePicture } from '../food/packageLabels';
import { labelSubmission, nutritionIn, packageSubmission } from '../food/packageRecognition';
import { proposeCorrection, saveProduct } from '../food/packageSubmissions';
import type { Family } from '../server/family';
import { accepted } from './analysisTasks';

export const packagedFoods: Family<PackagedFoodRoutes> = {
  routes: {
    'POST /api/packaged-food': ({ body }, context) => saveProduct(context, body),

    'GET /api/packaged-food/{packagedFoodId}': ({ params }, context) => ({
      item: needProduct(context, params.packagedFoodId),
    }),

    'POST /api/packaged-food/corrections': ({ body }, context) => proposeCorrection(context, body),

    'POST /api/packaged-food/nutrition-label/recognize'({ body }, context) {
      const picture = packagePicture(context, body.image_url);
      return {
        nutrition: recogniseAtOnce(context, 'nutrition_label', () => nutritionIn(context, [picture])),
      };
    },

    'POST /api/packaged-food/nutrition-label/submit': ({ body }, context) =>
      accepted(startTask(context, labelSubmission(context, body.image_url))),

    'POST /api/packaged-food/extract/submit': ({ body }, context) =>
      accepted(startTask(context, packageSubmission(context, body))),
  },
};
