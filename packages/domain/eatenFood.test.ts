/*
 * Checks what counts as eaten: how shares and told grams are read, which spelling of water wins,
 * and when totals are rounded.
 */
import { eatenAmount, eatenGrams, eatenPercent, eatenTotals, totalsOf, waterOf } from './eatenFood';
import type { FoodRecordItem } from './records/foodRecord';

const rice: FoodRecordItem = {
  name: '米饭',
  weight: 200,
  ratio: 50,
  nutrients: { calories: 300, protein: 6, carbs: 66, fat: 1 },
};

test.each([
  [undefined, 100],
  [null, 100],
  ['', 100],
  ['abc', 100],
  [150, 100],
  [-5, 0],
  [0, 0],
  ['37.25', 37.25],
])('a share of %j means that %d %% were eaten', (ratio, percent) => {
  expect(eatenPercent(ratio)).toBe(percent);
});

// Told grams win over the share only when above 0, so 0 falls back to 200 × 50 / 100 = 100.
test.each([
  [undefined, 100],
  [80, 80],
  [0, 100],
])('with %j grams told as eaten, half of 200 g count as %d', (intake, grams) => {
  expect(eatenGrams({ ...rice, intake })).toBe(grams);
});

test('what was eaten of a nutrient follows the share, not the weight', () => {
  expect(eatenAmount(rice, 'calories')).toBe(150);
  expect(eatenAmount({ ...rice, weight: 900 }, 'calories')).toBe(150);
  expect(eatenAmount({ ...rice, nutrients: undefined }, 'calories')).toBe(0);
});

test('water is told by the food, else by its nutrients', () => {
  // A water of 0 is a given value, so the second spelling isn't consulted; only null or undefined
  // moves on.
  expect(waterOf({ water_ml: 0, waterMl: 5 })).toBe(0);
  expect(waterOf({ nutrients: { waterMl: 120 } })).toBe(120);
});

test('totals are rounded once, at the end', () => {
  // Three crumbs make 1.2 kcal, saved as 1; rounding each 0.4 first would give 0.
  const crumb = { weight: 1, nutrients: { calories: 0.4 } };
  expect(eatenTotals([crumb]).total_calories).toBe(0.4);
  expect(totalsOf([crumb, crumb, crumb])).toMatchObject({ total_calories: 1, total_weight_grams: 3 });
  expect(totalsOf([])).toMatchObject({ total_calories: 0, total_fat: 0 });
});
