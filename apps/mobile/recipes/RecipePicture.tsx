/*
 * Draws a recipe's small square picture, or a tile of the same size when there is no image path.
 * The favourite's star and the meal label are laid over either one. They come after the picture in
 * the tree and are positioned absolutely, so they lie on top and take no room.
 */
import type { Recipe } from '@velmora/client';
import { getMealTypeLabel, normalizeMealType } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { FoodPicture } from '../shared/food/FoodPicture';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { radius } from '../shared/views/theme';
import { nameOf } from './recipeTexts';

/**
 * Shared by the picture and the tile that replaces it, so cards line up with or without an image.
 */
const SIZE = 80;

/** The picture on a card, with the favourite's star and its meal. */
export function RecipePicture({ recipe }: { recipe: Recipe }) {
  const palette = usePalette();
  // A falsy result here leaves the meal label out altogether.
  const mealType = normalizeMealType(recipe.meal_type);
  return (
    <View>
      {recipe.image_path ? (
        <FoodPicture uri={recipe.image_path} name={nameOf(recipe)} size={SIZE} />
      ) : (
        <View style={[styles.missing, { backgroundColor: palette.soft }]}>
          <Icon name="image" size={20} color={palette.hint} />
          <Text size="xs" tone="textSecondary">
            暂无图片
          </Text>
        </View>
      )}
      {recipe.is_favorite ? (
        <View style={[styles.star, { backgroundColor: palette.card }]}>
          <Icon name="star-fill" size={14} color={STAR} />
        </View>
      ) : null}
      {mealType ? (
        <View style={[styles.meal, { backgroundColor: palette.card }]}>
          <Text size="xs">{getMealTypeLabel(mealType)}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Declared below its use, which works because the component body runs after the module has loaded.
 */
const STAR = '#f59e0b';

/**
 * The tile's padding leaves 80 - 16 = 64 for centring, so its icon and text sit 8 higher, away
 * from the meal label that reaches 6 + 20 = 26 up from the bottom.
 */
const styles = StyleSheet.create({
  missing: {
    width: SIZE,
    height: SIZE,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    // The meal stands at the foot.
    paddingBottom: 16,
  },
  star: {
    position: 'absolute',
    left: 6,
    top: 6,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  meal: {
    position: 'absolute',
    left: 6,
    bottom: 6,
    height: 20,
    borderRadius: 10,
    paddingHorizontal: 8,
    justifyContent: 'center',
  },
});
