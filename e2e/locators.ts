import { expect, type Page } from '@playwright/test';

/** By a text as a whole, or by a pattern. */
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/** A day of the home's strip or calendar. */
export const day = (page: Page, date: string) => button(page, new RegExp(`^${date}，`));

/** Answers a dialog and waits until it has gone: a step back would still close it. */
export async function answer(page: Page, title: string, choice: string) {
  const dialog = page.getByRole('dialog').filter({ hasText: title });
  await dialog.getByRole('button', { name: choice, exact: true }).tap();
  await expect(dialog).toBeHidden();
}
