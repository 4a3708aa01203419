import type { HomeRoutes } from '@velmora/client';
import { MEAL_TYPES } from '@velmora/domain';
import { dashboardOf } from '../nutrition/dashboard';
import { suggestMeals } from '../nutrition/mealSuggestions';
import { currentTargets, saveTargets } from '../nutrition/targets';
import type { Family } from '../server/family';
import { day, oneOf, optional } from '../server/readers';

export const home: Family<HomeRoutes> = {
  routes: {
    'GET /api/home/dashboard': ({ query }, context) =>
      dashboardOf(context, optional(query.date, day) ?? context.today()),

    'GET /api/user/dashboard-targets': (_, context) => currentTargets(context),

    'PUT /api/user/dashboard-targets'({ body }, context) {
      saveTargets(context, body);
      return currentTargets(context);
    },

    'POST /api/diet/recommendations/preview': ({ body }, context) =>
      suggestMeals(context, oneOf(body.meal_type, MEAL_TYPES)),
  },
};
