import type { Ref } from 'react';
import { Platform, ScrollView, type ScrollViewProps, type ViewStyle } from 'react-native';
import { bottomBarRoom } from '../views/BottomBar';

/** A page on which one types: its buttons work while the keyboard is open, and it makes room for that. */
export const FormScroll = ({ style, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <ScrollView
    automaticallyAdjustKeyboardInsets
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    {...props}
    style={[aboveBar, style]}
  />
);

/** A browser brings the field into view by itself; it has to know that a bar may lie over the page's end. */
const aboveBar = Platform.OS === 'web' ? ({ scrollPaddingBottom: bottomBarRoom } as ViewStyle) : undefined;
