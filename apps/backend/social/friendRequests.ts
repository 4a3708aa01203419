/*
 * Carries a friend request from asking to its answer or withdrawal. A request is stored with the
 * asker as owner, so the sender reaches it through context.own and the receiver through
 * context.all with to_user_id. It starts as pending, unless the other side is already waiting, and
 * accept is the one place that turns it into a friendship. Answered requests are kept and used
 * again when the same person asks once more.
 */
import type { FriendRequest } from '@velmora/client';
import type { Context, PersonalContext } from '../server/context';
import { refuse } from '../server/refusal';
import { collection, type Stored } from '../server/store';
import { areFriends, befriend } from './friendships';
import { Viewer } from './viewer';

/**
 * Pending is the one status that can be answered or withdrawn; a rejected or accepted request
 * becomes pending again only when its sender asks anew.
 */
interface RequestFields {
  to_user_id: string;
  status: 'pending' | 'accepted' | 'rejected';
  created_at: string;
}

/** Belongs to the one who asks; the other one finds it by their id. There is one for each direction. */
export const friendRequests = collection<RequestFields>('friend_requests', {
  missing: '好友申请不存在或已被撤销',
});

/** Asks somebody to be friends; whoever has asked this person already becomes their friend. */
export function askToBeFriends(context: PersonalContext, to_user_id: string) {
  if (to_user_id === context.user.id) throw refuse(400, '不能添加自己为好友');
  new Viewer(context).needPerson(to_user_id);
  if (areFriends(context, to_user_id)) throw refuse(400, '你们已经是好友了');
  const known = context.own(friendRequests).find({ to_user_id });
  // Asking twice changes nothing: the waiting request comes back with its first date.
  if (known?.status === 'pending') return known;
  const theirs = pendingFrom(context, to_user_id);
  // Passing the known id overwrites the answered request, which keeps one document for each
  // direction. After a rejection the same id is pending again, with a new date.
  const asked = context.own(friendRequests).put({
    id: known?.id,
    to_user_id,
    status: theirs ? 'accepted' : 'pending',
    created_at: context.now.toISOString(),
  });
  // The person's own request was stored as accepted just above; this settles the opposite one and
  // makes the friendship, once for both.
  if (theirs) accept(context, theirs);
  return asked;
}

export function answerRequest(context: PersonalContext, id: string, isAccepted: boolean) {
  const request = context.all(friendRequests).get(id);
  // A request meant for somebody else gets the same answer as an unknown id, so the reply does not
  // tell that it exists. The sender cannot answer it either.
  if (request?.to_user_id !== context.user.id) throw refuse(404, '好友申请不存在或已被撤销');
  if (request.status !== 'pending') throw refuse(400, '这条好友申请已经处理过了');
  if (isAccepted) accept(context, request);
  else context.all(friendRequests).put({ ...request, status: 'rejected' });
}

export function withdrawRequest(context: PersonalContext, id: string) {
  if (context.own(friendRequests).need(id).status !== 'pending') throw refuse(400, '对方已经处理了这条申请');
  context.own(friendRequests).remove(id);
}

/** Whoever breaks with somebody no longer waits for an answer, nor owes one. */
export function dropPendingRequests(context: Context, one: string, other: string) {
  for (const [user_id, to_user_id] of [
    [one, other],
    [other, one],
  ] as const) {
    // Answered requests stay, since both people still see them in their overview.
    context.all(friendRequests).removeAll({ where: { user_id, to_user_id, status: 'pending' } });
  }
}

export const pendingTo = (context: PersonalContext, to_user_id: string) =>
  context.own(friendRequests).find({ to_user_id, status: 'pending' });

/**
 * The document belongs to the asker, so context.own would not find it here.
 */
export const pendingFrom = (context: PersonalContext, user_id: string) =>
  context.all(friendRequests).find({ user_id, to_user_id: context.user.id, status: 'pending' });

/** Answered ones stay listed; the latest come first. */
export function requestsOverview(context: PersonalContext) {
  const viewer = new Viewer(context);
  const received = context.all(friendRequests).list({ where: { to_user_id: context.user.id } });
  // Dates written by toISOString have the same length and zone, so comparing them as text orders
  // them by time.
  const latestFirst = (a: RequestFields, b: RequestFields) => b.created_at.localeCompare(a.created_at);
  return {
    received: received.sort(latestFirst).map((request) => asSeen(viewer, request, request.user_id)),
    sent: context
      .own(friendRequests)
      .list()
      .sort(latestFirst)
      .map((request) => asSeen(viewer, request, request.to_user_id)),
  };
}

type StoredRequest = Stored<RequestFields>;

function accept(context: PersonalContext, request: StoredRequest) {
  context.all(friendRequests).put({ ...request, status: 'accepted' });
  // The context is that of the person who was asked, so the new friend is the request's owner.
  befriend(context, request.user_id);
}

function asSeen(viewer: Viewer, request: StoredRequest, counterpartId: string): FriendRequest {
  // The counterpart may not be found; the request is then still listed, without name and picture.
  const counterpart = viewer.person(counterpartId);
  return {
    id: request.id,
    status: request.status,
    from_user_id: request.user_id,
    to_user_id: request.to_user_id,
    counterpart_user_id: counterpartId,
    counterpart_nickname: counterpart?.nickname,
    counterpart_avatar: counterpart?.avatar,
    created_at: request.created_at,
  };
}
