// Pastry, sweets and snacks.
import { noise } from './chance.mjs';
import { crumb } from './meat.mjs';
import { piece, uneven } from './piece.mjs';
import { coin } from './plants.mjs';
import { body, carved, moved, sheet, tube, turned } from './shapes.mjs';
import { between, darker, linear, surface, tint } from './surfaces.mjs';

/**
 * Resizes only the shapes and hands each paint on as it is, so a sweet can be modelled in one
 * fixed set of measures with `size` applied once at the end.
 */
const scaled = (parts, size) => parts.map(([shape, paint]) => [moved(shape, { size }), paint]);

/** Small things on a dome or disc, each at [distance, height]. */
const dotted = (luck, kind, count, reach, heightAt) =>
  Array.from({ length: count }, (_, i) => {
    // Steps of about 2.4 radians keep neighbours apart, and the square root spreads the items
    // evenly by area rather than crowding the middle. With 11 items and a reach of 34 the first
    // lies about 7.2 out and the last about 33.2, so none passes the reach.
    const [angle, far] = [i * 2.4 + luck.between(-0.4, 0.4), Math.sqrt((i + 0.5) / count) * reach];
    // All parts of one item share its place, but the turn is drawn again for each part.
    return kind(luck).map(([shape, paint]) => [
      moved(shape, {
        turn: [0, 0, luck.between(0, 6)],
        by: [Math.cos(angle) * far, Math.sin(angle) * far, heightAt(far)],
      }),
      paint,
    ]);
  }).flat();

export const doughnut = (
  icing = '#5c2c16',
  size = 1,
  { sprinkles = ['#f3dc9a', '#e58a9a', '#f7f0e2'] } = {},
) => {
  const glaze = linear(icing);
  const paint = surface('#d89a4c', 'baked', {
    vary: 0.03,
    // `surface` calls `also` after it has written the finish's own values into `look`, so
    // roughness and shine can be blended from them here.
    also(along, y, z, look) {
      // Icing covers what lies high enough, and the noise shifts that height so that the edge runs
      // unevenly. Where the noise is 0, z = 2.2 gives 0.5: roughness goes from 0.42 to 0.25 and
      // shine from 0.5 to 1.
      const on = between(1, 3.4, z + 3.4 * noise(along / 15, y / 14, 1));
      tint(look, glaze, on);
      look.rough = look.rough * (1 - on) + 0.08 * on;
      look.shine += on;
    },
  });
  // Dividing by 48 with 49 points puts the last point back on the first, which closes the ring.
  const ringOf = tube(
    Array.from({ length: 49 }, (_, i) => [
      Math.cos((i / 48) * Math.PI * 2) * 33,
      Math.sin((i / 48) * Math.PI * 2) * 33,
      0,
      21,
    ]),
    { sides: 24, flat: 0.8 },
  );
  const colours = sprinkles.map((colour) => surface(colour, 'tender'));
  return piece(
    (luck) => {
      // `across` is the angle away from the top of the ring's cross-section. At its limit of 0.95
      // a sprinkle lies about 17 to the side of the ring's middle line and still 9.9 high, well
      // inside the icing. The height of 17 goes with the tube's 21 flattened by 0.8, so change
      // them together.
      const strewn = Array.from({ length: 34 }, () => {
        const [angle, across] = [luck.between(0, 6.28), luck.between(-0.95, 0.95)];
        const far = 33 + Math.sin(across) * 21;
        return [
          moved(body([4, 1.3, 1.3], { detail: 3 }), {
            turn: [0, 0, luck.between(0, 3)],
            by: [Math.cos(angle) * far, Math.sin(angle) * far, Math.cos(across) * 17],
          }),
          luck.pick(colours),
        ];
      });
      // An empty `sprinkles` list leaves the ring with icing alone.
      return scaled([[ringOf, paint], ...(sprinkles.length ? strewn : [])], size);
    },
    { lean: 0.08, sink: 1, kinds: 2 },
  );
};

