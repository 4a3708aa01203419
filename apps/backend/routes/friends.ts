import type { FriendRoutes } from '@velmora/client';
import { accounts } from '../accounts/accounts';
import type { Family } from '../server/family';
import { oneOf, text } from '../server/readers';
import { findPeople } from '../social/findPeople';
import { forgetPerson } from '../social/forgetPerson';
import {
  answerRequest,
  askToBeFriends,
  friendRequests,
  requestsOverview,
  withdrawRequest,
} from '../social/friendRequests';
import { endFriendship, friendIds } from '../social/friendships';
import { Viewer } from '../social/viewer';

export const friends: Family<FriendRoutes> = {
  enveloped: true,

  routes: {
    'GET /api/friend/list'(_, context) {
      const viewer = new Viewer(context);
      return { list: friendIds(context).map((id) => viewer.person(id)!) };
    },

    'GET /api/friend/count': (_, context) => ({ count: friendIds(context).length }),

    'GET /api/friend/search': ({ query }, context) => ({ list: findPeople(context, query) }),

    'GET /api/friend/requests/all': (_, context) => requestsOverview(context),

    'POST /api/friend/request'({ body }, context) {
      askToBeFriends(context, text(body.to_user_id));
    },

    'POST /api/friend/request/{requestId}/respond'({ params, body }, context) {
      answerRequest(context, params.requestId, oneOf(body.action, ['accept', 'reject']) === 'accept');
    },

    'DELETE /api/friend/request/{requestId}': ({ params }, context) =>
      withdrawRequest(context, params.requestId),

    'DELETE /api/friend/{userId}': ({ params }, context) =>
      endFriendship(context, context.user.id, params.userId),
  },

  forget: forgetPerson,

  dev: {
    /** Has somebody, by nickname, ask a person, by phone number, to be friends. */
    'POST /dev/friend-requests'({ body }, context) {
      const from = context.all(accounts).find({ nickname: text(body.from) });
      const to = context.all(accounts).find({ telephone: text(body.to) });
      return from && to ? askToBeFriends(context.as(from), to.id) : {};
    },
    'DELETE /dev/friend-requests/{id}': ({ params }, context) => ({
      withdrawn: context.all(friendRequests).remove(params.id!),
    }),
  },
};
