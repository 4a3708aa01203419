import { readCount } from '../analysis/countInWords';
import type { Food } from './foodTable';

/** How much of a food somebody speaks of: "三个", "一小碗", "200克", "一半". */
export interface Amount {
  count: number;
  /** Without one it is a share of the usual portion, or of another amount that was told. */
  unit?: string;
  /** Beside a usual piece or bowl. */
  size: number;
  /** "各一碗" is said of all that was named before. */
  each: boolean;
}

const GRAMS = new Map([
  ['克', 1],
  ['g', 1],
  ['毫升', 1],
  ['ml', 1],
  ['千克', 1000],
  ['公斤', 1000],
  ['kg', 1000],
  ['升', 1000],
  ['l', 1000],
  ['斤', 500],
  ['两', 50],
]);

/** What fits on them, in grams. */
const MOUTHFULS = new Map([
  ['勺', 15],
  ['汤匙', 15],
  ['茶匙', 5],
  ['筷子', 20],
  ['口', 20],
]);

/** Of a dish served on a plate, a part is a mouthful. */
const PARTS = '颗粒片块朵瓣格角';
const PIECES = `个只条根串张支枚段${PARTS}`;
const CONTAINERS = '瓶罐盒袋包听桶';
export const MEASURES = `${PIECES}${CONTAINERS}碗盘份杯勺把碟笼屉客例锅套顿壶筒扎`;

const SIZES = new Map([
  ['超大', 1.5],
  ['大', 1.3],
  ['小', 0.7],
]);

const NUMBER = String.raw`\d+(?:\.\d+)?`;
const COUNT = `${NUMBER}(?:[-~到至]${NUMBER})?|[大小]?半|十?几|[一二两三四五六七八九十百]+(?:点[一二三四五六七八九]+)?`;
const SIZE = '超大|[大中小整满]';
const UNIT = [...GRAMS.keys(), ...MOUTHFULS.keys(), '人份', `[${MEASURES}]`]
  .sort((a, b) => b.length - a.length)
  .join('|');

const shapes = {
  // 25块钱 buy something, but are no pieces of it.
  counted: `(各)?(${COUNT})(?:多|来)?\\s*(${SIZE})?(半)?(${UNIT})(?![a-z钱])(半)?`,
  sized: `(各)?()(${SIZE})()([${MEASURES}])()`,
  share: String.raw`(剩下?了?)?(?:(\d+|[一二三四五])(?:分之|[/⁄])(\d+|[一二三四五])|一半)(?:的|(${UNIT}))?(没[吃喝])?`,
  little: '一?点点|少许|少量',
  rest: '没有?[吃喝][完光]',
  times: String.raw`[x×*]\s*(\d{1,2})(?![a-z\d])`,
  // "鸡胸肉120" is a weight, "鸡蛋2" a number.
  bare: String.raw`(?<![\d.:])(\d{1,4})(?=$|[\s,，。;；、+)])`,
  people: '(\\d|[两三四五六七八])个?人(?:一起|分着?|合)?[吃喝分]',
};
const { counted, sized, share, little, rest, times, people, bare } = Object.fromEntries(
  Object.entries(shapes).map(([name, shape]) => [name, new RegExp(shape, 'y')]),
) as Record<keyof typeof shapes, RegExp>;

/** The amount that begins at a place of a text. */
export function readAmount(text: string, start: number): { length: number; amount: Amount } | undefined {
  const at = (pattern: RegExp) => {
    pattern.lastIndex = start;
    return pattern.exec(text);
  };
  const part = at(share);
  if (part) {
    const [{ length }, left, of, parts, unit, untouched] = part;
    const told = of && parts ? shareOf(of, parts) : 0.5;
    return { length, amount: { count: left || untouched ? 1 - told : told, unit, size: 1, each: false } };
  }
  const [bit] = at(little) ?? [];
  const [most] = at(rest) ?? [];
  const some = bit ?? most;
  if (some) return { length: some.length, amount: { count: bit ? 0.3 : 0.7, size: 1, each: false } };
  const [repeated, number] = at(times) ?? [];
  if (repeated) {
    return { length: repeated.length, amount: { count: Number(number), unit: '个', size: 1, each: false } };
  }
  const [shared, eaters = ''] = at(people) ?? [];
  if (shared) return { length: shared.length, amount: { count: 1 / readCount(eaters), size: 1, each: true } };
  const match = at(counted) ?? at(sized);
  if (!match) {
    const [digits] = at(bare) ?? [];
    if (!digits) return undefined;
    const count = Number(digits);
    return { length: digits.length, amount: { count, unit: count < 20 ? '个' : '克', size: 1, each: false } };
  }
  const [{ length }, each, count = '', size = '', half, unit = '', more] = match;
  const total = (count ? readCount(count) : 1) * (half ? 0.5 : 1) + (more ? 0.5 : 0);
  return { length, amount: { count: total, unit, size: SIZES.get(size) ?? 1, each: Boolean(each) } };
}

/** Chinese names the whole first: "三分之一" is 1/3. */
function shareOf(first: string, second: string) {
  return /\d/.test(first) ? Number(first) / Number(second) : readCount(second) / readCount(first);
}

const weighs = ({ unit = '' }: Amount) => GRAMS.has(unit);

/** The part of it that was had, where no more was said. */
export const shareOfAll = (amounts: Amount[]) =>
  amounts.length && amounts.every(({ unit }) => !unit)
    ? amounts.reduce((all, { count }) => all * count, 1)
    : undefined;

/** All that was said of one food: a weight is surer than a piece, a piece surer than a bowl. */
export function gramsOf(food: Food, amounts: Amount[]) {
  const shares = amounts.filter(({ unit }) => !unit).reduce((all, { count }) => all * count, 1);
  const told = amounts.filter(({ unit }) => unit);
  const weight = told.find(weighs);
  const others = told.filter((amount) => amount !== weight);
  const surest = weight ?? others.find(({ unit = '' }) => PIECES.includes(unit)) ?? others[0];
  if (!surest) return food.portion.grams * shares;
  // On two bottles stands what is in one of them.
  const containers = weight && others.find(({ unit = '' }) => CONTAINERS.includes(unit));
  return gramsIn(food, surest) * (containers?.count ?? 1) * shares;
}

function gramsIn(food: Food, { count, unit = '', size }: Amount) {
  const weight = GRAMS.get(unit);
  const isBought = unit === '两' || unit === '斤';
  // "二两面" is a bowl: what is weighed is the flour or the rice.
  if (isBought && food.group === 'staple' && food.course === 'bowl') {
    return (food.portion.grams * count * GRAMS.get(unit)!) / 100;
  }
  // Crayfish are weighed with their shells.
  const { ediblePercent = 100 } = food;
  if (weight) return count * weight * (isBought && ediblePercent <= 60 ? ediblePercent / 100 : 1);
  const piecesIn = (label: string) => Number.parseFloat(label) || 0.5;
  const named = food.portions.find(({ label }) => label.endsWith(unit));
  const usual = food.portion;
  if (named) return (named.grams / piecesIn(named.label)) * count * size;
  const mouthful = MOUTHFULS.get(unit);
  if (mouthful) return mouthful * count * size;
  if (!PIECES.includes(unit)) return usual.grams * count * size;
  if (PIECES.includes(usual.label.at(-1)!)) return (usual.grams / piecesIn(usual.label)) * count * size;
  return (PARTS.includes(unit) ? usual.grams / 6 : usual.grams) * count * size;
}