/** Rolled from a triangle of dough, so that it has steps. */
export const croissant = (size = 1) => {
  const pale = linear('#f0cc88');
  const paint = surface('#c07a2c', 'baked', {
    patches: [
      ['dark', 0.4, 24, 0.36],
      ['light', 0.3, 12, 0.3],
    ],
    shine: 1,
    rough: 0.25,
    stretch: [0.6, 3, 3],
    // A pale band marks the start of each step of 31 along the roll. Adding 1 and taking the
    // remainder again keeps `turn` from 0 up to 1 for negative `along` too: -3.1 gives 0.9.
    // `between` with its limits reversed falls instead of rising, so the tint is 0.6 at the start
    // of a step and gone at 0.14 of it.
    also: (along, y, z, look) => {
      const turn = (((along / 31) % 1) + 1) % 1;
      tint(look, pale, between(0.14, 0, turn) * 0.6);
    },
  });
  return piece(
    (luck) => {
      const steps = 60;
      const line = Array.from({ length: steps }, (_, i) => {
        const t = i / (steps - 1);
        const angle = (t - 0.5) * 2.3;
        // Three ramps rise towards the middle, and the second half turns them round so that both
        // ends step down alike. At t = 0.25 the step is 0.5, which makes the thickness factor
        // 0.945.
        const step = ((((t * 6) % 1) + 1) % 1) * (t < 0.5 ? 1 : -1) + (t < 0.5 ? 0 : 1);
        // The sine is taken from 0.07 to 0.93 of a half turn, never at 0 or 1, so the tips stay
        // blunt at roughly 7 to 9 instead of shrinking to nothing.
        const thick = 31 * Math.sin(Math.PI * (0.07 + t * 0.86)) ** 0.85 * (0.87 + 0.15 * step);
        return [Math.sin(angle) * 70, -Math.cos(angle) * 62 + 40, 0, thick];
      });
      const shape = tube(line, { sides: 22, flat: 0.82 });
      return scaled(
        [[{ ...shape, corners: shape.corners.map((value) => value + luck.between(-0.2, 0.2)) }, paint]],
        size,
      );
    },
    { lean: 0.05, sink: 2, kinds: 2 },
  );
};

export const waffle = (size = 1) => {
  const [deep, high] = [linear('#a8641e'), linear('#e0a64c')];
  const paint = surface('#d0903c', 'baked', {
    also(x, y, z, look) {
      // Measures how far a value is from the nearest multiple of 25, in parts of a cell. At 25 it
      // is 0, which is ridge; at 12.5 it is 0.5, which is hole; at 5.5 it is 0.22, halfway down
      // the wall.
      const hole = (value) => between(0.17, 0.27, Math.abs(((((value / 25) % 1) + 1) % 1) - 0.5) * -1 + 0.5);
      // Both directions must be inside a cell, which makes the holes square, and the limit on z
      // keeps them to the upper side. The body stays flat: the holes exist only as bump and
      // colour.
      const on = hole(x) * hole(y) * between(2, 5, z);
      look.bump -= on * 7;
      tint(look, deep, on * 0.55);
      tint(look, high, (1 - on) * 0.4);
    },
  });
  return piece(
    (luck) =>
      scaled(
        [[body([88, 88, 11], { outline: 5, edge: 5, detail: 30, bend: uneven(luck, 0.02, 40, 0) }), paint]],
        size,
      ),
    { lean: 0.02, sink: 1, kinds: 1 },
  );
};

