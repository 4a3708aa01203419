/*
 * Pins the wording of shared meals: when a title names the energy, which foods a card and a
 * message list, and how amounts are rounded.
 */
import type { FoodRecordItem } from '@velmora/client';
import { foodRecord } from '../../shared/testing/examples';
import { buildRecordShareMessage, shareDescription, shareTitle } from './recordShareTexts';

const food = (name: string, weight = 100): FoodRecordItem => ({ name, weight, ratio: 100 });
/**
 * Chosen for rounding: 30.25 becomes 30.3, and 20.04 becomes a plain 20 without a decimal.
 */
const totals = { total_calories: 652.4, total_protein: 30.25, total_carbs: 80, total_fat: 20.04 };
const macros = '蛋白质 30.3g · 碳水 80g · 脂肪 20g';

// 652.4 kcal reads 652, while 0 and 0.4 are left out of the title.
test.each([
  [{ ...totals }, '午餐饮食记录 · 652 kcal'],
  [{ total_calories: 0 }, '午餐饮食记录'],
  [{ meal_type: undefined, total_calories: 0.4 }, '餐食饮食记录'],
])('%j is shared as %s', (fields, title) => {
  expect(shareTitle(foodRecord(fields))).toBe(title);
});

test('a card names the first four foods that have a name', () => {
  // The blank name is dropped before four are counted, so 豆浆 still fits and 油条 is the one left
  // out.
  const items = ['牛肉面', ' ', '卤蛋', '青菜', '豆浆', '油条'].map((name) => food(name));
  expect(shareDescription(foodRecord({ ...totals, items }))).toBe(`牛肉面、卤蛋、青菜、豆浆。${macros}`);
  expect(shareDescription(foodRecord({ ...totals, items: [] }))).toBe(macros);
});

test('a message lists six foods with what was eaten of them, and ends with the link', () => {
  // Seven foods, so 五 is cut off. The 0.2g of 卤蛋 round to 0, which leaves it without a weight.
  const items = [food('牛肉面', 400), food('卤蛋', 0.2), ...'一二三四五'.split('').map((name) => food(name))];
  const message = buildRecordShareMessage(
    foodRecord({ ...totals, items, description: ' 少油 ' }),
    'https://x.example/1',
  );
  expect(message.split('\n')).toEqual([
    '午餐 · 652 kcal',
    macros,
    '少油',
    '食物明细:',
    '- 牛肉面 400g',
    '- 卤蛋',
    '- 一 100g',
    '- 二 100g',
    '- 三 100g',
    '- 四 100g',
    'https://x.example/1',
    '来自 Velmora',
  ]);
  expect(buildRecordShareMessage(foodRecord())).not.toContain('食物明细');
});
