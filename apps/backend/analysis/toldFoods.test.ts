/*
 * Checks the grams that `toldFoods` gives each food, in the order told, with an amount line and
 * without.
 */
import { toldFoods } from './toldFoods';

test.each([
  ['米饭', [150]],
  ['米饭\n数量：200g', [200]],
  ['米饭\n数量：200g；或一碗', [200]],
  ['苹果\n数量：半个', [85]],
  ['米饭、鸡蛋\n数量：半份', [75, 25]],
  ['米饭、鸡蛋\n数量：100克', [75, 25]],
  ['米饭、鸡蛋\n数量：鸡蛋两个', [150, 100]],
  ['米饭\n数量：不多', [150]],
])('%j weighs %j', (text, grams) => {
  expect(toldFoods(text).map((food) => food.grams)).toEqual(grams);
});
