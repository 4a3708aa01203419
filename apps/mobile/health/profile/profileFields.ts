/*
 * Holds the labels, options and limits of the profile fields, and the functions that turn stored
 * values into something to show or edit. The option tables also drive the types: their keys define
 * which fields have one answer and which hold a list, and the guards test against the same tables.
 * Reading is lenient, so an unknown key is shown as it is, while `bodyFigure` is strict about what
 * was typed.
 */
import type { HealthCondition, HealthProfile } from '@velmora/client';
import { saysNothing } from '@velmora/domain/saysNothing';

export const healthFieldLabels = {
  gender: '性别',
  birthday: '出生日期',
  height: '身高',
  weight: '体重',
  diet_goal: '饮食目标',
  daily_life_activity_level: '日常活动',
  routine_type: '作息习惯',
  execution_mode: '执行模式',
  medical_history: '既往病史',
  diet_preference: '饮食偏好',
  allergies: '过敏源',
  health_notes: '特殊情况和补充',
  report_extract: '体检/病例识别结果',
};

export type ProfileField = keyof typeof healthFieldLabels;

export interface Option {
  key: string;
  label: string;
}

/**
 * The order of the labels is the order on screen, as Object.entries keeps the order in which such
 * keys were written.
 */
const options = (labels: Record<string, string>): Option[] =>
  Object.entries(labels).map(([key, label]) => ({ key, label }));

/** One of them holds. */
export const healthChoiceOptions = {
  gender: options({ male: '男', female: '女' }),
  diet_goal: options({ fat_loss: '减重', maintain: '保持', muscle_gain: '增重' }),
  daily_life_activity_level: options({
    sedentary: '久坐办公',
    light: '日常走动较多',
    moderate: '经常站立走动',
    active: '体力劳动',
  }),
  execution_mode: options({ fast: '快速模式', standard: '普通模式', strict: '精准模式' }),
};

/** Any of them hold. */
export const healthMultiOptions = {
  medical_history: options({
    diabetes: '糖尿病',
    hypertension: '高血压',
    gout: '痛风',
    hyperlipidemia: '高血脂',
    thyroid: '甲状腺疾病',
    none: '无',
  }),
  diet_preference: options({
    keto: '生酮',
    vegetarian: '素食',
    vegan: '纯素',
    low_salt: '低盐',
    gluten_free: '无麸质',
    none: '无',
  }),
  allergies: options({
    seafood: '海鲜',
    peanut: '花生',
    milk: '牛奶',
    egg: '鸡蛋',
    mango: '芒果',
    alcohol: '酒精',
    spicy: '辣',
    none: '无',
  }),
};

type ChoiceField = keyof typeof healthChoiceOptions;
export type ListField = keyof typeof healthMultiOptions;

/**
 * Looks in the table itself, so a field added there is recognised here without another change.
 */
export const isChoiceField = (field: ProfileField): field is ChoiceField => field in healthChoiceOptions;
export const isListField = (field: ProfileField): field is ListField => field in healthMultiOptions;

/** What nobody can choose any more, or only elsewhere, but what profiles hold. */
const furtherLabels: Record<string, string> = { other: '其他', very_active: '高强度', none: '无' };

export function choiceLabel(field: ChoiceField, stored?: string | null) {
  const key = stored?.trim();
  if (!key) return '--';
  // Tries the options on offer first, then the labels of values that can't be chosen here, then
  // the bare key. For gender, 'other' is found in the second step.
  return healthChoiceOptions[field].find((option) => option.key === key)?.label ?? furtherLabels[key] ?? key;
}

export function listLabel(field: ListField, stored?: string[] | null) {
  // Words that mean nothing, such as 'none', are dropped, so ['seafood', '猕猴桃', 'none'] reads
  // '海鲜、猕猴桃'. If no entry is left, the join gives an empty string and '无' stands in.
  const entries = (stored ?? []).filter((entry) => entry && !saysNothing(entry));
  const labelOf = (entry: string) =>
    healthMultiOptions[field].find(({ key }) => key === entry)?.label ?? entry;
  return entries.map(labelOf).join('、') || '无';
}

/** Older profiles hold finer modes than people choose from here. */
export function normalizeExecutionMode(stored?: string | null) {
  const mode = stored ?? '';
  // Tested first, so a name holding both 'fast' and 'strict' counts as 'fast'.
  if (mode.includes('fast') || mode === 'lite') return 'fast';
  return mode.includes('strict') || mode.includes('gemini35') ? 'strict' : 'standard';
}

/**
 * Uses || so that an empty string, like a missing value, falls through to the next source. The one
 * in `health_condition` comes first.
 */
export const activityOf = ({
  health_condition: condition,
  daily_life_activity_level,
  activity_level,
}: HealthProfile) => condition?.daily_life_activity_level || daily_life_activity_level || activity_level;

export function studentLabel({ is_student, campus_dining_preference: campus }: HealthCondition) {
  // Loose equality catches null and undefined but not false, which is a real answer and has its
  // own label.
  if (is_student == null) return '未设置';
  if (!is_student) return '非学生';
  return ['学生', campus?.school_name || '未选择学校', campus?.campus_name].filter(Boolean).join(' · ');
}

/**
 * Both ends are allowed: a weight of 200 passes and 200.1 does not. The refusal message quotes the
 * same numbers.
 */
export const bodyLimits = {
  height: { least: 100, most: 250, unit: 'cm' },
  weight: { least: 30, most: 200, unit: 'kg' },
};

/** The number that was typed, if a body can have it. */
export function bodyFigure(field: keyof typeof bodyLimits, text = '') {
  const { least, most } = bodyLimits[field];
  // Number('') would be 0, so blank text is made NaN instead. NaN fails both comparisons, and so
  // blank or unreadable text gives undefined just as a figure out of range does.
  const value = text.trim() ? Number(text) : NaN;
  return value >= least && value <= most ? value : undefined;
}
