import { useRef } from 'react';
import { Animated, Easing, Platform, type GestureResponderEvent } from 'react-native';

/** In milliseconds: a throw goes on for so long at its last speed; whoever holds still for longer throws nothing. */
const THROWN = 120;
const STILL = 60;

interface Drag {
  x: number;
  y: number;
  mark: number;
  /** Points in a millisecond, to the right. */
  speed: number;
  lastX: number;
  lastTime: number;
  moved?: boolean;
}

/** Slides the strip back under the needle. */
export const settle = (slide: Animated.Value) =>
  Animated.timing(slide, {
    toValue: 0,
    duration: 220,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: Platform.OS !== 'web',
  }).start();

/**
 * A strip of marks that a finger pulls under a needle. `moveTo` chooses a mark and tells which one it
 * came to, as there is a first and a last one.
 */
export function useRulerDrag(
  slide: Animated.Value,
  gap: number,
  mark: number,
  moveTo: (mark: number) => number,
) {
  const drag = useRef<Drag>(undefined);
  /** How far the strip lies from its mark while it is held. */
  const held = useRef<number>(undefined);

  const release = ({ nativeEvent: { timestamp } }: GestureResponderEvent) => {
    const { speed = 0, lastTime = 0 } = drag.current ?? {};
    const thrown = timestamp - lastTime > STILL ? 0 : Math.round((speed * THROWN) / gap);
    held.current = undefined;
    if (!thrown || moveTo(mark - thrown) === mark) settle(slide);
  };
  const handlers = {
    onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
      const { pageX: x, pageY: y, timestamp } = nativeEvent;
      drag.current = { x, y, mark, speed: 0, lastX: x, lastTime: timestamp };
      // It may become a tap.
      return false;
    },
    /** A finger that moves up or down scrolls the page. */
    onMoveShouldSetResponderCapture({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      const { x, y } = drag.current ?? { x: pageX, y: pageY };
      return Math.abs(pageX - x) > 5 && Math.abs(pageX - x) > Math.abs(pageY - y);
    },
    onResponderGrant() {
      drag.current!.moved = true;
    },
    onResponderMove({ nativeEvent: { pageX, timestamp } }: GestureResponderEvent) {
      const now = drag.current;
      if (!now) return;
      const passed = timestamp - now.lastTime;
      if (passed > 0) now.speed = (pageX - now.lastX) / passed;
      now.lastX = pageX;
      now.lastTime = timestamp;
      const distance = pageX - now.x;
      const wanted = now.mark - Math.round(distance / gap);
      held.current = distance + (wanted - now.mark) * gap;
      if (moveTo(wanted) === mark) slide.setValue(held.current);
    },
    onResponderRelease: release,
    onResponderTerminate: release,
    onResponderTerminationRequest: () => false,
  };
  /** A browser ends a drag with a click. */
  const wasDragged = () => drag.current?.moved === true;
  return { held, handlers, wasDragged };
}