export const cookie = (size = 1, { dough = '#cf9a55', chips = '#3a1c10' } = {}) =>
  piece(
    (luck) => {
      // Only the first part that `coin` returns is used.
      const [[round, paint]] = coin(dough, {
        rim: darker(dough, 0.2),
        size: 1.9,
        thick: 6,
        finish: 'baked',
        skin: 0.2,
      })(luck);
      // Corners lie in one flat list as x, y, z, so starting at 2 and stepping by 3 touches the
      // heights alone. The noise depends on x and y only, so top and underside shift together and
      // the thickness is kept. The list is changed in place, so `coin` has to give a new shape for
      // each call.
      for (let i = 2; i < round.corners.length; i += 3)
        round.corners[i] += 2 * noise(round.corners[i - 2] / 12, round.corners[i - 1] / 12, 1);
      // The crumbs all get height 6 while the dough beneath them waves, so some sit deeper than
      // others.
      return scaled([[round, paint], ...dotted(luck, crumb(chips, 1.1), 11, 34, () => 6)], size);
    },
    { lean: 0.25, sink: 1, kinds: 4 },
  );

/** Pressed in a form: scalloped, with a flower on top. */
export const pressedCake = (colour, size = 1, { petals = 12, thick = 15, shine = 0.9 } = {}) => {
  const dark = linear(darker(colour, 0.45));
  const paint = surface(colour, 'baked', {
    shine,
    rough: 0.28,
    also(x, y, z, look) {
      const [far, angle] = [Math.hypot(x, y), Math.atan2(y, x)];
      // The outline of the flower has six petals and swings between 11 and 27 from the centre.
      // That six is fixed here; the `petals` option shapes the rim instead.
      const petal = Math.abs(far - 19 - 8 * Math.cos(angle * 6));
      // The strongest of flower, outer ring and inner ring wins, so crossing lines don't add up.
      // The last factor keeps them to the top: with a thickness of 15 they fade in from z = 9 to
      // 12.
      const line =
        Math.max(
          between(2.6, 1, petal),
          between(2.4, 0.8, Math.abs(far - 35)),
          between(2, 0.6, Math.abs(far - 6)),
        ) * between(thick * 0.6, thick * 0.8, z);
      look.bump += line * 2.2;
      tint(look, dark, line * 0.35);
    },
  });
  // Scales x and y by the same factor, worked out before either changes, so each corner moves
  // straight in or out. A radius of 42 becomes 40.1 to 43.9.
  const bend = (at) => {
    const rib = 1 + 0.045 * Math.cos(Math.atan2(at[1], at[0]) * petals);
    at[0] *= rib;
    at[1] *= rib;
  };
  return piece(() => scaled([[body([42, 42, thick], { edge: 6, detail: 34, bend }), paint]], size), {
    lean: 0.15,
    sink: 1,
    kinds: 1,
  });
};

export const eggTart = (size = 1) => {
  const [brown, flake] = [linear('#7a3a10'), linear('#f0cc8a')];
  const custard = surface('#f2b42a', 'wet', {
    // Scorched spots come from a coarse and a finer noise added together, and at most 0.85 of the
    // brown is laid on, so some yellow shows through.
    also: (x, y, z, look) =>
      tint(look, brown, between(0.22, 0.6, noise(x / 9, y / 9, 2) + 0.4 * noise(x / 4, y / 4, 1)) * 0.85),
  });
  const crust = surface('#cf8f42', 'baked', {
    // The sine over the distance from the centre gives thin rings about 2.9 apart, and adding z
    // carries them on down the side as leaves of pastry.
    also: (x, y, z, look) => tint(look, flake, between(0.3, 1, Math.sin(Math.hypot(x, y) * 2.2 + z)) * 0.4),
  });
  // Pairs of radius and height, from the inner lip over the rim and down to the middle of the
  // base. The lip's 33 is less than the custard's 35, so the filling's edge is hidden in the
  // crust.
  const profile = [
    [33, 9],
    [36, 13],
    [40, 14],
    [42, 11],
    [37, -10],
    [31, -15],
    [0.1, -15],
  ];
  return piece(
    (luck) => {
      const soft = luck.between(0, 90);
      const bend = (at, angle) => {
        // Sampling the noise on a circle makes the wave meet itself after a full turn. Only points
        // above 5 move, which leaves the base flat.
        at[2] += 1.6 * noise(Math.cos(angle) * 3 + soft, Math.sin(angle) * 3, 1) * (at[2] > 5 ? 1 : 0);
      };
      return scaled(
        [
          [turned(profile, { sides: 60, bend }), crust],
          [moved(body([35, 35, 5], { detail: 14 }), { by: [0, 0, 8] }), custard],
        ],
        size,
      );
    },
    { lean: 0.1, sink: 1, kinds: 3 },
  );
};

