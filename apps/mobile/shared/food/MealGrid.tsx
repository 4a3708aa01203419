/*
 * Offers the meals of a day as a group of radio buttons, one touchable for each entry of
 * MEAL_TYPES. It keeps no state: the parent passes the selected meal, hears of a tap through
 * onSelect and must pass the new value back before the highlight moves.
 */
import type { MealType } from '@velmora/client';
import { MEAL_TYPE_LABELS, MEAL_TYPES } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../views/ColorScheme';
import { Icon, type IconName } from '../views/Icon';
import { Text } from '../views/Text';
import { radius, spacing } from '../views/theme';
import { Touchable } from '../views/Touchable';

/**
 * Being a Record over MealType, this fails to compile when a meal is added without an icon.
 */
const icons: Record<MealType, IconName> = {
  breakfast: 'sun-horizon',
  morning_snack: 'apple',
  lunch: 'sun',
  afternoon_snack: 'cookie',
  dinner: 'bowl-steam',
  evening_snack: 'moon-stars',
};

interface MealGridProps {
  selected: MealType;
  /**
   * Called for a tap on the meal that is already selected too.
   */
  onSelect: (mealType: MealType) => void;
  /** Low, with the name beside its picture, where the grid is one field among others. */
  low?: boolean;
  disabled?: boolean;
}

/** The meals of a day, to ask to which of them something belongs. */
export function MealGrid({ selected, onSelect, low, disabled }: MealGridProps) {
  const palette = usePalette();
  return (
    <View role="radiogroup" aria-label="餐次" style={styles.grid}>
      {MEAL_TYPES.map((mealType) => {
        // Drives colours, weight and aria-checked together, so what is seen and what is read out
        // agree.
        const on = mealType === selected;
        return (
          <Touchable
            key={mealType}
            role="radio"
            label={MEAL_TYPE_LABELS[mealType]}
            aria-checked={on}
            disabled={disabled}
            onPress={() => onSelect(mealType)}
            style={[
              styles.meal,
              low && styles.low,
              on
                ? { backgroundColor: palette.selected, borderColor: palette.brand }
                : { backgroundColor: palette.card, borderColor: palette.line },
            ]}
          >
            <Icon
              name={icons[mealType]}
              size={low ? 20 : 24}
              color={on ? palette.brandText : palette.textSecondary}
            />
            <Text size="sm" strong={on} tone={on ? 'brandText' : 'text'}>
              {MEAL_TYPE_LABELS[mealType]}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * A basis of 30% puts three meals in a row, as long as both gaps fit into the remaining 10%; a
 * fourth would need 120% and wraps. Six meals thus make two rows, and flexGrow fills what is left.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, paddingTop: 4 },
  meal: {
    flexGrow: 1,
    flexBasis: '30%',
    height: 76,
    borderWidth: 1,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  low: { height: 44, flexDirection: 'row' },
});
