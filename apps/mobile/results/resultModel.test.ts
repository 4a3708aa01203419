/*
 * Pins down how analysis items become foods under review, and how shares, weights, totals, notes
 * and photos follow from them. The foods are made through itemsOfTask, so each case also runs the
 * conversion that precedes the function it names. Most cases vary one portion of rice; a package
 * of milk serves where an open size matters.
 */
import type { AnalysisResultItem } from '@velmora/client';
import { eatenGrams } from '@velmora/domain/eatenFood';
import {
  ediblePartNote,
  heavier,
  isComplete,
  itemsOfTask,
  mealPhotos,
  sharedAmong,
  suggestedShare,
  totalsOf,
} from './resultModel';

const rice = {
  name: '米饭',
  estimatedWeightGrams: 200,
  nutrients: { calories: 232, carbs: 52, vitaminB12Mcg: 3 },
};
/**
 * Matched to several candidates with no package weight applied. The totals below leave it out
 * although it has 250 g and 165 calories.
 */
const milk = {
  name: '纯牛奶',
  estimatedWeightGrams: 250,
  nutrients: { calories: 165, protein: 8.3 },
  package_match_status: 'multiple_candidates',
  package_weight_applied: false,
  packaged_candidates: [{ net_weight_g: 250 }],
};
/**
 * The cast lets cases pass values of the wrong type, such as a ratio of '40' or null.
 */
const task = (...items: object[]) => ({
  id: 't1',
  task_type: 'food',
  status: 'done' as const,
  result: { items: items as AnalysisResultItem[] },
});
/**
 * The given fields overwrite those of the rice, so a case names only what differs and otherwise
 * weighs 200 g.
 */
const food = (fields: object) => itemsOfTask(task({ ...rice, ...fields }))[0]!;

// A readable ratio wins and is rounded and clamped: 55.5 gives 56, 130 gives 100. Otherwise the
// share comes from the intake, 50 of 200 g being 25 percent. Without a weight there is nothing to
// divide by, so the last row counts as eaten whole.
test.each([
  [{ ratio: 55.5 }, 56],
  [{ ratio: 130 }, 100],
  [{ ratio: -5 }, 0],
  [{ ratio: '40' }, 40],
  [{ ratio: null }, 100],
  [{ ratio: '', intake: 50 }, 25],
  [{ intake: null }, 100],
  [{ intake: 50, estimatedWeightGrams: 0 }, 100],
])('of a food with %j, %i percent was eaten', (fields, percent) => {
  expect(food(fields).ratio).toBe(percent);
});

// 149.96 lies within 0.05 of a whole number and becomes 150, while 123.45 doesn't and is rounded
// to a tenth.
test.each([
  [{ estimatedWeightGrams: 0, originalWeightGrams: 150 }, 150],
  [{ estimatedWeightGrams: 149.96 }, 150],
  [{ estimatedWeightGrams: 123.45 }, 123.5],
  [{ estimatedWeightGrams: undefined }, 0],
])('%j weighs %d g', (fields, grams) => {
  expect(food(fields).weight).toBe(grams);
});

test('totals follow every weight and share, and leave out a package whose size is open', () => {
  const [first, second] = itemsOfTask(task(rice, milk));
  expect(totalsOf([first!, second!])).toEqual({
    total_calories: 232,
    total_protein: 0,
    total_carbs: 52,
    total_fat: 0,
    total_weight_grams: 200,
  });

  // Two steps take 200 g to 100 g, of which half is eaten. Calories go from 232 to 116 to 58,
  // carbs from 52 to 26 to 13.
  const lighter = heavier(heavier(first!, -50), -50);
  expect(totalsOf([{ ...lighter, ratio: 50 }])).toMatchObject({
    total_calories: 58,
    total_carbs: 13,
    total_weight_grams: 50,
  });
  // Back at 200 g the totals are equal again, because nutrients are scaled from the base values
  // and not from the last step.
  expect(totalsOf([heavier(lighter, 100)])).toEqual(totalsOf([first!]));
  expect(totalsOf([])).toMatchObject({ total_calories: 0, total_weight_grams: 0 });
});

