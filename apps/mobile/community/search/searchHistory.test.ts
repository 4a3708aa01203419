/*
 * Covers reading a stored history and putting a new search into it, including the limit of thirty.
 */
import { parseHistory, searchedNow } from './searchHistory';

test('what was stored is read as far as it makes sense', () => {
  expect(parseHistory([' 番茄 ', '', 5, '番茄'])).toEqual(['番茄', '5']);
  expect(parseHistory({ 0: '番茄' })).toEqual([]);
});

test('the last search stands first, once, and the oldest of thirty goes', () => {
  // Already full, so '第29' has to go once a new word comes in.
  const thirty = Array.from({ length: 30 }, (_, index) => `第${index}`);
  expect(searchedNow(thirty, '第3').slice(0, 5)).toEqual(['第3', '第0', '第1', '第2', '第4']);
  const next = searchedNow(thirty, '新的');
  expect([next.length, next[0], next.at(-1)]).toEqual([30, '新的', '第28']);
});
