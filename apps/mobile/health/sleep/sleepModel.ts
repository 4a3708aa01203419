/*
 * Translates between stored sleep records, the texts of the form and what is sent. sleepForm fills
 * the form, sleepDurationOf tells its length while someone types, and buildSleepInput checks it
 * and builds the input. The last two share minutesOf, so the length on display and the refusal
 * follow the same limits. An impossible night gives undefined while typing but an error on
 * sending.
 */
import type { SleepInput, SleepRecord } from '@velmora/client';
import { addDays, dayInChina, isCalendarDay, isClockTime, timeInChina } from '@velmora/domain';
import { sleepDurationLabel } from '../../shared/dateTexts';

/** Nights are counted by the clock in China, wherever the phone is. */
const OFFSET = '+08:00';
const FIRST_DAY = '1900-01-01';
/**
 * Included in what is allowed: exactly 1440 minutes still make a night.
 */
const MOST_MINUTES = 24 * 60;
/** The clocks of phones differ a little. */
const AHEAD_MS = 5 * 60_000;

export const SLEEP_QUALITIES = [
  { value: '', label: '未填写' },
  { value: 'good', label: '好' },
  { value: 'fair', label: '一般' },
  { value: 'poor', label: '差' },
] as const;

export interface SleepForm {
  bedDate: string;
  bedTime: string;
  wakeTime: string;
  quality: SleepInput['quality'];
  note: string;
}

/**
 * Padded year-month-day texts sort like the days they name, so comparing strings is enough. Both
 * the first day and today in China are accepted.
 */
export const validSleepDate = (date = '', now = Date.now()) =>
  isCalendarDay(date) && date >= FIRST_DAY && date <= dayInChina(now);

/**
 * Cuts a text like '2026-01-04T23:00' into day and time: characters 0 to 9 and 11 to 15.
 */
function sleepLocalParts(timestamp: string) {
  const local = timeInChina(timestamp) ?? '';
  return { date: local.slice(0, 10), time: local.slice(11, 16) };
}

/** What the night's form holds before anything is typed. */
export function sleepForm(wakeDate: string, night?: SleepRecord | null): SleepForm {
  const bed = night && sleepLocalParts(night.bedtime);
  return {
    bedDate: bed?.date ?? addDays(wakeDate, -1),
    bedTime: bed?.time ?? '23:00',
    wakeTime: night ? sleepLocalParts(night.wake_time).time : '07:00',
    quality: night?.quality ?? '',
    note: night?.note ?? '',
  };
}

/**
 * The written offset fixes the moment, so parsing gives the same result in any time zone of the
 * phone.
 */
const instant = (date: string, time: string) => `${date}T${time}:00${OFFSET}`;

/** From falling asleep to getting up; nothing when that can't be. */
function minutesOf(wakeDate: string, { bedDate, bedTime, wakeTime }: SleepForm) {
  // From 00:30 to 07:00 on the same day is 390 minutes; from 23:00 the day before it is 480.
  const minutes = (Date.parse(instant(wakeDate, wakeTime)) - Date.parse(instant(bedDate, bedTime))) / 60_000;
  // Unreadable times give NaN, which fails both comparisons and comes out as undefined. 0 is
  // excluded, so callers may test the result for truth.
  return minutes > 0 && minutes <= MOST_MINUTES ? minutes : undefined;
}

export function sleepDurationOf(wakeDate: string, form: SleepForm) {
  // Half-typed times are sorted out first, so they yield no duration rather than a wrong one.
  const known = isClockTime(form.bedTime) && isClockTime(form.wakeTime);
  const minutes = known ? minutesOf(wakeDate, form) : undefined;
  return minutes === undefined ? undefined : sleepDurationLabel(minutes);
}

/** What is sent, or an error that says what is wrong. */
export function buildSleepInput(wakeDate: string, form: SleepForm, now = Date.now()): SleepInput {
  const { bedDate, bedTime, wakeTime, quality } = form;
  // The checks run from dates to times to length, and the first that fails decides the message.
  if (!validSleepDate(wakeDate, now) || !validSleepDate(bedDate, now)) {
    throw new Error('请选择有效的起床日期');
  }
  if (!isClockTime(bedTime) || !isClockTime(wakeTime)) throw new Error('请使用 HH:mm 填写时间');
  if (!minutesOf(wakeDate, form)) {
    throw new Error('起床须晚于入睡，间隔不超过24小时；请核对入睡日期');
  }
  const wake_time = instant(wakeDate, wakeTime);
  if (Date.parse(wake_time) > now + AHEAD_MS) throw new Error('请在起床后记录，时间不能晚于现在');
  const note = form.note.trim();
  // Spreading counts code points, so an emoji made of two UTF-16 units counts once.
  if ([...note].length > 500) throw new Error('补充说明最多500字');
  return { bedtime: instant(bedDate, bedTime), wake_time, quality, note };
}
