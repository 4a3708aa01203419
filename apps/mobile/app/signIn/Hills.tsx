import { StyleSheet, useWindowDimensions } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';
import { useColorScheme } from '../../shared/views/ColorScheme';

const HEIGHT = 116;
const sprouts = [
  [62, 34, 0.72],
  [104, 66, 1.3],
  [136, 68, 0.8],
  [320, 36, 1],
] as const;

/** The landscape at the foot of the page, 390 wide and stretched with the window. */
export function Hills({ formEnd }: { formEnd: number }) {
  const { isDark } = useColorScheme();
  const { height } = useWindowDimensions();
  const [far, near, leaf, stem] = isDark
    ? ['#122019', '#15281f', '#24513f', '#2b5f4a']
    : ['#e9f6f0', '#dcefe4', '#b3e0cb', '#98d1b8'];
  // On a low screen, or with an invite on the page, the form reaches down to here.
  if (formEnd > height - HEIGHT - 8) return null;
  return (
    <Svg
      viewBox="0 0 390 116"
      preserveAspectRatio="none"
      style={styles.hills}
      pointerEvents="none"
      aria-hidden
    >
      <Path d="M0 38C70 2 130 8 196 30s130 6 194-30v116H0Z" fill={far} />
      {sprouts.map(([x, y, scale]) => (
        <G key={x} transform={`translate(${x} ${y}) scale(${scale})`}>
          <Path d="M0 0V-18" stroke={stem} strokeWidth={2} strokeLinecap="round" />
          <Path d="M0-15C-3-24-11-27-19-24c2 8 10 12 19 9Z" fill={leaf} />
          <Path d="M0-17c2-9 10-13 19-10-2 8-10 13-19 10Z" fill={stem} />
        </G>
      ))}
      <Path d="M0 72c80-16 150-10 220 6s120 12 170 2v36H0Z" fill={near} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  hills: { position: 'absolute', bottom: 0, width: '100%', height: HEIGHT },
});
