// Ways of laying pieces of food into tableware.
import { darker, lighter, mix, smooth } from './brush.mjs';
import { TILT } from './tableware.mjs';

/**
 * The golden angle in radians, about 137.5 degrees. Turning by it from piece to piece keeps them
 * from lining up in spokes.
 */
const GOLDEN = 2.39996;

/**
 * Pieces spread evenly over what the eye sees of a heap: an ellipse that reaches from the heap's front edge
 * to its top. Those further up lie behind.
 */
function spread(pieces, { cx, cy, r }, luck, { height = 0, reach = 1 } = {}) {
  // Each kind comes with its count, so [[a, 2], [b, 1]] becomes a, a, b. Shuffling mixes the
  // kinds, which would otherwise lie in rings from the middle outwards.
  const all = luck.shuffle(pieces.flatMap(([piece, count]) => Array.from({ length: count }, () => piece)));
  // How far the heap reaches above and below cy. With r * TILT = 100, a height of 165 gives 165
  // and 100, while a height of 8 is raised to 94, which leaves a nearly flat layer.
  const [top, bottom] = [Math.max(height, r * TILT * 0.94), r * TILT];
  const turn = luck.between(0, 6.28);
  return all
    .map((piece, i) => {
      // The root gives equal areas equally many pieces; without it they would crowd in the middle.
      // Four pieces lie at about 0.35, 0.61, 0.79 and 0.94 of the reach.
      const distance = Math.sqrt((i + 0.5) / all.length) * reach;
      const angle = turn + i * GOLDEN;
      const x = cx + Math.cos(angle) * distance * r;
      // The middle of the ellipse moves up by half the difference: with 165 and 100 it lies 32.5
      // above cy and spans 132.5 either way.
      const y = cy + (bottom - top) / 2 + Math.sin(angle) * distance * ((top + bottom) / 2);
      return { piece, x, y };
    })
    .sort((a, b) => a.y - b.y);
}

/**
 * SVG paints later elements over earlier ones, so the order of the list decides what covers what.
 */
const draw = (placed, { luck, paint, images }) =>
  placed
    .map(
      ({ piece, x, y }) =>
        `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)})">${piece(luck, paint, images)}</g>`,
    )
    .join('');

/** A heap on a plate. `sauce` is what shines between the pieces; `over` is strewn on top. */
export const heap =
  (pieces, { height = 165, reach = 0.86, sauce, over = [] } = {}) =>
  (place, tools) => {
    const { cx, cy, r } = place;
    const [top, bottom] = [Math.max(height, r * TILT * 0.94), r * TILT];
    // The sauce shrinks with a small heap but never outgrows its full size: a reach of 0.86 gives
    // 1, one of 0.5 gives 0.61.
    const wide = Math.min(1, reach * 1.22);
    // Two ellipses: a faint, flat pool around the foot, and an opaque one as tall as the heap that
    // fills the gaps between pieces.
    const pool = sauce
      ? `<ellipse cx="${cx}" cy="${cy + 6}" rx="${r * 1.04 * wide}" ry="${r * 1.04 * TILT * wide}" fill="${sauce}" opacity=".45"/><ellipse cx="${cx}" cy="${cy + (bottom - top) / 2}" rx="${r * 0.94 * wide}" ry="${(top + bottom) * 0.47 * wide}" fill="${sauce}"/>`
      : '';
    const shade = tools.paint.shade();
    // One shade over the whole heap makes single pieces look like one body. It goes above them but
    // below what is strewn on top.
    const volume = `<ellipse cx="${cx}" cy="${cy + (bottom - top) / 2}" rx="${r * reach * 1.08}" ry="${((top + bottom) / 2) * reach * 1.08}" fill="${shade}"/>`;
    return `${pool}${draw(spread(pieces, place, tools.luck, { height, reach }), tools)}${volume}${draw(spread(over, place, tools.luck, { height, reach: reach * 0.8 }), tools)}`;
  };

/** Pieces that float in a bowl. */
export const float =
  (pieces, { reach = 0.92, height = 8 } = {}) =>
  (place, tools) =>
    draw(spread(pieces, place, tools.luck, { height, reach }), tools);

/** Pieces at chosen places: x and y in parts of the radius, from the back to the front. */
export const set =
  (...items) =>
  (place, tools) =>
    draw(
      items.map(([piece, x, y]) => ({ piece, x: place.cx + x * place.r, y: place.cy + y * place.r * TILT })),
      tools,
    );

/**
 * The first layer lies at the bottom, and all get the same place.
 */
