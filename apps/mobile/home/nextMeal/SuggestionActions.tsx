/*
 * Offers the links under a suggestion: one to its source, where there is a page for it, and one to
 * the chat with a question filled in.
 */
import { useNavigation } from '@react-navigation/native';
import type { MealSuggestion, MealType } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { TextLink } from '../../shared/views/TextLink';
import { spacing } from '../../shared/views/theme';
import { starterQuestion } from './nextMealModel';

interface SuggestionActionsProps {
  suggestion: MealSuggestion;
  mealType: MealType;
}

export function SuggestionActions({ suggestion, mealType }: SuggestionActionsProps) {
  const navigation = useNavigation();
  const { source, source_id: id, is_campus_food: isCampus } = suggestion;
  // Stays undefined without an id or for a source other than these two, and the link is then left
  // out. A food_record id opens the record, a public_food_library id the library item.
  const openSource =
    id && source === 'food_record'
      ? () => navigation.navigate('RecordDetail', { recordId: id })
      : id && source === 'public_food_library'
        ? () => navigation.navigate('PublicFoodDetail', { itemId: id, isCampus })
        : undefined;
  return (
    <View style={styles.row}>
      {openSource ? <TextLink label="查看来源" onPress={openSource} /> : null}
      <TextLink
        label="聊聊这餐"
        onPress={() =>
          navigation.navigate('PetChat', { starterQuestion: starterQuestion(suggestion, mealType) })
        }
      />
    </View>
  );
}

/**
 * The negative margin draws the links closer to the text above.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.xl, marginTop: -6 },
});
