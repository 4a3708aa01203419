// What is served with rice: meat, fish, eggs, tofu, vegetables and soups.
import { block } from './dough.mjs';
import { centuryEgg, friedEgg, scrambled, teaEgg } from './eggsAndTofu.mjs';
import { citrus, tomato } from './fruit.mjs';
import { ball, belly, chunk, crumb, cut, drumstick, foot, rib, skinned, slab, slice, wing } from './meat.mjs';
import { few, heap, noodles, sauce, set, strew, together, within } from './place.mjs';
import {
  bean,
  carrotCoin,
  chilli,
  coin,
  cornCoin,
  cucumber,
  cube,
  floret,
  greens,
  leaf,
  lotusRoot,
  mushroom,
  ring,
  ruffle,
  scrap,
  seed,
  strand,
  wedge,
} from './plants.mjs';
import { closedShell, crab, crayfish, fillet, fish, prawn, shell, squidRing } from './sea.mjs';
import {
  blue,
  bokChoy,
  celadon,
  clay,
  dry,
  fried,
  garlic,
  gold,
  herbs,
  ink,
  jade,
  lacquer,
  laid,
  little,
  ocean,
  ochre,
  peppercorns,
  pileOf,
  porcelain,
  red,
  redRings,
  sand,
  scallions,
  sesame,
  shreds,
  slate,
  swimming,
  twoRows,
  white,
} from './servings.mjs';
import { board, clayPot, pan, steamer } from './tableware.mjs';

/**
 * The board under 'cured-pork-bamboo' and 'cumin-lamb', which hold one and the same value, built
 * once when the module loads, so a new colour here changes both. In the table each dish is a pair,
 * what it is served on first and the food second, and this fills the first place. It has nothing
 * to do with little.light, the imported serving used for 'steak' and 'orleans-chicken-leg'. Like
 * the other helpers here it has to stand above mainDishes, because the table is evaluated at load
 * and reading a const before its line has run throws.
 */
const light = board('#d3ad7c');
/**
 * Passed as the colour to cut() in 'beef-stir-fry' and 'boiled-beef' and to chunk() in 'borscht',
 * so those three change together when this is edited. The other beef dishes write their own
 * shades, for example '#74381c' in 'beef-potato-stew', '#86441f' in 'tomato-brisket' and '#743418'
 * in 'black-pepper-beef', and have to be edited in their own rows.
 */
const beef = '#6f3218';
/**
 * Reaches the table only through strip(pork), in 'shredded-pork-garlic' and as the smaller share,
 * 5 beside 12 and 9, in 'pepper-dried-tofu'. Other pork strips carry their own colour in the row,
 * such as '#a8603c' in 'pepper-pork-strips' and '#7a3618' in 'jing-jiang-pork', so changing this
 * one leaves them as they are.
 */
const pork = '#b5694a';
/**
 * A strand with glazed defaults, for meat and vegetables alike. The caller's options are spread
 * last, so they win key by key: strip('#e37c24', { finish: 'crisp', thick: 4 }) gives long 56,
 * thick 4, finish 'crisp'. Keys without a default here, such as flat, pass straight through to
 * strand. Leaving out the second argument is fine, since spreading undefined adds nothing, but a
 * key given explicitly as undefined would wipe out its default. No row overrides long, so changing
 * 56 alters the length of each strip in the table.
 */
const strip = (colour, more) => strand(colour, { long: 56, thick: 4.6, finish: 'glazed', ...more });
/**
 * Same base length and thickness as strip, so the two match when tossed together, but no finish is
 * set, which leaves that to strand's own default. The name does not limit the colour:
 * 'scallion-lamb' also passes the pale '#f3f2d6'. Each row overrides something, so the defaults
 * reach different dishes. The 56 still shows in 'pepper-pork-strips', 'garlic-scape-pork',
 * 'chive-eggs' and 'pepper-dried-tofu', while the 4.6 shows only in 'beef-stir-fry' and
 * 'chicken-gizzards-fried', which shorten long to 40 and 42.
 */
const green = (colour, more) => strand(colour, { long: 56, thick: 4.6, ...more });
/**
 * A function rather than a ready piece, because the dishes want different sizes: 1.3 in
 * 'beef-potato-stew', 1.25 in 'big-plate-chicken', 1.2 in 'braised-ribs' and 'di-san-xian'.
 * 'beer-duck' and 'borscht' call it empty and get 1.1. The brackets are needed even then, since a
 * bare potato in a row would put this function itself in the list instead of what chunk returns.
 * Only the size can vary; a dish that needs another colour or finish has to call chunk directly.
 */
const potato = (size = 1.1) => chunk('#e3b860', size, { finish: 'tender' });
/**
 * A finished piece, not a function, so rows name it without brackets, as in [peanuts, 13] for
 * 'kung-pao-chicken' and [peanuts, 6] for 'beef-offal-slices'. Both rows refer to the same value
 * made at load, and size and finish are therefore fixed for both; the number beside it is all that
 * a row sets. A dish that needs a different bean calls bean itself, as 'braised-trotter' does with
 * '#d9a850' at size 1.
 */
