import { useEffect, useRef } from 'react';

const CALM_MS = 200;

/**
 * A row of the list is used again for other entries, so the rows lie in the page in any order; screen readers
 * and the tab key follow that order. They are put right once the list has come to rest: call what this returns
 * while it is scrolled.
 */
export const useReadingOrder: typeof import('./useReadingOrder').useReadingOrder = (list, items) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const settle = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const scroller = list.current?.getScrollableNode() as HTMLElement | undefined;
      if (scroller)
        putInOrder([...scroller.querySelectorAll('[role=article]')].map((row) => row.parentElement!));
    }, CALM_MS);
  };
  useEffect(() => {
    settle();
    return () => clearTimeout(timer.current);
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, [items]);
  return settle;
};

function putInOrder(rows: HTMLElement[]) {
  const places = new Map(rows.map((row) => [row, row.offsetTop]));
  let after: Element | null = null;
  for (const row of rows.sort((a, b) => places.get(b)! - places.get(a)!)) {
    // An older browser would take away the focus and turn galleries back to their first picture.
    if (row.nextElementSibling !== after) row.parentElement!.moveBefore?.(row, after);
    after = row;
  }
}

declare global {
  interface Element {
    moveBefore?(node: Node, before: Node | null): void;
  }
}
