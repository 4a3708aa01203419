// Develops what the film has seen: a large window at the back on the left, the room's light from above, and what
// things lend each other, so that sauce glows red between pieces and nothing has grey shadows. Rays are followed
// through what the camera sees; what it doesn't see throws no shadow.
import { noise } from './chance.mjs';
import { AWAY, UPRIGHT } from './film.mjs';

const unit = (...vector) => vector.map((value) => value / Math.hypot(...vector));
const WINDOW = unit(-0.62, 0.42, 0.78);
const SUN = [3.4, 2.95, 2.35];
const ROOM = [0.85, 0.79, 0.72];
/** How far rays of one dot differ, so that edges of shadows are soft. */
const WIDE = 0.5;

/** The film is finer than the picture: so many of its dots in each direction become one. */
export const MERGED = 2;

const EXPOSURE = 1.26;
const CONTRAST = 0.35;

const SHADOW_RAYS = 2;
const ROOM_RAYS = 3;

/** The same for a dot each time, but not for its neighbours. */
function grain(dot) {
  let value = Math.imul(dot ^ (dot >>> 16), 0x45d9f3b);
  value = Math.imul(value ^ (value >>> 16), 0x45d9f3b);
  return ((value ^ (value >>> 16)) >>> 0) / 4294967296;
}
const step = (from, to, value) => {
  const share = Math.max(0, Math.min(1, (value - from) / (to - from)));
  return share * share * (3 - 2 * share);
};

/** The window as somebody sees it in a surface. */
function mirrored(x, y, z, rough) {
  const [a, b, c] = WINDOW;
  const ahead = x * a + y * b + z * c;
  if (ahead <= 0) return 0;
  const level = Math.hypot(a, b);
  const across = (x * b - y * a) / level / ahead;
  const over = (z * level - ((x * a + y * b) * c) / level) / ahead;
  const blurred = 0.05 + rough * 1.1;
  const pane = (value) => step(-blurred, blurred, 0.24 - Math.abs(value));
  return (pane(across) * pane(over * 0.8)) / (1 + rough * rough * 14);
}

