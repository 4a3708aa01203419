import type { CampusFoodRevision, PublicFoodItem } from '@velmora/client';
import { localTime } from '../server/clock';
import type { Context, PersonalContext } from '../server/context';
import { refuse } from '../server/refusal';
import { collection, type Stored } from '../server/store';
import { forgetTarget } from '../social/forgetTarget';
import type { Target } from '../social/targets';
import type { Viewer } from '../social/viewer';
import { collected } from './collected';

/** What is stored of a food; who likes it and what people say of it stands with the people. */
export interface PublicFood extends Omit<
  PublicFoodItem,
  | 'id'
  | 'user_id'
  | 'author'
  | 'insight'
  | 'liked'
  | 'collected'
  | 'like_count'
  | 'collection_count'
  | 'comment_count'
  | 'avg_rating'
> {
  type: 'campus' | 'common';
  food_name: string;
  /** Until it is approved only its sharer sees it. */
  review_status: 'pending' | 'approved' | 'rejected';
  created_at: string;
  /** All changes of a campus dish, the latest first. */
  revisions?: CampusFoodRevision[];
}

export type StoredFood = Stored<PublicFood>;

const GONE = '这份食物不存在或已下架';

/** Belongs to the one who shared it, and to nobody once that person has left. */
export const publicFoods = collection<PublicFood>('public_foods', {
  day: ({ created_at }) => localTime(new Date(created_at)).slice(0, 10),
  missing: GONE,
});

export const isCampusDish = ({ type }: PublicFood) => type === 'campus';

/** Whoever shares a food wants others to find it, even if they keep their diary to themselves. */
export function isVisible(viewer: Viewer, { user_id, review_status }: StoredFood) {
  return viewer.isMe(user_id) || (review_status === 'approved' && (!user_id || viewer.meets(user_id)));
}

/** For ids from outside: what somebody may not see is as good as missing. */
export function needFood(context: Context, viewer: Viewer, id: string) {
  const food = context.all(publicFoods).get(id);
  if (!food || !isVisible(viewer, food)) throw refuse(404, GONE);
  return food;
}

export const targetOf = ({ id, user_id }: StoredFood): Target => ({
  target_type: 'campus_food',
  target_id: id,
  target_owner_id: user_id,
});

export function deleteFood(context: PersonalContext, id: string) {
  context.own(publicFoods).take(id);
  forgetTarget(context, id);
  context.all(collected).removeAll({ where: { target_id: id } });
}
