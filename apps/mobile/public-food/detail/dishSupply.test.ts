/*
 * Checks which price fields win and how the amount and its unit read together.
 */
import type { PublicFoodItem } from '@velmora/client';
import { ticketPrice } from './dishSupply';

// A price of 0 counts as unknown, so the third row falls back to its range and the last one has no
// price at all.
test.each([
  [{ price: 16, price_unit: '元/份' }, '¥16/份'],
  [{ price: '12.5' }, '¥12.50'],
  [{ price: 0, price_min: 8, price_max: 12.5, price_unit: '份' }, '¥8-12.50/份'],
  [{ price_min: 8, price_max: 8, price_unit: ' 份 ' }, '¥8/份'],
  [{ price_max: 20, price_unit: '元' }, '¥20'],
  [{ price: null, price_min: 0 }, undefined],
])('%j costs %s', (fields, expected) => {
  const price = ticketPrice(fields as Partial<PublicFoodItem> as PublicFoodItem);
  expect(price && price.amount + price.unit).toBe(expected);
});
