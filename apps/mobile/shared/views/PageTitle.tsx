import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { spacing } from './theme';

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
        <Text size="xl" role="heading">
          {title}
        </Text>
        {hint ? (
          <Text size="sm" tone="textSecondary">
            {hint}
          </Text>
        ) : null}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: spacing.sm },
  words: { flex: 1, gap: 2 },
});
