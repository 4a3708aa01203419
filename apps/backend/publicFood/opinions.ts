/*
 * Gathers likes, collections and comments once, groups them by food, and returns a function that
 * sums them up for an id. Asking it for many foods therefore costs no further pass over the store.
 */
import type { PublicFoodItem } from '@velmora/client';
import { toTenth } from '@velmora/domain';
import type { Context } from '../server/context';
import { comments, type StoredComment, visibleAmong } from '../social/comments';
import { likesByTarget } from '../social/likes';
import type { Viewer } from '../social/viewer';
import { collected } from './collected';

type Opinions = Pick<
  PublicFoodItem,
  'liked' | 'collected' | 'like_count' | 'collection_count' | 'comment_count' | 'avg_rating'
>;

/** What people think of the foods, as this person sees it: of one, or of all at once. */
export function opinions(context: Context, viewer: Viewer, foodId?: string) {
  // campus_food is the target type of restaurant dishes too, so this covers the whole library.
  const about = foodId ? { target_id: foodId } : { target_type: 'campus_food' as const };
  const likes = likesByTarget(context, about);
  const collectors = byTarget(context.all(collected).list({ where: about }));
  // Remarks hidden from this viewer are left out, so count and average may differ between people.
  const remarks = byTarget(visibleAmong(viewer, context.all(comments).list({ where: about })));
  return (id: string): Opinions => {
    const lovers = likes.get(id);
    const keepers = collectors.get(id) ?? [];
    const said = remarks.get(id) ?? [];
    return {
      liked: lovers?.has(viewer.id ?? '') ?? false,
      like_count: lovers?.size ?? 0,
      collected: keepers.some(({ user_id }) => viewer.isMe(user_id)),
      collection_count: keepers.length,
      comment_count: said.length,
      avg_rating: averageRating(said),
    };
  };
}

/**
 * Entries keep their order within a group.
 */
function byTarget<Entry extends { target_id: string }>(entries: Entry[]) {
  const groups = new Map<string, Entry[]>();
  for (const entry of entries) {
    const group = groups.get(entry.target_id);
    if (group) group.push(entry);
    else groups.set(entry.target_id, [entry]);
  }
  return groups;
}

function averageRating(said: StoredComment[]) {
  // Remarks without a rating, such as answers, drop out instead of counting as 0.
  const ratings = said.flatMap(({ rating }) => rating ?? []);
  // 4 and 5 give 4.5. No ratings give 0, not the NaN of 0 / 0.
  return ratings.length ? toTenth(ratings.reduce((sum, rating) => sum + rating, 0) / ratings.length) : 0;
}
