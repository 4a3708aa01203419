/*
 * Looks for forbidden words in a food's texts and ties foods to the review process: objection
 * gives the reason against a food, decide writes the verdict onto it.
 */
import type { ReviewKind } from '../reviews/reviewKinds';
import { isForbidden } from '../social/forbiddenWords';
import { type PublicFood, publicFoods } from './publicFoods';

/** Why others mustn't read what somebody has written of a food. */
export function objectionTo(food: Partial<PublicFood>) {
  const { food_name, description, merchant_name, user_notes, user_tags = [] } = food;
  const { school_name, canteen_name, floor, window_name, portion_description } = food;
  const place = [school_name, canteen_name, floor, window_name];
  const written = [food_name, description, merchant_name, user_notes, portion_description, ...place];
  // Fields left empty are skipped; one forbidden text is enough.
  return [...written, ...user_tags].some((text) => text && isForbidden(text))
    ? '内容包含不适合公开的词语，请修改后重新提交。'
    : undefined;
}

export const foodReview: ReviewKind = {
  objection(context, id) {
    // A food deleted meanwhile has no texts, hence no objection.
    return objectionTo(context.own(publicFoods).get(id) ?? {});
  },

  decide(context, id, verdict) {
    const food = context.own(publicFoods).get(id);
    // The old note is cleared before the verdict is spread, so it can't outlive an approval.
    if (food) context.own(publicFoods).put({ ...food, review_note: undefined, ...verdict });
  },
};
