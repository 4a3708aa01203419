/*
 * Follows, reports, blocks and unblocks another user, then edits and deletes the signed-in
 * account. The first test goes through pages that lie on top of each other, because a block must
 * reach those already open below. Faults are set just before the tap they are meant for, and the
 * same tap is then repeated to show that it works. The second test ends by deleting the account,
 * so nothing that needs it can come after.
 */
import { expect, test } from './fixtures';
import { answer, button, shown, tab } from './locators';
import { chooseFiles, foodPicture } from './pictures';

const picture = foodPicture('rice');
const FOLLOW = 'POST /api/user/{userId}/follow';

test('somebody is followed, blocked with all that they share, and met again', async ({
  page,
  backend,
  signIn,
  expectErrors,
  fail,
  shot,
}) => {
  // Requests fail here on purpose, so these statuses are announced as expected before the first of
  // them.
  expectErrors(/status of (500|404)/);
  await backend.dev('PUT /dev/company', { awake: false });
  const me = await signIn();
  const { list: found = [] } = await me.communitySearch({ keyword: '阿凯吃五顿', tab: 'users' });
  const userId = found[0]!.id;
  // The count is read first and compared with what follows, so the test does not depend on how
  // many followers he happens to have.
  const { followers_count = 0 } = await me.getFollowStats(userId);
  const followers = (count: number) => shown(page, `被关注，${count} 人`);

  await page.goto('/');
  await tab(page, '圈子').tap();
  // A locator is looked up anew at each use, so the same one finds his cards now and has to find
  // none after the block.
  const hisCards = shown(page, '查看阿凯吃五顿的主页');
  await hisCards.first().tap();
  await expect(followers(followers_count)).toBeVisible();
  await fail(FOLLOW);
  await shown(page, '关注用户').tap();
  await answer(page, '关注失败');
  await expect(followers(followers_count)).toBeVisible();
  await shown(page, '关注用户').tap();
  await expect(followers(followers_count + 1)).toBeVisible();
  await expect(shown(page, '取消关注')).toBeVisible();

  await shown(page, '更多动态操作').first().tap();
  await expect(button(page, '提交举报')).toBeDisabled();
  await page.getByRole('radio', { name: '虚假信息' }).tap();
  await button(page, '提交举报').tap();
  await answer(page, '举报已提交');

  // He is blocked from a page that lies over one of his posts.
  await shown(page, /^查看动态：/)
    .first()
    .tap();
  // From his page to his post and from there to his page again: three pages now lie over the
  // community tab, and the way back passes each of them.
  await shown(page, '查看阿凯吃五顿的主页').first().tap();
  await shown(page, '拉黑用户').tap();
  await answer(page, '拉黑用户', '拉黑');
  await answer(page, '已加入黑名单');
  await expect(page.getByText('内容不可见')).toBeVisible();
  await shot('person-blocked');
  await shown(page, '返回').tap();
  await expect(page.getByText('未找到对应动态')).toBeVisible();
  await shown(page, '返回').tap();
  await expect(shown(page, '解除拉黑')).toBeVisible();
  await shown(page, '返回').tap();
  // Waits for posts of others first. An empty list that is still loading would satisfy the count
  // of zero below as well.
  await expect(shown(page, '管理动态').or(shown(page, '更多操作')).first()).toBeVisible();
  await expect(hisCards).toHaveCount(0);

  await page.goto(`/profile?pf=${userId}`);
  await expect(page.getByText('已拉黑用户')).toBeVisible();
  await shown(page, '解除拉黑').tap();
  await answer(page, '解除拉黑', '解除');
  await answer(page, '已解除拉黑');
  const entries = shown(page, /^查看动态：/);
  // The first load brings 15 entries; the one at index 15 is the sixteenth and can only come from
  // loading more.
  await expect(entries).toHaveCount(15);
  await shown(page, '加载更多动态').tap();
  await expect(entries.nth(15)).toBeVisible();
});

test('one’s own page gets another picture and motto; in the end the account goes', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  await backend.dev('PUT /dev/company', { awake: false });
  const me = await signIn();
  const { id, avatar } = await me.getUserProfile();
  await page.goto(`/profile?pf=${id}`);
  await shown(page, '编辑个人资料').tap();
  // The wait begins before the file is chosen, since a quick response would otherwise be over
  // before anyone listened.
  const uploaded = page.waitForResponse(/upload-avatar/);
  await chooseFiles(page, '更换头像', picture);
  await uploaded;
  await expect(button(page, '保存')).toBeEnabled();
  const nickname = page.getByRole('textbox', { name: '昵称' });
  // A name of nothing but a space counts as empty. The space after the next one is cut off, as the
  // saved name shows.
  await nickname.fill(' ');
  await button(page, '保存').tap();
  await answer(page, '请输入昵称');
  await nickname.fill('小满 ');
  await page.getByRole('textbox', { name: '座右铭' }).fill('一日三餐，慢慢来');
  await button(page, '保存').tap();
  await answer(page, '已保存');
  await expect(shown(page, '编辑座右铭')).toContainText('一日三餐，慢慢来');
  await expect(shown(page, '被关注，3 人')).toBeVisible();
  await shot('own-page');
  const saved = await me.getUserProfile();
  expect(saved).toMatchObject({ nickname: '小满', motto: '一日三餐，慢慢来' });
  expect(saved.avatar).not.toBe(avatar);

  await shown(page, '编辑个人资料').tap();
  await button(page, '注销账号').tap();
  const words = page.getByRole('textbox', { name: '输入注销账号确认文案' });
  // One character short keeps the button disabled, while spaces around the full words do no harm.
  await words.fill('注销账');
  await expect(button(page, '确认注销账号')).toBeDisabled();
  await words.fill(' 注销账号 ');
  await button(page, '确认注销账号').tap();
  await answer(page, '已注销');
  await tab(page, /^我的/).tap();
  await expect(button(page, /登录/).first()).toBeVisible();
  // The client still holds the login from before, and the backend has to refuse it now.
  await expect(me.getUserProfile()).rejects.toThrow();
});
