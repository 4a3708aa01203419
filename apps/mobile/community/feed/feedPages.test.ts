/*
 * Checks how a feed is cut into pages and where the next one begins, both for a stored list and
 * for an answer of the backend. Each letter stands for one entry, so a whole page fits into a
 * short string.
 */
import { feedItem } from '../../shared/testing/examples';
import { toFeedEntry } from '../feedEntry';
import { keptPages, toFeedPart } from './feedPages';

const itemsOf = (ids: string) => ids.split('').map((target_id) => feedItem({ target_id }));

test.each([
  ['abcdefghijklm', true, 'abcdefghij→10 klm→13'],
  ['abcdefghijklm', false, 'abcdefghij→10 klm→undefined'],
  ['abc', true, 'abc→3'],
])('the kept feed %s, with more behind it: %s, is asked for again as %s', (ids, hasMore, pages) => {
  const kept = keptPages({ list: itemsOf(ids).map(toFeedEntry), hasMore });
  const text = kept.pages.map(({ items, next }) => `${items.map((i) => i.target_id).join('')}→${next}`);
  expect(text.join(' ')).toBe(pages);
  // A page is asked for by the offset where the one before it ended; a single page has only the
  // undefined start.
  expect(kept.pageParams).toEqual([undefined, 10].slice(0, kept.pages.length));
});

test.each([
  ['abcdefghij', undefined, 10],
  ['abcdefghi', undefined, undefined],
  ['abc', true, 3],
])('after %s with has_more %s the next page begins at %s', (ids, has_more, next) => {
  // Without has_more a full page of 10 promises another and 9 entries mean the end; a plain true
  // wins even after 3.
  expect(toFeedPart({ list: itemsOf(ids), has_more }).next).toBe(next);
});

test('what comes without its content is left out, and an exercise stays one by its other name', () => {
  const told = { target_type: 'exercise_checkin', target_id: 'a' } as never;
  const { items } = toFeedPart({ list: [feedItem(told), { target_id: 'b' } as never, null as never] });
  expect(items.map(({ id }) => id)).toEqual(['exercise_log:a']);
});
