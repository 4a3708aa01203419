import type { InviteRoutes } from '@velmora/client';
import type { Family } from '../server/family';
import { acceptInvite, inviteProfile, inviterByCode, inviterById } from '../social/invites';

export const invites: Family<InviteRoutes> = {
  enveloped: true,

  routes: {
    'GET /api/friend/invite/profile/{userId}': {
      open: ({ params }, context) => inviteProfile(context, inviterById(context, params.userId)),
    },

    'GET /api/friend/invite/profile-by-code': {
      open: ({ query }, context) => inviteProfile(context, inviterByCode(context, query.code)),
    },

    'GET /api/friend/invite/resolve': ({ query }, context) =>
      inviteProfile(context, inviterByCode(context, query.code)),

    'POST /api/friend/invite/accept': ({ body }, context) =>
      acceptInvite(context, inviterByCode(context, body.code)),
  },
};
