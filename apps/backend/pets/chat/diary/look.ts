/*
 * Holds what the diary answers share: the Look handed to them, and the phrases for finds, counts
 * and gaps. Spans include both their ends, and the helpers count recorded days by distinct dates,
 * so several meals on one date are one day. Finds are expected from oldest to newest, since told
 * keeps the end of the list.
 */
import { getMealTypeLabel } from '@velmora/domain';
import { titleOf, type Meal } from '../../../nutrition/meals';
import { dayOf } from '../../../records/foodRecords';
import type { Reading } from '../reading';
import { type Had, mealCalled, mealsOf } from './diaryMeals';
import type { DiaryQuestion } from './diaryQuestion';
import { foodOf, pieceOf, type Wanted } from './kindsOfFood';
import type { Span } from './times';

export interface Look {
  reading: Reading;
  asked: DiaryQuestion;
  today: string;
  span: Span;
  meals: Meal[];
}

export const dates = (meals: Meal[]) => [...new Set(meals.map(dayOf))];
/**
 * Dates without a time are parsed as UTC, so each day has the same length and the result is whole:
 * the 18th to the 20th gives 3.
 */
export const lengthOf = ({ from, to }: Span) => (Date.parse(to) - Date.parse(from)) / 86_400_000 + 1;

/** What isn't recorded can't be told, and whoever asks should know how much that is. */
export function gaps({ reading, span }: Look) {
  const recorded = dates(mealsOf(reading.context, { span })).length;
  const days = lengthOf(span);
  // Of 7 days, 3 recorded ones bring the note and 4 don't; a single day never does.
  return days > 1 && recorded < days / 2 ? `${span.name}只记了 ${recorded} 天，没记的我看不到。` : '';
}

export const mealAsked = ({ eatenAt }: DiaryQuestion) => (eatenAt ? getMealTypeLabel(eatenAt[0]) : '');

export function nothingRecorded({ span, asked, reading }: Look) {
  // Looked up when a certain meal was asked for, to tell a missing meal from an empty span.
  const others = asked.eatenAt ? mealsOf(reading.context, { span }) : [];
  const meal = mealAsked(asked);
  if (!others.length) return `${span.name}还没有饮食记录。记下来，我就能告诉你。`;
  // Over several days a list of all other meals would be too long, so they are named for a single
  // day.
  if (span.from < span.to) return `${span.name}没有记${meal}。`;
  const stands = others.map((one) => `${getMealTypeLabel(one.meal_type)}的${titleOf(one)}`).join('，');
  return `${span.name}没有记${meal}，记着的是${stands}。`;
}

/** "5月3日早餐的珍珠奶茶" */
export const told = (had: Had[], today: string, most = 6) => {
  const some = had.slice(-most).map(({ meal, item }) => `${mealCalled(meal, today)}的${item.name}`);
  return `${had.length > most ? '最近的是' : ''}${some.join('、')}`;
};

/** "几个鸡蛋" are counted, "几次火锅" are meals. */
export function countOf(had: Had[], food: Wanted, unit = food.right && food.piece ? '个' : '次') {
  // Two items of one meal are one time, so meals are told apart by identity.
  const meals = new Set(had.map(({ meal }) => meal)).size;
  if (unit === '天') return `${dates(had.map(({ meal }) => meal)).length} 天`;
  if (/[样种]/.test(unit)) return `${new Set(had.map(({ item }) => item.name)).size} ${unit}`;
  if (/[次回顿]/.test(unit)) return `${meals} ${unit}`;
  if (unit === '克') return `${Math.round(had.reduce((sum, { grams }) => sum + grams, 0))} 克`;
  const pieces = had.reduce((sum, { item, grams }) => {
    const known = foodOf(item.name);
    const one = food.piece ?? (known && pieceOf(known));
    // Each find is rounded to halves and counts at least 0.5: 80 g of egg at 50 g apiece is 1.5.
    // Where the weight of one is unknown, the find counts as 1.
    return sum + (one ? Math.max(0.5, Math.round((2 * grams) / one) / 2) : 1);
  }, 0);
  return `${Math.round(pieces)} ${unit}`;
}
