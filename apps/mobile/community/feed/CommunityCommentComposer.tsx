/*
 * Places the comment field over the feed and words it for what is being answered: the entry or one
 * of its comments. Text, error and sending state live in `useQuickComment`; this component adds
 * the position, the focus and the wording. The reply is handed over only on sending, so the target
 * can change while the field stays mounted.
 */
import type { CommunityComment } from '@velmora/client';
import { useEffect, useRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '../../shared/forms/useKeyboardHeight';
import { usePalette } from '../../shared/views/ColorScheme';
import { radius, spacing } from '../../shared/views/theme';
import { CommentField } from '../CommentField';
import type { FeedEntry } from '../feedEntry';
import { useQuickComment } from './useQuickComment';

/** The tab bar with its raised button. */
const TAB_BAR = 66 + 34;

interface CommunityCommentComposerProps {
  entry: FeedEntry;
  /** The comment that is answered. */
  reply?: CommunityComment;
  /**
   * Passed through to `useQuickComment`.
   */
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
  // An empty nickname falls back like a missing one.
  const name = entry.is_mine ? '我' : entry.author?.nickname || '食友';
  const to = reply ? `回复 ${reply.nickname || '用户'}` : `评论 ${name}`;

  // Runs on mounting and whenever another comment is chosen: the field is then still mounted and
  // wouldn't take the focus by itself.
  useEffect(() => {
    input.current?.focus();
  }, [reply]);

  // With the keyboard up its height alone counts, as it covers the tab bar. Without it the bar
  // stays clear of the tab bar and the inset: an inset of 0 gives 100 + 8 + `spacing.sm`, one of
  // 34 gives 100 + 34 + `spacing.sm`.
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
