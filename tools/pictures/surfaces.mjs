// What food is made of: its colours, its bumps, how it shines and how much light it lets in.
import { noise } from './chance.mjs';

const channels = (colour) => [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));

export function mix(colour, other, share) {
  const target = channels(other);
  const mixed = channels(colour).map((value, i) => Math.round(value + (target[i] - value) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}
export const lighter = (colour, share = 0.35) => mix(colour, '#fff0cf', share);
/** Food is browned, never greyed. */
export const darker = (colour, share = 0.35) => mix(colour, '#3a1206', share);

/** As light adds up. */
export const linear = (colour) => channels(colour).map((value) => (value / 255) ** 2.2);

// Each finish: `patches` of another colour [towards light or dark, how much, how large, how often], `bumps`
// [size, height], how rough the shine is, how strong, and how far light gets in.
const FINISHES = {
  /** Coated with sauce or oil. */
  glazed: {
    patches: [
      ['light', 0.22, 12, 0.35],
      ['dark', 0.4, 16, 0.28],
    ],
    bumps: [
      [8, 1.7],
      [3, 0.4],
    ],
    rough: 0.15,
    shine: 1.5,
    soft: 1.5,
  },
  /** Meat that was cut and cooked without sauce. */
  cooked: {
    patches: [
      ['light', 0.18, 14, 0.35],
      ['dark', 0.25, 12, 0.25],
    ],
    bumps: [
      [9, 1.5],
      [3, 0.6],
    ],
    rough: 0.3,
    shine: 0.8,
    soft: 2,
  },
  /** Raw meat and fish. */
  raw: {
    patches: [['light', 0.4, 9, 0.22]],
    bumps: [
      [10, 0.9],
      [3, 0.25],
    ],
    rough: 0.2,
    shine: 1,
    soft: 3,
  },
  /** Crisp from hot fat: golden crumbs, darker where they stand out. */
  fried: {
    patches: [
      ['dark', 0.24, 18, 0.34],
      ['light', 0.2, 9, 0.3],
    ],
    bumps: [
      [6, 1.9],
      [2.4, 0.8],
    ],
    rough: 0.34,
    shine: 0.8,
    soft: 1.2,
  },
  /** Dough, tofu, boiled egg. */
  tender: { patches: [['dark', 0.05, 22, 0.3]], bumps: [[14, 0.5]], rough: 0.34, shine: 0.55, soft: 4 },
  /** Bread and pastry from the oven. */
  baked: {
    patches: [
      ['dark', 0.16, 40, 0.4],
      ['light', 0.14, 22, 0.3],
    ],
    bumps: [
      [7, 0.5],
      [2.2, 0.25],
    ],
    rough: 0.42,
    shine: 0.5,
    soft: 2,
  },
  /** Vegetables out of the wok or just washed. */
  crisp: {
    patches: [
      ['light', 0.25, 12, 0.32],
      ['dark', 0.25, 10, 0.25],
    ],
    bumps: [[9, 0.5]],
    rough: 0.2,
    shine: 1,
    soft: 2.5,
  },
  /** Fruit and its flesh. */
  juicy: {
    patches: [
      ['light', 0.2, 14, 0.35],
      ['dark', 0.18, 18, 0.3],
    ],
    bumps: [[8, 0.25]],
    rough: 0.16,
    shine: 1.1,
    soft: 3.5,
  },
  /** Grain, noodles. */
  starchy: { patches: [], bumps: [], rough: 0.28, shine: 0.65, soft: 2.5 },
  /** Nuts, dried things, roots. */
  dry: {
    patches: [
      ['dark', 0.3, 8, 0.3],
      ['light', 0.25, 14, 0.3],
    ],
    bumps: [
      [5, 0.5],
      [2, 0.2],
    ],
    rough: 0.5,
    shine: 0.45,
    soft: 1,
  },
  /** Flour, cocoa, crumbs. */
  dusty: {
    patches: [['dark', 0.1, 12, 0.35]],
    bumps: [
      [9, 1.2],
      [2.2, 0.4],
    ],
    rough: 0.9,
    shine: 0.1,
    soft: 2,
  },
  /** Cream, yogurt, ice cream. */
  creamy: { patches: [], bumps: [[24, 0.8]], rough: 0.3, shine: 0.6, soft: 6 },
  /** Sauce where it lies thick, syrup, jelly. */
  wet: { patches: [['light', 0.12, 22, 0.3]], bumps: [[24, 0.6]], rough: 0.06, shine: 1.5, soft: 3 },
  ceramic: { patches: [], bumps: [[60, 0.25]], rough: 0.1, shine: 0.85, soft: 0 },
  wooden: { patches: [], bumps: [], rough: 0.5, shine: 0.4, soft: 0 },
  metal: { patches: [['light', 0.12, 40, 0.4]], bumps: [[30, 0.2]], rough: 0.24, shine: 3, soft: 0 },
};

const share = (from, to, value) => {
  const part = Math.max(0, Math.min(1, (value - from) / (to - from)));
  return part * part * (3 - 2 * part);
};

/**
 * `stretch` draws patches and bumps out along an axis, as fibres; `vary` is how unlike two pieces are. `also`
 * may change the look at a spot, such as the skin of a slice.
 */
export function surface(colour, finish = 'cooked', { stretch = [1, 1, 1], vary = 0.12, also, ...own } = {}) {
  const { patches, bumps, rough, shine, soft } = { ...FINISHES[finish], ...own };
  const base = linear(colour);
  const tones = patches.map(([kind, much, size, often]) => ({
    tone: linear(
      kind === 'light'
        ? lighter(colour, much)
        : kind === 'dark'
          ? darker(colour, much)
          : mix(colour, kind, much),
    ),
    size,
    from: 0.75 - often * 2.2,
  }));
  return (x, y, z, look, seed) => {
    const [a, b, c] = [x / stretch[0] + seed * 17, y / stretch[1] + seed * 5, z / stretch[2] + seed * 9];
    const own = 1 + (((seed * 7.3) % 1) - 0.5) * 2 * vary;
    let [red, green, blue] = [base[0] * own, base[1] * own, base[2] * own];
    for (const { tone, size, from } of tones) {
      const [u, v, w] = [a / size, b / size, c / size];
      const value = noise(u, v, w) + 0.5 * noise(u * 2.3 + 9, v * 2.3, w * 2.3);
      const much = share(from - 0.4, from + 0.4, value);
      red += (tone[0] - red) * much;
      green += (tone[1] - green) * much;
      blue += (tone[2] - blue) * much;
    }
    look.bump = 0;
    for (const [size, high] of bumps) look.bump += high * noise(a / size, b / size, c / size);
    look.red = red;
    look.green = green;
    look.blue = blue;
    look.rough = rough;
    look.shine = shine;
    look.soft = soft;
    also?.(x, y, z, look, seed);
  };
}

/** Lays a colour over a look. */
export function tint(look, [red, green, blue], much = 1) {
  look.red += (red - look.red) * much;
  look.green += (green - look.green) * much;
  look.blue += (blue - look.blue) * much;
}
export { share as between };
