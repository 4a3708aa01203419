/*
 * Draws one conversation as a card that can be pressed. Name, preview, unread count and age are
 * worked out first by the helpers of conversationTexts, then used both for what is seen and for
 * what a screen reader says, so the two agree. System conversations differ in their picture and
 * badge, unread ones in colour and weight.
 */
import type { Conversation } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../shared/people/Avatar';
import { useUserId } from '../../shared/session/useUserId';
import { useNow } from '../../shared/useClock';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { CountDot } from '../../shared/views/CountDot';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import {
  conversationAge,
  conversationName,
  conversationPreview,
  isSystemConversation,
  unreadCount,
} from './conversationTexts';
import { SystemAvatar } from './SystemAvatar';

interface ConversationRowProps {
  conversation: Conversation;
  onPress: () => void;
}

export function ConversationRow({ conversation, onPress }: ConversationRowProps) {
  const palette = usePalette();
  const isSystem = isSystemConversation(conversation);
  const name = conversationName(conversation);
  // useUserId here and useNow below are hooks, though they stand inside arguments. They have to
  // run on each render in the same order, so no early return may come before them.
  const preview = conversationPreview(conversation, useUserId());
  // One number steers all signs of unread messages: the card's colours, the strong preview, the
  // dot in place of the arrow, and the last words of the label.
  const unread = unreadCount(conversation);
  const age = conversationAge(conversation, useNow());
  // The label joins the parts to one sentence: '阿月', '你好' and 3 unread give '阿月，你好，3条未读', and with
  // 0 it ends after the preview. The age is handed over separately as spoken.
  return (
    <Touchable
      label={`${name}，${preview}${unread ? `，${unread}条未读` : ''}`}
      spoken={age}
      onPress={onPress}
    >
      <Card
        style={[styles.row, unread > 0 && { backgroundColor: palette.selected, borderColor: palette.brand }]}
      >
        {isSystem ? (
          <SystemAvatar size={48} />
        ) : (
          <Avatar size={48} picture={conversation.avatar} name={name} onGreen={unread > 0} />
        )}
        <View style={styles.words}>
          <View style={styles.line}>
            <Text strong numberOfLines={1} style={styles.name}>
              {name}
            </Text>
            {isSystem ? <Badge tone="amber" label="系统" /> : null}
            <Text size="sm" tone="textSecondary" style={styles.age}>
              {age}
            </Text>
          </View>
          <View style={styles.line}>
            <Text
              size="sm"
              strong={unread > 0}
              tone={unread > 0 ? 'text' : 'textSecondary'}
              numberOfLines={1}
              style={styles.preview}
            >
              {preview}
            </Text>
            {unread ? (
              <CountDot count={unread} />
            ) : (
              <Icon name="caret-right-bold" size={12} color={palette.hint} />
            )}
          </View>
        </View>
      </Card>
    </Touchable>
  );
}

/**
 * On the first line a long name shrinks and is cut, while the age keeps its width and is pushed to
 * the right edge by its automatic margin. Both lines have the same least height, so the card
 * doesn't change with a dot or an arrow on the second.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, padding: spacing.md },
  words: { flex: 1, gap: 2 },
  line: { minHeight: 22, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  name: { flexShrink: 1 },
  age: { marginLeft: 'auto', flexShrink: 0 },
  preview: { flex: 1 },
});