export const together =
  (...layers) =>
  (place, tools) =>
    layers.map((layer) => layer(place, tools)).join('');

/** The same in a part of the tableware. */
export const smaller =
  (scale, layer, dx = 0, dy = 0) =>
  (place, tools) =>
    layer({ cx: place.cx + dx * place.r, cy: place.cy + dy * place.r, r: place.r * scale }, tools);

/** Boiled rice: a dome of grains. */
export const rice =
  ({ height = 155, colour = '#fcfafb', grain = '#d8d0e0' } = {}) =>
  ({ cx, cy, r }, { luck, paint }) => {
    const [top, bottom] = [Math.max(height, r * TILT), r * TILT];
    const [my, ry] = [cy + (bottom - top) / 2, (top + bottom) / 2];
    // The count follows the area, so grains lie equally dense in any size: r = 200 and ry = 130
    // give 62.
    const count = Math.round((r * ry) / 420);
    const grains = Array.from({ length: count }, (_, i) => {
      // Stopping at 0.9 leaves room for the random shift and the length of a grain near the edge.
      const [angle, distance] = [i * GOLDEN, Math.sqrt((i + 0.5) / count) * 0.9];
      const x = cx + Math.cos(angle) * distance * r + luck.between(-5, 5);
      const y = my + Math.sin(angle) * distance * ry + luck.between(-4, 4);
      return `<rect x="-11" y="-4.5" width="22" height="9" rx="4.5" fill="${grain}" transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${luck.between(0, 180).toFixed(0)})"/>`;
    });
    // Points between 4% inside and 2% outside the ellipse make the outline slightly uneven.
    const edge = Array.from({ length: 26 }, (_, i) => {
      const angle = (i / 26) * Math.PI * 2;
      return [
        cx + Math.cos(angle) * r * luck.between(0.96, 1.02),
        my + Math.sin(angle) * ry * luck.between(0.96, 1.02),
      ];
    });
    const dome = smooth(edge);
    // The same outline serves as shadow, body and shade; the shade comes last so that it darkens
    // the grains, too.
    return `<path d="${dome}" fill="#4a2a30" opacity=".2" transform="translate(0 6)"/><path d="${dome}" fill="${paint.round(colour, 0.2)}"/>${grains.join('')}<path d="${dome}" fill="${paint.shade()}"/>`;
  };

/** Noodles: strands that curl around each other. */
export const noodles =
  ({ colour = '#f6cf7a', thick = 10, count = 46, height = 20, reach = 0.98 } = {}) =>
  ({ cx, cy, r }, { luck }) => {
    const strands = Array.from({ length: count }, (_, i) => {
      // Later strands are lifted further, up to nearly the full height, and cover the earlier
      // ones.
      const share = i / count;
      const curl = r * luck.between(0.2, 0.62);
      // Leaves room for the curl and its thickness: with r = 200, a curl of 100 and the defaults,
      // its centre stays within 86. Where there is no room, it stays in the middle.
      const away = Math.max(0, r * reach - curl - thick) * Math.sqrt(luck.next());
      const angle = luck.between(0, 6.28);
      const [x, y] = [Math.cos(angle) * away, Math.sin(angle) * away];
      const [from, sweep] = [luck.between(0, 6.28), luck.between(1.4, 4.2)];
      const point = (at) => `${(x + Math.cos(at) * curl).toFixed(1)} ${(y + Math.sin(at) * curl).toFixed(1)}`;
      // An arc of more than half a turn needs the large-arc flag, or SVG would draw the short way
      // between the same two points.
      const path = `M${point(from)}A${curl.toFixed(1)} ${curl.toFixed(1)} 0 ${sweep > Math.PI ? 1 : 0} 1 ${point(from + sweep)}`;
      const line = (stroke, width, dy = 0) =>
        `<path d="${path}" transform="translate(0 ${dy})" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" fill="none"/>`;
      // The strand is drawn around the origin, so the squeeze by TILT flattens its circles without
      // moving its place. Three strokes make it round: a wider dark one below, the colour, and a
      // thin light one towards the top.
      return `<g transform="translate(${cx} ${(cy - height * share).toFixed(1)}) scale(1 ${TILT})">${line(darker(colour, 0.42), thick * 1.3, 3)}${line(mix(colour, '#ffffff', luck.between(0, 0.16)), thick)}${line(lighter(colour, 0.75), thick * 0.28, -thick * 0.22)}</g>`;
    });
    return strands.join('');
  };
