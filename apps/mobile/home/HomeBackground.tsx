import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useColorScheme, usePalette } from '../shared/ColorScheme';

/** Stays while the page scrolls over it: a wash of colour, and hills in the wellness mode. */
export function HomeBackground({ hills, top }: { hills: boolean; top: number }) {
  const { tint, background } = usePalette();
  const { isDark } = useColorScheme();
  const { width } = useWindowDimensions();
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none" aria-hidden>
      <LinearGradient colors={[tint, background]} style={styles.wash} />
      {hills && !isDark ? (
        <Svg
          width={width}
          height={190}
          viewBox="0 0 390 190"
          preserveAspectRatio="none"
          style={{ position: 'absolute', top }}
        >
          <Circle cx={258} cy={26} r={21} fill="#f2e3c0" />
          <Path d="M130 150C195 140 222 65 277 65s72 36 113 17v93C280 160 90 172 130 150Z" fill="#e9e9d5" />
          <Path d="M0 148c60-36 116-34 176-17s140 9 214-3v47c-130-14-270-12-390 8Z" fill="#eae8d3" />
        </Svg>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ wash: { height: 360 } });
