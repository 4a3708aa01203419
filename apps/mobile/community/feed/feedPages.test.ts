import { feedItem } from '../../shared/testing/examples';
import { asLeft, continued, toFeedPart } from './feedPages';

const page = (ids: string, has_more?: boolean) => ({
  list: ids.split('').map((target_id) => feedItem({ target_id })),
  has_more,
});
const idsOf = ({ items }: { items: { target_id: string }[] }) =>
  items.map(({ target_id }) => target_id).join('');

test.each([
  ['new entries stand before what was read', 'xyab', 'abcdef', 'xyabcdef', 8],
  ['a deleted entry is gone', 'abde', 'abcdefg', 'abdefg', 6],
  ['with a gap between the two the feed begins anew', 'wxyz', 'abcdef', 'wxyz', 4],
])('%s', (_what, latest, read, shown, next) => {
  const left = asLeft({ pages: [toFeedPart(page(read, true))], pageParams: [undefined] }).pages[0];
  const part = continued(toFeedPart(page(latest, true)), left);
  expect([idsOf(part), part.next]).toEqual([shown, next]);
});

test('a feed that is pulled down, or has become short, keeps nothing', () => {
  const read = toFeedPart(page('abcdef', true));
  expect(idsOf(continued(toFeedPart(page('ab', true)), read))).toBe('ab');
  expect(idsOf(continued(toFeedPart(page('ab', false)), { ...read, left: true }))).toBe('ab');
});

test.each([
  ['abcdefghij', undefined, 10],
  ['abcdefghi', undefined, undefined],
  ['abc', true, 3],
])('after %s with has_more %s the next page begins at %s', (ids, more, next) => {
  expect(toFeedPart(page(ids, more)).next).toBe(next);
});
