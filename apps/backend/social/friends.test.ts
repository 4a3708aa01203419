/*
 * Tests friend requests, search, blocks, invites, private messages and weekly boards through the
 * API clients, much as an app would call them. Before each test a new backend is made with two
 * people, whose clients and ids stand in the variables below, and afterwards it is removed. Since
 * nothing is carried over, a test builds its own friendships and messages and adds further people
 * or guests when it needs them. Where age or order matters, backend.pass moves the time on.
 */
import type { VelmoraApiClient } from '@velmora/client';
import { TestBackend } from '../testing/testBackend';

let backend: TestBackend;
let ann: VelmoraApiClient;
let ben: VelmoraApiClient;
let idOfAnn: string;
let idOfBen: string;

beforeEach(async () => {
  backend = new TestBackend();
  ann = await backend.person('13800000001');
  ben = await backend.person('13800000002');
  await ann.updateUserProfile({ nickname: '安安' });
  await ben.updateUserProfile({ nickname: '本本' });
  // The ids are read from the profiles, because backend.person hands back a client.
  idOfAnn = (await ann.getUserProfile()).id;
  idOfBen = (await ben.getUserProfile()).id;
});

afterEach(() => backend.remove());

const friendsOf = async (who: VelmoraApiClient) =>
  ((await who.listFriends()).list ?? []).map(({ nickname }) => nickname);

/**
 * The overview puts the latest request first, so this is the one to answer next.
 */
const firstRequest = async (who: VelmoraApiClient) => (await who.getFriendRequestsOverview()).received![0]!;

test('a request is answered once and stays listed with its answer', async () => {
  await ben.sendFriendRequest(idOfAnn);
  // The second call meets the pending request and returns it, which is why one entry is expected
  // below.
  await ben.sendFriendRequest(idOfAnn);
  const { received = [] } = await ann.getFriendRequestsOverview();
  expect(received).toMatchObject([
    { status: 'pending', counterpart_user_id: idOfBen, counterpart_nickname: '本本' },
  ]);
  // Ben sent this request, so for him there is nothing to answer: 404, not the message for a
  // request already settled.
  await expect(ben.respondFriendRequest(received[0]!.id, 'accept')).rejects.toMatchObject({ status: 404 });
  await ann.respondFriendRequest(received[0]!.id, 'reject');
  await expect(ann.respondFriendRequest(received[0]!.id, 'accept')).rejects.toThrow('已经处理过');
  expect((await ben.getFriendRequestsOverview()).sent).toMatchObject([{ status: 'rejected' }]);

  // Asking after a rejection opens the same request again instead of adding a second one.
  await ben.sendFriendRequest(idOfAnn);
  await ann.respondFriendRequest((await firstRequest(ann)).id, 'accept');
  expect([await friendsOf(ann), await friendsOf(ben)]).toEqual([['本本'], ['安安']]);
  await expect(ben.sendFriendRequest(idOfAnn)).rejects.toThrow('已经是好友');
  await ben.deleteFriend(idOfAnn);
  expect(await ann.getFriendCount()).toEqual({ count: 0 });
  // The accepted request outlives the friendship; ending it drops pending requests at most.
  expect(await firstRequest(ann)).toMatchObject({ status: 'accepted' });
});

test('whoever asks a person who has asked them becomes their friend', async () => {
  await ben.sendFriendRequest(idOfAnn);
  // Ann does not answer but asks in turn. Her call finds Ben's pending request and accepts it, so
  // no respondFriendRequest is needed.
  await ann.sendFriendRequest(idOfBen);
  expect([await friendsOf(ann), await friendsOf(ben)]).toEqual([['本本'], ['安安']]);
  expect(await firstRequest(ann)).toMatchObject({ status: 'accepted' });
});

test('people are found by a part of their name or by their whole number, which is told to nobody', async () => {
  const found = { list: [{ id: idOfAnn, nickname: '安安', is_friend: false, is_pending: false }] };
  // All three come down to the same digits: "+86 138-0000-0001" becomes 8613800000001, whose last
  // eleven are 13800000001.
  const numbers = ['13800000001', '138 0000 0001', '+86 138-0000-0001'];
  for (const search of [{ nickname: '安' }, ...numbers.map((telephone) => ({ telephone }))]) {
    const answer = await ben.searchFriends(search);
    expect(answer).toMatchObject(found);
    // The whole answer is searched as text, so the number would be noticed under any key.
    expect(JSON.stringify(answer)).not.toContain('1380000');
  }
  // One digit is missing, and a number has to match as a whole, unlike a name.
  expect(await ben.searchFriends({ telephone: '1380000000' })).toEqual({ list: [] });
  // Who does not want to be found is missing even for somebody who knows the full number.
  await ann.updateUserProfile({ searchable: false });
  expect(await ben.searchFriends({ telephone: '13800000001' })).toEqual({ list: [] });
});

