// Glasses and cups, with what is in them.
import { noise } from './chance.mjs';
import { Place } from './place.mjs';
import { body, moved, tube, turned } from './shapes.mjs';
import { between, lighter, linear, mix, surface, tint } from './surfaces.mjs';

/**
 * A tall glass; `layers` are colours from the bottom up, `top` lies on the drink. Pieces that are put into the
 * glass swim at its top. One sees the table through what is `clear`.
 */
export const glass = (
  layers,
  { top, straw, ice = false, pearls, wide = 46, high = 158, bubbles, clear = false } = {},
) => {
  const tones = layers.map(linear);
  // The drink fills 84% of the glass, so with the default height of 158 it ends near 133. Drink,
  // `top`, straw and ice take their heights from this number, so they move together when it
  // changes.
  const level = high * 0.84;
  const make = (film, luck, at) => {
    const place = new Place(film, luck, { ...at, radius: wide * 0.86, ground: () => level - 7 });
    const cubes = linear('#ffffff');
    const pearl = linear('#1c0f0a');
    const drink = surface('#ffffff', 'wet', {
      vary: 0,
      soft: 5,
      patches: [],
      bumps: [],
      shine: 0.5,
      // Height picks the colour. `share` runs from 0 at the bottom to just under the number of
      // layers less one, and noise makes the borders waver. With three layers, half the height
      // gives 1, so the middle colour shows unmixed. The cap of 0.999 keeps the rounded-down index
      // below the last layer; with a single layer `share` stays 0, and the second minimum keeps
      // the upper index inside the list.
      also(x, y, z, look) {
        const share =
          Math.max(0, Math.min(0.999, z / level + 0.04 * noise(x / 30, y / 30, z / 30))) * (tones.length - 1);
        const [lower, upper] = [
          tones[Math.floor(share)],
          tones[Math.min(tones.length - 1, Math.floor(share) + 1)],
        ];
        tint(look, lower);
        tint(look, upper, between(0.15, 0.85, share % 1));
        if (ice) {
          const shimmer = between(0, 0.5, noise(x / 17, y / 17, z / 15) + 0.4 * noise(x / 6, y / 6, z / 6));
          tint(look, cubes, shimmer * 0.07 * between(level * 0.35, level * 0.7, z));
        }
        if (pearls) {
          // Pearls sit in a grid laid around the drink: 17 columns (from -8.5 to 8.5) and rows 13
          // high, odd rows shifted by half a column. As 17 is whole, the pattern closes behind,
          // where the angle jumps. `away` is the distance from the middle of a cell. Adding 1
          // before the second remainder is needed because `%` keeps the minus sign in JavaScript.
          const [a, b] = [(Math.atan2(y, x) / Math.PI) * 8.5, z / 13];
          const away = Math.hypot(
            ((((a + (Math.floor(b) % 2) * 0.5) % 1) + 1) % 1) - 0.5,
            (((b % 1) + 1) % 1) - 0.5,
          );
          // The second factor fades the pearls out between heights 42 and 50, so they lie at the
          // bottom.
          tint(look, pearl, between(0.47, 0.36, away) * between(50, 42, z));
        }
        if (bubbles) tint(look, cubes, between(0.62, 0.7, noise(x / 3, y / 3, z / 3)) * 0.5);
      },
    });
    // The glass widens toward the top: for a `wide` of 46 its radius is 36.8 at the foot and 46 at
    // the rim. Drink and wall both use this function with factors of their own, which keeps the
    // drink inside the wall.
    const outside = (share) => wide * (0.8 + 0.2 * share);
    // Two rings close to the edge keep the top flat.
    const filled = [
      [0.1, level],
      [outside(0.84) * 0.91, level],
      [outside(0.84) * 0.925, level],
      [outside(0.84) * 0.93, level - 1],
      [outside(0.84) * 0.93, level - 3],
      [outside(0.4) * 0.92, high * 0.4],
      [outside(0) * 0.9, 9],
      [0.1, 8],
    ];
    // A clear drink gets no painted body. `pour` receives only the last layer's colour, so what
    // `drink` paints, such as pearls and bubbles, does not appear here.
    if (clear) {
      const { x, y, z, size } = place;
      const inner = outside(0.84) * 0.95;
      const colour = tones.at(-1);
      // `film` is given the finished position and lengths, so height and radius are multiplied by
      // `size` by hand. What goes through `place.add` is given in the glass's own measure.
      film.pour({ x, y, z: z + level * size, radius: () => inner * size, colour, clear: 900, size });
      // Where water meets glass, and the glass its foot, one sees a bright line.
      const edge = surface(layers[0], 'wet', { soft: 0 });
      for (const [radius, height, thick] of [
        [inner, level, 1],
        [outside(0) * 0.84, 8, 1.4],
      ]) {
        // 49 points for 48 steps: the last falls on the first and closes the ring.
        const round = Array.from({ length: 49 }, (_, i) => {
          const angle = (i / 48) * Math.PI * 2;
          return [Math.cos(angle) * radius, Math.sin(angle) * radius, height, thick];
        });
        place.add(tube(round), edge);
      }
    } else place.add(turned(filled, { sides: 72 }), drink);
    if (top)
      place.add(
        body([outside(0.84) * 0.925, outside(0.84) * 0.925, 3.4], { edge: 3, detail: 16 }),
        surface(top, 'creamy', { bumps: [[5, 0.5]] }),
        { z: level },
      );
    // The profile climbs a short way inside, turns over the rim and runs down the outside to the
    // middle of the foot. Its order follows the outline, so new points belong where the outline
    // passes them.
    const wall = [
      [outside(0.9) * 0.95, high * 0.9],
      [outside(1) * 0.96, high],
      [outside(1), high + 1],
      [outside(1) * 1.02, high - 1],
      [outside(0.5) * 1.02, high * 0.5],
      [outside(0) * 1.02, 5],
      [outside(0) * 0.96, 0],
      [0.1, 0],
    ];
    film.addGlass(turned(wall, { sides: 72 }), { x: place.x, y: place.y, z: place.z, size: place.size });
    // The straw starts 30 below the drink's surface, bends 18 above the rim and ends 52 above it,
    // so it fits glasses of other heights too.
    if (straw)
      place.add(
        tube(
          [
            [4, 6, level - 30, 4.2],
            [20, 16, high + 18, 4.2],
            [30, 22, high + 52, 4.2],
          ],
          { sides: 12 },
        ),
        surface(straw, 'tender', {
          shine: 1,
          rough: 0.15,
          also: (along, y, z, look) =>
            tint(look, cubes, between(0.5, 0.56, ((((along + y) / 16) % 1) + 1) % 1) * 0.75),
        }),
      );
    if (ice)
      for (const [x, y, turn] of [
        [-15, -9, 0.4],
        [17, 5, 1.1],
        [-7, 18, 2],
      ])
        place.settle(
          moved(body([13, 13, 12], { outline: 6, edge: 6, detail: 8 }), { turn: [0.2, 0.3, turn] }),
          surface(mix(layers.at(-1), '#ffffff', 0.5), 'wet', { soft: 9, shine: 1.8 }),
          { x, y, z: level - 5 },
        );
    return place;
  };
  // `wide` and `tall` travel with the function, so that a size can be chosen before anything is
  // drawn. `wide` follows the height here, not the radius: a glass of 158 counts as 94.8.
  return Object.assign(make, { wide: high * 0.6, tall: high });
};

