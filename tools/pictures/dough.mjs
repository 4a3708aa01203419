// Bread, dumplings, buns and whatever else is made of dough.
import { noise } from './chance.mjs';
import { piece, uneven } from './piece.mjs';
import { body, moved, sheet, tube, turned } from './shapes.mjs';
import { between, darker, lighter, linear, surface, tint } from './surfaces.mjs';

/** A dumpling: a full belly and a seam pinched into pleats. `fried` browns the side it lay on. */
export const dumpling = (colour = '#fdf2d8', size = 1, { fried, filling } = {}) => {
  // Colours are converted once here, not for each spot. What wasn't asked for stays undefined, and
  // its step below is left out.
  const [brown, inner, edge] = [
    fried && linear(fried),
    filling && linear(filling),
    linear(lighter(colour, 0.5)),
  ];
  const paint = surface(colour, 'tender', {
    shine: 1,
    rough: 0.2,
    also(x, y, z, look) {
      // Divided by `size`, the place is that of a dumpling of size 1, so the limits below hold for
      // every size.
      const [a, b, c] = [x / size, y / size, z / size];
      // Thin dough lets its filling shine through.
      if (inner) tint(look, inner, Math.max(0, 1 - (a / 31) ** 2) * between(11, 0, c) * 0.34);
      tint(look, edge, between(12, 20, c) * 0.5);
      // Only the side toward negative y is browned, and less so near the seam. Noise moves the
      // border so that it isn't a straight line.
      if (brown)
        tint(look, brown, between(1, -7, b + 2.5 * noise(a / 9, c / 7, 1)) * between(17, 9, c) * 0.85);
    },
  });
  return piece(
    (luck) => {
      // Shifts the pleats and so makes each piece differ.
      const number = luck.between(0, 90);
      const bend = (at) => {
        // All three are read before `at` is changed, because the new height still needs the old x
        // and y.
        const [x, y, z] = at.map((value) => value / size);
        const seam = between(2, 13, z);
        // Pleats follow one another along x, about 16 apart. They grow with the seam and fade
        // toward the two tips, from 20 to 33 off the middle.
        const pleat = Math.sin(x / 2.5 + number) * seam * between(33, 20, Math.abs(x));
        // At the full seam only 14% of the thickness is left, so y = 10 becomes 1.4 before the
        // pleat. The square of x bends the whole into a crescent: the tips, at 35, move by 9.8.
        at[1] = (y * (1 - 0.86 * seam) + pleat * 2.1 + x * x * 0.008 - 2) * size;
        // The belly is pressed flatter, from -15 to -10.8, while the top is drawn up to about 21.
        at[2] = (z < 0 ? z * 0.72 : z * 1.22 + pleat * 0.5 + seam * 2.5) * size;
      };
      return [[body([35 * size, 18 * size, 15 * size], { detail: 26, bend }), paint]];
    },
    { lean: 0.3, sink: 4 * size },
  );
};

/** Thin dough gathered around a little meat, loose ends afloat. */
export const wonton = (colour = '#f6e9cf', size = 1) => {
  const meat = linear('#d98a6a');
  const paint = surface(colour, 'tender', {
    shine: 1,
    rough: 0.16,
    soft: 3,
    // The meat shows by distance from the middle, on the core and the loose dough alike, as both
    // get this paint.
    also: (x, y, z, look) => tint(look, meat, between(15, 6, Math.hypot(x, y) / size) * 0.4),
  });
  return piece(
    (luck) => {
      const number = luck.between(0, 90);
      const skirt = (u, v) => {
        // `u` goes around and `v` outward, from 5 to 32. On the way the height sinks from 8 to -1,
        // to which the wave is added.
        const [angle, far] = [u * Math.PI * 2, 5 + v * 27];
        // The factor `v` holds the inner edge still and lets the rim move most.
        const wave = 9 * v * noise(Math.cos(angle) * 2.4 + number, Math.sin(angle) * 2.4, v * 2);
        return [
          Math.cos(angle) * far * (1 + 0.2 * noise(angle, number, 1)) * size,
          Math.sin(angle) * far * 0.8 * size,
          (wave + 8 - v * 9) * size,
        ];
      };
      const core = body([16 * size, 14 * size, 11 * size], { detail: 10, bend: uneven(luck, 0.12) });
      // The sheet's spots are replaced by its corners below, so that the paint can measure the
      // distance from the middle in space.
      const sides = sheet(skirt, { long: 30, wide: 7 });
      return [
        [core, paint],
        [{ ...sides, spots: sides.corners }, paint],
      ];
    },
    { lean: 0.4, sink: 6 * size },
  );
};

