import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { spacing } from '../../shared/theme';
import { useKeyboardHeight } from '../../shared/useKeyboardHeight';

/** Brings the page's one text field above a phone's keyboard. */
export function useNoteInView() {
  const page = useRef<ScrollView>(null);
  const noteTop = useRef(0);
  const keyboardShown = useKeyboardHeight() > 0;

  useEffect(() => {
    if (keyboardShown) page.current?.scrollTo({ y: noteTop.current - spacing.md });
  }, [keyboardShown]);

  const onNoteLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    noteTop.current = nativeEvent.layout.y;
  };
  return { page, onNoteLayout, keyboardShown };
}
