// What food is served on. Each piece of tableware tells where its food lies: centre, radius and, for what
// stands in front of the food, a part drawn last.
import { darker, lighter, mix } from './brush.mjs';

/** How much a circle on the table is foreshortened. */
export const TILT = 0.66;

/**
 * Blurred shadow on the table. None of the tableware defines the filter far, so the svg around it
 * has to.
 */
const soft = (cx, cy, rx, ry, opacity = 0.26) =>
  `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="#4a4033" opacity="${opacity}" filter="url(#far)"/>`;
/**
 * A circle seen at an angle: rx 228 with the usual tilt gets an ry of 150.5. extra goes into the
 * tag as it is, so it has to be whole attributes; with fill none it draws just a ring.
 */
const oval = (cx, cy, rx, fill, tilt = TILT, extra = '') =>
  `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${rx * tilt}" fill="${fill}" ${extra}/>`;

/**
 * The options come first and paint later, so a dish can name its plate before anything is drawn.
 * There is no front, because nothing of a plate stands before the food.
 */
export const plate =
  (colour = '#fbfaf7', { rim, r = 228, cy = 262 } = {}) =>
  (paint) => {
    // Without a rim the edge takes the plate's own colour. The thin ring below asks for rim, not
    // edge, and so is left out then.
    const edge = rim ?? colour;
    // Painted from the table up: shadow, underside 12 lower as thickness, surface, ring, hollow.
    // The hollow is two ovals, the upper one 5 lower and a little flatter: at r 228 about 10 of
    // the darker one shows at the back and next to nothing in front, which makes it look sunken.
    return {
      zoom: 1.13,
      cx: 240,
      cy: cy + 8,
      r: r * 0.78,
      behind: `${soft(240, cy + r * 0.18, r * 0.98, r * TILT)}${oval(240, cy + 12, r, darker(edge, 0.24))}${oval(240, cy, r, paint.face(lighter(edge, 0.6), mix(edge, '#c9bfae', 0.16)))}${rim ? oval(240, cy + 1, r * 0.94, 'none', TILT, `stroke="${lighter(rim, 0.8)}" stroke-width="3" opacity=".8"`) : ''}${oval(240, cy + 3, r * 0.86, mix(colour, '#8a7d66', 0.24))}${oval(240, cy + 8, r * 0.85, paint.face(mix(colour, '#8a7d66', 0.08), lighter(colour, 0.5)), TILT * 0.97)}`,
    };
  };

