import type { WeightEntry } from '@velmora/client';
import type { PersonalContext } from '../server/context';
import { day, number, optional, text } from '../server/readers';
import { collection } from '../server/store';

interface StoredWeight extends Omit<WeightEntry, 'id'> {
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
export function weighIns(context: PersonalContext, until?: string) {
  const entries = context.own(weights).list({ to: until });
  return entries.sort((a, b) => a.date.localeCompare(b.date) || a.recorded_at.localeCompare(b.recorded_at));
}

export function latestWeight(context: PersonalContext, until?: string) {
  return weighIns(context, until).at(-1);
}
