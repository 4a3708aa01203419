import { useEffect, useRef, type RefObject } from 'react';
import { Keyboard, type View } from 'react-native';

interface Place {
  covered: boolean;
  isLayer: boolean;
}

/** Phones move a screen reader's focus by themselves, but leave the keyboard lying over a new dialog's buttons. */
export function useLayerFocus({ covered }: Place): RefObject<View | null> {
  useEffect(() => {
    if (covered) Keyboard.dismiss();
  }, [covered]);
  return useRef<View>(null);
}
