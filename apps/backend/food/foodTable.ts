import type { MealType } from '@velmora/client';
import { DISHES } from './dishes';
import { KINDS } from './foodKinds';
import { INGREDIENT_SERVINGS, INGREDIENT_VALUES } from './ingredients';
import { nutrientsBy, nutrientsFor, type FoodNutrients } from './nutrients';

/** The tabs of the food catalogue. */
export type FoodGroup =
  | 'staple'
  | 'protein'
  | 'vegetable'
  | 'fruit'
  | 'dairy'
  | 'beverage'
  | 'soup'
  | 'snack'
  | 'meal'
  | 'other';

/** Place in a meal. A bowl is one by itself; a bite is breakfast in the hand; a treat comes between meals. */
export type Course =
  | 'bowl'
  | 'porridge'
  | 'bite'
  | 'egg'
  | 'staple'
  | 'main'
  | 'side'
  | 'soup'
  | 'drink'
  | 'fruit'
  | 'treat';

interface Portion {
  /** '1 碗', '15 个' */
  label: string;
  /** Of the edible part. */
  grams: number;
}

export interface Food {
  id: string;
  name: string;
  otherNames: string[];
  /** Names of other foods that are close enough to count as this one. */
  similarNames: string[];
  group: FoodGroup;
  /** Missing for what is only cooked with. */
  course?: Course;
  /** The meals it suits; empty when nobody would suggest it as it is. */
  meals: MealType[];
  /** The usual one. */
  portion: Portion;
  /** All, the usual one first. */
  portions: Portion[];
  /** Of the weight on the table, where bones, shells or peel matter. */
  ediblePercent?: number;
  /** '去骨' */
  edibleReason?: string;
  /** What a portion of a dish is cooked with. */
  ingredients?: { food: Food; grams: number }[];
  /** File name in `pictures/`. */
  picture: string;
  per100g: FoodNutrients;
}

const mealsByLetter: Record<string, MealType[]> = {
  B: ['breakfast'],
  L: ['lunch'],
  D: ['dinner'],
  S: ['morning_snack', 'afternoon_snack', 'evening_snack'],
  E: ['evening_snack'],
};

const linesOf = (text: string) => text.split('\n').filter(Boolean);
const columnsOf = (line: string) => line.split('|').map((column) => column.trim());
const wordsOf = (text = '') => text.split(' ').filter(Boolean);

function readNames(column = '') {
  const [otherNames, similarNames] = column.split('/');
  return { otherNames: wordsOf(otherNames), similarNames: wordsOf(similarNames) };
}

function readPortions(column: string) {
  const portions = column.split(', ').map((text) => {
    const end = text.lastIndexOf(' ');
    return { label: text.slice(0, end), grams: Number(text.slice(end)) };
  });
  return { portion: portions[0]!, portions };
}

const readMeals = (letters: string) => [...letters].flatMap((letter) => mealsByLetter[letter] ?? []);

function readEdible(column?: string) {
  if (!column) return {};
  const [percent, edibleReason] = column.split(' ');
  return { ediblePercent: Number(percent), edibleReason };
}

function ingredientNutrients(line: string) {
  const [, , ...amounts] = line.split(' ').filter(Boolean);
  return nutrientsBy((_, index) => Number(amounts[index]));
}

function readIngredients() {
  const servings = new Map(
    linesOf(INGREDIENT_SERVINGS).map((line) => {
      const [id = '', ...columns] = columnsOf(line);
      return [id, columns];
    }),
  );
  return Object.entries(INGREDIENT_VALUES).flatMap(([group, values]) =>
    linesOf(values).map((line): Food => {
      const id = line.slice(0, line.indexOf(' '));
      const name = line.slice(id.length).trimStart().split(' ', 1)[0]!;
      const [names, portions = group === 'other' ? '1 勺 10' : '1 份 100', meals = '', edible] =
        servings.get(id) ?? [];
      const [letters = '', course] = meals.split(' ');
      let per100g: FoodNutrients | undefined;
      return {
        id,
        name,
        ...readNames(names),
        group: group as FoodGroup,
        course: course as Course | undefined,
        meals: readMeals(letters),
        ...readPortions(portions),
        ...readEdible(edible),
        picture: `${id}.webp`,
        get per100g() {
          return (per100g ??= ingredientNutrients(line));
        },
      };
    }),
  );
}

/** Grams of each ingredient in the usual portion, as written in the table. */
function readRecipe(column: string) {
  return column.split(', ').map((text) => {
    const [id = '', grams] = text.split(' ');
    return { id, grams: Number(grams) };
  });
}

