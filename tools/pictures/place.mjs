// Where food lies, and how it comes to lie there: pieces are let down one by one until they rest on something.
import { noise } from './chance.mjs';
import { body, moved, tube } from './shapes.mjs';
import { linear, mix, surface } from './surfaces.mjs';

const CELL = 2.5;
const GOLDEN = 2.39996;
/** The share of a piece that its neighbours may press in. */
const GIVES = 0.07;
const ROUND = Math.PI * 2;

/**
 * A part of the table, such as a plate: `radius` is how far food may lie from its middle, `ground` how high the
 * plate is at a distance from there, and `level` where soup ends.
 */
export class Place {
  constructor(film, luck, { x = 0, y = 0, z = 0, size = 1, radius = 200, ground = () => 0, level } = {}) {
    Object.assign(this, { film, luck, x, y, z, size, radius, level });
    this.cells = Math.ceil((radius * 2.7) / CELL);
    this.heights = new Float32Array(this.cells ** 2);
    this.kinds = new Map();
    const half = this.cells / 2;
    for (let i = 0; i < this.heights.length; i++)
      this.heights[i] = ground(Math.hypot((i % this.cells) - half, Math.floor(i / this.cells) - half) * CELL);
  }

  /** Which of the heights belongs to a spot, if any. */
  cell(x, y) {
    const column = Math.round(x / CELL + this.cells / 2);
    const row = Math.round(y / CELL + this.cells / 2);
    return column < 0 || row < 0 || column >= this.cells || row >= this.cells
      ? undefined
      : row * this.cells + column;
  }

  height(x, y) {
    const cell = this.cell(x, y);
    return cell === undefined ? 0 : this.heights[cell];
  }

  raise(x, y, z) {
    const cell = this.cell(x, y);
    if (cell !== undefined && this.heights[cell] < z) this.heights[cell] = z;
  }

  /** Where the middle of a shape comes to rest. Food gives way, so a few corners may dip into what is there. */
  rest(corners, x, y) {
    const touches = [];
    for (let i = 0; i < corners.length; i += 9)
      touches.push(this.height(x + corners[i], y + corners[i + 1]) - corners[i + 2]);
    touches.sort((a, b) => b - a);
    return touches[Math.floor(touches.length * GIVES)];
  }

  add(shape, paint, { x = 0, y = 0, z = 0, seed = this.luck.next() } = {}) {
    const { size } = this;
    this.film.add(shape, paint, {
      x: this.x + x * size,
      y: this.y + y * size,
      z: this.z + z * size,
      size,
      seed,
    });
  }

  /** Adds it and lets others lie on it. */
  settle(shape, paint, { x = 0, y = 0, z = 0, seed } = {}) {
    this.add(shape, paint, { x, y, z, seed });
    const { corners, faces } = shape;
    for (let i = 0; i < faces.length; i += 3) {
      const [a, b, c] = [faces[i] * 3, faces[i + 1] * 3, faces[i + 2] * 3];
      const [ux, uy, uz] = [0, 1, 2].map((k) => corners[b + k] - corners[a + k]);
      const [vx, vy, vz] = [0, 1, 2].map((k) => corners[c + k] - corners[a + k]);
      const longest = Math.max(Math.abs(ux), Math.abs(uy), Math.abs(vx), Math.abs(vy), CELL);
      const steps = Math.ceil(longest / CELL / 1.2);
      for (let u = 0; u <= steps; u++)
        for (let v = 0; u + v <= steps; v++) {
          const [p, q] = [u / steps, v / steps];
          this.raise(
            x + corners[a] + ux * p + vx * q,
            y + corners[a + 1] + uy * p + vy * q,
            z + corners[a + 2] + uz * p + vz * q,
          );
        }
    }
  }

  /** Of each piece a picture has a few of different growth. */
  kind(piece) {
    if (!this.kinds.has(piece))
      this.kinds.set(
        piece,
        Array.from({ length: piece.kinds ?? 5 }, () => piece(this.luck)),
      );
    return this.luck.pick(this.kinds.get(piece));
  }

  /**
   * Lets a piece down near the middle of a few chosen spots. `sink` is how far into its neighbours it settles.
   * A piece is a list of shapes with their surfaces.
   */
  drop(
    piece,
    spots,
    { turn, size = 1, lean = piece.lean ?? 0.5, sink = piece.sink ?? 3, steep = 0.35 } = {},
  ) {
    const { luck, radius, offset: [dx, dy] = [0, 0] } = this;
    const pose = {
      turn: [luck.between(-lean, lean), luck.between(-lean, lean), turn ?? luck.between(0, ROUND)],
      size,
    };
    const parts = this.kind(piece).map(([shape, paint]) => [moved(shape, pose), paint]);
    let best;
    for (const [x, y] of spots) {
      const z = Math.max(...parts.map(([shape]) => this.rest(shape.corners, x, y)));
      const cost = z + (((x - dx) ** 2 + (y - dy) ** 2) / radius) * steep;
      if (!best || cost < best.cost) best = { x, y, z, cost };
    }
    const seed = luck.next();
    const z = Math.max(best.z - sink * size, this.floating(parts));
    for (const [shape, paint] of parts) this.settle(shape, paint, { x: best.x, y: best.y, z, seed });
  }

