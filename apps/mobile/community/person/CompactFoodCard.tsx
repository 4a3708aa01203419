/*
 * Draws the small card for a meal's food: picture, name on one line, calories and a tag. It takes
 * its shape from compactFood, so a new field there reaches the card by itself. Calories of zero or
 * less are left out instead of being shown as a figure.
 */
import { StyleSheet, View } from 'react-native';
import { FoodPicture } from '../../shared/food/FoodPicture';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Tag } from '../Tag';
import type { compactFood } from './personModel';

/**
 * The model function may yield nothing; callers must check for that before spreading its result
 * into the card.
 */
type CompactFoodCardProps = NonNullable<ReturnType<typeof compactFood>>;

/** The food that stands for a meal. */
export function CompactFoodCard({ name, picture, calories, badge }: CompactFoodCardProps) {
  const { soft } = usePalette();
  return (
    <View style={[styles.card, { backgroundColor: soft }]}>
      <FoodPicture uri={picture} name={name} size={52} />
      <View style={styles.words}>
        <Text numberOfLines={1}>{name}</Text>
        {calories > 0 ? <Figure value={calories} unit="kcal" size={15} /> : null}
      </View>
      <Tag label={badge} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    padding: spacing.sm,
    paddingRight: spacing.md,
    borderRadius: radius.md,
  },
  words: { flex: 1, minWidth: 0 },
});
