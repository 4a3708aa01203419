/*
 * Walks through the tab of one's own account, as a guest and signed in: the terms, the contact
 * address, the group's code, colours, badges, signing out and clearing the cache. The tests start
 * at the home page and reach the tab through openMe, which loads the app anew, so a second call
 * also shows what outlives a reload. Expected figures are taken from the API or from the labels on
 * the page, not written down here.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { DEMO } from './localBackend';
import { answer, button, heading } from './locators';

/**
 * Only the beginning of the tab's name is fixed, so whatever follows it does not matter.
 */
async function openMe(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: /^我的/ }).click();
}

test('the terms open from the sign-in page and lead back to what was typed there', async ({ page }) => {
  await openMe(page);
  await button(page, '点击登录').click();
  await page.getByPlaceholder('手机号').fill(DEMO.phone);
  // Each document is recognised by its title and its last heading. The last one only has to be
  // attached, since it may lie far below the visible part.
  for (const [link, title, ending] of [
    ['《用户协议》', '用户服务协议', '七、协议变更'],
    ['《隐私政策》', '引言与适用范围', '十、运营主体与联系我们'],
  ] as const) {
    await page.getByRole('link', { name: link }).click();
    await expect(heading(page, title)).toBeVisible();
    await expect(heading(page, ending)).toBeAttached();
    await page.goBack();
    // Waits until the document has gone, so the field is read on the sign-in page that came back.
    await expect(heading(page, title)).toBeHidden();
    await expect(page.getByPlaceholder('手机号')).toHaveValue(DEMO.phone);
  }
});

test('a tap on the contact address copies it', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openMe(page);
  await button(page, '关于我们').click();
  await page.getByRole('button', { name: /官方邮箱/ }).click();
  await expect(page.getByRole('dialog')).toContainText('已复制邮箱');
  const copied = await page.evaluate(() => navigator.clipboard.readText());
  // The address itself is not repeated here: the clipboard has to hold a single word with an @
  // inside, and the dialog has to show the same one.
  expect(copied).toMatch(/^\S+@\S+$/);
  await expect(page.getByRole('dialog')).toContainText(copied);
});

test("the group's code is enlarged, closed with the back button and saved", async ({
  page,
  signIn,
  shot,
}) => {
  await signIn();
  await openMe(page);
  await button(page, '加入用户群').click();
  await button(page, '放大二维码').click();
  await expect(button(page, '关闭')).toBeVisible();
  await shot('user-group-enlarged');
  // Back closes only the enlarged picture. The button to save is used right after it, without
  // opening the page again.
  await page.goBack();
  await expect(button(page, '关闭')).toBeHidden();

  // Starts to listen before the click, or a quick download would go by unnoticed.
  const download = page.waitForEvent('download');
  await button(page, '保存到本地').click();
  expect((await download).suggestedFilename()).toBe('velmora-user-group-qr.jpg');
  await expect(page.getByRole('dialog')).toContainText('已保存到本地');
});

test('the chosen colours stay over a reload', async ({ page }) => {
  await openMe(page);
  await button(page, '切换到深色模式').click();
  // The label names the mode one can change to, so an offer of the light mode means that the dark
  // one is on.
  await expect(button(page, '切换到浅色模式')).toBeVisible();
  await openMe(page);
  await expect(button(page, '切换到浅色模式')).toBeVisible();
});

test('the figures and badges agree with the pages behind them', async ({ page, signIn, shot }) => {
  const me = await signIn();
  const { count: friends } = await me.getFriendCount();
  const { received = [] } = await me.getFriendRequestsOverview();
  // Only requests still pending count for the badge. With 3 friends and 1 such request the label
  // is 好友管理，3，1 条待处理.
  const waiting = received.filter(({ status }) => status === 'pending').length;
  await openMe(page);
  await expect(button(page, `好友管理，${friends}，${waiting} 条待处理`)).toBeVisible();
  await shot('me');

  const due = button(page, /^食物保质期，\d+ 项待处理$/);
  // Takes the number out of the label: 食物保质期，4 项待处理 gives 4.
  const badge = Number(/\d+/.exec((await due.getAttribute('aria-label'))!)![0]);
  await due.tap();
  const figures = page.getByRole('img', { name: /^(今天优先吃|即将过期|已过期) \d+ 项$/ });
  // evaluateAll reads what is there at once and does not wait, so all three figures have to be
  // present first.
  await expect(figures).toHaveCount(3);
  const counts = await figures.evaluateAll((cards) =>
    cards.map((card) => Number(/\d+/.exec(card.getAttribute('aria-label')!)![0])),
  );
  // The badge is the sum of the three figures: 1, 2 and 1 would have to stand behind a badge of 4.
  expect(counts.reduce((sum, count) => sum + count)).toBe(badge);
});

test('without an answer the page can be tried again; who signs out sees the tab of a guest', async ({
  page,
  backend,
  signIn,
  fail,
  shot,
}) => {
  const client = await signIn();
  const { nickname } = await client.getUserProfile();
  // Infinity keeps the request failing however often the page asks, until the faults are deleted
  // below; only then can the retry succeed.
  await fail('GET /api/user/profile', { message: '服务正在维护', times: Infinity });
  await openMe(page);
  await expect(page.getByText('服务正在维护')).toBeVisible();
  await backend.dev('DELETE /dev/faults');
  await button(page, '重试').click();
  await expect(heading(page, nickname!)).toBeVisible();

  await button(page, '退出登录').click();
  // Cancelling is tried first and has to leave the person signed in.
  await answer(page, '退出登录', '取消');
  await expect(heading(page, nickname!)).toBeVisible();
  await button(page, '退出登录').click();
  await answer(page, '退出登录', '退出');
  await expect(heading(page, '点击登录')).toBeVisible();
  await shot('me-guest');
  // Open to guests elsewhere, but from here it leads to one's own things.
  await button(page, '公共食物库').click();
  await expect(page.getByPlaceholder('手机号')).toBeVisible();
  await page.goBack();
  await button(page, '关于我们').click();
  await expect(page.getByRole('button', { name: /官方邮箱/ })).toBeVisible();
});

test('clearing the cache leaves the sign-in, the colours and unsent comments', async ({ page, signIn }) => {
  await signIn();
  await openMe(page);
  await button(page, '切换到深色模式').click();
  // Puts two drafts straight into the storage: one of a post, which the clearing takes away, and
  // one of a comment, which it has to keep.
  await page.evaluate(() => {
    localStorage.setItem('circle_post_draft_v2', '{}');
    localStorage.setItem('mobile_community_comment_draft_v1:me:post:1', '看着真香');
  });
  await button(page, '清除缓存').click();
  await answer(page, '首页、识别记录和圈子会在下次进入时重新加载', '清除');
  await answer(page, '已清除');
  const stored = await page.evaluate(() => Object.keys(localStorage));
  expect(stored).toContain('mobile_community_comment_draft_v1:me:post:1');
  expect(stored).not.toContain('circle_post_draft_v2');
  await openMe(page);
  await expect(button(page, '退出登录')).toBeVisible();
  await expect(button(page, '切换到浅色模式')).toBeVisible();
});
