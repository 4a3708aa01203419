import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useReducedMotion } from '../../shared/useReducedMotion';

/** So near the end one still looks at the latest message. */
const NEAR = 120;

/** Where somebody reads in a chat. At its end they follow what is written; further up nothing moves them. */
export function useChatPlace() {
  const still = useReducedMotion();
  const view = useRef<ScrollView>(null);
  const follows = useRef(true);
  const opened = useRef(false);

  function follow() {
    if (follows.current) view.current?.scrollToEnd({ animated: opened.current && !still });
    opened.current = true;
  }
  return {
    view,
    follows,
    follow,
    goToEnd() {
      follows.current = true;
      // What has just joined must be laid out first.
      requestAnimationFrame(follow);
    },
    stay() {
      follows.current = false;
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
      follows.current = contentSize.height - contentOffset.y - layoutMeasurement.height < NEAR;
    },
  };
}

export type ChatPlace = ReturnType<typeof useChatPlace>;
