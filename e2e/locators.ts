import { expect, type Page } from '@playwright/test';

/** By a text as a whole, or by a pattern. */
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
export const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name, exact: true });
/** A day of the home's strip or calendar. */
export const day = (page: Page, date: string) => button(page, new RegExp(`^${date}，`));

// The pages below the one on screen are still there.
export const shown = (page: Page, name: string | RegExp) => button(page, name).filter({ visible: true });
export const shownText = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true });
export const back = (page: Page) => shown(page, '返回').tap();

/** A choice of a form or a sheet. */
export const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).tap();

/** The topmost dialog or sheet, or the one with these words. */
export const dialog = (page: Page, words = '') => page.getByRole('dialog').filter({ hasText: words }).last();

/** Answers a dialog and waits until it has gone: a step back would still close it. */
export async function answer(page: Page, words: string, choice = '知道了') {
  // What comes next may repeat the words.
  const reply = dialog(page, words).getByRole('button', { name: choice, exact: true });
  await reply.tap();
  await expect(reply).toBeHidden();
}
