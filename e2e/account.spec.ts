/*
 * Checks the account page from the browser and, where the page can't prove the outcome, through an
 * API client beside it. The tests cover changing phone and password, losing the session, signing
 * out and deleting the account. Each begins with `signIn` and the demo account, and those about
 * the form go on through `openAccount`. Faults and expected errors have to be announced before the
 * tap that causes them.
 */
import type { Page } from '@playwright/test';
import { apiPerson } from './apiPerson';
import { expect, test } from './fixtures';
import { DEMO, type LocalBackend } from './localBackend';
import { answer, button, heading } from './locators';
import { signInByHand } from './signingIn';

/**
 * The match is exact because 新密码 is also part of 确认新密码, and a loose name would find both fields.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/**
 * The fault applies to one request, so a repeat of the same operation gets its answer.
 */
const breakConnectionAfter = (backend: LocalBackend, operation: string) =>
  backend.dev('POST /dev/faults', { operation, lost: true, times: 1 });

async function openAccount(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: /^我的/ }).tap();
  await button(page, '账号安全').tap();
  // Waiting for the stored phone makes sure the account has loaded before a test types over it.
  await expect(field(page, '备用登录手机号')).toHaveValue(DEMO.phone);
}

test('another phone is bound by its code, and signs in with the new password and with a code', async ({
  page,
  backend,
  signIn,
  shot,
}) => {
  await signIn();
  await openAccount(page);
  await expect(button(page, '保存手机号和密码')).toBeDisabled();
  const phone = '13900002468';
  await field(page, '备用登录手机号').fill(phone);
  await button(page, '发送短信验证码').tap();
  await expect(page.getByText('验证码已发送至 139****2468，15 分钟内有效。')).toBeVisible();
  await field(page, '短信验证码').fill((await backend.dev(`GET /dev/sms/${phone}`)).code);
  await field(page, '当前密码').fill(DEMO.password);
  // Seven characters, one short of the minimum. The hint is expected once the field loses focus.
  await field(page, '新密码').fill('battery');
  await field(page, '新密码').blur();
  await expect(field(page, '新密码')).toHaveAccessibleDescription('新密码至少需要 8 位');
  await field(page, '新密码').fill('battery staple');

  // Going back with unsaved input asks first; the answer here is to stay, and the form must be
  // unchanged.
  await page.goBack();
  await answer(page, '放弃账号设置？', '继续编辑');
  // Coming back to the app loads anew, and what was typed stays.
  await page.evaluate(() => window.dispatchEvent(new Event('visibilitychange')));
  await field(page, '确认新密码').fill('battery staple');
  await expect(field(page, '备用登录手机号')).toHaveValue(phone);
  await shot('account-filled');
  await button(page, '保存手机号和密码').tap();
  await answer(page, '已保存');
  await expect(page.getByText('139****2468').first()).toBeVisible();
  await expect(page.getByText('尚未修改')).toBeVisible();
  await page.goBack();
  await expect(button(page, '退出登录')).toBeVisible();

  const { client } = apiPerson(backend.address);
  // A new client signs in without the browser's session. Getting the same `user_id` from password
  // and code shows that the phone was bound to the existing account and didn't open another.
  const { user_id } = await client.loginWithPassword({ phone, password: 'battery staple' });
  await client.sendSMSCode({ phone });
  const { code } = await backend.dev(`GET /dev/sms/${phone}`);
  expect((await client.loginWithSMSCode({ phone, code })).user_id).toBe(user_id);
});

test('a new password whose answer was lost is in force, and the sign-in with it', async ({
  page,
  backend,
  signIn,
  expectErrors,
}) => {
  expectErrors(/status of 401/);
  await signIn();
  await openAccount(page);
  const password = 'battery staple';
  await field(page, '当前密码').fill(DEMO.password);
  await field(page, '新密码').fill(password);
  await field(page, '确认新密码').fill(password);
  // The browser sends it again by itself.
  await breakConnectionAfter(backend, 'POST /api/app/account/password');
  await button(page, '保存手机号和密码').tap();
  await answer(page, '已保存');
  // Loading anew drops what the page held in memory, so the sign-out button shows that the sign-in
  // kept on the device still works.
  await page.reload();
  await page.getByRole('tab', { name: /^我的/ }).tap();
  await expect(button(page, '退出登录')).toBeVisible();
});

test('whose password was changed elsewhere is led from the Me tab to sign in, and back', async ({
  page,
  signIn,
  expectErrors,
}) => {
  expectErrors(/status of 401/);
  const elsewhere = await signIn();
  const password = 'battery staple';
  // The client that `signIn` returns plays the other device. It changes the password before this
  // page is opened, so the app starts with a sign-in that has lapsed.
  await elsewhere.setAccountPassword({ phone: DEMO.phone, password, currentPassword: DEMO.password });
  await page.goto('/');
  await page.getByRole('tab', { name: /^我的/ }).tap();
  await answer(page, '登录已失效', '重新登录');
  await signInByHand(page, { phone: DEMO.phone, password });
  await expect(button(page, '退出登录')).toBeVisible();
});

test('who signs out in one tab of the browser has left the others too', async ({ page, context, signIn }) => {
  await signIn();
  const other = await context.newPage();
  // Both tabs must show the button first; otherwise its absence in the other tab could just mean
  // that the tab hadn't loaded.
  for (const one of [other, page]) {
    await one.goto('/');
    await one.getByRole('tab', { name: /^我的/ }).tap();
    await expect(button(one, '退出登录')).toBeVisible();
  }
  await button(page, '退出登录').tap();
  await answer(page, '退出登录', '退出');
  // The other tab is neither reloaded nor touched, so it has to notice the sign-out by itself.
  await expect(button(other, '退出登录')).toBeHidden();
});

test('the account is deleted though its answer was lost, and nothing of it stays on the device', async ({
  page,
  backend,
  signIn,
  expectErrors,
}) => {
  expectErrors(/status of 40[14]/);
  await signIn();
  await openAccount(page);
  // Leaves unsaved input behind, which must not hold up the deletion with a question.
  await field(page, '新密码').fill('unsaved');
  await button(page, '注销账号').tap();
  // The spaces around the phrase are deliberate: the confirmation has to accept it all the same.
  await page.getByRole('textbox', { name: '输入注销账号确认文案' }).fill(' 注销账号 ');
  await breakConnectionAfter(backend, 'DELETE /api/user/account');
  await button(page, '确认注销账号').tap();
  await answer(page, '账号已注销');
  await page.getByRole('tab', { name: /^我的/ }).tap();
  await expect(heading(page, '点击登录')).toBeVisible();
  // Checks both sides: the device has forgotten the user, and the backend refuses the old
  // credentials.
  expect(await page.evaluate(() => localStorage.getItem('velmora_mobile_user_id'))).toBeNull();
  await expect(apiPerson(backend.address).client.loginWithPassword(DEMO)).rejects.toThrow(
    '手机号或密码不正确',
  );
});
