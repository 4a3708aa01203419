// How foods look that are bought rather than cooked: on what they lie and how many of them, by id.

import { block, loaf, mantou } from './dough.mjs';
import { cup, glass, goblet } from './drinks.mjs';
import { eggHalf, wholeEgg } from './eggsAndTofu.mjs';
import {
  apple,
  avocado,
  banana,
  berry,
  cherries,
  citrus,
  coconut,
  dragonFruit,
  fruit,
  grapes,
  halved,
  kiwi,
  lemon,
  mango,
  melonSlice,
  orange,
  peach,
  pear,
  persimmon,
  pineapple,
  rough,
  strawberry,
  tomato,
} from './fruit.mjs';
import { ball, belly, chunk, crumb, cut, drumstick, foot, rib, slab, slice, wing } from './meat.mjs';
import { piece } from './piece.mjs';
import { few, float, heap, noodles, rice, set, strew, together, within } from './place.mjs';
import {
  around,
  bean,
  chilli,
  coin,
  cucumber,
  cube,
  floret,
  greens,
  leaf,
  lotusRoot,
  mushroom,
  ruffle,
  seed,
  strand,
} from './plants.mjs';
import { closedShell, crab, crayfish, fillet, fish, prawn, shell, squid } from './sea.mjs';
import {
  blue,
  celadon,
  clay,
  dry,
  fried,
  gold,
  herbs,
  ink,
  jade,
  lacquer,
  laid,
  ocean,
  little,
  ochre,
  porcelain,
  red,
  redRings,
  sand,
  scallions,
  sesame,
  slate,
  twoRows,
  white,
  wooden,
} from './servings.mjs';
import { body, moved } from './shapes.mjs';
import { between, linear, surface, tint } from './surfaces.mjs';
import { chip, chocolateBar, dollop, popcorn, scoop } from './sweets.mjs';
import { board } from './tableware.mjs';
import {
  carrot,
  corn,
  cucumberWhole,
  eggplant,
  garlic,
  ginger,
  head,
  onion,
  pepper,
  potato,
} from './vegetables.mjs';

/**
 * Stands as the second item of an entry whose dish already shows the whole food, such as a glass
 * of milk, a cup of tea or a bowl filled with soy sauce. It places nothing and returns undefined.
 * An entry that does want something on top of its drink puts an arrangement here instead, as
 * diet-cola does with a slice of citrus from set.
 */
const liquid = () => {};
/** The table for what is white. */
const WALNUT = 2;
/**
 * Made once and shared by the entries that name it, whereas bowls such as wooden() or ocean() are
 * called afresh in their own entries with their own filling. This board is not the same value as
 * little.light, which other entries use, so a change of colour here reaches lean-pork or cabbage
 * but not potato or toast.
 */
const light = board('#d3ad7c');
/**
 * The darker board, shared in the same way by entries such as pork-belly, dried-noodles and
 * pumpkin. It is separate from little.dark. Like the other helpers here it is a const that the
 * table reads while the module loads, so it has to stay above rawFoods; below it, the import would
 * end in a ReferenceError.
 */
const dark = board('#8f6238');
/**
 * Turns one bean into a full heap, with its colour also laid under the heap so that gaps between
 * the grains show the same tone. The defaults for long and wide repeat those of bean, but the
 * finish is dry instead of tender. Half sizes are multiplied by size: rice at 0.8 with 8.4 and 3.4
 * gives 6.72 by 2.72. The last parameter adds further kinds to the heap, as quinoa does with 9 and
 * 5 beside the 40. It is not the paint callback of the same name, which walnut passes inside the
 * options and which travels in look to surface.
 */
const grains = (colour, size = 1, { long = 8.5, wide = 6, finish = 'dry', ...look } = {}, also = []) =>
  heap([[bean(colour, size, { long, wide, finish, ...look }), 40], ...also], {
    under: colour,
    high: 22,
    share: 0.988,
  });
/** Where the halves of a nutshell meet. */
const seam = (x, y, z, look) => {
  // Adds a ridge along the line y 0: the full 2.4 up to a distance of 1, fading out at 3.6. Adding
  // instead of assigning keeps the relief that walnut asks for through its bumps. The distances
  // are not divided by a size, unlike those in wedge, so they fit the walnut as it is listed, with
  // a half width of 8.4 times 2.6, about 21.8. A larger or smaller nut would keep a seam of the
  // same width.
  look.bump += between(3.6, 1, Math.abs(y)) * 2.4;
};
/**
 * Returns a pair, the piece and the number 12, which is the form in which dry takes its
 * ingredients, so a call goes straight into that list. The tofu sheets and skins use it with a low
 * flat, which turns the round strand into a ribbon. Because more is spread last, it can replace
 * long and thick as well as add to them, and leaving it out is fine, since spreading undefined
 * adds nothing.
 */
const strands = (colour, long, thick, more) => [strand(colour, { long, thick, ...more }), 12];
/**
 * A single mound that fills the dish, so the entries place one of it in the middle with set at 0,
 * 0 instead of heaping many. Flour, starch, salt and milk powder differ in nothing but the colour
 * given here and the dish beneath. The shape comes wholly from bend: body supplies a wide flat
 * disc of points, and bend gives them their height.
 */
const powder = (colour) =>
  piece(
    (luck) => {
      // Created inside the callback, unlike the paints in the plant helpers, so a new one is made
      // whenever the callback runs. It depends on the colour alone and on nothing drawn from luck,
      // so those paints are made from the same values.
      const paint = surface(colour, 'dusty');
      // Changes the point it is given in place and returns nothing. Only the height is written; x
      // and y stay as they were, so the outline of the mound remains the circle with radius 138
      // that body was asked for.
      const bend = (at) => {
        // Distance from the middle of the mound, taken over x and y alone. The height must stay
        // out of it: the points of the upper and lower face would otherwise get different
        // distances at the same spot, and so different heights.
        const far = Math.hypot(at[0], at[1]);
        // A bell curve with a slight ripple. Without the ripple the height is 34 in the middle,
        // about 12.5 at a distance of 74 and about 1 at the rim, 138, so the powder runs out
        // almost level with the dish. The ripple adds or takes at most 0.7 and follows x, which
        // makes long soft ridges about 107 apart; the draw from luck shifts it a little from point
        // to point. The old height isn't read, so the thickness of 10 given to body does not show
        // in the result.
        at[2] = Math.max(
          -4,
          34 * Math.exp(-((far / 74) ** 2)) + Math.sin(at[0] / 17 + luck.next() * 0.05) * 0.7,
        );
      };
      // The detail of 44 is well above the 6 to 14 used for the small plant pieces. The disc is
      // 276 across and its form exists only where bend has points to move, so a coarse mesh would
      // show the slope and the ripples as flat facets.
      return [[body([138, 138, 10], { detail: 44, bend }), paint]];
    },
    { kinds: 1 },
  );
