// Fish, shellfish and what else lives in water.
import { noise } from './chance.mjs';
import { piece, uneven } from './piece.mjs';
import { body, moved, sheet, tube } from './shapes.mjs';
import { between, darker, linear, mix, surface, tint } from './surfaces.mjs';

/** Curled by the heat; `shell` keeps its head and legs on. */
export const prawn = (
  size = 1,
  { colour = '#f3a079', stripe = '#e05a26', shell = false, finish = 'juicy' } = {},
) => {
  const [band, pale] = [linear(stripe), linear('#ffe6d2')];
  const paint = surface(colour, finish, {
    also(along, across, up, look) {
      // Adding 1 and taking the remainder again keeps the phase within 0 to 1 where `along` is
      // negative: -0.25 becomes 0.75, which gives a ring value of 0.5. The value peaks at 1 where
      // one 13-unit stretch meets the next, so that is where the bands sit.
      const ring = Math.abs(((((along / 13 / size) % 1) + 1) % 1) - 0.5) * 2;
      tint(look, band, between(0.45, 0.9, ring) * between(-8, 4, across / size) * 0.85);
      tint(look, pale, between(-1, -8, across / size) * 0.5);
      look.bump -= between(0.7, 1, ring) * 1.1;
    },
  });
  const fin = surface(stripe, 'juicy');
  return piece(
    () => {
      // Each point is x, y, z and the tube's radius there. The angle runs from 0.4 to 4 radians
      // while the distance from the centre shrinks from 22 to 18, so the body coils slightly
      // inwards.
      const line = Array.from({ length: 20 }, (_, i) => {
        const t = i / 19;
        const angle = 0.4 + t * 3.6;
        const wide = 22 - t * 4;
        // With the shell on, the thickness falls evenly from 10.5 to 5. Peeled, it starts near
        // 7.2, swells to about 8.2 near the middle and ends near 5.5. The sine's argument stays
        // between 0.57 and 1.9, so its base is positive and the fractional power never gives NaN.
        const thick = shell
          ? 10.5 - t * 5.5
          : 10.4 * Math.sin(Math.min(1, 0.3 + t * 1.1) * 1.9) ** 0.6 - t * 4.6;
        return [Math.cos(angle) * wide * size, Math.sin(angle) * wide * size, 0, Math.max(2.5, thick) * size];
      });
      const end = line.at(-1);
      // The 4 is the angle at which `line` ends (0.4 + 3.6), and 1.75 is a little over a quarter
      // turn, so the blades carry on along the curl. Change the sweep of `line` and this 4 must
      // change too. Each blade is shifted along its own direction, which makes the three fan out
      // from the last point.
      const tail = [-0.55, 0.1, 0.75].map((turn) => [
        moved(body([10 * size, 4.6 * size, 1.7 * size], { detail: 5 }), {
          turn: [0, 0, 4 + 1.75 + turn],
          by: [
            end[0] + Math.cos(4 + 1.75 + turn) * 9 * size,
            end[1] + Math.sin(4 + 1.75 + turn) * 9 * size,
            0,
          ],
        }),
        fin,
      ]);
      const parts = [[tube(line, { sides: 12 }), paint], ...tail];
      if (!shell) return parts;
      // The head goes by the first point of `line`, which is about (20.3, 8.6) at size 1, at the
      // other end from the tail.
      const head = moved(body([17 * size, 10.5 * size, 10 * size], { detail: 9 }), {
        turn: [0, 0, 1.75],
        by: [25 * size, 2 * size, 0],
      });
      // Both feelers start at (24, -8) and part as `i` grows: at the last point x is 5.8 for the
      // first and 31 for the second.
      const feelers = [-0.2, 0.25].map((turn) => {
        const reach = Array.from({ length: 8 }, (_, i) => [
          (24 - i * 1 + turn * i * 8) * size,
          (-8 - i * 7) * size,
          Math.sin(i / 2.4) * 5 * size,
          0.9 * size,
        ]);
        return [tube(reach, { sides: 5 }), fin];
      });
      return [...parts, [head, fin], ...feelers];
    },
    { lean: 0.4, sink: 4 * size },
  );
};

