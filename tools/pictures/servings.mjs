// Tableware, sauces and garnishes that recur, and the usual ways to serve.

import { few, float, heap, noodles, rice, sauce, set, strew, together, within } from './place.mjs';
import { greens, leaf, ring, seed, strand } from './plants.mjs';
import { board, bowl, plate, stoneware } from './tableware.mjs';

/**
 * Supplies the shared wares, garnishes and arrangements from which dishes are composed. Plates are
 * finished values, while bowls are functions that still need their soup. An arrangement draws
 * nothing by itself: as `laid` and `row` show, it is a function that waits for a `place`, which
 * carries the portions and the luck. That is why arrangements can be nested in `together` and
 * `within` before anything is placed.
 */
export const white = plate();
export const blue = plate('#f6f1e6', { rim: '#4a76a0' });
export const red = plate('#f6f1e6', { rim: '#b5432e' });
export const gold = plate('#f6f1e6', { rim: '#c9973f' });
export const jade = plate('#cfdac2');
export const sand = stoneware('#e6ddcc');
export const clay = stoneware('#c99a7c');
export const moss = stoneware('#9aa584');
export const slate = stoneware('#54524c');

/** For one apple or one egg. */
export const little = {
  white: plate(undefined, { radius: 112 }),
  blue: plate('#f6f1e6', { rim: '#4a76a0', radius: 112 }),
  red: plate('#f6f1e6', { rim: '#b5432e', radius: 112 }),
  gold: plate('#f6f1e6', { rim: '#c9973f', radius: 112 }),
  jade: plate('#cfdac2', { radius: 112 }),
  sand: stoneware('#e6ddcc', { radius: 112 }),
  clay: stoneware('#c99a7c', { radius: 112 }),
  slate: stoneware('#54524c', { radius: 112 }),
  light: board('#d3ad7c', { radius: 112 }),
  dark: board('#8f6238', { radius: 112 }),
};

/**
 * `more` is spread last, so a dish can add `clear` or `fat` and can also replace the band. Called
 * with nothing, the bowl gets an undefined soup.
 */
export const porcelain = (soup, more) => bowl('#f6f1e6', { soup, band: '#4a76a0', ...more });
export const lacquer = (soup, more) => bowl('#98301e', { soup, ...more });
export const celadon = (soup, more) => bowl('#a9ba9a', { soup, ...more });
export const ink = (soup, more) => bowl('#403a36', { soup, ...more });
export const ochre = (soup, more) => bowl('#cf9a48', { soup, ...more });
export const ocean = (soup, more) => bowl('#476a84', { soup, ...more });
export const wooden = (soup, more) => bowl('#a8703c', { soup, finish: 'wooden', ...more });

/**
 * One [piece, count] entry, so `strew` needs it inside a list: [scallions]. Dishes share this
 * array, so don't change it in place.
 */
export const scallions = [ring(), 14];
export const redRings = [ring('#c3220f', 0.9), 8];
export const sesame = [seed(), 34];
export const garlic = [seed('#f3e6c4', 1.5), 26];
export const herbs = [leaf('#608720', 0.3, { frill: 1.6 }), 12];
export const peppercorns = [seed('#2a1a14', 1.1), 40];
/**
 * A bare piece without a count, because dishes give it its own spot: [bokChoy, x, y, { turn }].
 */
export const bokChoy = greens('#527c1c', '#d6e4ac');

/** Stir-fried: a heap in its sauce, and what is strewn over it. */
export const fried = (colour, pieces, over = [], { high, reach, share } = {}) =>
  together(
    sauce(colour, { reach: (reach ?? 0.92) + 0.08 }),
    heap(pieces, { under: colour, high, reach, share }),
    strew(over),
  );
/** Without sauce. */
export const dry = (under, pieces, over = [], options) =>
  together(heap(pieces, { under, ...options }), strew(over));
/** In broth or sauce. */
export const swimming = (pieces, over = [], share = 0.7) => together(float(pieces, { share }), strew(over));

/** Rice on one side, what is eaten with it on the other. */
export const withRice = (colour, pieces, ...more) =>
  together(
    within(0.6, rice({ high: 44 }), -0.42, 0.12),
    within(0.62, together(sauce(colour), heap(pieces, { under: colour, high: 16 })), 0.4, -0.06),
    ...more,
  );
