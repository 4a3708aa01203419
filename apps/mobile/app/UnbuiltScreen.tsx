import { ScrollView, StyleSheet } from 'react-native';
import { useRoute } from '@react-navigation/native';
import { Card } from '../shared/Card';
import { PetAvatar } from '../shared/PetAvatar';
import { Text } from '../shared/Text';
import { spacing } from '../shared/theme';

/** Stands in for every screen that isn't built yet, and shows what it was handed. */
export default function UnbuiltScreen() {
  const { name, params } = useRoute();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <PetAvatar pet={{}} size="large" />
      <Text size="lg" role="heading" style={styles.title}>
        这个页面还在建设中
      </Text>
      <Text size="sm" tone="textSecondary">
        完成后会在这里打开
      </Text>
      <Card style={styles.card}>
        <Text strong>{name}</Text>
        {Object.entries(params ?? {}).map(([key, value]) => (
          <Text key={key} size="sm" tone="textSecondary">
            {`${key}: ${typeof value === 'string' ? value : JSON.stringify(value)}`}
          </Text>
        ))}
      </Card>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', padding: spacing.lg, paddingTop: 64 },
  title: { marginTop: spacing.lg, marginBottom: spacing.xs },
  card: { alignSelf: 'stretch', marginTop: spacing.xl, padding: spacing.xl, gap: spacing.xs },
});
