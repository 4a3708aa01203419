// What is eaten with both hands.
import { noise } from './chance.mjs';
import { chunk, slab } from './meat.mjs';
import { piece } from './piece.mjs';
import { coin, leaf, ruffle, seed, strand } from './plants.mjs';
import { body, carved, moved, sheet, tube } from './shapes.mjs';
import { between, linear, surface, tint } from './surfaces.mjs';

/**
 * Gives the parts of a piece one common pose and leaves their paints alone. Calls can be nested:
 * an ingredient is put in its spot first, and the finished stack is scaled by `size` last, so the
 * numbers in between are for size 1.
 */
const placed = (parts, pose) => parts.map(([shape, paint]) => [moved(shape, pose), paint]);
const breadLike = (colour, crumb) => {
  const inside = linear(crumb);
  return surface(colour, 'baked', {
    shine: 0.9,
    rough: 0.26,
    // The crumb shows where z falls from 3 to 0, so a half must be shaped around height 0, with
    // its cut or underside there, before it is moved.
    also: (x, y, z, look) => tint(look, inside, between(3, 0, z) * 0.85),
  });
};

/** Two halves of a bun, and between them whatever the meat is. */
export const burger = (
  size = 1,
  { meat = slab('#5c2a14', 1.42, { thick: 9, long: 1 }), cheese = '#f0a41e' } = {},
) => {
  const [top, under] = [breadLike('#bf7a2e', '#f3dba6'), breadLike('#c98a42', '#f3dba6')];
  const yellow = surface(cheese, 'tender', { shine: 1, rough: 0.2 });
  const sesame = seed('#f3e2b4', 1.15);
  const salad = ruffle('#7b9625', 1);
  return piece(
    (luck) => {
      const dome = body([66, 66, 42], {
        detail: 26,
        // Below its middle the dome is pressed to 12%, from -42 to about -5, for an almost flat
        // underside.
        bend: (at) => (at[2] = at[2] < 0 ? at[2] * 0.12 : at[2]),
      });
      // Turning 2.4 radians per seed, with the root of the count as distance, spreads the seeds
      // evenly without rows. Their height follows the dome: the first lies near 120, the last, at
      // 0.82 of the radius, near 102. The numbers 66, 42 and 78 must match the dome's size and
      // position.
      const seeds = Array.from({ length: 46 }, (_, i) => {
        const [angle, share] = [i * 2.4, Math.sqrt((i + 0.5) / 46) * 0.82];
        const [x, y] = [Math.cos(angle) * 66 * share, Math.sin(angle) * 66 * share];
        return placed(sesame(luck), {
          turn: [0, 0, luck.between(0, 3)],
          by: [x, y, 78 + 42 * Math.sqrt(1 - share * share)],
        });
      });
      // Flat at height 51 up to 58 from the middle, then falling 0.9 per unit. A corner, 89 away,
      // hangs down to 23.
      const sheetOfCheese = sheet(
        (u, v) => {
          const [x, y] = [(u - 0.5) * 126, (v - 0.5) * 126];
          return [x, y, 51 - Math.max(0, Math.hypot(x, y) - 58) * 0.9];
        },
        { long: 20, wide: 20 },
      );
      const leaves = Array.from({ length: 9 }, (_, i) =>
        placed(salad(luck), {
          size: 0.95,
          turn: [0, 0, i],
          by: [Math.cos(i * 0.7) * 48, Math.sin(i * 0.7) * 48, 58],
        }),
      );
      const tomatoes = [0, 1, 2].map((i) =>
        placed(coin('#cf3420', { rim: '#a81c10', size: 1.5, thick: 4, finish: 'juicy' })(luck), {
          by: [Math.cos(i * 2.1 + 0.5) * 30, Math.sin(i * 2.1 + 0.5) * 30, 68],
        }),
      );
      // The stack has fixed heights: under half 15, meat 39, cheese 51, salad 58, tomatoes 68,
      // dome 78. They do not follow the meat passed in, so a much thicker one needs the upper
      // layers raised.
      return placed(
        [
          [moved(body([64, 64, 15], { edge: 3, detail: 22 }), { by: [0, 0, 15] }), under],
          ...placed(meat(luck), { by: [0, 0, 39] }),
          [moved(sheetOfCheese, { turn: [0, 0, 0.6] }), yellow],
          ...leaves.flat(),
          ...tomatoes.flat(),
          [moved(dome, { by: [0, 0, 78] }), top],
          ...seeds.flat(),
        ],
        { size },
      );
    },
    { lean: 0, sink: 0, kinds: 1 },
  );
};

