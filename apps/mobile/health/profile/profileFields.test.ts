/*
 * Tests the rules for reading and showing profile values, and for changing lists. The functions
 * run directly on small inputs, with no component or backend; the last test carries one list
 * through a chain of changes, so its steps depend on their order.
 */
import { validDateFromParts } from './birthday';
import { choicesOf, healthListForSubmit, toggled, withOwn, withoutOwn, withTyped } from './choices';
import {
  choiceLabel,
  healthMultiOptions,
  listLabel,
  normalizeExecutionMode,
  studentLabel,
} from './profileFields';
import { parseRoutineHours } from './routineHours';

// Modes are matched by parts of their names, and a missing one counts as 'standard'.
test.each([
  ['lite', 'fast'],
  ['fast_web_search', 'fast'],
  ['strict_separate', 'strict'],
  ['gemini35-flash', 'strict'],
  ['standard_web_search', 'standard'],
  [null, 'standard'],
])('the mode %s counts as %s', (stored, mode) => {
  expect(normalizeExecutionMode(stored)).toBe(mode);
});

// Hours come out in the order of the text. An impossible one is dropped and leaves no gap, so
// '25:00-07:00' gives one number and not two.
test.each([
  ['23:00 睡，07:00 起', [23, 7]],
  ['23:00-07:00', [23, 7]],
  ['22-6', [22, 6]],
  ['25:00-07:00', [7]],
  ['', []],
])('%s names the hours %j', (text, hours) => {
  expect(parseRoutineHours(text)).toEqual(hours);
});

// The day is fixed at 2026-05-20, which keeps the results the same whenever the test runs. That
// day itself is accepted and the next is not; 29 February passes in 2024 but not in 2023.
test.each([
  [['2024', '2', '29'], '2024-02-29'],
  [['2023', '2', '29'], undefined],
  [['1899', '12', '31'], undefined],
  [['2026', '5', '21'], undefined],
  [['2026', '5', '20'], '2026-05-20'],
  [['', '1', '1'], undefined],
])('%j is the birthday %s', ([year, month, day], date) => {
  expect(validDateFromParts(year!, month!, day!, '2026-05-20')).toBe(date);
});

test('what is stored is shown, also when nobody can choose it', () => {
  expect(choiceLabel('gender', 'other')).toBe('其他');
  expect(choiceLabel('daily_life_activity_level', 'very_active')).toBe('高强度');
  // A key without a label is shown as it is stored, and a missing value as '--'.
  expect(choiceLabel('diet_goal', 'recomposition')).toBe('recomposition');
  expect(choiceLabel('diet_goal', undefined)).toBe('--');
  expect(listLabel('allergies', ['seafood', '猕猴桃', 'none'])).toBe('海鲜、猕猴桃');
  expect(listLabel('allergies', ['none'])).toBe('无');
  expect(studentLabel({ is_student: true })).toBe('学生 · 未选择学校');
});

test('a list is ticked, added to, renamed and emptied', () => {
  let allergies = choicesOf(['none'], healthMultiOptions.allergies);
  allergies = withOwn(toggled(allergies, 'milk'), '猕猴桃');
  expect(allergies).toEqual({ ticked: ['milk', '猕猴桃'], own: ['猕猴桃'] });
  allergies = withOwn(allergies, '奇异果', '猕猴桃');
  expect(allergies).toEqual({ ticked: ['milk', '奇异果'], own: ['奇异果'] });
  // Ticking 'none' clears the ticks but keeps the person's own entry listed.
  expect(toggled(allergies, 'none')).toEqual({ ticked: ['none'], own: ['奇异果'] });
  expect(toggled({ ...allergies, typed: '虾' }, 'none').typed).toBeUndefined();
  // Typing "无" does not wipe entries that are ticked; with nothing ticked, as in the next case, it
  // becomes 'none'.
  expect(withTyped({ ...allergies, typed: '无' }).ticked).toEqual(['milk', '奇异果']);
  expect(withTyped({ ticked: [], own: [], typed: '没有' })).toEqual({ ticked: ['none'], own: [] });
  // Milk is ticked already, so toggling takes it away. With the own entry removed too the list is
  // empty, and 'none' is sent.
  allergies = withoutOwn(toggled(allergies, 'milk'), '奇异果');
  expect(healthListForSubmit(allergies)).toEqual(['none']);
});
