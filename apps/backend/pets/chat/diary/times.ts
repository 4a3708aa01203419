import { addDays } from '@velmora/domain';
import { readCount } from '../../../server/countInWords';

/** Days of which somebody speaks, the last one included. */
export interface Span {
  /** As they call it: "上周". */
  name: string;
  from: string;
  to: string;
  /** "最近" */
  isVague?: boolean;
}

/**
 * What the past is called, and how far back it lies: 1d is yesterday, 1w last week from Monday on, 1m last month, 1y last year, -7 the
 * last seven days. The first name is said back.
 */
const PAST = `
大前天 大前儿个 大前儿 | 3d
前天 前儿个 前儿 前日 前晚 | 2d
昨天 昨儿个 昨儿 昨日 琴日 寻日 昨 | 1d
今天 今儿个 今儿 今日 今 到现在为止 到现在 目前 刚才 刚刚 方才 | 0d
去年 | 1y
今年 | 0y
上上周 | 2w
上周 | 1w
这周 本周 呢周 | 0w
上个月 上月 | 1m
这个月 本月 这月 呢个月 | 0m
最近 近来 近期 这阵子 这段时间 这段日子 这些天 这几天 前几天 前两天 前阵子 这些日子 这两天 几天来 | -7
`
  .trim()
  .split('\n')
  .flatMap((line) => {
    const [names = '', back = ''] = line.split(' | ');
    const [name = '', ...others] = names.split(' ');
    return [name, ...others].map((word) => ({ word, name, back }));
  })
  .sort((one, other) => other.word.length - one.word.length);

const ANY = new RegExp(`^(?:${PAST.map(({ word }) => word).join('|')})`);

const NUMBER = String.raw`\d+|半|[一二两三四五六七八九]?十[一二三四五六七八九]?|[一二两三四五六七八九]`;
/** "最近七天", "这三天", "过去两周", "三天的记录": those before today, and today. */
const COUNTED = new RegExp(
  `^(?:(?:最近|过去|近|这)(${NUMBER})(天|日|周|个?月)(?:里|内|以来|来)?|(${NUMBER})(天|周|个月)的)`,
);
/** "5月18号", "十八号" */
const DATE = new RegExp(`^(?:(${NUMBER})月)?(${NUMBER})[号日](?!线)`);
const DAY_OF_WEEK = /^(上上|上|这|本)?个?周([一二三四五六日天末])(?![口顿次个杯天共直般起下])/;
const WEEK = '一二三四五六日';

/** "上星期五" as it is mostly put. */
export const inWeeks = (text: string) =>
  text.replace(/(?:个)?(?:星期|礼拜)(?=[一二三四五六日天末几])|个?(?:星期|礼拜)/g, '周');

/** The time with whose name a text begins; a bare "周三" is the last one before today. */
export function timeAt(text: string, today: string): { span: Span; words: string } | undefined {
  const found =
    dayOfWeek(text, today) ??
    date(text, today) ??
    holiday(text, today) ??
    counted(text, today) ??
    named(text, today);
  // "周一到现在"
  const after = found ? text.slice(found.words.length) : '';
  const [since] = /^(?:开始)?(?:到(?:现在|今天)|以来)/.exec(after) ?? [];
  // "周三到周五"
  const end = !since && /^[到至]/.test(after) ? timeAt(after.slice(1), today) : undefined;
  if (!found || (!since && !end)) return found;
  const words = found.words + (since ?? after[0]! + end!.words);
  return { words, span: { name: words, from: found.span.from, to: end?.span.to ?? today } };
}

/** The days off that always lie on the same dates: first month and day, and how many. */
const HOLIDAYS = new Map<string, [first: string, days: number]>([
  ['元旦', ['01-01', 3]],
  ['五一', ['05-01', 5]],
  ['国庆', ['10-01', 7]],
]);

function holiday(text: string, today: string) {
  const name = text.slice(0, 2);
  const [first, days = 1] = HOLIDAYS.get(name) ?? [];
  if (!first) return undefined;
  const year = Number(today.slice(0, 4));
  const from = `${`${year}-${first}` > today ? year - 1 : year}-${first}`;
  const end = addDays(from, days - 1);
  return { words: name, span: { name, from, to: end < today ? end : today } };
}

const mondayOf = (day: string) => addDays(day, -((new Date(day).getUTCDay() + 6) % 7));
const lastOf = (month: string) => addDays(`${addDays(`${month}-28`, 4).slice(0, 7)}-01`, -1);

function named(text: string, today: string) {
  const [words] = ANY.exec(text) ?? [];
  const { name, back } = PAST.find(({ word }) => word === words) ?? {};
  if (!words || !name || !back) return undefined;
  const count = parseInt(back, 10);
  if (count < 0) return { words, span: { name, from: addDays(today, 1 + count), to: today, isVague: true } };
  const upToToday = (day: string) => (day < today ? day : today);
  if (back.endsWith('d')) {
    const day = addDays(today, -count);
    return { words, span: { name, from: day, to: day } };
  }
  if (back.endsWith('w')) {
    const from = addDays(mondayOf(today), -7 * count);
    return { words, span: { name, from, to: upToToday(addDays(from, 6)) } };
  }
  if (back.endsWith('y')) {
    const year = Number(today.slice(0, 4)) - count;
    return { words, span: { name, from: `${year}-01-01`, to: upToToday(`${year}-12-31`) } };
  }
  const month = count ? addDays(`${today.slice(0, 7)}-01`, -1).slice(0, 7) : today.slice(0, 7);
  return { words, span: { name, from: `${month}-01`, to: upToToday(lastOf(month)) } };
}

function dayOfWeek(text: string, today: string) {
  const [words, which, day = ''] = DAY_OF_WEEK.exec(text) ?? [];
  if (!words) return undefined;
  const isWeekend = day === '末';
  const place = isWeekend ? 5 : WEEK.indexOf(day.replace('天', '日'));
  const ofThisWeek = addDays(mondayOf(today), place);
  const weeksBack = which ? which.split('上').length - 1 : ofThisWeek < today ? 0 : 1;
  const from = addDays(ofThisWeek, -7 * weeksBack);
  if (from > today) return undefined;
  const end = isWeekend ? addDays(from, 1) : from;
  return { words, span: { name: words, from, to: end < today ? end : today } };
}

function date(text: string, today: string) {
  const [words, month, day = ''] = DATE.exec(text) ?? [];
  const twoDigits = (number: number) => String(number).padStart(2, '0');
  if (!words || readCount(day) > 31 || (month && readCount(month) > 12)) return undefined;
  const of = (from: string) =>
    `${from.slice(0, 5)}${month ? twoDigits(readCount(month)) : from.slice(5, 7)}-${twoDigits(readCount(day))}`;
  // "25号" on the 20th was last month.
  const before = month ? `${Number(today.slice(0, 4)) - 1}-01-01` : addDays(`${today.slice(0, 7)}-01`, -1);
  const from = of(today) > today ? of(before) : of(today);
  return { words, span: { name: words, from, to: from } };
}

function counted(text: string, today: string) {
  const [words, ...parts] = COUNTED.exec(text) ?? [];
  if (!words) return undefined;
  const [count = '', unit = ''] = parts.filter(Boolean);
  const days = Math.round(readCount(count) * (unit.endsWith('月') ? 30 : unit === '周' ? 7 : 1));
  return { words, span: { name: `最近 ${days} 天`, from: addDays(today, 1 - days), to: today } };
}
