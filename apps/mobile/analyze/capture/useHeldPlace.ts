import { useLayoutEffect, useRef, type RefObject } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';

/**
 * What was tapped stays under the finger though something above it gets higher: call `hold` before, and the page
 * scrolls by as much once `change` is drawn.
 */
export function useHeldPlace(page: RefObject<ScrollView | null>, change: unknown) {
  const place = useRef<View>(null);
  const scrolled = useRef(0);
  const held = useRef<number>(undefined);
  // Phones have this of the browsers' methods, too.
  const top = () => (place.current as unknown as Element).getBoundingClientRect().top;

  useLayoutEffect(() => {
    if (held.current === undefined) return;
    page.current?.scrollTo({ y: scrolled.current + top() - held.current, animated: false });
    held.current = undefined;
  }, [page, change]);

  return {
    place,
    hold() {
      held.current = top();
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      scrolled.current = nativeEvent.contentOffset.y;
    },
  };
}
