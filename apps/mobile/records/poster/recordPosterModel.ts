import type { FoodRecord, FoodRecordItem } from '@velmora/client';
import { getMealTypeLabel, normalizeNumber, toWhole } from '@velmora/domain';
import { eatenAmount, eatenGrams, eatenPercent } from '@velmora/domain/eatenFood';
import { amountText } from '../../shared/amountTexts';
import { timeOf } from '../recordModel';
import { cutToWidth } from './posterTexts';

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const FOODS_SHOWN = 4;

const grouped = (value: number) => String(value).replace(/\B(?=(\d{3})+$)/g, ',');

/** How many of three dots are filled. */
export function energyLevel(calories: unknown) {
  const energy = normalizeNumber(calories);
  return [0, 300, 600].filter((from) => (from ? energy >= from : energy > 0)).length;
}

/** What the poster of a meal shows, as it is written there. */
export function recordPoster(record: FoodRecord) {
  const time = timeOf(record);
  const items = record.items ?? [];
  const macros = [
    { label: '蛋白质', grams: toWhole(record.total_protein), color: '#3b82f6' },
    { label: '碳水', grams: toWhole(record.total_carbs), color: '#eab308' },
    { label: '脂肪', grams: toWhole(record.total_fat), color: '#f97316' },
  ];
  return {
    meal: getMealTypeLabel(record.meal_type || 'lunch'),
    day: time ? String(time.getDate()) : '--',
    month: time ? MONTHS[time.getMonth()]! : '--',
    energy: grouped(toWhole(record.total_calories)),
    level: energyLevel(record.total_calories),
    macros,
    /** Without any, the bar shows its colours all the same. */
    shares: macros.some(({ grams }) => grams > 0) ? macros.map(({ grams }) => grams) : [1, 1, 1],
    foods: items.slice(0, FOODS_SHOWN).map(posterFood),
    more: Math.max(0, items.length - FOODS_SHOWN),
  };
}

function posterFood(item: FoodRecordItem) {
  const amount = `${toWhole(eatenGrams(item))}g · ${toWhole(eatenAmount(item, 'calories'))} kcal`;
  const share = `（${amountText(eatenPercent(item.ratio))}%）`;
  // Name and share have what the amount leaves of the line.
  const room = 20.5 - amount.length * 0.5 - share.length * 0.6;
  return { name: cutToWidth(item.name?.trim() || '食物', room), share, amount };
}
