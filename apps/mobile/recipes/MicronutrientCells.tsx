/*
 * Lays out micronutrient sums in a wrapping grid, each cell a one-line label above its amount. It
 * draws whatever it is given in that order, so choosing and cutting is left to the callers.
 */
import { StyleSheet, View } from 'react-native';
import { fineAmountText } from '../shared/amountTexts';
import { Figure } from '../shared/views/Figure';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { type MicronutrientSum } from './recipeNutrition';

interface MicronutrientCellsProps {
  sums: MicronutrientSum[];
  /**
   * Becomes a width of 100 / columns percent: 4 gives 25% and 2 gives 50%, which fill a row
   * without a rest.
   */
  columns: 2 | 4;
}

export const MicronutrientCells = ({ sums, columns }: MicronutrientCellsProps) => (
  <View style={styles.cells}>
    {sums.map(({ key, label, unit, value }) => (
      <View key={key} style={{ width: `${100 / columns}%` }}>
        <Text size="xs" tone="textSecondary" numberOfLines={1}>
          {label}
        </Text>
        <Figure value={fineAmountText(value)} unit={unit} size={15} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.md },
});
