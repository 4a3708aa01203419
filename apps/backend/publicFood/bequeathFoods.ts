import type { Account } from '../accounts/accounts';
import type { Context } from '../server/context';
import type { Collection, Stored } from '../server/store';
import { comments } from '../social/comments';
import { likes } from '../social/likes';
import type { Target } from '../social/targets';
import { collected } from './collected';
import { publicFoods } from './publicFoods';

/** What everybody sees goes on as nobody's, with all that others have said of it. */
export function bequeathFoods(leaving: Account, context: Context) {
  // A diary that was kept from others doesn't come to light because its owner leaves.
  if (!leaving.public_records) return;
  const where = { user_id: leaving.id, review_status: 'approved' } as const;
  for (const food of context.all(publicFoods).list({ where })) {
    context.all(publicFoods).remove(food.id);
    context.all(publicFoods).put({ ...food, user_id: '' });
    disown(context, likes, food.id);
    disown(context, comments, food.id);
    disown(context, collected, food.id);
  }
}

function disown<Opinion extends Target>(context: Context, of: Collection<Opinion>, target_id: string) {
  const where = { target_id } as Partial<Stored<Opinion>>;
  for (const opinion of context.all(of).list({ where })) {
    context.all(of).put({ ...opinion, target_owner_id: '' });
  }
}
