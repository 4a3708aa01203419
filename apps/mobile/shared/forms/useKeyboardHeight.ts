import { useEffect, useState } from 'react';
import { Keyboard, Platform, type KeyboardEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

// An iPhone tells before its keyboard moves, so that what makes room can move along.
const [SHOWN, HIDDEN] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const);

/** How much of the screen the keyboard covers, from its lower edge. Browsers make room by themselves. */
export function useKeyboardHeight() {
  const insets = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const move = (event: KeyboardEvent, next: number) => {
      Keyboard.scheduleLayoutAnimation(event);
      setHeight(next);
    };
    const subscriptions = [
      Keyboard.addListener(SHOWN, (event) => move(event, event.endCoordinates.height)),
      Keyboard.addListener(HIDDEN, (event) => move(event, 0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  // Android measures from the upper edge of the system's own bar.
  return height && Platform.OS === 'android' ? height + insets.bottom : height;
}
