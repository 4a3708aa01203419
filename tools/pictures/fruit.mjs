// Fruit as one buys it: whole, or opened to show its flesh.
import { noise } from './chance.mjs';
import { piece, uneven } from './piece.mjs';
import { around, coin } from './plants.mjs';
import { body, carved, moved, sheet, tube, turned } from './shapes.mjs';
import { between, darker, lighter, linear, surface, tint } from './surfaces.mjs';

/** The little leaves at a stem. */
export const calyx = (colour, { count = 5, long = 20, high = 20, bend = 6, wide = 5 } = {}) => {
  const paint = surface(colour, 'crisp');
  const stem = tube(
    [
      [0, 0, high - 1, 2.2],
      [1, 0, high + 6, 2],
      [4, 0, high + 13, 2.4],
    ],
    { sides: 7 },
  );
  // Each blade is made along x and then turned about the upright axis by its share of a full
  // circle: with 5 blades, 72 degrees apart.
  const blades = Array.from({ length: count }, (_, i) => {
    // The sine shapes the blade: at the stem it has 0.59 of its full width, it is widest at about
    // two fifths of its length, and it ends at 0.06, nearly a point. `bend` pulls the tip down by
    // the square of `u`, so a negative one, as the tomato has, lifts it.
    const blade = sheet(
      (u, v) => [
        u * long,
        (v - 0.5) * 2 * wide * Math.sin(Math.PI * (0.2 + u * 0.78)),
        high + 1.6 - u * u * bend + Math.sin(u * 3) * 2,
      ],
      { long: 8, wide: 4 },
    );
    // The spots are the corners from before the turn, so the paint finds the same places on each
    // blade whichever way it points.
    return [moved({ ...blade, spots: blade.corners }, { turn: [0, 0, (i / count) * Math.PI * 2] }), paint];
  });
  return [[stem, paint], ...blades];
};
/**
 * `pose` is spread after `size`, so a pose that has a size of its own would win.
 */
export const scaled = (parts, size, pose = {}) =>
  parts.map(([shape, paint]) => [moved(shape, { size, ...pose }), paint]);

/**
 * A fruit with its stem at the top. `dent` presses the top in, `taper` narrows it, `blush` colours the sunny
 * side, `lobes` are ribs like those of a pepper. `lie` tips it to its side.
 */
export const fruit = (
  colour,
  size = 1,
  {
    high = 0.9,
    long = 1,
    dent = 0,
    taper = 0,
    blush,
    blushed = 0.7,
    lobes = 0,
    ribs = 0.06,
    leaves,
    stem,
    lie = 0,
    also,
    finish = 'juicy',
    ...look
  } = {},
) => {
  // Stays undefined without a blush, which is what the paint below asks for before it tints.
  const sunny = blush && linear(blush);
  const paint = surface(colour, finish, {
    vary: 0.05,
    ...look,
    // The blush comes first and the fruit's own `also` after it, so that details such as a
    // strawberry's seeds lie on top and aren't tinted over.
    also(x, y, z, spot, seed) {
      if (sunny) {
        // Grows toward negative x, positive y and positive z, the same signs as the window's
        // direction in light.mjs. Noise makes the border ragged, and the seed shifts it from piece
        // to piece.
        const side =
          (z * 0.5 - x * 0.7 + y * 0.4) / 30 +
          0.5 * noise(x / 22 + seed * 9, y / 22, z / 40) +
          0.2 * noise(Math.atan2(y, x) * 9, z / 60, seed);
        tint(spot, sunny, between(-0.5, 0.55, side) * blushed);
      }
      also?.(x, y, z, spot, seed);
    },
  });
  // Changes the corner in place. `x`, `y` and `z` are read first, so taper, ribs and dent all go
  // by the unbent place.
  const bend = (at) => {
    const [x, y, z] = at;
    const far = Math.hypot(x, y);
    const rib = lobes ? 1 + ribs * Math.cos(Math.atan2(y, x) * lobes) : 1;
    // The taper counts from z = -30, where it does nothing, to z = 30, where the width is 1 -
    // `taper`. A pear reaches z = 39 and so keeps 1 - 0.42 * 69 / 60 = 0.52 of its width there. A
    // negative taper widens the top.
    const thin = (1 - (taper * (z + 30)) / 60) * rib;
    at[0] *= thin * long;
    at[1] *= thin;
    // The dent is full on the axis and down to about a third 11 away from it. The underside gets
    // half: an apple's top sinks by 9 and its bottom rises by 4.5.
    if (dent) at[2] -= Math.sign(z) * dent * Math.exp(-((far / 11) ** 2)) * (z > 0 ? 1 : 0.5);
  };
  return piece(
    () => {
      const whole = body([30, 30, 30 * high], { detail: 24, bend });
      // Where the top is once `bend` has pressed it in, so that stem and leaves start on the skin
      // and don't float: for an apple 27.6 - 9 = 18.6.
      const top = 30 * high - dent;
      // `stem` has two meanings. With `leaves` it holds options for `calyx`, and they may replace
      // `high` and `long` given here; without, it is the colour of a bare stalk.
      const green = leaves ? calyx(leaves, { high: top, long: 17, ...stem }) : [];
      const stalk =
        !leaves && stem
          ? [
              [
                tube(
                  [
                    [0, 0, top - 2, 1.8],
                    [1, 0, top + 7, 1.5],
                    [4, 0, top + 14, 2],
                  ],
                  { sides: 7 },
                ),
                surface(stem, 'dry'),
              ],
            ]
          : [];
      // Everything above is measured for a fruit of radius 30. Size and tipping come last and for
      // all parts together, so leaves and stalk stay where they belong.
      return scaled([[whole, paint], ...green, ...stalk], size, { turn: [0, -lie, 0] });
    },
    { lean: 0.12, sink: 1, kinds: 2 },
  );
};

