/*
 * Draws a band of marks under a needle and turns drags and taps on it into a new value. Inside,
 * places are counted in whole marks: value and limits are divided by step on the way in and
 * multiplied on the way out. The owner holds the value, so a tap only calls onChange; the new
 * value comes back as a prop, and the layout effect then slides the strip from the old mark to the
 * new one. The slide offset is shared with useRulerDrag, and an offset held there wins over the
 * animation.
 */
import { clamp, toTenth } from '@velmora/domain';
import { LinearGradient } from 'expo-linear-gradient';
import { useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  Platform,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type ViewStyle,
} from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { figureFont, radius } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { useReducedMotion } from '../shared/views/useReducedMotion';
import { settle, useRulerDrag } from './useRulerDrag';

const GAP = 8;
/** To each side; what lies farther out is hidden by the band. */
const DRAWN = 60;
/**
 * In marks. A longer jump starts this close to its goal, so 60 - 30 = 30 drawn marks, 240 wide,
 * remain on the shorter side of the needle.
 */
const FARTHEST_SLIDE = 30;
const WIDTH = DRAWN * 2 * GAP;
/**
 * Width of the zone at either end where a tap counts as a single mark.
 */
const ARROW = 44;

interface RulerProps {
  value: number;
  least: number;
  most: number;
  /** Between two marks: 1 or 0.1. Every tenth mark has its number. */
  step?: number;
  /** Where it rests isn't what was chosen. */
  resting?: boolean;
  /**
   * Gets a value on a mark within the limits, which may be the one already set.
   */
  onChange: (value: number) => void;
}

