/*
 * Draws the first comments of an entry in a tinted box under its card, each as a row that starts a
 * reply, and below them a button to the whole entry when there are more. The rows come from the
 * comments the entry holds, the number on the button from `commentCount`, so the two needn't
 * agree. Without held comments nothing is drawn.
 */
import type { CommunityComment } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../shared/people/Avatar';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { isPending } from '../comments';
import { commentCount, type FeedEntry } from '../feedEntry';

/**
 * Both the cut of the list and the condition for the button use it; changed in one place only,
 * comments would be hidden without a way to them.
 */
const PREVIEWED = 2;

interface CommentPreviewProps {
  entry: FeedEntry;
  /**
   * Not called for a comment that is still pending: its row gets no press handler.
   */
  onReply: (comment: CommunityComment) => void;
  onOpen: () => void;
}

/** The first comments, and the way to the others. */
export function CommentPreview({ entry, onReply, onOpen }: CommentPreviewProps) {
  const palette = usePalette();
  const { comments = [] } = entry;
  // With a count of 5 two rows and "查看全部 5 条评论" are shown; with 2 the button is left out.
  const count = commentCount(entry);
  if (!comments.length) return null;
  return (
    <View style={[styles.box, { backgroundColor: palette.soft }]}>
      {comments.slice(0, PREVIEWED).map((comment) => (
        <PreviewedComment
          key={comment.id}
          comment={comment}
          onPress={isPending(comment) ? undefined : () => onReply(comment)}
        />
      ))}
      {count > PREVIEWED ? (
        <Touchable label={`查看全部${count}条评论`} onPress={onOpen} style={styles.all}>
          <Text size="sm" tone="textSecondary">{`查看全部 ${count} 条评论`}</Text>
        </Touchable>
      ) : null}
    </View>
  );
}

function PreviewedComment({ comment, onPress }: { comment: CommunityComment; onPress?: () => void }) {
  // The default covers only a missing `content`; for the names `||` replaces empty ones, too.
  const { nickname, avatar, content = '', reply_to_user_id, reply_to_nickname } = comment;
  const name = nickname || '用户';
  return (
    <Touchable label={`回复${name}：${content}`} onPress={onPress} style={styles.comment}>
      <Avatar picture={avatar} name={name} size={24} />
      <View style={styles.words}>
        <Text size="xs" tone="textSecondary" numberOfLines={1}>
          {reply_to_user_id ? `${name} 回复 ${reply_to_nickname || '用户'}` : name}
        </Text>
        <Text size="sm" numberOfLines={2}>
          {content}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: radius.md, paddingHorizontal: 10, paddingVertical: 4, marginBottom: spacing.sm },
  comment: { minHeight: 44, paddingVertical: 6, flexDirection: 'row', gap: spacing.sm },
  words: { flex: 1, minWidth: 0 },
  all: { height: 40, paddingLeft: 32, justifyContent: 'center' },
});
