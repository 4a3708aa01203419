// Vegetables, mushrooms, beans and herbs, as they are cut for a dish.
import { noise } from './chance.mjs';
import { piece, uneven } from './piece.mjs';
import { body, carved, moved, sheet, tube } from './shapes.mjs';
import { between, darker, lighter, linear, mix, surface, tint } from './surfaces.mjs';

/** A strip, a bean pod, a sprout: `thick` is its radius. */
export const strand = (
  colour,
  { long = 62, thick = 5, flat = 1, curl = 10, finish = 'crisp', taper = 0.75, ...look } = {},
) => {
  // The paint is made once, outside the callback, so the shapes the callback returns share it.
  // Spreading look last lets a caller replace the stretch and is also how patches, bumps or shine
  // from the food table reach surface.
  const paint = surface(colour, finish, { stretch: [4, 1, 1], ...look });
  return piece(
    (luck) => {
      // half is half the length: with long at 62 it falls between 24.8 and 35.65. The wave gets at
      // most 0.4 of curl, so the single bow can be drawn larger than the ripple on it.
      const [half, bow, wave] = [
        (long * luck.between(0.8, 1.15)) / 2,
        luck.between(-curl, curl),
        luck.between(-curl, curl) * 0.4,
      ];
      // Nine points and the divisor 4 belong together: i from 0 to 8 gives t from -1 through 0 to
      // 1. Changing one alone would move an end or put the strand off centre.
      const line = Array.from({ length: 9 }, (_, i) => {
        const t = i / 4 - 1;
        // A point is x, y, z and radius. The bow is full in the middle and gone at both ends. The
        // fourth power keeps the thinning near the tips: with thick 5 and taper 0.75 the radius is
        // 5 at t 0, about 4.92 at 0.5 and 3.75 at 1. A taper of 1 gives an even strand.
        return [t * half, bow * (1 - t * t) + wave * Math.sin(t * 5), 0, thick * (1 - (1 - taper) * t ** 4)];
      });
      return [[tube(line, { sides: 8, flat }), paint]];
    },
    { lean: 0.35, sink: thick * flat * 0.6 },
  );
};

/** A thin leaf, folded by its own weight. */
export const leaf = (
  colour,
  size = 1,
  { finish = 'crisp', pale = lighter(colour, 0.5), long = 1, frill = 1, ...look } = {},
) => {
  const vein = linear(pale);
  // Order matters here: a caller may change vary, but patches, bumps and also come after the
  // spread, so the leaf's own values replace whatever was passed under those names.
  const paint = surface(colour, finish, {
    vary: 0.2,
    ...look,
    patches: [],
    bumps: [],
    also(u, v, z, look, seed) {
      const across = Math.abs(v - 0.5) * 2;
      // Five slanting side veins, as a wave between 0 and 1 that is 0 on a vein. Adding 1 and
      // taking the remainder again is needed because % keeps the sign: u 0 with across 0.5 gives
      // -0.55, then 0.45, then 0.1. Without it the result would be 2.1.
      const side = Math.abs(((((u * 5 - across * 1.1) % 1) + 1) % 1) - 0.5) * 2;
      // The larger of midrib and side vein counts, not their sum, so the places where they meet
      // don't stand out. The midrib narrows from 0.11 at the stalk end to 0.04 at the tip.
      const rib = Math.max(
        between(0.11 - u * 0.07, 0.03, across),
        between(0.14, 0.04, side) * 0.4 * between(1, 0.5, across),
      );
      tint(look, vein, rib * 0.65);
      const shade = 0.85 + 0.3 * noise(u * 4 + seed * 20, v * 3, 1);
      look.red *= shade;
      look.green *= shade;
      look.bump = rib * 0.8 + 1.6 * noise(u * 9 + seed * 9, v * 6, 3) + 0.5 * noise(u * 24, v * 18, 5);
    },
  });
  return piece(
    (luck) => {
      const [seed, bow] = [luck.between(0, 90), luck.between(5, 20)];
      const place = (u, v) => {
        // Half the width: about 9 at u 0, widest near u 0.39 and about 2.2 at u 1. The cap at 1
        // keeps the sine from turning negative, since a negative number to the power 0.75 is NaN.
        const wide = 21 * Math.sin(Math.PI * Math.min(1, u * 0.92 + 0.06) ** 0.8) ** 0.75;
        const side = v * 2 - 1;
        const edge = 1 + 0.1 * frill * noise(u * 6 + seed, side * 2, 4);
        // The first part is zero on the midrib and grows towards the edges, and the second also
        // moves the middle. A frill of 0 removes both and the ragged outline too.
        const ruffle =
          frill *
          (9 * Math.abs(side) ** 1.5 * noise(u * 6 + seed, side * 1.6, 0) + 4 * noise(u * 2.4, side, seed));
        return [
          (u - 0.5) * 76 * long * size,
          side * wide * edge * size,
          (ruffle + bow * (0.35 - (u - 0.45) ** 2 * 2) + Math.abs(side) * 4) * size,
        ];
      };
      return [[sheet(place, { long: 26, wide: 12 }), paint]];
    },
    { lean: 0.45, sink: 5 * size },
  );
};