/** Deep bowl seen from above its rim; `soup` is the colour of what fills it. */
export const bowl =
  (colour = '#f7f4ee', { soup, r = 212, cy = 200, band, deep = 108 } = {}) =>
  (paint) => {
    const ry = r * TILT;
    const foot = r * 0.44;
    // Where the wall meets the foot: half the opening plus most of the depth below cy, with the
    // defaults 200 + 139.9 + 77.8 = 417.7. Shadow and foot hang on it too, so a deeper bowl moves
    // them along.
    const bottom = cy + ry + deep * 0.72;
    // Only the wall, from the left end of the rim down to the foot and up to the right end. Z
    // closes it straight across at cy, which the rim oval painted later covers.
    const body = `M${240 - r} ${cy}C${240 - r} ${cy + ry * 0.9 + deep * 0.34} ${240 - foot * 1.7} ${bottom - 6} ${240 - foot} ${bottom}Q240 ${bottom + 22} ${240 + foot} ${bottom}C${240 + foot * 1.7} ${bottom - 6} ${240 + r} ${cy + ry * 0.9 + deep * 0.34} ${240 + r} ${cy}Z`;
    // The band's arc starts and ends 6 outside the wall, and the clip cuts it off there, so that
    // it runs right up to both edges.
    const stripe = band
      ? `<clipPath id="wall"><path d="${body}"/></clipPath><path clip-path="url(#wall)" d="M${240 - r - 6} ${cy + 16}A${r + 6} ${ry + 10} 0 0 0 ${240 + r + 6} ${cy + 16}" fill="none" stroke="${band}" stroke-width="11"/>`
      : '';
    // The front is the near half of the rim alone. Drawn after the food, it makes the food sit
    // inside the bowl; moved into behind, the food would lie on top of the rim. Without soup the
    // dark inside stays in view.
    return {
      cx: 240,
      cy: cy + 12,
      r: r * 0.84,
      behind: `${soft(248, bottom - 4, r * 0.84, 38, 0.36)}<path d="M${240 - foot * 0.96} ${bottom - 6}L${240 - foot * 0.86} ${bottom + 14}Q240 ${bottom + 34} ${240 + foot * 0.86} ${bottom + 14}L${240 + foot * 0.96} ${bottom - 6}Z" fill="${darker(colour, 0.3)}"/><path d="${body}" fill="${paint.wall(colour)}"/>${stripe}${oval(240, cy, r, lighter(colour, 0.7))}${oval(240, cy + 2, r * 0.945, paint.face(darker(colour, 0.34), darker(colour, 0.1)), TILT * 0.975)}${soup ? `${oval(240, cy + 11, r * 0.905, paint.round(soup, 0.2), TILT * 0.945)}` : ''}`,
      front: `<path d="M${240 - r * 0.972} ${cy}A${r * 0.972} ${ry * 0.98} 0 0 0 ${240 + r * 0.972} ${cy}" fill="none" stroke="${lighter(colour, 0.7)}" stroke-width="${r * 0.055}"/>`,
    };
  };

export const clayPot = (soup) => (paint) => {
  const pot = bowl('#7a4a34', { soup, r: 198, cy: 196, deep: 112 })(paint);
  const ear = (x) =>
    `<ellipse cx="${x}" cy="238" rx="34" ry="20" fill="${paint.face('#9a6247', '#4a2a1e')}"/>`;
  // Ears go before the pot so that it covers their inner parts: the left one reaches from 14 to
  // 82, while the pot's rim begins at 42. They are both 192 from the middle. The spread keeps the
  // bowl's front rim and its place for the food.
  return { ...pot, behind: ear(48) + ear(432) + pot.behind };
};

/** Flat iron or steel pan with a handle to the upper right. */
export const pan =
  (colour = '#4a4a52') =>
  (paint) => ({
    cx: 225,
    cy: 272,
    r: 160,
    behind: `${soft(230, 318, 205, 120, 0.32)}<path d="M362 168L466 84" stroke="#2e2a30" stroke-width="40" stroke-linecap="round"/><path d="M366 160L462 82" stroke="#6a5a52" stroke-width="24" stroke-linecap="round"/>${oval(225, 282, 205, darker(colour, 0.4))}${oval(225, 262, 205, paint.face(lighter(colour, 0.4), colour))}${oval(225, 268, 186, paint.face(darker(colour, 0.45), colour))}`,
  });

/**
 * Two ovals of the same size, 18 apart, give the thickness. The food's radius of 178 stays within
 * the groove at 186.
 */
export const board =
  (colour = '#dcb285') =>
  (paint) => ({
    zoom: 1.13,
    cx: 240,
    cy: 290,
    r: 178,
    behind: `${soft(240, 342, 218, 120)}${oval(240, 316, 218, darker(colour, 0.3))}${oval(240, 298, 218, paint.face(lighter(colour, 0.35), colour))}${oval(240, 299, 186, 'none', TILT, `stroke="${darker(colour, 0.14)}" stroke-width="4" opacity=".6"`)}`,
  });

