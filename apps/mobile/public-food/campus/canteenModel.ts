/*
 * Turns public dishes into what the campus pages show: a phase, a price, tags, a place text and
 * short lists of recommendations. The functions are pure and build on each other: the phase
 * decides whether tags may speak of nutrition, the price per protein feeds both a tag and a
 * ranking, and the place text is also what the floor and window filters search.
 */
import type { PublicFoodItem } from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { hasFailed } from '@velmora/domain/hasFailed';
import { isRunning } from '@velmora/domain/isRunning';
import { dishPrice } from '../../shared/food/dishPrice';
import { publicFoodTotals } from '../publicFoodModel';
import type { DiningChoice } from './diningChoice';

export const CAMPUS_SORT_OPTIONS = [
  { key: 'hot', label: '热门' },
  { key: 'high_protein', label: '高蛋白' },
  { key: 'low_calorie', label: '低热量' },
  { key: 'value', label: '性价比' },
] as const;
export type CampusSort = (typeof CAMPUS_SORT_OPTIONS)[number]['key'];

/** How far the figures of a dish are known; "waiting" when nobody is at work on them. */
export type DishPhase = 'analysing' | 'failed' | 'waiting' | 'ready';

/**
 * One positive figure is enough; a dish with protein but no calories counts as known.
 */
function campusHasNutrition(dish: PublicFoodItem) {
  const { calories, protein } = publicFoodTotals(dish);
  return calories > 0 || protein > 0;
}

export function dishPhase(dish: PublicFoodItem): DishPhase {
  const status = (dish.analysis_status ?? '').trim().toLowerCase();
  // The status comes before the figures, so a dish being analysed again doesn't pass as ready on
  // its old numbers.
  if (isRunning(status) || status === 'stale') return 'analysing';
  if (hasFailed(status)) return 'failed';
  return campusHasNutrition(dish) ? 'ready' : 'waiting';
}

export function campusDishPlaceText(dish: PublicFoodItem) {
  const parts = [dish.school_name, dish.campus_name, dish.canteen_name, dish.floor, dish.window_name];
  // Empty strings are skipped as well as missing values: a ready-made text wins, then the joined
  // parts, then the merchant.
  return (dish.campus_location_text || parts.filter(Boolean).join(' · ') || dish.merchant_name || '').trim();
}

const usualUnits = new Map([
  ['weight', 'kg'],
  ['combo', '套餐'],
]);

/** Nothing while the price isn't known. */
export function campusPrice({ price_type, price, price_min, price_max, price_unit }: PublicFoodItem) {
  if (price_type === 'unknown') return undefined;
  // Both bounds are needed, and a bound of 0 is accepted. With one missing, the single price below
  // is used instead.
  if (price_type === 'range' && price_min != null && price_max != null) {
    return dishPrice(`${price_min}-${price_max}`);
  }
  const yuan = normalizeNumber(price);
  if (!yuan) return undefined;
  // The dish's own unit goes first. Without one, a `weight` price of 26 becomes `¥26/kg`, and a
  // type not in the map ends up with `/份`.
  const { amount, unit } = dishPrice(yuan, price_unit || usualUnits.get(price_type ?? ''));
  return { amount, unit: unit || '/份' };
}

export function campusPriceText(dish: PublicFoodItem) {
  const price = campusPrice(dish);
  return price ? price.amount + price.unit : '价格待补充';
}

/**
 * Gives 0 without a positive price, which avoids dividing by zero and keeps the dish out of the
 * ranking by value.
 */
export function proteinPerYuan(dish: PublicFoodItem) {
  const price = normalizeNumber(dish.price);
  return price > 0 ? Math.max(0, publicFoodTotals(dish).protein) / price : 0;
}

/**
 * `ready` is left out on purpose of the lookup: finding nothing here is what lets campusDishTags
 * go on to the figures.
 */
const phaseTags: Partial<Record<DishPhase, string>> = {
  analysing: '分析中',
  failed: '分析失败',
  waiting: '营养待补充',
};

export const FAT_LOSS_TAG = '减脂友好';

export function campusDishTags(dish: PublicFoodItem) {
  const phase = phaseTags[dishPhase(dish)];
  if (phase) return [phase];
  const { calories, protein } = publicFoodTotals(dish);
  // The order is a ranking, since just the first three tags that apply are kept. Calories must be
  // above 0, or a dish without a calorie figure would pass as low.
  const tags = [
    protein >= 25 && '高蛋白',
    calories > 0 && calories <= 450 && '低热量',
    dish.suitable_for_fat_loss && FAT_LOSS_TAG,
    proteinPerYuan(dish) > 1 && '蛋白划算',
  ];
  return tags.filter((tag) => typeof tag === 'string').slice(0, 3);
}

/** Floors have no ids of their own among the dishes, and not every window has one. */
export function dishesAt(dishes: PublicFoodItem[], { floor, window }: DiningChoice) {
  // Builds a filter for one level. A blank or missing name lets every dish through; otherwise the
  // name has to occur in the dish's own field or in its place text.
  const at = (name: string | undefined, told: (dish: PublicFoodItem) => string | undefined) => {
    const wanted = plain(name);
    return (dish: PublicFoodItem) =>
      !wanted || [told(dish), campusDishPlaceText(dish)].some((text) => plain(text).includes(wanted));
  };
  return dishes
    .filter(at(floor?.name, (dish) => dish.floor))
    .filter(at(window?.name, (dish) => dish.window_name));
}

const plain = (text = '') => text.trim().toLowerCase();

const MOST = 6;

/** What stands out among the dishes whose figures are known. */
export function recommendations(dishes: PublicFoodItem[]) {
  const known = dishes.filter(campusHasNutrition);
  // Drops values of 0 or less, then sorts from high to low, or the other way round for isLow. The
  // filter makes a new array, so sorting in place leaves `known` untouched.
  const best = (value: (dish: PublicFoodItem) => number, isLow = false) =>
    known
      .filter((dish) => value(dish) > 0)
      .sort((one, other) => (value(other) - value(one)) * (isLow ? -1 : 1))
      .slice(0, MOST);
  // `popular` is not sorted here: it takes the first six in the order received, so the caller's
  // order decides.
  return {
    popular: known.slice(0, MOST),
    highProtein: best((dish) => publicFoodTotals(dish).protein),
    lowCalorie: best((dish) => publicFoodTotals(dish).calories, true),
    goodValue: best(proteinPerYuan),
  };
}