/** Stays small in its picture. */
const shot = (layers, look) => Object.assign(glass(layers, { wide: 36, high: 78, ...look }), { wide: 92 });
/**
 * One piece that the eel entry places twice, at 0.3 and -0.3 with slightly different turns; a
 * change here alters both. By the rules of strand its half length falls between 108 and 155.25,
 * and its radius goes from 25 in the middle to 6.25 at the tips, still about 23.8 halfway, so the
 * body stays full and narrows late. The patches pass through look to the paint. As strand sinks a
 * piece by 0.6 of its thickness, this one goes down by 15.
 */
const riverEel = strand('#5c584a', {
  long: 270,
  thick: 25,
  curl: 30,
  finish: 'wet',
  taper: 0.25,
  patches: [['#a8a088', 0.7, 24, 0.3]],
});
/**
 * The entry for butter enlarges this block by its own size of 1.35, so the sizes here are not the
 * final ones in the picture. To change how large the butter looks, the entry is the place; to
 * change its proportions or how its edges are cut, this line is.
 */
const butterBlock = block([62, 34, 20], '#f3cf62', { finish: 'creamy', sharp: 10 });
/**
 * The callback takes no luck, so the wedge has the same form and the same holes whenever it is
 * built; only the turn of 12 and the size of 1.2 in the cheese entry place it. Body, taper and
 * paint are laid out around x 0 and y 0, and the finished shape is lifted at the very end.
 */
const cheeseWedge = piece(
  () => {
    // The finish supplies the ground and rough overrides one value of it. The holes are not cut
    // into the mesh: also paints them as dents with a darker colour, so their number and size can
    // change without touching the body below.
    const paint = surface('#efb93c', 'tender', {
      rough: 0.3,
      // Gets the spot as x, y and z together with the look to alter. Because the pattern depends
      // on all three coordinates, a hole at an edge continues from the top onto the side instead
      // of breaking off there, as it would if the faces were painted one by one.
      also(x, y, z, look) {
        // Subtracting the nearest whole number repeats one cell over the whole cheese, 21 by 17 by
        // 19 in size, with results between -0.5 and 0.5 and 0 at the middle of a hole. For x 46
        // this gives 2.19 less 2, about 0.19; for x 50 it gives about 0.38. The holes therefore
        // sit in a regular grid around the multiples of these three numbers.
        const [a, b, c] = [x / 21, y / 17, z / 19].map((value) => value - Math.round(value));
        // Full inside 0.2 of a cell and gone at 0.3. With y and z at the middle of a cell, x 46
        // lies fully in a hole and x 50 outside it. As the cells are not cubes, the holes are
        // slightly oval: they end 6.3 from their middle along x, 5.1 along y and 5.7 along z. The
        // outer limit has to stay below 0.5, where neighbouring holes would begin to touch.
        const hole = between(0.3, 0.2, Math.hypot(a, b, c));
        // Sinks the surface by up to 6 in proportion to hole, so the rim slopes over the same
        // stretch in which the colour changes. Subtracting keeps the relief already there, where
        // an assignment would wipe it out.
        look.bump -= hole * 6;
        // The darker tone uses the same hole value as the dent, which keeps colour and depth in
        // step. It stops at 0.6, so some of the yellow still comes through at the bottom of a
        // hole.
        tint(look, linear('#c98a1c'), hole * 0.6);
      },
    });
    // Begins as a slab with half sizes 70, 44 and 27; the pointed form comes from bend alone. The
    // two 27s in this callback belong together: the lift in the returned pair equals the half
    // height given here, and a change to one needs the same change to the other.
    const wedge = body([70, 44, 27], {
      outline: 9,
      edge: 9,
      detail: 30,
      // Narrows y towards the low end of x and leaves the length and height alone. The factor
      // starts from 0.12, so the point keeps a little width, more than 5 to either side, and the
      // two flanks don't collapse into one another. The limits -80 and 76 lie beyond the ends at
      // -70 and 70, so the taper runs on through the whole length without a level stretch. The
      // arrow also returns the product, but what counts is the changed point: the bend in powder
      // returns nothing.
      bend: (at) => (at[1] *= 0.12 + 0.88 * between(-80, 76, at[0]) ** 0.7),
    });
    // Lifts the wedge by its half height, so that its underside comes to lie at z 0 instead of its
    // middle. The result is a list with one pair of shape and paint, the same form that the plant
    // callbacks return.
    return [[moved(wedge, { by: [0, 0, 27] }), paint]];
  },
  { kinds: 1 },
);

