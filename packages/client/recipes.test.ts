/*
 * Checks that recipePayload trims texts, keeps '' and false, drops blank tags, and turns an amount
 * that isn't a number into 0.
 */
import { recipePayload } from './recipes';

test('a recipe is sent with the fields that were given, and no others', () => {
  const payload = recipePayload({
    recipeName: ' 番茄炒蛋 ',
    description: '',
    tags: ['家常', ' '],
    totalCalories: '约300',
    isFavorite: false,
  });
  expect(JSON.parse(JSON.stringify(payload))).toEqual({
    recipe_name: '番茄炒蛋',
    description: '',
    tags: ['家常'],
    total_calories: 0,
    is_favorite: false,
  });
});
