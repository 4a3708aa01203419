// Street food, fast food, salads, drinks, pastry and sweets.
import { block, cutOpen } from './dough.mjs';
import { cup, glass } from './drinks.mjs';
import { eggHalf } from './eggsAndTofu.mjs';
import { burger, hotDog, pizzaSlice, wrap } from './fastFood.mjs';
import { avocado, berry, citrus, kiwi, strawberry } from './fruit.mjs';
import { ball, chunk, crumb, cut, drumstick, skewer, slab, wing } from './meat.mjs';
import { few, heap, rice, set, strew, together, within } from './place.mjs';
import {
  around,
  bean,
  carrotCoin,
  chilli,
  coin,
  cucumber,
  cube,
  floret,
  leaf,
  ring,
  seed,
  strand,
  wedge,
} from './plants.mjs';
import { prawn } from './sea.mjs';
import {
  blue,
  celadon,
  clay,
  fried,
  garlic,
  gold,
  herbs,
  ink,
  lacquer,
  laid,
  little,
  ocean,
  ochre,
  pileOf,
  porcelain,
  red,
  redRings,
  scallions,
  sesame,
  slate,
  swimming,
  white,
  wooden,
} from './servings.mjs';
import { between, linear, tint } from './surfaces.mjs';
import {
  cakeSlice,
  candy,
  cookie,
  creamPuff,
  croissant,
  crusted,
  doughnut,
  eggTart,
  flan,
  lolly,
  pressedCake,
  sweetBun,
  waffle,
} from './sweets.mjs';
import { board, clayPot, pan } from './tableware.mjs';
import { eggplant } from './vegetables.mjs';

/**
 * `board` gives back a maker, so this draws nothing yet. It is made once here and shared by the
 * rows that name it, which means that a new colour changes the board under all of them, from the
 * cold noodles to the beef burger.
 */
const light = board('#d3ad7c');
/**
 * Not the same as `little.dark`, which comes from the servings and carries the wings and the fruit
 * pie. This one is a full-sized board, 170 in radius by default, and lies under the pizza.
 */
const dark = board('#8f6238');
/**
 * Takes the food's place in rows where the cup or glass already holds all there is to see. A row
 * gives its dish first and its food second, and the foods here are the results of helpers such as
 * `set` and `strew`. A function that does nothing fits that place without a special case. It also
 * keeps `WALNUT` third in the rows that have it. Drinks with something on top, such as the lemon
 * tea with its slice, name that food instead.
 */
const liquid = () => {};
/** White on white wouldn't be seen. */
const WALNUT = 2;
/**
 * A piece and how many of it, in the form that `heap` takes in its list. The chicken, vegetable
 * and tuna salads all put this very array first in their heaps, so another leaf or count here
 * changes the three together. The Caesar and quinoa salads have leaves of their own and aren't
 * touched by it.
 */
const greenery = [leaf('#89a131', 1), 12];
/**
 * Makes one kind of strawberry, in spite of the plural; how many there are is up to the row. The
 * fruit salad pairs it with 5, while the yogurt bowl and the waffle set down a single one. In the
 * cream cake it is handed to the slice as its topping. Only the size is passed on, so everything
 * else about the berry stays at the defaults of `strawberry`.
 */
const strawberries = (size) => strawberry(size);
/**
 * Lays `count` copies of one skewer side by side, evenly about the middle, each a little further
 * right and lower than the one before. For 5, x goes from -0.1 to 0.1 in steps of 0.05, and y from
 * 0.54 down to -0.54 in steps of 0.27. The step in y is 1.35 divided by the count, so more skewers
 * move closer together and the whole never spreads wider than 1.35. A single one lies at 0, 0. The
 * entries are spread because `set` takes each as an argument of its own.
 */
const sticks = (one, count, turn = 20) =>
  set(
    ...Array.from({ length: count }, (_, i) => [
      one,
      (i - (count - 1) / 2) * 0.05,
      ((count - 1) / 2 - i) * (1.35 / count),
      { turn },
    ]),
  );
