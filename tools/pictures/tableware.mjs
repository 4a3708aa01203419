// What food is served on. Each piece is put on the table and gives the place where its food lies.

import { Place } from './place.mjs';
import { body, tube, turned } from './shapes.mjs';
import { between, darker, lighter, linear, surface, tint } from './surfaces.mjs';

/** How wide it is from its middle, and how tall, for whoever sets the table. */
const ware = (make, wide, tall = 16) => Object.assign(make, { wide, tall });

/** How high a turned shape is at each distance from its middle, as far as food can lie on it. */
const groundOf = (profile) => (far) => {
  // Profiles start in the middle, go outwards over the upper side and come back underneath. The
  // first point at or beyond `far` is therefore on the upper side, and the underside, later in the
  // list, isn't picked.
  const next = profile.findIndex(([radius]) => radius >= far);
  // At the very middle there is no earlier point to measure from, so the first height is used.
  // Beyond the widest point nothing is found, and the ground is 0, the height of the table.
  if (next <= 0) return next === 0 ? profile[0][1] : 0;
  const [[fromFar, from], [toFar, to]] = [profile[next - 1], profile[next]];
  // A straight line between the two neighbouring points. On a plate of radius 172, a distance of
  // 130 lies between 123.8 (height 4.4) and 135.9 (height 6.5), which gives about 5.5. The divisor
  // can't be zero, because the earlier radius is below `far` and the later one isn't.
  return from + ((to - from) * (far - fromFar)) / (toFar - fromFar);
};

/** Painted rings, from and to in parts of the radius. */
const banded = (radius, bands) => (x, y, z, look) => {
  const far = Math.hypot(x, y) / radius;
  for (const [from, to, colour] of bands) {
    // Fades in around `from` and out around `to`, 0.004 of the radius to either side, so that
    // rings have soft edges. A ring narrower than 0.008 never reaches full colour. The plate's
    // thin one, 0.9 to 0.908, is just wide enough and is full only at 0.904. Height isn't looked
    // at, so the underside gets the ring as well.
    const much = between(from - 0.004, from + 0.004, far) * (1 - between(to - 0.004, to + 0.004, far));
    if (much > 0) tint(look, colour, much);
  }
};
/**
 * Returns a painter that darkens whole cells of 2.2 by 2.2 units, picked by position and seed, so
 * the same seed brings back the same specks.
 */
const speckled = (colour) => {
  const dark = linear(colour);
  return (x, y, z, look, seed) => {
    // Multiplying the sine by a large number makes the fraction jump about from cell to cell. The
    // next line keeps cells whose fraction is above 0.975, roughly one in forty. Subtracting the
    // floor keeps the fraction between 0 and 1 for negative values too.
    const dot = Math.sin(Math.floor(x / 2.2) * 127.1 + Math.floor(y / 2.2) * 311.7 + seed) * 43758.5;
    if (dot - Math.floor(dot) > 0.975) tint(look, dark, 0.5);
  };
};

/**
 * Gives back a maker, not a plate: nothing is added to a film until it is called with `film`,
 * `luck` and `at`. The radius is used twice, for the shape and as the width that `ware` notes on
 * the maker.
 */
export const plate = (colour = '#f5f1e8', { rim, radius = 172, finish = 'ceramic' } = {}) =>
  ware((film, luck, at) => {
    // The order matters to `groundOf`: from the middle over the upper side to the edge at 1, then
    // back underneath to the foot. Only distances are scaled by the radius, so a smaller plate
    // keeps its rim 20 high and looks steeper.
    const profile = [
      [0, 4],
      [0.4, 4],
      [0.72, 4.4],
      [0.79, 6.5],
      [0.84, 11],
      [0.89, 15.5],
      [0.95, 18.5],
      [0.985, 20],
      [0.998, 20],
      [1, 18.6],
      [0.985, 16.8],
      [0.86, 8],
      [0.72, 1],
      [0.66, 0],
    ].map(([far, high]) => [far * radius, high]);
    // Two rings in the rim colour, a broad one near the edge and a hairline further in. At radius
    // 172 they run from about 162.5 to 169.4 and from 154.8 to 156.2.
    const also = rim
      ? banded(radius, [
          [0.945, 0.985, linear(rim)],
          [0.9, 0.908, linear(rim)],
        ])
      : undefined;
    // `at` is spread first, so the plate's own radius and ground win over any that come with it.
    // Food keeps to 0.78 of the radius, about 134 of 172, which is just where the plate begins to
    // rise.
    const place = new Place(film, luck, { ...at, radius: radius * 0.78, ground: groundOf(profile) });
    place.add(turned(profile), surface(colour, finish, { vary: 0, also }));
    return place;
  }, radius);

