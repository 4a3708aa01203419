/*
 * Keeps a friendship as two records that mirror each other, one owned by each friend, so that
 * either side finds it among their own records. Befriending writes both with the same time, and
 * ending it removes both.
 */
import type { Context, PersonalContext } from '../server/context';
import { collection } from '../server/store';

/** Each of two friends has one of these, naming the other. */
export const friendships = collection<{ friend_id: string; since: string }>('friendships');

/** Those who became friends last come first. */
export function friendIds(context: PersonalContext) {
  return context
    .own(friendships)
    .list()
    .map(({ friend_id }) => friend_id)
    .reverse();
}

export const areFriends = (context: PersonalContext, friend_id: string) =>
  context.own(friendships).find({ friend_id }) !== undefined;

export function befriend(context: PersonalContext, friend_id: string) {
  // Looking at this side is enough, because the two records are written and removed together.
  if (areFriends(context, friend_id)) return;
  const since = context.now.toISOString();
  context.own(friendships).put({ friend_id, since });
  // Goes through `all` with an explicit `user_id`, as this record belongs to the friend.
  context.all(friendships).put({ user_id: friend_id, friend_id: context.user.id, since });
}

export function endFriendship(context: Context, one: string, other: string) {
  context.all(friendships).removeAll({ where: { user_id: one, friend_id: other } });
  context.all(friendships).removeAll({ where: { user_id: other, friend_id: one } });
}
