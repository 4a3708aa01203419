import { Platform } from 'react-native';

/**
 * For `keyboardDismissMode`. A browser also scrolls by itself, to bring the caret into view, and would take the
 * focus from the field after one letter.
 */
export const scrollEndsTyping = Platform.OS === 'web' ? 'none' : 'on-drag';