// 5 - 10 would be negative, so the weight stops at 1 g.
test.each([
  [200, -10, 190],
  [5, -10, 1],
  [0, 10, 10],
  [12.5, 10, 22.5],
])('%d g and a step of %d give %d g', (estimatedWeightGrams, step, grams) => {
  expect(heavier(food({ estimatedWeightGrams }), step).weight).toBe(grams);
});

// The share is 100 / people, rounded: 8 people give 12.5 and so 13. The shares needn't add up to
// 100.
test.each([
  [2, 50],
  [3, 33],
  [8, 13],
  [99, 1],
])('at a table of %i everybody eats %i percent of every food', (people, percent) => {
  const shared = sharedAmong(itemsOfTask(task(rice, milk)), people);
  expect(shared.map(({ ratio }) => ratio)).toEqual([percent, percent]);
  // The rice weighs 200 g, so each percent is 2 g.
  expect(eatenGrams(shared[0]!)).toBe(2 * percent);
});

// Zero calories are accepted here because a recognised food has a sourceIndex; without one,
// calories must be above zero.
test.each([
  [{}, true],
  [{ name: '  ' }, false],
  [{ estimatedWeightGrams: 0 }, false],
  [{ nutrients: { calories: 0 } }, true],
])('a recognised food with %j can be kept: %s', (fields, expected) => {
  expect(isComplete(food(fields))).toBe(expected);
});

// Zero is a real proposal, unlike null, and a share whose source isn't 'ai' is ignored.
test.each([
  [{ suggested_ratio: 80, suggested_ratio_source: 'ai', suggested_ratio_reason: ' 剩两成 ' }, 80],
  [{ suggestedRatio: 0, suggestedRatioSource: 'ai' }, 0],
  [{ suggested_ratio: null, suggested_ratio_source: 'ai' }, undefined],
  [{ suggested_ratio: '', suggested_ratio_source: 'ai' }, undefined],
  [{ suggested_ratio: 80, suggested_ratio_source: 'user' }, undefined],
])('%j proposes a share of %s', (fields, percent) => {
  expect(suggestedShare(food(fields))?.percent).toBe(percent);
});

// A ratio up to 1 is read as a fraction, so 0.6 and 60 both mean 60 percent. Without a gross
// weight the food's own 200 g stand in. From 99 percent on the food counts as whole, and only its
// name can still bring up a note, as 虾 does.
test.each([
  [{ edible_portion_ratio: 0.6, gross_weight_grams: 333 }, '可食部 60%，原始约 333g，计入 200g'],
  [{ ediblePortionRatio: 60, ediblePortionReason: '去壳' }, '可食部 60%，原始约 200g，计入 200g：去壳'],
  [{ edible_portion_ratio: 100 }, undefined],
  [{ edible_portion_ratio: 99, name: '白灼虾' }, '重量按可食部估算：去壳、去骨、去皮或去核部分未计入营养。'],
])('the note on what can be eaten of %j', (fields, note) => {
  expect(ediblePartNote(food(fields))).toBe(note);
});

// The local photo takes the place of the first uploaded one, so a.jpg is gone in the second row.
// In the third the trimmed local path equals a.jpg and isn't repeated.
test.each([
  [undefined, ['a.jpg', 'b.jpg']],
  ['file:///1.jpg', ['file:///1.jpg', 'b.jpg']],
  [' a.jpg ', ['a.jpg', 'b.jpg']],
])('with %s from the device each photo is shown once', (imageUri, photos) => {
  expect(
    mealPhotos({ ...task(), image_url: 'a.jpg', image_paths: ['a.jpg', ' ', 'b.jpg'] }, imageUri),
  ).toEqual(photos);
});
