// Meat and poultry.
import { noise } from './chance.mjs';
import { piece, uneven } from './piece.mjs';
import { body, carved, moved, tube } from './shapes.mjs';
import { between, linear, mix, surface, tint } from './surfaces.mjs';

/** Cut by hand: sides at any angle. */
export const chunk = (colour, size = 1, { flat = 0.85, finish = 'glazed', ...look } = {}) => {
  // The paint is made once, outside the function that grows shapes, so the several growths that
  // `kind` in place.mjs keeps of one piece share it.
  const paint = surface(colour, finish, look);
  return piece(
    (luck) => {
      // Nine directions wind down a ball: `z` goes from 0.89 through 0 at the fifth to -0.89, and
      // the angle moves on by about 2.4 each time, so no side is left without a cut. `across`
      // gives the first three numbers a length of 1, so the distance in the fourth alone says how
      // far out a cut lies.
      const cuts = Array.from({ length: 9 }, (_, i) => {
        const z = 1 - (i + 0.5) / 4.5;
        const angle = i * 2.4 + luck.between(-0.5, 0.5);
        const across = Math.sqrt(1 - z * z);
        return [Math.cos(angle) * across, Math.sin(angle) * across, z, luck.between(12.5, 18) * size];
      });
      const shape = carved(cuts, { sharp: 8, bend: uneven(luck, 0.16, 11 * size) });
      // Corners are one flat list of x, y, z, so starting at 2 in steps of 3 changes heights
      // alone.
      for (let i = 2; i < shape.corners.length; i += 3) shape.corners[i] *= flat;
      return [[shape, paint]];
    },
    { lean: 1.2, sink: 4 * size },
  );
};

/** Cut thin across the grain, and bent by the heat. `fat` runs along one side. */
export const cut = (colour, size = 1, { fat, finish = 'glazed' } = {}) => {
  // Without `fat`, `rim` is undefined and the surface below gets no `also` at all.
  const rim = fat && linear(fat);
  const paint = surface(colour, finish, {
    stretch: [3.2, 1, 1],
    also: rim
      ? (x, y, z, look) => tint(look, rim, between(6, 9, y / size + 2 * noise(x / 9, 0, 1)) * 0.9)
      : undefined,
  });
  return piece(
    (luck) => {
      // `bow` is divided by size because it is multiplied by x squared. At size 1 a bow of 0.011
      // lifts x = 33 by about 12; at size 2 it is 0.0055 and lifts x = 66 by about 24, so the
      // shape stays the same. A negative bow turns the ends down.
      const [seed, bow] = [luck.between(0, 90), luck.between(-0.011, 0.011) / size];
      const bend = (at) => {
        const [x, y] = at;
        at[2] += x * x * bow + 6 * size * noise(x / 15 / size + seed, y / 15 / size, seed);
        at[1] *= 1 + 0.35 * noise(x / 13 / size, seed, 2);
      };
      const half = [luck.between(24, 33) * size, luck.between(11, 16) * size, 3 * size];
      return [[body(half, { edge: 3, outline: 2.6, detail: 10, bend }), paint]];
    },
    { lean: 0.7, sink: 3 * size },
  );
};

