/*
 * Follows one comment from the unread badge through its post and back, checking that opening it is
 * enough to have it counted as read.
 */
import { expect, test } from './fixtures';
import { DEMO } from './localBackend';
import { button, heading, tab } from './locators';

test('a comment is told of, opens its post, and no badge counts it any more', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  await backend.dev('PUT /dev/company', { awake: false });
  const me = await signIn();
  // Clears what was unread before, so that the counts of 1 below come from this comment alone.
  await me.markCommunityNotificationsRead();
  const comment = { from: '阿月的便当', does: 'comment', to: DEMO.phone, text: '看着真香' };
  await backend.dev('POST /dev/company', comment);
  await page.goto('/');
  await tab(page, '圈子').click();
  await button(page, '互动消息，1 条未读').click();

  // The pattern is open at the end, so it finds the entry both with and without the unread mark,
  // before and after it is opened.
  const told = button(page, /^阿月的便当评论了你的动态，看着真香，刚刚/);
  await expect(told).toHaveAccessibleName(/，未读$/);
  await expect(button(page, '全部标记已读，当前 1 条未读')).toBeVisible();
  await shot('notifications');
  await told.click();
  await expect(heading(page, '动态详情')).toBeVisible();
  await expect(button(page, '阿月的便当评论：看着真香')).toBeVisible();
  await page.goBack();
  await expect(told).not.toHaveAccessibleName(/，未读$/);
  await expect(button(page, '没有未读消息')).toBeDisabled();

  await tab(page, /^点赞/).click();
  await expect(button(page, /赞了你的动态，/).first()).toBeVisible();
  await expect(told).toBeHidden();
  await page.goBack();
  await expect(button(page, '互动消息')).toBeVisible();
});
