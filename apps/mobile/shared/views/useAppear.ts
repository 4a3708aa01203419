import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

/** Runs from 0 to 1 when something appears and back when it goes; `gone` tells when nothing is left to draw. */
export function useAppear(visible: boolean, duration = 200) {
  const still = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));
  const [drawn, setDrawn] = useState(visible);
  if (visible && !drawn) setDrawn(true);

  useEffect(() => {
    const toValue = visible ? 1 : 0;
    const motion = Animated.timing(progress, {
      toValue,
      duration: still ? 0 : visible ? duration : duration * 0.75,
      easing: visible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: Platform.OS !== 'web',
    });
    motion.start(({ finished }) => finished && !visible && setDrawn(false));
    return () => motion.stop();
  }, [visible, still, duration, progress]);

  return { progress, gone: !drawn };
}
