import type { BodyMetricsSummary, ExerciseLog, WaterDay, WeightEntry } from '@velmora/client';
import { addDays, normalizeNumber, numberIn, todayKey } from '@velmora/domain';

/** What the page of a trend is told. */
export interface TrendProps {
  /** The day for which it was opened. */
  day: string;
  /** The last of the thirty days. */
  today: string;
}

export interface TrendPoint {
  date: string;
  /** Null for a day without a weight. */
  value: number | null;
}

const DAYS = 30;

/** Oldest first. */
export const trendDays = (today: string) =>
  Array.from({ length: DAYS }, (_, index) => addDays(today, index + 1 - DAYS));

const timeOf = ({ recorded_at, date }: WeightEntry) => recorded_at || date;

function inOrder(entries: WeightEntry[] = []) {
  return entries
    .filter(({ value }) => numberIn(value) !== undefined)
    .sort((a, b) => timeOf(a).localeCompare(timeOf(b)));
}

export function weightPoints(summary: BodyMetricsSummary, today: string): TrendPoint[] {
  const { weight_trend_daily: daily, weight_entries } = summary;
  if (daily?.length) {
    const values = new Map(daily.map(({ date, value }) => [date, numberIn(value)]));
    return trendDays(today).map((date) => ({ date, value: values.get(date) ?? null }));
  }
  // Without daily values the last weight stands until the next one.
  const entries = inOrder(weight_entries);
  return trendDays(today).map((date) => {
    const last = entries.findLast((entry) => timeOf(entry).slice(0, 10) <= date);
    return { date, value: last ? Number(last.value) : null };
  });
}

export interface WeightMonthGroup {
  /** YYYY-MM */
  key: string;
  label: string;
  /** Missing in a month with a single weight. */
  totalChange?: number;
  /** Newest first, each with how it differs from the one before. */
  items: (WeightEntry & { delta?: number })[];
}

export function weightHistory(weight_entries?: WeightEntry[]): WeightMonthGroup[] {
  const items = inOrder(weight_entries).map((entry, index, entries) => {
    const before = entries[index - 1];
    return { ...entry, delta: before && entry.value - before.value };
  });
  const months = [...new Set(items.map(({ date }) => date.slice(0, 7)))].sort().reverse();
  return months.map((key) => {
    const ofMonth = items.filter(({ date }) => date.startsWith(key)).reverse();
    return {
      key,
      label: `${Number(key.slice(5))} 月`,
      totalChange: ofMonth.length > 1 ? ofMonth[0]!.value - ofMonth.at(-1)!.value : undefined,
      items: ofMonth,
    };
  });
}

export function waterTrend({ water_daily = [], today_water }: BodyMetricsSummary, today: string) {
  const days = new Map(water_daily.map((day) => [day.date, day]));
  if (today_water?.date) days.set(today_water.date, today_water);
  return {
    days,
    points: trendDays(today).map((date) => ({ date, value: normalizeNumber(days.get(date)?.total) })),
    recent: water_daily
      .filter(({ total }) => normalizeNumber(total) > 0)
      .sort((a, b) => b.date.localeCompare(a.date))
      .slice(0, DAYS),
  };
}

/** A day without water can't be looked at: the newest one with water is shown in its place. */
export const shownWaterDay = (picked: string, days: Map<string, WaterDay>, recent: WaterDay[]) =>
  days.has(picked) ? picked : recent[0]?.date;

const MOST_RECENT = 20;

export const trendExerciseDate = ({ recorded_on, date, recorded_at, created_at }: ExerciseLog) =>
  (recorded_on || date || recorded_at || created_at || todayKey()).slice(0, 10);

export function exerciseTrend(logs: ExerciseLog[], today: string) {
  const totals = new Map<string, number>();
  for (const log of logs) {
    const date = trendExerciseDate(log);
    totals.set(date, (totals.get(date) ?? 0) + normalizeNumber(log.calories_burned));
  }
  const points = trendDays(today).map((date) => ({ date, value: totals.get(date) ?? 0 }));
  const total = points.reduce((sum, { value }) => sum + value, 0);
  const activeDays = points.filter(({ value }) => value > 0).length;
  return {
    points,
    total,
    activeDays,
    activeAverage: activeDays ? total / activeDays : 0,
    recent: [...logs]
      .sort((a, b) => trendExerciseDate(b).localeCompare(trendExerciseDate(a)))
      .slice(0, MOST_RECENT),
  };
}

/** How dark a day of the heat map is, from 0 to 4. */
export function heatLevel(value: number | null, maxValue: number) {
  if (!value || value <= 0) return 0;
  const share = value / Math.max(maxValue, 1);
  return share >= 0.75 ? 4 : share >= 0.45 ? 3 : share >= 0.2 ? 2 : 1;
}