/** Pork belly: glossy skin on top, then fat and lean in turn. */
export const belly = (lean = '#8f3a1c', fat = '#e9b078', size = 1, finish = 'glazed') => {
  const [pale, skin] = [linear(fat), linear(mix(lean, '#7a2a0c', 0.4))];
  const paint = surface(lean, finish, {
    stretch: [2.4, 2.4, 1],
    also(x, y, z, look, seed) {
      // Height is brought back to size 1 and shifted by noise, so the limits below hold for any
      // size while the borders between layers waver.
      const at = z / size + 1.6 * noise(x / 12, y / 12, seed * 9);
      // A layer fades in around `from` and out around `to`, over one unit to either side. At
      // height 9 the first band counts in full, being past 6.5 and short of 11.5; at height 3 no
      // band reaches, and the meat stays lean.
      const layer = (from, to) => between(from - 1, from + 1, at) * (1 - between(to - 1, to + 1, at));
      const fatty = Math.max(layer(5.5, 12.5), layer(-3.5, 0), layer(-11, -8.6) * 0.8);
      tint(look, pale, fatty * 0.92);
      look.soft += fatty * 3 * size;
      // Skin is tinted last because the top band of fat is still fading out at this height and
      // would otherwise lie over it.
      tint(look, skin, between(12, 13.6, at));
    },
  });
  return piece(
    (luck) => {
      const half = [luck.between(16, 19) * size, luck.between(13, 16) * size, 16 * size];
      return [
        [body(half, { outline: 5, edge: 6, detail: 10, bend: uneven(luck, 0.12, 16 * size, 0.03) }), paint],
      ];
    },
    { lean: 0.75, sink: 4 * size },
  );
};

/** Sliced with its skin on: roast duck, white-cut chicken, char siu, eggplant. */
export const skinned = (skin, flesh, size = 1, { crisp = 'glazed', thick = 7 } = {}) => {
  const outside = surface(skin, crisp);
  const paint = surface(flesh, 'cooked', {
    stretch: [1, 2.5, 1],
    also(x, y, z, look, seed) {
      // Skin covers the upper part of the slice. With `thick` 7, size 1 and no noise it begins at
      // z = 0.35 and is complete at 3.5.
      const on = between(-0.2, 0.25, z / size / thick - 0.25 + 0.2 * noise(x / 8, y / 8, seed));
      if (on <= 0) return;
      // `outside` paints into the same `look`, so the flesh colour has to be kept before that
      // call. Afterwards it is mixed back in by what the skin leaves: at `on` 0.25, three quarters
      // flesh.
      const inner = [look.red, look.green, look.blue];
      outside(x, y, z, look, seed);
      tint(look, inner, 1 - on);
    },
  });
  return piece(
    (luck) => {
      const seed = luck.between(0, 90);
      // The square of x pulls both ends the same way, so the slice curves sideways: at size 1, x =
      // 32 moves by about 5.4.
      const bend = (at) => {
        at[1] += 4 * size * noise(at[0] / 24 / size, seed, 0) - (at[0] * at[0]) / 190 / size;
        at[2] += 3 * size * noise(at[0] / 16 / size, at[1] / 16 / size, seed);
      };
      return [
        [
          body([luck.between(25, 32) * size, 14 * size, thick * size], {
            outline: 3.4,
            edge: 4,
            detail: 11,
            bend,
          }),
          paint,
        ],
      ];
    },
    { lean: 0.5, sink: 3 * size },
  );
};

/** Cut across, with its skin above: poultry, char siu. It leans to the right, see `row`. */
export const slice = (skin, flesh = '#fbf0de', size = 1) => {
  const outside = surface(skin, 'juicy', { bumps: [[5, 0.3]], shine: 1.8 });
  const paint = surface(flesh, 'cooked', {
    stretch: [1, 3, 1],
    also(x, y, z, look, seed) {
      // Skin needs both a place near the oval rim and one that is not low down. At size 1 the
      // point (0, 18) lies at 0.86 of the oval and gets some; (0, -18) lies just as far out, but
      // below -9 there is none.
      const on = between(0.8, 0.88, Math.hypot(x / 34, y / 21) / size) * between(-9, -3, y / size);
      if (on <= 0) return;
      const inner = [look.red, look.green, look.blue];
      outside(x, y, z, look, seed);
      tint(look, inner, 1 - on);
    },
  });
  return piece(
    (luck) => {
      const seed = luck.between(0, 90);
      const bend = (at) => {
        // Both are read before anything moves, so the three changes don't feed into each other.
        // Halving what lies below the middle gives a flat underside and leaves the arch to the
        // skin.
        const [a, b] = [at[0] / size, at[1] / size];
        at[0] *= 1 + 0.1 * noise(b / 16, seed, 1);
        at[1] *= (b < 0 ? 0.5 : 1) + 0.16 * noise(a / 20 + seed, 0, 1);
        at[2] += 2.4 * size * noise(a / 18, b / 18, seed);
      };
      const half = [luck.between(30, 36) * size, 21 * size, 9 * size];
      // The pose already tips the slice, by 123 to 130 degrees in its first turn. That is why
      // `lean` is 0 below: `drop` then adds no tilt of its own.
      const pose = { turn: [Math.PI / 2 + luck.between(0.58, 0.7), 0, Math.PI / 2] };
      return [[moved(body(half, { edge: 7, detail: 20, bend }), pose), paint]];
    },
    { lean: 0, sink: 4 * size },
  );
};