export const apple = (colour, blush, size = 1.25) =>
  fruit(colour, size, {
    dent: 9,
    high: 0.92,
    taper: -0.08,
    blush,
    blushed: 0.9,
    stem: '#5c3c1c',
    patches: [['#f0cf8a', 0.35, 3, 0.1]],
  });
export const pear = (size = 1.2) =>
  fruit('#b9b04a', size, {
    high: 1.3,
    taper: 0.42,
    blush: '#d39a3c',
    blushed: 0.5,
    stem: '#5c3c1c',
    lie: 1.2,
    patches: [['#8a7a2c', 0.5, 2.4, 0.14]],
  });
export const orange = (colour = '#ee8416', size = 1.25) =>
  fruit(colour, size, {
    high: 0.94,
    dent: 3,
    bumps: [[2.6, 0.42]],
    rough: 0.26,
    leaves: '#4f7a26',
    stem: { count: 4, long: 6, wide: 3 },
  });
export const lemon = (size = 1.1) =>
  piece(
    () => {
      // Pairs of radius and height from the top down. The tips differ, 44 and -40, and the quarter
      // turn below lays the long axis flat.
      const profile = [
        [0.1, 44],
        [3, 43],
        [6, 37],
        [15, 31],
        [25, 18],
        [29, 0],
        [25, -18],
        [15, -30],
        [6, -37],
        [0.1, -40],
      ];
      const skin = surface('#f2c81e', 'juicy', { bumps: [[2.6, 0.45]], rough: 0.25 });
      return [[moved(turned(profile, { sides: 40 }), { size, turn: [0, 1.57, 0] }), skin]];
    },
    { lean: 0.1, sink: 1, kinds: 1 },
  );
export const tomato = (size = 1.2) =>
  fruit('#c3220e', size, {
    high: 0.82,
    dent: 6,
    lobes: 5,
    ribs: 0.025,
    leaves: '#4f7a26',
    stem: { count: 6, long: 22, bend: -3, wide: 3 },
    patches: [['#e4552a', 0.5, 22, 0.3]],
    rough: 0.08,
    shine: 1.4,
  });
export const peach = (size = 1.25) =>
  fruit('#f0b070', size, {
    high: 0.95,
    dent: 6,
    blush: '#cf3c34',
    blushed: 0.85,
    rough: 0.6,
    shine: 0.35,
    // A seam along x = 0: 3 deep in its middle, gone 3 to either side. It fades out from y = -10
    // to y = 10, so it shows on the side that is nearer to the eye.
    also: (x, y, z, look) => (look.bump -= 3 * between(3, 0, Math.abs(x)) * between(-10, 10, -y)),
  });
