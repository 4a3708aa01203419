/*
 * Shows the facts of one food in two parts: a row of tiles with its calories and macros, and a
 * card with its portion, source and reason. Both only read the food they are given and keep no
 * state. Optional texts are left out when missing, so no empty row or box is drawn.
 */
import type { ManualFoodItem } from '@velmora/client';
import { toTenth } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { manualFoodLibrarySourceLabel } from '../shared/food/foodSources';
import { Card } from '../shared/views/Card';
import { CardTitle } from '../shared/views/CardTitle';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { baseWeight } from './foodDetail';
import { caloriesOf, carbsOf, fatOf, proteinOf } from './manualFood';

/** What the usual portion holds. */
export const FoodNutrients = ({ food }: { food: ManualFoodItem }) => (
  <View style={styles.tiles}>
    <ManualFoodNutrientTile featured label="热量" value={Math.round(caloriesOf(food))} unit="kcal" />
    <ManualFoodNutrientTile label="蛋白质" value={toTenth(proteinOf(food))} unit="g" />
    <ManualFoodNutrientTile label="碳水" value={toTenth(carbsOf(food))} unit="g" />
    <ManualFoodNutrientTile label="脂肪" value={toTenth(fatOf(food))} unit="g" />
  </View>
);

interface TileProps {
  label: string;
  /**
   * Rounded by the caller; the tile prints it as it comes, in the figure and in the spoken label.
   */
  value: number;
  unit: string;
  /**
   * Swaps in the brand colours and takes the shadow away; only the calories tile sets it.
   */
  featured?: boolean;
}

/**
 * Being accessible with a label of its own, the tile is read out as one item, such as "热量 250
 * kcal", instead of figure, unit and name apart.
 */
function ManualFoodNutrientTile({ label, value, unit, featured }: TileProps) {
  const palette = usePalette();
  return (
    <Card
      accessible
      role="group"
      aria-label={`${label} ${value} ${unit}`}
      style={[
        styles.tile,
        featured && { backgroundColor: palette.selected, borderColor: palette.selected, shadowOpacity: 0 },
      ]}
    >
      <Figure value={value} unit={unit} size={18} tone={featured ? 'brandText' : 'text'} />
      <Text size="xs" tone={featured ? 'brandText' : 'textSecondary'}>
        {label}
      </Text>
    </Card>
  );
}

export function FoodInfoCard({ food }: { food: ManualFoodItem }) {
  const palette = usePalette();
  // Pairs of label and value. The label is also the React key, so labels must differ. The portion
  // row is spread in only when the food has a portion label: three rows with it, two without.
  const rows = [
    ['默认份量', `${baseWeight(food)} g`],
    ['来源', manualFoodLibrarySourceLabel(food)],
    ...(food.portion_label ? [['份量说明', food.portion_label]] : []),
  ];
  // Each row but the first draws its own top line, so the card needs no divider after the last
  // row, however many there are.
  return (
    <Card style={styles.info}>
      <CardTitle title="营养信息">
        <Text size="sm" tone="textSecondary">
          按默认份量估算
        </Text>
      </CardTitle>
      {rows.map(([label, value], index) => (
        <View key={label} style={[styles.row, index > 0 && styles.divided, { borderColor: palette.divider }]}>
          <Text tone="textSecondary">{label}</Text>
          <Text numberOfLines={2} style={styles.value}>
            {value}
          </Text>
        </View>
      ))}
      {food.recommend_reason ? (
        <View style={[styles.reason, { backgroundColor: palette.soft }]}>
          <Icon name="info" size={16} color={palette.textSecondary} />
          <Text size="sm" style={styles.grow}>
            {food.recommend_reason}
          </Text>
        </View>
      ) : null}
    </Card>
  );
}

/**
 * The value may shrink and is set to the right, so a long text wraps to its two lines instead of
 * pushing the label out.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: spacing.sm },
  tile: { flex: 1, alignItems: 'center', paddingVertical: spacing.md },
  info: { padding: spacing.xl },
  row: {
    minHeight: 44,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.lg,
  },
  divided: { borderTopWidth: StyleSheet.hairlineWidth },
  value: { flexShrink: 1, textAlign: 'right' },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    marginTop: spacing.sm,
    paddingHorizontal: 14,
    paddingVertical: spacing.md,
    borderRadius: radius.md,
  },
  grow: { flex: 1 },
});
