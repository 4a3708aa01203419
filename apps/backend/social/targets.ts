import type { FeedTargetType } from '@velmora/client';

/** What people like and comment on: a meal, an exercise, a post, a food. */
export interface Target {
  target_type: FeedTargetType;
  /** No two things share an id, whatever their types. */
  target_id: string;
  /** Who shared it. */
  target_owner_id: string;
}

/** The target alone, of whatever else is known beside it. */
export const asTarget = ({ target_type, target_id, target_owner_id }: Target): Target => ({
  target_type,
  target_id,
  target_owner_id,
});
