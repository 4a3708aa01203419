/*
 * Checks that countText cuts instead of rounding, so 1250 gives 1.2k, and that shortUserId trims
 * an id and shortens only those over eight characters.
 */
import { countText, shortUserId } from './profileModel';

test.each([
  [-1, '0'],
  [999, '999'],
  [1000, '1k'],
  [1099, '1k'],
  [1250, '1.2k'],
  [12_345, '12.3k'],
])('%d is counted as %s', (count, text) => {
  expect(countText(count)).toBe(text);
});

test.each([
  [' abcd1234 ', 'abcd1234'],
  ['0f8b2c1e-5d7a-4c3b-9e6f-112233445566', '0f8b...5566'],
])('the id %s is shown as %s', (id, shown) => {
  expect(shortUserId(id)).toBe(shown);
});
