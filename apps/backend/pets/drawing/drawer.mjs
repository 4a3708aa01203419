// A thread of its own, started by Node itself: it and what it imports are plain JavaScript.

import { parentPort } from 'node:worker_threads';
import { Resvg } from '@resvg/resvg-js';
import { drawCompanion } from './companion.mjs';
import { drawPixelCompanion, SIDE } from './pixelCompanion.mjs';
import { readPortrait } from './portrait.mjs';

const png = (svg, width) =>
  new Resvg(svg, { fitTo: { mode: 'width', value: width }, font: { loadSystemFonts: false } })
    .render()
    .asPng();

const draw = {
  companion: ({ look, frame }) => png(drawCompanion(look, frame), 384),
  pixelCompanion({ photo, frames }) {
    const portrait = readPortrait(photo);
    // An unreadable photo makes the portrait undefined, and that goes back as the drawn result,
    // not as an error. Each cell of the grid becomes 10 × 10 pixels of a PNG 400 wide.
    return portrait && frames.map((frame) => png(drawPixelCompanion(portrait, frame), 10 * SIDE));
  },
};

// Each order brings its own port, which gets one answer, a drawing or an error, and is then
// closed.
parentPort.on('message', ({ what, order, reply }) => {
  try {
    reply.postMessage({ drawn: draw[what](order) });
  } catch (error) {
    reply.postMessage({ error });
  }
  reply.close();
});
