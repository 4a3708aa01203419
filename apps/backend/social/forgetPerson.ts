/*
 * Clears what points to a leaving person by id. The first removals match the field that names the
 * other side, not user_id, so they leave the person's own documents alone; then come their
 * targets, and last their comments elsewhere.
 */
import type { Account } from '../accounts/accounts';
import type { Context } from '../server/context';
import { blocks } from './blocks';
import { comments, removeThread } from './comments';
import { follows } from './follows';
import { forgetTargetsOf } from './forgetTarget';
import { friendRequests } from './friendRequests';
import { friendships } from './friendships';
import { notifications } from './notifications';

/** Removes what others' documents say about a person who leaves. */
export function forgetPerson({ id }: Account, context: Context) {
  context.all(friendships).removeAll({ where: { friend_id: id } });
  context.all(friendRequests).removeAll({ where: { to_user_id: id } });
  context.all(blocks).removeAll({ where: { blocked_user_id: id } });
  context.all(follows).removeAll({ where: { followed_id: id } });
  context.all(notifications).removeAll({ where: { actor_id: id } });
  forgetTargetsOf(context, id);
  // Runs after forgetTargetsOf, which has already taken the comments below the person's own
  // things. Replies are shown below their first comment, so the thread is removed and not just the
  // one comment.
  for (const comment of context.all(comments).list({ where: { user_id: id } })) {
    removeThread(context, comment);
  }
}
