/*
 * Draws a glass filled to a percentage and animates the level when it changes. From back to front
 * lie the water, a mask in the tile's colour around the inner shape, a mask in the card's colour
 * around the glass, and the outline. Only the height of the water is animated, by an effect that
 * starts anew for each level.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { usePalette } from '../../shared/views/ColorScheme';
import { useReducedMotion } from '../../shared/views/useReducedMotion';

/**
 * GLASS and INSIDE have coordinates for this size written into them and don't follow a change
 * here.
 */
const WIDTH = 88;
const HEIGHT = 114;
/** From the bottom of the water to its surface in a full glass. */
const FULL = 96;
/**
 * The crest overlaps the body by 1 and so adds 7 above it, hence HEIGHT - 7 below. At 50 percent
 * the block starts at 107 - 48 = 59 and the body at 66, which is 48 above the bottom.
 */
const WAVE = 8;

/**
 * Put before a shape in one path with the even-odd rule, this fills everything around the shape
 * and leaves a hole in it.
 */
const ALL = `M0 0H${WIDTH}V${HEIGHT}H0Z`;
const GLASS = 'M2 2L10 104Q10.7 112 18.7 112H69.3Q77.3 112 78 104L86 2';
const INSIDE = 'M8 0L15.4 101Q15.9 107 21.9 107H66.1Q72.1 107 72.6 101L80 0';

/** The water is a plain block that slides up and down; what lies over it leaves only the glass free. */
export function WaterGlass({ progress }: { progress: number }) {
  const { card } = usePalette();
  const still = useReducedMotion();
  // Expects 0 to 100, as nothing limits it here; 25 gives a height of 24.
  const level = (progress / 100) * FULL;
  // Starts at the present level, so the first showing stands still and only later changes move.
  const [height] = useState(() => new Animated.Value(level));
  // The native driver can animate a transform but not a layout height, which is why the block
  // slides. Stopping the old animation first lets the new one go on from where the water stands.
  useEffect(() => {
    const rising = Animated.timing(height, {
      toValue: level,
      duration: still ? 0 : 240,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    rising.start();
    return () => rising.stop();
  }, [height, level, still]);

  return (
    <View aria-hidden style={styles.glass}>
      {progress > 0 ? (
        <Animated.View
          style={[styles.water, { transform: [{ translateY: Animated.subtract(HEIGHT - 7, height) }] }]}
        >
          <Svg width={WIDTH} height={WAVE} style={styles.wave}>
            <Path d={`M0 5Q14 -2 30 4T56 3T88 4V${WAVE}H0Z`} fill="#86b9e4" />
          </Svg>
          <LinearGradient colors={['#86b9e4', '#5c9ed4']} style={styles.body}>
            <Svg width={WIDTH} height={FULL}>
              <Circle cx={30} cy={26} r={2.5} fill="#ffffff" opacity={0.5} />
              <Circle cx={44} cy={16} r={1.7} fill="#ffffff" opacity={0.5} />
              <Circle cx={52} cy={42} r={2} fill="#ffffff" opacity={0.5} />
            </Svg>
          </LinearGradient>
        </Animated.View>
      ) : null}
      <Svg width={WIDTH} height={HEIGHT} style={StyleSheet.absoluteFill}>
        <Path d={`${ALL}${INSIDE}Z`} fillRule="evenodd" fill={WATER_TILE} />
        <Path d={`${ALL}${GLASS}Z`} fillRule="evenodd" fill={card} />
        <Path d={GLASS} stroke="#a8cdea" strokeWidth={2.5} strokeLinecap="round" fill="none" />
      </Svg>
    </View>
  );
}

/**
 * The component reads this when it renders, but the styles below read it as the module loads, so
 * it must stay above them.
 */
export const WATER_TILE = '#f1f7fc';

const styles = StyleSheet.create({
  glass: { width: WIDTH, height: HEIGHT, overflow: 'hidden', backgroundColor: WATER_TILE },
  water: { position: 'absolute', top: 0, left: 0, width: WIDTH },
  wave: { marginBottom: -1 },
  body: { height: FULL },
});
