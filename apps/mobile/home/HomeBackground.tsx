import { LinearGradient } from 'expo-linear-gradient';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useColorScheme, usePalette } from '../shared/views/ColorScheme';
import { Circle, Path, Svg } from '../shared/views/drawing';

/** So far the page is scrolled when the last of the hills is gone. */
const GONE = 160;

interface HomeBackgroundProps {
  hills: boolean;
  top: number;
  scrolled: Animated.Value;
}

/** A wash of colour that stays while the page scrolls over it, and in the wellness mode hills that go with the page. */
export function HomeBackground({ hills, top, scrolled }: HomeBackgroundProps) {
  const { tint, background } = usePalette();
  const { isDark } = useColorScheme();
  const { width } = useWindowDimensions();
  const opacity = scrolled.interpolate({ inputRange: [0, GONE], outputRange: [1, 0], extrapolate: 'clamp' });
  const translateY = scrolled.interpolate({
    inputRange: [0, GONE],
    outputRange: [0, -GONE],
    extrapolate: 'clamp',
  });
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none" aria-hidden>
      <LinearGradient colors={[tint, background]} style={styles.wash} />
      {hills && !isDark ? (
        <Animated.View style={[styles.hills, { top, opacity, transform: [{ translateY }] }]}>
          <Svg width={width} height={190} viewBox="0 0 390 190" preserveAspectRatio="none">
            <Circle cx={258} cy={26} r={21} fill="#f2e3c0" />
            <Path d="M130 150C195 140 222 65 277 65s72 36 113 17v93C280 160 90 172 130 150Z" fill="#e9e9d5" />
            <Path d="M0 148c60-36 116-34 176-17s140 9 214-3v47c-130-14-270-12-390 8Z" fill="#eae8d3" />
          </Svg>
        </Animated.View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ wash: { height: 360 }, hills: { position: 'absolute' } });
