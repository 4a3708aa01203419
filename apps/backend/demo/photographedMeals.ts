import type { MentionedFood } from '../food/foodsInText';
import { mealCalled } from '../food/mealPictures';
import { KEPT } from './favourites';
import { menus, readMeal } from './menu';
import { type DemoPerson, people } from './people';
import { PICKED } from './pickedByHand';
import { posts } from './postsOfPeople';

/** Every meal of several dishes that somebody of the demo life may photograph or pick by hand: each has a picture. */
export function photographedMeals(): MentionedFood[][] {
  const others = Object.values(people).flatMap(({ eats }: DemoPerson) =>
    Object.values(eats).flatMap(([, ...dishes]) => dishes),
  );
  const kept = KEPT.map(({ foods }) => foods);
  const picked = PICKED.map(([, , , , dishes]) => dishes);
  const eaten = [...menus(), ...[...others, ...kept, ...picked].map(readMeal)];
  const posted = posts.flatMap(({ pictures }) => pictures?.split(' ') ?? []).map(mealCalled);
  return [...eaten.map((foods) => foods()), ...posted].filter((foods) => foods.length > 1);
}