export const hotDog = (size = 1) => {
  const [bread, meat, mustard, ketchup] = [
    breadLike('#c78a3e', '#f3dba6'),
    surface('#a8431f', 'glazed', { stretch: [4, 1, 1] }),
    surface('#e8b01c', 'wet'),
    surface('#b81c10', 'wet'),
  ];
  const wave = (paint, phase) => [
    tube(
      Array.from({ length: 46 }, (_, i) => [
        (i / 45 - 0.5) * 196,
        Math.sin(i * 0.82 + phase) * 8.5,
        44 - Math.abs(Math.sin(i * 0.82 + phase)) * 2,
        3.2,
      ]),
      { sides: 8 },
    ),
    paint,
  ];
  // The two halves lean against each other's tilt with the sausage between them. It reaches 120 to
  // either side, past the bread's 104, and the term x² / 1900 lifts its ends by about 7.6.
  return piece(
    () =>
      placed(
        [
          [
            moved(body([104, 25, 25], { outline: 3.4, detail: 24 }), {
              turn: [0.35, 0, 0],
              by: [0, -23, 17],
            }),
            bread,
          ],
          [
            moved(body([104, 25, 25], { outline: 3.4, detail: 24 }), {
              turn: [-0.35, 0, 0],
              by: [0, 23, 19],
            }),
            bread,
          ],
          [
            tube(
              [
                [-120, 3],
                [-116, 13],
                [-104, 18],
                [0, 18.6],
                [104, 18],
                [116, 13],
                [120, 3],
              ].map(([x, r]) => [x, 0, 25 + (x * x) / 1900, r]),
              { sides: 22 },
            ),
            meat,
          ],
          wave(mustard, 0),
          wave(ketchup, 2.2),
        ],
        { size },
      ),
    { lean: 0, sink: 0, kinds: 1 },
  );
};

/** A thin flat bread rolled around salad and chicken, which look out where it was cut. */
export const wrap = (
  size = 1,
  {
    skin = '#e9cb92',
    fillings = [
      chunk('#c07a36', 1.1),
      leaf('#89a131', 0.62),
      strand('#c9301c', { long: 30, thick: 5 }),
      strand('#f3ead0', { long: 30, thick: 4 }),
    ],
  } = {},
) => {
  const burnt = linear('#a8661e');
  const bread = surface(skin, 'baked', {
    also: (along, y, z, look) =>
      tint(look, burnt, between(0.22, 0.6, noise(along / 14, y / 12, z / 12)) * 0.6),
  });
  return piece(
    (luck) => {
      const long = 150;
      // The roll runs from x = -60, where it was cut and is 24 in radius, to a narrow closed end
      // at 90.
      const roll = tube(
        [
          [0, 24],
          [3, 31],
          [40, 32],
          [110, 31],
          [140, 27],
          [150, 16],
        ].map(([x, r]) => [x - 60, 0, 0, r]),
        { sides: 26, flat: 0.86 },
      );
      // Fillings take turns and are spread in a spiral at the cut end, sticking out by up to 7.
      // The farthest lies about 20 from the middle, inside the opening of 24, and the factor 0.8
      // fits the flattened roll.
      const filled = Array.from({ length: 15 }, (_, i) => {
        const [angle, far] = [i * 2.4, Math.sqrt(i / 15) * 21];
        return placed(fillings[i % fillings.length](luck), {
          turn: [luck.between(0, 3), 1.3, luck.between(-0.5, 0.5)],
          size: 0.72,
          by: [-60 - luck.between(0, 7), Math.cos(angle) * far, Math.sin(angle) * far * 0.8],
        });
      });
      // The shift of 150 / 2 - 70 = 5 is multiplied by `size` so that it grows with the wrap.
      return placed([[roll, bread], ...filled.flat()], { size, by: [(long / 2 - 70) * size, 0, 0] });
    },
    { lean: 0, sink: 0, kinds: 2 },
  );
};

