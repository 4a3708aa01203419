/*
 * Ranks people over the current week on two boards, one by the number of their food records, the
 * other by a health index of up to 100 points. Both take the week from `thisWeek`, leave out
 * people whose entries the viewer may not see, and sort before they number the rows. The health
 * index adds points for nearness to targets, for keeping the diary and for even energy, each
 * worked out from the person's daily totals.
 */
import type { CheckinLeaderboard, HealthLeaderboard } from '@velmora/client';
import { weekOf } from '@velmora/domain';
import { accounts } from '../accounts/accounts';
import { conditionsOf } from '../body/healthProfile';
import { countedDays, dailyIntake, type DayTotals } from '../nutrition/dailyIntake';
import { targetsOn } from '../nutrition/targets';
import { foodRecords } from '../records/foodRecords';
import type { PersonalContext } from '../server/context';
import { friendIds } from './friendships';
import { Viewer } from './viewer';

/** Whoever keeps their meals to themselves is on no board but their own. */
export function checkinBoard(context: PersonalContext): CheckinLeaderboard {
  const viewer = new Viewer(context);
  const { from, to, ...week } = thisWeek(context);
  const rows = [...context.all(foodRecords).countByOwner({ from, to })]
    .filter(([id]) => viewer.seesEntriesOf(id))
    .map(([id, checkin_count]) => ({ ...row(viewer, id), checkin_count }))
    .sort((a, b) => b.checkin_count - a.checkin_count);
  // Ranks follow positions, so equal counts still get different ranks. Whoever falls behind the
  // first hundred has no row, even when it is the viewer.
  return { ...week, list: rows.slice(0, 100).map((entry, index) => ({ ...entry, rank: index + 1 })) };
}

/**
 * The most that each part can give. They must add up to the `total_points` of 100 that
 * `healthBoard` states separately.
 */
const POINTS = { diet_quality_points: 75, continuity_points: 15, stability_points: 10 };

/** Friends and the person themselves. */
export function healthBoard(context: PersonalContext): HealthLeaderboard {
  const viewer = new Viewer(context);
  const { from, to, ...week } = thisWeek(context);
  const rows = [context.user.id, ...friendIds(context)]
    .filter((id) => viewer.seesEntriesOf(id))
    .flatMap((id) => {
      // Switches to the context of the person being scored, so that their own records, conditions
      // and targets count, not those of the viewer.
      const person = context.as(context.all(accounts).need(id));
      const days = dailyIntake(person, from, to);
      // Without a recorded day there is nothing to average, so the person gets no row rather than
      // a zero.
      if (!days.length) return [];
      const counted = countedDays(days, context.today());
      // Each part is rounded before the sum, so the index always equals the sum of the points
      // shown beside it.
      const points = {
        diet_quality_points: Math.round(POINTS.diet_quality_points * dietQuality(person, counted)),
        continuity_points: Math.round(POINTS.continuity_points * continuity(person, days)),
        stability_points: Math.round(POINTS.stability_points * stability(counted)),
      };
      const health_index = Object.values(points).reduce((sum, part) => sum + part, 0);
      return [{ ...row(viewer, id), ...points, health_index, recorded_days: days.length }];
    })
    .sort((a, b) => b.health_index - a.health_index);
  return {
    ...week,
    list: rows.map((entry, index) => ({ ...entry, rank: index + 1 })),
    scoring_rule: {
      ...POINTS,
      total_points: 100,
      continuity_description: '历史连续记录3天后长期有效；本周按已有记录计算',
    },
  };
}

/** How near the days came to the person's own targets, from 0 to 1. */
function dietQuality(person: PersonalContext, days: DayTotals[]) {
  // The weights add up to 1, which keeps the result between 0 and 1.
  const parts = { calories: 0.4, protein: 0.25, carbs: 0.175, fat: 0.175 } as const;
  const conditions = conditionsOf(person);
  const qualities = days.map((day) => {
    const targets = targetsOn(person, day.date, conditions);
    return (Object.keys(parts) as (keyof typeof parts)[]).reduce((sum, part) => {
      // The share above or below the target. With 2400 calories against 2000 it is 0.2, which
      // leaves 1.1 - 0.2 = 0.9 of the weight 0.4, so 0.36. For somebody who may not lose weight,
      // going over costs nothing and the full 0.4 counts.
      const more = day[part] / targets[part] - 1;
      // Nobody wins by eating less who mustn't get thinner.
      const off = conditions.mayLoseWeight ? Math.abs(more) : Math.max(0, -more);
      // A tenth more or less is as good as the target.
      return sum + parts[part] * Math.min(1, Math.max(0, 1.1 - off));
    }, 0);
  });
  return mean(qualities);
}

const DAYS_IN_A_ROW = 3;

/** Once somebody has kept the diary for three days in a row, they keep these points. */
function continuity(person: PersonalContext, week: DayTotals[]) {
  const days = person.own(foodRecords).days();
  // Turns dates into whole day numbers. A date without a time is parsed as UTC, so neighbouring
  // days differ by exactly 1 whatever the clocks do.
  const dayNumbers = days.map((day) => Date.parse(day) / 86_400_000);
  // Needs the days in ascending order without duplicates. For 10, 11, 12 the entry two places
  // after 10 is 12, so there is a row; for 10, 12, 13 it is 13, so there is none. Past the end the
  // entry is undefined and never matches.
  const hasRow = dayNumbers.some(
    (day, index) => dayNumbers[index + DAYS_IN_A_ROW - 1] === day + DAYS_IN_A_ROW - 1,
  );
  // Until then the days of this week count in part: two days give 2/3, which is 10 of the 15
  // points.
  return hasRow ? 1 : Math.min(1, week.length / DAYS_IN_A_ROW);
}

/** 1 when all days have the same energy. */
function stability(days: DayTotals[]) {
  const energies = days.map(({ calories }) => calories);
  const average = mean(energies);
  // Avoids dividing by zero when no energy was recorded.
  if (average <= 0) return 0;
  // Takes the average distance from the mean as a share of the mean. Days of 1800 and 2200 lie 200
  // from 2000, which is 0.1, so the result is 0.9.
  return Math.max(0, 1 - mean(energies.map((energy) => Math.abs(energy - average))) / average);
}

/**
 * Needs at least one value, since an empty list gives 0 / 0, which is NaN.
 */
const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;

function row(viewer: Viewer, id: string) {
  const { nickname, avatar } = viewer.person(id)!;
  return { user_id: id, nickname, avatar, is_me: viewer.isMe(id) };
}

/**
 * `from` and `to` are whole dates for the queries. The boards take them out and pass on the other
 * two, which have lost the year and its dash.
 */
function thisWeek(context: PersonalContext) {
  const days = weekOf(context.today());
  const [from = '', to = ''] = [days[0], days.at(-1)];
  return { from, to, week_start: from.slice(5), week_end: to.slice(5) };
}