/** Bamboo basket with a cloth of steam-white inside. */
export const steamer = (paint) => {
  // Takes paint directly, without a call for options before it as plate or bowl need.
  const r = 212;
  const [cy, wall] = [232, 84];
  const ry = r * TILT;
  // Straight walls 84 high, closed below by the near half of an ellipse; the straight line of Z at
  // the top disappears under the rim.
  const side = `M${240 - r} ${cy}V${cy + wall}A${r} ${ry} 0 0 0 ${240 + r} ${cy + wall}V${cy}Z`;
  // Nine slats from x 72 to 408, all equally long. At the sides that is more than the round
  // opening has room for, so the clip around them in behind trims them: at x 72 to about 191 to
  // 301.
  const slats = Array.from(
    { length: 9 },
    (_, i) =>
      `<path d="M${72 + i * 42} ${cy - 96}V${cy + 110}" stroke="#c08a4c" stroke-width="3" opacity=".35"/>`,
  );
  // The near half of the rim comes after the food, as with the bowl, in a broad stroke with a thin
  // line along its outer edge.
  return {
    cx: 240,
    cy: cy + 10,
    r: r * 0.76,
    behind: `${soft(244, cy + wall + 62, r, 76, 0.34)}<path d="${side}" fill="${paint.face('#e9bd7e', '#b57b40', 0.4)}"/><path d="M${240 - r} ${cy + 46}A${r} ${ry} 0 0 0 ${240 + r} ${cy + 46}" fill="none" stroke="#9a6430" stroke-width="5" opacity=".55"/>${oval(240, cy, r, '#f0cb92')}${oval(240, cy + 3, r * 0.91, '#a87038')}<clipPath id="steamer"><ellipse cx="240" cy="${cy + 14}" rx="${r * 0.89}" ry="${ry * 0.86}"/></clipPath><g clip-path="url(#steamer)">${oval(240, cy + 14, r * 0.9, '#e8c48d')}${slats.join('')}</g>`,
    front: `<path d="M${240 - r * 0.955} ${cy}A${r * 0.955} ${ry * 0.965} 0 0 0 ${240 + r * 0.955} ${cy}" fill="none" stroke="#f0cb92" stroke-width="19"/><path d="M${240 - r} ${cy}A${r} ${ry} 0 0 0 ${240 + r} ${cy}" fill="none" stroke="#c89555" stroke-width="3"/>`,
  };
};