/** Earthen, with specks in its glaze. */
export const stoneware = (colour, { radius = 172 } = {}) =>
  ware((film, luck, at) => {
    const profile = [
      [0, 5],
      [0.6, 5],
      [0.8, 6],
      [0.88, 11],
      [0.94, 22],
      [0.975, 31],
      [0.99, 33],
      [1, 31],
      [0.985, 22],
      [0.92, 8],
      [0.8, 0],
    ].map(([far, high]) => [far * radius, high]);
    const place = new Place(film, luck, { ...at, radius: radius * 0.85, ground: groundOf(profile) });
    // The brown comes after the specks and so covers most of those it meets. It is tied to
    // absolute height: the wall peaks at 33, and the colour begins at 30.5. Whoever changes the
    // heights in the profile has to move these two bounds along with them.
    const also = (x, y, z, look, seed) => {
      speckled(darker(colour, 0.7))(x, y, z, look, seed);
      // Glaze runs thin at the rim.
      tint(look, linear('#a8764a'), between(30.5, 33, z) * 0.8);
    };
    place.add(turned(profile), surface(colour, 'ceramic', { vary: 0, rough: 0.22, shine: 0.8, also }));
    return place;
  }, radius);

/**
 * Both numbers are shares, of the radius and of the height, so a bowl keeps its shape at any size.
 * The first seven points are the inner wall from the bottom up to the lip, and `groundRadius`
 * counts on exactly that; a point added to the inside means changing its slice too.
 */
const bowlProfile = (radius, high) =>
  [
    [0, 0.12],
    [0.4, 0.14],
    [0.62, 0.26],
    [0.8, 0.5],
    [0.91, 0.76],
    [0.965, 0.97],
    [0.985, 1],
    [1, 0.985],
    [0.985, 0.82],
    [0.9, 0.52],
    [0.72, 0.24],
    [0.5, 0.1],
    [0.44, 0.08],
    [0.43, 0],
  ].map(([far, share]) => [far * radius, share * high]);

/**
 * A deep bowl. `soup` fills it, and pieces float; `clear` is how far one looks into it. Without soup it is
 * full of something that the food hides.
 */
export const bowl = (
  colour = '#f5f1e8',
  { soup, clear = 14, fat, inside, band, radius = 152, high = 100, also, finish = 'ceramic' } = {},
) =>
  ware(
    (film, luck, at = {}) => {
      const profile = bowlProfile(radius, high);
      const level = high * 0.8;
      // Slightly more than the wall's real radius at soup level, so that the soup ends within the
      // wall and leaves no gap. For radius 152 this is 140.6, while the inner wall at 0.8 of the
      // height is at about 139.9.
      const inner = radius * 0.925;
      const ground = groundOf(profile);
      const place = new Place(film, luck, {
        ...at,
        radius: inner * 0.97,
        // A raised floor, so that food lies near the top and not down in the bowl. At height 100
        // the level is 80: with soup the floor is 67, without it 72. Towards the side the wall
        // itself is higher and wins: with soup, a piece 130 from the middle lies at 67, one at 136
        // at about 72.4.
        ground: (far) => Math.max(ground(far), soup ? level - 13 : level - 8),
        level: soup && level,
      });
      // Runs for points on the whole bowl, inside and outside, and has to tell the two apart by
      // itself. The caller's `also` comes last and so paints over the band and the inner colour.
      const painted = (x, y, z, look, seed) => {
        const outside = Math.hypot(x, y) / radius;
        // Between 0.8 and 0.9 of the height the outer wall lies beyond 0.97 of the radius and the
        // inner one within 0.95, so 0.96 keeps the band on the outside.
        if (band && z > high * 0.8 && z < high * 0.9 && outside > 0.96) tint(look, linear(band), 0.9);
        // Stopping at 0.97 of the height leaves the lip in the bowl's own colour. Below the inner
        // bottom `groundRadius` gives 0, so the foot isn't painted either.
        if (inside && z < high * 0.97 && outside < groundRadius(profile, z) / radius)
          tint(look, linear(inside));
        also?.(x, y, z, look, seed);
      };
      place.add(turned(profile), surface(colour, finish, { vary: 0, also: painted }));
      const { x = 0, y = 0, z = 0, size = 1 } = at;
      // The soup goes straight to the film and not through `place`, so the position and size in
      // `at` are worked in here by hand. With z 10, size 0.5 and level 80, the surface is at 50.
      // This is also why `at` needs its defaults.
      if (soup)
        film.pour({
          x,
          y,
          z: z + level * size,
          radius: () => inner * size,
          colour: linear(soup),
          clear,
          size,
          fat: fat && { colour: linear(fat), size: 30 },
        });
      return place;
    },
    radius,
    high,
  );

