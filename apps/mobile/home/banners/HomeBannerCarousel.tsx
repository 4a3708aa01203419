/*
 * A row of banners to swipe, with dots for the current page. `active` is the one shared state: a
 * timer moves it on and scrolls along, and a swipe sets it from the position where the list came
 * to rest. Each change of it starts the timer afresh, which keeps the pages turning.
 */
import { useIsFocused } from '@react-navigation/native';
import { clamp } from '@velmora/domain';
import { useEffect, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors, spacing } from '../../shared/views/theme';
import { useReducedMotion } from '../../shared/views/useReducedMotion';
import { HomeBannerContent, type HomeBanner } from './HomeBannerContent';

/**
 * Part of the page width as well as the list's gap; were the two to differ, each page would stop a
 * little further off.
 */
const GAP = 10;
const SHOWN_MS = 4200;
const AT_REST_MS = 120;

/** Turns its pages by itself until somebody has turned one, and then again a while later. */
export function HomeBannerCarousel({ banners }: { banners: HomeBanner[] }) {
  const { width } = useWindowDimensions();
  // At least 280, even in a window too narrow for it. If `spacing.lg` is 16, a width of 390 gives
  // 358, and so a `page` of 368.
  const bannerWidth = Math.max(280, width - 2 * spacing.lg);
  const page = bannerWidth + GAP;
  const still = useReducedMotion();
  const seen = useIsFocused();
  const [active, setActive] = useState(0);
  const list = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    // No turning with reduced motion, behind another page, or with fewer than two banners, which
    // also keeps the modulo below from dividing by zero.
    if (still || !seen || banners.length < 2) return;
    const timer = setTimeout(() => {
      // After the last comes the first: with three banners, 2 leads to 0.
      const next = (active + 1) % banners.length;
      list.current?.scrollTo({ x: next * page, animated: true });
      setActive(next);
    }, SHOWN_MS);
    return () => clearTimeout(timer);
  }, [active, banners.length, page, seen, still]);

  // Otherwise a timer started by the last scroll could still fire after unmounting.
  useEffect(() => () => clearTimeout(rest.current), []);

  return (
    <View style={styles.place}>
      <ScrollView
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToInterval={page}
        // What a browser has in place of a snap interval.
        pagingEnabled={Platform.OS === 'web'}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => {
          const { x } = nativeEvent.contentOffset;
          // Browsers don't tell when a swipe has come to rest.
          clearTimeout(rest.current);
          // Each scroll event puts this off, so it runs once 120 ms pass without one. An offset of
          // 700 with pages of 368 gives 1.9, thus page 2; the clamp catches overscroll at both
          // ends. After an automatic turn it finds the page already set, and nothing changes.
          rest.current = setTimeout(
            () => setActive(clamp(Math.round(x / page), 0, banners.length - 1)),
            AT_REST_MS,
          );
        }}
        style={{ width: bannerWidth }}
        contentContainerStyle={styles.list}
      >
        {banners.map((banner) => (
          <HomeBannerContent key={banner.key} banner={banner} width={bannerWidth} />
        ))}
      </ScrollView>
      {banners.length > 1 ? (
        <View style={styles.dots} pointerEvents="none">
          {banners.map(({ key }, index) => (
            <View key={key} style={[styles.dot, index === active && styles.activeDot]} />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: spacing.md },
  list: { gap: GAP },
  dots: {
    position: 'absolute',
    bottom: 8,
    alignSelf: 'center',
    height: 13,
    paddingHorizontal: 6,
    borderRadius: 7,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    backgroundColor: 'rgba(255, 255, 255, 0.68)',
  },
  dot: { width: 7, height: 5, borderRadius: 3, backgroundColor: 'rgba(17, 37, 29, 0.28)' },
  activeDot: { width: 18, backgroundColor: colors.brand },
});