const BONE = surface('#efe0c4', 'dry', { rough: 0.3, shine: 0.9, soft: 2 });

/** A piece of meat around its bone. */
export const rib = (colour = '#93401f', size = 1, finish = 'glazed') => {
  const paint = surface(colour, finish, { stretch: [2, 1, 1] });
  return piece(
    (luck) => {
      const long = luck.between(27, 33) * size;
      // The bone reaches 27 to 33 to either side and the meat about 23, so both ends look out.
      // Just the two outermost rings, where t squared is 1, are thinner, which rounds the ends
      // off.
      const bone = tube(
        [-1, -0.9, -0.3, 0.3, 0.9, 1].map((t) => [
          t * long,
          t * 2 * size,
          0,
          (t * t === 1 ? 4.4 : 5.6) * size,
        ]),
        { sides: 10 },
      );
      const meat = body([23 * size, 14 * size, 12 * size], {
        outline: 2.6,
        edge: 2.4,
        detail: 11,
        bend: uneven(luck, 0.26, 13 * size, 0.1),
      });
      return [
        [bone, BONE],
        [meat, paint],
      ];
    },
    { lean: 0.6, sink: 5 * size },
  );
};

/** A chicken leg with its bone. */
export const drumstick = (colour, size = 1, finish = 'glazed') => {
  const paint = surface(colour, finish);
  return piece(
    (luck) => {
      // Pairs of a position along the leg and the thickness there, widest at -14 and thin towards
      // the bone.
      const meat = [
        [-44, 3],
        [-42, 14],
        [-32, 21],
        [-14, 23.5],
        [4, 20],
        [20, 13.5],
        [32, 8.5],
        [39, 7.4],
        [41, 4],
      ];
      const seed = luck.between(0, 90);
      const leg = tube(
        meat.map(([x, r]) => [x * size, Math.sin(x / 30) * 3 * size, 0, r * size]),
        { sides: 20 },
      );
      // Only y and z grow, so the leg keeps its length and still meets the bone. The second noise
      // is not divided by size: its grain stays equally fine on small and large legs.
      for (let i = 0; i < leg.corners.length; i += 3) {
        const [x, y, z] = leg.corners.slice(i, i + 3);
        const grow =
          1 +
          0.12 * noise(x / 12 / size + seed, y / 12 / size, z / 12 / size) +
          0.03 * noise(x / 4, y / 4, z / 4);
        leg.corners[i + 1] *= grow;
        leg.corners[i + 2] *= grow;
      }
      // The bone starts at 30 while the meat ends at 41, so the joint is hidden inside. Its offset
      // of 3.5 follows the slight curve of the meat there.
      const bone = tube(
        [
          [30, 5],
          [48, 4.6],
          [57, 5],
          [61, 7],
          [65, 7],
          [67, 4],
        ].map(([x, r]) => [x * size, 3.5 * size, 0, r * size]),
        { sides: 12 },
      );
      return [
        [leg, paint],
        [bone, BONE],
      ];
    },
    { lean: 0.3, sink: 7 * size },
  );
};

