import { Resvg } from '@resvg/resvg-js';
import { apart, commonest, mean, skinness, toLab } from './oklab.mjs';
import { MIDDLE, SIDE } from './pixelCompanion.mjs';

const SAMPLES = 48;
const MAGIC = { ffd8ff: 'jpeg', '89504e': 'png', 474946: 'gif' };

/** What a companion takes from the photo of a person: the colours of skin, hair and clothes, and how the hair lies. Undefined if the photo can't be read. */
export function readPortrait(photo) {
  const cells = sample(photo);
  return cells?.flat().some(Boolean) ? study(cells) : undefined;
}

/** The picture as SAMPLES × SAMPLES colours, undefined beside a picture that isn't square. */
function sample(picture) {
  const bytes = Buffer.from(picture);
  const type = MAGIC[bytes.toString('hex', 0, 3)];
  if (!type) return undefined;
  const fine = 8;
  const width = SAMPLES * fine;
  const { pixels } = new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${width}"><image width="${width}" height="${width}" transform="rotate(${turnOf(bytes)} ${width / 2} ${width / 2})" href="data:image/${type};base64,${bytes.toString('base64')}"/></svg>`,
    { font: { loadSystemFonts: false } },
  ).render();
  return Array.from({ length: SAMPLES }, (_, row) =>
    Array.from({ length: SAMPLES }, (_, column) => {
      const sum = [0, 0, 0, 0];
      for (let y = row * fine; y < (row + 1) * fine; y++)
        for (let x = column * fine; x < (column + 1) * fine; x++)
          for (let c = 0; c < 4; c++) sum[c] += pixels[(y * width + x) * 4 + c];
      // The pixels are premultiplied: what shows of a see-through one stands on white.
      const alpha = sum[3] / (fine * fine * 255);
      return alpha < 0.5
        ? undefined
        : toLab(sum.slice(0, 3).map((c) => c / (fine * fine) + 255 * (1 - alpha)));
    }),
  );
}

/** By how many degrees a camera's picture has to be turned to stand upright: its Exif orientation. */
function turnOf(bytes) {
  const tiff = bytes.subarray(0, 65536).indexOf('Exif\0\0') + 6;
  if (tiff < 6 || tiff + 8 > bytes.length) return 0;
  const order = bytes[tiff] === 0x49 ? 'LE' : 'BE';
  const entries = tiff + bytes[`readUInt32${order}`](tiff + 4) + 2;
  for (let entry = entries; entry < entries + 600 && entry + 10 < bytes.length; entry += 12)
    if (bytes[`readUInt16${order}`](entry) === 0x0112)
      return { 3: 180, 6: 90, 8: 270 }[bytes[`readUInt16${order}`](entry + 8)] ?? 0;
  return 0;
}

/** Finds the face, and tells skin, hair, clothes and background apart. */
function study(cells) {
  const all = cells.flatMap((row, y) => row.flatMap((lab, x) => (lab ? [{ x, y, lab }] : [])));
  const colorOf = (test) => commonest(all.filter(test));
  const face = findFace(cells);
  // How far a cell is from the middle of the face, 1 being its edge.
  const distance = ({ x, y }) => Math.hypot((x - face.x) / face.r, (y - face.y) / (face.r * 1.25));

  // Round the nose there is neither hair nor beard.
  const nose = { x: face.x, y: face.y + face.r * 0.3 };
  const skin = colorOf((c) => Math.hypot(c.x - nose.x, c.y - nose.y) < face.r * 0.45) ?? commonest(all);
  const ground = colorOf((c) => c.y < face.y && distance(c) > 2) ?? colorOf((c) => distance(c) > 1.6) ?? skin;
  const crown = all.filter((c) => c.y < face.y - face.r * 0.4 && distance(c) > 0.7 && distance(c) < 1.35);
  const notSkin = crown.filter((c) => apart(c.lab, skin) > 0.04);
  const onlyHair = notSkin.filter((c) => apart(c.lab, ground) > 0.06);
  // Dark hair may melt into a dark background; otherwise there is none.
  const hair =
    onlyHair.length > crown.length * 0.2
      ? commonest(onlyHair)
      : ground[0] < 0.4
        ? commonest(notSkin)
        : undefined;
  const chest = all.filter(
    (c) => c.y > face.y + face.r * 1.7 && Math.abs(c.x - face.x) < face.r * 2.2 && apart(c.lab, skin) > 0.05,
  );
  const onlyCloth = chest.filter((c) => apart(c.lab, ground) > 0.06 && !(hair && apart(c.lab, hair) < 0.06));
  const cloth = commonest(onlyCloth.length > chest.length * 0.15 ? onlyCloth : chest) ?? hair ?? ground;

  const isHair = (x, y) => {
    const lab =
      cells[Math.round(face.y + ((y - 23.5) * face.r) / 7.4)]?.[
        Math.round(face.x + ((x - MIDDLE) * face.r) / 12)
      ];
    if (!hair || !lab) return false;
    return [skin, cloth, ground]
      .filter((other) => apart(hair, other) > 0.06)
      .every((other) => apart(lab, hair) <= apart(lab, other));
  };
  return { skin, hair, cloth, ...outline(isHair) };
}

