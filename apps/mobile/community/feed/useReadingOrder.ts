import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

/** Phones read a list from top to bottom, in whatever order its rows were made. */
export const useReadingOrder =
  <Item>(_list: RefObject<FlashListRef<Item> | null>, _items: readonly Item[] | undefined) =>
  () => {};
