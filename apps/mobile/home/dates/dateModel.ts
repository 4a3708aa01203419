import type { StatsSummary } from '@velmora/client';
import { addDays, normalizeNumber, todayKey } from '@velmora/domain';
import type { Energy } from '../calories/intakeModel';

const WEEKDAYS = ['日', '一', '二', '三', '四', '五', '六'];
const TDEE_WHILE_UNKNOWN = 2000;

export interface DateCell {
  date: string;
  weekday: string;
  day: number;
  /** Undefined while nobody knows. */
  recorded?: boolean;
  over: boolean;
}

const dayOfMonth = (date: string) => Number(date.slice(8));
const weekdayOf = (date: string) => new Date(date).getUTCDay();

/** Three days on both sides of today. The day that is looked at goes by its own figures, as they are newer. */
export function dateStrip(today: string, selected: string, shown: Energy | undefined, week?: StatsSummary) {
  return Array.from({ length: 7 }, (_, index): DateCell => {
    const date = addDays(today, index - 3);
    const eaten = week?.daily_calories?.find((day) => day.date === date)?.calories;
    const known = date === selected && shown;
    const { current, target } = known || {
      current: normalizeNumber(eaten),
      target: normalizeNumber(week?.tdee ?? TDEE_WHILE_UNKNOWN),
    };
    return {
      date,
      weekday: WEEKDAYS[weekdayOf(date)]!,
      day: dayOfMonth(date),
      recorded: known || week ? current > 0 : undefined,
      over: target > 0 && current > target,
    };
  });
}

/** Today and the two days before: nobody remembers earlier meals well enough. */
export const isAllowedHomeRecordDate = (date: string, now: Date) =>
  [0, 1, 2].some((ago) => addDays(todayKey(now), -ago) === date.trim());

export const monthOf = (date: string) => date.slice(0, 7);
export const monthTitle = (month: string) => `${Number(month.slice(0, 4))}年${Number(month.slice(5, 7))}月`;

export function addMonths(month: string, months: number) {
  const [year = 0, number = 1] = month.split('-').map(Number);
  return new Date(Date.UTC(year, number - 1 + months)).toISOString().slice(0, 7);
}

/** The weeks of a month, Monday first; undefined stands before its first day. */
export function monthWeeks(month: string) {
  const first = `${month}-01`;
  const days = dayOfMonth(addDays(`${addMonths(month, 1)}-01`, -1));
  const cells = [
    ...Array.from({ length: (weekdayOf(first) + 6) % 7 }, () => undefined),
    ...Array.from({ length: days }, (_, index) => addDays(first, index)),
  ];
  return Array.from({ length: Math.ceil(cells.length / 7) }, (_, week) =>
    cells.slice(week * 7, week * 7 + 7),
  );
}
