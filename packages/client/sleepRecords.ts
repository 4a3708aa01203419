/*
 * Reads, saves and deletes the sleep record of a single day, with the day as the key in the path.
 */
import type { SleepInput, SleepRecord } from '@velmora/domain/records/sleepRecord';
import type { ApiCore } from './core';

export interface SleepRecordRoutes {
  /** Null when nothing was recorded for the day. */
  'GET /api/sleep-records/{date}': { answer: SleepRecord | null };
  'PUT /api/sleep-records/{date}': { body: SleepInput; answer: SleepRecord };
  'DELETE /api/sleep-records/{date}': { answer: unknown };
}

export const sleepRecordOperations = (core: ApiCore) => ({
  async getSleepRecord(date: string) {
    const night = await core.send('GET /api/sleep-records/{date}', { params: { date } });
    // tidy makes {} of a null answer, so a record is recognised by its bedtime and not by being
    // there.
    return night?.bedtime ? night : null;
  },

  async saveSleepRecord(date: string, night: SleepInput): Promise<SleepRecord> {
    // The answer is spread last: its fields win, and one it lacks keeps the value that was sent.
    return {
      ...night,
      ...(await core.send('PUT /api/sleep-records/{date}', { params: { date }, body: night })),
    };
  },

  deleteSleepRecord: (date: string) => core.send('DELETE /api/sleep-records/{date}', { params: { date } }),
});
