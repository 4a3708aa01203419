import { StyleSheet, View } from 'react-native';
import { usePalette } from '../views/ColorScheme';
import { IconButton } from '../views/IconButton';
import { Stars } from '../views/Stars';
import { Text } from '../views/Text';
import { spacing } from '../views/theme';
import { Touchable, type TouchableProps } from '../views/Touchable';
import { Avatar } from './Avatar';

interface CommentRowProps {
  author: { name?: string | null; picture?: string | null; onPress?: () => void };
  text: string;
  /** Already written out, such as "今天 13:08". */
  time?: string;
  /** 1 to 5. */
  rating?: number | null;
  /** An answer stands further in, below what it answers, and is smaller. */
  answer?: boolean;
  /** Whom it answers, if that isn't plain from its place. */
  to?: string | null;
  onReply?: () => void;
  /** Where a touch on the comment itself answers it, no word stands there for that. */
  touch?: Pick<
    TouchableProps,
    'label' | 'accessibilityHint' | 'disabled' | 'onPress' | 'onLongPress' | 'delayLongPress'
  >;
  /** Only for one's own. */
  onDelete?: () => void;
  deleting?: boolean;
}

/** One comment. Its answers follow as rows of their own, so that long talks can be a list. */
export function CommentRow({
  author,
  text,
  time,
  rating,
  answer,
  to,
  onReply,
  touch,
  onDelete,
  deleting,
}: CommentRowProps) {
  const palette = usePalette();
  const name = author.name?.trim() || '用户';
  const comment = (
    <>
      <Avatar {...author} size={answer ? 24 : 32} />
      <View style={styles.content}>
        <View style={styles.head}>
          <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.name}>
            {to ? `${name} 回复 ${to}` : name}
          </Text>
          {rating ? <Stars value={rating} /> : null}
          <View style={styles.space} />
          {time ? (
            <Text size="xs" tone="textSecondary" numberOfLines={1} style={styles.time}>
              {time}
            </Text>
          ) : null}
        </View>
        <Text>{text}</Text>
        {onReply ? (
          <Touchable
            label={`回复 ${name}`}
            hitSlop={{ top: 6, bottom: 14, right: 16 }}
            onPress={onReply}
            style={styles.reply}
          >
            <Text size="sm" tone="textSecondary">
              回复
            </Text>
          </Touchable>
        ) : null}
      </View>
    </>
  );
  return (
    <View style={[styles.row, answer && styles.answer]}>
      {touch ? (
        <Touchable {...touch} style={styles.comment}>
          {comment}
        </Touchable>
      ) : (
        <View style={styles.comment}>{comment}</View>
      )}
      {onDelete ? (
        <IconButton
          icon="trash"
          label={`删除${name}的评论`}
          color={palette.danger}
          busy={deleting}
          disabled={deleting}
          onPress={onDelete}
          style={styles.delete}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  comment: { flex: 1, flexDirection: 'row', gap: 10, paddingVertical: spacing.sm },
  answer: { marginLeft: 42 },
  content: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  space: { flex: 1 },
  time: { flexShrink: 0 },
  reply: { alignSelf: 'flex-start', marginTop: 2 },
  delete: { marginTop: -2, marginRight: -13 },
});
