/*
 * Turns a recipe's totals into four labelled figures with a split of the energy below them, and
 * into one spoken sentence. Both forms are built from macrosOf, so what is seen and what is heard
 * can't drift apart. The recipe card also uses the spoken form alone, for its own touchable.
 */
import type { Recipe } from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { amountText } from '../shared/amountTexts';
import { EnergySplit } from '../shared/food/EnergySplit';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';

interface MacroSummaryProps {
  recipe: Recipe;
  /** Two by two, where four in a row are too tight. */
  compact: boolean;
  /** On a field of its own inside a card. */
  soft?: boolean;
}

/**
 * The energy has no color on purpose: further down, a missing color is what marks its cell, which
 * then gets the brand tone, a wider column and no dot.
 */
const macrosOf = ({ total_calories, total_protein, total_carbs, total_fat }: Recipe) =>
  [
    { label: '热量', unit: 'kcal', total: total_calories },
    { label: '蛋白质', unit: 'g', total: total_protein, color: 'protein' as const },
    { label: '碳水', unit: 'g', total: total_carbs, color: 'carbs' as const },
    { label: '脂肪', unit: 'g', total: total_fat, color: 'fat' as const },
  ].map((cell) => ({ ...cell, value: amountText(cell.total) }));

/**
 * Runs label, value and unit together, so a protein value of "30" becomes "蛋白质30g"; a Chinese
 * comma parts the four.
 */
export const spokenMacros = (recipe: Recipe) =>
  macrosOf(recipe)
    .map(({ label, value, unit }) => label + value + unit)
    .join('，');

export function MacroSummary({ recipe, compact, soft }: MacroSummaryProps) {
  const palette = usePalette();
  const { total_protein, total_carbs, total_fat } = recipe;
  // The longest text decides the size for all four, counted in characters with any point: "1234.5"
  // has six and shrinks the row to 15, "123.4" has five and stays at 18. Compact cells have half a
  // row each and keep 18.
  const cells = macrosOf(recipe);
  // Figures with many digits have to fit into one row.
  const size = !compact && cells.some(({ value }) => value.length > 5) ? 15 : 18;
  // One accessible group, so a screen reader reads the whole label at once instead of stopping at
  // each figure.
  return (
    <View
      accessible
      role="group"
      aria-label={spokenMacros(recipe)}
      style={[styles.summary, soft && [styles.soft, { backgroundColor: palette.soft }]]}
    >
      <View style={styles.cells}>
        {cells.map(({ label, value, unit, color }) => (
          <View key={label} style={compact ? styles.half : color ? styles.macro : styles.energy}>
            <Figure value={value} unit={unit} size={size} tone={color ? 'text' : 'brandText'} />
            <View style={styles.label}>
              {color ? <View style={[styles.dot, { backgroundColor: palette[color] }]} /> : null}
              <Text size="xs" tone="textSecondary">
                {label}
              </Text>
            </View>
          </View>
        ))}
      </View>
      <EnergySplit
        protein={normalizeNumber(total_protein)}
        carbs={normalizeNumber(total_carbs)}
        fat={normalizeNumber(total_fat)}
      />
    </View>
  );
}

/**
 * One energy cell and three macros fill a row exactly, 28 + 3 × 24 = 100. Widening one of them
 * pushes the last cell onto a second row.
 */
const styles = StyleSheet.create({
  summary: { gap: spacing.md },
  soft: { padding: spacing.md, borderRadius: radius.md },
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.sm },
  energy: { width: '28%' },
  macro: { width: '24%' },
  half: { width: '50%' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
