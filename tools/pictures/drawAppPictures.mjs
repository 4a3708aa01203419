// Draws the food that the app carries with it: the canteen's banner and counter, and what expires.
//
//   node tools/pictures/drawAppPictures.mjs
import { alone, dishes } from './dishes.mjs';
import { beside, openPacker } from './easel.mjs';
import { AWAY } from './film.mjs';
import { take } from './picture.mjs';
import { surface } from './surfaces.mjs';

const assets = beside('../../apps/mobile/assets');
const packer = await openPacker();

/** [id, x, y, half its width], x and y as in the picture from its middle. */
const placed = (list) =>
  list.map(([id, x, y, wide]) => ({ id, x, y: y / AWAY, size: wide / dishes[id][0].wide }));
const steel = surface('#d3e6da', 'dusty', {
  vary: 0,
  soft: 0,
  bumps: [],
  patches: [['light', 0.1, 200, 0.3]],
});

// Words lie on its left side.
const banner = [
  ['stir-fried-greens', -430, 60, 112],
  ['tomato-egg-soup', -196, 58, 104],
  ['cooked-rice', -330, -112, 82],
  ['steamed-bass', -118, -122, 120],
  ['kung-pao-chicken', 62, 62, 132],
  ['mapo-tofu', 316, 66, 110],
  ['cooked-rice', 126, -120, 84],
  ['garlic-broccoli', 312, -128, 104],
  ['steamed-egg', 492, -60, 82],
];
await packer.save(
  `${assets}/home/canteen.jpg`,
  take('canteen', placed(banner), { table: 2, width: 1076, height: 348 }),
  1076,
  { quality: 72 },
);

// Above it is room for words.
const counter = [
  ['braised-ribs', -335, -76, 88],
  ['steamed-bass', -112, -80, 102],
  ['shrimp-broccoli', 116, -80, 100],
  ['mapo-tofu', 336, -76, 88],
  ['tomato-eggs', -318, -228, 108],
  ['stir-fried-greens', -92, -230, 102],
  ['sweet-sour-ribs', 126, -230, 104],
  ['steamed-egg', 338, -226, 90],
];
await packer.save(
  `${assets}/campus/canteen-counter.webp`,
  take('counter', placed(counter), { table: steel, width: 895, height: 620 }),
  895,
  { quality: 62 },
);

const EXPIRING = {
  bread: 'toast',
  cooked: 'char-siu',
  dairy: 'milk',
  drinks: 'orange-juice',
  eggs: 'egg',
  frozen: 'cabbage-dumplings',
  fruit: 'strawberry',
  leftovers: 'tomato-eggs',
  meat: 'pork-belly',
  seafood: 'salmon',
  seasoning: 'soy-sauce',
  snacks: 'cookies',
  soy: 'tofu',
  staples: 'rice',
  vegetables: 'bok-choy',
};
for (const [number, [kind, id]] of Object.entries(EXPIRING).entries()) {
  const pixels = take(id, [alone(id)], { table: number, scale: 0.35 });
  await packer.save(`${assets}/expiry/${kind}.webp`, pixels, 168, { quality: 70 });
}
await packer.close();
