/*
 * Keeps the exercise logs of a person, sums them over a span of days and changes single ones. Both
 * functions reach the logs through context.own, and the day of a log is its recorded_on, which the
 * collection uses for listing by date.
 */
import type { ExerciseLog, ExerciseLogRoutes } from '@velmora/client';
import { picture } from '../server/addresses';
import type { PersonalContext } from '../server/context';
import { day, number, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';

interface StoredExercise extends Omit<ExerciseLog, 'id'> {
  exercise_desc: string;
  calories_burned: number;
  recorded_on: string;
  created_at: string;
}

export const exerciseLogs = collection<StoredExercise>('exercise_logs', {
  day: (log) => log.recorded_on,
  missing: '这条运动记录不存在或已被删除',
});

export function exerciseBetween(context: PersonalContext, from: string, to: string) {
  const logs = context.own(exerciseLogs).list({ from, to });
  return {
    logs,
    total_calories: Math.round(logs.reduce((sum, log) => sum + log.calories_burned, 0)),
    count: logs.length,
  };
}

export function changeExercise(
  context: PersonalContext,
  id: string,
  given: Unchecked<ExerciseLogRoutes['PUT /api/exercise-logs/{logId}']['body']>,
) {
  const log = context.own(exerciseLogs).need(id);
  // A description that is left out counts as empty and replaces the old one, unlike the date and
  // the calories, which keep their stored values.
  const exercise_desc =
    optional(given.exercise_desc, (value) => text(value, '运动描述最多 2000 字', 2000)) ?? '';
  const image_url = optional(given.image_url, picture);
  // This looks at what was sent, not at the stored log, so a change of the date alone is refused
  // too.
  if (!exercise_desc && !image_url) throw refuse(400, '运动描述和图片不能同时为空');
  const bounds = { least: 0, most: 5000, refusal: '运动消耗应在 0 到 5000 千卡之间' };
  return context.own(exerciseLogs).put({
    ...log,
    exercise_desc,
    image_url,
    recorded_on: optional(given.date, day) ?? log.recorded_on,
    calories_burned: optional(given.calories_burned, (value) => number(value, bounds)) ?? log.calories_burned,
  });
}
