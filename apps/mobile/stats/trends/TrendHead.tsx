import { StyleSheet, View } from 'react-native';
import type { BodyKind } from '../../shared/body/bodyRecords';
import { Card } from '../../shared/views/Card';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { useTrendColors } from './trendColors';
import { trendTitles } from './trendTexts';

interface TrendHeadProps {
  kind: BodyKind;
  day: string;
  value: string | number;
  unit?: string;
  tiles: { label: string; value: string | number; color?: string }[];
}

/** The figure that a trend is about, over the smaller ones. */
export function TrendHead({ kind, day, value, unit, tiles }: TrendHeadProps) {
  const { deep } = useTrendColors(kind);
  return (
    <>
      <Card style={styles.head}>
        <View style={styles.words}>
          <Text size="sm" style={{ color: deep }}>
            {day}
          </Text>
          <Text size="lg">{trendTitles[kind]}</Text>
        </View>
        <Figure size={60} value={value} unit={unit} style={kind === 'water' ? styles.small : styles.figure} />
      </Card>
      <View style={styles.tiles}>
        {tiles.map((tile) => (
          <Card key={tile.label} style={styles.tile}>
            <Text size="sm" tone="textSecondary" numberOfLines={1}>
              {tile.label}
            </Text>
            <Figure value={tile.value} style={tile.color ? { color: tile.color } : null} />
          </Card>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  head: { padding: spacing.xl, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1, gap: 2 },
  figure: { fontSize: 44, lineHeight: 48 },
  small: { fontSize: 34, lineHeight: 48 },
  tiles: { flexDirection: 'row', gap: spacing.md },
  tile: { flex: 1, paddingHorizontal: spacing.lg, paddingVertical: spacing.md },
});