/** Cooked greens: a pale stalk with its soft leaf. */
export const greens = (leafColour = '#607719', stalk = '#cfe0a0', size = 1) => {
  const blade = leaf(leafColour, 0.95 * size, {
    pale: mix(leafColour, stalk, 0.6),
    frill: 1.7,
    shine: 1.6,
    rough: 0.14,
  });
  const paint = surface(stalk, 'crisp', { stretch: [5, 1, 1] });
  return piece(
    (luck) => {
      // A piece can be called with luck and gives shape and paint pairs. leaf returns exactly one
      // pair, so taking the first loses nothing; a second layer in leaf would be dropped here.
      const [[shape, green]] = blade(luck);
      const bow = luck.between(-8, 8) * size;
      // The stalk runs from x -56 to -10 while its radius shrinks from 7.6 to 3.6. The sideways
      // bow fades to 0 at the inner end, so that the stalk still meets the blade, which isn't
      // bowed with it.
      const line = [0, 0.25, 0.5, 0.75, 1].map((t) => [
        (-56 + t * 46) * size,
        bow * (1 - t) ** 2,
        (2 + t * 3) * size,
        (7.6 - t * 4) * size,
      ]);
      // At size 1 the blade is 72.2 long, so moving it by 24 makes it start near -12.1. The stalk
      // ends at -10, and that small overlap closes the joint.
      return [
        [tube(line, { sides: 9, flat: 0.6 }), paint],
        [moved(shape, { by: [24 * size, 0, 0] }), green],
      ];
    },
    { lean: 0.3, sink: 9 * size },
  );
};

/** Scallion or chilli, cut across. */
export const ring = (colour = '#699523', size = 1) => {
  const paint = surface(colour, 'crisp', { vary: 0.3, patches: [['#d9e69a', 0.8, 7, 0.35]] });
  return piece(
    (luck) => {
      const wide = luck.between(4.4, 6.8) * size;
      // Thirteen points make twelve steps: the last one lies at a full turn, on top of the first,
      // and closes the ring.
      const line = Array.from({ length: 13 }, (_, i) => {
        const angle = (i / 12) * Math.PI * 2;
        return [Math.cos(angle) * wide, Math.sin(angle) * wide * 0.85, 0, 1.8 * size];
      });
      return [[tube(line, { sides: 6, flat: 1.8 }), paint]];
    },
    { lean: 0.6, sink: 1 },
  );
};

/** Nuts, beans, peas, seeds: half sizes come from `long` and `wide`. */
export const bean = (colour, size = 1, { long = 8.5, wide = 6, finish = 'tender', ...look } = {}) => {
  const paint = surface(colour, finish, look);
  // The third half size follows wide: the defaults give 8.5, 6 and 5.52.
  return piece(
    (luck) => [
      [
        body([long * size, wide * size, wide * 0.92 * size], {
          detail: 6,
          bend: uneven(luck, 0.08, 9 * size, 0.02),
        }),
        paint,
      ],
    ],
    { lean: 1, sink: 1.5 * size },
  );
};
export const seed = (colour = '#f3e2b4', size = 1) => bean(colour, size, { long: 2.9, wide: 1.7 });

