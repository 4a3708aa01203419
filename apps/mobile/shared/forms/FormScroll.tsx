import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/** A page on which one types: its buttons work while the keyboard is open, and it makes room for that. */
export const FormScroll = (props: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView
    automaticallyAdjustKeyboardInsets
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    {...props}
  />
);
