/*
 * Reads a task as the server sends it and answers what the waiting screen asks: which kind it is,
 * how its state is worded, whether it failed and where it leads. The functions are pure and accept
 * more than one spelling of several fields and states. The failure rule also decides when a task
 * has ended, so a change there changes how long it is polled.
 */
import type { AnalysisTask, MealType } from '@velmora/client';
import { userFacingMessage } from '../../shared/errorTexts';
import { resultPage } from '../../shared/food/analysisPages';
import type { Routes } from '../../shared/navigation/routes';

type WaitingParams = Routes['AnalyzeLoading'];
export type TaskKind = NonNullable<WaitingParams['taskType']>;

/** The screen may be opened with no more than an id; then the task itself tells later what it is. */
export function taskKind({ taskType }: WaitingParams, task?: AnalysisTask | null): TaskKind {
  // 'food' isn't taken at its word here: opened as 'food', a task whose own type is 'food_text'
  // still becomes 'food_text'. Before the task has loaded, the answer is 'food'.
  if (taskType === 'food_text' || taskType === 'exercise') return taskType;
  if (task?.task_type === 'food_text' || task?.task_type === 'exercise') return task.task_type;
  return task?.payload?.source_type === 'text' ? 'food_text' : 'food';
}

export function taskMode({ executionMode }: WaitingParams, task?: AnalysisTask | null) {
  // With `||` an empty mode counts as missing too, and the next source is asked.
  return executionMode || task?.payload?.execution_mode || task?.payload?.executionMode || 'standard';
}

/** What was written about the meal. */
export const taskWords = (task?: AnalysisTask | null) =>
  String(task?.text_input || task?.payload?.text_input || task?.payload?.text || '').trim();

/**
 * 'failed' has no entry because statusLabel words it like any unknown state. The words for waiting
 * in the queue are matched in currentStage, so change them together.
 */
const labels: Partial<Record<string, string>> = {
  pending: '排队',
  queued: '排队',
  processing: '处理',
  running: '处理',
  done: '完成',
  timed_out: '超时',
  cancelled: '已取消',
  canceled: '已取消',
  violated: '审核拦截',
};
/**
 * Shown until the first answer about the task; currentStage puts it at the first stage.
 */
export const SUBMITTED = '已提交';
export const UNSTEADY = '网络波动';

export const statusLabel = (status: string) => labels[status] ?? '失败';

export interface AnalyzeFailure {
  title: string;
  message: string;
  tone: 'violated' | 'failed';
  traceId?: string;
}

export const noTaskNamed: AnalyzeFailure = {
  title: '缺少识别进度',
  message: '这次任务没有带上进度信息，请回到记录入口重新提交。',
  tone: 'failed',
};

const FAILED = '分析没有成功';
const failedTitles: Partial<Record<string, string>> = {
  failed: FAILED,
  timed_out: '分析用时过长',
  cancelled: FAILED,
  canceled: FAILED,
};

/** Undefined for a task that goes on or is done, and for states that nobody knows yet. */
export function taskFailure(task: AnalysisTask): AnalyzeFailure | undefined {
  const traceId = task.trace_id || task.traceId || undefined;
  if (task.status === 'violated') {
    return {
      title: '内容审核未通过',
      message: userFacingMessage(task.error_message, '请换一张与食物或运动相关的图片，或调整文字后再提交。'),
      tone: 'violated',
      traceId,
    };
  }
  // 'done', the running states and unknown ones have no title, and this gap is what keeps them
  // from counting as failures.
  const title = failedTitles[task.status];
  if (!title) return undefined;
  const message = userFacingMessage(task.error_message, '可以稍后在识别记录查看，或重新提交一次。');
  return { title, message, tone: 'failed', traceId };
}

/**
 * An unknown state such as 'paused' gives false, so the polling goes on although its label reads
 * 失败.
 */
export const hasEnded = (task: AnalysisTask) => task.status === 'done' || taskFailure(task) !== undefined;

/** Where a finished task is looked at. */
export const pageAfter = (
  kind: TaskKind,
  task: AnalysisTask,
  meal: { mealType: MealType; date: string; imageUri: string },
) =>
  kind === 'exercise'
    ? (['BodyMetricRecord', { type: 'exercise' }] as const)
    : resultPage(task, meal, kind === 'food_text');