/** Halfway through the wall at a height, which tells the inside from the outside. */
const groundRadius = (profile, z) => {
  // Just the inner wall, the first seven points of `bowlProfile`. Their heights rise from one to
  // the next, which makes the search below find the right stretch and keeps its divisor from being
  // zero.
  const wall = profile.slice(0, 7);
  const next = wall.findIndex(([, high]) => high >= z);
  // At or under the inner bottom nothing counts as inside, so the answer is 0. Above the lip it is
  // the lip's radius.
  if (next <= 0) return next === 0 ? 0 : wall.at(-1)[0];
  const [[fromFar, from], [toFar, to]] = [wall[next - 1], wall[next]];
  // The 2 units extra move the border from the inner face into the wall, so that points on the
  // face itself surely count as inside. For radius 152 and height 100, z 63 is midway between 50
  // and 76, which gives about 130, and 132 with the extra.
  return fromFar + ((toFar - fromFar) * (z - from)) / (to - from) + 2;
};

/** Black clay with two ears, as it comes from the fire. */
export const clayPot = (soup, { clear = 14, fat } = {}) =>
  ware(
    (film, luck, at = {}) => {
      // An ordinary bowl does the work, soup included, and gets the same `at`. The ears are then
      // added to the place it returns, so they follow the pot wherever it is put. Only the outer
      // `ware` counts for width, with 172 where the bowl alone would say 150.
      const place = bowl('#5c3a2a', {
        soup,
        clear,
        fat,
        radius: 150,
        high: 102,
        inside: '#2e1c14',
        finish: 'dry',
      })(film, luck, at);
      for (const side of [-1, 1])
        place.add(body([25, 14, 8], { edge: 3 }), surface('#5c3a2a', 'dry'), { x: side * 158, y: 0, z: 74 });
      return place;
    },
    172,
    102,
  );

/**
 * Stands outside the maker because it is needed twice: for the shape, and for the width given to
 * `ware`. That width leaves out the handle, which reaches much further.
 */
const PAN = 160;
/** An iron pan with its handle to the upper right. */
export const pan = (colour = '#33302f') =>
  ware(
    (film, luck, at) => {
      const radius = PAN;
      // The widest point is 1.012, not 1, as the lip curls over a little before the outside goes
      // down. Food stays within 0.87, where the side has barely begun to climb.
      const profile = [
        [0, 5],
        [0.8, 5],
        [0.88, 8],
        [0.95, 25],
        [0.99, 40],
        [1, 41],
        [1.012, 39],
        [0.97, 22],
        [0.9, 3],
        [0.86, 0],
      ].map(([far, high]) => [far * radius, high]);
      const place = new Place(film, luck, { ...at, radius: radius * 0.87, ground: groundOf(profile) });
      const iron = surface(colour, 'metal', { rough: 0.34, shine: 1.6, vary: 0 });
      place.add(turned(profile), iron);
      // Five points from the pan's wall outwards. The first is about 155 from the middle at height
      // 32, which is where the wall is at that height, so no gap shows. The last is about 300 away
      // and 46 high. The fourth number swells from 12 to about 18 halfway and ends near 13.
      const arm = [0, 0.25, 0.5, 0.75, 1].map((t) => [
        122 + t * 110,
        96 + t * 94,
        32 + t * 14,
        12 + 6 * Math.sin(t * 3),
      ]);
      place.add(tube(arm, { sides: 12, flat: 0.55 }), iron);
      return place;
    },
    PAN + 8,
    30,
  );