/** A whole fish on its side, with cuts where it was opened for the heat. */
export const fish = (
  colour = '#9c9a86',
  size = 1,
  { cuts = true, finish = 'juicy', belly = '#efe6d2' } = {},
) => {
  const [back, under, flesh, dark] = [mix(colour, '#23282a', 0.62), belly, '#fbf2e2', '#16100c'].map(linear);
  const paint = surface(colour, finish, {
    vary: 0,
    patches: [['dark', 0.2, 26, 0.3]],
    bumps: [[30, 0.5]],
    // The head lies towards negative x, the tail towards positive x and the back towards positive
    // y. Marks are placed in units of size 1, hence the division, and z is ignored, so both flanks
    // get the same marks. Later tints lie over earlier ones.
    also(x, y, z, look) {
      const [a, b] = [x / size, y / size];
      tint(look, back, between(0, 34, b) * 0.9);
      tint(look, under, between(-2, -24, b) * 0.8);
      // Scales stop at -88, where the gill's circle below (centre -142, radius 54) crosses the
      // middle line, so the head stays smooth. Move one and the other has to follow.
      if (a > -88) {
        const scale = Math.cos(a / 2.6) * Math.cos(b / 2.6);
        look.bump += scale * 0.6;
        tint(look, back, between(0.3, -0.6, scale) * between(-30, 10, b) * 0.3);
      }
      if (cuts)
        for (const at of [-44, -4, 36]) {
          // A cut slants by 0.35 of the height and narrows away from the middle: its half width is
          // 5.5 at b = 0 and about 4.1 at b = 18. The floor of 0.1 matters from 36 outwards, where
          // the divisor would otherwise reach zero and then turn negative, making everything there
          // count as inside the cut.
          const gash = Math.abs(a - at - b * 0.35) / (5.5 * Math.max(0.1, 1 - (b / 36) ** 2));
          const open = between(1, 0.5, gash);
          tint(look, flesh, open);
          look.bump -= open * 2.4;
        }
      const gill = Math.abs(Math.hypot(a + 142, b * 0.9) - 54);
      tint(look, back, between(3, 1, gill) * between(40, 20, Math.abs(b)) * 0.7);
      const eye = Math.hypot(a + 118, b - 6);
      // The pale ring has to come before the dark pupil, which covers its centre.
      tint(look, under, between(8.4, 7, eye));
      tint(look, dark, between(4.8, 3.6, eye));
      if (eye < 8) look.bump += 1.5;
      tint(look, dark, between(2.4, 1, Math.abs(b + 7 + (a + 140) * 0.2)) * between(-126, -132, a) * 0.6);
    },
  });
  const fin = surface(darker(colour, 0.3), finish, {
    bumps: [],
    also: (u, v, z, look) => (look.bump = Math.sin(v * 60) * 0.5),
  });
  return piece(
    () => {
      // Changes the corner in place. Depth is scaled before the lift is added, so the curve of the
      // spine isn't squeezed along with it. At the tail end (a = 1) the depth falls to 0.28 and
      // the thickness to half; at the snout (a = -1) the depth is 0.835. `Math.max(0, a)` also
      // keeps a negative number out of the fractional power, which would give NaN.
      const bend = (at) => {
        const a = at[0] / 150 / size;
        at[1] *= 1 - Math.max(0, a) ** 1.4 * 0.72 - Math.max(0, -a - 0.45) * 0.3;
        at[1] += 5 * size * a * a;
        at[2] *= 1 - Math.max(0, a) * 0.5;
      };
      const trunk = body([150 * size, 50 * size, 32 * size], { edge: 2.1, outline: 2.05, detail: 30, bend });
      // Makes the corner function for one fin: `u` runs along its root from `from` to `to`, `v`
      // from root to outer edge, and `high` holds the heights of those two. The sine covers only
      // 0.12 to 0.92 of a half wave, so the fin's ends stay low without shrinking to nothing. A
      // negative `lean` sweeps the outer edge towards the tail.
      const blade = (from, to, high, lean) => (u, v) => [
        (from + (to - from) * u - v * lean) * size,
        (high[0] + (high[1] - high[0]) * v * Math.sin(Math.PI * (0.12 + u * 0.8))) * size,
        (4 - v * 2) * size,
      ];
      // Starts at 128, short of the trunk's 150, so the joint is buried. It spreads from about 20
      // across at the root to about 106 at the edge, with the outer corners drawn out a little
      // further than the middle.
      const tail = sheet(
        (u, v) => [
          (128 + v * 46) * size,
          (u - 0.5) * (20 + v * 86) * size * (1 + (Math.abs(u - 0.5) - 0.3) * 0.2),
          (5 + Math.sin(u * 9) * 1.5 * v) * size,
        ],
        { long: 16, wide: 6 },
      );
      return [
        [trunk, paint],
        [tail, fin],
        [sheet(blade(-50, 66, [42, 68], -14), { long: 16, wide: 4 }), fin],
        [sheet(blade(10, 70, [-34, -58], -12), { long: 12, wide: 4 }), fin],
        [
          moved(sheet(blade(-20, 20, [0, 24], -16), { long: 8, wide: 4 }), {
            turn: [0, 0, -2.1],
            by: [-66 * size, -6 * size, 25 * size],
          }),
          fin,
        ],
      ];
    },
    { lean: 0, sink: 2, kinds: 1 },
  );
};

