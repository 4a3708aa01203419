import type { AnalysisResultItem } from '@velmora/client';
import { type ToldAmount, weighs, weightTold } from '../food/amounts';
import type { Mention } from '../food/countedFoods';
import { weightOf } from './knownItems';

/*
 * Foods of a meal that people weigh against each other. L is a food on the list, # an amount.
 */

/** "米饭和豆腐的重量写反了" */
const SWAPPED = /(?:[搞写弄记量数]|重量|克数)都?反了|颠倒|对调|互换/;

/** "牛腩没那么多，跟饭一样重" */
const AS_HEAVY = /一样[多重]|差不多[多重]/;

/** "两样加一起也就150克" */
const TOGETHER = /[加合]在?一(?:起|块)|加起来|[总一]共|合计/;

/** The weights of foods, by their places, where a sentence speaks of nothing else. */
export function weightsAmong(
  items: AnalysisResultItem[],
  { mentions, amounts }: { mentions: Mention[]; amounts: ToldAmount[] },
  places: number[],
  words: string,
): [place: number, grams: number][] {
  const weights = items.map(weightOf);
  const isSwapped = SWAPPED.test(words);
  const named = new Set(places.filter((place) => place >= 0));
  const [one, other] = isSwapped && !named.size && items.length === 2 ? [0, 1] : named;
  // "写反了，米饭150，茄子250"
  const isWeighed = mentions.filter(({ amounts }) => amounts.some(weighs)).length > 1;
  if (one !== undefined && other !== undefined && !isWeighed && (isSwapped || AS_HEAVY.test(words)))
    return isSwapped
      ? [
          [one, weights[other]!],
          [other, weights[one]!],
        ]
      : [[one, weights[other]!]];
  const [weight, ...more] = amounts.filter(weighs);
  const before = weights.reduce((sum, grams) => sum + grams, 0);
  if (!weight || more.length || mentions.length || !before || !TOGETHER.test(words)) return [];
  return weights.map((grams, place) => [place, (grams * weightTold(weight)!) / before]);
}

/** The weight of the first of two foods after what a clause says of them: "豆腐是米饭的一半". */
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
