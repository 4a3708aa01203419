// Rice, noodles, dumplings, bread and congee as meals.
import {
  block,
  bun,
  crispRing,
  cutOpen,
  doughStick,
  dumpling,
  flatbread,
  loaf,
  mantou,
  shaomai,
  wonton,
  zongzi,
} from './dough.mjs';
import { centuryEgg, eggHalf, friedEgg, scrambled } from './eggsAndTofu.mjs';
import { sandwich, wrap } from './fastFood.mjs';
import { berry, pineapple } from './fruit.mjs';
import { ball, belly, chunk, crumb, cut, skinned, slice } from './meat.mjs';
import { piece } from './piece.mjs';
import { few, float, heap, noodles, rice, sauce, set, strew, together, within } from './place.mjs';
import {
  bean,
  coin,
  cornCoin,
  cucumber,
  cube,
  floret,
  leaf,
  mushroom,
  ring,
  ruffle,
  seed,
  strand,
  wedge,
} from './plants.mjs';
import { closedShell, fillet, prawn } from './sea.mjs';
import {
  blue,
  bokChoy,
  celadon,
  clay,
  friedRice,
  garlic,
  gold,
  herbs,
  ink,
  jade,
  lacquer,
  laid,
  little,
  moss,
  noodleSoup,
  ocean,
  ochre,
  onRice,
  pileOf,
  porcelain,
  red,
  row,
  scallions,
  sesame,
  shreds,
  slate,
  swimming,
  tossed,
  white,
  withRice,
  wooden,
} from './servings.mjs';
import { body, moved } from './shapes.mjs';
import { between, linear, surface, tint } from './surfaces.mjs';
import { board, clayPot, pan, steamer } from './tableware.mjs';

/**
 * Describes each staple dish as a pair under its key: the ware, then the arrangement that goes on
 * or in it. The lines before the table hold what several dishes share, such as colours and noodle
 * looks, and pieces too long to write in a table row. Those pieces are built from lists of [shape,
 * paint] pairs, and variation comes from the `luck` handed to their functions. The table is
 * evaluated as the module loads, so whatever it names directly has to be defined above it.
 */
const light = board('#d3ad7c');
/**
 * The defaults give a short glazed shred of meat or vegetable. `more` is spread after them, so a
 * dish can change one trait and keep the rest: { finish: 'crisp' } still leaves it 46 long and 4
 * thick.
 */
const strip = (colour, more) => strand(colour, { long: 46, thick: 4, finish: 'glazed', ...more });
/**
 * A look without a count, so that the arrangement decides how many noodles there are: `noodleSoup`
 * makes it 70 and `tossed` 120. Both spread it into a new object, which is why several dishes can
 * share this one.
 */
const riceNoodle = { colour: '#fbf3e2', thick: 3.6 };
/**
 * Shared like the look above. A dish that calls `noodles` directly has to spread it and add its
 * own count, as the clam noodles do with 110.
 */
const glassNoodle = { colour: '#c9a878', thick: 3, shine: 1.6 };
/**
 * Only a colour, passed to `cut` for slices. Dishes with a darker or redder meat write their own
 * colour in the table, so a change here doesn't reach them.
 */
const beef = '#6f3218';
const pork = '#b5694a';

/** Grains of rice on something that was pressed by hand. */
const grainy = (x, y, z, look) => {
  // Sets the size of the grain: dividing by 4.4 makes the main wave repeat about every 13 units
  // along x. A larger divisor gives coarser rice.
  const [a, b, c] = [x / 4.4, y / 4.4, z / 4.4];
  // Added to the bump that is already there, so the surface keeps its own relief, and never shifts
  // it by more than 1.4 either way. The sines inside the sine and cosine push the waves out of
  // line; without them the grains would stand in a regular grid.
  look.bump +=
    1.4 * Math.sin(a * 2.1 + Math.sin(b * 1.7) * 2) * Math.cos(b * 2.3 + c * 1.9 + Math.sin(a) * 2);
};
/**
 * Makes one piece of sushi from the topping's colour and, if given, the colours of its lines. The
 * table spreads a short list into these two parameters, so a look with one colour, such as
 * ['#f0b42c'], leaves `lines` undefined.
 */
const nigiri = (colour, lines) => {
  // Both are prepared once for each call of `nigiri`, outside the function that receives the luck.
  // The rice paint is therefore the same object each time that function runs, while the topping's
  // shapes are asked for anew with the luck of the moment.
  const [rolled, topping] = [
    surface('#fbf6ea', 'starchy', { also: grainy }),
    fillet(colour, 1.25, { lines, finish: 'raw', long: 33, thick: 5.4 }),
  ];
  // The rice is 11 high from its middle, so its top is at z 11, and the topping is lifted by 13 to
  // rest just above it. `moved` replaces only the corners and leaves the spots, so the lines
  // painted on the topping stay where they belong after the lift.
  return piece(
    (luck) => [
      [moved(body([33, 14, 11], { outline: 2.8, edge: 3, detail: 18 }), { by: [0, 0, 0] }), rolled],
      ...topping(luck).map(([shape, paint]) => [moved(shape, { by: [0, 0, 13] }), paint]),
    ],
    { sink: 0 },
  );
};
/**
 * Paints rice with a sheet of seaweed on part of it. `seaweed` is asked for each painted point and
 * answers whether the sheet covers it. The coordinates are the shape's spots, from before it was
 * turned or lifted, so the area is described on the upright shape and follows it into any
 * position.
 */