/** A cup on its saucer. `art` is what the milk was poured into: 'leaf' or 'heart'. */
export const cup = (drink, { colour = '#f6f1e6', foam, art } = {}) => {
  const make = (film, luck, at) => {
    const [radius, high] = [82, 84];
    const level = high * 0.86;
    const china = surface(colour, 'ceramic', { vary: 0 });
    // The saucer reaches down to -9 in the cup's own measure. Lifting the whole by 9 times its
    // size lets the saucer's lowest ring stand exactly at the height asked for.
    const place = new Place(film, luck, {
      ...at,
      z: (at.z ?? 0) + 9 * (at.size ?? 1),
      radius: radius * 0.86,
      ground: () => level + 2,
    });
    const saucer = [
      [0, 3],
      [0.42, 3],
      [0.5, 0],
      [0.8, 5],
      [0.97, 13],
      [1, 13],
      [0.99, 10],
      [0.8, 1],
      [0.45, -8],
      [0.44, -9],
    ];
    place.add(turned(saucer.map(([far, z]) => [far * 138, z])), china);
    // Shares of the radius, from inside the cup over the rim and down to the foot. The inner wall
    // is 0.93 wide at `level`, the same share as the disc of drink laid there below; change both
    // together, or a gap opens.
    const wall = [
      [0.1, level - 14],
      [0.6, level - 14],
      [0.93, level],
      [0.965, high],
      [0.985, high + 1.4],
      [1, high],
      [0.97, high * 0.7],
      [0.84, high * 0.32],
      [0.58, high * 0.06],
      [0.5, 0],
    ];
    place.add(turned(wall.map(([far, z]) => [far * radius, z])), china);
    // An arc from 1.35 down to -1.55 radians around a point at the cup's side. Its upper end lies
    // near x 83 and height 70, where the wall is about 81 wide, so the tube sinks into the china.
    const handle = Array.from({ length: 16 }, (_, i) => {
      const angle = 1.35 - (i / 15) * 2.9;
      return [76 + Math.cos(angle) * 31, 0, 46 + Math.sin(angle) * 25, 6.4];
    });
    place.add(moved(tube(handle, { sides: 12 }), { turn: [0, 0, -0.45] }), china);
    const milk = linear(foam ?? lighter(drink, 0.9));
    const surfaceOf = surface(drink, 'wet', {
      vary: 0,
      patches: [],
      bumps: [],
      rough: 0.12,
      shine: 0.7,
      also(x, y, z, look) {
        if (!art) return;
        const [a, b] = [x / 44, (y + 4) / 50];
        if (art === 'heart') {
          // The squared term moves up as one goes sideways, which gives two lobes at positive y
          // and a point at negative y. Low values are inside: the middle of the cup gives about
          // 0.14 and is milk, while values above 0.52 stay drink. Along the middle line the milk
          // reaches from about y -46 to 14.
          const heart = a ** 2 * 1.1 + (b * 1.15 + 0.28 - Math.abs(a) ** 0.8 * 0.62) ** 2;
          tint(look, milk, between(0.52, 0.44, heart) * 0.94);
          return;
        }
        // A leaf of hearts, drawn through by the last thin stream.
        const wide =
          0.78 * Math.sqrt(Math.max(0, 1 - ((b - 0.12) / 0.86) ** 2)) * (1 - Math.max(0, -b) * 0.5);
        // Using the distance from the middle line mirrors the stripes, so they meet there at an
        // angle.
        const stripes = Math.sin((b * 1.05 + Math.abs(a) * 0.85) * 13);
        const leafy = between(wide, wide - 0.1, Math.abs(a)) * between(-0.35, 0.3, stripes);
        // The last factor leaves the middle line free of milk, about one unit to either side.
        tint(look, milk, leafy * between(0.02, 0.06, Math.abs(a)) * 0.92);
      },
    });
    place.add(body([radius * 0.93, radius * 0.93, 2.4], { edge: 4, detail: 26 }), surfaceOf, { z: level });
    return place;
  };
  return Object.assign(make, { wide: 138, tall: 90 });
};

