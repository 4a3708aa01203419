/*
 * Tests how share links are built from the client's options, and that saving a meal succeeds
 * whatever shape the answer has among those tried.
 */
import { createVelmoraApiClient } from './client';
import { recordedClient } from './testing/recordedClient';

const { adapters } = recordedClient().client;

test.each([
  [
    'http://127.0.0.1:8000',
    { shareBaseUrl: 'https://share.test/base/' },
    'https://share.test',
    '?api_env=local',
  ],
  [
    'https://api.test',
    { shareBaseUrl: 'https://share.test', shareApiEnv: 'dev' },
    'https://share.test',
    '?api_env=dev',
  ],
  ['https://localhost.test/v1', {}, 'https://localhost.test', ''],
])('a record kept at %s with %j is shared as a link to %s', (baseUrl, share, site, query) => {
  const client = createVelmoraApiClient({ baseUrl, adapters, ...share });
  expect(client.buildFoodRecordShareUrl(' a b/c ')).toBe(`${site}/share/food-record/a%20b%2Fc${query}`);
});

// None of these answers holds a record id; null still counts as defined.
test.each([{ message: 'ok' }, null, { record: {} }])('a meal answered with %j was saved', async (answer) => {
  const { client } = recordedClient({ answer });
  const meal = { items: [{ item: { title: '米饭' }, weight: 100 }], mealType: 'lunch' } as const;
  await expect(client.saveManualFoodRecords({ ...meal, items: [...meal.items] })).resolves.toBeDefined();
});
