/*
 * Checks search against the real food table, mostly by which food comes first, so a new dish or
 * nickname can upset it as well as a change to the ranking.
 */
import { searchFoods } from './foodSearch';
import { searchPackagedFoods } from './packagedFoods';

test.each([
  ['鸡蛋', '鸡蛋'],
  ['西红柿炒鸡蛋', '番茄炒蛋'],
  ['番茄 鸡蛋', '番茄炒蛋'],
  ['炒蛋 番茄', '番茄炒蛋'],
  ['奶', '牛奶'],
  ['拉面', '兰州牛肉面'],
  ['妈妈做的红烧肉', '红烧肉'],
  ['宫保鸡丁饭', '宫保鸡丁'],
  ['Pizza', '芝士披萨'],
])('who types %s finds %s first', (query, name) => {
  expect(searchFoods(query)[0]?.name).toBe(name);
});

test('a search that nothing answers stays empty', () => {
  expect(searchFoods('扳手')).toEqual([]);
  // Blanks leave no words, and the search returns before it ranks anything.
  expect(searchFoods('  ')).toEqual([]);
  expect(searchFoods('牛肉', 3)).toHaveLength(3);
});

test('packaged foods are found by maker, product and kind', () => {
  const found = (text: string) => searchPackagedFoods(text).map(({ id }) => id);
  expect(found('岚牧')).toEqual(['pure-milk', 'low-fat-milk']);
  expect(found('薯片')[0]).toBe('potato-crisps');
  expect(found('螺蛳粉')).toContain('rice-noodle-pack');
  expect(found('扳手')).toEqual([]);
});