  /** In soup a piece lies no deeper than this, or one wouldn't see it. */
  floating(parts) {
    if (this.level === undefined) return -1e9;
    let [low, high] = [1e9, -1e9];
    for (const [{ corners }] of parts)
      for (let i = 2; i < corners.length; i += 3) {
        low = Math.min(low, corners[i]);
        high = Math.max(high, corners[i]);
      }
    const above = (high - low) * (high - low < 14 ? 0.75 : 0.3);
    return this.level + above - high;
  }

  /** The same place with less room, for what lies on one side. */
  part(radius, x = 0, y = 0) {
    const part = Object.create(this);
    const [dx, dy] = this.offset ?? [0, 0];
    part.offset = [dx + x * this.radius, dy + y * this.radius];
    part.radius = radius * this.radius;
    return part;
  }

  spot(reach) {
    const [angle, far] = [this.luck.between(0, ROUND), Math.sqrt(this.luck.next()) * reach * this.radius];
    const [x, y] = this.offset ?? [0, 0];
    return [x + Math.cos(angle) * far, y + Math.sin(angle) * far];
  }
}

const each = (pieces, luck) =>
  luck.shuffle(pieces.flatMap(([piece, count]) => Array.from({ length: count }, () => piece)));

/** What lies below a heap and shows only in its gaps. */
const mound = (place, colour, high, wide) => {
  const [x, y] = place.offset ?? [0, 0];
  const z = place.height(x, y);
  place.settle(body([wide, wide, high], { detail: 22 }), surface(colour, 'glazed'), { x, y, z });
};

/** Drops pieces, mixed as their numbers say, onto what is still bare until this share of it is hidden. */
function cover(place, pieces, { reach, tries, steep, sink, share }) {
  const { heights, luck, radius } = place;
  const [dx, dy] = place.offset ?? [0, 0];
  const below = Float32Array.from(heights);
  const spots = [];
  for (let x = -radius * reach; x <= radius * reach; x += CELL)
    for (let y = -radius * reach; y <= radius * reach; y += CELL)
      if (Math.hypot(x, y) < radius * reach) spots.push([x + dx, y + dy]);
  const isBare = ([x, y]) => {
    const cell = place.cell(x, y);
    return heights[cell] <= below[cell] + 2;
  };
  let left = spots;
  for (let rounds = 0; rounds < 60; rounds++)
    for (const [i, piece] of each(pieces, luck).entries()) {
      if (i % 4 === 0) left = left.filter(isBare);
      if (left.length <= spots.length * (1 - share)) return;
      place.drop(
        piece,
        Array.from({ length: tries }, () => luck.pick(left)),
        { steep, sink },
      );
    }
}

/** A heap, on something of the colour `under` that makes it higher in the middle. */
export const heap =
  (pieces, { reach = 0.9, tries = 4, steep = 0.2, sink, under, high = 30, share = 0.97 } = {}) =>
  (place) => {
    if (under) mound(place, under, high, place.radius * reach * 0.9);
    cover(place, pieces, { reach, tries, steep, sink, share });
  };

/** Pieces that swim side by side. */
export const float =
  (pieces, { reach = 0.93, share = 0.55, tries = 4 } = {}) =>
  (place) =>
    cover(place, pieces, { reach, tries, steep: 0, share });

/** As many as the numbers say, near the middle; `along` lays them side by side at this angle. */
export const few =
  (pieces, { reach = 0.7, tries = 9, steep = 0.3, along } = {}) =>
  (place) => {
    const turn = () =>
      along === undefined ? undefined : (along * Math.PI) / 180 + place.luck.between(-0.12, 0.12);
    for (const piece of each(pieces, place.luck))
      place.drop(
        piece,
        Array.from({ length: tries }, () => place.spot(reach)),
        { steep, turn: turn() },
      );
  };

/** Pieces that lie as they fall: herbs, seeds, what floats. */
export const strew =
  (pieces, { reach = 0.8 } = {}) =>
  (place) => {
    for (const piece of each(pieces, place.luck)) place.drop(piece, [place.spot(reach)]);
  };

/** Pieces at chosen spots, in parts of the radius; `turn` in degrees. */
export const set =
  (...items) =>
  (place) => {
    const [dx, dy] = place.offset ?? [0, 0];
    for (const [piece, x, y, { turn = 0, ...more } = {}] of items)
      place.drop(piece, [[x * place.radius + dx, y * place.radius + dy]], {
        lean: 0,
        sink: 0,
        turn: (turn * Math.PI) / 180,
        ...more,
      });
  };

export const together =
  (...layers) =>
  (place) => {
    for (const layer of layers) layer(place);
  };