/** Steamed bun, twisted shut at the top; `dot` shows its filling there. */
export const bun = (colour = '#fbf3e0', size = 1, { dot, folds = 15, high = 0.78 } = {}) => {
  // Without `dot` this is undefined, and so is `also` below: the bun then has one plain colour.
  const heart = dot && linear(dot);
  const paint = surface(colour, 'tender', {
    shine: 0.4,
    also:
      heart &&
      ((x, y, z, look) =>
        tint(look, heart, between(6.5, 3.5, Math.hypot(x, y) / size) * between(0.3, 0.5, z / 40 / size))),
  });
  return piece(
    (luck) => {
      const turn = luck.between(0, 6);
      // Pairs of radius and height, from the top outward to just past the widest place. The first
      // points are lowered by up to 7.2, which makes the hollow where the dough is twisted: at
      // size 1 the middle lies at 24, not at 31.2.
      const profile = Array.from({ length: 26 }, (_, i) => {
        const t = i / 25;
        const angle = t * Math.PI * 0.56 + 0.02;
        const dip = t < 0.12 ? (0.12 - t) * 60 : 0;
        return [Math.sin(angle) * 40 * size, (Math.cos(angle) * 40 * high - dip) * size];
      });
      // Carries the line on under the bun and back to the middle, which makes a flat base at -17.
      const base = [
        [38 * size, -13 * size],
        [30 * size, -17 * size],
        [0.1, -17 * size],
      ];
      // The folds are deepest near the top and gone after 4/7 of the line, so the sides and the
      // base stay smooth.
      const bend = (at, angle, share) => {
        const near = Math.max(0, 1 - share * 1.75);
        // `folds` must be a whole number, or the pattern wouldn't meet itself after one turn.
        // `share * 9` shifts the folds on the way down and so twists them.
        const fold =
          1 + 0.13 * near ** 0.7 * Math.sin(angle * folds + share * 9 + turn) * between(0, 0.06, share);
        at[0] *= fold;
        at[1] *= fold;
        at[2] *= 1 + 0.1 * near * Math.sin(angle * folds + share * 9 + turn + 1) * between(0, 0.06, share);
      };
      return [[turned([...profile, ...base], { sides: 90, bend }), paint]];
    },
    { lean: 0.08, sink: 1 },
  );
};

/** Plain steamed bread. */
export const mantou = (colour = '#fbf4e2', size = 1) => {
  const paint = surface(colour, 'tender', { shine: 0.4 });
  return piece(
    (luck) => {
      // Made once for each piece, outside `bend`, so that all its points share the same
      // unevenness.
      const soft = uneven(luck, 0.03, 40, 0.001);
      const bend = (at) => {
        // The lower half is flattened first, from -31 to about -19 at size 1, and the unevenness
        // is then laid on the final shape.
        if (at[2] < 0) at[2] *= 0.62;
        soft(at);
      };
      const half = [40 * size, 36 * size, 31 * size];
      return [[body(half, { outline: 2.6, edge: 2.3, detail: 18, bend }), paint]];
    },
    { lean: 0.04, sink: 1, kinds: 2 },
  );
};

/** A cup of thin dough, open at the top. */
export const shaomai = (size = 1, { skin = '#f0d08a', filling = '#d99a72', dot = '#e8702a' } = {}) => {
  const [wrap, meat, roe] = [
    surface(skin, 'tender', { rough: 0.25, shine: 0.8 }),
    surface(filling, 'cooked'),
    surface(dot, 'juicy'),
  ];
  return piece(
    (luck) => {
      const turn = luck.between(0, 6);
      // Eleven pleats, up to 9% in and out, strongest at the rim and gone further down. Both x and
      // y take the same factor, so points move only toward or away from the middle.
      const bend = (at, angle, share) => {
        const fold = 1 + 0.09 * Math.sin(angle * 11 + turn) * between(0.75, 0.1, share);
        at[0] *= fold;
        at[1] *= fold;
      };
      // Radius and height, beginning inside the opening, over the lip and down the outside to the
      // middle of the base.
      const profile = [
        [17, 22],
        [23, 25],
        [25, 23],
        [22, 8],
        [24, -8],
        [23, -17],
        [12, -20],
        [0.1, -20],
      ].map((point) => point.map((value) => value * size));
      // The heights fit together: the meat has its middle at 19 and is 9 high from there, so its
      // top is at 28, where the middle of the roe lies. The roe is thus sunk in by half.
      return [
        [turned(profile, { sides: 66, bend }), wrap],
        [
          moved(body([20 * size, 20 * size, 9 * size], { detail: 12, bend: uneven(luck, 0.2, 8, 0.1) }), {
            by: [0, 0, 19 * size],
          }),
          meat,
        ],
        [moved(body([6 * size, 6 * size, 4 * size], { detail: 6 }), { by: [0, 0, 28 * size] }), roe],
      ];
    },
    { lean: 0.06, sink: 1 },
  );
};