/** Fish or meat in thick flakes; `skin` on one side. */
export const fillet = (colour, size = 1, { skin, lines, finish = 'tender', long = 30, thick = 7 } = {}) => {
  // Without `skin` or `lines` these stay undefined, and the painter below tests for that before
  // tinting.
  const [edge, pale] = [skin && linear(skin), lines && linear(lines)];
  const paint = surface(colour, finish, {
    stretch: [1, 2, 1],
    soft: 3,
    also(x, y, z, look) {
      // The share of |y| bends the flake lines into chevrons, and the noise keeps them from
      // looking ruled.
      const curved = x / size + Math.abs(y / size) * 0.8 + 1.2 * noise(x / 14, y / 14, z / 9);
      const flake = (((curved / 8.5) % 1) + 1) % 1;
      // Distance to the nearest line, counted from either side: a phase of 0.97 and one of 0.03
      // both give 0.03.
      const gap = between(0.16, 0.04, Math.min(flake, 1 - flake));
      // Given a line colour, the gaps are only tinted and stay level; otherwise they are cut in as
      // grooves with a faint brown.
      if (pale) tint(look, pale, gap * 0.9);
      else {
        look.bump -= gap * 0.7;
        tint(look, [0.62, 0.44, 0.26], gap * 0.25);
      }
      if (edge) tint(look, edge, between(thick * 0.2, -thick * 0.2, z / size));
    },
  });
  return piece(
    (luck) => {
      const seed = luck.between(0, 90);
      // Divided by size because the bend multiplies it by x squared. At x = 30 * size the largest
      // bow then lifts by 10.8 * size, the same proportion at every size.
      const bow = luck.between(-0.008, 0.012) / size;
      const bend = (at) => {
        at[2] += at[0] * at[0] * bow + 3 * size * noise(at[0] / 18 / size, at[1] / 18 / size, seed);
        at[1] *= 1 + 0.25 * noise(at[0] / 20 / size, seed, 1);
      };
      return [
        [
          body([long * luck.between(0.85, 1.1) * size, 17 * size, thick * size], {
            outline: 3,
            edge: 3.2,
            detail: 12,
            bend,
          }),
          paint,
        ],
      ];
    },
    { lean: 0.5, sink: 3 * size },
  );
};

/**
 * Made to be spread into the options of `surface`. Ribs radiate from a point 24 units below the
 * centre, `count` of them to a full turn, and growth lines circle the same point about 21 units
 * apart.
 */
const ribbed = (colour, size, count, deep) => ({
  also(x, y, z, look) {
    const angle = Math.atan2(y / size + 24, x / size);
    const rib = Math.cos(angle * count);
    look.bump += rib * deep;
    look.red *= 1 + rib * 0.08;
    look.green *= 1 + rib * 0.08;
    look.blue *= 1 + rib * 0.08;
    const growth = Math.sin(Math.hypot(x / size, y / size + 24) / 3.4);
    tint(look, linear(darker(colour, 0.35)), between(0.5, 1, growth) * 0.35);
  },
});

const shellBowl = (size, wide, deep) => {
  const bend = (at) => {
    // Only the upper half is reshaped: it is pressed to 6% of its height and sunk most in the
    // middle. With `deep` 9 the top centre goes from 9 to about -4.4 while the underside stays at
    // -9, which leaves a wall. The `Math.max` stops corners outside the radius from being raised
    // instead. This must run before x is widened below, as it measures from the centre.
    if (at[2] > 0)
      at[2] =
        at[2] * 0.06 - deep * size * 0.55 * Math.max(0, 1 - (at[0] ** 2 + at[1] ** 2) / (wide * size) ** 2);
    // Narrows the shell towards the point its ribs start from: with `wide` 25, x is scaled by
    // about 0.82 at one end and 1.18 at the other.
    at[0] *= 1 + at[1] / 120 / size;
  };
  return body([wide * size, wide * 0.86 * size, deep * size], { edge: 2.4, detail: 16, bend });
};

