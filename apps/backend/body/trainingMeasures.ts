/*
 * Works out minutes and kilometres from the words collected for one activity. A told time comes
 * first, then a pace or speed applied to the distance, then the number of repeats; the next is
 * tried only when the one before yields nothing. Rests between sets are added at the end, and the
 * minutes are capped at one day. The unit patterns share one number pattern, which reads digits
 * and Chinese numerals alike.
 */
import { readCount } from '../server/countInWords';
import type { Activity } from './activities';

/*
 * How long, how far and how often somebody trained, as far as the words about one activity tell it.
 */

const NUMBER = String.raw`(\d+(?:\.\d+)?|[半一二两三四五六七八九十百千万零]+(?:点[一二三四五六七八九]+(?=公里|千米))?)`;
/**
 * The number is always group 1, which `countIn` relies on; groups within the unit start at 2.
 */
const after = (unit: string) => new RegExp(`${NUMBER}\\s*${unit}`, 'i');

/**
 * 半 may stand before or behind the unit: "一个半小时" is 90 minutes and "两小时半" is 150.
 */
const TIME = after(
  '(?:多|来|几)?个?[多来]?(半)?(小时|钟头?|h|分钟|(?<!个)分(?!.{0,3}[组次])|min|刻钟|秒)(半)?',
);
/**
 * Meant for `matchAll` and `replace`. With the g flag, `test` or `exec` would remember a position
 * between calls.
 */
export const TIMES_SPENT = new RegExp(TIME, 'gi');
/**
 * A unit that isn't listed, such as 分钟 or min, counts as one minute.
 */
const MINUTES_IN: Record<string, number> = { 小时: 60, 钟头: 60, 钟: 60, h: 60, 刻钟: 15, 秒: 1 / 60 };
const KILOMETRES = after('(?:公里|千米|km|k(?![a-z]))');
const METRES = after('(?:米|m(?!in))');
/**
 * Group 1 holds plain digits behind 步数, groups 2 and 3 a number before 步 with its 万 or 千, and
 * groups 4 and 5 the same behind 步数.
 */
export const STEPS = new RegExp(
  `步数\\D{0,3}(\\d{3,})|${NUMBER}([万千]?)多?步|步数\\D{0,3}${NUMBER}([万千])`,
);
const TIMES = after('(?:个|下|次|层|楼)');
const REPEATS = new RegExp(after('[个下]'), 'g');
const ROUNDS = after('[组趟遍轮]');
const ALL_ROUNDS = new RegExp(ROUNDS, 'g');
export const MEASURED = new RegExp(
  `${NUMBER}[^\\d,]{0,2}(?:小时|钟头?|分钟?|min|刻钟|组|个|层|圈|公里|km|米|步|[x×*]\\s*\\d)`,
  'i',
);
export const isMeasured = (words: string) => MEASURED.test(words);

const MOST_MINUTES = 24 * 60;

/** What is said of one activity; how long the rests between its sets are may stand anywhere in the text. */
export function measuresOf(activity: Activity, words: string, text: string) {
  const kilometres = kilometresIn(words);
  // Vague words such as 半天 count as a time only where no distance is told.
  const told = minutesIn(words, kilometres === undefined) ?? paceIn(words, kilometres);
  // With a `kmPerHour` of 20, the 20 km take 60 minutes. That is over four times the told 10, so
  // both are added to make 70.
  const usual = kilometres && activity.kmPerHour && (kilometres / activity.kmPerHour) * 60;
  // "骑了20公里，上坡推了十分钟": nobody is that fast.
  const moving = told && usual && usual > told * 4 ? told + usual : (told ?? repeatsIn(words, activity));
  if (!moving) return { kilometres, minutes: moving };
  // A told time gets only rests whose length the text states; one reckoned from repeats gets a
  // minute between sets. 20 told minutes with 4 sets and 1 minute of rest make 23.
  const rests = restIn(text, told ? 0 : USUAL_REST) * (setsIn(words).sets - 1);
  return { kilometres, minutes: Math.min(moving + rests, MOST_MINUTES) };
}

/** "4组，组间休息1分钟": who trains in sets is training while they rest. */
function restIn(text: string, usual: number) {
  const [, count, unit] =
    /组(?:与组)?之?[间中][^\d一二两三半]{0,4}([\d一二两三四五六十半]+)(秒|分)/.exec(text) ?? [];
  return count ? readCount(count) / (unit === '秒' ? 60 : 1) : usual;
}

const USUAL_REST = 1;

export const countIn = (text: string, pattern: RegExp) => {
  const count = pattern.exec(text)?.[1];
  return count === undefined ? undefined : readCount(count);
};

