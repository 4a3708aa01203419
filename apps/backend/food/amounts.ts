import { readCount } from '../server/countInWords';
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
  /** Each weighs so much: "75克的馒头". */
  isOfOne?: boolean;
  /** Into so many pieces a whole one was cut. */
  isCut?: boolean;
  /** Weighed before it was cooked. */
  isDry?: boolean;
  /** A number without a unit may be a price. */
  isBare?: boolean;
}

/** With what a text says of it. */
export interface ToldAmount extends Amount {
  role: Role;
  /** Which clause tells it. */
  clause: number;
}

export const GRAMS_BY_UNIT = new Map([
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
  ['盎司', 28],
  ['磅', 454],
]);

const MOUTHFULS = ['汤匙', '调羹', '茶匙', '筷子', '叉子', '口'];

/** Of a dish served on a plate, a part is a mouthful. */
export const PARTS = '颗粒片块朵瓣格角根牙';
export const PIECES = `个只贯条串签张支枚段截${PARTS}`;
export const CONTAINERS = '瓶罐盒袋包听桶';
const MEASURES = `${PIECES}${CONTAINERS}碗盘份杯勺把碟笼屉客例锅盆套顿壶筒扎球节`;

export const weighs = ({ unit = '' }: Amount) => GRAMS_BY_UNIT.has(unit);
/** In grams, where it was weighed. */
export const weightTold = ({ count, unit = '' }: Amount) => {
  const one = GRAMS_BY_UNIT.get(unit);
  return one && count * one;
};
export const isPieces = ({ unit = '' }: { unit?: string }) => unit !== '' && PIECES.includes(unit);

export const MEASURE = new RegExp(`[口${MEASURES}]`);

/** Filled for the table; who has one alone has an ordinary portion. */
export const POTS = '锅盆';

const SIZES = new Map([
  ['超大', 1.5],
  ['大', 1.3],
  ['小', 0.7],
]);

const NUMBER = String.raw`\d+(?:\.\d+)?`;
const COUNT = `${NUMBER}(?:[-~到至]${NUMBER})?|[大小]?半|十?几|[一二两三四五六七八九十百零]+(?:点[一二三四五六七八九]+)?`;
const SIZE = '超大|[大中小整满海]';
const UNIT = [...GRAMS_BY_UNIT.keys(), ...MOUTHFULS, '人份', `[${MEASURES}]`]
  .sort((a, b) => b.length - a.length)
  .join('|');

