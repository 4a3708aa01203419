import type { Growing } from '../../body/conditions';
import { readCount } from '../../server/countInWords';
import { CHILD, OF_CHILD } from './childWords';

/** How old a child is, in the words of the tables in `facts/`. */
const AGES = [
  { name: '未满半岁', until: 0.5 },
  { name: '半岁到一岁', until: 1 },
  { name: '一到三岁', until: 4 },
  { name: '四到五岁', until: 6 },
  { name: '四到十二岁', until: 13 },
  { name: '中学生', until: 18 },
];
const nameOf = (years: number) => AGES.find(({ until }) => years < until)?.name ?? '';

const TEEN = '中学生';

/** Who is growing by their own profile, in the same words. */
export const NAMES_OF_GROWING: Record<Growing, string> = { child: '四到十二岁', teen: '未成年' };

/** Whom somebody asks for whose words tell an age. */
export const growingAt = (age: string): Growing | undefined =>
  age ? (age === TEEN ? 'teen' : 'child') : undefined;

const DIGITS = '\\d.一两二三四五六七八九十半';
const COUNT = `(?<![${DIGITS}])([${DIGITS}]+)多?`;
const YEARS = new RegExp(`${COUNT}周?岁`);
const MONTHS = new RegExp(
  `(?<!怀?孕|产后|生完|生了|术后|还[有剩差]|再过?|[吃用喝近这上下])${COUNT}个?多?半?月(?![子份])`,
);
const AT_SCHOOL: [grade: RegExp, age: string][] = [
  [/(?<!大年|正月)(?:初[一二三]|高[一二三])(?!点|些|下)|[初高]中|[中高]考|中学/, TEEN],
  [/小学|幼儿园|[一二三四五六]年级/, '四到十二岁'],
];

/** "14个月", "读高三" */
function ageIn(text: string) {
  const grade = AT_SCHOOL.find(([words]) => words.test(text))?.[1];
  const years = YEARS.exec(text)?.[1];
  const months = MONTHS.exec(text)?.[1];
  if (grade) return grade;
  return years ? nameOf(readCount(years)) : months ? nameOf(readCount(months) / 12) : undefined;
}

const OF_MOTHER = /孕|怀[了着上]|哺乳|喂奶|要吃奶(?!粉)|母乳|月子|奶水/;

/** "三岁能吃螺蛳粉吗", "十个月可以吃蜂蜜吗" can only be asked of a child. */
export const ONLY_AGE =
  /^\S{0,3}(?:岁半?(?:大|的|能|可以)|个月(?:大|(?:能|可以)[吃喝](?![^，。]{0,2}[几多次])))/;

/** "我16岁", "我初三" */
const OF_ME = new RegExp(
  `我(?:今年|现在|才|刚|是|在?读|上|快)*(?:[初高][一二三](?!点|些)|${COUNT}岁)(?!的?时候|那年|就|开始)`,
);

/** "给娃来一杯", "孩子能喝吗"; whose son brought beer drinks it themselves. */
const FOR_CHILD = new RegExp(
  `[给喂][^，。？\\s]{0,3}(?:${CHILD})|(?:${CHILD})子?(?!说|讲|让|叫|买)[^，。？\\s]{0,5}(?:能|可以|想[吃喝]|要[吃喝])|(?<!生不出|怀不上)小孩`,
);
const SMALL = /宝宝|娃|崽|囡|仔|幼儿|毛毛/;

/**
 * How old those are for whom somebody asks: "娃十个月" is a time of life as an illness is. Parents also note it of
 * themselves: "宝宝10个月". Nothing where they ask for grown-ups.
 */
export function ageTold(text: string, notes: string[]): string {
  if (OF_MOTHER.test(text)) return '';
  if (OF_ME.test(text)) return ageIn(text) ?? '';
  const noted = notes.find(
    (note) => OF_CHILD.test(note) && !OF_MOTHER.test(note) && ageIn(note) !== undefined,
  );
  const isOfChild = OF_CHILD.test(text) || ONLY_AGE.test(text) || (noted && /[给喂][他她]/.test(text));
  if (!isOfChild) return '';
  const told = ageIn(text) ?? (noted && ageIn(noted));
  if (told !== undefined) return told;
  if (/吐奶|溢奶|辅食/.test(text)) return '半岁到一岁';
  return FOR_CHILD.test(text) ? (SMALL.test(text) ? '一到三岁' : '四到十二岁') : '';
}