/** Dried or fresh, whole. */
export const chilli = (colour = '#a81a10', size = 1) => {
  const paint = surface(colour, 'glazed', { bumps: [[6, 0.9]] });
  return piece(
    (luck) => {
      const bow = luck.between(-12, 12);
      const line = Array.from({ length: 11 }, (_, i) => {
        const t = i / 10;
        // The cap holds the angle at 2.9, below half a turn. Without it t 1 would give 4.23, a
        // negative sine and NaN from the power. At size 1 the radius is about 3.5 at the start,
        // 5.8 near t 0.3 and 2.4 from t 0.65 on.
        return [
          (t - 0.5) * 42 * size,
          Math.sin(t * 3.1) * bow * size,
          0,
          (0.4 + 5.4 * Math.sin(Math.min(1, t * 1.3 + 0.16) * 2.9) ** 0.7) * size,
        ];
      });
      return [[tube(line, { flat: 0.8 }), paint]];
    },
    { lean: 0.4, sink: 2 },
  );
};

/** A part of a round thing with its skin: tomato, cucumber, lemon. It lies on one of its cut sides. */
export const wedge = (
  skin = '#cf2410',
  flesh = '#e4532e',
  size = 1,
  { seeds = '#f8b45c', finish = 'juicy' } = {},
) => {
  const [outside, dots] = [linear(skin), linear(seeds)];
  const paint = surface(flesh, finish, {
    also(x, y, z, look, number) {
      // Dividing by size lets the limits below be written for size 1, so skin and seeds grow with
      // the wedge.
      const [a, b, c] = [x / size, y / size, z / size];
      const far = Math.hypot(a * 0.73, b, c + 10);
      const out = between(20.5, 22, far);
      tint(look, outside, out);
      look.shine += out * 0.4;
      // Seeds lie in two hollows between the core and the wall.
      const wet = between(16, 14, far) * between(6, 8, far) * between(1.5, 4, Math.abs(a));
      const grain = between(0.1, 0.4, noise(a / 3 + number * 20, c / 3, b / 9));
      tint(look, dots, wet * (0.35 + grain * 0.6));
      // Between 0.4 and 1.6 is taken off in the wet part, less where grain is high, so the seeds
      // stand above the hollow around them but below the flesh.
      look.bump += wet * (grain * 1.2 - 1.6);
    },
  });
  return piece(
    (luck) => {
      const soft = uneven(luck, 0.1, 14 * size, 0.02);
      // A cut is a direction and its distance from the middle. The first two are the cut sides;
      // they meet at y 0, z -10, the very point from which the paint measures far. Moving them
      // means changing the 10 there as well, or the skin no longer follows the outside.
      const cuts = [
        [0, 0.83, -0.55, 5.5],
        [0, -0.83, -0.55, 5.5],
        [0, 0, 1, 13],
        [0.55, 0, 0.83, 16],
        [-0.55, 0, 0.83, 16],
        [0, 0.6, 0.8, 12.5],
        [0, -0.6, 0.8, 12.5],
        [1, 0, 0, 22],
        [-1, 0, 0, 22],
      ];
      const shape = carved(
        cuts.map(([x, y, z, far]) => [x, y, z, far * size]),
        { sharp: 12, detail: 14, bend: soft },
      );
      // The choices leave out 0, which would stand the wedge on its thin edge.
      return [[moved(shape, { turn: [luck.pick([-2, -1, 1, 2]), 0, 0] }), paint]];
    },
    { lean: 0.4, sink: 4 * size },
  );
};

/** A cube of tofu, ham, fruit, melon. */
export const cube = (colour, size = 1, { finish = 'tender', flat = 1, sharp = 12, ...look } = {}) => {
  const paint = surface(colour, finish, { vary: 0.05, ...look });
  return piece(
    (luck) => {
      // Functions, not values, so that the six sides draw their own distance and tilt. At size 1
      // opposite sides end up 23 to 28 apart, times flat for the third axis.
      const far = () => luck.between(11.5, 14) * size;
      const tip = () => luck.between(-0.08, 0.08);
      const cuts = [
        [1, tip(), tip(), far()],
        [-1, tip(), tip(), far()],
        [tip(), 1, tip(), far()],
        [tip(), -1, tip(), far()],
        [tip(), tip(), 1, far() * flat],
        [tip(), tip(), -1, far() * flat],
      ];
      return [[carved(cuts, { sharp, detail: 9, bend: uneven(luck, 0.04, 12 * size, 0.01) }), paint]];
    },
    { lean: 0.5, sink: 3 * size },
  );
};