/** People say so when they mean a while. */
const WHILES: [words: RegExp, minutes: number][] = [
  [/全场/, 90],
  [/[一了][场节堂]/, 60],
  [/一会儿?|一下子?$/, 10],
  [/半天|一(?:个|整)?(?:上午|下午|晚上|早上)/, 120],
  [/一整?天(?!.{0,3}[次回趟遍])/, 300],
];

export function minutesIn(given: string, orAWhile = true) {
  // A pace has minutes, too.
  const text = given.replace(/配速\S*|每公里\S*|组间\S*/g, '');
  const times = [...text.matchAll(TIMES_SPENT)].map(([, count = '', half, unit = '', more]) => {
    const one = MINUTES_IN[unit.toLowerCase()] ?? 1;
    return (readCount(count) + (half || more ? 0.5 : 0)) * one;
  });
  // A span between two clock times goes before a vague word.
  if (!times.length)
    return clockTimesIn(text) ?? (orAWhile ? WHILES.find(([words]) => words.test(text))?.[1] : undefined);
  const [first = 0, ...others] = times;
  const rest = others.reduce((sum, time) => sum + time, 0);
  // "三个小时，上山两小时下山一小时"
  const minutes = others.length > 1 && first === rest ? first : first + rest;
  // "两个视频，一个10分钟一个20分钟"
  const rounds = /(一[个组场节遍次]).*\1/.test(text) ? 1 : roundsIn(text, minutes);
  return Math.min(minutes * rounds, MOST_MINUTES);
}

/** "两遍，一遍12分钟", "单程15分钟，来回", "一分钟做了五组" */
function roundsIn(text: string, minutes: number) {
  const [, one] = /(?:分钟?|小时|秒)[一每]([组次遍圈节套趟场轮])/.exec(text) ?? [];
  // "一组" is removed first, or its 一 would be read as the count. "30秒一组，做了4组" gives 4 rounds and so
  // 2 minutes.
  if (one) return countIn(text.replace(`一${one}`, ''), after(one)) ?? 1;
  const times = countIn(text, /(?:分钟?|min|秒)\s*[x×*]\s*(\d+)/i);
  if (times) return times;
  const [, unit] =
    /[每一]([段组次遍圈局节套趟个场轮盘回])(?!半)[^,\d\s]{0,3}[\d一二两三四五六七八九十半]+[多来几]?个?[分小秒]/.exec(
      text,
    ) ?? [];
  // "两遍，一遍12分钟" gives 2 rounds, 24 minutes in all.
  if (unit)
    return countIn(text.replace(`一${unit}`, ''), after(unit)) ?? (/来回|往返|早晚/.test(text) ? 2 : 1);
  // So short a time is taken for one set: "1分钟3组" makes 3 minutes, while "30分钟3组" stays at 30.
  if (minutes <= 3) return countIn(text, ROUNDS) ?? 1;
  return /各|单程/.test(text) ? 2 : 1;
}

const CLOCK =
  /(下午|傍晚|晚上)?(\d{1,2}|[一二两三四五六七八九十]{1,3})(?:点|:)(半|一刻|三刻|[\d一二三四五六七八九十]+)?/g;

const QUARTERS: Record<string, number | undefined> = { 一刻: 15, 半: 30, 三刻: 45 };

/** "从七点跳到八点半", "四点半开始，六点收摊" */
function clockTimesIn(text: string) {
  const times = [...text.matchAll(CLOCK)].map(([, half, hour = '', minute = '']) => {
    const minutes = QUARTERS[minute] ?? (minute && readCount(minute.replace(/^0+(?=\d)/, '')));
    return ((readCount(hour) % 12) + (half || readCount(hour) === 12 ? 12 : 0)) * 60 + Number(minutes);
  });
  if (times.length < 2) return undefined;
  // From eleven to one the times are 660 and 60, and the smaller of 600 and 120 is right. For nine
  // and half past seven it is 90 rather than 630.
  const minutes = times.at(-1)! - times[0]!;
  // "十一点到一点", but "跳到九点，七点半开始的"
  return minutes > 0 ? minutes : Math.min(-minutes, minutes + 12 * 60);
}

const LAPS = after('(?:多|来)?个?(来回|[圈趟组])');

/** "一圈一公里", "400米一圈" */
const ONE_LAP =
  /[一每]个?(来回|[圈趟组])(?=[^\d,]{0,3}(?:[\d.]+|[一二两三四五六七八九十百半点]+)多?(?:公里|千米|km|米))|(?<=(?:公里|千米|km|米)多?)[一每]个?(来回|[圈趟组])/i;

