import { rolesIn } from '../food/roles';
import { readCount } from '../server/countInWords';
import { activityIn, type Activity, UNNAMED } from './activities';

/** An activity with all that is said of it. */
export interface Part {
  activity: Activity;
  minutes?: number;
  kilometres?: number;
}

const NUMBER = String.raw`(\d+(?:\.\d+)?|[半一二两三四五六七八九十百千万零]+)`;
const after = (unit: string) => new RegExp(`${NUMBER}\\s*${unit}`, 'i');

const TIME = after('(?:多|来|几)?个?多?(半)?(小时|钟头?|h|分钟|分(?!.{0,2}[组次])|min|刻钟|秒)(半)?');
const TIMES_SPENT = new RegExp(TIME, 'gi');
const MINUTES_IN: Record<string, number> = { 小时: 60, 钟头: 60, 钟: 60, h: 60, 刻钟: 15, 秒: 1 / 60 };
const KILOMETRES = after('(?:公里|千米|km|k(?![a-z]))');
const METRES = after('(?:米|m(?!in))');
const STEPS = new RegExp(`步数\\D{0,3}(\\d+)|${NUMBER}([万千]?)多?步`);
const TIMES = after('(?:个|下|次|层|楼)');
const REPEATS = new RegExp(after('[个下]'), 'g');
const ROUNDS = after('[组趟遍轮]');
const ENERGY = /(?:消耗|燃烧)\D{0,4}(\d+)\s*(?:千卡|大卡|kcal|卡)/i;

const MOST_MINUTES = 24 * 60;

/** What somebody did, in the order of the text; and the time of all of it, where they tell that. */
export function trainingIn(text: string) {
  const told: { activity: Activity; words: string }[] = [];
  let total: number | undefined;
  let waiting = '';
  for (const { clause, isJoined } of clausesIn(text)) {
    // "擦了两个小时玻璃"
    const activity =
      activityIn(clause) ?? activityIn(clause.replace(TIMES_SPENT, '').replace(/[了完过个]/g, ''));
    const before = told.at(-1);
    let words = withoutRests(clause, activity);
    if (words === undefined) continue;
    // "撸铁一个半小时，其中有氧20分钟"
    if (
      before &&
      isMeasured(before.words) &&
      (INCLUDED.test(words) || (AT_FIRST.test(words) && !/[,，]后/.test(text)))
    )
      continue;
    // "明天下楼梯要倒着走了"
    if (before && LATER.test(words) && !isMeasured(words)) continue;
    if ((before && WASTED.test(words)) || (!activity && IDLE.test(words)) || words.endsWith('吗')) continue;
    if (before && (!activity || activity === before.activity) && CORRECTED.test(words) && isMeasured(words)) {
      before.words = words;
      continue;
    }
    if (NOT_DONE.test(words) && !activity) told.pop();
    if (TOTAL.test(words) || (isJoined && before && !isMeasured(before.words) && !words.includes('各'))) {
      total = minutesIn(words) ?? total;
      words = words.replace(TIMES_SPENT, '');
    }
    // "瑜伽40，跳绳1500"
    if (activity && BARE.test(words)) words += activity.perMinute ? '个' : '分钟';
    // "上了节私教课，练的普拉提，50分钟"
    if (before && activity && isLesson(before.words) && (!isMeasured(words) || /^[练上是]/.test(words)))
      before.activity = activity;
    // "逛了三个小时，走了一万二千步" tells one walk twice.
    const isInSteps = isWalk(activity) && isWalk(before?.activity) && STEPS.test(words);
    const isSame =
      !activity ||
      activity === before?.activity ||
      isInSteps ||
      (before && isLesson(words)) ||
      (areAlike(activity, before?.activity) && !isMeasured(words)) ||
      (before && !isMeasured(before.words) && GOES_ON.test(words));
    // "走路上班30分钟，下班也走回来"
    const isLast = !isMeasured(text.slice(text.indexOf(clause) + clause.length));
    if (
      before &&
      isSame &&
      isLast &&
      !isMeasured(words) &&
      BACK.test(words) &&
      !/单程|来回/.test(before.words)
    ) {
      for (const part of told) if (part.activity === before.activity) part.words += ' 单程';
      continue;
    }
    // "60分钟，最后10分钟是冥想", "遛弯一小时，慢慢走的"
    if (before && ((isSame && PART_OF_IT.test(words)) || (isMeasured(before.words) && words.endsWith('的'))))
      continue;
    if (activity && (!isSame || (!isInSteps && isMeasured(before!.words) && isMeasured(words)))) {
      told.push({ activity, words: waiting + words });
      waiting = '';
    }
    // "跑步，45分钟" is one part: what names no activity says more of the one beside it.
    else if (!before) waiting += `${words} `;
    else if (UNFINISHED.test(before.words)) before.words = words;
    else before.words += ` ${words}`;
  }
  const unnamed = UNNAMED.find(({ words }) => words.test(waiting));
  if (!told.length && unnamed && isMeasured(waiting)) told.push({ activity: unnamed, words: waiting });
  const parts = told.map(({ activity, words }): Part => {
    const kilometres = kilometresIn(words);
    const told = minutesIn(words, kilometres === undefined) ?? paceIn(words, kilometres);
    const usual = kilometres && activity.kmPerHour && (kilometres / activity.kmPerHour) * 60;
    // "骑了20公里，上坡推了十分钟": nobody is that fast.
    const minutes = told && usual && usual > told * 4 ? told + usual : told;
    return { activity, kilometres, minutes: withRests(text, words, minutes, activity) };
  });
  // "健身房一个半小时，有氧四十分钟，剩下的都在练腿"
  if (/剩下|其余/.test(text) && parts.length > 1) total ??= parts.shift()!.minutes;
  // "跑了40分钟，前20分钟慢跑，后20分钟快走"
  const [whole, ...others] = parts;
  const sum = others.reduce((all, { minutes = 0 }) => all + minutes, 0);
  if (/前[^后]*[,;]后|上山.*下山/.test(text.normalize('NFKC')) && whole?.minutes === sum) parts.shift();
  return { parts, total, energy: countIn(text, ENERGY) };
}

