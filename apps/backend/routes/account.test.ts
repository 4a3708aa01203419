/*
 * Runs the ways into an account through the API client against a test backend: SMS codes,
 * passwords, WeChat and debug sign-ins, then the profile and deletion. Codes are read back over a
 * development route, and time limits are crossed by moving the backend's clock. `guest` begins
 * signed out and takes on the account it signs in to, so later calls through it act as that
 * person.
 */
import type { VelmoraApiClient } from '@velmora/client';
import { accounts } from '../accounts/accounts';
import { TestBackend } from '../testing/testBackend';

const PHONE = '13900000000';
const JPG = 'data:image/jpeg;base64,/9j/4AAQSkZJRg==';

let backend: TestBackend;
let guest: VelmoraApiClient;

// Codes, counted guesses and accounts live in the backend, so each test starts with a new one.
beforeEach(() => {
  backend = new TestBackend();
  guest = backend.guest();
});
afterEach(() => backend.remove());

/**
 * Orders a code like anybody else, so the limits on sending apply to it too.
 */
async function codeFor(phone = PHONE) {
  await guest.sendSMSCode({ phone });
  return ((await backend.dev(`GET /dev/sms/${phone}`)) as { code: string }).code;
}

/**
 * Differs from the real code in every case, even if that happens to be 000000.
 */
const wrong = (code: string) => (code === '000000' ? '111111' : '000000');

describe('SMS codes', () => {
  test('sign a new number up once and know it the next time', async () => {
    const first = await guest.loginWithSMSCode({ phone: PHONE, code: await codeFor() });
    // The second code is ordered without any wait, since the first has been used; only an open one
    // holds up the next.
    const again = await guest.loginWithSMSCode({ phone: PHONE, code: await codeFor() });
    expect(again.user_id).toBe(first.user_id);
    expect(await guest.getUserProfile()).toMatchObject({ id: first.user_id, telephone: PHONE });
  });

  test('work once, for a quarter of an hour, and only with the right digits', async () => {
    const signIn = (code: string) => guest.loginWithSMSCode({ phone: PHONE, code });
    const code = await codeFor();
    // One wrong guess doesn't spend the code: the right digits still work right after it.
    await expect(signIn(wrong(code))).rejects.toThrow('验证码不正确，请重新输入');
    await signIn(code);
    await expect(signIn(code)).rejects.toThrow('验证码已失效，请重新获取');
    const late = await codeFor();
    // One second beyond the quarter of an hour.
    await backend.pass(15 * 60 + 1);
    await expect(signIn(late)).rejects.toThrow('验证码已失效，请重新获取');
  });

  test('can be neither guessed nor ordered in heaps', async () => {
    const code = await codeFor();
    await expect(guest.sendSMSCode({ phone: PHONE })).rejects.toThrow('验证码已发送，请 60 秒后再试');
    for (let tries = 0; tries < 5; tries++) {
      await expect(guest.loginWithSMSCode({ phone: PHONE, code: wrong(code) })).rejects.toThrow('不正确');
    }
    // Even the right code is refused after five wrong ones, or guessing could simply go on.
    await expect(guest.loginWithSMSCode({ phone: PHONE, code })).rejects.toThrow('验证码错误次数过多');
  });
});

test('SMS codes for ever new numbers run dry, and wrong guesses stay counted meanwhile', async () => {
  const code = await codeFor();
  const guess = () => guest.loginWithSMSCode({ phone: PHONE, code: wrong(code) });
  for (let tries = 0; tries < 5; tries++) await expect(guess()).rejects.toThrow('不正确');
  const flood = async () => {
    // The count is only a ceiling: the refusal has to come somewhere before 20,000 different
    // numbers.
    for (let number = 0; number < 20_000; number++) {
      await guest.sendSMSCode({ phone: `137${String(number).padStart(8, '0')}` });
    }
  };
  await expect(flood()).rejects.toThrow('验证码发送过于频繁');
  // Had the many new numbers pushed out the count for the first one, this guess would merely be
  // called wrong again.
  await expect(guess()).rejects.toThrow('验证码错误次数过多');
});

