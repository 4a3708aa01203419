/*
 * Paints a companion on a grid of 40 × 40 cells and turns it into SVG. Shapes are tests on a
 * cell's x and y; filling them lays sets of four tones on the grid, later ones over earlier ones.
 * A second pass picks one tone for each cell by its neighbours and the light. Face, paws and
 * sprout are stamped on after that, so they get no shading, and the frame's move shifts the
 * finished rows last.
 */
import { mix, ramp, toHex, toLab } from './oklab.mjs';

export const SIDE = 40;
export const MIDDLE = (SIDE - 1) / 2;

// Drawn letter by letter: ink, white, mouth, tongue; leaves lit, half lit and dark.
const PIXELS = {
  i: '#33302e',
  w: '#ffffff',
  m: '#7a3b33',
  t: '#f59a8c',
  l: '#9be0c2',
  h: '#6fc3a1',
  d: '#4a9d7d',
};
const SMILE = ['i....i', 'i.ii.i', '.i..i.'];
const FACES = {
  idle: {
    eyes: [
      '.ii............ii.',
      'iiwi..........iiwi',
      'iiii..........iiii',
      'iiii..........iiii',
      '.ii............ii.',
    ],
    mouth: SMILE,
  },
  blink: { eyes: ['', '', '', 'i..i..........i..i', '.ii............ii.'], mouth: SMILE },
  squash: { eyes: ['', 'ii..............ii', '..ii..........ii..', 'ii..............ii'], mouth: SMILE },
  jump: {
    eyes: ['', '.ii............ii.', 'i..i..........i..i', 'i..i..........i..i'],
    mouth: ['iiiiii', 'immmmi', 'ittmmi', '.iiii.'],
  },
};
const PAW = ['.lll.', 'lllll', 'dllld', '.ddd.'];
const SPROUT = [
  'lll.......hhh',
  'llll.....hhhh',
  '.llll...hhhh.',
  '.lllhh.hhhdd.',
  '..lhhh.hhdd..',
  '...hhh.hdd...',
  '.....hdd.....',
  '......d......',
  '......d......',
];

