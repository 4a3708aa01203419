import { useEffect, useRef, type RefObject } from 'react';
import { AccessibilityInfo, Keyboard, TextInput, type Text, type View } from 'react-native';

interface Place {
  covered: boolean;
  isLayer: boolean;
}

/** Otherwise the keyboard would lie over a new dialog's buttons. */
export function useLayerFocus({ covered }: Place): RefObject<View | null> {
  useEffect(() => {
    if (covered) Keyboard.dismiss();
  }, [covered]);
  return useRef<View>(null);
}

/** A layer fades in, and a screen reader keeps out of what can't be seen. */
const SEEN_AFTER_MS = 250;

/** For a layer's title: a screen reader goes on there. Phones see to that only for dialogs of their own. */
export function useReaderFocus(title: string): RefObject<Text | null> {
  const ref = useRef<Text>(null);
  useEffect(() => {
    const timer = setTimeout(() => {
      // A field inside that asked for the focus keeps it.
      if (!ref.current || TextInput.State.currentlyFocusedInput()) return;
      AccessibilityInfo.sendAccessibilityEvent(ref.current, 'focus');
    }, SEEN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [title]);
  return ref;
}
