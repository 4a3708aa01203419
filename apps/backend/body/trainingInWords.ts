/*
 * Turns a text about exercise into activities with their minutes and kilometres, an overall time
 * and the energy burnt. The text is normalised and cut into clauses, and each clause then opens an
 * entry, adds to or corrects the one before, or is dropped. The collected words are measured only
 * after the loop, so that an amount told in a later clause still reaches its activity. The checks
 * in the loop depend on their order, since each sees only what the earlier ones let through.
 */
import { rolesIn } from '../food/roles';
import { readCount } from '../server/countInWords';
import { activityIn, type Activity, UNNAMED } from './activities';
import { countIn, isMeasured, minutesIn, MEASURED, measuresOf, STEPS, TIMES_SPENT } from './trainingMeasures';

/** An activity with all that is said of it. */
export interface Part {
  activity: Activity;
  minutes?: number;
  kilometres?: number;
}

const ENERGY = /(?:消耗|燃烧)\D{0,4}(\d+)\s*(?:千卡|大卡|kcal|卡)/i;

/** What somebody did, in the order of the text; and the time of all of it, where they tell that. */
export function trainingIn(text: string) {
  const told: { activity: Activity; words: string }[] = [];
  let total: number | undefined;
  // Keeps clauses that come before any activity. The first entry takes them over, so that
  // "45分钟，跑步" becomes one part with its time.
  let waiting = '';
  for (const { clause, isJoined } of clausesIn(text)) {
    // "擦了两个小时玻璃"
    const activity =
      activityIn(clause) ?? activityIn(clause.replace(TIMES_SPENT, '').replace(/[了完过个]/g, ''));
    const before = told.at(-1);
    let words = withoutRests(clause, activity);
    if (words === undefined) continue;
    if (isNoTraining(words, activity) || (before && tellsNoMore(words, before.words, text))) continue;
    // The corrected measure replaces the words instead of joining them, or two hours and one hour
    // would be added up to three.
    if (before && (!activity || activity === before.activity) && CORRECTED.test(words) && isMeasured(words)) {
      before.words = words;
      continue;
    }
    // "陪孩子骑车半小时，其实是我追着跑"
    if (before && activity && CORRECTED.test(words) && !isMeasured(words)) {
      before.activity = activity;
      continue;
    }
    // A clause that names no activity takes back the entry before it. `before` still points at the
    // removed entry, so words joined to it further down are lost with it.
    if (NOT_DONE.test(words) && !activity) told.pop();
    const isOfBoth =
      isJoined && before && !isMeasured(before.words) && !/[一两三][节堂场]/.test(before.words);
    // "跑步和瑜伽一小时" tells one hour for both: the 60 minutes become the total, and the time is cut
    // from the words so that the second activity doesn't count it again. With 各 the time stays
    // where it is.
    if (TOTAL.test(words) || (isOfBoth && !words.includes('各'))) {
      total = minutesIn(words) ?? total;
      words = words.replace(TIMES_SPENT, '');
    }
    // "瑜伽40，跳绳1500"
    if (activity && BARE.test(words)) words += activity.perMinute ? '个' : '分钟';
    // "上了节私教课，练的普拉提，50分钟"
    if (before && activity && isLesson(before.words) && (!isMeasured(words) || /^[练上是]/.test(words)))
      before.activity = activity;
    // "逛了三个小时，走了一万二千步" and "徒步15公里，走了5小时" tell one walk twice.
    const isInSteps =
      isWalk(activity) &&
      isWalk(before?.activity) &&
      (STEPS.test(words) || (GOES_ON.test(words) && !minutesIn(before!.words, false)));
    // Says whether the clause goes on about the entry before it. Activities that are alike but not
    // equal are kept apart once both have a measure.
    const isSame =
      !activity ||
      activity === before?.activity ||
      isInSteps ||
      (before && isLesson(words)) ||
      (before && areAlike(activity, before.activity) && !(isMeasured(words) && isMeasured(before.words))) ||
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
      // The measures double a time or kilometres marked 单程, so the 30 minutes of the way to work
      // become 60.
      for (const part of told) if (part.activity === before.activity) part.words += ' 单程';
      continue;
    }
    // "60分钟，最后10分钟是冥想", "遛弯一小时，慢慢走的"
    if (before && ((isSame && PART_OF_IT.test(words)) || (isMeasured(before.words) && words.endsWith('的'))))
      continue;
    // A second measure of the same activity is a second bout: "跑步30分钟，跑步20分钟" makes two entries.
    // The first entry also takes the waiting words, which are then emptied so that no later one
    // gets them again.
    if (activity && (!isSame || (!isInSteps && isMeasured(before!.words) && isMeasured(words)))) {
      told.push({ activity, words: waiting + words });
      waiting = '';
    }
    // "跑步，45分钟" is one part: what names no activity says more of the one beside it.
    else if (!before) waiting += `${words} `;
    else if (UNFINISHED.test(before.words)) before.words = words;
    else before.words += ` ${words}`;
  }
  // Without any activity, a measured text can still count as one of the unnamed kinds, whichever
  // matches first.
  const unnamed = UNNAMED.find(({ words }) => words.test(waiting));
  if (!told.length && unnamed && isMeasured(waiting)) told.push({ activity: unnamed, words: waiting });
  // "俯卧撑、深蹲各50个", "瑜伽、普拉提各一节，都是50分钟"
  const [, each] = EACH.exec(text) ?? [];
  // In "俯卧撑、深蹲各50个" the first entry has no measure and gets "50个" as its words. The second keeps
  // its own but loses 各, for which a time would be doubled later.
  if (each && told.some(({ words }) => !isMeasured(words)))
    for (const part of told) part.words = isMeasured(part.words) ? part.words.replace('各', '') : each;
  const parts = told.map(({ activity, words }): Part => ({ activity, ...measuresOf(activity, words, text) }));
  // "健身房一个半小时，有氧四十分钟，剩下的都在练腿"
  if (/剩下|其余/.test(text) && parts.length > 1) total ??= parts.shift()!.minutes;
  // "跑了40分钟，前20分钟慢跑，后20分钟快走"
  const [whole, ...others] = parts;
  const sum = others.reduce((all, { minutes = 0 }) => all + minutes, 0);
  // NFKC turns the full-width comma into the plain one in the pattern. In the example 20 + 20
  // equals the 40 of the first entry, so that one was the whole and is dropped.
  if (/前[^后]*[,;]后|上山.*下山/.test(text.normalize('NFKC')) && whole?.minutes === sum) parts.shift();
  return { parts, total, energy: countIn(text, ENERGY) };
}

