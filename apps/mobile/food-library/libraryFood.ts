/*
 * Turns a typed draft, which describes 100 g of a food, into the input for a custom food, and
 * checks the outcome. The check works on numbers, so `libraryFoodInput` comes first and its title,
 * portion and nutrients then go to `validateCustomFoodDraft`. The conversion refuses nothing
 * itself.
 */
import type { CustomFoodInput, Nutrients } from '@velmora/client';
import { normalizeNumber, toTenth } from '@velmora/domain';

/** A food by what 100 g of it hold, every number as typed. */
export interface FoodDraft {
  name: string;
  /** Grams of the usual portion. */
  portion: string;
  /** What people call that portion. */
  portionNote: string;
  calories: string;
  protein: string;
  carbs: string;
  fat: string;
  fiber: string;
  sugar: string;
  sodium: string;
  /** Addresses, apart by lines or commas. */
  images: string;
  share: boolean;
}

export const EMPTY_DRAFT: FoodDraft = {
  name: '',
  portion: '100',
  portionNote: '',
  calories: '',
  protein: '',
  carbs: '',
  fat: '',
  fiber: '',
  sugar: '',
  sodium: '',
  images: '',
  share: false,
};

/**
 * Compares with the empty draft by value, so a field that is typed in and then restored counts as
 * untouched. This relies on all fields being strings or booleans.
 */
export const isTouched = (draft: FoodDraft) =>
  (Object.keys(EMPTY_DRAFT) as (keyof FoodDraft)[]).some((field) => draft[field] !== EMPTY_DRAFT[field]);

/**
 * Blanks go before the cut to four, so empty lines don't use up places.
 */
export const splitImageUrls = (text: string) =>
  text
    .split(/\r?\n|,|，/)
    .map((url) => url.trim())
    .filter(Boolean)
    .slice(0, 4);

/**
 * The limits are inclusive, and their order decides which nutrient is named when several are too
 * high.
 */
const mostPer100g: [nutrient: string, label: string, most: number][] = [
  ['protein', '蛋白质', 300],
  ['carbs', '碳水', 500],
  ['fat', '脂肪', 300],
  ['fiber', '膳食纤维', 200],
  ['sugar', '糖', 300],
  ['sodium_mg', '钠', 100_000],
];

/** The first thing that is wrong, or nothing. */
export function validateCustomFoodDraft(title: string, portion: number, nutrients: Nutrients) {
  // A missing nutrient counts as 0 and passes.
  const within = (value = 0, most: number) => value >= 0 && value <= most;
  const { calories = 0 } = nutrients;
  if (!title) return '请输入食物名称。';
  if (portion <= 0 || portion > 5000) return '默认份量需要在 1-5000g 之间。';
  if (calories <= 0 || calories > 2000) return '每 100g 热量需要在 1-2000 kcal 之间。';
  const odd = mostPer100g.find(([nutrient, , most]) => !within(nutrients[nutrient], most));
  return odd && `${odd[1]}数值超出合理范围。`;
}

export function libraryFoodInput(draft: FoodDraft) {
  const title = draft.name.trim();
  // `||` makes 0 as well as an empty field mean 100 g. A negative number is kept, so that the
  // check can refuse it.
  const portion = normalizeNumber(draft.portion) || 100;
  const nutrients = {
    calories: normalizeNumber(draft.calories),
    protein: normalizeNumber(draft.protein),
    carbs: normalizeNumber(draft.carbs),
    fat: normalizeNumber(draft.fat),
    fiber: normalizeNumber(draft.fiber),
    sugar: normalizeNumber(draft.sugar),
    sodium_mg: normalizeNumber(draft.sodium),
  };
  // Only the figures of the portion are rounded here; those for 100 g go on as `normalizeNumber`
  // gave them.
  const inPortion = (per100g: number) => toTenth((per100g * portion) / 100);
  const images = splitImageUrls(draft.images);
  // Without pictures `imagePath` is undefined and `imagePaths` an empty list. A note such as 一碗
  // takes the place of the grams in `portionLabel`.
  return {
    title,
    defaultWeightGrams: portion,
    totalCalories: inPortion(nutrients.calories),
    totalProtein: inPortion(nutrients.protein),
    totalCarbs: inPortion(nutrients.carbs),
    totalFat: inPortion(nutrients.fat),
    nutrientsPer100g: nutrients,
    extraNutrients: nutrients,
    imagePath: images[0],
    imagePaths: images,
    portionLabel: draft.portionNote.trim() || `${Math.round(portion)}g`,
    recommendReason: '自定义录入 / 每 100g',
    shareToPublic: draft.share,
  } satisfies CustomFoodInput;
}
