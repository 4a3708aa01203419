import type { MealType } from '@velmora/client';
import { getMealTypeLabel, MEAL_TYPES } from '@velmora/domain';

const CALLED: [words: RegExp, meal: MealType][] = [
  [/早[饭上点八晨]|早餐|明早/, 'breakfast'],
  [/下午|零[食嘴]|点心|嘴馋/, 'afternoon_snack'],
  [/夜宵|宵夜|半夜|睡前|深夜/, 'evening_snack'],
  [/午[饭餐]|中午|晌午/, 'lunch'],
  [/晚[饭餐上]|[今昨]晚/, 'dinner'],
];

/** "中午吃了火锅，晚上吃点啥" asks for the evening. */
const HAD = /[^，,。；;！!？?]*(?:[吃喝](?:的是|了|过)|刚[吃喝])[^，,。；;！!？?]*/g;

/** The meal of which somebody speaks, first of all one that is still to come. */
export const mealNamed = (text: string): MealType | undefined =>
  mealIn(text.replace(HAD, '')) ?? mealIn(text);

const mealIn = (text: string) =>
  MEAL_TYPES.find((meal) => text.includes(getMealTypeLabel(meal))) ??
  CALLED.find(([words]) => words.test(text))?.[1];
