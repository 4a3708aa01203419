/*
 * Words a meal for sharing: a title and a short description for cards, and a message that stands
 * on its own. All three take the record as it is and leave out what is empty.
 */
import type { FoodRecord } from '@velmora/client';
import { getMealTypeLabel, normalizeNumber, toWhole } from '@velmora/domain';
import { eatenGrams } from '@velmora/domain/eatenFood';
import { amountText } from '../../shared/amountTexts';

const energyText = ({ total_calories }: FoodRecord) => `${toWhole(total_calories)} kcal`;

const macroLine = ({ total_protein, total_carbs, total_fat }: FoodRecord) =>
  `蛋白质 ${amountText(total_protein)}g · 碳水 ${amountText(total_carbs)}g · 脂肪 ${amountText(total_fat)}g`;

export function shareTitle(record: FoodRecord) {
  const title = `${getMealTypeLabel(record.meal_type)}饮食记录`;
  // Below 0.5 the energy would round to 0 kcal, so the title goes without it.
  return normalizeNumber(record.total_calories) >= 0.5 ? `${title} · ${energyText(record)}` : title;
}

/** A few foods and the macros: a card has no room for more. */
export function shareDescription(record: FoodRecord) {
  // Blank names go before the cut to four, so they take no place.
  const names = (record.items ?? []).map(({ name }) => name?.trim()).filter(Boolean);
  return [names.slice(0, 4).join('、'), macroLine(record)].filter(Boolean).join('。');
}

/** The meal as a text of its own, which ends with the link. */
export function buildRecordShareMessage(record: FoodRecord, link?: string) {
  // Here the cut comes first: a food without a name keeps its place and is listed as 食物.
  const foods = (record.items ?? []).slice(0, 6).map((item) => {
    const grams = Math.round(eatenGrams(item));
    return `- ${item.name?.trim() || '食物'}${grams > 0 ? ` ${grams}g` : ''}`;
  });
  return [
    `${getMealTypeLabel(record.meal_type)} · ${energyText(record)}`,
    macroLine(record),
    record.description?.trim(),
    ...(foods.length ? ['食物明细:', ...foods] : []),
    link,
    '来自 Velmora',
  ]
    .filter(Boolean)
    .join('\n');
}