/** Opened, with its meat: clam, scallop, oyster. */
export const shell = (
  colour = '#c9ab86',
  size = 1,
  { meat = '#f3d9a8', count = 16, wide = 25, deep = 9, over } = {},
) => {
  const paint = surface(colour, 'ceramic', {
    vary: 0.15,
    rough: 0.25,
    shine: 0.8,
    ...ribbed(colour, size, count, 0.7),
  });
  const inside = surface(meat, 'juicy', { patches: [[darker(meat, 0.25), 0.7, 9, 0.3]] });
  return piece(
    (luck) => {
      const flesh = body([wide * 0.6 * size, wide * 0.45 * size, deep * 0.7 * size], {
        detail: 10,
        bend: uneven(luck, 0.3, 10 * size, 0.08),
      });
      // `over` is optional. It gets the same `luck` and must return pairs of shape and paint,
      // already at their final size, since they are only lifted here.
      const topping = over?.(luck) ?? [];
      return [
        [shellBowl(size, wide, deep), paint],
        [moved(flesh, { by: [0, 0, deep * 0.25 * size] }), inside],
        ...topping.map(([shape, own]) => [moved(shape, { by: [0, 0, deep * 0.95 * size] }), own]),
      ];
    },
    { lean: 0.35, sink: 3 * size },
  );
};

/** Closed or turned over: only its outside shows. */
export const closedShell = (colour = '#b8976e', size = 1) => {
  const paint = surface(colour, 'ceramic', {
    vary: 0.25,
    rough: 0.25,
    shine: 0.9,
    ...ribbed(colour, size, 12, 0.35),
  });
  return piece(
    (luck) => [
      [body([22 * size, 17 * size, 11 * size], { detail: 12, bend: uneven(luck, 0.08, 20) }), paint],
    ],
    { lean: 0.8, sink: 3 },
  );
};

const LIMB = { sides: 9 };
/**
 * Calls `make` for the right and the left and joins the results, so `make` must return a list of
 * parts and multiply its x values by `side` itself.
 */
const mirrored = (make) => [1, -1].flatMap((side) => make(side));

/** A boiled claw, seen from above: arm, palm and two fingers. */
const claws = (side, size, paint, wide, reach) => {
  const [x, y] = [side * wide, reach];
  const palm = moved(body([9 * size, 15 * size, 7 * size], { detail: 9 }), {
    turn: [0, 0, -side * 0.3],
    by: [x * size, y * size, 3 * size],
  });
  // Points are written at size 1; the final map scales all four values, radius included.
  const finger = (from, tip) =>
    tube(
      [
        [x + from, y + 9, 3, 5.2],
        [x + from * 1.9, y + 20, 3, 4.6],
        [x + tip, y + 33, 3, 0.8],
      ].map((point) => point.map((value) => value * size)),
      LIMB,
    );
  return [
    [palm, paint],
    [finger(-4, -1), paint],
    [finger(4.4, 3), paint],
  ];
};

/** Steamed, seen from above. */
export const crab = (size = 1, colour = '#d9531c') => {
  const paint = surface(colour, 'juicy', {
    patches: [
      ['light', 0.4, 9, 0.3],
      ['dark', 0.35, 16, 0.3],
    ],
    bumps: [[13, 2.4]],
    shine: 1.2,
  });
  const eye = surface('#1c1210', 'wet');
  return piece(
    () => {
      const bend = (at) => {
        at[0] *= 1 + at[1] / 190 / size;
      };
      const shellTop = body([52 * size, 38 * size, 17 * size], { outline: 2.5, detail: 20, bend });
      // Legs are given as distance, extra angle, height and radius for each joint. For the leg at
      // 0.1 the third joint has the angle -0.04, so it lies at about (102, -4). The joints rise to
      // 20 at the knee and drop to -9 at the tip.
      const limbs = mirrored((side) => [
        ...[-0.95, -0.6, -0.25, 0.1].map((turn) => [
          tube(
            [
              [38, 0, 2, 6],
              [74, 0, 20, 7],
              [102, -0.14, 10, 5],
              [126, -0.3, -9, 1],
            ].map(([far, more, z, r]) => [
              side * Math.cos(turn + more) * far * size,
              Math.sin(turn + more) * far * size,
              z * size,
              r * size,
            ]),
            LIMB,
          ),
          paint,
        ]),
        [
          tube(
            [
              [36, 20, 2, 9],
              [74, 34, 8, 10],
              [58, 58, 6, 9],
            ].map(([x, b, z, r]) => [side * x * size, b * size, z * size, r * size]),
            LIMB,
          ),
          paint,
        ],
        ...claws(side, size * 1.75, paint, 41, 24).map(([shape, own]) => [
          moved(shape, { turn: [0, 0, side * 0.5] }),
          own,
        ]),
        [
          moved(body([4 * size, 4 * size, 4 * size], { detail: 5 }), {
            by: [side * 12 * size, 35 * size, 9 * size],
          }),
          eye,
        ],
      ]);
      return [[shellTop, paint], ...limbs];
    },
    { lean: 0.05, sink: 4, kinds: 1 },
  );
};

