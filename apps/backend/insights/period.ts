import type { StatsRange } from '@velmora/client';
import { addDays, MICRONUTRIENTS } from '@velmora/domain';
import { DAYS_OF } from '../body/bodySummary';
import { conditionsOf } from '../body/healthProfile';
import type { FoodNutrients } from '../food/nutrients';
import { countedDays, intakeByDay, type DayTotals } from '../nutrition/dailyIntake';
import type { Meal } from '../nutrition/meals';
import { targetsOn, type DailyTargets } from '../nutrition/targets';
import { foodRecords } from '../records/foodRecords';
import { eatenNutrients } from '../records/recordItems';
import type { PersonalContext } from '../server/context';
import { intakes } from '../supplements/intakes';
import { microsOf } from '../supplements/supplementDay';

/** What somebody recorded in the last week or month. All that is said of it rests on this one reading. */
export interface Period {
  range: StatsRange;
  /** How many days it has, recorded or not. */
  length: number;
  from: string;
  to: string;
  records: Meal[];
  targets: DailyTargets;
  /** Below it nobody eats enough; 0 while that is unknown. */
  leastEnergy: number;
  /** Else nobody eats too much. */
  mayLoseWeight: boolean;
  /** How many days have a meal, today included. */
  recordedDays: number;
  /** Those of them that averages rest on, oldest first, with what their supplements held too: as the home shows them. */
  days: { date: string; nutrients: FoodNutrients }[];
}

const LEAST_DAYS = 2;

/** Of a single day nothing can be said. */
export const hasEnoughDays = ({ recordedDays }: Period) => recordedDays >= LEAST_DAYS;

export function periodOf(context: PersonalContext, range: StatsRange): Period {
  const to = context.today();
  return { range, ...daysBetween(context, addDays(to, 1 - DAYS_OF[range]), to) };
}

/** What the records of some days hold, the last one included. */
export function daysBetween(context: PersonalContext, from: string, to: string) {
  const records = context.own(foodRecords).list({ from, to });
  const days = intakeByDay(records);
  const { leastEnergy, mayLoseWeight } = conditionsOf(context);
  return {
    length: daysFrom(from, to),
    from,
    to,
    records,
    targets: targetsOn(context, context.today()),
    leastEnergy,
    mayLoseWeight,
    recordedDays: days.length,
    days: nutrientDays(context, countedDays(days, context.today())),
  };
}

/** Both included. */
const daysFrom = (from: string, to: string) => (Date.parse(to) - Date.parse(from)) / 86_400_000 + 1;

/** In whole kcal a day; nothing while no day is recorded. */
export function averageEnergy({ days }: Period) {
  const total = days.reduce((sum, { nutrients }) => sum + nutrients.calories, 0);
  return days.length ? Math.round(total / days.length) : undefined;
}

function nutrientDays(context: PersonalContext, days: DayTotals[]) {
  const taken = context.own(intakes).list({ from: days[0]?.date, to: days.at(-1)?.date });
  return days.map(({ date, records, calories, protein, carbs, fat }) => {
    const eaten = eatenNutrients({ items: records.flatMap(({ items }) => items) });
    const nutrients = { ...eaten, calories, protein, carbs, fat };
    const supplements = microsOf(taken.filter((intake) => intake.date === date));
    for (const { key } of MICRONUTRIENTS) nutrients[key] += supplements[key] ?? 0;
    return { date, nutrients };
  });
}
