/*
 * Puts a child's age into one of the named bands, or gives '' where no child is meant. Counts of
 * months or years are taken from the question, or from a parent's note, and compared in years.
 */
import { readCount } from '../../server/countInWords';

const OF_MOTHER = /孕|怀[了着上]|哺乳|喂奶|要吃奶(?!粉)|母乳|月子|奶水/;
const CHILD =
  /宝|娃|崽|囡|仔|孩|儿子|女儿|闺女|孙|外甥|侄|小朋友|月龄|辅食|个月大|毛毛|小家伙|小子|丫头|[双三]胞胎/;
/** "给娃来一杯", "孩子能喝吗"; whose son brought beer drinks it themselves. */
const FOR_CHILD =
  /[给喂][^，。？\s]{0,3}(?:娃|孩|宝|孙|儿子|女儿|闺女)|(?:娃|孩子?|宝宝?|孙[子女儿]|儿子|女儿|闺女)(?!说|讲|让|叫|买)[^，。？\s]{0,5}(?:能|可以|想[吃喝]|要[吃喝])|(?<!生不出|怀不上)小孩/;
const SMALL = /宝宝|娃|崽|囡|仔|幼儿|毛毛/;

/** "娃十个月" is a time of life as an illness is. Parents also note it of themselves: "宝宝10个月". */
export function ageTold(text: string, notes: string[]): string {
  const noted = notes.find((note) => CHILD.test(note) && /[月岁]/.test(note) && !OF_MOTHER.test(note));
  const isOfChild = CHILD.test(text) || (noted !== undefined && /[给喂][他她]/.test(text));
  if (!isOfChild || OF_MOTHER.test(text)) return '';
  if (/高[一二三]|初[一二三]|[高初]中/.test(text)) return '中学生';
  const [, months] =
    /(?<!怀?孕|产后|生完|生了|术后|[吃用喝]了?)(\d+|十[一二]?|[一两二三四五六七八九])个?多?半?(?:月(?!子)|月龄)/.exec(
      text,
    ) ?? [];
  const [, years] = /(\d+|十[一二]?|[一两二三四五六七八九半])(?:周?岁|岁半)/.exec(text) ?? [];
  // The note is read as if it were the question, with 宝宝 in front so that it passes as a child's;
  // the empty list ends the recursion there.
  if (!months && !years && noted) return ageTold(`宝宝${noted}`, []) || ageTold(text, []);
  // Years win over months: "十个月" is 10 / 12, about 0.83, hence 半岁到一岁.
  const age = years ? readCount(years) : months ? readCount(months) / 12 : undefined;
  if (age === undefined && /吐奶|溢奶|辅食/.test(text)) return '半岁到一岁';
  if (age === undefined) return FOR_CHILD.test(text) ? (SMALL.test(text) ? '一到三岁' : '四到十二岁') : '';
  if (age < 0.5) return '未满半岁';
  if (age < 1) return '半岁到一岁';
  return age <= 3 ? '一到三岁' : age <= 12 ? '四到十二岁' : '';
}