/** "开车两小时，走路十分钟", "站着上班算吗" */
const isNoTraining = (words: string, activity?: Activity) =>
  (!activity && IDLE.test(words)) || words.endsWith('吗');

/** Of what was told before: "撸铁一个半小时，其中有氧20分钟", "明天下楼梯要倒着走了". */
function tellsNoMore(words: string, before: string, text: string) {
  // If "后" follows a comma, the text tells both halves, and they are kept for the comparison of
  // sums at the end of `trainingIn`.
  const isFirstPart = AT_FIRST.test(words) && !/[,，]后/.test(text);
  const isIncluded = isMeasured(before) && (INCLUDED.test(words) || isFirstPart);
  return isIncluded || WASTED.test(words) || (LATER.test(words) && !isMeasured(words));
}

/** "骑共享单车回家，骑了二十分钟", "搬家，跑了七八趟" */
const GOES_ON = /^[^跑走骑跳爬游打练]{0,8}[跑走骑跳爬游打练]了(?!.*(?:公里|km|[步操绳拳山泳球]))/i;

/** "普拉提，私教，50分钟": whose lesson it was is no other training. */
const isLesson = (words: string) => /私教|团课|大课|小班/.test(words) && !isMeasured(words);

/**
 * 跑步 contains 步 as well, so it has to be ruled out by its full name.
 */
const isWalk = (activity?: Activity) =>
  /步|走|逛|坡|送货/.test(activity?.name ?? '') && activity?.name !== '跑步';

/** "骑车上下班，来回都骑了" */
const areAlike = (activity: Activity, before?: Activity) =>
  (isWalk(activity) && isWalk(before)) ||
  (/骑车/.test(activity.name) && /骑车|单车/.test(before?.name ?? ''));

/** "羽毛球两个小时，等场地半小时" */
const WASTED = /迟到|早退|堵车|替补|板凳|^[^,]{0,3}等(?:场|人|位|车)/;
/**
 * Tested only where a clause names no activity, so that 上班 doesn't drop a walk to work.
 */
const IDLE = /开车|坐[车地]|上班|麻将|打牌|桑拿|泡澡|看电视/;
const BACK =
  /(?:下班|回来|回程|返程|回家)(?:也|还是|一样|又).*[走骑跑]|回来也?一样$|原路[返走]?回|又[走骑跑]回/;
