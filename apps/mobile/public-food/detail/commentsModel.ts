import type { PublicFoodComment } from '@velmora/client';

/** Whom an answer is for. */
export interface ReplyTarget {
  parentCommentId: string;
  replyToUserId?: string;
  nickname: string;
}

/** Comments with the answers below each, as the backend orders them. */
export type Comments = PublicFoodComment[];

export const commentAuthor = ({ nickname }: PublicFoodComment) => nickname || '用户';

const repliesTo = ({ replies }: PublicFoodComment) => replies ?? [];

export const countComments = (comments: Comments) =>
  comments.reduce((sum, comment) => sum + 1 + repliesTo(comment).length, 0);

/** An answer to an answer stands below the same comment. */
export const replyTarget = (comment: PublicFoodComment, first: PublicFoodComment): ReplyTarget => ({
  parentCommentId: first.id,
  replyToUserId: comment.user_id,
  nickname: commentAuthor(comment),
});

/** A new comment comes first, a new answer last. */
export function withComment(comments: Comments, comment: PublicFoodComment, reply?: ReplyTarget): Comments {
  if (!reply) return [comment, ...comments];
  return comments.map((first) =>
    first.id === reply.parentCommentId ? { ...first, replies: [...repliesTo(first), comment] } : first,
  );
}

/** The answers to a comment go with it. */
export const withoutComment = (comments: Comments, id: string): Comments =>
  comments
    .filter((comment) => comment.id !== id)
    .map((comment) => ({ ...comment, replies: repliesTo(comment).filter((reply) => reply.id !== id) }));

/** Whom an answer is for is said only where its place doesn't tell. */
export function commentText(
  { content = '', reply_to_nickname: to }: PublicFoodComment,
  first?: PublicFoodComment,
) {
  return first && to && to !== first.nickname ? `回复 ${to} · ${content}` : content;
}
