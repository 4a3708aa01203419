import type { PublicFoodItem } from '@velmora/client';
import {
  isCampusPublicFoodItem,
  publicFoodLocationText,
  publicFoodSubtitle,
  publicFoodTitle,
  publicFoodTotals,
} from '../publicFoodModel';

/** What friends get to read of a food. */
export function sharedText(food: PublicFoodItem) {
  const title = publicFoodTitle(food);
  const { calories } = publicFoodTotals(food);
  const lines = [
    title,
    publicFoodSubtitle(food),
    isCampusPublicFoodItem(food) ? publicFoodLocationText(food) : '',
    calories > 0 ? `${Math.round(calories)} kcal` : '',
    '来自禾屿公共食物库',
  ];
  // The place of a canteen dish may stand in for its description.
  return { title, message: [...new Set(lines.filter(Boolean))].join('\n') };
}
