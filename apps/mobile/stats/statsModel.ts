/*
 * Holds the texts for the two ranges and tells whether a summary contains any food record at all.
 */
import type { StatsRange, StatsSummary } from '@velmora/client';
import { normalizeNumber, numberIn } from '@velmora/domain';

export const RANGES: Record<StatsRange, { label: string; period: string }> = {
  week: { label: '近一周', period: '最近 7 天' },
  month: { label: '近一个月', period: '最近 30 天' },
};

export type Summary = StatsSummary | null | undefined;

export const recordedDays = (summary: Summary) =>
  Math.max(0, numberIn(summary?.recorded_days) ?? normalizeNumber(summary?.streak_days));

/**
 * One positive day is enough, even when the period's total is missing or 0.
 */
export const hasAnyDietData = (summary: Summary) =>
  recordedDays(summary) > 0 ||
  normalizeNumber(summary?.total_calories) > 0 ||
  (summary?.daily_calories ?? []).some(({ calories }) => normalizeNumber(calories) > 0);
