import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet } from 'react-native';

/**
 * An Android app that draws under the system's bars isn't made smaller by the keyboard any more, so
 * every page makes room for it here. On iOS a page's scroll view does (`automaticallyAdjustKeyboardInsets`).
 * The room is worked out from where this begins within its parent, so it must stand right beside the header.
 */
export const KeyboardRoom = ({ children }: { children?: ReactNode }) =>
  Platform.OS === 'android' ? (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      {children}
    </KeyboardAvoidingView>
  ) : (
    children
  );

const styles = StyleSheet.create({ page: { flex: 1 } });
