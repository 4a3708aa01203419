import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { MentionedFood } from './foodsInText';
import { findFood, type Course, type Food } from './foodTable';

type Eaten = Pick<MentionedFood, 'food' | 'grams'>;

/** Whoever eats two eggs sees two; of rice there is one bowl, more or less full. */
const piecesOf = ({ food, grams }: Eaten) =>
  /^1 [个片根]/.test(food.portion.label) ? Math.max(1, Math.round(grams / food.portion.grams)) : 1;

/** How the picture of a whole table is called: 'corn_egg-2_milk'. */
export const nameOfMeal = (foods: Eaten[]) =>
  foods
    .map((eaten) => {
      const pieces = piecesOf(eaten);
      return pieces > 1 ? `${eaten.food.id}-${pieces}` : eaten.food.id;
    })
    .join('_');

/** A table is the same in whatever order its dishes are told. */
const sorted = (name: string) => name.split('_').sort().join('_');

/** The files of all that were drawn. */
const tables = new Map(
  readdirSync(join(import.meta.dirname, 'meals')).map((file) => [sorted(file.replace('.webp', '')), file]),
);

/** What is on such a picture. */
export function mealCalled(name: string): MentionedFood[] {
  return name.split('_').flatMap((part) => {
    const [, id = '', pieces = '1'] = /^(.+?)(?:-(\d+))?$/.exec(part)!;
    const food = findFood(id);
    return food ? [{ food, name: food.name, grams: food.portion.grams * Number(pieces) }] : [];
  });
}

/** Nobody calls a meal after its rice or its drink while there is a dish. */
const GO_WITH_A_DISH: (Course | undefined)[] = ['staple', 'egg', 'drink'];

/** How much a food stands for its meal. */
export const standingOf = (energy: number, food?: Food) =>
  GO_WITH_A_DISH.includes(food?.course) ? energy / 3 : energy;

/** The dish that a meal is called after comes first. */
export function mainFirst<T extends Eaten>(foods: T[]) {
  const standing = ({ food, grams }: Eaten) => standingOf(food.per100g.calories * grams, food);
  return [...foods].sort((a, b) => standing(b) - standing(a));
}

/** The whole table, where it was drawn; else the main dish. */
export const pictureOfMeal = (foods: Eaten[]) =>
  `/pictures/${tables.get(sorted(nameOfMeal(foods))) ?? mainFirst(foods)[0]!.food.picture}`;

/** What a picture of ours shows, given its file name; nothing for other files. */
export function foodsOnPicture(file: string) {
  const [, name] = /^([\w-]+)\.webp$/.exec(file) ?? [];
  return name ? mealCalled(name) : [];
}
