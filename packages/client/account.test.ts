/*
 * Pins down what the account methods check before sending, what they send and which tokens they
 * store. recordedClient gives a fixed answer and keeps the requests and stored tokens, so the
 * tests can look at both sides of a call.
 */
import type { VelmoraApiClient } from './client';
import { recordedClient } from './testing/recordedClient';

const tokens = { access_token: 'a', refresh_token: 'r', user_id: 'u1' };

// Where a row breaks two rules, the message shows which is checked first: '12345a' is told before
// the short password. ' 1234567 ' has nine characters but only seven once trimmed.
test.each<[string, (client: VelmoraApiClient) => Promise<unknown>]>([
  ['请输入手机号', (client) => client.loginWithPassword({ phone: '  ', password: '' })],
  ['请输入密码', (client) => client.loginWithPassword({ phone: '138', password: ' ' })],
  ['请输入验证码', (client) => client.loginWithSMSCode({ phone: '138', code: '' })],
  ['缺少微信授权 code', (client) => client.loginWithAppWechat({ code: '' })],
  [
    '请输入 6 位短信验证码',
    (client) => client.resetAccountPassword({ phone: '138', code: '12345a', password: 'short' }),
  ],
  [
    '密码至少需要 8 位',
    (client) => client.resetAccountPassword({ phone: '138', code: '123456', password: ' 1234567 ' }),
  ],
  ['请输入新密码', (client) => client.setAccountPassword({ password: ' ' })],
])('"%s" is said before anything is sent', async (message, act) => {
  const { client, requests } = recordedClient({ answer: tokens });
  await expect(act(client)).rejects.toThrow(message);
  expect(requests).toEqual([]);
});

test('a sign-in sends trimmed texts, leaves out blank ones and keeps the tokens', async () => {
  const { client, requests, stored } = recordedClient({ answer: { code: 0, data: tokens } });
  const answer = await client.registerWithPassword({
    phone: ' 13800000001 ',
    password: ' yinshi2026 ',
    nickname: ' ',
    inviteCode: ' A7K2 ',
  });
  expect(answer).toEqual(tokens);
  // The blank nickname is gone; toEqual would also accept the key with an undefined value.
  expect(requests[0]?.body).toEqual({ phone: '13800000001', password: 'yinshi2026', inviteCode: 'A7K2' });
  expect(requests[0]?.headers).not.toHaveProperty('Authorization');
  expect(stored).toEqual([{ accessToken: 'a', refreshToken: 'r', userId: 'u1' }]);
});

test('an answer without an access token is no sign-in', async () => {
  const { client, stored } = recordedClient({ answer: { user_id: 'u1' } });
  await expect(client.loginWithPassword({ phone: '138', password: 'x' })).rejects.toThrow('登录失败');
  // The same answer is fine here, since a new password need not bring new tokens.
  await expect(client.setAccountPassword({ password: 'yinshi2026' })).resolves.toEqual({ user_id: 'u1' });
  expect(stored).toEqual([]);
});
