/*
 * Lists the loaded messages of a chat in a scroll view, with times between them and a way to older
 * ones at the top. The history and the scrolling place belong to the parent: this component passes
 * the scroll view's events to place and adds the props that useHeldPlace returns. How a single
 * message looks is left to the children function.
 */
import type { PrivateMessage } from '@velmora/client';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNow } from '../../shared/useClock';
import { AppButton } from '../../shared/views/AppButton';
import { bottomBarRoom } from '../../shared/views/BottomBar';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { ChatHistory } from './chatHistory';
import { timeDivider } from './messageTexts';
import { privateMessageKey } from './privateMessages';
import type { ChatPlace } from './useChatPlace';
import { useHeldPlace } from './useHeldPlace';

interface ChatMessagesProps {
  history: ChatHistory;
  place: ChatPlace;
  loadingOlder: boolean;
  onLoadOlder: () => void;
  /**
   * Called for each message on each render; its result stands above the time of the message that
   * follows.
   */
  children: (message: PrivateMessage) => ReactNode;
}

/**
 * The messages in the order in which they are read. Each has the time of the next one below it: when
 * older ones join above, nothing at the top of what is being read appears or goes.
 */
export function ChatMessages({ history, place, loadingOlder, onLoadOlder, children }: ChatMessagesProps) {
  const { messages, hasOlder } = history;
  // Works on the same scroll view ref as place. The result is spread before place's handlers, so a
  // handler of the same name from place would win.
  const held = useHeldPlace(place.view, place.follows, messages);
  // place.follow is called when the content grows and also when the view itself changes size, as
  // when a keyboard takes room. With taps persisting as handled, a press on a button in the list
  // works at once while the keyboard is open and isn't spent on closing it.
  return (
    <ScrollView
      ref={place.view}
      {...held}
      onScroll={place.onScroll}
      onScrollBeginDrag={place.onScrollBeginDrag}
      scrollEventThrottle={32}
      onContentSizeChange={place.follow}
      onLayout={place.follow}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
    >
      <View>
        <View style={styles.top}>
          {hasOlder ? (
            <AppButton
              small
              variant="secondary"
              label="加载更早消息"
              spoken={loadingOlder ? '正在加载更早消息' : undefined}
              busy={loadingOlder}
              icon={(color) => <Icon name="refresh" size={14} color={color} />}
              onPress={() => {
                // Called before the loading starts, so place knows of it before older messages can
                // change the height.
                place.stay();
                onLoadOlder();
              }}
            />
          ) : (
            <Text size="sm" tone="textSecondary">
              — 已到最早消息 —
            </Text>
          )}
        </View>
        <Time above={messages[0]} />
      </View>
      {messages.map((message, index) => (
        <View key={privateMessageKey(message)} style={styles.message}>
          {children(message)}
          <Time above={messages[index + 1]} after={message} />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The time that stands above one message and after another. For messages A and B, the one at the
 * top gets A alone, the one under A gets B and A, and the one under B gets nothing to stand above
 * and stays empty. timeDivider may also find that no time is needed.
 */
function Time({ above, after }: { above?: PrivateMessage; after?: PrivateMessage }) {
  const now = useNow();
  const time = above && timeDivider(above, after, now);
  if (!time) return null;
  return (
    <Text size="sm" tone="textSecondary" style={styles.time}>
      {time}
    </Text>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.lg, paddingTop: spacing.md, paddingBottom: bottomBarRoom },
  top: { height: 44, alignItems: 'center', justifyContent: 'center' },
  message: { marginTop: spacing.md },
  time: { marginTop: spacing.xl, marginBottom: 2, textAlign: 'center' },
});
