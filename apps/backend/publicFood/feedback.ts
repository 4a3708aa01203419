/*
 * Keeps a person's remark about a food among that person's own entries. needFood comes first, so
 * an id the sender can't see is refused as missing.
 */
import type { PublicFoodRoutes } from '@velmora/client';
import type { PersonalContext } from '../server/context';
import { text, type Unchecked } from '../server/readers';
import { collection } from '../server/store';
import { Viewer } from '../social/viewer';
import { needFood } from './publicFoods';

/** What people find wrong with a food, for those who look after the library. */
const foodFeedback = collection<{ food_id: string; content: string; created_at: string }>('food_feedback');

type Body = PublicFoodRoutes['POST /api/public-food-library/feedback']['body'];

export function keepFoodFeedback(context: PersonalContext, given: Unchecked<Body>) {
  const food = needFood(context, new Viewer(context), text(given.library_item_id));
  // The argument is built before put runs, so content that text refuses leaves nothing stored.
  context.own(foodFeedback).put({
    food_id: food.id,
    content: text(given.content, '请输入反馈内容，最多 500 字', 500),
    created_at: context.now.toISOString(),
  });
}
