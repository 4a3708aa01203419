import type { Conditions } from '../../body/conditions';
import { MATTER_RULES } from '../../body/healthMatters';
import { allFoods, type Food } from '../../food/foodTable';
import { askedFoods, withoutFalseNames } from './askedFoods';
import { readBook, type Block } from './book';
import { inUsualWords } from './pieces';
import { isSaidTo, matterOf, PEOPLE } from './theirs';
import { whileGrowing } from './whileGrowing';

/** It tells of one food what everybody hears, and who hears something else, and begins with its name. */
export const isCard = ({ subject }: Pick<Block, 'subject'>) => subject === 'cards';

/** "能吃" comes after "少吃" and "别吃". */
const leniency = (says: string) =>
  /^(?:别|先别|不|一口)/.test(says) ? 0 : /^(?:少|最好|偶尔)/.test(says) ? 1 : 2;

interface Cards {
  byName: Map<string, Block>;
  /** All foods, as "酱牛肉" isn't what the card of 牛肉 speaks of. */
  names: RegExp;
}
let cards: Cards | undefined;

function readCards(): Cards {
  const all = readBook().blocks.filter(isCard);
  const byName = new Map(all.flatMap((card) => namesOf(card).map((name) => [inUsualWords(name), card])));
  const names = [...new Set([...all.flatMap(namesOf), ...allFoods().map(({ name }) => name)])];
  names.sort((one, other) => other.length - one.length);
  return { byName, names: new RegExp(names.join('|'), 'g') };
}

/** "乳清蛋白粉、蛋白粉": its own name, and what it is mostly called. */
export const namesOf = ({ asks }: Block) => asks[0]!.split('、');

/** The cards of all the foods that a text names, if each has one. */
export function cardsIn(text: string) {
  const { byName, names } = (cards ??= readCards());
  const asked = askedFoods(text);
  const named = withoutFalseNames(text).match(names) ?? asked.map(({ food }) => food.name);
  const found = [...new Set(named)].map((name) => byName.get(inUsualWords(name)));
  return found.length >= asked.length && found.every((card) => card !== undefined) ? found : [];
}

export const hasCard = (name: string) => (cards ??= readCards()).byName.has(inUsualWords(name));

/** "红烧", "清蒸" */
const COOKED = /^[红烧清蒸炖煮卤白切香煎炒酱焖水纯原味鲜]{0,3}$/;

/** The card of one thing to eat: its own, else that of what it ends in ("红烧牛腩"), else of what the food table takes it for. */
export function cardOfFood(name: string, foods: Food[]) {
  const { byName } = (cards ??= readCards());
  const ends = [...name]
    .map((_, at) => at)
    .find(
      (at) =>
        byName.has(inUsualWords(name.slice(at))) && name.length - at > 1 && COOKED.test(name.slice(0, at)),
    );
  const own = ends === undefined ? undefined : byName.get(inUsualWords(name.slice(ends)));
  if (own) return { block: own, isOfName: true };
  const most = foods.toSorted((one, other) => proteinOf(other) - proteinOf(one));
  const block = most.map((food) => byName.get(inUsualWords(food.name))).find((card) => card !== undefined);
  return block && { block, isOfName: false };
}
const proteinOf = ({ per100g, portion }: Food) => per100g.protein * portion.grams;

/** What a block says to people with what is with somebody. */
export function linesFor(block: Block, conditions: Conditions) {
  // What a card says of sugar holds in pregnancy, too.
  const isTold = (who: string) =>
    isSaidTo(who, conditions) || (isCard(block) && conditions.has.has(matterOf(who)!));
  return block.saysWith.filter(([who]) => isTold(who));
}

/** What is said to somebody, and to whom it is; the strictest first, where several things are with them. */
export function toldThem(block: Block, conditions: Conditions) {
  const says = conditions.growing ? whileGrowing(block.says) : block.says;
  const theirs = linesFor(block, conditions);
  if (!isCard(block)) {
    const [who, own = says] = theirs[0] ?? [];
    return { who: who ? [who] : [], says: own, isTheirs: theirs.length > 0 };
  }
  // A card has thought of everybody, and names those who hear something else.
  const own = theirs.toSorted(([, one], [, other]) => leniency(one) - leniency(other));
  const told = own.length > 1 ? own.map(([who, says]) => `${who}：${says}`).join('') : own[0]?.[1];
  return { who: PEOPLE, says: told ?? says, isTheirs: theirs.length > 0 };
}

/** Whether cards think of it: "有痛风", "肾不好". */
export const isOnCards = (told: string) =>
  ON_CARDS.some(({ because, words }) => because === told || words.test(told));
const ON_CARDS = MATTER_RULES.filter(({ matter }) => PEOPLE.some((who) => matterOf(who) === matter));
