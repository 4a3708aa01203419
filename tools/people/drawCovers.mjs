// Draws what some of the demo people have at the top of their pages, once and for all:
//
//   node tools/people/drawCovers.mjs [names]
import { writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { launchOptions } from '../browser.mjs';

/**
 * The page and the viewBox both take this size, so one unit in a scene is one pixel. The scenes
 * hold fixed numbers that count on it, such as 680 for the bottom edge and 540 for the middle.
 */
const [WIDTH, HEIGHT] = [1080, 680];

/** A ridge from edge to edge: its height, how far it swings, how often, and where it begins. */
function ridge(top, swing, waves, shift, fill) {
  // 61 points make 60 steps of 18 pixels, and the last lands exactly on the right edge. The two
  // waves add up to 1.45 at most, so `ridge(350, 26, …)` stays between about 312 and 388.
  const points = Array.from({ length: 61 }, (_, step) => {
    const x = step / 60;
    const wave = Math.sin((x * waves + shift) * 2 * Math.PI) + 0.45 * Math.sin((x * waves * 2.3 + shift) * 6);
    // SVG counts y downwards, so the wave is taken away from `top` to make a positive one a hill.
    return `${(x * WIDTH).toFixed(0)} ${(top - wave * swing).toFixed(0)}`;
  });
  // The line is closed along the bottom edge, which fills all below it. A ridge therefore hides
  // what was drawn before it.
  return `<path d="M0 ${HEIGHT}L${points.join('L')}L${WIDTH} ${HEIGHT}Z" fill="${fill}"/>`;
}

/** Peaks with straight sides, the lit one of each paler. */
const peaks = (base, tops, lit, shaded) =>
  tops
    .map(([x, height, half]) => {
      // Both sides meet in a line from the top to this foot, a little right of the middle. For
      // `[210, 210, 260]` on base 420 the top is at 210 210 and the foot at 251.6 420.
      const foot = `${x + half * 0.16} ${base}`;
      const top = `${x} ${base - height}`;
      return `<path d="M${x - half} ${base}L${top}L${foot}Z" fill="${lit}"/><path d="M${top}L${x + half} ${base}L${foot}Z" fill="${shaded}"/>`;
    })
    .join('');

/**
 * The halo comes first, 2.4 times as wide and faint, so that the full disc lies on it.
 */
const disc = (x, y, r, fill) =>
  `<circle cx="${x}" cy="${y}" r="${r * 2.4}" fill="${fill}" opacity=".16"/><circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;

/**
 * Multiplying and wrapping scatters the stars without chance, so each run draws the same sky: star
 * 3 stands at 1191 % 1080 = 111 and 669 % 330 = 9.
 */
const stars = Array.from({ length: 46 }, (_, index) => {
  const [x, y] = [(index * 397) % WIDTH, (index * 223) % 330];
  return `<circle cx="${x}" cy="${y}" r="${1.4 + (index % 3) * 0.8}" fill="#fff" opacity="${0.35 + (index % 4) * 0.15}"/>`;
}).join('');

/** Houses in a row, with a light in some of the windows. */
const town = (base, heights, wall) =>
  heights
    .map((height, house) => {
      // Houses are 91 wide but 90 apart, and the overlap of one pixel keeps the sky from showing
      // between them. Thirteen heights are needed to pass the right edge: the last house starts at
      // 1070.
      const [x, width] = [house * 90 - 10, 91];
      // Three windows for each full 46 of height: a house of 150 gets three rows, so nine windows,
      // and the lowest ends 20 above its base.
      const windows = Array.from({ length: Math.floor(height / 46) * 3 }, (_, at) => {
        // A fixed pattern that lights every fourth window and begins one window later in the next
        // house.
        const on = (at * 7 + house * 5) % 4 === 0;
        const place = `x="${x + 14 + (at % 3) * 21}" y="${base - height + 18 + Math.floor(at / 3) * 46}"`;
        return `<rect ${place} width="13" height="20" rx="2" fill="${on ? '#ffd98a' : '#fff'}" opacity="${on ? 0.9 : 0.06}"/>`;
      });
      // The wall is as high as the whole picture and so runs out below it, whatever the base. Its
      // windows must follow it, or it would cover them.
      return `<rect x="${x}" y="${base - height}" width="${width}" height="${HEIGHT}" fill="${wall}"/>${windows.join('')}`;
    })
    .join('');

/**
 * Fifteen lines fan out from the middle. At the top they keep only 0.22 of their spread, which
 * gives depth: the outermost goes from about 794 to 1695, far beyond the edge.
 */
const rows = (top, color) =>
  Array.from({ length: 15 }, (_, row) => {
    const spread = (row - 7) * 165;
    return `<path d="M${540 + spread * 0.22} ${top}L${540 + spread} ${HEIGHT}" stroke="${color}" stroke-width="16" opacity=".5"/>`;
  }).join('');

/**
 * Each scene is one string of shapes, and later ones cover earlier ones, so they go from far to
 * near. The key is both the name given on the command line and a part of the file's name.
 */
const covers = {
  sprout: {
    sky: ['#8ec9b4', '#f4e9c4'],
    scene:
      disc(930, 272, 48, '#fff3c9') +
      ridge(350, 26, 1.1, 0.1, '#7fb79d') +
      ridge(430, 24, 0.9, 0.55, '#5c9f80') +
      ridge(500, 22, 1.2, 0.2, '#428466') +
      ridge(580, 18, 0.8, 0.7, '#2f6a50'),
  },
  shoe: {
    sky: ['#3f6b83', '#e9b98c'],
    scene:
      disc(850, 236, 54, '#ffdca6') +
      peaks(
        420,
        [
          [210, 210, 260],
          [560, 150, 240],
          [930, 230, 300],
        ],
        '#8c9a8e',
        '#5f7c78',
      ) +
      ridge(405, 12, 1, 0.3, '#3f6a5c') +
      ridge(530, 16, 0.8, 0.1, '#2a5144') +
      '<path d="M430 680C520 590 760 590 800 540S700 470 760 416L772 416C740 476 880 500 870 556S690 620 640 680Z" fill="#e0b48b" opacity=".8"/>',
  },
  moon: {
    sky: ['#1d2450', '#6a5f9c'],
    scene:
      stars +
      disc(950, 110, 46, '#fff0c4') +
      town(520, [150, 240, 190, 300, 170, 220, 120, 260, 330, 200, 250, 160, 280], '#343a6b') +
      town(640, [170, 120, 210, 150, 110, 190, 230, 140, 120, 180, 150, 220, 130], '#232850'),
  },
  mountain: {
    sky: ['#7fa9cf', '#f6d9cf'],
    scene:
      peaks(
        500,
        [
          [130, 250, 300],
          [900, 330, 380],
          [500, 390, 400],
        ],
        '#9fb6cf',
        '#6f8fb3',
      ) +
      '<path d="M500 110L440 168L478 160L506 190L536 158L570 178Z" fill="#fff"/><path d="M900 170L852 212L884 206L908 230L940 204L956 218Z" fill="#fff"/>' +
      ridge(430, 24, 1.2, 0.4, '#557a97') +
      ridge(560, 26, 0.9, 0.05, '#3a5d74'),
  },
  sunflower: {
    sky: ['#8fc6dd', '#fbe9b8'],
    scene:
      disc(230, 190, 56, '#fff2b8') +
      ridge(360, 22, 1, 0.3, '#9dbb6c') +
      ridge(420, 10, 0.7, 0.2, '#d8a93a') +
      rows(430, '#8c7a25') +
      '<path d="M690 420V330L760 276L830 330V420Z" fill="#fff6e2"/><path d="M670 340L760 262L850 340L838 350L760 284L682 350Z" fill="#b4583f"/><rect x="742" y="360" width="36" height="60" rx="4" fill="#8a5a3c"/>',
  },
};

/**
 * Without names, all covers are drawn.
 */
const wanted = process.argv.slice(2);
const browser = await chromium.launch(launchOptions());
const page = await browser.newPage({ viewport: { width: WIDTH, height: HEIGHT } });
/**
 * The picture is asked for over the DevTools protocol, which can encode WebP itself. This ties the
 * script to Chromium.
 */
const session = await page.context().newCDPSession(page);
for (const [name, { sky, scene }] of Object.entries(covers)) {
  if (wanted.length > 0 && !wanted.includes(name)) continue;
  // Without the margin of 0, the browser's own margin would push the drawing out of the viewport.
  await page.setContent(`<body style="margin:0"><svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">
<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${sky[0]}"/><stop offset=".75" stop-color="${sky[1]}"/></linearGradient></defs>
<rect width="100%" height="100%" fill="url(#sky)"/>${scene}</svg>`);
  const { data } = await session.send('Page.captureScreenshot', { format: 'webp', quality: 80 });
  // The path starts from this module, so the script can be run from any folder. A picture that is
  // already there is overwritten.
  const file = fileURLToPath(new URL(`../../apps/backend/demo/pictures/cover-${name}.webp`, import.meta.url));
  writeFileSync(file, Buffer.from(data, 'base64'));
}
await browser.close();
