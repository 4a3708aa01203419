/*
 * Checks how a person's edits to a food list become a Chinese sentence and a request for a new
 * analysis. One task with three foods is the original; each case passes a changed copy of its
 * items, so a difference between the two is what gets reported. Items point back to their original
 * by sourceIndex, which is why removing, replacing or adding one is told apart.
 */
import type { AnalysisResultItem, AnalysisTask } from '@velmora/client';
import { itemsOfTask, weighing, type ResultItem } from '../resultModel';
import { correctionRequest, describeCorrectionEdits } from './correctionModel';

const food = (name: string, estimatedWeightGrams: number, more: Partial<AnalysisResultItem> = {}) => ({
  name,
  estimatedWeightGrams,
  nutrients: { calories: estimatedWeightGrams * 2 },
  ...more,
});

const task: AnalysisTask = {
  id: 't2',
  task_type: 'food',
  status: 'done',
  image_url: 'a.jpg',
  image_paths: ['a.jpg', 'b.jpg'],
  payload: { correction_root_task_id: 't1', execution_mode: 'strict_separate' },
  result: { items: [food('米饭', 123.45), food('鸡肉', 100, { itemId: 'x' }), food('豆腐', 80)] },
};
const found = itemsOfTask(task);
const [rice, chicken, tofu] = found as [ResultItem, ResultItem, ResultItem];
/**
 * Without a sourceIndex the egg counts as new, although it is copied from the tofu.
 */
const egg: ResultItem = { ...tofu, id: 'new', sourceIndex: undefined, name: '鸡蛋', weight: 50 };

// Edits come in list order and deletions last, so the missing chicken ends the final sentence. The
// 123.45 g of rice in the first case shows that an untouched odd weight isn't taken for a
// correction.
test.each<[string, ResultItem[], string]>([
  ['nothing', found, ''],
  ['another way to write a name', [rice, { ...chicken, name: '（鸡 肉）' }, tofu], ''],
  [
    'a name and a weight',
    [rice, { ...weighing(chicken, 120), name: '牛肉' }, tofu],
    '将“鸡肉”改为“牛肉”，重量改为 120g',
  ],
  [
    'all at once',
    [weighing(rice, 90), { ...tofu, name: '豆干' }, egg],
    '将“米饭”重量改为 90g；将“豆腐”改为“豆干”；新增了“鸡蛋”（50g）；删除了“鸡肉”',
  ],
])('somebody who changed %s is quoted', (_, items, words) => {
  const sentence = words && `用户在列表中做了以下修改：${words}`;
  expect(describeCorrectionEdits({ task, items })).toBe(sentence);
});

test('the next look is told the foods as they stand, what was written, and where it all began', () => {
  // Eating half the rice changes its ratio, not its weight, so neither edit flag is set. Rice has
  // no itemId and gets its position plus one: 0 + 1 = 1.
  const items = [{ ...rice, ratio: 50 }, { ...chicken, name: '牛肉' }, egg];
  const meal = { task, items, date: '2026-05-14', mealType: 'lunch', references: [] } as const;
  const request = correctionRequest({ ...meal, items: [...items], references: [] }, ' 不是鸡肉 ');
  expect(request).toMatchObject({
    image_urls: ['a.jpg', 'b.jpg'],
    additionalContext: expect.stringMatching(/^不是鸡肉\n用户在列表中/),
    analysis_engine: 'db_candidates_ai',
    correction_source_task_id: 't2',
    correction_root_task_id: 't1',
    correctionItems: [
      { name: '米饭', sourceItemId: 1, nameEdited: false, weightEdited: false },
      { name: '牛肉', sourceItemId: 'x', sourceName: '鸡肉', nameEdited: true, weightEdited: false },
      { name: '鸡蛋', nameEdited: true, weightEdited: true, nutritionEdited: true },
    ],
    previousResult: { items: [{ ratio: 50 }, { name: '牛肉' }, { type: 'custom' }] },
  });
  expect(request.reference_objects).toBeUndefined();
  const untouched = correctionRequest({ ...meal, items: found, references: [] }, '');
  expect(untouched.additionalContext).toBe('用户发起了二次纠错，请结合当前食物列表重新分析。');
});
