import { useEffect, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

/** Fades out and in while something is awaited. */
export function FadingView({ style, ...props }: ViewProps) {
  const still = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    if (still) return;
    const half = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 600,
        // Long lists wait for interactions to end before they draw on.
        isInteraction: false,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: true,
      });
    const fading = Animated.loop(Animated.sequence([half(0.5), half(1)]));
    fading.start();
    return () => fading.reset();
  }, [still, opacity]);

  return <Animated.View {...props} style={[style, { opacity }]} />;
}
