import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

interface PackageHeadProps {
  /** What the page belongs to, above its title. */
  kicker: string;
  title: string;
  text: string;
  children?: ReactNode;
}

export const PackageHead = ({ kicker, title, text, children }: PackageHeadProps) => (
  <View style={styles.head}>
    <Text size="xs" strong tone="brandText">
      {kicker}
    </Text>
    <Text size="xl" role="heading">
      {title}
    </Text>
    <Text size="sm" tone="textSecondary">
      {text}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({ head: { gap: 2, paddingVertical: spacing.xs } });
