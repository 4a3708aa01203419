/*
 * Lays out one message of a chat: a message of type system becomes a centred card, any other an
 * avatar next to a MessageBubble. For the reader's own messages both the row and the place of the
 * bubble are reversed, which puts avatar and bubble on the opposite side.
 */
import type { PrivateMessage } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '../../shared/people/Avatar';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { MessageBubble } from './MessageBubble';
import { messageContent, messageType } from './privateMessages';
import { SystemAvatar } from './SystemAvatar';
import type { ChatPerson } from './useChatPeople';

interface MessageRowProps {
  message: PrivateMessage;
  mine: boolean;
  author: ChatPerson;
  onOpenAuthor: () => void;
  onHold: () => void;
  onOpenPicture: (url: string) => void;
}

/**
 * What isn't named here, onHold and onOpenPicture, is handed on to MessageBubble as it is. A prop
 * added to MessageRowProps goes there too unless it is named.
 */
export function MessageRow({ message, mine, author, onOpenAuthor, ...bubble }: MessageRowProps) {
  // The type decides here, not the author, and the card gets no onHold, so it offers no message
  // actions. A message of another type from the system account goes on to the bubble, with
  // SystemAvatar beside it.
  if (messageType(message) === 'system') return <SystemCard text={messageContent(message) || '系统通知'} />;
  return (
    <View style={[styles.row, mine && styles.mine]}>
      {author.isSystem ? (
        <SystemAvatar size={32} />
      ) : (
        <Avatar
          size={32}
          picture={author.avatar}
          name={author.name}
          onPress={mine || author.isGone ? undefined : onOpenAuthor}
        />
      )}
      <View style={[styles.place, mine && styles.mine]}>
        <MessageBubble message={message} mine={mine} name={author.name} {...bubble} />
      </View>
    </View>
  );
}

function SystemCard({ text }: { text: string }) {
  const palette = usePalette();
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.line }]}>
      <View style={[styles.sign, { backgroundColor: palette.warm }]}>
        <Icon name="gift" size={18} color={palette.warmText} />
      </View>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/**
 * The place takes the width that the avatar leaves, and the bubble's maxWidth of 92% counts from
 * that. Its row direction lets a short bubble stay as narrow as its text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  mine: { flexDirection: 'row-reverse' },
  place: { flex: 1, flexDirection: 'row' },
  card: {
    width: '100%',
    maxWidth: 380,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    padding: spacing.md,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.lg,
  },
  sign: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
});
