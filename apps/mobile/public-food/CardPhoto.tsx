import type { PublicFoodItem } from '@velmora/client';
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../shared/ColorScheme';
import { Icon } from '../shared/Icon';
import { Text } from '../shared/Text';
import { radius } from '../shared/theme';
import { PhotoBadge } from './PhotoBadge';
import { isCampusPublicFoodItem, publicFoodTitle } from './publicFoodModel';

interface CardPhotoProps {
  food: PublicFoodItem;
  latest: boolean;
  size: number;
}

export function CardPhoto({ food, latest, size }: CardPhotoProps) {
  const palette = usePalette();
  const [failed, setFailed] = useState<string>();
  const photo = food.image_paths?.[0] || food.image_path;
  return (
    <View style={[styles.frame, { width: size, height: size, backgroundColor: palette.soft }]}>
      {photo && photo !== failed ? (
        <Image
          source={{ uri: photo }}
          contentFit="cover"
          recyclingKey={photo}
          onError={() => setFailed(photo)}
          accessibilityLabel={`${publicFoodTitle(food)}食物图片`}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <View style={styles.missing}>
          <Icon name="fork-knife" size={22} color={palette.hint} />
          <Text size="xs" tone="textSecondary">
            暂无图片
          </Text>
        </View>
      )}
      {latest ? <PhotoBadge strong label="最新" /> : null}
      <View style={styles.bottom}>
        {food.suitable_for_fat_loss ? <PhotoBadge label="适合减脂" /> : null}
        {isCampusPublicFoodItem(food) ? <PhotoBadge label="校园食堂" /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: radius.md, overflow: 'hidden', padding: 6, alignItems: 'flex-start' },
  missing: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 4 },
  bottom: { marginTop: 'auto', gap: 4, alignItems: 'flex-start' },
});
