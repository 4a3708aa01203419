import { useEffect, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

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
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!up) return null;
  // Phones leave out a view that has nothing but a place, unless it is told to stay.
  return <View collapsable={false} style={whole ? StyleSheet.absoluteFill : [styles.band, { top }]} />;
}

const styles = StyleSheet.create({ band: { position: 'absolute', left: 0, right: 0, height: 2 * FINGER } });