/** A square of pepper or scallion white: bent, thin. */
export const scrap = (colour, size = 1, { finish = 'crisp', inner = lighter(colour, 0.4) } = {}) => {
  const pale = linear(inner);
  const paint = surface(colour, finish, {
    also: (x, y, z, look) => tint(look, pale, between(0, -1.5, z) * 0.7),
  });
  return piece(
    (luck) => {
      // Dividing by size keeps the bend in proportion, because the drop grows with the square of
      // the length: x 17 with bow 0.03 drops 8.67, and at size 2 x 34 with 0.015 drops 17.34.
      const bow = luck.between(0.012, 0.03) / size;
      const bend = (at) => {
        at[2] -= at[0] * at[0] * bow;
      };
      return [
        [
          body([luck.between(12, 17) * size, luck.between(9, 13) * size, 2.6 * size], {
            outline: 4.5,
            edge: 4,
            detail: 8,
            bend,
          }),
          paint,
        ],
      ];
    },
    { lean: 0.8, sink: 2 },
  );
};

/** A slice across: `face` paints on it, given the spot in parts of its radius. */
export const coin = (
  colour,
  {
    rim = darker(colour, 0.2),
    size = 1,
    thick = 4,
    finish = 'crisp',
    face,
    oval = 1,
    lean = 0.6,
    skin = 0.1,
  } = {},
) => {
  const edge = linear(rim);
  const paint = surface(colour, finish, {
    also(x, y, z, look, number) {
      const [a, b] = [x / 22 / size, y / 22 / size / oval];
      // The face is optional and painted before the rim, so the rim's colour goes over whatever
      // the face puts near the edge.
      face?.(a, b, look, number);
      tint(look, edge, between(1 - skin * 1.4, 1 - skin * 0.6, Math.hypot(a, b)));
    },
  });
  return piece(
    (luck) => [
      [
        body([22 * size, 22 * oval * size, thick * size], {
          edge: 7,
          detail: 12,
          bend: uneven(luck, 0.05, 20 * size, 0),
        }),
        paint,
      ],
    ],
    { lean, sink: 2 * size },
  );
};

/** Spots on a face, evenly around its middle. */
export const around = (count, far, wide, colour, { deep = 0, long = 1 } = {}) => {
  const tone = linear(colour);
  return (x, y, look) => {
    const sector = (Math.PI * 2) / count;
    const angle = Math.atan2(y, x);
    // The angle to the nearest spot, so one distance test serves for the whole ring. With 9 spots
    // a sector is 40 degrees, and 50 degrees becomes 10.
    const own = angle - Math.round(angle / sector) * sector;
    const away = Math.hypot(x, y);
    const on = between(
      wide,
      wide * 0.7,
      Math.hypot((away * Math.cos(own) - far) / long, away * Math.sin(own)),
    );
    tint(look, tone, on * 0.85);
    // A positive deep sinks the spots, a negative one raises them, as the kernels of cornCoin
    // need.
    look.bump -= on * deep;
  };
};
export const cucumber = (size = 1) =>
  coin('#d5e8a2', { rim: '#527c20', size, face: around(9, 0.42, 0.14, '#b6cf78', { long: 1.9 }) });
export const lotusRoot = (size = 1) =>
  coin('#efdcc0', {
    rim: '#cfa983',
    size: 1.2 * size,
    thick: 5,
    skin: 0.05,
    // Ring holes reach from 0.37 to 0.75 of the radius and the middle one to 0.1, so they stay
    // apart.
    face(x, y, look) {
      around(7, 0.56, 0.19, '#7a4a30', { deep: 5 })(x, y, look);
      around(1, 0, 0.1, '#7a4a30', { deep: 3 })(x, y, look);
    },
  });
/**
 * One spot at distance 0 is a disc in the middle, here the core.
 */
export const carrotCoin = (size = 1) =>
  coin('#f2882a', { rim: '#dd6a14', size: 0.8 * size, face: around(1, 0, 0.42, '#f8a84a') });
export const cornCoin = (size = 1) =>
  coin('#f6e2a0', {
    rim: '#eeb32a',
    size: 0.95 * size,
    thick: 15,
    skin: 0.34,
    lean: 1.4,
    face: around(13, 0.84, 0.11, '#f8c63c', { deep: -3 }),
  });

