/*
 * Checks the three outcomes of comparing typed targets with stored ones: undefined when nothing
 * needs saving, the full set when one differs, and a message when a number can't be accepted.
 */
import { changedTargets } from './targets';

const stored = { calorie_target: 1850, protein_target: 95, carbs_target: 230, fat_target: 61 };

test.each([
  ['nothing typed', {}, undefined],
  ['one changed', { calorie_target: '1800', fat_target: '61' }, { ...stored, calorie_target: 1800 }],
  ['one emptied', { calorie_target: '' }, undefined],
  ['one beyond all bounds', { calorie_target: '99' }, '热量目标需在 500-6000 kcal。'],
  ['one that is no number', { fat_target: '6-1' }, '脂肪目标需在 0-300 g。'],
])('%s', (_, typed, result) => {
  expect(changedTargets(typed, stored)).toEqual(result);
});
