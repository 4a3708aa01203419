/*
 * Draws the top of a food's detail: a strip of its photos, or a panel that says there are none
 * yet. On a campus food that panel also has a button which starts the photo contribution and shows
 * it as busy during the upload. Both layouts keep PHOTO_OVERLAP free at their lower edge, because
 * the first card covers that part.
 */
import type { PublicFoodItem } from '@velmora/client';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PhotoStrip } from '../../shared/photos/PhotoStrip';
import { AppButton } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { PhotoContribution } from '../campus/usePhotoContribution';
import { PhotoBadge } from '../PhotoBadge';
import { publicFoodImageList, publicFoodTitle } from '../publicFoodModel';

/** So far the first card lies over the photo. */
export const PHOTO_OVERLAP = 24;

interface FoodPhotosProps {
  food: PublicFoodItem;
  isCampus: boolean;
  /**
   * Read only when a campus food has no photos.
   */
  contribution: PhotoContribution;
}

export function FoodPhotos({ food, isCampus, contribution }: FoodPhotosProps) {
  // Both hooks stand above the early return, since React needs the same hooks in the same order on
  // each render and a food can gain its first photo while on screen.
  const palette = usePalette();
  const { width } = useWindowDimensions();
  const photos = publicFoodImageList(food);
  // One height serves the box and the strip inside it. The panel without photos ignores it and
  // grows with its content.
  const height = isCampus ? 224 : 300;
  if (!photos.length) {
    return (
      <View style={[styles.missing, { backgroundColor: palette.soft }]}>
        <Icon name="camera" size={28} color={palette.hint} />
        <Text strong>这道菜还没有照片</Text>
        {isCampus ? (
          <>
            <Text size="sm" tone="textSecondary" style={styles.hint}>
              拍一张真实菜品照片，和同学们一起完善校园食堂
            </Text>
            <AppButton
              small
              variant="secondary"
              label="补充照片"
              spoken="补充校园餐照片"
              icon={(color) => <Icon name="camera" size={16} color={color} />}
              busy={contribution.uploading}
              onPress={contribution.ask}
              style={styles.add}
            />
          </>
        ) : null}
      </View>
    );
  }
  // The strip is keyed by the number of photos: going from 2 to 3 mounts it anew and drops its
  // inner state, while a swap that keeps the number doesn't.
  return (
    <View style={{ height, backgroundColor: palette.soft }}>
      <PhotoStrip
        // New photos begin with the first.
        key={photos.length}
        photos={photos}
        width={width}
        height={height}
        label={(number) => `预览食物图片 ${number}，共 ${photos.length} 张`}
        previewLabel={(number) => `${publicFoodTitle(food)} 图片 ${number}`}
        withEnds
        countStyle={styles.count}
      />
      {food.suitable_for_fat_loss ? (
        <View style={styles.badge}>
          <PhotoBadge label="适合减脂" />
        </View>
      ) : null}
      <View style={styles.expand} aria-hidden>
        <Icon name="arrows-out" size={16} color="#ffffff" />
      </View>
    </View>
  );
}

/**
 * The badge and the expand mark are lifted by PHOTO_OVERLAP, or the card would hide them. They
 * take no pointer events, so a touch on them reaches the strip below.
 */
const styles = StyleSheet.create({
  missing: {
    alignItems: 'center',
    gap: 2,
    paddingTop: spacing.xl,
    paddingHorizontal: spacing.xl,
    paddingBottom: PHOTO_OVERLAP + spacing.xl,
  },
  hint: { textAlign: 'center' },
  add: { marginTop: spacing.md },
  count: { top: spacing.md, right: spacing.lg },
  badge: {
    position: 'absolute',
    left: spacing.lg,
    bottom: PHOTO_OVERLAP + spacing.lg,
    pointerEvents: 'none',
  },
  expand: {
    position: 'absolute',
    right: spacing.lg,
    bottom: PHOTO_OVERLAP + spacing.md,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(31, 41, 55, 0.6)',
    pointerEvents: 'none',
  },
});
