import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { MentionedFood } from './foodsInText';
import { allFoods, findFood } from './foodTable';

const drawn = new Set(readdirSync(join(import.meta.dirname, 'meals')));

const energyOf = ({ food, grams }: MentionedFood) => food.per100g.calories * grams;

/** Whoever eats two eggs sees two; of rice there is one bowl, more or less full. */
const piecesOf = ({ food, grams }: MentionedFood) =>
  /^1 [个片根]/.test(food.portion.label) ? Math.max(1, Math.round(grams / food.portion.grams)) : 1;

/** How the picture of a whole table is called: 'corn_egg-2_milk'. */
export const nameOfMeal = (foods: MentionedFood[]) =>
  foods
    .map((eaten) => {
      const pieces = piecesOf(eaten);
      return pieces > 1 ? `${eaten.food.id}-${pieces}` : eaten.food.id;
    })
    .join('_');

/** What is on such a picture. */
export function mealCalled(name: string): MentionedFood[] {
  return name.split('_').flatMap((part) => {
    const [, id = '', pieces = '1'] = /^(.+?)(?:-(\d+))?$/.exec(part)!;
    const food = findFood(id);
    return food ? [{ food, name: food.name, grams: food.portion.grams * Number(pieces) }] : [];
  });
}

/** The whole table, where it was drawn; else the dish with most of the energy. */
export function pictureOfMeal(foods: MentionedFood[]) {
  const table = `${nameOfMeal(foods)}.webp`;
  const [main] = [...foods].sort((a, b) => energyOf(b) - energyOf(a));
  return `/pictures/${drawn.has(table) ? table : main!.food.picture}`;
}

/** What a picture of ours shows, given its file name; nothing for other files. */
export function foodsOnPicture(file: string): MentionedFood[] {
  if (drawn.has(file)) return mealCalled(file.replace('.webp', ''));
  const foods = allFoods().filter(({ picture }) => picture === file);
  // Some foods share the picture of another one.
  const food = foods.find(({ id }) => file === `${id}.webp`) ?? foods[0];
  return food ? [{ food, name: food.name, grams: food.portion.grams }] : [];
}
