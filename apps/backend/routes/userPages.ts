/*
 * Serves what people see of each other: profile, favourites and follows. The handlers pass the
 * path's userId on with the asker's context, so the social modules know both who is looked at and
 * who is looking.
 */
import type { UserPageRoutes } from '@velmora/client';
import type { Family } from '../server/family';
import { refuse } from '../server/refusal';
import { follow, unfollow } from '../social/follows';
import { followPage, followStats, publicFavourites, publicProfile } from '../social/userPage';
import { Viewer } from '../social/viewer';

/**
 * Enveloped answers go out as code, message and data. Following and unfollowing return nothing,
 * which api.ts turns into null before wrapping.
 */
export const userPages: Family<UserPageRoutes> = {
  enveloped: true,

  routes: {
    'GET /api/user/{userId}/public-profile': ({ params }, context) => publicProfile(context, params.userId),

    'GET /api/user/{userId}/favorite-recipes': ({ params }, context) =>
      publicFavourites(context, params.userId),

    'GET /api/user/{userId}/follow-stats': ({ params }, context) => followStats(context, params.userId),

    'GET /api/user/{userId}/followers': ({ params, query }, context) =>
      followPage(context, 'followers', params.userId, query),

    'GET /api/user/{userId}/following': ({ params, query }, context) =>
      followPage(context, 'following', params.userId, query),

    'POST /api/user/{userId}/follow'({ params }, context) {
      if (params.userId === context.user.id) throw refuse(400, '不能关注自己');
      // The id stored is that of the person needPerson returns, not the raw one from the path.
      follow(context, new Viewer(context).needPerson(params.userId).id);
    },

    'DELETE /api/user/{userId}/follow'({ params }, context) {
      unfollow(context, context.user.id, params.userId);
    },
  },
};
