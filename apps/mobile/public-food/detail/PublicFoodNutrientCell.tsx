/*
 * Shows figures side by side on one tinted band. FoodNutrients turns the totals of a food into
 * finished texts, NutrientCells lays out such pairs of label and value, and each cell draws one of
 * them. The cells know nothing of foods, so the band can carry other figures too.
 */
import type { PublicFoodItem } from '@velmora/client';
import { toTenth } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { figureFont, radius } from '../../shared/views/theme';
import { hasNutrition, publicFoodTotals } from '../publicFoodModel';

/** Energy and macros of the whole dish in one row. */
export function FoodNutrients({ food }: { food: PublicFoodItem }) {
  // Keeps missing figures apart from real zeros: without nutrition all four cells read "--".
  const unknown = !hasNutrition(food);
  const { calories, protein, carbs, fat } = publicFoodTotals(food);
  // The unit is added only to a known amount, so "--" stands without a "g".
  const grams = (amount: number) => (unknown ? '--' : `${toTenth(amount)}g`);
  return (
    <NutrientCells
      cells={[
        { label: '热量 kcal', value: unknown ? '--' : String(Math.round(calories)) },
        { label: '蛋白质', value: grams(protein) },
        { label: '碳水', value: grams(carbs) },
        { label: '脂肪', value: grams(fat) },
      ]}
    />
  );
}

/** The first of them leads. */
export function NutrientCells({ cells }: { cells: { label: string; value: string }[] }) {
  const palette = usePalette();
  // Labels serve as keys, so they must differ within one band.
  return (
    <View style={[styles.row, { backgroundColor: palette.soft }]}>
      {cells.map((cell, index) => (
        <PublicFoodNutrientCell key={cell.label} first={index === 0} {...cell} />
      ))}
    </View>
  );
}

interface NutrientCellProps {
  label: string;
  value: string;
  /**
   * The leading cell takes the brand colour and has no line on its left. The others do, so four
   * cells are parted by three lines.
   */
  first?: boolean;
}

function PublicFoodNutrientCell({ label, value, first }: NutrientCellProps) {
  const palette = usePalette();
  // Both texts are read out as one element, label before value, although the value is drawn on
  // top. A value of more than 6 characters starts at size 14: "123.4g" stays at 18, "1234.5g"
  // doesn't.
  return (
    <View
      accessible
      role="group"
      aria-label={`${label} ${value}`}
      style={[styles.cell, !first && [styles.ruled, { borderColor: palette.line }]]}
    >
      <Text
        tone={first ? 'brandText' : 'text'}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.72}
        style={[styles.value, value.length > 6 && styles.long]}
      >
        {value}
      </Text>
      <Text size="xs" tone="textSecondary">
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderRadius: radius.md, paddingVertical: 10 },
  cell: { flex: 1, alignItems: 'center', paddingHorizontal: 2 },
  ruled: { borderLeftWidth: StyleSheet.hairlineWidth },
  value: { fontFamily: figureFont.strong, fontSize: 18, lineHeight: 24 },
  // A browser doesn't shrink a text by itself.
  long: { fontSize: 14 },
});