/** On a part of the tableware. */
export const within =
  (radius, layer, x = 0, y = 0) =>
  (place) =>
    layer(place.part(radius, x, y));

/** Sauce that has run out between and around what lies on a plate. */
export const sauce =
  (colour, { reach = 0.98, clear = 2.2, deep = 5 } = {}) =>
  (place) => {
    const { film, luck, size, radius } = place;
    const [dx, dy] = place.offset ?? [0, 0];
    const seed = luck.between(0, 90);
    film.pour({
      x: place.x + dx * size,
      y: place.y + dy * size,
      z: place.z + (place.height(dx, dy) + deep) * size,
      radius: (angle) =>
        radius * size * reach * (1 + 0.1 * noise(Math.cos(angle) * 1.6 + seed, Math.sin(angle) * 1.6, 0)),
      colour: linear(colour),
      clear,
      size,
      shallow: true,
      fat: { colour: linear(mix(colour, '#f2a03c', 0.55)), size: 26 },
    });
  };

/** Boiled rice: a dome of single grains. */
export const rice =
  ({ colour = '#f6f1e6', also, high = 46, size = 1, reach = 0.98 } = {}) =>
  (place) => {
    const { luck, radius } = place;
    const [dx, dy] = place.offset ?? [0, 0];
    const wide = radius * reach;
    const paints = [colour, ...(also ? [also] : [])].map((tone) =>
      surface(tone, 'starchy', { vary: 0.1, soft: 1.6, shine: 2.2, rough: 0.12 }),
    );
    const base = place.height(dx, dy);
    const dome = (far) => base + high * Math.max(0, 1 - (far / wide) ** 2);
    const bend = (at) => {
      at[2] = dome(Math.hypot(at[0], at[1])) - 4;
    };
    place.add(body([wide, wide, high], { detail: 20, bend }), paints[0], { x: dx, y: dy });
    const grain = body([7.6 * size, 2.6 * size, 2.5 * size], { detail: 5 });
    const count = Math.round((wide * wide * 2.9) / 26 / size ** 2);
    for (let i = 0; i < count; i++) {
      const [angle, far] = [i * GOLDEN, Math.sqrt((i + 0.5) / count) * wide * luck.between(0.97, 1.01)];
      const turn = [0, luck.between(-0.4, 0.4), luck.between(0, ROUND)];
      const [x, y] = [Math.cos(angle) * far, Math.sin(angle) * far];
      const paint = also && luck.next() < 0.3 ? paints[1] : paints[0];
      place.add(moved(grain, { turn }), paint, {
        x: x + dx,
        y: y + dy,
        z: dome(far) + luck.between(-2, 2.5),
      });
    }
    for (let x = -wide; x <= wide; x += CELL)
      for (let y = -wide; y <= wide; y += CELL)
        if (x * x + y * y < wide * wide) place.raise(x + dx, y + dy, dome(Math.hypot(x, y)) + 2);
  };

/** Noodles that curl around each other; `thick` is their radius. */
export const noodles =
  ({ colour = '#f0c878', thick = 4.2, flat = 1, count = 90, reach = 0.96, shine = 0.9 } = {}) =>
  (place) => {
    const { luck, radius } = place;
    const [dx, dy] = place.offset ?? [0, 0];
    const paint = surface(colour, 'starchy', { shine, soft: 1.2, patches: [['dark', 0.14, 30, 0.3]] });
    for (let i = 0; i < count; i++) {
      const curl = radius * luck.between(0.2, 0.6);
      const away = Math.max(0, radius * reach - curl) * Math.sqrt(luck.next());
      const [angle, from, sweep] = [luck.between(0, ROUND), luck.between(0, ROUND), luck.between(1.8, 4.6)];
      const squeeze = luck.between(0.7, 1);
      const steps = Math.max(10, Math.round((curl * sweep) / 9));
      const line = Array.from({ length: steps }, (_, k) => {
        const at = from + (sweep * k) / (steps - 1);
        return [
          dx + Math.cos(angle) * away + Math.cos(at) * curl,
          dy + Math.sin(angle) * away + Math.sin(at) * curl * squeeze,
        ];
      });
      // In soup they lie at its surface.
      const least = place.level === undefined ? -1e9 : place.level - thick * 0.6;
      const heights = line.map(([x, y]) => Math.max(least, place.height(x, y) + thick * flat * 0.75));
      const smooth = heights.map((_, k) => {
        const near = heights.slice(Math.max(0, k - 2), k + 3);
        return Math.max(heights[k] - thick, near.reduce((sum, value) => sum + value, 0) / near.length);
      });
      place.add(
        tube(
          line.map(([x, y], k) => [x, y, smooth[k], thick]),
          { sides: 7, flat },
        ),
        paint,
      );
      for (const [k, [x, y]] of line.entries())
        for (const side of [-0.6, 0, 0.6])
          place.raise(x + side * thick, y + side * thick, smooth[k] + thick * flat * 0.8);
    }
  };
