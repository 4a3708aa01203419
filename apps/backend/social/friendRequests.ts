import type { FriendRequest } from '@velmora/client';
import type { Context, PersonalContext } from '../server/context';
import { collection, type Stored } from '../server/store';
import { type Account, accounts } from '../accounts/accounts';

/** Belongs to the one who asks; the other one finds it by their id. */
export const friendRequests = collection<{ to_user_id: string; created_at: string }>('friend_requests');

export function askToBeFriends(context: PersonalContext, friend: Account) {
  const asked = context.own(friendRequests).find({ to_user_id: friend.id });
  return (
    asked ?? context.own(friendRequests).put({ to_user_id: friend.id, created_at: context.now.toISOString() })
  );
}

export function requestsOverview(context: PersonalContext) {
  const received = context.all(friendRequests).list({ where: { to_user_id: context.user.id } });
  return {
    received: received.map((request) => asSeen(context, request, request.user_id)),
    sent: context
      .own(friendRequests)
      .list()
      .map((request) => asSeen(context, request, request.to_user_id)),
  };
}

type StoredRequest = Stored<{ to_user_id: string; created_at: string }>;

function asSeen(context: Context, request: StoredRequest, counterpartId: string): FriendRequest {
  const counterpart = context.all(accounts).get(counterpartId);
  return {
    id: request.id,
    status: 'pending',
    from_user_id: request.user_id,
    to_user_id: request.to_user_id,
    counterpart_user_id: counterpartId,
    counterpart_nickname: counterpart?.nickname,
    counterpart_avatar: counterpart?.avatar,
    created_at: request.created_at,
  };
}
