/*
 * Reads a free note about food at home and estimates for each food how many days are left.
 * `foodsWithWords` cuts the note into clauses and gathers what is said of each food; `itemOf` then
 * settles storage and days. A time that the writer tells, found by `daysLeft`, goes before the
 * time since opening, and that before the usual days from `keepingOf`. Words for time all pass
 * through `daysIn`, which needs today's date for weekdays and calendar days.
 */
import type { ExpiryRecognitionItem } from '@velmora/client';
import type { Food } from '../food/foodTable';
import { toldIn } from '../food/mentions';
import { readCount } from '../server/countInWords';
import { type Keeping, keepingOf } from './keeping';

/** What lies at home after somebody's words: "牛奶，昨天开封；酸奶还有三天". */
export const foodInNote = (words: string, today: string) =>
  foodsWithWords(words).map(({ food, name, said }): [Food, ExpiryRecognitionItem] => [
    food,
    itemOf(food, name, said, today),
  ]);

/** Each food with what is said of it. */
function foodsWithWords(words: string) {
  const foods: { food: Food; name: string; said: string }[] = [];
  for (const clause of words.split(/[，,。；;\n]/)) {
    // "排骨两斤，想着炖汤" has no soup yet.
    if (foods.length && /想|准备|打算|用来/.test(clause)) continue;
    // Foods named in one clause each get that clause, but a following clause without a food goes
    // to the last of them. "牛奶，昨天开封；酸奶还有三天" gives milk "牛奶，昨天开封" and yogurt "酸奶还有三天".
    const named = toldIn(clause).mentions.map(({ food, name }) => ({ food, name, said: clause }));
    if (named.length) foods.push(...named);
    else if (foods.length) foods.at(-1)!.said += `，${clause}`;
  }
  return foods;
}

const DAYS_FROZEN = 60;
/** Once it is open: milk, or cheese. */
const daysOpen = ({ days, storage }: Keeping) => (storage === 'refrigerated' && days >= 30 ? 10 : 3);

/** The note says what there is, seldom until when it keeps. */
function itemOf(food: Food, name: string, said: string, today: string): ExpiryRecognitionItem {
  const usual = keepingOf(food);
  const isThawed = /解冻|化冻|[从由].{0,4}冻.{0,4}[拿取]/.test(said);
  // A 冻豆腐 isn't frozen, but 速冻饺子 are.
  const isFrozen = !isThawed && /(?<![没不未])冻/.test(said.replace(name, '') + (/^速冻/.exec(name) ?? ''));
  // Frozen is asked first, so "冰箱冷冻" isn't taken for the fridge.
  const storage = isFrozen ? 'frozen' : /冰箱|冷藏/.test(said) ? 'refrigerated' : usual.storage;
  const isHomeMade = /[现刚][打磨做榨]|自[制做]|活[虾鱼蟹]|刺身|生鱼片/.test(said);
  // Raw meat that isn't frozen as usual.
  const isFresh = usual.storage === 'frozen' && storage === 'refrigerated';
  const most = isThawed ? 1 : isHomeMade || isFresh ? 2 : usual.days;
  // Freezing can only lengthen the usual days and the other cases only shorten them. Chicken
  // breast usually keeps 60 days frozen; said to lie in the fridge, it gets min(60, 2) = 2.
  const days = isFrozen ? Math.max(usual.days, DAYS_FROZEN) : Math.min(usual.days, most);
  // "开封后五天" counts from the opening, so it is cut out before `daysLeft` could read it as five days
  // from today.
  const [limit] = ONCE_OPEN.exec(said) ?? [];
  const others = limit ? said.replace(limit, '') : said;
  const left = daysLeft(others, days, today);
  const ago = openedAgo(others, today);
  // What needs no fridge is dry, and keeps as long when it is open; so do sauces.
  const isPerishable = storage === 'refrigerated' && food.group !== 'other';
  const isOpened = ago !== undefined && (limit !== undefined || isPerishable);
  // Milk with 7 usual days gets min(7, 3) = 3 once open, and 2 of them are left if it was opened
  // yesterday. Cheese with 30 gets 10.
  const daysOpened = limit ? daysIn(limit, today)! : Math.min(days, daysOpen(usual));
  return {
    food_name: name,
    category: usual.category,
    storage_type: storage,
    suggested_days: left ?? (isOpened ? Math.max(0, daysOpened - ago) : days),
    expire_date_is_estimated: true,
    recognition_basis:
      left !== undefined
        ? `按补充说明里写的时间估算。`
        : isOpened
          ? `补充说明里写着${name}已开封，开封后按 ${daysOpened} 天估算。`
          : `补充说明里提到了${name}，到期日按通常能放的天数估算。`,
    missing_fields: ['quantity_note', 'expire_date'],
  };
}

/**
 * The conditions around the number keep dates out: in "9月15日" neither "9月" nor "15日" counts as a
 * span, so `daysIn` can read it as a calendar day.
 */
const SPAN =
  /(?<!月\d?|今明)([\d一二两三四五六七八九十半]+)\s*个?(天|日(?!期)|周|星期|礼拜|月|年)(?![\d一二三四五六日天底])/;
const DAYS_IN: Record<string, number> = { 周: 7, 星期: 7, 礼拜: 7, 月: 30, 年: 365 };
/** "开封后五天内吃完" */
const ONCE_OPEN = new RegExp(`(?:开封|拆封|打开)(?:以|之)?后[^,，。；;\\d]{0,4}?${SPAN.source}`);
/**
 * The first word found wins, so longer words stand before those they contain: "大前天" before "前天",
 * and "明年今天" before "明" and "今".
 */
