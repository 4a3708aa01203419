import { useNavigation } from '@react-navigation/native';
import type { MealSuggestion, MealType } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../shared/Text';
import { Touchable } from '../../shared/Touchable';
import { spacing } from '../../shared/theme';
import { starterQuestion } from './nextMealModel';

interface SuggestionActionsProps {
  suggestion: MealSuggestion;
  mealType: MealType;
}

export function SuggestionActions({ suggestion, mealType }: SuggestionActionsProps) {
  const navigation = useNavigation();
  const { source, source_id: id, is_campus_food: isCampus } = suggestion;
  const openSource =
    id && source === 'food_record'
      ? () => navigation.navigate('RecordDetail', { recordId: id })
      : id && source === 'public_food_library'
        ? () => navigation.navigate('PublicFoodDetail', { itemId: id, isCampus })
        : undefined;
  return (
    <View style={styles.row}>
      {openSource ? <Link label="查看来源" onPress={openSource} /> : null}
      <Link
        label="聊聊这餐"
        onPress={() =>
          navigation.navigate('PetChat', { starterQuestion: starterQuestion(suggestion, mealType) })
        }
      />
    </View>
  );
}

function Link({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable label={label} onPress={onPress} style={styles.link}>
      <Text size="sm" tone="brandText">
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.xl, marginTop: -6 },
  link: { height: 44, justifyContent: 'center' },
});
