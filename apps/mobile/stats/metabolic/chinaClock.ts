export const METABOLIC_DAY_MINUTES = 1440;

const MINUTE = 60_000;
/** China keeps one time all year. Asking the device for it would cost more, and some call midnight 24. */
const AHEAD_OF_UTC = 8 * 60 * MINUTE;

/** The day in China at a moment, wherever the device is. */
export function chinaWallDateKey(moment = new Date()) {
  return new Date(moment.getTime() + AHEAD_OF_UTC).toISOString().slice(0, 10);
}

const chinaMinute = (moment: Date) =>
  Math.floor((moment.getTime() + AHEAD_OF_UTC) / MINUTE) % METABOLIC_DAY_MINUTES;

/** Where a record lies on China's clock. A time without an offset is one of the device's own clock. */
export function metabolicRecordTimeToMinute(time: unknown) {
  const moment = new Date(typeof time === 'string' ? isoText(time) : typeof time === 'number' ? time : NaN);
  if (Number.isNaN(moment.getTime())) return undefined;
  return { ymd: chinaWallDateKey(moment), minuteOfDay: chinaMinute(moment) };
}

const isoText = (text: string) => (text.includes('T') ? text.trim() : text.trim().replace(' ', 'T'));

/** '7:05' as the minute of the day. */
export function parseMetabolicMealTime(text: string) {
  const [, hour, minute] = /^(\d{1,2}):(\d{2})$/.exec(text.trim())?.map(Number) ?? [];
  if (hour === undefined || minute === undefined || hour > 23 || minute > 59) return undefined;
  return hour * 60 + minute;
}

/** How far a day has come; any day but today is over. */
export function metabolicNowMinuteForDay(dayKey: string) {
  const now = new Date();
  return chinaWallDateKey(now) === dayKey ? chinaMinute(now) : METABOLIC_DAY_MINUTES - 1;
}
