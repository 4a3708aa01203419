/*
 * Signs people in by SMS code, password, password reset and WeChat, and checks what of them stays
 * on the phone once they have left. The outcome is judged by the sign-out button, by entries in
 * localStorage and by the requests that went out. Where a test needs somebody outside the browser,
 * a client from apiPerson reads the expected figures or changes the password behind the back of
 * the open page. The helper fillInCode needs a form with phone and code fields already open, and
 * leaves the consent box to its caller.
 */
import type { Page } from '@playwright/test';
import { addDays } from '@velmora/domain';
import { apiPerson } from './apiPerson';
import { today } from './clock';
import { expect, test } from './fixtures';
import { DEMO, type LocalBackend } from './localBackend';
import { answer, button, day, heading } from './locators';
import { signInByHand, signOut } from './signingIn';

/**
 * getItem gives null for an absent key, so toBeNull means that the entry is gone, not that it is
 * empty.
 */
const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

async function openSignIn(page: Page) {
  await page.goto('/');
  await page.getByRole('tab', { name: '我的' }).click();
  await button(page, '点击登录').click();
  await expect(page.getByPlaceholder('手机号')).toBeVisible();
}

/**
 * The code is fetched from the dev endpoint after the button has turned into a disabled countdown.
 * Asked for right after the tap, it might not have been issued yet.
 */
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
  // Neither the code nor the wait for the next one is lost with a look at the other way in.
  await page.getByRole('tab', { name: '密码登录' }).click();
  await page.getByRole('tab', { name: '验证码登录' }).click();
  await expect(page.getByRole('button', { name: /^\d+s 后重发$/ })).toBeDisabled();
  await page.getByRole('checkbox').click();
  await button(page, '登录 / 注册').click();
  await expect(button(page, '退出登录')).toBeVisible();

  await page.reload();
  await signOut(page);
  // evaluate reads the storage once and does not retry as a locator assertion does, so the read is
  // polled until the sign-out has removed the token.
  await expect.poll(() => stored(page, 'velmora_mobile_access_token')).toBeNull();
});

test('nothing is sent without consent, and a refusal shows what the backend says', async ({
  page,
  backend,
  expectErrors,
}) => {
  expectErrors(/status of 400/);
  const sent: string[] = [];
  // Collects the address of a request if it contains /login/, as /api/app/login/password does. The
  // listener is in place before the page opens, so an early request would be caught too.
  page.on('request', (request) => request.url().includes('/login/') && sent.push(request.url()));
  await openSignIn(page);
  await page.getByRole('tab', { name: '密码登录' }).click();
  await page.getByPlaceholder('手机号').fill(DEMO.phone);
  await page.getByPlaceholder('密码').fill('not-the-password');

  for (const name of ['手机号密码登录', '微信一键登录']) {
    await button(page, name).click();
    await expect(page.getByText('请先同意协议')).toBeVisible();
    await page.keyboard.press('Escape');
    // The message has to be gone before the next round, or the second button could pass on the
    // message left by the first.
    await expect(page.getByText('请先同意协议')).toBeHidden();
  }
  expect(sent).toEqual([]);

  await page.getByRole('checkbox').click();
  await button(page, '手机号密码登录').click();
  await expect(page.getByRole('dialog')).toContainText('手机号或密码不正确');
  expect(await stored(page, 'velmora_mobile_access_token')).toBeNull();
  await button(page, '知道了').click();
  await page.getByPlaceholder('密码').fill(DEMO.password);
  // With half a second of delay the first sign-in is still under way when the second Enter comes,
  // which is the moment a doubled request would slip out.
  await backend.dev('POST /dev/faults', { operation: 'POST /api/app/login/password', delay_ms: 500 });
  // Emptied because the refused attempt is already in it; the length of 1 below then counts the
  // two Enter presses alone.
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
  // Eleven characters are enough for the minimum of 8, but the last letter is missing, so the two
  // entries differ.
  await page.getByPlaceholder('再次输入新密码').fill('new-passwor');
  await expect(button(page, '验证并重置密码')).toBeDisabled();
  await page.getByPlaceholder('再次输入新密码').fill('new-password');
  await page.getByRole('checkbox').click();
  await button(page, '验证并重置密码').click();
  await expect(button(page, '退出登录')).toBeVisible();

  // The refusal has to come from the backend, so the old password is tried first and the new one
  // after it, to show that the account itself still works.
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
    // Read before signing out, while the id still belongs to the session of this round.
    users.push(await stored(page, 'velmora_mobile_user_id'));
    await signOut(page);
    await expect(button(page, '点击登录')).toBeVisible();
  }
  // Two nulls would be equal as well, so the first id must exist before the two are compared.
  expect(users[0]).toBeTruthy();
  expect(users[1]).toBe(users[0]);
});