const shapes = {
  // "一根都没吃" is no amount, and 25块钱, but are no pieces of it.
  counted: `(?!(?<!其中|另外?|[剩有])(?:一(?:筷子|.)没(?:敢|能|想|舍得|好意思)?(?:[吃喝](?!完)|[动碰沾捞夹尝要放加给剩留])|一..?[都也]没))(?<!花了\\d*)(各)?(${COUNT})(?:多|来)?\\s*(${SIZE})?(半)?(${UNIT})(?![a-z钱人街路头]|月(?!饼)|气(?!泡)|毛(?![豆肚血])|小时|星期|礼拜)(?!(?<=块)(?!三[明文]|.[十百两])[一二三四五六七八九的])(半(?![斤两个碗]))?`,
  // "两客小笼" are dumplings.
  sized: `(?!小笼)(各)?()(${SIZE})()([${MEASURES}])(?!子)()`,
  share: String.raw`(?:(\d+|[一二三四五])(?:分之|[/⁄])(\d+|[一二三四五])|一人一半|减半(?!两)|对半(?!切)分?|一?([大小多少])一?(?:半|部分)(?![${MEASURES}])|一半)(?:的|(${UNIT}))?`,
  // "多算了一倍" leaves half of it.
  multiple: String.raw`双份|翻倍|翻一?番|加倍|一倍半|(?<=多[算了记写估]{1,2})一倍|(?:\d(?:\.\d)?|[两三四五])倍`,
  little: '一?(?:点点|丢丢|点儿)|一点(?![一二三四五六七八九半心没都也不])|少许|少量',
  // Also "米饭少一点"
  rest: '没有?[吃喝][完光]|少一?[点些]儿?(?=$|[\\s,，。])',
  // "量很小", "碗不大"
  small:
    '(?:分?量|个头|个儿|碗|盘子?|份)(?:也|都|很|挺|比较|有点|特别|真|太)*(?:小|少|不大|不多)(?=$|[\\s,，。的])|儿童[碗份餐]|吃得?比?较?(?:少|不多)|都是小的|小的那种|那种小的|小[个号只]的',
  bits: '没(?:怎么|太)[吃喝动]|没[吃喝动](?:几|多少|两)[口下筷勺]?子?',
  times: String.raw`[x×*]\s*(\d{1,2})(?![a-z\d])`,
  // "鸡胸肉120" is a weight, "鸡蛋2" a number.
  bare: String.raw`(?<![\d.:])(?:\d{1,4}|[一二两三四五六七八九]百(?:[一二三四五六七八九]十?[一二三四五六七八九]?)?|[二三四五六七八九]十[一二三四五六七八九]?)(?=$|[\s,，。;；、+)整左出顶撑就吧了呢哈啊的是没])`,
  people:
    '(?:分着|平分|对半(?!切))(?:[吃喝]|了)?|(?<=[和跟与同][^,，。和跟]{1,5})(?:合点|[分拼合])了?(?=[一半两]|$|[\\s,，。])|[分拼]的(?=$|[,，。])|(?:一家)?(\\d|[两三四五六七八])(?:(?:个?人|口[人子]?)(?:一起|分着?|合|平)?(?:[吃喝分拼夹点啃嗦撸剥干炫]|消灭|解决|的量)|(?:个人|口[人子])(?=$|[,，。:]|一[桶份碗盘锅盆瓶包袋盒杯]))',
};
const { counted, sized, share, multiple, little, rest, small, bits, times, people, bare } =
  Object.fromEntries(Object.entries(shapes).map(([name, shape]) => [name, new RegExp(shape, 'y')])) as Record<
    keyof typeof shapes,
    RegExp
  >;

const FACTORS = new Map([
  ['一倍', 0.5],
  ['一倍半', 1.5],
]);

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
    return { length, amount: { count: told, unit, size: 1, each: part[0].startsWith('一人') } };
  }
  const [factor] = at(multiple) ?? [];
  if (factor) {
    const count = FACTORS.get(factor) ?? readCount(/^[\d.三四五]+/.exec(factor)?.[0] ?? '两');
    return { length: factor.length, amount: { count, size: 1, each: false } };
  }
  for (const [pattern, count, isVague] of [
    [little, 0.3, false],
    [rest, 0.7, true],
    [small, 0.7, true],
    [bits, 0.2, true],
  ] as const) {
    const [some] = at(pattern) ?? [];
    if (some) return { length: some.length, amount: { count, size: 1, each: false, isVague } };
  }
  const [repeated, number] = at(times) ?? [];
  if (repeated) {
    return { length: repeated.length, amount: { count: Number(number), unit: '份', size: 1, each: false } };
  }
  const [shared, eaters = '两'] = at(people) ?? [];
  if (shared)
    return {
      length: shared.length,
      amount: { count: 1 / readCount(eaters), size: 1, each: true, isVague: true },
    };
  const match = at(counted) ?? at(sized);
  if (!match) {
    const [digits] = at(bare) ?? [];
    if (!digits) return undefined;
    const count = readCount(digits);
    return {
      length: digits.length,
      amount: { count, unit: count < 20 ? '个' : '克', size: 1, each: false, isBare: true },
    };
  }
  const [{ length }, each, count = '', size = '', half, unit = '', more] = match;
  const total = (count ? readCount(count) : 1) * (half ? 0.5 : 1) + (more ? 0.5 : 0);
  const isOfOne = !count && !half && !more;
  return { length, amount: { count: total, unit, size: SIZES.get(size) ?? 1, each: Boolean(each), isOfOne } };
}

/** Chinese names the whole first: "三分之一" is 1/3. */
function shareOf(first: string, second: string) {
  return /\d/.test(first) ? Number(first) / Number(second) : readCount(second) / readCount(first);
}
