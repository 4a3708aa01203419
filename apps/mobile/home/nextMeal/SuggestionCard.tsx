/*
 * Draws a suggested meal inside its own card: picture, title, origin, facts and actions, plus a
 * placeholder card for the time of loading. The wording comes from nextMealModel, while
 * SuggestionFacts and SuggestionActions leave out what the suggestion lacks.
 */
import type { MealSuggestion, MealType } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { FoodPicture } from '../../shared/food/FoodPicture';
import { Card } from '../../shared/views/Card';
import { Bone } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { suggestionOrigin, suggestionPicture, suggestionTitle } from './nextMealModel';
import { SuggestionActions } from './SuggestionActions';
import { SuggestionFacts } from './SuggestionFacts';

interface SuggestionCardProps {
  suggestion: MealSuggestion;
  mealType: MealType;
}

export function SuggestionCard({ suggestion, mealType }: SuggestionCardProps) {
  // Worked out once, because the heading and the picture's name have to match.
  const title = suggestionTitle(suggestion);
  return (
    <Card style={styles.card}>
      <FoodPicture uri={suggestionPicture(suggestion)} name={title} size={76} />
      <View style={styles.about}>
        <Text strong>{title}</Text>
        <Text size="sm" tone="textSecondary" style={styles.origin}>
          {suggestionOrigin(suggestion)}
        </Text>
        <SuggestionFacts suggestion={suggestion} />
        <SuggestionActions suggestion={suggestion} mealType={mealType} />
      </View>
    </Card>
  );
}

/**
 * Uses the same card style as the real one, including its minimum height, so the list hardly
 * shifts when the meals arrive.
 */
export function SuggestionCardBones() {
  return (
    <Card style={styles.card}>
      <Bone style={styles.picture} />
      <View style={[styles.about, styles.lines]}>
        <Bone style={{ width: '62%' }} />
        <Bone style={{ width: '45%' }} />
        <Bone style={{ width: '88%' }} />
      </View>
    </Card>
  );
}

/**
 * The card has a minimum and no fixed height, so a long reason can make it grow. The picture's 76
 * repeats the size passed to FoodPicture; change them together.
 */
const styles = StyleSheet.create({
  card: { minHeight: 132, flexDirection: 'row', gap: 14, padding: spacing.md, paddingBottom: 0 },
  about: { flex: 1 },
  origin: { marginBottom: 4 },
  picture: { width: 76, height: 76, borderRadius: radius.md },
  lines: { paddingTop: 4, gap: 10 },
});
