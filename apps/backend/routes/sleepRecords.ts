import type { SleepRecordRoutes } from '@velmora/client';
import { nightOf, nights, saveNight } from '../body/sleepRecords';
import type { Family } from '../server/family';
import { day } from '../server/readers';

export const sleepRecords: Family<SleepRecordRoutes> = {
  routes: {
    'GET /api/sleep-records/{date}': ({ params }, context) => nightOf(context, day(params.date)) ?? null,

    'PUT /api/sleep-records/{date}': ({ params, body }, context) =>
      saveNight(context, day(params.date), body),

    'DELETE /api/sleep-records/{date}'({ params }, context) {
      context.own(nights).removeAll({ day: day(params.date) });
    },
  },
};
