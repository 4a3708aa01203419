import type { FoodAvailability, PublicFoodItem } from '@velmora/client';
import { numberIn } from '@velmora/domain';

/** '12', but '12.50' */
const money = (yuan: number) => yuan.toFixed(2).replace(/\.00$/, '');

/** A price, or a range; nothing while it isn't known. */
export function dishPrice({ price, price_min, price_max, price_unit }: PublicFoodItem) {
  const [one = 0, least = 0, most = 0] = [price, price_min, price_max].map((value) => numberIn(value) ?? 0);
  const known = one > 0 ? one : least > 0 ? least : most;
  if (known <= 0) return undefined;
  const range = one <= 0 && least > 0 && most > least ? `-${money(most)}` : '';
  // People write the unit with and without its currency.
  const unit = (price_unit ?? '').trim().replace(/^元\s*\/?\s*/, '');
  return { amount: `¥${money(known)}${range}`, unit: unit ? `/${unit}` : '' };
}

const supplies = new Map<string, string>([
  ['available', '正常供应'],
  ['temporarily_unavailable', '暂时无售'],
  ['discontinued', '已停售'],
] satisfies [FoodAvailability, string][]);

export const supplyText = ({ availability_status: status }: PublicFoodItem) =>
  supplies.get(status ?? '') ?? '供应状态待确认';
