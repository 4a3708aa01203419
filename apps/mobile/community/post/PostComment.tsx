/*
 * Turns a comment from the server into a CommentRow: a tap replies, and a long press deletes where
 * onDelete is given. Touches are disabled while the comment is being deleted.
 */
import type { CommunityComment } from '@velmora/client';
import { CommentRow } from '../../shared/people/CommentRow';

interface PostCommentProps {
  comment: CommunityComment;
  deleting: boolean;
  onReply: () => void;
  /** Only for who may. */
  onDelete?: () => void;
}

/** A touch answers it. */
export function PostComment({ comment, deleting, onReply, onDelete }: PostCommentProps) {
  const { nickname, avatar, content = '', parent_comment_id, reply_to_user_id, reply_to_nickname } = comment;
  const name = nickname || '用户';
  return (
    <CommentRow
      author={{ name, picture: avatar }}
      text={content}
      answer={Boolean(parent_comment_id)}
      to={reply_to_user_id ? reply_to_nickname || '用户' : undefined}
      touch={{
        label: `${name}评论：${content}`,
        accessibilityHint: onDelete ? '轻点回复，长按删除' : '轻点回复',
        disabled: deleting,
        onPress: onReply,
        onLongPress: onDelete,
        delayLongPress: 420,
      }}
      onDelete={onDelete}
      deleting={deleting}
    />
  );
}
