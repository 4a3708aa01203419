/*
 * Provides the heading, order and energy sum of a day's records, without changing the list it is
 * given.
 */
import type { FoodRecord } from '@velmora/client';
import { addDays, isCalendarDay, normalizeNumber, todayKey } from '@velmora/domain';
import { formatShortDate } from '../shared/dateTexts';
import { timeOf } from './recordModel';

/**
 * Starts on Sunday because getDay returns 0 for it.
 */
const WEEKDAYS = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'];

/** '5月21日 今天' */
export function dayLine(date: string, now: Date) {
  if (!isCalendarDay(date)) return date;
  const today = todayKey(now);
  // A time without a zone is read as local, whereas a bare date would be read as UTC and could
  // give the neighbouring weekday.
  const name =
    date === today
      ? '今天'
      : date === addDays(today, -1)
        ? '昨天'
        : WEEKDAYS[new Date(`${date}T12:00:00`).getDay()];
  return `${formatShortDate(date)} ${name}`;
}

/** In the order in which they were eaten; those without a readable time come last. */
export const inOrder = (records: FoodRecord[]) =>
  [...records].sort((a, b) => (timeOf(a)?.getTime() ?? Infinity) - (timeOf(b)?.getTime() ?? Infinity) || 0);

export const energyOf = (records: FoodRecord[]) =>
  records.reduce((sum, record) => sum + normalizeNumber(record.total_calories), 0);