/** The two joints of a chicken wing. */
export const wing = (colour, size = 1, finish = 'glazed') => {
  const paint = surface(colour, finish);
  return piece(
    (luck) => {
      const upper = body([27 * size, 14 * size, 12 * size], {
        detail: 11,
        bend: uneven(luck, 0.2, 14 * size, 0.06),
      });
      const lower = body([25 * size, 11 * size, 10 * size], {
        detail: 11,
        bend: uneven(luck, 0.2, 14 * size, 0.06),
      });
      // The joints turn opposite ways and are shifted less than their own half lengths, so their
      // inner ends overlap as an elbow.
      return [
        [moved(upper, { turn: [0, 0, 0.5], by: [-17 * size, -4 * size, 0] }), paint],
        [moved(lower, { turn: [0, 0, -0.6], by: [20 * size, -3 * size, 0] }), paint],
      ];
    },
    { lean: 0.4, sink: 4 * size },
  );
};

/** A chicken foot. */
export const foot = (colour, size = 1) => {
  const paint = surface(colour, 'glazed');
  return piece(
    (luck) => {
      // `curl` is drawn anew in each call, so the three toes differ.
      const toe = (turn) => {
        const curl = luck.between(2, 9);
        // The remainder is not 0 at 0.25 and 0.75, which adds 1 there for the knuckles: the
        // thickness runs 7, 7.35, 5.7, 6.05, 4.4.
        const line = [0, 0.25, 0.5, 0.75, 1].map((t) => [
          t * 40 * size,
          0,
          Math.sin(t * 3) * curl * size,
          (7 - t * 2.6 + (t % 0.5 ? 1 : 0)) * size,
        ]);
        return [moved(tube(line), { turn: [0, 0, turn] }), paint];
      };
      const palm = body([17 * size, 13 * size, 10 * size], { bend: uneven(luck, 0.15) });
      const leg = tube(
        [
          [-10, 9],
          [-26, 7],
          [-44, 8],
          [-48, 5],
        ].map(([x, r]) => [x * size, 0, 0, r * size]),
      );
      return [[palm, paint], [leg, paint], toe(-0.7), toe(0), toe(0.7)];
    },
    { lean: 0.5, sink: 6 * size },
  );
};

/** One large piece: steak, breast, cutlet. `grill` draws its stripes. */
export const slab = (
  colour,
  size = 1,
  { finish = 'cooked', grill = false, thick = 12, long = 1.35 } = {},
) => {
  const burnt = linear('#2a0f06');
  const paint = surface(colour, finish, {
    also: grill
      ? (x, y, z, look) => {
          // The remainder of a negative number is negative in JavaScript, hence the added 1 and
          // the second remainder. At size 1 both x = 13 and x = -13 give 0, the middle of a
          // stripe, and x = 0 gives 0.5, bare meat. Stripes repeat every 26.
          const stripe = Math.abs((((((x + y * 0.6) / 26 / size) % 1) + 1) % 1) - 0.5);
          // The stripe is full within 0.08 of its middle and gone beyond 0.14. The second factor
          // keeps it to the upper side: with `thick` 12, from z = 3.6 to 7.2.
          const on = between(0.14, 0.08, stripe) * between(thick * 0.3 * size, thick * 0.6 * size, z);
          tint(look, burnt, on * 0.75);
          look.bump -= on * 1.2;
        }
      : undefined,
  });
  return piece(
    (luck) => {
      const seed = luck.between(0, 90);
      const bend = (at) => {
        const far = 1 + 0.16 * noise(at[0] / 50 / size + seed, at[1] / 50 / size, 1);
        at[0] *= far * (at[0] > 0 ? 1.15 : 0.95);
        // This reads x after the line above has stretched it. At size 1 the width shrinks to 0.8
        // at x = 52 and grows to 1.2 at -52, so the piece tapers to one end.
        at[1] *= far * (1 - at[0] / 260 / size);
        at[2] += 2.4 * size * noise(at[0] / 16 / size, at[1] / 16 / size, seed);
      };
      return [[body([44 * long * size, 44 * size, thick * size], { edge: 4, detail: 24, bend }), paint]];
    },
    { lean: 0.05, sink: 2 },
  );
};

