/*
 * Checks how foods picked by hand become a meal record: names, sums, fallbacks for weight and
 * source, nutrients and pictures. `picked` builds a record of one food and returns its item, for
 * the tests that look at a single food.
 */
import type { ManualFoodItem } from '@velmora/domain/records/manualFood';
import { buildManualFoodRecordPayload, buildManualFoodRecordsPayload } from './manualFoodRecord';

const rice: ManualFoodItem = {
  title: '米饭',
  default_weight_grams: 100,
  total_calories: 116,
  source: 'nutrition_library',
};
const picked = (item: ManualFoodItem, weight?: number | string) =>
  buildManualFoodRecordPayload({ item, weight, mealType: 'lunch' }).items[0]!;

test('foods picked by hand make one meal', () => {
  // Neither a weight nor a portion is given, so 100 g is assumed and the 40 kcal count in full.
  const soup: ManualFoodItem = { name: '汤', source: 'custom', calories: 40, id: 7 };
  const payload = buildManualFoodRecordsPayload({
    items: [{ item: rice, weight: '150' }, { item: null }, { item: soup }],
    mealType: 'lunch',
    date: '2025-12-31',
  });
  // Rice gives 116 × 150 / 100 = 174 kcal and soup 40, together 214; the weights are 150 + 100 =
  // 250 g. The entry without a food adds nothing.
  expect(payload).toMatchObject({
    meal_type: 'lunch',
    date: '2025-12-31',
    description: '手动记录：米饭、汤',
    insight: '手动记录，包含用户自定义营养数据',
    entry_type: 'food_library',
    total_calories: 214,
    total_weight_grams: 250,
  });
  expect(payload.items[1]).toMatchObject({ name: '汤', manual_source: 'custom', manual_source_id: '7' });
});

test('one food gives the meal its name, none is refused', () => {
  expect(buildManualFoodRecordPayload({ item: rice, mealType: 'lunch' }).description).toBe('米饭');
  // The builder for several foods keeps its prefix even when one food is left.
  expect(buildManualFoodRecordsPayload({ items: [{ item: rice }], mealType: 'lunch' }).description).toBe(
    '手动记录：米饭',
  );
  expect(() => buildManualFoodRecordsPayload({ items: [{ weight: 5 }], mealType: 'lunch' })).toThrow(
    '请选择要记录的食物',
  );
});

// A portion of 0 g counts as 100 g, so 50 g of rice has 116 × 0.5 = 58 kcal. In the last row a
// total of 0 is a real value and isn't replaced by the 120 beside it.
test.each<[ManualFoodItem, number | string | undefined, { weight: number; calories: number }]>([
  [rice, 150, { weight: 150, calories: 174 }],
  [rice, '', { weight: 100, calories: 116 }],
  [{ ...rice, default_weight_grams: 250 }, undefined, { weight: 250, calories: 116 }],
  [{ ...rice, default_weight_grams: 0 }, 50, { weight: 50, calories: 58 }],
  [{ ...rice, total_calories: 0, calories: 120 }, 100, { weight: 100, calories: 0 }],
])('%j at "%s" g', (food, weight, expected) => {
  const item = picked(food, weight);
  expect({ weight: item.weight, calories: item.nutrients.calories }).toEqual(expected);
});

test('further nutrients are given per 100 g, whatever the portion', () => {
  const food = {
    ...rice,
    default_weight_grams: 250,
    total_calories: 500,
    extra_nutrients: { sodium_mg: 400, calories: 9999 },
  };
  // Sodium is 400 × 50 / 100 = 200, while calories go by the portion: 500 × 50 / 250 = 100. The
  // 9999 among the extra nutrients is overwritten.
  expect(picked(food, 50).nutrients).toMatchObject({ sodium_mg: 200, calories: 100 });
});

test('a food brings its pictures', () => {
  // A list with nothing but blanks gives way to the single picture.
  expect(picked({ ...rice, image_path: ' a.jpg ', image_paths: [' '] })).toMatchObject({
    image_path: 'a.jpg',
    image_paths: ['a.jpg'],
  });
  expect(picked(rice).image_paths).toBeUndefined();
});
