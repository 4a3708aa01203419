/*
 * Checks the food data itself more than the code that reads it: the rows as written, then the
 * foods built from them, packaged ones included. Most tests collect the offenders and expect an
 * empty list or object, so a failure names the foods to look at. The limits are plausibility
 * bounds, not exact values. Rows and alcohol are parsed here once and shared by several tests.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { DISHES } from './dishes';
import { allFoods, findFood, foodKinds, foodsForMeal, nutrientsOf } from './foodTable';
import { INGREDIENT_SERVINGS, INGREDIENT_VALUES } from './ingredients';
import { NUTRIENT_KEYS, type FoodNutrients, type NutrientKey } from './nutrients';
import { allPackagedFoods, findPackagedFood } from './packagedFoods';

/** More than this in 100 g is a slipped decimal: the richest foods of the table lie just below. */
const mostPer100g: Record<NutrientKey, number> = {
  calories: 900,
  protein: 80,
  carbs: 100,
  fat: 100,
  waterMl: 100,
  fiber: 45,
  sugar: 100,
  saturatedFat: 55,
  cholesterolMg: 2600,
  sodiumMg: 40000,
  potassiumMg: 2000,
  calciumMg: 1000,
  ironMg: 60,
  magnesiumMg: 300,
  zincMg: 20,
  vitaminARaeMcg: 5000,
  vitaminCMg: 250,
  vitaminDMcg: 14,
  vitaminEMg: 30,
  vitaminKMcg: 600,
  thiaminMg: 1,
  riboflavinMg: 2.2,
  niacinMg: 18,
  vitaminB6Mg: 1.3,
  folateMcg: 450,
  vitaminB12Mcg: 30,
};

const rows = Object.values(INGREDIENT_VALUES)
  .flatMap((text) => text.split('\n').filter(Boolean))
  .map((line) => line.split(/ +/));
/**
 * Alcohol is the last column of the longest rows; where it's left out it counts as 0. Every row
 * gets an entry, so the map also tells which ids exist.
 */
const alcoholOf = new Map(
  rows.map(([id, ...columns]) => [id, Number(columns[NUTRIENT_KEYS.length + 1] ?? 0)]),
);

/** Empty when the figures can belong to one food. */
function faultsOf(per100g: FoodNutrients, alcohol = 0) {
  const { calories, protein, carbs, fat, waterMl, fiber, sugar, saturatedFat, sodiumMg } = per100g;
  // Fibre is part of the carbohydrates but counts 2 instead of 4. With 10 protein, 20 carbs of
  // which 5 fibre, and 5 fat: 40 + 60 + 10 + 45 = 155.
  const energy = 4 * protein + 4 * (carbs - fiber) + 2 * fiber + 9 * fat + 7 * alcohol;
  // Sodium is weighed as salt, 1000 mg making 2.5 g.
  const total = protein + carbs + fat + waterMl + alcohol + (sodiumMg / 1000) * 2.5;
  // The range is asked for and then negated, so that NaN is a fault too. Energy may be off by 9
  // percent, but by at least 4, which matters below some 44 kcal. Checks that pass leave false,
  // which the filter drops.
  return [
    ...NUTRIENT_KEYS.filter((key) => !(per100g[key] >= 0 && per100g[key] <= mostPer100g[key])),
    Math.abs(energy - calories) > Math.max(4, calories * 0.09) && `energy ${energy} against ${calories}`,
    (total > 101 || total < 85) && `parts weigh ${total}`,
    fiber + sugar > carbs + 0.1 && 'fibre and sugar against carbohydrates',
    saturatedFat > fat && 'saturated against all fat',
  ].filter(Boolean);
}

const faulty = (foods: { name: string; per100g: FoodNutrients; alcohol?: number }[]) =>
  Object.fromEntries(
    foods
      .map(({ name, per100g, alcohol }) => [name, faultsOf(per100g, alcohol)] as const)
      .filter(([, faults]) => faults.length > 0),
  );

test('every ingredient row is whole', () => {
  // The id, the nutrients and one column more; alcohol may follow as an extra one.
  const columns = NUTRIENT_KEYS.length + 2;
  expect(rows.filter((row) => row.length !== columns && row.length !== columns + 1)).toEqual([]);
});

