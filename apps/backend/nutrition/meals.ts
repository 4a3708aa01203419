import type { FoodRecordItemPayload, HomeMeal, MealType } from '@velmora/client';
import { getMealTypeLabel, MEAL_TYPES, toTenth } from '@velmora/domain';
import { eatenAmount, eatenGrams } from '@velmora/domain/eatenFood';
import { foodNamed } from '../food/foodNames';
import { findFood } from '../food/foodTable';
import { pictureOfMeal, standingOf } from '../food/mealPictures';
import { findPackagedFood } from '../food/packagedFoods';
import type { recordsOfDay } from '../records/foodRecords';

export type Meal = ReturnType<typeof recordsOfDay>[number];

/** How a day's energy is usually shared out: three meals and one snack, whenever that is. */
export const MEAL_SHARES: Record<MealType, number> = {
  breakfast: 0.25,
  morning_snack: 0.1,
  lunch: 0.35,
  afternoon_snack: 0.1,
  dinner: 0.3,
  evening_snack: 0.1,
};

/** In kcal. Above it the home shows a meal in red. */
export const mealTarget = (ofDay: number, type: MealType) => Math.round(ofDay * MEAL_SHARES[type]);

export function mealsOf(records: Meal[], energyOfDay: number, mayBeTooMuch = true): HomeMeal[] {
  return MEAL_TYPES.flatMap((type) => {
    const ofMeal = records.filter((record) => record.meal_type === type);
    const [first] = ofMeal;
    if (!first) return [];
    const calorie = energyEaten(ofMeal);
    const share = mealTarget(energyOfDay, type);
    const target = mayBeTooMuch ? share : Math.max(share, calorie);
    const pictures = [...new Set(ofMeal.flatMap(picturesOf))];
    return {
      type,
      name: `${getMealTypeLabel(type)} · ${shortTitle(ofMeal)}`,
      time: first.record_time.slice(11, 16),
      calorie,
      protein: sum(ofMeal, 'total_protein'),
      carbs: sum(ofMeal, 'total_carbs'),
      fat: sum(ofMeal, 'total_fat'),
      target,
      progress: percent(calorie, target),
      description: ofMeal.map(titleOf).join('；'),
      image_path: pictures[0],
      image_paths: pictures,
      primary_record_id: first.id,
      meal_record_entries: ofMeal.map((record) => ({
        id: record.id,
        title: titleOf(record),
        record_time: record.record_time,
        total_calories: record.total_calories,
        total_protein: record.total_protein,
        total_carbs: record.total_carbs,
        total_fat: record.total_fat,
        image_path: picturesOf(record)[0],
        image_paths: picturesOf(record),
      })),
    };
  });
}

function knownFood({ manual_source_id, matched_food_id, packaged_food_id, name }: FoodRecordItemPayload) {
  const id = manual_source_id ?? matched_food_id ?? packaged_food_id ?? '';
  // A package looks like what is in it.
  return findFood(id) ?? findPackagedFood(id)?.food.kin ?? foodNamed(name);
}

/** The foods of a meal, first the dish that it is called after. */
export function mainFirst(items: FoodRecordItemPayload[]) {
  const standing = (item: FoodRecordItemPayload) =>
    standingOf(eatenAmount(item, 'calories'), knownFood(item));
  return items
    .map((item) => ({ item, standing: standing(item) }))
    .sort((a, b) => b.standing - a.standing)
    .map(({ item }) => item);
}

/** Its photos, or those that somebody took of its foods; else how such a table or its main dish looks. */
export function picturesOf({ image_paths, items }: Meal) {
  const ofFoods = items.flatMap((item) => item.image_paths ?? []);
  const photos = image_paths ?? ofFoods.filter((address) => address.startsWith('/uploads/'));
  const [main] = mainFirst(items);
  if (photos.length || !main) return photos;
  // Better none than that of the rice beside it.
  if (!knownFood(main)) return main.image_paths ?? [];
  const foods = items.flatMap((item) => {
    const food = knownFood(item);
    return food ? [{ food, grams: eatenGrams(item) }] : [];
  });
  return [pictureOfMeal(foods)];
}

/** Fits on one line of the home. */
function shortTitle(records: Meal[]) {
  const [first, ...others] = mainFirst(records.flatMap(({ items }) => items)).map(({ name }) => name);
  return others.length ? `${first}等${others.length + 1}样` : (first ?? '');
}

export const titleOf = ({ items }: Meal) =>
  mainFirst(items)
    .map(({ name }) => name)
    .join('、');

/** In whole kcal, as people read it: else what was eaten and what is left don't add up to the target. */
export const energyEaten = (records: Meal[]) => Math.round(sum(records, 'total_calories'));

export function sum(
  records: Meal[],
  total: 'total_calories' | 'total_protein' | 'total_carbs' | 'total_fat',
) {
  return toTenth(records.reduce((all, record) => all + record[total], 0));
}

export function percent(current: number, target: number) {
  return target > 0 ? toTenth((current / target) * 100) : 0;
}
