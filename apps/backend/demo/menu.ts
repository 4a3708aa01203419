/*
 * Turns short lines of food ids into meals with names and grams. The menu texts are split once on
 * loading, but each line becomes a function that looks up its foods when called. Other demo code
 * takes a list by its kind, picks one entry per day with turnOf, and calls it to get the foods;
 * readMeal also serves lines written elsewhere.
 */
import type { MentionedFood } from '../food/foodsInText';
import { findFood } from '../food/foodTable';

/** What the demo account likes to eat; without grams the food's usual portion. */
const MENU = {
  breakfast: `
corn, egg, milk
whole-wheat-bread 80, fried-egg, latte
oatmeal, blueberry 60
vegetable-bun, soy-milk, tea-egg
millet-congee, pork-bun, tea-egg
rice-rolls 220, soy-milk
jianbing, soy-milk
yogurt-bowl
century-egg-congee, flower-roll 60
whole-wheat-sandwich, coffee
purple-potato, egg, milk
tofu-pudding, youtiao`,
  lunch: `
cooked-rice, shrimp-broccoli, tomato-egg-soup
tomato-egg-topped-rice
cooked-rice, kung-pao-chicken 180, garlic-broccoli 150
braised-chicken-rice 500
beef-noodle-soup
cooked-rice, hunan-pork 150, vinegar-cabbage 150
mixed-grain-rice, pan-fried-chicken-breast, blanched-choy-sum
shrimp-grain-bowl
curry-chicken-rice
lanzhou-noodles
spicy-hotpot-bowl
cooked-rice, mapo-tofu 200, mushroom-greens 180
cabbage-dumplings 280, smashed-cucumber 120
bibimbap
teriyaki-chicken-rice
cooked-rice, beef-potato-stew 220, stir-fried-sprouts 150
cooked-rice, pepper-pork-strips, hand-torn-cabbage 150`,
  dinner: `
cooked-rice 100, steamed-bass, garlic-leaf-lettuce 180
cooked-rice 120, garlic-scape-pork 160, seaweed-egg-soup
chicken-salad, corn
tomato-egg-noodles 480
cooked-rice 100, mushroom-chicken 180, stir-fried-greens 150
cooked-rice 120, home-style-tofu 200, stir-fried-spinach 150
sweet-potato, tuna-salad
cooked-rice 100, tomato-brisket 260, garlic-water-spinach 150
wonton-soup, wood-ear-salad 120
buckwheat-noodles
cooked-rice 100, shrimp-eggs 160, loofah-edamame 150
pumpkin-congee, cucumber-eggs 200, mantou 60
quinoa-salad, mushroom-soup
cooked-rice 120, tomato-eggs 220, kelp-tofu-soup`,
  feast: `
spicy-hotpot, plum-drink
cooked-rice 200, boiled-fish, dry-fried-beans
mala-xiangguo, cooked-rice 180, cola
grilled-fish, cooked-rice, edamame
pizza 260, grilled-wings, cola
lamb-skewers 180, spicy-crayfish 200, fried-noodles 300`,
  snack: `
apple
orange
yogurt
milk-tea 400
latte
almond
banana
strawberry 200
egg-tart
kiwi 160
fruit-cup
blueberry`,
};

export type Menu = keyof typeof MENU;

/**
 * The texts begin with a line break, and without trim that empty line would become a meal whose
 * lookup throws.
 */
const menu = Object.fromEntries(
  Object.entries(MENU).map(([kind, text]) => [kind, text.trim().split('\n').map(readMeal)]),
) as Record<Menu, (() => MentionedFood[])[]>;

/**
 * Hands out the shared list itself, so callers must not change it.
 */
export const mealsOn = (kind: Menu) => menu[kind];

/**
 * Another one each day until all had their turn. Neighbours on a list don't follow each other, as they are often
 * alike.
 */
export function turnOf<T>(choices: readonly T[], day: string, later = 0) {
  // Every choice gets its turn only if the step and the length share no divisor. A length
  // divisible by 5 therefore takes 3; one divisible by 15 would reach just a third of the list. An
  // empty list gives undefined.
  const step = choices.length % 5 === 0 ? 3 : 5;
  // A bare date parses as UTC midnight, so the division is whole. 2026-03-01 is day 20513: with 12
  // choices, 20513 × 5 % 12 = 1, and the next days give 6 and 11.
  return choices[((Date.parse(day) / 86_400_000) * step + later) % choices.length]!;
}

export const menus = () => Object.values(menu).flat();

/** The food table is opened when somebody eats, not when this file is read. */
export function readMeal(line: string) {
  return () =>
    line.split(', ').map((text): MentionedFood => {
      // The first space ends the id, which is why ids are written with hyphens.
      const [id = '', grams] = text.split(' ');
      const food = findFood(id);
      if (!food) throw new Error(`The food table lacks ${id}`);
      return { food, name: food.name, grams: grams ? Number(grams) : food.portion.grams };
    });
}
