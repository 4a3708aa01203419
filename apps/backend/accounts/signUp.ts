/*
 * Creates an account from defaults, overlaid by what is known of the newcomer, and answers with a
 * context that acts for them. The account is stored before an invite is accepted, because
 * accepting takes that context.
 */
import { randomInt, randomUUID } from 'node:crypto';
import type { Context, PersonalContext } from '../server/context';
import { acceptInviteAtSignUp } from '../social/invites';
import { type AccountFields, accounts } from './accounts';

export function signUp(
  context: Context,
  known: Partial<AccountFields>,
  inviteCode?: string,
): PersonalContext {
  // The account belongs to itself, so that context.own(accounts) reaches it.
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
  if (inviteCode) acceptInviteAtSignUp(newcomer, inviteCode);
  return newcomer;
}

// Without signs that are easily taken for one another when read out.
const INVITE_SIGNS = 'ABCDEFGHJKMNPQRSTUVWXYZ23456789';

/**
 * Draws again while an account has the code. 31 signs in 8 places make about 850 billion codes, so
 * a second draw is rare.
 */
function newInviteCode(context: Context): string {
  const code = Array.from({ length: 8 }, () => INVITE_SIGNS[randomInt(INVITE_SIGNS.length)]).join('');
  return context.all(accounts).find({ invite_code: code }) ? newInviteCode(context) : code;
}
