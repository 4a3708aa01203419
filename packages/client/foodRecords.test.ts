import { createVelmoraApiClient } from './client';
import { recordedClient } from './testing/recordedClient';

const { adapters } = recordedClient().client;

test.each([
  [
    'http://127.0.0.1:8000',
    'https://share.test/base/',
    'https://share.test/share/food-record/a%20b%2Fc?api_env=local',
  ],
  [
    'https://API-DEV.velmora.example',
    'https://share.test',
    'https://share.test/share/food-record/a%20b%2Fc?api_env=dev',
  ],
  ['https://api.test', 'https://share.test', 'https://share.test/share/food-record/a%20b%2Fc'],
  ['https://api.test/v1', undefined, 'https://api.test/share/food-record/a%20b%2Fc'],
])('a record kept at %s is shared as a link to %s', (baseUrl, shareBaseUrl, link) => {
  const client = createVelmoraApiClient({ baseUrl, shareBaseUrl, adapters });
  expect(client.buildFoodRecordShareUrl(' a b/c ')).toBe(link);
});

test.each([{ message: 'ok' }, null, { record: {} }])('a meal answered with %j was saved', async (answer) => {
  const { client } = recordedClient({ answer });
  const meal = { items: [{ item: { title: '米饭' }, weight: 100 }], mealType: 'lunch' } as const;
  await expect(client.saveManualFoodRecords({ ...meal, items: [...meal.items] })).resolves.toBeDefined();
});
