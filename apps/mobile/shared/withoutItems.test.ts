/*
 * Checks that taking items out of nested data also shifts the pages' offsets and leaves untouched
 * objects identical. In these tests, 'x' is the id that is gone.
 */
import { withoutItems } from './withoutItems';

const of = (...ids: string[]) => ids.map((id) => ({ id }));
const without = (data: unknown) => withoutItems(data, ({ id }) => id === 'x');

// With pages, the first two lose one item each and the count runs on: `next` goes from 2 to 2 - 1
// = 1, then from 4 to 4 - 2 = 2.
test.each([
  ['a list', of('a', 'x', 'b'), of('a', 'b')],
  ['a list in an item of another', [{ id: 'a', comments: of('x', 'c') }], [{ id: 'a', comments: of('c') }]],
  [
    'pages, of which the next one begins earlier',
    { pages: [{ items: of('x', 'a'), next: 2 }, { items: of('b', 'x'), next: 4 }, { items: of('c') }] },
    { pages: [{ items: of('a'), next: 1 }, { items: of('b'), next: 2 }, { items: of('c') }] },
  ],
  ['what one asked for by its id', { id: 'x' }, { id: 'x' }],
])('an item is gone from %s', (_what, data, left) => {
  expect(without(data)).toEqual(left);
});

test('what holds none of them is the same object as before, so nothing is drawn anew', () => {
  const data = { pages: [{ items: of('a', 'b'), next: 2 }, { items: of('x') }], at: new Date(0) };
  const left = without(data) as typeof data;
  expect(left.pages[0]).toBe(data.pages[0]);
  expect(left.at).toBe(data.at);
  const others = { list: of('a') };
  expect(without(others)).toBe(others);
});
