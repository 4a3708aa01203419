// Draws the pictures of all foods, and of the meals that the people of the demo data photograph:
//
//   npx tsx tools/pictures/drawPictures.mjs [names of pictures]
//
// Takes about ten minutes on eight cores; THREADS limits it.
import { readdirSync, rmSync, writeFileSync } from 'node:fs';
import { photographedMeals } from '../../apps/backend/demo/photographedMeals.ts';
import { nameOfMeal } from '../../apps/backend/food/mealPictures.ts';
import { coloursOf } from '../../apps/backend/food/pictureColours.ts';
import { alone, dishes } from './dishes.mjs';
import { beside, openPacker, SMALL, takeAll } from './easel.mjs';
import { layTable, sticksBeside } from './meals.mjs';

const QUALITY = 48;
const kept = (path) => beside(`../../apps/backend/food/${path}`);

const meals = new Map(photographedMeals().map((foods) => [nameOfMeal(foods), foods]));
const orders = [
  // They take longest, so they come first.
  ...[...meals].map(([name, foods], number) => {
    const served = layTable(
      foods.map((eaten) => [
        eaten.food.picture.replace('.webp', ''),
        eaten.food.course,
        Number(/-(\d+)$/.exec(nameOfMeal([eaten]))?.[1] ?? 1),
      ]),
    );
    const options = { table: number, width: 640, sticks: sticksBeside(served) };
    return { folder: 'meals', name, served, options };
  }),
  ...Object.keys(dishes).map((id, number) => ({
    folder: 'pictures',
    name: id,
    served: [alone(id)],
    options: { table: dishes[id][2] ?? number, width: 480 },
  })),
];

const wanted = process.argv.slice(2);
const packer = await openPacker();
await takeAll(
  orders.filter(({ name }) => !wanted.length || wanted.includes(name)),
  ({ folder, name, options: { width } }, pixels) =>
    packer.save(kept(`${folder}/${name}.webp`), pixels, width, { quality: QUALITY }),
);

// What nobody eats any more has no picture either.
const drawn = new Set(orders.map(({ folder, name }) => `${folder}/${name}.webp`));
const colours = {};
for (const folder of ['meals', 'pictures'])
  for (const file of readdirSync(kept(folder))) {
    const path = kept(`${folder}/${file}`);
    if (drawn.has(`${folder}/${file}`))
      colours[file] = coloursOf(await packer.small(path), SMALL, SMALL).toString('base64');
    else rmSync(path);
  }
await packer.close();
writeFileSync(kept('pictureColours.json'), `${JSON.stringify(colours, undefined, 2)}\n`);
