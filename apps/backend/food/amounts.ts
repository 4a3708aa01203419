import { readCount } from '../analysis/countInWords';
import type { Food } from './foodTable';
import type { Role } from './roles';

/** How much of a food somebody speaks of: "三个", "一小碗", "200克", "一半". */
export interface Amount {
  count: number;
  /** Without one it is a share of the usual portion, or of another amount that was told. */
  unit?: string;
  /** Beside a usual piece or bowl. */
  size: number;
  /** "各一碗" is said of all that was named before. */
  each: boolean;
  /** "没吃完" leaves something, if nobody says how much. */
  isVague?: boolean;
  /** A number without a unit may be a price. */
  isBare?: boolean;
}

/** With what a text says of it. */
export interface ToldAmount extends Amount {
  role: Role;
  /** Which clause tells it: "苹果一个，咬了两口". */
  clause?: number;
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
const PARTS = '颗粒片块朵瓣格角根';
const PIECES = `个只条串张支枚段截${PARTS}`;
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
  counted: `(?<!花了\\d*)(各)?(${COUNT})(?:多|来)?\\s*(${SIZE})?(半)?(${UNIT})(?![a-z钱人毛气])(?!(?<=块)[一二三四五六七八九])(半)?`,
  sized: `(各)?()(${SIZE})()([${MEASURES}])()`,
  share: String.raw`(?:(\d+|[一二三四五])(?:分之|[/⁄])(\d+|[一二三四五])|一人一半|减半|对半分?|一?([大小多少])(?:半|部分)(?![${MEASURES}])|一半)(?:的|(${UNIT}))?`,
  little: '一?(?:点点|丢丢|点儿)|一点(?![一二三四五六七八九半心])|少许|少量',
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
    const [{ length }, of, parts, size, unit] = part;
    const told =
      of && parts ? shareOf(of, parts) : size ? readCount('大多'.includes(size) ? '大半' : '小半') : 0.5;
    return { length, amount: { count: told, unit, size: 1, each: false } };
  }
  const [bit] = at(little) ?? [];
  const [most] = at(rest) ?? [];
  const some = bit ?? most;
  if (some) {
    return { length: some.length, amount: { count: bit ? 0.3 : 0.7, size: 1, each: false, isVague: !bit } };
  }
  const [repeated, number] = at(times) ?? [];
  if (repeated) {
    return { length: repeated.length, amount: { count: Number(number), unit: '个', size: 1, each: false } };
  }
  const [shared, eaters = ''] = at(people) ?? [];
  if (shared)
    return {
      length: shared.length,
      amount: { count: 1 / readCount(eaters), size: 1, each: true, isVague: true },
    };
  const match = at(counted) ?? at(sized);
  if (!match) {
    const [digits] = at(bare) ?? [];
    if (!digits) return undefined;
    const count = Number(digits);
    return {
      length: digits.length,
      amount: { count, unit: count < 20 ? '个' : '克', size: 1, each: false, isBare: true },
    };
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
export const shareOfAll = (amounts: ToldAmount[]) =>
  amounts.length && amounts.every(({ unit }) => !unit) ? sharesIn(amounts) : undefined;

/** Of what is left over the rest was had. */
function sharesIn(amounts: ToldAmount[], since = 0) {
  const shares = amounts.filter(
    ({ unit, role, clause = 0 }) => !unit && role !== 'beside' && clause >= since,
  );
  // "对半切，自己一半同事一半"
  const told = shares.filter(({ isVague }) => !isVague);
  const last = told.findLast(({ role }) => role !== 'not') ?? told.at(-1);
  if (last) return last.role === 'not' ? 1 - last.count : last.count;
  return shares.reduce((all, { count }) => all * count, 1);
}

/** All that was said of one food: a weight is surer than a piece, a piece surer than a bowl. */
export function gramsOf(food: Food, amounts: ToldAmount[], before?: number) {
  const usual = before ?? food.portion.grams;
  const told = amounts.filter(
    (amount) => amount.unit && !(amount.isBare && weighs(amount) && amount.count < usual / 5),
  );
  const whole = told.filter(({ role }) => role === 'had' || role === 'instead');
  // Who goes on to say how much, knows better: "苹果一个，咬了两口".
  const later = whole.filter(({ clause }) => clause === whole.at(-1)!.clause);
  const had = whole.some(weighs) ? whole : later;
  const weight = had.findLast(weighs);
  const others = had.filter((amount) => amount !== weight);
  const surest = weight ?? others.find(({ unit = '' }) => PIECES.includes(unit)) ?? others[0];
  // On two bottles stands what is in one of them; "两个，一个100克".
  const [pieces, one] = others.filter(({ unit = '' }) => PIECES.includes(unit));
  const times = one?.count === 1 ? pieces : others.find(({ unit = '' }) => CONTAINERS.includes(unit));
  const sum = (role: Role) =>
    told
      .filter((amount) => amount.role === role && (amount.clause ?? 0) >= (surest?.clause ?? 0))
      .reduce((all, amount) => all + gramsIn(food, amount), 0);
  // "多加了一个荷包蛋" is one, where there was none.
  const start = before === undefined && sum('more') ? 0 : usual;
  const all = surest ? gramsIn(food, surest) * ((weight && times?.count) ?? 1) : start;
  const rest = all + sum('more') - sum('not');
  // Who leaves more than there was had another idea of it.
  return (rest > 0 ? rest : all) * sharesIn(amounts, surest?.clause);
}

/** "一颗白菜" is a whole one. */
const isPart = ({ group }: Food, unit: string) =>
  PARTS.includes(unit) && !(unit === '颗' && group === 'vegetable');

function gramsIn(food: Food, { count, unit = '', size }: Amount) {
  const weight = GRAMS.get(unit);
  const isBought = unit === '两' || unit === '斤';
  // "二两面" is a bowl: what is weighed is the flour or the rice.
  if (isBought && food.group === 'staple' && food.course === 'bowl') {
    return (food.portion.grams * count * GRAMS.get(unit)!) / 100;
  }
  // Crayfish are weighed with their shells.
  const { ediblePercent = 100 } = food;
  if (weight) return count * weight * (isBought && ediblePercent <= 50 ? ediblePercent / 100 : 1);
  const piecesIn = (label: string) => Number.parseFloat(label) || 0.5;
  const named = food.portions.find(({ label }) => label.endsWith(unit));
  const usual = food.portion;
  if (named) return (named.grams / piecesIn(named.label)) * count * size;
  const mouthful = MOUTHFULS.get(unit);
  if (mouthful) return mouthful * count * size;
  if (!PIECES.includes(unit)) return usual.grams * count * size;
  // "几块土豆" are no whole ones.
  const isCut = isPart(food, unit) && /[个条]$/.test(usual.label) && usual.grams >= 100;
  if (PIECES.includes(usual.label.at(-1)!) && !isCut)
    return (usual.grams / piecesIn(usual.label)) * count * size;
  // Three of them are no three dishes.
  return (
    (isPart(food, unit) || count > (/[个只]/.test(unit) ? 1 : 3) ? usual.grams / 6 : usual.grams) *
    count *
    size
  );
}
