// Knows the pictures of the food table again after somebody has saved one and chosen it as a photo: then it is a
// JPEG of any size, but its colours lie where they lay.

import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';

const CELLS = 6;
const FINE = 10;
/** Of 255, on average. Two of our pictures differ by more. */
const ALIKE = 5;

/** The mean colours of a grid of CELLS × CELLS; pixels are red, green, blue and opacity. */
export function coloursOf(pixels: Uint8Array | Uint8ClampedArray, width: number, height: number) {
  const sums = new Float64Array(CELLS * CELLS * 4);
  for (let row = 0; row < height; row++)
    for (let column = 0; column < width; column++) {
      const cell = Math.floor((row * CELLS) / height) * CELLS + Math.floor((column * CELLS) / width);
      for (let part = 0; part < 3; part++)
        sums[cell * 4 + part]! += pixels[(row * width + column) * 4 + part]!;
      sums[cell * 4 + 3]!++;
    }
  return Buffer.from(
    Array.from({ length: CELLS * CELLS * 3 }, (_, i) => {
      const cell = Math.floor(i / 3) * 4;
      return Math.round(sums[cell + (i % 3)]! / sums[cell + 3]!);
    }),
  );
}

let known: [file: string, colours: Buffer][] | undefined;

/** The file of ours that a photo shows, if it does. */
export function knownPicture(photo: Uint8Array) {
  const bytes = Buffer.from(photo);
  if (bytes.toString('hex', 0, 3) !== 'ffd8ff') return undefined;
  known ??= Object.entries<string>(
    JSON.parse(readFileSync(join(import.meta.dirname, 'pictureColours.json'), 'utf8')),
  ).map(([file, colours]) => [file, Buffer.from(colours, 'base64')]);
  const side = CELLS * FINE;
  const { pixels } = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}"><image width="${side}" height="${side}" preserveAspectRatio="none" href="data:image/jpeg;base64,${bytes.toString('base64')}"/></svg>`,
    { font: { loadSystemFonts: false } },
  ).render();
  const seen = coloursOf(pixels, side, side);
  const apart = (colours: Buffer) =>
    colours.reduce((sum, value, i) => sum + Math.abs(value - seen[i]!), 0) / seen.length;
  const [nearest] = known
    .map(([file, colours]) => ({ file, far: apart(colours) }))
    .sort((a, b) => a.far - b.far);
  return nearest && nearest.far < ALIKE ? nearest.file : undefined;
}
