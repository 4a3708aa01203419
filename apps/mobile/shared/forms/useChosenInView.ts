import { useEffect, useEffectEvent, useRef } from 'react';
import { type ScrollView, type ScrollViewProps, useWindowDimensions, type View } from 'react-native';

/** Of the next one beside it. */
const GLIMPSE = 40;

/** Keeps what is chosen whole in view, in a row that scrolls sideways over the whole width. */
export function useChosenInView<Key>(chosen: Key | undefined) {
  const row = useRef<ScrollView>(null);
  const choices = useRef(new Map<Key, View>());
  const scrolled = useRef(0);
  const { width } = useWindowDimensions();

  // Measured when it is needed: browsers tell of new sizes, but not of new places.
  const show = (key: Key) =>
    choices.current.get(key)?.measureInWindow((left, _top, length) => {
      const beyond = Math.max(0, left + length + GLIMPSE - width);
      const by = Math.min(left - GLIMPSE, beyond);
      if (by) row.current?.scrollTo({ x: Math.max(0, scrolled.current + by) });
    });
  const showAnew = useEffectEvent(show);
  useEffect(() => {
    if (chosen !== undefined) showAnew(chosen);
  }, [chosen, width]);

  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    scrolled.current = nativeEvent.contentOffset.x;
  };
  return {
    row: { ref: row, scrollEventThrottle: 50, onScroll },
    place: (key: Key) => ({
      ref(view: View | null) {
        if (view) choices.current.set(key, view);
        else choices.current.delete(key);
      },
      onLayout() {
        if (key === chosen) show(key);
      },
    }),
  };
}
