/*
 * Tests feed, comments, likes, search, posts and profiles through the client, as two people would
 * use them. Every test starts with a new backend on which Ann and Ben have just joined and have no
 * tie to each other; usually Ann shares something and Ben looks at it. Time moves through
 * backend.pass, which gives entries distinct times and lets delayed tasks run. Most checks compare
 * what the owner sees with what somebody else sees.
 */
import type { VelmoraApiClient } from '@velmora/client';
import { TestBackend } from '../testing/testBackend';

let backend: TestBackend;
let ann: VelmoraApiClient;
let ben: VelmoraApiClient;
let idOfAnn: string;
let idOfBen: string;

/**
 * Signs a person in by phone number and gives them a name; the tuple lets beforeEach fill client
 * and id in one assignment.
 */
async function join(phone: string, nickname: string) {
  const client = await backend.person(phone);
  await client.updateUserProfile({ nickname });
  return [client, (await client.getUserProfile()).id] as const;
}

beforeEach(async () => {
  backend = new TestBackend();
  [ann, idOfAnn] = await join('13800000001', '安安');
  [ben, idOfBen] = await join('13800000002', '本本');
});

afterEach(() => backend.remove());

/**
 * Half of the 200 g is eaten, so an entry should count 232 × 50 % = 116 calories and 2 × 50 % = 1
 * fiber.
 */
const rice = { name: '米饭', weight: 200, ratio: 50, intake: 100, nutrients: { calories: 232, fiber: 2 } };
/**
 * Zeros on purpose: the 116 calories expected further down can then only come from the items.
 */
const totals = {
  total_calories: 0,
  total_protein: 0,
  total_carbs: 0,
  total_fat: 0,
  total_weight_grams: 0,
};

const eat = (who: VelmoraApiClient) =>
  who.saveFoodRecord({
    meal_type: 'lunch',
    entry_type: 'food_library',
    diet_goal: 'fat_loss',
    eating_mood: 'stressed',
    items: [rice],
    ...totals,
  });

/**
 * An exercise has no title and is named by its description instead.
 */
const titles = async (who: VelmoraApiClient, params?: Parameters<typeof who.communityGetFeed>[0]) =>
  ((await who.communityGetFeed(params)).list ?? []).map(({ record }) => record.title ?? record.exercise_desc);

/**
 * Shares a meal, an exercise and a post, in this order and 60 apart, so that sorting by time has
 * one right result. Gives back the id of the meal.
 */
async function shareOneOfEach() {
  const { id } = await eat(ann);
  await backend.pass(60);
  await ann.createExerciseLog({ exerciseDesc: '跑步30分钟', date: '2026-05-19' });
  await backend.pass(60);
  await ann.createCirclePost({ title: '便当日记', body: '三十天了', nutrition: { total_calories: 0 } });
  return id;
}

test('the feed is made of what people store, the latest first, and can be narrowed', async () => {
  await shareOneOfEach();
  expect(await titles(ben)).toEqual(['便当日记', '跑步30分钟', '米饭']);
  // Skipping one and taking one leaves the middle entry of the three.
  expect(await titles(ben, { limit: 1, offset: 1 })).toEqual(['跑步30分钟']);
  for (const [params, found] of [
    [{ content_type: 'exercise_log' }, ['跑步30分钟']],
    [{ diet_goal: 'fat_loss' }, ['米饭']],
    [{ meal_type: 'breakfast' }, []],
    [{ author_scope: 'all' }, []],
    [{ author_scope: 'priority', priority_author_ids: [idOfAnn] }, ['便当日记', '跑步30分钟', '米饭']],
    [{ author_scope: 'priority' }, []],
    [{ author_scope: 'all', author_id: idOfBen }, []],
  ] as const) {
    // The params stand on both sides so that a failure shows which row it was. The cast is there
    // because the rows are literal types that the client's parameter type wouldn't take together.
    expect([params, await titles(ben, { params: { ...params } as {} })]).toEqual([params, found]);
  }
  const { list = [], has_more } = await backend.guest().communityGetPublicFeed({ limit: 2 });
  // Three entries exist and two were asked for, so there must be more.
  expect([list.length, has_more]).toEqual([2, true]);
  // The post was written with 0 calories, and this must come back as 0 rather than as missing.
  expect(list[0]!.record).toMatchObject({ total_calories: 0, nutrition: { total_calories: 0 } });
  // The day it counts to, where the editor of the exercise looks for it.
  expect(list[1]!.record.record_time).toMatch(/^2026-05-19T/);
});

