// What the tableware stands on: calm, so that food is what one sees.
import { noise } from './chance.mjs';
import { between, darker, lighter, linear, surface, tint } from './surfaces.mjs';

/**
 * Makes a boarded table top of one base colour, with boards `wide` units across that run along x.
 * The grain comes from the settings given to `surface`, while `also` adds what depends on the
 * single board: its own tone and the dark seams beside it.
 */
const wood = (colour, wide = 150) => {
  const seam = linear(darker(colour, 0.75));
  return surface(colour, 'wooden', {
    vary: 0,
    stretch: [14, 1, 1],
    patches: [
      [darker(colour, 0.3), 0.25, 15, 0.3],
      [lighter(colour, 0.25), 0.4, 26, 0.3],
    ],
    bumps: [],
    shine: 0.3,
    also(x, y, z, look) {
      const board = Math.floor(y / wide);
      // Distance to the nearer long side of the board, from 0 at a seam to half of `wide` in the
      // middle. With `wide` 150 and y 290, the board is 1 and the shares are 0.933 and 0.067, so
      // the edge is 10 away. `Math.floor` rounds down below zero too, so y -10 falls on board -1
      // and also gives 10.
      const edge = Math.min(y / wide - board, 1 - y / wide + board) * wide;
      // The tone hangs on the board number alone, so a whole board shares it and it comes out the
      // same each time. It stays within 0.93 and 1.07: board 0 gets exactly 1, board 1 about 0.96.
      const own = 1 + Math.sin(board * 91.7) * 0.07;
      look.red *= own;
      look.green *= own;
      look.blue *= own;
      // The bounds run downwards, so the seam is strongest within 0.4 of a board's side and gone
      // past 1.6. It is mixed in after the board's tone, at 0.6 at most, so some of the wood still
      // shows through.
      tint(look, seam, between(1.6, 0.4, edge) * 0.6);
    },
  });
};

const linen = (colour) =>
  surface(colour, 'dusty', {
    vary: 0,
    soft: 0,
    patches: [['dark', 0.07, 160, 0.35]],
    bumps: [[170, 9]],
    also(x, y, z, look) {
      // Two stretched noises make the weave. The first changes quickly along x and slowly along y,
      // which draws threads along y; the second does the reverse. One factor then scales red,
      // green and blue alike, so the cloth gets lighter or darker without changing hue.
      const thread = 0.985 + 0.03 * noise(x / 1.6, y / 40, 1) + 0.03 * noise(x / 40, y / 1.6, 5);
      look.red *= thread;
      look.green *= thread;
      look.blue *= thread;
    },
  });

/**
 * Has no `also`, unlike wood and linen: there are no boards or threads to work out from a point's
 * position, so the settings say everything.
 */
const stone = (colour) =>
  surface(colour, 'ceramic', {
    vary: 0,
    rough: 0.4,
    shine: 0.5,
    patches: [
      ['light', 0.25, 110, 0.3],
      ['dark', 0.08, 50, 0.3],
    ],
  });

/**
 * The surfaces are built once, on import, and have no names, so a place in this list is the only
 * way to tell them apart. Counting from zero, 2 is the dark wood with boards 170 wide. Adding at
 * the end keeps the present numbers valid; adding in between shifts those after it.
 */
export const tables = [
  wood('#c4a27c'),
  linen('#e3d8c2'),
  wood('#8a6a50', 170),
  linen('#aeb394'),
  stone('#d9d2c6'),
  wood('#d9c4a6', 190),
  linen('#cdbb9c'),
];