/** Flat bread and pancakes, with the brown of the griddle; `also` paints more on it. */
export const flatbread = (
  colour = '#e3b266',
  size = 1,
  { spots = '#8f4a16', thick = 5, wide = 100, also } = {},
) => {
  const burnt = linear(spots);
  const paint = surface(colour, 'baked', {
    vary: 0.03,
    bumps: [
      [24, 2.4],
      [7, 0.6],
      [2.5, 0.2],
    ],
    // `seed` moves the noise, so that the brown spots fall elsewhere with another seed.
    also(x, y, z, look, seed) {
      const value = noise(x / 15 + seed * 9, y / 15, 1) + 0.5 * noise(x / 6, y / 6 + seed * 9, 3);
      tint(look, burnt, between(0.2, 0.8, value) * 0.5);
      // Browns the rim too, from 0.9 of the radius outward.
      tint(look, burnt, between(0.9, 1.04, Math.hypot(x, y) / wide / size) * 0.4);
      // The caller's paint comes last and so lies over the brown. It gets x and y at size 1 and no
      // height, unlike the one given to `loaf` or `block`.
      also?.(x / size, y / size, look, seed);
    },
  });
  return piece(
    (luck) => {
      const number = luck.between(0, 90);
      const bend = (at, x, y) => {
        // One factor for both directions, so the outline wavers by about 5% without shifting the
        // bread.
        const far = 1 + 0.05 * noise(x * 2 + number, y * 2, 1);
        at[0] *= far;
        at[1] *= far;
        // Uses the places already moved above, and lifts top and underside alike, so the bread
        // buckles without changing its thickness.
        at[2] += 3.4 * noise(at[0] / 26, at[1] / 26, number);
      };
      return [[body([wide * size, wide * size, thick * size], { edge: 5, detail: 30, bend }), paint]];
    },
    { lean: 0.02, sink: 1 },
  );
};

/** Painted by where it is, not along a line. */
const bySpace = (shape) => ({ ...shape, spots: shape.corners });

/** Two strands of dough, fried until they have grown together. */
export const doughStick = (size = 1) => {
  const paint = surface('#c8802c', 'fried', {
    patches: [
      ['dark', 0.35, 22, 0.34],
      ['#eec06c', 0.7, 14, 0.34],
    ],
    bumps: [
      [9, 1.6],
      [3, 0.5],
    ],
  });
  return piece(
    (luck) => {
      // Called with -1 and 1. The middles lie 12 to either side and the strands are up to about 15
      // thick, so they run into each other. Each draws its own number and so has its own bumps.
      const strand = (side) => {
        const number = luck.between(0, 90);
        return [
          bySpace(
            tube(
              Array.from({ length: 26 }, (_, i) => {
                const t = i / 25;
                // The small power makes the strand nearly even, with blunt ends: about 10.5 at the
                // start, 15 in the middle and 9 at the end, before the noise. The angle stays
                // between 0 and half a turn, since a negative sine would give NaN here.
                const thick =
                  15 *
                  Math.sin(Math.min(1, 0.08 + t * 0.92) * Math.PI * 0.96) ** 0.25 *
                  (1 + 0.16 * noise(t * 7 + number, 0, 1));
                // Three coordinates, then the thickness at that point.
                return [
                  (t - 0.5) * 235 * size,
                  (side * 12 + 3 * noise(t * 4, number, 3)) * size,
                  0,
                  thick * size,
                ];
              }),
              { sides: 16 },
            ),
          ),
          paint,
        ];
      };
      return [strand(-1), strand(1)];
    },
    { lean: 0.05, sink: 3, kinds: 3 },
  );
};

