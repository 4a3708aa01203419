/*
 * Lists a recipe's ingredients, each with its name, grams and calories above a bar. The bar gets
 * part as it comes, so its scale is settled where the ingredients are worked out. Nothing is
 * sorted or merged here: rows keep the order of the array, and their keys are plain positions.
 */
import { StyleSheet, View } from 'react-native';
import { amountText } from '../shared/amountTexts';
import { Bar } from '../shared/views/Bar';
import { Figure } from '../shared/views/Figure';
import { Text } from '../shared/views/Text';
import { figureFont, spacing } from '../shared/views/theme';
import { type Ingredient } from './recipeNutrition';

/** Each with the part of the recipe's energy that it brings. */
export const Ingredients = ({ ingredients }: { ingredients: Ingredient[] }) => (
  <View style={styles.list}>
    {ingredients.map(({ name, grams, calories, part }, index) => (
      // One recipe may hold the same food twice.
      <View key={index} style={styles.item}>
        <View style={styles.row}>
          <View style={styles.words}>
            <Text>{name}</Text>
            <Text size="sm" tone="textSecondary" style={styles.grams}>
              {`${amountText(grams)} g`}
            </Text>
          </View>
          <Figure value={amountText(calories)} unit="kcal" size={18} />
        </View>
        <Bar progress={part} />
      </View>
    ))}
  </View>
);

/**
 * Words takes the width that the calories leave, so a long name wraps instead of pushing the
 * figure out of the row.
 */
const styles = StyleSheet.create({
  list: { gap: spacing.lg },
  item: { gap: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1 },
  grams: { fontFamily: figureFont.regular },
});