/** "骑共享单车回家，骑了二十分钟", "搬家，跑了七八趟" */
const GOES_ON = /^[^跑走骑跳爬游打练]{0,8}[跑走骑跳爬游打练]了(?!.*(?:公里|km|[步操绳拳山泳球]))/i;

/** "4组，组间休息1分钟": who trains in sets is training while they rest. */
function withRests(text: string, words: string, told: number | undefined, activity: Activity) {
  const minutes = told ?? repeatsIn(words, activity);
  if (!minutes) return minutes;
  const [, count, unit] =
    /组(?:与组)?之?[间中][^\d一二两三半]{0,4}([\d一二两三四五六十半]+)(秒|分)/.exec(text) ?? [];
  const rest = count ? readCount(count) / (unit === '秒' ? 60 : 1) : told ? 0 : USUAL_REST;
  return minutes + rest * (setsIn(words).length - 1);
}

const USUAL_REST = 1;

/** "普拉提，私教，50分钟": whose lesson it was is no other training. */
const isLesson = (words: string) => /私教|团课|大课|小班/.test(words) && !isMeasured(words);

const isWalk = (activity?: Activity) =>
  /步|走|逛|坡|送货/.test(activity?.name ?? '') && activity?.name !== '跑步';

/** "骑车上下班，来回都骑了" */
const areAlike = (activity: Activity, before?: Activity) =>
  (isWalk(activity) && isWalk(before)) ||
  (/骑车/.test(activity.name) && /骑车|单车/.test(before?.name ?? ''));