/** "400米x8组", "五十米池，十个来回" */
function lapsIn(text: string) {
  const [, times, timesAhead] = /米\s*[x×*]\s*(\d+)|(\d+)\s*[x×*个]\s*\d+\s*米/.exec(text) ?? [];
  if (times ?? timesAhead) return Number(times ?? timesAhead);
  // The words for the length of one lap are taken out, so that their 一 isn't read as the number of
  // laps.
  const [one = '', before, behind] = ONE_LAP.exec(text) ?? [];
  const others = text.replace(one, '');
  const [, count = '1', lap] = LAPS.exec(others.replace(/^.*?米/, '')) ?? LAPS.exec(others) ?? [];
  // A 来回 is two lengths, unless the distance was told for a whole 来回. Ten of them in a 50 metre
  // pool make 20 lengths, 1 km.
  return readCount(count) * (lap === '来回' && (before ?? behind) !== lap ? 2 : 1);
}

function kilometresIn(text: string) {
  const kilometres = countIn(text, KILOMETRES);
  if (kilometres !== undefined)
    return kilometres * (ONE_LAP.test(text) ? lapsIn(text) : /单程/.test(text) ? 2 : 1);
  // Laps on a track count 400 metres each when no length is told: "操场5圈" is 2 km.
  const metres = countIn(text, METRES) ?? (/操场|跑道/.test(text) && LAPS.test(text) ? 400 : undefined);
  // Up to 400 metres may be one lap and is multiplied by the laps. More is taken for the whole
  // distance, unless the text says it is one lap or multiplies it.
  if (metres !== undefined)
    return (
      (metres * (metres <= 400 || ONE_LAP.test(text) || /米\s*[x×*]/.test(text) ? lapsIn(text) : 1)) / 1000
    );
  const [, counted, before, thousands, behind, unit = thousands ?? ''] = STEPS.exec(text) ?? [];
  const told = before ?? behind;
  const steps = Number(counted) || (told && readCount(told) * ({ 万: 10_000, 千: 1000 }[unit] ?? 1));
  // 10,000 steps make 6.5 km.
  return steps ? steps * 0.00065 * (/早晚各/.test(text) ? 2 : 1) : undefined;
}

/** "5公里，配速6分30秒", "32公里，均速20" */
function paceIn(text: string, kilometres?: number) {
  const speed = countIn(text, /(?:均速|时速)\D{0,3}(\d+(?:\.\d+)?)/);
  if (kilometres && speed) return (kilometres / speed) * 60;
  const [, minutes, seconds = '0'] =
    /(?:配速|每公里)\D{0,2}?([\d一二三四五六七八九十]+)(?:分|:|')?(\d+|半)?/.exec(text) ?? [];
  // 5 km at 6分30秒 make 5 × 6.5 = 32.5 minutes.
  return kilometres && minutes
    ? kilometres * (readCount(minutes) + (seconds === '半' ? 0.5 : Number(seconds) / 60))
    : undefined;
}

/** How many sets there were, and how often something was done in all: "4×30", "每组20个，3组", "8个、8个、6个". */
function setsIn(words: string) {
  // People write either number first, so the smaller one is taken for the sets: "4×30" is 4 sets
  // and 120 times. The lookahead leaves "4x400米" to the distances.
  const [, one, other] = /(\d+)[个次组]?\s*[x×*]\s*(\d+)(?!\d*\s*[米m])/i.exec(words) ?? [];
  if (one && other) return { sets: Math.min(Number(one), Number(other)), times: Number(one) * Number(other) };
  const counted = [...words.matchAll(REPEATS)].map(([, count = '']) => readCount(count));
  const [first = countIn(words, TIMES)] = counted;
  // "5个一组，做了6组", "深蹲5组硬拉4组", but "一百个，分五组"
  const rounds = [...words.replace(/[一每]组/g, '').matchAll(ALL_ROUNDS)];
  const sets = rounds.reduce((sum, [, count = '']) => sum + readCount(count), 0) || countIn(words, ROUNDS);
  // "每组20个，3组" makes 60 times, but "一百个，分五组" stays at 100, because 分 divides a total. Sets without
  // a count get the usual 12 each.
  if (sets) return { sets, times: (first ?? USUAL_TIMES) * (/分[^组]{0,3}组/.test(words) ? 1 : sets) };
  // "8个、8个、6个" makes 3 sets and 22 times.
  return { sets: counted.length || 1, times: counted.reduce((sum, count) => sum + count, 0) || first };
}

const USUAL_TIMES = 12;

function repeatsIn(words: string, { perMinute, minutesEach }: Activity) {
  const rounds = countIn(words, after('[遍套趟组次]'));
  if (minutesEach && rounds) return minutesEach * rounds;
  const { sets, times } = setsIn(words);
  if (!perMinute || !times) return undefined;
  // "每次200个，跳了5次"
  const turns = (/每次|[层楼]/.test(words) && countIn(words, after('次'))) || 1;
  // Each set or turn takes at least a minute: 3 sets of 10 at 20 a minute would be 1.5 minutes but
  // count as 3.
  return Math.max(turns, sets, (times * turns) / perMinute);
}
