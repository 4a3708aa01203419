/*
 * Answers the two questions of the manual food picker: which foods a category holds, and which
 * foods match a text. Both gather entries from the food table, the canteen and the person's own
 * records, and search adds packaged products. Search joins its sources in order of priority, then
 * narrows by source, drops repeats and cuts to the limit, in that order.
 */
import type { ManualFoodItem } from '@velmora/client';
import { canteenFood, canteenFoods } from '../publicFood/canteenFoods';
import type { PersonalContext } from '../server/context';
import { customFoodsOf } from './customFoods';
import { searchFoods } from './foodSearch';
import { allFoods, findFood } from './foodTable';
import { manualFood } from './manualFoodEntries';
import { favouriteFoods, recentFoods } from './ownFoods';
import { productEntry, searchProducts } from './packagedProducts';

/** What most people have every week. */
const COMMON = `cooked-rice egg milk apple banana whole-wheat-bread corn sweet-potato oats yogurt soy-milk
tomato-eggs pan-fried-chicken-breast stir-fried-greens garlic-broccoli pepper-pork-strips steamed-bass
boiled-shrimp mantou pork-bun millet-congee tea-egg latte coffee orange tomato cucumber mapo-tofu
beef-noodle-soup cabbage-dumplings chicken-salad tomato-egg-soup kung-pao-chicken shredded-potato
smashed-cucumber braised-pork-belly milk-tea mixed-grain-rice`.split(/\s+/);

export function foodsOf(context: PersonalContext, category: string): ManualFoodItem[] {
  // An id of the list that the table lacks is dropped silently; the others keep the order of the
  // list.
  if (category === 'common') return COMMON.flatMap((id) => findFood(id) ?? []).map(manualFood);
  if (category === 'campus') return canteenFoods(context);
  if (category === 'recent') return recentFoods(context);
  if (category === 'favorites') return favouriteFoods(context);
  // An unknown category gives an empty list. Foods without meals are hidden here, yet byId still
  // finds them.
  return allFoods()
    .filter((food) => food.group === category && food.meals.length > 0)
    .map(manualFood);
}

/** The person's own foods first. A food's id finds it too, before all others. */
export function searchManualFoods(context: PersonalContext, text: string, limit: number, source?: string) {
  const own = [...customFoodsOf(context), ...favouriteFoods(context)];
  const foods = searchFoods(text, limit).map(manualFood);
  const packages = searchProducts(context, text);
  // The order matters, since the first of two equal entries survives. With 12 foods, 10 packages
  // and no other hits, a limit of 20 gives 8 foods, 8 packages, then the last 4 foods. A given
  // source lifts the cap on packages. An empty text matches every own food that has a title.
  const found = [
    ...[...own, ...recentFoods(context)].filter(({ id }) => id === text),
    ...byId(context, text),
    ...own.filter(({ title }) => title?.toLowerCase().includes(text.toLowerCase())),
    // A few packages among the first answers, for whoever types a brand.
    ...foods.slice(0, 8),
    ...packages.slice(0, source ? undefined : 8),
    ...foods.slice(8),
  ];
  // Cutting comes last, so that neither other sources nor repeats use up the limit.
  return withoutRepeats(found.filter((food) => !source || food.source === source)).slice(0, limit);
}

function byId(context: PersonalContext, id: string) {
  const food = findFood(id);
  const packaged = productEntry(context, id);
  return [...(food ? [manualFood(food)] : []), ...(packaged ? [packaged] : []), ...canteenFood(context, id)];
}

function withoutRepeats(foods: ManualFoodItem[]) {
  const known = new Set<string>();
  return foods.filter(({ source, id }) => {
    // The same id under two sources means two different foods, and both stay.
    const key = `${source}:${id}`;
    // Adding returns the set itself, which is truthy, so the first entry of each key passes the
    // filter.
    return !known.has(key) && known.add(key);
  });
}
