import type { FoodNutritionContribution } from '@velmora/client';
import type { ReviewKind } from '../reviews/reviewKinds';
import { collection } from '../server/store';
import { isForbidden } from '../social/forbiddenWords';
import { faultOf } from './packageLabels';

interface Contribution extends Omit<FoodNutritionContribution, 'id'> {
  created_at: string;
}

/** What people say that 100 g of a food hold. The food table stays as it is until somebody takes it over. */
export const standardFoods = collection<Contribution>('standard_foods');

export const standardFoodReview: ReviewKind = {
  objection(context, id) {
    const food = context.own(standardFoods).get(id);
    if (!food) return undefined;
    return isForbidden(food.canonical_name + food.source_text)
      ? '内容包含不适合公开的词语，请修改后重新提交。'
      : faultOf(food);
  },
  decide(context, id, { review_status, review_note }) {
    const food = context.own(standardFoods).get(id);
    if (food) context.own(standardFoods).put({ ...food, status: review_status, review_note });
  },
};
