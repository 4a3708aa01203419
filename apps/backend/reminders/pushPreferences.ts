/*
 * Holds when a person wants to be reminded and when to be left alone. Reading lays the stored
 * choices over the defaults; changing checks the given fields, lays them over that and stores the
 * whole, provided no reminder falls into the quiet hours.
 */
import type { PushPreferences } from '@velmora/client';
import { isClockTime } from '@velmora/domain';
import type { PersonalContext } from '../server/context';
import { flag, readFields, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';

/** One for each person, under their id. */
const preferences = collection<PushPreferences>('push_preferences');

/**
 * These must pass `refuseInQuietHours` themselves, or a person's first change would be refused for
 * a time they never chose.
 */
const UNCHOSEN: PushPreferences = {
  enabled: false,
  meal_enabled: true,
  log_enabled: true,
  expiry_enabled: true,
  breakfast_time: '08:00',
  lunch_time: '12:00',
  dinner_time: '18:30',
  log_time: '20:30',
  expiry_time: '09:00',
  quiet_start: '22:30',
  quiet_end: '07:00',
  timezone: 'Asia/Shanghai',
};

const readers = {
  enabled: flag,
  meal_enabled: flag,
  log_enabled: flag,
  expiry_enabled: flag,
  breakfast_time: time,
  lunch_time: time,
  dinner_time: time,
  log_time: time,
  expiry_time: time,
  quiet_start: time,
  quiet_end: time,
  timezone,
};

export function pushPreferences(context: PersonalContext) {
  // Somebody who has saved nothing yet gets the plain defaults.
  return { ...UNCHOSEN, ...context.own(preferences).get(context.user.id) };
}

export function changePushPreferences(context: PersonalContext, changes: Unchecked<PushPreferences>) {
  const changed = { ...pushPreferences(context), ...readFields(changes, readers) };
  // Checks the merged settings, not just the changes: moving the quiet hours can catch a reminder
  // that the request doesn't mention.
  refuseInQuietHours(changed);
  return context.own(preferences).put({ ...changed, id: context.user.id });
}

type ReminderTime = Extract<keyof PushPreferences, `${string}_time`>;

/**
 * The key type covers every field ending in `_time`, so a new reminder doesn't compile until it
 * has a name here, and with it the check.
 */
const reminders: Record<ReminderTime, string> = {
  breakfast_time: '早餐',
  lunch_time: '午餐',
  dinner_time: '晚餐',
  log_time: '当天漏记',
  expiry_time: '临期检查',
};

/**
 * Looks at the times alone: a reminder that is switched off is refused as well.
 */
function refuseInQuietHours(preferences: PushPreferences) {
  const { quiet_start: start, quiet_end: end } = preferences;
  for (const [field, name] of Object.entries(reminders)) {
    const at = preferences[field as ReminderTime];
    if (!isWithin(at, start, end)) continue;
    throw refuse(400, `${name}提醒时间 ${at} 在免打扰时段（${start}–${end}）内，请调整后再保存`);
  }
}

/** The last moment no longer counts. Times are 'HH:mm', and the span may go on past midnight. */
function isWithin(time: string, start: string, end: string) {
  // Times of this form sort as text. For 22:30–07:00 the start is greater, so either side of
  // midnight is enough: 06:59 is within, 07:00 isn't. With equal ends the first branch can't hold,
  // so nothing is within.
  return start <= end ? start <= time && time < end : start <= time || time < end;
}

function time(value: unknown) {
  const read = text(value, '请选择提醒时间');
  if (!isClockTime(read)) throw refuse(400, '提醒时间有误，请重新选择');
  return read;
}

function timezone(value: unknown) {
  const read = text(value, '时区有误，请重新选择', 80);
  try {
    // The constructor throws a RangeError for a zone it doesn't know; the formatter itself isn't
    // needed.
    new Intl.DateTimeFormat('zh-CN', { timeZone: read });
  } catch {
    throw refuse(400, '时区有误，请重新选择');
  }
  return read;
}
