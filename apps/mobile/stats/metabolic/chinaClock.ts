import { timeInChina } from '@velmora/domain';

export const METABOLIC_DAY_MINUTES = 1440;

/** Where a record lies on China's clock. A time without an offset is one of the device's own clock. */
export function metabolicRecordTimeToMinute(time = '') {
  const clock = timeInChina(time.trim().replace(/^(\S+) /, '$1T'));
  if (!clock) return undefined;
  return { ymd: clock.slice(0, 10), minuteOfDay: parseMetabolicMealTime(clock.slice(11, 16))! };
}

/** '7:05' as the minute of the day. */
export function parseMetabolicMealTime(text: string) {
  const [, hour, minute] = /^(\d{1,2}):(\d{2})$/.exec(text.trim())?.map(Number) ?? [];
  if (hour === undefined || minute === undefined || hour > 23 || minute > 59) return undefined;
  return hour * 60 + minute;
}

/** How far a day has come; any day but today is over. */
export function metabolicNowMinuteForDay(dayKey: string, moment: Date) {
  const now = metabolicRecordTimeToMinute(moment.toISOString());
  return now?.ymd === dayKey ? now.minuteOfDay : METABOLIC_DAY_MINUTES - 1;
}