/** Straight glass; `layers` are colours from the bottom up, `top` floats on the drink. */
export const glass =
  (layers, { top, ice = false, straw, pearls = false, w = 108, h = 300, tall = 70 } = {}) =>
  (paint, luck) => {
    const [left, right] = [240 - w, 240 + w];
    const [upper, lower] = [tall, tall + h];
    const narrow = w * 0.78;
    const ry = w * 0.26;
    // Outline of the glass from a given height down to its foot. Called with the rim it gives the
    // glass, with the level of the drink the drink, so both share the same walls.
    const shape = (from) => {
      const share = (from - upper) / h;
      // Half the width at that height, w at the rim and narrow at the foot: with the defaults 46
      // below the rim it is 108 - 23.76 * 0.153, about 104.4.
      const half = w - (w - narrow) * share;
      return `M${240 - half} ${from}L${240 - narrow} ${lower}A${narrow} ${narrow * 0.26} 0 0 0 ${240 + narrow} ${lower}L${240 + half} ${from}A${half} ${half * 0.26} 0 0 1 ${240 - half} ${from}Z`;
    };
    const fill = upper + 46;
    // The gradient runs upwards, so the first colour lies at the bottom: three layers get 0, 0.5
    // and 1. A single one gets 0, since dividing by layers.length - 1 would be 0 / 0.
    const stops = layers
      .map(
        (colour, i) =>
          `<stop offset="${layers.length > 1 ? i / (layers.length - 1) : 0}" stop-color="${colour}"/>`,
      )
      .join('');
    // The width at the drink's surface, the same sum as in shape. The 46 is the one in fill, and
    // both have to change together or the surface no longer meets the walls.
    const half = w - (w - narrow) * (46 / h);
    const cubes = ice
      ? [
          [-42, 30, 12],
          [30, 14, -18],
          [-4, 66, 24],
        ]
          .map(
            ([x, y, turn]) =>
              `<rect x="${216 + x}" y="${fill + y - 16}" width="52" height="46" rx="11" fill="#fff" opacity=".42" transform="rotate(${turn} ${240 + x} ${fill + y})"/><rect x="${222 + x}" y="${fill + y - 11}" width="22" height="9" rx="4" fill="#fff" opacity=".7" transform="rotate(${turn} ${240 + x} ${fill + y})"/>`,
          )
          .join('')
      : '';
    // Seven pearls to a row, the rows 17 apart, so 26 make three full rows and one of five.
    // Sideways the centres stay within 0.86 of the foot: 72.4 plus the radius of 11 is just under
    // 84.2.
    const beads = pearls
      ? Array.from(
          { length: 26 },
          (_, i) =>
            `<circle cx="${240 + luck.between(-0.86, 0.86) * narrow}" cy="${lower + 8 - Math.floor(i / 7) * 17 - luck.between(0, 8)}" r="11" fill="${paint.round('#3c211c', 0.3)}"/>`,
        ).join('')
      : '';
    // The straw comes before the drink, which then covers its lower end; pearls and ice come after
    // it, as they would vanish behind the colour. The surface takes top or else a lighter last
    // layer.
    return {
      cx: 240,
      cy: fill,
      r: half * 0.7,
      behind: `${soft(252, lower + 20, w * 1.15, 26, 0.34)}<path d="${shape(upper)}" fill="#fff" opacity=".45"/>${straw ? `<path d="M${262} ${fill + 60}L306 ${upper - 44}" stroke="${darker(straw, 0.2)}" stroke-width="17" stroke-linecap="round"/><path d="M${260} ${fill + 60}L304 ${upper - 44}" stroke="${straw}" stroke-width="12" stroke-linecap="round"/>` : ''}<linearGradient id="drink" x1="0" y1="1" x2="0" y2="0">${stops}</linearGradient><path d="${shape(fill)}" fill="url(#drink)"/>${beads}${cubes}${oval(240, fill, half, lighter(top ?? layers.at(-1), top ? 0.1 : 0.4), 0.26)}`,
      front: `<path d="M${left + 20} ${fill + 26}L${240 - narrow + 14} ${lower - 22}" stroke="#fff" stroke-width="13" stroke-linecap="round" opacity=".5"/><path d="M${right - 17} ${fill + 40}L${240 + narrow - 10} ${lower - 60}" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".4"/><ellipse cx="240" cy="${upper}" rx="${w}" ry="${ry}" fill="none" stroke="#fff" stroke-width="5" opacity=".85"/>`,
    };
  };

