/*
 * Takes in foods that people share, change or offer from their own manual entries. Campus dishes
 * go to addCampusDish; all others end in offer, which stores them as pending and hands them to
 * review. A change takes the same way, so an approved food leaves the public list until it is
 * approved again.
 */
import type { ManualFoodItem, PublicFoodPayload } from '@velmora/client';
import { submitForReview } from '../reviews/reviews';
import type { PersonalContext } from '../server/context';
import { flag, optional, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { addCampusDish } from './campusDishes';
import { foodName, readFoodFields } from './foodFields';
import { isCampusDish, type PublicFood, publicFoods } from './publicFoods';

type Given = Unchecked<PublicFoodPayload>;

const MOST_PICTURES = 3;

export function shareFood(context: PersonalContext, given: Given) {
  if (given.type === 'campus' || optional(given.is_campus_food, flag)) return addCampusDish(context, given);
  const fields = readOrdinary(given);
  if (!fields.image_paths?.length) throw refuse(400, '请上传这份食物的图片');
  // The name is read on its own because readOrdinary passes over fields that weren't sent, which
  // suits a change but not a new food.
  return offer(context, {
    ...fields,
    food_name: foodName(given.food_name),
    created_at: context.now.toISOString(),
  });
}

/** Others see a changed food once it was looked at again. */
export function changeFood(context: PersonalContext, id: string, given: Given) {
  // Looked up among the person's own foods, so nobody changes somebody else's.
  const food = context.own(publicFoods).need(id);
  if (isCampusDish(food)) throw refuse(409, '校园菜品由大家共同维护，请使用「修正资料」');
  const changes = readOrdinary(given);
  // Only an empty list is refused. undefined means that no pictures were sent, and the stored ones
  // stay.
  if (changes.image_paths?.length === 0) throw refuse(400, '请上传这份食物的图片');
  return offer(context, { ...food, ...changes, updated_at: context.now.toISOString() });
}

function readOrdinary(given: Given) {
  const fields = readFoodFields(given, MOST_PICTURES);
  const isNowhere = fields.latitude === 0 && fields.longitude === 0;
  // The keys stay, set to undefined, so that the spread in changeFood overwrites stored
  // coordinates. Leaving them out would keep the old place.
  return isNowhere ? { ...fields, latitude: undefined, longitude: undefined } : fields;
}

/** A food that somebody has described for themselves. Offered again, it takes its own place. */
export function offerManualFood(
  context: PersonalContext,
  food: ManualFoodItem & { id: string; title: string },
) {
  // Offered again, a food keeps its first created_at and so its place among the latest.
  const earlier = context.own(publicFoods).get(food.id);
  offer(context, {
    id: food.id,
    food_name: food.title,
    recommend_reason: food.recommend_reason,
    portion_description: food.portion_label,
    image_path: food.image_path,
    image_paths: food.image_paths,
    total_calories: food.total_calories,
    total_protein: food.total_protein,
    total_carbs: food.total_carbs,
    total_fat: food.total_fat,
    created_at: earlier?.created_at ?? context.now.toISOString(),
  });
}

function offer(context: PersonalContext, food: Omit<PublicFood, 'type' | 'review_status'> & { id?: string }) {
  // type and review_status come after the spread to overrule what a stored food brings along, such
  // as approved.
  const offered = context.own(publicFoods).put({ ...food, type: 'common', review_status: 'pending' });
  // Must follow put, which supplies the id of a new food.
  submitForReview(context, 'public_food', offered.id);
  return offered;
}
