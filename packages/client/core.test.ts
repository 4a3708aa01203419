/*
 * Checks the rules that hold for requests of every kind: who may send them, how ids and queries
 * are put into the address, how the base address is tidied, and how null in an answer is read. The
 * cases use ordinary operations of a recorded client as examples.
 */
import { createVelmoraApiClient } from './client';
import { recordedClient } from './testing/recordedClient';

test('who may send a request decides about its token', async () => {
  const guest = recordedClient({ token: null });
  await expect(guest.client.authenticatedRequest('/api/x')).rejects.toThrow('请先登录');
  // The refusal has to come before sending, so nothing may have been recorded.
  expect(guest.requests).toEqual([]);
  await guest.client.optionalAuthenticatedRequest('/api/x');
  expect(guest.requests[0]?.headers).toEqual({ 'Content-Type': 'application/json' });

  const member = recordedClient();
  // The path lacks its leading slash on purpose; the recorded address has it.
  await member.client.optionalAuthenticatedRequest('api/x');
  await member.client.publicRequest('/api/x');
  // An Authorization header given by the caller wins over the client's own token.
  await member.client.authenticatedRequest('/api/x', { headers: { Authorization: 'Bearer other' } });
  expect(member.requests.map(({ url, headers }) => [url, headers?.Authorization])).toEqual([
    ['/api/x', 'Bearer token-1'],
    ['/api/x', undefined],
    ['/api/x', 'Bearer other'],
  ]);
});

test('an id stays within its place in the path', async () => {
  const { client, requests } = recordedClient();
  // Slash, space and question mark are escaped, so the id can't add path segments or start a
  // query.
  await client.getFoodRecordById('a b/../c?d');
  expect(requests[0]?.url).toBe('/api/food-record/a%20b%2F..%2Fc%3Fd');
  // Escaping leaves dots as they are, and a URL parser would resolve '.' and '..' as path steps,
  // so these are refused. An empty id would leave its place in the path blank.
  for (const id of ['', '.', '..']) {
    await expect(client.getFoodRecordById(id)).rejects.toThrow('编号无效');
  }
  // Just the first, valid id led to a request.
  expect(requests).toHaveLength(1);
});

test('a query carries what is given, dates unchanged', async () => {
  const { client, requests } = recordedClient();
  await client.getFoodRecordList('2025-12-31');
  await client.getFoodRecordList();
  // The search text is trimmed at its ends but keeps its inner space, and the limit 80 is cut to
  // 50.
  await client.searchManualFood(' 红烧 肉&饭 ', 80);
  await client.listRecipes({ isFavorite: false });
  expect(requests.map(({ url }) => decodeURIComponent(url))).toEqual([
    '/api/food-record/list?date=2025-12-31',
    '/api/food-record/list',
    '/api/manual-food/search?q=红烧 肉&饭&limit=50',
    '/api/recipes?is_favorite=false',
  ]);
  // Looks at the address before decoding: a bare & would look the same once decoded, yet would
  // split the search text into two parameters.
  expect(requests[2]?.url).toContain('%26');
});

test('a client needs the address of its backend', () => {
  const { adapters } = recordedClient().client;
  // Once blanks and slashes are trimmed, nothing is left of ' / ', so it counts as no address.
  expect(() => createVelmoraApiClient({ baseUrl: ' / ', adapters })).toThrow('requires a baseUrl');
  expect(createVelmoraApiClient({ baseUrl: ' https://api.test// ', adapters }).baseUrl).toBe(
    'https://api.test',
  );
});

test('null is read as missing, in fields, in lists and in place of a whole answer', async () => {
  const record = { id: 'r1', description: null, items: [null, { ratio: null, nutrients: { fat: null } }] };
  const { client } = recordedClient({ answer: { code: 0, data: { record } } });
  // `toStrictEqual` tells an absent key from one holding undefined, so `description` must really
  // be gone. The null entry in `items` is removed, not kept as a gap.
  await expect(client.getFoodRecordById('r1')).resolves.toStrictEqual({
    record: { id: 'r1', items: [{ ratio: null, nutrients: {} }] },
  });
  // A null in place of the whole answer reads as an empty object for the task list, but as null
  // for a single sleep record.
  const silent = recordedClient({ answer: null }).client;
  await expect(silent.listAnalyzeTasks()).resolves.toEqual({});
  await expect(silent.getSleepRecord('2026-01-01')).resolves.toBeNull();
});
