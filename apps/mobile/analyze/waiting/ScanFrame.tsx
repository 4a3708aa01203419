/*
 * Draws a square picture, or a glyph with words when `imageUri` is empty, with brackets at its
 * four corners and a line that keeps running down over it. Line and brackets are measured from
 * `side`, so they scale with the picture, and `corner` is shared so that the brackets follow its
 * rounding. The brackets lie beside the picture's box and not in it, because that box clips what
 * sticks out.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Text } from '../../shared/views/Text';
import { colors, palettes, spacing } from '../../shared/views/theme';
import { useReducedMotion } from '../../shared/views/useReducedMotion';

/** Bright like a photo, in both schemes. */
const paper = palettes.light;

/** The brackets stand so far outside the picture. */
const OUTSIDE = 5;

interface ScanFrameProps {
  side: number;
  imageUri: string;
  /** In place of a picture. */
  glyph: string;
  words: string;
}

/** What is being looked at, with a line that runs down over it. */
export function ScanFrame({ side, imageUri, glyph, words }: ScanFrameProps) {
  const corner = Math.round(side * 0.125);
  return (
    <View style={{ width: side, height: side }}>
      <View style={[styles.picture, { borderRadius: corner, backgroundColor: paper.soft }]}>
        {imageUri ? (
          <Image
            source={{ uri: imageUri }}
            contentFit="cover"
            accessible
            accessibilityLabel="正在识别的食物图片"
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <View style={styles.written}>
            <View style={styles.glyph}>
              <Text size="xl" style={styles.glyphText}>
                {glyph}
              </Text>
            </View>
            <Text numberOfLines={4} style={styles.words}>
              {words}
            </Text>
          </View>
        )}
        <ScanLine side={side} />
      </View>
      <Brackets side={side} corner={corner} />
    </View>
  );
}

function ScanLine({ side }: { side: number }) {
  const still = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));

  // The loop doesn't end by itself, so the cleanup has to end it; `reset` also puts the value
  // back, so the next run starts from the top. With reduced motion nothing is started, and no line
  // is drawn below.
  useEffect(() => {
    if (still) return;
    const running = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: 2500,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    running.start();
    return () => running.reset();
  }, [still, progress]);

  if (still) return null;
  // For a side of 240 the line runs from 19 to 206, so it stays inside the picture.
  const translateY = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [Math.round(side * 0.08), Math.round(side * 0.86)],
  });
  // The line fades in over the first 12% and out over the last, which hides its jump back to the
  // top when the loop starts again.
  const opacity = progress.interpolate({ inputRange: [0, 0.12, 0.88, 1], outputRange: [0, 1, 1, 0] });
  return (
    <Animated.View style={[styles.line, { opacity, transform: [{ translateY }] }]}>
      <LinearGradient
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        colors={['rgba(0, 188, 125, 0)', colors.tabSelected, colors.tabSelected, 'rgba(0, 188, 125, 0)']}
        locations={[0, 0.12, 0.88, 1]}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}

function Brackets({ side, corner }: { side: number; corner: number }) {
  const whole = side + 2 * OUTSIDE;
  // Larger than the picture's corner by the same gap, so both curves share one centre and the gap
  // stays even.
  const arc = corner + OUTSIDE;
  const arm = Math.round(side * 0.21);
  // Goes up the left side, round the corner and on to the right. A side of 240 has a corner of 30,
  // so `arc` is 35 and `arm` is 50, which gives M0 50V35A35 35 0 0 1 35 0H50.
  const bracket = `M0 ${arm}V${arc}A${arc} ${arc} 0 0 1 ${arc} 0H${arm}`;
  // Turned by quarters about the centre of the whole, the one path makes all four corners. The
  // extra 4 in size and the shift by 2 leave room for the outer half of the stroke, which the edge
  // would otherwise cut off.
  return (
    <Svg width={whole + 4} height={whole + 4} style={styles.brackets} pointerEvents="none" aria-hidden>
      {[0, 90, 180, 270].map((turn) => (
        <Path
          key={turn}
          d={bracket}
          transform={`translate(2 2) rotate(${turn} ${whole / 2} ${whole / 2})`}
          stroke="#ffffff"
          strokeWidth={3}
          strokeLinecap="round"
          fill="none"
        />
      ))}
    </Svg>
  );
}

/**
 * `brackets` takes back the shift of 2 on top of `OUTSIDE`, so that the path itself runs exactly 5
 * outside the picture.
 */
const styles = StyleSheet.create({
  picture: { flex: 1, overflow: 'hidden' },
  written: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.xl, gap: spacing.lg },
  glyph: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.brand,
  },
  glyphText: { color: '#ffffff' },
  words: { textAlign: 'center', color: paper.text },
  line: { position: 'absolute', top: 0, left: 0, right: 0, height: 2 },
  brackets: { position: 'absolute', top: -OUTSIDE - 2, left: -OUTSIDE - 2 },
});