export const mango = (size = 1.3) =>
  fruit('#eaa528', size, { high: 0.72, long: 1.35, blush: '#cf4a26', blushed: 0.75, taper: 0 });
export const persimmon = (size = 1.2) =>
  fruit('#e5701a', size, {
    high: 0.74,
    dent: 3,
    lobes: 4,
    ribs: 0.03,
    leaves: '#7a7440',
    stem: { count: 4, long: 17, wide: 9, bend: 2 },
  });
export const strawberry = (size = 1) => {
  const dot = linear('#f0c45c');
  return fruit('#c41c16', size, {
    high: 1.06,
    taper: -0.42,
    leaves: '#4f8a2c',
    stem: { count: 8, long: 17, wide: 4, bend: 7 },
    lie: 1.1,
    patches: [['#e0402a', 0.5, 18, 0.3]],
    rough: 0.1,
    shine: 1.4,
    also(x, y, z, look) {
      // Seeds sit in rows 7.4 apart, 15 to a row. `turn` runs from -7.5 to 7.5, which is a whole
      // number of cells, so the pattern closes at the back without a gap.
      const [row, turn] = [z / 7.4, (Math.atan2(y, x) / Math.PI) * 7.5];
      // The place within a cell, from -0.5 to 0.5. The remainder of a negative number is negative
      // in JavaScript, hence the added 1 and second remainder: -0.3 gives 0.7, then 0.2. Odd rows
      // are shifted by half a cell.
      const [a, b] = [
        (((row % 1) + 1) % 1) - 0.5,
        ((((turn + (Math.floor(row) % 2) * 0.5) % 1) + 1) % 1) - 0.5,
      ];
      const away = Math.hypot(a * 0.75, b);
      tint(look, dot, between(0.17, 0.1, away));
      // The pit is wider than the seed, so that each seed lies in a small hollow.
      look.bump -= between(0.36, 0.12, away) * 1.3;
    },
  });
};
export const cherries = (size = 1, colour = '#8f0f16') =>
  piece(
    () => {
      const skin = surface(colour, 'juicy', {
        patches: [['#c4281c', 0.6, 18, 0.25]],
        rough: 0.06,
        shine: 1.6,
      });
      const stalk = surface('#7a9a34', 'crisp');
      // Presses in both ends alike, by 4. The top is then at 18 - 4 = 14, and the stalks begin at
      // 13, just inside the skin.
      const bend = (at) => (at[2] -= 4 * Math.exp(-((Math.hypot(at[0], at[1]) / 6) ** 2)) * Math.sign(at[2]));
      // Both stalks end at the same place, 0, 52, 36, whatever `x` and `y` are, and that joins the
      // pair.
      const one = (x, y) => [
        [moved(body([20, 20, 18], { detail: 14, bend }), { by: [x, y, 0] }), skin],
        [
          tube(
            [
              [x, y, 13, 1.4],
              [x * 0.8, y + 18, 30, 1.3],
              [0, 52, 36, 1.6],
            ],
            { sides: 6 },
          ),
          stalk,
        ],
      ];
      return scaled([...one(-22, 0), ...one(20, -7)], size);
    },
    { lean: 0.05, sink: 1, kinds: 1 },
  );
