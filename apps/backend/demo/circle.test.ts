/*
 * Signs in to the demo account while the clock stands at twenty past midnight and counts, through
 * the client, what its feed, conversations and notifications hold.
 */
import { TestBackend } from '../testing/testBackend';

test('soon after midnight too, the demo account has something to read, to answer and to scroll through', async () => {
  const login = { phone: '13800000001', password: 'yinshi2026' };
  const backend = new TestBackend({ demo: login }, new Date('2026-05-20T00:20:00+08:00'));
  const me = backend.guest();
  await me.loginWithPassword(login);
  const count = async (content_type: 'food_record' | 'exercise_log' | 'circle_post') =>
    (await me.communityGetFeed({ limit: 100, params: { content_type } })).list!.length;
  // The page limit is 100 as well, so this means at least a hundred food records, not exactly that
  // many.
  expect(await count('food_record')).toBe(100);
  expect(await count('exercise_log')).toBeGreaterThan(15);
  expect(await count('circle_post')).toBeGreaterThan(15);
  const { list: conversations = [] } = await me.listConversations();
  const lengths = conversations.map(
    async ({ user_id }) => (await me.getConversation(user_id, 0, 100)).list!.length,
  );
  expect(Math.max(...(await Promise.all(lengths)))).toBeGreaterThan(60);
  expect(await me.getUnreadPrivateMessageCount()).toEqual({ count: 2 });
  // Three is the number that readAllBut in circle.ts leaves unread.
  expect((await me.listCommunityNotifications()).unread_count).toBe(3);
  await backend.remove();
});
