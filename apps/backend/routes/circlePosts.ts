/*
 * Publishes, changes and deletes a person's own posts in the community.
 */
import type { CirclePostRoutes } from '@velmora/client';
import type { Family } from '../server/family';
import { changePost, circlePosts as stored, publishPost } from '../social/circlePosts';
import { forgetTarget } from '../social/forgetTarget';

export const circlePosts: Family<CirclePostRoutes> = {
  enveloped: true,

  routes: {
    'POST /api/community/posts': ({ body }, context) => publishPost(context, body),

    'PUT /api/community/posts/{postId}': ({ params, body }, context) =>
      changePost(context, params.postId, body),

    'DELETE /api/community/posts/{postId}'({ params }, context) {
      // `take` runs first and returns the removed post, so if it fails, nothing attached to the
      // post is forgotten.
      forgetTarget(context, context.own(stored).take(params.postId).id);
    },
  },
};