export const berry = (colour = '#3a4672', size = 1) => {
  const dark = linear(darker(colour, 0.6));
  const paint = surface(colour, 'juicy', {
    rough: 0.4,
    shine: 0.5,
    patches: [['#8a98c0', 0.5, 12, 0.3]],
    // The berry is built at its final size instead of going through `scaled`, so lengths here and
    // in `bend` have to take `size` into account themselves. The dark crown covers about the inner
    // quarter of the radius, on the upper side only.
    also: (x, y, z, look) =>
      tint(look, dark, between(0.34, 0.26, Math.hypot(x, y) / 13 / size) * between(0, 2, z) * 0.9),
  });
  const bend = (at) =>
    (at[2] -= 3 * size * Math.exp(-((Math.hypot(at[0], at[1]) / 4 / size) ** 2)) * (at[2] > 0 ? 1 : 0));
  return piece(() => [[body([13 * size, 13 * size, 11.5 * size], { detail: 10, bend }), paint]], {
    lean: 0.7,
    sink: 2,
    kinds: 1,
  });
};
export const grapes = (colour = '#4a2146', size = 1) => {
  const skin = surface(colour, 'juicy', { rough: 0.22, patches: [[lighter(colour, 0.3), 0.5, 14, 0.3]] });
  return piece(
    (luck) => {
      const one = body([15, 14, 14], { detail: 10 });
      const all = Array.from({ length: 44 }, (_, i) => {
        const t = i / 44;
        // The bunch is 26 wide from its middle at the stalk's end, swells to 48 before the half
        // and narrows to 14 at the tip.
        const wide = 48 * Math.sin(Math.PI * (0.18 + t * 0.74));
        // Steps of 2.4 radians, about 137 degrees, keep grapes that follow each other from lining
        // up.
        const angle = i * 2.4;
        return [
          moved(one, {
            turn: [0, 0, luck.between(0, 3)],
            by: [
              (t - 0.5) * 150 + luck.between(-5, 5),
              Math.cos(angle) * wide,
              Math.max(-2, Math.sin(angle)) * wide * 0.6,
            ],
          }),
          skin,
        ];
      });
      const stalk = [
        tube([
          [-70, 0, 8, 4],
          [-98, 6, 16, 3.4],
          [-112, 20, 18, 4],
        ]),
        surface('#7a7a3c', 'dry'),
      ];
      return scaled([...all, stalk], size);
    },
    { lean: 0, sink: 4, kinds: 1 },
  );
};
export const banana = (size = 1) => {
  const [tip, green] = [linear('#4a3416'), linear('#a9a83a')];
  const paint = surface('#efc136', 'juicy', {
    rough: 0.3,
    shine: 0.7,
    patches: [['#8a5a1c', 0.5, 5, 0.1]],
    // The first number is taken as a length along the fruit. The arc below is 110 * 1.7 = 187
    // long, and these limits are set against that: whoever changes the arc has to change them too.
    also: (along, y, z, look) => {
      tint(look, tip, between(14, 5, along) + between(188, 196, along));
      tint(look, green, between(176, 192, along) * 0.6);
    },
  });
  const one = tube(
    Array.from({ length: 24 }, (_, i) => {
      // Divided by 23 and not 24, so that the last point reaches 1 and the arc is even on both
      // sides. The thickness starts at 0.22 of 18, is full from about 0.16 to 0.81 of the length,
      // and shrinks again.
      const t = i / 23;
      const angle = (t - 0.5) * 1.7;
      return [
        Math.sin(angle) * 110,
        -Math.cos(angle) * 110 + 88,
        0,
        18 * Math.min(1, 0.22 + Math.min(t * 5, (1 - t) * 4.2)),
      ];
    }),
    { sides: 5 },
  );
  return piece(() => scaled([[moved(one, { turn: [0.15, 0, 0] }), paint]], size), {
    lean: 0,
    sink: 1,
    kinds: 1,
  });
};
export const pineapple = (size = 1) => {
  const [eye, dark] = [linear('#e7a83a'), linear('#6a3c14')];
  const skin = surface('#c07a26', 'dry', {
    shine: 0.7,
    also(x, y, z, look) {
      // Sum and difference of height and turn give two sets of slanting lines, which cross to make
      // diamonds. The turn spans 12 whole cells, so they meet at the back.
      const [row, turn] = [z / 13, (Math.atan2(y, x) / Math.PI) * 6];
      const [a, b] = [
        Math.abs(((((row + turn) % 1) + 1) % 1) - 0.5),
        Math.abs(((((row - turn) % 1) + 1) % 1) - 0.5),
      ];
      // 0 in the middle of a diamond and 0.5 on its border: the eye is bright and raised inside,
      // and the dark line runs where this passes 0.42.
      const edge = Math.max(a, b);
      tint(look, eye, between(0.36, 0.1, edge));
      tint(look, dark, between(0.42, 0.48, edge));
      look.bump += 4 * between(0.5, 0.2, edge);
    },
  });
  const green = surface('#5f7f34', 'crisp', { stretch: [4, 1, 1] });
  return piece(
    (luck) => {
      const trunk = body([42, 42, 58], { edge: 2.5, detail: 24 });
      const crown = Array.from({ length: 26 }, (_, i) => {
        // Early leaves stand nearly upright and are longest; later ones lean out up to about 1.07
        // radians and lose up to a third of their length.
        const [angle, lean] = [i * 2.4, 0.2 + (i / 26) * 0.9];
        const long = luck.between(46, 66) * (1 - i / 70);
        // Leaves begin at 52, inside the trunk that ends at 58, so no gap shows. Their edges hang
        // 2.5 lower than the middle, which gives them a keel.
        const blade = sheet(
          (u, v) => [
            (v - 0.5) * 13 * (1 - u) ** 0.6,
            Math.sin(lean) * u * long + u * u * 14,
            52 + Math.cos(lean) * u * long - Math.abs(v - 0.5) * 5,
          ],
          { long: 8, wide: 3 },
        );
        return [moved({ ...blade, spots: blade.corners }, { turn: [0, 0, angle] }), green];
      });
      return scaled([[trunk, skin], ...crown], size, { turn: [0, 1.2, 0.6] });
    },
    { lean: 0, sink: 0, kinds: 1 },
  );
};
/** Round, with a net or stripes on its rind. */
export const melon = (size = 1.9) =>
  fruit('#b9b878', size, {
    high: 0.94,
    stem: '#7a7a4c',
    rough: 0.5,
    shine: 0.4,
    also(x, y, z, look) {
      // Noise passes through 0 along winding lines. Taking the smaller of two such fields lays
      // both sets of lines over each other, and they form the net.
      const net = Math.min(Math.abs(noise(x / 8, y / 8, z / 8)), Math.abs(noise(x / 7 + 40, y / 7, z / 7)));
      const on = between(0.09, 0.02, net);
      tint(look, linear('#e6dcb4'), on * 0.85);
      look.bump += on;
    },
  });