/** A piece of a round cake; layers are [from, to, colour] in parts of its height. */
export const cakeSlice = (
  sponge,
  layers,
  size = 1,
  { top = '#fbf4e6', high = 34, finish = 'tender' } = {},
) => {
  const [icing, tones] = [linear(top), layers.map(([from, to, colour]) => [from, to, linear(colour)])];
  const paint = surface(sponge, finish, {
    vary: 0,
    bumps: [
      [3, 0.7],
      [1.6, 0.3],
    ],
    rough: 0.6,
    shine: 0.3,
    also(x, y, z, look) {
      // Turns z, which runs from -high to high, into 0 to 1 from bottom to top: with a height of
      // 34, z = 17 gives 0.75. The noise makes the layers waver a little.
      const at = (z / high + 1) / 2 + 0.014 * noise(x / 11, y / 11, 1);
      let on = 0;
      for (const [from, to, tone] of tones) {
        // Each layer blends in around `from` and out around `to`, being half there at either
        // limit. Where layers overlap, the later one is painted over the earlier.
        const much = between(from - 0.02, from + 0.02, at) * (1 - between(to - 0.02, to + 0.02, at));
        tint(look, tone, much);
        on = Math.max(on, much);
      }
      // Icing covers the top and the curved back, the latter found by distance from the slice's
      // tip at x = 70, y = 0. That point follows from the two side cuts below, so it must move
      // with them.
      const outside = Math.max(between(0.93, 0.96, at), between(106, 109, Math.hypot(x - 70, y)));
      tint(look, icing, outside);
      on = Math.max(on, outside);
      // `on` holds the strongest cover at this spot, so the sponge's crumb fades out under filling
      // and icing.
      look.bump *= 1 - on;
      look.soft = 4;
    },
  });
  // Each cut is a direction and how far out the flat face lies along it. The two sides meet where
  // 0.3 * x = 21, at x = 70.
  const cuts = [
    [0.3, 0.954, 0, 21],
    [0.3, -0.954, 0, 21],
    [0, 0, 1, high],
    [0, 0, -1, high],
  ];
  // Five flat faces, each 44 from the origin, stand in for the round outside of the cake.
  for (const angle of [-0.5, -0.25, 0, 0.25, 0.5]) cuts.push([-Math.cos(angle), Math.sin(angle), 0, 44]);
  // Unlike the other makers here, this gives back a function that still needs calling, with a
  // topping or with nothing. Topping parts are modelled around the origin and then moved onto the
  // top, towards the wide end.
  return (topping) =>
    piece(
      (luck) =>
        scaled(
          [
            [carved(cuts, { sharp: 24, detail: 24 }), paint],
            ...(topping
              ? topping(luck).map(([shape, own]) => [moved(shape, { by: [-16, 0, high] }), own])
              : []),
          ],
          size,
        ),
      { lean: 0, sink: 0, kinds: 1 },
    );
};

/** Turned out of its form, with caramel on top. */
export const flan = (size = 1, { colour = '#efbf5c', syrup = '#5c2408' } = {}) => {
  const dark = linear(syrup);
  const paint = surface(colour, 'wet', {
    soft: 6,
    bumps: [],
    // The noise depends on the angle alone, so the caramel's lower edge rises and falls around the
    // flan, near the shoulder of the profile at 27.
    also: (x, y, z, look) => tint(look, dark, between(27, 31, z + 3.4 * noise(Math.atan2(y, x) * 2, 1, 1))),
  });
  // Radius and height from the middle of the top, down the side and back to the middle of the
  // base. Both ends stop at 0.1, just short of the axis.
  const profile = [
    [0.1, 38],
    [34, 38],
    [42, 35],
    [45, 27],
    [58, -14],
    [60, -20],
    [58, -22],
    [0.1, -22],
  ];
  return piece(() => scaled([[turned(profile), paint]], size), { lean: 0, sink: 0, kinds: 1 });
};

