/*
 * Uses the app by keyboard and checks the names and descriptions that a screen reader would speak.
 * An opened page puts the focus on its heading, and leaving a dialog or a page returns it to the
 * control that opened it.
 */
import { expect, test } from './fixtures';
import { button, dialog, heading, tab } from './locators';

test('who only hears the app learns the figures of a day, a post and a food, and begins each page at its title', async ({
  page,
  backend,
  signIn,
}) => {
  // New posts would move the first one.
  await backend.dev('PUT /dev/company', { awake: false });
  await signIn();
  await page.goto('/');
  await expect(page.getByRole('group', { name: /^(剩余可摄入|已超出) \d+ 千卡$/ })).toBeVisible();
  await button(page, '目标设置').press('Enter');
  // press focuses the field first, so Escape is sent from inside the dialog.
  await dialog(page).getByRole('textbox', { name: '基础摄入目标' }).press('Escape');
  await expect(button(page, '目标设置')).toBeFocused();

  await tab(page, '圈子').press('Enter');
  const post = page.getByRole('article').filter({ hasText: 'kcal' }).first();
  await expect(post.getByRole('group', { name: /\d 千卡/ })).toBeVisible();
  const words = post.getByRole('button', { name: '查看动态详情' });
  // The text before the first line break is taken as the title, and the spoken description must
  // begin with it.
  const [title] = (await words.innerText()).split('\n');
  await expect(words).toHaveAccessibleDescription(new RegExp(`^${title}`));
  await words.press('Enter');
  await expect(heading(page, '动态详情')).toBeFocused();
  await page.goBack();
  await expect(words).toBeFocused();

  await button(page, '记录一餐').press('Enter');
  await button(page, '食物库输入').press('Enter');
  await expect(heading(page, '手动记录')).toBeFocused();
  await expect(button(page, '添加鸡蛋')).toHaveAccessibleDescription(/^72 kcal/);
});
