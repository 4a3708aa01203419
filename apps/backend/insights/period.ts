import type { StatsRange } from '@velmora/client';
import { addDays, MICRONUTRIENTS } from '@velmora/domain';
import { DAYS_OF } from '../body/bodySummary';
import type { FoodNutrients } from '../food/nutrients';
import type { Meal } from '../nutrition/meals';
import { targetsOn, type DailyTargets } from '../nutrition/targets';
import { dayOf, foodRecords } from '../records/foodRecords';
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
  /** The days with a meal, oldest first, with what their supplements held too: as the home shows them. */
  days: { date: string; nutrients: FoodNutrients }[];
}

const LEAST_DAYS = 2;

/** Of a single day nothing can be said. */
export const hasEnoughDays = ({ days }: Period) => days.length >= LEAST_DAYS;

export function periodOf(context: PersonalContext, range: StatsRange): Period {
  const to = context.today();
  const length = DAYS_OF[range];
  const from = addDays(to, 1 - length);
  const records = context.own(foodRecords).list({ from, to });
  return {
    range,
    length,
    from,
    to,
    records,
    targets: targetsOn(context, to),
    days: nutrientDays(context, records),
  };
}

function nutrientDays(context: PersonalContext, records: Meal[]) {
  const dates = [...new Set(records.map(dayOf))];
  const taken = context.own(intakes).list({ from: dates[0], to: dates.at(-1) });
  return dates.map((date) => {
    const ofDay = records.filter((record) => dayOf(record) === date);
    const nutrients = eatenNutrients({ items: ofDay.flatMap(({ items }) => items) });
    const supplements = microsOf(taken.filter((intake) => intake.date === date));
    for (const { key } of MICRONUTRIENTS) nutrients[key] += supplements[key] ?? 0;
    return { date, nutrients };
  });
}
