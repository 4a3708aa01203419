/*
 * Fills a list that has nothing to show with a card holding a pill icon, a title, a description
 * and, if wanted, one button. The texts and the action come from the caller, so the same card
 * serves different lists.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

interface EmptyStateProps {
  title: string;
  description: string;
  /**
   * Spread straight onto `AppButton`, so its keys must be names of that button's props. Without an
   * action no button is drawn.
   */
  action?: { label: string; onPress: () => void };
}

export function EmptyState({ title, description, action }: EmptyStateProps) {
  const palette = usePalette();
  return (
    <Card style={styles.card}>
      <View style={[styles.disc, { backgroundColor: palette.selected }]}>
        <Icon name="pill" size={36} color={palette.brand} />
      </View>
      <Text size="lg" style={styles.title}>
        {title}
      </Text>
      <Text size="sm" tone="textSecondary" style={styles.text}>
        {description}
      </Text>
      {action ? <AppButton {...action} style={styles.button} /> : null}
    </Card>
  );
}

/**
 * The radius of `disc` is half its side, 36 of 72, which makes it a circle; change both together.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingVertical: 32, paddingHorizontal: 28 },
  disc: { width: 72, height: 72, borderRadius: 36, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: spacing.lg, textAlign: 'center' },
  text: { marginTop: 2, textAlign: 'center' },
  button: { marginTop: spacing.lg, paddingHorizontal: 24 },
});
