import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { DEMO, type LocalBackend } from './localBackend';
import { button } from './locators';

const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

async function openSignIn(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: '我的' }).click();
  await button(page, '登录 / 注册').click();
  await expect(page.getByPlaceholder('手机号')).toBeVisible();
}

async function fillInCode(page: Page, backend: LocalBackend, phone: string) {
  await page.getByPlaceholder('手机号').fill(phone);
  await button(page, '发送验证码').click();
  await expect(page.getByRole('button', { name: /^\d+s 后重发$/ })).toBeDisabled();
  const { code } = await backend.dev(`GET /dev/sms/${phone}`);
  await page.getByPlaceholder('验证码').fill(code);
}

test('a new number signs up by SMS, stays signed in over a reload and signs out', async ({
  page,
  backend,
  shot,
}) => {
  await openSignIn(page);
  await expect(button(page, '发送验证码')).toBeDisabled();
  await fillInCode(page, backend, '13912345678');
  await shot('sign-in');
  await page.getByRole('checkbox').click();
  await button(page, '登录 / 注册').click();
  await expect(button(page, '退出登录')).toBeVisible();

  await page.reload();
  await page.getByRole('tab', { name: '我的' }).click();
  await button(page, '退出登录').click();
  await page.getByRole('dialog').getByRole('button', { name: /退出/ }).click();
  await expect(button(page, '登录 / 注册')).toBeVisible();
  expect(await stored(page, 'velmora_mobile_access_token')).toBeNull();
});

test('nothing is sent without consent, and a refusal shows what the backend says', async ({
  page,
  backend,
  expectErrors,
}) => {
  expectErrors(/status of 400/);
  const sent: string[] = [];
  page.on('request', (request) => request.url().includes('/login/') && sent.push(request.url()));
  await openSignIn(page);
  await page.getByRole('tab', { name: '密码登录' }).click();
  await page.getByPlaceholder('手机号').fill(DEMO.phone);
  await page.getByPlaceholder('密码').fill('not-the-password');

  for (const name of ['手机号密码登录', '微信一键登录']) {
    await button(page, name).click();
    await expect(page.getByText('请先同意协议')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(page.getByText('请先同意协议')).toBeHidden();
  }
  expect(sent).toEqual([]);

  await page.getByRole('checkbox').click();
  await button(page, '手机号密码登录').click();
  await expect(page.getByRole('dialog')).toContainText('手机号或密码不正确');
  expect(await stored(page, 'velmora_mobile_access_token')).toBeNull();
  await button(page, '知道了').click();
  await page.getByPlaceholder('密码').fill(DEMO.password);
  await backend.dev('POST /dev/faults', { operation: 'POST /api/app/login/password', delay_ms: 500 });
  sent.length = 0;
  await page.keyboard.press('Enter');
  await page.keyboard.press('Enter');
  await expect(button(page, '退出登录')).toBeVisible();
  expect(sent).toHaveLength(1);
});

test('a password reset by SMS signs in, and the old password is refused', async ({
  page,
  backend,
  signIn,
}) => {
  await openSignIn(page);
  await page.getByRole('tab', { name: '密码登录' }).click();
  await button(page, '忘记密码').click();
  await fillInCode(page, backend, DEMO.phone);
  await page.getByPlaceholder('新密码（至少 8 位）').fill('new-password');
  await page.getByPlaceholder('再次输入新密码').fill('new-passwor');
  await expect(button(page, '验证并重置密码')).toBeDisabled();
  await page.getByPlaceholder('再次输入新密码').fill('new-password');
  await page.getByRole('checkbox').click();
  await button(page, '验证并重置密码').click();
  await expect(button(page, '退出登录')).toBeVisible();

  await expect(signIn()).rejects.toThrow('手机号或密码不正确');
  await signIn({ phone: DEMO.phone, password: 'new-password' });
});

test('WeChat signs the same person in each time', async ({ page }) => {
  const users: (string | null)[] = [];
  for (let time = 1; time <= 2; time += 1) {
    await openSignIn(page);
    await page.getByRole('checkbox').click();
    await button(page, '微信一键登录').click();
    await expect(button(page, '退出登录')).toBeVisible();
    users.push(await stored(page, 'velmora_mobile_user_id'));
    await button(page, '退出登录').click();
    await page.getByRole('dialog').getByRole('button', { name: /退出/ }).click();
    await expect(button(page, '登录 / 注册')).toBeVisible();
  }
  expect(users[0]).toBeTruthy();
  expect(users[1]).toBe(users[0]);
});
