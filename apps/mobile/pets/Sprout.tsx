/*
 * Draws a small sprout from three vector paths. The leaves alone can be placed in another drawing,
 * and need an Svg around them; `Sprout` brings its own, whose view box reaches from -22 to 2, just
 * below the stem's foot.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

interface SproutLeavesProps {
  stem: string;
  /**
   * Colours the leaf on the right, which is painted last and so lies over the stem and the other
   * leaf.
   */
  leaf: string;
  lightLeaf: string;
}

/** Grows up from 0 0, 20 high. */
export const SproutLeaves = ({ stem, leaf, lightLeaf }: SproutLeavesProps) => (
  <>
    <Path d="M0 0C-0.6-5-0.4-9 1-13" stroke={stem} strokeWidth={2.2} strokeLinecap="round" fill="none" />
    <Path d="M0.4-11C-5-10-11-12.5-12-19-5-19.8 0-17 0.4-11Z" fill={lightLeaf} />
    <Path d="M0.8-12C1-18 6-21 12.4-19.6 11.6-13.4 6-10.6 0.8-12Z" fill={leaf} />
  </>
);

/** The companion's sprout, standing on the lower edge. */
export const Sprout = ({ size = 24, style }: { size?: number; style?: StyleProp<ViewStyle> }) => (
  <Svg width={size} height={size} viewBox="-12 -22 24 24" style={style} aria-hidden>
    <SproutLeaves stem="#4a9d7d" leaf="#4a9d7d" lightLeaf="#6fc3a1" />
  </Svg>
);
