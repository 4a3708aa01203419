/*
 * Serves the community feed, its search, and the likes, comments and reports on its entries.
 * Liking, commenting and reporting first go through `needEntry` with a `Viewer` of the caller, so
 * they act only on an entry that this lookup yields. Taking back a like or comment skips that
 * lookup and works from the ids alone. `rejectComment` is run by the server as a due task.
 */
import type { CommunityRoutes } from '@velmora/client';
import type { Family } from '../server/family';
import { addComment, asShown, rejectComment, removeComment } from '../social/comments';
import { entryOnItsPage, feedPage, needEntry } from '../social/feed';
import { titleOfEntry } from '../social/feedKinds';
import { like, unlike } from '../social/likes';
import { report } from '../social/reports';
import { searchCommunity } from '../social/search';
import { Viewer } from '../social/viewer';

export const community: Family<CommunityRoutes> = {
  enveloped: true,

  routes: {
    'GET /api/community/feed': ({ query }, context) => feedPage(context, query),

    'GET /api/community/public-feed': { open: ({ query }, context) => feedPage(context, query) },

    'GET /api/community/search': ({ query }, context) => searchCommunity(context, query),

    'GET /api/community/feed-targets/{targetType}/{targetId}/context': ({ params }, context) => ({
      item: entryOnItsPage(context, params.targetType, params.targetId),
    }),

    'POST /api/community/feed-targets/{targetType}/{targetId}/like'({ params }, context) {
      // The whole entry is needed, not just its target, because `like` is also given the title.
      const entry = needEntry(context, new Viewer(context), params.targetType, params.targetId);
      like(context, entry.target, titleOfEntry(entry));
    },

    'DELETE /api/community/feed-targets/{targetType}/{targetId}/like'({ params }, context) {
      unlike(context, params.targetId);
    },

    'POST /api/community/feed-targets/{targetType}/{targetId}/comments'({ params, body }, context) {
      // Spent before the entry is looked up, so a comment on a missing entry counts too.
      context.services.attempts.spendWords(context.user);
      // One viewer serves the lookup, the adding and the showing of the comment, so all three see
      // through the same person's eyes.
      const viewer = new Viewer(context);
      const { target } = needEntry(context, viewer, params.targetType, params.targetId);
      return { comment: asShown(viewer, addComment(context, viewer, target, body)) };
    },

    'DELETE /api/community/feed-targets/{targetType}/{targetId}/comments/{commentId}'({ params }, context) {
      removeComment(context, params.targetId, params.commentId);
    },

    'POST /api/community/feed-targets/{targetType}/{targetId}/report'({ params, body }, context) {
      const { targetType, targetId } = params;
      // The result is dropped: the call is there to stop a report on an entry the lookup doesn't
      // yield.
      needEntry(context, new Viewer(context), targetType, targetId);
      report(context, targetType, targetId, body);
    },
  },

  dueTasks: [rejectComment],
};
