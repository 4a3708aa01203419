/**
 * A day key is a calendar day as 'YYYY-MM-DD'. Arithmetic runs on UTC days, which are all 24 hours
 * long; only `todayKey` looks at the local clock.
 */

export function todayKey(now = new Date()) {
  return utcDayKey(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()));
}

export function addDays(dayKey: string, days: number) {
  const [year = 0, month = 1, day = 1] = dayKey.split('-').map(Number);
  return utcDayKey(Date.UTC(year, month - 1, day + days));
}

/** Negative when `to` comes first. */
export function daysBetween(from: string, to: string) {
  return Math.round((Date.parse(to) - Date.parse(from)) / 86_400_000);
}

/** The seven days, Monday first, among which the given one lies. */
export function weekOf(dayKey: string) {
  const daysSinceMonday = (new Date(dayKey).getUTCDay() + 6) % 7;
  return Array.from({ length: 7 }, (_, index) => addDays(dayKey, index - daysSinceMonday));
}

/** False for '2026-02-30' as well as for any other form than YYYY-MM-DD. */
export function isCalendarDay(text: string) {
  return /^\d{4}-\d{2}-\d{2}$/.test(text) && addDays(text, 0) === text;
}

/** China keeps one time all year. Asking the device for it would cost more, and some call midnight 24. */
const CHINA_AHEAD_MS = 8 * 60 * 60_000;

/** A moment by the clocks in China, wherever the device is: '2026-05-07T08:30:00.000+08:00'. Nothing for what is none. */
export function timeInChina(moment: number | string) {
  const clock = new Date(new Date(moment).getTime() + CHINA_AHEAD_MS);
  return Number.isNaN(clock.getTime()) ? undefined : `${clock.toISOString().slice(0, -1)}+08:00`;
}

/** Empty for what is no moment. */
export const dayInChina = (moment: number | string = Date.now()) => timeInChina(moment)?.slice(0, 10) ?? '';

function utcDayKey(time: number) {
  return new Date(time).toISOString().slice(0, 10);
}
