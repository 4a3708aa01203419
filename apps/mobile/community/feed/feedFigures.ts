import { normalizeNumber, toWhole } from '@velmora/domain';
import type { FeedEntry } from '../feedEntry';

/** A card's figures as they are written; nothing for a post that says nothing about a meal. */
export function feedFigures({ target_type, record }: FeedEntry) {
  if (target_type === 'exercise_log') {
    const minutes = normalizeNumber(record.duration_min);
    return {
      energy: `${toWhole(record.calories_burned)} kcal 消耗`,
      rest: minutes > 0 ? `${Math.round(minutes)} 分钟` : undefined,
    };
  }
  const nutrition = [record.total_calories, record.total_protein, record.total_carbs, record.total_fat];
  const [energy, protein, carbs, fat] = nutrition.map(toWhole);
  if (target_type === 'circle_post' && ![energy, protein, carbs, fat].some((figure) => figure! > 0)) {
    return undefined;
  }
  const isCampus = target_type === 'campus_food';
  const price = normalizeNumber(record.price);
  return {
    price: isCampus && price > 0 ? `¥${Number.isInteger(price) ? price : price.toFixed(1)}` : undefined,
    energy: `${energy} kcal`,
    rest: `P ${protein}g / C ${carbs}g / F ${fat}g`,
    place: isCampus
      ? [record.school, record.canteen]
          .map((part) => part?.trim())
          .filter(Boolean)
          .join(' · ')
      : undefined,
  };
}
