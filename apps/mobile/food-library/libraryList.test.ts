/*
 * Checks the order and the number of the cards that `cardsOf` gives.
 */
import type { ManualFoodItem } from '@velmora/client';
import { cardsOf } from './libraryList';

const food = (title: string, total_calories?: number, calories?: number): ManualFoodItem => ({
  title,
  total_calories,
  calories,
});
const titles = (foods: ManualFoodItem[]) => foods.map(({ title }) => title).join('');

test('foods are sorted by what the card shows, equal ones keep their order', () => {
  // 'a' has a total of 0, which counts before its 900, so it comes last; 'c' has no total and
  // counts with its 500. The final check shows that the given list isn't reordered.
  const foods = [food('a', 0, 900), food('b', 300), food('c', undefined, 500), food('d', 300)];
  expect(titles(cardsOf(foods, 'latest'))).toBe('abcd');
  expect(titles(cardsOf(foods, 'calories'))).toBe('cbda');
  expect(titles(foods)).toBe('abcd');
});

test('the richest foods are among the cards, however late they stand in the list', () => {
  // The index serves as calories, so a cut before the sorting would lose the richest food.
  const foods = Array.from({ length: 70 }, (_, index) => food(`${index}`, index));
  const cards = cardsOf(foods, 'calories');
  expect([cards.length, cards[0]!.title]).toEqual([40, '69']);
});
