import { withoutFalseNames } from './askedFoods';
import { CLASHES, type Clash, type Words } from './facts/clashes';
import { plainly } from './facts/facts';

/** Somebody of whom a question tells that they have something. */
export interface Eater {
  /** What is with them. */
  has: string;
  /** What the question says of them. */
  eats: string;
}

const NOT_HAD =
  /(?<!有)(?:没有?|不[放加含带要]|别放|除了)[^，。？！\s]{1,4}|[^，。？！\s]{1,6}(?:过敏|不耐受?)|(?<![吃喝]|能)(?:从来|一直|早就?|都)?(?:不|没|戒了?|停了?)(?:再|敢|想|怎么|太)?[吃喝碰沾][^，。？！\s]*|[^，。？！\s]{1,4}(?:早就?)?戒了|[^，。？！\s]{1,6}(?:[盒瓶罐杯袋]子|树|机(?!会)|木(?![耳瓜薯]))/g;

/** "以前吃过华法林，去年停了", "肝功能正常" */
const IS_OVER =
  /[^，,。；;\s]{1,8}(?:正常|是好的|没毛病)|(?:以前|曾经?)[吃用服打]过[^，,。；;\s]*|[^，,。；;\s]*(?:停了|停药)/g;

export const holds = (text: string, words: string[]) => words.some((word) => text.includes(word));

/** What is with somebody, without what is over. */
export const isStill = (has: string) => plainly(has.replace(IS_OVER, '，'));

export const isAmong = (person: string, { all, none }: Words) =>
  all.every((words) => holds(person, words)) && !holds(person, none);

/** What harms them of what they have; nothing, where it is for somebody else or they do without it. */
export function clashOf({ has, eats }: Eater): Clash | undefined {
  const person = isStill(has);
  const had = plainly(withoutFalseNames(eats).replace(NOT_HAD, '，'));
  return CLASHES.find(({ who, what }) => {
    if (!isAmong(person, who)) return false;
    // 蚕豆病 names no beans, nor 对花生过敏 a peanut that is eaten.
    const rest = who.all.flat().reduce((left, word) => left.replaceAll(word, '，'), had);
    return what.all.every((words) => holds(rest, words)) && !holds(rest, what.none);
  });
}
