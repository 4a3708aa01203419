import type { StatsRoutes } from '@velmora/client';
import { statsSummary } from '../nutrition/statsSummary';
import type { Family } from '../server/family';
import { oneOf } from '../server/readers';

export const stats: Family<Pick<StatsRoutes, 'GET /api/stats/summary'>> = {
  routes: {
    'GET /api/stats/summary': ({ query }, context) =>
      statsSummary(context, oneOf(query.range, ['week', 'month'])),
  },
};
