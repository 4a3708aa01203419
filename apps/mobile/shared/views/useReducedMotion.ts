import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let reduced = false;

function watch(listener: () => void) {
  const follow = (value: boolean) => {
    reduced = value;
    listener();
  };
  AccessibilityInfo.isReduceMotionEnabled()
    .then(follow)
    .catch(() => {});
  const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', follow);
  return () => subscription.remove();
}

/** Follows the system's wish for less motion. */
export const useReducedMotion = () =>
  useSyncExternalStore(
    watch,
    () => reduced,
    () => false,
  );
