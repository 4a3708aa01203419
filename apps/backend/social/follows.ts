/*
 * Keeps who follows whom, one document for a pair: a second follow returns early and leaves the
 * first date standing, while unfollow is told both ids and so can end a follow from either side.
 */
import type { Context, PersonalContext } from '../server/context';
import { collection } from '../server/store';

/** Belongs to the one who follows. */
export const follows = collection<{ followed_id: string; since: string }>('follows');

export function follow(context: PersonalContext, followed_id: string) {
  if (context.own(follows).find({ followed_id })) return;
  context.own(follows).put({ followed_id, since: context.now.toISOString() });
}

export function unfollow(context: Context, user_id: string, followed_id: string) {
  context.all(follows).removeAll({ where: { user_id, followed_id } });
}
