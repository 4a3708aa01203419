/*
 * Pins down how a food's weight, id and source are read, mostly at the edges: blank, zero,
 * negative or unreadable input.
 */
import { manualFoodLibrarySourceLabel } from '../shared/food/foodSources';
import { chosenWeight, foodWithId, packagedFoodId } from './foodDetail';

// '0' and text without a number fall back to the usual 250 g, since a falsy reading counts as
// nothing typed. '0.5' and '-20' are numbers and are raised to 1.
test.each([
  ['125', 125],
  ['', 250],
  ['0', 250],
  ['一碗', 250],
  ['0.5', 1],
  ['-20', 1],
])('"%s" typed means %d g', (typed, grams) => {
  expect(chosenWeight({ default_weight_grams: 250 }, typed)).toBe(grams);
});

test('a search by id never gives another food', () => {
  const foods = [{ id: 7, title: '米饭' }, { source_id: 'egg' }];
  expect(foodWithId(foods, '7')).toBe(foods[0]);
  expect(foodWithId(foods, 'egg')).toBe(foods[1]);
  expect(foodWithId(foods, 'rice')).toBeUndefined();
});

test('only packaged foods have a label to correct', () => {
  expect(packagedFoodId({ source: 'packaged_food', source_id: '', id: 42 })).toBe('42');
  expect(packagedFoodId({ source: 'custom', id: 42 })).toBeUndefined();
});

test('an unknown source stands as it is', () => {
  expect(manualFoodLibrarySourceLabel({ source: ' 食堂 ' })).toBe('食堂');
  expect(manualFoodLibrarySourceLabel({ source: ' ' })).toBe('标准食物库');
});
