/*
 * Gives the form's cards their common frame: a heading line with title, required mark and `meta`,
 * and the card's own content beneath.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

interface FormCardProps {
  title: string;
  /**
   * Adds the star and its spoken label; nothing is checked here.
   */
  required?: boolean;
  /** At the end of the title's line. */
  meta?: ReactNode;
  children: ReactNode;
}

/** One part of a form that tells of a food. */
export function FormCard({ title, required, meta, children }: FormCardProps) {
  // A string `meta` is wrapped in Text because React Native can't render bare text inside a View.
  // Other nodes, such as PlaceCard's badge, go in as they are.
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text size="lg" role="heading" style={styles.title}>
          {title}
          {required ? (
            <Text size="lg" tone="over" aria-label="，必填">
              {' *'}
            </Text>
          ) : null}
        </Text>
        {typeof meta === 'string' ? (
          <Text size="sm" tone="textSecondary">
            {meta}
          </Text>
        ) : (
          meta
        )}
      </View>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl, gap: spacing.md },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  title: { flex: 1 },
});