/** The picture as rows of red, green, blue and 255. */
export function develop(film) {
  const { width, height, fine, near, thing } = film;
  const dots = width * height;
  const { colours, normals, rough, shine, soft } = paintedDots(film);
  for (const liquid of film.liquids) fill(film, liquid, { colours, normals, rough, shine, soft });

  /** The first dot that a ray meets, or -1. */
  const meet = (column, row, from, x, y, z, start, grow, steps, thick) => {
    const right = x * fine;
    const down = -(y * AWAY + z * UPRIGHT) * fine;
    const toward = z * AWAY - y * UPRIGHT;
    for (let i = 0, far = start; i < steps; i++, far *= grow) {
      const atColumn = (column + right * far + 0.5) | 0;
      const atRow = (row + down * far + 0.5) | 0;
      if (atColumn < 0 || atRow < 0 || atColumn >= width || atRow >= height) return -1;
      const dot = atRow * width + atColumn;
      const behind = near[dot] - (from + toward * far);
      if (behind > 0.35 + far * 0.03 && behind < thick + far * 0.6) return dot;
    }
    return -1;
  };

  const light = new Float32Array(dots * 3);
  const lent = new Float32Array(dots * 3);
  const [wx, wy, wz] = WINDOW;
  // The table is even: one of four dots tells about the others. Gives that one, if it isn't this.
  const likeness = (row, column, dot) => {
    const other = dot - (row & 1) * width - (column & 1);
    return thing[dot] === 0 && thing[other] === 0 && other !== dot ? other : -1;
  };
  const copied = (list, from, to) => {
    for (let i = 0; i < 3; i++) list[to * 3 + i] = list[from * 3 + i];
  };

  for (let row = 0, dot = 0; row < height; row++)
    for (let column = 0; column < width; column++, dot++) {
      const alike = likeness(row, column, dot);
      if (alike >= 0) {
        copied(light, alike, dot);
        copied(lent, alike, dot);
        continue;
      }
      const at = dot * 3;
      const wrap = soft[dot] ? 0.25 : 0.04;
      const facing = (normals[at] * wx + normals[at + 1] * wy + normals[at + 2] * wz + wrap) / (1 + wrap);
      let free = 0;
      if (facing > 0) {
        const [one, two] = [grain(dot * 2 + 1), grain(dot * 2 + 7919)];
        for (let i = 0; i < SHADOW_RAYS; i++) {
          const a = (((one + i * 0.7548) % 1) - 0.5) * WIDE;
          const b = (((two + i * 0.5698) % 1) - 0.5) * WIDE;
          const x = wx + wy * a - wz * wx * b;
          const y = wy - wx * a - wz * wy * b;
          const z = wz + (wx * wx + wy * wy) * b;
          const far = Math.sqrt(x * x + y * y + z * z);
          const begin = 1.2 * (1 + 0.4 * ((one + i * 0.618) % 1));
          if (meet(column, row, near[dot], x / far, y / far, z / far, begin, 1.4, 16, 170) < 0) free++;
        }
      }
      for (let i = 0; i < 3; i++) {
        light[at + i] = (Math.max(0, facing) * free * SUN[i]) / SHADOW_RAYS;
        lent[at + i] = colours[at + i] * (light[at + i] + ROOM[i] * 0.2);
      }
    }

  for (let row = 0, dot = 0; row < height; row++)
    for (let column = 0; column < width; column++, dot++) {
      const alike = likeness(row, column, dot);
      if (alike >= 0) {
        copied(light, alike, dot);
        continue;
      }
      const at = dot * 3;
      const [nx, ny, nz] = [normals[at], normals[at + 1], normals[at + 2]];
      const [one, two] = [grain(dot * 3 + 5), grain(dot * 3 + 104729)];
      const sign = nz >= 0 ? 1 : -1;
      const p = -1 / (sign + nz);
      const q = nx * ny * p;
      let [red, green, blue] = [0, 0, 0];
      for (let i = 0; i < ROOM_RAYS; i++) {
        const share = (one + i * 0.7548) % 1;
        const angle = ((two + i * 0.5698) % 1) * Math.PI * 2;
        const [up, flat] = [Math.sqrt(1 - share), Math.sqrt(share)];
        const [a, b] = [Math.cos(angle) * flat, Math.sin(angle) * flat];
        const x = (1 + sign * nx * nx * p) * a + q * b + nx * up;
        const y = sign * q * a + (sign + ny * ny * p) * b + ny * up;
        const z = -sign * nx * a - ny * b + nz * up;
        const met = meet(column, row, near[dot], x, y, z, 1 + ((one + i * 0.618) % 1) * 0.6, 1.6, 10, 40);
        if (met >= 0) {
          // From below one meets the dark side of what the camera sees from above.
          const from = met * 3;
          const turned = normals[from] * x + normals[from + 1] * y + normals[from + 2] * z > 0 ? 0.15 : 1;
          red += lent[from] * turned;
          green += lent[from + 1] * turned;
          blue += lent[from + 2] * turned;
        } else {
          const sky = Math.max(0, z) * 0.75 + 0.3 + Math.max(0, y * 0.3 - x * 0.2);
          red += ROOM[0] * sky;
          green += ROOM[1] * sky;
          blue += ROOM[2] * sky;
        }
      }
      light[at] += red / ROOM_RAYS;
      light[at + 1] += green / ROOM_RAYS;
      light[at + 2] += blue / ROOM_RAYS;
    }

  const even = [1, 3].reduce((before, far) => smoothed(film, normals, before, far), light);
  const deep = seeped(film, soft, seeped(film, soft, even, 0.5), 1);

  const wide = width / MERGED;
  const picture = new Float32Array(wide * (height / MERGED) * 3);
  const parts = MERGED * MERGED;
  for (let row = 0, dot = 0; row < height; row++)
    for (let column = 0; column < width; column++, dot++) {
      const at = dot * 3;
      const [nx, ny, nz] = [normals[at], normals[at + 1], normals[at + 2]];
      const toEye = Math.max(0.02, nz * AWAY - ny * UPRIGHT);
      let glint = 0;
      if (shine[dot] > 0.01) {
        const x = 2 * toEye * nx;
        const y = 2 * toEye * ny + UPRIGHT;
        const z = 2 * toEye * nz - AWAY;
        const seen = mirrored(x, y, z, rough[dot]) * 15 + Math.max(0, z * 0.35 + 0.15);
        const hidden =
          seen > 0.02 &&
          thing[dot] !== 0 &&
          meet(column, row, near[dot], x, y, z, 1.5 + grain(dot), 1.65, 9, 40) >= 0;
        glint = shine[dot] * (0.04 + 0.96 * (1 - toEye) ** 5) * (hidden ? 0.12 : 1) * seen;
      }
      const pane =
        film.glass && film.glass.near[dot] > near[dot] ? paneAt(film.glass.normals, at) : undefined;
      const to = (Math.floor(row / MERGED) * wide + Math.floor(column / MERGED)) * 3;
      for (let i = 0; i < 3; i++) {
        // Red reaches deeper than blue.
        const inner = soft[dot] ? 0.75 - i * 0.19 : 0;
        const falls = even[at + i] * (1 - inner) + deep[at + i] * inner;
        const own = (colours[at + i] * falls) / 2 + glint * (1 - i * 0.07);
        const sent = pane ? own * pane.clear + pane.glint : own;
        picture[to + i] += Math.min(3, sent) / parts;
      }
    }
  const result = new Uint8ClampedArray((picture.length / 3) * 4).fill(255);
  for (let i = 0; i < picture.length; i += 3) {
    const [red, green, blue] = [picture[i], picture[i + 1], picture[i + 2]];
    // Each layer of a film sees a little of its neighbours' light: greens get warmer, nothing is neon.
    const seen = [
      red * 0.87 + green * 0.13,
      red * 0.03 + green * 0.95 + blue * 0.02,
      red * 0.02 + green * 0.06 + blue * 0.92,
    ].map((value) => value * EXPOSURE);
    const brightest = Math.max(...seen, 1e-6);
    // Each by itself, bright orange would turn yellow; all as one, white would never be reached.
    for (let k = 0; k < 3; k++) {
      const kept = (printed(brightest) * seen[k]) / brightest;
      const tone = (kept * 0.5 + printed(seen[k]) * 0.5) ** (1 / 2.2);
      result[(i / 3) * 4 + k] = 255 * (tone + CONTRAST * (tone * tone * (3 - 2 * tone) - tone));
    }
  }
  return result;
}

