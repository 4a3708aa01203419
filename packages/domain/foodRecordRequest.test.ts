/*
 * Checks how a finished analysis becomes the request that saves it as a meal. The whole-task cases
 * go through the request builder and look at totals, defaults and items. The others call the item
 * and nutrient builders directly, to pin down limits on water, share and grams, the renaming of
 * provenance fields and the two names of sodium.
 */
import {
  buildFoodRecordItemPayloadFromAnalyzeItem,
  buildFoodRecordItemPayloadFromResultItem,
  buildFoodRecordNutrients,
  buildSaveFoodRecordRequestFromTask,
} from './foodRecordRequest';
import type { AnalysisResult, AnalysisTask } from './records/analysisTask';

const finished = (result?: AnalysisResult): AnalysisTask => ({
  id: 'task-1',
  task_type: 'food',
  status: 'done',
  result,
});
/**
 * Has no water, fat or totals of its own, so those must come out as 0 or as sums.
 */
const rice = {
  name: '米饭',
  estimatedWeightGrams: 200,
  nutrients: { calories: 232, protein: 5.2, carbs: 51.8 },
};
/**
 * Without an estimated weight, the original 50 g counts. Protein and carbs are missing and add 0
 * to the sums.
 */
const egg = { name: '鸡蛋', originalWeightGrams: 50, nutrients: { calories: 72, fat: 4.4, vitaminDMcg: 1 } };

test('a recognised meal is saved as eaten whole, with the totals of its items', () => {
  const request = buildSaveFoodRecordRequestFromTask(
    { ...finished({ items: [rice, egg], description: '早餐' }), image_url: 'https://img/1.jpg' },
    { mealType: 'breakfast', date: '2026-05-07', entryType: 'food_image' },
  );

  // No total is given in the result, so each is summed: 232 + 72 = 304 kcal and 200 + 50 = 250 g.
  expect(request).toMatchObject({
    meal_type: 'breakfast',
    date: '2026-05-07',
    entry_type: 'food_image',
    source_task_id: 'task-1',
    image_path: 'https://img/1.jpg',
    description: '早餐',
    total_calories: 304,
    total_protein: 5.2,
    total_carbs: 51.8,
    total_fat: 4.4,
    total_weight_grams: 250,
  });
  expect(request.items.map(({ name, weight, ratio, intake }) => [name, weight, ratio, intake])).toEqual([
    ['米饭', 200, 100, 200],
    ['鸡蛋', 50, 100, 50],
  ]);
  // A nutrient that the builder doesn't name itself still passes through.
  expect(request.items[1]?.nutrients.vitaminDMcg).toBe(1);
});

// Only a missing total is replaced by the sum of 232. A given 0 stays, and a text that isn't a
// number becomes 0, not the sum.
test.each([
  [0, 0],
  [null, 232],
  ['约300', 0],
  ['300', 300],
])('a total of %j in the result is saved as %i', (total, saved) => {
  const task = finished({ items: [rice], total_calories: total as number });
  expect(buildSaveFoodRecordRequestFromTask(task, { mealType: 'lunch' }).total_calories).toBe(saved);
});

test('a task without a result gives an empty meal', () => {
  const request = buildSaveFoodRecordRequestFromTask(finished(), { mealType: 'lunch' });
  expect(request).toMatchObject({
    items: [],
    total_calories: 0,
    total_weight_grams: 0,
    entry_type: 'analyze_history',
  });
});

// Water can't exceed the weight, unless the weight is 0 and so sets no limit; below zero it
// becomes 0.
test.each([
  [{ weight: 200, water_ml: 500 }, 200],
  [{ weight: 0, waterMl: 50 }, 50],
  [{ weight: 200, water_ml: -5 }, 0],
])('an item of %j holds %i ml of water', (item, water) => {
  const { water_ml, nutrients } = buildFoodRecordItemPayloadFromResultItem(item, {});
  expect([water_ml, nutrients.water_ml, nutrients.waterMl]).toEqual([water, water, water]);
});

// The item weighs 200 g, so an intake of 300 is cut to 200, while the share is held between 0 and
// 100 by itself.
test.each([
  [{ ratio: 150, intake: 300 }, [100, 200]],
  [{ ratio: -3, intake: -1 }, [0, 0]],
  [{ ratio: '40', intake: '80' }, [40, 80]],
])('the share and grams of %j are held within the item', (eaten, expected) => {
  const { ratio, intake } = buildFoodRecordItemPayloadFromResultItem({ weight: 200, ...eaten }, {});
  expect([ratio, intake]).toEqual(expected);
});

test('where an item came from is passed on under one spelling', () => {
  const payload = buildFoodRecordItemPayloadFromAnalyzeItem({
    ...rice,
    grossWeight: 230,
    matchedFoodId: 'food-7',
    suggested_ratio: 50,
    suggestedRatio: 80,
    package_weight_applied: false,
    packagedFoodId: null as never,
  });
  // The snake-case 50 wins over the camel-case 80, and false is kept because it is a value, unlike
  // null.
  expect(payload).toMatchObject({
    gross_weight_grams: 230,
    matched_food_id: 'food-7',
    suggested_ratio: 50,
    package_weight_applied: false,
  });
  expect(payload).not.toHaveProperty('packaged_food_id');
  expect(payload).not.toHaveProperty('matchedFoodId');
});

test('sodium is read under both of its names', () => {
  expect(buildFoodRecordNutrients({ sodiumMg: 800 }, 0).sodium_mg).toBe(800);
  expect(buildFoodRecordNutrients({ sodium_mg: 500, sodiumMg: 800 }, 0).sodium_mg).toBe(500);
});
