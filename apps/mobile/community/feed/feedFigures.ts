/*
 * Turns the record of a feed entry into the texts of its card and the sentence a screen reader
 * gets. An exercise yields burned energy and minutes, other entries four nutrition figures, to
 * which campus food adds price and place.
 */
import { normalizeNumber, toWhole } from '@velmora/domain';
import { dishPrice, yuan } from '../../shared/food/dishPrice';
import type { FeedEntry } from '../feedEntry';

/** A card's figures as they are written; nothing for a post that says nothing about a meal. */
export function feedFigures({ target_type, record }: FeedEntry) {
  if (target_type === 'exercise_log') {
    const minutes = normalizeNumber(record.duration_min);
    const burned = toWhole(record.calories_burned);
    // No minutes leave this undefined, and the filter below then drops it together with its comma.
    const rest = minutes > 0 ? `${Math.round(minutes)} 分钟` : undefined;
    return {
      energy: `${burned} kcal 消耗`,
      rest,
      spoken: [`消耗 ${burned} 千卡`, rest].filter(Boolean).join('，'),
    };
  }
  const nutrition = [record.total_calories, record.total_protein, record.total_carbs, record.total_fat];
  const [energy, protein, carbs, fat] = nutrition.map(toWhole);
  // One figure above 0 is enough to make a circle post a meal. Other kinds are written even when
  // all four are 0.
  if (target_type === 'circle_post' && ![energy, protein, carbs, fat].some((figure) => figure! > 0)) {
    return undefined;
  }
  const isCampus = target_type === 'campus_food';
  const price = normalizeNumber(record.price);
  return {
    price: isCampus && price > 0 ? dishPrice(yuan(price, 1)).amount : undefined,
    energy: `${energy} kcal`,
    spoken: `${energy} 千卡，蛋白质 ${protein} 克，碳水 ${carbs} 克，脂肪 ${fat} 克`,
    rest: `P ${protein}g / C ${carbs}g / F ${fat}g`,
    place: isCampus
      ? [record.school, record.canteen]
          .map((part) => part?.trim())
          .filter(Boolean)
          .join(' · ')
      : undefined,
  };
}
