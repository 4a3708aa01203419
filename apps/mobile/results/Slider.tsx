/*
 * Draws a percentage as a rail with a knob and reports a new value in steps of five from 0 to 100.
 * Two nested views share the touches: the inner one answers a touch first and sets the value on
 * release if the finger hardly moved, while the outer one takes over a sideways drag and sets it
 * as the finger moves. Both work from the width and the starting point kept in refs. Keys and
 * screen reader actions step from the current value instead. The value belongs to the parent, so
 * the knob moves when a new one is passed in.
 */
import { clamp } from '@velmora/domain';
import { useRef } from 'react';
import { Platform, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';

/** The touch area runs so far past both ends of the rail. */
const BEYOND = 10;
/** Percent by which it moves. */
const STEP = 5;
/** A finger that has moved less is still tapping. */
const TAP = 8;

interface SliderProps {
  label: string;
  /** Percent. */
  value: number;
  onChange: (value: number) => void;
}

/** Set by a tap, by dragging, by the arrow keys or by a screen reader's own gesture. */
export function Slider({ label, value, onChange }: SliderProps) {
  const palette = usePalette();
  // Refs, because nothing drawn depends on the width or the starting point and a change needs no
  // render.
  const width = useRef(0);
  const start = useRef({ pageX: 0, pageY: 0, x: 0 });

  const set = (wanted: number) => {
    // Rounds to a step before it clamps: 53 becomes 55, and 104 becomes 105 and then 100. From a
    // value of 47, one step up asks for 52 and lands on 50.
    const next = clamp(Math.round(wanted / STEP) * STEP, 0, 100);
    // A drag calls this on every move, so the parent hears nothing until the next step is reached.
    if (next !== value) onChange(next);
  };
  const setTo = ({ nativeEvent }: GestureResponderEvent) => {
    // With a width of 320 the rail is 300 long, and a touch at 100 gives (100 - 10) / 300, or 30%.
    // Before the first layout the width is 0 and the touch is ignored, which also avoids a
    // division by zero.
    const rail = width.current - 2 * BEYOND;
    if (rail <= 0) return;
    const x = start.current.x + nativeEvent.pageX - start.current.pageX;
    set(((x - BEYOND) / rail) * 100);
  };
  const moved = ({ nativeEvent }: GestureResponderEvent) => ({
    x: Math.abs(nativeEvent.pageX - start.current.pageX),
    y: Math.abs(nativeEvent.pageY - start.current.pageY),
  });

  return (
    <View
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY, locationX } }) => {
        // The rail and knob take no pointer events, so locationX is measured from the touch area
        // itself. Returning false lets the inner view have the touch, so a tap can still end
        // there.
        start.current = { pageX, pageY, x: locationX };
        return false;
      }}
      // Takes over from the tap once the finger goes sideways; up and down it scrolls the page.
      onMoveShouldSetResponderCapture={(event) => {
        const { x, y } = moved(event);
        return x > TAP && x > y;
      }}
      // Holds the page still meanwhile.
      onResponderGrant={() => true}
      onResponderTerminationRequest={() => false}
      onResponderMove={setTo}
      style={styles.place}
    >
      <View
        role="slider"
        aria-label={label}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={value}
        aria-valuetext={`${value}%`}
        accessible
        tabIndex={0}
        accessibilityActions={[
          { name: 'increment', label: `增加${STEP}%` },
          { name: 'decrement', label: `减少${STEP}%` },
        ]}
        onAccessibilityAction={({ nativeEvent }) =>
          set(nativeEvent.actionName === 'increment' ? value + STEP : value - STEP)
        }
        {...arrowKeys((direction) => set(value + direction * STEP))}
        onStartShouldSetResponder={() => true}
        onResponderRelease={(event) => {
          // Ends a tap. After a drag the outer view is the responder, so this isn't reached.
          const { x, y } = moved(event);
          if (x <= TAP && y <= TAP) setTo(event);
        }}
        style={styles.touch}
      >
        <View pointerEvents="none" style={[styles.rail, { backgroundColor: palette.track }]}>
          <View style={[styles.filled, { width: `${value}%`, backgroundColor: palette.brand }]} />
          <View style={[styles.knob, { left: `${value}%`, borderColor: palette.brand }]} />
        </View>
      </View>
    </View>
  );
}

const KEYS: Record<string, number> = { ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 };

function arrowKeys(move: (direction: number) => void) {
  // Spreading undefined adds no props, so other platforms get no key handler.
  if (Platform.OS !== 'web') return undefined;
  return {
    onKeyDown(event: KeyboardEvent) {
      const direction = KEYS[event.key];
      if (!direction) return;
      // Otherwise the page scrolls too.
      event.preventDefault();
      move(direction);
    },
  };
}

const styles = StyleSheet.create({
  place: { marginHorizontal: -BEYOND },
  touch: { height: 48, justifyContent: 'center', paddingHorizontal: BEYOND, userSelect: 'none' },
  rail: { height: 4, borderRadius: 2 },
  filled: { height: 4, borderRadius: 2 },
  knob: {
    position: 'absolute',
    top: -8,
    marginLeft: -10,
    width: 20,
    height: 20,
    borderWidth: 2,
    borderRadius: 10,
    backgroundColor: '#ffffff',
  },
});
