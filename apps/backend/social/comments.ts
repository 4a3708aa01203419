import type { CommunityComment } from '@velmora/client';
import type { Context, PersonalContext } from '../server/context';
import { dueTask } from '../server/dueTasks';
import { optional, text } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection, type Stored } from '../server/store';
import { isForbidden } from './forbiddenWords';
import { notifications, notify } from './notifications';
import { asTarget, type Target } from './targets';
import type { Viewer } from './viewer';

interface CommentFields extends Target {
  content: string;
  /** The comment below which a reply stands, which is never a reply itself. */
  parent_comment_id?: string;
  reply_to_user_id?: string;
  /** 1 to 5, where a food is judged. */
  rating?: number;
  /** Will be taken away; until then only its author sees it. */
  rejected?: boolean;
  created_at: string;
}

export type StoredComment = Stored<CommentFields>;

/** Belongs to the one who writes. */
export const comments = collection<CommentFields>('comments', { missing: '这条评论不存在或已被删除' });

interface GivenComment {
  content?: unknown;
  parent_comment_id?: unknown;
  reply_to_user_id?: unknown;
  rating?: number;
}

const MOMENT_MS = 3000;

export function addComment(context: PersonalContext, viewer: Viewer, target: Target, given: GivenComment) {
  const content = text(given.content, '评论最多 500 字', 500);
  const comment = context.own(comments).put({
    ...asTarget(target),
    ...answered(context, viewer, target, given),
    content,
    rating: given.rating,
    rejected: isForbidden(content),
    created_at: context.now.toISOString(),
  });
  if (comment.rejected) context.later(rejectComment, MOMENT_MS, { id: comment.id });
  else tellAbout(context, comment);
  return comment;
}

/** Takes the place below the first comment of the conversation, whichever of them is answered. */
function answered(context: Context, viewer: Viewer, target: Target, given: GivenComment) {
  const id = optional(given.parent_comment_id, (value) => text(value));
  if (!id) return {};
  const parent = context.all(comments).need(id);
  if (parent.target_id !== target.target_id || !isVisible(viewer, parent)) {
    throw refuse(404, '回复的评论不存在或已被删除');
  }
  const first = parent.parent_comment_id ?? parent.id;
  const thread = [...repliesTo(context, first), context.all(comments).need(first)];
  // Only who has a part in the conversation can be answered, or anybody could be called to any place.
  const isPart = thread.some(({ user_id }) => user_id === given.reply_to_user_id && viewer.meets(user_id));
  const reply_to_user_id = isPart ? (given.reply_to_user_id as string) : parent.user_id;
  return { parent_comment_id: first, reply_to_user_id };
}

const repliesTo = (context: Context, parent_comment_id: string) =>
  context.all(comments).list({ where: { parent_comment_id } });

function tellAbout(context: PersonalContext, comment: StoredComment) {
  const { id, target_owner_id, content, reply_to_user_id } = comment;
  const about = { ...asTarget(comment), content_preview: content, comment_id: id };
  if (reply_to_user_id) {
    notify(context, reply_to_user_id, { ...about, id: `${id}:reply`, notification_type: 'reply_received' });
  }
  if (target_owner_id !== reply_to_user_id) {
    notify(context, target_owner_id, { ...about, id, notification_type: 'comment_received' });
  }
}

/** Takes a comment with a forbidden word away, a moment after it was written. */
export const rejectComment = dueTask<{ id: string }>('reject comment', ({ id }, context) => {
  const comment = context.own(comments).get(id);
  if (!comment) return;
  context.own(comments).remove(id);
  context.own(notifications).put({
    notification_type: 'comment_rejected',
    ...asTarget(comment),
    content_preview: comment.content,
    created_at: context.now.toISOString(),
    is_read: false,
  });
});

/** Its author may delete a comment, and so may whoever shared what it is about. Its replies go too. */
export function removeComment(context: PersonalContext, targetId: string, id: string) {
  const comment = context.all(comments).need(id);
  const mayDelete = [comment.user_id, comment.target_owner_id].includes(context.user.id);
  if (comment.target_id !== targetId || !mayDelete) throw refuse(403, '只能删除自己的评论');
  removeThread(context, comment);
}

/** A comment with all replies below it, and what was told of them. */
export function removeThread(context: Context, comment: StoredComment) {
  for (const { id } of [comment, ...repliesTo(context, comment.id)]) {
    context.all(comments).remove(id);
    context.all(notifications).removeAll({ where: { comment_id: id } });
  }
}

/** What this person may read, oldest first. */
export function visibleComments(context: Context, viewer: Viewer, target_id: string) {
  return visibleAmong(viewer, context.all(comments).list({ where: { target_id } })).sort((a, b) =>
    a.created_at.localeCompare(b.created_at),
  );
}

export function visibleAmong(viewer: Viewer, found: StoredComment[]) {
  const visible = found.filter((comment) => isVisible(viewer, comment));
  const ids = new Set(visible.map(({ id }) => id));
  // Without what it answers, a reply would make no sense.
  return visible.filter(({ parent_comment_id: parent }) => !parent || ids.has(parent));
}

function isVisible(viewer: Viewer, { user_id, rejected }: StoredComment) {
  return viewer.isMe(user_id) || (viewer.meets(user_id) && !rejected);
}

export function asShown(viewer: Viewer, comment: StoredComment): CommunityComment {
  const { id, user_id, target_type, target_id, content, created_at } = comment;
  const author = viewer.person(user_id);
  return {
    id,
    user_id,
    nickname: author?.nickname,
    avatar: author?.avatar,
    content,
    created_at,
    target_type,
    target_id,
    record_id: target_type === 'food_record' ? target_id : undefined,
    parent_comment_id: comment.parent_comment_id,
    reply_to_user_id: comment.reply_to_user_id,
    reply_to_nickname: comment.reply_to_user_id && viewer.person(comment.reply_to_user_id)?.nickname,
  };
}
