import type { BodyMetricsSummary, WeightEntry } from '@velmora/client';
import { clamp, isCalendarDay, numberIn, toTenth, toWhole } from '@velmora/domain';
import { drinksOf, waterDayOn, waterGoal, weightChange } from '../../shared/body/bodyRecords';
import { formatShortDate } from '../../shared/dateTexts';

/** The day that a page is opened for, which may come with a time; today without a real one. */
export function recordDay(given: string | undefined, today: string) {
  const day = String(given ?? '')
    .trim()
    .slice(0, 10);
  return isCalendarDay(day) ? day : today;
}

export const dayName = (date: string, today: string) => (date === today ? '今天' : formatShortDate(date));

/** The weights of a day, the latest first. */
export function weightsOn(date: string, summary?: BodyMetricsSummary): WeightEntry[] {
  const time = (entry: WeightEntry) => entry.recorded_at || entry.date;
  return (summary?.weight_entries ?? [])
    .filter((entry) => entry.date === date)
    .sort((a, b) => time(a).localeCompare(time(b)))
    .reverse();
}

export function waterOn(date: string, summary?: BodyMetricsSummary) {
  const day = waterDayOn(date, summary);
  const total = toWhole(day?.total);
  const goal = waterGoal(summary);
  return {
    drinks: drinksOf(day),
    total,
    missing: Math.max(0, goal - total),
    progress: clamp(Math.round((total / goal) * 100), 0, 100),
  };
}

/** What is known of the last weight, told below the button that saves the next one. */
export function lastWeightText(summary: BodyMetricsSummary) {
  const latest = summary.latest_weight;
  if (!latest) return '保存后会同步更新首页和健康档案体重';
  const change = weightChange(summary);
  const tenth = change === undefined ? undefined : toTenth(change) || 0;
  const compared = tenth === undefined ? '' : `，较上次 ${tenth >= 0 ? '+' : ''}${tenth.toFixed(1)}kg`;
  return `最近一次 ${latest.value}kg${compared}`;
}

export function weightIn(text: string) {
  const value = numberIn(text);
  return value !== undefined && value >= 20 && value <= 300 ? value : undefined;
}

export function amountIn(text: string | number) {
  const amount = numberIn(text);
  return amount !== undefined && amount > 0 && amount <= 5000 ? Math.round(amount) || undefined : undefined;
}
