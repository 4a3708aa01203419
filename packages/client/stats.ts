/*
 * Fetches the summary of a stats range and has the backend generate an insight or a focus card for
 * the same range. Only the summary is reworked on the way back, so that charts get complete
 * entries. Both generated answers reach the caller as the core gives them, with optional fields
 * and double names still to be resolved.
 */
import type { HealthRiskCard, StatsRange, StatsSummary } from '@velmora/domain/records/statsSummary';
import { wholeBodyMetrics } from './bodyMetrics';
import type { ApiCore } from './core';
import { whole } from './values';

/** The second name of a field counts when the first is missing. */
export interface StatsInsightResult {
  analysis_summary?: string;
  content?: string;
  analysis_summary_generated_date?: string;
  generated_date?: string;
  analysis_summary_needs_refresh?: boolean;
  needs_refresh?: boolean;
  analysis_summary_daily_limit?: number;
  daily_limit?: number;
  analysis_summary_used_today?: number;
  used_today?: number;
}

/**
 * The card's own fields are optional too, so a reader has to cope with a partial card as well as
 * with none.
 */
export interface CustomFocusCardResult {
  card?: Partial<HealthRiskCard>;
  custom_focus_daily_limit?: number;
  custom_focus_used_today?: number;
  custom_focus_remaining_today?: number;
}

export interface StatsRoutes {
  'GET /api/stats/summary': { query: { range: StatsRange }; answer: StatsSummary };
  'POST /api/stats/insight/generate': { body: { range: StatsRange }; answer: StatsInsightResult };
  'POST /api/stats/custom-focus/generate': {
    body: { range: StatsRange; focus_id: string };
    answer: CustomFocusCardResult;
  };
}

export const statsOperations = (core: ApiCore) => ({
  async getStatsSummary(range: StatsRange): Promise<StatsSummary> {
    const summary = await core.send('GET /api/stats/summary', { query: { range }, timeoutMs: 20_000 });
    const { daily_calories, body_metrics } = summary;
    // A day without its date or calories is dropped: of { date: '2026-05-07' } and { date:
    // '2026-05-08', calories: 0 } only the second stays, as 0 is not undefined. A missing list
    // stays undefined.
    return {
      ...summary,
      daily_calories: whole(daily_calories, 'date', 'calories'),
      body_metrics: body_metrics && wholeBodyMetrics(body_metrics),
    };
  },

  generateStatsInsight: (range: StatsRange) =>
    core.send('POST /api/stats/insight/generate', { body: { range }, timeoutMs: 30_000 }),

  generateCustomFocusCard: (range: StatsRange, focusId: string) =>
    core.send('POST /api/stats/custom-focus/generate', {
      body: { range, focus_id: focusId },
      timeoutMs: 30_000,
    }),
});
