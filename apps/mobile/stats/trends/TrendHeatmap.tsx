/*
 * Draws one square per day, seven to a row, and shades each by how its value compares with
 * maxValue. heatLevel turns the value into a level, and the level picks the background and the
 * style of the number. With onSelect the squares are buttons that report their date; without it
 * they are images with the same spoken label.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { figureFont } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { useTrendColors } from './trendColors';
import { heatLevel, type TrendPoint } from './trendDays';
import { formatTrendDay } from './trendTexts';

const names = {
  water: { name: '喝水', unit: '毫升' },
  exercise: { name: '运动消耗', unit: '千卡' },
};

interface TrendHeatmapProps {
  variant: keyof typeof names;
  /**
   * Drawn in the order given, from the top left. No square is skipped to match weekdays, so thirty
   * days make four full rows and one of two.
   */
  points: TrendPoint[];
  /** So much is as dark as it gets. */
  maxValue: number;
  selectedDate?: string;
  onSelect?: (date: string) => void;
}

export function TrendHeatmap({ variant, points, maxValue, selectedDate, onSelect }: TrendHeatmapProps) {
  const { text } = usePalette();
  const { heat } = useTrendColors(variant);
  const { name, unit } = names[variant];
  return (
    <View role="summary" aria-label={`近30天${name}热力图`} style={styles.map}>
      {points.map(({ date, value }) => {
        // The level is an index into heat, where 0 is the empty day. For example 900 of 2000 is
        // level 3, which also turns the number white, as do levels above 2.
        const level = heatLevel(value, maxValue);
        // A day without a value is read out as 0.
        const label = `${formatTrendDay(date)}，${name}${Math.round(value ?? 0)}${unit}`;
        const selected = date === selectedDate;
        // The number is the day of the month, cut from the ISO date: '2026-03-02' gives '02' and
        // then 2.
        const day = (
          <View
            style={[
              styles.cell,
              { backgroundColor: heat[level] },
              selected && { borderWidth: 2, borderColor: text },
            ]}
          >
            <Text size="sm" tone="textSecondary" style={[styles.number, level > 2 && styles.onDark]}>
              {Number(date.slice(8))}
            </Text>
          </View>
        );
        return onSelect ? (
          <Touchable
            key={date}
            label={label}
            aria-selected={selected}
            onPress={() => onSelect(date)}
            style={styles.place}
          >
            {day}
          </Touchable>
        ) : (
          <View key={date} accessible role="img" aria-label={label} style={styles.place}>
            {day}
          </View>
        );
      })}
    </View>
  );
}

/**
 * Each place pads its square by 3, so two neighbours lie 6 apart. The map's margin of -3 takes the
 * padding back at the outer edge.
 */
const GAP = 6;

const styles = StyleSheet.create({
  map: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  // The gaps belong to the days, so that a finger finds each.
  place: { width: `${100 / 7}%`, aspectRatio: 1, padding: GAP / 2 },
  cell: { flex: 1, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
  number: { fontFamily: figureFont.regular },
  // Bright blue and orange are too light for white alone.
  onDark: {
    color: '#ffffff',
    fontFamily: figureFont.strong,
    textShadowColor: 'rgba(9, 22, 33, 0.85)',
    textShadowRadius: 3,
    textShadowOffset: { width: 0, height: 0 },
  },
});
