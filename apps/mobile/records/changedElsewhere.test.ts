/*
 * Checks how a draft is merged with a newer state of its record. Three states meet in each case:
 * the record as opened, the draft made from it, and the record as changed elsewhere.
 */
import type { FoodRecord } from '@velmora/client';
import { draftOnto, sameFood } from './changedElsewhere';
import { draftOf, withoutFood, withText } from './editModel';

/**
 * Foods are written as name:weight and separated by blanks, which keeps the cases readable as
 * tables.
 */
const meal = (description: string, foods: string): FoodRecord =>
  ({
    id: 'r1',
    meal_type: 'lunch',
    description,
    items: foods.split(' ').map((food) => {
      const [name, weight] = food.split(':');
      return { name, weight: Number(weight), ratio: 100, nutrients: {} };
    }),
  }) as FoodRecord;

/**
 * Two foods share a name on purpose; only their order tells them apart.
 */
const opened = meal('午饭', '米饭:200 鸡蛋:50 鸡蛋:60 汤:300');

// Each row holds the foods elsewhere and the expected result. Rice keeps 200 even where 100 came
// in, because a food edited here wins as a whole. New tea goes to the end, although it stands
// first elsewhere.
test.each([
  ['nothing', '米饭:200 鸡蛋:50 鸡蛋:60 汤:300', '炒饭:200 鸡蛋:50 汤:300'],
  ['an amount', '米饭:200 鸡蛋:50 鸡蛋:60 汤:150', '炒饭:200 鸡蛋:50 汤:150'],
  ['an amount that was typed here too', '米饭:100 鸡蛋:50 鸡蛋:60 汤:300', '炒饭:200 鸡蛋:50 汤:300'],
  ['a food that is no longer there', '米饭:200 鸡蛋:50 鸡蛋:60', '炒饭:200 鸡蛋:50'],
  ['a food that is new', '茶:250 米饭:200 鸡蛋:50 鸡蛋:60 汤:300', '炒饭:200 鸡蛋:50 汤:300 茶:250'],
])('rice renamed and an egg taken out here, elsewhere changed: %s', (_, elsewhere, saved) => {
  const draft = withoutFood(withText(draftOf(opened), 0, 'name', '炒饭'), 2);
  const { foods, description } = draftOnto(meal('在学校', elsewhere), opened, draft);
  expect(foods.map(({ name, weight }) => `${name}:${weight}`).join(' ')).toBe(saved);
  expect(description).toBe('在学校');
});

test('what was written here goes before what was written elsewhere', () => {
  const draft = { ...draftOf(opened), description: '少油', mealType: 'dinner' as const };
  expect(draftOnto(meal('在学校', '米饭:200'), opened, draft)).toMatchObject({
    description: '少油',
    mealType: 'dinner',
  });
});

test('the second egg is found again, unless only one is left', () => {
  const { items = [] } = opened;
  expect(sameFood(2, items, meal('', '鸡蛋:50 汤:300 鸡蛋:60').items!)).toBe(2);
  // Place 2 is the second egg, and a single remaining egg counts as the first, so there is no
  // match.
  expect(sameFood(2, items, meal('', '鸡蛋:50 汤:300').items!)).toBeUndefined();
});