test('the figures of every food fit each other', () => {
  const kinds = foodKinds().map(({ names: [name = ''], food }) => ({ ...food, name }));
  // Kinds are looked up by the id of their food, and alcohol shrinks with the calories: a kind
  // with half of them gets half the alcohol. The 1 avoids dividing by zero.
  const foods = [...allFoods(), ...kinds].map((food) => ({
    ...food,
    // What is weaker holds less of it.
    alcohol:
      ((alcoholOf.get(food.id) ?? 0) * food.per100g.calories) / (findFood(food.id)!.per100g.calories || 1),
  }));
  expect(faulty(foods)).toEqual({});
});

test('so do those on the labels', () => {
  expect(faulty(allPackagedFoods())).toEqual({});
});

test('a dish holds what its ingredients hold, the rest of its weight is water', () => {
  const congee = findFood('rice-congee')!;
  const rice = findFood('rice')!;
  const bowl = nutrientsOf(congee);
  expect(bowl.calories).toBeCloseTo(rice.per100g.calories * 0.4, 1);
  // The portion weighs 300 g with 40 g of rice in it. What isn't the dry part of the rice has to
  // be water.
  expect(bowl.waterMl).toBeCloseTo(300 - 40 * (1 - rice.per100g.waterMl / 100), 1);
  expect(nutrientsOf(congee, 150).calories).toBeCloseTo(bowl.calories / 2, 1);
});

test('a portion is something that a person eats', () => {
  const odd = allFoods().filter((food) => {
    const { calories, sodiumMg } = nutrientsOf(food);
    return food.meals.length > 0 && (food.portion.grams > 800 || calories > 900 || sodiumMg > 2500);
  });
  expect(odd.map(({ name }) => name)).toEqual([]);
});

test('no two foods share an id or a name', () => {
  const foods = allFoods();
  const named = foods.flatMap(({ name, otherNames, similarNames }) => [name, ...otherNames, ...similarNames]);
  const repeated = (texts: string[]) => texts.filter((text, index) => texts.indexOf(text) !== index);
  // Ids are taken from the written rows of both tables, so an ingredient and a dish can't share
  // one either.
  const written = [
    ...rows.map(([id]) => id!),
    ...DISHES.flatMap((section) => section.rows.split('\n').filter(Boolean)).map(
      (line) => line.split(' ')[0]!,
    ),
  ];
  expect(repeated(written)).toEqual([]);
  expect(repeated(named)).toEqual([]);
  expect(foods.length).toBeGreaterThan(300);
});

test('servings name ingredients of the table and read as intended', () => {
  const ids = INGREDIENT_SERVINGS.split('\n').flatMap((line) => line.split(' ')[0] || []);
  // Finds servings of unknown ingredients as well as those listed twice.
  expect(ids.filter((id, index) => !alcoholOf.has(id) || ids.indexOf(id) !== index)).toEqual([]);
  expect(allFoods().filter(({ portions }) => portions.some(({ grams }) => !(grams > 0)))).toEqual([]);
  expect(findFood('egg')).toMatchObject({
    portion: { label: '1 个', grams: 50 },
    ediblePercent: 88,
    edibleReason: '去壳',
    meals: ['breakfast', 'morning_snack', 'afternoon_snack', 'evening_snack'],
  });
});

test('every meal has foods to suggest', () => {
  expect(foodsForMeal('breakfast').length).toBeGreaterThan(50);
  expect(foodsForMeal('lunch').length).toBeGreaterThan(100);
  expect(foodsForMeal('evening_snack').length).toBeGreaterThan(50);
});

test('packages come in sizes of which some tell no weight', () => {
  expect(findPackagedFood('pure-milk')?.food.sizes).toEqual([
    { id: 'pure-milk-1', label: '250ml', value: 250, unit: 'ml' },
    { id: 'pure-milk-2', label: '1L', value: 1, unit: 'l' },
    { id: 'pure-milk-3', label: '家庭装' },
  ]);
  expect(findPackagedFood('frozen-dumplings-1')?.size.netWeightG).toBe(500);
  expect(allPackagedFoods().filter(({ kin }) => !kin)).toEqual([]);
});

test('every food has a picture, every picture a food', () => {
  const files = readdirSync(join(__dirname, 'pictures'));
  // Sets, because foods may share a picture; a file that no food uses fails as much as a missing
  // one.
  expect(new Set(allFoods().map(({ picture }) => picture))).toEqual(new Set(files));
});
