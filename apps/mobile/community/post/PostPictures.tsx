/*
 * Lays out a post's pictures as tiles and opens the tapped one in a full preview. The index of
 * that picture is the only state: a tap sets it, PhotoPreview starts from it, and closing clears
 * it.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhotoPreview } from '../../shared/photos/PhotoPreview';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { radius } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

/** One picture large, two or four in pairs, others three in a row. */
export function PostPictures({ pictures }: { pictures: string[] }) {
  const palette = usePalette();
  // Undefined means closed. Zero can't serve for that, as it is the first picture.
  const [previewed, setPreviewed] = useState<number>();
  if (!pictures.length) return null;
  // Four pictures make two rows of two rather than three and one. Five make a row of three and a
  // row of two.
  const inRow = pictures.length === 1 ? 1 : [2, 4].includes(pictures.length) ? 2 : 3;
  // The diameter of the round sign in the corner. Half of it serves as the corner radius, which
  // makes it a circle, and as the icon size.
  const mark = inRow === 1 ? 28 : 20;
  // Tiles are keyed by address, so the pictures passed in have to be distinct. A single one is
  // wider than high, at 1.2 to 1, the others are square.
  return (
    <View style={styles.tiles}>
      {pictures.map((uri, index) => (
        <View
          key={uri}
          style={[styles.place, { width: `${100 / inRow}%`, aspectRatio: inRow === 1 ? 1.2 : 1 }]}
        >
          <Touchable
            label={`预览动态图片 ${index + 1}，共 ${pictures.length} 张`}
            onPress={() => setPreviewed(index)}
            style={[styles.tile, { backgroundColor: palette.track }]}
          >
            <Image
              source={{ uri }}
              contentFit="cover"
              transition={150}
              accessibilityLabel=""
              style={StyleSheet.absoluteFill}
            />
            <View style={[styles.mark, { width: mark, height: mark, borderRadius: mark / 2 }]}>
              <Icon name="arrows-out" size={mark / 2} color="#ffffff" />
            </View>
          </Touchable>
        </View>
      ))}
      <PhotoPreview
        withEnds
        photos={pictures}
        start={previewed}
        onClose={() => setPreviewed(undefined)}
        label={(number) => `第 ${number} 张动态图片`}
      />
    </View>
  );
}

/**
 * Each tile is padded by half of it, 3, so two neighbours stand 6 apart. The container's margin of
 * -3 takes the padding away again at the outer edges.
 */
const GAP = 6;

/**
 * overflow on the tile clips the picture, which fills it absolutely, to the rounded corners.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  place: { padding: GAP / 2 },
  tile: { flex: 1, borderRadius: radius.md, overflow: 'hidden' },
  mark: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(31, 41, 55, 0.6)',
  },
});
