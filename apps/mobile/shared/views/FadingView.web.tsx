import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

/**
 * The browser animates it. React Native's own animation has React draw in every frame, and on a slow
 * machine that interrupts, again and again, the drawing of the very page that is awaited.
 */
export function FadingView({ style, ...props }: ViewProps) {
  const still = useReducedMotion();
  return <View {...props} style={[style, !still && styles.fading]} />;
}

const styles = StyleSheet.create({
  fading: {
    animationKeyframes: [{ '0%': { opacity: 1 }, '50%': { opacity: 0.5 }, '100%': { opacity: 1 } }],
    animationDuration: '1.2s',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});
