/*
 * Finds a comment's whole thread and removes it from a post without changing the post passed in.
 */
import type { CommunityComment } from '@velmora/client';
import type { FeedEntry } from '../feedEntry';

/** A comment with everything that stands below it. */
export function buildCommunityCommentSubtreeIds(comments: CommunityComment[], rootId: string) {
  const ids = new Set([rootId]);
  // Passes repeat until one adds nothing, since a reply may stand before its parent.
  for (let known = 0; known < ids.size;) {
    known = ids.size;
    for (const { id, parent_comment_id } of comments) if (ids.has(parent_comment_id ?? '')) ids.add(id);
  }
  return ids;
}

export function withoutComments(post: FeedEntry, ids: Set<string>): FeedEntry {
  const comments = post.comments ?? [];
  const left = comments.filter(({ id }) => !ids.has(id));
  // Subtracts the comments really found, not the size of ids.
  return {
    ...post,
    comments: left,
    comment_count: Math.max(0, (post.comment_count ?? 0) - (comments.length - left.length)),
  };
}
