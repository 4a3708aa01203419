/*
 * Checks what the community operations send: method, address, headers and body, as noted by a
 * recorded client. The cases also cover what is turned down before any request goes out, and the
 * defaults and limits applied to blank or oversized input.
 */
import type { VelmoraApiClient } from './client';
import { recordedClient } from './testing/recordedClient';

const meal = { targetId: 'r1' };
const post = { targetId: 'a/b', targetType: 'circle_post' } as const;

test.each<[string, (client: VelmoraApiClient) => Promise<unknown>, object | undefined]>([
  ['POST food_record/r1/like', (client) => client.communityLike('r1'), undefined],
  ['DELETE circle_post/a%2Fb/like', (client) => client.communityUnlike('a/b', 'circle_post'), undefined],
  ['GET exercise_log/e1/context', (client) => client.communityGetContext('e1', 'exercise_log'), undefined],
  [
    'POST food_record/r1/comments',
    (client) => client.communityAddComment({ ...meal, content: ' 好吃 ', parentCommentId: 'c1' }),
    { content: '好吃', parent_comment_id: 'c1' },
  ],
  [
    'DELETE circle_post/a%2Fb/comments/c1',
    (client) => client.communityDeleteComment({ ...post, commentId: ' c1 ' }),
    undefined,
  ],
  [
    'POST food_record/r1/report',
    (client) => client.communityReport({ ...meal, reason: 'spam' }),
    { reason: 'spam', extra_content: '' },
  ],
])('%s', async (request, act, body) => {
  const { client, requests } = recordedClient();
  await act(client);
  // Method and address are joined so that one short title describes the whole request. The prefix
  // shared by all the cases is put back in below.
  const sent = requests.map(({ method, url }) => `${method} ${url}`);
  expect(sent).toEqual([request.replace(' ', ' /api/community/feed-targets/')]);
  // `toEqual` ignores keys that hold undefined, so the reply fields a case doesn't set needn't be
  // listed.
  expect(requests[0]?.body).toEqual(body);
});

test('a search without a word finds nothing and asks nobody', async () => {
  const { client, requests } = recordedClient();
  expect(await client.communitySearch({ keyword: ' ' })).toEqual({
    list: [],
    has_more: false,
    content_count: 0,
    user_count: 0,
  });
  // The offset -1 is raised to 0 and the limit 500 cut to 100. That a single address was recorded
  // also proves that the blank search before it sent nothing.
  await client.communitySearch({ keyword: 'a', tab: 'users', offset: -1, limit: 500 });
  expect(requests.map(({ url }) => url)).toEqual([
    '/api/community/search?keyword=a&tab=users&offset=0&limit=100',
  ]);
});

test('guests read the public feed and the food ranking; a member is known in the feed only', async () => {
  const guest = recordedClient({ token: null }).client;
  await guest.communityGetPublicFeed();
  // The members' feed refuses a guest, although the public feed has just answered the same client.
  await expect(guest.communityGetFeed()).rejects.toThrow('请先登录');

  const { client, requests } = recordedClient();
  await client.communityGetPublicFeed();
  // A blank nutrient falls back to protein, and a limit of 0 is raised to 1.
  await client.communityGetFoodNutrientLeaderboard(' ', 0);
  expect(requests[0]?.headers).toHaveProperty('Authorization');
  // The ranking goes out without a token even though this client has one.
  expect(requests[1]?.headers).not.toHaveProperty('Authorization');
  expect(requests[1]?.url).toBe('/api/community/food-nutrient-leaderboard?nutrient=protein&limit=1');
});

test('a post needs a title, a text or a picture', async () => {
  const { client, requests } = recordedClient();
  const empty = { title: ' ', body: '' };
  // A picture address of blanks doesn't count as a picture.
  await expect(client.createCirclePost({ ...empty, imageUrls: [' '] })).rejects.toThrow('请输入动态内容');
  // Both the id and the content are unusable here; the message shows that the id is checked first.
  await expect(client.updateCirclePost(' ', empty)).rejects.toThrow('缺少动态 ID');
  // A picture alone is enough, and the blank title is sent as an empty text.
  await client.createCirclePost({ ...empty, imageUrls: ['/a.jpg'] });
  expect(requests.map(({ body }) => body)).toEqual([
    { title: '', body: '', image_urls: ['/a.jpg'], nutrition: {} },
  ]);
});

test('notifications come by the page and kind, and no ids mark all of them', async () => {
  const { client, requests } = recordedClient();
  await client.listCommunityNotifications(1);
  // The offset 2.7 is cut to the whole number 2. The call before it gives a plain number, which
  // becomes the limit and leaves the offset out of the query.
  await client.listCommunityNotifications({ limit: 500, offset: 2.7, type: 'comment' });
  await client.markCommunityNotificationsRead();
  expect(requests.map(({ url }) => url)).toEqual([
    '/api/community/notifications?limit=1',
    '/api/community/notifications?offset=2&limit=100&type=comment',
    '/api/community/notifications/read',
  ]);
  // The empty list is sent explicitly rather than left out, as it is what stands for all
  // notifications.
  expect(requests[2]?.body).toEqual({ notification_ids: [] });
});
