/*
 * Checks that picture files exist for the table's foods and that the picture chosen for a demo
 * meal shows exactly its foods.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { photographedMeals } from '../demo/photographedMeals';
import { allFoods } from './foodTable';
import { foodsOnPicture, pictureOfMeal } from './mealPictures';

test('each food has its picture, and each meal of several dishes one that shows just these', () => {
  const pictures = allFoods().map(({ picture }) => join(import.meta.dirname, 'pictures', picture));
  expect(pictures.filter((picture) => !existsSync(picture))).toEqual([]);
  for (const foods of photographedMeals()) {
    const shown = foodsOnPicture(pictureOfMeal(foods).replace('/pictures/', ''));
    // Sets ignore order and repeats, so amounts are not compared here.
    expect(new Set(shown.map(({ food }) => food))).toEqual(new Set(foods.map(({ food }) => food)));
  }
});

test('whoever eats two eggs sees two', () => {
  // Underscores part the foods, and the 2 doubles an egg of 50 g to 100.
  expect(foodsOnPicture('corn_egg-2_skim-milk.webp')).toMatchObject([
    { name: '玉米' },
    { name: '鸡蛋', grams: 100 },
    { name: '脱脂牛奶' },
  ]);
});
