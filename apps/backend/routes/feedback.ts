/*
 * Keeps the feedback that people send, and shows the newest 100 reports, from everybody, on a dev
 * route.
 */
import type { FeedbackRoutes } from '@velmora/client';
import { feedbackReports, keepReport } from '../feedback/feedbackReports';
import type { Family } from '../server/family';

export const feedback: Family<FeedbackRoutes> = {
  routes: {
    'POST /api/feedback': ({ body }, context) => keepReport(context, body),
  },

  dev: {
    /** All that people have sent, the latest first. */
    'GET /dev/feedback': (_, context) => context.all(feedbackReports).newest({ limit: 100 }),
  },
};