describe('passwords', () => {
  test('are refused alike for a wrong one and an unknown phone, and after ten tries at all', async () => {
    await backend.person(PHONE);
    const signIn = (phone: string, password: string) => guest.loginWithPassword({ phone, password });
    // Same words as for a wrong password below, so the answer doesn't tell whether a number has an
    // account.
    await expect(signIn('13900000001', 'correct horse')).rejects.toThrow('手机号或密码不正确');
    for (let tries = 0; tries < 10; tries++) {
      await expect(signIn(PHONE, 'wrong')).rejects.toThrow('手机号或密码不正确');
    }
    // The lock holds against the right password too, and ends once 15 minutes have passed.
    await expect(signIn(PHONE, 'correct horse')).rejects.toThrow('密码错误次数过多');
    await backend.pass(15 * 60);
    await signIn(PHONE, 'correct horse');
  });

  test('a reset signs in and ends every other sign-in', async () => {
    const elsewhere = await backend.person(PHONE);
    await guest.resetAccountPassword({ phone: PHONE, code: await codeFor(), password: 'battery staple' });
    // The session that was open before the reset ends at once, and the old password no longer
    // opens a new one.
    await expect(elsewhere.getUserProfile()).rejects.toMatchObject({ status: 401 });
    await expect(guest.getUserProfile()).resolves.toMatchObject({ telephone: PHONE });
    await expect(elsewhere.loginWithPassword({ phone: PHONE, password: 'correct horse' })).rejects.toThrow(
      '不正确',
    );
    await elsewhere.loginWithPassword({ phone: PHONE, password: 'battery staple' });
  });

  test('the first one needs no other proof, the next one the current password or a code', async () => {
    await guest.loginWithSMSCode({ phone: PHONE, code: await codeFor() });
    // An account made by SMS code has no password yet, so being signed in is enough.
    await guest.setAccountPassword({ password: 'first password', phone: PHONE });
    await expect(guest.setAccountPassword({ password: 'thief password' })).rejects.toThrow('请输入当前密码');
    await expect(
      guest.setAccountPassword({ password: 'thief password', currentPassword: 'a guess' }),
    ).rejects.toThrow('当前密码不正确');
    await guest.setAccountPassword({ password: 'second password', currentPassword: 'first password' });
    // A code to the account's own phone replaces the current password.
    await guest.setAccountPassword({ password: 'third password', verificationCode: await codeFor() });
    await guest.loginWithPassword({ phone: PHONE, password: 'third password' });
  });

  test('another phone needs its own code and the current password, and must be free', async () => {
    const me = await backend.person(PHONE);
    await backend.person('13900000002');
    // The code goes to the new number. Each call takes a different one, as a second code for the
    // same number might have to wait 60 seconds.
    const change = async (phone: string, currentPassword?: string) =>
      me.setAccountPassword({
        phone,
        password: 'new password',
        currentPassword,
        verificationCode: await codeFor(phone),
      });
    // The right password alone doesn't do: nothing shows yet that the new number belongs to this
    // person.
    await expect(
      me.setAccountPassword({
        phone: '13900000003',
        password: 'new password',
        currentPassword: 'correct horse',
      }),
    ).rejects.toThrow('请输入验证码');
    await expect(change('13900000001')).rejects.toThrow('请输入当前密码');
    await expect(change('13900000002', 'correct horse')).rejects.toThrow('该手机号已绑定其他账号');
    await change('13900000004', 'correct horse');
    expect(await me.getUserProfile()).toMatchObject({ telephone: '13900000004' });
  });
});

test('WeChat signs the same identity into the same account, and nobody with a code of its own making', async () => {
  const first = await guest.loginWithAppWechat({ code: 'wechat-stand-in:lan' });
  // A fresh client, so only the identity in the code can lead to the same account.
  const again = await backend.guest().loginWithAppWechat({ code: 'wechat-stand-in:lan' });
  expect(again.user_id).toBe(first.user_id);
  await expect(guest.loginWithAppWechat({ code: '081Kq4Ga1' })).rejects.toThrow('微信授权已失效，请重新授权');
});