const peanuts = bean('#cf9450', 1.05, { finish: 'dry' });
/** A fish in its sauce. */
const wholeFish = (colour, belly, under, ...over) =>
  together(sauce(under, { reach: 1.02 }), set([fish(colour, 0.9, { belly }), 0, 0, { turn: 4 }]), ...over);
/**
 * Made once and shared by 'pickled-fish' and 'boiled-fish', each of which lists it with 14 and
 * passes 0.9 as the last argument of swimming. A change here therefore shows in both, and what
 * tells them apart is the rest of the row: the broth, the second ingredient (leaf with 8 against
 * chilli with 9) and the toppings. 'pan-fried-salmon' does not use it; it builds one fillet of its
 * own at size 3.3 with long 31 and thick 10, twice the thickness given here.
 */
const fishSlice = fillet('#e6d2b4', 1.15, { lines: '#fdf6ea', skin: '#8f8a78', long: 29, thick: 5 });
/**
 * Makes the topping for a fish. The pieces are [piece, number] pairs, strewn first with a fixed
 * reach of 0.95, and that result is then handed to within together with the caller's reach and a
 * small fixed offset of -0.04 and 0.04. The reach parameter goes to within only, not to strew:
 * 'steamed-bass' keeps 0.5, 'braised-fish' and 'chili-fish-head' pass 0.6 and 'grilled-fish' 0.8.
 * Three of these hand the result to wholeFish, whose rest parameter places it after the sauce and
 * the fish in together; 'chili-fish-head' spells out the same order itself because its fish needs
 * cuts: false.
 */
const along = (pieces, reach = 0.5) => within(reach, strew(pieces, { reach: 0.95 }), -0.04, 0.04);

