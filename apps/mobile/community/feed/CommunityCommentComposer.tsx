import type { CommunityComment } from '@velmora/client';
import { useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Keyboard, StyleSheet, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { useKeyboardHeight } from '../../shared/forms/useKeyboardHeight';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { usePalette } from '../../shared/views/ColorScheme';
import { radius, spacing } from '../../shared/views/theme';
import { CommentField } from '../CommentField';
import { pendingComment } from '../comments';
import { useEntryChange, useSendChange } from '../entryQueries';
import { type FeedEntry, settleComment, withComment } from '../feedEntry';
import { sendComment } from '../sendComment';
import { commentDraftStorageKey, keepCommentDraft, readCommentDraft } from './commentDrafts';

/** The tab bar with its raised button. */
const TAB_BAR = 66 + 34;

interface CommunityCommentComposerProps {
  entry: FeedEntry;
  /** The comment that is answered. */
  reply?: CommunityComment;
  userKey: string;
  /** The card shows only the first comments, so this one may not be seen there. */
  onSent: () => void;
  onClose: () => void;
}

/** Floats over the feed, which stays within reach. Has the entry's id as its key. */
export function CommunityCommentComposer({
  entry,
  reply,
  userKey,
  onSent,
  onClose,
}: CommunityCommentComposerProps) {
  const palette = usePalette();
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  const input = useRef<TextInput>(null);
  const comment = useQuickComment(entry, userKey, onSent, onClose);
  const name = entry.is_mine ? '我' : entry.author?.nickname || '食友';
  const to = reply ? `回复 ${reply.nickname || '用户'}` : `评论 ${name}`;

  useEffect(() => {
    input.current?.focus();
  }, [reply]);

  const bottom = keyboard ? keyboard + spacing.sm : TAB_BAR + Math.max(insets.bottom, 8) + spacing.sm;
  return (
    <View style={[styles.bar, { bottom, backgroundColor: palette.sheet, borderColor: palette.line }]}>
      <CommentField
        ref={input}
        to={{ text: to, closeLabel: '关闭评论输入', onClose }}
        label={reply ? `${to}...` : `${to} 的动态...`}
        placeholder={reply ? `${to}...` : `${to} 的动态...`}
        error={comment.error}
        value={comment.text}
        onChange={comment.write}
        sending={comment.sending}
        onSend={() => comment.send(reply)}
      />
    </View>
  );
}

/** What is written here is kept on the device until it is sent. */
function useQuickComment(entry: FeedEntry, userKey: string, onSent: () => void, onClose: () => void) {
  const change = useEntryChange();
  const sendChange = useSendChange();
  const tellFailure = useTellFailure();
  const draftKey = commentDraftStorageKey(userKey, entry);
  const [text, setText] = useState('');
  const [error, setError] = useState<string>();
  const [sending, setSending] = useState(false);
  const open = useRef(true);

  useEffect(() => {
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
      const sent = {
        ...pending,
        ...comment,
        nickname: comment?.nickname || '我',
        reply_to_nickname: reply?.nickname || comment?.reply_to_nickname,
      };
      change(entry.id, (now) => settleComment(now, pending.id, sent));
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

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: spacing.md,
    right: spacing.md,
    padding: spacing.md,
    borderRadius: radius.lg,
    borderWidth: 1,
    boxShadow: '0 8px 28px rgba(15, 23, 42, 0.16)',
  },
});
