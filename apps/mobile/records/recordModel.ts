import type { EatingMood, FoodRecord, FoodRecordItem } from '@velmora/client';
import { clockTime, MICRONUTRIENTS, normalizeNumber, snakeCase } from '@velmora/domain';
import { eatenAmount, eatenPercent } from '@velmora/domain/eatenFood';
import type { IconName } from '../shared/Icon';

/** The day to which a record counts, as it is written in its time. */
export const dayOf = ({ record_time }: FoodRecord) => /^\d{4}-\d\d-\d\d/.exec(record_time ?? '')?.[0];

export function timeOf({ record_time }: FoodRecord) {
  const text = typeof record_time === 'string' ? record_time.replace(' ', 'T') : record_time;
  const time = new Date(text ?? NaN);
  return Number.isNaN(time.getTime()) ? undefined : time;
}

export function clockOf(record: FoodRecord) {
  const time = timeOf(record);
  return time && clockTime(time);
}

/** '3月5日 08:07' */
export function momentOf(record: FoodRecord) {
  const time = timeOf(record);
  return time ? `${time.getMonth() + 1}月${time.getDate()}日 ${clockOf(record)}` : '--';
}

const DIET_GOALS: Record<string, string> = {
  fat_loss: '减脂期',
  muscle_gain: '增肌期',
  maintain: '维持体重',
};
const TIMINGS: Record<string, string> = { post_workout: '练后', daily: '日常', before_sleep: '睡前' };
const MOODS: Record<EatingMood, { sign: string; label: string }> = {
  happy: { sign: '😊', label: '开心' },
  calm: { sign: '😌', label: '平静' },
  stressed: { sign: '😣', label: '压力大' },
  tired: { sign: '😮‍💨', label: '疲惫' },
  bored: { sign: '😶', label: '无聊' },
  treat: { sign: '✨', label: '犒劳自己' },
};

export interface ContextTag {
  kind: 'goal' | 'timing' | 'mood';
  sign: string;
  label: string;
}

/** What the person told about the meal's circumstances. */
export function contextTags({ diet_goal, activity_timing, eating_mood }: FoodRecord): ContextTag[] {
  const labelIn = (labels: Record<string, string>, value = 'none') =>
    value === 'none' ? '' : (labels[value] ?? value);
  const tags: ContextTag[] = [
    { kind: 'goal', sign: '↑', label: labelIn(DIET_GOALS, diet_goal) },
    { kind: 'timing', sign: '时', label: labelIn(TIMINGS, activity_timing) },
    { kind: 'mood', ...((eating_mood && MOODS[eating_mood]) || { sign: '', label: '' }) },
  ];
  return tags.filter(({ label }) => label);
}

const NOTES: { field: keyof FoodRecord; title: string; icon: IconName }[] = [
  { field: 'description', title: '识别描述', icon: 'fork-knife' },
  { field: 'insight', title: 'AI 健康建议', icon: 'leaf' },
  { field: 'pfc_ratio_comment', title: 'PFC 比例分析', icon: 'chart-bar' },
  { field: 'absorption_notes', title: '吸收与利用', icon: 'flame' },
  { field: 'context_advice', title: '情境建议', icon: 'clock' },
];

export const notesOf = (record: FoodRecord) =>
  NOTES.map(({ field, ...note }) => ({ ...note, text: String(record[field] ?? '').trim() })).filter(
    ({ text }) => text,
  );

/** Where a food's values come from, with the portion that was picked. */
export const sourceOf = ({ manual_source_title, nutrition_source, manual_portion_label }: FoodRecordItem) =>
  [manual_source_title?.trim() || nutrition_source?.trim(), manual_portion_label?.trim()]
    .filter(Boolean)
    .join(' · ');

/** What was eaten of the nutrients beside the large ones, zeros included. */
export const moreNutrients = ({ nutrients = {}, ratio }: FoodRecordItem) =>
  MICRONUTRIENTS.map(({ key, label, unit }) => ({
    key,
    label: label.replace(/^维/, '维生素'),
    unit,
    amount: (normalizeNumber(nutrients[key] ?? nutrients[snakeCase(key)]) * eatenPercent(ratio)) / 100,
  }));

export interface RecordTotal {
  label: string;
  value: unknown;
  unit: string;
}

/** The record's own totals; fiber and sugar are known only from its foods. */
export function recordTotals(record: FoodRecord): RecordTotal[] {
  const eaten = (nutrient: string) =>
    (record.items ?? []).reduce((sum, item) => sum + eatenAmount(item, nutrient), 0);
  const fromFoods = [
    { label: '膳食纤维', value: eaten('fiber'), unit: 'g' },
    { label: '糖分', value: eaten('sugar'), unit: 'g' },
  ];
  return [
    { label: '总热量', value: record.total_calories, unit: 'kcal' },
    { label: '总重量', value: record.total_weight_grams, unit: 'g' },
    { label: '蛋白质', value: record.total_protein, unit: 'g' },
    { label: '碳水', value: record.total_carbs, unit: 'g' },
    { label: '脂肪', value: record.total_fat, unit: 'g' },
    ...fromFoods.filter(({ value }) => value > 0),
  ];
}
