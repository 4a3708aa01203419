import type { ReviewKind } from '../reviews/reviewKinds';
import { isForbidden } from '../social/forbiddenWords';
import { publicFoods } from './publicFoods';

export const foodReview: ReviewKind = {
  objection(context, id) {
    const { food_name, description, merchant_name, user_notes, user_tags } =
      context.own(publicFoods).get(id) ?? {};
    const written = [food_name, description, merchant_name, user_notes, ...(user_tags ?? [])];
    return written.some((text) => text && isForbidden(text))
      ? '内容包含不适合公开的词语，请修改后重新提交。'
      : undefined;
  },

  decide(context, id, verdict) {
    const food = context.own(publicFoods).get(id);
    if (food) context.own(publicFoods).put({ ...food, review_note: undefined, ...verdict });
  },
};
