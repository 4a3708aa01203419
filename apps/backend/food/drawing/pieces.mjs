// Single pieces of food around the origin, about 60 wide, each with the shadow it throws on its neighbours.
import { blob, darker, lighter, mix, smooth } from './brush.mjs';

/**
 * Pieces lay a copy of their outline in this colour, faint and a few units lower, beneath
 * themselves. It sits inside the piece's own group, so it turns and scales along with it.
 */
const shadow = '#3a1a1c';

/**
 * A piece is a function of `luck`, `paint` and, for emoji, `images` that returns SVG text. This
 * wraps one in a scaled group and hands on whatever tools it gets, so the result is a piece again
 * and can go wherever the bare one could. Shadow and line widths shrink or grow with it.
 */
export const sized =
  (piece, scale) =>
  (...tools) =>
    `<g transform="scale(${scale})">${piece(...tools)}</g>`;

/** Meat, potato, anything cut by hand. */
export const chunk =
  (colour, size = 1, shape = 0.82) =>
  (luck, paint) => {
    // At size 1 the half width runs from about 23 to 31 and, with the usual shape of 0.82, the
    // half height from about 19.5 to 24.4. The draws from `luck` follow one another in a fixed
    // order, so adding or moving one changes later shapes in the same picture.
    const [rx, ry] = [27 * size * luck.between(0.85, 1.15), 27 * size * shape * luck.between(0.88, 1.1)];
    // Made once and used for both shadow and body: a second call to `blob` would spend more luck
    // and give a different outline.
    const path = blob(luck, rx, ry, { points: 7, rough: 0.12 });
    // The shadow turns too; at 25 degrees its drop of 6 still falls about 5.4 downwards.
    const turn = luck.between(-25, 25);
    // The body shifts by up to a tenth towards white or brown, so neighbours differ slightly.
    // `paint` keys gradients by colour, which means that nearly every shade adds a gradient of its
    // own to the picture.
    return `<g transform="rotate(${turn})"><path d="${path}" transform="translate(1 6)" fill="${shadow}" opacity=".28"/><path d="${path}" fill="${paint.round(mix(colour, luck.pick(['#ffffff', '#5a2010']), luck.between(0, 0.1)))}"/><ellipse cx="${-rx * 0.3}" cy="${-ry * 0.42}" rx="${rx * 0.36}" ry="${ry * 0.16}" fill="#fff" opacity=".38" transform="rotate(-14)"/></g>`;
  };

/** Tofu, ham, fruit: cut square. */
export const cube =
  (colour, size = 1) =>
  (luck, paint) => {
    const s = 24 * size;
    // Half the width and half the depth of the top, which is a flattened diamond: at size 1 it
    // reaches 24 to the sides and 13.2 up and down. The sides hang 0.85 × 24 = 20.4 below it.
    const [a, b] = [s, s * 0.55];
    // Outlining a face in its own colour rounds its corners, and the faces overlap by half the
    // stroke, so no gap shows between them.
    const join = `stroke-width="${5 * size}" stroke-linejoin="round"`;
    // Light comes from the left: the top is brightened, the left side darkened by 8 % and the
    // right by 26 %.
    const [top, left, right] = [lighter(colour, 0.3), darker(colour, 0.08), darker(colour, 0.26)];
    // The top comes last, so its outline covers the upper edges of both sides.
    return `<g transform="rotate(${luck.between(-9, 9)})"><path d="M${-a} 0L0 ${b}L${a} 0L${a} ${s * 0.85}L0 ${s * 0.85 + b}L${-a} ${s * 0.85}Z" fill="${shadow}" opacity=".25" transform="translate(1 6)"/>
<path d="M${-a} 0L0 ${b}V${s * 0.85 + b}L${-a} ${s * 0.85}Z" fill="${left}" stroke="${left}" ${join}/><path d="M${a} 0L0 ${b}V${s * 0.85 + b}L${a} ${s * 0.85}Z" fill="${right}" stroke="${right}" ${join}/><path d="M0 ${-b}L${a} 0L0 ${b}L${-a} 0Z" fill="${paint.face(lighter(top, 0.5), top)}" stroke="${top}" ${join}/></g>`;
  };

/** Shreds, peppers, beans, noodles: a bent strand. */
export const strand =
  (colour, { long = 78, thick = 13, bend = 16, gloss = 0.4 } = {}) =>
  (luck) => {
    // Half the length, so that the strand is centred on the origin: 78 becomes 31 to 45 on either
    // side.
    const half = (long * luck.between(0.8, 1.15)) / 2;
    const bow = luck.between(-bend, bend);
    // A quadratic curve goes halfway to its control point, hence the doubling: a bow of 16 puts
    // the control point at 32 and the middle of the strand at 16, give or take 1.5 for the uneven
    // end.
    const path = `M${-half} 0Q0 ${bow * 2} ${half} ${luck.between(-6, 6)}`;
    // One path stroked four times makes the strand look round without a gradient. At a thickness
    // of 13 the body is about 10 wide and 1.3 higher than the dark stroke under it, which leaves
    // some 2.7 of dark below and almost none above; the gloss is a thin line higher still.
    const line = (stroke, width, dy = 0, opacity = 1) =>
      `<path d="${path}" transform="translate(0 ${dy})" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" opacity="${opacity}"/>`;
    return `<g transform="rotate(${luck.between(-75, 75)})">${line(shadow, thick, 4, 0.26)}${line(darker(colour, 0.24), thick)}${line(colour, thick * 0.78, -thick * 0.1)}${line(lighter(colour, 0.75), thick * 0.2, -thick * 0.26, gloss)}</g>`;
  };

