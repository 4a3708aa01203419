// Colours as lightness and two hues that are even to the eye (Oklab).

export function toLab(rgb) {
  const [r, g, b] = rgb.map((c) =>
    c / 255 <= 0.04045 ? c / 255 / 12.92 : ((c / 255 + 0.055) / 1.055) ** 2.4,
  );
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
  return [
    0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s,
    1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s,
    0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s,
  ];
}

export function toHex([lightness, a, b]) {
  const l = (lightness + 0.3963377774 * a + 0.2158037573 * b) ** 3;
  const m = (lightness - 0.1055613458 * a - 0.0638541728 * b) ** 3;
  const s = (lightness - 0.0894841775 * a - 1.291485548 * b) ** 3;
  const linear = [
    4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
    -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
    -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
  ];
  const byte = (c) =>
    Math.round(255 * Math.min(1, Math.max(0, c <= 0.0031308 ? c * 12.92 : 1.055 * c ** (1 / 2.4) - 0.055)));
  return `#${linear.map((c) => byte(c).toString(16).padStart(2, '0')).join('')}`;
}

/** Light and shadow fall on everything, so lightness counts less than hue. */
export const apart = (one, other) =>
  Math.hypot((one[0] - other[0]) * 0.5, one[1] - other[1], one[2] - other[2]);
export const mix = (one, other, share) => one.map((value, at) => value + (other[at] - value) * share);

export const mean = (labs) => {
  const known = labs.filter(Boolean);
  return known.length > labs.length / 2
    ? [0, 1, 2].map((c) => known.reduce((sum, lab) => sum + lab[c], 0) / known.length)
    : undefined;
};

/** The colour that most cells come close to. */
export function commonest(cells) {
  const some = cells.filter((_, at) => at % Math.ceil(cells.length / 200) === 0).map(({ lab }) => lab);
  const groups = some.map((lab) => some.filter((other) => apart(lab, other) < 0.05));
  return mean(groups.reduce((largest, group) => (group.length > largest.length ? group : largest), []));
}

/** Skin of any depth lies in one narrow range of hue; coloured light may move it. */
export function skinness([lightness, a, b]) {
  const hue = (Math.atan2(b, a) * 180) / Math.PI;
  const strength = Math.hypot(a, b);
  const away =
    Math.max(0, Math.abs(hue - 55) - 30) / 60 +
    Math.max(0, strength - 0.12) * 10 +
    Math.max(0, 0.015 - strength) * 20 +
    Math.max(0, 0.4 - lightness);
  return Math.max(0.3, 1 - away);
}

/** Four tones of one colour; a pale one gets fresher than in the picture. */
export function ramp([lightness, a, b], darkest, lightest, lift = 0) {
  const base = Math.min(lightest, Math.max(darkest, lightness + lift));
  const fresh = 1 + Math.max(0, 0.4 - Math.hypot(a, b) * 2.5);
  const tone = (step, strength) => toHex([base + step, a * fresh * strength, b * fresh * strength]);
  return { light: tone(0.07, 0.95), base: tone(0, 1), shade: tone(-0.06, 1.08), rim: tone(-0.15, 1.1) };
}
