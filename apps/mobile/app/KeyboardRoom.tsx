import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADER_HEIGHT } from './StackHeader';

interface KeyboardRoomProps {
  belowHeader?: boolean;
  children: ReactNode;
}

/**
 * An Android app that draws under the system's bars isn't made smaller by the keyboard any more, so
 * every page makes room for it here. On iOS a page's scroll view does (`automaticallyAdjustKeyboardInsets`).
 */
export function KeyboardRoom({ belowHeader, children }: KeyboardRoomProps) {
  const insets = useSafeAreaInsets();
  if (Platform.OS !== 'android') return children;
  const top = belowHeader ? insets.top + HEADER_HEIGHT : 0;
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={styles.page}>
      {children}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