test('a phone that is handed on shows nothing of the person before, not even a late answer', async ({
  page,
  backend,
  shot,
}) => {
  const home = page.getByRole('tab', { name: '首页' });
  const { client } = apiPerson(backend.address);
  // The expected figures are read through a client of its own, before the browser signs in, so the
  // test depends on no fixed values of the demo account.
  await client.loginWithPassword(DEMO);
  const { nickname } = await client.getUserProfile();
  const { intakeData } = await client.getHomeDashboard(today);
  const eaten = Math.round(intakeData.current);
  // Brought to one decimal as the home shows it, so 62 is looked for as 62.0.
  const weight = (await client.getBodyMetricsSummary('month')).latest_weight!.value.toFixed(1);

  await openSignIn(page);
  await signInByHand(page);
  await expect(heading(page, nickname!)).toBeVisible();
  await home.click();
  await expect(page.getByRole('button', { name: /^体重/ })).toContainText(weight);

  // The home follows what is saved on it, although it was there before the sign-in.
  await button(page, '目标设置').click();
  // A goal that differs from the 2000 a guest sees, so it can be told apart later as a trace of
  // this person.
  await page.getByRole('textbox', { name: '基础摄入目标', exact: true }).fill('2345');
  await button(page, '保存目标').click();
  await button(page, '知道了').click();
  await expect(page.getByText(`${eaten}/2345`, { exact: true })).toBeVisible();

  // An answer that comes only when somebody else holds the phone.
  await backend.dev('POST /dev/faults', { operation: 'GET /api/home/dashboard', delay_ms: 2000 });
  // Both waits start before the tap, as Playwright does not report a request or response that has
  // already passed. The request is awaited before signing out, which proves it was asked under the
  // old session; the response is awaited only after the guest pages have been looked at.
  const late = page.waitForResponse(/home\/dashboard/);
  const asked = page.waitForRequest(/home\/dashboard/);
  await day(page, addDays(today, -1)).click();
  await asked;
  await signOut(page);
  await expect(button(page, '点击登录')).toBeVisible();

  // The dot is escaped because it would stand for any character in a pattern: 62.5 becomes 62\.5
  // and no longer matches 6245.
  const known = `2345|${weight.replace('.', '\\.')}|${nickname}`;
  // Only visible matches count, since tabs that were opened before can stay in the document while
  // hidden.
  const traces = page.getByText(new RegExp(known)).filter({ visible: true });
  const empty = page.getByText('0/2000', { exact: true });
  // Not the community, where everybody may meet this person.
  for (const tab of ['我的', '分析', '首页']) {
    await page.getByRole('tab', { name: tab }).click();
    // A count of zero is met at once by a page that has not changed yet, so the tab must be
    // selected before traces are looked for.
    await expect(page.getByRole('tab', { name: tab, selected: true })).toBeVisible();
    await expect(traces).toHaveCount(0);
  }
  await expect(empty).toBeVisible();
  await late;
  await backend.dev('DELETE /dev/faults');
  // The day before was chosen by the previous person; the guest has to start at today again.
  await expect(day(page, today)).toHaveAttribute('aria-pressed', 'true');
  // Repeated after the late response has arrived: 0/2000 must still stand, which means the answer
  // was not drawn for the guest.
  await expect(empty).toBeVisible();
  await shot('guest-after-somebody');

  await page.getByRole('tab', { name: '我的' }).click();
  await button(page, '点击登录').click();
  // The same traces are looked for once more under a new account, since data kept aside could also
  // reappear at the next sign-in.
  await fillInCode(page, backend, '13912345678');
  await page.getByRole('checkbox').click();
  await button(page, '登录 / 注册').click();
  await expect(button(page, '退出登录')).toBeVisible();
  await home.click();
  await expect(empty).toBeVisible();
  await expect(traces).toHaveCount(0);
});

test.describe('a post that was written before the sign-in ended', () => {
  const title = (page: Page) => page.getByRole('textbox', { name: '动态标题，可选' });

  // Leaves an unsent post behind an ended session. The draft is typed first, then another client
  // changes the password, so publishing is answered with 401 and the app asks to sign in again.
  // Both tests start from there.
  test.beforeEach(async ({ page, backend, signIn, expectErrors }) => {
    expectErrors(/status of 401/);
    await signIn();
    await page.goto('/');
    await page.getByRole('tab', { name: '圈子' }).click();
    await button(page, '发布').click();
    await title(page).fill('周四的番茄炒蛋');
    const { client } = apiPerson(backend.address);
    await client.loginWithPassword(DEMO);
    await client.setAccountPassword({ ...DEMO, currentPassword: DEMO.password, password: 'new-password' });
    await button(page, '发布动态').click();
    await answer(page, '发布失败', '重新登录');
  });

  test('is still there for its writer', async ({ page }) => {
    // The phone number stays that of the demo account while the password is the one set by the
    // other client. As the same person returns, the title must still be filled in.
    await signInByHand(page, { ...DEMO, password: 'new-password' });
    await expect(title(page)).toHaveValue('周四的番茄炒蛋');
    await button(page, '发布动态').click();
    await answer(page, '已发布');
    await expect(page.getByText('周四的番茄炒蛋').filter({ visible: true }).first()).toBeVisible();
  });

  test('and gone for somebody else', async ({ page, backend }) => {
    await fillInCode(page, backend, '13912345678');
    await page.getByRole('checkbox').click();
    await button(page, '登录 / 注册').click();
    // Somebody else lands on the home instead of the unfinished post, so the form has to be opened
    // anew before its title can be found empty.
    await expect(page.getByRole('tab', { name: '首页', selected: true })).toBeVisible();
    await page.getByRole('tab', { name: '圈子' }).click();
    await button(page, '发布').click();
    await expect(title(page)).toHaveValue('');
  });
});
