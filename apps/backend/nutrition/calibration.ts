import type { NutritionTarget, WeightEntry } from '@velmora/client';
import { addDays, daysBetween } from '@velmora/domain';
import { conditionsOf, healthProfile } from '../body/healthProfile';
import { weighIns } from '../body/weights';
import type { PersonalContext } from '../server/context';
import { dailyIntake } from './dailyIntake';
import { chosenTargets, isTooLow, LEAST_ENERGY, proposedTargets } from './targets';

const DAYS = 14;
const LEAST_RECORDED_DAYS = 10;
const LEAST_DAYS_BETWEEN_WEIGHTS = 7;
const KCAL_PER_KG = 7700;

/** What somebody wants to happen to their weight, in kcal a day beside what they need. */
const WANTED_BALANCE = { fat_loss: -400, muscle_gain: 250, maintain: 0, none: 0 };

const LEAST_CHANGE = 100;
const MOST_CHANGE = 200;

const GOALS = { fat_loss: '减重', muscle_gain: '增重', maintain: '保持', none: '不调整体重' };

interface Advised {
  kcal: number;
  reason: string;
}

/** The target that would suit the person better than the one that they have. */
export function nutritionTarget(context: PersonalContext): NutritionTarget {
  const { calories } = proposedTargets(context);
  const advised = targetTooLow(context, calories) ?? targetOfNewGoal(context, calories) ?? measured(context);
  return {
    suggested_calorie_target: calories,
    calibration_suggestion: advised
      ? { available: true, suggested_kcal: advised.kcal, reason: advised.reason }
      : { available: false },
  };
}

function targetTooLow(context: PersonalContext, kcal: number): Advised | undefined {
  const { leastEnergy: least, mayLoseWeight } = conditionsOf(context);
  if (!isTooLow(chosenTargets(context, context.today()).calories, least)) return undefined;
  const reason = mayLoseWeight
    ? `现在的目标比身体静息时的消耗（每天约 ${least} kcal）还低，长期这样吃会伤身体。`
    : `按你现在的身体情况不适合减重，每天至少要吃够 ${least} kcal。`;
  return { kcal, reason };
}

/** Whoever has typed a target and wants something else since. */
function targetOfNewGoal(context: PersonalContext, kcal: number): Advised | undefined {
  const target = chosenTargets(context, context.today());
  const { diet_goal = 'none' } = healthProfile(context);
  // Of targets from earlier versions nobody knows the goal.
  if (!target.goal || target.goal === diet_goal || Math.abs(kcal - target.calories) < LEAST_CHANGE) {
    return undefined;
  }
  return { kcal, reason: `你的健康目标改成了“${GOALS[diet_goal]}”，现在的数值还是按原来的目标设的。` };
}

/**
 * What the last two weeks say of the target: from intake and weight follows what the body needs,
 * whatever the formulas think.
 */
function measured(context: PersonalContext): Advised | undefined {
  const need = measuredNeed(context);
  // Nobody lives on less than they burn at rest: some meals weren't written down.
  if (need === undefined || need < (healthProfile(context).bmr ?? LEAST_ENERGY)) return undefined;
  const { leastEnergy, weightGoal, unknown } = conditionsOf(context);
  const least = leastEnergy || LEAST_ENERGY;

  const target = chosenTargets(context, context.today()).calories;
  const wanted = Math.max(least, need + WANTED_BALANCE[weightGoal]) - target;
  const change = Math.sign(wanted) * Math.min(MOST_CHANGE, Math.floor(Math.abs(wanted) / 50) * 50);
  if (Math.abs(change) < LEAST_CHANGE) return undefined;
  // With an illness that no rule knows, only a doctor says so.
  if (change < 0 && unknown.length) return undefined;
  return {
    kcal: target + change,
    reason: `按最近 ${DAYS} 天的饮食和体重变化估算，你每天约消耗 ${need} kcal，建议把目标${change > 0 ? '上调' : '下调'} ${Math.abs(change)} kcal。`,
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
