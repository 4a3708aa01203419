import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useReducedMotion } from '../../shared/views/useReducedMotion';

/** So near the end one still looks at the latest message. */
const NEAR = 120;

/**
 * Where somebody reads in a chat. At its end they follow what is written; further up nothing moves
 * them, but they learn that there is more.
 */
export function useChatPlace(newest?: string) {
  const still = useReducedMotion();
  const view = useRef<ScrollView>(null);
  const follows = useRef(true);
  const opened = useRef(false);
  /** On the way to the end one passes other places. */
  const onTheWay = useRef(false);
  const [left, setLeft] = useState<{ newest?: string }>();

  function follow() {
    if (follows.current) view.current?.scrollToEnd({ animated: opened.current && !still });
    opened.current = true;
  }
  return {
    view,
    follows,
    follow,
    hasNews: left !== undefined && left.newest !== newest,
    goToEnd() {
      follows.current = true;
      onTheWay.current = true;
      // What has just joined must be laid out first.
      requestAnimationFrame(follow);
    },
    stay() {
      follows.current = false;
    },
    onScrollBeginDrag() {
      onTheWay.current = false;
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
      const isNear = contentSize.height - contentOffset.y - layoutMeasurement.height < NEAR;
      if (isNear) onTheWay.current = false;
      follows.current = isNear || onTheWay.current;
      setLeft((before) => (follows.current ? undefined : (before ?? { newest })));
    },
  };
}

export type ChatPlace = ReturnType<typeof useChatPlace>;