/** Fried rice, with what is in it. */
export const friedRice = (colour, pieces, { also, high = 50 } = {}) =>
  together(rice({ colour, also, high, reach: 0.95 }), few(pieces, { reach: 0.84, tries: 3 }));
/** A bowl of rice under its topping. */
export const onRice = (colour, pieces, over = []) =>
  together(
    rice({ high: 34 }),
    within(0.78, heap(pieces, { under: colour, high: 12, share: 0.93 }), 0, 0.06),
    strew(over),
  );
/**
 * `look` can replace the count of 70. Each `over` is a finished arrangement, not an entry as in
 * `tossed`.
 */
export const noodleSoup = (look, main, ...over) =>
  together(
    noodles({ count: 70, ...look }),
    within(0.62, heap(main, { share: 0.8, steep: 0.5 }), 0.04, 0.1),
    ...over,
  );
export const tossed = (look, main, over = []) =>
  together(
    noodles({ count: 120, ...look }),
    within(0.7, heap(main, { share: 0.62, steep: 0.6 }), 0, 0.06),
    strew(over),
  );

/**
 * Indexed by the number of pieces, so the empty first row has to stay. The order within a row
 * decides how far each piece is spun.
 */
const SPOTS = [
  [],
  [[0, 0]],
  [
    [-0.36, 0.2],
    [0.38, -0.2],
  ],
  [
    [-0.42, 0.3],
    [0.44, 0.22],
    [0, -0.42],
  ],
  [
    [-0.4, 0.4],
    [0.42, 0.36],
    [-0.42, -0.38],
    [0.4, -0.42],
  ],
  [
    [-0.5, 0.38],
    [0.5, 0.36],
    [0, 0.04],
    [-0.46, -0.42],
    [0.46, -0.42],
  ],
  [
    [-0.58, 0.34],
    [0, 0.42],
    [0.58, 0.34],
    [-0.56, -0.34],
    [0.02, -0.36],
    [0.58, -0.34],
  ],
];
/** Side by side, as many as a portion has. */
export const laid =
  (piece, each = 1, { turn = 0, spin = 40, gap = 1, ...more } = {}) =>
  (place) => {
    const count = each * place.portions;
    // Two where one was meant to lie have to be smaller.
    const [apart, size] = place.portions > 1 ? [gap * 1.3, 0.74] : [gap, 1];
    const spots =
      SPOTS[count] ??
      Array.from({ length: count }, (_, i) => {
        // Steps of 2.4 radians, close to the golden angle, keep neighbours apart, and the square
        // root spreads them evenly over the area. Of 15 pieces the first lies 0.13 from the middle
        // and the last 0.80, never beyond 0.82.
        const [angle, far] = [i * 2.4, Math.sqrt((i + 0.4) / count) * 0.82];
        return [Math.cos(angle) * far, Math.sin(angle) * far];
      });
    // `more` comes last, so a `size` passed by the caller replaces the 0.74 for several portions.
    const items = spots.map(([x, y], i) => [
      piece,
      x * apart,
      y * apart,
      { turn: turn + i * spin, size, ...more },
    ]);
    set(...items)(place);
  };

/** Slices that lean on each other like tiles, as the knife left them. */
export const row =
  (slice, count, x = 0, y = 0) =>
  (place) =>
    set(
      ...Array.from({ length: count }, (_, i) => [
        slice,
        x + ((count - 1) / 2 - i) * 0.21,
        y,
        { turn: place.luck.between(-5, 5), sink: slice.sink },
      ]),
    )(place);

/**
 * One slice fewer puts the second row in the gaps of the first: with 8, the first row starts at
 * 0.735 and 0.525, the second at 0.63.
 */
export const twoRows = (slice, count = 8) =>
  together(row(slice, count, 0, 0.3), row(slice, count - 1, 0, -0.38));

/** Cut fine, as one pile. */
export const shreds = (colour, options) => [
  strand(colour, { long: 40, thick: 2.8, curl: 6, ...options }),
  20,
];
export const pileOf = (entry, x, y, reach = 0.3) =>
  within(reach, heap([entry], { share: 0.92, steep: 0.8 }), x, y);
