/*
 * Puts a dish's price and supply status into words. An unknown price gives undefined, an unknown
 * status a text that says so.
 */
import type { FoodAvailability, PublicFoodItem } from '@velmora/client';
import { numberIn } from '@velmora/domain';
import { dishPrice, yuan } from '../../shared/food/dishPrice';

/** A price, or a range; nothing while it isn't known. */
export function ticketPrice({ price, price_min, price_max, price_unit }: PublicFoodItem) {
  // Missing and unreadable values become 0, so from here on 0 means unknown.
  const [one = 0, least = 0, most = 0] = [price, price_min, price_max].map((value) => numberIn(value) ?? 0);
  // A single price goes before the minimum, and the maximum counts only when it stands alone.
  const known = one > 0 ? one : least > 0 ? least : most;
  if (known <= 0) return undefined;
  // A range needs a real spread: 8 and 12.5 give "8-12.50", while 8 and 8 give just "8".
  const range = one <= 0 && least > 0 && most > least ? `-${yuan(most, 2)}` : '';
  return dishPrice(yuan(known, 2) + range, price_unit);
}

const supplies = new Map<string, string>([
  ['available', '正常供应'],
  ['temporarily_unavailable', '暂时无售'],
  ['discontinued', '已停售'],
] satisfies [FoodAvailability, string][]);

export const supplyText = ({ availability_status: status }: PublicFoodItem) =>
  supplies.get(status ?? '') ?? '供应状态待确认';