/**
 * Five browns close to each other, so that the pieces on a skewer don't look like copies. The
 * number of colours is the number of pieces on each skewer; how many skewers there are is the
 * separate 5 in the row for lamb skewers. That row builds one skewer from this list and `sticks`
 * repeats it, so the browns come in the same order on each. A colour added here makes the row of
 * meat longer, and the skewer's `long` of 270 may then have to grow with it.
 */
const lambPieces = ['#7a3c1e', '#86441f', '#6f3418', '#8a4a26', '#74381c'].map((colour) =>
  chunk(colour, 1.1, { finish: 'cooked' }),
);

// One line for each food, so that the table can be read down.
// oxfmt-ignore
export const treats = {
  // Hot pot, street food
  tangyuan: [ink('#d3b48a', { clear: 30 }), laid(ball('#fdf8ec', 1.45), 6, { gap: 1 })],
  'jiuniang-balls': [celadon('#f6ecd0', { clear: 22 }), swimming([[ball('#fdf8ec', 0.7), 12], [crumb('#f6d478', 1.5, 'tender'), 4]], [[bean('#c9321a', 0.9, { wide: 4 }), 12]], 0.5)],
  'mutton-hotpot': [ochre('#e6cf9c', { clear: 26, fat: '#f2dc9c' }), swimming([[cut('#a8604a', 1.35, { fat: '#f6dcc0' }), 12], [leaf('#97ab33', 0.85), 4], [cube('#fbf4e2', 1), 3]], [scallions], 0.85)],
  'spicy-hotpot': [lacquer('#99200a', { clear: 5, fat: '#e0601c' }), swimming([[cut('#94502e', 1), 7], [ball('#fbf2e0', 0.9), 5], [chilli(), 9], [coin('#f0dc9c', { size: 0.85 }), 4]], [[seed('#5c2c14', 1.8), 40], scallions], 0.7)],
  oden: [clayPot('#cf9f58', { clear: 26 }), together(swimming([[coin('#fbf4e0', { rim: '#efe0bc', size: 1.1, thick: 15, lean: 0.3 }), 4], [ball('#f0d9a8', 1.05), 4], [cube('#d0913c', 1.1, { finish: 'fried' }), 4], [eggHalf(1.05, { white: '#e9c898' }), 2]], [], 0.72), set([skewer([ball('#fbf2e0', 0.9), ball('#e59a84', 0.9), ball('#fbf2e0', 0.9)], { long: 190, gap: 35 }), 0.1, -0.1, { turn: 34 }]))],
  'lamb-skewers': [slate, together(sticks(skewer(lambPieces, { long: 270, gap: 31 }), 5, 14), strew([[seed('#d9a040', 1.3), 60], [seed('#b5280f', 1.3), 36]]))],
  'grilled-wings': [little.dark, together(laid(wing('#a8541a', 1.65), 2, { turn: 10, spin: 30 }), strew([sesame, [seed('#b5280f', 1.3), 20]]))],
  'grilled-eggplant': [slate, together(set([eggplant(1.25), 0, 0, { turn: 14 }]), within(0.5, strew([[crumb('#f3e0a8', 0.9), 110], [ring(), 16], [ring('#c3220f', 0.9), 12]], { reach: 0.95 }), 0.12, 0.04))],
  'grilled-cold-noodles': [light, together(set(...[0.4, 0.13, -0.14, -0.41].map((y, i) => [strand('#c9823a', { long: 128, thick: 17, flat: 0.5, curl: 2, finish: 'glazed', taper: 0.95 }), 0, y, { turn: 12 + i }])), strew([scallions, herbs, [seed('#b5280f', 1.6), 40], sesame]))],
  'stinky-tofu': [lacquer(), together(fried('#7a220c', [[cube('#2f2a24', 1.45, { finish: 'fried' }), 12]], [], { share: 0.9 }), strew([garlic, redRings, herbs]))],
  takoyaki: [light, together(laid(ball('#c98436', 1.6, 'fried', 0.08), 6, { gap: 0.9 }), strew([[strand('#5c2410', { long: 44, thick: 3, finish: 'wet' }), 16], [strand('#fdf3d2', { long: 44, thick: 2 }), 16], [leaf('#5b7725', 0.2), 26]]))],
  'chicken-cutlet': [light, set([slab('#cf8a34', 1.9, { finish: 'fried', thick: 13, bumps: [[6, 2.4], [2.6, 1.2]] }), 0, 0, { turn: 14 }])],
  'candied-hawthorn': [clay, set([skewer([0, 1, 2, 3, 4, 5].map(() => ball('#b5140e', 1.1, 'wet', 0.03)), { long: 300, gap: 39 }), 0, 0, { turn: 24 }])],
  'beef-balls': [ink('#d3a860', { clear: 24, fat: '#efc46a' }), together(laid(ball('#94583a', 1.4, 'cooked', 0.07), 5), strew([scallions, herbs]))],
  'fish-tofu': [little.clay, laid(block([23, 23, 15], '#f2d89c', { sharp: 8, patches: [['#c98a34', 0.75, 13, 0.36]] }), 5, { turn: 20, spin: 16 })],
  'starch-sausage': [little.sand, together(set([skewer([strand('#c4553a', { long: 148, thick: 17, curl: 0, finish: 'fried', taper: 0.85, also: (along, y, z, look) => { const gash = between(4, 2, Math.abs(((along + y * 0.7) % 24) - 12)) * between(2, 8, z); look.bump -= gash * 4; tint(look, linear('#f0b48c'), gash * 0.7); } })], { long: 250 }), 0, 0, { turn: 24 }]), strew([[seed('#b5280f', 1.3), 18], [seed('#d9a040', 1.2), 18]], { reach: 0.5 }))],
  'sesame-dip': [porcelain('#b07c40', { clear: 1, radius: 112, high: 70 }), within(0.8, together(strew([scallions, herbs]), set([crumb('#b5320f', 2.4), 0.2, 0.1], [crumb('#b5320f', 2.1), 0.32, 0])))],
  'oil-dip': [ink('#c98a1c', { clear: 16, radius: 112, high: 70 }), strew([[seed('#f3e6c4', 2.2), 60], scallions, herbs])],
  'spicy-strips': [little.white, heap([[strand('#b8381c', { long: 76, thick: 6.4, flat: 0.7, curl: 12, finish: 'glazed', patches: [['#e2842c', 0.6, 10, 0.32]] }), 12], [seed('#7a120a', 1.6), 9]], { under: '#8f200c', reach: 0.8, high: 20 })],
  'spicy-konjac': [little.jade, heap([[strand('#c9b08a', { long: 50, thick: 7, flat: 0.6, curl: 9, finish: 'wet' }), 12], [seed('#c3220f', 1.9), 9]], { under: '#a8622c', reach: 0.74, high: 18 })],
  'beef-jerky': [little.light, together(few([[strand('#5c2616', { long: 68, thick: 13, flat: 0.5, curl: 5, finish: 'dry', taper: 0.9, bumps: [[6, 1.8]], shine: 0.9 }), 11]], { reach: 0.6 }), strew([sesame], { reach: 0.6 }))],
  'pork-jerky': [little.gold, together(laid(block([52, 40, 3.6], '#a8281a', { finish: 'glazed', sharp: 6, bumps: [[9, 1.6], [3, 0.6]] }), 2, { turn: 18, spin: 16, gap: 0.9 }), strew([sesame], { reach: 0.5 }))],
  'dried-squid': [little.slate, heap([[strand('#e6c890', { long: 84, thick: 3, curl: 16, finish: 'dry' }), 14]], { under: '#c9a060', reach: 0.8, high: 24 })],
  'broad-bean-crisps': [celadon(), heap([[bean('#c98c38', 1.7, { long: 10, wide: 6.8, finish: 'fried' }), 30]], { under: '#94601c', high: 22 })],
  tteokbokki: [pan(), together(fried('#a82408', [[strand('#e0481c', { long: 70, thick: 9.4, curl: 6, finish: 'glazed', taper: 0.9 }), 12], [coin('#efbc7c', { size: 0.95 }), 3]], [sesame, scallions]), set([eggHalf(1.05), 0.3, 0.2, { turn: 30 }]))],
  'spicy-potatoes': [blue, together(heap([[strand('#e6ae40', { long: 56, thick: 6.8, curl: 6, finish: 'fried' }), 12]], { under: '#cf8a2c' }), strew([[seed('#b5280f', 1.7), 70], sesame, herbs, scallions]))],
  'cold-jelly': [porcelain(), fried('#99260c', [[strand('#f3ecd8', { long: 70, thick: 7, curl: 8, finish: 'wet' }), 12]], [[bean('#cf9450', 0.8), 12], [seed('#a81f0e', 2), 40], scallions])],
  'ice-jelly': [ocean('#86481c', { clear: 12 }), swimming([[cube('#f0e4cc', 1.1, { finish: 'wet' }), 8], [cube('#d3301c', 0.85, { finish: 'juicy' }), 5]], [[bean('#5c2c1c', 0.8), 10], [bean('#cf9450', 0.8), 12], sesame], 0.6)],

  // Fast food and salads
  'beef-burger': [light, set([burger(1.42), 0, -0.24])],
  'chicken-burger': [red, set([burger(1.42, { meat: slab('#c98434', 1.5, { finish: 'fried', thick: 12, long: 1 }), cheese: '#f6dc9a' }), 0, -0.24])],
  pizza: [dark, set([pizzaSlice(1.02), -0.55, 0.04, { turn: -12 }], [pizzaSlice(1.02), 0.55, 0.08, { turn: 12 }])],
  'chicken-wrap': [blue, set([wrap(1.5), 0.04, 0, { turn: 42 }])],
  'hot-dog': [gold, set([hotDog(1.08), 0, 0, { turn: 18 }])],
  'french-fries': [red, heap([[strand('#eab242', { long: 74, thick: 5, curl: 3, finish: 'fried', taper: 0.98, bumps: [[4, 0.5]] }), 12]], { under: '#d9942c', high: 42, reach: 0.76 })],
  'candied-sweet-potato': [gold, fried('#c9740f', [[chunk('#e0861c', 1.35, { finish: 'wet' }), 12]], [sesame], { reach: 0.82 })],
  'fried-chicken': [little.red, set([drumstick('#c07a26', 1.35, 'fried'), 0.04, 0, { turn: -24 }])],
  'chicken-nuggets': [ochre(), heap([[chunk('#c98436', 0.95, { finish: 'fried' }), 12]], { under: '#a8601c', high: 30 })],
  'chicken-salad': [wooden(), together(heap([greenery, [wedge(), 4], [cucumber(0.95), 5]], { under: '#758c25', high: 18 }), within(0.56, few([[skinnedChicken(), 9]], { reach: 0.9 }), -0.1, 0), set([eggHalf(1), 0.56, 0.2, { turn: 30 }], [eggHalf(1), 0.5, -0.24, { turn: 100 }]), strew([[bean('#f2bc30', 0.85, { wide: 7 }), 14]]))],
  'vegetable-salad': [wooden(), heap([greenery, [leaf('#a5b844', 0.9), 5], [wedge(), 6], [cucumber(0.95), 6], [ring('#7a3a66', 1.7), 5], [bean('#f2bc30', 0.85, { wide: 7 }), 9]], { under: '#758c25' })],
  'tuna-salad': [ocean(), together(heap([greenery, [wedge(), 5], [bean('#2c2430', 1, { wide: 7.6, finish: 'glazed' }), 4]], { under: '#758c25', high: 18 }), within(0.46, heap([[chunk('#d9a884', 0.8, { finish: 'cooked', flat: 0.6 }), 12]], { share: 0.85 }), -0.06, 0), set([eggHalf(1), 0.56, 0.2, { turn: 30 }], [eggHalf(1), 0.5, -0.24, { turn: 100 }]))],
  'caesar-salad': [wooden(), together(heap([[leaf('#8fac3c', 1.25), 12]], { under: '#6a8725' }), within(0.72, few([[chunk('#e3bc80', 1.1, { finish: 'cooked', flat: 0.6 }), 7], [cube('#d09440', 0.85, { finish: 'fried' }), 9], [coin('#f6e2a0', { size: 0.75, thick: 1.4, finish: 'tender' }), 8]])))],
  'tofu-grain-bowl': [celadon(), together(rice({ colour: '#d9b98c', also: '#a8744c', high: 26 }), pileOf([cube('#f6e6c0', 0.95), 12], -0.1, 0.5, 0.42), pileOf([floret('#5a7f20', 0.8), 12], 0.56, 0.1, 0.36), pileOf([bean('#8fb02d', 1.1), 12], 0.2, -0.56, 0.32), pileOf([bean('#f6c83c', 0.95, { wide: 6.6 }), 12], -0.36, -0.46, 0.3), pileOf([strand('#ea7a1c', { long: 38, thick: 3 }), 16], -0.64, 0.02, 0.3), strew([sesame]))],
  'poke-bowl': [ink(), together(rice({ high: 28 }), pileOf([cube('#ee7038', 0.85, { finish: 'raw' }), 12], -0.4, 0.34, 0.4), pileOf([coin('#d6d27a', { rim: '#87962c', size: 0.75, thick: 4, finish: 'juicy' }), 9], 0.42, 0.42, 0.36), pileOf([bean('#93b02d', 1.15), 12], 0.62, -0.14, 0.3), pileOf([bean('#f2bc30', 0.95, { wide: 7 }), 12], 0.14, -0.56, 0.32), pileOf([cucumber(0.7), 8], -0.48, -0.34, 0.34), strew([sesame]))],
  'quinoa-salad': [celadon(), together(heap([[bean('#dcc088', 0.62, { long: 5.4, wide: 5.2 }), 40], [bean('#99482c', 0.62, { long: 5.4, wide: 5.2 }), 12], [leaf('#89a131', 0.7), 3], [wedge(undefined, undefined, 0.8), 2]], { under: '#c9a468' }), set([avocado(0.7), 0.1, 0.04, { turn: 20 }], [prawn(0.95), -0.5, -0.2]))],
  'shrimp-grain-bowl': [celadon(), together(rice({ colour: '#dcc0a4', also: '#7a3a44', high: 26 }), pileOf([prawn(0.95), 8], -0.34, 0.16, 0.46), set([floret('#5a7f20', 1.05), 0.46, 0.42], [floret('#5a7f20', 0.95), 0.66, 0.06], [eggHalf(1), 0.42, -0.4, { turn: 30 }]), pileOf([carrotCoin(0.8), 8], -0.1, -0.62, 0.28))],

  // Fruit, drinks
  'fruit-cup': [porcelain(), heap([[cube('#d3301c', 1.05, { finish: 'juicy' }), 7], [cube('#f0a828', 1.05, { finish: 'juicy' }), 7], [cube('#b9d070', 1.05, { finish: 'juicy' }), 5], [berry(undefined, 0.95), 5], [ball('#4a2146', 0.7, 'juicy', 0), 4]], { under: '#e0a04c' })],
  'fruit-salad': [celadon('#fbf6ea', { clear: 1 }), heap([[strawberries(0.6), 5], [kiwi(0.75), 5], [coin('#f9eabc', { rim: '#f0d894', size: 0.85, thick: 6, finish: 'juicy' }), 5], [berry(undefined, 0.95), 4]], { share: 0.8 })],
  'tinned-peaches': [celadon('#f2b84c', { clear: 30 }), swimming([[coin('#f2a02c', { rim: '#ea8a1c', size: 1.6, thick: 9, finish: 'juicy', oval: 0.8, face: around(1, 0, 0.36, '#d97a1c', { deep: 3 }) }), 6]], [], 0.66)],
  'yogurt-bowl': [celadon('#fdf8ec', { clear: 1 }), together(pileOf([bean('#cfa060', 1.1, { finish: 'dry' }), 12], 0.44, 0.24, 0.38), pileOf([coin('#f9eabc', { rim: '#f0d894', size: 0.75, thick: 5, finish: 'juicy' }), 9], -0.44, 0.26, 0.36), pileOf([berry(undefined, 0.8), 9], 0, -0.42, 0.32), set([strawberries(0.6), 0.52, -0.28, { turn: 30 }]))],
  'sweet-soy-milk': [glass(['#f3e0b4', '#f9edcb'], { top: '#fdf4da' }), liquid, WALNUT],
  'milk-tea': [glass(['#a8703c', '#c9965c', '#d9ae7c'], { pearls: true, straw: '#c3321e' }), liquid],
  latte: [cup('#99561f', { art: 'leaf', foam: '#fdf3de' }), liquid],
  cappuccino: [cup('#a8662c', { colour: '#a8482c', art: 'heart', foam: '#fdf3de' }), liquid],
  'coconut-latte': [glass(['#fbf3e2', '#e0c29a', '#7a441c', '#42200e'], { ice: true }), liquid],
  'lemon-tea': [glass(['#a8460c', '#cf7414'], { ice: true, straw: '#f0c61e' }), set([citrus('#f0c61e', 0.95, '#f9e58a'), 0.1, -0.2])],
  'fruit-tea': [glass(['#c9301c', '#e8742c', '#f2ae3c'], { ice: true, straw: '#60874e' }), set([citrus('#ee8416', 0.85), -0.2, -0.3], [strawberries(0.5), 0.5, -0.2])],
  'plum-drink': [glass(['#3a0a0c', '#6a1614'], { ice: true }), liquid],
  'watermelon-juice': [glass(['#c3201c', '#dc4432'], { straw: '#60874e' }), liquid],
  'mango-pomelo-sago': [glass(['#ee9414', '#f6b832', '#fbe6b0'], { top: '#fdf0cc' }), few([[cube('#f0a01e', 0.75, { finish: 'juicy' }), 6], [cube('#ee9a80', 0.5, { finish: 'juicy' }), 4]], { reach: 0.8 })],
  milkshake: [glass(['#f3d67c', '#f9e6ac'], { straw: '#c3321e', top: '#fdf7e4' }), liquid, WALNUT],
  'hot-cocoa': [cup('#42180a', { colour: '#476a84' }), few([[cube('#fdf8ec', 0.85, { finish: 'dusty' }), 6]], { reach: 0.6 })],
  'honey-pomelo-tea': [glass(['#d9840f', '#efb436']), set([citrus('#f0cf5c', 0.95, '#f9e9a8'), 0, -0.1])],
  'brown-sugar-ginger-tea': [cup('#5c200a', { colour: '#cf9a48' }), set([coin('#e9c06a', { size: 0.95, thick: 3, oval: 0.8 }), 0.1, -0.1, { turn: 30 }])],
  'salted-lemon-soda': [glass(['#dfe6d2', '#ecefdc'], { clear: true, ice: true, straw: '#476a84', bubbles: true }), set([citrus('#f0c61e', 0.95, '#f9e58a'), 0, -0.2]), WALNUT],
  'vegetable-juice': [glass(['#587717', '#7b9625'], { top: '#91a739' }), liquid],
  'honey-water': [glass(['#c97a0c', '#e09a24', '#eab048'], {}), liquid, WALNUT],
  'sports-drink': [glass(['#b3bf2c', '#c9d24c'], { ice: true, straw: '#ec7a12' }), liquid, WALNUT],
  'iced-tea': [glass(['#6a1c06', '#a3440f', '#bf6420'], { ice: true, straw: '#f6f1e6' }), set([leaf('#527c1c', 0.5), 0.1, -0.2])],
  mocha: [cup('#5c2a12', { colour: '#476a84', art: 'heart', foam: '#f6e3c4' }), liquid],
  'coconut-drink': [glass(['#fbf8f0', '#fdfbf5'], { straw: '#60874e' }), liquid, WALNUT],
  'lactic-drink': [glass(['#f3d3b4', '#f9e4cc'], { wide: 40, high: 112, straw: '#c3321e' }), liquid, WALNUT],
  'grass-jelly': [ink('#d9b084', { clear: 2 }), swimming([[cube('#1f120e', 1.25, { finish: 'wet' }), 9], [bean('#7a1c1c', 1.1), 6], [bean('#d9a058', 1), 5], [ball('#a88ab0', 0.6), 3]], [], 0.62)],

  // Pastry and sweets
  'egg-tart': [little.white, laid(eggTart(1.12), 2, { gap: 1.2 })],
  'cream-cake': [little.clay, set([cakeSlice('#f0cf86', [[0.28, 0.38, '#fdf7e8'], [0.38, 0.42, '#d3402c'], [0.6, 0.7, '#fdf7e8']], 1.15, { top: '#fdf7e8' })(strawberries(0.62)), 0.06, 0, { turn: -18 }])],
  'chiffon-cake': [little.blue, set([cakeSlice('#f2cc70', [], 1.15, { top: '#c98a3c', high: 38 })(), 0.06, 0, { turn: -18 }])],
  cheesecake: [little.jade, set([cakeSlice('#f6dd9c', [[0, 0.16, '#b5763a']], 1.2, { top: '#d9963c', high: 27, finish: 'creamy' })(), 0.06, 0, { turn: -18 }])],
  croissant: [little.light, set([croissant(1.15), 0, 0, { turn: 12 }])],
  'pineapple-bun': [little.gold, set([crusted(1.35), 0, 0])],
  'floss-bread': [little.sand, together(set([sweetBun(1.35), 0, 0]), within(0.62, heap([[strand('#b5722a', { long: 26, thick: 1.5, curl: 9, finish: 'dry' }), 12]], { share: 0.93, steep: 0 }), 0, 0.1))],
  doughnut: [little.clay, set([doughnut(undefined, 1.5), 0, 0])],
  waffle: [white, together(set([waffle(1.35), 0, 0, { turn: 20 }]), set([block([13, 13, 5], '#f6d678', { finish: 'creamy' }), 0.05, 0.04, { turn: 40 }], [strawberries(0.62), 0.5, -0.46, { turn: 30 }], [berry(undefined, 0.95), 0.24, -0.6], [berry(undefined, 0.95), 0.12, -0.52]))],
  cookies: [little.jade, laid(cookie(0.9), 3, { gap: 1.1 })],
  brownie: [little.slate, set([block([58, 50, 22], '#42200f', { finish: 'baked', bumps: [[5, 1.6], [2.2, 0.6]], sharp: 7, layers: [[0.9, 1, '#5c2e16']], also: (x, y, z, look) => { const crack = Math.abs(Math.sin(x / 11 + Math.sin(y / 9) * 1.6)) * between(16, 20, z); if (crack < 0.2 && z > 18) { look.bump -= 2; tint(look, linear('#2a1208'), 0.6); } } }), 0, 0, { turn: 18, size: 1.1 }])],
  mooncake: [little.red, set([pressedCake('#b56f24', 1.6), 0, 0])],
  'mung-bean-cake': [little.jade, laid(pressedCake('#d3cf7c', 1.05, { petals: 8, shine: 0.4 }), 2)],
  mochi: [little.slate, laid(ball('#fbe0d8', 1.7, 'dusty', 0.03), 2, { gap: 1.15 })],
  pudding: [little.blue, set([flan(1.25), 0, 0])],
  'tofu-dessert': [lacquer('#fdf7e8', { clear: 1 }), within(0.6, heap([[bean('#6f1c1c', 1.05, { finish: 'glazed' }), 12]], { share: 0.9 }))],
  sachima: [little.gold, together(set([block([56, 42, 21], '#e6a83a', { finish: 'glazed', sharp: 9, bumps: [[7, 4.5], [3.2, 1.6]] }), 0, 0, { turn: 18, size: 1.1 }]), within(0.5, strew([sesame, [bean('#5c2c1c', 0.8), 8]])))],
  'jelly-cup': [little.white, set([flan(1, { colour: '#e8702c', syrup: '#e8702c' }), 0, 0])],
  'hawthorn-slices': [little.jade, few([[coin('#9a3826', { rim: '#7a2418', size: 1, thick: 3.4, finish: 'dusty' }), 22]], { reach: 0.6 })],
  'preserved-plum': [little.sand, few([[bean('#6a3a26', 2.5, { long: 9, wide: 7.6, finish: 'dry', bumps: [[5, 2.4], [2.4, 0.9]], patches: [['#d9c0a0', 0.6, 7, 0.3]] }), 9]], { reach: 0.55 })],
  sweets: [little.slate, set([candy('#c9281c', 1.5), -0.34, 0.3, { turn: 20 }], [candy('#e8a01c', 1.5), 0.36, 0.22, { turn: -24 }], [candy('#6d9625', 1.5), -0.02, -0.34, { turn: 8 }])],
  'rice-crackers': [little.clay, laid(coin('#f3e2bc', { rim: '#e0bc80', size: 1.85, thick: 4, finish: 'dusty', oval: 0.8, patches: [['#fdfaf2', 0.9, 9, 0.4]] }), 3, { spin: 40, gap: 0.95 })],
  'egg-yolk-pie': [little.blue, set([cutOpen([58, 58, 24], '#d9a04c', [[0.88, '#f6dc94'], [0.52, '#f9c23c']], { edge: 3 }), 0, 0, { turn: 8 }])],
  'pineapple-cake': [little.jade, set([block([42, 30, 19], '#e2ae58', { finish: 'baked', sharp: 7 }), -0.1, 0.34, { turn: 10 }], [cutOpen([42, 30, 19], '#e2ae58', [[0.9, '#f2d592'], [0.62, '#c97c18']], { outline: 7, edge: 5 }), 0.1, -0.34, { turn: 10 }])],
  'yolk-pastry': [little.white, together(set([cutOpen([56, 52, 44], '#c98432', [[0.9, '#f2d9a0'], [0.78, '#6a2018'], [0.48, '#f2941c']]), 0, 0, { turn: 8 }]))],
  'swiss-roll': [little.clay, set([coin('#f2cf78', { rim: '#c98a3c', size: 2.9, thick: 9, finish: 'tender', skin: 0.07, face: (x, y, look) => { const turn = Math.hypot(x, y) * 3.1 - Math.atan2(y, x) / Math.PI / 2; const cream = between(0.2, 0.12, Math.abs(turn - Math.round(turn))) * between(0.93, 0.88, Math.hypot(x, y)); tint(look, linear('#fdf8ea'), cream); look.bump *= 1 - cream; } }), 0, 0, { turn: 12 }])],
  'fruit-pie': [little.dark, set([block([78, 36, 14], '#cf8a36', { finish: 'fried', sharp: 6, also: (x, y, z, look) => { const gash = between(4.5, 2.5, Math.abs((Math.abs(x) % 26) - 13)) * between(22, 17, Math.abs(y)) * between(5, 9, z); look.bump -= gash * 5; tint(look, linear('#f0bc4c'), gash * 0.8); } }), 0, 0, { turn: 18, size: 1.1 }])],
  'cream-puffs': [little.gold, set([creamPuff(1.35), 0, 0])],
  'protein-bar': [little.sand, set([block([86, 27, 15], '#6f4222', { finish: 'baked', sharp: 7, bumps: [[8, 3.4], [3.4, 1.4]], patches: [['#d9a860', 0.85, 8, 0.3], ['#3a1c10', 0.8, 6, 0.28]] }), 0, 0, { turn: 20 }])],
  'sesame-powder': [lacquer('#2e2624', { clear: 1 }), strew([[seed('#f3e2b4', 1.3), 46], [bean('#c9321a', 0.9, { wide: 4 }), 7]], { reach: 0.55 })],
  'lotus-powder': [celadon('#c9a088', { clear: 9 }), strew([[seed('#f0b42c', 1.7), 50], [bean('#c9321a', 0.9, { wide: 4 }), 9]], { reach: 0.6 })],
  'meal-powder': [glass(['#c4a878', '#dcc498'], { top: '#eee0bc' }), liquid, WALNUT],
  popsicle: [little.slate, set([lolly('#f3e2b8', 1), -0.2, 0, { turn: 22 }])],
};
/**
 * Has to stay a function declaration as long as it stands below the table. `treats` is filled
 * while the module loads, and the chicken salad calls this right then; a declaration is ready from
 * the start, whereas a `const` down here would throw because it has no value yet. The slice is a
 * `coin` squeezed to an oval of 0.6, and its darker rim stands for the skin. The salad calls it
 * once and asks for 9 of the result.
 */
function skinnedChicken() {
  return coin('#e3b070', { rim: '#b0702c', size: 1, thick: 4, finish: 'cooked', oval: 0.6 });
}
