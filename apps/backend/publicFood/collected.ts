import type { PersonalContext } from '../server/context';
import { collection } from '../server/store';
import { asTarget, type Target } from '../social/targets';

/** Foods that somebody wants to find again. Belongs to the one who collects. */
export const collected = collection<Target & { created_at: string }>('collected_foods');

export function collect(context: PersonalContext, target: Target) {
  const id = idOf(context, target.target_id);
  if (context.own(collected).get(id)) return;
  context.own(collected).put({ id, ...asTarget(target), created_at: context.now.toISOString() });
}

export function uncollect(context: PersonalContext, foodId: string) {
  context.own(collected).remove(idOf(context, foodId));
}

/** One for each person and food, so that collecting twice counts once. */
const idOf = ({ user }: PersonalContext, foodId: string) => `${user.id}:${foodId}`;
