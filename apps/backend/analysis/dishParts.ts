import type { AnalysisResultItem } from '@velmora/client';
import type { Mention } from '../food/countedFoods';
import { foodNamed } from '../food/foodNames';
import { gramsTold } from '../food/foodsInText';
import { renamed, reweighed, weightOf } from './knownItems';
import type { MealSubmission } from './submission';

/*
 * What is left of a dish of which some parts were had, and others not. All count the same, as nobody says how much
 * there was of each.
 */

/** Of 鸡腿饭: "饭剩了一半，鸡腿吃完了" */
export function withParts(dish: AnalysisResultItem, parts: Mention[], submission: MealSubmission) {
  const shares = parts.map(({ food, role, amounts }) =>
    amounts.length ? gramsTold({ food, amounts }, 100) / 100 : role === 'had' ? 1 : 0,
  );
  const share = shares.reduce((all, part) => all + part, 0) / parts.length;
  const [only, ...others] = parts.filter((_, index) => shares[index]);
  if (!only) return undefined;
  // "排骨吃了三块，汤没喝"
  if (!others.length && only.amounts.some(({ unit }) => unit))
    return reweighed(renamed(dish, only.name, submission), gramsTold(only));
  return reweighed(others.length ? dish : renamed(dish, only.name, submission), weightOf(dish) * share);
}

/** Of 青椒炒肉 without its 肉 there is 青椒. */
export function besideIt(dish = '', part: string) {
  const [beside = '', main] = dish.split(/[炒烧炖焖煮]/);
  return main?.endsWith(part) && foodNamed(beside) && beside !== '水' ? beside : undefined;
}

const PARTS_OF_EGG: [part: RegExp, rest: string, share: number][] = [
  [/^蛋黄$/, '鸡蛋白', 0.65],
  [/^蛋[白清]$/, '蛋黄', 0.35],
];

/** What there is of an egg without one of its parts. */
export function eggWithout(name: string) {
  const [, rest = '', share = 1] = PARTS_OF_EGG.find(([part]) => part.test(name)) ?? [];
  return rest
    ? (egg: AnalysisResultItem, submission: MealSubmission) =>
        reweighed(renamed(egg, rest, submission), weightOf(egg) * share)
    : undefined;
}
