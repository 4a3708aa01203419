/*
 * Scrolls the page to the note when the keyboard appears while the note is being written. The
 * callbacks just fill refs, so they cause no render.
 */
import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useKeyboardHeight } from '../../shared/forms/useKeyboardHeight';
import { spacing } from '../../shared/views/theme';

/** Brings the note above a phone's keyboard when it is written. */
export function useNoteInView() {
  const page = useRef<ScrollView>(null);
  const noteTop = useRef(0);
  const isWritten = useRef(false);
  const keyboardShown = useKeyboardHeight() > 0;

  useEffect(() => {
    if (keyboardShown && isWritten.current) page.current?.scrollTo({ y: noteTop.current - spacing.md });
  }, [keyboardShown]);

  // `layout.y` counts from the parent, so the note has to lie directly in the scrolled content.
  const onNoteLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    noteTop.current = nativeEvent.layout.y;
  };
  const onWriting = (writes: boolean) => {
    isWritten.current = writes;
  };
  return { page, onNoteLayout, onWriting, keyboardShown };
}
