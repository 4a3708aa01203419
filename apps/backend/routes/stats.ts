import type { StatsRoutes } from '@velmora/client';
import { writeFocusCard } from '../insights/focusCards';
import { periodOf } from '../insights/period';
import { writeReading } from '../insights/reading';
import { statsSummary } from '../nutrition/statsSummary';
import type { Family } from '../server/family';
import { oneOf, text } from '../server/readers';

const readRange = (value: unknown) => oneOf(value, ['week', 'month']);

export const stats: Family<StatsRoutes> = {
  routes: {
    'GET /api/stats/summary': ({ query }, context) => statsSummary(context, readRange(query.range)),

    'POST /api/stats/insight/generate': ({ body }, context) =>
      writeReading(context, periodOf(context, readRange(body.range))),

    'POST /api/stats/custom-focus/generate': ({ body }, context) =>
      writeFocusCard(context, periodOf(context, readRange(body.range)), text(body.focus_id)),
  },
};
