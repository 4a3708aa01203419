/*
 * Carries the analysis of a meal from submission to outcome. Starting a task stores it as pending
 * and schedules two stages: the first marks it as processing, the second works out the outcome and
 * writes it. Both carry only the task's id and read the task afresh, so one that was deleted or
 * has ended in the meantime is left alone. A retry starts a new task in the same history group.
 */
import type { AnalysisTask } from '@velmora/client';
import type { PersonalContext } from '../server/context';
import { dueTask } from '../server/dueTasks';
import { refuse } from '../server/refusal';
import { collection, type Stored } from '../server/store';
import { recordByItself } from './autoRecord';
import { mealResult } from './mealResult';
import {
  plannedFailure,
  plannedFoods,
  plannedQuestion,
  takePlan,
  type PlannedOutcome,
} from './plannedOutcome';
import { recognise } from './recognition';
import type { Submission } from './submission';

type Outcome = Pick<AnalysisTask, 'status' | 'result' | 'error_message' | 'trace_id'>;

interface TaskFields extends Submission, Outcome {
  /** Repeated analyses of one meal share it: the history shows the last of them. */
  history_group_key: string;
  created_at: string;
  updated_at: string;
  /** The person wants the meal in the diary without looking at it first. */
  auto_record: boolean;
  auto_recorded_at?: string;
  /**
   * Taken at the start and kept with the task, so the outcome doesn't depend on plans made while
   * it runs.
   */
  planned?: PlannedOutcome;
}

export type StoredTask = Stored<TaskFields>;

export const analysisTasks = collection<TaskFields>('analysis_tasks');

export const GONE = '这条识别记录不存在或已被删除';

const begin = dueTask<{ task_id: string }>('begin analysis', ({ task_id }, context) => {
  const task = context.own(analysisTasks).get(task_id);
  // A task can be finished before this stage comes due; it must not go back to processing.
  if (task?.status !== 'pending') return;
  context.own(analysisTasks).put({ ...task, status: 'processing', updated_at: context.now.toISOString() });
});

const finish = dueTask<{ task_id: string }>('finish analysis', ({ task_id }, context) => {
  const task = context.own(analysisTasks).get(task_id);
  if (task) finishTask(task, context);
});

export const stages = [begin, finish];

export function startTask(submission: Submission, context: PersonalContext, groupKey?: string) {
  const now = context.now.toISOString();
  const planned = takePlan(context);
  const task = context.own(analysisTasks).put({
    ...submission,
    status: 'pending',
    history_group_key: groupKey ?? '',
    created_at: now,
    updated_at: now,
    auto_record: false,
    planned,
  });
  const duration = (planned?.seconds ?? usualSeconds(submission)) * 1000;
  // Halfway through, but after a second at most: a task of 6 seconds begins after 1, one of 1
  // second after half a second.
  context.later(begin, Math.min(1000, duration / 2), { task_id: task.id });
  context.later(finish, duration, { task_id: task.id });
  // A task without a group opens one under its own id, which is known only after the first put.
  return groupKey ? task : context.own(analysisTasks).put({ ...task, history_group_key: task.id });
}

/**
 * In seconds: 3 for a text with ai_direct and no web search, up to 12 + 2 + 2 = 16 for a picture
 * in a strict mode with web search and another engine.
 */
function usualSeconds({ task_type, payload }: Submission) {
  const { execution_mode: mode, analysis_engine: engine } = payload;
  const looking =
    task_type === 'food_text' ? 3 : mode.startsWith('fast') ? 4 : mode.startsWith('strict') ? 12 : 6;
  return looking + (mode.endsWith('web_search') ? 2 : 0) + (engine === 'ai_direct' ? 0 : 2);
}

export function isRunning({ status }: Pick<AnalysisTask, 'status'>) {
  return status === 'pending' || status === 'processing';
}

/** Nothing happens to a task that has ended already. */
export function finishTask(task: StoredTask, context: PersonalContext) {
  if (!isRunning(task)) return;
  const done = { ...task, ...outcomeOf(task, context), updated_at: context.now.toISOString() };
  context.own(analysisTasks).put(done);
  if (done.auto_record) recordByItself(done, context);
}

/**
 * A planned failure goes first, then planned foods, and only without either does recognition run.
 * Recognition answers with foods or, as a string, with the reason why the content is turned down.
 */
function outcomeOf(task: StoredTask, context: PersonalContext): Outcome {
  const { planned = {} } = task;
  const failure = plannedFailure(planned);
  if (failure) return { ...failure, trace_id: task.id };
  const recognised = plannedFoods(planned) ?? recognise(task, context);
  if (typeof recognised === 'string') {
    return { status: 'violated', error_message: recognised, trace_id: task.id };
  }
  return {
    status: 'done',
    result: { ...mealResult(recognised, task), ...plannedQuestion(planned, task.id) },
  };
}

/** Analyses the same content once more, under a new task. */
export function retryTask(id: string, context: PersonalContext) {
  const { status, history_group_key, ...task } = context.own(analysisTasks).need(id, GONE);
  if (isRunning({ status })) throw refuse(400, '正在识别中，请稍候');
  if (status === 'done') throw refuse(400, '这条记录已经识别完成，无需重新识别');
  const { task_type, payload, text_input, image_url, image_paths } = task;
  // The new task starts with auto_record off, so the meal type chosen for it goes too. Naming the
  // submitted fields also keeps the old error, result and plan out of the new task.
  const { auto_record_meal_type, ...submitted } = payload;
  const submission = { task_type, payload: submitted, text_input, image_url, image_paths };
  return startTask(submission, context, history_group_key);
}
