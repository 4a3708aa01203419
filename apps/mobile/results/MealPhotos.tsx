/*
 * Shows the photos of a meal as a strip across the page, or a placeholder when there are none. It
 * keeps no state, and both cases have a fixed height.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PhotoStrip } from '../shared/photos/PhotoStrip';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';

const PHOTO_HEIGHT = 292;
/**
 * Height of the placeholder, which is lower than the strip.
 */
const HEIGHT_WITHOUT = 246;

/** What was photographed, over the whole width of the page. */
export function MealPhotos({ photos }: { photos: string[] }) {
  const palette = usePalette();
  // The strip is told its width in numbers, and the hook renders again when the window changes.
  const { width } = useWindowDimensions();
  if (!photos.length) {
    return (
      <View style={[styles.missing, { backgroundColor: palette.track }]}>
        <Icon name="book-open" size={32} color={palette.hint} />
        <Text size="sm" tone="textSecondary">
          未提供实物照片
        </Text>
      </View>
    );
  }
  return (
    <View style={{ height: PHOTO_HEIGHT, backgroundColor: palette.track }}>
      <PhotoStrip
        photos={photos}
        width={width}
        height={PHOTO_HEIGHT}
        label={(number) => `分析原图 ${number}，共 ${photos.length} 张`}
        previewLabel={(number) => `分析原图 ${number}`}
        countStyle={styles.count}
      />
    </View>
  );
}

/**
 * The bottom padding lifts the placeholder's content: it is centred in the upper 246 - 84 = 162,
 * not in the whole height.
 */
const styles = StyleSheet.create({
  missing: {
    height: HEIGHT_WITHOUT,
    paddingBottom: 84,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  count: { top: spacing.md, right: spacing.lg },
});