/** Boiled in its red shell. */
export const crayfish = (size = 1, colour = '#b3200f') => {
  const paint = surface(colour, 'glazed', { patches: [['#e0592c', 0.6, 8, 0.3]], bumps: [[4, 0.5]] });
  return piece(
    (luck) => {
      // One curl serves the whole tail. Segments shift sideways by `curl * i * i * 2`, and the fan
      // uses `curl * 72`, the same formula at i = 6, so it stays in line as a seventh step. Change
      // the number of segments and the fan's 72 and -74 must change with it.
      const curl = luck.between(-0.3, 0.3);
      const head = moved(body([16 * size, 27 * size, 13 * size], { detail: 11 }), {
        by: [0, 12 * size, 3 * size],
      });
      const tail = Array.from({ length: 6 }, (_, i) => [
        moved(body([(15 - i * 1.4) * size, 8 * size, (11 - i) * size], { detail: 8 }), {
          by: [curl * i * i * 2 * size, (-14 - i * 9.5) * size, (2 - i * 0.8) * size],
        }),
        paint,
      ]);
      // The outer blades are set back by up to 3.5 units, which rounds the end of the fan.
      const fan = [-0.7, -0.35, 0, 0.35, 0.7].map((turn) => [
        moved(body([5 * size, 11 * size, 1.8 * size], { detail: 5 }), {
          turn: [0, 0, turn],
          by: [(curl * 72 + turn * 16) * size, (-74 + Math.abs(turn) * 5) * size, -3 * size],
        }),
        paint,
      ]);
      const limbs = mirrored((side) => [
        [
          tube(
            [
              [10, 28, 2, 4.5],
              [24, 44, 6, 5],
              [29, 58, 4, 5],
            ].map(([x, y, z, r]) => [side * x * size, y * size, z * size, r * size]),
            LIMB,
          ),
          paint,
        ],
        ...claws(side, size, paint, 30, 70),
        ...[2, 12, 22].map((y) => [
          tube(
            [
              [12, y, 0, 2.4],
              [27, y + 4, 5, 2.2],
              [35, y - 8, -4, 1],
            ].map(([x, b, z, r]) => [side * x * size, b * size, z * size, r * size]),
            { sides: 6 },
          ),
          paint,
        ]),
      ]);
      return [[head, paint], ...tail, ...fan, ...limbs];
    },
    { lean: 0.4, sink: 8 * size, kinds: 3 },
  );
};

