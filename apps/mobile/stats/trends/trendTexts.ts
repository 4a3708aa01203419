import { isCalendarDay, numberIn, todayKey, toTenth } from '@velmora/domain';
import type { BodyKind } from '../../shared/body/bodyRecords';

export const trendTitles: Record<BodyKind, string> = {
  weight: '体重趋势',
  water: '喝水趋势',
  exercise: '运动趋势',
};

/** The day for which a trend was opened; today without one that has been. */
export function normalizeTrendRouteDate(value: unknown, today = todayKey()) {
  const day = String(value ?? '').trim();
  return isCalendarDay(day) && day <= today ? day : today;
}

/** '2026-05-03' as '5/3' */
export function formatTrendDay(value?: string | null) {
  const day = String(value ?? '').slice(0, 10);
  if (!/^\d{4}-\d{2}-\d{2}$/.test(day)) return value || '--';
  return `${Number(day.slice(5, 7))}/${Number(day.slice(8))}`;
}

/** Halves go up, so -1.25 is '-1.2'. The home alone rounds them away from zero. */
export function formatSignedChange(change?: number | null) {
  const number = numberIn(change);
  if (number === undefined) return '--';
  return `${number > 0 ? '+' : ''}${(toTenth(number) || 0).toFixed(1)}`;
}

export function formatTrendValue(value?: number | null) {
  const number = numberIn(value);
  return number === undefined ? '--' : String(toTenth(number));
}