/** A sector of a melon that stands on its rind. */
export const melonSlice = (
  flesh = '#dc3426',
  size = 1,
  { rind = '#2f5c20', pale = '#e4ecc0', seeds = '#2a1710' } = {},
) => {
  const [green, white, dark] = [rind, pale, seeds].map(linear);
  const paint = surface(flesh, 'juicy', {
    bumps: [[3, 0.4]],
    also(x, y, z, look) {
      // Distance from the middle of the whole melon, which lies at z = 54, the tip of the slice.
      // Flesh, white and rind are rings around it.
      const far = Math.hypot(x, z - 54) / size;
      const angle = Math.atan2(x, 54 - z) * 8;
      const row = far - 58 + (Math.round(angle) % 2) * 11;
      // Seeds are 1/8 radian apart, about 6.4 at a distance of 51, so this factor turns the angle
      // into a length. Halving `row` makes them twice as long toward the middle as they are wide.
      const away = Math.hypot(row * 0.5, (angle - Math.round(angle)) * 6.4);
      // Seeds show only near the two cut faces, which are at 13 on either side.
      tint(look, dark, between(3.4, 2.4, away) * between(6, 9, Math.abs(y)));
      tint(look, white, between(80, 85, far));
      tint(look, green, between(88, 90, far));
    },
  });
  // Each cut is a direction and how far along it the shape reaches. The two slanting ones meet at
  // x = 0 and z = 36 / 0.67, about 54, the melon's middle.
  const cuts = [
    [0, 1, 0, 13],
    [0, -1, 0, 13],
    [0.74, 0, 0.67, 36],
    [-0.74, 0, 0.67, 36],
  ];
  // Nine flat cuts stand in for the round rind. Each is 94 from the melon's middle, which becomes
  // 94 - 54 * cos from the origin: 40 straight below. The limit is 0.81 because added steps of 0.2
  // may end slightly above 0.8.
  for (let angle = -0.8; angle <= 0.81; angle += 0.2)
    cuts.push([Math.sin(angle), 0, -Math.cos(angle), 94 - 54 * Math.cos(angle)]);
  const shape = carved(cuts, { sharp: 26, detail: 26 });
  return piece(() => [[moved(shape, { size, turn: [-0.6, 0, 0] }), paint]], { lean: 0, sink: 2, kinds: 1 });
};

