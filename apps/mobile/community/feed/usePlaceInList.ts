import { useFocusEffect } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { Platform } from 'react-native';

/**
 * In a browser a covered list has no size, and so forgets where it was and how high its rows are.
 * Call `remember` while it is scrolled.
 */
export function usePlaceInList<Item>() {
  const list = useRef<FlashListRef<Item>>(null);
  const place = useRef<{ index: number; viewOffset: number }>(undefined);

  useFocusEffect(() => {
    const left = place.current;
    if (Platform.OS !== 'web' || !left) return;
    // It must have been measured again.
    const timer = setTimeout(() => list.current?.scrollToIndex({ ...left, animated: false }), 0);
    return () => clearTimeout(timer);
  });

  const remember = () => {
    const index = list.current?.getFirstVisibleIndex() ?? -1;
    const row = list.current?.getLayout(index);
    // None is visible while the list is covered.
    if (!list.current || !row) return;
    const top = list.current.getFirstItemOffset() + row.y;
    const viewOffset = list.current.getAbsoluteLastScrollOffset() - top;
    place.current = index > 0 ? { index, viewOffset } : undefined;
  };
  return { list, remember };
}