// One line for each food, so that the table can be read down.
// oxfmt-ignore
export const rawFoods = {
  // Grain, bread, roots
  rice: [wooden(), grains('#f6f0e2', 0.8, { long: 8.4, wide: 3.4, finish: 'starchy' })],
  'glutinous-rice': [ocean(), grains('#fbf7ee', 0.85, { long: 7, wide: 4.4, finish: 'starchy' })],
  'brown-rice': [celadon(), grains('#b98a50', 0.8, { long: 8.4, wide: 3.4 })],
  'black-rice': [porcelain(), grains('#3a2230', 0.8, { long: 8.4, wide: 3.4, shine: 0.9 })],
  'cooked-rice': [lacquer(), rice()],
  millet: [ink(), grains('#e5b43a', 0.6, { long: 5.4, wide: 5 })],
  oats: [wooden(), grains('#dcc094', 1.05, { long: 9, wide: 6 })],
  coix: [celadon(), grains('#efe4cd', 1, { long: 8, wide: 7 })],
  quinoa: [ocean(), grains('#e0c48c', 0.6, { long: 5.4, wide: 5.2 }, [[bean('#9a4a30', 0.6, { long: 5.4, wide: 5.2, finish: 'dry' }), 9], [bean('#4a2c28', 0.6, { long: 5.4, wide: 5.2, finish: 'dry' }), 5]])],
  flour: [wooden(), set([powder('#fbf6e8'), 0, 0])],
  'corn-flour': [ochre(), set([powder('#f3cf62'), 0, 0])],
  starch: [ocean(), set([powder('#fdfcf8'), 0, 0])],
  buckwheat: [ink(), set([powder('#cfc0ae'), 0, 0])],
  'tapioca-pearls': [wooden(), heap([[ball('#2c1a12', 0.55, 'wet', 0.03), 20]], { under: '#1c0f0a' })],
  mantou: [little.gold, laid(mantou('#fbf4e2', 1.75), 1, { turn: 20 })],
  toast: [little.light, laid(loaf([70, 62, 15], '#f3dba8', { crust: '#f6dfae', outline: 5, edge: 5, also: (x, y, z, look) => tint(look, linear('#a8642a'), between(0.9, 0.97, Math.max(Math.abs(x) / 70, Math.abs(y) / 62)) + 0.25 * between(60, 10, Math.hypot(x, y))) }), 1, { turn: 20, size: 1.2 })],
  'whole-wheat-bread': [little.dark, laid(loaf([66, 56, 13], '#c99a62', { crust: '#c08c50', outline: 4.4, edge: 5, patches: [['dark', 0.5, 3.6, 0.2], ['light', 0.4, 5, 0.24]], bumps: [[3, 0.9]], also: (x, y, z, look) => tint(look, linear('#6a3c1c'), between(0.88, 0.97, Math.max(Math.abs(x) / 66, Math.abs(y) / 56))) }), 1, { turn: -18, size: 1.2 })],
  corn: [little.gold, laid(corn(0.95), 1, { turn: 24 })],
  'sweet-potato': [little.dark, laid(potato('#a8502c', 2, { long: 1.9 }), 1, { turn: 24 })],
  'purple-potato': [little.jade, laid(potato('#5c2f5c', 2, { long: 1.7 }), 1, { turn: -22 })],
  potato: [little.light, laid(potato('#c9a05c', 2.1), 1, { turn: 24 })],
  taro: [little.white, laid(potato('#8a6a54', 1.35, { long: 1.1, bumps: [[4, 0.9]] }), 3, { spin: 70 })],
  yam: [white, few([[coin('#fbf4e4', { rim: '#b89468', size: 1.3, thick: 17, lean: 0.5 }), 14]], { reach: 0.66 })],
  'fresh-noodles': [light, noodles({ colour: '#f0d69a', count: 120, reach: 0.86 })],
  'dried-noodles': [dark, few([[strand('#f0dcb0', { long: 215, thick: 2.7, curl: 1, finish: 'starchy', taper: 1 }), 70]], { reach: 0.3, steep: 0, along: 18 })],
  pasta: [blue, noodles({ colour: '#eebf50', thick: 2.8, count: 170 })],
  'instant-noodles': [sand, noodles({ colour: '#efbf58', thick: 4, count: 150, reach: 0.86 })],
  'rice-cake': [red, few([[strand('#fbf3e2', { long: 110, thick: 14, curl: 2, finish: 'tender', taper: 0.95 }), 14]], { reach: 0.56, along: 16 })],
  'glass-noodles': [celadon(), noodles({ colour: '#e2d8c6', thick: 2.6, count: 160, shine: 1.6 })],
  'rice-noodles': [jade, noodles({ colour: '#f9f3e6', thick: 3.4, count: 130, reach: 0.86 })],

  // Beans, eggs
  soybean: [ink(), grains('#e0b862', 1.05, { long: 7.6, wide: 7 })],
  'mung-bean': [wooden(), grains('#687c25', 0.8, { long: 7.4, wide: 6, shine: 0.9 })],
  'red-bean': [porcelain(), grains('#7f1c1e', 0.95, { long: 8.6, wide: 6, shine: 1.1 })],
  tofu: [little.slate, set([block([64, 46, 24], '#f8efd8', { sharp: 16 }), 0, 0, { turn: 18, size: 1.2 }])],
  'silken-tofu': [ocean('#f3ead2', { clear: 20 }), set([block([64, 46, 24], '#fcf6e6', { sharp: 16, shine: 1.1, rough: 0.14 }), 0, 0, { turn: 18 }])],
  'dried-tofu': [little.sand, laid(block([40, 40, 10], '#a8642c', { finish: 'baked', sharp: 8 }), 2, { turn: 20, size: 1.2 })],
  'tofu-sheet': [light, dry('#ecd6a0', [strands('#f0daa4', 90, 4, { flat: 0.3, curl: 22, finish: 'tender' })], [], { reach: 0.75 })],
  'tofu-skin': [gold, dry('#d9a850', [strands('#eac06a', 96, 8, { flat: 0.4, curl: 18, finish: 'tender' })], [], { reach: 0.75 })],
  'fried-tofu': [white, dry('#b8742c', [[cube('#d99a3c', 1.15, { finish: 'fried' }), 12]], [], { reach: 0.8 })],
  gluten: [sand, few([[cube('#c99c5c', 1.6, { finish: 'baked', bumps: [[5, 3], [2.4, 1]] }), 12]], { reach: 0.66 })],
  'fried-gluten': [gold, laid(ball('#d99c3c', 1.65, 'fried', 0.1), 4, { gap: 0.95 })],
  edamame: [celadon(), heap([[strand('#91a733', { long: 62, thick: 9, flat: 0.62, curl: 8 }), 12], [bean('#a3c04c', 1.2), 2]], { under: '#6b8725' })],
  egg: [little.gold, laid(wholeEgg('#d3946a', 1.9), 1, { turn: 24 })],
  'egg-white': [little.slate, set([eggHalf(1.9, { yolk: '#e9e2cf', heart: '#e0d8c2' }), -0.34, 0.14, { turn: 15 }], [eggHalf(1.9, { yolk: '#e9e2cf', heart: '#e0d8c2' }), 0.36, -0.12, { turn: -25 }])],
  'egg-yolk': [little.jade, set([ball('#f2aa30', 1.75, 'dusty', 0.02), 0, 0])],
  'quail-egg': [little.jade, laid(wholeEgg('#ece0c4', 0.95, { patches: [['#4a3020', 0.85, 5, 0.2], ['dark', 0.2, 14, 0.3]] }), 5, { spin: 75, gap: 0.8 })],
  'century-egg': [little.clay, together(set([eggHalf(2, { white: '#5c4020', yolk: '#3c4431' }), -0.34, 0.14, { turn: 15 }], [eggHalf(2, { white: '#5c4020', yolk: '#3c4431' }), 0.36, -0.12, { turn: -25 }]))],
  'salted-duck-egg': [little.blue, set([eggHalf(2, { yolk: '#e8761a' }), -0.34, 0.14, { turn: 15 }], [eggHalf(2, { yolk: '#e8761a' }), 0.36, -0.12, { turn: -25 }])],

  // Meat
  'lean-pork': [light, few([[chunk('#d97a68', 1.7, { finish: 'raw', flat: 0.6 }), 9]], { reach: 0.6 })],
  'pork-belly': [dark, few([[belly('#cf5a4c', '#fbe4cf', 1.5, 'raw'), 9]], { reach: 0.62 })],
  'minced-pork': [white, heap([[strand('#d67868', { long: 30, thick: 3.6, finish: 'raw', curl: 9 }), 12]], { under: '#c4604e', high: 44, reach: 0.78 })],
  'pork-ribs': [dark, few([[rib('#c95a48', 1.35, 'raw'), 8]], { reach: 0.62 })],
  'pork-trotter': [clay, few([[rib('#ecb79a', 1.7, 'raw'), 5]], { reach: 0.5 })],
  'pork-liver': [light, few([[cut('#6f1c1e', 1.7, { finish: 'raw' }), 12]], { reach: 0.6 })],
  'pork-blood': [blue, few([[cube('#6a1a1c', 1.5, { finish: 'wet' }), 11]], { reach: 0.68 })],
  'ham-sausage': [little.light, set([strand('#dc7464', { long: 165, thick: 16, curl: 3, taper: 0.8 }), 0, 0, { turn: 22 }])],
  'cured-sausage': [gold, together(set([strand('#8f241a', { long: 160, thick: 14, curl: 8, finish: 'glazed' }), -0.04, 0.3, { turn: 20 }]), within(0.6, few([[coin('#b5382a', { rim: '#7a1c14', size: 0.7, thick: 4, face: around(9, 0.5, 0.15, '#fbdcc4') }), 9]]), 0.15, -0.4))],
  'cured-pork': [dark, few([[belly('#7a2016', '#e3a562', 1.5, 'raw'), 8]], { reach: 0.6 })],
  'luncheon-meat': [little.gold, laid(block([40, 28, 7], '#e59a84', { finish: 'cooked', sharp: 7 }), 2, { turn: 24, spin: 16 })],
  bacon: [little.slate, set([strand('#a83a28', { long: 150, thick: 18, flat: 0.12, curl: 10, finish: 'glazed', patches: [['#f3c9a0', 0.9, 13, 0.4]] }), -0.02, 0.26, { turn: 22 }], [strand('#a83a28', { long: 150, thick: 18, flat: 0.12, curl: 10, finish: 'glazed', patches: [['#f3c9a0', 0.9, 13, 0.4]] }), 0.04, -0.26, { turn: 18 }])],
  'pork-floss': [porcelain(), heap([[strand('#bf7c30', { long: 34, thick: 1.7, curl: 11, finish: 'dry' }), 12]], { under: '#a8642c', high: 34 })],
  'lean-beef': [little.dark, laid(slab('#a8241e', 1.25, { finish: 'raw', thick: 15, patches: [['#f3cdb4', 0.8, 12, 0.16]] }), 1, { turn: 16 })],
  'beef-brisket': [clay, few([[belly('#a82a22', '#fbdcc6', 1.6, 'raw'), 8]], { reach: 0.6 })],
  'beef-tripe': [blue, heap([[ruffle('#8a7a68', 1.2), 12]], { under: '#6a5c4c', reach: 0.8 })],
  lamb: [light, few([[cut('#b5342a', 1.75, { finish: 'raw', fat: '#fbe2cc' }), 12]], { reach: 0.62 })],
  'chicken-breast': [little.white, laid(slab('#f0b8a0', 1.25, { finish: 'raw', thick: 17 }), 1, { turn: 18 })],
  'chicken-leg': [little.light, laid(drumstick('#efb890', 1.4, 'raw'), 1, { turn: -24 })],
  'chicken-wing': [little.clay, laid(wing('#f0bd98', 1.3, 'raw'), 2, { turn: 10, spin: 30 })],
  chicken: [jade, few([[chunk('#efb698', 1.5, { finish: 'raw' }), 12]], { reach: 0.62 })],
  'chicken-gizzard': [gold, few([[chunk('#8a2c30', 1.3, { finish: 'raw', flat: 0.7 }), 14]], { reach: 0.66 })],
  'chicken-feet': [gold, few([[foot('#f3d6b0', 1.2), 7]], { reach: 0.56 })],
  duck: [dark, few([[rib('#d98a6c', 1.6, 'raw'), 6]], { reach: 0.56 })],
  'duck-wing': [little.sand, laid(wing('#e3a888', 1.45, 'raw'), 2, { turn: 16, spin: 26 })],
  'roast-duck-meat': [jade, twoRows(slice('#94400f', '#e3bd90', 1.5))],
  'pork-ear': [white, fried('#a8401c', [[strand('#d9a078', { long: 70, thick: 7, flat: 0.4, curl: 9, finish: 'glazed', patches: [['#f9ecd4', 0.85, 8, 0.34]] }), 14]], [redRings, herbs])],
  'pork-tripe': [light, few([[strand('#ecd6b4', { long: 86, thick: 11, flat: 0.35, curl: 10, finish: 'raw', bumps: [[5, 1.3]] }), 18]], { reach: 0.6 })],
  'pork-intestine': [dark, few([[strand('#eec3ae', { long: 130, thick: 13, curl: 34, finish: 'wet', bumps: [[9, 2]] }), 8]], { reach: 0.5 })],
  'pork-brain': [ink('#a3300f', { clear: 5, fat: '#e0601c' }), together(float([[ball('#ecc4ac', 1.35, 'wet', 0.34), 7]], { share: 0.5, reach: 0.7 }), strew([redRings, scallions]))],
  bullfrog: [light, laid(drumstick('#f3d6c2', 0.95, 'raw'), 6, { turn: 20, spin: 30 })],
  rabbit: [dark, few([[rib('#d98474', 1.5, 'raw'), 7]], { reach: 0.58 })],

  // From the water
  'grass-carp': [blue, set([fish('#7f8674', 0.84, { cuts: false }), 0, 0, { turn: 4 }])],
  'crucian-carp': [jade, set([fish('#a39a72', 0.78, { cuts: false }), 0, 0, { turn: 5 }])],
  'sea-bass': [slate, set([fish('#a3a69c', 0.84, { cuts: false }), 0, 0, { turn: 4 }])],
  hairtail: [slate, few([[strand('#b9beb6', { long: 165, thick: 20, flat: 0.35, curl: 4, finish: 'wet', taper: 0.92, patches: [['#e3e6de', 0.8, 22, 0.35]] }), 5]], { reach: 0.5, along: 16 })],
  salmon: [slate, few([[fillet('#ee7038', 1.7, { lines: '#ffd3b0', finish: 'raw', thick: 8 }), 6]], { reach: 0.5 })],
  cod: [slate, laid(fillet('#dcc3ae', 2.7, { lines: '#fbf4e8', skin: '#7f7c72', finish: 'raw', long: 33, thick: 8 }), 2, { turn: 14, spin: 6 })],
  basa: [jade, laid(fillet('#f0d9cc', 2.7, { lines: '#fbf3ea', finish: 'raw', long: 36, thick: 8 }), 2, { turn: 12, spin: 6 })],
  eel: [blue, set([riverEel, 0, 0.3, { turn: 10 }], [riverEel, 0.02, -0.3, { turn: 4 }])],
  'sea-cucumber': [celadon('#c9a468', { clear: 22 }), few([[strand('#352a22', { long: 118, thick: 24, curl: 5, finish: 'wet', taper: 0.6, bumps: [[8, 7]] }), 4]], { reach: 0.56, along: 20 })],
  'canned-tuna': [ocean(), heap([[chunk('#d9a884', 0.9, { finish: 'cooked', flat: 0.6 }), 12]], { under: '#c08c64' })],
  shrimp: [jade, laid(prawn(1.15, { shell: true, colour: '#b9b4a0', stripe: '#7f8a84' }), 8, { spin: 50 })],
  crayfish: [red, laid(crayfish(1.15, '#7a1c12'), 3, { turn: -10, spin: 22 })],
  crab: [light, laid(crab(1.1, '#6a6242'), 1)],
  squid: [blue, set([squid(1.12), -0.06, 0, { turn: 18 }])],
  clam: [celadon(), heap([[closedShell(), 12]], { under: '#8a6f4c' })],
  scallop: [slate, laid(shell('#c9824c', 2, { meat: '#f6e8d0', count: 15 }), 4, { spin: 12, gap: 1.05 })],
  oyster: [slate, laid(shell('#9a9484', 1.6, { meat: '#cfc6b0', wide: 27, count: 9 }), 4, { spin: 20 })],
  'fish-ball': [porcelain('#e6d2a0', { clear: 26, fat: '#f2dc9c' }), together(laid(ball('#fbf4e4', 1.35), 5), strew([scallions]))],
  'crab-stick': [little.white, laid(strand('#e2553c', { long: 105, thick: 12, curl: 2, finish: 'tender', taper: 0.95, patches: [['#fbf1e4', 0.95, 18, 0.4]] }), 3, { turn: 20, spin: 4 })],
  'dried-shrimp': [wooden(), heap([[strand('#e89a64', { long: 17, thick: 3, curl: 9, finish: 'dry' }), 12]], { under: '#c9844c' })],
  'whey-protein': [glass(['#cfa77c', '#e9cfa8'], { top: '#f6e3c4' }), liquid, WALNUT],

  // Vegetables
  tomato: [little.white, laid(tomato(2), 1)],
  'cherry-tomato': [little.white, heap([[ball('#c9281a', 0.95, 'juicy', 0.02), 12]], { under: '#9a1a0e', reach: 0.78, high: 18 })],
  cucumber: [jade, together(set([cucumberWhole(0.95), 0, 0.3, { turn: 14 }]), within(0.7, few([[cucumber(1), 6]]), 0.1, -0.4))],
  eggplant: [little.light, set([eggplant(0.95), 0, 0, { turn: 24 }])],
  'green-pepper': [little.light, laid(pepper('#608720', 1.9), 1)],
  'bell-pepper': [little.white, laid(pepper('#d33a1a', 1.9), 1)],
  chili: [little.gold, laid(chilli('#c81c10', 2.2), 3, { turn: 20, spin: 14 })],
  cabbage: [light, set([head('#91a739', '#d3e09a', 1.35), 0, 0])],
  'napa-cabbage': [jade, heap([[greens('#c9d67c', '#fbf8e6', 1.25), 12]], { under: '#c9d490', reach: 0.85 })],
  'bok-choy': [white, heap([[greens('#608725', '#fbf8e8', 1.15), 12]], { under: '#7b9633', reach: 0.85 })],
  'rape-greens': [light, heap([[greens('#527c1c', '#d3e4a4', 1.15), 12]], { under: '#6b8725', reach: 0.85 })],
  'choy-sum': [gold, heap([[greens('#5d8722', '#9cc060', 1.15), 12], [seed('#f0cf3a', 2), 5]], { under: '#6b8725', reach: 0.85 })],
  spinach: [blue, heap([[greens('#3e671c', '#97b447', 1.1), 12]], { under: '#4d6d25', reach: 0.85 })],
  'water-spinach': [light, heap([[strand('#86a83c', { long: 120, thick: 4.4, curl: 8 }), 12], [leaf('#4f7a1e', 0.75, { long: 1.5, frill: 0.3 }), 11]], { under: '#5b7722', reach: 0.85 })],
  lettuce: [light, set([head('#97b433', '#c9dc80', 1.3, { frill: 2.2 }), 0, 0])],
  'leaf-lettuce': [jade, heap([[leaf('#7d9b28', 1.35, { long: 1.5 }), 12]], { under: '#779333', reach: 0.8 })],
  celtuce: [white, heap([[coin('#b9d67c', { rim: '#8aa239', size: 0.95, thick: 5 }), 12]], { under: '#a3c468', reach: 0.85 })],
  celery: [light, few([[strand('#a9c44c', { long: 190, thick: 11, curl: 5 }), 16]], { reach: 0.36, along: 18 })],
  'garlic-chives': [white, few([[strand('#4a7a1c', { long: 200, thick: 3.6, flat: 0.4, curl: 10 }), 46]], { reach: 0.46, steep: 0, along: 16 })],
  broccoli: [white, few([[floret('#5a7f20', 1.5), 7]], { reach: 0.6 })],
  cauliflower: [celadon(), heap([[floret('#f3e8c8', 0.95, '#dfe4ac'), 12]], { under: '#d9cf9c' })],
  carrot: [little.light, set([carrot(0.92), 0.1, 0, { turn: 22 }])],
  radish: [blue, few([[coin('#fdfaf2', { rim: '#dfe6c4', size: 1.7, thick: 10 }), 11]], { reach: 0.64 })],
  onion: [little.light, laid(onion('#b8702c', 2), 1)],
  scallion: [light, few([[strand('#5f8a26', { long: 215, thick: 6.5, curl: 7, patches: [['#f3f2dc', 0.9, 90, 0.3]] }), 8]], { reach: 0.26, along: 22 })],
  garlic: [little.gold, laid(garlic(2), 1)],
  ginger: [little.light, set([ginger(1.3), 0, 0, { turn: 12 }])],
  cilantro: [white, heap([[leaf('#628c20', 0.4, { frill: 2.4 }), 12], [strand('#91a740', { long: 56, thick: 1.8 }), 4]], { under: '#5d7c25', reach: 0.8 })],
  'winter-melon': [jade, few([[cube('#e6ecc4', 1.7, { finish: 'juicy' }), 15]], { reach: 0.72 })],
  pumpkin: [dark, few([[chunk('#ea8a1e', 1.9, { finish: 'crisp', flat: 0.7 }), 14]], { reach: 0.68 })],
  kabocha: [little.light, together(set([fruit('#4a6630', 1.75, { high: 0.68, dent: 7, lobes: 10, ribs: 0.05, stem: '#a89468', finish: 'dry', patches: [['#94a468', 0.7, 9, 0.24]] }), -0.3, 0.16]), set([melonSlice('#efa42c', 0.5, { rind: '#4a6630', pale: '#f2b84c', seeds: '#efa42c' }), 0.5, -0.5, { turn: 10 }]))],
  'bitter-melon': [white, heap([[coin('#b9d070', { rim: '#6d8c25', size: 1, face: around(1, 0, 0.5, '#f0ecc4', { deep: 2 }) }), 12]], { under: '#91a740', reach: 0.85 })],
  loofah: [gold, heap([[coin('#e4ecbc', { rim: '#889c33', size: 1.1, thick: 8 }), 12]], { under: '#b9cc86', reach: 0.8 })],
  zucchini: [sand, few([[coin('#e9eebc', { rim: '#5c8428', size: 1.45, thick: 7, face: around(8, 0.42, 0.1, '#d3dc9c') }), 12]], { reach: 0.62 })],
  'lotus-root': [slate, few([[lotusRoot(1.3), 16]], { reach: 0.72 })],
  'water-chestnut': [jade, together(set([fruit('#4a2418', 1, { high: 0.7, stem: '#8a6a3c', shine: 1.2 }), 0.4, 0.4], [fruit('#5c2c1c', 1, { high: 0.7, stem: '#8a6a3c', shine: 1.2 }), 0.62, 0.02]), within(0.6, few([[fruit('#fbf4e4', 0.85, { high: 0.7 }), 8]], { reach: 0.75 }), -0.24, -0.12))],
  'bamboo-shoot': [light, few([[leaf('#ecd592', 1.35, { frill: 0.3, pale: '#fbf0c8' }), 24]], { reach: 0.7 })],
  asparagus: [white, few([[strand('#7a9a34', { long: 195, thick: 8.4, curl: 3, taper: 0.5 }), 16]], { reach: 0.36, along: 16 })],
  okra: [jade, few([[strand('#7a9a30', { long: 112, thick: 12, curl: 6, taper: 0.2 }), 18]], { reach: 0.56, along: 20 })],
  'green-beans': [white, few([[strand('#6a922a', { long: 150, thick: 6.4, curl: 9 }), 44]], { reach: 0.46, along: 14 })],
  'long-beans': [gold, heap([[strand('#5d7c25', { long: 70, thick: 4.4, curl: 8 }), 12]], { under: '#556d25', reach: 0.8 })],
  peas: [porcelain(), grains('#87a42d', 1.1, { long: 7.4, wide: 7.2, finish: 'crisp' })],
  'broad-beans': [ocean(), grains('#a5b844', 1.5, { long: 10, wide: 7.4, finish: 'crisp' })],
  'mung-sprouts': [white, heap([[strand('#fbf6e6', { long: 66, thick: 3, curl: 18 }), 12], [bean('#e3d070', 0.65), 4]], { under: '#e6deba', reach: 0.82 })],
  'soy-sprouts': [gold, heap([[strand('#fbf1d6', { long: 66, thick: 3.2, curl: 18 }), 12], [bean('#efc234', 1.05), 6]], { under: '#e0cc92', reach: 0.82 })],
  shiitake: [light, few([[mushroom('#6f4424', '#e3cfa8', 1.6), 14]], { reach: 0.7 })],
  mushroom: [jade, few([[mushroom('#f3e9d4', '#efe0c4', 1.6), 14]], { reach: 0.7 })],
  enoki: [white, few([[strand('#fbf0d2', { long: 170, thick: 2.7, curl: 6 }), 70], [bean('#f3dca4', 0.7, { wide: 8 }), 16]], { reach: 0.46, steep: 0, along: 18 })],
  'oyster-mushroom': [slate, few([[mushroom('#a89a8a', '#e9dcc6', 1.6), 14]], { reach: 0.7 })],
  'king-mushroom': [light, few([[strand('#f0dfba', { long: 165, thick: 20, curl: 4, finish: 'tender', taper: 0.7 }), 4]], { reach: 0.44, along: 18 })],
  'wood-ear': [white, heap([[ruffle('#3a2420'), 12]], { under: '#2c1a16', reach: 0.84 })],
  'white-fungus': [lacquer(), heap([[ruffle('#f3e0b0', 1.1, { wild: 1.4 }), 12]], { under: '#dcc288' })],
  kelp: [gold, heap([[strand('#435222', { long: 92, thick: 8, flat: 0.22, curl: 20, finish: 'glazed' }), 12]], { under: '#323e19', reach: 0.8 })],
  'dried-seaweed': [white, heap([[ruffle('#26302a', 1.3), 12]], { under: '#1c2420', reach: 0.7 })],
  konjac: [blue, few([[cube('#a8a090', 1.6, { finish: 'wet' }), 16]], { reach: 0.72 })],
  'pickled-mustard': [lacquer(), heap([[strand('#9c9434', { long: 40, thick: 4.4, finish: 'glazed' }), 12], [seed('#c3220f', 1.4), 5]], { under: '#7a7428' })],
  'pickled-greens': [ink(), heap([[leaf('#8f8a2c', 1, { finish: 'glazed' }), 12]], { under: '#6a661e' })],
  kimchi: [slate, together(heap([[leaf('#c9381a', 1.15, { finish: 'glazed', pale: '#f6d9a8' }), 12]], { under: '#a8260e', reach: 0.8 }), strew([sesame]))],

  // Fruit
  apple: [little.white, laid(apple('#c9a83c', '#a8141a', 2), 1)],
  pear: [little.jade, laid(pear(1.85), 1, { turn: -30 })],
  banana: [little.gold, laid(banana(0.92), 1, { turn: 8 })],
  orange: [little.blue, set([orange('#ec7a12', 1.45), -0.36, 0.12], [citrus('#ec7a12', 1.35), 0.5, -0.3, { turn: 12 }])],
  mandarin: [little.gold, laid(orange('#ee861a', 1.3), 2, { gap: 1.25 })],
  'small-mandarin': [little.jade, laid(orange('#ec7c14', 0.92), 5, { gap: 1.05 })],
  pomelo: [little.light, laid(citrus('#e6d26a', 2, '#f2a890'), 2, { spin: 20 })],
  grapes: [little.white, set([grapes(undefined, 1), 0.06, 0, { turn: 14 }])],
  'shine-muscat': [little.clay, set([grapes('#a3b83c', 1), 0.06, 0, { turn: 14 }])],
  watermelon: [little.jade, set([melonSlice(undefined, 1.15), 0, -0.1])],
  melon: [little.light, set([halved('#b3ac6a', '#f4a650', '#ec8c2c', 1.75, { hollow: 0.44, seeds: '#f6e2ac', count: 46 }), -0.04, 0])],
  strawberry: [clay, laid(strawberry(0.95), 8, { spin: 60, gap: 0.95 })],
  kiwi: [little.white, laid(kiwi(1.7), 2, { spin: 30 })],
  peach: [little.clay, laid(peach(2), 1)],
  plum: [little.blue, laid(fruit('#6a1c34', 1.15, { dent: 4, stem: '#6a5c34', patches: [['#b58a9c', 0.5, 18, 0.3]], also: (x, y, z, look) => (look.bump -= 3 * between(3, 0, Math.abs(x)) * between(-10, 10, -y)) }), 3, { gap: 1.05 })],
  loquat: [little.jade, laid(fruit('#efa436', 0.95, { high: 1.12, stem: '#7a6438', rough: 0.4, shine: 0.6, lie: 0.9 }), 5, { spin: 70 })],
  mango: [little.gold, laid(mango(1.9), 1, { turn: 24 })],
  papaya: [little.light, set([halved('#d9a02c', '#ec7a24', '#e0621c', 1.45, { long: 1.6, hollow: 0.52, thin: 0.22, count: 44 }), 0, 0, { turn: 20 }])],
  'passion-fruit': [little.white, set([halved('#5c2440', '#f3dccb', '#eba41c', 1.35, { hollow: 0.78, count: 26 }), -0.36, 0.16], [halved('#5c2440', '#f3dccb', '#eba41c', 1.35, { hollow: 0.78, count: 26 }), 0.38, -0.14])],
  pomegranate: [white, together(set([fruit('#bf3a2c', 1.95, { high: 0.92, leaves: '#b5482c', stem: { count: 6, long: 13, wide: 5, bend: -9 }, patches: [['#e3a04c', 0.6, 20, 0.3]] }), -0.34, 0.2]), within(0.5, heap([[bean('#a3121c', 1.15, { long: 8, wide: 6, finish: 'juicy' }), 20]], { under: '#7a0c14', high: 12 }), 0.4, -0.36))],
  pineapple: [little.light, set([pineapple(1.05), -0.2, -0.1, { turn: 10 }])],
  cherry: [little.white, laid(cherries(1.05), 4, { spin: 75, gap: 1.1 })],
  'red-cherry': [little.jade, laid(cherries(1.2, '#4a0a14'), 4, { spin: 75, gap: 1.1 })],
  blueberry: [little.gold, heap([[berry(undefined, 0.9), 12]], { under: '#2c3454', reach: 0.78, high: 22 })],
  lychee: [jade, few([[rough('#b5342f', 1.45, { spikes: 2, wide: 5 }), 8]], { reach: 0.6 })],
  longan: [white, few([[ball('#b5864a', 1.25, 'dry', 0.02), 15]], { reach: 0.74 })],
  'dried-longan': [little.dark, few([[ball('#a87a44', 1, 'dry', 0.04), 9], [bean('#5c2c16', 1.8, { finish: 'glazed', bumps: [[5, 1.8]] }), 6]], { reach: 0.62 })],
  mangosteen: [little.gold, laid(fruit('#4a1a34', 1.25, { high: 0.9, leaves: '#8a9a4c', stem: { count: 4, long: 15, wide: 8, bend: 3 } }), 4, { gap: 1.05 })],
  durian: [light, laid(rough('#9aa03c', 4.3, { spikes: 11, wide: 6.4, high: 0.85 }), 1)],
  jackfruit: [little.white, laid(bean('#f0b928', 3.1, { long: 11, wide: 7, finish: 'juicy' }), 5, { spin: 40, turn: 30, gap: 0.95 })],
  'dragon-fruit': [blue, few([[dragonFruit(1.7), 4]], { reach: 0.6 })],
  lemon: [little.white, set([lemon(1.5), -0.3, 0.14, { turn: 20 }], [citrus('#f0c61e', 1.5, '#f9e58a'), 0.44, -0.26])],
  persimmon: [little.gold, laid(persimmon(2), 1)],
  avocado: [little.jade, laid(avocado(1.35), 2, { turn: 14, spin: 18 })],
  hawthorn: [wooden(), heap([[fruit('#b01a14', 0.6, { patches: [['#f0c48a', 0.7, 3, 0.14]] }), 12]], { under: '#7a120e' })],
  jujube: [porcelain(), heap([[bean('#7a1a14', 2, { long: 10, wide: 7, finish: 'glazed' }), 12]], { under: '#5c120c' })],
  'winter-jujube': [little.white, few([[fruit('#aab04a', 0.8, { blush: '#8a2c1a', blushed: 0.9, high: 0.95 }), 12]], { reach: 0.62 })],
  goji: [celadon(), grains('#c9321a', 0.9, { long: 9, wide: 4, finish: 'glazed' })],
  raisins: [wooden(), grains('#6f4824', 1, { long: 9, wide: 6, finish: 'glazed', bumps: [[4, 1.4]] })],

  // Milk
  milk: [glass(['#fbf6ea', '#fdf9f0'], { top: '#fefbf4' }), liquid, WALNUT],
  'skim-milk': [glass(['#f6f5ef', '#f9f8f3'], { straw: '#476a84' }), liquid, WALNUT],
  yogurt: [porcelain('#fbf6ea', { clear: 1 }), together(set([strawberry(0.95), 0.34, 0.2, { turn: 40 }], [strawberry(0.9), 0.46, -0.24, { turn: 160 }]), within(0.5, few([[berry(undefined, 1.05), 9]]), -0.3, -0.05))],
  'greek-yogurt': [ocean('#fcf7ec', { clear: 1 }), set([dollop('#fdf8ee', 1.3), 0, 0])],
  'plain-yogurt': [wooden('#fdf9f0', { clear: 1 }), liquid],
  cheese: [little.light, set([cheeseWedge, 0, 0, { turn: 12, size: 1.2 }])],
  mozzarella: [little.gold, together(laid(ball('#fdf7e8', 1.7), 3), strew([[leaf('#527c1c', 0.55), 3]]))],
  cream: [lacquer('#fdf6e4', { clear: 1 }), set([dollop('#fdf7e8', 1.35), 0, 0])],
  butter: [little.white, set([butterBlock, 0, 0, { turn: 20, size: 1.35 }])],
  'condensed-milk': [ink('#f6e3b8', { clear: 1 }), liquid],
  'milk-powder': [wooden(), set([powder('#fbecc6'), 0, 0])],

  // Nuts and sweets
  peanut: [light, few([[strand('#cf9f5c', { long: 46, thick: 10.5, curl: 3, finish: 'dry', bumps: [[4, 0.9]] }), 34]], { reach: 0.7 })],
  'boiled-peanuts': [celadon(), heap([[strand('#b98a50', { long: 44, thick: 10.5, curl: 3, finish: 'glazed', bumps: [[4, 1.3]] }), 14]], { under: '#8a5f30', high: 26 })],
  walnut: [porcelain(), grains('#c4935a', 2.6, { long: 9.4, wide: 8.4, bumps: [[8, 2.6], [3, 0.7]], also: seam })],
  almond: [celadon(), grains('#a8602c', 1.5, { long: 10, wide: 5.6 })],
  cashew: [ocean(), heap([[strand('#ecd09a', { long: 23, thick: 6.4, curl: 17, finish: 'dry' }), 12]], { under: '#c9a062' })],
  'sunflower-seeds': [ink(), grains('#3a3430', 1.1, { long: 10, wide: 4.4, patches: [['#f0e8d8', 0.9, 5, 0.35]] })],
  chestnut: [gold, few([[fruit('#5c2c14', 0.95, { high: 0.85, taper: 0.35, shine: 1.4, rough: 0.15 }), 8]], { reach: 0.6 })],
  'black-sesame': [porcelain(), grains('#241f1e', 0.62, { long: 7, wide: 4 })],
  'lotus-seed': [lacquer(), grains('#f0dfb4', 1.2, { long: 8, wide: 7 })],
  biscuit: [little.gold, laid(coin('#e3b064', { rim: '#c98a3c', size: 1.75, thick: 5, finish: 'baked', face: around(8, 0.55, 0.07, '#8a5220', { deep: 2 }) }), 4, { spin: 20, gap: 0.9 })],
  'potato-chips': [lacquer(), heap([[chip(undefined, 1.2), 12]], { under: '#c98a2c', high: 34 })],
  popcorn: [red, heap([[popcorn(1.15), 12]], { under: '#f0d694', high: 44 })],
  chocolate: [little.clay, set([chocolateBar(1.1), 0, 0, { turn: 20 }])],
  'ice-cream': [ocean(), laid(scoop('#f6e0b0', 1.45), 2, { gap: 0.95 })],
  'red-bean-paste': [celadon(), heap([[crumb('#5c1a18', 2.4), 12]], { under: '#4a1412', high: 30 })],

  // Drinks
  water: [glass(['#dbe4e0', '#e9efe9'], { clear: true }), liquid, WALNUT],
  'soy-milk': [ocean('#fbf0d2', { clear: 1 }), liquid],
  coffee: [cup('#2c140a'), liquid],
  tea: [cup('#b5661c', { colour: '#a9ba9a' }), liquid],
  'orange-juice': [glass(['#ec7c0e', '#f39a24'], { straw: '#60874e' }), liquid],
  'coconut-water': [little.jade, set([coconut(1.3), 0, 0])],
  cola: [glass(['#1f0c06', '#4a2010'], { ice: true, straw: '#c3321e' }), liquid],
  'diet-cola': [glass(['#1f0c06', '#4a2010'], { ice: true }), set([citrus('#f0c61e', 0.85, '#f9e58a'), 0.1, -0.2])],
  beer: [glass(['#d98a14', '#efb032'], { top: '#fdf6e4', wide: 52, bubbles: true }), liquid],
  'red-wine': [goblet('#4a0812'), liquid],
  'rice-wine': [shot(['#a8561a', '#c97a26']), liquid],
  baijiu: [shot(['#dbe4e0', '#e9efe9'], { clear: true }), liquid, WALNUT],
  sake: [shot(['#e6e6cc', '#f0f0dc'], { clear: true }), liquid, WALNUT],

  // Seasoning
  oil: [porcelain('#e0a01a', { clear: 22 }), liquid],
  'sesame-oil': [porcelain('#8f4410', { clear: 14 }), liquid],
  'olive-oil': [celadon('#9c9a1c', { clear: 22 }), few([[bean('#6f7a24', 2.4, { finish: 'glazed' }), 5]], { reach: 0.5 })],
  lard: [ink('#fbf7ee', { clear: 1 }), set([dollop('#fcf9f2', 1.1), 0, 0])],
  salt: [ocean(), set([powder('#fdfaf4'), 0, 0])],
  bouillon: [celadon(), grains('#e6c46a', 0.5, { long: 6, wide: 5 })],
  sugar: [little.clay, few([[cube('#fdf9f0', 1.1, { finish: 'dusty', sharp: 22 }), 14]], { reach: 0.56 })],
  'brown-sugar': [little.gold, few([[cube('#8a4a1e', 1.2, { finish: 'dusty', sharp: 18 }), 13]], { reach: 0.56 })],
  honey: [porcelain('#c47a0c', { clear: 30 }), liquid],
  'soy-sauce': [porcelain('#240c04', { clear: 4 }), liquid],
  'oyster-sauce': [lacquer('#42180a', { clear: 1 }), liquid],
  vinegar: [celadon('#3a1608', { clear: 7 }), liquid],
  'chilli-oil': [porcelain('#b5260a', { clear: 6, fat: '#e8601c' }), strew([[seed('#7a140a', 2.1), 90], sesame])],
  'chili-bean-paste': [ink(), heap([[bean('#a8341a', 1.1, { finish: 'glazed' }), 12], [seed('#f0a83c', 1.6), 8]], { under: '#7a1a08' })],
  'sweet-bean-paste': [porcelain('#4a1f0e', { clear: 1 }), set([dollop('#4f2410', 0.9), 0, 0])],
  'fermented-tofu': [little.white, few([[cube('#c9653c', 1.35, { finish: 'wet', bumps: [[4, 0.9]] }), 6]], { reach: 0.46 })],
  'sesame-paste': [lacquer('#b07c40', { clear: 1 }), liquid],
  'peanut-butter': [little.light, set([dollop('#c98c48', 1), 0, 0])],
  ketchup: [porcelain('#b81a0c', { clear: 1 }), set([dollop('#c3200f', 0.8), 0, 0])],
  mayonnaise: [ocean('#fbeec4', { clear: 1 }), set([dollop('#fbeec4', 1.1), 0, 0])],
  jam: [porcelain('#8f0e1c', { clear: 3 }), float([[strawberry(0.62), 5]], { share: 0.3 })],
  'dried-chili': [wooden(), heap([[chilli('#8f140c', 1.5), 12]], { under: '#5c0e08' })],
  'hotpot-base': [ink('#a8200a', { clear: 5, fat: '#e0601c' }), together(float([[chilli('#8f140c'), 12]], { share: 0.3 }), strew([[seed('#5c2c14', 1.8), 30]]))],
  'curry-roux': [little.slate, laid(block([30, 23, 11], '#a3621c', { finish: 'creamy', sharp: 9, shine: 0.8 }), 4, { turn: 14, spin: 5 })],
  'coconut-milk': [celadon('#fdf9f0', { clear: 1 }), liquid],
};
