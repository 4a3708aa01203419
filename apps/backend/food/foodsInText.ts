import { likenessTo, searchFoods } from './foodSearch';
import { allFoods, type Food } from './foodTable';

export interface MentionedFood {
  food: Food;
  /** As the writer calls it. */
  name: string;
  /** Of the edible part. */
  grams: number;
}

interface Amount {
  count: number;
  unit: string;
  size: number;
}

type Token = { kind: 'amount'; amount: Amount } | { kind: 'phrase'; text: string } | { kind: 'break' };

const gramsByUnit: Record<string, number> = {
  克: 1,
  g: 1,
  毫升: 1,
  ml: 1,
  千克: 1000,
  公斤: 1000,
  kg: 1000,
  升: 1000,
  l: 1000,
  斤: 500,
  两: 50,
};

/** Words for one piece. Of a dish served on a plate, a piece is a mouthful. */
const pieceUnits = '个只颗粒枚片块根条串朵张瓣支段';
const servingUnits = '碗盘份杯瓶罐盒袋包勺把碟笼屉桶听客例锅套顿壶筒扎';

const amountPattern = new RegExp(
  `(半|\\d+(?:\\.\\d+)?|[一二两三四五六七八九十]+)(?:多|来)?\\s*(大|小)?(${Object.keys(gramsByUnit)
    .sort((a, b) => b.length - a.length)
    .join('|')}|[${pieceUnits}${servingUnits}])(?![a-z])(半)?`,
  'y',
);
const breakPattern = /[\s,，.。;；:：、!！+＋&（）()]+|还有|以及|外加|搭配|[和跟与加配]/y;

/** What people write around the foods of a meal. Two ways to read the same words would take for ever. */
const filler =
  '今天|昨天|早上|早晨|中午|下午|晚上|夜里|早餐|早饭|午餐|午饭|晚餐|晚饭|夜宵|宵夜|加餐|刚才|刚刚|大概|大约|左右|一点儿?|一些|少许|少量|然后|我们?|[还又再也吃喝点来要了的是约]';
const fillers = new RegExp(`^(?:${filler})+|(?:${filler})+$`, 'g');

/** More of one food is a slip of the pen. */
const MOST_GRAMS = 10_000;

const digits = '一二三四五六七八九';

export function readCount(text: string) {
  if (text === '半') return 0.5;
  if (/^\d/.test(text)) return Number(text);
  const value = (digit = '') => (digit === '两' ? 2 : digits.indexOf(digit) + 1);
  const [tens, ones] = text.split('十');
  return ones === undefined ? value(text) : (tens ? value(tens) : 1) * 10 + (ones ? value(ones) : 0);
}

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

function readAmount(text: string, start: number) {
  amountPattern.lastIndex = start;
  const match = amountPattern.exec(text);
  if (!match) return undefined;
  const [{ length }, count = '', size, unit = '', half] = match;
  const factor = { 大: 1.3, 小: 0.7 }[size ?? ''] ?? 1;
  return { length, amount: { count: readCount(count) + (half ? 0.5 : 0), unit, size: factor } };
}

function readTokens(text: string) {
  const tokens: Token[] = [];
  let phrase = '';
  const add = (...next: Token[]) => {
    const words = phrase.replace(fillers, '');
    if (words) tokens.push({ kind: 'phrase', text: words });
    tokens.push(...next);
    phrase = '';
  };
  for (let at = 0; at < text.length;) {
    // "三杯鸡" isn't three cups of chicken.
    const name = nameAt(text, at);
    const counted = readAmount(text, at);
    breakPattern.lastIndex = at;
    const gap = breakPattern.exec(text)?.[0];
    if (name.length > (counted?.length ?? 0)) {
      phrase += name;
      at += name.length;
    } else if (counted) {
      add({ kind: 'amount', amount: counted.amount });
      at += counted.length;
    } else if (gap) {
      // "鸡蛋 2个" and "200 克 米饭" belong together.
      add(...(gap.trim() ? [{ kind: 'break' as const }] : []));
      if (!gap.trim() && tokens.at(-1)?.kind === 'phrase') tokens.push({ kind: 'break' });
      at += gap.length;
    } else {
      phrase += text[at++];
    }
  }
  add();
  return tokens;
}

function gramsOf(food: Food, amount?: Amount) {
  if (!amount) return food.portion.grams;
  const { count, unit, size } = amount;
  const weight = gramsByUnit[unit];
  if (weight) return count * weight;
  const piecesIn = (label: string) => Number.parseFloat(label) || 0.5;
  const named = food.portions.find(({ label }) => label.endsWith(unit));
  const usual = food.portion;
  const inPieces = pieceUnits.includes(usual.label.at(-1)!);
  if (named) return (named.grams / piecesIn(named.label)) * count * size;
  if (!pieceUnits.includes(unit)) return usual.grams * count * size;
  if (inPieces) return (usual.grams / piecesIn(usual.label)) * count * size;
  return unit === '个' ? usual.grams * count * size : (usual.grams / 6) * count * size;
}

/** A known name, else the dish that reads most like it, else the foods that are named inside. */
function foodsInPhrase(phrase: string): Omit<MentionedFood, 'grams'>[] {
  // "加个卤蛋": a measure word alone means one.
  const bare = (pieceUnits + servingUnits).includes(phrase[0]!) ? phrase.slice(1) : phrase;
  for (const name of [phrase, bare]) {
    const food = foodNamed(name);
    if (food) return [{ food, name }];
  }
  const [nearest] = searchFoods(phrase, 1);
  const nearestNames = nearest ? [nearest.name, ...nearest.otherNames, ...nearest.similarNames] : [];
  const likeness = likenessTo(phrase);
  if (nearest && nearestNames.some((name) => likeness(name) >= 0.6)) {
    return [{ food: nearest, name: phrase }];
  }
  const inside: Omit<MentionedFood, 'grams'>[] = [];
  for (let at = 0; at < phrase.length;) {
    const name = nameAt(phrase, at);
    if (name) inside.push({ food: foodNamed(name)!, name });
    at += name.length || 1;
  }
  return inside;
}

/**
 * The foods that a sentence names, with their weights: "两个鸡蛋和一碗米饭". Amounts may stand before or
 * behind their food; without one the usual portion counts.
 */
export function foodsInText(text: string): MentionedFood[] {
  const tokens = readTokens(text.normalize('NFKC').toLowerCase());
  const used = new Set<Token>();
  const amountFor = (index: number) => {
    const before = tokens[index - 1];
    const behind = tokens[index + 1]?.kind === 'break' ? tokens[index + 2] : tokens[index + 1];
    const next = tokens[index + 1]?.kind === 'break' ? tokens[index + 3] : tokens[index + 2];
    if (before?.kind === 'amount' && !used.has(before)) return before;
    // An amount with a food right behind it belongs to that one, unless this text counts behind its foods.
    const countsBehind = tokens[0]?.kind === 'phrase' && tokens[1]?.kind === 'amount';
    return behind?.kind === 'amount' && (countsBehind || next?.kind !== 'phrase') ? behind : undefined;
  };
  return tokens.flatMap((token, index) => {
    if (token.kind !== 'phrase') return [];
    const foods = foodsInPhrase(token.text);
    const counted = foods.length > 0 ? amountFor(index) : undefined;
    if (counted) used.add(counted);
    return foods.map(({ food, name }) => ({
      food,
      name,
      grams: Math.min(MOST_GRAMS, Math.round(gramsOf(food, counted?.amount))),
    }));
  });
}
