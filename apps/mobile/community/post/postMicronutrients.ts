/*
 * Works out how much of each micronutrient a post holds and words those above zero for display.
 * For a meal, amountIn adds up the foods, each cut down to the share that was eaten; a circle post
 * is read from the totals on its own record, and an exercise has none.
 */
import type { CommunityFeedFood } from '@velmora/client';
import {
  clamp,
  fullLabel,
  MICRONUTRIENTS,
  type MicronutrientKey,
  normalizeNumber,
  numberIn,
} from '@velmora/domain';
import { fineAmountText } from '../../shared/amountTexts';
import type { FeedEntry } from '../feedEntry';

export interface PostMicronutrient {
  key: MicronutrientKey;
  label: string;
  unit: string;
  amount: string;
}

/** Those that a post holds, in the order in which the app always names them. */
export function postMicronutrientValues(post: FeedEntry): PostMicronutrient[] {
  return MICRONUTRIENTS.flatMap(({ key, label, unit }) => {
    const amount = amountIn(post, key);
    // Written this way round, the test drops NaN as well as zero.
    if (!(amount > 0)) return [];
    return [{ key, label: fullLabel(label), unit, amount: fineAmountText(amount) }];
  });
}

function amountIn({ target_type, record }: FeedEntry, key: MicronutrientKey) {
  if (target_type === 'exercise_log') return 0;
  if (target_type !== 'circle_post') {
    return (record.items ?? []).reduce((sum, food) => sum + eatenOf(food, key), 0);
  }
  // Beyond sodium, fiber and sugar a circle post yields 0, so its other micronutrients never
  // appear.
  if (key === 'sodiumMg') return normalizeNumber(record.sodium_mg);
  return key === 'fiber' || key === 'sugar' ? normalizeNumber(record[key]) : 0;
}

function eatenOf(food: CommunityFeedFood, key: MicronutrientKey) {
  const { nutrients = {} } = food;
  // Sodium may stand under either of two keys; the second is read only when the first is missing.
  const whole = nutrients[key] ?? (key === 'sodiumMg' ? nutrients.sodium_mg : 0);
  return normalizeNumber(whole) * eatenShare(food);
}

/** Older records tell by the weights alone how much was eaten. */
function eatenShare({ ratio, intake, weight }: CommunityFeedFood) {
  const told = normalizeNumber(ratio);
  // The ratio is a percentage: 50 gives 0.5, and 150 is held at 1.
  if (told > 0) return Math.min(told, 100) / 100;
  const [eaten, whole] = [numberIn(intake), normalizeNumber(weight)];
  // An intake of 50 out of 200 gives 0.25 and one of 0 gives 0, but a missing intake or weight
  // counts the food as eaten whole.
  return eaten !== undefined && eaten >= 0 && whole > 0 ? clamp(eaten / whole, 0, 1) : 1;
}