/** Wine in its glass. */
export const goblet = (wine) => {
  const make = (film, luck, at) => {
    const place = new Place(film, luck, { ...at, radius: 40, ground: () => 118 });
    const drink = surface(wine, 'wet', { vary: 0, patches: [], bumps: [], soft: 2 });
    // The wine's outline stays a few units inside the wall below: 46 against about 49 at its
    // surface. Whoever changes one has to check the other.
    const filled = [
      [0.1, 118],
      [44, 118],
      [46, 117],
      [45, 104],
      [38, 88],
      [24, 76],
      [0.1, 71],
    ];
    place.add(turned(filled, { sides: 72 }), drink);
    // From the rim down the bowl, along a stem of radius 3 and out over the foot to 38.
    const wall = [
      [39, 168],
      [40, 169],
      [41, 168],
      [47, 140],
      [49, 118],
      [47, 102],
      [40, 85],
      [25, 72],
      [6, 66],
      [3.4, 56],
      [3, 20],
      [5, 9],
      [36, 3],
      [38, 1],
      [36, 0],
    ];
    film.addGlass(turned(wall, { sides: 72 }), { x: place.x, y: place.y, z: place.z, size: place.size });
    // The foot's ring and the core of the stem are solid and bright, which gives the clear glass
    // visible lines. The core ends at 70, just under the wine, which begins at 71.
    const bright = surface('#e9ece4', 'wet', { soft: 0 });
    const foot = Array.from({ length: 49 }, (_, i) => {
      const angle = (i / 48) * Math.PI * 2;
      return [Math.cos(angle) * 37, Math.sin(angle) * 37, 2, 1];
    });
    place.add(tube(foot), bright);
    place.add(
      tube([
        [0, 0, 4, 3.4],
        [0, 0, 20, 2],
        [0, 0, 58, 2],
        [0, 0, 70, 4],
      ]),
      bright,
    );
    return place;
  };
  return Object.assign(make, { wide: 104, tall: 168 });
};
