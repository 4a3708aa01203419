/*
 * Opens pages by address and by app link, and checks what happens to the page, sheet or input that
 * was there before, and to a link that has to wait for a sign-in. A guest's link is kept until
 * somebody signs in, and must then be gone for the next person on the same device. The last tests
 * follow the dot of the Me tab and the ways out of an account on a device registered for
 * reminders. Other people act through API clients or the backend's controls for developers, never
 * through a second page.
 */
import { apiPerson } from './apiPerson';
import { expect, test } from './fixtures';
import { DEMO, type LocalBackend } from './localBackend';
import { button, heading } from './locators';
import { signInByHand, signOut } from './signingIn';

/** Somebody the demo account can meet. */
const FRIEND = '阿月的便当';

test("a guest's invite link opens its page, also after signing in", async ({ page, expectErrors }) => {
  // Nobody has this code.
  expectErrors(/status of 400/);
  // The encoded space has to arrive as a real one: the button below reads ABC 123.
  await page.goto('/invite?fi=ABC%20123');
  await expect(heading(page, '邀请好友')).toBeVisible();
  await expect(button(page, '复制邀请码 ABC 123')).toBeVisible();

  await page.getByRole('button', { name: '返回' }).click();
  await page.getByRole('tab', { name: '我的' }).click();
  await page.getByRole('button', { name: '点击登录' }).click();
  await expect(page.getByText('好友邀请已保留')).toBeVisible();
  await signInByHand(page);
  await expect(heading(page, '邀请好友')).toBeVisible();
  await expect(button(page, '复制邀请码 ABC 123')).toBeVisible();

  // It was for this person alone.
  await page.goBack();
  await signOut(page);
  // The first round looks at what the running app remembers. The load at its end empties the
  // memory, so the second round would reveal an invite that had been kept in the browser's
  // storage.
  for (const visit of ['at once', 'after a reload']) {
    await page.getByRole('button', { name: '点击登录' }).click();
    await expect(page.getByPlaceholder('手机号'), visit).toBeVisible();
    await expect(page.getByText('好友邀请已保留')).toBeHidden();
    await page.goto(page.url());
    await page.getByRole('tab', { name: /^我的/ }).click();
  }
});

test("an invite that one person has opened isn't accepted by the next", async ({
  page,
  signIn,
  expectErrors,
}) => {
  expectErrors(/status of 400/);
  await signIn();
  await page.goto('/invite?fi=ABC%20123');
  await expect(heading(page, '邀请好友')).toBeVisible();
  // The invite was seen but not acted on. Leaving it and signing out must not turn it into one
  // that waits for the next sign-in.
  await page.goBack();
  await signOut(page);
  await button(page, '点击登录').tap();
  await expect(page.getByPlaceholder('手机号')).toBeVisible();
  await expect(page.getByText('好友邀请已保留')).toBeHidden();
  await button(page, '返回').tap();

  // Other links lead a guest to the sign-in, and say why.
  await page.evaluate(() => openLink('velmora://private-chat?user_id=1'));
  await expect(page.getByText('登录后就能和对方聊天')).toBeVisible();
});

test('what needs somebody signed in waits for them; a running app takes links too', async ({
  page,
  backend,
}) => {
  const { client } = apiPerson(backend.address);
  await client.loginWithPassword(DEMO);
  const item = { title: '酸奶', total_calories: 72 };
  // The meal is saved through the API, which leaves the page itself a guest and gives the id for
  // the link.
  const { id } = await client.saveManualFoodRecord({ item, mealType: 'lunch' });
  await page.goto(`/share/food-record/${id}`);
  await expect(page.getByText('登录后就能看到分享给你的这餐')).toBeVisible();
  await signInByHand(page);
  await expect(heading(page, '识别记录详情')).toBeVisible();

  const { list: [friend] = [] } = await client.communitySearch({ keyword: FRIEND, tab: 'users' });
  await page.evaluate((id) => openLink(`velmora://app/health-profile?user_id=${id}`), friend!.id);
  await expect(heading(page, '个人主页')).toBeVisible();
  await expect(heading(page, FRIEND)).toBeVisible();
  // One link leaves two steps on the way back: the health profile lies between the friend's page
  // and the record that was open before.
  await page.goBack();
  await expect(heading(page, '健康档案详情')).toBeVisible();
  await page.goBack();
  await expect(heading(page, '识别记录详情')).toBeVisible();
});

