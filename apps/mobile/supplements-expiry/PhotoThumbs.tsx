/*
 * Draws a wrapping row of square thumbnails, each with two touch targets: the picture opens the
 * preview, the disc at its corner asks for removal. The list of photos belongs to the caller. The
 * one piece of state here is the index being previewed, which links the thumbnails to the single
 * preview they share.
 */
import { Image } from 'expo-image';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhotoPreview } from '../shared/photos/PhotoPreview';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

interface PhotoThumbsProps {
  photos: { uri: string }[];
  /** What a screen reader calls them: "删除第 1 张标签图片". */
  what: string;
  /**
   * Gets the zero-based position, though the labels count from one: the third photo is read as 3
   * and reported as 2. The photo goes away once the caller passes a list without it.
   */
  onRemove: (index: number) => void;
  /** Behind the last one. */
  children?: ReactNode;
}

/** Small photos in a row, for a card that also holds what is done with them. */
export function PhotoThumbs({ photos, what, onRemove, children }: PhotoThumbsProps) {
  const { soft } = usePalette();
  // Undefined while nothing is previewed. Index 0 is the first photo, so test against undefined
  // and not for truthiness.
  const [previewed, setPreviewed] = useState<number>();
  return (
    <View style={styles.row}>
      {photos.map(({ uri }, index) => (
        <View key={`${uri} ${index}`}>
          <Touchable label={`预览第 ${index + 1} 张${what}`} onPress={() => setPreviewed(index)}>
            <Image
              source={{ uri }}
              contentFit="cover"
              accessibilityLabel=""
              style={[styles.photo, { backgroundColor: soft }]}
            />
          </Touchable>
          <Touchable
            label={`删除第 ${index + 1} 张${what}`}
            onPress={() => onRemove(index)}
            style={styles.remove}
          >
            <View style={styles.disc}>
              <Icon name="close" size={12} color="#ffffff" />
            </View>
          </Touchable>
        </View>
      ))}
      {children}
      <PhotoPreview
        withEnds
        photos={photos.map(({ uri }) => uri)}
        start={previewed}
        onClose={() => setPreviewed(undefined)}
        label={(number) => `第 ${number} 张${what}预览`}
      />
    </View>
  );
}

export const THUMB = 68;

/**
 * The 44-point touch area is shifted out by 17, so its centre lies 5 points inside the photo's
 * corner (22 - 17). The disc's radius of 11 then reaches 6 points past the edge, which is the room
 * that the row's paddingTop leaves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.md, paddingTop: 6 },
  photo: { width: THUMB, height: THUMB, borderRadius: radius.md },
  // The disc lies over the photo's corner, in the middle of its touch area.
  remove: {
    position: 'absolute',
    top: -17,
    right: -17,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {
    width: 22,
    height: 22,
    borderRadius: 11,
    backgroundColor: '#475569',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
