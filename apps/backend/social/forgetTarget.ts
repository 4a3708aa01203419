import type { Context } from '../server/context';
import { comments } from './comments';
import { likes } from './likes';
import { notifications } from './notifications';
import type { Target } from './targets';

/** To be called wherever a target is deleted. */
export function forgetTarget(context: Context, target_id: string) {
  forget(context, { target_id });
}

/** What others have said of the things of a person who leaves. */
export function forgetTargetsOf(context: Context, target_owner_id: string) {
  forget(context, { target_owner_id });
}

function forget(context: Context, where: Partial<Target>) {
  context.all(likes).removeAll({ where });
  context.all(comments).removeAll({ where });
  context.all(notifications).removeAll({ where });
}