/** A round slice lying flat; `inside` draws on its face. */
export const slice =
  (colour, { rim = darker(colour, 0.18), size = 1, thick = 6, inside } = {}) =>
  (luck, paint) => {
    // Wider than high, because the slice is seen at a slant. The face stays centred on the origin
    // and thickness grows downwards: a lower ellipse, a rectangle that joins the two at the sides,
    // then the rim and the face.
    const [rx, ry] = [29 * size, 21 * size];
    // `inside` is given the radii of the rim, while the face covers just 0.88 and 0.86 of them, so
    // what it draws has to scale itself down to stay on the face.
    return `<g transform="rotate(${luck.between(-24, 24)})"><ellipse cy="${thick + 5}" rx="${rx}" ry="${ry}" fill="${shadow}" opacity=".24"/><ellipse cy="${thick}" rx="${rx}" ry="${ry}" fill="${darker(rim, 0.2)}"/><rect x="${-rx}" width="${rx * 2}" height="${thick}" fill="${darker(rim, 0.12)}"/><ellipse rx="${rx}" ry="${ry}" fill="${rim}"/><ellipse rx="${rx * 0.88}" ry="${ry * 0.86}" fill="${paint.face(lighter(colour, 0.45), colour)}"/>${inside ? inside(luck, paint, rx, ry) : ''}</g>`;
  };

/**
 * Makes an `inside` for `slice` that repeats a mark at even angles, starting on the right. `draw`
 * receives points on the rim and pulls them inwards itself: a factor of 0.45 on a radius of 29
 * puts the first mark at 13. The third value, the horizontal radius, lets marks grow with the
 * slice.
 */
const ringOf = (count, draw) => (luck, paint, rx, ry) =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * Math.PI * 2;
    return draw(Math.cos(angle) * rx, Math.sin(angle) * ry, rx);
  }).join('');

/**
 * This and the other slices made from constants are finished pieces, to be passed on without a
 * call. Their marks are fixed, so two of them differ by their turn alone.
 */
export const cucumber = slice('#d9efb0', {
  rim: '#4f9a3f',
  inside: ringOf(
    7,
    (x, y) => `<ellipse cx="${x * 0.45}" cy="${y * 0.45}" rx="3.4" ry="2.2" fill="#b4d67e"/>`,
  ),
});
/**
 * The holes take their radii from the slice, so a change of size keeps their proportion; at 1.25
 * the radius is 36.25 and a hole is about 5 by 3.6.
 */
export const lotusRoot = slice('#f6e6cf', {
  rim: '#dcb993',
  size: 1.25,
  inside: ringOf(
    7,
    (x, y, r) =>
      `<ellipse cx="${x * 0.55}" cy="${y * 0.55}" rx="${r * 0.14}" ry="${r * 0.1}" fill="#b98c66"/>`,
  ),
});
export const carrotCoin = slice('#ff9a3c', {
  rim: '#e86f1c',
  size: 0.8,
  // The core needs no luck, yet the unused parameters must stay, since `slice` passes them by
  // position.
  inside: (luck, paint, rx, ry) => `<ellipse rx="${rx * 0.4}" ry="${ry * 0.4}" fill="#ffb765"/>`,
});
export const sausageSlice = slice('#f08a84', {
  rim: '#c8443f',
  size: 0.86,
  inside: ringOf(5, (x, y) => `<ellipse cx="${x * 0.5}" cy="${y * 0.5}" rx="3" ry="2" fill="#ffd5cb"/>`),
});
/**
 * A thickness of 20 instead of 6 turns the slice into a short length of cob. The kernels sit at
 * 0.8 of the radius and are 6 wide to either side, so the outermost reach 26.9 and just cover the
 * rim at 26.1.
 */
export const cornCoin = slice('#ffe28a', {
  rim: '#f4b72f',
  size: 0.9,
  thick: 20,
  inside: ringOf(11, (x, y) => `<ellipse cx="${x * 0.8}" cy="${y * 0.8}" rx="6" ry="4.5" fill="#ffcf4a"/>`),
});
/**
 * A piece in itself, not a maker of pieces: pass it uncalled, as with `friedEgg` and `doughStick`.
 * Makers such as `chunk` have to be called with a colour first, or they would take `luck` for the
 * colour.
 */
