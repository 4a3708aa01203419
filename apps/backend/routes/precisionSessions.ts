import type { PrecisionSessionRoutes } from '@velmora/client';
import { continueSession } from '../analysis/precisionSessions';
import type { Family } from '../server/family';
import { accepted } from './analysisTasks';

export const precisionSessions: Family<PrecisionSessionRoutes> = {
  routes: {
    'POST /api/precision-sessions/{sessionId}/continue': ({ params, body }, context) =>
      accepted(continueSession(context, params.sessionId, body)),
  },
};