/** What a glass takes from the light behind it, and the window that it mirrors. */
function paneAt(normals, at) {
  const [nx, ny, nz] = unit(normals[at], normals[at + 1], normals[at + 2]);
  const toEye = Math.max(0.02, nz * AWAY - ny * UPRIGHT);
  const edge = (1 - toEye) ** 3;
  const seen = mirrored(2 * toEye * nx, 2 * toEye * ny + UPRIGHT, 2 * toEye * nz - AWAY, 0.03);
  return { clear: 0.96 - edge * 0.4, glint: (0.03 + edge * 0.7) * (seen * 11 + 0.25) };
}

/** Bright light keeps its drawing, as on paper, and dark corners stay deep. */
function printed(value) {
  const bright = value * 0.8;
  const kept = (bright * (2.51 * bright + 0.03)) / (bright * (2.43 * bright + 0.59) + 0.14);
  return Math.min(1, kept);
}

/** What each dot is made of, with the small bumps of its surface. */
function paintedDots({ width, height, fine, normals: flat, spots, thing, things }) {
  const dots = width * height;
  const colours = new Float32Array(dots * 3);
  const [rough, shine, soft, bumps] = Array.from({ length: 4 }, () => new Float32Array(dots));
  const look = { red: 0, green: 0, blue: 0, bump: 0, rough: 0, shine: 0, soft: 0 };
  for (let dot = 0, at = 0; dot < dots; dot++, at += 3) {
    const { paint, seed, size } = things[thing[dot]];
    const far = Math.hypot(flat[at], flat[at + 1], flat[at + 2]) || 1;
    for (let i = at; i < at + 3; i++) flat[i] /= far;
    paint(spots[at], spots[at + 1], spots[at + 2], look, seed);
    colours[at] = look.red;
    colours[at + 1] = look.green;
    colours[at + 2] = look.blue;
    bumps[dot] = look.bump * size;
    rough[dot] = look.rough;
    shine[dot] = look.shine;
    soft[dot] = look.soft * size;
  }
  const normals = Float32Array.from(flat);
  for (let row = 1; row < height - 1; row++)
    for (let column = 1; column < width - 1; column++) {
      const dot = row * width + column;
      const own = bumps[dot];
      const bump = (other) => (thing[other] === thing[dot] ? bumps[other] : own);
      const right = ((bump(dot + 1) - bump(dot - 1)) / 2) * fine;
      const up = ((bump(dot - width) - bump(dot + width)) / 2) * fine;
      if (right === 0 && up === 0) continue;
      tilt(normals, flat, dot * 3, right, up);
    }
  return { colours, normals, rough, shine, soft };
}

