import { useRef, useState } from 'react';
import { Animated, Platform, type GestureResponderEvent, type GestureResponderHandlers } from 'react-native';

/** Below it a finger may still mean a tap. */
const BEGINS = 6;
const FAR_ENOUGH = 72;

/** The upper end of a sheet follows the finger that pulls it down, and goes back if it wasn't meant. */
export function usePullDown(onPulled: () => void) {
  const [offset] = useState(() => new Animated.Value(0));
  const from = useRef(0);
  const pulled = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.pageY - from.current;
  const end = (event: GestureResponderEvent) => {
    // A sheet that closes goes down faster than this brings it up.
    Animated.timing(offset, { toValue: 0, duration: 200, useNativeDriver: Platform.OS !== 'web' }).start();
    if (pulled(event) > FAR_ENOUGH) onPulled();
  };
  const handlers: GestureResponderHandlers = {
    onStartShouldSetResponderCapture: ({ nativeEvent }) => {
      from.current = nativeEvent.pageY;
      return false;
    },
    onStartShouldSetResponder: () => true,
    onMoveShouldSetResponderCapture: (event) => pulled(event) > BEGINS,
    onResponderMove: (event) => offset.setValue(Math.max(0, pulled(event) - BEGINS)),
    onResponderRelease: end,
    onResponderTerminate: end,
    onResponderTerminationRequest: () => false,
  };
  return { offset, handlers };
}
