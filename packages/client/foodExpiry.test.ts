/*
 * Covers the two halves of saving food with an expiry date: bad input is refused before a request
 * exists, and good input becomes a full body for a new food but a sparse one for a change.
 */
import type { VelmoraApiClient } from './client';
import { recordedClient } from './testing/recordedClient';

const milk = { foodName: ' 牛奶 ', expireDate: ' 2026-05-09 ' };

// An emptied name is refused for an update as well, although an update may leave the name out
// altogether.
test.each<[string, (client: VelmoraApiClient) => Promise<unknown>]>([
  ['请输入食物名称', (client) => client.createFoodExpiryItem({ ...milk, foodName: ' ' })],
  ['请输入到期日期', (client) => client.createFoodExpiryItem({ ...milk, expireDate: '' })],
  ['请输入食物名称', (client) => client.updateFoodExpiryItem('f1', { foodName: ' ' })],
  ['缺少保质期条目 ID', (client) => client.updateFoodExpiryItem(' ', milk)],
  ['请先选择食物图片', (client) => client.recognizeFoodExpiryItems([' '])],
])('"%s" is said before anything is sent', async (message, act) => {
  const { client, requests } = recordedClient();
  await expect(act(client)).rejects.toThrow(message);
  expect(requests).toEqual([]);
});

test('a new food is complete; a change sends only what was given, an emptied note included', async () => {
  const { client, requests } = recordedClient();
  await client.createFoodExpiryItem(milk);
  // The blank note must arrive as '', since a left-out note would mean no change.
  await client.updateFoodExpiryItem('f1', { note: ' ' });
  await client.updateFoodExpiryItem('f1', { status: 'consumed' });
  expect(requests.map(({ body }) => body)).toEqual([
    {
      food_name: '牛奶',
      expire_date: '2026-05-09',
      storage_type: 'refrigerated',
      source_type: 'manual',
      status: 'active',
    },
    { note: '' },
    { status: 'consumed' },
  ]);
});
