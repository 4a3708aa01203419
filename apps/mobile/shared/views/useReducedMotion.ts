import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let reduced = false;
const listeners = new Set<() => void>();

function follow(value: boolean) {
  reduced = value;
  for (const listener of listeners) listener();
}

// Once for the whole app: of several listeners alike, browsers are made to let go of the last one only.
AccessibilityInfo.isReduceMotionEnabled()
  .then(follow)
  .catch(() => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);

function watch(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Follows the system's wish for less motion. */
export const useReducedMotion = () =>
  useSyncExternalStore(
    watch,
    () => reduced,
    () => false,
  );