function dishNutrients(recipe: string, servedGrams: number, ingredients: Map<string, Food>) {
  const parts = readRecipe(recipe).map(({ id, grams }) => {
    const ingredient = ingredients.get(id);
    if (!ingredient) throw new Error(`The food table lacks the ingredient ${id}`);
    return { grams, per100g: ingredient.per100g };
  });
  const dryGrams = parts.reduce((sum, { grams, per100g }) => sum + grams * (1 - per100g.waterMl / 100), 0);
  return nutrientsBy((key) =>
    key === 'waterMl'
      ? (1 - dryGrams / servedGrams) * 100
      : parts.reduce((sum, { grams, per100g }) => sum + grams * per100g[key], 0) / servedGrams,
  );
}

function readDishes(ingredients: Map<string, Food>) {
  return DISHES.flatMap(({ group, course, rows }) =>
    linesOf(rows).map((line): Food => {
      const [id = '', name = '', names, portions = '', meals = '', recipe = '', edible] = columnsOf(line);
      const { portion, ...otherPortions } = readPortions(portions);
      let per100g: FoodNutrients | undefined;
      return {
        id,
        name,
        ...readNames(names),
        group,
        course,
        meals: readMeals(meals),
        portion,
        ...otherPortions,
        ...readEdible(edible),
        picture: `${id}.webp`,
        get ingredients() {
          return readRecipe(recipe).map(({ id: part, grams }) => ({ food: ingredients.get(part)!, grams }));
        },
        // Searching reads the names of all dishes, but the figures of few.
        get per100g() {
          return (per100g ??= dishNutrients(recipe, portion.grams, ingredients));
        },
      };
    }),
  );
}

/** How a kind of a food is called and what it is like. */
interface Kind {
  names: string[];
  food: Food;
}

function readKinds(foods: Food[]) {
  const named = new Map(foods.map((food) => [food.name, food]));
  return linesOf(KINDS).map((line): Kind => {
    const [whole = '', column, portions = '', calories, peeled] = columnsOf(line);
    const food = named.get(whole);
    if (!food) throw new Error(`The food table lacks ${whole}`);
    const names = wordsOf(column);
    const known = [food.name, ...food.otherNames, ...food.similarNames];
    food.similarNames.push(...names.filter((name) => !known.includes(name) && !named.has(name)));
    const own = readPortions(portions);
    const share = own.portion.grams / food.portion.grams;
    return {
      names,
      food: {
        ...food,
        portion: own.portion,
        portions: [
          ...own.portions,
          ...food.portions.filter((other) => !(isWhole(other) && own.portions.some(isWhole))),
        ],
        ingredients: food.ingredients?.map((part) => ({ ...part, grams: part.grams * share })),
        per100g: calories ? driedTo(food.per100g, Number(calories)) : food.per100g,
        ...(peeled && { ediblePercent: undefined, edibleReason: undefined }),
      },
    };
  });
}

/** Whatever word counts whole ones, a kind of its own has its own weight. */
const isWhole = ({ label }: Portion) => /[个只根条支张枚]$/.test(label);

/** The same with less water in it, or with more. */
function driedTo(per100g: FoodNutrients, calories: number) {
  const share = calories / per100g.calories;
  return nutrientsBy((key) =>
    key === 'waterMl' ? 100 - (100 - per100g.waterMl) * share : per100g[key] * share,
  );
}

let table: Map<string, Food> | undefined;
let kinds: Kind[] = [];

/** Read on first use, so that it costs the start nothing. */
function foodsById() {
  if (!table) {
    table = new Map(readIngredients().map((food) => [food.id, food]));
    for (const dish of readDishes(table)) table.set(dish.id, dish);
    kinds = readKinds([...table.values()]);
  }
  return table;
}

export const allFoods = (): Food[] => [...foodsById().values()];

/** They share the id and the picture of the food that they are a kind of. */
export const foodKinds = () => foodsById() && kinds;

export const findFood = (id: string): Food | undefined => foodsById().get(id);

/** Foods that suit a meal. */
export const foodsForMeal = (mealType: MealType) =>
  allFoods().filter((food) => food.meals.includes(mealType));

/** The part of a food's weight that is vegetables. */
export function vegetablesIn({ group, ingredients, portion }: Food) {
  if (!ingredients) return group === 'vegetable' ? 1 : 0;
  const greens = ingredients.filter(({ food }) => food.group === 'vegetable');
  return Math.min(1, greens.reduce((sum, { grams }) => sum + grams, 0) / portion.grams);
}

/** What a weight of edible food holds. */
export const nutrientsOf = (food: Food, grams = food.portion.grams) => nutrientsFor(food.per100g, grams);
