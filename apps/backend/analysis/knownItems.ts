/*
 * Changes a food of a result without a new analysis, either to another weight or to another name.
 * Both ways start from weightOf and return a new item, leaving the one passed in untouched.
 */
import type { AnalysisResultItem } from '@velmora/client';
import { normalizeNumber, toHundredth } from '@velmora/domain';
import { foodsInText } from '../food/foodsInText';
import { itemOfFood } from './resultItem';
import type { MealSubmission } from './submission';

/** The same food, of another weight. */
export function reweighed(item: AnalysisResultItem, grams: number): AnalysisResultItem {
  const before = weightOf(item);
  // From 100 g to 150 g the factor is 1.5, so 80 kcal become 120. Without a former weight there is
  // nothing to scale by, and the amounts stay.
  const factor = before > 0 ? grams / before : 1;
  const scaled = (amount: unknown) => toHundredth(normalizeNumber(amount) * factor);
  const nutrients = Object.entries(item.nutrients ?? {}).map(([key, amount]) => [key, scaled(amount)]);
  return {
    ...item,
    estimatedWeightGrams: Math.round(grams),
    originalWeightGrams: Math.round(grams),
    ...(item.gross_weight_grams && { gross_weight_grams: Math.round(item.gross_weight_grams * factor) }),
    intake: undefined,
    waterMl: scaled(item.waterMl ?? item.water_ml),
    water_ml: undefined,
    nutrients: Object.fromEntries(nutrients),
  };
}

/**
 * An estimate of 0 counts as none and gives way to the original weight.
 */
export const weightOf = ({ estimatedWeightGrams, originalWeightGrams }: AnalysisResultItem) =>
  normalizeNumber(estimatedWeightGrams) || normalizeNumber(originalWeightGrams);

/** Another food in the same place: as heavy, and as much of it eaten. */
export function renamed(
  item: AnalysisResultItem,
  name: string,
  submission: MealSubmission,
): AnalysisResultItem {
  const [found] = foodsInText(name);
  // What nobody knows keeps its values.
  if (!found) return { ...item, name };
  const { ratio, itemId } = item;
  // The weight on the plate wins over the one read from the name, which serves just when the item
  // has none.
  const grams = weightOf(item) || found.grams;
  return {
    itemId,
    ...(ratio !== undefined && { ratio }),
    ...itemOfFood({ ...found, name, grams }, submission),
  };
}
