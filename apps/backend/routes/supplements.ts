import type { SupplementRoutes } from '@velmora/client';
import type { Family } from '../server/family';
import { recordIntake } from '../supplements/supplements';

export const supplements: Family<Pick<SupplementRoutes, 'POST /api/supplements/{supplementId}/intakes'>> = {
  routes: {
    'POST /api/supplements/{supplementId}/intakes': ({ params, body }, context) => ({
      intake: recordIntake(context, params.supplementId, body),
    }),
  },
};
