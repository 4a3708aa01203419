import type { BodyMetricsSummary, StatsRange, WeightEntry } from '@velmora/client';
import { addDays, toTenth } from '@velmora/domain';
import type { PersonalContext } from '../server/context';
import { waterDays, waterGoal } from './water';
import { weighIns } from './weights';

export const DAYS_OF: Record<StatsRange, number> = { week: 7, month: 30 };

/** The app also looks at days before the range, as far back as this. */
const DAYS_SHOWN = 92;

export function bodySummary(context: PersonalContext, range: StatsRange) {
  const today = context.today();
  const start = addDays(today, 1 - DAYS_OF[range]);
  const oldestShown = addDays(today, 1 - DAYS_SHOWN);
  const entries = weighIns(context);
  const [latest, previous] = [entries.at(-1), entries.at(-2)];
  const days = waterDays(context, oldestShown);
  const daysInRange = days.filter(({ date }) => date >= start && date <= today);
  const total = daysInRange.reduce((sum, day) => sum + day.total, 0);
  return {
    weight_entries: entries.filter(({ date }) => date >= oldestShown),
    latest_weight: latest,
    previous_weight: previous,
    weight_change: latest && previous && toTenth(latest.value - previous.value),
    weight_trend_daily: weightTrend(entries, start, today),
    water_daily: days,
    today_water: days.find(({ date }) => date === today) ?? { date: today, total: 0, log_items: [] },
    water_goal_ml: waterGoal(context),
    avg_daily_water_ml: daysInRange.length ? Math.round(total / daysInRange.length) : 0,
    water_recorded_days: daysInRange.length,
  } satisfies BodyMetricsSummary;
}

const SMOOTHED_DAYS = 7;

/** Each day the mean of the last week's weights: what somebody ate yesterday isn't a trend. */
function weightTrend(entries: WeightEntry[], from: string, to: string) {
  const trend: { date: string; value: number }[] = [];
  for (let date = from; date <= to; date = addDays(date, 1)) {
    const since = addDays(date, 1 - SMOOTHED_DAYS);
    const recent = entries.filter((entry) => entry.date >= since && entry.date <= date);
    // After a week without a weight the last one still stands.
    const values = recent.length ? recent : entries.filter((entry) => entry.date <= date).slice(-1);
    if (values.length) {
      const mean = values.reduce((sum, { value }) => sum + value, 0) / values.length;
      trend.push({ date, value: toTenth(mean) });
    }
  }
  return trend;
}
