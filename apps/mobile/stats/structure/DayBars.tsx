/*
 * Draws one column for each day: a bar in a track of fixed height, with the date below. Bars
 * arrive already scaled to percentages and coloured, and the same percentage sets the value at the
 * bar's top. Beyond seven bars they get narrower and the texts are turned.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../shared/views/Text';
import { figureFont } from '../../shared/views/theme';
import type { DayBar } from './structureModel';

interface DayBarsProps {
  /**
   * Dates serve as keys, so they must differ. Their first five characters are cut off for display:
   * 2026-03-01 reads 03-01.
   */
  bars: (DayBar & { color: string })[];
  height: number;
  /** Above each bar; room is kept for them unless it is left out. */
  showValues?: boolean;
  /** What a screen reader says behind the value of a day. */
  unit: string;
  /**
   * Names the chart as a group; without it the container has no role.
   */
  label?: string;
}

/**
 * A bar's own height is renamed to share, because it is a percentage of the track: 50 in a track
 * of 84 is 42 points.
 */
export function DayBars({ bars, height, showValues, unit, label }: DayBarsProps) {
  // Two weeks leave no room for words side by side.
  const many = bars.length > 7;
  // False still keeps the room, so switching the values on or off does not move the chart. Upright
  // values need 30 instead of 18.
  const room = showValues === undefined ? 0 : many ? 30 : 18;
  return (
    <View aria-label={label} role={label ? 'group' : undefined} style={[styles.days, { paddingTop: room }]}>
      {bars.map(({ date, value, height: share, color }) => (
        <View
          key={date}
          accessible
          role="img"
          aria-label={`${date}，${Math.round(value)}${unit}`}
          style={styles.day}
        >
          <View style={[styles.track, { height }]}>
            <View
              style={[styles.bar, many && styles.narrow, { height: `${share}%`, backgroundColor: color }]}
            />
            {showValues ? (
              <View style={[styles.value, { bottom: `${share}%` }]}>
                <Text size="xs" numberOfLines={1} style={[styles.amount, many && styles.upright]}>
                  {Math.round(value)}
                </Text>
              </View>
            ) : null}
          </View>
          <View style={[styles.date, many && styles.deep]}>
            <Text
              size="xs"
              tone="textSecondary"
              numberOfLines={1}
              style={[styles.monthDay, many && styles.slanted]}
            >
              {date.slice(5)}
            </Text>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  days: { flexDirection: 'row' },
  day: { flex: 1, alignItems: 'center' },
  track: { alignSelf: 'stretch', justifyContent: 'flex-end', alignItems: 'center' },
  bar: { width: 24, borderRadius: 8 },
  narrow: { width: 13, borderRadius: 5 },
  // Wider than their column, which would cut them off.
  value: { position: 'absolute', left: -10, right: -10, alignItems: 'center' },
  amount: { fontFamily: figureFont.strong, paddingBottom: 1 },
  upright: { fontSize: 10, width: 28, marginBottom: 7, transform: [{ rotate: '-90deg' }] },
  date: { width: 40, alignItems: 'center', paddingTop: 6 },
  deep: { height: 34 },
  monthDay: { fontFamily: figureFont.regular },
  slanted: { fontSize: 10, marginTop: 4, marginLeft: -10, transform: [{ rotate: '-50deg' }] },
});
