// Pieces that only one or two dishes need.
import { darker, lighter } from './brush.mjs';
import { heap } from './arrange.mjs';
import { chunk, slice, strand } from './pieces.mjs';

/**
 * Fill of the shape that a piece paints first, so that the rest lies over it. The places that use
 * it set their own opacity, from .22 to .28.
 */
const shadow = '#3a1a1c';

/** A small pile as one piece, for bowls that keep their toppings apart. */
export const fan =
  (...pieces) =>
  (luck, paint, images) =>
    heap(pieces, { height: 40, reach: 0.8 })({ cx: 0, cy: 0, r: 58 }, { luck, paint, images });

/**
 * Hands fan one pair, so the pile consists of strands in a single colour. fan lays it out around 0
 * 0 within a radius of 58; the result still has to be moved to its place.
 */
export const heapOf = (colour) => fan([strand(colour, { long: 52, thick: 9, bend: 10 }), 17]);

/** Clam or scallop; open ones show what is inside. */
export const shell =
  (colour = '#d9c2a4', open = false) =>
  (luck, paint) => {
    // Applied to the whole group, so shadow, ribs and meat grow together: the lowest point at y 24
    // comes to lie at 34.8 in an open shell.
    const size = open ? 1.45 : 1;
    // Ribs spread from 0 20 and get shorter towards the sides: the middle one ends at 0 -24, the
    // outermost at 26.4 -15.6. The minus sign is written in front of the number, so 24 - |at| * 14
    // has to stay positive or the path breaks.
    const ribs = [-0.6, -0.3, 0, 0.3, 0.6].map(
      (at) =>
        `<path d="M0 20L${at * 44} -${24 - Math.abs(at) * 14}" stroke="${darker(colour, 0.24)}" stroke-width="2.5" stroke-linecap="round"/>`,
    );
    // Painted after the ribs, so it covers their middle; the ellipse reaches from y -17 to 13 and
    // leaves the point at y 20 where they meet in view.
    const meat = open
      ? `<ellipse cy="-2" rx="23" ry="15" fill="${paint.round('#fff3dc', 0.2)}"/><path d="M-20 -8Q0 -20 20 -6M-16 4Q2 -6 18 6" stroke="#f0d9a8" stroke-width="5" fill="none" stroke-linecap="round"/>`
      : '';
    // The same outline twice, first as shadow. Both are inside the rotated group, so the shadow's
    // offset of 1 6 turns and grows with the shell.
    return `<g transform="rotate(${luck.between(-50, 50)}) scale(${size})"><path d="M0 24C-40 14 -42 -14 -26 -24Q0 -36 26 -24C42 -14 40 14 0 24Z" fill="${shadow}" opacity=".28" transform="translate(1 6)"/><path d="M0 24C-40 14 -42 -14 -26 -24Q0 -36 26 -24C42 -14 40 14 0 24Z" fill="${paint.round(colour)}"/>${ribs.join('')}${meat}</g>`;
  };

/** Dough gathered around a filling that looks out at the top. */
export const cupped = (skin, filling, dot) => (luck, paint) =>
  `<g transform="scale(1.15)"><ellipse cy="34" rx="40" ry="14" fill="${shadow}" opacity=".25"/><path d="M-38 -16C-30 4 -44 18 -34 34Q0 48 34 34C44 18 30 4 38 -16Z" fill="${paint.round(skin, 0.24)}"/>${[-22, -8, 8, 22].map((x) => `<path d="M${x} -6Q${x * 0.8} 14 ${x * 1.05} 34" stroke="${darker(skin, 0.2)}" stroke-width="3" fill="none"/>`).join('')}<ellipse cy="-16" rx="39" ry="19" fill="${lighter(skin, 0.3)}"/><ellipse cy="-17" rx="31" ry="14" fill="${paint.round(filling, 0.24)}"/><ellipse cy="-21" rx="10" ry="6" fill="${dot}"/></g>`;

