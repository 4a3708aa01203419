// Whole vegetables, as one buys them.
import { noise } from './chance.mjs';
import { calyx, fruit, scaled } from './fruit.mjs';
import { piece, uneven } from './piece.mjs';
import { body, moved, sheet, tube, turned } from './shapes.mjs';
import { between, darker, lighter, linear, mix, surface, tint } from './surfaces.mjs';

/**
 * All of the form is the work of `fruit`; this only hands it colour, size and measures, so it
 * needs neither `longOne` nor `piece`.
 */
export const pepper = (colour, size = 1.25) =>
  fruit(colour, size, {
    high: 1.08,
    dent: 10,
    lobes: 4,
    ribs: 0.1,
    taper: -0.1,
    leaves: '#5c8a2c',
    stem: { count: 5, long: 8 },
    rough: 0.08,
    shine: 1.4,
  });
/** Long vegetables, lying: [how far along, how thick] in parts of their length. */
const longOne = (
  colour,
  shape,
  { long = 200, bow = 12, sides = 18, end, ends = [0.04, 0.02], finish = 'crisp', ...look } = {},
) => {
  // Without `end` there is no tip colour, and the tint below is skipped.
  const tip = end && linear(end);
  const { also, ...own } = look;
  const paint = surface(colour, finish, {
    ...own,
    // Lengths are compared as shares: with the default `ends` the limits are 0.04 and 0.016 at one
    // end, 0.98 and 0.992 at the other. The caller's `also` runs last, so its details land on top
    // of the tip colour.
    also(along, y, z, spot, seed) {
      if (tip)
        tint(
          spot,
          tip,
          Math.max(
            between(ends[0], ends[0] * 0.4, along / long),
            between(1 - ends[1], 1 - ends[1] * 0.4, along / long),
          ) * 0.9,
        );
      also?.(along, y, z, spot, seed);
    },
  });
  return (luck) => {
    // Shifts the noise for thickness and bow, so that two pieces of one vegetable differ while
    // sharing their paint.
    const number = luck.between(0, 90);
    const line = Array.from({ length: 30 }, (_, i) => {
      const t = i / 29;
      // Finds the station at or after t. At t = 0 that is station 0, which has none before it,
      // hence the 1. Stations must therefore ascend from 0 to 1.
      const next = Math.max(
        1,
        shape.findIndex(([at]) => at >= t),
      );
      const [[from, a], [to, b]] = [shape[next - 1], shape[next]];
      const share = (t - from) / (to - from);
      // Eases from one station to the next, with no slope at either, so the outline has no kinks:
      // a quarter of the way adds 0.156 of the difference, half of the way 0.5.
      const thick =
        (a + (b - a) * share * share * (3 - 2 * share)) * (1 + 0.05 * noise(t * 8 + number, 1, 1));
      // The length is centred on 0. The bow is 0 at both ends and full at t = 0.5, and the floor
      // of 0.6 keeps a thin tip from shrinking to nothing.
      return [
        (t - 0.5) * long,
        bow * (1 - (t * 2 - 1) ** 2) + 3 * noise(t * 3, number, 2),
        0,
        Math.max(0.6, thick * long),
      ];
    });
    return [[tube(line, { sides }), paint]];
  };
};
/**
 * Scales everything that `make` returns, so leaves and caps placed for the unscaled length stay
 * where they belong.
 */
const lying = (make, size, sink = 1) =>
  piece((luck) => scaled(make(luck), size), { lean: 0.05, sink, kinds: 3 });
