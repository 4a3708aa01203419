import type { WeightEntry } from '@velmora/client';
import { localTime } from '../server/clock';
import type { PersonalContext } from '../server/context';
import { day, number, optional, text } from '../server/readers';
import { collection, type Stored } from '../server/store';

interface StoredWeight extends Omit<WeightEntry, 'id'> {
  /** When it was written down, maybe on another day than its own. */
  recorded_at: string;
  /** Named by the app, so that a repeated request adds no second entry. */
  client_id?: string;
}

export const weights = collection<StoredWeight>('weights', {
  day: (entry) => entry.date,
  missing: '这条体重记录不存在或已被删除',
});

export function saveWeight(
  context: PersonalContext,
  given: { value?: unknown; date?: unknown; client_id?: unknown },
) {
  const client_id = optional(given.client_id, (id) => text(id));
  const known = client_id && context.own(weights).find({ client_id });
  if (known) return known;
  return context.own(weights).put({
    value: number(given.value, { least: 20, most: 300, refusal: '请输入 20-300kg 的体重' }),
    date: optional(given.date, day) ?? context.today(),
    recorded_at: context.now.toISOString(),
    client_id,
  });
}

/** Oldest first; of one day the one saved last is the newest, also when it corrects an earlier one. */
export const weighIns = (context: PersonalContext, until?: string) =>
  inOrder(context.own(weights).list({ to: until }));

const inOrder = (entries: Stored<StoredWeight>[]) =>
  entries.sort((a, b) => a.date.localeCompare(b.date) || a.recorded_at.localeCompare(b.recorded_at));

/** What is planned for a day to come isn't the weight yet. Everything that is said to somebody asks for it. */
export function latestWeight(context: PersonalContext, until = context.today()) {
  const last = context
    .own(weights)
    .days()
    .findLast((date) => date <= until);
  return last === undefined ? undefined : inOrder(context.own(weights).list({ day: last })).at(-1);
}

/** As the app reads it: the time lies on the weight's own day, and orders those of one day as they were saved. */
export function toldWeight({ id, value, date, recorded_at }: Stored<StoredWeight>): WeightEntry {
  const written = `${localTime(new Date(recorded_at))}+08:00`;
  const writtenOn = written.slice(0, 10);
  if (writtenOn === date) return { id, value, date, recorded_at: written };
  const time = writtenOn < date ? '00:00:00' : '23:59:59';
  return { id, value, date, recorded_at: `${date}T${time}+08:00` };
}
