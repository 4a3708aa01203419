/**
 * Draws the app's icon in the sizes that phones, stores and browsers ask for.
 *
 *   npm ci --prefix tools/icons && node tools/icons/pictures.mjs
 */
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

const assets = fileURLToPath(new URL('../../apps/mobile/assets/', import.meta.url));
const read = (path) => readFileSync(new URL(path, import.meta.url), 'utf8');
const content = (svg) => svg.replace(/^<svg[^>]*>|<\/svg>\s*$/g, '');

const companion = read('pictures/companion.svg');
const shape = read('pictures/companion-shape.svg');

/** The companion on a canvas of 1024, cut off by its lower edge. */
const canvas = (drawing, place, ground = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1024 1024">${ground}<g transform="${place}">${content(drawing)}</g></svg>`;

const field = `<linearGradient id="field" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#74c9a8"/><stop offset="1" stop-color="#479a7a"/></linearGradient>`;
const icon = canvas(
  companion,
  'translate(-34 180) scale(9.1)',
  `${field}<rect width="1024" height="1024" fill="url(#field)"/>`,
);
// Android cuts its own form out of the middle two thirds and may slide the rest into view.
const androidPlace = 'translate(134 213) scale(6.3)';

async function draw(name, drawing, side, { opaque = false, ...format } = {}) {
  const picture = sharp(Buffer.from(drawing), { density: 300 }).resize(side, side);
  if (opaque) picture.removeAlpha();
  await picture.png({ compressionLevel: 9, ...format }).toFile(`${assets}${name}.png`);
}

const small = { palette: true, quality: 95, effort: 10 };
await draw('icon', icon, 1024, { opaque: true });
await draw('logo', icon, 288, { opaque: true, ...small });
await draw('adaptive-icon', canvas(companion, androidPlace), 1024);
await draw('monochrome-icon', canvas(shape, androidPlace), 1024, small);
await draw('notification-icon', shape, 96, small);
await draw('splash-icon', read(`../../apps/mobile/assets/pets/sorin-01-idle.svg`), 640, small);
// A poster is captured with its companion, which must be a picture there, and touch none of its edges.
for (const pose of ['idle', 'jump']) {
  const drawing = read(`../../apps/mobile/assets/pets/sorin-01-${pose}.svg`);
  const withMargin = drawing.replace('viewBox="4 1 112 112"', 'viewBox="2 -1 116 116"');
  await draw(`pets/poster-${pose}`, withMargin, 192, small);
}

const corners = Buffer.from('<svg viewBox="0 0 96 96"><rect width="96" height="96" rx="22"/></svg>');
await sharp(Buffer.from(icon), { density: 300 })
  .resize(96, 96)
  .composite([{ input: corners, blend: 'dest-in' }])
  .png(small)
  .toFile(`${assets}favicon.png`);
