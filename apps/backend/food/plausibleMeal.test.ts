/*
 * Feeds sixty made-up picture strings to plausibleMeal to check that the picture alone settles the
 * meal, and that the foods fit the meal type without repeats.
 */
import { MEAL_TYPES } from '@velmora/domain';
import { nutrientsOf } from './foodTable';
import { plausibleMeal } from './plausibleMeal';

const pictures = Array.from({ length: 60 }, (_, index) => `picture ${index}`);

test('the same picture always shows the same meal, others show others', () => {
  const names = (picture: string) =>
    plausibleMeal(picture, 'lunch')
      .foods.map(({ food }) => food.name)
      .join();
  expect(pictures.map(names)).toEqual(pictures.map(names));
  // Different pictures may still hit on the same few foods, so some repeats among the sixty are
  // allowed.
  expect(new Set(pictures.map(names)).size).toBeGreaterThan(50);
});

test.each(MEAL_TYPES)('a picture of %s shows foods of that meal in sensible amounts', (mealType) => {
  for (const picture of pictures) {
    const { foods } = plausibleMeal(picture, mealType);
    // Only the foods are summed; a package lying beside them is left out.
    const energy = foods.reduce((sum, { food, grams }) => sum + nutrientsOf(food, grams).calories, 0);
    expect(new Set(foods.map(({ food }) => food.id)).size).toBe(foods.length);
    expect(foods.every(({ food, grams }) => food.meals.includes(mealType) && grams > 0)).toBe(true);
    expect(energy).toBeLessThan(1600);
  }
});
