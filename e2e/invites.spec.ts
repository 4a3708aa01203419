/*
 * Drives the app's invite links in a browser while an API client plays the other person, so that a
 * friend request made on the page can be checked from the receiving side. The first test takes a
 * guest through sign-up, the second starts signed in and handles a code as copied text, as a
 * picture and as an app link. Codes, names and the SMS code are read from the backend at run time,
 * so the page is compared with what the backend holds.
 */
import { createRequire } from 'node:module';
import { apiPerson } from './apiPerson';
import { expect, test } from './fixtures';
import { DEMO } from './localBackend';
import { answer, button, heading, tab } from './locators';
import { pull } from './pull';

test('an invite link leads a guest through sign-up to one request, which the inviter accepts', async ({
  page,
  backend,
  shot,
}) => {
  await backend.dev('PUT /dev/company', { awake: false });
  const { client: inviter } = apiPerson(backend.address);
  await inviter.loginWithPassword(DEMO);
  const { id, nickname } = await inviter.getUserProfile();
  const { invite_code: code } = await inviter.getInviteProfile(id);

  await page.goto(`/invite?fi=${code}`);
  await expect(heading(page, `${nickname} 邀你加入禾屿`)).toBeVisible();
  await shot('invited-guest');
  await button(page, '登录注册并领取邀请').tap();
  await expect(page.getByText('好友邀请已保留')).toBeVisible();
  const phone = '13912345678';
  await page.getByPlaceholder('手机号').fill(phone);
  await button(page, '发送验证码').tap();
  await expect(button(page, /^\d+s 后重发$/)).toBeVisible();
  // The countdown on the button shows that the SMS was asked for; reading the code before that
  // could find none.
  await page.getByPlaceholder('验证码').fill((await backend.dev(`GET /dev/sms/${phone}`)).code);
  await page.getByRole('checkbox').tap();
  await button(page, '登录 / 注册').tap();

  await expect(page.getByText('好友申请已发送，等待对方处理。')).toBeVisible();
  await expect(button(page, '已发送申请')).toBeDisabled();
  await shot('invite-accepted');
  const { received = [] } = await inviter.getFriendRequestsOverview();
  const waiting = received.filter(({ status }) => status === 'pending').map((request) => request.id);
  // The demo account has had two before.
  expect(waiting).toHaveLength(3);
  // The first of the three has to be the guest's, or the page below would not turn to 已是好友.
  await inviter.respondFriendRequest(waiting[0]!, 'accept');
  // The inviter answered through the API, so the open page is pulled to fetch the new state.
  await pull(page);
  await expect(button(page, '已是好友')).toBeDisabled();
  await button(page, '返回').tap();
  await expect(tab(page, '首页')).toBeVisible();
});

test("one's own code is copied and scanned; somebody else's makes a request", async ({
  page,
  context,
  backend,
  signIn,
  expectErrors,
}) => {
  // The code NOBODYS further down makes a request fail, which is announced beforehand.
  expectErrors(/status of 400/);
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await backend.dev('PUT /dev/company', { awake: false });
  const me = await signIn();
  const { invite_code: code } = await me.getInviteProfile((await me.getUserProfile()).id);
  await page.goto('/');
  await tab(page, /^我的/).tap();
  await button(page, /^好友管理/).tap();
  await button(page, '邀请好友').tap();
  await button(page, `复制邀请码 ${code}`).tap();
  await expect(page.getByRole('dialog')).toContainText('邀请码已复制');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(code);
  await button(page, '知道了').tap();

  await button(page, '打开邀请二维码').tap();
  const picture = page.getByRole('dialog');
  await expect(picture.getByRole('img', { name: '禾屿邀请二维码' })).toBeVisible();
  await page.addScriptTag({ path: createRequire(import.meta.url).resolve('jsqr') });
  // Each try takes a new screenshot, since one taken while the dialog is still opening may not be
  // readable. The reader then gives undefined and the poll goes on.
  await expect
    .poll(async () => page.evaluate(readQrCode, (await picture.screenshot()).toString('base64')))
    .toBe(`velmora://invite?fi=${code}`);
  await button(page, '关闭邀请二维码').tap();

  await page.evaluate(() => openLink('velmora://invite?fi=NOBODYS'));
  await expect(page.getByText('邀请码无效，请向好友重新索取')).toBeVisible();
  const { client: stranger } = apiPerson(backend.address);
  await stranger.registerWithPassword({ phone: '13912345678', password: 'a-new-acquaintance' });
  const { invite_code: theirs } = await stranger.getInviteProfile((await stranger.getUserProfile()).id);
  // The function runs in the page and can't see the test's variables, so the link is handed over
  // as an argument.
  await page.evaluate((link) => openLink(link), `velmora://invite?fi=${theirs}`);
  await button(page, '直接加好友并开始使用').tap();
  await answer(page, '好友申请已发送，等待对方处理。');
  await expect(button(page, '已发送申请')).toBeDisabled();
  expect((await stranger.getFriendRequestsOverview()).received).toHaveLength(1);
});

/** Runs in the page, with the reader's script. */
async function readQrCode(png: string) {
  // Only the argument and the page's globals are within reach here. The screenshot therefore comes
  // as base64 text and is decoded through a data URL.
  const image = await createImageBitmap(await (await fetch(`data:image/png;base64,${png}`)).blob());
  const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d')!;
  canvas.drawImage(image, 0, 0);
  const { data, width, height } = canvas.getImageData(0, 0, image.width, image.height);
  const { jsQR } = globalThis as unknown as { jsQR: typeof import('jsqr').default };
  // jsQR returns null when it finds no code, which the optional chaining turns into undefined.
  return jsQR(data, width, height)?.data;
}