/** Dough twisted with something green. */
export const swirl = (dough, green) => (luck, paint) =>
  `<ellipse cy="34" rx="56" ry="17" fill="${shadow}" opacity=".25"/><path d="M-58 14C-58 -26 -28 -42 0 -42C28 -42 58 -26 58 14C58 38 28 40 0 40C-28 40 -58 38 -58 14Z" fill="${paint.round(dough, 0.2)}"/>${[-24, -6, 12].map((y, i) => `<path d="M${-46 + i * 3} ${y + 12}Q0 ${y - 14} ${46 - i * 3} ${y + 10}" stroke="${darker(dough, 0.16)}" stroke-width="4" fill="none" stroke-linecap="round"/>`).join('')}${Array.from({ length: 14 }, () => `<ellipse cx="${luck.between(-40, 40)}" cy="${luck.between(-24, 24)}" rx="4.5" ry="2.5" fill="${green}"/>`).join('')}`;

/**
 * A tapering body with 12 dots. At y -22 the outline is still 25.5 wide to either side, so a dot
 * of radius 2 that is centred at most 22 from the middle and no higher than -14 stays on it.
 */
export const cone = (colour) => (luck, paint) =>
  `<g transform="scale(1.35)"><ellipse cy="36" rx="44" ry="14" fill="${shadow}" opacity=".25"/><path d="M-42 26C-40 -6 -14 -46 0 -46C14 -46 40 -6 42 26C38 44 -38 44 -42 26Z" fill="${paint.round(colour)}"/>${Array.from({ length: 12 }, () => `<circle cx="${luck.between(-22, 22)}" cy="${luck.between(-14, 28)}" r="2" fill="${darker(colour, 0.2)}" opacity=".6"/>`).join('')}</g>`;

/** An egg boiled in tea, with its web of cracks. */
export const marbled = (luck, paint) => {
  const cracks = Array.from({ length: 7 }, () => {
    // A crack starts well inside the egg with its radii of 40 and 48: even the corner 26 -26 gives
    // about 0.42 + 0.29, below the 1 of the outline.
    const [x, y] = [luck.between(-26, 26), luck.between(-26, 22)];
    // Lower-case l steps count from the point before. Both go down, by 10 to 26 together, while
    // the sideways step is drawn anew, which gives the crack its kink.
    return `<path d="M${x} ${y}l${luck.between(-14, 14)} ${luck.between(6, 14)}l${luck.between(-12, 12)} ${luck.between(4, 12)}" stroke="#6a3414" stroke-width="3" fill="none" stroke-linecap="round" stroke-linejoin="round"/>`;
  });
  return `<g transform="rotate(${luck.between(-40, 40)}) scale(1.15)"><ellipse cy="30" rx="38" ry="16" fill="${shadow}" opacity=".25"/><ellipse rx="40" ry="48" fill="${paint.round('#cf9a62')}"/>${cracks.join('')}</g>`;
};

/**
 * Returns plain markup and takes no luck, so the marks are the same on each call. They lean by 36,
 * which is also their distance: the mark at -54 ends at x -36, just where the one at -18 begins.
 */
export const grillMarks = () =>
  [-54, -18, 18, 54]
    .map(
      (x) =>
        `<path d="M${x - 18} -34L${x + 18} 30" stroke="#3a1a14" stroke-width="9" stroke-linecap="round" opacity=".7"/>`,
    )
    .join('');

/** Roast duck: crisp skin on pale meat. */
export const glazed = (luck, paint) =>
  `<g transform="rotate(${luck.between(-20, 20)})"><rect x="-38" y="-12" width="76" height="38" rx="15" fill="${shadow}" opacity=".28"/><rect x="-38" y="-10" width="76" height="30" rx="14" fill="#f0d0a8"/><rect x="-38" y="-19" width="76" height="25" rx="12" fill="${paint.face('#d8752c', '#8f3a14')}"/><rect x="-28" y="-15" width="38" height="5" rx="2.5" fill="#fff" opacity=".45"/></g>`;

/** Chicken wing: two joints. */
export const wing = (colour) => (luck, paint) =>
  `<g transform="rotate(${luck.between(-50, 50)}) scale(1.25)"><path d="M-44 10C-46 -16 -14 -22 4 -10C20 -26 48 -22 48 -4C48 10 26 14 10 10C-6 26 -40 28 -44 10Z" fill="${shadow}" opacity=".28" transform="translate(1 7)"/><path d="M-44 10C-46 -16 -14 -22 4 -10C20 -26 48 -22 48 -4C48 10 26 14 10 10C-6 26 -40 28 -44 10Z" fill="${paint.round(colour)}"/><path d="M-30 -2Q-18 -12 -6 -7" stroke="#fff" stroke-width="5" stroke-linecap="round" fill="none" opacity=".45"/></g>`;