/** The whole animal, as the fishmonger has it. */
export const squid = (size = 1) => {
  const spots = linear('#7a3048');
  const paint = surface('#e3b8b0', 'raw', {
    patches: [['#9a5468', 0.7, 26, 0.36]],
    shine: 1.5,
    also: (x, y, z, look) => tint(look, spots, between(0.2, 0.42, noise(x / 4, y / 4, z / 4)) * 0.6),
  });
  const eye = surface('#141014', 'wet');
  return piece(
    (luck) => {
      // Pairs of x and radius, from the pointed tip to the opening. The end at 44 lies inside the
      // head, which is centred on 54.
      const mantle = tube(
        [
          [-120, 1],
          [-112, 9],
          [-80, 24],
          [-30, 31],
          [20, 29],
          [40, 24],
          [44, 12],
        ].map(([x, r]) => [x * size, 0, 0, r * size]),
        { sides: 20, flat: 0.62 },
      );
      // The sine's argument starts above zero and stops short of a half wave, so the fins are some
      // 31 units across at the tip and 20 at the other end, and reach the full 132 between them.
      const fins = sheet(
        (u, v) => [
          (-122 + u * 86) * size,
          (v - 0.5) * 132 * Math.sin(Math.PI * (0.04 + u * 0.9) ** 0.8) * size,
          (2 + Math.sin(u * 7) * 2 + Math.abs(v - 0.5) * 6) * size,
        ],
        { long: 14, wide: 10 },
      );
      const head = moved(body([19 * size, 19 * size, 13 * size], { detail: 10 }), { by: [54 * size, 0, 0] });
      const arms = Array.from({ length: 8 }, (_, i) => {
        // Runs from -1 to 1 over the eight arms, fanning them out as they lengthen. The wave is
        // zero at k = 0, so it bends an arm without moving its root.
        const spread = (i - 3.5) / 3.5;
        const wave = luck.between(-14, 14);
        return [
          tube(
            Array.from({ length: 8 }, (_, k) => [
              (64 + k * 11) * size,
              (spread * (12 + k * 5) + Math.sin(k / 2) * wave * 0.4) * size,
              0,
              (6 - k * 0.62) * size,
            ]),
            { sides: 7 },
          ),
          paint,
        ];
      });
      const eyes = [1, -1].map((side) => [
        moved(body([5 * size, 5 * size, 5 * size], { detail: 7 }), {
          by: [56 * size, side * 15 * size, 7 * size],
        }),
        eye,
      ]);
      return [[mantle, paint], [fins, paint], [head, paint], ...eyes, ...arms];
    },
    { lean: 0, sink: 2, kinds: 1 },
  );
};

/** Squid cut across, curled: a thick ring. */
export const squidRing = (colour = '#efd2c2', size = 1) => {
  const paint = surface(colour, 'glazed', { patches: [[mix(colour, '#a8505a', 0.5), 0.6, 12, 0.3]] });
  return piece(
    (luck) => {
      const wide = luck.between(13, 17) * size;
      // Seventeen points over sixteen steps: the last falls on the first, which closes the ring.
      const line = Array.from({ length: 17 }, (_, i) => [
        Math.cos((i / 16) * Math.PI * 2) * wide,
        Math.sin((i / 16) * Math.PI * 2) * wide * 0.75,
        0,
        3.6 * size,
      ]);
      return [[tube(line, { flat: 2 }), paint]];
    },
    { lean: 0.7, sink: 4 * size },
  );
};

/** Fried in batter, its tail left out. */
export const battered = (size = 1) => {
  const [batter, shell] = [surface('#eba848', 'fried'), surface('#d9481c', 'glazed')];
  // Built at size 1, like everything in this function; scaling waits until the parts are returned.
  const fin = sheet((u, v) => [u * 17, (v - 0.5) * 2 * (3 + u * 8), Math.abs(v - 0.5) * 4 * u], {
    long: 5,
    wide: 8,
  });
  return piece(
    (luck) => {
      const bow = luck.between(4, 12);
      // The radius is 7.5 at the start, the full 15 from about t = 0.17 to 0.72, and 8.25 at the
      // tail end.
      const line = Array.from({ length: 14 }, (_, i) => {
        const t = i / 13;
        return [
          (t - 0.5) * 116,
          bow * Math.sin(t * Math.PI),
          0,
          15 * Math.min(1, 0.5 + t * 3, 0.55 + (1 - t) * 1.6),
        ];
      });
      const coat = tube(line, { sides: 16 });
      // `corners` is a flat list of x, y, z. Only y and z grow, so the batter gets lumpy without
      // changing length, and `bow` shifts the noise so that pieces differ.
      for (let i = 0; i < coat.corners.length; i += 3) {
        const [x, y, z] = coat.corners.slice(i, i + 3);
        const grow = 1 + 0.22 * noise(x / 9 + bow, y / 9, z / 9);
        coat.corners[i + 1] *= grow;
        coat.corners[i + 2] *= grow;
      }
      // 58 is where `line` ends, so the narrow root of each fin is buried in the batter. Both
      // halves share one `fin`; the spread adds `spots` to a copy.
      const tail = [-0.5, 0.5].map((turn) => [
        moved({ ...fin, spots: fin.corners }, { turn: [0, 0, turn], by: [58, 0, 1] }),
        shell,
      ]);
      // `spots` is set after the swelling and before the scaling, so it refers to the lumpy
      // corners at size 1.
      return [[{ ...coat, spots: coat.corners }, batter], ...tail].map(([shape, paint]) => [
        moved(shape, { size }),
        paint,
      ]);
    },
    { lean: 0.2, sink: 4 },
  );
};
