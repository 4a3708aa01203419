/*
 * Runs the history model's pure functions over small hand-built tasks, with no rendering and no
 * network. The tables pair a few fields with the Chinese text, number or flag expected, so a row
 * reads as one rule about how a task is listed, titled, dated or marked. The tasks come from one
 * helper that supplies a finished food analysis, and a row names just what differs from that.
 */
import type { AnalyzeHistoryTask as Task } from '@velmora/client';
import {
  aboutLine,
  badgeOf,
  caloriesOf,
  historyLines,
  isListed,
  isPrecise,
  isUnrecorded,
  signOf,
  timeText,
  titleOf,
} from './historyModel';

/**
 * The fields are spread last, so a row can replace a default, even with undefined: `{ task_type:
 * undefined }` really removes the type 'food'.
 */
const task = (fields: object): Task => ({ id: 't1', task_type: 'food', status: 'done', ...fields });

test.each([
  ['food', true],
  ['food_text', true],
  ['precision_plan', true],
  ['packaged_product_extract', true],
  ['nutrition_label', true],
  ['exercise', false],
  ['health_report', false],
  ['public_food_library_text', false],
  ['', false],
  [undefined, false],
])('a task of type %j is listed: %s', (task_type, listed) => {
  expect(isListed(task({ task_type }))).toBe(listed);
  // The expiry flag outranks the type: even the types that are otherwise listed drop out.
  expect(isListed(task({ task_type, payload: { expiry_recognition: true } }))).toBe(false);
});

test('lines are sorted newest first, one for each meal', () => {
  const at = (id: string, created_at: string, history_group_key?: string) =>
    task({ id, created_at, history_group_key });
  // 'a' and 'c' share the group 'm', and 'a' comes first in the input, so it stands for both. 'b'
  // is newer and moves to the front.
  const tasks = [
    at('a', '2026-05-01T08:00Z', 'm'),
    at('b', '2026-05-03T08:00Z'),
    at('c', '2026-04-01T08:00Z', 'm'),
  ];
  // 'b' is passed twice without a group key; its id then serves as the key and the second copy
  // vanishes.
  expect(historyLines([...tasks, tasks[1]!]).map(({ id }) => id)).toEqual(['b', 'a']);
});

// The percent-encoded row decodes to 午餐, while '100% 蛋白' is no valid encoding and must survive as
// written. The row of 30 characters shows the cut at 24.
test.each([
  [{ status: 'violated', text_input: '什么' }, '内容未通过审核'],
  [{ task_type: 'food_text', text_input: '%E5%8D%88%E9%A4%90' }, '午餐'],
  [{ payload: { source_type: 'text' }, text_input: ' 100% 蛋白\n一勺 ' }, '100% 蛋白 一勺'],
  [{ task_type: 'food_text' }, '文字记录'],
  [{ task_type: 'packaged_food', result: { packaged_product: { product_name: '酸奶 ' } } }, '酸奶'],
  [{ task_type: 'nutrition_label' }, '包装食品识别'],
  [{ result: { items: [{ name: '米饭' }], description: '一碗' } }, '米饭'],
  [{ result: { items: [], description: '字'.repeat(30) } }, '字'.repeat(24)],
  [{}, '饮食分析结果'],
  [{ status: 'running' }, '图片记录'],
])('%j is titled %s', (fields, title) => {
  expect(titleOf(task(fields))).toBe(title);
});

// A total of 0 counts as not given, so the items are added up instead: 120 + 80 + 0 for the item
// without nutrients = 200.
test.each([
  [{ total_calories: 512.4 }, 512.4],
  [
    { total_calories: 0, items: [{ nutrients: { calories: 120 } }, { nutrients: { calories: 80 } }, {}] },
    200,
  ],
  [undefined, 0],
])('the result %j has %d kcal', (result, calories) => {
  expect(caloriesOf(task({ result }))).toBe(calories);
});

// Badge and unrecorded flag are decided separately: 'queued' and 'pending' look alike, but just
// 'pending' goes with the unrecorded ones. A missing `is_recorded` is not the same as false.
test.each([
  [{ status: 'queued' }, '正在识别', false],
  [{ status: 'pending' }, '正在识别', true],
  [{ is_recorded: true }, '已经记录', false],
  [{ is_recorded: false }, '等待记录', true],
  [{}, '已完成', false],
  [{ status: 'timed_out' }, '点我重试', true],
  [{ status: 'violated' }, '未通过', false],
  [{ status: 'cancelled' }, '已取消', false],
  [{ status: 'archived' }, 'archived', false],
])('%j is marked %s, goes with the unrecorded ones: %s', (fields, label, unrecorded) => {
  expect(badgeOf(task(fields)).label).toBe(label);
  expect(isUnrecorded(task(fields))).toBe(unrecorded);
});

// 'Now' is fixed at 15:00 on May 21st, and the times carry no offset, so they are read as local
// time and the rows hold in any time zone. Noon already belongs to 下午.
test.each([
  ['2026-05-21T00:05:00', '今天 上午00:05'],
  ['2026-05-20T13:00:00', '昨天 下午13:00'],
  ['2026-05-03T12:00:00', '05/03 下午12:00'],
  ['不详', ''],
])('an analysis of %s was made %j', (created_at, text) => {
  expect(timeText(task({ created_at }), new Date('2026-05-21T15:00:00'))).toBe(text);
});

test.each([
  [{ task_type: 'food_text', text_input: '半 碗草莓' }, '半碗', '文字记录'],
  [{ task_type: 'food_text', text_input: ' ' }, '文', '文字记录'],
  [{ task_type: 'packaged_food' }, '包', '包装食品'],
  [{ result: { items: [{}, {}] } }, '图', '图片记录 · 识别出 2 项食物'],
  [{ status: 'failed' }, '图', '识别没有成功，可用原内容重新识别'],
])('%j stands as %s with the line %s', (fields, sign, about) => {
  expect([signOf(task(fields)), aboutLine(task(fields))]).toEqual([sign, about]);
});

// The task's own mode wins over the one in its payload, so 'standard' outside hides 'strict'
// inside.
test.each([
  [{ execution_mode: 'strict' }, true],
  [{ payload: { executionMode: 'gemini35_flash' } }, true],
  [{ execution_mode: 'standard', payload: { execution_mode: 'strict' } }, false],
])('%j counts as precise: %s', (fields, precise) => {
  expect(isPrecise(task(fields))).toBe(precise);
});
