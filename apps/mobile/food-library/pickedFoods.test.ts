/*
 * Tests how the amount of a picked food moves between the typed text and the weight in grams.
 * Typing changes the text alone; committing, picking again, stepping and recording each turn it
 * into a weight. Rice stands for what is measured in grams, the bento for what is counted in
 * portions.
 */
import type { ManualFoodItem } from '@velmora/client';
import {
  addManualFood,
  amountChips,
  changeAmountText,
  commitAmountText,
  manualFoodTotals,
  recordedFoods,
  setAmount,
} from './pickedFoods';

/**
 * Without a source its key begins with 'manual', hence KEY; nothing in its title makes it an egg,
 * drink or soup, so it is measured in grams.
 */
const rice: ManualFoodItem = { id: 1, title: '米饭', default_weight_grams: 150, total_calories: 174 };
const bento: ManualFoodItem = { id: 2, title: '便当', source: 'public_library', default_weight_grams: 240 };
const KEY = 'manual:1';

const pick = (...foods: ManualFoodItem[]) => foods.reduce(addManualFood, []);
const typed = (text: string, food = rice) => changeAmountText(pick(food), pick(food)[0]!.key, text);

// Text without a positive amount gives way to the 150 g before. 0.001 is positive but rounds to 0,
// so the least weight of 0.01 steps in. For the bento 1.5 means portions: 1.5 × 240 = 360 g.
test.each([
  ['200', rice, 200, '200'],
  ['12a', rice, 12, '12'],
  ['1.2.3', rice, 1.23, '1.23'],
  ['', rice, 150, '150'],
  ['.', rice, 150, '150'],
  ['0', rice, 150, '150'],
  ['0.001', rice, 0.01, '0.01'],
  ['1.5', bento, 360, '1.5'],
])('"%s" typed for %j', (text, food, weight, shown) => {
  // Typing alone must leave the weight as it was; only the commit below moves it.
  const [entry] = typed(text, food);
  expect(entry!.weight).toBe(food.default_weight_grams);
  expect(commitAmountText([entry!], entry!.key)).toMatchObject([{ weight, weightInput: shown }]);
});

test('a food picked again gains a portion, on top of what is being typed', () => {
  // The bento keeps its first place with 240 + 240 = 480 g, shown as 480 / 240 = 2. For rice the
  // uncommitted 200 counts: 200 + 150 = 350.
  expect(pick(bento, rice, bento)).toMatchObject([{ weight: 480, weightInput: '2' }, { weight: 150 }]);
  expect(addManualFood(typed('200'), rice)).toMatchObject([{ weight: 350, weightInput: '350' }]);
});

test('an amount that is still being typed counts for steps and for the record', () => {
  const picked = typed('200');
  const chip = (label: string) => amountChips(picked[0]!).find((one) => one.label === label)!;
  // A step starts from the typed 200, while 50% below is half of the 150 g portion, whatever was
  // typed.
  expect(setAmount(picked, KEY, chip('+10g').grams)).toMatchObject([{ weight: 210 }]);
  expect(setAmount(picked, KEY, chip('50%').grams)).toMatchObject([{ weight: 75 }]);
  expect(recordedFoods(picked)).toMatchObject([{ weight: 200 }]);
});

test('steps and usual amounts go with the unit', () => {
  const labels = (food: ManualFoodItem) =>
    amountChips(pick(food)[0]!).map(({ label, on }) => (on ? `[${label}]` : label));
  // Brackets mark the chip whose grams equal the present weight. A counted food steps by a quarter
  // of its portion, here 60 g.
  expect(labels(rice)).toEqual(['−10g', '25%', '50%', '[100%]', '+10g']);
  expect(labels(bento)).toEqual(['−0.25份', '0.5份', '[1份]', '1.5份', '2份', '+0.25份']);
  expect(setAmount(pick(rice), KEY, -5)).toMatchObject([{ weight: 0.01, weightInput: '0.01' }]);
});

// The cola's figures are for 100 but one begins with 350 ml: 43 × 350 / 100 = 150.5. The egg
// begins with 55 g: 70 × 55 / 50 = 77. The record keeps the portion the figures belong to, 100 and
// 50, not the weight picked. Without such a portion the figures count for the starting 350 ml.
test.each<[string, ManualFoodItem, number, number]>([
  [
    'figures for 100 ml, drunk by the glass',
    { title: '可乐', default_weight_grams: 100, calories: 43 },
    150.5,
    100,
  ],
  ['an egg that weighs less than usual', { title: '水煮蛋', default_weight_grams: 50, calories: 70 }, 77, 50],
  ['no portion of its own', { title: '豆浆', total_calories: 109, calories: 31 }, 109, 350],
  ['0 is a figure too', { title: '茶饮', total_calories: 0, calories: 120 }, 0, 350],
])('%s', (_, food, calories, portion) => {
  const picked = pick(food);
  expect(manualFoodTotals(picked).calories).toBeCloseTo(calories);
  expect(recordedFoods(picked)[0]!.item).toMatchObject({ default_weight_grams: portion });
});
