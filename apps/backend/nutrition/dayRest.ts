import type { MealType } from '@velmora/client';
import { clamp } from '@velmora/domain';
import { conditionsOf } from '../body/healthProfile';
import { recordsOfDay } from '../records/foodRecords';
import { eatenNutrients } from '../records/recordItems';
import type { PersonalContext } from '../server/context';
import { energyEaten, mealTarget, sum } from './meals';
import { energyOfDay, targetsOn } from './targets';

/** What is left of today; below 0 where there was too much. */
export interface DayRest {
  calories: number;
  /** 0, like the fibre, where only a doctor may ask for more. */
  protein: number;
  fiber: number;
  /** How many meals were had. Before the first everything is missing still, which says nothing. */
  meals: number;
}

/**
 * Whoever mustn't get thinner has never had too much, and until the dinner there is always room for it. For all
 * others less may be left than nothing.
 */
export function leastLeft(context: PersonalContext, date: string, conditions = conditionsOf(context)) {
  if (conditions.mayLoseWeight) return -Infinity;
  const isDinnerToCome = date === context.today() && !isHadToday(context, 'dinner');
  return isDinnerToCome ? mealTarget(energyOfDay(context, date, conditions), 'dinner') : 0;
}

export function restOfToday(context: PersonalContext): DayRest {
  const conditions = conditionsOf(context);
  const today = context.today();
  const targets = targetsOn(context, today, conditions);
  const records = recordsOfDay(context, today);
  const { unknown } = conditions;
  const { fiber } = eatenNutrients({ items: records.flatMap(({ items }) => items) });
  return {
    calories: Math.max(
      energyOfDay(context, today, conditions) - energyEaten(records),
      leastLeft(context, today, conditions),
    ),
    protein: unknown.length ? 0 : targets.protein - sum(records, 'total_protein'),
    fiber: unknown.length ? 0 : targets.micros.fiber - fiber,
    meals: records.length,
  };
}

/** Said before any figure that isn't the home's, since it doesn't follow the target; else nothing. */
export function tooLowTarget(context: PersonalContext) {
  const target = targetsOn(context, context.today()).calories;
  const energy = energyOfDay(context, context.today());
  return energy > target ? `你设的目标 ${target} kcal 比身体需要的还少，我按 ${energy} kcal 来算。` : '';
}

export const isHadToday = (context: PersonalContext, meal: MealType) =>
  recordsOfDay(context, context.today()).some(({ meal_type }) => meal_type === meal);

/**
 * What a meal may have, in kcal: its share of the day, or what the day has left where that is less. All
 * that is proposed for a meal is measured by it. Whoever has had it today asks for tomorrow.
 */
export function roomFor(context: PersonalContext, meal: MealType, rest = restOfToday(context)) {
  const share = mealTarget(energyOfDay(context, context.today()), meal);
  return isHadToday(context, meal) ? share : clamp(rest.calories, 0, share);
}

/** Less is no meal any more. */
export const isRoomFor = (meal: MealType, room: number) => room >= (meal.endsWith('snack') ? 50 : 150);

/** Above its room a meal turns red on the home, and much less of it leaves people hungry. */
export const fills = (calories: number, room: number) => calories <= room && calories >= room * 0.4;

interface Meal {
  calories: number;
  protein: number;
  fiber: number;
}

/** Why a meal suits what is left of the day, in a few words. */
export const howItFits = (meal: Meal, rest: DayRest) =>
  whatItAdds(meal, rest) ?? `约占今天剩余热量的 ${Math.round((meal.calories / rest.calories) * 100)}%`;

function whatItAdds({ protein, fiber }: Meal, rest: DayRest) {
  if (!rest.meals) return undefined;
  if (rest.protein >= 20 && protein >= 18) {
    return `蛋白质还差 ${Math.round(rest.protein)}g，这餐能补 ${Math.round(protein)}g`;
  }
  if (rest.fiber >= 8 && fiber >= 5) return `膳食纤维今天偏少，这餐能补 ${Math.round(fiber)}g`;
  return undefined;
}
