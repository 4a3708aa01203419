/*
 * Puts together the figures of one range of days for the statistics. The period is read once and
 * handed on to the average, the health index and the reading, so that all of them speak of the
 * same days and records. Sums by day, by meal and by nutrient come from these records, and the
 * body's figures are added with the water cut to the same first day.
 */
import type { StatsRange, StatsSummary } from '@velmora/client';
import { addDays, MEAL_TYPES, toTenth } from '@velmora/domain';
import { energyOf } from '@velmora/domain/energy';
import { bodySummary } from '../body/bodySummary';
import { healthProfile } from '../body/healthProfile';
import { healthIndex } from '../insights/healthIndex';
import { averageEnergy, periodOf } from '../insights/period';
import { shownReading } from '../insights/reading';
import type { PersonalContext } from '../server/context';
import { intakeByDay, streakDays } from './dailyIntake';
import { energyEaten, sum } from './meals';

export function statsSummary(context: PersonalContext, range: StatsRange): StatsSummary {
  const period = periodOf(context, range);
  const { from: start_date, to: end_date, records } = period;
  const days = intakeByDay(records);
  // Without an average the mean is given as 0, but the surplus stays empty: 0 less the need would
  // read as a huge deficit. An average of 1800 against a need of 2000 gives -200.
  const average = averageEnergy(period);
  const grams = {
    protein: sum(records, 'total_protein'),
    carbs: sum(records, 'total_carbs'),
    fat: sum(records, 'total_fat'),
  };
  return {
    range,
    start_date,
    end_date,
    // The app marks the days above this figure, so it is the one that people set for themselves. Of days that were
    // too much it knows none for whoever mustn't get thinner.
    tdee: period.mayLoseWeight
      ? period.targets.calories
      : Math.max(period.targets.calories, ...days.map(({ calories }) => calories)),
    streak_days: streakDays(context),
    recorded_days: period.recordedDays,
    total_calories: days.reduce((total, { calories }) => total + calories, 0),
    avg_calories_per_day: average ?? 0,
    cal_surplus_deficit: average && average - (healthProfile(context).tdee ?? period.targets.calories),
    total_protein: grams.protein,
    total_carbs: grams.carbs,
    total_fat: grams.fat,
    by_meal: Object.fromEntries(
      MEAL_TYPES.map((meal) => [meal, energyEaten(records.filter(({ meal_type }) => meal_type === meal))]),
    ),
    daily_calories: Array.from({ length: period.length }, (_, index) => {
      // Days without a record get 0 instead of being left out, so the list has one entry for each
      // day of the period, in order.
      const date = addDays(start_date, index);
      return { date, calories: days.find((day) => day.date === date)?.calories ?? 0 };
    }),
    macro_percent: energyShares(grams),
    body_metrics: bodyFigures(context, range, start_date),
    health_index: healthIndex(context, period),
    ...shownReading(context, period),
  };
}

function energyShares({ protein, carbs, fat }: { protein: number; carbs: number; fat: number }) {
  const energy = energyOf(protein, carbs, fat);
  // Without energy each share is 0, not a division by zero. Each is rounded by itself, so the
  // three may miss 100 by a tenth.
  const share = (part: number) => (energy ? toTenth((part / energy) * 100) : 0);
  // A gram of protein or carbs counts 4 kcal and a gram of fat 9, so 60 g of fat stand for 540
  // kcal.
  return { protein: share(protein * 4), carbs: share(carbs * 4), fat: share(fat * 9) };
}

function bodyFigures(context: PersonalContext, range: StatsRange, from: string) {
  const body = bodySummary(context, range);
  // Dates written as year, month and day sort as text in the order of time, so comparing strings
  // is enough. The total below is summed from this shorter list.
  const water_daily = body.water_daily.filter(({ date }) => date >= from);
  return {
    latest_weight: body.latest_weight,
    previous_weight: body.previous_weight,
    weight_change: body.weight_change,
    water_daily,
    water_goal_ml: body.water_goal_ml,
    avg_daily_water_ml: body.avg_daily_water_ml,
    total_water_ml: water_daily.reduce((sum, day) => sum + day.total, 0),
  };
}
