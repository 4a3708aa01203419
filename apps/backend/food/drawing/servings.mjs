// Colours and tableware that recur, and the usual ways to serve.
import { darker, lighter } from './brush.mjs';
import { float, heap, noodles, rice, set, smaller, together } from './arrange.mjs';
import { bean, chilli, emoji, greens, ring, speck, strand } from './pieces.mjs';
import { bowl, plate } from './tableware.mjs';

export const beef = '#7a3d2a';
export const pork = '#c4765a';
export const chicken = '#d99a5c';
export const brown = '#6a2f18';
/**
 * A piece with its count, the form in which `heap` and `float` take their lists. Sharing it
 * between scenes is fine, because chance comes in when the piece is drawn.
 */
export const scallions = [ring(), 8];
export const sesame = [speck('#fff3d0', 1.3), 18];
export const chillies = [chilli(), 6];
export const potatoes = '#f0cf78';
export const carrot = '#f28a2e';
export const shrimp = (count, size = 78) => [emoji('1f364', size), count];
/**
 * `more` goes to `strand` as it is; left out, the usual length and thickness apply.
 */
export const shreds = (colour, count, more) => [strand(colour, more), count];
export const egg = '#ffcb45';
/**
 * The order is reversed from `greens`: stalk first. Without a leaf colour the usual green is used.
 */
export const stalks = (colour, leaf) => greens(leaf, colour);

// Tableware that recurs.
export const white = plate();
export const blue = plate('#fbfaf7', { rim: '#5f94b8' });
export const red = plate('#fbfaf7', { rim: '#d86a5a' });
export const sand = plate('#fbfaf7', { rim: '#dba552' });
export const jade = plate('#e3efe6', { rim: '#7fb59a' });
export const slate = plate('#5a6570');
export const cream = plate('#f6ead2');
export const rose = plate('#fbf1ee', { rim: '#e3a39a' });
/**
 * Bowls are functions because their soup differs from dish to dish, so they need a call where the
 * plates above don't.
 */
export const whiteBowl = (soup) => bowl('#f7f4ee', { soup, band: '#5f94b8' });
export const redBowl = (soup) => bowl('#e0523c', { soup });
export const greenBowl = (soup) => bowl('#6fa88a', { soup });
export const blueBowl = (soup) => bowl('#4f7fa6', { soup });
export const blackBowl = (soup) => bowl('#54474c', { soup });
export const yellowBowl = (soup) => bowl('#eab04c', { soup });
export const jadeBowl = (soup) => bowl('#8fc0a8', { soup });
export const woodenBowl = (soup) => bowl('#c58d5c', { soup });
export const creamBowl = (soup) => bowl('#f3dfb8', { soup });

/** Rice on one side, what is eaten with it on the other. */
export const withRice = (sauce, ...pieces) =>
  together(
    smaller(0.62, rice({ height: 105 }), -0.42, -0.14),
    smaller(0.66, heap(pieces, { height: 92, sauce }), 0.4, 0.06),
  );
export const riceTopped = (colour, ...pieces) =>
  together(rice({ colour, grain: lighter(colour, 0.6) }), heap(pieces, { reach: 0.8, height: 155 }));
export const onRice = (sauce, ...pieces) =>
  together(rice({ height: 140 }), smaller(0.74, heap(pieces, { height: 100, sauce }), 0, -0.1));
/**
 * Noodles, main pieces, then what floats on top. `over` replaces the scallions, and an empty list
 * leaves them out.
 */
export const noodleSoup = (look, main, over = [scallions]) =>
  together(
    noodles(look),
    smaller(0.66, heap(main, { height: 70, reach: 0.8 }), 0, -0.04),
    smaller(0.9, float(over)),
  );
/**
 * The third one is 12 % larger and set lower, so it looks nearest: 178 becomes about 199.
 */
export const trio = (id, size = 178) =>
  set([emoji(id, size), -0.42, -0.62], [emoji(id, size), 0.42, -0.55], [emoji(id, size * 1.12), 0, 0.2]);
/**
 * Kept upright by `turn: 0`, though chance may still mirror it.
 */
export const one = (id, size = 300) => set([emoji(id, size, { turn: 0 }), 0, -0.3]);
export const pair = (id, size = 225) => set([emoji(id, size), -0.32, -0.5], [emoji(id, size), 0.32, 0.1]);
/**
 * Adds no food. It must return text, since `drawScene` puts an arrangement's result straight into
 * the picture.
 */
export const liquid = () => '';
/**
 * A heap of one kind of bean; the darker sauce shows as shade between the grains.
 */
export const grains = (colour, size = 1, count = 110, shape = 0.7) =>
  heap([[bean(colour, size, shape), count]], { height: 168, reach: 0.9, sauce: darker(colour, 0.3) });