test('a page that guests may open too keeps its way back when somebody signs in', async ({ page }) => {
  await page.goto('/about');
  await expect(heading(page, '关于')).toBeVisible();
  await page.evaluate(() => openLink('velmora://recipes'));
  // Stepping back doesn't give up the recipes: the sign-in that is started later from the Me tab
  // still ends on them.
  await page.goBack();
  await page.getByRole('tab', { name: '我的' }).click();
  await page.getByRole('button', { name: '点击登录' }).click();
  await signInByHand(page);
  await expect(heading(page, '收藏食谱')).toBeVisible();
  // The recipes must have the tabs beneath them, not the sign-in that has just been finished.
  await page.getByRole('button', { name: '返回' }).click();
  await expect(page.getByRole('tab', { name: '我的' })).toBeVisible();
});

test('targets that were being typed are there again after the page that a link opens', async ({
  page,
  signIn,
}) => {
  await signIn();
  await page.goto('/');
  await page.getByRole('button', { name: '目标设置' }).click();
  const energy = page.getByRole('textbox', { name: '基础摄入目标' });
  await energy.fill('2345');
  await page.evaluate(() => openLink('velmora://about'));
  // Waits until the other page has covered the targets. A step back before that could leave the
  // targets themselves.
  await expect(energy).toBeHidden();
  await page.goBack();
  await expect(energy).toHaveValue('2345');
});

