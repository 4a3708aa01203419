/*
 * Lays out a settings page as a scrolling column of cards, with an optional bar of buttons that
 * doesn't scroll with it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FormScroll } from '../../shared/forms/FormScroll';
import { BottomBar, bottomBarRoom } from '../../shared/views/BottomBar';
import { spacing } from '../../shared/views/theme';

interface SettingsPageProps {
  children: ReactNode;
  refresh?: React.JSX.Element;
  /** Buttons that stay below the page. */
  bar?: ReactNode;
}

/** Cards, and buttons below them. */
export function SettingsPage({ children, refresh, bar }: SettingsPageProps) {
  const insets = useSafeAreaInsets();
  // The last card must be able to scroll clear of what lies below. With a bar the padding is the
  // room set aside for it; without one, a bottom inset of 34 gives 34 + 32 = 66.
  return (
    <View style={styles.screen}>
      <FormScroll
        refreshControl={refresh}
        contentContainerStyle={[styles.page, { paddingBottom: bar ? bottomBarRoom : insets.bottom + 32 }]}
      >
        {children}
      </FormScroll>
      {bar ? <BottomBar>{bar}</BottomBar> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { padding: spacing.lg, paddingTop: spacing.md, gap: spacing.md },
});
