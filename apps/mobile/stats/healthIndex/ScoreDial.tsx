/*
 * Draws a score from 0 to 100 as a half circle of ticks in SVG, with a second, paler stretch up to
 * the projected score. Whatever is passed as children is laid over the middle.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { usePalette } from '../../shared/views/ColorScheme';

const RADIUS = 137;
/**
 * Room around the arc, so that the round ends of the ticks, up to 1.5 units beyond the line,
 * aren't cut off.
 */
const EDGE = 2;
const WIDTH = 2 * (RADIUS + EDGE);
const HEIGHT = RADIUS + 2 * EDGE;
/**
 * Gives 51 ticks, from 0 to 100 inclusive.
 */
const POINTS_A_TICK = 2;

/** Half a circle of ticks: full up to the score, pale up to what it could become. */
export function ScoreDial({
  score,
  projected,
  children,
}: {
  score: number;
  projected: number;
  children: ReactNode;
}) {
  const palette = usePalette();
  return (
    <View style={styles.dial}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${WIDTH} ${HEIGHT}`} aria-hidden>
        {Array.from({ length: 100 / POINTS_A_TICK + 1 }, (_, tick) => {
          const points = tick * POINTS_A_TICK;
          // Runs from pi on the left to 0 on the right: 50 points give pi / 2, the top. SVG's y
          // grows downwards, so place subtracts the sine.
          const angle = Math.PI * (1 - points / 100);
          // With a score of 72 and a projection of 80, ticks up to 72 are full, 74 to 80 are pale,
          // and the rest have the track colour.
          const reached = points <= score;
          const inner = RADIUS - (points % 10 === 0 ? 20 : 16);
          const place = (distance: number) => ({
            x: RADIUS + EDGE + distance * Math.cos(angle),
            y: RADIUS + EDGE - distance * Math.sin(angle),
          });
          const [from, to] = [place(inner), place(RADIUS)];
          return (
            <Line
              key={tick}
              x1={from.x}
              y1={from.y}
              x2={to.x}
              y2={to.y}
              stroke={points <= Math.max(score, projected) ? palette.brand : palette.track}
              strokeOpacity={reached || points > projected ? 1 : 0.4}
              strokeWidth={points <= Math.max(score, projected) ? 3 : 2}
              strokeLinecap="round"
            />
          );
        })}
      </Svg>
      <View style={styles.middle}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  dial: { width: '100%', maxWidth: WIDTH, aspectRatio: WIDTH / HEIGHT, alignSelf: 'center' },
  middle: { position: 'absolute', left: 0, right: 0, bottom: 14, alignItems: 'center' },
});
