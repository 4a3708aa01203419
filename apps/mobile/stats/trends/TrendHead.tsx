/*
 * Draws the card at the top of a trend: the day and title on the left, one large figure on the
 * right, and a row of small labelled figures below a divider. The kind picks the title, the colour
 * of the day and the size of the figure. Values and units are drawn as the trend hands them over.
 */
import { StyleSheet, View } from 'react-native';
import type { BodyKind } from '../../shared/body/bodyRecords';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { useTrendColors } from './trendColors';
import { trendTitles } from './trendTexts';

interface TrendHeadProps {
  kind: BodyKind;
  /**
   * Printed as it comes, without formatTrendDay.
   */
  day: string;
  value: string | number;
  /**
   * Left out when there is no value to measure, as WeightTrend does before the first weight.
   */
  unit?: string;
  /**
   * The label is also the React key, so no two tiles may share one. One or two tiles take half the
   * width each; from three on, each is as wide as its content.
   */
  tiles: { label: string; value: string | number; color?: string }[];
}

/** The figure that a trend is about, and below it the smaller ones. */
export function TrendHead({ kind, day, value, unit, tiles }: TrendHeadProps) {
  const { deep } = useTrendColors(kind);
  const { divider } = usePalette();
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <View style={styles.words}>
          <Text size="sm" style={{ color: deep }}>
            {day}
          </Text>
          <Text size="lg">{trendTitles[kind]}</Text>
        </View>
        <Figure size={60} value={value} unit={unit} style={kind === 'water' ? styles.small : styles.figure} />
      </View>
      <View style={[styles.tiles, { borderColor: divider }]}>
        {tiles.map((tile) => (
          <View key={tile.label} style={[styles.tile, tiles.length < 3 && styles.half]}>
            <Text size="sm" tone="textSecondary">
              {tile.label}
            </Text>
            <Figure size={18} value={tile.value} style={tile.color ? { color: tile.color } : null} />
          </View>
        ))}
      </View>
    </Card>
  );
}

/**
 * Water's figure is set smaller, 34 instead of 44, but the line height of 48 is the same, so both
 * heads are equally tall.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: spacing.xl, paddingTop: spacing.lg },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingBottom: spacing.md },
  words: { flex: 1, gap: 2 },
  figure: { fontSize: 44, lineHeight: 48 },
  small: { fontSize: 34, lineHeight: 48 },
  tiles: {
    borderTopWidth: 0.5,
    paddingVertical: 10,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
  tile: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  half: { width: '50%' },
});