test('a sheet makes way for the page that a link opens, and is there again on the way back', async ({
  page,
  signIn,
}) => {
  await signIn();
  await page.goto('/');
  await page.getByRole('tab', { name: '我的' }).click();
  await page.getByRole('button', { name: '加入用户群' }).click();
  await page.getByRole('button', { name: '放大二维码' }).click();
  const close = page.getByRole('button', { name: '关闭' });
  await expect(close).toBeVisible();
  await page.evaluate(() => openLink('velmora://about'));
  await expect(close).toBeHidden();
  // A dialog of the page on top is opened and closed while the sheet waits beneath. Closing it
  // must not use up the sheet's own step in the history, or the sheet would be missing after going
  // back.
  await page.getByRole('button', { name: /官方邮箱/ }).click();
  await page.getByRole('button', { name: '知道了' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.goBack();
  await close.click();
  await expect(close).toBeHidden();
  await expect(heading(page, '用户群')).toBeVisible();
});

test("the Me tab's dot comes with a friend request and goes with it, or once it was seen", async ({
  page,
  backend,
  signIn,
}) => {
  // A new account starts without friend requests, whereas the demo account has some, which could
  // light the dot from the start.
  const newcomer = { phone: '13912345678', password: 'nothing-waits-yet' };
  await apiPerson(backend.address).client.registerWithPassword(newcomer);
  await signIn(newcomer);
  await page.goto('/');
  // The dot is known only by the tab's name. The pattern in the next line finds the tab with or
  // without it, so it can be tapped in either state.
  const dot = page.getByRole('tab', { name: '我的，有新消息' });
  const me = page.getByRole('tab', { name: /^我的/ });
  const home = page.getByRole('tab', { name: '首页' });
  await me.click();
  await expect(dot).toBeHidden();

  const { id } = await backend.dev('POST /dev/friend-requests', { from: FRIEND, to: newcomer.phone });
  await home.click();
  await expect(dot).toBeVisible();
  // Here the dot goes because the request itself is gone. The second request further down stays
  // unanswered, and having seen it in the list is enough.
  await backend.dev(`DELETE /dev/friend-requests/${id}`);
  await me.click();
  await expect(dot).toBeHidden();

  await backend.dev('POST /dev/friend-requests', { from: FRIEND, to: newcomer.phone });
  await home.click();
  await expect(dot).toBeVisible();
  await me.click();
  await button(page, /^好友管理/).click();
  await expect(page.getByRole('tab', { name: '收到请求，1项' })).toBeVisible();
  await button(page, '返回').click();
  await expect(me).toBeVisible();
  await expect(dot).toBeHidden();
});

test.describe('signing out on a phone that gets reminders', () => {
  test.beforeEach(async ({ page, signIn }) => {
    await signIn();
    // As a phone is left by switching reminders on; a browser can't do that itself.
    await page.addInitScript(() => {
      // This script runs on every load, so it fills in only what is absent and leaves the app's
      // own values alone. The owner is copied from the stored user id, which is why signing in
      // comes first.
      localStorage.mobile_push_installation_v1 ??= 'installation-1';
      localStorage.mobile_push_bound_owner_v1 ??= localStorage.velmora_mobile_user_id;
    });
    await page.goto('/');
    await page.getByRole('tab', { name: /^我的/ }).click();
  });

  test('without a network the person stays signed in and is told why', async ({
    page,
    backend,
    expectErrors,
  }) => {
    // The backend has never heard of this device, which is as good as letting it go.
    expectErrors(/ERR_/, /status of 404/);
    // The fault stays until it is deleted below, so the first attempt to sign out meets a cut
    // connection and the second one gets through.
    await backend.dev('POST /dev/faults', {
      operation: 'DELETE /api/push/devices/{installationId}',
      cut: true,
    });
    await signOut(page);
    await expect(page.getByText('暂时无法解绑本机提醒，登录状态已保留。请联网后再退出。')).toBeVisible();
    // Closes the message, which would otherwise lie over the button for signing out.
    await page.keyboard.press('Escape');
    await backend.dev('DELETE /dev/faults');
    await signOut(page);
    await expect(page.getByRole('button', { name: '点击登录' })).toBeVisible();
  });

  // Resets the demo account's password from another client, using the SMS code that the backend
  // reveals to developers. Both tests below rely on this ending the sign-in that the page still
  // holds.
  async function endElsewhere(backend: LocalBackend) {
    const { client } = apiPerson(backend.address);
    await client.sendSMSCode({ phone: DEMO.phone });
    const { code } = await backend.dev(`GET /dev/sms/${DEMO.phone}`);
    await client.resetAccountPassword({ phone: DEMO.phone, code, password: 'another-password' });
  }

  test('a sign-in that has ended elsewhere can still be left', async ({ page, backend, expectErrors }) => {
    expectErrors(/status of 40[14]/);
    // What the page still asks for would tell it first.
    await expect(page.getByText(/^已记录 \d+ 天$/)).toBeVisible();
    await endElsewhere(backend);
    await signOut(page);
    await expect(page.getByRole('button', { name: '点击登录' })).toBeVisible();
  });

  test('or replaced at once, without a word to the backend', async ({ page, backend, expectErrors }) => {
    expectErrors(/status of 401/);
    // Gathers the address of each DELETE from before the reset until the new sign-in is complete.
    // Letting go of the device would be such a request, so the list has to stay empty.
    const unbound: string[] = [];
    page.on('request', (request) => request.method() === 'DELETE' && unbound.push(request.url()));
    await endElsewhere(backend);
    await page.goto('/');
    await page.getByRole('tab', { name: /^我的/ }).click();
    await page.getByRole('button', { name: '重新登录' }).click();
    // Same phone, but the password from the reset, as the old one no longer fits.
    await signInByHand(page, { ...DEMO, password: 'another-password' });
    await expect(page.getByRole('button', { name: '退出登录' })).toBeVisible();
    expect(unbound).toEqual([]);
  });
});