test('debug sign-ins are refused unless a debug password is set', async () => {
  const { user_id } = await guest.registerWithPassword({ phone: PHONE, password: 'correct horse' });
  await expect(guest.debugLoginWithTestOpenID('tester')).rejects.toThrow('调试登录未开启');
  // With no password set, the word 'undefined' mustn't pass as equal to the missing setting.
  await expect(guest.debugImpersonateUser(user_id, 'undefined')).rejects.toThrow('调试登录未开启');
  backend.services.settings.debugPassword = 'let me in';
  await expect(guest.debugImpersonateUser(user_id, 'let me on')).rejects.toThrow('调试密码不正确');
  expect(await guest.debugImpersonateUser(user_id, 'let me in')).toMatchObject({ user_id });
  // The refusals are swallowed because only their number matters here; afterwards even the right
  // password is turned down.
  for (let tries = 0; tries < 10; tries++)
    await guest.debugImpersonateUser(user_id, 'a guess').catch(() => {});
  await expect(guest.debugImpersonateUser(user_id, 'let me in')).rejects.toThrow('错误次数过多');
});

test('the profile changes in the fields that people may change, with pictures of this backend', async () => {
  const me = await backend.person();
  const { imageUrl } = await me.uploadUserAvatar({ base64Image: JPG });
  expect(imageUrl).toMatch(/^http:\/\/localhost(:80)?\/uploads\/.+\.jpg$/);
  // `id` and `password_hash` aren't open to change. They are passed over without an error, as the
  // kept id and `has_password` show, while the nickname loses its outer spaces.
  const changes = { nickname: ' 小满 ', avatar: imageUrl, searchable: false, id: 'other', password_hash: '' };
  const { id } = await me.getUserProfile();
  expect(await me.updateUserProfile(changes)).toMatchObject({
    id,
    nickname: '小满',
    avatar: imageUrl,
    searchable: false,
    has_password: true,
  });
  await expect(me.updateUserProfile({ avatar: 'https://example.com/spy.png' })).rejects.toThrow(
    '图片地址无效',
  );
  // The label says PNG but the content is an SVG tag, so the declared type alone doesn't let a
  // picture in.
  await expect(
    me.uploadUserAvatar({ base64Image: `data:image/png;base64,${btoa('<svg>')}` }),
  ).rejects.toThrow('仅支持 JPG、PNG、GIF 或 WebP 图片');
});

test('a nickname turns round no words beside it, and can be seen', async () => {
  const me = await backend.person();
  // U+202E and U+2066 steer the writing direction and would affect text shown next to the name, so
  // they are dropped.
  await me.updateUserProfile({ nickname: '\u202e小满\u2066' });
  expect(await me.getUserProfile()).toMatchObject({ nickname: '小满' });
  // Both characters have no width; a name made of nothing else counts as empty.
  await expect(me.updateUserProfile({ nickname: '\u200b\u2060' })).rejects.toThrow('请输入昵称');
});

test('with an account go its pictures and whatever others’ documents say of it', async () => {
  const inviter = await backend.person();
  const { id } = await inviter.getUserProfile();
  const { invite_code } = backend.services.store.documents(accounts).need(id);
  // Signing up with an invite code leaves a friend request to the inviter. It names the inviter
  // but shows up among the guest's sent ones.
  await guest.loginWithSMSCode({ phone: PHONE, code: await codeFor(), inviteCode: invite_code });
  expect((await guest.getFriendRequestsOverview()).sent).toMatchObject([{ to_user_id: id }]);

  const { imageUrl } = await inviter.uploadUserAvatar({ base64Image: JPG });
  await inviter.deleteAccount();
  expect(backend.services.store.everythingOf(id)).toEqual([]);
  // The request went along although the guest's account stays.
  expect((await guest.getFriendRequestsOverview()).sent).toEqual([]);
  // Asks for the path alone, since the request is injected into the app without a network.
  expect((await backend.app.inject(new URL(imageUrl).pathname)).statusCode).toBe(404);
  await expect(inviter.getUserProfile()).rejects.toMatchObject({ status: 401 });
});
