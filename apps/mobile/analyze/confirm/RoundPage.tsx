import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { FormScroll } from '../../shared/forms/FormScroll';
import { BottomBar, bottomBarRoom } from '../../shared/views/BottomBar';
import { spacing } from '../../shared/views/theme';

interface RoundPageProps {
  ref?: Ref<ScrollView>;
  children: ReactNode;
  /** The buttons that lead on. */
  actions: ReactNode;
}

/** What a precise look at a meal still needs from its eater: answers or other photos. */
export const RoundPage = ({ ref, children, actions }: RoundPageProps) => (
  <View style={styles.screen}>
    <FormScroll ref={ref} contentContainerStyle={styles.page}>
      {children}
    </FormScroll>
    <BottomBar>{actions}</BottomBar>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: {
    padding: spacing.lg,
    paddingTop: spacing.md,
    paddingBottom: bottomBarRoom + spacing.lg,
    gap: spacing.md,
  },
});
