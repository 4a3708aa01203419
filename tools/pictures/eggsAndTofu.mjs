// Eggs in all forms.
import { noise } from './chance.mjs';
import { piece } from './piece.mjs';
import { around, coin } from './plants.mjs';
import { body, moved } from './shapes.mjs';
import { between, linear, surface, tint } from './surfaces.mjs';

/** Scrambled: soft folds with a crease between each two, hardly browned. */
export const scrambled = (size = 1, colour = '#fbc341') => {
  const paint = surface(colour, 'tender', {
    vary: 0.05,
    shine: 1.3,
    rough: 0.18,
    soft: 4,
    patches: [
      ['#ffe79c', 0.7, 18 * size, 0.34],
      ['#d98a28', 0.6, 13 * size, 0.2],
    ],
    bumps: [[7 * size, 0.7 * size]],
  });
  return piece(
    (luck) => {
      const seed = luck.between(0, 90);
      // The root of the noise's absolute value falls steeply to 0 where the noise changes sign,
      // and there the body shrinks to 0.66 of itself: that is the crease. `a`, `b` and `c` are
      // taken first, since the loop changes `at`. Dividing by `size` lets the folds grow with the
      // piece.
      const bend = (at) => {
        const [a, b, c] = at.map((value) => value / size);
        const fold = Math.sqrt(Math.abs(noise(a / 27 + seed, b / 56, c / 50)));
        for (let i = 0; i < 3; i++) at[i] *= 0.66 + 0.7 * fold;
        at[2] += 9 * size * noise(a / 30, b / 30 + seed, seed);
      };
      const half = [luck.between(32, 44) * size, luck.between(22, 28) * size, 12 * size];
      return [[body(half, { edge: 2.4, detail: 20, bend }), paint]];
    },
    { lean: 0.35, sink: 6 * size },
  );
};

const YOLK = '#f08c12';

/** Sunny side up, with a lacy brown edge. */
export const friedEgg = (size = 1) => {
  const [brown, crust] = [linear('#b8742c'), linear('#8a4a14')];
  const white = surface('#fbf6ea', 'tender', {
    vary: 0,
    shine: 0.9,
    rough: 0.2,
    bumps: [
      [13, 1.1],
      [4, 0.3],
    ],
    also(x, y, z, look) {
      // `far` is 1 at the egg's edge: at 54 along x and, through the factor 1.12, at about 48
      // along y, the half sizes of the body below. Noise makes the browning ragged, and the darker
      // crust starts further out.
      const far = Math.hypot(x, y * 1.12) / 54 / size + 0.08 * noise(x / 9, y / 9, 2);
      tint(look, brown, between(0.86, 1.02, far) * 0.75);
      tint(look, crust, between(0.98, 1.1, far) * 0.7);
    },
  });
  const yolk = surface(YOLK, 'juicy', { vary: 0.04, patches: [], bumps: [], rough: 0.08, shine: 1.4 });
  return piece(
    (luck) => {
      const seed = luck.between(0, 90);
      // Slow noise gives the white broad lobes and fast noise a frilled edge. Then the height is
      // changed: small waves, and a rise of up to 3.5 in the middle, where the yolk lies.
      const bend = (at, x, y) => {
        const far = 1 + 0.14 * noise(x * 1.7 + seed, y * 1.7, 1) + 0.05 * noise(x * 6 + seed, y * 6, 1);
        at[0] *= far;
        at[1] *= far;
        at[2] +=
          1.6 * size * noise(at[0] / 13, at[1] / 13, seed) +
          3.5 * size * Math.max(0, 1 - Math.hypot(x, y) * 1.1);
      };
      const [dx, dy] = [luck.between(-6, 6) * size, luck.between(-4, 6) * size];
      return [
        [body([54 * size, 48 * size, 5 * size], { edge: 2.6, detail: 22, bend }), white],
        [moved(body([19 * size, 19 * size, 12 * size], { detail: 14 }), { by: [dx, dy, 5.5 * size] }), yolk],
      ];
    },
    { lean: 0.04, sink: 1 },
  );
};

/** Boiled and cut in half. */
export const eggHalf = (size = 1, { white = '#f8f3e6', yolk = YOLK, heart: middle = '#f9b13a' } = {}) => {
  const [inner, heart] = [linear(yolk), linear(middle)];
  const paint = surface(white, 'tender', {
    vary: 0.02,
    shine: 0.8,
    rough: 0.2,
    also(x, y, z, look) {
      // The yolk's middle is at x = -2, toward the blunt end that `bend` makes.
      const far = Math.hypot(x / size + 2, y / size);
      // The second factor keeps the yolk off the underside, so it appears on the cut face only.
      const on = between(13.6, 12.4, far) * between(0.2, 0.8, z);
      tint(look, inner, on);
      tint(look, heart, on * between(10, 3, far) * 0.8);
    },
  });
  // The upper half is pressed to 8% of its height, 18 to 1.44, which makes the cut face. The width
  // then shrinks along x, from a factor of 1.12 at the blunt end to 0.88 at the pointed one.
  const bend = (at) => {
    if (at[2] > 0) at[2] *= 0.08;
    at[1] *= 1 - at[0] / 220 / size;
  };
  return piece(() => [[body([26 * size, 19.5 * size, 18 * size], { detail: 18, bend }), paint]], {
    lean: 0.3,
    sink: 2,
    kinds: 1,
  });
};

/** Whole, in its shell or out of it; `also` paints on it. */
export const wholeEgg = (colour = '#d9a071', size = 1, { finish = 'tender', also, ...look } = {}) => {
  // `look` is spread last, so a caller's `shine` or `rough` replaces the value set here, as
  // `teaEgg` does.
  const paint = surface(colour, finish, {
    vary: 0.06,
    shine: 0.5,
    rough: 0.4,
    bumps: [[3, 0.08]],
    also,
    ...look,
  });
  // Both cross directions shrink by the same factor, about 1.16 at one end and 0.84 at the other,
  // so the egg stays round across.
  const bend = (at) => {
    const thin = 1 - at[0] / 190 / size;
    at[1] *= thin;
    at[2] *= thin;
  };
  return piece(() => [[body([31 * size, 24 * size, 24 * size], { detail: 16, bend }), paint]], {
    lean: 0.2,
    sink: 2,
    kinds: 1,
  });
};

/** Boiled in tea: brown, with the web of its cracked shell. */
export const teaEgg = (size = 1) => {
  const dark = linear('#5c2c10');
  // Noise is near 0 along thin lines where it changes sign, and those lines are the web. The seed
  // shifts the noise, so that eggs with different seeds crack differently.
  const crack = (x, y, z, seed) => Math.abs(noise(x / 11 + seed * 30, y / 11, z / 11));
  return wholeEgg('#b9814c', size, {
    shine: 1,
    rough: 0.22,
    also: (x, y, z, look, seed) =>
      tint(look, dark, between(0.06, 0.01, crack(x / size, y / size, z / size, seed)) * 0.85),
  });
};

export const centuryEgg = (size = 1) =>
  coin('#4a3a26', {
    rim: '#7a5226',
    size: 1.15 * size,
    thick: 7,
    finish: 'wet',
    face: around(1, 0, 0.55, '#2c3a34'),
  });
