import { randomInt } from 'node:crypto';
import type { Context } from '../server/context';
import { text } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';

const COOLDOWN_SECONDS = 60;
const VALID_MINUTES = 15;

/** The last code of each phone, under its number. */
export const smsCodes = collection<{ code: string; sent_at: string }>('sms_codes', {
  missing: '没有未使用的验证码',
});

export function phoneNumber(value: unknown) {
  const phone = text(value, '请输入手机号');
  if (!/^1[3-9]\d{9}$/.test(phone)) throw refuse(400, '请输入有效的 11 位大陆手机号');
  return phone;
}

export function sendCode(context: Context, phone: string) {
  const last = context.all(smsCodes).get(phone);
  const passed = last ? secondsSince(context, last.sent_at) : Infinity;
  // Below 0 after the clock was set back.
  if (passed >= 0 && passed < COOLDOWN_SECONDS) {
    throw refuse(429, `验证码已发送，请 ${Math.ceil(COOLDOWN_SECONDS - passed)} 秒后再试`);
  }
  const flood = { minutes: 60, refusal: '验证码发送过于频繁，请一小时后再试' };
  context.services.attempts.spend(`sms ${phone}`, { most: 20, ...flood });
  // Each message costs money, and a flood of numbers would push wrong guesses out of memory.
  context.services.attempts.spend('sms', { most: 500, ...flood });
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  context.all(smsCodes).put({ id: phone, code, sent_at: context.now.toISOString() });
  return { cooldown_seconds: COOLDOWN_SECONDS };
}

/** Uses the code up: it proves once that somebody holds this phone. */
export function useCode(context: Context, phone: string, value: unknown) {
  const code = text(value, '请输入验证码');
  const sent = context.all(smsCodes).get(phone);
  if (!sent || secondsSince(context, sent.sent_at) > VALID_MINUTES * 60) {
    throw refuse(400, '验证码已失效，请重新获取');
  }
  context.services.attempts.spend(`sms code ${phone} ${sent.sent_at}`, {
    most: 5,
    minutes: VALID_MINUTES,
    refusal: '验证码错误次数过多，请重新获取',
  });
  if (code !== sent.code) throw refuse(400, '验证码不正确，请重新输入');
  context.all(smsCodes).remove(phone);
}

function secondsSince(context: Context, time: string) {
  return (context.now.getTime() - Date.parse(time)) / 1000;
}