// One line for each food, so that the table can be read down.
// oxfmt-ignore
export const mainDishes = {
  // Eggs
  'tea-egg': [little.sand, together(sauce('#5c2c10', { reach: 0.8 }), set([teaEgg(1.5), 0, 0, { turn: 24 }]))],
  'fried-egg': [pan(), set([friedEgg(1.5), 0, 0])],
  'steamed-egg': [porcelain('#efc878', { clear: 1 }), strew([[ring(), 16], [seed('#5c2c10', 2.4), 10]], { reach: 0.6 })],
  'scrambled-eggs': [white, heap([[scrambled(1.05), 12]], { under: '#f2bc48', reach: 0.76 })],

  // Pork
  'twice-cooked-pork': [white, fried('#6f200a', [[cut('#a3502a', 1.1, { fat: '#edc08a' }), 14], [scrap('#698c25'), 6], [scrap('#b8280f', 0.8), 3]])],
  'braised-pork-belly': [clayPot('#4a1a08', { clear: 5, fat: '#a8501c' }), swimming([[belly(), 12]], [scallions], 0.92)],
  'shredded-pork-garlic': [blue, fried('#7a2a10', [[strip(pork), 14], [strip('#2f1f1a'), 6], [strip('#e37c24', { finish: 'crisp', thick: 4 }), 6]], [scallions])],
  'pepper-pork-strips': [gold, fried('#5a4014', [[strip('#a8603c'), 12], [green('#6d9625', { thick: 5.4, flat: 0.6 }), 12]])],
  'hunan-pork': [slate, fried('#5c2810', [[cut('#a35a34', 1.05, { fat: '#efc890' }), 12], [coin('#92ac33', { rim: '#608725', size: 0.68, thick: 3 }), 9], [coin('#d9482c', { rim: '#a81c10', size: 0.6, thick: 3 }), 5]])],
  'garlic-scape-pork': [clay, fried('#5a4a1c', [[green('#6e9128', { thick: 4.4 }), 14], [strip('#a3603c'), 8]])],
  'moo-shu-pork': [jade, fried('#7a4a20', [[scrambled(0.85), 9], [ruffle(undefined, 0.8), 8], [cucumber(0.85), 7], [cut('#a8623c', 0.95), 8]])],
  'sweet-sour-pork': [clay, fried('#b5320f', [[chunk('#cf5220', 1.1), 14], [cube('#f0bc2c', 0.85, { finish: 'juicy' }), 4], [scrap('#608725'), 4]], [sesame])],
  'guo-bao-rou': [blue, fried('#c47a1c', [[skinned('#dd9a38', '#e0a448', 1.2, { crisp: 'fried' }), 12]], [[strand('#e37c24', { long: 40, thick: 2 }), 12], herbs])],
  'sweet-sour-ribs': [slate, fried('#4a1006', [[rib('#7a2410', 1.05), 12]], [sesame], { reach: 0.8 })],
  'braised-ribs': [ochre('#6f3210', { clear: 6, fat: '#b8642c' }), swimming([[rib('#8f4420', 1.05), 10], [potato(1.2), 7]], [scallions], 0.92)],
  'steamed-ribs': [steamer, heap([[rib('#bf7f58', 0.95, 'cooked'), 12]], { under: '#b5774c', reach: 0.74, share: 0.9 })],
  'rice-flour-pork': [steamer, together(heap([[belly('#b57c4c', '#efd2a0', 1.1, 'cooked'), 12]], { under: '#b88450', reach: 0.74, share: 0.9 }), strew([scallions, [seed('#f6e8c8', 1.5), 60]]))],
  'mei-cai-pork': [ocean(), together(heap([[leaf('#4a3214', 0.6, { finish: 'glazed' }), 12]], { under: '#2c1a0a', high: 8 }), few([[belly('#7f3414', '#dd9e5c', 1.15), 8]], { reach: 0.5, steep: 0 }))],
  'lion-head': [clayPot('#6f3812', { clear: 7, fat: '#b8702c' }), together(set([ball('#99562c', 2.7, 'glazed', 0.12), 0, 0]), set([bokChoy, -0.7, 0.1, { turn: 70 }], [bokChoy, 0.7, 0, { turn: 110 }], [bokChoy, 0.05, 0.74, { turn: 10 }], [bokChoy, -0.1, -0.74, { turn: 0 }]))],
  'jing-jiang-pork': [white, together(fried('#4a1c0a', [[strip('#7a3618'), 12]], [], { high: 36 }), pileOf(shreds('#f6f3dc'), 0, 0.1, 0.3))],
  'braised-trotter': [ink('#5c200a', { clear: 5, fat: '#a8501c' }), swimming([[rib('#94380f', 1.45), 9], [bean('#d9a850', 1), 9]], [scallions], 0.92)],
  'stir-fried-liver': [jade, fried('#3a1408', [[cut('#6a2c22', 1.15), 14], [scrap('#6d9625'), 5], [strip('#f0dcc0'), 4]], [redRings])],
  'braised-intestine': [red, fried('#5c1c0c', [[coin('#c9784a', { rim: '#94442a', size: 0.85, thick: 11, finish: 'glazed', lean: 1.2, face: (x, y, look) => { if (Math.hypot(x, y) < 0.5) { look.red *= 0.25; look.green *= 0.2; look.blue *= 0.2; } } }), 14], [scrap('#6d9625'), 4], [chilli(), 3]])],
  'cured-pork-bamboo': [light, dry('#99642c', [[cut('#86241a', 1, { fat: '#e8ae6a' }), 10], [leaf('#ecd592', 0.8, { frill: 0.3 }), 10], [chilli(), 3]], [scallions])],
  'char-siu': [white, together(sauce('#7a2410', { reach: 0.85 }), twoRows(slice('#8f1d12', '#c9785c', 1.5)), strew([sesame]))],
  maoxuewang: [lacquer('#99200a', { clear: 5, fat: '#e0601c' }), swimming([[cube('#6a1a1c', 1, { finish: 'wet' }), 9], [coin('#e59a84', { size: 0.9 }), 4], [ruffle('#8a7a68', 0.75), 4], [strand('#fbf1d6', { long: 46, thick: 3 }), 5], [chilli(), 5]], [sesame, scallions], 0.88)],
  'mala-xiangguo': [pan(), fried('#6a1a08', [[prawn(0.95), 6], [lotusRoot(0.85), 6], [coin('#f0dc9c', { size: 0.9 }), 5], [ruffle(undefined, 0.7), 5], [coin('#e59a84', { size: 0.85 }), 4], [floret('#f3e8c8', 0.75, '#dfe4ac'), 4], [chilli(), 7]], [sesame])],
  maocai: [ocean('#a8300f', { clear: 6, fat: '#e8601c' }), swimming([[lotusRoot(0.85), 5], [leaf('#91a733', 0.85), 6], [cut('#864428', 0.95), 7], [coin('#f0dc9c', { size: 0.9 }), 4]], [sesame, herbs], 0.88)],

  // Beef and lamb
  'beef-stir-fry': [white, fried('#3a1406', [[cut(beef, 1.05), 16], [green('#92ac33', { long: 40 }), 7], [ring('#c3220f', 1.25), 7], [ring(undefined, 1.2), 4]], [herbs])],
  'beef-potato-stew': [ochre('#74360f', { clear: 6, fat: '#b8702c' }), swimming([[chunk('#74381c', 1.25), 10], [potato(1.3), 8], [chunk('#e37c24', 0.95, { finish: 'crisp' }), 5]], [scallions], 0.92)],
  'tomato-brisket': [clayPot('#b5320f', { clear: 6, fat: '#e8702c' }), swimming([[chunk('#86441f', 1.3), 10], [wedge(undefined, undefined, 1.15), 8]], [scallions], 0.92)],
  'boiled-beef': [porcelain('#a3200a', { clear: 5, fat: '#e0601c' }), swimming([[cut(beef, 1.15), 14], [leaf('#7d9b28', 0.6), 4], [chilli('#8f140c'), 7]], [peppercorns, herbs], 0.9)],
  'black-pepper-beef': [pan(), fried('#2c1008', [[cut('#743418', 1.15), 14], [strip('#d3381c', { finish: 'crisp', thick: 5.6, flat: 0.5 }), 5], [strip('#efb02a', { finish: 'crisp', thick: 5.6, flat: 0.5 }), 5], [strip('#f0dcc0', { thick: 4 }), 4]], [peppercorns])],
  'beef-and-eggs': [blue, fried('#cf8a20', [[scrambled(0.85), 8], [cut('#864a2a', 1.05), 10]], [scallions])],
  'soy-beef': [slate, together(few([[coin('#86462a', { rim: '#5c2412', size: 1.75, thick: 4, finish: 'cooked', lean: 0.4, oval: 0.8, face: (x, y, look) => { const line = Math.abs(Math.sin(x * 4 + Math.sin(y * 5) * 1.2)); if (line < 0.12) { look.red += 0.25; look.green += 0.14; look.blue += 0.05; } } }), 16]], { reach: 0.68 }), strew([herbs]))],
  'beef-offal-slices': [clay, fried('#a8220c', [[cut('#7f3f24', 1.2), 12], [ruffle('#b59c82', 0.85), 7], [peanuts, 6]], [sesame, herbs])],
  steak: [little.light, set([slab('#5c2812', 1.12, { grill: true, thick: 17 }), -0.1, 0.14, { turn: 14 }], [floret('#5c8222', 0.8), 0.68, -0.52], [floret('#5c8222', 0.7), 0.36, -0.76], [tomato(0.5), 0, -0.8])],
  'enoki-beef': [ochre('#e0aa30', { clear: 14, fat: '#f2c95c' }), swimming([[cut('#a3644a', 1.25, { fat: '#f0d2b0' }), 13], [strand('#fbf3dc', { long: 66, thick: 2.2 }), 12]], [redRings, scallions], 0.88)],
  'cumin-lamb': [light, dry('#5c2c14', [[chunk('#7f4222', 1.05, { finish: 'cooked', flat: 0.7 }), 14], [strip('#f0d2c4', { finish: 'crisp' }), 4]], [[seed('#d9a040', 1.5), 60], [seed('#b5280f', 1.5), 36], herbs])],
  'scallion-lamb': [jade, fried('#3a1a0a', [[cut('#7a3f28', 1.1), 14], [green('#f3f2d6', { long: 46, thick: 7, flat: 0.6 }), 7], [green('#89a131', { long: 46, thick: 6, flat: 0.6 }), 6]])],
  'lamb-stew': [clayPot('#7a3c14', { clear: 6, fat: '#b8702c' }), swimming([[rib('#7f4020', 1.1), 9], [chunk('#e37c24', 1.2, { finish: 'crisp' }), 6], [coin('#fbf6e4', { size: 0.95, thick: 9 }), 4]], [herbs], 0.9)],

  // Poultry
  'kung-pao-chicken': [white, fried('#5c200a', [[chunk('#a34a18'), 26], [peanuts, 13], [scrap('#a3b440', 0.75), 7], [chilli(), 6]])],
  'spicy-fried-chicken': [slate, dry('#5c120a', [[chunk('#b5661f', 0.95, { finish: 'fried' }), 12], [chilli('#a31810'), 16]], [sesame, scallions])],
  'cola-wings': [gold, together(sauce('#4a1c08'), laid(wing('#8a3a10', 1.65), 4, { spin: 50 }), strew([sesame]))],
  'white-cut-chicken': [jade, together(twoRows(slice('#f4cb64', undefined, 1.5)), within(0.6, strew([scallions])))],
  'mouthwatering-chicken': [porcelain('#96200a', { clear: 4, fat: '#e0601c' }), together(twoRows(slice('#e08a38', '#f6dcb8', 1.45), 7), strew([[seed('#b51f0c', 1.9), 150], [bean('#d9a058', 1.1), 22], [ring(), 24], sesame], { reach: 0.62 }))],
  'three-cup-chicken': [clayPot('#42180a', { clear: 5 }), swimming([[chunk('#994c1c', 1.25), 14], [leaf('#45771c', 0.62), 6], [bean('#f3e3b8', 1.3), 5]], [], 0.92)],
  'big-plate-chicken': [blue, together(noodles({ colour: '#f9ecca', thick: 11, flat: 0.25, count: 22 }), fried('#7a2c0c', [[chunk('#a3582a', 1.2), 11], [potato(1.25), 8], [scrap('#608725', 1.15), 5], [chilli(), 4]], [], { reach: 0.82 }))],
  'mushroom-chicken': [steamer, together(heap([[chunk('#dca868', 1.1, { finish: 'cooked' }), 12], [mushroom('#6f4424', undefined, 0.85), 6]], { under: '#c48a4c', reach: 0.74, share: 0.9 }), strew([scallions]))],
  'pan-fried-chicken-breast': [pan(), together(set([slab('#cf8f40', 1.7, { finish: 'fried', thick: 17 }), 0, 0, { turn: 16 }]), strew([peppercorns, [leaf('#5f8a22', 0.4), 5]]))],
  'orleans-chicken-leg': [little.light, set([drumstick('#a8421a', 1.35), 0.04, 0, { turn: -24 }])],
  'braised-chicken-feet': [lacquer('#6f280c', { clear: 6, fat: '#b8602c' }), swimming([[foot('#a3502a', 1.15), 9]], [redRings, scallions], 0.8)],
  'chicken-gizzards-fried': [gold, fried('#3a140a', [[chunk('#7a3a2c', 1, { flat: 0.6 }), 14], [green('#9cbf50', { long: 42 }), 8], [ring('#c3220f', 1.2), 7]])],
  'beer-duck': [ink('#6a300c', { clear: 6, fat: '#b8602c' }), swimming([[rib('#8a4018', 1.1), 11], [potato(), 5], [scrap('#608725'), 4], [chilli(), 3]], [], 0.92)],
  'peking-duck': [white, together(within(1, twoRows(slice('#94400f', '#e3bd90', 1.35), 6), -0.34, 0.12), set([coin('#fbf0d2', { rim: '#f0dcb0', size: 2, thick: 1.6, finish: 'tender' }), 0.62, 0.2], [coin('#fbf0d2', { rim: '#f0dcb0', size: 2, thick: 1.6, finish: 'tender' }), 0.66, 0.12]), pileOf(shreds('#96b13d'), 0.34, -0.62, 0.24), pileOf(shreds('#f6f3dc'), -0.14, -0.76, 0.24))],
  'salted-duck': [blue, together(twoRows(slice('#e6c68a', '#dfa88c', 1.5)), within(0.6, strew([herbs])))],
  'duck-neck': [slate, together(few([[coin('#8f3c1e', { rim: '#5c1c0c', size: 1.05, thick: 20, finish: 'glazed', lean: 1.4, face: (x, y, look) => { if (Math.hypot(x, y) < 0.34) { look.red = 0.75; look.green = 0.6; look.blue = 0.42; } } }), 24]], { reach: 0.7 }), strew([sesame, [seed('#b5280f', 1.5), 20]]))],

  // Fish and seafood
  'steamed-bass': [white, wholeFish('#a8a696', '#f0e6cc', '#8a4a18', along([[strand('#7d9c2d', { long: 50, thick: 2 }), 50], [strand('#f6f3dc', { long: 50, thick: 2 }), 26], [strand('#c9301c', { long: 42, thick: 1.8 }), 12]]))],
  'braised-fish': [blue, wholeFish('#99501f', '#b56c34', '#6f2a0c', along([[ring(), 16], [seed(undefined, 1.2), 14]], 0.6))],
  'pickled-fish': [ochre('#e3ba52', { clear: 16, fat: '#f2cf6a' }), swimming([[fishSlice, 14], [leaf('#8f9434', 0.8, { finish: 'glazed' }), 8]], [redRings, [chilli(), 5], scallions], 0.9)],
  'boiled-fish': [lacquer('#b5300f', { clear: 7, fat: '#ee7a2c' }), swimming([[fishSlice, 14], [chilli('#8f140c'), 9]], [peppercorns, herbs], 0.9)],
  'grilled-fish': [pan('#4a4440'), wholeFish('#7f4020', '#a3602c', '#7a240c', along([[chilli(), 7], [seed(undefined, 1.3), 30], [ring(), 14], [leaf('#608720', 0.32), 10]], 0.8))],
  'chili-fish-head': [white, together(sauce('#b5340f', { reach: 1.02 }), set([fish('#c9a078', 0.92, { cuts: false }), 0, 0, { turn: 4 }]), along([[cube('#c9200f', 0.3, { finish: 'glazed' }), 90], [ring('#c9200f', 0.8), 24], [ring(), 14]], 0.6))],
  'fried-hairtail': [gold, together(few([[strand('#cf8a34', { long: 96, thick: 20, flat: 0.4, curl: 2, finish: 'fried', taper: 0.95 }), 9]], { reach: 0.62, along: 18 }), strew([herbs]))],
  'pan-fried-salmon': [slate, set([fillet('#ea7634', 3.3, { lines: '#fbc89c', skin: '#a8481c', finish: 'glazed', long: 31, thick: 10 }), -0.08, 0.12, { turn: 12 }], [citrus('#f0c61e', 1.05, '#f9e58a'), 0.66, -0.3], [strand('#6d8c25', { long: 112, thick: 5.6, curl: 3, taper: 0.5 }), -0.14, -0.56, { turn: 8 }], [strand('#6d8c25', { long: 112, thick: 5.6, curl: 3, taper: 0.5 }), -0.08, -0.7, { turn: 3 }])],
  'boiled-shrimp': [jade, laid(prawn(1.1, { shell: true, colour: '#f08a5c', stripe: '#d9481c' }), 10, { spin: 137 })],
  'braised-prawns': [slate, together(sauce('#86240c'), laid(prawn(1.25, { shell: true, colour: '#d9582c', stripe: '#a8240c', finish: 'glazed' }), 8, { spin: 137 }), strew([scallions]))],
  'shrimp-broccoli': [white, dry('#778725', [[floret('#5a7f20', 1.1), 10], [prawn(1.05), 10], [carrotCoin(), 4]], [garlic], { share: 0.93 })],
  'shrimp-eggs': [clay, dry('#eaa828', [[scrambled(0.85), 8], [prawn(1.05), 9]], [scallions])],
  'garlic-scallops': [blue, together(laid(shell('#c9824c', 2, { meat: '#f6e3b8', count: 15 }), 4, { spin: 12, gap: 1.05 }), strew([[seed('#f0d696', 2), 80], [ring(undefined, 0.8), 16]]))],
  'grilled-oysters': [slate, together(laid(shell('#8a8474', 1.75, { meat: '#dccba0', wide: 27, count: 9 }), 5, { spin: 16, gap: 1.05 }), strew([[seed('#f0d084', 2), 90], redRings, scallions]))],
  'spicy-crayfish': [lacquer('#7f160a', { clear: 4, fat: '#e0501c' }), swimming([[crayfish(0.78), 9], [chilli(), 5]], [sesame, scallions], 0.55)],
  'steamed-crab': [steamer, set([crab(1.15), 0, 0])],
  'spicy-clams': [slate, fried('#5c220c', [[closedShell(undefined, 1.05), 12], [shell('#c9ab86', 0.95), 5], [chilli(), 3]], [scallions])],
  'stir-fried-squid': [pan(), fried('#42180a', [[squidRing(), 12], [strip('#608725', { finish: 'crisp', thick: 5.4, flat: 0.5 }), 5], [strip('#d3381c', { finish: 'crisp', thick: 5.4, flat: 0.5 }), 5]])],

  // Eggs and tofu as dishes
  'tomato-eggs': [blue, fried('#d9481a', [[scrambled(0.95), 10], [wedge(undefined, undefined, 1.25), 9]], [scallions], { high: 22 })],
  'chive-eggs': [white, dry('#8a8a24', [[scrambled(0.8), 6], [green('#4e771e', { thick: 3, flat: 0.5 }), 24]])],
  'bitter-melon-eggs': [gold, dry('#b59a2c', [[scrambled(0.8), 8], [coin('#b9d070', { rim: '#6d8c25', size: 0.9 }), 10]])],
  'cucumber-eggs': [jade, dry('#b5a03a', [[scrambled(0.8), 8], [cucumber(0.95), 10], [ruffle(undefined, 0.6), 4]])],
  'mapo-tofu': [porcelain('#99200a', { clear: 4, fat: '#e0601c' }), swimming([[cube('#f7eacc', 1.05), 30], [crumb('#4a1c0a', 1.1), 8]], [[ring(), 20], [crumb('#4a1c0a'), 34], [seed('#3a1a10', 1.3), 20]], 0.88)],
  'home-style-tofu': [gold, fried('#743410', [[skinned('#cf8f36', '#f3dca8', 1.15, { crisp: 'fried' }), 12], [scrap('#608725'), 5], [ruffle(undefined, 0.7), 5], [scrap('#c3280f', 0.8), 3]])],
  'century-egg-tofu': [slate, together(set([block([66, 46, 17], '#fcf6e6', { sharp: 16, shine: 1.1, rough: 0.14 }), 0, 0, { size: 1.15 }]), within(0.46, heap([[centuryEgg(0.62), 9]], { share: 0.85 })), strew([scallions]))],
  'braised-tofu-skin': [jade, dry('#cf9c44', [[strand('#eac06a', { long: 62, thick: 8, flat: 0.4, curl: 14, finish: 'tender' }), 14], [strand('#e37c24', { long: 40, thick: 3.4 }), 3], [ruffle(undefined, 0.6), 3]], [herbs, sesame])],
  'pepper-dried-tofu': [red, fried('#5c3414', [[strip('#b5763c', { thick: 6, flat: 0.5 }), 12], [green('#92ac33', { thick: 5, flat: 0.6 }), 9], [strip(pork), 5]])],

  // Vegetable dishes
  'stir-fried-greens': [white, dry('#63771e', [[greens('#5b811e', '#d0e09c', 1.1), 12]], [garlic])],
  'mushroom-greens': [gold, together(heap([[greens('#5b811e', '#d0e09c', 1.1), 12]], { under: '#63771e' }), within(0.56, heap([[mushroom('#5c3418', undefined, 1), 12]], { share: 0.8, steep: 0.8 }), 0, 0.04))],
  'garlic-broccoli': [blue, dry('#6b8725', [[floret('#5a7f20', 1.25), 12]], [garlic], { share: 0.93 })],
  'oyster-lettuce': [clay, fried('#5c3410', [[leaf('#92ac33', 1.25), 12]], [garlic])],
  'garlic-water-spinach': [jade, dry('#4b671c', [[green('#78962d', { long: 84, thick: 3.6 }), 12], [leaf('#426c19', 0.75, { long: 1.3, frill: 0.4 }), 10]], [garlic])],
  'stir-fried-spinach': [sand, dry('#395817', [[greens('#426c1c', '#97b447', 1.05), 12]], [garlic])],
  'garlic-leaf-lettuce': [slate, dry('#688725', [[leaf('#799827', 1.2, { long: 1.4 }), 12]], [garlic])],
  'blanched-choy-sum': [blue, together(sauce('#6f3c12'), few([[greens('#5f8a24', '#a9c057', 1.15), 18]], { reach: 0.6, along: 12, steep: 0.1 }), strew([garlic]))],
  'vinegar-cabbage': [ochre(), fried('#8a5a20', [[leaf('#dccf88', 0.95, { pale: '#fdf8e2', shine: 1.7, rough: 0.14 }), 12], [leaf('#c2c46c', 0.95, { pale: '#f3f3d0', shine: 1.7, rough: 0.14 }), 5], [chilli(), 5]])],
  'hand-torn-cabbage': [pan(), fried('#6a4a18', [[leaf('#9dba48', 0.95, { pale: '#f3f3d0', shine: 1.7, rough: 0.14 }), 9], [leaf('#d3dc8c', 0.95, { pale: '#fbf8e0', shine: 1.7, rough: 0.14 }), 7], [cut('#a35a34', 0.95, { fat: '#efc890' }), 6], [chilli(), 6]])],
  'dry-fried-beans': [slate, dry('#404814', [[strand('#668125', { long: 78, thick: 5, curl: 12, finish: 'glazed', bumps: [[4, 0.9]] }), 14], [crumb('#5c2c14', 1.2), 8], [chilli(), 4]])],
  'shredded-potato': [white, dry('#dcb050', [[strand('#f3d278', { long: 66, thick: 2.7, curl: 8 }), 18], [strand('#608725', { long: 46, thick: 2.5 }), 3], [strand('#c9301c', { long: 46, thick: 2.4 }), 2]])],
  'di-san-xian': [blue, fried('#5c2a10', [[skinned('#341a20', '#b5864a', 1.05), 8], [potato(1.2), 8], [scrap('#608725', 1.2), 6]])],
  'braised-eggplant': [gold, fried('#5c2a10', [[skinned('#3a1c22', '#a86c34', 1.2), 12]], [garlic, scallions])],
  'fish-fragrant-eggplant': [clayPot('#742410', { clear: 4, fat: '#c9582c' }), swimming([[skinned('#3a1c22', '#a8662f', 1.15), 12], [crumb('#5c2810', 1.1), 5]], [scallions, redRings], 0.92)],
  'smashed-cucumber': [porcelain(), dry('#90a440', [[wedge('#50771e', '#c6dc92', 1.05, { seeds: '#e6efbc', finish: 'crisp' }), 12]], [garlic, redRings])],
  'wood-ear-salad': [sand, dry('#2c1a14', [[ruffle(undefined, 1.05), 12], [strand('#efe0ea', { long: 42, thick: 3 }), 2]], [redRings, herbs, sesame])],
  'kelp-salad': [ocean(), dry('#2a3812', [[strand('#445a1c', { long: 70, thick: 4, flat: 0.4, curl: 14, finish: 'glazed' }), 12]], [garlic, redRings, sesame])],
  'tiger-skin-peppers': [gold, together(sauce('#5c3410', { reach: 0.8 }), few([[strand('#6b8723', { long: 150, thick: 15, flat: 0.6, curl: 10, finish: 'glazed', taper: 0.25, patches: [['#e3cf94', 0.75, 11, 0.3]], bumps: [[7, 1.6]] }), 9]], { reach: 0.5, along: 16 }), strew([garlic]))],
  'dry-pot-cauliflower': [pan('#4a4440'), fried('#6f3c14', [[floret('#ecd9a4', 0.95, '#d9d08c'), 12], [cut('#a35a34', 0.9, { fat: '#efc890' }), 6], [chilli(), 4], [ring(undefined, 1.2), 4]])],
  'stir-fried-sprouts': [jade, dry('#dcd4a4', [[strand('#fbf6e4', { long: 58, thick: 2.8, curl: 15 }), 14], [strand('#7d9c2d', { long: 40, thick: 3 }), 2]])],
  'lotus-pond-stir-fry': [white, dry('#d6c9a0', [[lotusRoot(0.95), 7], [ruffle(undefined, 0.8), 5], [strand('#7d9c2d', { long: 46, thick: 8, flat: 0.4 }), 6], [carrotCoin(1.05), 5]])],
  'stir-fried-lotus-root': [red, dry('#d9c09a', [[lotusRoot(1.05), 12]], [scallions, redRings])],
  'napa-in-broth': [ochre('#efd08a', { clear: 24, fat: '#f6dc92' }), swimming([[greens('#d3d97c', '#fdf9e8', 0.95), 10], [centuryEgg(0.5), 3], [cube('#dc7464', 0.5), 4]], [garlic], 0.85)],
  'stir-fried-pumpkin': [slate, dry('#cf7418', [[chunk('#ee8e22', 1.35, { finish: 'juicy', flat: 0.6 }), 12]], [scallions])],
  'king-mushroom-fried': [jade, fried('#5c3210', [[coin('#e3bf86', { rim: '#b07a3c', size: 1.1, thick: 5, finish: 'cooked' }), 12], [scrap('#608725'), 3]], [peppercorns])],
  'loofah-edamame': [clay, dry('#a8c06c', [[wedge('#6d8c2c', '#d3e2a0', 1.05, { seeds: '#eef2cc', finish: 'juicy' }), 10], [bean('#93b02d', 1.25), 12]], [garlic])],
  'asparagus-fried': [sand, together(few([[strand('#7d9a30', { long: 150, thick: 7.4, curl: 4, taper: 0.5 }), 30]], { reach: 0.5, along: 16 }), strew([garlic]))],
  'okra-blanched': [slate, together(sauce('#5c3010', { reach: 0.85 }), few([[strand('#7a9a30', { long: 108, thick: 11, curl: 5, taper: 0.2 }), 18]], { reach: 0.55, along: 18 }), strew([garlic]))],

  // Soup
  'tomato-egg-soup': [porcelain('#e0743a', { clear: 22, fat: '#f2b06a' }), swimming([[wedge(), 6], [scrambled(0.55, '#f9d46a'), 10]], [scallions], 0.5)],
  'seaweed-egg-soup': [porcelain('#cfae6a', { clear: 44 }), swimming([[ruffle('#26302a', 0.8), 7], [scrambled(0.55, '#f9d46a'), 9]], [scallions], 0.5)],
  'winter-melon-rib-soup': [ocean('#ecdcb4', { clear: 28, fat: '#f6e0a0' }), swimming([[cube('#eaf0d2', 1.35, { finish: 'juicy' }), 7], [rib('#bf8a62', 1, 'cooked'), 5]], [scallions], 0.62)],
  'corn-rib-soup': [lacquer('#f0d084', { clear: 28, fat: '#f9e09a' }), swimming([[cornCoin(1.2), 5], [rib('#bf8a62', 1.05, 'cooked'), 5], [chunk('#e37c24', 1.1, { finish: 'crisp' }), 4]], [scallions], 0.66)],
  'lotus-root-rib-soup': [ink('#dcb486', { clear: 28, fat: '#ecc890' }), swimming([[lotusRoot(1.05), 6], [rib('#b57a54', 1.05, 'cooked'), 5]], [scallions], 0.66)],
  'crucian-tofu-soup': [porcelain('#f6ecd0', { clear: 26 }), together(set([fish('#b3ab90', 0.78, { cuts: false }), 0, 0.12, { turn: 4 }]), strew([[cube('#fdf8ea', 1.05), 9], scallions, herbs]))],
  'chicken-soup': [clayPot('#e6b242', { clear: 24, fat: '#f6cf5c' }), swimming([[drumstick('#e0ac60', 0.9, 'cooked'), 2], [chunk('#ecd2a0', 1.3, { finish: 'cooked' }), 5], [mushroom('#6f4424', undefined, 1), 4]], [[bean('#c9321a', 0.8, { wide: 4 }), 12]], 0.62)],
  'hot-sour-soup': [ochre('#8f5220', { clear: 6 }), swimming([[strand('#f7eacc', { long: 42, thick: 4 }), 9], [strand('#2f1f1a', { long: 42, thick: 3.6 }), 6], [scrambled(0.5, '#f9d46a'), 5]], [herbs, scallions], 0.55)],
  borscht: [porcelain('#99200c', { clear: 6, fat: '#d9541c' }), swimming([[chunk('#e3782a', 0.95, { finish: 'crisp' }), 6], [potato(), 7], [leaf('#d3d98c', 0.6), 4], [chunk(beef, 1), 6]], [herbs], 0.7)],
  'mushroom-soup': [celadon('#dfc48c', { clear: 26 }), swimming([[mushroom('#86582e', undefined, 1.05), 6], [mushroom('#f6eddc', '#efe0c4', 1.05), 5], [strand('#fbf3dc', { long: 60, thick: 2 }), 9]], [scallions], 0.62)],
  'lamb-soup': [porcelain('#f9efd6', { clear: 8 }), swimming([[cut('#99644a', 1.1), 12]], [herbs, scallions], 0.55)],
  'white-fungus-soup': [celadon('#f0d89c', { clear: 30 }), swimming([[ruffle('#f9eecb', 1, { wild: 1.3 }), 8], [bean('#6a1a12', 1.8, { finish: 'glazed' }), 3], [bean('#fbf1d8', 1.3, { wide: 7 }), 5]], [[bean('#c9321a', 0.9, { wide: 4 }), 10]], 0.6)],
  'mung-bean-soup': [ocean('#5c5a2c', { clear: 5 }), swimming([[bean('#6a6c2a', 0.9, { wide: 6.4 }), 12]], [], 0.5)],
  'red-bean-soup': [porcelain('#5c1c1a', { clear: 4 }), swimming([[bean('#86282a', 1.05), 12], [bean('#f3e6c8', 1.1), 2]], [], 0.55)],
  'kelp-tofu-soup': [lacquer('#cfa668', { clear: 26 }), swimming([[cube('#fbf4e2', 1.15), 9], [ruffle('#435222', 0.75), 6]], [scallions], 0.6)],
};