/** Half of a sandwich, cut from corner to corner, its layers toward the eye: [colour, from, to] in its height. */
export const sandwich = (
  size = 1,
  {
    bread = '#e2b878',
    layers = [
      ['#8aa22d', -0.3, -0.16],
      ['#f3dfae', -0.16, -0.04],
      ['#d9796a', -0.04, 0.1],
      ['#c9341e', 0.1, 0.24],
      ['#91a933', 0.24, 0.34],
    ],
  } = {},
) => {
  const [crumb, inner] = [linear('#f8e9c6'), layers.map(([colour, from, to]) => [linear(colour), from, to])];
  const paint = surface(bread, 'baked', {
    vary: 0,
    bumps: [[3, 0.4]],
    also(x, y, z, look) {
      // The crumb shows on the cut face, which `carved` puts at y = -20, and faintly on top.
      tint(look, crumb, between(-17, -19, y) * 0.9 + between(24, 26, z) * 0.25);
      const at = z / 52 + 0.02 * noise(x / 9, 1, 1);
      // Heights are shares of 52: a layer from 0.1 to 0.24 lies between z 5.2 and 12.5. Soft edges
      // let neighbours blend. Fillings also shine more and are rougher than the bread, and `from`
      // in the noise gives layers different grain.
      for (const [tone, from, to] of inner) {
        const on = between(from - 0.012, from + 0.012, at) * (1 - between(to - 0.012, to + 0.012, at));
        tint(look, tone, on);
        look.shine += on * 0.6;
        look.bump += on * 1.5 * noise(x / 6, from * 30, z / 6);
      }
    },
  });
  const salad = ruffle(layers.at(-1)[0], 0.62);
  return piece(
    (luck) => {
      // The rows are cutting planes, a direction and a distance from the middle. The front one
      // lies at y = -20, and the slanted two meet near y = 56 and reach about 77 to either side in
      // front. The last two limit the height to 27 up and down.
      const half = carved(
        [
          [0, -1, 0, 20],
          [0.7, 0.71, 0, 40],
          [-0.7, 0.71, 0, 40],
          [0, 0, 1, 27],
          [0, 0, -1, 27],
        ],
        { sharp: 26, detail: 28 },
      );
      // Nine frills from x -64 to 64, just behind the cut face. Their height of 15 is 0.29 of 52,
      // within the last default layer, whose colour they share.
      const frills = Array.from({ length: 9 }, (_, i) =>
        placed(salad(luck), { turn: [0, 0, i], by: [(i - 4) * 16, -14, 15] }),
      );
      return placed([[half, paint], ...frills.flat()], { size });
    },
    { lean: 0, sink: 0, kinds: 1 },
  );
};

/** A slice from a round one, its point toward the eye. */
export const pizzaSlice = (size = 1) => {
  const [sauce, cheese, brown] = ['#b5300f', '#f2c04a', '#a8601c'].map(linear);
  const paint = surface('#d9994a', 'baked', {
    vary: 0,
    also(x, y, z, look, number) {
      // Measured from (0, -96), the middle of the whole pizza, as in `sheetOfDough`. The sauce
      // ends between 178 and 186, which leaves the crust bare, and `z` keeps it off the underside.
      const far = Math.hypot(x, y + 96);
      const top = between(186, 178, far) * between(0, 3, z);
      tint(look, brown, (1 - top) * 0.55);
      tint(look, sauce, top);
      // Multiplying by `top` keeps cheese where sauce is, and the brown spots below depend on
      // `melted` in turn. `number` shifts the noise, so that slices differ.
      const melted =
        top * between(-0.35, 0.1, noise(x / 15 + number * 9, y / 15, 1) + 0.5 * noise(x / 6, y / 6, 2) + 0.3);
      tint(look, cheese, melted);
      tint(look, brown, melted * between(0.35, 0.6, noise(x / 8, y / 8, number)) * 0.7);
      look.bump += melted * 2.6;
      look.shine += top * 0.8;
      look.rough = look.rough * (1 - top) + 0.16 * top;
    },
  });
  const salami = coin('#a82c18', { rim: '#7a1a0e', size: 0.92, thick: 1.6, finish: 'glazed' });
  const basil = leaf('#567a20', 0.42);
  return piece(
    (luck) => {
      const slice = sheetOfDough();
      const topping = [
        [-26, 44, salami],
        [24, 30, salami],
        [-2, -10, salami],
        [6, 62, basil],
        [-14, 14, basil],
      ].flatMap(([x, y, kind], i) => placed(kind(luck), { turn: [0, 0, i], by: [x, y, 12] }));
      return placed([[slice, paint], ...topping], { size });
    },
    { lean: 0, sink: 0, kinds: 2 },
  );
};
const sheetOfDough = () => {
  // The two sides meet near y = -92, the point of the slice.
  const cuts = [
    [0.92, -0.39, 0, 36],
    [-0.92, -0.39, 0, 36],
    [0, 0, 1, 8],
    [0, 0, -1, 6],
  ];
  // Five planes touch a circle of radius 200 around (0, -96) and so round off the outer edge. The
  // distance is measured from the origin, hence the subtraction: straight ahead it is 200 - 96 =
  // 104.
  for (const angle of [-0.42, -0.21, 0, 0.21, 0.42])
    cuts.push([Math.sin(angle), Math.cos(angle), 0, 200 - 96 * Math.cos(angle)]);
  const slice = carved(cuts, { sharp: 22, detail: 34 });
  // The crust stands up.
  for (let i = 0; i < slice.corners.length; i += 3) {
    // Corners lie in one flat list, three numbers each. Only upper ones rise, by the full 9
    // between 190 and 194 from the pizza's middle and by less on both sides.
    const far = Math.hypot(slice.corners[i], slice.corners[i + 1] + 96);
    if (slice.corners[i + 2] > 0) slice.corners[i + 2] += 9 * between(180, 190, far) * between(204, 194, far);
  }
  return slice;
};
