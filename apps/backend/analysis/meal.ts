import type { AnalysisResultItem, MealType } from '@velmora/client';
import { getMealTypeLabel } from '@velmora/domain';
import { eatenAmount, eatenPercent } from '@velmora/domain/eatenFood';
import { foodsInText } from '../food/foodsInText';
import { vegetablesIn } from '../food/foodTable';
import { nutrientsBy, sumNutrients, type FoodNutrients, type NutrientKey } from '../food/nutrients';
import type { Eater } from './eater';
import { weightOf } from './knownItems';

interface Circumstances {
  meal_type: MealType;
  diet_goal?: string;
  activity_timing?: string;
  /** What the person wrote of the meal, which may name a dish that the table knows by a part only. */
  words?: string;
}

/** All on which it depends what is said of a meal. */
export interface Meal extends Circumstances {
  foods: { name: string; nutrients: FoodNutrients }[];
  nutrients: FoodNutrients;
  /** Grams, also of those in dishes. */
  vegetables: number;
  eater: Eater;
}

export function mealOf(items: AnalysisResultItem[], circumstances: Circumstances, eater: Eater): Meal {
  const eaten = items.map((item) =>
    nutrientsBy((key) => eatenAmount({ ...item, ratio: item.ratio ?? 100 }, key)),
  );
  return {
    ...circumstances,
    foods: items.map(({ name = '' }, index) => ({ name, nutrients: eaten[index]! })),
    nutrients: sumNutrients(eaten),
    vegetables: vegetablesOf(items),
    eater,
  };
}

export const eatenResultGrams = (item: AnalysisResultItem) =>
  (weightOf(item) * eatenPercent(item.ratio)) / 100;

function vegetablesOf(items: AnalysisResultItem[]) {
  return items.reduce((sum, item) => {
    const [known] = foodsInText(item.name ?? '');
    return sum + (known ? vegetablesIn(known.food) * eatenResultGrams(item) : 0);
  }, 0);
}

export const isSnack = ({ meal_type }: Meal) => meal_type.endsWith('snack');
export const labelOf = ({ meal_type }: Meal) => getMealTypeLabel(meal_type);

/** How much of its share of the day the meal takes, with what was recorded for it before; above 1 it is red. */
export const shareTaken = ({ nutrients, eater }: Meal) =>
  eater.target > 0 ? (nutrients.calories + eater.recorded) / eater.target : 0;

export const isOver = (meal: Meal) => shareTaken(meal) > 1;

export const richest = ({ foods }: Meal, key: NutrientKey) =>
  foods.reduce((most, food) => (food.nutrients[key] > most.nutrients[key] ? food : most));

/** Whoever has had enough is told to swap, not to add. */
export function withMore({ eater }: Meal, nutrient: 'protein' | 'vitaminCMg', room: boolean) {
  const foods = eater.richIn(nutrient).slice(0, 2).join('或');
  if (!foods) return '';
  return room ? `，可以加些${foods}` : `，下次把一部分换成${foods}`;
}
