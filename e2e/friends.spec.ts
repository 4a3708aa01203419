/*
 * Follows how people become connected and part again: friend requests, deleting, blocking, and
 * following within a list. Actions are made to fail once and then repeated, so the page must
 * report the failure and leave the way open for a second try. Badges and counts on the page change
 * with each step, so the order of steps within a test matters. Newcomers are created through the
 * API, because the demo data alone doesn't fill enough of the list.
 */
import { apiPerson } from './apiPerson';
import { expect, test } from './fixtures';
import { DEMO } from './localBackend';
import { answer, button, dialog, tab } from './locators';

test('requests are answered and withdrawn, friends deleted, blocked and unblocked; the badges follow', async ({
  page,
  backend,
  signIn,
  fail,
  shot,
}) => {
  await backend.dev('PUT /dev/company', { awake: false });
  const me = await signIn();

  // Whoever asks a person who has asked them becomes their friend.
  await backend.dev('POST /dev/friend-requests', { from: '青禾素食', to: DEMO.phone });
  await page.goto('/');
  await page.getByRole('tab', { name: '圈子' }).tap();
  // The request just made is one of the 3. Adding that person settles it, which leaves the 2
  // expected further down.
  await expect(button(page, '好友管理，3 条未读')).toBeVisible();
  await button(page, '添加好友').tap();
  await page.getByRole('textbox', { name: '好友昵称' }).fill('青禾素食');
  await button(page, '搜索好友').tap();
  await button(page, '添加好友青禾素食').tap();
  await expect(page.getByText('已添加', { exact: true })).toBeVisible();
  await button(page, '关闭添加好友').first().tap();

  await button(page, '好友管理，2 条未读').tap();
  await expect(tab(page, '收到请求，2项')).toHaveAttribute('aria-selected', 'true');
  // The fault strikes once, so the same button must still be there and work the second time.
  await fail('POST /api/friend/request/{requestId}/respond');
  await button(page, '接受糖糖妈妈的好友申请').tap();
  await expect(page.getByText(/^接受失败：/)).toBeVisible();
  await button(page, '接受糖糖妈妈的好友申请').tap();
  await expect(page.getByText('已添加糖糖妈妈为好友')).toBeVisible();
  await button(page, '拒绝小鱼还在读研的好友申请').tap();
  await answer(page, '拒绝好友申请', '拒绝');
  // Of the two requests one was accepted and one refused, so none is left to count.
  await expect(tab(page, '收到请求')).toBeVisible();
  await shot('friends-answered');

  await tab(page, '我发起的，1项').tap();
  await button(page, '撤销对阿凯吃五顿的好友申请').tap();
  await answer(page, '撤销申请', '撤销');
  await expect(page.getByText('已撤销对阿凯吃五顿的好友申请')).toBeVisible();
  await expect(tab(page, '我发起的')).toBeVisible();

  // Two people were added above, so the 6 are 4 earlier friends and 2 new ones.
  await tab(page, '好友列表，6项').tap();
  await page.getByRole('textbox', { name: '搜索好友昵称' }).fill('阿月');
  await expect(button(page, /^管理好友/)).toHaveCount(1);
  await button(page, '管理好友阿月的便当').tap();
  await button(page, '删除好友阿月的便当').tap();
  await fail('DELETE /api/friend/{userId}');
  const question = dialog(page, '确定删除好友');
  // Tapped within the open question, which has to stay and show the failure. The second attempt
  // below answers that same question.
  await question.getByRole('button', { name: '删除', exact: true }).tap();
  await expect(question.getByText(/^操作失败：/)).toBeVisible();
  await shot('friends-not-deleted');
  await answer(page, '删除好友', '删除');
  // The search for the deleted friend is still active, so the list is empty though other friends
  // remain. It has to be cleared before the next one can be found.
  await expect(page.getByText('未找到好友')).toBeVisible();
  await button(page, '清除搜索关键词').tap();
  await button(page, '管理好友大川在跑步').tap();
  await button(page, '拉黑大川在跑步').tap();
  await answer(page, '拉黑用户', '拉黑');
  await tab(page, '黑名单，1项').tap();
  // A ratio of 1 demands that the whole tab is visible, not just its edge.
  await expect(tab(page, '黑名单，1项')).toBeInViewport({ ratio: 1 });
  await expect(page.getByText(/^拉黑于 /)).toBeVisible();
  await button(page, '解除对大川在跑步的拉黑').tap();
  await answer(page, '解除拉黑', '解除');
  await expect(page.getByText('黑名单为空')).toBeVisible();

  const { list: friends = [] } = await me.listFriends();
  // Of 6 friends one was deleted and one blocked. Unblocking doesn't restore the friendship, so 4
  // remain.
  expect(friends.map(({ nickname }) => nickname)).toEqual([
    '糖糖妈妈',
    '青禾素食',
    '重庆胃在上海',
    '夜班护士小林',
  ]);
  await button(page, '返回').tap();
  await expect(button(page, '好友管理')).toBeVisible();
});