/** "羽毛球两个小时，等场地半小时" */
const WASTED = /迟到|早退|堵车|替补|板凳|^[^,]{0,3}等(?:场|人|位|车)/;
/** "开车两小时，走路十分钟" */
const IDLE = /开车|坐[车地]|上班|麻将|打牌|桑拿|泡澡|看电视/;
const BACK = /(?:下班|回来|回程|返程|回家)(?:也|还是|一样|又).*[走骑跑]|回来也?一样$|原路[返走]?回/;
const LATER = /明[天早晚]|后天|下次|下回|以后/;
const NOT_DONE = /^(?!.*[歇休]).*不算(?!运动|锻炼)|没[^没]{0,2}成/;
const TOTAL = /共|合计|总计|全程|加起来/;
const UNFINISHED = /没[^没]{0,3}[完成到满]|本来|计划|打算/;
/** "健身房两小时，实际练了一小时" */
const CORRECTED = /^(?:但|可)?(?:其实|实际|真正|真的|有效|下水|上场)/;
const INCLUDED = /其中|包括|含|算在|在内/;
/** "椭圆机45分钟，前5分钟热身" */
const AT_FIRST = /^(?:前面|开头|前\d+分)/;
const PART_OF_IT = /其中|最后|中间|中途|包括|[前后]半/;