test('an entry shows all its foods on its own page, but not how the eater felt', async () => {
  const { id } = await eat(ann);
  const { item } = await ben.communityGetContext(id);
  expect(item).toMatchObject({ is_mine: false, author: { id: idOfAnn, nickname: '安安' } });
  expect(item!.record).toMatchObject({ total_calories: 116, fiber: 1, items: [rice] });
  // Searches the whole answer as text, so the mood and the phone number are found in whatever
  // field they might turn up.
  expect(JSON.stringify(item)).not.toMatch(/stressed|13800000001/);
});

test('what somebody weighs and aims at is told to nobody else', async () => {
  await ann.updateHealthProfile({ diet_goal: 'fat_loss' });
  await shareOneOfEach();
  const records = async (who: VelmoraApiClient) =>
    ((await who.communityGetPublicFeed()).list ?? []).map(({ record }) => record);
  // Ann does find her weight in her own list. Without this, the check on the others would also
  // pass if the word had simply changed.
  expect(JSON.stringify(await records(ann))).toContain('体重');
  for (const who of [ben, backend.guest()]) {
    // Latest first: the post, then the exercise; the meal comes third and isn't looked at.
    const [post, exercise] = await records(who);
    expect(post!.diet_goal).toBeUndefined();
    // With the effort and the energy beside it, the weight could be worked out.
    expect(JSON.stringify(exercise)).not.toMatch(/体重|MET/);
  }
});

test('what somebody keeps to themselves is in no list and can’t be opened by its id', async () => {
  const meal = await shareOneOfEach();
  await ann.updateUserProfile({ public_records: false });
  expect(await titles(ben)).toEqual([]);
  // The setting hides all three kinds of entry from others, but not from their owner.
  expect(await titles(ann)).toHaveLength(3);
  for (const attempt of [
    ben.communityGetContext(meal),
    ben.communityLike(meal),
    ben.communityAddComment({ targetId: meal, content: '好吃吗' }),
  ]) {
    // Reading, liking and commenting are all refused with 404, so the answer doesn't reveal that
    // the meal exists.
    await expect(attempt).rejects.toMatchObject({ status: 404 });
  }
  expect(await ben.communitySearch({ keyword: '米饭' })).toMatchObject({ list: [], content_count: 0 });
});

