/*
 * Turns a food record into the pieces that screens show: its time, tags, notes, sources, nutrients
 * and totals. The functions keep no state and leave the record as it is. Times go through one
 * reader, so an unreadable one is treated alike by those who ask for a clock or a moment. Tags and
 * notes without text are dropped, whereas missing nutrients count as 0; amounts from single foods
 * are scaled to the part that was eaten.
 */
import type { FoodRecord, FoodRecordItem } from '@velmora/client';
import { clockTime, fullLabel, MICRONUTRIENTS, normalizeNumber, snakeCase, todayKey } from '@velmora/domain';
import { eatenAmount, eatenPercent } from '@velmora/domain/eatenFood';
import { formatShortDate, readTime } from '../shared/dateTexts';
import { ACTIVITY_TIMINGS, DIET_GOALS, EATING_MOODS } from '../shared/food/mealContext';
import type { IconName } from '../shared/views/Icon';

/** The day to which a record counts, as it is written in its time. */
export const dayOf = ({ record_time }: FoodRecord) => /^\d{4}-\d\d-\d\d/.exec(record_time ?? '')?.[0];

export const timeOf = ({ record_time }: FoodRecord) => readTime(record_time);

/**
 * Gives no clock where the time can't be read, so callers must allow for that; `momentOf` writes
 * '--' instead.
 */
export function clockOf(record: FoodRecord) {
  const time = timeOf(record);
  return time && clockTime(time);
}

/** '3月5日 08:07' */
export function momentOf(record: FoodRecord) {
  const time = timeOf(record);
  return time ? `${formatShortDate(todayKey(time))} ${clockTime(time)}` : '--';
}

export interface ContextTag {
  kind: 'goal' | 'timing' | 'mood';
  sign: string;
  label: string;
}

/** What the person told about the meal's circumstances. */
export function contextTags({ diet_goal, activity_timing, eating_mood }: FoodRecord): ContextTag[] {
  // A newer app may have choices that this one doesn't know.
  const labelIn = (options: { value: string; label: string }[], value = 'none') =>
    value === 'none' ? '' : (options.find((option) => option.value === value)?.label ?? value);
  // Unlike a goal or a timing, an unknown mood isn't shown by its raw value: without a match there
  // is neither sign nor label, and the tag falls away below.
  const mood = EATING_MOODS.find(({ value }) => value === eating_mood);
  const tags: ContextTag[] = [
    { kind: 'goal', sign: '↑', label: labelIn(DIET_GOALS, diet_goal) },
    { kind: 'timing', sign: '时', label: labelIn(ACTIVITY_TIMINGS, activity_timing) },
    { kind: 'mood', sign: mood?.sign ?? '', label: mood?.label ?? '' },
  ];
  // Drops whatever ended without a label: 'none', a field that wasn't set, an empty value or an
  // unknown mood. The order goal, timing, mood is kept.
  return tags.filter(({ label }) => label);
}

/**
 * The order here is the order in which the notes appear. Each `field` is read from the record by
 * `notesOf` and isn't passed on with the title and icon.
 */
const NOTES: { field: keyof FoodRecord; title: string; icon: IconName }[] = [
  { field: 'description', title: '识别描述', icon: 'fork-knife' },
  { field: 'insight', title: 'AI 健康建议', icon: 'leaf' },
  { field: 'pfc_ratio_comment', title: 'PFC 比例分析', icon: 'chart-bar' },
  { field: 'absorption_notes', title: '吸收与利用', icon: 'flame' },
  { field: 'context_advice', title: '情境建议', icon: 'clock' },
];

/**
 * Trimming comes before the filter, so a note of nothing but spaces is left out as well.
 */
export const notesOf = (record: FoodRecord) =>
  NOTES.map(({ field, ...note }) => ({ ...note, text: String(record[field] ?? '').trim() })).filter(
    ({ text }) => text,
  );

/** Where a food's values come from, with the portion that was picked. */
export const sourceOf = ({ manual_source_title, nutrition_source, manual_portion_label }: FoodRecordItem) =>
  [manual_source_title?.trim() || String(nutrition_source ?? '').trim(), manual_portion_label?.trim()]
    .filter(Boolean)
    .join(' · ');

/** What was eaten of the nutrients beside the large ones, zeros included. */
export const moreNutrients = ({ nutrients = {}, ratio }: FoodRecordItem) =>
  MICRONUTRIENTS.map(({ key, label, unit }) => ({
    key,
    label: fullLabel(label),
    unit,
    amount: (normalizeNumber(nutrients[key] ?? nutrients[snakeCase(key)]) * eatenPercent(ratio)) / 100,
  }));

/**
 * `value` is unknown because the record's totals are passed on as they came, undefined included;
 * whoever shows them has to deal with that.
 */
interface RecordTotal {
  label: string;
  value: unknown;
  unit: string;
}

/** The record's own totals; fiber and sugar are known only from its foods. */
export function recordTotals(record: FoodRecord): RecordTotal[] {
  // Adds up the eaten part of one nutrient over the foods. A record without items gives 0, which
  // keeps its row out of the result.
  const eaten = (nutrient: string) =>
    (record.items ?? []).reduce((sum, item) => sum + eatenAmount(item, nutrient), 0);
  const fromFoods = [
    { label: '膳食纤维', value: eaten('fiber'), unit: 'g' },
    { label: '糖分', value: eaten('sugar'), unit: 'g' },
  ];
  // The five totals from the record keep their places whether or not they are known. Fiber and
  // sugar follow only when above 0, since a sum of 0 can also mean that no food told of any.
  return [
    { label: '总热量', value: record.total_calories, unit: 'kcal' },
    { label: '总重量', value: record.total_weight_grams, unit: 'g' },
    { label: '蛋白质', value: record.total_protein, unit: 'g' },
    { label: '碳水', value: record.total_carbs, unit: 'g' },
    { label: '脂肪', value: record.total_fat, unit: 'g' },
    ...fromFoods.filter(({ value }) => value > 0),
  ];
}
