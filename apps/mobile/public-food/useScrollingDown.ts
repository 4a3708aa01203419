import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** A finger that rests on the screen trembles. */
const LEAST_MOVE = 8;
/** The room that lists leave at their end for what floats there. */
const END = 88;

/** Tells whether somebody scrolls down a list, whose end they haven't reached. */
export function useScrollingDown() {
  const [scrollingDown, setScrollingDown] = useState(false);
  const last = useRef(0);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const { y } = contentOffset;
    const moved = y - last.current;
    if (Math.abs(moved) < LEAST_MOVE) return;
    last.current = y;
    const left = contentSize.height - layoutMeasurement.height - y;
    // A list that springs back at its top moves down, too.
    setScrollingDown(moved > 0 && y > 0 && left > END);
  };
  return { scrollingDown, onScroll };
}
