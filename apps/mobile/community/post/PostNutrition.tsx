/*
 * Shows the calories of a post in a card, with its nutrient parts in a line below and the energy
 * split where postNutrition supplies one.
 */
import { StyleSheet } from 'react-native';
import { EnergySplit } from '../../shared/food/EnergySplit';
import { Card } from '../../shared/views/Card';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { FeedEntry } from '../feedEntry';
import { postNutrition } from './postModel';

export function PostNutrition({ post }: { post: FeedEntry }) {
  const nutrition = postNutrition(post);
  // A post without nutrition gets no card at all.
  if (!nutrition) return null;
  const { calories, unit, parts, split } = nutrition;
  return (
    <Card style={styles.card}>
      <Figure value={calories} unit={unit} size={32} />
      <Text size="sm" tone="textSecondary">
        {parts.join(' · ')}
      </Text>
      {split ? <EnergySplit {...split} /> : null}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { padding: spacing.lg, gap: spacing.sm } });