test('a block ends the friendship and keeps both from each other, until it is lifted', async () => {
  await ben.sendFriendRequest(idOfAnn);
  await ann.sendFriendRequest(idOfBen);
  await ann.createCirclePost({ title: '便当日记', body: '' });
  const [carl, dora] = [await backend.person('13800000003'), await backend.person('13800000004')];
  await carl.createCirclePost({ title: '大家好', body: '' });
  const { target_id: targetId = '' } = (await carl.communityGetFeed()).list![0]!;
  const target = { targetId, targetType: 'circle_post' } as const;
  const { comment } = await ben.communityAddComment({ ...target, content: '你好' });
  // Dora replies to Ben on Carl's post, so that a person outside the block stands in a thread
  // begun by the blocked one.
  await dora.communityAddComment({ ...target, content: '你也好', parentCommentId: comment!.id });
  await ben.sendPrivateMessage(idOfAnn, '在吗');
  await ann.blockUser(idOfBen);
  const chats = async (who: VelmoraApiClient) => (await who.listConversations()).list?.length;
  // Ann, who blocks, loses the conversation from her list, while Ben keeps it in his.
  expect([await chats(ann), await chats(ben)]).toEqual([0, 1]);
  expect(await ann.getUnreadPrivateMessageCount()).toEqual({ count: 0 });
  // Ann sees neither comment: Dora's reply goes with the thread that Ben began, though Dora is not
  // blocked. Carl, whom the block does not concern, still sees both.
  expect((await ann.communityGetContext(targetId, 'circle_post')).item!.comments).toEqual([]);
  expect((await carl.communityGetContext(targetId, 'circle_post')).item!.comments).toHaveLength(2);
  // With Carl's post gone, Ann's is the one left, so the empty feed that Ben gets below can be put
  // down to the block.
  await carl.deleteCirclePost(targetId);
  expect([await friendsOf(ann), await friendsOf(ben)]).toEqual([[], []]);
  expect(await ann.listBlockedUsers()).toMatchObject({
    list: [{ blocked_user_id: idOfBen, nickname: '本本' }],
  });
  // The same block as told to Ben: it is not his, but it counts for either side.
  expect(await ben.getFriendBlockStatus(idOfAnn)).toEqual({
    is_blocked_by_me: false,
    has_blocked_me: true,
    blocked_either: true,
  });
  expect((await ben.communityGetFeed()).list).toEqual([]);
  // The block works both ways: Ann, who set it, cannot write to Ben either.
  for (const attempt of [
    ben.sendFriendRequest(idOfAnn),
    ben.sendPrivateMessage(idOfAnn, '在吗'),
    ann.sendPrivateMessage(idOfBen, '在吗'),
    ben.followUser(idOfAnn, false),
  ]) {
    await expect(attempt).rejects.toMatchObject({ status: 403 });
  }
  await ann.unblockUser(idOfBen);
  await ben.sendPrivateMessage(idOfAnn, '和好吧');
  // One, not two: the message that was unread when the block began does not come back.
  expect(await ann.getUnreadPrivateMessageCount()).toEqual({ count: 1 });
});

test('an invite, handed over twice, sends one request, which the inviter accepts', async () => {
  const { invite_code: code = '' } = await ann.getInviteProfile(idOfAnn);
  const guest = backend.guest();
  // A guest without an account can look up the inviter, and the code is accepted in small letters
  // too.
  expect(await guest.getInviteProfileByCode(code.toLowerCase())).toEqual({
    id: idOfAnn,
    user_id: idOfAnn,
    nickname: '安安',
    avatar: '',
    invite_code: code,
  });
  // Registering with the code already sends the request. Accepting the same code afterwards
  // reports request_sent, and Ann still has a single request.
  await guest.registerWithPassword({ phone: '13800000003', password: 'correct horse', inviteCode: code });
  expect(await guest.acceptInvite(code)).toMatchObject({ is_friend: false, status: 'request_sent' });
  const { received = [] } = await ann.getFriendRequestsOverview();
  expect(received).toHaveLength(1);
  await ann.respondFriendRequest(received[0]!.id, 'accept');
  expect(await guest.resolveInvite(code)).toMatchObject({ is_friend: true, status: 'already_friend' });
  // The inviter's own code is recognised and answered with is_self instead of an error.
  expect(await ann.acceptInvite(code)).toMatchObject({ is_self: true });
  await expect(guest.acceptInvite('NOBODYS')).rejects.toThrow('邀请码无效');
});

