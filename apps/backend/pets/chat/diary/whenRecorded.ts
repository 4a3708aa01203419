/*
 * Answers when meals are eaten and which days have no record. Times of eating come only from meals
 * written down in the minute they carry, whereas missed days are found by comparing the recorded
 * dates with the calendar of the span.
 */
import { addDays } from '@velmora/domain';
import { dayText } from '../../../insights/findings';
import { streakDays } from '../../../nutrition/dailyIntake';
import type { Meal } from '../../../nutrition/meals';
import { localTime } from '../../../server/clock';
import { mealsOf } from './diaryMeals';
import { type Look, dates, mealAsked, nothingRecorded, lengthOf } from './look';

/** Written down later a meal has the time at which people usually have it, which says nothing. */
const wasNoted = ({ record_time, created_at }: Meal) =>
  localTime(new Date(created_at)).slice(0, 16) === record_time.slice(0, 16);

export function clock(look: Look) {
  const { meals, span, asked } = look;
  const meal = mealAsked(asked);
  // Times are zero-padded "HH:MM" text, so sorting them as text puts them in order of time, which
  // the middle, earliest and latest below depend on.
  const clocks = meals
    .filter(wasNoted)
    .map(({ record_time }) => record_time.slice(11, 16))
    .sort();
  if (!meals.length) return nothingRecorded(look);
  if (!clocks.length)
    return `${span.name}的${meal}都是过后补记的，看不出几点吃的。吃的时候当场记，我就能告诉你。`;
  // The median, so one odd late meal doesn't shift the usual time. With an even count it is the
  // later of the middle two: of 4 times, index 2.
  const middle = clocks[Math.floor(clocks.length / 2)]!;
  return clocks.length === 1
    ? `${span.name}当场记的${meal}只有一次，${middle}。`
    : `${meal}一般 ${middle} 左右吃，最早 ${clocks[0]}，最晚 ${clocks.at(-1)}（${span.name}当场记的 ${clocks.length} 次）。`;
}

export function missed({ reading, asked, span, today }: Look) {
  // Looks at the whole diary, not just the span, because the last record may lie before it.
  const all = dates(mealsOf(reading.context, {}));
  const last = all.at(-1);
  if (!last) return '还没有饮食记录。从这一顿开始记就好。';
  if (/连续/.test(asked.text)) return `连续记了 ${streakDays(reading.context)} 天。`;
  const recorded = all.filter((date) => date >= span.from && date <= span.to);
  // Today is never counted as missed, since it can still be recorded.
  const empty = Array.from({ length: lengthOf(span) }, (_, day) => addDays(span.from, day)).filter(
    (date) => !recorded.includes(date) && date !== today,
  );
  // Taking one off turns a count including both ends into days elapsed: from the 10th to the 13th
  // is 4 days, so 3 ago.
  const ago = lengthOf({ name: '', from: last, to: today }) - 1;
  const since = asked.span || ago < 2 ? '' : `有 ${ago} 天没记了，上次是${dayText(last)}。`;
  const which = empty.length
    ? `没记的是${empty.slice(-7).map(dayText).join('、')}${empty.length > 7 ? '等' : ''}`
    : '一天没落下';
  return `${since}${span.name}记了 ${recorded.length} 天，${which}。${empty.length ? '想得起来的，在首页点到那天还能补。' : ''}`;
}
