/*
 * Draws a suggested meal as a row, with the picture on the left and title, origin, facts and
 * actions beside it. The texts are worked out by nextMealModel, and a placeholder of the same
 * shape stands in during loading. Neither has a card of its own, so the caller puts them into one.
 */
import type { MealSuggestion, MealType } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { FoodPicture } from '../../shared/food/FoodPicture';
import { Bone } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { radius } from '../../shared/views/theme';
import { suggestionOrigin, suggestionPicture, suggestionTitle } from './nextMealModel';
import { SuggestionActions } from './SuggestionActions';
import { SuggestionFacts } from './SuggestionFacts';

interface SuggestedMealProps {
  suggestion: MealSuggestion;
  mealType: MealType;
}

export function SuggestedMeal({ suggestion, mealType }: SuggestedMealProps) {
  // Used twice, as the heading and as the name given to the picture, so that both agree when the
  // title is made up from foods.
  const title = suggestionTitle(suggestion);
  return (
    <View style={styles.meal}>
      <FoodPicture uri={suggestionPicture(suggestion)} name={title} size={76} />
      <View style={styles.about}>
        <Text strong>{title}</Text>
        <Text size="sm" tone="textSecondary" style={styles.origin}>
          {suggestionOrigin(suggestion)}
        </Text>
        <SuggestionFacts suggestion={suggestion} />
        <SuggestionActions suggestion={suggestion} mealType={mealType} />
      </View>
    </View>
  );
}

/**
 * Shares the row and column styles with the real meal, so little moves when it is replaced.
 */
export const SuggestedMealBones = () => (
  <View style={styles.meal}>
    <Bone style={styles.picture} />
    <View style={[styles.about, styles.lines]}>
      <Bone style={{ width: '62%' }} />
      <Bone style={{ width: '45%' }} />
      <Bone style={{ width: '88%' }} />
    </View>
  </View>
);

/**
 * The placeholder picture must stay 76 wide and high, like the size given to FoodPicture.
 */
const styles = StyleSheet.create({
  // So high with a line each, as most are.
  meal: { minHeight: 120, flexDirection: 'row', gap: 14 },
  about: { flex: 1 },
  origin: { marginBottom: 4 },
  picture: { width: 76, height: 76, borderRadius: radius.md },
  lines: { paddingTop: 4, gap: 10 },
});
