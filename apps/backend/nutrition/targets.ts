import type { DashboardTargets, DashboardTargetsUpdate, HealthProfile } from '@velmora/client';
import { MICRONUTRIENTS, targetField, type MicronutrientKey, toTenth } from '@velmora/domain';
import {
  dailyTargetLimits,
  MOST_OF_A_MICRONUTRIENT,
  outsideLimit,
  type TargetLimit,
} from '@velmora/domain/dailyTargets';
import { healthProfile } from '../body/healthProfile';
import { dietOf } from '../food/personalDiet';
import type { PersonalContext } from '../server/context';
import { day, number, optional, type Unchecked } from '../server/readers';
import { collection, type Stored } from '../server/store';
import { leastEnergy, weightGoal } from './weightGoal';

export interface DailyTargets {
  calories: number;
  protein: number;
  carbs: number;
  fat: number;
  micros: Record<MicronutrientKey, number>;
  /** What the person wanted of their weight when the energy was set. */
  goal?: HealthProfile['diet_goal'];
}

/** A person's targets from a day on. */
const savedTargets = collection<DailyTargets & { from: string }>('targets', {
  day: (targets) => targets.from,
});

export function targetsOn(context: PersonalContext, date: string): DailyTargets {
  return context.own(savedTargets).list({ to: date }).at(-1) ?? proposedTargets(context);
}

/** What a day's meals are measured by: never less than the body needs, whatever the person has typed. */
export const energyOfDay = (context: PersonalContext, date: string) =>
  Math.max(targetsOn(context, date).calories, leastEnergy(healthProfile(context), context.today()));

/** Those saved last, even if they begin later. */
export function currentTargets(context: PersonalContext): DashboardTargets {
  const { calories, protein, carbs, fat, micros } =
    context.own(savedTargets).list().at(-1) ?? proposedTargets(context);
  return {
    calorie_target: calories,
    protein_target: protein,
    carbs_target: carbs,
    fat_target: fat,
    ...Object.fromEntries(MICRONUTRIENTS.map(({ key }) => [targetField(key), micros[key]])),
  };
}

/** The new targets hold from their day on, also where others had been set for a later one. */
export function saveTargets(context: PersonalContext, update: Unchecked<DashboardTargetsUpdate>) {
  const from = optional(update.target_date, day) ?? context.today();
  const bounded = (value: unknown, limit: TargetLimit) =>
    number(value, { ...limit, refusal: outsideLimit(limit) });
  const former = targetsOn(context, from);
  const changed = (value: unknown, nutrient: keyof typeof dailyTargetLimits) =>
    optional(value, (given) => bounded(given, dailyTargetLimits[nutrient])) ?? former[nutrient];
  const given = Object(update.micro_targets) as Record<string, unknown>;
  const targets = {
    from,
    calories: changed(update.calorie_target, 'calories'),
    protein: changed(update.protein_target, 'protein'),
    carbs: changed(update.carbs_target, 'carbs'),
    fat: changed(update.fat_target, 'fat'),
    micros: Object.fromEntries(
      MICRONUTRIENTS.map(({ key, label, unit }) => [
        key,
        optional(given[targetField(key)], (value) =>
          bounded(value, { name: label, unit, least: 0, most: MOST_OF_A_MICRONUTRIENT }),
        ) ?? former.micros[key],
      ]),
    ) as Record<MicronutrientKey, number>,
    goal: update.calorie_target == null ? former.goal : goalNow(context),
  };
  context.own(savedTargets).removeAll({ from });
  return context.own(savedTargets).put(targets) satisfies Stored<DailyTargets>;
}

const GOAL_FACTORS = { fat_loss: 0.8, muscle_gain: 1.1, maintain: 1, none: 1 };

/** All that somebody who eats no starch has of it, in grams. */
const CARBS_OF_KETO = 50;

/** For whoever has set none: from what they need, else what suits most adults. */
export function proposedTargets(context: PersonalContext): DailyTargets {
  const profile = healthProfile(context);
  const { tdee = 2000 } = profile;
  const today = context.today();
  const factor = profile.tdee ? GOAL_FACTORS[weightGoal(profile, today)] : 1;
  const calories = Math.max(
    Math.round((tdee * factor) / 10) * 10,
    Math.ceil(leastEnergy(profile, today) / 10) * 10,
  );
  const share = calories / 2000;
  const protein = toTenth(120 * share);
  const eatsStarch = dietOf(context).limits.carbs === undefined;
  return {
    calories,
    protein,
    carbs: eatsStarch ? toTenth(250 * share) : CARBS_OF_KETO,
    fat: eatsStarch ? toTenth(65 * share) : toTenth((calories - (protein + CARBS_OF_KETO) * 4) / 9),
    micros: Object.fromEntries(
      MICRONUTRIENTS.map(({ key, defaultTarget }) => [key, defaultTarget]),
    ) as Record<MicronutrientKey, number>,
    goal: goalNow(context),
  };
}

const goalNow = (context: PersonalContext) => healthProfile(context).diet_goal ?? 'none';
