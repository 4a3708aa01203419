/*
 * Lays photos out as pages of equal width in a horizontal scroll view and reports which one is in
 * view. The parent holds the index: scrolling calls onTurn, and the parent hands the new index
 * back as shown. Pages other than the shown one are hidden from screen readers. A photo that fails
 * to load gives way to a short notice on its own page.
 */
import { clamp } from '@velmora/domain';
import { Image } from 'expo-image';
import { useRef, useState, type RefObject } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { usePalette } from '../views/ColorScheme';
import { Icon } from '../views/Icon';
import { Text } from '../views/Text';
import { Touchable } from '../views/Touchable';

interface PhotoPagerProps {
  /**
   * The addresses serve as React keys, so each may occur only once.
   */
  photos: string[];
  /** Of one page. */
  width: number;
  height: number;
  /** Cropped to fill the page, or whole. */
  fit: 'cover' | 'contain';
  /**
   * Counted from 0. It decides what is reported and what assistive technology may reach, but
   * changing it doesn't scroll; that takes the ref.
   */
  shown: number;
  onTurn: (index: number) => void;
  /**
   * Gets the number counted from 1, unlike onTurn.
   */
  label: (number: number) => string;
  onPress?: () => void;
  /** For pages that are turned by buttons too: page n begins at n times the width. */
  ref?: RefObject<ScrollView | null>;
}

/** Photos side by side, turned by a swipe. */
export function PhotoPager({
  photos,
  width,
  height,
  fit,
  shown,
  onTurn,
  label,
  onPress,
  ref,
}: PhotoPagerProps) {
  const ownPages = useRef<ScrollView>(null);
  // Accessibility actions scroll through this ref, so there has to be one even if the parent
  // passes none.
  const pages = ref ?? ownPages;
  const turnTo = (x: number) => {
    // The page turns once more than half of the next is in view: at a width of 400, x = 190 rounds
    // to 0 and x = 210 to 1. Bouncing past an end, such as x = -240, is clamped to the first or
    // last photo.
    const index = clamp(Math.round(x / width), 0, photos.length - 1);
    // Scroll events come many times during a swipe; the parent hears only of those that differ
    // from shown.
    if (index !== shown) onTurn(index);
  };
  return (
    <ScrollView
      ref={pages}
      horizontal
      pagingEnabled
      scrollEnabled={photos.length > 1}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => turnTo(nativeEvent.contentOffset.x)}
      style={{ width, height }}
    >
      {photos.map((uri, index) => {
        const photo = <Photo uri={uri} fit={fit} label={label(index + 1)} />;
        const size = { width, height };
        // Swiping up or down on the page with a screen reader only scrolls to the neighbour. The
        // index follows through onScroll, the same way as after a swipe by finger.
        return onPress ? (
          <Touchable
            key={uri}
            label={label(index + 1)}
            accessibilityHint={`双击全屏查看${photos.length > 1 ? '，左右滑动切换图片' : ''}`}
            onPress={onPress}
            accessibilityActions={
              photos.length > 1
                ? [
                    { name: 'increment', label: '下一张' },
                    { name: 'decrement', label: '上一张' },
                  ]
                : undefined
            }
            onAccessibilityAction={({ nativeEvent: { actionName } }) =>
              pages.current?.scrollTo({ x: (index + (actionName === 'increment' ? 1 : -1)) * width })
            }
            aria-hidden={index !== shown}
            tabIndex={index === shown ? 0 : -1}
            style={size}
          >
            {photo}
          </Touchable>
        ) : (
          <View key={uri} aria-hidden={index !== shown} style={size}>
            {photo}
          </View>
        );
      })}
    </ScrollView>
  );
}

function Photo({ uri, fit, label }: { uri: string; fit: 'cover' | 'contain'; label: string }) {
  const palette = usePalette();
  // Kept per page, so one broken photo leaves the others alone. It isn't reset while the page
  // lives, but another address means another key and a fresh start.
  const [failed, setFailed] = useState(false);
  if (!failed) {
    return (
      <Image
        source={{ uri }}
        contentFit={fit}
        transition={150}
        onError={() => setFailed(true)}
        accessibilityLabel={label}
        style={styles.photo}
      />
    );
  }
  return (
    <View style={[styles.photo, styles.missing]}>
      <Icon name="image" size={28} color={palette.hint} />
      <Text size="sm" tone="textSecondary">
        照片没有加载出来
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { flex: 1 },
  missing: { alignItems: 'center', justifyContent: 'center', gap: 8 },
});
