/*
 * Checks what the public food operations put on the wire. A recording client collects the
 * requests, so the tests compare verbs, addresses and bodies with what is expected, or make sure
 * that nothing was sent. The payload builder is also tested directly, without a client.
 */
import type { VelmoraApiClient } from './client';
import { publicFoodPayload, type PublicFoodInput, type PublicFoodQuery } from './publicFoodPayload';
import { recordedClient } from './testing/recordedClient';

test.each<[PublicFoodQuery | undefined, string]>([
  [undefined, ''],
  [{ limit: 0, offset: -5 }, '?limit=1&offset=0'],
  [{ limit: 12.7, sortBy: 'hot', city: ' ', hasLocation: true }, '?limit=12&sort_by=hot&has_location=true'],
  [
    { merchantName: ' 沙县 ', suitableForFatLoss: false, minCalories: 0 },
    '?merchant_name=沙县&suitable_for_fat_loss=false&min_calories=0',
  ],
])('the library for %j', async (query, expected) => {
  const { client, requests } = recordedClient();
  await client.listPublicFoods(query);
  // The address is decoded first so that the table can show Chinese text as it reads.
  expect(decodeURIComponent(requests[0]!.url)).toBe(`/api/public-food-library${expected}`);
});

test.each<[PublicFoodInput, object]>([
  [{ foodName: ' 番茄面 ' }, { food_name: '番茄面' }],
  [{ isCampusFood: true }, { type: 'campus', is_campus_food: true }],
  [{ isCampusFood: false }, { type: 'common', is_campus_food: false }],
  [
    { description: '', totalFat: '约3', latitude: '39.9', userTags: ['清淡', ' '], tasteRating: 4 },
    { description: '', total_fat: 0, latitude: 39.9, user_tags: ['清淡'], taste_rating: 4 },
  ],
])('a food of %j is sent as %j', (input, body) => {
  // The round trip through JSON drops the undefined keys, as sending does, so the table lists just
  // the fields that reach the backend.
  expect(JSON.parse(JSON.stringify(publicFoodPayload(input)))).toEqual(body);
});

test.each<[string, (client: VelmoraApiClient) => Promise<unknown>]>([
  ['请输入食物名称', (client) => client.createPublicFood({ foodName: ' ' })],
  ['缺少食物 ID', (client) => client.updatePublicFood(' ', {})],
  ['请输入评论内容', (client) => client.addPublicFoodComment('f1', ' ')],
  ['缺少评论 ID', (client) => client.deletePublicFoodComment('f1', '')],
  ['请刷新后重试', (client) => client.correctCampusFood('f1', { base_version: 0, patch: {} })],
  ['请至少选择一张图片', (client) => client.contributeCampusFoodImages('f1', [' '])],
])('"%s" is said before anything is sent', async (message, act) => {
  const { client, requests } = recordedClient();
  // toThrow with a string looks for a part of the message, so '请刷新后重试' matches the longer text
  // about the missing version.
  await expect(act(client)).rejects.toThrow(message);
  expect(requests).toEqual([]);
});

test('likes and collections are turned round', async () => {
  const { client, requests } = recordedClient();
  // The flag is the present state: false means not liked yet, so the like is added with POST.
  await client.publicFoodLike('f1', false);
  await client.publicFoodCollect('f1', true);
  expect(requests.map(({ method, url }) => `${method} ${url}`)).toEqual([
    'POST /api/public-food-library/f1/like',
    'DELETE /api/public-food-library/f1/collect',
  ]);
});

test('a reply names whom it answers, and a dish takes five pictures at a time', async () => {
  const { client, requests } = recordedClient();
  await client.addPublicFoodComment('f1', ' 好吃 ', undefined, {
    parentCommentId: 'c1',
    replyToUserId: 'u2',
  });
  // Seven paths go in. The blank one is dropped before the cut, so '5' still fits and '6' is left
  // out.
  await client.contributeCampusFoodImages('f1', ['1', ' ', '2', '3', '4', '5', '6']);
  expect(requests.map(({ body }) => body)).toEqual([
    { content: '好吃', parent_comment_id: 'c1', reply_to_user_id: 'u2' },
    { image_paths: ['1', '2', '3', '4', '5'] },
  ]);
});
