import type { AnalysisResultItem } from '@velmora/client';
import { type ToldAmount, weighs } from '../food/amounts';
import { weightOf } from './knownItems';

/*
 * Foods of a meal that people weigh against each other: "豆腐是米饭的一半". L is a food on the list, # an amount.
 */

/** The weight of the first of two foods after what a clause says of them. */
export function comparedWeight(
  said: string,
  amounts: ToldAmount[],
  of: AnalysisResultItem,
  other: AnalysisResultItem,
) {
  const [amount] = amounts;
  const weight = weightOf(other);
  if (/^L[^L]*(?:是|有|只有|等于)L的?#/.test(said) && amount && !amount.unit) return weight * amount.count;
  const more = /^L[^L]*比L/.test(said) && amount && weighs(amount) ? amount.count : undefined;
  // Nothing can weigh less than nothing.
  if (more) return /[轻少小]/.test(said) ? (weight > more ? weight - more : undefined) : weight + more;
  // "豆腐没有米饭多", "豆腐比米饭多"
  if (/^L[^L]*(?:比L[^L]*[轻少小]|没有?L[^L]*[重多大沉])/.test(said))
    return Math.min(weightOf(of), weight * 0.8);
  return /^L[^L]*比L[^L]*[重多大沉]/.test(said) ? Math.max(weightOf(of), weight * 1.2) : undefined;
}