export const eggHalf = (luck, paint) =>
  `<g transform="rotate(${luck.between(-25, 25)})"><ellipse cy="9" rx="34" ry="25" fill="${shadow}" opacity=".25"/><ellipse cy="4" rx="34" ry="25" fill="#e3d6cf"/><ellipse rx="34" ry="25" fill="${paint.face('#ffffff', '#f3ebe6')}"/><ellipse cx="1" cy="1" rx="18" ry="14" fill="${paint.round('#ffb52e', 0.2)}"/></g>`;
export const friedEgg = (luck, paint) => {
  // One outline serves for the shadow, the browned underside 4 lower and the white, so the brown
  // shows as an even edge along the bottom. At about 124 wide this is roughly twice an ordinary
  // piece.
  const white = blob(luck, 62, 40, { points: 9, rough: 0.1 });
  return `<path d="${white}" transform="translate(0 7)" fill="${shadow}" opacity=".22"/><path d="${white}" transform="translate(0 4)" fill="#e9c58c"/><path d="${white}" fill="${paint.face('#ffffff', '#f1eae6')}"/><ellipse cx="2" cy="-4" rx="23" ry="17" fill="${paint.round('#ffab1f', 0.18)}"/><ellipse cx="-6" cy="-11" rx="7" ry="3.5" fill="#fff" opacity=".75"/>`;
};

