/*
 * Carries an analysis task from its submission to its end. Starting one stores it as pending and
 * schedules two steps: one marks it as processing, the other works out the outcome and stores it.
 * Tasks about the same thing share a group key, by which earlier ones are marked as replaced.
 * Failures and results that were planned beforehand go before what the task's kind would say.
 */
import { randomUUID } from 'node:crypto';
import { needsPrecisionUserAction } from '@velmora/domain';
import { isRunning } from '@velmora/domain/isRunning';
import type { PersonalContext } from '../server/context';
import { dueTask } from '../server/dueTasks';
import { refuse } from '../server/refusal';
import { recordByItself } from './autoRecord';
import { plannedFailure, takePlan, type PlannedOutcome } from './plannedOutcome';
import { analysisTasks, type Outcome, type StoredTask, type Submission } from './storedTasks';
import { taskKinds } from './taskKinds';

const begin = dueTask<{ task_id: string }>('begin analysis', ({ task_id }, context) => {
  const task = context.own(analysisTasks).get(task_id);
  // The task may be gone or finished by now, and an ended one must not go back to processing.
  if (task?.status !== 'pending') return;
  context.own(analysisTasks).put({ ...task, status: 'processing', updated_at: context.now.toISOString() });
});

/**
 * The second function ends the task with a failure as its plan, in place of any plan it had.
 */
const finish = dueTask<{ task_id: string }>(
  'finish analysis',
  ({ task_id }, context) => {
    const task = context.own(analysisTasks).get(task_id);
    if (task) finishTask(context, task);
  },
  ({ task_id }, context) => {
    const task = context.own(analysisTasks).get(task_id);
    if (task) finishTask(context, { ...task, planned: { outcome: 'failed' } });
  },
);

export const stages = [begin, finish];

/** Has something analysed, which takes a few seconds. */
export function startTask(context: PersonalContext, submission: Submission, groupKey?: string) {
  const planned = takePlan(context, submission.task_type);
  const task = addTask(context, submission, { groupKey, planned });
  const seconds = planned?.seconds ?? taskKinds[task.task_type]!.seconds(task);
  // Processing starts after half the time, but after a second at most: a task of 4 seconds begins
  // at 1 and finishes at 4, one of 1 second begins at 0.5.
  context.later(begin, Math.min(1, seconds / 2) * 1000, { task_id: task.id });
  context.later(finish, seconds * 1000, { task_id: task.id });
  return task;
}

/** A task that waits for somebody to finish it. */
export function addTask(
  context: PersonalContext,
  submission: Submission,
  { groupKey, planned }: { groupKey?: string; planned?: PlannedOutcome } = {},
) {
  const id = randomUUID();
  const now = context.now.toISOString();
  const tasks = context.own(analysisTasks);
  // Without a group key there is nothing earlier to replace, and the task's own id starts a new
  // group.
  const earlier = groupKey ? tasks.list({ where: { history_group_key: groupKey } }) : [];
  // A result stands until the next look at the meal has one too.
  for (const task of earlier) if (!hasResult(task)) tasks.put({ ...task, replaced: true });
  return tasks.put({
    id,
    ...submission,
    status: 'pending',
    history_group_key: groupKey ?? id,
    created_at: now,
    updated_at: now,
    auto_record: false,
    replaced: false,
    planned,
  });
}

/** Nothing happens to a task that has ended already. */
export function finishTask(context: PersonalContext, task: StoredTask) {
  // The scheduled finish may come after somebody has finished the task already. This check keeps
  // the first outcome and keeps the steps below from running twice.
  if (!isRunning(task.status)) return task;
  const outcome = outcomeOf(context, task);
  const ended = context
    .own(analysisTasks)
    .put({ ...task, ...outcome, updated_at: context.now.toISOString() });
  // A failed look replaces nothing, so an earlier result stays in the history.
  if (ended.status === 'done') replaceOthers(context, ended);
  if (ended.auto_record) recordByItself(context, ended);
  taskKinds[ended.task_type]?.ended?.(ended, context);
  return ended;
}

function replaceOthers(context: PersonalContext, { id, history_group_key }: StoredTask) {
  const tasks = context.own(analysisTasks);
  for (const other of tasks.list({ where: { history_group_key, replaced: false } })) {
    // The finished task is in this list too and must not replace itself.
    if (other.id !== id) tasks.put({ ...other, replaced: true });
  }
}

/**
 * A result that still waits for an answer from the person does not count, so the next look
 * replaces it at once.
 */
const hasResult = (task: StoredTask) =>
  Boolean(task.result?.items?.length) && !needsPrecisionUserAction(task);

function outcomeOf(context: PersonalContext, task: StoredTask): Outcome {
  const { planned = {} } = task;
  const kind = taskKinds[task.task_type];
  const failure = plannedFailure(planned, kind?.refusal);
  if (failure) return { ...failure, trace_id: task.id };
  const outcome = kind!.outcome(task, context);
  // The kind's outcome is worked out even when a result is planned. The planned fields are laid
  // over it one by one, and those the plan leaves out keep the kind's values.
  return planned.result ? { status: 'done', result: { ...outcome.result, ...planned.result } } : outcome;
}

/** Analyses the same content once more, under a new task. */
export function retryTask(context: PersonalContext, id: string) {
  const task = context.own(analysisTasks).need(id);
  if (isRunning(task.status)) throw refuse(400, '正在识别中，请稍候');
  if (task.status === 'done') throw refuse(400, '这条记录已经识别完成，无需重新识别');
  const { task_type, payload, text_input, image_url, image_paths } = task;
  if (!taskKinds[task_type]) throw refuse(400, '这条记录无法直接重试，请重新提交');
  // The wish to record the meal by itself is not carried over to the new try.
  const { auto_record_meal_type, ...submitted } = payload;
  const submission = { task_type, payload: submitted, text_input, image_url, image_paths };
  // With the same group key, `addTask` marks the failed try as replaced.
  return startTask(context, submission, task.history_group_key);
}
