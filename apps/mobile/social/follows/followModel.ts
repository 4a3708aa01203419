import type { FollowUser } from '@velmora/client';

type FollowListType = 'followers' | 'following';

/** Whom the viewer follows, by id. Of somebody who is missing, it isn't known yet. */
export type FollowStates = Record<string, boolean>;

export interface FollowListOwner {
  type: FollowListType;
  ownerId: string;
}

export const followListTitle = (type: FollowListType = 'followers') =>
  type === 'followers' ? '被关注' : '关注';

export const followUserId = ({ id, user_id }: FollowUser) => (id || user_id || '').trim();

export const followDisplayName = ({ nickname }: FollowUser) => nickname?.trim() || '用户';

/** Everybody once, in their first place. */
export function dedupeUsers(users: FollowUser[]) {
  const byId = new Map<string, FollowUser>();
  for (const user of users) {
    const id = followUserId(user);
    if (id && !byId.has(id)) byId.set(id, user);
  }
  return [...byId.values()];
}

/** In one's own list of those one follows, nobody has to be asked about. */
export const isOwnFollowing = ({ type, ownerId }: FollowListOwner, viewerId: string) =>
  type === 'following' && ownerId === viewerId;

export function buildFollowStates(users: FollowUser[], list: FollowListOwner, viewerId: string) {
  const states: FollowStates = {};
  for (const user of users) {
    const id = followUserId(user);
    const following = isOwnFollowing(list, viewerId) || user.is_following;
    if (id && id !== viewerId && typeof following === 'boolean') states[id] = following;
  }
  return states;
}

/** What has changed since an answer was asked for is newer than the answer. */
export const changedSince = (before: FollowStates, now: FollowStates): FollowStates =>
  Object.fromEntries(Object.entries(now).filter(([id, following]) => before[id] !== following));

/** Whoever is unfollowed in one's own list still stands there, but no longer counts at the backend. */
export const withoutUnfollowed = (offset: number, states: FollowStates) =>
  Math.max(0, offset - Object.values(states).filter((following) => !following).length);
