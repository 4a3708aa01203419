import { getMealTypeLabel, LIMITED_NUTRIENTS, MICRONUTRIENTS, toTenth } from '@velmora/domain';
import { eatenAmount } from '@velmora/domain/eatenFood';
import type { NutrientKey } from '../food/nutrients';
import { dayOf } from '../records/foodRecords';
import type { Advice } from './advice';
import type { Period } from './period';

/** What the records say of one thing that matters to a direction. */
export interface Finding {
  label: string;
  /** 0 to 100, which is all that one could wish. */
  points: number;
  amount: string;
  advised: string;
  /** A few words with the figure. */
  brief: string;
  /** Of what is off; what is fine is told together. */
  reading: string;
  /** The figures, with the day on which to look them up. */
  basis: string;
  /** The smallest change that would help. */
  action: string;
  /** There is clearly too little of it. */
  isShort?: boolean;
  /** Comes before all else, however far off the others are. */
  urgent?: boolean;
}

interface Amounts {
  label: string;
  unit: string;
  days: { date: string; amount: number }[];
  least?: number;
  most?: number;
  /** What brought most of it. */
  source?: string;
  action: string;
}

/** Nothing when the records don't hold any of it: foods without that figure look the same as none. */
export function judgeAmounts({ label, unit, days, least = 0, most = Infinity, source, action }: Amounts) {
  const average = averageOf(days);
  if (!average) return undefined;
  // A line never ends between them.
  const told = (amount: number) => `${rounded(amount)}\u00a0${unit}`;
  const advised =
    most === Infinity
      ? `不少于 ${told(least)}`
      : least
        ? `在 ${rounded(least)} 到 ${told(most)}`
        : `不超过 ${told(most)}`;
  const percent = percentOf(average, least, most);
  const finding = {
    label,
    points: pointsOf(percent),
    isShort: percent < SHORT,
    amount: told(average),
    advised,
    action,
  };

  if (percent > 100) {
    const [highest] = [...days].sort((a, b) => b.amount - a.amount);
    const above = days.filter(({ amount }) => amount > most).length;
    return {
      ...finding,
      brief: `${label}日均 ${told(average)}，超出 ${percent - 100}%`,
      reading: `${label}比建议多 ${percent - 100}%${source ? `，最多来自「${source}」` : ''}。`,
      basis: `${label}日均 ${told(average)}，建议${advised}；有 ${above} 天超过，最多的是${dayText(highest!.date)}，${told(highest!.amount)}。`,
    };
  }
  if (percent < 100) {
    const below = days.filter(({ amount }) => amount < least).sort((a, b) => a.amount - b.amount);
    const [lowest] = below;
    const worst = lowest
      ? `；有 ${below.length} 天不足，最少的是${dayText(lowest.date)}，${told(lowest.amount)}`
      : '';
    return {
      ...finding,
      brief: `${label}日均 ${told(average)}，只到建议的 ${percent}%`,
      reading: `${label}只到建议的 ${percent}%。`,
      basis: `${label}日均 ${told(average)}，建议${advised}${worst}。`,
    };
  }
  return {
    ...finding,
    brief: `${label}日均 ${told(average)}，在建议范围内`,
    reading: `${label}在建议范围内。`,
    basis: `${label}日均 ${told(average)}，建议${advised}。`,
  };
}

const SHORT = 90;

const averageOf = (days: Amounts['days']) => days.reduce((sum, { amount }) => sum + amount, 0) / days.length;

const rounded = (amount: number) => (amount < 20 ? toTenth(amount) : Math.round(amount));

/** Of the bound that it misses; 100 within the bounds, or so near that nobody would speak of it. */
const percentOf = (amount: number, least: number, most: number) =>
  Math.round(100 * (amount > most ? amount / most : amount < least ? amount / least : 1));

/** Twice too much is as far off as half of what is needed. */
const pointsOf = (percent: number) => (percent > 100 ? 10_000 / percent : percent);

const MACROS = {
  calories: { label: '热量', unit: 'kcal' },
  protein: { label: '蛋白质', unit: 'g' },
  carbs: { label: '碳水', unit: 'g' },
} as const;

export type Followed = keyof typeof MACROS | (typeof MICRONUTRIENTS)[number]['key'];

const nameOf = (key: Followed) =>
  key in MACROS ? MACROS[key as keyof typeof MACROS] : MICRONUTRIENTS.find((known) => known.key === key)!;

