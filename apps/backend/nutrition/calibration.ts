import type { NutritionTarget, WeightEntry } from '@velmora/client';
import { addDays, daysBetween } from '@velmora/domain';
import { healthProfile } from '../body/healthProfile';
import { weighIns } from '../body/weights';
import type { PersonalContext } from '../server/context';
import { dailyIntake } from './dailyIntake';
import { proposedTargets, targetsOn } from './targets';

const DAYS = 14;
const LEAST_RECORDED_DAYS = 10;
const LEAST_DAYS_BETWEEN_WEIGHTS = 7;
const KCAL_PER_KG = 7700;

/** What somebody wants to happen to their weight, in kcal a day beside what they need. */
const WANTED_BALANCE = { fat_loss: -400, muscle_gain: 250, maintain: 0, none: 0 };

const LEAST_CHANGE = 100;
const MOST_CHANGE = 200;

/**
 * What the last two weeks say of the target: from intake and weight follows what the body needs,
 * whatever the formulas think.
 */
export function nutritionTarget(context: PersonalContext): NutritionTarget {
  const suggested_calorie_target = proposedTargets(context).calories;
  const target = targetsOn(context, context.today()).calories;
  const need = measuredNeed(context);
  if (need === undefined) return { suggested_calorie_target, calibration_suggestion: { available: false } };

  const wanted = need + WANTED_BALANCE[healthProfile(context).diet_goal ?? 'none'] - target;
  const change = Math.sign(wanted) * Math.min(MOST_CHANGE, Math.floor(Math.abs(wanted) / 50) * 50);
  if (Math.abs(change) < LEAST_CHANGE) {
    return { suggested_calorie_target, calibration_suggestion: { available: false } };
  }
  return {
    suggested_calorie_target,
    calibration_suggestion: {
      available: true,
      suggested_kcal: target + change,
      reason: `按最近 ${DAYS} 天的饮食和体重变化估算，你每天约消耗 ${need} kcal，建议把目标${change > 0 ? '上调' : '下调'} ${Math.abs(change)} kcal。`,
    },
  };
}

function measuredNeed(context: PersonalContext) {
  // Today isn't over yet.
  const to = addDays(context.today(), -1);
  const from = addDays(to, 1 - DAYS);
  const weights = weighIns(context, to).filter(({ date }) => date >= from);
  const [first, last] = [weights[0], weights.at(-1)];
  if (!first || !last || daysBetween(first.date, last.date) < LEAST_DAYS_BETWEEN_WEIGHTS) return undefined;
  const days = dailyIntake(context, from, to);
  if (days.length < LEAST_RECORDED_DAYS) return undefined;
  const eaten = days.reduce((sum, day) => sum + day.calories, 0) / days.length;
  return Math.round((eaten - kilogramsADay(weights) * KCAL_PER_KG) / 10) * 10;
}

/** The slope of the line through all weights: a single one may be off by half a kilogram. */
function kilogramsADay(weights: WeightEntry[]) {
  const points = weights.map(({ date, value }) => ({ x: daysBetween(weights[0]!.date, date), y: value }));
  const mean = (of: 'x' | 'y') => points.reduce((sum, point) => sum + point[of], 0) / points.length;
  const [meanX, meanY] = [mean('x'), mean('y')];
  const rise = points.reduce((sum, { x, y }) => sum + (x - meanX) * (y - meanY), 0);
  return rise / points.reduce((sum, { x }) => sum + (x - meanX) ** 2, 0);
}
