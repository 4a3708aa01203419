import { gramsOf, MEASURES, readAmount, shareOfAll, type Amount } from './amounts';
import { likenessTo, searchFoods } from './foodSearch';
import { allFoods, type Food } from './foodTable';

export interface MentionedFood {
  food: Food;
  /** As the writer calls it. */
  name: string;
  /** Of the edible part. */
  grams: number;
  /** Somebody said how much it was. */
  isCounted?: boolean;
  /** They said only how much of it they had. */
  share?: number;
}

interface Named {
  food: Food;
  name: string;
}

/** An amount, or a few words with the foods that they name, if any. */
type Word = { amount: Amount } | { foods: Named[] };

interface Clause {
  /** Words with nothing between them. */
  groups: Word[][];
  /** Ends with a colon. */
  heading: boolean;
}

const gapPattern = /[\s+&()]+|还有|以及|外加|搭配|[和跟与加配就]/y;
const endPattern = /\s*([,，.。;；:：、!！?？~])\s*/y;

/** What people write around the foods of a meal. Two ways to read the same words would take for ever. */
const filler =
  '今天|昨天|早上|早晨|中午|下午|晚上|夜里|早餐(?!奶)|早饭|午餐(?!肉)|午饭|晚餐|晚饭|夜宵|宵夜|加餐|刚才|刚刚|大概|大约|左右|一些|若干|然后|另外|总共|一共|吃饭|涮了?|好多|[半全少微]糖|[三五七]分糖|[去少]冰|常温|点(?!心)|还?[少漏]了|漏掉了?|没有?(?:识别|认|算)(?:出来|到|进去)?|多了|我们?|[还又再也只吃喝来要了的是有约共]';
const fillers = new RegExp(`^(?:${filler})+|(?:${filler})+$`, 'g');

/** More of one food is a slip of the pen. */
const MOST_GRAMS = 10_000;

let names: Map<string, Food> | undefined;
let longestName = 0;

/** A food's own name wins over another's nickname. */
function foodNamed(name: string) {
  if (!names) {
    names = new Map();
    for (const key of ['similarNames', 'otherNames'] as const) {
      for (const food of allFoods()) for (const other of food[key]) names.set(other, food);
    }
    for (const food of allFoods()) names.set(food.name, food);
    longestName = Math.max(...[...names.keys()].map((known) => known.length));
  }
  return names.get(name);
}

/** The longest food name that begins here. Single characters stand in too many words to count. */
function nameAt(text: string, start: number) {
  for (let length = Math.min(longestName || 12, text.length - start); length > 1; length--) {
    const name = text.slice(start, start + length);
    if (foodNamed(name)) return name;
  }
  return '';
}

function readClauses(text: string) {
  const clauses: Clause[] = [{ groups: [[]], heading: false }];
  let phrase = '';
  const endPhrase = () => {
    const words = phrase.replace(fillers, '');
    if (words)
      clauses
        .at(-1)!
        .groups.at(-1)!
        .push({ foods: foodsInPhrase(words) });
    phrase = '';
  };
  const matchAt = (pattern: RegExp, at: number) => {
    pattern.lastIndex = at;
    return pattern.exec(text);
  };
  for (let at = 0; at < text.length;) {
    // "三杯鸡" isn't three cups of chicken.
    const name = nameAt(text, at);
    const counted = readAmount(text, at);
    const end = matchAt(endPattern, at);
    const gap = matchAt(gapPattern, at);
    if (name.length > (counted?.length ?? 0)) {
      phrase += name;
      at += name.length;
    } else if (counted) {
      endPhrase();
      clauses.at(-1)!.groups.at(-1)!.push({ amount: counted.amount });
      at += counted.length;
    } else if (end) {
      endPhrase();
      clauses.at(-1)!.heading = end[1] === ':' || end[1] === '：';
      clauses.push({ groups: [[]], heading: false });
      at += end[0].length;
    } else if (gap) {
      endPhrase();
      clauses.at(-1)!.groups.push([]);
      at += gap[0].length;
    } else {
      phrase += text[at++];
    }
  }
  endPhrase();
  return clauses;
}

