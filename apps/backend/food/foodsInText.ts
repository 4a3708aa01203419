import { POTS, type ToldAmount, weighs } from './amounts';
import type { Mention } from './countedFoods';
import { findFood, type Food, type FoodGroup } from './foodTable';
import { isSaidOfAll, toldIn } from './mentions';
import { isOneDish } from './sameFood';
import { gramsOf } from './weights';

export interface MentionedFood {
  food: Food;
  /** As the writer calls it. */
  name: string;
  /** Of the edible part. */
  grams: number;
  /** Somebody said how much it was. */
  isCounted?: boolean;
}

/**
 * The foods that somebody had after a text, with their weights: "两个鸡蛋和一碗米饭". Amounts may stand before or
 * behind their food; without one the usual portion counts.
 */
export function foodsInText(text: string): MentionedFood[] {
  const { mentions, amounts } = toldIn(withoutParts(text));
  // "两个人点了水煮鱼和拍黄瓜", "每道就尝一口：海参、牛仔骨"
  const shared = amounts.filter(isSaidOfAll);
  const had = mentions
    .filter(({ role }) => role === 'had' || role === 'instead')
    .map((mention) => (mention.amounts.length ? mention : { ...mention, amounts: shared }));
  const dishes = had.filter(({ amounts }) => amounts.some(isShare)).length;
  return had
    .map((mention) => ({ ...mention, amounts: atTable(mention.amounts, dishes) }))
    .map(asWeighed)
    .map((mention) => ({
      food: mention.food,
      name: mention.name,
      grams: gramsTold(mention),
      isCounted: mention.amounts.length > 0,
    }));
}

/** "四个人吃" */
const isShare = ({ each, isVague }: ToldAmount) => each && isVague === true;

/** Dishes are ordered and pots filled for all who eat: one for five people is no fifth of a portion. */
function atTable(amounts: ToldAmount[], dishes: number) {
  const served = amounts.filter((amount) => !isShare(amount));
  if (!served.every(({ unit = '份' }) => `份盘${POTS}`.includes(unit))) return amounts;
  const least = served.some(({ unit }) => unit && POTS.includes(unit)) ? 1 : Math.min(0.5, 1.5 / dishes);
  return amounts.map((amount) =>
    isShare(amount) ? { ...amount, count: Math.max(amount.count, least) } : amount,
  );
}

/** "面条80克干的" are dried noodles, whatever bowl becomes of them. */
function asWeighed(mention: Mention): Mention {
  const { food, amounts } = mention;
  if (!amounts.some((amount) => amount.isDry && weighs(amount))) return mention;
  const dry =
    food.id === 'cooked-rice'
      ? findFood('rice')
      : food.course === 'bowl' && food.ingredients?.find(({ food }) => food.group === 'staple')?.food;
  return dry ? { ...mention, food: dry } : mention;
}

/** More of one food is a slip of the pen. */
const MOST_GRAMS = 10_000;

export function gramsTold(
  { food, grams, amounts }: Pick<Mention, 'food' | 'grams' | 'amounts'>,
  usual = grams,
) {
  const told = Math.round(gramsOf(food, amounts, usual));
  if (amounts.some(weighs)) return Math.min(MOST_GRAMS, told);
  // Such a number rather counts something else.
  const isTooMuch = told > mostOf(food) || (told * food.per100g.calories) / 100 > MOST_ENERGY;
  return isTooMuch ? (usual ?? food.portion.grams) : told;
}

const MOST_ENERGY = 3000;

/** Grams that somebody with a great appetite has at once. */
const MOST_BY_GROUP = new Map<FoodGroup, number>([
  ['beverage', 5000],
  ['soup', 3000],
  ['dairy', 3000],
  ['fruit', 3000],
  ['other', 100],
]);

const mostOf = ({ group, portion }: Food) => Math.max(portion.grams * 3, MOST_BY_GROUP.get(group) ?? 1500);

/** "一碗、两个" for foods that were named before, in their order. */
export function countedInOrder<Told extends MentionedFood>(foods: Told[], text: string) {
  const { amounts } = toldIn(text);
  return amounts.length === foods.length
    ? foods.map((told, index) => ({
        ...told,
        grams: gramsTold({ food: told.food, amounts: [amounts[index]!] }),
      }))
    : undefined;
}

/** "土豆烧牛肉（牛肉3块）" says what is in a dish; "牛肉饭（牛肉150克，米饭250克）" is known better by its parts. */
const withoutParts = (text: string) =>
  text
    .normalize('NFKC')
    .replace(/\(([干生熟])[的重]?\)/g, '$1重')
    .replace(/([^\s()，,。；;、:：]+)\s*\(([^()]+)\)/g, (whole, dish: string, parts: string) => {
      const inside = toldIn(parts).mentions;
      if (inside.length > 1 && inside.every(({ amounts }) => amounts.some(weighs))) return parts;
      // "一碗麻辣烫(土豆片、宽粉)"
      const isServed = (mention: Mention) =>
        isOneDish(mention) || (mention.food.ingredients && mention.amounts.length > 0);
      return inside.length && toldIn(dish).mentions.some(isServed) ? dish : whole;
    });