/** Chicken foot. */
export const claw = (colour) => (luck, paint, images) => {
  // Toes turn around 0 0 first and are moved afterwards, so they all spring from 10 0. The lighter
  // stroke is narrower and 2 higher than the dark one, which leaves an edge of 4.5 below and only
  // 0.5 above.
  const toes = [-34, 0, 34].map(
    (turn) =>
      `<g transform="translate(10 0) rotate(${turn})"><path d="M0 0H44" stroke="${darker(colour, 0.24)}" stroke-width="17" stroke-linecap="round"/><path d="M0 -2H43" stroke="${colour}" stroke-width="12" stroke-linecap="round"/></g>`,
  );
  // The leg gets a luck whose between answers with the middle of the range, -50 to 50 giving 0,
  // because the toes sit at a fixed point and a leg that strayed would come off them. The foot as
  // a whole is still turned by the real luck.
  return `<g transform="rotate(${luck.between(-70, 70)})">${strand(colour, { long: 70, thick: 22, bend: 2 })({ ...luck, between: (a, b) => (a + b) / 2 }, paint, images)}${toes.join('')}</g>`;
};

/** A whole green pepper with blistered skin. */
export const blistered = (luck, paint) =>
  `<g transform="rotate(${luck.between(-35, 35)})"><path d="M-80 -4C-60 -30 20 -24 86 2C30 30 -56 30 -80 -4Z" fill="${shadow}" opacity=".28" transform="translate(1 7)"/><path d="M-80 -4C-60 -30 20 -24 86 2C30 30 -56 30 -80 -4Z" fill="${paint.round('#5f9a34')}"/><path d="M-80 -4L-98 -14" stroke="#7fae4c" stroke-width="8" stroke-linecap="round"/>${Array.from({ length: 9 }, () => `<ellipse cx="${luck.between(-50, 46)}" cy="${luck.between(-12, 14)}" rx="${luck.between(5, 11)}" ry="4" fill="#e6d9a0" opacity=".65"/>`).join('')}</g>`;

/**
 * Made once when the module loads; the same piece function then serves all tarts.
 */
export const eggTart = slice('#ffc83a', {
  rim: '#e3a252',
  size: 2.5,
  thick: 24,
  // Scorched spots at fixed places, so they don't vary from tart to tart. They are flattened to
  // 0.6 to lie on the surface: radius 13 becomes 13 by 7.8.
  inside: () =>
    [
      [-12, -6, 13],
      [16, 6, 10],
      [0, 10, 7],
    ]
      .map(
        ([x, y, r]) => `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.6}" fill="#8a4a1c" opacity=".6"/>`,
      )
      .join(''),
});

/**
 * Body shared by the buns; top draws what lies on it. Its markup goes into the scaled group, so it
 * has to keep to the unscaled body, x -54 to 54 and y -38 to 36, and comes out 1.9 times as large.
 */
const roll = (colour, top) => (luck, paint, images) =>
  `<g transform="scale(1.9)"><ellipse cy="30" rx="54" ry="17" fill="${shadow}" opacity=".22"/><path d="M-54 14C-54 -24 -26 -38 0 -38C26 -38 54 -24 54 14C54 36 28 36 0 36C-28 36 -54 36 -54 14Z" fill="${paint.round(colour)}"/>${top(luck, paint, images)}</g>`;

/** Sweet bun with a crust cut like a pineapple. */
export const crusted = roll('#f0b04c', () =>
  [
    'M-42 -4Q0 -40 40 -8',
    'M-48 12Q-4 -24 48 8',
    'M-26 -26Q-2 0 -12 32',
    'M4 -36Q30 -4 22 30',
    'M-46 6Q-36 22 -34 30',
  ]
    .map((path) => `<path d="${path}" stroke="#c47a24" stroke-width="3" fill="none" stroke-linecap="round"/>`)
    .join(''),
);

