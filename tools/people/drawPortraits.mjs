// Draws the portraits of the demo people once and for all:
//
//   npm install --prefix <folder> @lobehub/fluent-emoji-3d@1.1.0
//   node tools/people/drawPortraits.mjs <folder>/node_modules/@lobehub/fluent-emoji-3d [names]
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { launchOptions } from '../browser.mjs';

/**
 * The drawing below has a viewBox of 240 and fills the page's width, so at this size one unit is
 * one pixel.
 */
const SIZE = 240;

/** What each one has chosen for themselves, on colours from light to strong. */
const portraits = {
  sprout: ['1f331', '#e8f8f0', '#a9dcc3'],
  bento: ['1f371', '#fdebd8', '#f4c48d'],
  shoe: ['1f45f', '#e3ebfd', '#a8bdf0'],
  moon: ['1f319', '#e6e2f7', '#a9a1dc'],
  pepper: ['1f336-fe0f', '#fde9e6', '#f3a9a0'],
  herb: ['1f33f', '#eaf3d9', '#b9d68f'],
  rabbit: ['1f430', '#fdeaf1', '#f3afc8'],
  books: ['1f4da', '#f8e6e3', '#e3aea6'],
  muscle: ['1f4aa-1f3fb', '#eaedf2', '#aeb9c8'],
  mountain: ['26f0-fe0f', '#e3effb', '#a8c8ea'],
  sunflower: ['1f33b', '#fdf5d6', '#eed47c'],
  basketball: ['1f3c0', '#def5f2', '#92d3cb'],
  penguin: ['1f427', '#fdf0d9', '#efcd92'],
};

/**
 * The folder must come first, since all that follows it is read as names of portraits.
 */
const [emojiFolder, ...wanted] = process.argv.slice(2);
// This is checked before the browser starts, so a wrong folder ends the script with code 1 and
// nothing to close.
if (!emojiFolder || !existsSync(join(emojiFolder, 'assets'))) {
  console.error('Name the folder of @lobehub/fluent-emoji-3d.');
  process.exit(1);
}

const browser = await chromium.launch(launchOptions());
const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } });
const session = await page.context().newCDPSession(page);
// The first value is the name of the picture's file without its ending, the other two are the ends
// of the gradient.
for (const [name, [emoji, light, strong]] of Object.entries(portraits)) {
  if (wanted.length > 0 && !wanted.includes(name)) continue;
  // The picture travels inside the page as base64, because a page made by `setContent` has no
  // folder from which to load a file. A missing file throws here and stops the run.
  const image = readFileSync(join(emojiFolder, 'assets', `${emoji}.webp`)).toString('base64');
  // Order matters: background, then the blurred shadow, then the picture, which covers the upper
  // part of the shadow. The filter's area is larger than the ellipse so that the blur isn't cut
  // off.
  await page.setContent(`<body style="margin:0"><svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 240">
<defs><linearGradient id="back" x1="0" y1="0" x2=".35" y2="1"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${strong}"/></linearGradient>
<filter id="soft" x="-50%" y="-100%" width="200%" height="300%"><feGaussianBlur stdDeviation="6"/></filter></defs>
<rect width="240" height="240" fill="url(#back)"/>
<ellipse cx="120" cy="202" rx="60" ry="9" fill="#2a2440" opacity=".2" filter="url(#soft)"/>
<image href="data:image/webp;base64,${image}" x="22" y="18" width="196" height="196"/></svg>`);
  // `evaluate` waits for the promise, so the picture is decoded before it is captured. Where the
  // element has no `decode`, the step is skipped.
  await page.evaluate(() => document.querySelector('image').decode?.());
  const { data } = await session.send('Page.captureScreenshot', { format: 'webp', quality: 82 });
  const file = fileURLToPath(new URL(`../../apps/backend/demo/pictures/${name}.webp`, import.meta.url));
  writeFileSync(file, Buffer.from(data, 'base64'));
}
// An open browser would keep the script from ending.
await browser.close();
