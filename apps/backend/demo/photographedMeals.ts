import type { MentionedFood } from '../food/foodsInText';
import { mealCalled } from '../food/mealPictures';
import { KEPT } from './favourites';
import { menus, readMeal } from './menu';
import { type DemoPerson, people } from './people';
import { posts } from './postsOfPeople';

/** Every meal of several dishes that somebody of the demo life may photograph. */
export function photographedMeals(): MentionedFood[][] {
  const others = Object.values(people).flatMap(({ eats }: DemoPerson) =>
    Object.values(eats).flatMap(([, ...dishes]) => dishes),
  );
  const eaten = [...menus(), ...others.map(readMeal), ...KEPT.map(({ foods }) => readMeal(foods))];
  const posted = posts.flatMap(({ pictures }) => pictures?.split(' ') ?? []).map(mealCalled);
  return [...eaten.map((foods) => foods()), ...posted].filter((foods) => foods.length > 1);
}
