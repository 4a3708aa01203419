/*
 * Checks how sparse or untidy foods are read: titles, places, pictures, nutrition, ownership and
 * the item made for manual recording. Most cases are tables whose rows hold just the fields that
 * matter. The expected values pin down the order of the fallbacks, so reordering those breaks rows
 * here.
 */
import type { PublicFoodItem } from '@velmora/client';
import {
  isOwnFood,
  micronutrientSums,
  publicFoodAnalysis,
  publicFoodImageList,
  publicFoodLocationText,
  publicFoodSubtitle,
  publicFoodTitle,
  publicFoodTotals,
} from './publicFoodModel';
import { publicFoodQuickItem } from './quickItem';

/**
 * The cast lets a row leave out required fields or hold values of the wrong type.
 */
const food = (fields: object) => ({ id: 'f1', ...fields }) as PublicFoodItem;
/**
 * Blanks and the capital are deliberate: the type is compared trimmed and in lower case.
 */
const campus = { type: ' Campus ' };

// In the last row the description already serves as title, and the empty address is skipped, which
// leaves the city.
test.each([
  [{}, '健康餐食', ''],
  [campus, '校园菜品', '--'],
  [{ food_name: '番茄面', description: ' 少油 ' }, '番茄面', '少油'],
  [{ ...campus, food_name: '番茄面', school_name: '云溪大学' }, '番茄面', '云溪大学'],
  [{ description: '一碗面', merchant_address: '', city: ' 上海 ' }, '一碗面', '上海'],
])('%j is called "%s", with "%s" below', (fields, title, subtitle) => {
  expect([publicFoodTitle(food(fields)), publicFoodSubtitle(food(fields))]).toEqual([title, subtitle]);
});

// "lake" goes as a repeat of "LAKE", whose spelling came first. A text of separators alone still
// keeps the school from being used, so the merchant is next.
test.each([
  [{ campus_location_text: '云溪大学·湖畔 · LAKE·lake' }, '云溪大学 · 湖畔 · LAKE'],
  [{ campus_location_text: ' · ', school_name: '云溪大学', merchant_name: '面馆' }, '面馆'],
  [{ school_name: '云溪大学', canteen_name: '一食堂', floor: 2 }, '云溪大学 · 一食堂 · 2'],
  [{ merchant_address: '青梧路 1 号', city: '上海' }, '青梧路 1 号'],
])('the place of %j is "%s"', (fields, place) => {
  expect(publicFoodLocationText(food(fields))).toBe(place);
});

// The single path counts only when no path in the list holds anything.
test.each([
  [{ image_paths: ['', 'a.jpg'], image_path: 'b.jpg' }, ['a.jpg']],
  [{ image_paths: [''], image_path: 'b.jpg' }, ['b.jpg']],
  [{ image_paths: null }, []],
])('%j shows %j', (fields, pictures) => {
  expect(publicFoodImageList(food(fields))).toEqual(pictures);
});

// The status is judged before any amount, hence "failed" despite 300 calories. Nutrients given as
// an array are ignored, and negative totals are no knowledge.
test.each([
  [{ analysis_status: ' PROCESSING ', total_calories: 0 }, 'running'],
  [{ analysis_status: 'timed_out', total_calories: 300 }, 'failed'],
  [{ analysis_status: 'done', total_protein: '12.5' }, 'ready'],
  [{ items: [{ nutrients: { protein: 5 } }] }, 'ready'],
  [{ items: [{ nutrients: [1], total_calories: 80 }] }, 'ready'],
  [{ total_calories: -3, items: [{ nutrients: {} }] }, 'unknown'],
])('the nutrition of %j is %s', (fields, state) => {
  expect(publicFoodAnalysis(food(fields))).toBe(state);
});

// The second part has its calories outside `nutrients`: 200 + 120 = 320. With no weight known but
// calories above 0, the portion counts as 1 gram.
test('without totals a dish has the sum of its parts, and is recorded with it', () => {
  const items = [{ nutrients: { calories: 200, protein: 8 } }, { calories: 120, nutrients: { fat: 4 } }];
  const dish = food({ food_name: '套餐', items });
  expect(publicFoodTotals(dish)).toEqual({ calories: 320, protein: 8, carbs: 0, fat: 4 });
  expect(publicFoodQuickItem(dish)).toMatchObject({ total_calories: 320, default_weight_grams: 1 });
});

// A null intake reads as 0 and ends the search for a weight, and 0 then becomes 100; a missing one
// is passed over and leads to 1.
test.each([
  [{ items: [{}] }, 1],
  [{ items: [{ intake: null }] }, 100],
  [{ items: [{ intake: 320, weight: 400 }] }, 320],
])('a portion of %j weighs %d', (fields, grams) => {
  const item = publicFoodQuickItem(food({ total_calories: 520, ...fields }));
  expect(item.default_weight_grams).toBe(grams);
});

// 3 + 0.1 gives 3.1, 0.004 is under the smallest amount shown, and 12.04 keeps one decimal and so
// becomes 12. sodium_mg is counted as sodiumMg.
test('all micronutrients stand there as soon as one is known', () => {
  const sums = micronutrientSums(
    food({
      items: [
        { nutrients: { vitaminCMg: 3, ironMg: 0.004, sodium_mg: 12.04 } },
        { nutrients: { vitaminCMg: 0.1 } },
      ],
    }),
  );
  const text = (label: string) => sums?.find((entry) => entry.label === label)?.text;
  expect(sums).toHaveLength(21);
  expect([text('维生素C'), text('铁'), text('钠'), text('膳食纤维')]).toEqual([
    '3.1 mg',
    '<0.01 mg',
    '12 mg',
    '0 g',
  ]);
  expect(micronutrientSums(food({ items: [{ nutrients: { calories: 80 } }] }))).toBeUndefined();
});

// user_id wins over the author's id, and without a user nothing is one's own.
test.each([
  [{ user_id: ' u1 ' }, 'u1', true],
  [{ author: { id: 'u1' } }, 'u1', true],
  [{ user_id: 'u2', author: { id: 'u1' } }, 'u1', false],
  [{}, undefined, false],
])('%j belongs to %s: %s', (fields, user, own) => {
  expect(isOwnFood(food(fields), user)).toBe(own);
});
