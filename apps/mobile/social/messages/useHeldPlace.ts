import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/** Messages that join above leave in place what is being read. The first child isn't one. */
export const useHeldPlace = (
  _view: RefObject<ScrollView | null>,
  _follows: RefObject<boolean>,
  _messages: readonly unknown[],
): ScrollViewProps => ({ maintainVisibleContentPosition: { minIndexForVisible: 1 } });
