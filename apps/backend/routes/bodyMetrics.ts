/*
 * Records water and weight and sums them up for a week or a month, a month if no range is given.
 * Deletions go through `context.own`, which keeps them to the caller's entries.
 */
import type { BodyMetricsRoutes } from '@velmora/client';
import { bodySummary } from '../body/bodySummary';
import { drinks, logDrink } from '../body/water';
import { saveWeight, weights } from '../body/weights';
import type { Family } from '../server/family';
import { day, oneOf, optional } from '../server/readers';

export const bodyMetrics: Family<BodyMetricsRoutes> = {
  routes: {
    'GET /api/body-metrics/summary': ({ query }, context) =>
      bodySummary(context, optional(query.range, (range) => oneOf(range, ['week', 'month'])) ?? 'month'),

    'POST /api/body-metrics/water': ({ body }, context) => logDrink(context, body),

    'POST /api/body-metrics/water/reset'({ body }, context) {
      // Clears one day's drinks and leaves other days alone; `day` reads the date before anything
      // is removed.
      context.own(drinks).removeAll({ day: day(body.date) });
    },

    'DELETE /api/body-metrics/water/{logId}'({ params }, context) {
      context.own(drinks).take(params.logId);
    },

    'POST /api/body-metrics/weight': ({ body }, context) => saveWeight(context, body),

    'DELETE /api/body-metrics/weight/{recordId}'({ params }, context) {
      context.own(weights).take(params.recordId);
    },
  },
};
