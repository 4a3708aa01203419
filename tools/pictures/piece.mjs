// A piece of food is made anew from `luck` each time: a list of shapes with their surfaces.
import { noise } from './chance.mjs';

/** A piece with how it falls: `lean` is how far it tips over, `sink` how deep it settles. */
export const piece = (make, falls = {}) => Object.assign(make, falls);

/** Nothing that grew or was cut by hand is even. */
export function uneven(luck, much = 0.2, wide = 14, small = 0.06) {
  const seed = luck.between(0, 90);
  return (at) => {
    const [x, y, z] = at;
    const grow =
      1 + much * noise(x / wide + seed, y / wide, z / wide) + small * noise(x / 5 + seed, y / 5, z / 5);
    at[0] *= grow;
    at[1] *= grow;
    at[2] *= grow;
  };
}
