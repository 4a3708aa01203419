/*
 * Puts analysed meals into the diary for people who asked for that in advance. The wish is stored
 * on the task; if the analysis is done already, the meal is recorded in the same call. Recording
 * writes the diary entry first and then its id onto the task, and by that id a later call sees
 * that nothing is left to do.
 */
import type { MealType } from '@velmora/client';
import { buildSaveFoodRecordRequestFromTask, needsPrecisionUserAction } from '@velmora/domain';
import { withToldShares } from '@velmora/domain/toldShares';
import { saveFoodRecord } from '../records/foodRecords';
import type { PersonalContext } from '../server/context';
import { withTrueNotes } from './recordNotes';
import { analysisTasks, type StoredTask } from './storedTasks';

/** Puts a recognised meal into the diary, unless something about it is for the person to decide. */
export function recordByItself(context: PersonalContext, task: StoredTask) {
  const { result, payload } = task;
  // Only an explicit false holds the meal back; items without this field pass.
  const open = result?.items?.some((item) => item.package_weight_applied === false);
  if (!result?.items?.length || open || needsPrecisionUserAction(task)) return undefined;
  // The type chosen along with the wish wins over the submitted one.
  const mealType = (payload.auto_record_meal_type as MealType) || payload.meal_type;
  const entryType = task.task_type === 'food' ? 'food_image' : 'food_text';
  const meal = buildSaveFoodRecordRequestFromTask(task, { mealType, date: payload.date, entryType });
  const { id } = withTrueNotes(context, saveFoodRecord(context, withToldShares(meal, task)));
  context.own(analysisTasks).put({ ...task, record_id: id, auto_recorded_at: context.now.toISOString() });
  return id;
}

/** Also for a task that is done: then the meal is recorded at once. */
export function setAutoRecord(
  context: PersonalContext,
  id: string,
  { enabled, mealType }: { enabled: boolean; mealType?: MealType },
) {
  const task = context.own(analysisTasks).need(id);
  // Switching off comes too late here: the record stays, and the status says so.
  if (task.record_id) return { enabled, status: 'recorded', record_id: task.record_id };
  const payload = { ...task.payload, auto_record_meal_type: enabled ? mealType : undefined };
  const changed = context.own(analysisTasks).put({ ...task, payload, auto_record: enabled });
  const record_id = enabled && changed.status === 'done' ? recordByItself(context, changed) : undefined;
  // 'waiting' also covers a finished meal that recordByItself left to the person.
  return { enabled, status: record_id ? 'recorded' : enabled ? 'waiting' : 'off', record_id };
}