/** One frame of a companion that looks like somebody, pixel by pixel, as SVG. */
export function drawPixelCompanion(portrait, frame) {
  // high is 0 or 1 and wide a part of a cell, both from the portrait. A high of 1 moves the top of
  // the head from 10.6 to 9.6 and leaves its bottom at 37.4; ears, gloss and sprout rise with it.
  const { fringe, hang, high, wide } = portrait;
  const skin = ramp(portrait.skin, 0.5, 0.93, 0.05);
  const hair = portrait.hair && ramp(portrait.hair, 0.3, 0.9);
  const cloth = ramp(portrait.cloth, 0.38, 0.93);
  const foot = flat(skin.rim);
  const blush = flat(toHex(mix(portrait.skin, toLab([244, 110, 105]), 0.45)));

  const grid = Array.from({ length: SIDE }, () => Array(SIDE).fill(undefined));
  const fill = (tones, inside) => {
    for (let y = 0; y < SIDE; y++) for (let x = 0; x < SIDE; x++) if (inside(x, y)) grid[y][x] = tones;
  };
  const body = oval(MIDDLE, 24.5, 16.4, 13, 2.15);
  const head = oval(MIDDLE, 24 - high / 2, 16.4 + wide, 13.4 + high / 2, 2.15);
  const face = oval(MIDDLE, 26.5, 13, 12);

  fill(foot, twice(oval(13.5, 36.9, 3.7, 2.6)));
  fill(hair ?? skin, twice(ear(5, 7 - high, 10)));
  fill(flat('#f5b9a8'), twice(ear(7, 10 - high, 6)));
  fill(skin, body);
  fill(blush, twice(oval(9, 28, 2.4, 1.5)));
  // The collar dips in the middle: cloth begins at row 32 in column 19, but at row 29 in column 6.
  fill(cloth, (x, y) => body(x, y) && y > 31.5 - ((x - MIDDLE) / 14) ** 2 * 3);
  // Hair comes after cloth, so that long hair falls over it. It covers each column down to its
  // fringe, and beside the face down to hang.
  if (hair) fill(hair, (x, y) => head(x, y) && (y <= fringe[x] || (y <= hang && !face(x, y))));

  // Light from the upper left: a gloss on the head, a shadow round the lower right and under the hair, a darker rim.
  const gloss = oval(13.5, 14 - high, 4.6, 1.3);
  const lit = oval(16.5, 21, 17.6, 15.2);
  const colors = grid.map((row, y) =>
    row.map((tones, x) => {
      if (!tones) return undefined;
      // Cells at the border of the grid or of the figure end here, so the row above exists for the
      // shadow test below. Tones are compared as objects, not by their colours.
      if (NEXT.some(([dx, dy]) => !grid[y + dy]?.[x + dx])) return tones.rim;
      if (gloss(x, y) && tones === (hair ?? skin)) return tones.light;
      return lit(x, y) && !(tones === skin && grid[y - 1][x] === hair) ? tones.base : tones.shade;
    }),
  );

  const stamp = (rows, left, top, palette = PIXELS) =>
    rows.forEach((row, y) =>
      [...row].forEach((letter, x) => palette[letter] && (colors[top + y][left + x] = palette[letter])),
    );
  stamp(FACES[frame].eyes, 11, 23);
  stamp(FACES[frame].mouth, 17, 28);
  // A paw is five cells wide, so 2 and 33 mirror each other (2 to 6, 33 to 37), as do 14 and 21.
  const paws = frame === 'jump' ? { x: [2, 33], y: 27 } : { x: [14, 21], y: 32 };
  for (const x of paws.x) stamp(PAW, x, paws.y, { l: skin.light, d: skin.shade });
  stamp(SPROUT, 13, 3 - high);
  return toSvg(MOVES[frame]?.(colors) ?? colors);
}

const NEXT = [
  [1, 0],
  [-1, 0],
  [0, 1],
  [0, -1],
];
/**
 * Tells whether a cell lies in the oval, its edge included. A power above 2 makes it fuller at the
 * corners.
 */
const oval =
  (cx, cy, rx, ry, power = 2) =>
  (x, y) =>
    Math.abs((x - cx) / rx) ** power + Math.abs((y - cy) / ry) ** power <= 1;
/** A pointed ear, upright on the outside. */
const ear = (left, top, size) => (x, y) =>
  y >= top && y < top + size && x >= left && x <= left + 1.5 + (y - top);
const twice = (shape) => (x, y) => shape(x, y) || shape(SIDE - 1 - x, y);
const flat = (color) => ({ light: color, base: color, shade: color, rim: color });

/**
 * Each move has to keep 40 rows of 40 cells. For squash, three empty rows on top make up for those
 * taken out, so the feet stay on the ground, and columns 0 and 39 give way to the doubled 16 and
 * 23.
 */
const MOVES = {
  // Three rows without features go, and a column is doubled on either side.
  squash: (grid) =>
    [[], [], [], ...grid.filter((_, y) => ![19, 21, 31].includes(y))].map((row) => [
      ...row.slice(1, 17),
      row[16],
      ...row.slice(17, 23),
      row[23],
      ...row.slice(23, 39),
    ]),
  jump: (grid) => [...grid.slice(1), []],
};

function toSvg(grid) {
  // One path for each colour, made of unit squares; empty cells stay transparent.
  const paths = new Map();
  grid.forEach((row, y) =>
    row.forEach((color, x) => color && paths.set(color, `${paths.get(color) ?? ''}M${x} ${y}h1v1h-1z`)),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${SIDE} ${SIDE}" shape-rendering="crispEdges">${[...paths].map(([color, d]) => `<path fill="${color}" d="${d}"/>`).join('')}</svg>`;
}
