/*
 * Checks the way of a food from its stored form to editable texts and back to what is sent,
 * including odd input.
 */
import type { FoodRecordItem } from '@velmora/client';
import { changesWithout, editedFood, foodPayload } from './foodItemModel';

const rice: FoodRecordItem = {
  name: '米饭',
  weight: 200,
  ratio: 50,
  nutrients: { calories: 300, protein: 6, carbs: 66, fat: 1 },
};

test('the sheet shows amounts to one decimal and leaves the missing ones empty', () => {
  const food = editedFood({
    weight: 153.26,
    water_ml: 0,
    nutrients: { calories: 0, sodiumMg: 412, water_ml: 150 },
  });
  // Zeros show as empty fields. The food's own water_ml of 0 wins over the 150 among its
  // nutrients.
  expect(food).toMatchObject({
    name: '',
    weight: '153.3',
    ratio: '100',
    calories: '',
    waterMl: '',
    sodiumMg: '412',
  });
});

// An empty ratio means all of it, and 150 is capped at 100. `12,5` isn't read as a number and
// counts as 0, as does a negative weight.
test.each([
  [{ weight: '', ratio: '', calories: '300' }, { weight: 0, ratio: 100, intake: 0 }, 300],
  [{ weight: '200', ratio: '150', calories: '12,5' }, { weight: 200, ratio: 100, intake: 200 }, 0],
  [{ weight: '-3', ratio: '25', calories: '80' }, { weight: 0, ratio: 25, intake: 0 }, 80],
])('typed %j is saved as %j', (typed, saved, calories) => {
  const payload = foodPayload({ ...editedFood(rice), ...typed });
  expect(payload).toMatchObject({ ...saved, nutrients: { calories } });
});

test('a name of blanks falls back to the stored one', () => {
  expect(foodPayload({ ...editedFood(rice), name: '  ' }).name).toBe('米饭');
  expect(foodPayload(editedFood({})).name).toBe('未命名食物');
});

test('a food that nobody touched keeps what it is and where it came from', () => {
  const stored: FoodRecordItem = {
    ...rice,
    intake: 90,
    ratio: 0,
    nutrition_source: '标准食物库',
    package_weight_applied: false,
    gross_weight_grams: 0,
    manual_portion_label: ' 1 碗 ',
    nutrients: { ...rice.nutrients, vitaminCMg: 1.234, sodiumMg: 20 },
  };
  const payload = foodPayload(editedFood(stored));
  // The stored intake of 90 is not kept but recomputed: 200 * 0 / 100 = 0. A ratio of 0 survives,
  // unlike an empty one.
  expect(payload).toMatchObject({
    ratio: 0,
    intake: 0,
    nutrition_source: '标准食物库',
    package_weight_applied: false,
    manual_portion_label: '1 碗',
    nutrients: { vitaminCMg: 1.234, sodiumMg: 20, sodium_mg: 20 },
  });
  // A weight of 0 says nothing, so the field is dropped.
  expect(payload).not.toHaveProperty('gross_weight_grams');
});

test('without one food the others are sent with their own totals', () => {
  const egg = { name: '鸡蛋', weight: 50, nutrients: { calories: 72 } };
  // Rice is listed twice, yet only the one at place 0 goes.
  const changes = changesWithout([rice, egg, rice], 0);
  expect(changes.items.map(({ name }) => name)).toEqual(['鸡蛋', '米饭']);
  // Rice counts by half: 72 + 300 * 50% = 222 and 50 + 200 * 50% = 150.
  expect(changes).toMatchObject({ total_calories: 222, total_weight_grams: 150 });
});
