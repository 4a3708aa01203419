import type { DashboardTargets, DashboardTargetsUpdate, HealthProfile } from '@velmora/client';
import { MICRONUTRIENTS, targetField, type MicronutrientKey, toTenth } from '@velmora/domain';
import {
  dailyTargetLimits,
  MOST_OF_A_MICRONUTRIENT,
  outsideLimit,
  type TargetLimit,
} from '@velmora/domain/dailyTargets';
import type { Conditions } from '../body/conditions';
import { conditionsOf, healthProfile } from '../body/healthProfile';
import type { PersonalContext } from '../server/context';
import { day, number, optional, type Unchecked } from '../server/readers';
import { collection, type Stored } from '../server/store';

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

export const chosenTargets = (context: PersonalContext, date: string): DailyTargets =>
  context.own(savedTargets).list({ to: date }).at(-1) ?? proposedTargets(context);

/** What a day is held against: what the person has chosen, unless their body needs more. */
export function targetsOn(
  context: PersonalContext,
  date: string,
  conditions = conditionsOf(context),
): DailyTargets {
  const chosen = chosenTargets(context, date);
  const { mayLoseWeight, needs, leastEnergy } = conditions;
  return {
    ...chosen,
    calories: mayLoseWeight ? chosen.calories : Math.max(chosen.calories, leastEnergy),
    micros: withNeeds(chosen.micros, needs),
  };
}

/** A figure that the person has changed is theirs. */
function withNeeds(micros: DailyTargets['micros'], needs: Conditions['needs']) {
  const raised = MICRONUTRIENTS.flatMap(({ key, defaultTarget }) =>
    needs[key] && micros[key] === defaultTarget ? [[key, needs[key]]] : [],
  );
  return { ...micros, ...Object.fromEntries(raised) };
}

/** What a day's meals are measured by: never less than the body burns, whatever the person has typed. */
export function energyOfDay(context: PersonalContext, date: string, conditions = conditionsOf(context)) {
  const { calories } = targetsOn(context, date, conditions);
  const { leastEnergy } = conditions;
  return isTooLow(calories, leastEnergy) ? leastEnergy : calories;
}

/** Of a body whose needs aren't known. */
export const LEAST_ENERGY = 1200;

/** Half a kilogram more or less moves the need by a few kcal, of which nobody should speak. */
const NOT_WORTH_A_WORD = 100;
export const isTooLow = (target: number, least: number) => least - target >= NOT_WORTH_A_WORD;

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
  const former = chosenTargets(context, from);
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

/** In grams for each kilogram of the body. More is a burden, but dialysis washes much of it out. */
const proteinForKidneys = (has: Conditions['has']) => (has.has('dialysis') ? 1.1 : 0.8);

const USUAL_MICROS = Object.fromEntries(
  MICRONUTRIENTS.map(({ key, defaultTarget }) => [key, defaultTarget]),
) as DailyTargets['micros'];

/** For whoever has set none: from what they need, else what suits most adults. */
export function proposedTargets(context: PersonalContext): DailyTargets {
  const { tdee, weight } = healthProfile(context);
  const { has, needs, leastEnergy, weightGoal } = conditionsOf(context);
  const wanted = tdee ? tdee * GOAL_FACTORS[weightGoal] : 2000;
  const calories = Math.max(Math.round(wanted / 10) * 10, leastEnergy);
  const share = calories / 2000;
  const protein = has.has('kidneys')
    ? toTenth(proteinForKidneys(has) * (weight ?? 65))
    : toTenth(120 * share);
  const usual = { carbs: toTenth(250 * share), fat: toTenth(65 * share) };
  const rest = (others: number, perGram: number) => toTenth((calories - others) / perGram);
  return {
    calories,
    protein,
    ...usual,
    ...(has.has('kidneys') && { carbs: rest(protein * 4 + usual.fat * 9, 4) }),
    ...(has.has('keto') && { carbs: CARBS_OF_KETO, fat: rest((protein + CARBS_OF_KETO) * 4, 9) }),
    micros: withNeeds(USUAL_MICROS, needs),
    goal: goalNow(context),
  };
}

const goalNow = (context: PersonalContext) => healthProfile(context).diet_goal ?? 'none';
