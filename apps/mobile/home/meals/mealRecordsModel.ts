/*
 * Turns a saved record into the short texts of its row, with a fallback for fields that are
 * missing.
 */
import type { HomeMealRecordEntry } from '@velmora/client';
import { clockTime, normalizeNumber, toTenth, toWhole } from '@velmora/domain';
import { readTime } from '../../shared/dateTexts';

/**
 * `index` counts from 0, so index 2 reads 第 3 次记录.
 */
export const recordTitle = ({ title }: HomeMealRecordEntry, index: number) =>
  title || `第 ${index + 1} 次记录`;

export const recordEnergy = ({ record_time, total_calories }: HomeMealRecordEntry) =>
  `${timeOfDay(record_time)} · ${toWhole(total_calories)} kcal`;

export function recordMacros({ total_protein, total_carbs, total_fat }: HomeMealRecordEntry) {
  const grams = (amount: unknown) => `${toTenth(normalizeNumber(amount))}g`;
  return `蛋白 ${grams(total_protein)} · 碳水 ${grams(total_carbs)} · 脂肪 ${grams(total_fat)}`;
}

/**
 * Unreadable times are cut by position, which turns `2026-05-21_09:05:30` into `09:05`; a text too
 * short for the cut is returned as it is.
 */
function timeOfDay(recorded?: string) {
  if (!recorded) return '时间未记录';
  const time = readTime(recorded);
  return time ? clockTime(time) : recorded.slice(11, 16) || recorded;
}
