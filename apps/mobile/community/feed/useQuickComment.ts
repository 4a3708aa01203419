/*
 * Holds the text of a comment box and sends it. The stored draft fills the box, each edit is
 * stored again, and sending puts a pending comment into the entry before the backend answers. The
 * answer then replaces the pending comment by its id, or a failure takes it out again. The draft
 * is cleared only after success, so failed words can be sent once more.
 */
import type { CommunityComment } from '@velmora/client';
import { useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Keyboard } from 'react-native';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { pendingComment } from '../comments';
import { useEntryChange, useSendChange } from '../entryQueries';
import { type FeedEntry, settleComment, withComment } from '../feedEntry';
import { sendComment } from '../sendComment';
import { commentDraftStorageKey, keepCommentDraft, readCommentDraft } from './commentDrafts';

/** What is written here is kept on the device until it is sent. */
export function useQuickComment(entry: FeedEntry, userKey: string, onSent: () => void, onClose: () => void) {
  const change = useEntryChange();
  const sendChange = useSendChange();
  const tellFailure = useTellFailure();
  const draftKey = commentDraftStorageKey(userKey, entry);
  const [text, setText] = useState('');
  const [error, setError] = useState<string>();
  const [sending, setSending] = useState(false);
  // A ref rather than state, because `send` reads it after its awaits, when the box may be gone; a
  // value from the render would be out of date.
  const open = useRef(true);

  useEffect(() => {
    // The cleanup also runs when `draftKey` changes, so the flag must be raised again here.
    open.current = true;
    // What has been typed meanwhile counts.
    readCommentDraft(draftKey).then((draft) => setText((typed) => typed || draft));
    return () => {
      open.current = false;
    };
  }, [draftKey]);

  const write = (words: string) => {
    setText(words);
    setError(undefined);
    keepCommentDraft(draftKey, words);
  };

  async function send(reply?: CommunityComment) {
    const content = text.trim();
    if (!content || sending) return;
    const pending = pendingComment(entry, userKey, content, reply);
    setSending(true);
    setError(undefined);
    change(entry.id, (now) => withComment(now, pending));
    try {
      const { comment } = await sendChange(() => sendComment(entry, content, reply));
      // Later spreads win: the backend's fields, its id among them, replace the pending ones, and
      // the names are then filled in where the answer has none.
      const sent = {
        ...pending,
        ...comment,
        nickname: comment?.nickname || '我',
        reply_to_nickname: reply?.nickname || comment?.reply_to_nickname,
      };
      change(entry.id, (now) => settleComment(now, pending.id, sent));
      // The untrimmed `text` is compared, since `write` stores the words untrimmed; with " hi "
      // the comment sent is "hi", but the draft is still " hi ".
      await forgetSent(draftKey, text);
      onSent();
      if (open.current) {
        Keyboard.dismiss();
        onClose();
      }
    } catch (failure) {
      change(entry.id, (now) => settleComment(now, pending.id));
      AccessibilityInfo.announceForAccessibility('评论发送失败');
      // The words are still the entry's draft.
      if (open.current) setError(`发送失败：${userFacingErrorMessage(failure)}`);
      else tellFailure('评论发送失败', failure);
    }
    setSending(false);
  }

  return { text, error, sending, write, send };
}

/** Something else may have been begun while the comment was on its way. */
async function forgetSent(draftKey: string, sent: string) {
  if ((await readCommentDraft(draftKey)) === sent) await keepCommentDraft(draftKey, '');
}