/** A body's figure as something to drag or tap. It slides to what is typed; readers use the field above. */
export function Ruler({ value, least, most, step = 1, resting, onChange }: RulerProps) {
  const palette = usePalette();
  const still = useReducedMotion();
  // Rounding matters with a step of 0.1, where the division may not come out whole: 69.9 is mark
  // 699.
  const mark = Math.round(value / step);
  const last = useRef(mark);
  const width = useRef(0);
  // Made once by the initializer; a new value on each render would lose a running slide.
  const [slide] = useState(() => new Animated.Value(0));

  // Rounds the limits inwards to whole marks, keeps the wanted mark between them and reports it as
  // a value. toTenth takes off what floating point leaves behind when, say, 699 is multiplied by
  // 0.1. The mark is returned too, for the drag hook that is given this function.
  function moveTo(wanted: number) {
    const chosen = clamp(wanted, Math.ceil(least / step), Math.floor(most / step));
    onChange(toTenth(chosen * step));
    return chosen;
  }
  const { held, handlers, wasDragged } = useRulerDrag(slide, GAP, mark, moveTo);

  // Before it is painted, or the new marks would flash at their place.
  useLayoutEffect(() => {
    const distance = mark - last.current;
    // Stored before the early returns, or the next change would count marks that were already
    // passed.
    last.current = mark;
    if (held.current !== undefined) return slide.setValue(held.current);
    // With reduced motion, or when the mark is the same as before, the strip goes straight to its
    // place.
    if (still || !distance) return slide.setValue(0);
    // From 699 to 702 the distance is 3, so the strip starts 24 to the right, with the old mark
    // still under the needle, and settles from there.
    slide.setValue(clamp(distance, -FARTHEST_SLIDE, FARTHEST_SLIDE) * GAP);
    settle(slide);
  }, [mark, still, slide, held]);

  // Works from the position inside the band. The drawing takes no pointer events, so the position
  // is measured from the Touchable and not from a number or an arrow in it.
  function tap({ nativeEvent }: GestureResponderEvent) {
    // The end of a drag can arrive as a press as well, which would move the ruler a second time.
    if (wasDragged()) return;
    // Browsers have another name for it.
    const { locationX, offsetX = locationX } = nativeEvent as { locationX: number; offsetX?: number };
    // The needle is at half the width: in a band 320 wide a tap at 200 is (200 - 160) / 8 = 5
    // marks up.
    const marksAway = Math.round((offsetX - width.current / 2) / GAP);
    const isAtArrow = offsetX < ARROW || offsetX > width.current - ARROW;
    // At an arrow only the direction counts, so the same tap far from the needle moves by one
    // mark.
    moveTo(mark + (isAtArrow ? Math.sign(marksAway) : marksAway));
  }

  // Up to 121 marks with the chosen one in the middle. Near a limit there are fewer, and the strip
  // stays blank on that side.
  const marks = Array.from({ length: DRAWN * 2 + 1 }, (_, index) => mark - DRAWN + index).filter(
    (number) => number * step >= least && number * step <= most,
  );
  // Places the chosen mark at 60 * 8 = 480, the middle of the strip that is 960 wide.
  const x = (number: number) => (number - mark + DRAWN) * GAP;
  // Joins all marks of one length into a single path instead of an element for each. With no
  // marks, 'M0 0' is a valid path that draws nothing.
  const lines = (some: number[], length: number) =>
    some.map((number) => `M${x(number)} 10v${length}`).join('') || 'M0 0';
  const numbered = marks.filter((number) => number % 10 === 0);
  return (
    <View
      aria-hidden
      {...handlers}
      testID="ruler"
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      style={[styles.band, { backgroundColor: palette.soft }]}
    >
      <Touchable
        accessible={false}
        role="none"
        tabIndex={-1}
        onPress={tap}
        style={[StyleSheet.absoluteFill, styles.middle]}
      >
        <View style={[StyleSheet.absoluteFill, styles.middle, styles.untouchable]}>
          <Animated.View style={[styles.strip, { transform: [{ translateX: slide }] }]}>
            <Svg width={WIDTH} height={32}>
              <Path
                d={lines(
                  marks.filter((number) => number % 5),
                  9,
                )}
                stroke={palette.hint}
                strokeWidth={1}
              />
              <Path
                d={lines(
                  marks.filter((number) => Math.abs(number % 10) === 5),
                  14,
                )}
                stroke={palette.hint}
                strokeWidth={1}
              />
              <Path d={lines(numbered, 20)} stroke={palette.hint} strokeWidth={1.5} />
            </Svg>
            {numbered.map((number) => (
              <Text
                key={number}
                size="sm"
                tone="textSecondary"
                style={[styles.number, { left: x(number) - 20 }]}
              >
                {Math.round(number * step)}
              </Text>
            ))}
          </Animated.View>
          <LinearGradient
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            colors={[
              palette.soft,
              palette.soft,
              `${palette.soft}00`,
              `${palette.soft}00`,
              palette.soft,
              palette.soft,
            ]}
            locations={[0, 0.08, 0.4, 0.6, 0.92, 1]}
            style={StyleSheet.absoluteFill}
          />
          <View style={[styles.needle, { backgroundColor: resting ? palette.hint : palette.brand }]} />
          <View style={[styles.arrow, { left: 8 }]}>
            <Icon name="caret-left" size={14} color={palette.hint} />
          </View>
          <View style={[styles.arrow, { right: 8 }]}>
            <Icon name="caret-right" size={14} color={palette.hint} />
          </View>
        </View>
      </Touchable>
    </View>
  );
}

/** Only then a browser leaves sideways movements to the ruler, and the others to the page. */
const sideways = Platform.OS === 'web' ? ({ touchAction: 'pan-y' } as ViewStyle) : undefined;

const styles = StyleSheet.create({
  band: {
    ...sideways,
    alignSelf: 'stretch',
    height: 72,
    borderRadius: radius.md,
    overflow: 'hidden',
  },
  arrow: { position: 'absolute', top: 29 },
  middle: { alignItems: 'center' },
  untouchable: { pointerEvents: 'none' },
  strip: { width: WIDTH, height: 72 },
  number: { position: 'absolute', top: 42, width: 40, textAlign: 'center', fontFamily: figureFont.regular },
  needle: { position: 'absolute', top: 0, width: 4, height: 38, borderRadius: 2 },
});
