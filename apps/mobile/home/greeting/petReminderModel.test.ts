/*
 * Runs tables of status counts and tasks through the two pure functions, with no mocks or
 * rendering. The waiting, recorded and running fragments are spread together to see which news
 * wins, while the task factory gives a finished food dinner that a row alters where it matters.
 * toMatchObject compares just the fields named.
 */
import type { AnalysisTask } from '@velmora/client';
import { analysisReminder, taskDestination } from './petReminderModel';

const waiting = { has_unseen_waiting_record: true, waiting_record: 3, latest_waiting_record_task_id: 'w' };
const recorded = { has_unseen_auto_recorded: true, latest_auto_recorded_task_id: 'a' };
const running = { recognizing: 2, latest_recognizing_task_id: 'r' };

// A blank id counts as none: with ' ' as the waiting id, the recorded meal is told instead.
test.each([
  [{ ...waiting, ...recorded, ...running }, '3 份餐食识别好啦，点我查看', 'w'],
  [{ ...waiting, waiting_record: 1 }, '这份餐食识别好啦，点我查看', 'w'],
  [{ ...waiting, latest_waiting_record_task_id: ' ', ...recorded }, '这份餐食已经帮你记好啦，点我查看', 'a'],
  [{ ...running, has_unseen_waiting_record: true }, '我还在认真识别，完成后马上告诉你', 'r'],
])('%o is told as %s', (status, text, taskId) => {
  expect(analysisReminder(status)).toMatchObject({ text, taskId });
});

test.each([[undefined], [{ recognizing: 2, latest_recognizing_task_id: '' }], [{ waiting_record: 2 }]])(
  '%o is no news',
  (status) => expect(analysisReminder(status)).toBeUndefined(),
);

const task = (fields: Partial<AnalysisTask>): AnalysisTask => ({
  id: 't1',
  task_type: 'food',
  status: 'done',
  result: {},
  payload: { meal_type: 'dinner', date: '2026-05-20' },
  ...fields,
});

// The snack row's payload has no date, so the picked '2026-05-21' fills in, and its meal type
// comes out as afternoon_snack.
test.each([
  [{ status: 'running' as const }, 'AnalyzeLoading', { taskId: 't1', taskType: 'food' }],
  [
    { status: 'running' as const, task_type: 'packaged_nutrition_label' },
    'PackagedFoodTaskDetail',
    { taskId: 't1' },
  ],
  [{}, 'Result', { mealType: 'dinner', date: '2026-05-20' }],
  [{ task_type: 'food_text' }, 'TextResult', {}],
  [
    { payload: { source_type: 'text', meal_type: 'snack' as const } },
    'TextResult',
    { mealType: 'afternoon_snack', date: '2026-05-21' },
  ],
  [{ result: { precisionStatus: 'needs_user_input' } }, 'PrecisionConfirm', { taskId: 't1' }],
  [{ status: 'failed' as const, result: undefined }, 'AnalyzeHistory', undefined],
])('a task with %o opens %s', (fields, route, params) => {
  const [name, given] = taskDestination(task(fields), '2026-05-21');
  expect(name).toBe(route);
  if (params) expect(given).toMatchObject(params);
});