const NAMED_DAYS: [word: string, days: number][] = [
  ['明年今天', 365],
  ['明年的今天', 365],
  ['大前天', -3],
  ['前天', -2],
  ['上个月', -30],
  ['上周', -7],
  ['上星期', -7],
  ['上礼拜', -7],
  ['昨', -1],
  ['大后天', 3],
  ['后天', 2],
  ['明', 1],
  ['今', 0],
];

/** "两天", "一周", "后天", "下周三", "15号": how far from today. */
function daysIn(said: string, today: string) {
  // A span carries no direction: "三天前" gives 3, while "前天" gives -2. Callers that ask for an age
  // therefore take the absolute value.
  const [, count, unit = ''] = SPAN.exec(said) ?? [];
  if (count) return Math.round(readCount(count) * (DAYS_IN[unit] ?? 1));
  const named = NAMED_DAYS.find(([word]) => said.includes(word));
  if (named) return named[1];
  const [year = 0, month = 0, day = 0] = today.split('-').map(Number);
  const [, next, weekday] = /(下下?|这|本)?(?:周|星期|礼拜)([一二三四五六日天])/.exec(said) ?? [];
  if (weekday) {
    // Shifts Sunday from 0 to 6, so that Monday is 0 as in the string below. On Wednesday
    // 2026-05-20, "下周三" gives 0 + 7 = 7 and a plain "周一" gives (-2 + 7) % 7 = 5.
    const now = (new Date(today).getUTCDay() + 6) % 7;
    const days = '一二三四五六日'.indexOf(weekday.replace('天', '日')) - now;
    return next?.startsWith('下') ? days + 7 * next.length : (days + 7) % 7;
  }
  // Day 0 of the following month is the last of this one; `month` counts from 1 but `Date.UTC`
  // from 0, so it already names the following month.
  const monthDays = new Date(Date.UTC(year, month, 0)).getUTCDate();
  if (/下周|下星期|下礼拜/.test(said)) return 7;
  const [, namedMonth, namedDay] = /(\d{1,2})(?:月|\/|\.)(\d{1,2})/.exec(said) ?? [];
  if (namedMonth) {
    const days = (Date.UTC(year, Number(namedMonth) - 1, Number(namedDay)) - Date.parse(today)) / 86_400_000;
    // A date more than 180 days back is taken for next year's: on 2026-12-20, "1月5日" is -349 and
    // becomes 16.
    return days < -180 ? days + 365 : days;
  }
  const [nextMonth, part = '中'] = /下个?月([初中底]|\d{1,2})?/.exec(said) ?? [];
  if (nextMonth) return monthDays - day + ({ 初: 3, 中: 15, 底: 28 }[part] ?? Number(part));
  const [, date] = /(\d{1,2})[号日]/.exec(said) ?? (said.includes('月底') ? ['', monthDays] : []);
  if (date === undefined) return undefined;
  // A bare date means the next such day: on May 20, "15号" gives (15 - 20 + 31) % 31 = 26. If
  // something was bought or made then, it lies behind: 26 - 31 = -5.
  const ahead = (Number(date) - day + monthDays) % monthDays;
  // "20号买的"
  return ahead && /买|生产|[做炖包]的/.test(said) ? ahead - monthDays : ahead;
}

/** How many days ago a packet was opened; nothing where it is closed. */
function openedAgo(said: string, today: string) {
  const [opened] =
    /[^,，。；;]*(?:开封|拆封|打开|切[开好了的]|开了|开的|已开|拆了|拆开|[吃喝用]了)[^,，。；;]*/.exec(
      said,
    ) ?? [];
  if (!opened || /[没未][^喝吃用]{0,2}[开拆打]/.test(opened)) return undefined;
  // Without a day named, the packet counts as opened today.
  return Math.abs(daysIn(opened, today) ?? 0);
}

const ENDS =
  /到期|过期|到日子|日期|[写印标]着|保质期|还有|还剩|还能|能放|再放|之前|以前|[必得]|[要该]吃|[吃喝用]掉|[吃喝用]完|尽快|赶紧|最好|坏/;
const HURRY = /蔫|赶紧|尽快|快坏|快过期|快到期|发软|[软烂]了|发芽|出水|不新鲜|皱|黑点|长斑|发黄|打蔫/;

/** What the writer knows of its end, or of its age. */
function daysLeft(said: string, usual: number, today: string) {
  if (/(?<!快|要|没|未|不会?)过期了/.test(said) || /过期[了有]?[\d一二两三四五六七八九十]/.test(said))
    return 0;
  const clauses = said.split(/[,，。；;\n]/);
  const far = (clause: string) => daysIn(clause, today);
  const made = clauses.find((clause) => /生产|买|[做制]的/.test(clause) && far(clause) !== undefined);
  // An end has to lie today or later and in another clause than the purchase, or the day of buying
  // would pass for it.
  const end = clauses.find((clause) => clause !== made && ENDS.test(clause) && (far(clause) ?? -1) >= 0);
  // "28号生产，保质期7天"
  const age =
    made && end && /保质期\D{0,3}[\d一二两三四五六七八九十半]+个?[天周月年]/.test(end)
      ? Math.abs(far(made)!)
      : 0;
  // On May 30, "28号生产，保质期7天" has an age of 2 and leaves 7 - 2 = 5. An end told as a day already
  // counts from today, so `age` is 0 there.
  if (end) return Math.max(0, far(end)! - age);
  if (HURRY.test(said)) return Math.min(1, usual);
  const bought = clauses.find((clause) => /买|做|放了/.test(clause) && far(clause) !== undefined);
  // `undefined` means that the note tells no time, which lets `itemOf` go on to opening and usual
  // days; 0 would mean that it ends today.
  return bought ? Math.max(0, usual - Math.abs(far(bought)!)) : undefined;
}
