/*
 * Pins down the texts of a record row, above all what is shown when time, title or amounts are
 * missing.
 */
import { recordEnergy, recordMacros, recordTitle } from './mealRecordsModel';

// The form with `_` has its clock at characters 11 to 15; `早上` is too short for that and stays
// whole.
test.each([
  [undefined, '时间未记录 · 0 kcal'],
  ['2026-05-21T09:05:00+08:00', '09:05 · 0 kcal'],
  ['2026-05-21_09:05:30', '09:05 · 0 kcal'],
  ['早上', '早上 · 0 kcal'],
])('a record of %s is told as %s', (record_time, line) => {
  expect(recordEnergy({ id: 'r', record_time })).toBe(line);
});

test('a record without a name goes by its place, and its amounts are rounded', () => {
  expect(recordTitle({ id: 'r' }, 2)).toBe('第 3 次记录');
  const amounts = { total_protein: 12.34, total_carbs: 20, total_calories: 386.5 };
  expect(recordMacros({ id: 'r', ...amounts })).toBe('蛋白 12.3g · 碳水 20g · 脂肪 0g');
  expect(recordEnergy({ id: 'r', ...amounts })).toContain('387 kcal');
});
