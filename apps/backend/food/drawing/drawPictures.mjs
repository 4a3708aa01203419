// Draws the foods' pictures once and for all:
//
//   npm install --prefix <folder> @lobehub/fluent-emoji-3d@1.1.0
//   node apps/backend/food/drawing/drawPictures.mjs <folder>/node_modules/@lobehub/fluent-emoji-3d [food ids]
//
// CHROMIUM names the browser when it isn't the one that Playwright installs.
import { chromium } from '@playwright/test';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chance, palette } from './brush.mjs';
import { scenes } from './scenes.mjs';

/**
 * Sets both the viewport and the drawn width, so the two stay equal; coordinates live in the fixed
 * 480 viewBox and don't move when this changes.
 */
const SIZE = 480;
const pictures = fileURLToPath(new URL('../pictures/', import.meta.url));

const tables = [
  ['#f7efdf', '#ecdcbf'],
  ['#e3ebe2', '#c9d8cb'],
  ['#f4e6dc', '#e5cbb9'],
  ['#eef0e6', '#d5dac8'],
  ['#e6ecf2', '#ccd8e2'],
  ['#f6e9e0', '#e9d2c3'],
  ['#f3efe1', '#ddd3b4'],
  ['#efe8ee', '#d9cbd8'],
];

/**
 * Seeding chance with the id gives a food the same picture on each run. Tableware and arrangement
 * draw from one `luck`, so their order matters, and the food must be drawn before `paint.defs()`
 * is read, because drawing is what registers the gradients.
 */
function drawScene(id, number, images) {
  const [tableware, arrangement] = scenes[id];
  const luck = chance(id);
  const paint = palette();
  const place = tableware(paint, luck);
  const food = arrangement(place, { luck, paint, images });
  // Three steps on, so that neither a food's neighbours nor those a row further stand on its colour.
  const [light, dark] = tables[(number * 3) % tables.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="0 0 480 480">
<defs>${paint.defs()}<linearGradient id="table" x1="0" y1="0" x2=".35" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient>
<filter id="far" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="16"/></filter></defs>
<rect width="480" height="480" fill="url(#table)"/>
<g transform="translate(240 264) scale(${place.zoom ?? 1}) translate(-240 -264)">${place.behind}${food}${place.front ?? ''}</g></svg>`;
}

/**
 * Without food ids the whole set is drawn; an id that `scenes` doesn't hold matches nothing and is
 * passed over.
 */
const [emojiFolder, ...wanted] = process.argv.slice(2);
if (!emojiFolder || !existsSync(join(emojiFolder, 'assets'))) {
  console.error('Name the folder of @lobehub/fluent-emoji-3d.');
  process.exit(1);
}
/**
 * Inlines the file in the picture, so the page loads nothing from disk. A missing file throws and
 * ends the run.
 */
const images = (id) =>
  `data:image/webp;base64,${readFileSync(join(emojiFolder, 'assets', `${id}.webp`)).toString('base64')}`;

mkdirSync(pictures, { recursive: true });
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } });
const session = await page.context().newCDPSession(page);
// The number counts skipped foods too, so redrawing a single food keeps its table colour.
for (const [number, id] of Object.keys(scenes).entries()) {
  if (wanted.length > 0 && !wanted.includes(id)) continue;
  await page.setContent(`<body style="margin:0">${drawScene(id, number, images)}`);
  // Waits until the inlined images are decoded; a screenshot taken earlier could miss them.
  await page.evaluate(() =>
    Promise.all([...document.querySelectorAll('image')].map((image) => image.decode?.())),
  );
  const { data } = await session.send('Page.captureScreenshot', { format: 'webp', quality: 76 });
  writeFileSync(join(pictures, `${id}.webp`), Buffer.from(data, 'base64'));
}
await browser.close();
