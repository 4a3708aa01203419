/*
 * Records that a person took a supplement, as a copy of what its label said then. recordIntake
 * looks up the person's own supplement, returns the earlier record if the same key was sent
 * before, and otherwise stores a new one under the current day.
 */
import type { SupplementComponent, SupplementIntake, SupplementIntakeInput } from '@velmora/client';
import type { PersonalContext } from '../server/context';
import { number, optional, text, type Unchecked } from '../server/readers';
import { collection } from '../server/store';
import { supplements } from './supplements';

export interface StoredIntake extends Required<Omit<SupplementIntake, 'id'>> {
  /**
   * Taken from context.today() and not cut from taken_at, which is in UTC.
   */
  date: string;
  /** As the label said at the time: a later change of the supplement leaves old days alone. */
  components: SupplementComponent[];
  idempotency_key?: string;
}

export const intakes = collection<StoredIntake>('supplement_intakes', {
  // Lets supplementDay list the intakes of one date.
  day: (intake) => intake.date,
  missing: '这条补剂记录不存在或已被删除',
});

export function recordIntake(
  context: PersonalContext,
  supplementId: string,
  given: Unchecked<SupplementIntakeInput>,
) {
  const supplement = context.own(supplements).need(supplementId);
  const idempotency_key = optional(given.idempotency_key, (key) => text(key));
  // A repeat gets the first record back unchanged, even if it now names other servings. Without a
  // key, each call adds an intake.
  const known = idempotency_key && context.own(intakes).find({ idempotency_key });
  if (known) return known;
  // Servings left out become 0 here and 1 in the record below.
  const servings = optional(given.servings, (value) => number(value, { most: 100 })) ?? 0;
  return context.own(intakes).put({
    supplement_id: supplement.id,
    supplement_name: supplement.name,
    servings: servings > 0 ? servings : 1,
    serving_label: supplement.serving_label || '1份',
    taken_at: context.now.toISOString(),
    date: context.today(),
    components: supplement.components ?? [],
    idempotency_key,
  });
}
