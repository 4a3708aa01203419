/*
 * Pins down which foods and micronutrients a post shows and how their amounts are worked out. The
 * helpers wrap a bare record into a feed entry, so each case states just the fields that matter to
 * it.
 */
import type { CommunityFeedFood, CommunityFeedRecord, FeedTargetType } from '@velmora/client';
import { feedItem } from '../../shared/testing/examples';
import { toFeedEntry } from '../feedEntry';
import { buildPostFoodEntries } from './postFoods';
import { postMicronutrientValues } from './postMicronutrients';

const chicken: CommunityFeedFood = { name: '鸡胸肉', matched_food_id: 'f1' };
/**
 * food_record is the default type, because the cases below mostly deal with meals.
 */
const post = (record: CommunityFeedRecord, target_type: FeedTargetType = 'food_record') =>
  toFeedEntry(feedItem({ target_type, record }));
/**
 * The case's fields are laid over the matched chicken, which is sure to be listed, so there is a
 * first entry to read.
 */
const detailOf = (food: CommunityFeedFood) =>
  buildPostFoodEntries(post({ entry_type: 'food_library', items: [{ ...chicken, ...food }] }))[0]!.detailItem;

// A food without a source is left out, even beside one that has it. Where no entry_type is given,
// a description beginning with 手动记录 marks the meal as entered by hand, unless a source_task_id is
// present.
test.each([
  [{ entry_type: 'food_library', items: [{ name: '米饭' }] }, 0],
  [{ entry_type: 'food_library', items: [chicken, { name: '米饭' }] }, 1],
  [{ entry_type: 'photo', items: [chicken] }, 0],
  [{ description: '手动记录：鸡胸肉', items: [chicken] }, 1],
  [{ description: '手动记录：鸡胸肉', source_task_id: 't1', items: [chicken] }, 0],
  [{ description: '午饭', items: [chicken] }, 0],
])('a meal with %j lists %s foods', (record, count) => {
  expect(buildPostFoodEntries(post(record))).toHaveLength(count);
  // The same record under a circle_post lists no foods.
  expect(buildPostFoodEntries(post(record, 'circle_post'))).toEqual([]);
});

// Capitals in the source names make no difference, and a label carried by the food itself wins
// over the one for its source. Without any id sourceId is an empty string, not undefined.
test.each([
  [
    { manual_source: 'public_library', manual_source_id: 'p1', manual_source_title: '砂锅' },
    '真实餐食',
    'p1',
  ],
  [{ nutrition_source: 'Packaged_label' }, '包装食品', ''],
  [{ nutrition_source: 'food_library', nutrition_source_category: 'Database' }, '常用食物', ''],
  [{ manual_source: 'custom', manual_source_id: 'c1', source_label: '自己的' }, '自己的', 'c1'],
] as const)('%j comes from %s', (food, sourceLabel, sourceId) => {
  const [entry] = buildPostFoodEntries(
    post({ entry_type: 'food_library', items: [{ name: '粥', ...food }] }),
  );
  expect(entry).toMatchObject({ sourceLabel, sourceId });
});

test('of a half-eaten food the library shows the eaten half', () => {
  // 100 of 200 g were eaten, so 300 kcal become 150 and 20 g of protein 10. Per 100 g the figures
  // come from the full 200 g: 300 / 200 × 100 is 150, and 4 g of fat give 2.
  const half = { weight: 200, intake: 100, nutrients: { calories: 300, protein: 20, carbs: 0, fat: 4 } };
  expect(detailOf(half)).toMatchObject({
    default_weight_grams: 100,
    portion_label: '100g',
    total_calories: 150,
    total_protein: 10,
    nutrients_per_100g: { calories: 150, protein: 10, fat: 2 },
  });
});

// An amount in grams or millilitres within the label beats the weight. A malformed number, or a
// label without one, falls back to the weight of 80.
test.each([
  ['半份 150g', 150],
  ['1碗（250 毫升）', 250],
  ['1.5.2g', 80],
  ['一份', 80],
])('a portion of %s weighs %s g', (manual_portion_label, grams) => {
  expect(detailOf({ weight: 80, manual_portion_label }).default_weight_grams).toBe(grams);
});

const amountsOf = (...args: Parameters<typeof post>) =>
  postMicronutrientValues(post(...args)).map(({ label, amount, unit }) => `${label} ${amount}${unit}`);

// 4 g of fibre at a ratio of 50 give 2, while 150 is capped at the full 4. An intake of 30 out of
// 200 is 0.15, hence 0.6. Small amounts keep more decimals: 0.123 becomes 0.12 and 1.25 becomes
// 1.3, but 12.5 becomes 13.
test.each([
  [{ ratio: 50 }, ['膳食纤维 2g']],
  [{ ratio: 150 }, ['膳食纤维 4g']],
  [{ intake: 30, weight: 200 }, ['膳食纤维 0.6g']],
  [
    { nutrients: { fiber: 0.123, sodium_mg: 12.5, vitaminCMg: 1.25 } },
    ['膳食纤维 0.12g', '钠 13mg', '维生素C 1.3mg'],
  ],
])('a food with %j gives %j', (food, amounts) => {
  expect(amountsOf({ items: [{ nutrients: { fiber: 4 }, ...food }] })).toEqual(amounts);
});

test('a post tells its own few, an exercise none', () => {
  // The iron belongs to an item and must not appear for a circle_post, which uses the record's own
  // fields. The zero sugar is dropped too.
  const record = { fiber: 3, sugar: 0, sodium_mg: 120, items: [{ nutrients: { ironMg: 9 } }] };
  expect(amountsOf(record, 'circle_post')).toEqual(['膳食纤维 3g', '钠 120mg']);
  expect(amountsOf(record, 'exercise_log')).toEqual([]);
});
