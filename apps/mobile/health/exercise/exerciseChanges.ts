/*
 * Turns a stored log into three editable texts, checks them and turns them back into the input of
 * an update. The form holds what changesOf gives, changeErrors judges it, and changeInput converts
 * it once it has no faults.
 */
import type { ExerciseLog } from '@velmora/client';
import { isCalendarDay, toTenth, toWhole } from '@velmora/domain';

/** A log as it can be corrected: nothing is estimated again. */
export interface ExerciseChanges {
  description: string;
  date: string;
  calories: string;
}

/**
 * With || an empty text falls through to the next source as well. The slice leaves '2026-05-07' of
 * '2026-05-07T00:00'.
 */
export const changesOf = (log: ExerciseLog, listedOn: string): ExerciseChanges => ({
  description: (log.exercise_desc || log.exercise_type || '').trim(),
  date: (log.recorded_on || log.date || listedOn).slice(0, 10),
  calories: String(toWhole(log.calories_burned)),
});

export const changeErrors = ({ description, date, calories }: ExerciseChanges, hasPicture: boolean) => ({
  description: description.trim() || hasPicture ? undefined : '请填写运动描述或保留一张图片',
  date: isCalendarDay(date.trim()) ? undefined : '请输入有效日期，格式为 YYYY-MM-DD',
  calories: isEnergy(calories) ? undefined : '运动消耗应在 0 到 5000 千卡之间',
});

/**
 * Number('') is 0, so a blank is turned into NaN first. NaN fails both comparisons, which also
 * refuses '.'.
 */
function isEnergy(text: string) {
  const amount = Number(text.trim() || NaN);
  return amount >= 0 && amount <= 5000;
}

/**
 * Expects checked text: '.' would become NaN here. '12.25' is sent as 12.3.
 */
export const changeInput = ({ description, date, calories }: ExerciseChanges, imageUrl = '') => ({
  exerciseDesc: description.trim(),
  date: date.trim(),
  caloriesBurned: toTenth(Number(calories)),
  imageUrl,
});

/** Two that look alike are alike; typing a blank changes nothing. */
export const sameChanges = (a: ExerciseChanges, b: ExerciseChanges) =>
  (['description', 'date', 'calories'] as const).every((field) => a[field].trim() === b[field].trim());