const LATER = /明[天早晚]|后天|下次|下回|以后/;
const NOT_DONE = /^(?!.*[歇休]).*不算(?!运动|锻炼)|没[^没]{0,2}成/;
const TOTAL = /共|合计|总计|全程|加起来/;
const UNFINISHED = /没[^没]{0,3}[完成到满]|本来|计划|打算/;
/** "健身房两小时，实际练了一小时" */
const CORRECTED = /^(?:但|可)?(?:其实|实际|真正|真的|有效|下水|上场)/;
/**
 * The group takes in the unit, because `trainingIn` uses it as the whole words of an entry.
 */
const EACH = /(?:各|都是)[做练]?了?([\d一二两三四五六七八九十百半]+(?:个?(?:分钟?|小时|钟头)|[个下组]))/;
const INCLUDED = /其中|包括|含|算在|在内/;
/** "椭圆机45分钟，前5分钟热身" */
const AT_FIRST = /^(?:前面|开头|前\d+分)/;
const PART_OF_IT = /其中|最后|中间|中途|包括|[前后]半/;

/** "跑了三公里走了两公里" are two, though no comma stands between them. */
function clausesIn(text: string) {
  // The order counts: NFKC comes first, as the later patterns expect plain digits, colons and
  // commas. Joining words become ",&" just before the split, which removes the comma and leaves
  // the & as a mark on the joined clause.
  const clauses = text
    .normalize('NFKC')
    .replaceAll('午休', '')
    .replace(/(\d)万(\d)千?(?=多?步)/g, '$1$2000')
    .replaceAll('俩', '两个')
    .replaceAll('仨', '三个')
    .replaceAll('半拉', '半个')
    // "跳到第15分钟" is no time of its own, nor is "速度5".
    .replace(
      /第\d+分钟?|第[\d一二三四五六七八九十]+[套节次]|(?<=[坡速]度|阻力|档位?|心率)\D{0,2}\d+(?:\.\d+)?%?(?!\d*分)/g,
      '',
    )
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
      activityIn(all.slice(heading.length)) && !isMeasured(heading) ? '' : heading,
    )
    .replace(/和|以及|加(?!速|起来)|\+/g, ',&')
    .split(
      /[,。;、!?\n]|\s(?=一共|总共|合计|算|又[骑走跑]回)|(?<=\d)\s+(?![个组次下圈趟遍分小公千米秒步层])(?=\p{Script=Han})|然后|接着|完事|还有|外加|再|又(?![骑走跑]回)/u,
    );
  // A clause is cut behind its first measure only if different activities stand on both sides and
  // the second has a measure too. "跑了三公里走回家" therefore stays whole.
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

/**
 * "从一楼爬到六楼" becomes "爬5层楼"; the absolute value makes the way down count as well.
 */
const floorsBetween = (_: string, from: string, verb: string, to: string) =>
  `${verb}${Math.abs(readCount(to) - readCount(from))}层楼`;

/**
 * Finds a number without a unit at the end of a clause. Of digits it takes two to four, so "瑜伽40"
 * gets a unit and "瑜伽5" doesn't.
 */
const BARE = /^(?!.*(?:配速|平均|强度))[^\d]*[^\d.:](?:\d{2,4}|[二三四五六]?十五?)$/;

/** What is said of an activity and its times, read like what is said of a food and its amounts; nothing where it wasn't done. */
function withoutRests(clause: string, activity?: Activity) {
  // The activity becomes F and each time becomes #, so that `rolesIn` can judge them like a food
  // and its amounts. Roles are matched by position: the nth F or # in the marked text has the nth
  // role. Times with the role of `not` or `beside` are cut from the clause.
  const times = [...clause.matchAll(TIMES_SPENT)].map(([time]) => time);
  const [named] = (activity && new RegExp(activity.words.source, 'i').exec(clause)) ?? [];
  // Who falls leaves nothing.
  const marked = clause.replace(TIMES_SPENT, '#').replace(/差点.*|[摔丢撒洒扔吐]/g, '');
  const said = named ? marked.replace(named, 'F').replace('去F', 'F') : marked;
  const { roles } = rolesIn(said);
  const slots = [...said].filter((character) => character === 'F' || character === '#');
  if (roles[slots.indexOf('F')] === 'not') return undefined;
  const isLeftOut = slots.flatMap((slot, at) => (slot === '#' ? [/not|beside/.test(roles[at]!)] : []));
  return times.reduce((all, time, index) => (isLeftOut[index] ? all.replace(time, '') : all), clause);
}
