import type { Conditions } from '../../body/conditions';
import { foodNamed } from '../../food/foodNames';
import { foodsInText, type MentionedFood } from '../../food/foodsInText';
import { nutrientsOf, type Food } from '../../food/foodTable';
import { sumNutrients, type FoodNutrients } from '../../food/nutrients';
import { dietFor } from '../../food/personalDiet';
import { calledBy } from './facts/called';
import { withFoods } from './facts/facts';
import { WITH_A_MEAL } from './facts/whyNot';
import { cardOfFood, isOnCards, linesFor } from './foodCards';
import { LACTOSE_FREE } from './foodFigures';
import { MEDICINE } from './medicineNames';
import { toldWith } from './reading';
import { suitOf } from './suitOf';
import { Standing, standingOf } from './verdicts';

/** One of several things to eat or drink, as it suits somebody. */
export interface Option {
  name: string;
  /** What the food table takes it for. */
  food?: Food;
  /** Of a usual portion. */
  nutrients: FoodNutrients;
  standing: Standing;
  /** As it suits everybody. */
  usual: Standing;
  /** What they do without and it has: 虾. */
  has?: string;
  /** What an illness says of it. */
  says?: string;
  /** How they have it. */
  how: string;
}

export function optionFor(name: string, conditions: Conditions): Option {
  const { food: called, how: otherwise } = calledBy(name);
  const foods = foodsInText(called);
  const names = foods.map(({ food }) => food.name);
  const card = cardOfFood(
    called,
    foods.map(({ food }) => food),
  );
  const usual = card?.block.says ?? '';
  const onCard = card ? linesFor(card.block, conditions).map(([, says]) => says) : [];
  const known = [called, ...(card?.isOfName ? [] : names), SALTED.test(called) ? '酱肉' : ''].join(' ');
  const { named } = suitOf(known, conditions, toldWith(known, conditions), card !== undefined);
  const [says] = [...onCard, ...(named ? [named] : [])].sort(
    (one, other) => standingOf(one) - standingOf(other),
  );
  // What a table forbids it tells how to replace, not how to have; and "软饭、面条、馒头都行" speaks of more than the one.
  const isOfThis = says === named && /^(?:可以|要)(?![^。]*(?:：|都行|它们))/.test(says ?? '');
  const isHow = says && (onCard.includes(says) || isOfThis);
  const how = (isHow && howIn(says)) || otherwise || howIn(usual);
  const care = onCard.length ? undefined : careWithMeal(foods, conditions);
  const has = thingLeftOut(name, conditions);
  return {
    name,
    food: foods[0]?.food,
    nutrients: sumNutrients(foods.map(({ food, grams }) => nutrientsOf(food, grams))),
    standing: has
      ? Standing.Never
      : Math.min(
          says ? standingOf(says) : Standing.Fine,
          despiteIllness(called, conditions, onCard.length > 0),
        ),
    usual: standingOf(usual),
    has,
    says,
    how: fitting([how, care].filter(Boolean).join('；'), called, card?.isOfName ? [] : foods, conditions),
  };
}

/** What a table says of salted food holds for it. */
const SALTED = /^[卤酱腊腌]/;

const MEALS = ['bowl', 'main', 'protein', 'meal'];

const careWithMeal = (foods: MentionedFood[], { has }: Conditions) =>
  foods.some(({ food: { course, group } }) => MEALS.includes(course ?? group))
    ? WITH_A_MEAL.find(([matter]) => has.has(matter))?.[1]
    : undefined;

/** Where an illness, a time of life or a medicine rules a food out of which nothing else is known. */
function despiteIllness(food: string, conditions: Conditions, isOnCard: boolean) {
  const against = dietFor(conditions)
    .ruledOut([food])
    .find(({ because }) => !leftOutBy(because) && !(isOnCard && isOnCards(because)));
  if (against) return against.has ? Standing.Little : Standing.Not;
  // Of most medicines nobody here knows whether it changes what they do.
  const mayClash =
    food.includes('柚') && [...conditions.notes, ...conditions.unknown].some((note) => MEDICINE.test(note));
  return mayClash ? Standing.Rather : Standing.Fine;
}

/** Without what they don't eat ("肉和菜多放"), and what a dish that is only like it is made of: "紫菜撕一小片". */
function fitting(how: string, called: string, foods: MentionedFood[], conditions: Conditions) {
  const { allowsName } = dietFor(conditions);
  const parts = foods
    .filter(({ food: { name, otherNames } }) => name !== called && !otherNames.includes(called))
    .flatMap(({ food: { name } }) => [...name].map((_, at) => name.slice(at, at + 2)))
    .filter((part) => part.length > 1 && foodNamed(part) && !called.includes(part));
  const clauses = withFoods(how, (food) => allowsName([food])).split(/(?<=[，；])/);
  const fit = clauses.filter(
    (clause) => (allowsName([clause]) || WARNS.test(clause)) && !parts.some((part) => clause.includes(part)),
  );
  const said = fit.join('').replace(/[，；]$/, '');
  return fit.length < clauses.length && said.length < ENOUGH ? '' : said;
}
const WARNS = /别|不|少/;

/** What a food has that somebody does without: "虾" of wonton. */
export function thingLeftOut(name: string, conditions: Conditions) {
  const { food, has: hidden } = calledBy(name);
  const diet = dietFor(conditions);
  const [against] = diet
    .ruledOut([food])
    // A little sugar of milk harms nobody.
    .filter(
      ({ because, has }) =>
        leftOutBy(because) && !(because.startsWith('乳糖') && (has || LACTOSE_FREE.test(name))),
    )
    // "素米线" has none of what usually goes into it.
    .filter(({ because, has }) => !(has && because.startsWith('吃') && name.startsWith('素')));
  return against
    ? leftOutBy(against.because)
    : hidden.find((one) => diet.ruledOut([one]).some(({ because }) => leftOutBy(because)));
}

/** What somebody does without, as one says it. */
const DOES_WITHOUT = new Map([
  ['吃素', '肉'],
  ['吃纯素', '肉、蛋或奶'],
  ['不吃猪肉', '猪肉'],
  ['不吃麸质', '小麦'],
  ['乳糖不耐受', '乳糖'],
  ['有蚕豆病', '蚕豆'],
]);

/** "对虾过敏或忌口"; nothing where an illness speaks against a food. */
const leftOutBy = (because: string) =>
  /^对(.+?)过敏/.exec(because)?.[1]?.replace('麸质', '小麦') ?? DOES_WITHOUT.get(because);

const HOW_OFTEN =
  /^(?:平时|馋了)?(?:一天|一周|两周|半个月|一个月|偶尔)(?:最多)?[^，；]{0,5}[次回](?:就好)?[，；]?$/;
const ENOUGH = 10;

/** "能吃，一周一次，去皮四五块；烧鹅咸，酱少蘸。" without its verdict, and how often. */
function howIn(says: string) {
  const [first = '', second = ''] = says.replace(/^[^，。：]*[，：。]/, '').split('。');
  const how = first
    .split(/(?<=[，；])/)
    .filter((clause) => !HOW_OFTEN.test(clause))
    .join('')
    .replace(/[，；]$/, '');
  return how.length < ENOUGH && second ? [how, second].filter(Boolean).join('，') : how;
}
