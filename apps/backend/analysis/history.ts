import type { AnalyzeHistoryTask, AnalyzeTaskQuery, AnalyzeTaskStatusCount } from '@velmora/client';
import { localTime } from '../server/clock';
import type { PersonalContext } from '../server/context';
import { firstOf } from '../server/page';
import { limit, number, optional, text, type Unchecked } from '../server/readers';
import { collection } from '../server/store';
import { analysisTasks, FOOD_SHELVES, type Shelf, type StoredTask } from './storedTasks';
import type { MealPayload } from './submission';

/** When each person last looked at their history, under their id. */
const lastSeen = collection<{ seen_at: string }>('analysis_history_seen');

/** A task as the app gets it. */
function shown(stored: StoredTask): AnalyzeHistoryTask {
  const { planned, auto_record, auto_recorded_at, replaced, shelf, record_id, opened, ...fields } = stored;
  const { known_foods, nothing_open, ...payload } = fields.payload as Partial<MealPayload>;
  // Until it has a result of its own, another look at a meal is a line beside the earlier one.
  const history_group_key = fields.status === 'done' ? fields.history_group_key : fields.id;
  const task = { ...fields, payload, history_group_key };
  if (record_id) return { ...task, is_recorded: true, record_id };
  // Without foods there is nothing to wait for.
  return task.result?.items?.length ? { ...task, is_recorded: false } : task;
}

export function oneTask(context: PersonalContext, id: string) {
  const task = context.own(analysisTasks).need(id);
  if (task.status === 'done' && !task.opened) context.own(analysisTasks).put({ ...task, opened: true });
  return shown(task);
}

export function countOfTasks(context: PersonalContext) {
  const counts = FOOD_SHELVES.map((shelf) => context.own(analysisTasks).count({ where: { shelf } }));
  return counts.reduce((sum, count) => sum + count);
}

/** The last analysis of each meal, newest first. */
export function pageOfTasks(context: PersonalContext, query: Unchecked<AnalyzeTaskQuery>) {
  const type = optional(query.task_type, (value) => text(value));
  const status = optional(query.status, (value) => text(value));
  const search = optional(query.search, (value) => text(value).toLowerCase());
  const size = limit(query.limit, 200);
  const offset = optional(query.offset, (value) => number(value, { least: 0 })) ?? 0;
  const suits = (task: StoredTask) =>
    (!type || task.task_type === type) &&
    (!status || task.status === status) &&
    (!search || searchedTexts(task).some((words) => words?.toLowerCase().includes(search)));

  const tasks = context.own(analysisTasks);
  const current = { where: { replaced: false } };
  // One more than is shown tells whether the history goes on.
  const found =
    type || status || search
      ? firstOf(tasks.eachNewest(current), suits, offset + size + 1).slice(offset)
      : tasks.newest({ ...current, offset, limit: size + 1 });
  const page = found.slice(0, size).map(shown);
  return { tasks: page, next_offset: offset + page.length, has_more: found.length > size };
}

function searchedTexts({ text_input, result }: StoredTask) {
  const foods = (result?.items ?? []).map((item) => item.name);
  return [text_input, result?.packaged_product?.product_name, ...foods];
}

/** Deletes a line of the history, and with the last one of a meal the earlier tries behind it. What is in the diary stays. */
export function deleteTask(context: PersonalContext, id: string) {
  const tasks = context.own(analysisTasks);
  const { history_group_key } = tasks.take(id);
  if (!tasks.count({ where: { history_group_key, replaced: false } })) {
    tasks.removeAll({ where: { history_group_key } });
  }
}

export function markSeen(context: PersonalContext) {
  context.own(lastSeen).put({ id: context.user.id, seen_at: context.now.toISOString() });
}

export function statusCount(context: PersonalContext): AnalyzeTaskStatusCount {
  const seen = context.own(lastSeen).get(context.user.id)?.seen_at ?? '';
  const tasks = context.own(analysisTasks);
  const on = (shelf: Shelf) => ({
    count: tasks.count({ where: { shelf } }),
    newest: tasks.newest({ where: { shelf }, limit: 20 }),
  });
  const running = on('running');
  const waiting = on('to_record');
  // Yesterday's meal is no news.
  const recorded = on('recorded_by_itself')
    .newest.filter((task) => localTime(new Date(task.auto_recorded_at!)).startsWith(context.today()))
    .sort((a, b) => b.auto_recorded_at!.localeCompare(a.auto_recorded_at!));
  return {
    recognizing: running.count,
    latest_recognizing_task_id: running.newest[0]?.id,
    waiting_record: waiting.count,
    latest_waiting_record_task_id: waiting.newest[0]?.id,
    has_unseen_waiting_record: waiting.newest.some((task) => !task.opened && task.updated_at > seen),
    latest_auto_recorded_task_id: recorded[0]?.id,
    has_unseen_auto_recorded: recorded.some((task) => !task.opened && task.auto_recorded_at! > seen),
  };
}
