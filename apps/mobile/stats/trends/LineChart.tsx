import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Defs, Line, LinearGradient, Path, Stop } from 'react-native-svg';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { figureFont } from '../../shared/views/theme';
import { LOWEST, linePoints, MIDDLE, TOPMOST, type LineValue } from './linePoints';
import { Plot } from './Plot';

const HEIGHT = 132;

interface LineChartProps {
  /** One for each place along the line; a place without a value has no dot, and the line passes over it. */
  values: LineValue[];
  color: string;
  /** At the left of the highest and the lowest point. */
  formatValue: (value: number) => string;
  /** Below the line: at its left, middle and right. */
  axis: string[];
  /** What a screen reader says in place of the drawing. */
  label: string;
}

/** A line with dots over a wash of its own colour. Draws nothing sensible without any value. */
export function LineChart({ values, color, formatValue, axis, label }: LineChartProps) {
  const palette = usePalette();
  const wash = useId();
  const { points, highest, lowest } = linePoints(values);
  return (
    <View accessible role="img" aria-label={label}>
      <Plot height={HEIGHT} style={[styles.plot, { borderColor: palette.divider }]}>
        {(width) => {
          const places = points.map(({ x, y }) => ({ x: (x / 100) * width, y: (y / 100) * HEIGHT }));
          const line = places.map(({ x, y }, index) => `${index ? 'L' : 'M'}${x} ${y}`).join('');
          const [first, last] = [places[0], places.at(-1)];
          return (
            <>
              <Defs>
                <LinearGradient id={wash} x1="0" y1="0" x2="0" y2="1">
                  <Stop offset="0" stopColor={color} stopOpacity={0.2} />
                  <Stop offset="1" stopColor={color} stopOpacity={0} />
                </LinearGradient>
              </Defs>
              {[TOPMOST, MIDDLE, LOWEST].map((y) => (
                <Line key={y} x1="0" x2="100%" y1={`${y}%`} y2={`${y}%`} stroke={palette.divider} />
              ))}
              {first && last ? (
                <Path d={`${line}L${last.x} ${HEIGHT}L${first.x} ${HEIGHT}Z`} fill={`url(#${wash})`} />
              ) : null}
              <Path d={line || 'M0 0'} stroke={color} strokeWidth={2} strokeLinejoin="round" fill="none" />
              {places.slice(0, -1).map(({ x, y }) => (
                <Circle key={x} cx={x} cy={y} r={3} fill={color} />
              ))}
              {last ? (
                <Circle cx={last.x} cy={last.y} r={4.5} fill={color} stroke={palette.card} strokeWidth={2} />
              ) : null}
            </>
          );
        }}
      </Plot>
      <Text size="xs" tone="textSecondary" style={[styles.value, { top: besides(TOPMOST) }]}>
        {formatValue(highest)}
      </Text>
      <Text size="xs" tone="textSecondary" style={[styles.value, { top: besides(LOWEST) }]}>
        {formatValue(lowest)}
      </Text>
      <View style={styles.axis}>
        {axis.map((text, index) => (
          <Text key={index} size="xs" tone="textSecondary" style={styles.figure}>
            {text}
          </Text>
        ))}
      </View>
    </View>
  );
}

const VALUES_WIDTH = 39;

/** The text's middle lies level with the line. */
const besides = (percent: number) => (percent / 100) * HEIGHT - 8;

const styles = StyleSheet.create({
  plot: {
    marginLeft: VALUES_WIDTH,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  figure: { fontFamily: figureFont.regular },
  value: { position: 'absolute', left: 0, width: VALUES_WIDTH - 7, textAlign: 'right' },
  axis: {
    marginLeft: VALUES_WIDTH,
    marginTop: 6,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
});