export const eggplant = (size = 1) => {
  const make = longOne(
    '#3a1a34',
    [
      [0, 0.02],
      [0.06, 0.09],
      [0.3, 0.14],
      [0.75, 0.185],
      [0.94, 0.13],
      [1, 0.01],
    ],
    { bow: 26, finish: 'glazed', rough: 0.08, shine: 1.6, patches: [['#6a3a5c', 0.4, 40, 0.3]], bumps: [] },
  );
  const cap = surface('#5f7a34', 'crisp');
  return lying((luck) => {
    // Only the shapes of the calyx are kept and painted with `cap`. A quarter turn lays it along
    // the fruit, and -90 puts it just inside the end at -100.
    const leaves = calyx('#5f7a34', { count: 5, long: 40, high: 6, bend: 18, wide: 9 }).map(([shape]) => [
      moved(shape, { turn: [0, -1.57, 0], by: [-90, 2, 0] }),
      cap,
    ]);
    return [...make(luck), ...leaves];
  }, size);
};
/**
 * Thickness is a share of the length, so changing `long` changes both: the middle is 0.088 * 230 =
 * 20.24, each end 6.9.
 */
export const cucumberWhole = (size = 1) =>
  lying(
    longOne(
      '#3c6a22',
      [
        [0, 0.03],
        [0.06, 0.075],
        [0.5, 0.088],
        [0.94, 0.075],
        [1, 0.03],
      ],
      {
        long: 230,
        bow: 14,
        bumps: [
          [5, 1.3],
          [2, 0.3],
        ],
        patches: [['#86a850', 0.5, 16, 0.3]],
      },
    ),
    size,
  );
