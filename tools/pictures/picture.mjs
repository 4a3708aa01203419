// One picture, from the laid table to its colours.
import { chance } from './chance.mjs';
import { serve } from './dishes.mjs';
import { Film } from './film.mjs';
import { develop, MERGED } from './light.mjs';
import { moved, sheet, tube } from './shapes.mjs';
import { surface } from './surfaces.mjs';
import { tables } from './tables.mjs';

/** Far larger than any picture. */
const TABLE = 3000;

const bamboo = surface('#6f3a1c', 'wooden', {
  vary: 0,
  stretch: [12, 1, 1],
  patches: [['light', 0.2, 9, 0.3]],
  shine: 0.9,
});
function laySticks(film, { x, y, turn }) {
  for (const [away, skew] of [
    [-6, -0.02],
    [6, 0.03],
  ]) {
    const stick = tube(
      [
        [-125, 2.4],
        [0, 3.4],
        [125, 4.4],
      ].map(([along, thick]) => [along, away, 5, thick]),
      { sides: 10 },
    );
    film.add(moved(stick, { turn: [0, 0, turn + skew] }), bamboo, { x, y });
  }
}

/**
 * `served` lists what stands on the table, see `serve`. `scale` is how many dots the picture has to a
 * length of 1; `table` is a number or a surface.
 */
export function take(name, served, { table = 0, width = 480, height = 480, scale = 1, sticks } = {}) {
  const [luck, fine] = [chance(name), scale * MERGED];
  const film = new Film(width * fine, height * fine, fine);
  const top = sheet((u, v) => [(u - 0.5) * TABLE, (v - 0.5) * TABLE, 0], { long: 1, wide: 1 });
  film.add({ ...top, spots: top.corners }, table.call ? table : tables[table % tables.length]);
  for (const dish of served) serve(dish, film, luck);
  if (sticks) laySticks(film, sticks);
  return develop(film);
}