/** Rice in its leaf, tied with string. */
export const zongzi = (colour = '#7a8a44', size = 1) => {
  const string = surface('#e9d8ae', 'dry');
  const paint = surface(colour, 'crisp', {
    rough: 0.3,
    shine: 0.8,
    patches: [['dark', 0.35, 20, 0.34]],
    // Slanting ribs across the leaf, made by the bump alone and not by the shape.
    also: (x, y, z, look) => (look.bump += 0.5 * Math.sin((x * 0.6 + y + z * 0.4) / 1.5 / size)),
  });
  return piece(
    () => {
      // The directions in which the four faces look, each about 1 long: three outward and slightly
      // up, one straight down. Together they make a pyramid that stands on a flat side.
      const sides = [
        [0.94, 0, 0.34],
        [-0.47, 0.82, 0.34],
        [-0.47, -0.82, 0.34],
        [0, 0, -1],
      ];
      const wrapped = carvedLeaf(sides, size);
      const loop = (lift, tilt) =>
        tube(
          Array.from({ length: 31 }, (_, i) => {
            // The last of the 31 points falls on the first and closes the loop.
            const angle = (i / 30) * Math.PI * 2;
            // Asks how far the leaf reaches in this direction and goes 2.5% further, so the string
            // lies on the leaf whatever its tilt.
            const reach =
              reachOf(sides, Math.cos(angle), Math.sin(angle), lift + tilt * Math.cos(angle)) * 1.025 * size;
            return [
              Math.cos(angle) * reach,
              Math.sin(angle) * reach,
              (lift + tilt * Math.cos(angle)) * reach,
              1.9 * size,
            ];
          }),
          { sides: 6 },
        );
      // Nothing in this shape draws on luck, so only the paint can tell one from another.
      return [
        [wrapped, paint],
        [loop(0.1, 0.25), string],
        [loop(0.5, -0.3), string],
        [loop(-0.2, -0.2), string],
      ];
    },
    { lean: 0.1, sink: 2, kinds: 1 },
  );
};
/**
 * Gives the factor that takes a direction to the surface. Straight toward a face it is 17.
 * Straight up, where three faces meet, a sharp corner would lie at 50, but the seventh powers
 * round it to about 43. A larger power makes sharper edges.
 */
const reachOf = (sides, x, y, z) => {
  const far = Math.hypot(x, y, z);
  // Faces that look the other way count as 0. With an odd power they would otherwise be
  // subtracted.
  const sum = sides.reduce(
    (total, [a, b, c]) => total + Math.max(0, (a * x + b * y + c * z) / far / 17) ** 7,
    0,
  );
  // Divided by `far` again, so that x, y and z needn't have the length 1.
  return sum ** (-1 / 7) / far;
};
const carvedLeaf = (sides, size) =>
  body([1, 1, 1], {
    detail: 16,
    // Begins with a ball of radius 1, whose points serve as directions, and moves each out to the
    // leaf's surface.
    bend(at, x, y, z) {
      const reach = reachOf(sides, x, y, z) * size;
      at[0] = x * reach;
      at[1] = y * reach;
      at[2] = z * reach;
    },
  });

/** A loaf, a roll, a cake: baked darker on top. */
export const loaf = (
  [long, wide, high],
  colour = '#d99a4c',
  { crust = darker(colour, 0.4), finish = 'baked', outline = 2.6, edge = 2.5, also, cuts, ...look } = {},
) => {
  // Colours are converted once, before any spot is painted.
  const [top, crumb] = [linear(crust), linear('#f6dfae')];
  const paint = surface(colour, finish, {
    vary: 0.03,
    ...look,
    // Places aren't divided by a size here, because the loaf is given by its real half measures.
    // `cuts` and the caller's `also` use the same ones.
    also(x, y, z, spot, seed) {
      tint(spot, top, between(-0.3, 0.9, z / high) * 0.75);
      for (const at of cuts ?? []) {
        // Three shares multiplied, so a cut shows only where all hold: near its slanting line,
        // away from the long sides and on the upper half. At y = 10 the line lies 5 further along
        // x.
        const gash =
          between(5, 2, Math.abs(x - at - y * 0.5)) *
          between(wide * 0.72, wide * 0.5, Math.abs(y)) *
          between(0, high * 0.4, z);
        tint(spot, crumb, gash * 0.85);
        // The cut is also sunk, by as much as it is pale.
        spot.bump -= gash * 2.5;
      }
      also?.(x, y, z, spot, seed);
    },
  });
  return piece(
    (luck) => {
      const soft = uneven(luck, 0.03, 40, 0.004);
      const bend = (at) => {
        // The lower half is pressed to 50% before the unevenness, which gives a broad base.
        if (at[2] < 0) at[2] *= 0.5;
        soft(at);
      };
      return [[body([long, wide, high], { outline, edge, detail: 24, bend }), paint]];
    },
    { lean: 0.05, sink: 1, kinds: 2 },
  );
};

