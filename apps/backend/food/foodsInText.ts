import { weighs } from './amounts';
import type { Mention } from './countedFoods';
import { findFood, type Food } from './foodTable';
import { isOneDish, toldIn } from './mentions';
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
  // "两个人点了水煮鱼和拍黄瓜"
  const shared = amounts.filter(({ each, isVague }) => each && isVague);
  return mentions
    .filter(({ role }) => role === 'had' || role === 'instead')
    .map((mention) => (mention.amounts.length ? mention : { ...mention, amounts: shared }))
    .map(asWeighed)
    .map((mention) => ({
      food: mention.food,
      name: mention.name,
      grams: gramsTold(mention),
      isCounted: mention.amounts.length > 0,
    }));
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

export const gramsTold = (
  { food, grams, amounts }: Pick<Mention, 'food' | 'grams' | 'amounts'>,
  usual = grams,
) => Math.min(MOST_GRAMS, Math.round(gramsOf(food, amounts, usual)));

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
    .replace(/([^\s()，,。；;、:：]+)\s*\(([^()]+)\)/g, (whole, dish: string, parts: string) => {
      const inside = toldIn(parts).mentions;
      if (inside.length > 1 && inside.every(({ amounts }) => amounts.some(weighs))) return parts;
      return inside.length && toldIn(dish).mentions.some(isOneDish) ? dish : whole;
    });
