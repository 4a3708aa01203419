import type { Page } from '@playwright/test';
import { DEMO } from './localBackend';
import { button, dialog, tab } from './locators';

/** On the page that asks for it; the `signIn` fixture is quicker where nobody looks at that page. */
export async function signInByHand(page: Page, { phone, password } = DEMO) {
  await tab(page, '密码登录').tap();
  await page.getByPlaceholder('手机号').fill(phone);
  await page.getByPlaceholder('密码').fill(password);
  await page.getByRole('checkbox').tap();
  await button(page, '手机号密码登录').tap();
}

export async function signOut(page: Page) {
  await tab(page, /^我的/).tap();
  await button(page, '退出登录').tap();
  await dialog(page).getByRole('button', { name: /退出/ }).tap();
}
