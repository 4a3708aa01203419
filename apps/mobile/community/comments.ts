import type { CommunityComment } from '@velmora/client';
import type { FeedEntry } from './feedEntry';

const PENDING = 'pending_';

/** Stands below the entry until the backend has made a comment of it. */
export function pendingComment(
  { target_id, target_type }: FeedEntry,
  userKey: string,
  content: string,
  reply?: CommunityComment,
): CommunityComment {
  const now = new Date();
  return {
    id: `${PENDING}${now.getTime()}_${Math.random().toString(36).slice(2, 8)}`,
    user_id: userKey,
    target_type,
    target_id,
    parent_comment_id: reply?.parent_comment_id || reply?.id,
    reply_to_user_id: reply?.user_id,
    reply_to_nickname: reply?.nickname,
    content,
    created_at: now.toISOString(),
    nickname: '我',
  };
}

/** The backend doesn't know it yet, so nobody can answer it. */
export const isPending = ({ id }: CommunityComment) => id.startsWith(PENDING);