export const chocolateBar = (size = 1) => {
  const paint = surface('#4a2314', 'wet', {
    rough: 0.25,
    shine: 0.9,
    patches: [],
    bumps: [],
    also(x, y, z, look) {
      // 0 on each multiple of 31 and 1 from about 5 away, so the squares stand up between the
      // grooves. The bar's 93 and 62 are multiples of 31 too, which keeps the outer squares whole;
      // change these numbers together.
      const groove = (value) => between(0.08, 0.16, 0.5 - Math.abs(((((value / 31) % 1) + 1) % 1) - 0.5));
      look.bump += 5 * groove(x) * groove(y) * between(2, 5, z);
    },
  });
  return piece(() => scaled([[body([93, 62, 9], { outline: 16, edge: 8, detail: 34 }), paint]], size), {
    lean: 0.03,
    sink: 1,
    kinds: 1,
  });
};

/** A ball from the scoop, ragged at its foot. */
export const scoop = (colour, size = 1) => {
  const paint = surface(colour, 'creamy', {
    bumps: [
      [9, 1.4],
      [3.5, 0.8],
    ],
    rough: 0.5,
    shine: 0.4,
  });
  return piece(
    (luck) => {
      const number = luck.between(0, 90);
      // A ring of varying height and thickness around the foot makes the ragged edge; `number`
      // shifts the noise so that pieces differ.
      const skirt = Array.from({ length: 28 }, (_, i) => {
        const angle = (i / 27) * Math.PI * 2;
        return [
          Math.cos(angle) * 35,
          Math.sin(angle) * 35,
          -15 + 2 * noise(i, number, 1),
          8 + 4 * noise(i * 0.8, number, 3),
        ];
      });
      return scaled(
        [
          [body([36, 36, 34], { detail: 20, bend: uneven(luck, 0.05, 14, 0.02) }), paint],
          [tube(skirt, { sides: 10 }), paint],
        ],
        size,
      );
    },
    { lean: 0.2, sink: 3, kinds: 3 },
  );
};

export const popcorn = (size = 1) => {
  const [butter, hull] = [linear('#eebc4c'), linear('#a8641e')];
  const paint = surface('#fbf0d2', 'tender', {
    bumps: [[5, 0.9]],
    also: (x, y, z, look) => {
      // The shapes below are built at their final size without `scaled`, so the distance is
      // divided by `size` to keep the butter in proportion. At size 2, a distance of 10.5 counts
      // as 5.25 and gets a tint of 0.4.
      tint(look, butter, between(7.5, 3, Math.hypot(x, y, z) / size) * 0.8);
      tint(look, hull, between(0.4, 0.6, noise(x / 6, y / 6, z / 6)) * 0.3);
    },
  });
  return piece(
    (luck) =>
      Array.from({ length: 5 }, (_, i) => {
        // Five lobes sit 1.4 radians apart, the last at 5.6, just short of a full turn, so none
        // falls on the first. Every measure takes `size` here.
        const wide = luck.between(6, 10) * size;
        const angle = i * 1.4;
        return [
          moved(body([wide, wide * 0.9, wide * 0.9], { detail: 7, bend: uneven(luck, 0.3, 6 * size, 0.1) }), {
            by: [Math.cos(angle) * 7.5 * size, Math.sin(angle) * 7.5 * size, luck.between(-4, 5) * size],
          }),
          paint,
        ];
      }),
    { lean: 1.5, sink: 4 * size },
  );
};

