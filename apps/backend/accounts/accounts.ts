import { randomInt, randomUUID } from 'node:crypto';
import type { Context, PersonalContext } from '../server/context';
import { collection, type Stored } from '../server/store';
import { befriendInviter } from './friendships';

interface AccountFields {
  nickname: string;
  avatar: string;
  cover_image: string;
  motto: string;
  searchable: boolean;
  public_records: boolean;
  public_favorite_recipes: boolean;
  telephone?: string;
  /** Who this is for the other app whose sign-in was used. */
  wechat_identity?: string;
  password_hash?: string;
  password_set_at?: string;
  invite_code: string;
  created_at: string;
}

export type Account = Stored<AccountFields>;

export const accounts = collection<AccountFields>('accounts');

export function signUp(
  context: Context,
  known: Partial<AccountFields>,
  inviteCode?: string,
): PersonalContext {
  const id = randomUUID();
  const account = context.all(accounts).put({
    id,
    user_id: id,
    nickname: `禾屿用户${randomInt(1000, 10_000)}`,
    avatar: '',
    cover_image: '',
    motto: '',
    searchable: true,
    public_records: true,
    public_favorite_recipes: true,
    invite_code: newInviteCode(context),
    created_at: context.now.toISOString(),
    ...known,
  });
  const newcomer = context.as(account);
  if (inviteCode) befriendInviter(newcomer, inviteCode);
  return newcomer;
}

// Without signs that are easily taken for one another when read out.
const INVITE_SIGNS = 'ABCDEFGHJKMNPQRSTUVWXYZ23456789';

function newInviteCode(context: Context): string {
  const code = Array.from({ length: 8 }, () => INVITE_SIGNS[randomInt(INVITE_SIGNS.length)]).join('');
  return context.all(accounts).find({ invite_code: code }) ? newInviteCode(context) : code;
}

/** Removes everything that the person has, and what others' documents say about them. */
export function closeAccount(context: PersonalContext) {
  const { store, media, families } = context.services;
  for (const family of families) family.forget?.(context.user, context);
  store.removeEverythingOf(context.user.id);
  // Before the commit: a kill in between leaves an account to delete again, not pictures of nobody.
  media.removeEverythingOf(context.user.id);
}
