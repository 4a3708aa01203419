/*
 * Shows a chat as a scrolling column that can be pulled to reload, with placeholder bones while it
 * loads. The last user bubble reports its position when laid out, and each change of the content's
 * height then scrolls towards the end, but no further than that position. Two refs carry this
 * between events, so a growing answer needs no extra render. A drag switches the following off
 * until the latest question is laid out again.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Fragment, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { bottomBarRoom } from '../../shared/views/BottomBar';
import { usePalette } from '../../shared/views/ColorScheme';
import { Bone, Loading } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { radius, spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import type { PetChatBubble } from './petChatModel';

interface MessageListProps {
  loading: boolean;
  bubbles: PetChatBubble[];
  reload: () => Promise<unknown>;
  /**
   * Called once for each bubble, so the list handles position and scrolling while its caller
   * decides what a bubble looks like.
   */
  children: (bubble: PetChatBubble) => ReactNode;
}

/** Keeps the end of an answer in view while it grows, but never pushes its question out. */
export function MessageList({ loading, bubbles, reload, children }: MessageListProps) {
  const view = useRef<ScrollView>(null);
  const questionTop = useRef(0);
  const follows = useRef(true);
  const pull = usePull(reload);
  const { tint } = usePalette();
  // Undefined while nobody has asked anything; then no bubble matches in onLayout and questionTop
  // keeps its value.
  const question = bubbles.findLast(({ role }) => role === 'user')?.id;

  // An offset beyond the end is held at the end, which keeps the newest words in view until the
  // question reaches the top. With questionTop at 884 and a view 600 high, content of 1200 scrolls
  // to 600, its end; content of 1600 could go to 1000 but stops at 884. The height is the smaller
  // value when questionTop still belongs to a longer conversation.
  const follow = (height: number) => {
    if (follows.current)
      view.current?.scrollTo({ y: Math.min(height, questionTop.current), animated: false });
  };

  if (loading) {
    return (
      <Loading style={[styles.page, styles.list]}>
        <Bone style={styles.question} />
        <Bone style={styles.answer} />
      </Loading>
    );
  }
  return (
    <View style={styles.page}>
      <ScrollView
        ref={view}
        refreshControl={<Refresh {...pull} />}
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={styles.list}
        onContentSizeChange={(_, height) => follow(height)}
        // Whoever reads further up isn't torn away.
        onScrollBeginDrag={() => {
          // Fires for a finger's drag, not for the scrollTo above, so following can't switch
          // itself off.
          follows.current = false;
        }}
      >
        {bubbles.map((bubble) => (
          <Fragment key={bubble.id}>
            <View
              onLayout={({ nativeEvent }) => {
                if (bubble.id !== question) return;
                // Leaves the list's gap visible above the question. A question that comes first
                // lies at y = spacing.md, the list's top padding, and so gives 0.
                questionTop.current = nativeEvent.layout.y - spacing.md;
                follows.current = true;
              }}
            >
              {children(bubble)}
            </View>
          </Fragment>
        ))}
      </ScrollView>
      <LinearGradient colors={[tint, `${tint}00`]} style={styles.fade} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // What scrolls fades below the companion, in the colour that the page has there.
  fade: { position: 'absolute', top: 0, left: 0, right: 0, height: spacing.md, pointerEvents: 'none' },
  list: { padding: spacing.lg, paddingTop: spacing.md, paddingBottom: bottomBarRoom, gap: spacing.md },
  question: { width: '52%', height: 42, borderRadius: radius.lg, alignSelf: 'flex-end' },
  answer: { width: '88%', height: 168, borderRadius: radius.lg, alignSelf: 'flex-end' },
});