test('likes count once, comments stand in threads, and both are told to whom they concern', async () => {
  const { id } = await eat(ann);
  await ben.communityLike(id);
  // Repeated on purpose: with Ann's own like below, the count must be 2 and not 3.
  await ben.communityLike(id);
  await ann.communityLike(id);
  const { comment } = await ben.communityAddComment({ targetId: id, content: '看着真香' });
  const { comment: reply } = await ann.communityAddComment({
    targetId: id,
    content: '谢谢',
    parentCommentId: comment!.id,
    replyToUserId: idOfBen,
  });
  // Answers the reply, not the first comment. addComment moves it below the first one, and as
  // nobody is named as the person answered, it takes the author of the reply, Ann.
  const { comment: last } = await ben.communityAddComment({
    targetId: id,
    content: '求做法',
    parentCommentId: reply!.id,
  });
  expect(last).toMatchObject({ parent_comment_id: comment!.id, reply_to_nickname: '安安' });

  const [entry] = (await ann.communityGetFeed({ commentsLimit: 2 })).list!;
  expect(entry).toMatchObject({ liked: true, like_count: 2, comment_count: 3 });
  // With a limit of two, the latest comments are kept and the first one drops out, while
  // comment_count still says 3.
  expect(entry!.comments!.map(({ content }) => content)).toEqual(['谢谢', '求做法']);

  const kinds = async (who: VelmoraApiClient) =>
    ((await who.listCommunityNotifications()).list ?? []).map((news) => news.notification_type);
  // Ben's last comment answers Ann on her own meal: she gets the reply notice but no comment
  // notice on top of it. Her own like and reply tell her nothing, so three notices remain.
  expect((await kinds(ann)).sort()).toEqual(['comment_received', 'like_received', 'reply_received']);
  expect(await kinds(ben)).toEqual(['reply_received']);
  expect(await ann.listCommunityNotifications({ type: 'like_received' })).toMatchObject({
    unread_count: 3,
    like_count: 1,
    comment_count: 2,
    list: [{ actor: { nickname: '本本' }, target_id: id, target_type: 'food_record', is_read: false }],
  });
  expect(await ann.markCommunityNotificationsRead()).toEqual({ unread_count: 0 });

  // The one who shared the meal may delete a comment; the answers below it go with it.
  await expect(ben.communityDeleteComment({ targetId: id, commentId: reply!.id })).rejects.toMatchObject({
    status: 403,
  });
  // Both replies hang directly below this comment, so deleting it removes all three and their
  // notices.
  await ann.communityDeleteComment({ targetId: id, commentId: comment!.id });
  await ben.communityUnlike(id);
  // Ann's own like is the one that remains.
  expect((await ann.communityGetContext(id)).item).toMatchObject({ like_count: 1, comments: [] });
  expect([await kinds(ann), await kinds(ben)]).toEqual([[], []]);
});

test('on the page of an entry, answers stand below what they answer', async () => {
  const { id: targetId } = await eat(ann);
  const { comment: first } = await ben.communityAddComment({ targetId, content: '看着真香' });
  await backend.pass(60);
  await ben.communityAddComment({ targetId, content: '补充一句' });
  await backend.pass(60);
  // Written last but expected second: the order by time alone would put it after the unrelated
  // remark.
  await ann.communityAddComment({ targetId, content: '谢谢', parentCommentId: first!.id });
  const { comments = [] } = (await ben.communityGetContext(targetId)).item!;
  expect(comments.map(({ content }) => content)).toEqual(['看着真香', '谢谢', '补充一句']);
});

test('a comment with a forbidden word is seen by its author alone and vanishes after a moment', async () => {
  const { id } = await eat(ann);
  // The characters are set apart by spaces, and the comment is expected to be caught all the same.
  await ben.communityAddComment({ targetId: id, content: '想瘦 加 微 信 详聊' });
  const count = async (who: VelmoraApiClient) => (await who.communityGetContext(id)).item!.comment_count;
  // The count depends on who asks: until it is removed, the rejected comment exists for Ben only.
  expect([await count(ann), await count(ben)]).toEqual([0, 1]);
  // Goes past the 3000 ms after which rejectComment is due.
  await backend.pass(5);
  expect(await count(ben)).toBe(0);
  expect((await ben.listCommunityNotifications()).list).toMatchObject([
    { notification_type: 'comment_rejected', target_id: id },
  ]);
  // addComment either schedules the removal or tells the others, so Ann never hears of this
  // comment.
  expect((await ann.listCommunityNotifications()).list).toEqual([]);
});