/** Soft scrambled egg, cauliflower, minced meat: small balls grown together. */
export const curd =
  (colour, size = 1) =>
  (luck, paint) => {
    // Each entry holds x, y and radius. The centres spread at most 19 sideways and 11 up or down,
    // while the radii are at least 12, so the balls tend to run into one another.
    const balls = Array.from({ length: 5 }, () => [
      luck.between(-19, 19) * size,
      luck.between(-11, 11) * size,
      luck.between(12, 18) * size,
    ]);
    // The shadows come before the first ball, so none of them darkens a neighbour. They are
    // fainter than elsewhere because they pile up: five layers of 0.12 add up to about 0.47.
    // Sorting by y then draws the lower balls last, in front of the upper ones.
    return `${balls.map(([x, y, r]) => `<ellipse cx="${x}" cy="${y + 6}" rx="${r}" ry="${r * 0.85}" fill="${shadow}" opacity=".12"/>`).join('')}${balls
      .sort((a, b) => a[1] - b[1])
      .map(
        ([x, y, r]) =>
          `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * 0.86}" fill="${paint.round(colour, 0.2)}"/>`,
      )
      .join('')}`;
  };

/**
 * Skin and flesh share the curve through `0 18` and the tips at 34 to either side; change it in
 * both paths, or a gap opens between them. In the middle the skin runs from 7 down to 20, the
 * flesh from 7 up to -9.
 */
export const wedge =
  (skin = '#e8382f', flesh = '#ff7a5c') =>
  (luck, paint) =>
    `<g transform="rotate(${luck.between(-60, 60)})"><path d="M-34 -4Q0 44 34 -4Q0 16 -34 -4Z" fill="${shadow}" opacity=".26" transform="translate(0 6)"/><path d="M-34 -4Q0 44 34 -4Q0 18 -34 -4Z" fill="${paint.round(skin, 0.25)}"/><path d="M-34 -4Q0 18 34 -4Q0 -14 -34 -4Z" fill="${paint.face(lighter(flesh, 0.3), flesh)}"/><path d="M-18 -1Q0 8 18 -1" stroke="#ffd08a" stroke-width="4" stroke-linecap="round" fill="none"/></g>`;

export const leaf =
  (colour, size = 1) =>
  (luck, paint) => {
    const [l, w] = [44 * size, 19 * size];
    // `smooth` passes through these points in order, from the base on the left along the upper
    // edge to the tip and back. Two of them move by chance, so leaves differ while base and tip
    // stay where the vein expects them.
    const edge = smooth([
      [-l, 0],
      [-l * 0.5, -w * luck.between(0.7, 1.1)],
      [l * 0.1, -w],
      [l * 0.75, -w * 0.6],
      [l, 0],
      [l * 0.6, w * 0.8],
      [0, w * luck.between(0.8, 1.1)],
      [-l * 0.6, w * 0.6],
    ]);
    // Up to a fifth of dark green goes into the blade. The vein takes its colour from the unmixed
    // one, so it looks alike on light and dark leaves.
    return `<g transform="rotate(${luck.between(-70, 70)})"><path d="${edge}" fill="${shadow}" opacity=".26" transform="translate(1 6)"/><path d="${edge}" fill="${paint.round(mix(colour, '#1c5a2a', luck.between(0, 0.2)), 0.24)}"/><path d="M${-l * 0.9} 0Q0 ${-w * 0.2} ${l * 0.75} 0" stroke="${lighter(colour, 0.55)}" stroke-width="${3.4 * size}" stroke-linecap="round" fill="none" opacity=".8"/></g>`;
  };

/** Cooked greens: a pale stalk that ends in a soft leaf. */
export const greens =
  (leafColour = '#3f9b3c', stalk = '#d6edb5') =>
  (luck, paint) => {
    // One bend for the whole piece: the stalk curves by it and the leaf's outer points shift with
    // it, so both lean together.
    const bow = luck.between(-14, 14);
    // The two points at x = 4 leave the bend out and stay put. The stalk ends at 16, so the leaf,
    // drawn later, overlaps it by 12 and hides the joint whatever the bend.
    const edge = smooth([
      [4, -8],
      [24, -24 + bow / 2],
      [52, -17 + bow],
      [62, 2 + bow],
      [48, 19 + bow],
      [22, 18],
      [4, 9],
    ]);
    // Turning by 0 or 180 degrees before the small turn sends leaves to both sides of a heap, yet
    // keeps the stalks within 42 degrees of level.
    return `<g transform="rotate(${luck.pick([0, 180]) + luck.between(-42, 42)})"><path d="M-52 ${bow * 0.4}Q-20 ${-bow * 0.3} 16 0" stroke="${shadow}" stroke-width="17" stroke-linecap="round" fill="none" opacity=".22" transform="translate(0 6)"/><path d="M-52 ${bow * 0.4}Q-20 ${-bow * 0.3} 16 0" stroke="${darker(stalk, 0.14)}" stroke-width="17" stroke-linecap="round" fill="none"/><path d="M-50 ${bow * 0.4 - 2}Q-20 ${-bow * 0.3 - 3} 16 -2" stroke="${stalk}" stroke-width="11" stroke-linecap="round" fill="none"/><path d="${edge}" fill="${shadow}" opacity=".22" transform="translate(0 6)"/><path d="${edge}" fill="${paint.round(mix(leafColour, '#1c5a2a', luck.between(0, 0.22)), 0.26)}"/><path d="M8 0Q30 ${bow * 0.3} 50 ${bow * 0.8}" stroke="${lighter(leafColour, 0.5)}" stroke-width="3" fill="none" stroke-linecap="round" opacity=".7"/></g>`;
  };

/**
 * Stroked without a fill, so whatever lies beneath shows through the hole. The stroke straddles
 * the radius: at size 1 a ring measures 23 across and its hole 13. Up to half of the pale green is
 * mixed in.
 */
export const ring =
  (colour = '#5fb548', size = 1) =>
  (luck) =>
    `<g transform="rotate(${luck.between(-40, 40)})"><ellipse cy="3" rx="${9 * size}" ry="${6.5 * size}" fill="none" stroke="${shadow}" stroke-width="${5 * size}" opacity=".2"/><ellipse rx="${9 * size}" ry="${6.5 * size}" fill="none" stroke="${mix(colour, '#e9f5c0', luck.between(0, 0.5))}" stroke-width="${5 * size}"/></g>`;

/** Nuts, beans, peas. */
export const bean =
  (colour, size = 1, shape = 0.72) =>
  (luck, paint) =>
    `<g transform="rotate(${luck.between(-60, 60)})"><ellipse cy="4" rx="${12 * size}" ry="${12 * size * shape}" fill="${shadow}" opacity=".25"/><ellipse rx="${12 * size}" ry="${12 * size * shape}" fill="${paint.round(colour, 0.26)}"/><ellipse cx="${-3.5 * size}" cy="${-4 * size * shape}" rx="${3.6 * size}" ry="${1.8 * size}" fill="#fff" opacity=".5"/></g>`;

/**
 * Too small for a shadow. Half a turn is enough for the whole range of directions, since an
 * ellipse looks the same after 180 degrees.
 */
export const speck =
  (colour, size = 1) =>
  (luck) =>
    `<ellipse rx="${4.2 * size}" ry="${2.6 * size}" fill="${colour}" transform="rotate(${luck.between(0, 180)})"/>`;

/** Dried chilli. */
export const chilli = (colour = '#cf2a1e') => strand(colour, { long: 40, thick: 13, bend: 9, gloss: 0.6 });

/**
 * Cap and stem throw one shadow from a joint outline; two separate ones would overlap and show a
 * darker patch. The stem is drawn first and runs up under the cap, which hides its upper end.
 */
export const mushroom =
  (cap = '#a8764c', stem = '#f3e3cc') =>
  (luck, paint) =>
    `<g transform="rotate(${luck.between(-50, 50)})"><path d="M-30 6Q-30 -24 0 -24Q30 -24 30 6Q16 12 8 10L8 28Q0 34 -8 28L-8 10Q-18 12 -30 6Z" fill="${shadow}" opacity=".25" transform="translate(1 5)"/><path d="M-8 4L-8 28Q0 34 8 28L8 4Z" fill="${paint.face(lighter(stem, 0.5), stem, 1)}"/><path d="M-30 6Q-30 -24 0 -24Q30 -24 30 6Q0 16 -30 6Z" fill="${paint.round(cap)}"/><path d="M-22 4Q0 11 22 4" stroke="${stem}" stroke-width="4" fill="none" stroke-linecap="round"/></g>`;

/** Wood ear, seaweed: dark and ruffled. */
export const ruffle =
  (colour = '#4a342f', size = 1) =>
  (luck, paint) => {
    // More points and nearly twice the roughness that `blob` uses by default make the ruffles:
    // neighbouring points may lie anywhere between 0.74 and 1.26 of the radius, so at size 1 from
    // about 24 to 42 sideways.
    const path = blob(luck, 33 * size, 22 * size, { points: 11, rough: 0.26 });
    return `<path d="${path}" fill="${shadow}" opacity=".25" transform="translate(1 6)"/><path d="${path}" fill="${paint.round(colour, 0.45)}"/><path d="M${-17 * size} ${-3 * size}Q0 ${-13 * size} ${15 * size} ${-1 * size}" stroke="#fff" stroke-width="3" stroke-linecap="round" fill="none" opacity=".28"/>`;
  };

/**
 * Takes nothing from `luck`, so balls of one colour and size are identical and share a gradient.
 * The highlight turns about the origin, not its own centre, which carries it from (-9, -11) to
 * about (-12.7, -6.4) at size 1.
 */
export const ball =
  (colour, size = 1) =>
  (luck, paint) =>
    `<ellipse cy="${9 * size}" rx="${25 * size}" ry="${20 * size}" fill="${shadow}" opacity=".22"/><circle r="${25 * size}" fill="${paint.round(colour)}"/><ellipse cx="${-9 * size}" cy="${-11 * size}" rx="${7 * size}" ry="${4 * size}" fill="#fff" opacity=".6" transform="rotate(-24)"/>`;

/** Pork belly, cured meat: layers of fat and lean. */
export const layered =
  (lean = '#a63d22', fat = '#f4cfa0', size = 1) =>
  (luck) => {
    const [w, h] = [31 * size, 23 * size];
    // Five layers of equal height from the top down, 9.2 each at size 1. The extra 1 laps under
    // the next layer, so no seam shines through; what sticks out at the bottom is cut off by the
    // clip.
    const bands = [darker(lean, 0.25), lean, fat, lean, fat].map(
      (colour, i) =>
        `<rect x="${-w}" y="${-h + (i * h * 2) / 5}" width="${w * 2}" height="${(h * 2) / 5 + 1}" fill="${colour}"/>`,
    );
    // Ids count for the whole picture, and two pieces with the same one would share a clip. The
    // number comes from `luck`, so it's repeatable, and the letter keeps it apart from the ids
    // that `palette` gives out.
    const id = `l${Math.floor(luck.next() * 1e9)}`;
    return `<g transform="rotate(${luck.between(-28, 28)})"><rect x="${-w}" y="${-h + 7}" width="${w * 2}" height="${h * 2}" rx="${9 * size}" fill="${shadow}" opacity=".28"/><clipPath id="${id}"><rect x="${-w}" y="${-h}" width="${w * 2}" height="${h * 2}" rx="${9 * size}"/></clipPath><g clip-path="url(#${id})">${bands.join('')}<rect x="${-w}" y="${-h}" width="${w * 2}" height="${h * 0.5}" fill="#fff" opacity=".25"/></g></g>`;
  };

/** A piece on the bone. */
export const bony =
  (colour = '#a8482a', size = 1) =>
  (luck, paint) => {
    const body = blob(luck, 33 * size, 21 * size, { points: 8, rough: 0.1 });
    // A dark stroke with a narrower light one 2 higher gives the bone a shaded lower edge. It
    // reaches 44 to either side against at most about 36 for the meat, so both ends show.
    const bone = `<path d="M${-44 * size} -3L${44 * size} 3" stroke="#c9a98c" stroke-width="${13 * size}" stroke-linecap="round"/><path d="M${-44 * size} -5L${44 * size} 1" stroke="#f8ead6" stroke-width="${9 * size}" stroke-linecap="round"/>`;
    // The bone lies between the shadow and the meat, which covers its middle.
    return `<g transform="rotate(${luck.between(-40, 40)})"><path d="${body}" fill="${shadow}" opacity=".28" transform="translate(0 7)"/>${bone}<path d="${body}" fill="${paint.round(colour)}"/><ellipse cx="-9" cy="${-10 * size}" rx="${13 * size}" ry="4" fill="#fff" opacity=".36"/></g>`;
  };

/**
 * The third tool, `images`, turns the id into an inlined picture, so whatever passes this piece on
 * must pass that too. `flip: true` mirrors without spending luck; otherwise chance mirrors about
 * half of them, even with `turn: 0`. The shadow and the picture both follow `width`.
 */
export const emoji =
  (id, width = 90, { turn = 14, flip = false } = {}) =>
  (luck, paint, images) =>
    `<g transform="rotate(${luck.between(-turn, turn)})${flip || luck.next() < 0.5 ? ' scale(-1 1)' : ''}"><ellipse cy="${width * 0.34}" rx="${width * 0.34}" ry="${width * 0.12}" fill="${shadow}" opacity=".2"/><image href="${images(id)}" x="${-width / 2}" y="${-width / 2}" width="${width}" height="${width}"/></g>`;

/** Steamed bun with its folds. */
export const bun =
  (colour = '#fbf3ea', size = 1, dot) =>
  (luck, paint) => {
    // Nine folds fan out from the top at (0, -30). The half step centres them in the upper half
    // circle: the outer ones end near 41 to either side at a height of -10, and the fifth runs
    // straight down to -20.
    const folds = Array.from({ length: 9 }, (_, i) => {
      const angle = Math.PI + ((i + 0.5) / 9) * Math.PI;
      return `<path d="M0 -30Q${Math.cos(angle) * 22} ${-30 + Math.sin(angle) * 4} ${Math.cos(angle) * 42} ${-8 + Math.sin(angle) * 12}" stroke="${darker(colour, 0.16)}" stroke-width="3.5" fill="none" stroke-linecap="round"/>`;
    });
    // A `dot` colours the tip, for instance to tell fillings apart; left out, the tip is a darker
    // shade of the dough.
    return `<g transform="scale(${size})"><ellipse cy="30" rx="54" ry="20" fill="${shadow}" opacity=".25"/><path d="M-54 12C-54 -26 -24 -42 0 -42C24 -42 54 -26 54 12C54 36 28 40 0 40C-28 40 -54 36 -54 12Z" fill="${paint.round(colour, 0.2)}"/>${folds.join('')}<ellipse cy="-31" rx="8" ry="5" fill="${dot ?? darker(colour, 0.22)}"/></g>`;
  };

/**
 * Drawn without luck and upright, so mantou of one colour look alike. Here the highlight's
 * rotation names its own centre, so it tilts without moving.
 */
export const mantou =
  (colour = '#fbf5ec', size = 1) =>
  (luck, paint) =>
    `<g transform="scale(${size})"><ellipse cy="32" rx="58" ry="18" fill="${shadow}" opacity=".25"/><path d="M-58 20C-62 -22 -34 -40 0 -40C34 -40 62 -22 58 20C56 38 30 38 0 38C-30 38 -56 38 -58 20Z" fill="${paint.round(colour, 0.18)}"/><ellipse cx="-18" cy="-20" rx="20" ry="9" fill="#fff" opacity=".7" transform="rotate(-20 -18 -20)"/></g>`;

/** Boiled dumpling; fried ones are browner. */
export const dumpling =
  (colour = '#f8ecd8', size = 1) =>
  (luck, paint) => {
    // Six pleats, 14 apart from -36 to 34. Dividing by 5 lets the sine start and end at zero, so
    // they follow the arched back: the outer ones begin at -19, the middle ones at about -31.
    const frill = Array.from(
      { length: 6 },
      (_, i) =>
        `<path d="M${-36 + i * 14} ${-19 - Math.sin((i / 5) * Math.PI) * 13}q4 8 1 15" stroke="${darker(colour, 0.2)}" stroke-width="3.5" fill="none" stroke-linecap="round"/>`,
    );
    return `<g transform="rotate(${luck.between(-24, 24)}) scale(${size})"><path d="M-52 10C-50 -30 -20 -40 0 -40C22 -40 50 -30 52 10C38 34 -38 34 -52 10Z" fill="#7a4a34" opacity=".42" transform="translate(0 7)"/><path d="M-52 10C-50 -30 -20 -40 0 -40C22 -40 50 -30 52 10C38 34 -38 34 -52 10Z" fill="${paint.round(colour, 0.24)}"/><path d="M-46 0Q0 -34 46 0" stroke="${darker(colour, 0.12)}" stroke-width="3" fill="none"/>${frill.join('')}</g>`;
  };

/** Whole fish on its side, 300 long. */
export const fish =
  (colour = '#9aa8ad', { size = 1, cuts = true } = {}) =>
  (luck, paint) => {
    // The mouth is at -150 on the left and the tail at 160. Eye, gill, fin and cuts have fixed
    // coordinates that fit this outline, so a change here has to be carried over to them; `size`
    // scales them together.
    const body =
      'M-150 4C-118 -52 -30 -66 46 -40C70 -31 88 -16 100 -6C118 -26 140 -40 160 -42C150 -18 148 20 160 46C138 42 116 28 100 14C72 42 -10 62 -72 48C-112 39 -138 22 -150 4Z';
    // A cut is a dark line with a thinner pale one about 3 to its right, which reads as skin
    // opened onto flesh. Without `cuts` the text must be empty, as it goes straight into the
    // picture.
    const slits = cuts
      ? [-52, -8, 36]
          .map(
            (x) =>
              `<path d="M${x} -32Q${x + 17} 0 ${x - 2} 34" stroke="${darker(colour, 0.4)}" stroke-width="7" fill="none" stroke-linecap="round"/><path d="M${x + 3} -29Q${x + 19} 0 ${x + 2} 31" stroke="#f6e6d8" stroke-width="4" fill="none" stroke-linecap="round"/>`,
          )
          .join('')
      : '';
    return `<g transform="scale(${size})"><path d="${body}" fill="${shadow}" opacity=".3" transform="translate(3 12)"/><path d="${body}" fill="${paint.round(colour, 0.36)}"/><path d="M-70 -52Q-10 -88 40 -42Z" fill="${darker(colour, 0.3)}"/>${slits}<path d="M-96 -36Q-78 0 -98 36" stroke="${darker(colour, 0.32)}" stroke-width="5" fill="none" stroke-linecap="round"/><circle cx="-119" cy="-8" r="10" fill="#fff"/><circle cx="-120" cy="-8" r="5.5" fill="#2c2230"/></g>`;
  };

/**
 * The first piece sits 36 in from the left end and the last 54 short of `long / 2`. For four
 * pieces on 330 that means -129, -49, 31 and 111. `Math.max` guards against dividing zero by zero
 * with a single piece, which then stands at -129. Later pieces overlap earlier ones, and the stick
 * runs beneath them.
 */
export const skewer =
  (pieces, long = 330) =>
  (luck, paint, images) =>
    `<g transform="rotate(-32)"><path d="M${-long / 2} 6H${long / 2 + 24}" stroke="${shadow}" stroke-width="9" opacity=".25" stroke-linecap="round"/><path d="M${-long / 2} 0H${long / 2 + 24}" stroke="#d8a868" stroke-width="8" stroke-linecap="round"/>${pieces.map((piece, i) => `<g transform="translate(${-long / 2 + 36 + (i * (long - 90)) / Math.max(1, pieces.length - 1)} 0)">${piece(luck, paint, images)}</g>`).join('')}</g>`;

/** Rice in bamboo leaves, tied with a string. */
export const zongzi =
  (colour = '#5e8a3c', size = 1) =>
  (luck, paint) =>
    `<g transform="rotate(${luck.between(-10, 10)}) scale(${size})"><path d="M-78 44Q-92 34 -82 20L-14 -72Q0 -86 14 -72L82 20Q92 34 78 44Q0 66 -78 44Z" fill="${shadow}" opacity=".28" transform="translate(0 10)"/><path d="M-78 44Q-92 34 -82 20L-14 -72Q0 -86 14 -72L82 20Q92 34 78 44Q0 66 -78 44Z" fill="${paint.round(colour, 0.36)}"/><path d="M-4 -78Q-16 -10 30 52M4 -76Q40 -20 76 38" stroke="${darker(colour, 0.24)}" stroke-width="4" fill="none" opacity=".6"/><path d="M-56 -14Q0 14 62 -8M-74 16Q0 40 78 14" stroke="#f2dfae" stroke-width="7" fill="none" stroke-linecap="round"/></g>`;

/** Citrus cut across. */
export const citrus = (colour = '#ff9d2e', size = 1) =>
  slice(lighter(colour, 0.1), {
    rim: colour,
    size,
    // Eight rays, 45 degrees apart, stop at 0.84 of the rim's radii, near the edge of the face.
    inside: (luck, paint, rx, ry) =>
      Array.from({ length: 8 }, (_, i) => {
        const angle = (i / 8) * Math.PI * 2;
        return `<path d="M0 0L${Math.cos(angle) * rx * 0.84} ${Math.sin(angle) * ry * 0.84}" stroke="#fff3d6" stroke-width="${2.6 * size}" stroke-linecap="round"/>`;
      }).join(''),
  });

export const dragonFruit = slice('#fffafa', {
  rim: '#e0357e',
  size: 1.5,
  inside: (luck, paint, rx, ry) =>
    Array.from({ length: 26 }, (_, i) => {
      // A turn of 2.4 radians, about 137.5 degrees, from seed to seed keeps them from lining up in
      // rows. The square root spreads them evenly by area; with a plain `i / 26` they would crowd
      // in the middle. The last one lies at 0.745 of the radius, inside the rim.
      const [angle, distance] = [i * 2.4, Math.sqrt(i / 26) * 0.76];
      return `<ellipse cx="${Math.cos(angle) * distance * rx}" cy="${Math.sin(angle) * distance * ry}" rx="2.2" ry="1.6" fill="#3c2b38"/>`;
    }).join(''),
});

/** Durian, rambutan, lychee: a ball with a rough skin. */
export const rough =
  (colour, size = 1, spikes = 16, length = 0.16) =>
  (luck, paint) => {
    // Twice as many points as spikes, alternating between the body and the tips: at size 1 the
    // even ones lie at 30 and the odd ones at 34.8, joined by straight lines.
    const points = Array.from({ length: spikes * 2 }, (_, i) => {
      const angle = (i / (spikes * 2)) * Math.PI * 2;
      const reach = 30 * size * (i % 2 ? 1 + length : 1);
      return `${(Math.cos(angle) * reach).toFixed(1)} ${(Math.sin(angle) * reach).toFixed(1)}`;
    });
    // Small peaked marks in the same spiral as the dragon fruit's seeds, the outermost about 25
    // from the centre at size 1, so the skin looks rough within the outline too.
    const dots = Array.from({ length: 18 }, (_, i) => {
      const [angle, distance] = [i * 2.4, Math.sqrt(i / 18) * 26 * size];
      return `<path d="M${(Math.cos(angle) * distance - 4 * size).toFixed(1)} ${(Math.sin(angle) * distance + 2).toFixed(1)}l${4 * size} ${-6 * size}l${4 * size} ${6 * size}" stroke="${darker(colour, 0.25)}" stroke-width="2.5" fill="none" stroke-linecap="round" stroke-linejoin="round" opacity=".7"/>`;
    });
    return `<ellipse cy="${22 * size}" rx="${28 * size}" ry="${14 * size}" fill="${shadow}" opacity=".25"/><path d="M${points.join('L')}Z" fill="${paint.round(colour)}" stroke="${darker(colour, 0.14)}" stroke-width="2" stroke-linejoin="round"/>${dots.join('')}`;
  };

/** Flat bread and pancakes with their brown spots. */
export const flatbread = (colour = '#eebf72', size = 3, spots = '#b8702c') =>
  slice(colour, {
    rim: darker(colour, 0.12),
    size,
    thick: 12,
    inside: (luck, paint, rx, ry) =>
      Array.from({ length: 30 }, (_, i) => {
        // The spiral spreads the centres evenly up to about 0.81 of the radius, and luck varies
        // the size and strength of the spots. Their size is absolute: on a smaller bread the same
        // spots cover more of it.
        const [angle, distance] = [i * 2.4, Math.sqrt(i / 30) * 0.82];
        return `<ellipse cx="${Math.cos(angle) * distance * rx}" cy="${Math.sin(angle) * distance * ry}" rx="${luck.between(4, 11)}" ry="${luck.between(3, 6)}" fill="${spots}" opacity="${luck.between(0.25, 0.6).toFixed(2)}"/>`;
      }).join(''),
  });

/** One stick of fried dough, two strands grown together. */
export const doughStick = (luck, paint) =>
  `<g transform="rotate(-28)"><rect x="-150" y="-22" width="300" height="60" rx="30" fill="${shadow}" opacity=".25"/><rect x="-150" y="-4" width="300" height="34" rx="17" fill="${paint.face('#e9a94a', '#b3641f')}"/><rect x="-146" y="-30" width="292" height="36" rx="18" fill="${paint.face('#ffd98a', '#dd9336')}"/>${[-96, -40, 20, 78].map((x) => `<path d="M${x} -24q10 10 2 24" stroke="#c47a28" stroke-width="4" fill="none" stroke-linecap="round" opacity=".6"/>`).join('')}</g>`;

/** Any plain block: cake, tofu, butter. `top` may differ, as icing does. */
export const block =
  (colour, { top = lighter(colour, 0.35), w = 120, h = 62, filling } = {}) =>
  (luck, paint) => {
    // `w` is half the width, so the usual block is 240 wide, far larger than a single piece. `d`
    // is half the depth of the top: 50.4 for a `w` of 120.
    const d = w * 0.42;
    const join = 'stroke-width="8" stroke-linejoin="round"';
    // The filling follows the bottom corner of the top, shifted down to 0.46 of the height, so it
    // runs round both visible sides; at a height of 62 it's a band of 12.4.
    const band = filling
      ? `<path d="M${-w} ${h * 0.46}L0 ${d + h * 0.46}L${w} ${h * 0.46}" stroke="${filling}" stroke-width="${h * 0.2}" fill="none" stroke-linejoin="round"/>`
      : '';
    // Order matters: the sides, the filling across them, then the top, whose rounded outline
    // covers the upper edges of the sides.
    return `<path d="M${-w} 0L0 ${d}L${w} 0V${h}L0 ${d + h}L${-w} ${h}Z" fill="${shadow}" opacity=".28" transform="translate(2 14)"/><path d="M${-w} 0L0 ${d}V${d + h}L${-w} ${h}Z" fill="${colour}" stroke="${colour}" ${join}/><path d="M${w} 0L0 ${d}V${d + h}L${w} ${h}Z" fill="${darker(colour, 0.2)}" stroke="${darker(colour, 0.2)}" ${join}/>${band}<path d="M0 ${-d}L${w} 0L0 ${d}L${-w} 0Z" fill="${paint.face(lighter(top, 0.5), top)}" stroke="${top}" ${join}/>`;
  };
