/*
 * Checks the rules that turn a task into its kind, its label, its failure text and the page it
 * opens. Each table row changes just the fields it is about on top of a finished food task.
 */
import type { AnalysisTask } from '@velmora/client';
import { hasEnded, pageAfter, statusLabel, taskFailure, taskKind } from './taskModel';

const task = (fields: Partial<AnalysisTask> = {}): AnalysisTask => ({
  id: 't1',
  task_type: 'food',
  status: 'done',
  ...fields,
});
/**
 * Its image URI is expected only for the Result page; toEqual would fail if another page got it
 * too.
 */
const meal = { mealType: 'lunch', date: '2026-05-14', imageUri: 'blob:1' } as const;

// The second row shows that opening with 'food' doesn't settle the kind, the last one that
// 'exercise' does, even though the task itself says 'food'.
test.each([
  [{}, { task_type: 'exercise' }, 'exercise'],
  [{ taskType: 'food' }, { task_type: 'food_text' }, 'food_text'],
  [{}, { payload: { source_type: 'text' } }, 'food_text'],
  [{ taskType: 'exercise' }, {}, 'exercise'],
] as const)('opened with %j, the task %j is %s', (params, fields, kind) => {
  expect(taskKind(params, task(fields))).toBe(kind);
});

test.each([
  ['exercise', {}, 'BodyMetricRecord', { type: 'exercise' }],
  ['food_text', {}, 'TextResult', { task: expect.anything(), mealType: 'lunch', date: '2026-05-14' }],
  [
    'food',
    { result: { precision_status: 'needs_retake' } },
    'PrecisionConfirm',
    { taskId: 't1', mealType: 'lunch', date: '2026-05-14' },
  ],
  ['food', { result: {} }, 'Result', { task: expect.anything(), ...meal }],
] as const)('a finished %s task %j opens %s', (kind, fields, route, params) => {
  expect(pageAfter(kind, task(fields), meal)).toEqual([route, params]);
});

test.each([
  ['queued', '排队', false],
  ['running', '处理', false],
  ['done', '完成', true],
  ['canceled', '已取消', true],
  ['timed_out', '超时', true],
  // Nobody knows it, so it may still go on.
  ['paused', '失败', false],
])('%s reads %s; ended: %s', (status, label, ended) => {
  expect(statusLabel(status)).toBe(label);
  expect(hasEnded(task({ status: status as AnalysisTask['status'] }))).toBe(ended);
});

// A plain string has only to occur in the message, while the patterns look for a part of the
// fallback text. The technical error with the 504 must give way to that text. Both spellings of
// the trace id are covered.
test.each([
  [{ status: 'failed', error_message: '图片太暗了', trace_id: 'x1' }, '分析没有成功', '图片太暗了', 'x1'],
  [
    { status: 'timed_out', error_message: 'context deadline: status code 504' },
    '分析用时过长',
    /稍后/,
    undefined,
  ],
  [{ status: 'violated', traceId: 'x2' }, '内容审核未通过', /请换一张/, 'x2'],
] as const)('%j is told as %s', (fields, title, message, traceId) => {
  expect(taskFailure(task(fields))).toMatchObject({
    title,
    message: expect.stringMatching(message),
    traceId,
  });
});