/** A square block: cake, sponge, tofu. `layers` are [from, to, colour] in parts of its height. */
export const block = (
  [long, wide, high],
  colour,
  { layers = [], finish = 'tender', sharp = 9, ...look } = {},
) => {
  const tones = layers.map(([from, to, tone]) => [from, to, linear(tone)]);
  // `also` is taken out of the caller's options because the block has one of its own, which calls
  // it after the layers.
  const { also, ...own } = look;
  const paint = surface(colour, finish, {
    vary: 0.02,
    ...own,
    also(x, y, z, spot, seed) {
      // Turns the height into a share, 0 at the bottom and 1 at the top, with a slight waver so
      // that the borders between layers aren't ruled lines. Each border is blended over 0.03.
      const at = (z / high + 1) / 2 + 0.012 * noise(x / 9, y / 9, 1);
      for (const [from, to, tone] of tones)
        tint(spot, tone, between(from - 0.015, from + 0.015, at) * (1 - between(to - 0.015, to + 0.015, at)));
      also?.(x, y, z, spot, seed);
    },
  });
  return piece(
    (luck) => [
      [
        body([long, wide, high], {
          outline: sharp,
          edge: sharp,
          detail: 18,
          bend: uneven(luck, 0.012, 30, 0.002),
        }),
        paint,
      ],
    ],
    { lean: 0.03, sink: 0, kinds: 2 },
  );
};

/** A thin ring, fried until it breaks. */
export const crispRing = (size = 1) => {
  const paint = surface('#c07a28', 'fried', { patches: [['#e6b25c', 0.7, 12, 0.34]] });
  return piece(
    (luck) => {
      const number = luck.between(0, 90);
      // The last of the 41 points falls on the first. The noise is read by cosine and sine, so the
      // thickness agrees there too and the ring closes without a step.
      const line = Array.from({ length: 41 }, (_, i) => {
        const angle = (i / 40) * Math.PI * 2;
        const [x, y] = [Math.cos(angle), Math.sin(angle)];
        return [x * 44 * size, y * 41 * size, 0, (9 + 2 * noise(x * 2 + number, y * 2, 1)) * size];
      });
      return [[bySpace(tube(line, { sides: 14 })), paint]];
    },
    { lean: 0.1, sink: 2, kinds: 3 },
  );
};

/**
 * Cut through the middle, its inside toward the eye: from the outside in, [how far out it reaches, colour].
 * Half sizes are those of the whole.
 */
export const cutOpen = ([long, wide, high], crust, inside, { outline = 2.6, edge = 2.6, ...look } = {}) => {
  // The order of `inside` matters: each colour is laid over the ones before it, so the smallest
  // share must come last.
  const tones = inside.map(([share, colour]) => [share, linear(colour)]);
  const paint = surface(crust, 'baked', {
    vary: 0,
    ...look,
    also(x, y, z, spot) {
      // Only the cut face is painted, where y is close to 0. The rounded back keeps the crust.
      const face = between(3, 1, Math.abs(y));
      // The distance from the middle as a share, about 1 at the crust, with noise so that the
      // rings aren't perfect.
      const far = Math.hypot(x / long, z / high) + 0.03 * noise(x / 6, z / 6, 1);
      for (const [share, tone] of tones) tint(spot, tone, face * between(share, share - 0.04, far));
    },
  });
  // Presses the half toward negative y to 3% of its depth, which makes the cut face: with a half
  // width of 30 it bulges by only 0.9, and so stays within the limits of `face`.
  const bend = (at) => (at[1] = at[1] < 0 ? at[1] * 0.03 : at[1]);
  return piece(() => [[body([long, wide, high], { outline, edge, detail: 30, bend }), paint]], {
    lean: 0,
    sink: 1,
    kinds: 1,
  });
};
