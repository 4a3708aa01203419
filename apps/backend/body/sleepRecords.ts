/*
 * Checks the two times of a night, derives its length from them and stores it under the day the
 * caller names. The lookup by day serves reading and saving alike, so that a day saved again goes
 * in under the id it already has.
 */
import type { SleepInput, SleepRecord } from '@velmora/client';
import type { PersonalContext } from '../server/context';
import { oneOf, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';

export const nights = collection<SleepRecord & { date: string }>('nights', { day: (night) => night.date });

const MOST_HOURS = 24;

export function nightOf(context: PersonalContext, date: string) {
  return context.own(nights).list({ day: date })[0];
}

/** One night for each day on which the person got up. */
export function saveNight(context: PersonalContext, date: string, given: Unchecked<SleepInput>) {
  const bedtime = time(given.bedtime);
  const wake_time = time(given.wake_time);
  // From 23:30 to 07:00 on the next day this gives 450.
  const duration_minutes = Math.round((Date.parse(wake_time) - Date.parse(bedtime)) / 60_000);
  // Exactly 24 hours, 1440 minutes, still pass; a span that rounds to 0 is refused like a negative
  // one.
  if (duration_minutes <= 0 || duration_minutes > MOST_HOURS * 60) {
    throw refuse(400, '起床时间需晚于入睡时间，且不超过 24 小时');
  }
  // The id is undefined for a day without a night.
  return context.own(nights).put({
    id: nightOf(context, date)?.id,
    date,
    bedtime,
    wake_time,
    duration_minutes,
    quality: optional(given.quality, (quality) => oneOf(quality, ['good', 'fair', 'poor'])) ?? '',
    note: optional(given.note, (note) => text(note, '备注最多 500 字', 500)) ?? '',
  });
}

function time(value: unknown) {
  const read = text(value, '请选择入睡和起床时间');
  if (Number.isNaN(Date.parse(read))) throw refuse(400, '请选择入睡和起床时间');
  return read;
}
