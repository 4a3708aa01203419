/*
 * Stores whom a person has blocked and cuts the ties between the two. Rows belong to the one who
 * blocks, so a block has a direction, while its consequences in block reach both sides. unblock
 * deletes just the row, and the two reading functions work from the same collection.
 */
import type { BlockedUser, FriendBlockStatus } from '@velmora/client';
import type { PersonalContext } from '../server/context';
import { refuse } from '../server/refusal';
import { blocks } from './blocks';
import { unfollow } from './follows';
import { dropPendingRequests } from './friendRequests';
import { endFriendship } from './friendships';
import { markRead } from './messages';
import { Viewer } from './viewer';

/** Ends whatever the two have to do with each other; lifting the block brings nothing of it back. */
export function block(context: PersonalContext, id: string) {
  const me = context.user.id;
  if (id === me) throw refuse(400, '不能拉黑自己');
  if (!new Viewer(context).person(id)) throw refuse(404, '用户不存在或已注销');
  // Blocking somebody again keeps the first row and its time, but the steps below still run.
  if (!context.own(blocks).find({ blocked_user_id: id })) {
    context.own(blocks).put({ blocked_user_id: id, blocked_at: context.now.toISOString() });
  }
  endFriendship(context, me, id);
  dropPendingRequests(context, me, id);
  // Following has a direction, so it is ended once each way.
  unfollow(context, me, id);
  unfollow(context, id, me);
  // Their messages leave the list, where they could be read.
  markRead(context, id);
}

export function unblock(context: PersonalContext, blocked_user_id: string) {
  context.own(blocks).removeAll({ where: { blocked_user_id } });
}

/** The latest first. */
export function blockedPeople(context: PersonalContext): BlockedUser[] {
  const viewer = new Viewer(context);
  // Rows are listed in the order they were stored, so reversing puts the latest first.
  return context
    .own(blocks)
    .list()
    .reverse()
    .map(({ blocked_user_id, blocked_at }) => ({
      ...viewer.person(blocked_user_id)!,
      blocked_user_id,
      blocked_at,
    }));
}

export function blockStatus(context: PersonalContext, id: string): FriendBlockStatus {
  const is_blocked_by_me = context.own(blocks).find({ blocked_user_id: id }) !== undefined;
  // The other person's row isn't among one's own, so it is searched for in everybody's, by its
  // owner.
  const has_blocked_me =
    context.all(blocks).find({ user_id: id, blocked_user_id: context.user.id }) !== undefined;
  return { is_blocked_by_me, has_blocked_me, blocked_either: is_blocked_by_me || has_blocked_me };
}
