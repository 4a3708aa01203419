/*
 * Pins down which complaint each sign-in method raises first, and which invite code is read from a
 * link.
 */
import { extractInviteCode, noFields, signInComplaint } from './signInModel';

const sms = { ...noFields, phone: '13800000001', code: '123456' };
/**
 * The spaces show that both passwords are trimmed before they are compared.
 */
const reset = { ...sms, newPassword: 'abcd1234', confirmation: ' abcd1234 ' };

test.each([
  ['sms', sms, undefined],
  ['sms', { ...sms, phone: '12800000001' }, '手机号有误'],
  ['sms', { ...sms, code: '12345' }, '验证码有误'],
  ['password', { ...sms, password: '  ' }, '请输入密码'],
  ['password', { ...sms, code: '', password: 'x' }, undefined],
  ['reset', reset, undefined],
  ['reset', { ...reset, newPassword: ' 1234567 ' }, '密码太短'],
  ['reset', { ...reset, confirmation: 'abcd12345' }, '两次密码不一致'],
] as const)('%s with %o complains of %s', (method, fields, title) => {
  expect(signInComplaint(method, fields)?.title).toBe(title);
});

test.each([
  ['velmora://invite?fi=AB%20C', 'AB C'],
  ['https://x.example/a?invite_code=a+b', 'a b'],
  ['velmora://invite?fi=&inviteCode=Z', ''],
  ['velmora://invite?fi=A=B', 'A'],
  ['velmora://invite?fi=%E4', '%E4'],
  ['velmora://invite#fi=Q', 'Q'],
  ['velmora://invite?other=1', ''],
  [null, ''],
])('%s carries the invite code "%s"', (link, code) => {
  // An empty `fi` still wins over a filled `inviteCode`, and a broken escape such as `%E4` comes
  // back as it stands.
  expect(extractInviteCode(link)).toBe(code);
});