export const citrus = (colour = '#ee8416', size = 1, flesh = lighter(colour, 0.25)) =>
  coin(flesh, {
    rim: colour,
    size: 1.1 * size,
    thick: 5,
    finish: 'juicy',
    skin: 0.07,
    face(x, y, look) {
      const angle = (Math.atan2(y, x) / Math.PI) * 5;
      const far = Math.hypot(x, y);
      // Multiplied by the distance, so that walls between the ten segments are equally thick all
      // along and don't open like wedges.
      const wall = Math.abs(angle - Math.round(angle)) * far;
      // The strongest of three: walls, the ring under the rind and the core. As a maximum they
      // don't add up where they meet.
      const pith = Math.max(between(0.16, 0.05, wall), between(0.8, 0.87, far), between(0.14, 0.06, far));
      tint(look, linear('#fdf0cc'), pith * 0.85);
      look.bump += 0.5 * noise(x * 12, y * 12, 1) * (1 - pith);
    },
  });
export const kiwi = (size = 1) =>
  coin('#86a832', {
    rim: '#7a5a30',
    size: 1.2 * size,
    thick: 12,
    finish: 'juicy',
    skin: 0.05,
    face(x, y, look) {
      const far = Math.hypot(x, y);
      // A whole number of rays, 26, so that they close where the angle jumps from one end to the
      // other.
      const ray = Math.sin(Math.atan2(y, x) * 26);
      tint(look, linear('#b6cc5c'), between(0.3, 0.9, ray) * between(0.25, 0.5, far) * 0.5);
      tint(look, linear('#eef0c8'), between(0.27, 0.2, far));
      around(17, 0.42, 0.05, '#20160e', { long: 1.6 })(x, y, look);
    },
  });
export const dragonFruit = (size = 1) =>
  coin('#f7f2ee', {
    rim: '#c92c66',
    size: 1.5 * size,
    thick: 8,
    finish: 'juicy',
    face: (x, y, look) => tint(look, linear('#1f1a1c'), between(0.42, 0.5, noise(x * 15, y * 15, 3))),
  });
export const avocado = (size = 1) => {
  const [skin, deep] = [linear('#33401c'), linear('#8fa63a')];
  const flesh = surface('#e0d878', 'juicy', {
    rough: 0.25,
    also: (x, y, z, look) => {
      const far = Math.hypot(x / 46, y / 33);
      tint(look, deep, between(0.62, 0.92, far));
      tint(look, skin, between(0.5, -1.5, z));
    },
  });
  const stone = surface('#6a3a1c', 'dry', { shine: 0.9, rough: 0.25 });
  const bend = (at) => {
    // Nearly flattens the upper half into the cut face: its 30 become 1.5. The rule for the skin
    // goes by this height, so the two belong together.
    if (at[2] > 0) at[2] *= 0.05;
    // Narrows toward positive x, from 1.35 to 0.65 of the width. The stone sits at -9, in the
    // broad part.
    at[1] *= 1 - at[0] / 130;
  };
  return piece(
    () =>
      scaled(
        [
          [body([46, 34, 30], { detail: 22, bend }), flesh],
          [moved(body([16, 15, 13], { detail: 12 }), { by: [-9, 0, 2] }), stone],
        ],
        size,
      ),
    { lean: 0.08, sink: 1, kinds: 1 },
  );
};
/** Lychee, rambutan, durian: `spikes` long. */
export const rough = (colour, size = 1, { spikes = 2, wide = 5, high = 0.95 } = {}) => {
  const paint = surface(colour, 'dry', {
    shine: 0.7,
    rough: 0.35,
    patches: [
      ['light', 0.3, wide, 0.3],
      ['dark', 0.3, 14, 0.3],
    ],
    bumps: [[wide * 0.8, spikes * 0.6]],
  });
  return piece(
    (luck) =>
      [
        [
          body([22 * size, 22 * size, 22 * high * size], {
            detail: spikes > 3 ? 40 : 16,
            bend: uneven(luck, 0.03, 20, 0),
          }),
          paint,
        ],
      ].map(([shape, own]) => {
        // Another part of the noise for each shape, so that no two need have the same spikes.
        const number = luck.between(0, 90);
        for (let i = 0; i < shape.corners.length; i += 3) {
          const [x, y, z] = shape.corners.slice(i, i + 3);
          // Only pushes outward, as negative noise counts as 0. Where the noise is 1, 2 long
          // spikes give 1 + 2 / 22, so a radius of 22 becomes 24.
          const far = 1 + Math.max(0, noise(x / wide + number, y / wide, z / wide)) * (spikes / 22);
          for (let k = 0; k < 3; k++) shape.corners[i + k] *= far;
        }
        return [shape, own];
      }),
    { lean: 1, sink: 2, kinds: 3 },
  );
};

