import type { FriendRoutes } from '@velmora/client';
import { accounts } from '../accounts/accounts';
import { forgetPerson } from '../social/forgetPerson';
import { askToBeFriends, friendRequests, requestsOverview } from '../social/friendRequests';
import type { Family } from '../server/family';
import { text } from '../server/readers';

export const friends: Family<Pick<FriendRoutes, 'GET /api/friend/requests/all'>> = {
  enveloped: true,

  routes: {
    'GET /api/friend/requests/all': (_, context) => requestsOverview(context),
  },

  forget: forgetPerson,

  dev: {
    /** Has somebody, by nickname, ask a person, by phone number, to be friends. */
    'POST /dev/friend-requests'({ body }, context) {
      const from = context.all(accounts).find({ nickname: text(body.from) });
      const to = context.all(accounts).find({ telephone: text(body.to) });
      return from && to ? askToBeFriends(context.as(from), to) : {};
    },
    'DELETE /dev/friend-requests/{id}': ({ params }, context) => ({
      withdrawn: context.all(friendRequests).remove(params.id!),
    }),
  },
};