export const carrot = (size = 1) => {
  // Thick end first, as the greens are attached at negative x. The grooves depend on `along`
  // alone, so they run right round the root.
  const make = longOne(
    '#e5761c',
    [
      [0, 0.05],
      [0.05, 0.1],
      [0.5, 0.075],
      [0.9, 0.03],
      [1, 0.008],
    ],
    { bow: 6, also: (along, y, z, look) => (look.bump -= between(0.4, 0.6, noise(along / 3, 0, 5)) * 0.9) },
  );
  const green = surface('#5c8a2c', 'crisp');
  // The seven stalks share one starting point, 2 inside the end at -100, and thin out from 2.6 to
  // 1.5 as they spread.
  return lying(
    (luck) => [
      ...make(luck),
      ...Array.from({ length: 7 }, () => [
        tube(
          [
            [-98, 0, 0, 2.6],
            [-118, luck.between(-9, 9), 4, 2.2],
            [-140, luck.between(-26, 26), luck.between(0, 12), 1.5],
          ],
          { sides: 6 },
        ),
        green,
      ]),
    ],
    size,
  );
};
export const corn = (size = 1) => {
  const kernel = (along, y, z, look) => {
    // Divides the surface into cells, one for each kernel: 8.6 long, and 16 around, as the angle
    // runs from -8 to 8. A whole number around lets the cells meet at the seam.
    const [row, turn] = [along / 8.6, (Math.atan2(z, y) / Math.PI) * 8];
    // Distance from the middle of the cell, 0 to 0.5. Adding 1 before the second remainder is for
    // negative values: -0.25 becomes 0.75, which is 0.25 from the middle.
    const [a, b] = [Math.abs((((row % 1) + 1) % 1) - 0.5), Math.abs(((((turn + 9) % 1) + 1) % 1) - 0.5)];
    const edge = Math.max(a, b);
    look.bump += 2.6 * between(0.5, 0.2, edge);
    tint(look, linear('#b8741a'), between(0.4, 0.5, edge) * 0.7);
    // The rounded cell numbers give one factor from 0.9 to 1.1 to a whole kernel, so neighbours
    // differ in tone but no kernel is mottled by it.
    const own = 1 + 0.1 * Math.sin(Math.floor(row) * 91.7 + Math.floor(turn) * 37.1);
    look.red *= own;
    look.green *= own;
  };
  const husk = surface('#a9ba62', 'crisp', {
    stretch: [1, 1, 1],
    also: (u, v, z, look) => (look.bump += Math.sin(v * 60) * 0.5),
  });
  const make = longOne(
    '#f0bc34',
    [
      [0, 0.03],
      [0.08, 0.12],
      [0.6, 0.115],
      [0.93, 0.07],
      [1, 0.02],
    ],
    { bow: 0, sides: 40, finish: 'juicy', patches: [], bumps: [], also: kernel },
  );
  // Three husk leaves run from x = -104 to -12, over roughly half of the ear. Each is about 26
  // wide at its foot, 44 at u = 0.4 and 7 at its tip.
  return lying(
    (luck) => [
      ...make(luck),
      ...[-1, 0, 1].map((side) => [
        sheet(
          (u, v) => [
            -104 + u * 92,
            side * (10 + u * 26) + (v - 0.5) * 44 * Math.sin(Math.PI * (0.2 + u * 0.75)),
            -8 + u * 6 + luck.between(0, 0.4) - Math.abs(side) * 4,
          ],
          { long: 12, wide: 6 },
        ),
        husk,
      ]),
    ],
    size,
  );
};
export const potato = (colour = '#c39a5c', size = 1, { long = 1.35, ...look } = {}) => {
  // `look` comes last, so a caller's `patches` replace these instead of joining them.
  const paint = surface(colour, 'dry', {
    patches: [
      ['dark', 0.25, 12, 0.3],
      ['dark', 0.5, 3.4, 0.12],
    ],
    ...look,
  });
  // Size goes straight into the measures here, and into those of `uneven` too, so that the dents
  // grow with the potato.
  return piece(
    (luck) => [
      [
        body([30 * long * size, 27 * size, 24 * size], {
          detail: 18,
          bend: uneven(luck, 0.2, 34 * size, 0.01),
        }),
        paint,
      ],
    ],
    { lean: 0.2, sink: 1, kinds: 4 },
  );
};
export const onion = (colour = '#b5702c', size = 1.2) => {
  const skin = surface(colour, 'dry', {
    shine: 1,
    rough: 0.2,
    patches: [['light', 0.35, 30, 0.35]],
    also: (x, y, z, look) => {
      // The angle counts for much and the height for little, so the lines run from neck to root.
      // Bump and dark tint use the same value and thus coincide.
      const line = noise(Math.atan2(y, x) * 12, z / 90, 1);
      look.bump += line * 0.4;
      tint(look, linear(darker(colour, 0.45)), between(0.25, 0.5, line) * 0.5);
    },
  });
  // Pairs of radius and height, from the neck down to the root. The last radius is 0.1, which all
  // but closes the bottom.
  const profile = [
    [1.5, 44],
    [3, 40],
    [4, 33],
    [12, 27],
    [25, 15],
    [30, 0],
    [25, -15],
    [12, -23],
    [4, -25],
    [0.1, -25],
  ];
  return piece(() => [[moved(turned(profile, { sides: 48 }), { size, turn: [0.5, 0, 0] }), skin]], {
    lean: 0.2,
    sink: 1,
    kinds: 1,
  });
};
export const garlic = (size = 1.15) => {
  const skin = surface('#efe6d8', 'dry', {
    shine: 0.7,
    rough: 0.35,
    patches: [['#b88a9a', 0.45, 20, 0.25]],
    also: (x, y, z, look) => (look.bump += 0.4 * noise(Math.atan2(y, x) * 14, z / 60, 1)),
  });
  const profile = [
    [2, 44],
    [4, 38],
    [5, 30],
    [11, 22],
    [25, 8],
    [30, -6],
    [24, -18],
    [10, -22],
    [0.1, -21],
  ];
  const bend = (at, angle, share) => {
    // The sine's absolute value peaks seven times in a turn, which makes seven grooves, up to 13%
    // deep, and joins without a step after a full turn. The sixth power keeps them narrow, so the
    // 84 sides leave 12 for each clove.
    const clove = 1 - 0.13 * Math.abs(Math.sin(angle * 3.5)) ** 6 * between(0.1, 0.5, share);
    at[0] *= clove;
    at[1] *= clove;
  };
  return piece(() => [[moved(turned(profile, { sides: 84, bend }), { size, turn: [0.35, 0, 0] }), skin]], {
    lean: 0.2,
    sink: 1,
    kinds: 1,
  });
};
export const ginger = (size = 1) => {
  const skin = surface('#cfa66a', 'dry', {
    patches: [['dark', 0.25, 10, 0.3]],
    // Rings recur about every 16 units of x (2π * 2.6), slanted a little by y.
    also: (x, y, z, look) => (look.bump -= 0.9 * between(0.7, 1, Math.sin((x + y * 0.3) / 2.6))),
  });
  return piece(
    (luck) => {
      // A function, so that each knob gets a bend of its own.
      const soft = () => uneven(luck, 0.16, 20, 0.02);
      const knob = (long, wide, turn, by) => [
        moved(body([long, wide, wide * 0.85], { detail: 14, bend: soft() }), { turn: [0, 0, turn], by }),
        skin,
      ];
      return scaled(
        [
          knob(70, 25, 0.1, [0, 0, 0]),
          knob(34, 20, 1.1, [-32, 26, 2]),
          knob(32, 18, 1.9, [22, 27, 3]),
          knob(28, 18, -0.9, [40, -22, 0]),
          knob(22, 14, 0.4, [74, 14, 2]),
        ],
        size,
      );
    },
    { lean: 0, sink: 1, kinds: 2 },
  );
};
/** Leaves around a heart: cabbage, lettuce. */
export const head = (colour, heart, size = 1, { frill = 0.6 } = {}) => {
  const vein = linear(lighter(heart, 0.6));
  const leafOf = (tone) =>
    surface(tone, 'crisp', {
      bumps: [],
      patches: [],
      also(u, v, z, look, seed) {
        // 0 on the midrib and 1 at both edges, so the veins are mirrored.
        const side = Math.abs(v - 0.5) * 2;
        // The stronger of midrib and side veins wins. Side veins climb by 1.6 / 4.5, about 0.36 of
        // the leaf, on their way to the edge.
        const rib = Math.max(
          between(0.09, 0.02, side) * between(0.95, 0.5, u),
          between(0.12, 0.03, Math.abs(((((u * 4.5 - side * 1.6) % 1) + 1) % 1) - 0.5) * 2) * 0.55,
        );
        tint(look, vein, rib * 0.75);
        look.bump = rib * 1.2 + 1.5 * noise(u * 11 + seed * 20, v * 9, 1) + 0.5 * noise(u * 26, v * 22, 4);
      },
    });
  const paints = [0, 0.35, 0.7, 1].map((share) => leafOf(mix(colour, heart, share)));
  return piece(
    (luck) => {
      // From the outermost leaf to the innermost, each 2.4 radians (about 137°) further round, so
      // that none sits right above the one before.
      const leaves = Array.from({ length: 15 }, (_, i) => {
        const [inner, number] = [i / 15, luck.between(0, 90)];
        // Shrinks from 82 to about 56, which stays outside the 50 of the heart.
        const wide = 82 - inner * 28;
        const blade = sheet(
          (u, v) => {
            // `up` is the angle from the bottom: outer leaves end at 1.95, a little past the
            // widest point, the innermost at about 2.84, almost closed over the top.
            const [up, side] = [u * (1.75 + inner * 0.95) + 0.2, (v - 0.5) * 2 * (1.2 - u * 0.15)];
            // Flare and frill both grow with u, so the leaves stay together at the foot.
            const open = 1 + (1 - inner) * 0.16 * u + frill * 0.12 * u * noise(v * 7 + number, u * 3, 1);
            return [
              Math.sin(up) * Math.cos(side) * wide * open,
              Math.sin(up) * Math.sin(side) * wide * open,
              -Math.cos(up) * wide * 0.82 + 12,
            ];
          },
          { long: 14, wide: 12 },
        );
        return [moved(blade, { turn: [0, 0, i * 2.4] }), paints[Math.min(3, Math.floor(inner * 4))]];
      });
      return scaled([[body([50, 50, 46], { detail: 14 }), paints[3]], ...leaves], size);
    },
    { lean: 0.2, sink: 4, kinds: 1 },
  );
};
