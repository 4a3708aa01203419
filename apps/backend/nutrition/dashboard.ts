import type { HomeDashboard, MicronutrientIntake } from '@velmora/client';
import { MICRONUTRIENTS, toHundredth } from '@velmora/domain';
import { exerciseBetween } from '../body/exerciseLogs';
import { expiryDashboard } from '../expiry/expiryItems';
import { recordsOfDay } from '../records/foodRecords';
import { eatenNutrients } from '../records/recordItems';
import type { PersonalContext } from '../server/context';
import { supplementDay } from '../supplements/supplementDay';
import { achievement } from './achievement';
import { nutritionTarget } from './calibration';
import { energyEaten, mealsOf, percent, sum, type Meal } from './meals';
import { energyOfDay, targetsOn, type DailyTargets } from './targets';

export function dashboardOf(context: PersonalContext, date: string): HomeDashboard {
  const records = recordsOfDay(context, date);
  const targets = targetsOn(context, date);
  const supplements = supplementDay(context, date);
  const current = energyEaten(records);
  return {
    intakeData: {
      current,
      target: targets.calories,
      progress: percent(current, targets.calories),
      macros: {
        protein: { current: sum(records, 'total_protein'), target: targets.protein },
        carbs: { current: sum(records, 'total_carbs'), target: targets.carbs },
        fat: { current: sum(records, 'total_fat'), target: targets.fat },
      },
      micros: microsOf(records, supplements.micros, targets),
    },
    meals: mealsOf(records, energyOfDay(context, date)),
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
  const eaten = eatenNutrients({ items: records.flatMap((record) => record.items) });
  return Object.fromEntries(
    MICRONUTRIENTS.map(({ key }) => {
      const food = eaten[key];
      const supplement = fromSupplements[key] ?? 0;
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
