import { StyleSheet } from 'react-native';
import { Card } from '../shared/views/Card';
import { Text } from '../shared/views/Text';
import { TextLink } from '../shared/views/TextLink';
import { spacing } from '../shared/views/theme';

/** Stands in the place of a card whose data couldn't be loaded: unknown is not the same as empty. */
export function NotLoaded({ text, onRetry }: { text: string; onRetry: () => void }) {
  return (
    <Card style={styles.card}>
      <Text size="sm" tone="textSecondary" style={styles.text}>
        {text}
      </Text>
      <TextLink label="重试" onPress={onRetry} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 80, paddingHorizontal: spacing.lg, flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
