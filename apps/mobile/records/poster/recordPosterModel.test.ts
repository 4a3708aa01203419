/*
 * Checks the texts and figures on a meal's poster, with most rows set at a border: of the energy
 * dots, of the width a name may take, or of a file name's length.
 */
import { foodRecord } from '../../shared/testing/examples';
import { cutToWidth, fileNamePart } from './posterTexts';
import { energyLevel, recordPoster } from './recordPosterModel';

test.each([
  [0, 0],
  [299, 1],
  [300, 2],
  [599, 2],
  [600, 3],
  ['?', 0],
])('%s kcal fill %i dots', (energy, dots) => {
  expect(energyLevel(energy)).toBe(dots);
});

test('a meal of ten foods shows four and counts the others', () => {
  // A third of each food was eaten, so 30 g become 10 g and 60 kcal become 20.
  const items = Array.from({ length: 10 }, () => ({
    name: '饺子',
    weight: 30,
    ratio: 33.33,
    nutrients: { calories: 60 },
  }));
  const poster = recordPoster(foodRecord({ items, total_calories: 1250.4, total_protein: 21.5 }));
  expect(poster).toMatchObject({ meal: '午餐', day: '5', month: 'Mar', energy: '1,250', more: 6 });
  expect(poster.foods).toHaveLength(4);
  expect(poster.foods[0]).toEqual({ name: '饺子', share: '（33.3%）', amount: '10g · 20 kcal' });
  expect(poster.shares).toEqual([22, 0, 0]);
});

test('a meal of which little is known still makes a poster', () => {
  // An empty meal type falls back to lunch, a food without a ratio counts as eaten whole, and
  // macros that are all 0 give equal shares.
  const poster = recordPoster(
    foodRecord({ meal_type: '' as never, record_time: '?', items: [{ name: null as never }] }),
  );
  expect(poster).toMatchObject({
    meal: '午餐',
    day: '--',
    month: '--',
    energy: '0',
    shares: [1, 1, 1],
    more: 0,
  });
  expect(poster.foods).toEqual([{ name: '食物', share: '（100%）', amount: '0g · 0 kcal' }]);
});

// 'Yoghurt' is 7 × 0.56 = 3.92 wide and fits into 4. 'Greek yoghurt' doesn't: the "…" leaves room
// for 3, 'Greek' takes 2.8 and the space would make it 3.36.
test.each([
  ['番茄炒蛋', 4, '番茄炒蛋'],
  ['番茄炒蛋盖浇饭', 5, '番茄炒蛋…'],
  ['Yoghurt', 4, 'Yoghurt'],
  ['Greek yoghurt', 4, 'Greek…'],
  ['👩‍🍳', 4, '👩‍🍳'],
])('%s in the width of %i characters reads %s', (text, width, shown) => {
  expect(cutToWidth(text, width)).toBe(shown);
});

test.each([
  ['ab/12.x', 'ab12x'],
  ['a'.repeat(60), 'a'.repeat(48)],
  ['../..', 'poster'],
])('the file of record %s is named by %s', (id, part) => {
  expect(fileNamePart(id)).toBe(part);
});
