/*
 * Shows the pictures of a feed entry in one of three layouts: a wrapping grid for a circle post, a
 * swipeable carousel for several pictures of another entry, and one wide picture otherwise. In the
 * grid and the carousel a press hands a zero-based index to onPreview, while the wide picture
 * leads to onOpenDetail. The carousel holds the only state, the index of the page shown, which the
 * pager, the spoken label and the counter share.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ImageStyle } from 'react-native';
import { PhotoPager } from '../../shared/photos/PhotoPager';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface FeedImageGalleryProps {
  images: string[];
  circlePost: boolean;
  onOpenDetail: () => void;
  onPreview: (index: number) => void;
}

export function FeedImageGallery({ images, circlePost, onOpenDetail, onPreview }: FeedImageGalleryProps) {
  // Takes a number that starts at one, so whoever has an index adds one first: index 0 of 3
  // pictures is spoken as 1 of 3.
  const spoken = (number: number) => `预览动态图片 ${number}，共 ${images.length} 张`;
  // Asked before the count, so several pictures of a circle post never reach the carousel. Two
  // tiles of 49.2% leave 1.6% of the row, which space-between turns into the gap between them.
  if (circlePost) {
    return (
      <View style={styles.grid}>
        {images.map((uri, index) => (
          <Picture
            key={uri}
            uri={uri}
            label={spoken(index + 1)}
            onPress={() => onPreview(index)}
            style={images.length === 1 ? styles.lone : styles.tile}
          />
        ))}
      </View>
    );
  }
  if (images.length > 1) return <Carousel images={images} label={spoken} onPreview={onPreview} />;
  return (
    <View style={styles.grid}>
      <Picture uri={images[0] ?? ''} onPress={onOpenDetail} style={styles.single} />
    </View>
  );
}

interface PictureProps {
  uri: string;
  /** Without one a screen reader passes by: the words above do the same. */
  label?: string;
  onPress: () => void;
  style: ImageStyle;
}

/**
 * Without a label the touchable is hidden from screen readers and left out of the tab order, yet a
 * touch still works. The recyclingKey makes the image drop its old content when a list row is
 * reused for another uri, so the former picture does not linger.
 */
function Picture({ uri, label, onPress, style }: PictureProps) {
  const palette = usePalette();
  return (
    <Touchable
      {...(label ? { label } : { 'aria-hidden': true, tabIndex: -1 })}
      onPress={onPress}
      style={style}
    >
      <Image
        source={uri}
        recyclingKey={uri}
        contentFit="cover"
        accessibilityLabel=""
        style={[styles.picture, { backgroundColor: palette.track }]}
      />
    </Touchable>
  );
}

interface CarouselProps {
  images: string[];
  label: (number: number) => string;
  onPreview: (index: number) => void;
}

function Carousel({ images, label, onPreview }: CarouselProps) {
  // Reckoned from the window instead of measured, so the pager has a width in its very first
  // render. A change to the padding of page or card has to be made in that sum too.
  const width = useGalleryWidth();
  // Changed only by the pager's onTurn, and also the index a press opens, so the preview begins at
  // the page last reported.
  const [shown, setShown] = useState(0);
  return (
    <View
      aria-label={`动态图片 ${shown + 1}，共 ${images.length} 张，可左右滑动`}
      style={[styles.carousel, { width }]}
    >
      <PhotoPager
        photos={images}
        width={width}
        height={220}
        fit="cover"
        shown={shown}
        onTurn={setShown}
        label={label}
        onPress={() => onPreview(shown)}
      />
      <View style={styles.count}>
        <Text size="xs" style={styles.countText}>{`${shown + 1}/${images.length}`}</Text>
      </View>
    </View>
  );
}

/** What page and card leave between their edges. */
const useGalleryWidth = () =>
  Math.floor(useWindowDimensions().width - 4 * spacing.lg - 2 * StyleSheet.hairlineWidth);

/**
 * The carousel's height of 220 repeats the one handed to the pager, so the two change together.
 * The counter takes no pointer events, which lets a press or swipe on it reach the pictures below.
 */
const styles = StyleSheet.create({
  grid: { marginTop: 10, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 4 },
  tile: { width: '49.2%', aspectRatio: 1 },
  lone: { width: '100%', maxWidth: 300, aspectRatio: 1.42 },
  single: { width: '100%', height: 210 },
  picture: { flex: 1, borderRadius: radius.md },
  carousel: { marginTop: 10, height: 220, borderRadius: radius.md, overflow: 'hidden' },
  count: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    height: 22,
    borderRadius: 11,
    paddingHorizontal: 9,
    justifyContent: 'center',
    backgroundColor: 'rgba(15, 23, 42, 0.55)',
    pointerEvents: 'none',
  },
  countText: { color: '#ffffff' },
});
