/*
 * Shows the photos of a meal as a strip with full-screen previews, or a low bar with a hint when
 * there are none.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PhotoStrip } from '../shared/photos/PhotoStrip';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';

/**
 * Both the box and the strip inside it use this height, so they have to change together.
 */
const HEIGHT = 210;

export function RecordPhotos({ photos }: { photos: string[] }) {
  const palette = usePalette();
  // The strip needs its width as a number. A window of 390 gives 350, and one of 300 gives 280
  // instead of 260.
  const width = Math.max(280, useWindowDimensions().width - 40);
  // The order of styles matters: `none` comes after `strip`, so its height of 48 replaces 210.
  return (
    <View style={[styles.strip, !photos.length && styles.none, { backgroundColor: palette.soft }]}>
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
          <Icon name="image" size={18} color={palette.hint} />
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
  none: { height: 48 },
  missing: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
  },
  count: { right: 10, bottom: 10 },
});
