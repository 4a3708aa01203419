import type { Context, PersonalContext } from '../server/context';
import { collection } from '../server/store';
import { notify, withdrawNotification } from './notifications';
import { asTarget, type Target } from './targets';

/** Belongs to the one who likes. */
export const likes = collection<Target & { created_at: string }>('likes');

/** The title tells its owner which of their things is meant. */
export function like(context: PersonalContext, target: Target, title?: string) {
  const id = idOf(context, target.target_id);
  if (context.own(likes).get(id)) return;
  context.own(likes).put({ id, ...asTarget(target), created_at: context.now.toISOString() });
  notify(context, target.target_owner_id, {
    ...asTarget(target),
    id,
    notification_type: 'like_received',
    content_preview: title,
  });
}

export function unlike(context: PersonalContext, targetId: string) {
  const id = idOf(context, targetId);
  if (context.own(likes).remove(id)) withdrawNotification(context, id);
}

/** Who likes what, by the id of the target. */
export function likesByTarget(context: Context, where?: Partial<Target>) {
  const byTarget = new Map<string, Set<string>>();
  for (const { target_id, user_id } of context.all(likes).list({ where })) {
    const people = byTarget.get(target_id);
    if (people) people.add(user_id);
    else byTarget.set(target_id, new Set([user_id]));
  }
  return byTarget;
}

/** One for each person and target, so that liking twice counts once. */
const idOf = ({ user }: PersonalContext, targetId: string) => `${user.id}:${targetId}`;
