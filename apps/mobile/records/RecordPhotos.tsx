import type { FoodRecord } from '@velmora/client';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PhotoStrip } from '../shared/photos/PhotoStrip';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { useMealColors } from './MealBadge';

const HEIGHT = 210;

interface RecordPhotosProps {
  photos: string[];
  mealType: FoodRecord['meal_type'];
}

export function RecordPhotos({ photos, mealType }: RecordPhotosProps) {
  const palette = usePalette();
  const meal = useMealColors(mealType);
  const width = Math.max(280, useWindowDimensions().width - 40);
  return (
    <View
      style={[
        styles.strip,
        !photos.length && styles.none,
        { backgroundColor: photos.length ? palette.soft : meal.fill },
      ]}
    >
      {photos.length ? (
        <PhotoStrip
          photos={photos}
          width={width}
          height={HEIGHT}
          label={(number) => `查看第 ${number} 张餐食照片，全屏预览`}
          previewLabel={(number) => `第 ${number} 张餐食照片，全屏预览`}
          withEnds
          countStyle={styles.count}
        />
      ) : (
        <View style={styles.missing}>
          <Icon name="image" size={24} color={meal.ink} />
          <Text size="sm" tone="textSecondary">
            文字记录，未提供实物照片
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Its corners run parallel to the card's.
  strip: {
    height: HEIGHT,
    marginHorizontal: 4,
    marginBottom: 4,
    borderRadius: radius.md,
    overflow: 'hidden',
  },
  none: { height: 96 },
  missing: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
  },
  count: { right: 10, bottom: 10 },
});
