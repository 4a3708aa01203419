/*
 * Turns daily nutrition targets into texts for editing and back into numbers for saving.
 * `targetForm` fills the texts, `stepped` and `suggestedTargets` work out new ones, and
 * `refusedTarget` finds the first that can't be saved. It has to return undefined before
 * `targetsUpdate` is used, as that converts without checking.
 */
import type { DashboardTargets, DashboardTargetsUpdate, HomeDashboard } from '@velmora/client';
import { MICRONUTRIENTS, normalizeNumber, targetField, type MicronutrientKey } from '@velmora/domain';
import { dailyTargetLimits, MOST_OF_A_MICRONUTRIENT, outsideLimit } from '@velmora/domain/dailyTargets';
import { amountText } from '../../shared/amountTexts';

/**
 * The order counts: the checks below report the first entry that fails. The spread limits bring
 * the `least` and `most` that the range check reads.
 */
export const macroTargets = [
  { field: 'calorie_target', label: '基础摄入目标', step: 100, ...dailyTargetLimits.calories },
  { field: 'protein_target', label: '蛋白质目标', step: 50, ...dailyTargetLimits.protein },
  { field: 'carbs_target', label: '碳水目标', step: 50, ...dailyTargetLimits.carbs },
  { field: 'fat_target', label: '脂肪目标', step: 10, ...dailyTargetLimits.fat },
] as const;

type MacroField = (typeof macroTargets)[number]['field'];
export type TargetField = ReturnType<typeof targetField>;
/** What stands in the fields, as it was typed. */
export interface TargetForm extends Record<MacroField, string> {
  [micronutrient: TargetField]: string;
}

/**
 * Adds the form's field name to each nutrient, so that one entry leads to its text, label and
 * usual target.
 */
export const microTargets = MICRONUTRIENTS.map((nutrient) => ({
  ...nutrient,
  field: targetField(nutrient.key),
}));

/** The stored targets; where there are none, those that the shown day goes by. */
export function targetForm(day?: HomeDashboard, stored: DashboardTargets = {}): TargetForm {
  const { target, macros, micros } = day?.intakeData ?? {};
  // With `||` a target of 0 counts as missing and gives way to the suggestion, whereas `??`
  // further down lets a stored 0 stand.
  const calories = target || day?.nutritionTarget?.suggested_calorie_target;
  // A nutrient given as a bare amount has no target. The 0 returned for it makes the caller take
  // the usual target.
  const microTarget = (key: MicronutrientKey) => {
    const amount = micros?.[key];
    return typeof amount === 'object' ? normalizeNumber(amount.target) : 0;
  };
  const form: TargetForm = {
    calorie_target: amountText(stored.calorie_target ?? calories),
    protein_target: amountText(stored.protein_target ?? macros?.protein?.target),
    carbs_target: amountText(stored.carbs_target ?? macros?.carbs?.target),
    fat_target: amountText(stored.fat_target ?? macros?.fat?.target),
  };
  for (const { key, field, defaultTarget } of microTargets) {
    form[field] = amountText(stored[field] ?? (microTarget(key) || defaultTarget));
  }
  return form;
}

/**
 * Unlike `targetsUpdate`, this goes through `normalizeNumber`, and the steps end at 0: "5" less 10
 * gives "0".
 */
export const stepped = (text: string, by: number) => amountText(normalizeNumber(text) + by);

/** Also those of hidden nutrients. */
export function targetsUpdate(form: TargetForm): Omit<DashboardTargetsUpdate, 'target_date'> {
  // An empty text becomes 0 here, but "1.2.3" would become NaN.
  return {
    calorie_target: Number(form.calorie_target),
    protein_target: Number(form.protein_target),
    carbs_target: Number(form.carbs_target),
    fat_target: Number(form.fat_target),
    micro_targets: Object.fromEntries(microTargets.map(({ field }) => [field, Number(form[field])])),
  };
}

/**
 * The negated comparison for micronutrients catches two cases at once: amounts above the limit,
 * and NaN, for which every comparison is false.
 */
const unreadableTarget = (form: TargetForm) =>
  macroTargets.find(({ field }) => !Number.isFinite(Number(form[field]))) ??
  microTargets.find(({ field }) => !(Number(form[field]) <= MOST_OF_A_MICRONUTRIENT));

/** The first field that can't be saved as it is, and why. */
export function refusedTarget(form: TargetForm) {
  const unreadable = unreadableTarget(form);
  if (unreadable) {
    const { field, label } = unreadable;
    return { field, title: '请填写完整的数字目标', message: `请检查“${label}”。` };
  }
  // Both limits are allowed values: 6000 kcal passes, 6000.1 doesn't. Only macronutrients and
  // energy are looked at, as the check above has covered the micronutrients' upper limit.
  const outside = macroTargets.find(
    ({ field, least, most }) => Number(form[field]) < least || Number(form[field]) > most,
  );
  if (!outside) return undefined;
  return { field: outside.field, title: '目标范围不正确', message: outsideLimit(outside) };
}

/** The suggested energy, with the macronutrients in their present proportion to it. */
export function suggestedTargets(typed: TargetForm, untyped: TargetForm, kcal: number) {
  // One unreadable field, even a micronutrient, makes all four values start from the untyped form,
  // so that typed and untyped numbers are never mixed in one proportion.
  const now = unreadableTarget(typed) ? untyped : typed;
  const energy = Number(now.calorie_target);
  // Going from 2000 to 1800 kcal multiplies by 0.9, so 120 g becomes 108 g. At 0 kcal the factor
  // is 1, which avoids dividing by zero.
  const scaled = (text: string) => amountText(Number(text) * (energy > 0 ? kcal / energy : 1));
  return {
    calorie_target: amountText(kcal),
    protein_target: scaled(now.protein_target),
    carbs_target: scaled(now.carbs_target),
    fat_target: scaled(now.fat_target),
  };
}
