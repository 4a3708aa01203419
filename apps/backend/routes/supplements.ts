import type { SupplementRoutes } from '@velmora/client';
import type { Family } from '../server/family';
import { recordIntake } from '../supplements/supplements';

export const supplements: Family<SupplementRoutes> = {
  routes: {
    'POST /api/supplements/{supplementId}/intakes': ({ params, body }, context) => ({
      intake: recordIntake(context, params.supplementId, body),
    }),
  },
};
