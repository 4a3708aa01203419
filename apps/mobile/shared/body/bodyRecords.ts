import type { BodyMetricsSummary, ExerciseLog, WaterDay, WaterLog } from '@velmora/client';
import { normalizeNumber, numberIn } from '@velmora/domain';

export type BodyKind = 'weight' | 'water' | 'exercise';

const USUAL_WATER_GOAL = 2000;

export const waterGoal = (body?: Pick<BodyMetricsSummary, 'water_goal_ml'> | null) =>
  normalizeNumber(body?.water_goal_ml) || USUAL_WATER_GOAL;

export const waterDayOn = (date: string, summary?: BodyMetricsSummary) =>
  summary?.water_daily?.find((day) => day.date === date) ??
  (summary?.today_water?.date === date ? summary.today_water : undefined);

/** The drinks of a day. Old days hold bare amounts, which can't be deleted one by one. */
export function drinksOf(day?: WaterDay): (WaterLog & { date: string })[] {
  if (!day) return [];
  const { date, log_items, logs } = day;
  if (log_items) return log_items.map((drink) => ({ ...drink, date: drink.date || date }));
  return (logs ?? []).map((amount, index) => ({
    amount_ml: normalizeNumber(amount),
    date,
    recorded_at: `${date}-${index}`,
  }));
}

/** How the latest weight differs from the one before it, if that is known. */
export function weightChange(summary?: BodyMetricsSummary) {
  const latest = numberIn(summary?.latest_weight?.value);
  const previous = numberIn(summary?.previous_weight?.value);
  return latest !== undefined && previous !== undefined
    ? latest - previous
    : numberIn(summary?.weight_change);
}

export const exerciseName = (log: ExerciseLog, unnamed = '运动') =>
  (log.exercise_desc || log.exercise_type || '').trim() || unnamed;
