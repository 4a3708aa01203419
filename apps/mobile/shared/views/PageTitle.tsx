import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { spacing } from './theme';
import { TitleAndHint } from './TitleAndHint';

interface PageTitleProps {
  title: string;
  hint?: string;
  /** At the right end: the page's own action. */
  children?: ReactNode;
}

/** Opens a page below its header. */
export function PageTitle({ title, hint, children }: PageTitleProps) {
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <TitleAndHint size="xl" title={title} hint={hint} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: spacing.sm },
  words: { flex: 1, gap: 2 },
});
