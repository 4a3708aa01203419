import { useState } from 'react';
import { Animated, Platform } from 'react-native';

/** How far the page is scrolled, for what moves along behind it. */
export function usePageScroll() {
  const [scroll] = useState(() => {
    const scrolled = new Animated.Value(0);
    const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
      useNativeDriver: Platform.OS !== 'web',
    });
    return { scrolled, onScroll };
  });
  return scroll;
}