/**
 * Shared look of wooden boards. The dark tone comes in twice, with 9 and with 3, so that coarse
 * and fine streaks lie over each other. Unlike the table wood, it has no seams.
 */
const plankOf = (colour) => {
  const [dark, light] = [darker(colour, 0.4), lighter(colour, 0.25)];
  return surface(colour, 'wooden', {
    vary: 0,
    stretch: [12, 1, 3],
    patches: [
      [dark, 0.5, 9, 0.3],
      [light, 0.6, 16, 0.3],
      [dark, 0.45, 3, 0.18],
    ],
    bumps: [[2.4, 0.16]],
  });
};

/** A round wooden board. */
export const board = (colour = '#b9854f', { radius = 170 } = {}) =>
  ware((film, luck, at) => {
    const profile = [
      [0, 16],
      [0.9, 16],
      [0.975, 15.6],
      [0.995, 13],
      [1, 8],
      [0.99, 2],
      [0.97, 0],
    ].map(([far, high]) => [far * radius, high]);
    // A fixed height does here instead of `groundOf`: the top is flat at 16 out to 0.9 of the
    // radius, and food stays within 0.8. Whoever changes the top height in the profile must change
    // this number too.
    const place = new Place(film, luck, { ...at, radius: radius * 0.8, ground: () => 16 });
    place.add(turned(profile), plankOf(colour));
    return place;
  }, radius);

/** A bamboo basket, lined with its slats. */
export const steamer = ware(
  (film, luck, at) => {
    // Unlike the other pieces this is the maker itself, to be used without calling it first. The
    // two sizes are repeated at the end for `ware`, and both places have to agree.
    const [radius, high] = [160, 62];
    const profile = [
      [0, 26],
      [0.9, 26],
      [0.905, high],
      [0.93, high + 2],
      [0.97, high + 2],
      [1, high - 2],
      [1, 0],
    ].map(([far, z]) => [far * radius, far < 0.9 || z < high / 2 ? z : z]);
    const place = new Place(film, luck, {
      ...at,
      radius: radius * 0.84,
      // Two heights are enough, since the wall goes up almost straight between 0.9 and 0.905 of
      // the radius. Food reaches only to 0.84 and so lies on the slats at 26.
      ground: (far) => (far < radius * 0.9 ? 26 : high),
    });
    // Paints slats on the floor and hoops on the outside. What lies between, from 0.89 to 0.985 of
    // the radius, is the wall's inner side and top and stays plain.
    const slats = (x, y, z, look) => {
      const far = Math.hypot(x, y) / radius;
      if (far < 0.89) {
        // Distance from the middle of a slat, in slat widths: 0 in its middle, 0.5 where two meet.
        // Adding 1 and taking the remainder again is needed because a remainder in JavaScript
        // keeps the minus sign. For y -4.75 the share is -0.25, then 0.75, and the result 0.25;
        // without it, 0.75 would come out.
        const gap = Math.abs(((((y / 19) % 1) + 1) % 1) - 0.5);
        // Raises the slat's middle and lets it fall off towards the joint, while the tint below
        // darkens the last 0.08 of its width on either side, about 1.5 units.
        look.bump += 2.2 * between(0.5, 0.34, gap);
        tint(look, linear('#6a4320'), between(0.42, 0.5, gap) * 0.8);
      } else if (far > 0.985) {
        // Distance to the nearer of two hoops, one at height 8 and one at about 38.4. The brown is
        // strongest within 3 units of a hoop's line and gone beyond 5.
        const hoop = Math.min(Math.abs(z - high * 0.62), Math.abs(z - 8));
        tint(look, linear('#7a4f26'), between(5, 3, hoop) * 0.6);
      }
    };
    place.add(
      turned(profile),
      surface('#dcb276', 'wooden', {
        vary: 0,
        stretch: [3, 3, 1],
        patches: [
          ['dark', 0.3, 12, 0.3],
          ['light', 0.3, 18, 0.3],
        ],
        also: slats,
      }),
    );
    return place;
  },
  160,
  62,
);
