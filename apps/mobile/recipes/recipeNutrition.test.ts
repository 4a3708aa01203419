/*
 * Checks how recipe foods add up to micronutrients and how they are listed. Every recipe made by
 * `recipeOf` has 400 kcal, on which the expected energy percentages rest.
 */
import type { Recipe, RecipeItem } from '@velmora/client';
import { ingredientsOf, sumRecipeMicronutrients } from './recipeNutrition';

const recipeOf = (...items: RecipeItem[]): Recipe => ({ id: 'p1', total_calories: 400, items });

// The amount is multiplied by ratio / 100: 8 mg at 50 give 4, at 150 give 12. A missing ratio
// counts as 100, null as 0. Sums of 0 are left out, hence the empty list for undefined.
test.each<[string, RecipeItem, number | undefined]>([
  ['half of it', { ratio: 50, nutrients: { ironMg: 8 } }, 4],
  ['all of it where no share is told', { nutrients: { ironMg: 8 } }, 8],
  ['more than the portion', { ratio: 150, nutrients: { ironMg: 8 } }, 12],
  ['nothing of an empty share', { ratio: null, nutrients: { ironMg: 8 } }, undefined],
  ['nothing below nothing', { ratio: -10, nutrients: { ironMg: 8 } }, undefined],
  ['sodium under its other name', { nutrients: { sodium_mg: 0, sodiumMg: 12 } }, 12],
  ['no other second names', { nutrients: { potassium_mg: 12 } }, undefined],
])('a food brings %s', (_what, item, amount) => {
  expect(sumRecipeMicronutrients(recipeOf(item)).map(({ value }) => value)).toEqual(
    amount === undefined ? [] : [amount],
  );
});

test('a food is listed whatever its fields are called', () => {
  const items: RecipeItem[] = [
    { name: '**米饭**', weight: 120.25, ratio: 50, nutrients: { calories: 200 } },
    { food_name: '汤', weight: 0, amount: 300, calories: 100 },
    {},
  ];
  // Half of 200 kcal is 100, or 25 percent of 400. `calories` itself stays unreduced, and a weight
  // of 0 gives way to `amount`.
  expect(ingredientsOf(recipeOf(...items))).toEqual([
    { name: '米饭', grams: 120.25, calories: 200, part: 25 },
    { name: '汤', grams: 300, calories: 100, part: 25 },
    { name: '食物', grams: 0, calories: 0, part: 0 },
  ]);
});