const pressedRice = (seaweed) => {
  // Converted once here, because the function below runs for every painted point.
  const dark = linear('#1a2016');
  // The grain has to come first. Under the seaweed the bump is then set to 0, which wipes out the
  // grain and leaves the sheet smooth; in the other order the rice would show through it as
  // relief.
  return surface('#fbf6ea', 'starchy', {
    also(x, y, z, look) {
      grainy(x, y, z, look);
      if (!seaweed(x, y, z)) return;
      tint(look, dark);
      look.bump = 0;
      look.soft = 0;
    },
  });
};
const onigiri = piece(
  () => {
    // Works on a corner that `body` has already placed: `at` is its position, while x and y are
    // still its direction. The angle is counted from the positive y axis, so one tip of the
    // triangle points that way and a flat side faces the opposite way, where the seaweed goes.
    const bend = (at, x, y) => {
      // A triangle with round corners.
      const angle = Math.atan2(y, x) - Math.PI / 2;
      // The cosine repeats three times in a full turn, which makes three tips. At a tip the
      // divisor is 0.84 - 0.2 = 0.64, so the half size of 50 grows to about 78. Midway between
      // tips it is 0.84 + 0.2 = 1.04, which leaves about 48. A factor larger than 0.2 gives
      // sharper tips and deeper sides, and at 0.84 the divisor would reach zero.
      const far = 1 / (0.84 + 0.2 * Math.cos(angle * 3 + Math.PI));
      // Only x and y are stretched. The height stays as `body` made it, so the rice ball is
      // equally thick at the tips and the sides would not bulge upwards.
      at[0] *= far;
      at[1] *= far;
    };
    // The bend happens while the body is built, so the spots already have the triangular outline.
    // The seaweed test below is therefore in the units of the finished triangle: a strip 42 wide,
    // from the middle down to the flat side at about y -48.
    const shape = moved(body([50, 50, 21], { edge: 3.4, detail: 30, bend }), {});
    // Turning by 0.75 radians, about 43 degrees, about x raises the tip and lowers the flat side,
    // so the ball leans back and shows its face. With the lift of 22 the tip comes to about z 75,
    // and the flat side to about z -11.
    return [
      [
        moved(shape, { turn: [0.75, 0, 0], by: [0, 0, 22] }),
        pressedRice((x, y) => Math.abs(x) < 21 && y < 0),
      ],
    ];
  },
  { kinds: 1 },
);
/**
 * A thick slice of a rice roll: the dark rim stands for the seaweed round it, and the function
 * below paints the cut side with the rice and its fillings.
 */
const rolledRice = coin('#fbf6ea', {
  rim: '#1a2016',
  size: 1.35,
  thick: 15,
  finish: 'starchy',
  skin: 0.1,
  // Runs for each point of the cut side, with x and y measured from the middle in shares of the
  // slice, not in units. The rice grain goes on first and the fillings are tinted over it, so they
  // keep the relief of the grain and only change colour.
  face(x, y, look) {
    // Times 30 brings the shares to the scale that `grainy` expects. Without it the whole face
    // would lie within a fraction of one wave and look smooth. The depth is 0, as the cut is flat.
    grainy(x * 30, y * 30, 0, look);
    // Each filling is a middle, a half width and a colour. Taking the larger of the two distances
    // makes it a square instead of a disc, and its edge fades between the full half width and 0.8
    // of it: for the first, from 0.25 to 0.2. Where squares overlap the later one is painted over
    // the earlier, as the green one is over a corner of the yellow one, so the order of this list
    // shows.
    for (const [a, b, wide, colour] of [
      [-0.24, -0.1, 0.25, '#f2b42a'],
      [0.22, -0.2, 0.22, '#ea7a1c'],
      [0.1, 0.26, 0.22, '#698c25'],
      [-0.25, 0.32, 0.16, '#dc7464'],
    ])
      tint(look, linear(colour), between(wide, wide * 0.8, Math.max(Math.abs(x - a), Math.abs(y - b))));
  },
});
/**
 * The fillings are bare pieces without counts, unlike the [piece, count] entries that heaps take.
 * The piece is made once, at 1.3 times the usual size, and the table only gives it a spot and a
 * turn.
 */
const pancakeRoll = wrap(1.3, {
  skin: '#e0ae5c',
  fillings: [
    leaf('#89a131', 0.62),
    scrambled(0.7),
    strand('#d9963c', { long: 30, thick: 8, finish: 'fried' }),
    strand('#b8442a', { long: 30, thick: 6 }),
  ],
});
/**
 * A split bread with its filling showing. Two halves made from the same body lie one above the
 * other, the upper one tilted, and bits of meat fill a ring between them. The result is a flat
 * list of [shape, paint] pairs, drawn up anew each time the function is given a luck.
 */
const stuffedBread = piece(
  (luck) => {
    // The filling is a list of three pieces, each a function that wants the luck and returns its
    // own [shape, paint] pairs. They are picked in turn below, so a fourth one also needs the 3
    // there changed.
    const [crust, filling] = [
      surface('#e3b878', 'baked', {
        // Browns the middle of the crust and fades out between 20 and 38 units from it. The
        // coordinates are those from before a half is moved, so both halves are browned round
        // their own middle, the tilted one too. The factor 0.45 lets the colour of the crust show
        // through.
        also: (x, y, z, look) => tint(look, linear('#a8642a'), between(38, 20, Math.hypot(x, y)) * 0.45),
      }),
      [chunk('#8f4a24', 0.62), chunk('#a85a30', 0.56), ring('#698c25', 1)],
    ];
    // 46 bits in turn from the three fillings, which gives 16 of the first and 15 of each of the
    // others. Every bit is itself a list of pairs, so `meat` is a list of lists.
    const meat = Array.from({ length: 46 }, (_, i) => {
      // Steps of 2.4 radians scatter the bits round the bread without visible spokes. The distance
      // runs from 34 to just under 60, which leaves the middle empty, where the upper half hides
      // it anyway, and brings the outermost bits near the rim of a bread 64 by 62.
      const [angle, far] = [i * 2.4, 34 + 26 * Math.sqrt(i / 46)];
      // The index serves as an angle in radians, so each bit lies differently without using up
      // luck. `moved` turns before it shifts, so a bit spins on its own middle and is not swung
      // round the bread. The heights come to between 16 and 25, about the gap between the halves,
      // and the shift of -5 pushes the ring towards one side so that more of it sticks out there.
      return filling[i % 3](luck).map(([shape, paint]) => [
        moved(shape, {
          turn: [i, i, i],
          by: [Math.cos(angle) * far, Math.sin(angle) * far - 5, 20 + luck.between(-4, 5)],
        }),
        paint,
      ]);
    });
    // Gives one [shape, paint] pair. The tilt is applied about the half's own middle before it is
    // lifted to z, so changing one doesn't disturb the other.
    const half = (z, tilt) => [
      moved(body([64, 62, 12], { edge: 3.4, detail: 22 }), { turn: [tilt, 0, 0], by: [0, 0, z] }),
      crust,
    ];
    // The lower half reaches from z -4 to 20 and the upper one, at its middle, from 24 to 48. A
    // tilt of 0.17 radians raises one edge of the upper half by about 10 and lowers the opposite
    // one as much. `flat` removes one level of nesting, so that the bits become pairs beside the
    // two halves.
    return [half(8, 0), ...meat.flat(), half(36, 0.17)];
  },
  { kinds: 1 },
);
/** Rice of the given look, and a row of slices on it. */
const slicesWithRice = (meat, look, ...more) =>
  together(within(0.56, rice({ high: 40, ...look }), -0.46, 0.12), row(meat, 5, 0.46, 0.12), ...more);