export const coconut = (size = 1) => {
  const [white, fibre] = [linear('#fbf7ee'), linear('#5c3a20')];
  const paint = surface('#6a4426', 'dry', {
    bumps: [
      [3, 1],
      [1.5, 0.4],
    ],
    also(x, y, z, look) {
      const far = Math.hypot(x, y) / 62;
      if (z > -2 && far < 0.97) {
        tint(look, white, 1);
        // The look arrives with the husk's bumps, which would otherwise show in the white flesh.
        look.bump = 0;
        look.soft = 4;
        look.shine = 0.8;
      } else tint(look, fibre, 0.3);
    },
  });
  // Runs from the bottom of the hollow up its inside, over the rim and down the outside. The order
  // matters, as the film drops faces that are seen from behind.
  const profile = [
    [0.1, -34],
    [20, -31],
    [38, -20],
    [50, -2],
    [52, 0],
    [61, 0],
    [62, -3],
    [58, -24],
    [44, -44],
    [22, -55],
    [0.1, -58],
  ];
  return piece(() => [[moved(turned(profile, { sides: 60 }), { size, turn: [0.25, 0, 0] }), paint]], {
    lean: 0,
    sink: 0,
    kinds: 1,
  });
};

/** Cut in half, with its seeds in the middle: `hollow` is how far they reach. */
export const halved = (
  skin,
  flesh,
  heart,
  size = 1,
  { long = 1, hollow = 0.5, seeds = '#241a18', count = 30, thin = 0 } = {},
) => {
  const [outside, inner] = [linear(skin), linear(heart)];
  const paint = surface(flesh, 'juicy', {
    vary: 0,
    also(x, y, z, look) {
      // Undoes the stretching by `long` and the narrowing in `bend`, so the margin is at 1 for
      // each shape. Both have to use the same formula, or the skin's edge would drift off the
      // outline.
      const far = Math.hypot(x / 36 / long, y / 36 / (1 - (thin * x) / 36 / long));
      const on = between(hollow + 0.05, hollow - 0.05, far);
      tint(look, inner, on);
      look.bump -= on * 4;
      tint(look, outside, Math.max(between(0.93, 0.98, far), between(-0.5, -2, z)));
    },
  });
  const stone = surface(seeds, 'wet');
  const bend = (at) => {
    // The upper half becomes the cut face, at most 30 * 0.04 = 1.2 high; the seeds at 1.4
    // therefore rest on it.
    if (at[2] > 0) at[2] *= 0.04;
    at[1] *= 1 - (thin * at[0]) / 36 / long;
  };
  return piece(
    (luck) => {
      const grains = Array.from({ length: count }, (_, i) => {
        // The root spreads the seeds evenly instead of crowding them in the middle. With 32
        // against the fruit's 36 they stay inside the heart: for a `hollow` of 0.5 they reach
        // 15.9, and the heart 18.
        const [angle, far] = [i * 2.4, Math.sqrt((i + 0.5) / count) * hollow * 32];
        return [
          moved(body([3.6, 2.8, 2.6], { detail: 5 }), {
            turn: [0, 0, luck.between(0, 3)],
            by: [Math.cos(angle) * far * long, Math.sin(angle) * far, 1.4],
          }),
          stone,
        ];
      });
      return scaled([[body([36 * long, 36, 30], { detail: 30, bend }), paint], ...grains], size);
    },
    { lean: 0.06, sink: 1, kinds: 2 },
  );
};
