/*
 * Checks that Escape and Enter, when they only finish a word in an input method, leave the sheet
 * open and the question unsent, while the same keys pressed plainly close and send.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from './fixtures';
import { button, dialog } from './locators';

/** As Safari tells of a key that ended the word being composed a moment before. */
const endWord = (field: Locator, key: string) => field.dispatchEvent('keydown', { key, keyCode: 229 });

test('a key that only ends a word in pinyin neither sends a message nor closes a sheet', async ({
  page,
  signIn,
}) => {
  await signIn();
  await page.goto('/');
  await button(page, '目标设置').tap();
  const target = dialog(page).getByRole('textbox', { name: '基础摄入目标' });
  await endWord(target, 'Escape');
  // Filling needs the sheet still open, so this fails if the Escape above closed it.
  await target.fill('2100');
  await target.press('Escape');
  await expect(target).toBeHidden();

  await button(page, /^和.+聊聊$/).tap();
  const question = page.getByLabel('想问伙伴的问题');
  await question.fill('今天吃多少');
  await endWord(question, 'Enter');
  await expect(question).toHaveValue('今天吃多少');
  await question.press('Enter');
  await expect(question).toHaveValue('');
});