test('messages arrive newest first, are counted until read, and can be taken back for a while', async () => {
  await ann.sendPrivateMessage(idOfBen, '第一条');
  // Time passes between the messages, so that their order does not hang on equal dates.
  await backend.pass(60);
  const sent = await ann.sendPrivateMessage(idOfBen, '第二条');
  await backend.pass(60);
  await ben.sendPrivateMessage(idOfAnn, '收到');
  const read = async (who: VelmoraApiClient, peer: string, offset = 0, limit = 20) => {
    const { list = [], has_more } = await who.getConversation(peer, offset, limit);
    return [list.map(({ content }) => content), has_more];
  };
  // The offset counts from the newest message: of three, the first page of two leaves one, so
  // has_more is true, and offset 2 reaches the last.
  expect(await read(ben, idOfAnn, 0, 2)).toEqual([['收到', '第二条'], true]);
  expect(await read(ben, idOfAnn, 2, 2)).toEqual([['第一条'], false]);
  // Two unread are the ones from Ann; the last message is Ben's own and does not count for him.
  expect(await ben.listConversations()).toMatchObject({
    list: [{ user_id: idOfAnn, nickname: '安安', unread_count: 2, last_message: { sender_id: idOfBen } }],
  });
  await ben.markConversationRead(idOfAnn);
  expect(await ben.getUnreadPrivateMessageCount()).toEqual({ count: 0 });
  // Ben's reading changes his own count alone; his message to Ann is still unread.
  expect(await ann.getUnreadPrivateMessageCount()).toEqual({ count: 1 });

  // Ben received this message, and taking back is for the sender; Ann's call on the same id then
  // succeeds.
  await expect(ben.deletePrivateMessage(sent.id!)).rejects.toMatchObject({ status: 404 });
  await ann.deletePrivateMessage(sent.id!);
  expect(await read(ben, idOfAnn)).toEqual([['收到', '第一条'], false]);
  await backend.pass(15 * 60);
  const { list = [] } = await ben.getConversation(idOfAnn);
  // The first in the list is Ben's own message, so the refusal is about its age and not about who
  // wrote it.
  await expect(ben.deletePrivateMessage(list[0]!.id!)).rejects.toThrow('超过 15 分钟');
});

test('the weekly boards follow what is recorded from Monday on', async () => {
  const eat = (who: VelmoraApiClient, date: string) =>
    who.saveFoodRecord({
      meal_type: 'lunch',
      entry_type: 'food_library',
      date,
      items: [{ name: '面', weight: 300, ratio: 100, intake: 300, nutrients: { calories: 1800 } }],
      ...{ total_calories: 0, total_protein: 0, total_carbs: 0, total_fat: 0, total_weight_grams: 0 },
    });
  // 2026-05-18 is a Monday. Ann's meal of the 17th belongs to the week before, which leaves her
  // one day, while Ben has two.
  await eat(ann, '2026-05-18');
  await eat(ann, '2026-05-17');
  await eat(ben, '2026-05-18');
  await eat(ben, '2026-05-19');
  expect(await ann.communityGetCheckinLeaderboard()).toMatchObject({
    week_start: '05-18',
    week_end: '05-24',
    list: [
      { rank: 1, user_id: idOfBen, checkin_count: 2, is_me: false },
      { rank: 2, user_id: idOfAnn, checkin_count: 1, is_me: true },
    ],
  });
  const { list = [] } = await ann.communityGetHealthLeaderboard();
  // An array has to match in length too, so this also says that Ann stands alone on this board.
  expect(list).toMatchObject([{ user_id: idOfAnn, recorded_days: 1, stability_points: 10 }]);
  const points = async () => (await ann.communityGetHealthLeaderboard()).list![0]!.diet_quality_points!;
  const before = await points();
  // She ate 1800 kcal that day, so a target of 1000 makes the same meal fit worse and costs
  // points.
  await ann.updateDashboardTargets({ calorie_target: 1000, target_date: '2026-05-18' });
  expect(await points()).toBeLessThan(before);
  // The notes speak of a pregnancy in its 32nd week. The points return to their former value, so
  // the low target no longer weighs on them.
  await ann.updateHealthProfile({ health_notes: '孕32周' });
  expect(await points()).toBe(before);
  // Keeping the records private takes Ben off the board that he led.
  await ben.updateUserProfile({ public_records: false });
  expect((await ann.communityGetCheckinLeaderboard()).list).toHaveLength(1);
  const iron = await backend.guest().communityGetFoodNutrientLeaderboard('iron', 3);
  const values = iron.list!.map(({ value }) => value);
  // Sorting works in place, so a copy is sorted; comparing with the untouched list proves the
  // falling order.
  expect([iron.unit, values.length, values]).toEqual(['mg', 3, [...values].sort((a, b) => b - a)]);
});