/** Thin and wavy. */
export const chip = (colour = '#eebb4c', size = 1) => {
  const brown = linear('#b5691c');
  const paint = surface(colour, 'fried', {
    bumps: [[3, 0.3]],
    // Works in the sheet's `u` and `v` instead of x and y: v is 1 at the rim, so the browning
    // follows the edge whatever the bend.
    also: (u, v, z, look, number) =>
      tint(look, brown, between(0.8, 1.02, v + 0.25 * noise(u * 9 + number * 9, 1, 1)) * 0.6),
  });
  return piece(
    (luck) => {
      const [bow, number] = [luck.between(0.009, 0.02), luck.between(0, 90)];
      // `u` goes round and `v` goes outwards. Height depends only on x and y, so u = 0 and u = 1
      // meet without a step. The bow lifts the ends at x = 27 by about 6.6 to 14.6 before `size`
      // is applied.
      const place = (u, v) => {
        const [x, y] = [Math.cos(u * Math.PI * 2) * v * 27, Math.sin(u * Math.PI * 2) * v * 21];
        return [x, y, x * x * bow + 2.6 * noise(x / 12 + number, y / 12, 0)].map((value) => value * size);
      };
      return [[sheet(place, { long: 24, wide: 5 }), paint]];
    },
    { lean: 1, sink: 3 },
  );
};

/** A bun that is baked under a crust: its cracks, or the floss on it, come from `also`. */
export const sweetBun = (size = 1, { colour = '#cd8a35', also } = {}) => {
  const paint = surface(colour, 'baked', { shine: 0.9, rough: 0.25, also });
  return piece(
    (luck) => {
      const soft = uneven(luck, 0.03, 40, 0);
      // Halves everything below the middle, so -40 becomes -20 and the bun sits flatter. The
      // unevenness comes afterwards and so is not squashed with it.
      const bend = (at) => {
        if (at[2] < 0) at[2] *= 0.5;
        soft(at);
      };
      return scaled([[body([58, 52, 40], { detail: 24, bend }), paint]], size);
    },
    { lean: 0.05, sink: 1, kinds: 2 },
  );
};
export const crusted = (size = 1) => {
  const [crack, crust] = [linear('#a8601c'), linear('#ecc05a')];
  return sweetBun(size, {
    also(x, y, z, look) {
      const line = (value) => Math.abs(((((value / 17) % 1) + 1) % 1) - 0.5);
      // Two sets of slanting lines cross into diamonds, and the smaller value is the nearer crack.
      // Different noise for each set keeps them from wavering in step.
      const edge = Math.min(
        line(x * 0.8 + y * 0.7 + 4 * noise(x / 20, y / 20, 1)),
        line(x * 0.8 - y * 0.7 + 4 * noise(x / 20, y / 20, 5)),
      );
      const top = between(2, 9, z);
      // The crust goes on before the cracks, since it would otherwise cover them. The bump then
      // rises away from each crack, and `top` fades all three out towards the foot.
      tint(look, crust, top * 0.8);
      tint(look, crack, between(0.12, 0.03, edge) * top * 0.8);
      look.bump += 2.4 * between(0.02, 0.2, edge) * top;
    },
  });
};

/** Cream or yogurt as the spoon leaves it. */
export const dollop = (colour = '#fbf5e8', size = 1) => {
  const paint = surface(colour, 'creamy');
  return piece(
    (luck) => {
      const turn = luck.between(0, 6);
      // Runs from the tip, 40 high, out to a rim of radius 78 at height 0. The minimum of 0.1
      // keeps the first point off the axis.
      const profile = Array.from({ length: 30 }, (_, i) => [
        Math.max(0.1, 78 * (i / 29) ** 0.72),
        40 * (1 - i / 29) ** 1.25,
      ]);
      // The swirl is full from share 0.2 to 0.75 and 0 at both ends, so tip and rim keep their
      // height. Whole multiples of the angle let it close after a turn. The last line pushes the
      // tip 7 sideways, but less than 1 halfway along, so the peak leans over.
      const bend = (at, angle, share) => {
        const swirl =
          Math.sin(angle * 2 + share * 9 + turn) * 4.2 * between(0, 0.2, share) * between(1, 0.75, share);
        at[2] += swirl;
        at[0] *= 1 + 0.06 * Math.sin(angle * 3 + turn);
        at[0] += 7 * (1 - share) ** 3;
      };
      return scaled([[turned(profile, { sides: 80, bend }), paint]], size);
    },
    { lean: 0, sink: 3, kinds: 1 },
  );
};

