import type { AnalyzeHistoryTask, AnalyzeTaskQuery, AnalyzeTaskStatusCount } from '@velmora/client';
import { recordsByTask } from '../records/foodRecords';
import type { PersonalContext } from '../server/context';
import { limit, number, optional, text, type Unchecked } from '../server/readers';
import { collection } from '../server/store';
import { analysisTasks, isRunning, type StoredTask } from './storedTasks';

/** When each person last looked at their history, under their id. */
const lastSeen = collection<{ seen_at: string }>('analysis_history_seen');

/** A task as the app gets it: whether the meal is in the diary follows from the diary itself. */
function withRecord(task: StoredTask, records: Map<string, string>): AnalyzeHistoryTask {
  const { planned, auto_record, auto_recorded_at, ...shown } = task;
  const record_id = records.get(task.id);
  if (record_id) return { ...shown, is_recorded: true, record_id };
  // Without foods there is nothing to wait for.
  return task.result?.items?.length ? { ...shown, is_recorded: false } : shown;
}

export function oneTask(context: PersonalContext, id: string) {
  return withRecord(context.own(analysisTasks).need(id), recordsByTask(context));
}

/** The last analysis of each meal, newest first. */
function history(context: PersonalContext) {
  const tasks = context.own(analysisTasks).list();
  const last = new Map(tasks.map((task) => [task.history_group_key, task]));
  return [...last.values()].sort((a, b) => b.created_at.localeCompare(a.created_at));
}

/** Exercise and reports have pages of their own. */
const isOfFood = ({ task_type }: StoredTask) => /^(food|packaged|precision_)/.test(task_type);

export function countOfTasks(context: PersonalContext) {
  return history(context).filter(isOfFood).length;
}

export function pageOfTasks(context: PersonalContext, query: Unchecked<AnalyzeTaskQuery>) {
  const type = optional(query.task_type, (value) => text(value));
  const status = optional(query.status, (value) => text(value));
  const search = optional(query.search, (value) => text(value).toLowerCase());
  const size = limit(query.limit, 200);
  const offset = optional(query.offset, (value) => number(value, { least: 0 })) ?? 0;
  const found = history(context).filter(
    (task) =>
      (!type || task.task_type === type) &&
      (!status || task.status === status) &&
      (!search || searchedTexts(task).some((words) => words?.toLowerCase().includes(search))),
  );
  const records = recordsByTask(context);
  const tasks = found.slice(offset, offset + size).map((task) => withRecord(task, records));
  const next_offset = offset + tasks.length;
  return { tasks, next_offset, has_more: next_offset < found.length };
}

function searchedTexts({ text_input, result }: StoredTask) {
  const foods = (result?.items ?? []).map((item) => item.name);
  return [text_input, result?.packaged_product?.product_name, ...foods];
}

/** Deletes a line of the history with the earlier tries behind it. What is in the diary stays. */
export function deleteTask(context: PersonalContext, id: string) {
  const { history_group_key } = context.own(analysisTasks).need(id);
  context.own(analysisTasks).removeAll({ where: { history_group_key } });
}

export function markSeen(context: PersonalContext) {
  context.own(lastSeen).put({ id: context.user.id, seen_at: context.now.toISOString() });
}

export function statusCount(context: PersonalContext): AnalyzeTaskStatusCount {
  const seen = context.own(lastSeen).get(context.user.id)?.seen_at ?? '';
  const records = recordsByTask(context);
  const tasks = history(context).filter(isOfFood);
  const running = tasks.filter(isRunning);
  const waiting = tasks.filter((task) => withRecord(task, records).is_recorded === false);
  const recorded = tasks
    .filter((task) => task.auto_recorded_at && records.has(task.id))
    .sort((a, b) => b.auto_recorded_at!.localeCompare(a.auto_recorded_at!));
  return {
    recognizing: running.length,
    latest_recognizing_task_id: running[0]?.id,
    waiting_record: waiting.length,
    latest_waiting_record_task_id: waiting[0]?.id,
    has_unseen_waiting_record: waiting.some((task) => task.updated_at > seen),
    latest_auto_recorded_task_id: recorded[0]?.id,
    has_unseen_auto_recorded: recorded.some((task) => task.auto_recorded_at! > seen),
  };
}
