/*
 * Condenses weights and water into one summary for a week or a month. The weights feed the list,
 * the latest change and the trend line, while the water days feed the daily list and the average.
 * Days are ISO strings, so comparing them as text puts them in order.
 */
import type { BodyMetricsSummary, StatsRange } from '@velmora/client';
import { addDays, toTenth } from '@velmora/domain';
import { countedDays } from '../nutrition/dailyIntake';
import type { PersonalContext } from '../server/context';
import { waterDays, waterGoal } from './water';
import { toldWeight, weighIns } from './weights';

export const DAYS_OF: Record<StatsRange, number> = { week: 7, month: 30 };

/** The app also looks at days before the range, as far back as this. */
const DAYS_SHOWN = 92;

export function bodySummary(context: PersonalContext, range: StatsRange) {
  const today = context.today();
  // Today counts as one of the days: a week up to 2026-05-20 starts on 05-14.
  const start = addDays(today, 1 - DAYS_OF[range]);
  const oldestShown = addDays(today, 1 - DAYS_SHOWN);
  const entries = weighIns(context).map(toldWeight);
  const untilToday = entries.filter(({ date }) => date <= today);
  // Relies on entries being sorted by day. Both may fall on the same day, and either is undefined
  // when there are too few.
  const [latest, previous] = [untilToday.at(-1), untilToday.at(-2)];
  const days = waterDays(context, oldestShown);
  const daysInRange = days.filter(({ date }) => date >= start && date <= today);
  const counted = countedDays(daysInRange, today);
  const total = counted.reduce((sum, day) => sum + day.total, 0);
  return {
    weight_entries: entries.filter(({ date }) => date >= oldestShown),
    latest_weight: latest,
    previous_weight: previous,
    weight_change: latest && previous && toTenth(latest.value - previous.value),
    // The last one of each day: the line goes through the weights that the person knows.
    weight_trend_daily: untilToday.flatMap(({ date, value }, index) =>
      date >= start && untilToday[index + 1]?.date !== date ? { date, value } : [],
    ),
    water_daily: days,
    today_water: days.find(({ date }) => date === today) ?? { date: today, total: 0, log_items: [] },
    water_goal_ml: waterGoal(context),
    avg_daily_water_ml: counted.length ? Math.round(total / counted.length) : 0,
    water_recorded_days: daysInRange.length,
  } satisfies BodyMetricsSummary;
}
