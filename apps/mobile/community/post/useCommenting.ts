/*
 * Holds the draft, the comment being answered and the last text sent for one post, and carries out
 * sending and deleting. Both wait for the server before touching this state, so a failed request
 * leaves draft and answer as they were. Sending ends with a reload, whereas deleting takes the
 * comment and its answers out of the entry directly.
 */
import type { CommunityComment } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useUserId } from '../../shared/session/useUserId';
import { useEntryChange, useSendChange } from '../entryQueries';
import type { FeedEntry } from '../feedEntry';
import { sendComment } from '../sendComment';
import { buildCommunityCommentSubtreeIds, withoutComments } from './postComments';

/** Writes and deletes comments below a post. */
export function useCommenting(post: FeedEntry, reload: () => Promise<unknown>) {
  const userId = useUserId();
  const { confirm } = useAppDialog();
  const change = useEntryChange();
  const sendChange = useSendChange();
  const sending = useSaving('评论失败');
  const deletion = useSaving<string>('删除评论失败');
  const [text, setText] = useState('');
  const [sent, setSent] = useState<string>();
  const [reply, setReply] = useState<CommunityComment>();

  async function remove({ id }: CommunityComment) {
    // While one deletion is under way, a second isn't even asked about.
    if (deletion.busy) return;
    const sure = await confirm({
      title: '删除评论',
      message: '删除后无法恢复，相关回复也会一并删除。',
      kind: 'danger',
      confirmText: '删除',
    });
    if (!sure) return;
    await deletion.run(async () => {
      const { target_id: targetId, target_type: targetType } = post;
      await sendChange(() => apiClient.communityDeleteComment({ targetId, targetType, commentId: id }));
      // The answers go together with their comment, so the ids of the whole subtree are gathered
      // before anything is taken out.
      const gone = buildCommunityCommentSubtreeIds(post.comments ?? [], id);
      change(post.id, (now) => withoutComments(now, gone));
      // The comment being answered may be among those gone, even as an answer to the deleted one;
      // the draft then no longer points to it.
      setReply((now) => (now && gone.has(now.id) ? undefined : now));
    }, id);
  }

  return {
    text,
    /** The last one. */
    sent,
    write: setText,
    reply,
    replyTo: setReply,
    sending: sending.busy,
    /** `onFirst` is called when the list is about to end with a new comment, not with an answer further up. */
    async send(onFirst: () => void) {
      if (!text.trim()) return;
      await sending.run(async () => {
        await sendChange(() => sendComment(post, text.trim(), reply));
        // Set only once the server has taken the comment.
        setSent(text.trim());
        // What has been written meanwhile is the next comment.
        setText((now) => (now.startsWith(text) ? now.slice(text.length) : now));
        // If another comment was chosen to be answered while this one was being sent, that choice
        // stays.
        setReply((now) => (now === reply ? undefined : now));
        // Here reply is still the value from when sending began, whatever the line above has set.
        // The call comes before the reload, while the new comment is still on its way into the
        // list.
        if (!reply) onFirst();
        await reload();
      });
    },
    deleting: deletion.busyWith,
    // Whoever owns the post may delete any comment below it, others only their own. The check of
    // userId keeps a missing id from matching a comment that has no user_id either.
    mayDelete: ({ user_id }: CommunityComment) => Boolean(post.is_mine || (userId && userId === user_id)),
    remove,
  };
}