/** Leans a normal for a surface that rises by this much toward the right and the top of the film. */
function tilt(normals, flat, at, right, up) {
  const [x, y, z] = [flat[at], flat[at + 1], flat[at + 2]];
  const toEye = Math.max(0.12, z * AWAY - y * UPRIGHT);
  // Along the surface, as seen straight to the right and straight up.
  const [a, b] = [x / toEye, (y * AWAY + z * UPRIGHT) / toEye];
  const [py, pz] = [a * UPRIGHT, -a * AWAY];
  const [qy, qz] = [AWAY + b * UPRIGHT, UPRIGHT - b * AWAY];
  const [ux, uy, uz] = [qy * z - qz * y, qz * x, -qy * x];
  const [vx, vy, vz] = [y * pz - z * py, z - x * pz, x * py - y];
  const area = ux + py * uy + pz * uz || 1;
  const leant = [
    x - (ux * right + vx * up) / area,
    y - (uy * right + vy * up) / area,
    z - (uz * right + vz * up) / area,
  ];
  const far = Math.hypot(...leant);
  for (let i = 0; i < 3; i++) normals[at + i] = leant[i] / far;
}

/** Whatever lies below a liquid's surface takes on its colour, the deeper the more. */
function fill(film, liquid, { colours, normals, rough, shine, soft }) {
  const { width, height, fine, near } = film;
  const { x, y, z, radius, colour, clear, shallow = false, size = 1, fat } = liquid;
  for (let row = 0, dot = 0; row < height; row++)
    for (let column = 0; column < width; column++, dot++) {
      const ownY = ((height / 2 - row - 0.5) / fine - z * UPRIGHT) / AWAY - y;
      const ownX = (column + 0.5 - width / 2) / fine - x;
      const far = Math.hypot(ownX, ownY);
      const most = radius(Math.atan2(ownY, ownX));
      if (far > most) continue;
      const surface = z * AWAY - (ownY + y) * UPRIGHT;
      const above = surface - near[dot];
      if (above <= 0) continue;
      const rim = shallow ? step(0, most * 0.22, most - far) : 1;
      const deep = (above * (0.15 + rim * 0.85)) / clear / size;
      const at = dot * 3;
      const eye = fat ? fatAt(ownX / size, ownY / size, fat.size) : 0;
      for (let i = 0; i < 3; i++) {
        const own = colour[i] + (eye > 0 ? (fat.colour[i] - colour[i]) * Math.min(1, eye * 4) * 0.45 : 0);
        // What it has little of is taken first, so that thin sauce is golden and not pink.
        colours[at + i] = own + (colours[at + i] - own) * Math.exp(-deep * (0.5 - 0.5 * Math.log(own)));
      }
      const wave = (seed) => noise(ownX / size / 30, ownY / size / 30, seed) * 0.05;
      const lens = eye > 0 && eye < 0.25 ? 0.3 : 0;
      const outward = shallow ? (1 - rim) * 0.5 : 0;
      const leant = unit(
        wave(1) + (ownX / far) * outward + lens * 0.4,
        wave(2) + (ownY / far) * outward - lens * 0.4,
        1,
      );
      const level = shallow ? Math.min(1, rim * 2) : 1;
      for (let i = 0; i < 3; i++) normals[at + i] += (leant[i] - normals[at + i]) * level;
      if (!shallow) near[dot] = surface;
      rough[dot] = 0.05;
      shine[dot] = 1.3;
      soft[dot] = 3 * size;
    }
}

