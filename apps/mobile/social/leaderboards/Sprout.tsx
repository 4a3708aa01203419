/*
 * Draws a small two-leaved plant as vector paths, hidden from screen readers as mere decoration.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** Grows out of the winner's picture. */
export const Sprout = () => (
  <Svg viewBox="41 2 42 30" width={38} height={27} style={styles.sprout} aria-hidden>
    <Path d="M60 31C60 24 60.5 19 62 15" fill="none" stroke="#4a9d7d" strokeWidth={3} strokeLinecap="round" />
    <Path d="M61 19C52 20 45 15 43 6C53 4 61 9 61 19Z" fill="#6fc4a0" />
    <Path d="M62 17C63 8 71 3 81 5C80 14 73 19 62 17Z" fill="#55a989" />
  </Svg>
);

/**
 * The negative margin pulls what follows up by 8, and zIndex keeps the stem in front of it.
 */
const styles = StyleSheet.create({ sprout: { marginBottom: -8, zIndex: 1 } });
