import type { CommunityComment } from '@velmora/client';
import { apiClient } from '../shared/apiClient';
import type { FeedEntry } from './feedEntry';

/** An answer to an answer stands below the same first comment, and names whom it answers. */
export const sendComment = (
  { target_id, target_type }: Pick<FeedEntry, 'target_id' | 'target_type'>,
  content: string,
  reply?: CommunityComment,
) =>
  apiClient.communityAddComment({
    targetId: target_id,
    targetType: target_type,
    content,
    parentCommentId: reply?.parent_comment_id || reply?.id,
    replyToUserId: reply?.user_id,
  });
