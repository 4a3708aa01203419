/*
 * Switches between the home's modes, and gives the caller a short message and an opacity to draw
 * with. A press stores the next mode, sets the message and restarts the fade; the message clears
 * itself after `TOLD_MS`.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import type { HomeMode } from '../shared/dashboard/homeMode';
import { useReducedMotion } from '../shared/views/useReducedMotion';
import { modeNames, otherMode } from './greeting/HomeGreeting';

const TOLD_MS = 1600;

/** Changes the mode with a word on it, while the card that changes fades in. */
export function useModeSwitch(mode: HomeMode | undefined, setMode?: (mode: HomeMode) => void) {
  const still = useReducedMotion();
  const [opacity] = useState(() => new Animated.Value(1));
  const [told, setTold] = useState<string>();

  useEffect(() => {
    if (!told) return;
    const timer = setTimeout(() => setTold(undefined), TOLD_MS);
    // A new message, or leaving the page, stops the old timer, which would otherwise clear the
    // newer message too early.
    return () => clearTimeout(timer);
  }, [told]);

  const toggle = () => {
    if (!mode) return;
    const next = otherMode(mode);
    setMode?.(next);
    setTold(`已切换至${modeNames[next]}模式`);
    opacity.setValue(still ? 1 : 0);
    if (still) return;
    Animated.timing(opacity, {
      toValue: 1,
      duration: 190,
      easing: Easing.out(Easing.quad),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  };
  return { toggle, told, opacity };
}