const chivePocket = dumpling('#e9c078', 2.5, { filling: '#5b7720', fried: '#b8702c' });
/**
 * Made once and set three times for the rice rolls, 0.34 apart and with slightly different turns.
 * A change of its length or thickness therefore affects all three and how closely they lie
 * together.
 */
const softRoll = strand('#fbf4e4', {
  long: 165,
  thick: 19,
  flat: 0.55,
  curl: 4,
  finish: 'tender',
  taper: 0.95,
  patches: [['#f0a07c', 0.5, 13, 0.3]],
  shine: 1.3,
  rough: 0.12,
});
/**
 * A soft dome of tofu that nearly fills a bowl. It is a function so that the colour can be
 * changed, and has to be called even for the default: `curd()`, not `curd`.
 */
const curd = (colour = '#fdf6e6') =>
  piece(
    (luck) => [
      [
        body([74, 62, 22], {
          edge: 2.2,
          detail: 26,
          // Lays a gentle wave of 3 units up and down along x, repeating about every 107, so the
          // top isn't perfectly even. `body` has scaled the corner by then, so at[0] is in units.
          // The luck is drawn once for each corner, 4058 times at a detail of 26; another detail
          // also changes every draw that follows from the same luck.
          bend: (at) => (at[2] += 3 * Math.sin(at[0] / 17 + luck.next() * 0.01)),
        }),
        surface(colour, 'wet', { soft: 6, bumps: [[17, 1.6]] }),
      ],
    ],
    { kinds: 1 },
  );
/**
 * Fixes the look and leaves only the size open. The eel rice calls it three times, so its fillets
 * are three separate pieces, not one piece set three times like the soft roll.
 */
const eelFillet = (size) =>
  fillet('#8f3f12', size, { lines: '#c9772c', skin: '#3a1a0c', finish: 'glazed', long: 46, thick: 7 });
/**
 * An arrangement that places nothing, for a drink that is only the soup in its bowl. It keeps the
 * dish a pair like the others, with a function in second place.
 */
const liquid = () => {};
/**
 * Returns the whole pair for a dish, so the table uses it without brackets of its own. `ware` is
 * the bowl function itself, as in congee(porcelain, ...), because the colour and the clearness of
 * 5 are filled in here; a congee with another clearness is written out in full. An entry of 12
 * rice grains always comes first and `pieces` are added to it, so the greens congee floats grains
 * and 6 leaves, while `over` is strewn on top.
 */
const congee = (ware, colour, pieces = [], over = [], share = 0.42) => [
  ware(colour, { clear: 5 }),
  swimming([[bean('#fdf9ee', 0.95, { long: 7.4, wide: 3.8 }), 12], ...pieces], over, share),
];