/** A known name, else the dish that reads most like it, else the foods that are named inside. */
function foodsInPhrase(phrase: string): Named[] {
  // "韭菜鸡蛋馅" says what something is like.
  if (/[馅味]$/.test(phrase)) return [];
  // "加个卤蛋": a measure word alone means one.
  const bare = MEASURES.includes(phrase[0]!) ? phrase.slice(1) : phrase;
  for (const name of [phrase, bare]) {
    const food = foodNamed(name);
    if (food) return [{ food, name }];
  }
  const inside = namedInside(phrase);
  // "豆浆油条" are two things; "青椒肉丝" is a dish, as nobody eats a pepper by itself.
  const areApart = inside.length > 1 && inside.every(({ food }) => food.meals.length > 0);
  if (areApart && inside.reduce((sum, { name }) => sum + name.length, 0) === phrase.length) return inside;
  const [nearest] = searchFoods(phrase, 1);
  const nearestNames = nearest ? [nearest.name, ...nearest.otherNames, ...nearest.similarNames] : [];
  const likeness = likenessTo(phrase);
  if (nearest && nearestNames.some((name) => likeness(name) >= 0.6)) {
    // "酸奶没开": what follows the name says something else.
    const known = inside.findLast(({ food }) => food === nearest)?.name;
    const end = known ? phrase.lastIndexOf(known) + known.length : phrase.length;
    return [{ food: nearest, name: phrase.slice(0, end) }];
  }
  return inside;
}

/** The names of foods that stand in a text, whatever else it says. */
export function namedInside(phrase: string) {
  const inside: Named[] = [];
  for (let at = 0; at < phrase.length;) {
    const name = nameAt(phrase, at);
    if (name) inside.push({ food: foodNamed(name)!, name });
    at += name.length || 1;
  }
  return inside;
}

export const foodsNamed = (text: string) => [...new Set(namedInside(text).map(({ food }) => food))];

interface Mention extends Named {
  amounts: Amount[];
}

const isAmount = (word: Word): word is { amount: Amount } => 'amount' in word;
const amountsIn = (words: Word[]) => words.flatMap((word) => (isAmount(word) ? [word.amount] : []));
const namesFood = (word: Word) => !isAmount(word) && word.foods.length > 0;

/** Amounts stand before their foods or behind them; words that name no food have theirs, too. */
function mentionsIn(words: Word[], behind: boolean): Mention[] {
  const mentions: Mention[][] = [];
  let waiting: Amount[] = [];
  for (const word of words) {
    if (isAmount(word)) {
      if (behind) mentions.at(-1)?.at(-1)?.amounts.push(word.amount);
      else waiting.push(word.amount);
      continue;
    }
    // "一碗馄饨10个一杯豆浆": one of two belongs to what came before.
    if (waiting.length > 1) mentions.at(-1)?.at(-1)?.amounts.push(waiting.shift()!);
    mentions.push(word.foods.map((named, index) => ({ ...named, amounts: index === 0 ? waiting : [] })));
    waiting = [];
  }
  mentions
    .at(-1)
    ?.at(-1)
    ?.amounts.push(...waiting);
  return mentions.flat();
}

/** "米饭200克 鸡蛋两个" are two groups of their own, "米饭 200克 鸡蛋 两个" only make sense together. */
function mentionsInClause(groups: Word[][]) {
  const said = groups.filter((words) => words.some((word) => isAmount(word) || namesFood(word)));
  const apart = said.every((words) => words.some(namesFood));
  return (apart ? said : [said.flat()]).flatMap((group) => {
    // "食堂一碗粥": a place isn't counted.
    const words = group.slice(group.findIndex((word) => isAmount(word) || namesFood(word)));
    const [first, last] = [words[0], words.at(-1)];
    const behind = first && last && !isAmount(first) && (isAmount(last) || !apart);
    return mentionsIn(words, Boolean(behind));
  });
}

/** "火锅，吃了300克牛肉" tells what was in it. */
const isNamedByParts = ({ name, amounts }: Mention, all: Mention[]) =>
  !amounts.length &&
  /火锅$|^烧烤$|^烤串$/.test(name) &&
  (all.some(({ amounts, food }) => amounts.length && isRaw(food)) ||
    all.filter(({ food }) => isRaw(food)).length > 1);

const isRaw = ({ ingredients, group }: Food) => !ingredients && group === 'protein';