test('a newcomer finds the friends page empty, once it loads, and the way to other people', async ({
  page,
  signUp,
  fail,
}) => {
  await signUp();
  // Only the list of blocked people fails, yet the page must offer to load again instead of
  // claiming that there are no friends.
  await fail('GET /api/friend/blocks');
  await page.goto('/');
  await page.getByRole('tab', { name: /^我的/ }).tap();
  await button(page, /^好友管理/).tap();
  await button(page, '重新加载好友数据').tap();
  await expect(page.getByText('还没有好友')).toBeVisible();
  await button(page, '去圈子添加好友').tap();
  await expect(page.getByRole('tab', { name: '圈子' })).toHaveAttribute('aria-selected', 'true');
});

test('people are followed and unfollowed within a list, and nobody further down is left out', async ({
  page,
  backend,
  signIn,
  fail,
  shot,
}) => {
  await backend.dev('PUT /dev/company', { awake: false });
  const me = await signIn();
  const { id } = await me.getUserProfile();
  // With those whom the demo account follows, they fill more than a page.
  const newcomers = Array.from({ length: 20 }, async (_, index) => {
    // Each newcomer gets a client of their own, since all twenty sign up at the same time and
    // their sessions must not mix.
    const { client } = apiPerson(backend.address);
    await client.registerWithPassword({ phone: String(13912345600 + index), password: 'one-of-many' });
    await client.updateUserProfile({ nickname: `新食友${index}号` });
    return (await client.getUserProfile()).id;
  });
  // All of them must exist first; then they are followed one after another.
  for (const newcomer of await Promise.all(newcomers)) await me.followUser(newcomer, false);
  // The limit of 100 fetches the whole list at once, so it can serve as the measure for what the
  // page loads bit by bit.
  const { list: followed = [] } = await me.getFollowing(id, 0, 100);
  // Finds a person on the page by their position in the list as it was before anybody was
  // unfollowed.
  const row = (index: number) => button(page, `查看${followed[index]!.nickname}的个人主页`);

  await page.goto(`/profile?pf=${id}`);
  await button(page, `关注，${followed.length} 人`).tap();
  // Unfollowing before the rest is loaded is the point: the backend's list gets shorter while the
  // page is partway through it.
  await button(page, `取消关注${followed[0]!.nickname}`).tap();
  await expect(page.getByText(`已取消关注${followed[0]!.nickname}`)).toBeVisible();
  // Scrolling to the last row can bring further rows, so it is repeated until the last person
  // appears. The short timeout keeps a single try from using up the time.
  await expect(async () => {
    await button(page, /的个人主页$/)
      .last()
      .scrollIntoViewIfNeeded();
    await expect(row(followed.length - 1)).toBeVisible({ timeout: 500 });
  }).toPass();
  // Suppose the first page held rows 0 to 19. After the unfollowing, row 20 has moved to place 19,
  // and loading on from place 20 would skip it.
  await expect(row(20)).toBeAttached();
  await shot('following');

  // Of those whom somebody else follows, the app has to ask one by one.
  const friend = followed.at(-1)!;
  await row(followed.length - 1).tap();
  const { list: theirs = [] } = await me.getFollowing(friend.id!);
  await button(page, `关注，${theirs.length} 人`).filter({ visible: true }).tap();
  // The lookahead leaves out the button with the number of people followed, and the anchor leaves
  // out those that begin with "取消关注".
  const stranger = button(page, /^关注(?!，)/)
    .filter({ visible: true })
    .first();
  // Cuts off the two characters of "关注", so "关注小林" would give "小林". The name is needed because the
  // locator is looked up anew at each use and would move on to somebody else once this person is
  // followed.
  const name = (await stranger.getAttribute('aria-label'))!.slice(2);
  await fail('POST /api/user/{userId}/follow');
  await stranger.tap();
  await expect(page.getByText(/^关注失败：/)).toBeVisible();
  // Rows of a page that is now hidden could bear the same name, so only visible buttons count.
  await button(page, `关注${name}`).filter({ visible: true }).tap();
  await expect(button(page, `取消关注${name}`).filter({ visible: true })).toBeVisible();
  await expect(page.getByText(`已关注${name}`)).toBeVisible();
});