/** The upright oval that is of one colour, best that of skin, and of another than what lies round its upper part. */
function findFace(cells) {
  const height = cells.filter((row) => row.some(Boolean)).length;
  const width = Math.max(...cells.map((row) => row.filter(Boolean).length));
  const middle = { x: SAMPLES / 2, y: (SAMPLES - height) / 2 + height * 0.42 };
  let best = { ...middle, r: width * 0.2, score: 0 };
  for (let r = 3.5; r <= 13; r *= 1.15) {
    const { core, inside, border } = ovalCells(r);
    const step = r > 6 ? 2 : 1;
    for (let y = Math.round(r); y < SAMPLES - r; y += step)
      for (let x = Math.round(r); x < SAMPLES - r; x += step) {
        const at = ([dx, dy]) => cells[y + dy]?.[x + dx];
        const tone = mean(core.map(at));
        if (!tone) continue;
        const like = (offsets) =>
          offsets.filter((offset) => at(offset) && apart(at(offset), tone) < 0.055).length / offsets.length;
        const off = Math.hypot(x - middle.x, y - middle.y) / SAMPLES;
        const score = (like(inside) - like(border)) * skinness(tone) * (1 - 1.5 * off) * r ** 0.3;
        if (score > best.score) best = { x, y, r, score };
      }
  }
  return best;
}

function ovalCells(r) {
  const cells = { core: [], inside: [], border: [] };
  for (let dy = -Math.ceil(r * 1.7); dy <= r * 1.25; dy++)
    for (let dx = -Math.ceil(r * 1.4); dx <= r * 1.4; dx++) {
      const distance = Math.hypot(dx / r, dy / (r * 1.25));
      if (distance < 0.6) cells.core.push([dx, dy]);
      if (distance <= 1) cells.inside.push([dx, dy]);
      else if (distance < 1.35 && dy < r * 0.5) cells.border.push([dx, dy]);
    }
  return cells;
}

/** How the hair lies on the companion: its lower edge over each column, how far it hangs down and stands off. */
function outline(isHair) {
  const share = (xs, ys) => {
    const hits = xs.flatMap((x) => ys.map((y) => isHair(x, y)));
    return hits.filter(Boolean).length / hits.length;
  };
  const edge = Array.from({ length: SIDE }, (_, x) => {
    let y = 12;
    while (y < 21 && (isHair(x, y + 1) || isHair(x, y + 2))) y++;
    return y;
  });
  // Smoothed, for a hair that strays is no fringe.
  const fringe = edge.map(
    (_, x) => edge.slice(Math.max(8, x - 3), Math.max(12, x + 4)).sort((a, b) => a - b)[3] ?? 12,
  );
  // An ear or a hand may part the hair: it hangs to the last row above which most is hair.
  const rows = Array.from({ length: 20 }, (_, at) => 16 + at);
  const beside = [2, 3, 4, 5, 6];
  const framed = (y) => beside.some((x) => isHair(x, y)) && beside.some((x) => isHair(SIDE - 1 - x, y));
  const hang =
    rows.filter((_, at) => rows.slice(0, at + 1).filter(framed).length > (at + 1) * 0.6).at(-1) ?? 17;
  return {
    fringe,
    hang,
    high: share([14, 17, 20, 23], [5, 6, 7, 8]) > 0.6 ? 1 : 0,
    wide: share([0, 1, 38, 39], [15, 18, 21]) > 0.5 ? 1.6 : 0.6,
  };
}
