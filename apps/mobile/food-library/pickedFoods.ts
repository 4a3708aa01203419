import type { ManualFoodItem, ManualFoodRecordInput } from '@velmora/client';
import { decimalText, toHundredth } from '@velmora/domain';
import { manualFoodKey, positive, scaledNutrition } from './manualFood';
import { isCounted, servingProfile, type ServingProfile } from './servingProfile';

/** A food of the meal that is being put together. */
export interface SelectedManualFood extends ServingProfile {
  key: string;
  item: ManualFoodItem;
  /** Grams, or millilitres. */
  weight: number;
  /** As typed: a number of portions for what is counted, else the amount. */
  weightInput: string;
}

const LEAST = 0.01;

function displayInput({ displayUnit, defaultWeight }: ServingProfile, weight: number) {
  return String(toHundredth(isCounted(displayUnit) ? weight / defaultWeight : weight));
}

function atWeight(food: SelectedManualFood, grams: number): SelectedManualFood {
  const weight = Math.max(LEAST, toHundredth(grams));
  return { ...food, weight, weightInput: displayInput(food, weight) };
}

/** Takes over what was typed; a text that isn't an amount gives way to the amount before. */
function withTypedAmount(food: SelectedManualFood) {
  const shown = displayInput(food, food.weight);
  // What is shown is rounded: left as it is, it must not change the weight.
  if (food.weightInput === shown) return food;
  const typed = positive(food.weightInput);
  if (!typed) return { ...food, weightInput: shown };
  return atWeight(food, isCounted(food.displayUnit) ? typed * food.defaultWeight : typed);
}

/** Picked again, a food gains one more portion. */
export function addManualFood(picked: SelectedManualFood[], item: ManualFoodItem): SelectedManualFood[] {
  const key = manualFoodKey(item);
  const profile = servingProfile(item);
  if (picked.some((food) => food.key === key)) {
    return change(picked, key, (food) =>
      atWeight(food, withTypedAmount(food).weight + profile.defaultWeight),
    );
  }
  const weight = profile.defaultWeight;
  return [...picked, { ...profile, key, item, weight, weightInput: displayInput(profile, weight) }];
}

export const changeAmountText = (picked: SelectedManualFood[], key: string, text: string) =>
  change(picked, key, (food) => ({ ...food, weightInput: decimalText(text) }));

export const commitAmountText = (picked: SelectedManualFood[], key: string) =>
  change(picked, key, withTypedAmount);

export const setAmount = (picked: SelectedManualFood[], key: string, grams: number) =>
  change(picked, key, (food) => atWeight(food, grams));

function change(
  picked: SelectedManualFood[],
  key: string,
  next: (food: SelectedManualFood) => SelectedManualFood,
) {
  return picked.map((food) => (food.key === key ? next(food) : food));
}

interface AmountChip {
  label: string;
  grams: number;
  on?: boolean;
}

/** A step down, the usual amounts, a step up. Steps go from what is being typed. */
export function amountChips(food: SelectedManualFood): AmountChip[] {
  const { defaultWeight, displayUnit, displayUnitLabel, servingPresets } = food;
  const counted = isCounted(displayUnit);
  const step = counted ? defaultWeight / 4 : 10;
  const stepLabel = `${counted ? 0.25 : step}${displayUnitLabel}`;
  const presets = servingPresets.length
    ? servingPresets
    : [25, 50, 100].map((percent) => ({ label: `${percent}%`, grams: (defaultWeight * percent) / 100 }));
  const { weight } = withTypedAmount(food);
  return [
    { label: `−${stepLabel}`, grams: weight - step },
    ...presets.map((preset) => ({ ...preset, on: Math.abs(food.weight - preset.grams) <= LEAST })),
    { label: `+${stepLabel}`, grams: weight + step },
  ];
}

export const nutritionOf = ({ item, weight, defaultWeight }: SelectedManualFood) =>
  scaledNutrition(item, weight, defaultWeight);

export function manualFoodTotals(picked: SelectedManualFood[]) {
  const totals = { calories: 0, protein: 0, carbs: 0, fat: 0, weight: 0 };
  for (const food of picked) {
    const { calories, protein, carbs, fat } = nutritionOf(food);
    totals.calories += calories;
    totals.protein += protein;
    totals.carbs += carbs;
    totals.fat += fat;
    totals.weight += food.weight;
  }
  return totals;
}

/** The foods as they are saved: with the amounts just typed, and the portion that their figures belong to. */
export const recordedFoods = (picked: SelectedManualFood[]): ManualFoodRecordInput['items'] =>
  picked.map(withTypedAmount).map(({ item, weight, defaultWeight }) => ({
    item: { ...item, default_weight_grams: positive(item.default_weight_grams) ?? defaultWeight },
    weight,
  }));
