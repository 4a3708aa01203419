/*
 * Checks the default meal at the edges of each span of the day, how stored types are read, and
 * their labels.
 */
import { getMealTypeLabel, inferDefaultMealTypeFromLocalTime, toMealType } from './mealTypes';

test.each([
  ['00:00', 'evening_snack'],
  ['04:59', 'evening_snack'],
  ['05:00', 'breakfast'],
  ['10:29', 'breakfast'],
  ['10:30', 'morning_snack'],
  ['11:30', 'lunch'],
  ['14:30', 'afternoon_snack'],
  ['17:00', 'dinner'],
  ['20:59', 'dinner'],
  ['21:00', 'evening_snack'],
  ['23:59', 'evening_snack'],
])('a meal opened at %s is by default %s', (time, mealType) => {
  // Without a zone the text is read as local time, so the cases hold anywhere. The 30 seconds must
  // not matter.
  expect(inferDefaultMealTypeFromLocalTime(new Date(`2026-05-07T${time}:30`))).toBe(mealType);
});

test('a stored meal type keeps its meaning, an unknown one goes by the clock', () => {
  const noon = new Date('2026-05-07T12:00');
  // 'snack' ignores the clock; 'brunch' and undefined take the meal of noon, lunch.
  expect(['dinner', 'snack', 'brunch', undefined].map((stored) => toMealType(stored, noon))).toEqual([
    'dinner',
    'afternoon_snack',
    'lunch',
    'lunch',
  ]);
});

test('every stored meal type has a label', () => {
  expect(['lunch', 'snack', '', undefined, 'brunch'].map(getMealTypeLabel)).toEqual([
    '午餐',
    '加餐',
    '餐食',
    '餐食',
    '餐食',
  ]);
});
