import type { PublicFoodItem } from '@velmora/client';
import { fullLabel, MICRONUTRIENTS, numberIn } from '@velmora/domain';
import { hasFailed } from '@velmora/domain/hasFailed';
import { isRunning } from '@velmora/domain/isRunning';

/** The first that holds something, trimmed only after the choice. */
const firstText = (...texts: (string | null | undefined)[]) => String(texts.find(Boolean) ?? '').trim();

export const isCampusPublicFoodItem = (food?: PublicFoodItem) =>
  food !== undefined && (Boolean(food.is_campus_food) || plain(food.type) === 'campus');

const plain = (word?: string | null) => (word ?? '').trim().toLowerCase();

export const publicFoodTitle = (food: PublicFoodItem) =>
  firstText(food.food_name, food.description, isCampusPublicFoodItem(food) ? '校园菜品' : '健康餐食');

export function publicFoodSubtitle(food: PublicFoodItem) {
  // Without a name the description is the title already.
  if (food.description && food.food_name) return food.description.trim();
  if (isCampusPublicFoodItem(food)) return publicFoodLocationText(food);
  return firstText(food.merchant_address, food.detail_address, food.city, food.recommend_reason);
}

/** The place of a food in one line, from the largest part to the smallest. */
export function publicFoodLocationText(food?: PublicFoodItem) {
  if (!food) return '--';
  const parts = food.campus_location_text
    ? food.campus_location_text.split('·')
    : [food.school_name, food.campus_name, food.canteen_name, food.floor, food.window_name];
  const known = new Set<string>();
  const distinct = parts
    .map((part) => String(part ?? '').trim())
    .filter((part) => part && !known.has(part.toLowerCase()) && known.add(part.toLowerCase()));
  return (
    distinct.join(' · ') ||
    food.merchant_address ||
    food.detail_address ||
    food.merchant_name ||
    food.city ||
    '--'
  );
}

/** The name of the place, for the map. */
export const publicFoodMapPlace = (food: PublicFoodItem) =>
  firstText(food.merchant_name, food.canteen_name, food.school_name, food.city, '已点亮地点');

export function publicFoodImageList(food?: PublicFoodItem) {
  const all = Array.isArray(food?.image_paths) ? food.image_paths.filter(Boolean) : [];
  return all.length ? all : food?.image_path ? [food.image_path] : [];
}

/** Null and blank text count as 0 here; only what is missing or unreadable is no number. */
const numberOf = (value: unknown) =>
  value === null || (typeof value === 'string' && !value.trim()) ? 0 : numberIn(value);

const hasPositiveNumber = (...values: unknown[]) => values.some((value) => (numberOf(value) ?? 0) > 0);

export function firstNumber(...values: unknown[]) {
  for (const value of values) {
    const number = numberOf(value);
    if (number !== undefined) return number;
  }
  return 0;
}

export type FoodAnalysis = 'running' | 'failed' | 'unknown' | 'ready';

/** How far a food's nutrition is known: "unknown" when nobody is at work on it either. */
export function publicFoodAnalysis(food: PublicFoodItem): FoodAnalysis {
  const status = plain(food.analysis_status);
  if (isRunning(status)) return 'running';
  if (hasFailed(status)) return 'failed';
  return hasNutrition(food) ? 'ready' : 'unknown';
}

export function hasNutrition({
  total_calories,
  total_protein,
  total_carbs,
  total_fat,
  items,
}: PublicFoodItem) {
  return (
    hasPositiveNumber(total_calories, total_protein, total_carbs, total_fat) ||
    (items ?? []).some((part) => {
      const nutrients = nutrientsOf(part);
      return hasPositiveNumber(nutrients.calories, nutrients.protein, part.calories, part.total_calories);
    })
  );
}

type Part = NonNullable<PublicFoodItem['items']>[number];

function nutrientsOf({ nutrients }: Part): Record<string, unknown> {
  return typeof nutrients === 'object' && nutrients !== null && !Array.isArray(nutrients) ? nutrients : {};
}

const MACROS = ['calories', 'protein', 'carbs', 'fat'] as const;

/** Of the whole dish. What has no totals has the sum of its parts. */
export function publicFoodTotals(food: PublicFoodItem) {
  const { total_calories: calories, total_protein: protein, total_carbs: carbs, total_fat: fat } = food;
  const totals = { calories, protein, carbs, fat };
  const known = hasPositiveNumber(...Object.values(totals));
  const amount = (key: (typeof MACROS)[number]) => {
    if (known) return firstNumber(totals[key]);
    return (food.items ?? []).reduce((sum, part) => sum + amountIn(part, key), 0);
  };
  return {
    calories: amount('calories'),
    protein: amount('protein'),
    carbs: amount('carbs'),
    fat: amount('fat'),
  };
}

function amountIn(part: Part, key: (typeof MACROS)[number]) {
  const inside = firstNumber(nutrientsOf(part)[key]);
  return inside || key !== 'calories'
    ? inside
    : firstNumber(part.calories) || firstNumber(part.total_calories);
}

/** All that the app follows, with their full names. */
const PUBLIC_FOOD_MICRONUTRIENTS = MICRONUTRIENTS.map(({ key, label, unit }) => ({
  key,
  unit,
  label: fullLabel(label),
}));

/** Of all parts together. */
export function nutrientSums({ items }: PublicFoodItem) {
  const sums: Record<string, number> = {};
  for (const part of items ?? []) {
    const { sodium_mg, ...nutrients } = nutrientsOf(part);
    for (const [name, amount] of Object.entries({
      ...nutrients,
      sodiumMg: nutrients.sodiumMg ?? sodium_mg,
    })) {
      sums[name] = (sums[name] ?? 0) + firstNumber(amount);
    }
  }
  return sums;
}

/** Nothing while no amount is known. */
export function micronutrientSums(food: PublicFoodItem) {
  const sums = nutrientSums(food);
  const all = PUBLIC_FOOD_MICRONUTRIENTS.map(({ key, label, unit }) => {
    const amount = sums[key] ?? 0;
    return { key, label, text: `${micronutrientAmount(amount)} ${unit}`, amount };
  });
  return all.some(({ amount }) => amount > 0) ? all : undefined;
}

function micronutrientAmount(amount: number) {
  if (amount <= 0) return '0';
  if (amount < 0.01) return '<0.01';
  return String(Number(amount.toFixed(amount < 10 ? 2 : 1)));
}

export const isOwnFood = ({ user_id, author }: PublicFoodItem, userId?: string) =>
  Boolean(userId) && String(user_id ?? author?.id ?? '').trim() === userId;

export const authorName = ({ author }: PublicFoodItem) => author?.nickname?.trim() || '用户';

/** What the makers of the app have put there themselves belongs to nobody. */
export const isOfficialFood = (food: PublicFoodItem) =>
  !String(food.user_id ?? food.author?.id ?? '').trim() && authorName(food) === '禾屿官方';
