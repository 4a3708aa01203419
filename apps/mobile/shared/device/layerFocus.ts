import type { RefObject } from 'react';
import { useRef } from 'react';
import type { View } from 'react-native';

interface Place {
  covered: boolean;
  isLayer: boolean;
}

/** Phones move a screen reader's focus by themselves; a browser needs help with the keyboard's. */
export function useLayerFocus(_place: Place): RefObject<View | null> {
  return useRef<View>(null);
}
