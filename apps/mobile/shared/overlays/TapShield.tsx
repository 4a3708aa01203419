import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, type GestureResponderEvent } from 'react-native';

const DOUBLE_TAP_MS = 300;
/** The second half of a double tap lands no further away. */
const FINGER = 48;

let lastTouch = 0;

/** For the view that holds everything: it sees each touch first, and leaves it to whom it is meant for. */
export function followTouch({ nativeEvent }: GestureResponderEvent) {
  lastTouch = nativeEvent.pageY;
  return false;
}

interface TapShieldProps {
  /** Covers all that its parent shows, for one that doesn't begin at the top of the window. */
  whole?: boolean;
}

/**
 * Lies over what has just appeared, across where the finger was: the second half of a double tap must
 * not press what is now under it. The rest of the page takes taps at once.
 */
export function TapShield({ whole }: TapShieldProps) {
  const [up, setUp] = useState(true);
  const [top] = useState(lastTouch - FINGER);
  const [aside] = useState(() => new Animated.Value(0));
  const since = useRef(0);

  useLayoutEffect(() => {
    since.current = performance.now();
    const timer = setTimeout(() => setUp(false), DOUBLE_TAP_MS);
    if (!inBrowser) Animated.timing(aside, leaving).start();
    return () => clearTimeout(timer);
  }, [aside]);

  if (!up) return null;
  return (
    <Animated.View
      // Phones leave out a view that has nothing but a place, unless it is told to stay.
      collapsable={false}
      onTouchStart={({ timeStamp }) => {
        if (inBrowser && timeStamp - since.current > DOUBLE_TAP_MS) setUp(false);
      }}
      style={[
        whole ? StyleSheet.absoluteFill : [styles.band, { top }],
        { transform: [{ translateX: aside }] },
      ]}
    />
  );
}

const inBrowser = Platform.OS === 'web';

/**
 * What has appeared may keep the code busy for longer, and a tap must not wait for the timer. On phones the system
 * moves the shield away by itself; in browsers it goes as the finger comes down, before that becomes a tap.
 */
const leaving = { toValue: 9999, duration: DOUBLE_TAP_MS, easing: Easing.step1, useNativeDriver: true };

const styles = StyleSheet.create({ band: { position: 'absolute', left: 0, right: 0, height: 2 * FINGER } });