/** Of these the target is an upper bound. */
const LIMITED = new Set<NutrientKey>(['carbs', ...LIMITED_NUTRIENTS]);

function boundsOf({ targets, leastEnergy, mayLoseWeight }: Period, key: Followed, advice: Advice) {
  if (key === 'calories') {
    const least = Math.max(targets.calories * 0.8, leastEnergy);
    return { least, most: mayLoseWeight ? Math.max(targets.calories, least) * 1.05 : undefined };
  }
  const target = key === 'protein' || key === 'carbs' ? targets[key] : targets.micros[key];
  // Whoever has set a target to 0 doesn't follow it.
  const wanted = target || MICRONUTRIENTS.find((known) => known.key === key)?.defaultTarget;
  // Starch feeds whoever mustn't get thinner.
  if (key === 'carbs' && !mayLoseWeight && !advice.isLimited(key)) return { least: wanted && wanted / 2 };
  return LIMITED.has(key) ? { most: wanted } : { least: wanted };
}

export function judgeNutrient(period: Period, key: Followed, advice: Advice): Finding | undefined {
  if (advice.isDoctorsMatter(key)) return undefined;
  const bounds = boundsOf(period, key, advice);
  const days = period.days.map(({ date, nutrients }) => ({ date, amount: nutrients[key] }));
  const tooMuch = bounds.most !== undefined && averageOf(days) > bounds.most;
  const source = tooMuch ? richestSource(period, key) : undefined;
  const finding = judgeAmounts({
    ...nameOf(key),
    ...bounds,
    days,
    source,
    action: source ? advice.less(key, source) : advice.more(key),
  });
  // Hungry people miss much, and most of it comes with what they eat more.
  const urgent = tooMuch ? advice.isLimited(key) : key === 'calories' && finding?.isShort;
  return finding && { ...finding, urgent };
}

/** The most telling first: what is urgent, then what is furthest from what one could wish. */
export const weakestFirst = (findings: (Finding | undefined)[]) =>
  findings
    .filter((finding) => finding !== undefined)
    .sort((a, b) => Number(b.urgent ?? false) - Number(a.urgent ?? false) || a.points - b.points);

/** The food that brought most of a nutrient, whenever it was eaten. */
function richestSource({ records, days }: Period, key: NutrientKey) {
  const counted = records.filter((record) => days.some(({ date }) => date === dayOf(record)));
  const amounts = new Map<string, number>();
  for (const item of counted.flatMap(({ items }) => items)) {
    amounts.set(item.name, (amounts.get(item.name) ?? 0) + eatenAmount(item, key));
  }
  const [richest] = [...amounts].sort(([, a], [, b]) => b - a);
  return richest && shortened(richest[0]);
}

const shortened = (name: string) => (name.length > 12 ? `${name.slice(0, 11)}…` : name);

export interface Habit {
  label: string;
  foods: RegExp;
  /** Times a week; the other way round they are wanted. */
  most?: number;
  least?: number;
  action: string;
}

/** How often something was eaten. */
export function judgeHabit(period: Period, { label, foods, most, least, action }: Habit): Finding {
  const weeks = Math.max(1, Math.round(period.length / 7));
  const eaten = period.records.flatMap((record) => {
    const item = record.items.find(({ name }) => foods.test(name));
    return item ? { record, name: shortened(item.name) } : [];
  });
  const times = eaten.length;
  const last = eaten.at(-1);
  const advised = most === undefined ? `每周至少 ${least} 次` : `每周不超过 ${most} 次`;
  return {
    label,
    points: pointsOf(percentOf(times, (least ?? 0) * weeks, (most ?? Infinity) * weeks)),
    amount: `${times} 次`,
    advised,
    brief: times ? `${label}出现 ${times} 次，建议${advised}` : `最近 ${period.length} 天没有${label}`,
    reading: `最近 ${period.length} 天吃了 ${times} 次${label}，建议${advised}。`,
    basis: last
      ? `${label}出现 ${times} 次，最近一次是${dayText(dayOf(last.record))}${getMealTypeLabel(last.record.meal_type)}的「${last.name}」；建议${advised}。`
      : `最近 ${period.length} 天的记录里没有${label}；建议${advised}。`,
    action,
  };
}

export const dayText = (date: string) => `${Number(date.slice(5, 7))}月${Number(date.slice(8))}日`;
