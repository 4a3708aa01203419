/*
 * Checks the query sent for a search of places to eat, and that a null answer resolves to an empty
 * list.
 */
import { recordedClient } from './testing/recordedClient';

test.each([
  [undefined, '?location_type=university&limit=50'],
  [
    { keyword: ' 清华 ', type: 'company', limit: 500 } as const,
    '?keyword=清华&location_type=company&limit=100',
  ],
])('places to eat for %j', async (wanted, expected) => {
  const { client, requests } = recordedClient({ answer: null });
  await expect(client.searchDiningLocations(wanted)).resolves.toEqual([]);
  // Decoded so that the expected keyword can stand here in plain characters.
  expect(decodeURIComponent(requests[0]!.url)).toBe(`/api/schools${expected}`);
});
