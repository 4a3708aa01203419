// Every food that can be drawn, by its id: on what it is served, what lies there, and for some the table.

import { AWAY, UPRIGHT } from './film.mjs';
import { mainDishes } from './mainDishes.mjs';
import { rawFoods } from './rawFoods.mjs';
import { stapleDishes } from './stapleDishes.mjs';
import { treats } from './treats.mjs';

export const dishes = { ...rawFoods, ...stapleDishes, ...mainDishes, ...treats };

/** A dish by itself, in the middle of a square of 480. */
export function alone(id) {
  const { wide, tall } = dishes[id][0];
  const size = 238 / wide;
  return { id, size, x: 0, y: (-tall * 0.62 * size * UPRIGHT) / AWAY };
}

/** Puts a dish on the table, at x and y of its middle. */
export function serve({ id, portions = 1, ...at }, film, luck) {
  const [tableware, food] = dishes[id];
  const place = tableware(film, luck, at);
  place.portions = portions;
  food(place);
}
