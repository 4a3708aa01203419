/*
 * Lets one meal be chosen from `MEAL_TYPES` as a row of radio chips. The choice is the parent's: a
 * press reports the meal, and the chip is on once it comes back as `value`. A value outside the
 * list leaves every chip off until one is pressed.
 */
import type { MealType } from '@velmora/client';
import { getMealTypeLabel, MEAL_TYPES } from '@velmora/domain';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Chip } from '../shared/views/Chip';

interface MealPickerProps {
  /** Old records may have a meal that can't be chosen any more. */
  value: string;
  onChange: (mealType: MealType) => void;
}

export function MealPicker({ value, onChange }: MealPickerProps) {
  // Windows below 375 get gaps of 4 instead of 6, to leave the labels more room; 375 itself still
  // has 6.
  const narrow = useWindowDimensions().width < 375;
  return (
    <View role="radiogroup" aria-label="餐次" style={[styles.row, narrow && styles.narrow]}>
      {MEAL_TYPES.map((mealType) => (
        <Chip
          key={mealType}
          radio
          grow
          label={getMealTypeLabel(mealType)}
          on={mealType === value}
          onPress={() => onChange(mealType)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6 },
  narrow: { gap: 4 },
});
