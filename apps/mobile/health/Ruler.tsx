import { LinearGradient } from 'expo-linear-gradient';
import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { usePalette } from '../shared/views/ColorScheme';
import { Text } from '../shared/views/Text';
import { figureFont } from '../shared/views/theme';
import { useReducedMotion } from '../shared/views/useReducedMotion';

const GAP = 6.6;
/** To each side; what lies farther out is hidden by the card. */
const DRAWN = 60;
const FARTHEST_SLIDE = 30;
const WIDTH = DRAWN * 2 * GAP;

interface RulerProps {
  value: number;
  /** Between two marks: 1 or 0.1. Every tenth mark has its number. */
  step?: number;
}

/** Shows where a body's figure lies; it slides to a new one and can't be dragged. */
export function Ruler({ value, step = 1 }: RulerProps) {
  const palette = usePalette();
  const still = useReducedMotion();
  const mark = Math.round(value / step);
  const last = useRef(mark);
  const [slide] = useState(() => new Animated.Value(0));

  // Before it is painted, or the new marks would flash at their place.
  useLayoutEffect(() => {
    const distance = mark - last.current;
    last.current = mark;
    if (still || !distance) return;
    slide.setValue(Math.max(-FARTHEST_SLIDE, Math.min(FARTHEST_SLIDE, distance)) * GAP);
    Animated.timing(slide, {
      toValue: 0,
      duration: 220,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [mark, still, slide]);

  const marks = Array.from({ length: DRAWN * 2 + 1 }, (_, index) => mark - DRAWN + index).filter(
    (number) => number >= 0,
  );
  const x = (number: number) => (number - mark + DRAWN) * GAP;
  const lines = (some: number[], length: number) =>
    some.map((number) => `M${x(number)} 6v${length}`).join('') || 'M0 0';
  const numbered = marks.filter((number) => number % 10 === 0);
  return (
    <View aria-hidden style={styles.ruler}>
      <Animated.View style={[styles.strip, { transform: [{ translateX: slide }] }]}>
        <Svg width={WIDTH} height={32}>
          <Path
            d={lines(
              marks.filter((number) => number % 5),
              10,
            )}
            stroke={palette.hint}
            strokeWidth={1}
          />
          <Path
            d={lines(
              marks.filter((number) => number % 10 === 5),
              15,
            )}
            stroke={palette.hint}
            strokeWidth={1}
          />
          <Path d={lines(numbered, 21)} stroke={palette.hint} strokeWidth={1.5} />
        </Svg>
        {numbered.map((number) => (
          <Text key={number} size="sm" tone="textSecondary" style={[styles.number, { left: x(number) - 20 }]}>
            {Math.round(number * step)}
          </Text>
        ))}
      </Animated.View>
      <LinearGradient
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        colors={[palette.card, `${palette.card}00`, `${palette.card}00`, palette.card]}
        locations={[0, 0.35, 0.65, 1]}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.needle, { backgroundColor: palette.brand }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  ruler: { alignSelf: 'stretch', height: 54, overflow: 'hidden', alignItems: 'center' },
  strip: { width: WIDTH, height: 54 },
  number: { position: 'absolute', top: 31, width: 40, textAlign: 'center', fontFamily: figureFont.regular },
  needle: { position: 'absolute', top: 0, width: 3, height: 33, borderRadius: 1.5 },
});
