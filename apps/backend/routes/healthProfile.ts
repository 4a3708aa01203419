import type { HealthProfileRoutes } from '@velmora/client';
import { addFocus, removeFocus } from '../body/healthFocuses';
import { changeHealthProfile, healthProfile as profileOf } from '../body/healthProfile';
import type { Family } from '../server/family';

export const healthProfile: Family<Omit<HealthProfileRoutes, `POST /api/user/health-profile/${string}`>> = {
  routes: {
    'GET /api/user/health-profile': (_, context) => profileOf(context),

    'PUT /api/user/health-profile': ({ body }, context) => changeHealthProfile(context, body),

    'POST /api/user/health-focuses': ({ body }, context) => addFocus(context, body.label),

    'DELETE /api/user/health-focuses/{focusId}': ({ params }, context) =>
      removeFocus(context, params.focusId),
  },
};
