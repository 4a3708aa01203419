/*
 * Lets a person block and unblock others and see whom they have blocked. The other person's id
 * comes from the path, except when blocking, where it is read from the body as text.
 */
import type { BlockRoutes } from '@velmora/client';
import type { Family } from '../server/family';
import { text } from '../server/readers';
import { block, blockedPeople, blockStatus, unblock } from '../social/blocking';

export const blocks: Family<BlockRoutes> = {
  enveloped: true,

  routes: {
    'GET /api/friend/blocks': (_, context) => ({ list: blockedPeople(context) }),

    'GET /api/friend/block-status/{userId}': ({ params }, context) => blockStatus(context, params.userId),

    'POST /api/friend/block': ({ body }, context) => block(context, text(body.blocked_user_id)),

    'DELETE /api/friend-blocks/{userId}': ({ params }, context) => unblock(context, params.userId),
  },
};