/** Broccoli, cauliflower. */
export const floret = (colour = '#50771c', size = 1, stalk = '#9cc060') => {
  const crown = surface(colour, 'crisp', {
    bumps: [
      [2.6, 1.3],
      [1.3, 0.4],
    ],
    rough: 0.4,
    shine: 0.6,
    patches: [
      ['light', 0.3, 5, 0.35],
      ['dark', 0.22, 14, 0.3],
    ],
  });
  // Stretched along z because the trunk stands upright, where a strand lies along x.
  const stem = surface(stalk, 'crisp', { stretch: [1, 1, 3] });
  return piece(
    (luck) => {
      const buds = Array.from({ length: 9 }, (_, i) => {
        // Steps of 2.4 radians with a square root for the distance spread the buds evenly over the
        // disc, from the middle out to about 19.8 at size 1.
        const [angle, far] = [i * 2.4, Math.sqrt(i / 9) * 21 * size];
        const wide = luck.between(9, 12.5) * size;
        return [
          moved(body([wide, wide, wide * 0.85], { detail: 9, bend: uneven(luck, 0.2, 7 * size, 0.22) }), {
            by: [Math.cos(angle) * far, Math.sin(angle) * far, (17 - (far / size) ** 2 / 34) * size],
          }),
          crown,
        ];
      });
      const trunk = tube(
        [
          [0, 0, -24 * size, 8 * size],
          [0, 0, -10 * size, 7.5 * size],
          [0, 0, 4 * size, 9 * size],
          [0, 0, 12 * size, 15 * size],
        ],
        { sides: 10 },
      );
      return [[trunk, stem], ...buds];
    },
    { lean: 1.1, sink: 8 * size },
  );
};

/** Whole, with its stem. */
export const mushroom = (cap = '#8a5c36', stem = '#ecd9b8', size = 1) => {
  const [top, foot] = [
    surface(cap, 'glazed', {
      shine: 0.9,
      patches: [
        ['dark', 0.35, 9, 0.25],
        ['#f0dab0', 0.5, 8, 0.12],
      ],
    }),
    surface(stem, 'tender'),
  ];
  return piece(
    (luck) => {
      const bend = (at) => {
        // Squashes the lower half from 14 to 3.5 deep, leaving a dome with a nearly flat
        // underside. The stalk starts at z 2, above that underside, so no gap shows.
        if (at[2] < 0) at[2] *= 0.25;
      };
      const roof = body([21 * size, 20 * size, 14 * size], { detail: 11, bend });
      const stalk = tube(
        [
          [0, 0, 2, 5],
          [0, 0, -8, 5],
          [luck.between(-3, 3), 0, -22, 6],
          [0, 0, -24, 4],
        ].map((point) => point.map((value) => value * size)),
      );
      return [
        [roof, top],
        [stalk, foot],
      ];
    },
    { lean: 0.9, sink: 7 * size },
  );
};

/** Wood ear, seaweed, fungus: thin and crumpled. */
export const ruffle = (colour = '#3a2620', size = 1, { wild = 1 } = {}) => {
  const paint = surface(colour, 'glazed', {
    patches: [['light', 0.2, 12, 0.3]],
    bumps: [[9, 0.8]],
    rough: 0.12,
    soft: 2,
  });
  return piece(
    (luck) => {
      const number = luck.between(0, 90);
      const place = (u, v) => {
        const [angle, far] = [u * Math.PI * 2, v];
        // The noise is read at the cosine and sine, not at u, so u 0 and u 1 get the same width
        // and the sheet closes without a step.
        const wide = 27 * (1 + 0.3 * noise(Math.cos(angle) * 2 + number, Math.sin(angle) * 2, 1));
        const [x, y] = [Math.cos(angle) * far * wide, Math.sin(angle) * far * wide * 0.8];
        // Both waves are multiplied by far: at v 0 the points for different angles fall together,
        // and they need the same height there.
        const wave =
          wild * (13 * far * noise(x / 15 + number, y / 15, 0) + 7 * far * noise(x / 7, y / 7, number));
        return [x * size, y * size, (wave + far * far * 7) * size];
      };
      return [[sheet(place, { long: 26, wide: 7 }), paint]];
    },
    { lean: 0.8, sink: 8 * size },
  );
};
