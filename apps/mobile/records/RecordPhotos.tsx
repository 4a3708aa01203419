import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { usePalette } from '../shared/ColorScheme';
import { Icon } from '../shared/Icon';
import { PhotoPager } from '../shared/PhotoPager';
import { PhotoPreview } from '../shared/PhotoPreview';
import { Text } from '../shared/Text';
import { figureFont, radius, spacing } from '../shared/theme';

const HEIGHT = 210;

export function RecordPhotos({ photos }: { photos: string[] }) {
  const palette = usePalette();
  const width = Math.max(280, useWindowDimensions().width - 40);
  const [shown, setShown] = useState(0);
  const [previewed, setPreviewed] = useState<number>();

  if (!photos.length) {
    return (
      <View style={[styles.strip, styles.missing, { backgroundColor: palette.soft }]}>
        <Icon name="image" size={28} color={palette.hint} />
        <Text size="sm" tone="textSecondary">
          文字记录，未提供实物照片
        </Text>
      </View>
    );
  }
  return (
    <View style={[styles.strip, { backgroundColor: palette.soft }]}>
      <PhotoPager
        photos={photos}
        width={width}
        height={HEIGHT}
        fit="cover"
        shown={shown}
        onTurn={setShown}
        label={(number) => `查看第 ${number} 张餐食照片，全屏预览`}
        onPress={() => setPreviewed(shown)}
      />
      {photos.length > 1 ? (
        <View style={styles.count} aria-hidden>
          <Text size="sm" style={styles.countText}>{`${shown + 1}/${photos.length}`}</Text>
        </View>
      ) : null}
      <PhotoPreview
        photos={photos}
        start={previewed}
        onClose={() => setPreviewed(undefined)}
        label={(number) => `第 ${number} 张餐食照片，全屏预览`}
        withEnds
      />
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
  missing: { alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
  count: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    height: 24,
    borderRadius: 12,
    paddingHorizontal: 10,
    justifyContent: 'center',
    backgroundColor: 'rgba(31, 41, 55, 0.6)',
    pointerEvents: 'none',
  },
  countText: { color: '#ffffff', fontFamily: figureFont.strong },
});