export const cup =
  (drink, { colour = '#f7f4ee', foam } = {}) =>
  (paint) => {
    const [r, cy] = [142, 178];
    // Flatter than TILT would make it: 71 for a radius of 142. The ovals of the cup and its saucer
    // pass their own tilts to match.
    const ry = r * 0.5;
    const body = `M${240 - r} ${cy}C${240 - r} ${cy + 130} ${240 - 92} ${cy + 176} ${240 - 62} ${cy + 182}Q240 ${cy + 200} ${240 + 62} ${cy + 182}C${240 + 92} ${cy + 176} ${240 + r} ${cy + 130} ${240 + r} ${cy}Z`;
    // The handle begins at 368, inside the wall that ends at 382, and is painted before the body,
    // which hides its ends. Foam is a heart with a smaller one inside, mixed from drink and foam;
    // without foam both are left out.
    return {
      cx: 240,
      cy: cy + 6,
      r: r * 0.7,
      behind: `${soft(244, 384, 200, 60, 0.3)}${oval(240, 372, 196, darker(colour, 0.16), 0.4)}${oval(240, 362, 196, paint.face(lighter(colour, 0.6), mix(colour, '#c9bfae', 0.25)), 0.4)}${oval(240, 366, 112, mix(colour, '#8a7d66', 0.22), 0.36)}<path d="M${240 + r - 14} ${cy + 34}C470 ${cy - 6} 462 ${cy + 132} ${240 + r - 44} ${cy + 112}" fill="none" stroke="${darker(colour, 0.1)}" stroke-width="25" stroke-linecap="round"/><path d="M${240 + r - 14} ${cy + 30}C466 ${cy - 8} 458 ${cy + 126} ${240 + r - 44} ${cy + 106}" fill="none" stroke="${lighter(colour, 0.5)}" stroke-width="15" stroke-linecap="round"/><path d="${body}" fill="${paint.face(lighter(colour, 0.5), darker(colour, 0.16), 0.7)}"/>${oval(240, cy, r, lighter(colour, 0.7), 0.5)}${oval(240, cy + 2, r * 0.92, darker(colour, 0.24), 0.48)}${oval(240, cy + 7, r * 0.88, paint.round(drink, 0.25), 0.45)}${foam ? `<path d="M240 ${cy + 54}C${240 - 104} ${cy + 10} ${240 - 52} ${cy - 34} 240 ${cy - 8}C${240 + 52} ${cy - 34} ${240 + 104} ${cy + 10} 240 ${cy + 54}Z" fill="${foam}"/><path d="M240 ${cy + 38}C${240 - 62} ${cy + 10} ${240 - 34} ${cy - 16} 240 ${cy + 4}C${240 + 34} ${cy - 16} ${240 + 62} ${cy + 10} 240 ${cy + 38}Z" fill="${mix(drink, foam, 0.45)}"/>` : ''}`,
      front: `<path d="M${240 - r * 0.96} ${cy}A${r * 0.96} ${ry * 0.97} 0 0 0 ${240 + r * 0.96} ${cy}" fill="none" stroke="${lighter(colour, 0.7)}" stroke-width="10"/>`,
    };
  };

/** A hot pot with a red and a white half, on its stove. */
export const dividedPot = (paint) => {
  const pot = bowl('#a8a4a8', { soup: '#c9301c', r: 216, cy: 204, deep: 70 })(paint);
  // 0.905 is the share of the radius that bowl gives its soup, and the 215 below is the height of
  // that soup, cy 204 + 11. Changes there have to be repeated here.
  const [r, ry] = [216 * 0.905, 216 * 0.945 * TILT];
  // The red soup already fills the pot; this covers its far half. The dividing line is an S that
  // dips on the left and rises on the right, and the second path traces it again as the metal
  // wall, so the two curves have to stay alike.
  const white = `<path d="M${240 - r} 215A${r} ${ry} 0 0 1 ${240 + r} 215C${240 + r * 0.6} ${215 - ry * 0.55} ${240 + r * 0.3} ${215 - ry * 0.2} 240 215C${240 - r * 0.3} ${215 + ry * 0.2} ${240 - r * 0.6} ${215 + ry * 0.55} ${240 - r} 215Z" fill="${paint.round('#f6e3b4', 0.16)}"/><path d="M${240 + r} 215C${240 + r * 0.6} ${215 - ry * 0.55} ${240 + r * 0.3} ${215 - ry * 0.2} 240 215C${240 - r * 0.3} ${215 + ry * 0.2} ${240 - r * 0.6} ${215 + ry * 0.55} ${240 - r} 215" fill="none" stroke="#d9d6da" stroke-width="11"/>`;
  return { ...pot, behind: pot.behind + white };
};

/** Glass bowl that shows its fruit. */
export const clearBowl = (paint) => {
  const dish = bowl('#cfe3ea', { soup: '#f3faf9', r: 196, cy: 204 })(paint);
  // The gleam is added to front, so it crosses the food as a reflection on glass would.
  return {
    ...dish,
    front: `${dish.front}<path d="M72 262Q88 330 140 352" stroke="#fff" stroke-width="12" stroke-linecap="round" fill="none" opacity=".7"/>`,
  };
};
