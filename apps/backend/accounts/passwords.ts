import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import type { Context } from '../server/context';
import { refuse } from '../server/refusal';
import { accounts } from './accounts';

export function newPassword(value: unknown) {
  const password = typeof value === 'string' ? value.trim() : '';
  if (password.length < 8) throw refuse(400, '密码至少需要 8 位');
  if (password.length > 128) throw refuse(400, '密码不能超过 128 位');
  return password;
}

/** The fields of an account that has this password. */
export function passwordFields(context: Context, password: string) {
  return { password_hash: hashPassword(password), password_set_at: context.now.toISOString() };
}

/** Answers an unknown phone and a wrong password alike, in words and in time. */
export function accountWithPassword(
  context: Context,
  telephone: string,
  password: string,
  refusal = '手机号或密码不正确',
) {
  const { attempts } = context.services;
  const key = `password ${telephone}`;
  attempts.spend(key, { most: 10, minutes: 15, refusal: '密码错误次数过多，请稍后再试或用验证码登录' });
  const account = context.all(accounts).find({ telephone });
  const right = isPassword(password, account?.password_hash ?? NOBODYS_HASH);
  if (!account || !right) throw refuse(400, refusal);
  attempts.forget(key);
  return account;
}

const HASH_BYTES = 32;
const NOBODYS_HASH = `${randomBytes(16).toString('hex')}:${randomBytes(HASH_BYTES).toString('hex')}`;

function hashPassword(password: string) {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${scryptSync(password, salt, HASH_BYTES).toString('hex')}`;
}

function isPassword(password: string, saltedHash: string) {
  const [salt, hash] = saltedHash.split(':').map((part) => Buffer.from(part, 'hex')) as [Buffer, Buffer];
  return timingSafeEqual(scryptSync(password, salt, HASH_BYTES), hash);
}
