import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { usePalette } from '../shared/ColorScheme';
import { Icon } from '../shared/Icon';
import { PhotoPager } from '../shared/PhotoPager';
import { PhotoPreview } from '../shared/PhotoPreview';
import { Text } from '../shared/Text';
import { figureFont, spacing } from '../shared/theme';

const PHOTO_HEIGHT = 292;
const HEIGHT_WITHOUT = 246;

/** What was photographed, over the whole width of the page. */
export function MealPhotos({ photos }: { photos: string[] }) {
  const palette = usePalette();
  const { width } = useWindowDimensions();
  const [shown, setShown] = useState(0);
  const [preview, setPreview] = useState<number>();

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
  const several = photos.length > 1;
  return (
    <View style={{ height: PHOTO_HEIGHT, backgroundColor: palette.track }}>
      <PhotoPager
        photos={photos}
        width={width}
        height={PHOTO_HEIGHT}
        fit="cover"
        shown={shown}
        onTurn={setShown}
        label={(number) => `分析原图 ${number}，共 ${photos.length} 张`}
        onPress={() => setPreview(shown)}
      />
      {several ? (
        <View style={styles.count} pointerEvents="none" aria-hidden>
          <Text size="sm" style={styles.countText}>{`${shown + 1}/${photos.length}`}</Text>
        </View>
      ) : null}
      <PhotoPreview
        photos={photos}
        start={preview}
        onClose={() => setPreview(undefined)}
        label={(number) => `分析原图 ${number}`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  missing: {
    height: HEIGHT_WITHOUT,
    paddingBottom: 84,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  count: {
    position: 'absolute',
    top: spacing.md,
    right: spacing.lg,
    height: 24,
    paddingHorizontal: 10,
    borderRadius: 12,
    justifyContent: 'center',
    backgroundColor: 'rgba(31, 41, 55, 0.6)',
  },
  countText: { color: '#ffffff', fontFamily: figureFont.strong },
});
