import type { PersonalContext } from '../server/context';
import { collection } from '../server/store';
import { accounts } from '../accounts/accounts';

/** Each of two friends has one of these, naming the other. */
export const friendships = collection<{ friend_id: string; since: string }>('friendships');

/** Gives the inviter; undefined when the code is nobody's or the person's own. */
export function befriendInviter(context: PersonalContext, inviteCode: string) {
  const inviter = context.all(accounts).find({ invite_code: inviteCode.trim().toUpperCase() });
  if (!inviter || inviter.id === context.user.id) return undefined;
  if (!context.own(friendships).find({ friend_id: inviter.id })) {
    const since = context.now.toISOString();
    context.own(friendships).put({ friend_id: inviter.id, since });
    context.as(inviter).own(friendships).put({ friend_id: context.user.id, since });
  }
  return inviter;
}

export function friendIds(context: PersonalContext) {
  return context
    .own(friendships)
    .list()
    .map(({ friend_id }) => friend_id);
}
