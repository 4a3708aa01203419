/*
 * Covers the fallbacks of `mealsModel`: percent, name, sign and records when the answer is
 * incomplete.
 */
import type { HomeMeal } from '@velmora/client';
import { mealName, mealProgress, mealRecords, mealSign } from './mealsModel';

/**
 * `fields` is spread last, so a case can also set a default to `undefined`.
 */
const meal = (fields: Partial<HomeMeal>): HomeMeal => ({ type: 'afternoon_snack', calorie: 300, ...fields });

// A usable `progress` wins. Otherwise 300 of 600 gives 50 and 300 of 240 gives 125; no target and
// negatives end at 0.
test.each([
  [{ progress: 84, target: 600 }, 84],
  [{ progress: '84', target: 600 }, 84],
  [{ progress: 'much', target: 600 }, 50],
  [{ progress: undefined, target: 600 }, 50],
  [{ progress: '', target: 600 }, 50],
  [{ target: 240 }, 125],
  [{ target: 0 }, 0],
  [{ progress: -5 }, 0],
])('a meal of 300 kcal with %o is at %d %%', (fields, percent) => {
  expect(mealProgress(meal(fields))).toBe(percent);
});

test('a meal without a name goes by its type', () => {
  expect([mealName(meal({ name: ' ' })), mealSign(meal({}))]).toEqual(['午加餐', '食']);
});

// Blank ids are dropped, and the main record steps in only when no entry is left.
test.each([
  [{ meal_record_entries: [{ id: ' ' }, { id: 'r2' }] }, ['r2']],
  [{ meal_record_entries: [], primary_record_id: ' r1 ' }, ['r1']],
  [{ primary_record_id: '', primaryRecordId: 'r3' }, ['r3']],
  [{}, []],
])('%o is made of the records %p', (fields, ids) => {
  expect(mealRecords(meal(fields)).map(({ id }) => id)).toEqual(ids);
});
