import { addDays, getMealTypeLabel } from '@velmora/domain';
import { eatenAmount } from '@velmora/domain/eatenFood';
import { dayText } from '../../../insights/findings';
import type { Meal } from '../../../nutrition/meals';
import { dayOf, foodRecords } from '../../../records/foodRecords';
import type { PersonalContext } from '../../../server/context';
import type { DiaryQuestion } from './diaryQuestion';
import type { Wanted } from './kindsOfFood';

/** The meals that a question is about, in the order in which they were eaten. */
export const mealsOf = (
  context: PersonalContext,
  { span, eatenAt }: Pick<DiaryQuestion, 'span' | 'eatenAt'>,
): Meal[] =>
  context
    .own(foodRecords)
    .list({ from: span?.from, to: span?.to })
    .filter(({ meal_type }) => !eatenAt || eatenAt.includes(meal_type))
    .sort((one, other) => one.record_time.localeCompare(other.record_time));

export interface Had {
  meal: Meal;
  item: Meal['items'][number];
  /** Of what was asked for. */
  grams: number;
}

/** Where in some meals a food or a kind of food was eaten. */
export const hadIn = (meals: Meal[], food: Wanted): Had[] =>
  meals.flatMap((meal) =>
    meal.items.flatMap((item) => {
      const grams = food.gramsIn(item);
      return grams > 0 ? [{ meal, item, grams }] : [];
    }),
  );

/** "昨天", "5月9日" */
export const dayCalled = (date: string, today: string) =>
  ['今天', '昨天', '前天'].find((_, back) => addDays(today, -back) === date) ?? dayText(date);

/** "昨天晚餐" */
export const mealCalled = (meal: Meal, today: string) =>
  `${dayCalled(dayOf(meal), today)}${getMealTypeLabel(meal.meal_type)}`;

/** In whole units. */
export const amountIn = (items: Meal['items'], key: string) =>
  Math.round(items.reduce((sum, item) => sum + eatenAmount(item, key), 0));

/** The foods of some meals, the most frequent first. */
export function timesEaten(meals: Pick<Meal, 'items'>[]) {
  const times = new Map<string, number>();
  for (const { name } of meals.flatMap(({ items }) => items)) times.set(name, (times.get(name) ?? 0) + 1);
  return [...times].sort(([, a], [, b]) => b - a);
}
