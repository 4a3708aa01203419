import { recordsOfDay } from '../records/foodRecords';
import { eatenNutrients } from '../records/recordItems';
import type { PersonalContext } from '../server/context';
import { sum } from './meals';
import { targetsOn } from './targets';

/** What is left of today's targets; below 0 where there was too much. */
export interface DayRest {
  calories: number;
  protein: number;
  fiber: number;
  /** How many meals were had. Before the first everything is missing still, which says nothing. */
  meals: number;
}

export function restOfToday(context: PersonalContext): DayRest {
  const targets = targetsOn(context, context.today());
  const records = recordsOfDay(context, context.today());
  return {
    calories: targets.calories - sum(records, 'total_calories'),
    protein: targets.protein - sum(records, 'total_protein'),
    fiber: targets.micros.fiber - eatenNutrients({ items: records.flatMap(({ items }) => items) }).fiber,
    meals: records.length,
  };
}

interface Meal {
  calories: number;
  protein: number;
  fiber: number;
}

/** Why a meal suits what is left of the day, in a few words. */
export const howItFits = (meal: Meal, rest: DayRest) => whatItAdds(meal, rest) ?? whatItTakes(meal, rest);

function whatItAdds({ protein, fiber }: Meal, rest: DayRest) {
  if (!rest.meals) return undefined;
  if (rest.protein >= 20 && protein >= 18) {
    return `蛋白质还差 ${Math.round(rest.protein)}g，这餐能补 ${Math.round(protein)}g`;
  }
  if (rest.fiber >= 8 && fiber >= 5) return `膳食纤维今天偏少，这餐能补 ${Math.round(fiber)}g`;
  return undefined;
}

function whatItTakes({ calories }: Meal, rest: DayRest) {
  if (rest.calories <= 0) return '今天已超出目标，选半份就好';
  return calories <= rest.calories
    ? `约占今天剩余热量的 ${Math.round((calories / rest.calories) * 100)}%`
    : '今天剩余热量不多，可以少盛一些';
}
