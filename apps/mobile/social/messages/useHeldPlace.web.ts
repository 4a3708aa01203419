import { useLayoutEffect, useRef } from 'react';
import type { ViewStyle } from 'react-native';

type UseHeldPlace = typeof import('./useHeldPlace').useHeldPlace;

/** A browser holds the place only where it likes to, and never at the top: the way is measured here. */
export const useHeldPlace: UseHeldPlace = (view, follows, messages) => {
  const tops = useRef(new Map<HTMLElement, number>());

  useLayoutEffect(() => {
    const scroller = view.current?.getScrollableNode() as HTMLElement;
    const rows = [...scroller.firstElementChild!.children].slice(1) as HTMLElement[];
    const known = tops.current;
    const read = rows.find((row) => (known.get(row) ?? -1) >= scroller.scrollTop);
    // Opened at its end before anything is drawn.
    if (!known.size) scroller.scrollTop = scroller.scrollHeight;
    else if (read && !follows.current) scroller.scrollTop += read.offsetTop - known.get(read)!;
    tops.current = new Map(rows.map((row) => [row, row.offsetTop]));
  }, [view, follows, messages]);

  return { style: { overflowAnchor: 'none' } as ViewStyle };
};
