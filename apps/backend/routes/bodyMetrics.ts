import type { BodyMetricsRoutes } from '@velmora/client';
import { bodySummary } from '../body/bodySummary';
import { clearDrinks, drinks, logDrink } from '../body/water';
import { saveWeight, weights } from '../body/weights';
import type { Family } from '../server/family';
import { day, oneOf, optional } from '../server/readers';

export const bodyMetrics: Family<BodyMetricsRoutes> = {
  routes: {
    'GET /api/body-metrics/summary': ({ query }, context) =>
      bodySummary(context, optional(query.range, (range) => oneOf(range, ['week', 'month'])) ?? 'month'),

    'POST /api/body-metrics/water': ({ body }, context) => logDrink(context, body),

    'POST /api/body-metrics/water/reset'({ body }, context) {
      clearDrinks(context, day(body.date));
      return null;
    },

    'DELETE /api/body-metrics/water/{logId}'({ params }, context) {
      const { id } = context.own(drinks).need(params.logId, '这条喝水记录不存在或已被删除');
      context.own(drinks).remove(id);
      return null;
    },

    'POST /api/body-metrics/weight': ({ body }, context) => saveWeight(context, body),

    'DELETE /api/body-metrics/weight/{recordId}'({ params }, context) {
      const { id } = context.own(weights).need(params.recordId, '这条体重记录不存在或已被删除');
      context.own(weights).remove(id);
      return null;
    },
  },
};
