/*
 * Puts together all that the home page shows of one day. dashboardOf reads the day's records, the
 * person's conditions and the targets first, because the energy, the macros and the meals are all
 * worked out from them. Food and supplements meet in microsOf. The target suggestion and the
 * achievement get no date: they go by today, even when another day is shown.
 */
import type { HomeDashboard, MicronutrientIntake } from '@velmora/client';
import { MICRONUTRIENTS, toHundredth } from '@velmora/domain';
import { exerciseBetween } from '../body/exerciseLogs';
import { conditionsOf } from '../body/healthProfile';
import { expiryDashboard } from '../expiry/expiryItems';
import { recordsOfDay } from '../records/foodRecords';
import { eatenNutrients } from '../records/recordItems';
import type { PersonalContext } from '../server/context';
import { supplementDay } from '../supplements/supplementDay';
import { achievement } from './achievement';
import { nutritionTarget } from './calibration';
import { leastLeft } from './dayRest';
import { energyEaten, mealsOf, percent, sum, type Meal } from './meals';
import { energyOfDay, targetsOn, type DailyTargets } from './targets';

export function dashboardOf(context: PersonalContext, date: string): HomeDashboard {
  const records = recordsOfDay(context, date);
  const conditions = conditionsOf(context);
  const targets = targetsOn(context, date, conditions);
  const supplements = supplementDay(context, date);
  const current = energyEaten(records);
  // The target never leaves less than leastLeft asks for. With a target of 1800, 1700 eaten and
  // 300 as the least left, it becomes 2000, and progress is measured against that.
  const target = Math.max(targets.calories, current + leastLeft(context, date, conditions));
  // Whoever may not lose weight never sees a macro above its target: 80 g eaten of a wanted 60 g
  // show as 80 of 80. For others the target stays at 60.
  const macro = (amount: number, wanted: number) => ({
    current: amount,
    target: conditions.mayLoseWeight ? wanted : Math.max(amount, wanted),
  });
  return {
    intakeData: {
      current,
      target,
      progress: percent(current, target),
      macros: {
        protein: macro(sum(records, 'total_protein'), targets.protein),
        carbs: macro(sum(records, 'total_carbs'), targets.carbs),
        fat: macro(sum(records, 'total_fat'), targets.fat),
      },
      micros: microsOf(records, supplements.micros, targets),
    },
    meals: mealsOf(records, energyOfDay(context, date, conditions), conditions.mayLoseWeight),
    nutritionTarget: nutritionTarget(context),
    expirySummary: expiryDashboard(context),
    supplementSummary: supplements.summary,
    exerciseBurnedKcal: exerciseBetween(context, date, date).total_calories,
    achievement: achievement(context),
  };
}

function microsOf(
  records: Meal[],
  fromSupplements: ReturnType<typeof supplementDay>['micros'],
  targets: DailyTargets,
): Record<string, MicronutrientIntake> {
  // The foods of all records are counted as if they were one meal.
  const eaten = eatenNutrients({ items: records.flatMap((record) => record.items) });
  return Object.fromEntries(
    MICRONUTRIENTS.map(({ key }) => {
      const food = eaten[key];
      const supplement = fromSupplements[key] ?? 0;
      // The total is made from the unrounded amounts, so the two parts below, each rounded by
      // itself, need not add up to it exactly.
      const current = toHundredth(food + supplement);
      const target = targets.micros[key];
      return [
        key,
        {
          current,
          target,
          progress: percent(current, target),
          food_current: toHundredth(food),
          supplement_current: toHundredth(supplement),
        },
      ];
    }),
  );
}