// One line for each food, so that the table can be read down.
// oxfmt-ignore
export const stapleDishes = {
  // Rice as a meal
  'egg-fried-rice': [gold, friedRice('#fbdd98', [[scrambled(0.42, '#f7b838'), 26], [ring(), 30]])],
  'yangzhou-fried-rice': [blue, friedRice('#f9e8b4', [[scrambled(0.4), 14], [bean('#7d9c25', 0.85, { wide: 7.4 }), 20], [cube('#dc7464', 0.42), 16], [cube('#ee8a24', 0.42), 14], [prawn(0.62), 7], [ring(), 10]])],
  'soy-fried-rice': [white, friedRice('#c9904c', [[strip(pork, { long: 34 }), 18], [scrambled(0.4), 12], [ring(), 26]], { also: '#a8682c' })],
  'beef-fried-rice': [slate, friedRice('#ecc27c', [[cut(beef, 0.7), 22], [scrambled(0.4), 10], [ring(), 22]])],
  'pineapple-fried-rice': [clay, together(set([pineapple(0.72), 0.62, 0.62, { turn: 30 }]), within(0.92, friedRice('#f7d468', [[cube('#f2c12c', 0.68, { finish: 'juicy' }), 16], [prawn(0.72), 8], [bean('#ecd09a', 0.9), 10], [bean('#7d9c25', 0.75, { wide: 7.4 }), 12]]), -0.08, -0.06))],
  'braised-pork-rice': [ink(), together(onRice('#4a1c0a', [[belly('#7a2c10', '#d99a5c', 0.72), 12]]), set([eggHalf(1.05, { white: '#d9a86c' }), 0.6, 0.1, { turn: 30 }], [bokChoy, -0.66, 0.12, { turn: 60 }]))],
  'char-siu-rice': [red, slicesWithRice(slice('#8f1d12', '#c9785c', 1.5), {}, set([bokChoy, 0, -0.66, { turn: 8 }], [bokChoy, 0.04, -0.8, { turn: 2 }]))],
  'roast-duck-rice': [jade, slicesWithRice(slice('#94400f', '#e3bd90', 1.5), {}, set([bokChoy, 0, -0.66, { turn: 8 }], [bokChoy, 0.04, -0.8, { turn: 2 }]))],
  'pork-trotter-rice': [ocean(), together(onRice('#5c240e', [[chunk('#99481f', 1.1), 12]]), set([eggHalf(1.05, { white: '#d9a86c' }), -0.6, 0.1, { turn: 30 }]))],
  'braised-chicken-rice': [clayPot('#6a3410', { clear: 6, fat: '#b8702c' }), swimming([[chunk('#a8642a', 1.15), 14], [chunk('#e0b464', 1.1, { finish: 'tender' }), 8], [mushroom('#6f4424', undefined, 0.9), 4], [cube('#698c25', 0.7, { finish: 'crisp' }), 5]], [scallions], 0.85)],
  'curry-chicken-rice': [white, withRice('#b8741a', [[chunk('#d99a3a', 0.95), 9], [cube('#e9822a', 0.75, { finish: 'glazed' }), 5], [chunk('#e6b85c', 0.9), 6]])],
  'curry-beef-rice': [slate, withRice('#7a4214', [[chunk('#7a4220', 1), 10], [cube('#dd7422', 0.75, { finish: 'glazed' }), 5], [chunk('#d9a64c', 0.9), 6]])],
  'tomato-brisket-rice': [ochre(), onRice('#b5321a', [[chunk('#8a4426', 1.05), 10], [wedge(), 7]], [herbs])],
  'beef-topped-rice': [gold, withRice('#4a200c', [[cut(beef, 0.95), 14], [strip('#78962d', { finish: 'crisp' }), 6], [strip('#f0dcc0'), 4]])],
  'shredded-pork-topped-rice': [blue, withRice('#7a2a12', [[strip(pork), 14], [strip('#2f1f1a'), 6], [strip('#e37c24', { finish: 'crisp' }), 6]], strew([[ring(), 9]]))],
  'tomato-egg-topped-rice': [clay, withRice('#cf4a1c', [[scrambled(0.7), 8], [wedge(), 8]])],
  'mushroom-tofu-rice': [ochre(), together(onRice('#7a4218', [[cube('#f3dfae', 1.05, { finish: 'glazed' }), 8], [mushroom('#6f4424', undefined, 0.85), 6], [coin('#e3bf86', { rim: '#b07a3c', size: 0.8, thick: 4, finish: 'cooked' }), 5]], [scallions]), set([bokChoy, -0.68, 0.12, { turn: 60 }]))],
  gyudon: [lacquer(), together(onRice('#5c2c12', [[cut('#8a5030', 1.05, { fat: '#e0b890' }), 14], [strip('#ecd2a8'), 6]], [scallions]), set([friedEgg(0.5), 0, 0]))],
  'teriyaki-chicken-rice': [ink(), together(onRice('#5c240c', [[skinned('#8a3a10', '#c9844c', 1.2), 12]], [sesame]), set([floret(undefined, 1.05), 0.66, 0.14]))],
  bibimbap: [ink(), together(rice({ high: 30 }), pileOf(shreds('#ea7a1c'), -0.06, 0.66), pileOf(shreds('#527c1c'), 0.6, 0.36), pileOf(shreds('#f6ecc8'), 0.62, -0.28), pileOf([crumb('#6a3218', 1.3), 12], 0.04, -0.64), pileOf([ruffle('#3a2620', 0.5), 12], -0.6, -0.3), pileOf(shreds('#b5c45c'), -0.6, 0.34), set([friedEgg(0.86), 0, 0]))],
  'claypot-rice': [clayPot(), together(rice({ high: 28 }), within(0.6, few([[coin('#a8342a', { rim: '#6a1812', size: 0.72, thick: 3 }), 16]], { reach: 0.9 }), -0.24, 0.1), set([bokChoy, 0.5, 0.24, { turn: 70 }], [friedEgg(0.72), 0.3, -0.4]))],
  'hainan-chicken-rice': [gold, slicesWithRice(slice('#f4cb64', undefined, 1.5), { colour: '#fcefc8' }, set([cucumber(0.85), -0.2, -0.7], [cucumber(0.85), 0, -0.76], [cucumber(0.85), 0.2, -0.74]))],
  pilaf: [blue, friedRice('#f0c470', [[chunk('#86482a', 1.15), 12], [strand('#ea7a1c', { long: 34, thick: 3 }), 44], [bean('#5c2c1c', 0.8, { wide: 6, finish: 'glazed' }), 14]])],
  'grilled-meat-rice': [celadon(), together(onRice('#6f3614', [[cut('#99562a', 1.05), 12]], [sesame]), set([leaf('#89a131', 1), -0.66, 0.2, { turn: 70 }], [cornCoin(0.8), 0.64, 0.2]))],
  sushi: [slate, set(...[[-0.5, 0.5, ['#ee7038', '#ffd3b0']], [0.14, 0.56, ['#f0b42c']], [0.72, 0.36, ['#a81c1a', '#c9443a']], [-0.68, 0.06, ['#f6e3d2', '#e8a486']], [-0.02, 0.1, ['#ee7038', '#ffd3b0']], [0.6, -0.1, ['#f0b42c']], [-0.34, -0.36, ['#a81c1a', '#c9443a']], [0.32, -0.5, ['#ee7038', '#ffd3b0']]].map(([x, y, look]) => [nigiri(...look), x, y, { turn: 14 }]))],
  gimbap: [light, few([[rolledRice, 9]], { reach: 0.62 })],
  'rice-ball': [little.jade, set([onigiri, 0, 0, { size: 1 }])],
  'ci-fan': [little.slate, set([strand('#fbf5e6', { long: 150, thick: 36, curl: 0, finish: 'starchy', taper: 0.5 }), 0, 0, { turn: 24 }])],
  'mixed-grain-rice': [celadon(), rice({ colour: '#dcc0a4', also: '#7a3a44', high: 44 })],
  'eel-rice': [lacquer(), together(rice({ high: 34 }), set([eelFillet(1.5), -0.34, 0.08, { turn: 80 }], [eelFillet(1.5), 0.02, 0.02, { turn: 84 }], [eelFillet(1.5), 0.38, 0.06, { turn: 88 }]), within(0.6, strew([sesame])))],
  'cutlet-rice': [white, together(within(0.56, rice({ high: 40 }), -0.46, 0.12), row(slice('#c07a2c', '#f0d8b4', 1.5), 5, 0.46, 0.12), pileOf(shreds('#d9e0a4'), 0, -0.66, 0.3))],
  'baked-rice': [ink(), together(rice({ colour: '#f2cf7c', high: 24 }), set([flatbread('#f2be48', 1.18, { spots: '#a85a18', thick: 9 }), 0, 0]), within(0.7, few([[prawn(0.8), 3], [cube('#7d9c25', 0.4), 7], [cube('#c3321c', 0.4), 5]])))],

  // Noodles in soup
  'lanzhou-noodles': [porcelain('#b5803c', { clear: 26, fat: '#d9822c' }), noodleSoup({ colour: '#f6dca0' }, [[cut(beef), 10]], strew([[coin('#fdfaf0', { size: 0.72, thick: 2 }), 5], herbs, [seed('#c3220f', 1.8), 22]]))],
  'beef-noodle-soup': [lacquer('#7a3414', { clear: 16, fat: '#c9702c' }), noodleSoup({}, [[chunk('#7a3a1c', 1.25), 9]], set([bokChoy, -0.6, 0.24, { turn: 50 }], [bokChoy, -0.66, 0.02, { turn: 40 }]), strew([scallions]))],
  'tomato-egg-noodles': [porcelain('#d9642c', { clear: 16, fat: '#f0a04c' }), noodleSoup({}, [[scrambled(0.65), 7], [wedge(), 7]], strew([scallions]))],
  'plain-noodle-soup': [ocean('#a3642c', { clear: 22, fat: '#d99a4c' }), together(noodles({ colour: '#f6e0ac', thick: 3.4, count: 110 }), strew([[ring(), 46]]))],
  'chicken-noodle-soup': [ochre('#e3b862', { clear: 26, fat: '#f2c95c' }), noodleSoup({ colour: '#f9e3b0' }, [[strip('#f0d2a4', { long: 52, thick: 6 }), 10]], set([bokChoy, -0.6, 0.2, { turn: 50 }]), strew([scallions]))],
  'pork-noodle-soup': [celadon('#c9944c', { clear: 22 }), noodleSoup({}, [[strip(pork), 12], [leaf('#7f8a2c', 0.5), 10]], strew([scallions]))],
  'wonton-noodles': [celadon('#d9a85c', { clear: 24, fat: '#efc46a' }), noodleSoup({ colour: '#f2c654', thick: 3 }, [[wonton(undefined, 0.95), 6]], set([bokChoy, -0.62, 0.24, { turn: 50 }]), strew([scallions]))],
  'knife-cut-noodles': [ink('#8a4a1c', { clear: 14, fat: '#c9702c' }), noodleSoup({ colour: '#f9ecca', thick: 9, flat: 0.3, count: 46 }, [[crumb('#6f3418', 1.3), 12], [cube('#cf9040', 0.55), 4]], strew([scallions]))],
  'hot-sour-noodles': [lacquer('#a8320f', { clear: 9, fat: '#e0661c' }), noodleSoup(glassNoodle, [[bean('#d9a850', 1, { finish: 'fried' }), 12]], strew([scallions, herbs, sesame]))],
  luosifen: [ocean('#b5441a', { clear: 9, fat: '#e8782c' }), noodleSoup(riceNoodle, [[strand('#e0a848', { long: 52, thick: 11, flat: 0.3, finish: 'fried' }), 7], [bean('#c98a48', 1, { finish: 'dry' }), 9]], set([bokChoy, -0.62, 0.2, { turn: 50 }]), strew([[ruffle('#3a2620', 0.5), 4], scallions]))],
  'crossing-bridge-noodles': [porcelain('#ecd08c', { clear: 26, fat: '#f2c95c' }), noodleSoup(riceNoodle, [[cut('#efd2b0', 1), 7], [eggHalf(0.7), 2]], strew([scallions, [leaf('#78962d', 0.5), 5]]))],
  'beef-rice-noodles': [ochre('#9a4a1c', { clear: 14, fat: '#d97a2c' }), noodleSoup(riceNoodle, [[cut(beef), 11]], strew([herbs, [seed('#c3220f', 1.8), 20]]))],
  'duck-blood-noodles': [celadon('#d9b06a', { clear: 22 }), noodleSoup(glassNoodle, [[cube('#6a1a1c', 0.9, { finish: 'wet' }), 8], [cube('#d0913c', 0.8, { finish: 'fried' }), 7]], strew([herbs, scallions]))],
  'lamb-pita-soup': [ocean('#cfa468', { clear: 18, fat: '#e8c07a' }), swimming([[cube('#f3dcb0', 0.62), 26], [cut('#945a3a', 0.95), 9], [ruffle('#3a2620', 0.5), 4]], [herbs, scallions], 0.9)],
  'instant-noodle-soup': [lacquer('#c0581c', { clear: 14, fat: '#ee9a3c' }), together(noodles({ colour: '#f7cc62', thick: 4 }), set([friedEgg(0.95), 0.12, 0.1], [bokChoy, -0.62, 0.14, { turn: 50 }]), strew([scallions]))],
  udon: [ink('#b8803c', { clear: 24 }), together(noodles({ colour: '#f3e3bf', thick: 6.4, count: 46 }), set([eggHalf(1.1), -0.42, 0.34, { turn: 20 }], [coin('#fdf6ec', { size: 0.85, thick: 3, face: (x, y, look) => tint(look, linear('#e8869a'), between(0.07, 0.03, Math.abs(Math.hypot(x, y) - 0.2 - 0.09 * (Math.atan2(y, x) + 3.14)))) }), 0.44, 0.42], [belly('#a3603c', '#f0cfa4', 0.95), -0.04, -0.1, { turn: 30 }], [belly('#a3603c', '#f0cfa4', 0.95), 0.34, -0.2, { turn: 60 }]), strew([scallions]))],
  'spicy-hotpot-bowl': [porcelain('#bf5222', { clear: 9, fat: '#ee8a2c' }), swimming([[leaf('#7d9b28', 0.8), 7], [ball('#fbf2e0', 0.85), 5], [cube('#d0913c', 0.9, { finish: 'fried' }), 5], [cut('#94502e', 0.95), 6], [coin('#f0dc9c', { size: 0.9 }), 5], [cornCoin(0.8), 3]], [sesame, scallions], 0.9)],
  'clam-noodles': [pan('#8f8a80'), together(sauce('#a85a1c', { deep: 12 }), noodles({ ...glassNoodle, count: 110 }), within(0.74, heap([[closedShell(), 12], [ring('#c3220f', 0.9), 4]], { share: 0.75, steep: 0.6 }), 0, 0.1), strew([scallions]))],
  'rice-cake-soup': [ocean('#ecd9a8', { clear: 22, fat: '#f2dc9c' }), swimming([[coin('#fdf8ec', { rim: '#f6eedb', size: 0.95, thick: 4, oval: 0.6, finish: 'tender' }), 14], [leaf('#608720', 0.7), 6], [strip(pork), 5]], [scallions], 0.8)],
  'lamb-wide-noodles': [porcelain('#f0e0ba', { clear: 12 }), noodleSoup({ colour: '#f9ecca', thick: 9, flat: 0.25, count: 46 }, [[cut('#945a3a'), 9], [strand('#435222', { long: 50, thick: 3.4, flat: 0.4 }), 6]], strew([herbs, [bean('#c9321a', 0.9, { wide: 4 }), 5]]))],
  'potato-noodles': [clayPot('#cf7a34', { clear: 12, fat: '#eea04c' }), noodleSoup({ colour: '#e6dccb', thick: 5.4, shine: 1.6, count: 60 }, [[eggHalf(0.62), 3], [ball('#fbf2e0', 0.7), 4], [leaf('#78962d', 0.6), 4]], strew([scallions]))],

  // Noodles without soup
  'hot-dry-noodles': [porcelain(), tossed({ colour: '#cf9444' }, [[cube('#b8903c', 0.42), 12]], [scallions, [cube('#f3ead0', 0.36), 16]])],
  'zhajiang-noodles': [ocean(), together(noodles({ colour: '#f6dca0', count: 120 }), pileOf(shreds('#96b13d'), -0.58, 0.12, 0.34), pileOf(shreds('#f9f1d6'), 0.6, 0.1, 0.32), pileOf(shreds('#d9486a'), 0.04, -0.6, 0.3), within(0.42, heap([[crumb('#4a1f0c', 1.5), 12]], { under: '#3a1608', high: 16 }), 0, 0.12))],
  'scallion-oil-noodles': [jade, tossed({ colour: '#b8742c', shine: 1.4 }, [[strand('#4e5817', { long: 46, thick: 3, finish: 'glazed' }), 12]])],
  'biangbiang-noodles': [lacquer(), tossed({ colour: '#f9ecca', thick: 13, flat: 0.24, count: 52 }, [[seed('#a81f0e', 2.4), 26], [bokChoy, 1]], [scallions])],
  'chongqing-noodles': [ink('#9a2a0e', { clear: 8, fat: '#e0601c' }), noodleSoup({}, [[crumb('#5c2810', 1.3), 10], [bean('#c98a48', 0.9, { finish: 'dry' }), 8]], set([bokChoy, -0.6, 0.2, { turn: 50 }]), strew([scallions]))],
  'dandan-noodles': [celadon('#b5401a', { clear: 8, fat: '#e8782c' }), noodleSoup({ colour: '#f9e3b0', thick: 3.4 }, [[crumb('#6a3014', 1.2), 12]], strew([scallions, sesame]))],
  'cold-noodles': [gold, tossed({ colour: '#efc462' }, [[strand('#96b13d', { long: 46, thick: 3 }), 8], [strip('#f3dcb4', { finish: 'cooked' }), 6]], [sesame, [seed('#c3220f', 1.6), 18]])],
  'buckwheat-noodles': [porcelain('#d9b48c', { clear: 26 }), together(noodles({ colour: '#7a5a42', thick: 3.2, count: 120 }), pileOf(shreds('#96b13d'), -0.44, 0.2, 0.3), pileOf([leaf('#c9381a', 0.5, { finish: 'glazed' }), 6], 0.46, 0.16, 0.28), set([eggHalf(1.15), 0, 0.06]))],
  liangpi: [ochre(), together(sauce('#b5340f', { deep: 12, clear: 8 }), tossed({ colour: '#f0dcae', thick: 7, flat: 0.35, count: 90, shine: 1.6 }, [[strand('#96b13d', { long: 46, thick: 3.4 }), 8]], [[seed('#a81f0e', 2.2), 40], [cube('#cf9a50', 0.6), 8]]))],
  'fried-noodles': [blue, tossed({ colour: '#c98436', shine: 1.4 }, [[strip(pork), 8], [strand('#9cbf50', { long: 42, thick: 4 }), 8], [strand('#e37c24', { long: 42, thick: 3 }), 6]], [scallions])],
  'vegetable-noodles': [jade, tossed({ colour: '#d39448', shine: 1.3 }, [[strand('#a3c055', { long: 46, thick: 5, flat: 0.5 }), 9], [strand('#fbf3e0', { long: 48, thick: 2.8 }), 7], [strand('#e37c24', { long: 42, thick: 3 }), 6], [ruffle('#3a2620', 0.5), 4]], [scallions])],
  'beef-chow-fun': [slate, tossed({ colour: '#cf9a50', thick: 9, flat: 0.26, count: 84, shine: 1.4 }, [[cut(beef), 9], [strand('#f6f0d6', { long: 46, thick: 2.8 }), 6], [strand('#5d8725', { long: 46, thick: 3 }), 7]])],
  'fried-rice-noodles': [clay, tossed({ colour: '#ecd096', thick: 2.4, count: 190 }, [[scrambled(0.5), 7], [strand('#9cbf50', { long: 42, thick: 3.4 }), 7], [strand('#e37c24', { long: 42, thick: 3 }), 6]])],
  'spaghetti-bolognese': [white, together(noodles({ colour: '#efc458', thick: 3, count: 170 }), within(0.52, heap([[crumb('#8f2a12', 1.5), 12]], { under: '#99260c', high: 20 }), 0, 0.08), set([leaf('#527c1c', 0.6), -0.08, 0.12, { turn: 30 }], [leaf('#527c1c', 0.6), 0.12, 0.08, { turn: 150 }]))],
  'guilin-noodles': [celadon(), tossed(riceNoodle, [[cut(beef, 0.95), 8], [bean('#c98a48', 1, { finish: 'dry' }), 8], [cube('#839633', 0.42), 8]], [scallions])],
  'gravy-noodles': [ochre(), together(noodles({ colour: '#f6dca0', count: 120 }), within(0.62, together(sauce('#7a4218', { deep: 9 }), heap([[ruffle('#3a2620', 0.55), 5], [scrambled(0.5), 6], [strip(pork), 6], [coin('#c99a62', { size: 0.7 }), 4]], { under: '#7a4218', high: 14 })), 0, 0.06), strew([scallions]))],
  'braised-noodles': [pan(), tossed({ colour: '#bf7a34', shine: 1.3 }, [[strand('#668125', { long: 62, thick: 5, finish: 'glazed' }), 12], [strip(pork), 8]], [garlic])],
  'stir-fried-flatbread': [jade, tossed({ colour: '#dca650', thick: 7, flat: 0.4, count: 84, shine: 1 }, [[strand('#a9c45c', { long: 46, thick: 4.6, flat: 0.6 }), 10], [strip(pork), 6]], [scallions])],

  // Filled dough
  'cabbage-dumplings': [slate, laid(dumpling(undefined, 1.12, { filling: '#e0b088' }), 15, { spin: 47, gap: 1.12 })],
  'chive-egg-dumplings': [clay, laid(dumpling(undefined, 1.12, { filling: '#759929' }), 15, { spin: 47, gap: 1.12 })],
  'shrimp-dumplings-boiled': [moss, laid(dumpling(undefined, 1.12, { filling: '#ee9a78' }), 15, { spin: 47, gap: 1.12 })],
  potstickers: [slate, together(laid(dumpling('#f0d49c', 1.15, { fried: '#b0621c' }), 8, { spin: 14 }), strew([[seed('#2a1c18', 1.3), 26], [ring(), 10]]))],
  'wonton-soup': [porcelain('#d6aa60', { clear: 16, fat: '#f2d27a' }), swimming([[wonton(), 12]], [scallions, [ruffle('#26302a', 0.4), 5]], 0.74)],
  'red-oil-wonton': [ink('#a8260c', { clear: 6, fat: '#e8601c' }), swimming([[wonton(), 10]], [scallions, sesame], 0.74)],
  'soup-dumplings': [steamer, laid(bun('#fbf1dc', 0.92, { folds: 18, high: 0.66 }), 8, { gap: 0.95 })],
  'pan-fried-buns': [pan(), together(laid(bun('#f9e4b8', 1.15, { folds: 14, high: 0.7 }), 4, { gap: 0.85 }), strew([[ring(), 14], [seed('#2a1c18', 1.4), 34]]))],
  'pork-bun': [steamer, set([bun(undefined, 1.75), 0, 0])],
  'vegetable-bun': [steamer, set([bun(undefined, 1.75, { dot: '#5b7720' }), 0, 0])],
  'bean-paste-bun': [little.gold, set([mantou('#fbf4e2', 1.45), 0, 0])],
  'custard-bun': [steamer, laid(mantou('#f9c84c', 1.25), 2)],
  'char-siu-bun': [steamer, laid(bun('#fdf6e6', 1.3, { dot: '#8f2412', folds: 7 }), 2)],
  shaomai: [steamer, laid(shaomai(1.35, { filling: '#c99a62' }), 3)],
  'har-gow': [steamer, laid(dumpling('#f9dccb', 1.4, { filling: '#ee7a4c' }), 4, { spin: 24 })],
  'rice-rolls': [white, together(sauce('#8a4a18', { reach: 0.9 }), set([softRoll, 0, 0.34, { turn: 6 }], [softRoll, 0, 0, { turn: 4 }], [softRoll, 0, -0.34, { turn: 2 }]), strew([scallions, sesame]))],
  'flower-roll': [steamer, set([bun('#f9ecd0', 1.7, { folds: 5, high: 0.7, dot: '#779333' }), 0, 0], ), ],
  'corn-bun': [little.gold, set([bun('#e3a62e', 1.25, { folds: 0, high: 1.5 }), 0, 0])],
  'sponge-cake-steamed': [steamer, together(set([block([62, 50, 22], '#dca65c', { bumps: [[5, 1.2], [2, 0.5]] }), 0, 0, { turn: 18, size: 1.15 }]), within(0.4, few([[bean('#6a1c14', 1.7, { finish: 'glazed' }), 4]])))],
  zongzi: [little.red, set([zongzi(undefined, 2.1), 0, 0, { turn: 30 }])],
  'sweet-zongzi': [little.gold, set([zongzi('#8f9a50', 2.1), 0, 0, { turn: -20 }])],
  'savoury-doupi': [light, together(laid(block([40, 38, 17], '#f0b93c', { finish: 'fried', sharp: 8, layers: [[0.14, 0.78, '#fbf3e0']] }), 4, { turn: 12, spin: 6 }), strew([[ring(), 26], [cube('#6f3a1c', 0.34), 18]]))],
  'lo-mai-gai': [steamer, together(set([leaf('#7a8a44', 3, { long: 0.95, frill: 0.3 }), 0, 0, { turn: 30 }], [leaf('#869650', 3, { long: 0.95, frill: 0.3 }), 0, 0, { turn: 120 }]), within(0.58, rice({ colour: '#cf9c5c', high: 34 })), within(0.4, few([[chunk('#9a4f24', 0.95), 5], [mushroom('#5c3418', undefined, 0.8), 3]])))],
  'radish-cake': [little.white, together(laid(block([40, 30, 11], '#f3dfb4', { finish: 'fried', sharp: 8, patches: [['#b8702c', 0.75, 15, 0.36]] }), 2, { turn: 14, spin: 8, gap: 1.1 }), strew([[ring(), 12]]))],
  'fried-mantou': [little.gold, laid(loaf([42, 32, 9], '#e0a446', { crust: '#b87226', finish: 'fried', outline: 3, edge: 4 }), 3, { turn: 20, spin: 14 })],

  // From the griddle
  youtiao: [white, set([doughStick(1.05), 0, 0, { turn: 24 }])],
  jianbing: [light, set([pancakeRoll, 0.06, 0, { turn: 42 }])],
  shouzhuabing: [gold, together(set([flatbread('#e6b868', 1.22), 0, 0]), set([friedEgg(1.1), 0.04, 0.04]))],
  'egg-pancake': [blue, together(set([flatbread('#efc050', 1.22), 0, 0]), set([leaf('#89a131', 1.4), -0.22, 0.14, { turn: 20 }], [leaf('#89a131', 1.4), 0.24, -0.1, { turn: 190 }]), strew([scallions]))],
  'scallion-pancake': [light, together(set([flatbread('#e6b868', 1.25), 0, 0]), strew([[ring(), 44]]))],
  'thin-pancakes': [little.slate, set([flatbread('#f6e6c0', 0.74, { spots: '#c08a48', thick: 2.4 }), -0.14, 0.1], [flatbread('#f6e6c0', 0.74, { spots: '#c08a48', thick: 2.4 }), 0.12, 0, { turn: 70 }], [flatbread('#f6e6c0', 0.74, { spots: '#c08a48', thick: 2.4 }), -0.02, -0.14, { turn: 140 }])],
  roujiamo: [little.gold, set([stuffedBread, 0, -0.1, { size: 1.15 }])],
  'chive-pockets': [pan(), set([chivePocket, 0, 0, { turn: 12 }])],
  'sesame-ball': [little.clay, together(laid(ball('#c98836', 1.75, 'fried'), 2, { gap: 1.15 }), strew([[seed('#f6e6bc', 1.3), 150]]))],
  'pumpkin-cake': [white, together(laid(coin('#efa02a', { rim: '#cf7a18', size: 2, thick: 12, finish: 'fried' }), 3), strew([[seed(undefined, 1.2), 60]]))],
  'sesame-flatbread': [light, together(set([loaf([78, 74, 17], '#d99a4c', { crust: '#c07a30', outline: 2.1, edge: 3 }), 0, 0, { size: 1.15 }]), within(0.68, strew([[seed('#f6e6bc', 1.3), 150]], { reach: 0.95 })))],
  guokui: [light, set([flatbread('#cf9044', 1.2, { spots: '#6a2e10' }), 0, 0])],
  naan: [slate, set([flatbread('#e3b268', 1.22, { thick: 9, also: (x, y, look) => { const rings = Math.min(Math.abs(Math.hypot(x, y) - 30), Math.abs(Math.hypot(x, y) - 52)); look.bump -= between(5, 1, rings) * between(0, 0.6, Math.sin(Math.atan2(y, x) * 22)) * 3; } }), 0, 0])],
  sandwich: [light, set([sandwich(1.75), 0, -0.2, { turn: 10 }])],
  'whole-wheat-sandwich': [jade, set([sandwich(1.75, { bread: '#b5803c', layers: [['#8aa22d', -0.3, -0.12], ['#f3dcb4', -0.12, 0.1], ['#c9341e', 0.1, 0.22], ['#91a933', 0.22, 0.34]] }), 0, -0.2, { turn: -12 }])],
  'french-toast': [little.blue, together(set([loaf([72, 62, 14], '#dc9a3c', { crust: '#a8641e', finish: 'fried', outline: 5, edge: 5 }), 0, 0, { turn: 18, size: 1.15 }]), set([block([15, 15, 6], '#f6d678', { finish: 'creamy' }), 0, 0.06, { turn: 40 }]), strew([[berry(undefined, 0.95), 7]], { reach: 0.85 }))],
  'oil-cake': [light, set([flatbread('#cf8a34', 1.2, { spots: '#7a3a10', thick: 9, also: (x, y, look) => { const cut = between(6, 3, Math.min(Math.abs(x - 26), Math.abs(x + 26))) * between(58, 48, Math.abs(y)); look.bump -= cut * 7; tint(look, linear('#5c2c0c'), cut * 0.7); } }), 0, 0, { turn: 20 }])],
  'meat-pie': [little.gold, set([cutOpen([82, 74, 20], '#d99c44', [[0.9, '#f0d29a'], [0.7, '#8a4c2c']], { outline: 2.1, edge: 3.4 }), 0, -0.1, { turn: 8 }])],
  'spring-rolls': [little.white, laid(strand('#cf8628', { long: 132, thick: 19, flat: 0.9, curl: 0, finish: 'fried', taper: 0.9 }), 2, { turn: 22, spin: 4, gap: 0.85 })],
  'fried-rings': [little.dark, laid(crispRing(1.15), 2, { gap: 1.1 })],

  // Congee
  'rice-congee': congee(porcelain, '#f3ead6'),
  'millet-congee': [ink('#e3b45c', { clear: 3 }), swimming([[bean('#f9d878', 0.5, { wide: 7 }), 12]], [], 0.4)],
  'century-egg-congee': congee(celadon, '#f6ecd6', [[centuryEgg(0.55), 3], [strip('#d9a07c'), 3]], [scallions]),
  'eight-treasure-congee': [lacquer('#6a2a28', { clear: 4 }), swimming([[bean('#7f1c1e', 1.1), 5], [bean('#f0dfb4', 1.1), 4], [bean('#5c140e', 1.9, { finish: 'glazed' }), 2], [bean('#cf9a50', 1.1), 4]], [], 0.5)],
  'pumpkin-congee': [ocean('#f0a428', { clear: 4 }), swimming([[cube('#ee8a1c', 1, { finish: 'juicy' }), 6], [bean('#f9d878', 0.5, { wide: 7 }), 12]], [], 0.4)],
  'greens-congee': congee(ochre, '#f3eed6', [[leaf('#608720', 0.42), 6]]),
  'seafood-congee': [clayPot('#efdcb8', { clear: 6 }), swimming([[prawn(1.05), 6], [ball('#fbf2e0', 0.75), 4], [bean('#fdf9ee', 0.75, { long: 7, wide: 4 }), 9]], [scallions], 0.45)],
  'rice-in-soup': [celadon('#e6dcb4', { clear: 18 }), swimming([[bean('#fdf9ee', 0.75, { long: 7, wide: 4 }), 26], [leaf('#608720', 0.5), 7], [strip('#c98a64'), 5]], [scallions], 0.6)],
  'sweet-potato-congee': congee(celadon, '#f9e8c4', [[chunk('#ea8224', 1.1, { finish: 'juicy' }), 5]]),
  oatmeal: [wooden('#efdcba', { clear: 3 }), together(float([[bean('#d9b888', 1, { long: 9, wide: 6 }), 12]], { share: 0.5 }), within(0.5, few([[berry(undefined, 0.8), 7]]), 0.2, 0.1))],
  'purple-rice-congee': [porcelain('#3a1a2c', { clear: 3 }), swimming([[bean('#5c3048', 0.9, { long: 8, wide: 4 }), 12]], [], 0.45)],
  'tofu-pudding': [ocean('#8a4a18', { clear: 12 }), together(set([curd(), 0, 0]), strew([herbs, [cube('#9c9434', 0.36), 12], [ruffle('#3a2620', 0.4), 4], [seed('#c3220f', 1.6), 14]]))],
  hulatang: [lacquer('#8f5220', { clear: 5 }), swimming([[cut(beef, 0.9), 7], [ruffle('#3a2620', 0.6), 5], [strand('#dcc49a', { long: 46, thick: 3 }), 6], [bean('#c98a48', 1), 4]], [herbs], 0.5)],
  'mung-bean-congee': congee(ocean, '#e3dfb4', [[bean('#6f7f2c', 0.95), 7]]),
  'corn-congee': [ochre('#efbe44', { clear: 2 }), swimming([[crumb('#f6cf5c', 0.9, 'tender'), 12]], [], 0.3)],
  'dough-drop-soup': [porcelain('#dd7a3a', { clear: 10, fat: '#f2b06a' }), swimming([[crumb('#fbf0d6', 2.3, 'tender'), 12], [wedge(), 4], [scrambled(0.5, '#f9d46a'), 5]], [scallions], 0.7)],
  'savoury-soy-milk': [celadon('#f3e3bc', { clear: 3 }), swimming([[chunk('#cf8a34', 0.9, { finish: 'fried' }), 5], [scrambled(0.5, '#fbf1d8'), 6]], [scallions, [cube('#9c9434', 0.34), 12], [strand('#e89a64', { long: 15, thick: 2.4, curl: 6 }), 10]], 0.4)],
  'fermented-mung-drink': [porcelain('#c3bc90', { clear: 1 }), liquid],
  'liver-stew': [lacquer('#7a4018', { clear: 5 }), swimming([[cut('#743228', 1), 7], [coin('#d39a70', { rim: '#a8623c', size: 0.75, thick: 7, finish: 'glazed' }), 6]], [[seed('#f3e6c4', 1.8), 40]], 0.5)],
  'millet-sesame-porridge': [ink('#e9c87c', { clear: 2 }), together(within(0.8, noodles({ colour: '#94632c', thick: 2.6, count: 7, shine: 1.6 })), strew([sesame]))],
};
