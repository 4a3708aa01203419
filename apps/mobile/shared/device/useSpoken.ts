import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Has a screen reader say what has just appeared, or changed. Phones say nothing for the roles `alert` and
 * `status`; and with `aria-live`, which only Android knows, it would be said twice.
 */
export function useSpoken(text: string | undefined) {
  useEffect(() => {
    // Otherwise the name of the button that was pressed cuts it off.
    if (text) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
}
