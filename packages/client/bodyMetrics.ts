/*
 * Reads the body metrics summary and adds or removes water and weight entries. Only the summary is
 * reworked: it passes through `wholeBodyMetrics`, so the lists handled there keep just the entries
 * with a day and a figure. The writes go straight to `core`, with the day exactly as the caller
 * gave it.
 */
import type { BodyMetricsSummary, WaterDay } from '@velmora/domain/records/bodyMetrics';
import type { StatsRange } from '@velmora/domain/records/statsSummary';
import type { ApiCore } from './core';
import { requiredText, whole } from './values';

export interface BodyMetricsRoutes {
  'GET /api/body-metrics/summary': { query: { range: StatsRange }; answer: BodyMetricsSummary };
  'POST /api/body-metrics/water': { body: { amount_ml: number; date: string }; answer: unknown };
  'POST /api/body-metrics/water/reset': { body: { date: string }; answer: unknown };
  'DELETE /api/body-metrics/water/{logId}': { answer: unknown };
  'POST /api/body-metrics/weight': {
    body: { value: number; date: string; client_id: string };
    answer: unknown;
  };
  'DELETE /api/body-metrics/weight/{recordId}': { answer: unknown };
}

export const bodyMetricsOperations = (core: ApiCore) => ({
  async getBodyMetricsSummary(range: StatsRange = 'month') {
    return wholeBodyMetrics(await core.send('GET /api/body-metrics/summary', { query: { range } }));
  },

  addBodyWaterLog: (amountMl: number, date: string) =>
    core.send('POST /api/body-metrics/water', { body: { amount_ml: amountMl, date } }),

  resetBodyWaterLogs: (date: string) =>
    core.send('POST /api/body-metrics/water/reset', { body: { date }, takesBack: true }),

  async deleteBodyWaterLog(logId: string) {
    // Checked before anything is sent; as the method is async, a blank id rejects the promise
    // instead of throwing at the call.
    const params = { logId: requiredText(logId, '缺少喝水记录 ID') };
    return core.send('DELETE /api/body-metrics/water/{logId}', { params });
  },

  /** The client id keeps a repeated request from adding a second weight. */
  saveBodyWeightRecord: (value: number, date: string, clientId: string) =>
    core.send('POST /api/body-metrics/weight', { body: { value, date, client_id: clientId } }),

  async deleteBodyWeightRecord(recordId: string) {
    const params = { recordId: requiredText(recordId, '缺少体重记录 ID') };
    return core.send('DELETE /api/body-metrics/weight/{recordId}', { params });
  },
});

/** Without the entries that lack their day or their figure. */
export const wholeBodyMetrics = <Summary extends BodyMetricsSummary>(summary: Summary): Summary => ({
  ...summary,
  weight_entries: whole(summary.weight_entries, 'date', 'value'),
  latest_weight: whole([summary.latest_weight], 'date', 'value')?.[0],
  previous_weight: whole([summary.previous_weight], 'date', 'value')?.[0],
  weight_trend_daily: whole(summary.weight_trend_daily, 'date', 'value'),
  water_daily: wholeWater(summary.water_daily),
  today_water: wholeWater([summary.today_water])?.[0],
});

/**
 * A day stays only with both its date and its total. Within a kept day, glasses without an amount
 * are dropped, but the total isn't added up again. For example, a dated day with total '250' and
 * the glasses 250 ml and one without an amount becomes total 250 with one glass, while a day
 * holding just total 500 disappears. `today_water` is wrapped in a list of one to pass through the
 * same steps.
 */
const wholeWater = (days?: (WaterDay | undefined)[]) =>
  whole(days, 'date', 'total')?.map((day) => ({ ...day, log_items: whole(day.log_items, 'amount_ml') }));
