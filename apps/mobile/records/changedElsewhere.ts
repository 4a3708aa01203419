import type { FoodRecord, FoodRecordItem } from '@velmora/client';
import { draftOf, type RecordDraft } from './editModel';

/** Where a food stands in another state of its record; undefined when it has gone. Foods carry no id, but the second egg stays the second. */
export function sameFood(place: number, known: FoodRecordItem[], other: FoodRecordItem[]) {
  const named = (items: FoodRecordItem[]) =>
    items.flatMap(({ name }, index) => (name === known[place]?.name ? index : []));
  return named(other)[named(known).indexOf(place)];
}

/** What was changed on another device since the sheet opened stays, except where somebody typed here. */
export function draftOnto(newest: FoodRecord, opened: FoodRecord, draft: RecordDraft): RecordDraft {
  const [before, now] = [draftOf(opened), draftOf(newest)];
  const [items = [], newestItems = []] = [opened.items, newest.items];
  const kept = draft.foods.flatMap((food) => {
    const place = items.indexOf(food.source);
    const isTyped = JSON.stringify(food) !== JSON.stringify(before.foods[place]);
    return isTyped ? food : (now.foods[sameFood(place, items, newestItems) ?? -1] ?? []);
  });
  const added = now.foods.filter((_, place) => sameFood(place, newestItems, items) === undefined);
  return {
    mealType: draft.mealType === before.mealType ? now.mealType : draft.mealType,
    description: draft.description === before.description ? now.description : draft.description,
    foods: [...kept, ...added],
  };
}
