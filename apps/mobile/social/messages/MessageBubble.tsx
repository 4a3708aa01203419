/*
 * Draws one private message as something that can be held: a picture when the message is an image
 * with an address, a text bubble in every other case. A long press and a right click lead to
 * onHold on both kinds, and in a browser Enter does so on a text bubble. A tap has an effect of
 * its own only on a picture, whose address goes to onOpenPicture.
 */
import type { PrivateMessage } from '@velmora/client';
import { Image } from 'expo-image';
import { Platform, StyleSheet } from 'react-native';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { messageContent, messageImageUrl, messageType } from './privateMessages';

interface MessageBubbleProps {
  message: PrivateMessage;
  mine: boolean;
  /** Who wrote it. */
  name: string;
  onHold: () => void;
  onOpenPicture: (url: string) => void;
}

export function MessageBubble({ message, mine, name, onHold, onOpenPicture }: MessageBubbleProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  const hold = { onLongPress: onHold, delayLongPress: 350, onContextMenu: asMenu(onHold) };
  // This is false for other types and an empty string for an image without an address. Both are
  // falsy, so such a message falls through to the text bubble.
  const picture = messageType(message) === 'image' && messageImageUrl(message);
  if (picture) {
    return (
      <Touchable
        {...hold}
        label="图片消息，点按预览，长按查看更多操作"
        onPress={() => onOpenPicture(picture)}
      >
        <Image
          source={picture}
          contentFit="cover"
          accessibilityLabel=""
          style={[styles.picture, { backgroundColor: palette.track }]}
        />
      </Touchable>
    );
  }
  // A message without content would give an empty bubble and a label that says nothing, so a
  // general word stands in.
  const text = messageContent(message) || '消息';
  const ownFill = isDark ? '#1d4a3a' : '#d8f0e4';
  return (
    <Touchable
      {...hold}
      // A tap stays free: it closes the keyboard.
      {...(Platform.OS === 'web' && { onKeyDown: onEnter(onHold) })}
      label={`${mine ? '我发送' : `${name}发送`}：${text}，长按查看更多操作`}
      style={[
        styles.bubble,
        mine
          ? [styles.mine, { backgroundColor: ownFill, borderColor: ownFill }]
          : [styles.theirs, { backgroundColor: palette.card, borderColor: palette.line }],
      ]}
    >
      <Text>{text}</Text>
    </Touchable>
  );
}

/** In a browser a right click and the menu key do what a long press does. */
const asMenu = (open: () => void) => (event: { preventDefault: () => void }) => {
  // Without this the browser would open its own menu as well.
  event.preventDefault();
  open();
};

/**
 * Keys other than Enter are left alone, so Tab still moves the focus.
 */
const onEnter = (open: () => void) => (event: { key: string }) => {
  if (event.key === 'Enter') open();
};

const styles = StyleSheet.create({
  picture: { width: 188, height: 188, borderRadius: radius.lg },
  bubble: {
    maxWidth: '92%',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.lg,
    paddingHorizontal: 14,
    paddingVertical: 10,
  },
  mine: { borderTopRightRadius: 4 },
  theirs: { borderTopLeftRadius: 4 },
});
