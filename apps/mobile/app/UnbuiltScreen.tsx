/*
 * Shows a notice in place of a page, with the tab's name as a heading where the route is a tab.
 * The route's name and params stay hidden until a long press, and then appear in a card below.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { Card } from '../shared/Card';
import { PetAvatar } from '../shared/PetAvatar';
import { Text } from '../shared/Text';
import type { TabName } from '../shared/routes';
import { spacing } from '../shared/theme';
import { tabs } from './CustomTabBar';

/** Stands in for every screen that isn't built yet. A long press on the companion tells what it was handed. */
export default function UnbuiltScreen() {
  const { name, params } = useRoute();
  // Goes only from false to true, so the card stays until the screen is unmounted.
  const [told, setTold] = useState(false);
  const tab = name in tabs ? tabs[name as TabName].label : undefined;
  // Params that are strings are printed as they are and the rest as JSON, so a nested object stays
  // readable: `{ id: 7 }` becomes `id: 7`. Without params the card holds the name alone.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {tab ? (
        <Text size="xl" role="heading" style={styles.tab}>
          {tab}
        </Text>
      ) : null}
      <Pressable onLongPress={() => setTold(true)}>
        <PetAvatar pet={{}} size="large" />
      </Pressable>
      <Text size="lg" role="heading" style={styles.title}>
        这个页面还在建设中
      </Text>
      <Text size="sm" tone="textSecondary">
        完成后会在这里打开
      </Text>
      {told ? (
        <Card style={styles.card}>
          <Text strong>{name}</Text>
          {Object.entries(params ?? {}).map(([key, value]) => (
            <Text key={key} size="sm" tone="textSecondary">
              {`${key}: ${typeof value === 'string' ? value : JSON.stringify(value)}`}
            </Text>
          ))}
        </Card>
      ) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', padding: spacing.lg, paddingTop: 64 },
  tab: { marginBottom: spacing.xl },
  title: { marginTop: spacing.lg, marginBottom: spacing.xs },
  card: { alignSelf: 'stretch', marginTop: spacing.xl, padding: spacing.xl, gap: spacing.xs },
});