/** An amount that stands apart belongs to the food before it: "米饭，200克"; "各一碗" to all of them. */
function addAmounts(words: Word[], mentions: Mention[]) {
  const lastPhrase = words.findLastIndex((word) => !isAmount(word));
  for (const amount of amountsIn(words.slice(lastPhrase + 1))) {
    const meant = amount.each
      ? mentions.filter(({ amounts }) => !amount.unit || !amounts.length)
      : mentions.slice(-1);
    for (const { amounts } of meant) amounts.push(amount);
  }
}

/**
 * The foods that a sentence names, with their weights: "两个鸡蛋和一碗米饭". Amounts may stand before or
 * behind their food; without one the usual portion counts.
 */
export function foodsInText(given: string): MentionedFood[] {
  const text = given.normalize('NFKC').toLowerCase().replaceAll('俩', '两个').replaceAll('仨', '三个');
  let mentions: Mention[] = [];
  let heading: Mention[] = [];
  for (const clause of readClauses(withoutParts(text))) {
    const [first = [], ...others] = clause.groups;
    const isCounted = heading.length > 0 && first.length > 0 && first.every(isAmount);
    if (isCounted) addAmounts(first, mentions);
    const groups = isCounted ? others : clause.groups;
    const found = mentionsInClause(groups);
    if (!found.length) addAmounts(groups.flat(), mentions);
    // "减脂餐：鸡胸肉、糙米" is no third food.
    else if (!isCounted) mentions = mentions.filter((mention) => !heading.includes(mention));
    for (const mention of found) if (!isPartOf(mention, mentions.at(-1))) mentions.push(mention);
    heading = clause.heading ? found : [];
  }
  mentions.forEach(({ amounts }, index) => {
    const each = amounts.filter((amount) => amount.each && amount.unit);
    for (const other of mentions.slice(0, index)) if (!other.amounts.length) other.amounts.push(...each);
  });
  return mentions
    .filter((mention, index) => !isNamedByParts(mention, mentions) && !isRepeated(mention, index, mentions))
    .map(({ food, name, amounts }) => ({
      food,
      name,
      grams: grams(food, amounts),
      isCounted: amounts.length > 0,
      share: shareOfAll(amounts),
    }));
}

const grams = (food: Food, amounts: Amount[]) => Math.min(MOST_GRAMS, Math.round(gramsOf(food, amounts)));

const amountsInText = (text: string) => readClauses(text).flatMap(({ groups }) => amountsIn(groups.flat()));

/** "都只吃了一半" */
export const shareInText = (text: string) => shareOfAll(amountsInText(text));

/** "一碗、两个" for foods that were named before, in their order. */
export function countedInOrder<Told extends MentionedFood>(foods: Told[], text: string) {
  const amounts = amountsInText(text);
  return amounts.length === foods.length
    ? foods.map((told, index) => ({ ...told, grams: grams(told.food, [amounts[index]!]) }))
    : undefined;
}

/** "土豆烧牛肉（牛肉3块）" and "麻辣烫，有青菜、豆腐" say what is in a dish that counts as a whole. */
const withoutParts = (text: string) =>
  [
    /([^()，,。；;、\n]+)\(([^()]+)\)/g,
    /([^()，,。；;、\n]+)[，,]\s*(?:里面|其中)?(?:有|包括)([^。；;\n]+)/g,
  ].reduce(
    (all, pattern) =>
      all.replace(pattern, (whole, dish: string, parts: string) =>
        foodsInText(dish).at(-1)?.food.ingredients && foodsInText(parts).length ? dish : whole,
      ),
    text,
  );

/** "酸菜鱼吃了几块鱼" tells how much of it. */
function isPartOf({ name, amounts }: Mention, before?: Mention) {
  if (!before || before.amounts.length || !amounts.length) return false;
  if (before.name === name || !before.name.endsWith(name)) return false;
  before.amounts = amounts;
  return true;
}

/** "买了饺子，饺子吃了十个": the one with an amount is meant. */
const isRepeated = ({ food, amounts }: Mention, index: number, all: Mention[]) =>
  !amounts.length &&
  all.some((other, at) => other.food === food && at !== index && (other.amounts.length > 0 || at < index));
