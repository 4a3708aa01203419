import type { ManualFoodItem } from '@velmora/client';
import type { PersonalContext } from '../server/context';
import { collection } from '../server/store';

/** A food that somebody offers to the public library, as it was described then. */
export interface FoodSubmission {
  food: ManualFoodItem;
  review_status: 'pending';
  submitted_at: string;
}

export const foodSubmissions = collection<FoodSubmission>('food_submissions');

/** Offered again, a food takes the place of what is still under review. */
export function submitFood(context: PersonalContext, food: ManualFoodItem & { id: string }) {
  context.own(foodSubmissions).put({
    id: food.id,
    food,
    review_status: 'pending',
    submitted_at: context.now.toISOString(),
  });
}
