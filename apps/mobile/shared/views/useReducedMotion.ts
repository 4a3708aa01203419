import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { listeners } from '../listeners';

let reduced = false;
const watchers = listeners();

function follow(value: boolean) {
  reduced = value;
  watchers.tell();
}

// Once for the whole app: of several listeners alike, browsers are made to let go of the last one only.
AccessibilityInfo.isReduceMotionEnabled()
  .then(follow)
  .catch(() => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);

/** Follows the system's wish for less motion. */
export const useReducedMotion = () =>
  useSyncExternalStore(
    watchers.add,
    () => reduced,
    () => false,
  );
