/*
 * Checks how the demo people behave while time passes. Each test gets a fresh backend with the
 * demo account, a second person who acts as the client, and the id of one demo person found by
 * nickname. backend.pass moves the clock on by seconds, during which the company task has its
 * rounds; the dev routes switch the people off and on, speak for them, or fill the feed.
 */
import type { VelmoraApiClient } from '@velmora/client';
import { TestBackend } from '../testing/testBackend';

let backend: TestBackend;
let me: VelmoraApiClient;
let bento: string;

beforeEach(async () => {
  backend = new TestBackend({ demo: { phone: '13800000001', password: 'yinshi2026' } });
  me = await backend.person('13800000002');
  bento = (await me.searchFriends('便当')).list![0]!.id;
});

afterEach(() => backend.remove());

test('people answer whoever turns to them, and look at what somebody has just shared', async () => {
  await me.createCirclePost({ title: '第一次发动态', body: '' });
  await me.sendFriendRequest(bento);
  await me.sendPrivateMessage(bento, '在吗');
  await me.sendPrivateMessage(bento, '今天吃什么');
  const { list: entries = [] } = await me.communityGetFeed({ params: { author_id: bento } });
  const { target_id: targetId = '', target_type: targetType } = entries[0]!;
  await me.communityAddComment({ targetId, targetType, content: '看起来很好吃' });
  // Five minutes cover each delay in company.ts: 20 seconds for a request, 25 for a comment, 40
  // for a like, and 90 to 150 for a remark below the new post.
  await backend.pass(5 * 60);
  expect((await me.listFriends()).list).toMatchObject([{ nickname: '阿月的便当' }]);
  // Two messages were sent but only one reply comes, since answering the latest marks the earlier
  // one as read too.
  expect((await me.getConversation(bento)).list).toHaveLength(3);
  const kinds = (await me.listCommunityNotifications()).list!.map((news) => news.notification_type);
  expect(kinds).toEqual(expect.arrayContaining(['like_received', 'comment_received', 'reply_received']));
});

test('what happened before the backend started is left alone', async () => {
  const owner = backend.guest();
  await owner.loginWithPassword({ phone: '13800000001', password: 'yinshi2026' });
  const waiting = async () => [
    (await owner.listCommunityNotifications()).unread_count,
    (await owner.getUnreadPrivateMessageCount()).count,
    (await owner.getFriendRequestsOverview()).sent![0]!.status,
  ];
  const before = await waiting();
  // Half an hour also stays below the 45 minutes after which somebody first does something
  // unasked, so nothing else can change these counts.
  await backend.pass(30 * 60);
  expect(await waiting()).toEqual(before);
});

test('while the backend runs they go on with their lives, unless they are told to sleep', async () => {
  const latest = async () => (await me.communityGetFeed({ limit: 1 })).list![0]!.record.created_at!;
  const noon = await latest();
  await backend.dev('PUT /dev/company', { awake: false });
  // While asleep the task still plans its next round but returns before anybody acts, which is why
  // waking them later is enough.
  await backend.pass(4 * 3600);
  expect(await latest()).toBe(noon);
  await backend.dev('PUT /dev/company', { awake: true });
  await backend.pass(4 * 3600);
  expect(Date.parse(await latest())).toBeGreaterThan(Date.parse(noon) + 4 * 3_600_000);

  await backend.dev('POST /dev/company', {
    from: '大川在跑步',
    does: 'message',
    to: '13800000002',
    text: '明早六点',
  });
  const { list: conversations = [] } = await me.listConversations();
  expect(conversations[0]).toMatchObject({ nickname: '大川在跑步', last_message: { content: '明早六点' } });
});

test('the feed can be filled for measuring', async () => {
  await backend.dev('POST /dev/feed', { entries: 700 });
  const page = (offset: number) => me.communityGetFeed({ offset, limit: 10 });
  // Ten entries from offset 690 end at entry 700, so has_more being false shows that not one too
  // many was added.
  expect(await page(690)).toMatchObject({ list: { length: 10 }, has_more: false });
});