/**
 * Half the width grows from 3 at the knot to 3 + `wide` at the open end, and the pleats grow with
 * `u` from nothing. `fan(19, 12)` ends 19 out, 15 to either side, with folds up to 2.2 high.
 */
const fan = (long, wide) => (u, v) => [u * long, (v - 0.5) * 2 * (3 + u * wide), Math.sin(v * 17) * 2.2 * u];

/** In its twisted paper. */
export const candy = (colour, size = 1) => {
  const paper = surface(colour, 'wet', { bumps: [[4, 0.9]], patches: [['light', 0.35, 7, 0.3]] });
  const twist = sheet(fan(19, 12), { long: 6, wide: 22 });
  return piece(
    () => {
      // Using the corners as `spots` lets the paint read positions in space, so its creases and
      // patches have the same scale as on the body. The ends start 21 out, inside the body's 24,
      // so no gap shows.
      const ends = [0, Math.PI].map((turn) =>
        moved({ ...twist, spots: twist.corners }, { turn: [0, 0, turn], by: [Math.cos(turn) * 21, 0, 0] }),
      );
      return scaled(
        [body([24, 13, 12], { edge: 2.6, outline: 2.6 }), ...ends].map((shape) => [shape, paper]),
        size,
      );
    },
    { lean: 0.15, sink: 1, kinds: 1 },
  );
};

/** Baked hollow, cut and filled with cream. */
export const creamPuff = (size = 1) => {
  const [crust, cream] = [
    surface('#c98a38', 'baked', {
      bumps: [
        [11, 2.6],
        [4, 0.9],
      ],
      shine: 0.7,
    }),
    surface('#fdf6e4', 'creamy', { bumps: [[9, 2]] }),
  ];
  return piece(
    (luck) => {
      // A function, so that base and lid each draw an unevenness of their own.
      const rough = () => uneven(luck, 0.12, 20, 0.03);
      // The cream is a little wider than both halves, 43 against 42 and 41, and overlaps them in
      // height, so it bulges out of the cut and hides the space between them.
      return scaled(
        [
          [body([42, 40, 20], { detail: 20, bend: rough() }), crust],
          [
            moved(body([43, 41, 12], { edge: 3, detail: 20, bend: uneven(luck, 0.1, 9, 0.02) }), {
              by: [0, 0, 18],
            }),
            cream,
          ],
          [
            moved(body([41, 39, 25], { detail: 20, bend: rough() }), { turn: [0.08, 0, 0], by: [0, 0, 34] }),
            crust,
          ],
        ],
        size,
      );
    },
    { lean: 0.04, sink: 3, kinds: 2 },
  );
};

/** Ice on a stick. */
export const lolly = (colour, size = 1) => {
  const [ice, wood] = [
    surface(colour, 'wet', {
      soft: 8,
      rough: 0.3,
      shine: 0.8,
      bumps: [
        [14, 0.8],
        [3, 0.3],
      ],
    }),
    surface('#d9b27c', 'wooden'),
  ];
  // Reaches 42 either way from its middle at 92, so it starts at 50, inside the ice that ends at
  // 66.
  const stick = body([42, 7, 2.4], { outline: 5, edge: 5, detail: 10 });
  return piece(
    () =>
      scaled(
        [
          [body([66, 29, 13], { outline: 4, edge: 4, detail: 22 }), ice],
          [moved(stick, { by: [92, 0, 0] }), wood],
        ],
        size,
      ),
    { lean: 0, sink: 0, kinds: 1 },
  );
};