/** "跑了三公里走了两公里" are two, though no comma stands between them. */
function clausesIn(text: string) {
  const clauses = text
    .normalize('NFKC')
    .replaceAll('俩', '两个')
    .replaceAll('仨', '三个')
    .replaceAll('半拉', '半个')
    // "跳到第15分钟" is no time of its own.
    .replace(/第\d+分钟?/g, '')
    // "半马1:58:32", "10公里，成绩52:10", "27'30\""
    .replace(/(\d):(\d\d):\d\d/g, '$1小时$2分')
    .replace(/(?<=成绩|用时|完赛|km|公里)(\D{0,2}\d\d):(\d\d)/g, '$1分$2秒')
    .replace(/(\d\d)'(\d\d)"?/g, '$1分$2秒')
    // "从一楼爬到六楼"
    .replace(
      /从?([\d一二两三四五六七八九十]+)[楼层](.{0,3})[到至]([\d一二两三四五六七八九十]+)[楼层]/g,
      floorsBetween,
    )
    // "跑步机：热身5分钟，跑25分钟"
    .replace(/^[^,，。:\d]+:(?=.)/, (heading, _, all: string) =>
      activityIn(all.slice(heading.length)) ? '' : heading,
    )
    .replace(/和|以及|加(?!速|起来)|\+/g, ',&')

    .split(/[,。;、!?\n]|\s(?=一共|总共|合计)|然后|接着|完事|还有|外加|再|又(?![骑走跑]回)/);
  return clauses.flatMap((told) => {
    const clause = told.replace('&', '');
    const measure = MEASURED.exec(clause);
    const end = measure ? measure.index + measure[0].length : 0;
    const [first, next] = [activityIn(clause.slice(0, end)), activityIn(clause.slice(end))];
    const parts =
      first && next && first !== next && isMeasured(clause.slice(end))
        ? [clause.slice(0, end), clause.slice(end)]
        : [clause];
    return parts.map((clause) => ({ clause, isJoined: told.startsWith('&') }));
  });
}

const floorsBetween = (_: string, from: string, verb: string, to: string) =>
  `${verb}${Math.abs(readCount(to) - readCount(from))}层楼`;

const MEASURED = new RegExp(
  `${NUMBER}[^\\d,]{0,2}(?:小时|钟头?|分钟?|min|刻钟|组|个|圈|公里|km|米|步|[x×*]\\s*\\d)`,
  'i',
);
const BARE = /^(?!.*(?:[坡速]度|阻力|心率|配速|平均|强度))[^\d]*[^\d.:](?:\d{2,4}|[二三四五六]?十五?)$/;

const isMeasured = (words: string) => MEASURED.test(words);

/** What is said of an activity and its times, read like what is said of a food and its amounts; nothing where it wasn't done. */
function withoutRests(clause: string, activity?: Activity) {
  const times = [...clause.matchAll(TIMES_SPENT)].map(([time]) => time);
  const [named] = (activity && new RegExp(activity.words.source, 'i').exec(clause)) ?? [];
  // Who falls leaves nothing.
  const marked = clause.replace(TIMES_SPENT, '#').replace(/[摔丢撒洒扔]/g, '');
  const said = named ? marked.replace(named, 'F').replace('去F', 'F') : marked;
  const { roles } = rolesIn(said);
  const slots = [...said].filter((character) => character === 'F' || character === '#');
  if (roles[slots.indexOf('F')] === 'not') return undefined;
  const isLeftOut = slots.flatMap((slot, at) => (slot === '#' ? [/not|beside/.test(roles[at]!)] : []));
  return times.reduce((all, time, index) => (isLeftOut[index] ? all.replace(time, '') : all), clause);
}

const countIn = (text: string, pattern: RegExp) => {
  const count = pattern.exec(text)?.[1];
  return count === undefined ? undefined : readCount(count);
};

/** People say so when they mean a while. */
const WHILES: [words: RegExp, minutes: number][] = [
  [/[一了][场节堂]/, 60],
  [/一会儿?|一下子?$/, 10],
  [/半天|一(?:个|整)?(?:上午|下午|晚上|早上)/, 120],
  [/一(?:整)?天(?!.{0,3}[次回趟遍])/, 240],
];

function minutesIn(given: string, orAWhile = true) {
  // A pace has minutes, too.
  const text = given.replace(/配速\S*|每公里\S*|组间\S*/g, '');
  const times = [...text.matchAll(TIMES_SPENT)].map(([, count = '', half, unit = '', more]) => {
    const one = MINUTES_IN[unit.toLowerCase()] ?? 1;
    return (readCount(count) + (half || more ? 0.5 : 0)) * one;
  });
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
  if (one) return countIn(text.replace(`一${one}`, ''), after(one)) ?? 1;
  const times = countIn(text, /(?:分钟?|min|秒)\s*[x×*]\s*(\d+)/i);
  if (times) return times;
  const [, unit] =
    /[每一]([段组次遍圈局节套趟个场轮盘回])(?!半)[^,\d]{0,3}[\d一二两三四五六七八九十半]+[多来几]?个?[分小秒]/.exec(
      text,
    ) ?? [];
  if (unit)
    return countIn(text.replace(`一${unit}`, ''), after(unit)) ?? (/来回|往返|早晚/.test(text) ? 2 : 1);
  if (minutes <= 3) return countIn(text, ROUNDS) ?? 1;
  return /各|单程/.test(text) ? 2 : 1;
}

const CLOCK = /(\d{1,2}|[一二两三四五六七八九十]{1,3})(?:点|:)(半|一刻|三刻|[\d一二三四五六七八九十]+)?/g;

const QUARTERS: Record<string, number | undefined> = { 一刻: 15, 半: 30, 三刻: 45 };

/** "从七点跳到八点半", "四点半开始，六点收摊" */
function clockTimesIn(text: string) {
  const times = [...text.matchAll(CLOCK)].map(([, hour = '', minute = '']) => {
    const minutes = QUARTERS[minute] ?? (minute && readCount(minute.replace(/^0+(?=\d)/, '')));
    return readCount(hour) * 60 + Number(minutes);
  });
  if (times.length < 2) return undefined;
  const minutes = times.at(-1)! - times[0]!;
  return minutes > 0 ? minutes : minutes + 12 * 60;
}

const LAPS = after('(?:多|来)?个?(来回|[圈趟组])');

/** "一圈一公里", "400米一圈" */
const ONE_LAP =
  /[一每]个?(来回|[圈趟组])(?=[^\d,]{0,3}(?:[\d.]+|[一二两三四五六七八九十百半]+)多?(?:公里|千米|km|米))|(?<=(?:公里|千米|km|米)多?)[一每]个?(来回|[圈趟组])/i;

/** "400米x8组", "五十米池，十个来回" */
function lapsIn(text: string) {
  const [, times, timesAhead] = /米\s*[x×*]\s*(\d+)|(\d+)\s*[x×*]\s*\d+\s*米/.exec(text) ?? [];
  if (times ?? timesAhead) return Number(times ?? timesAhead);
  const [one = '', before, behind] = ONE_LAP.exec(text) ?? [];
  const others = text.replace(one, '');
  const [, count = '1', lap] = LAPS.exec(others.replace(/^.*?米/, '')) ?? LAPS.exec(others) ?? [];
  return readCount(count) * (lap === '来回' && (before ?? behind) !== lap ? 2 : 1);
}

function kilometresIn(text: string) {
  const kilometres = countIn(text, KILOMETRES);
  if (kilometres !== undefined)
    return kilometres * (ONE_LAP.test(text) ? lapsIn(text) : /单程/.test(text) ? 2 : 1);
  const metres = countIn(text, METRES) ?? (/操场|跑道/.test(text) && LAPS.test(text) ? 400 : undefined);
  if (metres !== undefined)
    return (
      (metres * (metres <= 400 || ONE_LAP.test(text) || /米\s*[x×*]/.test(text) ? lapsIn(text) : 1)) / 1000
    );
  const [, counted, told, unit = ''] = STEPS.exec(text) ?? [];
  const steps = Number(counted) || (told && readCount(told) * ({ 万: 10_000, 千: 1000 }[unit] ?? 1));
  return steps ? steps * 0.00065 : undefined;
}

/** "5公里，配速6分30秒", "32公里，均速20" */
function paceIn(text: string, kilometres?: number) {
  const speed = countIn(text, /(?:均速|时速)\D{0,3}(\d+(?:\.\d+)?)/);
  if (kilometres && speed) return (kilometres / speed) * 60;
  const [, minutes, seconds = '0'] =
    /(?:配速|每公里)\D{0,2}?([\d一二三四五六七八九十]+)(?:分|:|')?(\d+|半)?/.exec(text) ?? [];
  return kilometres && minutes
    ? kilometres * (readCount(minutes) + (seconds === '半' ? 0.5 : Number(seconds) / 60))
    : undefined;
}

/** How often something was done in each set: "4×30", "每组20个，3组", "8个、8个、6个". */
function setsIn(words: string) {
  const [, one, other] = /(\d+)[个次组]?\s*[x×*]\s*(\d+)(?!\d*\s*[米m])/i.exec(words) ?? [];
  if (one && other) {
    const [sets = 1, times] = [Number(one), Number(other)].sort((a, b) => a - b);
    return Array<number>(sets).fill(times!);
  }
  const counted = [...words.matchAll(REPEATS)].map(([, count = '']) => readCount(count));
  const times = counted.length ? counted : [countIn(words, TIMES) ?? []].flat();
  // "5个一组，做了6组", but "一百个，分五组"
  const sets = countIn(words.replace(/[一每]组/g, ''), ROUNDS) ?? countIn(words, ROUNDS);
  if (!sets) return times;
  const [each = USUAL_TIMES] = times;
  return Array<number>(sets).fill(/分[^组]{0,3}组/.test(words) ? each / sets : each);
}

const USUAL_TIMES = 12;

function repeatsIn(words: string, { perMinute }: Activity) {
  if (!perMinute) return undefined;
  const sets = setsIn(words);
  // "每次200个，跳了5次"
  const turns = (/每次|[层楼]/.test(words) && countIn(words, after('次'))) || 1;
  const minutes = (sets.reduce((sum, times) => sum + times, 0) * turns) / perMinute;
  return sets.length ? Math.max(turns, sets.length, minutes) : undefined;
}