/** Minced meat, crumbs of anything. */
export const crumb = (colour, size = 1, finish = 'glazed') => {
  const paint = surface(colour, finish, { bumps: [[3, 0.6]] });
  return piece(
    (luck) => [
      [body([6 * size, 5 * size, 4.6 * size], { detail: 5, bend: uneven(luck, 0.5, 5 * size) }), paint],
    ],
    { lean: 1.5, sink: 1 },
  );
};

/** A ball: meat, fish, dough. */
export const ball = (colour, size = 1, finish = 'tender', rough = 0.05) => {
  const paint = surface(colour, finish);
  // With `rough` 0 both shares of noise in `uneven` vanish, and the ball stays even.
  return piece(
    (luck) => [
      [
        body([20 * size, 20 * size, 19 * size], {
          detail: 12,
          bend: uneven(luck, rough, 14 * size, rough * 0.5),
        }),
        paint,
      ],
    ],
    { lean: 1.5, sink: 3 },
  );
};

/** Pieces on a stick, which looks out on both sides. */
export const skewer = (pieces, { long = 290, gap = 32 } = {}) => {
  const paint = surface('#c9985c', 'wooden', { vary: 0 });
  return piece(
    (luck) => {
      const stick = tube([
        [-long / 2, 0, 0, 2.4],
        [0, 0, 0, 2.8],
        [long / 2, 0, 0, 2.8],
      ]);
      // The parts are called directly and not dropped, so their own `lean` and `sink` play no role
      // here. Three pieces at a gap of 32 stand at -40, -8 and 24; an empty list leaves the bare
      // stick.
      const parts = pieces.flatMap((part, i) =>
        part(luck).map(([shape, own]) => [
          moved(shape, {
            turn: [luck.between(-0.6, 0.6), 0, luck.between(-0.3, 0.3)],
            by: [(i - (pieces.length - 1) / 2) * gap - 8, 0, 0],
          }),
          own,
        ]),
      );
      return [[stick, paint], ...parts];
    },
    { lean: 0, sink: 1, kinds: 4 },
  );
};

/** A whole chicken or duck from the oven, on its back. */
export const roastBird = (colour = '#a8501c', size = 1) => {
  const skin = surface(colour, 'glazed', {
    patches: [
      ['dark', 0.35, 34, 0.36],
      ['light', 0.3, 22, 0.3],
    ],
    shine: 1.7,
  });
  // These are pieces themselves, grown below with the bird's own `luck`, once for each side, so
  // left and right are not mirror images.
  const [leg, arm] = [drumstick(colour, 0.95), wing(colour, 0.85)];
  const placed = (part, pose) => part.map(([shape, paint]) => [moved(shape, pose), paint]);
  return piece(
    (luck) => {
      const bend = (at) => {
        // The trunk narrows towards the legs: 0.76 of its width at x = 78, 1.24 at -78.
        at[1] *= 1 - at[0] / 330;
        at[2] += 3 * noise(at[0] / 30, at[1] / 24, 1);
      };
      const trunk = body([78, 55, 46], { edge: 2.2, detail: 26, bend });
      const limbs = [-1, 1].flatMap((side) => [
        ...placed(leg(luck), { turn: [0, -0.25, side * 0.28], by: [48, side * 44, 10] }),
        ...placed(arm(luck), { turn: [0, 0, side * 0.5], by: [-34, side * 54, 2] }),
      ]);
      // Trunk, limbs and their positions are all given for size 1 and scaled together here.
      // Multiplying one of them by `size` earlier would scale it twice.
      return placed([[trunk, skin], ...limbs], { size });
    },
    { lean: 0, sink: 4, kinds: 1 },
  );
};
