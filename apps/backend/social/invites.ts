/*
 * Finds an inviter by id or by code, builds the card that shows them, and turns an accepted invite
 * into a friend request. The card carries the relation between reader and inviter, which
 * `relationTo` works out from the friendships and the pending requests. Accepting builds the card
 * after asking, so its status is read afresh.
 */
import type { InviteProfile, InviteRelation } from '@velmora/client';
import { type Account, accounts } from '../accounts/accounts';
import type { Context, PersonalContext } from '../server/context';
import { text } from '../server/readers';
import { refuse } from '../server/refusal';
import { askToBeFriends, pendingFrom, pendingTo } from './friendRequests';
import { areFriends } from './friendships';
import { Viewer } from './viewer';

/** The card of somebody who invites, for guests too. */
export function inviteProfile(context: Context, inviter: Account): InviteProfile {
  const { id, nickname, avatar, invite_code } = inviter;
  // A guest has no `context.user`; spreading undefined adds nothing, so their card comes without
  // the relation fields.
  return {
    ...(context.user && relationTo(context.as(context.user), id)),
    ...{ id, user_id: id, nickname, avatar, invite_code },
  };
}

export const inviterById = (context: Context, id: string) => new Viewer(context).needPerson(id);

export function inviterByCode(context: Context, given: unknown) {
  const inviter = findInviter(context, text(given, '请输入邀请码', 64));
  if (!inviter) throw refuse(400, '邀请码无效，请向好友重新索取');
  // The code merely leads to an id; the person is then fetched as `inviterById` does it, so both
  // ways obey the same rules.
  return inviterById(context, inviter.id);
}

/** Asks the inviter to be friends. The app hands a code over more than once, which changes nothing. */
export function acceptInvite(context: PersonalContext, inviter: Account) {
  const { is_self, is_friend } = relationTo(context, inviter.id);
  // A pending request doesn't stop this call, so repeats are left to `askToBeFriends`.
  if (!is_self && !is_friend) askToBeFriends(context, inviter.id);
  return inviteProfile(context, inviter);
}

/** For whoever signs up with a code; a wrong one doesn't keep them from it. */
export function acceptInviteAtSignUp(newcomer: PersonalContext, code: string) {
  const inviter = findInviter(newcomer, code);
  if (inviter) acceptInvite(newcomer, inviter);
}

function findInviter(context: Context, code: string) {
  // Codes match whatever their case and outer blanks: " ab12 " finds "AB12". A stored code must
  // therefore be in capitals.
  return context.all(accounts).find({ invite_code: code.trim().toUpperCase() });
}

function relationTo(context: PersonalContext, id: string): InviteRelation {
  if (id === context.user.id) return { is_self: true, is_friend: false, status: 'self' };
  if (areFriends(context, id)) return { is_self: false, is_friend: true, status: 'already_friend' };
  // If requests are pending both ways, the one that this person sent decides the status.
  const status = pendingTo(context, id)
    ? 'request_sent'
    : pendingFrom(context, id)
      ? 'request_received'
      : 'none';
  return { is_self: false, is_friend: false, status, request_status: status };
}
