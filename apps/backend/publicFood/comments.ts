/*
 * Shows and takes comments on foods, which are social comments with a rating added. Both reading
 * and writing pass through `shown`, so a comment just written looks the same as one in the list.
 */
import type { PublicFoodComment, PublicFoodRoutes } from '@velmora/client';
import type { Context, PersonalContext } from '../server/context';
import { number, optional, type Unchecked } from '../server/readers';
import { addComment, asShown, type StoredComment, visibleComments } from '../social/comments';
import { Viewer } from '../social/viewer';
import { needFood, targetOf } from './publicFoods';

/** The latest first, each with its replies in the order in which they were written. */
export function commentsOf(context: Context, viewer: Viewer, foodId: string): PublicFoodComment[] {
  // Comments A and B and then C, a reply to A, come out as B, then A with C beneath it. Only the
  // outer list is reversed, so replies keep their order.
  const all = visibleComments(context, viewer, foodId);
  return all
    .filter(({ parent_comment_id: parent }) => !parent)
    .map((first) => ({
      ...shown(viewer, first),
      replies: all
        .filter(({ parent_comment_id: parent }) => parent === first.id)
        .map((reply) => shown(viewer, reply)),
    }))
    .reverse();
}

type Body = PublicFoodRoutes['POST /api/public-food-library/{foodId}/comments']['body'];

export function writeComment(context: PersonalContext, foodId: string, given: Unchecked<Body>) {
  const viewer = new Viewer(context);
  const target = targetOf(needFood(context, viewer, foodId));
  // Whoever answers speaks to a person and judges no food.
  const rating = given.parent_comment_id
    ? undefined
    : optional(given.rating, (value) => number(value, { least: 1, most: 5, refusal: '评分需为 1-5 星' }));
  // `rating` follows the spread, so the checked value takes the place of the raw one, and a
  // reply's rating is dropped.
  return shown(viewer, addComment(context, viewer, target, { ...given, rating }));
}

const shown = (viewer: Viewer, comment: StoredComment): PublicFoodComment => ({
  ...asShown(viewer, comment),
  rating: comment.rating,
});
