/*
 * Offers analysed canteen dishes in the shape that manual recording works with, either as a sorted
 * catalogue or singly by id. Both ways apply the same conditions, that the dish is a campus dish,
 * has figures and is visible to the person, and end in `asManualFood`.
 */
import type { ManualFoodItem } from '@velmora/client';
import { healthProfile } from '../body/healthProfile';
import { highlights, portion } from '../food/manualFoodEntries';
import { nutrientsFor } from '../food/nutrients';
import { SERVINGS } from '../food/servings';
import { eatenNutrients } from '../records/recordItems';
import type { PersonalContext } from '../server/context';
import { Viewer } from '../social/viewer';
import { placeText, visibleFoods } from './library';
import { isCampusDish, isVisible, publicFoods, type StoredFood } from './publicFoods';

/** The dishes of the canteens as the catalogue of manual recording offers them, those of one's own school first. */
export function canteenFoods(context: PersonalContext) {
  const { campus_dining_preference: own } = healthProfile(context).health_condition ?? {};
  // Gives 0 for the own school and 1 for any other, so the own school sorts first. Without a
  // chosen school everything is 1, and the newest dish leads.
  const isFar = ({ school_id }: StoredFood) => Number(!own?.school_id || school_id !== own.school_id);
  return visibleFoods(context, new Viewer(context))
    .filter((food) => isCampusDish(food) && isKnown(food))
    .sort((a, b) => isFar(a) - isFar(b) || b.created_at.localeCompare(a.created_at))
    .map(asManualFood);
}

/** By its id. */
export function canteenFood(context: PersonalContext, id: string) {
  const food = context.all(publicFoods).get(id);
  // `get` looks among everybody's foods, so visibility has to be checked here. An unknown or
  // withheld dish gives an empty list, not a refusal.
  const isOffered = food && isCampusDish(food) && isKnown(food) && isVisible(new Viewer(context), food);
  return isOffered ? [asManualFood(food)] : [];
}

/** Nobody can record what isn't analysed yet. */
const isKnown = ({ items, total_calories }: StoredFood) => Boolean(items?.length && total_calories);

function asManualFood(food: StoredFood): ManualFoodItem {
  const { id, items = [], portion_description, image_path } = food;
  const whole = eatenNutrients({ items });
  // Where no item has an amount, 100 g is assumed, which also keeps the division below from
  // dividing by 0. With 250 g, `nutrientsFor` is given 10,000 / 250 = 40.
  const grams = items.reduce((sum, { intake = 0 }) => sum + intake, 0) || 100;
  return {
    id,
    source: 'public_library',
    source_id: id,
    source_label: '校园食堂',
    is_campus_food: true,
    type: 'campus',
    title: food.food_name,
    subtitle: placeText(food),
    image_path,
    nutrition_highlights: highlights(whole),
    ...portion(nutrientsFor(whole, 10_000 / grams), grams, portion_description ?? '1 份', SERVINGS),
  };
}
