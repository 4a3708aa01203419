/*
 * Turns backend answers into what the companion says and where a tap leads, without touching
 * network or state. analysisReminder and mealReminder give a HomePetReminder, or undefined when
 * there is nothing to say. taskDestination takes a fetched task and gives a route name with its
 * params, ready to spread into navigate.
 */
import type { AnalysisTask, AnalyzeTaskStatusCount, PetSummary } from '@velmora/client';
import { normalizeNumber, toMealType } from '@velmora/domain';
import { isRunning } from '@velmora/domain/isRunning';
import { isPackaged, isText, resultPage } from '../../shared/food/analysisPages';
import type { Routes } from '../../shared/navigation/routes';

/** What the companion says beside itself. */
export interface HomePetReminder {
  kind: 'waiting_record' | 'auto_recorded' | 'recognizing' | 'meal';
  text: string;
  /** How many meals wait. */
  count?: number;
  taskId?: string;
  starterQuestion?: string;
}

export function analysisReminder(status: AnalyzeTaskStatusCount = {}): HomePetReminder | undefined {
  // The checks run in order of precedence: waiting, recorded, recognizing. A negative count is
  // raised to 0 and so is no news.
  const waiting = Math.max(0, normalizeNumber(status.waiting_record));
  const waitingId = status.latest_waiting_record_task_id?.trim();
  if (status.has_unseen_waiting_record === true && waiting > 0 && waitingId) {
    const which = waiting === 1 ? '这' : `${waiting} `;
    return {
      kind: 'waiting_record',
      text: `${which}份餐食识别好啦，点我查看`,
      count: waiting,
      taskId: waitingId,
    };
  }
  const recordedId = status.latest_auto_recorded_task_id?.trim();
  if (status.has_unseen_auto_recorded === true && recordedId) {
    return { kind: 'auto_recorded', text: '这份餐食已经帮你记好啦，点我查看', taskId: recordedId };
  }
  const runningId = status.latest_recognizing_task_id?.trim();
  // No unseen flag here: running work is told for as long as the count is above zero.
  if (normalizeNumber(status.recognizing) > 0 && runningId) {
    return { kind: 'recognizing', text: '我还在认真识别，完成后马上告诉你', taskId: runningId };
  }
  return undefined;
}

export function mealReminder(prompt: PetSummary['meal_prompt']): HomePetReminder | undefined {
  return prompt?.text
    ? { kind: 'meal', text: prompt.text, starterQuestion: prompt.starter_question }
    : undefined;
}

/**
 * A union of pairs, one for each route, so that a name can't be returned with another route's
 * params.
 */
type Destination = { [Name in keyof Routes]: [name: Name, params: Routes[Name]] }[keyof Routes];

/** The page that shows how far an analysis has come, or what came of it. */
export function taskDestination(task: AnalysisTask, picked?: string): Destination {
  if (isPackaged(task)) return ['PackagedFoodTaskDetail', { taskId: task.id }];
  const { payload } = task;
  // Gives the first text that isn't blank, trimmed: (' ', 'dinner') gives 'dinner'.
  const filled = (...texts: (string | null | undefined)[]) =>
    texts.map((text) => text?.trim()).find((text) => text);
  const mealType = toMealType(filled(payload?.auto_record_meal_type, payload?.meal_type, payload?.mealType));
  const date = filled(payload?.date, payload?.recorded_on, payload?.recordedOn) ?? picked;

  if (isRunning(task.status)) {
    const taskType = isText(task) ? 'food_text' : 'food';
    return ['AnalyzeLoading', { taskId: task.id, mealType, date, taskType }];
  }
  // Running tasks have left above, so this catches failures and finished tasks without a result to
  // show.
  if (task.status !== 'done' || !task.result) return ['AnalyzeHistory', undefined];
  return resultPage(task, { mealType, date });
}