test('searches find entries by their words and people by their names, if they let themselves be found', async () => {
  await shareOneOfEach();
  expect(await ben.communitySearch({ keyword: '便当' })).toMatchObject({
    list: [{ target_type: 'circle_post', title: '便当日记', author: { id: idOfAnn } }],
    content_count: 1,
    user_count: 0,
  });
  // One character is enough to find 安安, as names are matched in part.
  expect(await ben.communitySearch({ keyword: '安', tab: 'users' })).toMatchObject({
    list: [{ id: idOfAnn, is_self: false, is_friend: false }],
  });
  await ann.updateUserProfile({ searchable: false });
  expect(await ben.communitySearch({ keyword: '安', tab: 'users' })).toMatchObject({ list: [] });
  // Who can't be found by others still finds themselves.
  expect(await ann.communitySearch({ keyword: '安', tab: 'users' })).toMatchObject({ user_count: 1 });
});

test('posts are changed and deleted by their author only', async () => {
  await ann.createCirclePost({ title: '第一版', body: '' });
  // Creating the post isn't asked for its id here; Ben reads it from the feed, where it is the
  // only entry.
  const { target_id: id = '' } = (await ben.communityGetFeed()).list![0]!;
  // 404 and not 403, because changePost looks for the id among Ben's own posts.
  await expect(ben.updateCirclePost(id, { title: '不是我的', body: '' })).rejects.toMatchObject({
    status: 404,
  });
  await ann.updateCirclePost(id, { title: '第二版', body: '', nutrition: { sodium_mg: 120 } });
  await ben.communityLike(id, 'circle_post');
  const { item } = await ben.communityGetContext(id, 'circle_post');
  // Nutrition is stored as an object of its own, but the record also shows its values directly.
  expect(item).toMatchObject({ liked: true, record: { title: '第二版', sodium_mg: 120 } });
  await ann.deleteCirclePost(id);
  await expect(ben.communityGetContext(id, 'circle_post')).rejects.toMatchObject({ status: 404 });
  // The notice of Ben's like goes away with the post it was about.
  expect((await ann.listCommunityNotifications()).list).toEqual([]);
});

test('favourite meals are open to others as long as their owner wants it', async () => {
  const { id = '' } = await ann.createRecipe({ recipeName: '周一早餐', isFavorite: true, items: [rice] });
  expect(await ben.getUserFavoriteRecipes(idOfAnn)).toMatchObject({ recipes: [{ id }] });
  expect(await ben.getRecipe(id)).toMatchObject({ recipe_name: '周一早餐', user_id: idOfAnn });
  // Being allowed to read a recipe doesn't include deleting it; to Ben it is then simply not
  // found.
  await expect(ben.deleteRecipe(id)).rejects.toMatchObject({ status: 404 });
  await ann.updateUserProfile({ public_favorite_recipes: false });
  // With the setting off, the list is empty without an error, while opening the recipe by its id
  // is refused.
  expect(await ben.getUserFavoriteRecipes(idOfAnn)).toEqual({ recipes: [] });
  await expect(ben.getRecipe(id)).rejects.toMatchObject({ status: 404 });
});

test('people’s pages count followers, and are gone with the account', async () => {
  await eat(ann);
  await ben.followUser(idOfAnn, false);
  // Following twice must count as one follower below.
  await ben.followUser(idOfAnn, false);
  expect(await ben.getPublicProfile(idOfAnn)).toEqual(
    expect.objectContaining({ nickname: '安安', record_days: 1 }),
  );
  expect(await ben.getFollowStats(idOfAnn)).toEqual({
    followers_count: 1,
    following_count: 0,
    is_following: true,
  });
  // is_following is told from the side of the one who asks: Ann doesn't follow Ben back.
  expect(await ann.getFollowers(idOfAnn)).toMatchObject({
    list: [{ id: idOfBen, is_following: false }],
    has_more: false,
  });
  await ann.deleteAccount();
  await expect(ben.getPublicProfile(idOfAnn)).rejects.toMatchObject({ status: 404 });
  // The deleted account must also leave the counts of those who followed it.
  expect(await ben.getFollowStats(idOfBen)).toMatchObject({ following_count: 0 });
  expect(await titles(ben)).toEqual([]);
});
