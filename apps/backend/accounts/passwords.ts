import { randomBytes, scrypt as scryptWithCallback, scryptSync, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import type { Context } from '../server/context';
import { text } from '../server/readers';
import { refuse } from '../server/refusal';
import { accounts } from './accounts';

export function newPassword(value: unknown) {
  const tooShort = '密码至少需要 8 位';
  // As signing in reads it.
  const password = text(value, tooShort, Infinity);
  if (password.length < 8) throw refuse(400, tooShort);
  if (password.length > 128) throw refuse(400, '密码不能超过 128 位');
  return password;
}

/** The fields of an account that has this password. */
export async function passwordFields(context: Context, password: string) {
  return fieldsOf(context, await saltedHash(password));
}

/** The same at once, before anybody waits for an answer. */
export function passwordFieldsNow(context: Context, password: string) {
  const salt = randomBytes(16);
  return fieldsOf(context, joined(salt, scryptSync(password, salt, HASH_BYTES)));
}

/** Answers an unknown phone and a wrong password alike, in words and in time. */
export async function accountWithPassword(
  context: Context,
  telephone: string,
  password: string,
  refusal = '手机号或密码不正确',
) {
  const { attempts } = context.services;
  const key = `password ${telephone}`;
  attempts.spend(key, { most: 10, minutes: 15, refusal: '密码错误次数过多，请稍后再试或用验证码登录' });
  const account = context.all(accounts).find({ telephone });
  const right = await isPassword(password, account?.password_hash ?? NOBODYS_HASH);
  if (!account || !right) throw refuse(400, refusal);
  attempts.forget(key);
  return account;
}

const HASH_BYTES = 32;
const NOBODYS_HASH = joined(randomBytes(16), randomBytes(HASH_BYTES));

/** On another thread, as it takes long on purpose. */
const scrypt = promisify<string, Buffer, number, Buffer>(scryptWithCallback);

const fieldsOf = (context: Context, password_hash: string) => ({
  password_hash,
  password_set_at: context.now.toISOString(),
});

function joined(salt: Buffer, hash: Buffer) {
  return `${salt.toString('hex')}:${hash.toString('hex')}`;
}

async function saltedHash(password: string) {
  const salt = randomBytes(16);
  return joined(salt, await scrypt(password, salt, HASH_BYTES));
}

async function isPassword(password: string, known: string) {
  const [salt, hash] = known.split(':').map((part) => Buffer.from(part, 'hex')) as [Buffer, Buffer];
  return timingSafeEqual(await scrypt(password, salt, HASH_BYTES), hash);
}
