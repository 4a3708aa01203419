import { clamp, normalizeNumber, numberIn, toTenth } from './numbers';
import type { FoodRecordItem, FoodRecordTotals } from './records/foodRecord';

/*
 * A food's weight, water and nutrients are those of its whole portion. Here is what somebody got of
 * them; older records lack fields, or hold texts.
 */

/** Of the whole portion; a share that isn't told is all of it. */
export const eatenPercent = (ratio: unknown) => clamp(numberIn(ratio) ?? 100, 0, 100);

export function eatenGrams({ intake, weight, ratio }: FoodRecordItem) {
  const told = normalizeNumber(intake);
  return told > 0 ? told : (normalizeNumber(weight) * eatenPercent(ratio)) / 100;
}

/** Follows the share, whatever the portion weighs. */
export const eatenAmount = ({ nutrients, ratio }: FoodRecordItem, nutrient: string) =>
  (normalizeNumber(nutrients?.[nutrient]) * eatenPercent(ratio)) / 100;

/** Of the whole portion. */
export const waterOf = ({
  water_ml,
  waterMl,
  nutrients,
}: Pick<FoodRecordItem, 'water_ml' | 'waterMl' | 'nutrients'>) =>
  normalizeNumber(water_ml ?? waterMl ?? nutrients?.water_ml ?? nutrients?.waterMl);

/** Unrounded, as meals are sent. */
export function eatenTotals(items: FoodRecordItem[]): FoodRecordTotals {
  const sum = (amountOf: (item: FoodRecordItem) => number) =>
    items.reduce((total, item) => total + amountOf(item), 0);
  return {
    total_calories: sum((item) => eatenAmount(item, 'calories')),
    total_protein: sum((item) => eatenAmount(item, 'protein')),
    total_carbs: sum((item) => eatenAmount(item, 'carbs')),
    total_fat: sum((item) => eatenAmount(item, 'fat')),
    total_weight_grams: sum(eatenGrams),
  };
}

/**
 * As the diary keeps them: rounded once, at the end, so that many small amounts still count. The energy
 * is whole, so that what every page makes of a day's meals is the same figure.
 */
export function totalsOf(items: FoodRecordItem[]): FoodRecordTotals {
  const totals = eatenTotals(items);
  return {
    total_calories: Math.round(totals.total_calories),
    total_protein: toTenth(totals.total_protein),
    total_carbs: toTenth(totals.total_carbs),
    total_fat: toTenth(totals.total_fat),
    total_weight_grams: toTenth(totals.total_weight_grams),
  };
}
