/*
 * Turns the optional fields of a diet recommendation into the short texts on its card. Each
 * function reads the option or result it is given and changes nothing. Unknown parts are either
 * left out or replaced by fixed words, and spokenOf reuses the place, price and nutrition
 * functions so that what is spoken agrees with what is shown.
 */
import type { DietRecommendationOption, DietRecommendationResult } from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { dishPrice, yuan } from '../../shared/food/dishPrice';

export const MOST_CARDS = 5;

/** Where the dishes come from and who has looked at them. */
export function sourceLine({ ai_used, ai_rerank_count = 0, recommendations = [] }: DietRecommendationResult) {
  // Comes first, so with ai_used set the dishes themselves aren't looked at; a missing count reads
  // as 0.
  if (ai_used) return `真实校园食物库 · Agent 核对 ${ai_rerank_count} 道`;
  // One campus dish is enough; an empty list gives the second text.
  return recommendations.some(({ is_campus_food }) => is_campus_food)
    ? '真实校园食物库 · 规则兜底'
    : '本校暂无匹配菜品';
}

/**
 * With || a name of blanks falls back too, since it is empty after trimming; ?? would let it
 * through.
 */
export const schoolName = ({ resolved_school }: DietRecommendationResult) =>
  resolved_school?.name?.trim() || '这所学校';

export const dishName = ({ title }: DietRecommendationOption) => title?.trim() || '未命名菜品';

/** '¥12' and '/份'; nothing where the price isn't known. */
export function priceOf({ price, price_unit }: DietRecommendationOption) {
  const amount = normalizeNumber(price);
  return amount > 0 ? dishPrice(yuan(amount, 1), price_unit) : undefined;
}

/**
 * Trimmed before filtering, so a blank canteen leaves no stray separator: '北区', ' ' and '2楼' give
 * '北区 · 2楼'.
 */
export const placeOf = ({ campus_name, canteen_name, floor, window_name }: DietRecommendationOption) =>
  [campus_name, canteen_name, floor, window_name]
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(' · ');

/**
 * Rounds to whole numbers and marks library estimates with ≈, so 18.4 g of protein reads ≈18g.
 * Energy has a unit but no label and the others the reverse, so readers of the list need a default
 * for both.
 */
export function nutritionOf(option: DietRecommendationOption) {
  const about = option.nutrition_basis === 'library_estimate' ? '≈' : '';
  const told = (amount?: number) => `${about}${Math.round(normalizeNumber(amount))}`;
  return [
    { amount: told(option.calories), unit: ' kcal' },
    { label: '蛋白', amount: `${told(option.protein)}g` },
    { label: '碳水', amount: `${told(option.carbs)}g` },
    { label: '脂肪', amount: `${told(option.fat)}g` },
  ];
}

const WEIGHT_METHODS = new Map([
  ['visual_estimate', '视觉估重'],
  ['ai_estimate', 'AI 估重'],
]);

/** On what the figures rest. */
export function evidenceOf({
  nutrition_basis,
  items,
  weight_method = '',
  weight_confidence,
}: DietRecommendationOption) {
  if (nutrition_basis === 'nutrition_label') return '包装营养标签记录';
  if (nutrition_basis !== 'library_estimate') return '校园库营养记录';
  // Only the first item's portion is told, even where a dish has several.
  const portion = items?.[0]?.amount?.trim();
  // A share becomes a percentage, 0.83 giving 83. What rounds to 0, such as 0.004, is left out
  // below, as is a weighing method that the map doesn't know.
  const confidence = Math.round(normalizeNumber(weight_confidence) * 100);
  return [
    '库内估算',
    portion && `份量 ${portion}`,
    WEIGHT_METHODS.get(weight_method),
    confidence > 0 && `置信度 ${confidence}%`,
  ]
    .filter(Boolean)
    .join(' · ');
}

/** The id under which the public library shows it. */
export const sourceIdOf = ({ source, source_id }: DietRecommendationOption) =>
  source === 'public_food_library' ? source_id?.trim() || undefined : undefined;

/** All that stands on a dish's card but its name, for whoever doesn't see it. */
export const spokenOf = (option: DietRecommendationOption) => {
  // Undefined without a known price; the filter below then drops it, so no empty pause is left
  // between the commas.
  const price = priceOf(option);
  return [
    placeOf(option),
    price && `${price.amount}${price.unit}`,
    ...nutritionOf(option).map(({ label = '', amount, unit }) => `${label}${amount}${unit}`),
    option.reason,
  ]
    .filter(Boolean)
    .join('，');
};
