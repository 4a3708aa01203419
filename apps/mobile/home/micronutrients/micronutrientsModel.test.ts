/*
 * Pins down how raw day figures become nutrient amounts, bar shares and target notes.
 */
import type { DayIntake } from '@velmora/client';
import { nutrientAmount, micronutrientAmounts, sourceShares, targetNote } from './micronutrientsModel';

/**
 * Cholesterol stands in for any nutrient here.
 */
const amountOf = (value: NonNullable<DayIntake['micros']>[string]) =>
  micronutrientAmounts({ cholesterolMg: value }).find(({ key }) => key === 'cholesterolMg')!;

// A bare number counts as current. Without food_current, food is the rest after supplements: 80 -
// 30 = 50, while 20 - 30 stops at 0. Progress 250 is cut to 100.
test.each([
  [3.25, { current: 3.25, food: 3.25, supplement: 0, target: 0, progress: 0 }],
  [-2, { current: 0, food: 0 }],
  [
    { current: 80, supplement_current: 30, target: 100, progress: 80 },
    { food: 50, supplement: 30 },
  ],
  [
    { current: 80, food_current: 60, progress: 250 },
    { food: 60, progress: 100 },
  ],
  [{ current: 20, supplement_current: 30 }, { food: 0 }],
])('a day with %o holds %o', (value, expected) => {
  expect(amountOf(value)).toMatchObject(expected);
});

// With progress 80 food fills 50 / 80 * 80 = 50 percent; without it, 50 / 80 * 100 = 62.5. A whole
// of 0 gives 0 instead of dividing.
test('each source fills its part of what is reached, or of the whole', () => {
  const both = amountOf({ current: 80, supplement_current: 30, target: 100, progress: 80 });
  expect(sourceShares(both, both.current, both.progress)).toEqual({ food: 50, supplement: 30 });
  expect(sourceShares(both, 80)).toEqual({ food: 62.5, supplement: 37.5 });
  expect(sourceShares(amountOf(0), 0)).toEqual({ food: 0, supplement: 0 });
});

// The table has 21 nutrients, so hiding two leaves 19.
test('hidden nutrients are left out, the others keep their order', () => {
  const shown = micronutrientAmounts({}, ['sugar', 'fiber']).map(({ key }) => key);
  expect(shown).toHaveLength(19);
  expect(shown.slice(0, 2)).toEqual(['saturatedFat', 'cholesterolMg']);
});

test('amounts say no more than they know', () => {
  expect([3.25, 120.5, 2, 99.9].map(nutrientAmount)).toEqual(['3.3', '121', '2', '99.9']);
  expect(targetNote(amountOf({ current: 450, target: 300 }))).toBe('当前参考目标 300mg，合计高出 150mg');
  expect(targetNote(amountOf({ current: 300, target: 300 }))).toBe('当前参考目标 300mg');
});
