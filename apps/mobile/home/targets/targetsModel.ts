import type { DashboardTargets, DashboardTargetsUpdate, HomeDashboard } from '@velmora/client';
import {
  MICRONUTRIENTS,
  normalizeNumber,
  targetField,
  toTenth,
  type MicronutrientKey,
} from '@velmora/domain';

export const macroTargets = [
  {
    field: 'calorie_target',
    name: '热量',
    label: '基础摄入目标',
    unit: 'kcal',
    step: 100,
    from: 500,
    to: 6000,
  },
  { field: 'protein_target', name: '蛋白质', label: '蛋白质目标', unit: 'g', step: 50, from: 0, to: 500 },
  { field: 'carbs_target', name: '碳水', label: '碳水目标', unit: 'g', step: 50, from: 0, to: 1000 },
  { field: 'fat_target', name: '脂肪', label: '脂肪目标', unit: 'g', step: 10, from: 0, to: 300 },
] as const;

type MacroField = (typeof macroTargets)[number]['field'];
export type TargetField = ReturnType<typeof targetField>;
/** What stands in the fields, as it was typed. */
export interface TargetForm extends Record<MacroField, string> {
  [micronutrient: TargetField]: string;
}

export const microTargets = MICRONUTRIENTS.map((nutrient) => ({
  ...nutrient,
  field: targetField(nutrient.key),
}));
const MOST_OF_A_MICRONUTRIENT = 100_000;

export const targetText = (value: unknown) => String(toTenth(Math.max(0, normalizeNumber(value))));

/** The stored targets; where there are none, those that the shown day goes by. */
export function targetForm(day?: HomeDashboard, stored: DashboardTargets = {}): TargetForm {
  const { target, macros, micros } = day?.intakeData ?? {};
  const calories = target || day?.nutritionTarget?.suggested_calorie_target;
  const microTarget = (key: MicronutrientKey) => {
    const amount = micros?.[key];
    return typeof amount === 'object' ? normalizeNumber(amount.target) : 0;
  };
  const form: TargetForm = {
    calorie_target: targetText(stored.calorie_target ?? calories),
    protein_target: targetText(stored.protein_target ?? macros?.protein.target),
    carbs_target: targetText(stored.carbs_target ?? macros?.carbs.target),
    fat_target: targetText(stored.fat_target ?? macros?.fat.target),
  };
  for (const { key, field, defaultTarget } of microTargets) {
    form[field] = targetText(stored[field] ?? (microTarget(key) || defaultTarget));
  }
  return form;
}

export const typedAmount = (text: string) => text.replace(/[^\d.]/g, '');
export const stepped = (text: string, by: number) => targetText(normalizeNumber(text) + by);

/** Also those of hidden nutrients. */
export function targetsUpdate(form: TargetForm): Omit<DashboardTargetsUpdate, 'target_date'> {
  return {
    calorie_target: Number(form.calorie_target),
    protein_target: Number(form.protein_target),
    carbs_target: Number(form.carbs_target),
    fat_target: Number(form.fat_target),
    micro_targets: Object.fromEntries(microTargets.map(({ field }) => [field, Number(form[field])])),
  };
}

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
  const outside = macroTargets.find(
    ({ field, from, to }) => Number(form[field]) < from || Number(form[field]) > to,
  );
  if (!outside) return undefined;
  const { field, name, from, to, unit } = outside;
  return { field, title: '目标范围不正确', message: `${name}目标需在 ${from}-${to} ${unit}。` };
}

/** The suggested energy, with the macronutrients in their present proportion to it. */
export function suggestedTargets(typed: TargetForm, untyped: TargetForm, kcal: number) {
  const now = unreadableTarget(typed) ? untyped : typed;
  const energy = Number(now.calorie_target);
  const scaled = (text: string) => targetText(Number(text) * (energy > 0 ? kcal / energy : 1));
  return {
    calorie_target: targetText(kcal),
    protein_target: scaled(now.protein_target),
    carbs_target: scaled(now.carbs_target),
    fat_target: scaled(now.fat_target),
  };
}
