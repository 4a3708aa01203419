/*
 * Lays the badges of a food over its photo: the newest mark at the top, the fat-loss and campus
 * marks at the bottom.
 */
import type { PublicFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { FoodPhoto } from './FoodPhoto';
import { PhotoBadge } from './PhotoBadge';
import { isCampusPublicFoodItem } from './publicFoodModel';

interface CardPhotoProps {
  food: PublicFoodItem;
  latest: boolean;
  size: number;
}

/**
 * One size serves as width and height, since the photo is square unless given a height.
 */
export function CardPhoto({ food, latest, size }: CardPhotoProps) {
  return (
    <FoodPhoto food={food} width={size}>
      {latest ? <PhotoBadge strong label="最新" /> : null}
      <View style={styles.bottom}>
        {food.suitable_for_fat_loss ? <PhotoBadge label="适合减脂" /> : null}
        {isCampusPublicFoodItem(food) ? <PhotoBadge label="校园食堂" /> : null}
      </View>
    </FoodPhoto>
  );
}

/**
 * The automatic top margin pushes these badges to the bottom, with or without a badge above.
 */
const styles = StyleSheet.create({
  bottom: { marginTop: 'auto', gap: 4, alignItems: 'flex-start' },
});