/** Round drops of fat, one to a field: above 0 inside one, rising from its edge. */
function fatAt(x, y, size) {
  let most = 0;
  for (let i = -1; i <= 1; i++)
    for (let k = -1; k <= 1; k++) {
      const [column, row] = [Math.floor(x / size) + i, Math.floor(y / size) + k];
      const seed = grain(column * 7919 + row * 104729);
      const other = grain(column * 31 + row * 17 + 5);
      const far = Math.hypot(x / size - column - seed, y / size - row - other);
      const wide = 0.05 + 0.34 * ((seed * 7) % 1) ** 4;
      most = Math.max(most, (wide - far) / wide);
    }
  return most;
}

/** Takes the grain out of light that falls on one surface. */
function smoothed({ width, height, near }, normals, light, far) {
  const result = new Float32Array(light.length);
  for (let row = 0, dot = 0; row < height; row++)
    for (let column = 0; column < width; column++, dot++) {
      const at = dot * 3;
      let [red, green, blue, sum] = [0, 0, 0, 0];
      for (let down = -far; down <= far; down += far)
        for (let right = -far; right <= far; right += far) {
          const [atRow, atColumn] = [row + down, column + right];
          if (atRow < 0 || atColumn < 0 || atRow >= height || atColumn >= width) continue;
          const other = atRow * width + atColumn;
          const from = other * 3;
          const alike =
            normals[at] * normals[from] +
            normals[at + 1] * normals[from + 1] +
            normals[at + 2] * normals[from + 2];
          if (alike <= 0) continue;
          const apart = near[other] - near[dot];
          const twice = alike * alike;
          const often = twice * twice * twice;
          const weight = (often * often * (right && down ? 0.6 : 1)) / (1 + apart * apart * 0.15);
          red += light[from] * weight;
          green += light[from + 1] * weight;
          blue += light[from + 2] * weight;
          sum += weight;
        }
      result[at] = red / sum;
      result[at + 1] = green / sum;
      result[at + 2] = blue / sum;
    }
  return result;
}

const AROUND = Array.from({ length: 12 }, (_, i) => {
  const [angle, far] = [i * 2.39996, Math.sqrt((i + 0.5) / 12)];
  return [Math.cos(angle) * far, Math.sin(angle) * far];
});

/** Light that wanders through what isn't quite opaque: egg, rice, fruit, fat. */
function seeped({ width, height, fine, near }, soft, light, share) {
  const result = Float32Array.from(light);
  for (let row = 0, dot = 0; row < height; row++)
    for (let column = 0; column < width; column++, dot++) {
      if (!soft[dot]) continue;
      const at = dot * 3;
      const reach = soft[dot] * fine * share * 1.6;
      let [red, green, blue, sum] = [light[at], light[at + 1], light[at + 2], 1];
      for (const [right, down] of AROUND) {
        const atRow = (row + down * reach + 0.5) | 0;
        const atColumn = (column + right * reach + 0.5) | 0;
        if (atRow < 0 || atColumn < 0 || atRow >= height || atColumn >= width) continue;
        const other = atRow * width + atColumn;
        if (!soft[other]) continue;
        const apart = near[other] - near[dot];
        const weight = 1 / (1 + apart * apart * 0.01);
        red += light[other * 3] * weight;
        green += light[other * 3 + 1] * weight;
        blue += light[other * 3 + 2] * weight;
        sum += weight;
      }
      result[at] = red / sum;
      result[at + 1] = green / sum;
      result[at + 2] = blue / sum;
    }
  return result;
}
