/*
 * Paints the scenery behind the companion: two clouds, a far and a near hill, and a handful of
 * sprouts. The colours follow the light or dark scheme, and the near hill fades into the page's
 * background so that no lower edge shows. It is pure decoration, ignoring touches and hidden from
 * screen readers.
 */
import { StyleSheet } from 'react-native';
import Svg, { Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { SproutLeaves } from '../Sprout';

/** Beside the companion and below its name, which may be long. */
const sprouts = [
  [40, 203, 1.25],
  [62, 197, 0.78],
  [123, 101, 0.78],
  [272, 139, 0.66],
  [335, 197, 0.82],
  [357, 204, 1.35],
] as const;

/**
 * One outline for both clouds; the transforms place it, and the second is drawn at 0.85 of its
 * size.
 */
const CLOUD = 'M8 24a8 8 0 0 1 0-16 5 5 0 0 1 6-3 14 14 0 0 1 26 0 9 9 0 0 1 11 7 6 6 0 0 1 0 12Z';

/** Where the companion lives: 390 wide, and stretched with the window. */
export function PetMeadow() {
  const { isDark } = useColorScheme();
  const { background } = usePalette();
  // Both lists must keep the order of the names on the left.
  const [cloud, far, near, leaf, stem] = isDark
    ? ['#24322d', '#15231e', '#1b3229', '#24513f', '#2b5f4a']
    : ['#e3f2ea', '#e1f2e9', '#d6eee1', '#b3e0cb', '#98d1b8'];
  // Without a kept aspect ratio only the width stretches, as the height stays 264: in a window 780
  // wide, a sprout at x 40 stands at 80 and is twice as broad. The x values also serve as keys, so
  // no two sprouts may share one.
  return (
    <Svg
      viewBox="0 0 390 264"
      preserveAspectRatio="none"
      style={styles.meadow}
      pointerEvents="none"
      aria-hidden
    >
      <Defs>
        <LinearGradient id="near" x1="0" y1="0.32" x2="0" y2="1">
          <Stop offset="0" stopColor={near} />
          <Stop offset="1" stopColor={background} />
        </LinearGradient>
      </Defs>
      <G opacity={0.8} fill={cloud}>
        <Path d={CLOUD} transform="translate(12 12)" />
        <Path d={CLOUD} transform="translate(323 20) scale(0.85)" />
      </G>
      <Path d="M0 112C50 88 100 82 150 100s110 28 150 14 60-24 90-38v130H0Z" fill={far} />
      <Path d="M0 152c60-22 130-31 195-31s135 14 195 38v105H0Z" fill="url(#near)" />
      {sprouts.map(([x, y, scale]) => (
        <G key={x} transform={`translate(${x} ${y}) scale(${scale})`}>
          <SproutLeaves stem={stem} leaf={stem} lightLeaf={leaf} />
        </G>
      ))}
    </Svg>
  );
}

/**
 * Lies behind its siblings only if it is rendered before them; being absolute, it moves none of
 * them.
 */
const styles = StyleSheet.create({
  meadow: { position: 'absolute', left: 0, right: 0, top: 0, width: '100%', height: 264 },
});