/** Bread roll under pork floss. */
export const flossy = roll('#eebf72', (luck, paint, images) =>
  Array.from({ length: 46 }, (_, i) => {
    // Steps of 2.4 radians, close to the golden angle, keep the strands from lining up in spokes.
    // The square root spreads them evenly over the area: strand 23 of 46 lies at 0.71 of the
    // radius, not at half. The 46 here has to match the length above.
    const [angle, distance] = [i * 2.4, Math.sqrt(i / 46)];
    // The round spread is squeezed to 40 by 20 and centred at y -12, the upper part of the bun.
    // Strand gets the real luck, so the floss itself varies although its places don't.
    return `<g transform="translate(${(Math.cos(angle) * distance * 40).toFixed(1)} ${(-12 + Math.sin(angle) * distance * 20).toFixed(1)})">${strand('#b8702c', { long: 22, thick: 4, bend: 7 })(luck, paint, images)}</g>`;
  }).join(''),
);

/** Thin pancake rolled around lettuce, egg and something crisp; the open end shows them. */
export const stuffedPancake = (luck, paint) =>
  `<g transform="rotate(-14)"><rect x="-150" y="-44" width="300" height="108" rx="46" fill="${shadow}" opacity=".25"/><rect x="-150" y="-52" width="290" height="104" rx="46" fill="${paint.face('#ffdf94', '#d38f34')}"/><path d="M-112 -50C-70 -8 -36 20 20 50" stroke="#c07a28" stroke-width="4" fill="none" opacity=".6"/>${Array.from({ length: 16 }, () => `<ellipse cx="${luck.between(-128, 70)}" cy="${luck.between(-34, 36)}" rx="${luck.between(4, 9)}" ry="4" fill="${luck.pick(['#a8601f', '#3a3234', '#5fa84c'])}" opacity=".75"/>`).join('')}<ellipse cx="118" rx="34" ry="50" fill="#e9b25c"/><ellipse cx="119" rx="27" ry="42" fill="#6fb04c"/><ellipse cx="121" cy="3" rx="20" ry="32" fill="${paint.round('#ffcb45', 0.2)}"/><ellipse cx="123" cy="5" rx="11" ry="18" fill="#a8602c"/></g>`;

/** Seared fillet with the white lines of salmon. */
export const fillet = (luck, paint) => {
  // Kept in one place because shadow, side and top have to coincide.
  const outline =
    'M-150 10C-146 -46 -70 -78 20 -74C100 -70 150 -40 152 0C152 40 90 66 0 66C-80 66 -148 54 -150 10Z';
  // Lines shorten towards the ends to follow the outline: at x -4 they run from -55.2 to 53.6, at
  // -96 only from -36.8 to 44.4. The control point 34 to the right makes them bulge by 17 halfway.
  const lines = [-96, -50, -4, 42, 88].map(
    (x) =>
      `<path d="M${x} ${-58 + Math.abs(x - 10) * 0.2}Q${x + 34} 0 ${x} ${54 - Math.abs(x) * 0.1}" stroke="#ffd2b4" stroke-width="7" fill="none" stroke-linecap="round" opacity=".85"/>`,
  );
  // From the bottom up: shadow 14 lower, side 9 lower, then the top, which leaves a strip of the
  // side in view as the thickness of the fillet. The lines come last, as the top would cover them.
  return `<path d="${outline}" fill="${shadow}" opacity=".28" transform="translate(2 14)"/><path d="${outline}" fill="#d9713c" transform="translate(0 9)"/><path d="${outline}" fill="${paint.round('#ff8f55', 0.3)}"/>${lines.join('')}`;
};

/** Round bread pocket, cut open, stuffed with meat. */
export const stuffedBread = (luck, paint, images) =>
  `<g transform="scale(1.9)"><ellipse cy="36" rx="66" ry="20" fill="${shadow}" opacity=".25"/><path d="M-66 8C-66 34 -30 44 0 44C30 44 66 34 66 8Z" fill="${paint.round('#efc98c', 0.25)}"/>${Array.from({ length: 12 }, (_, i) => `<g transform="translate(${-52 + i * 9.5} ${6 + (i % 2) * 5}) scale(.6)">${(i % 4 === 3 ? strand('#5fa84c', { long: 34, thick: 12 }) : chunk('#9a4c28', 0.95))(luck, paint, images)}</g>`).join('')}<path d="M-66 0C-68 -30 -30 -44 0 -44C30 -44 68 -30 66 0C40 10 -40 10 -66 0Z" fill="${paint.round('#f6d9a6', 0.25)}"/><path d="M-34 -22Q0 -38 34 -20M-22 -10Q2 -22 26 -8" stroke="#c98a44" stroke-width="5" fill="none" stroke-linecap="round" opacity=".7"/></g>`;
