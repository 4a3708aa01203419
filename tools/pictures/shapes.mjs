// Solid shapes as triangles. `spots` are the corners' places before a shape is turned or bent, for what is
// painted on it. All lie around the origin, z is up.

const grids = new Map();

/** The corners of a ball, evenly spread, as directions. */
function ball(detail) {
  if (grids.has(detail)) return grids.get(detail);
  const [corners, faces, known] = [[], [], new Map()];
  const bend = (step) => Math.tan(((step / detail) * 2 - 1) * (Math.PI / 4));
  const corner = (...steps) => {
    const key = steps.join();
    if (!known.has(key)) {
      known.set(key, corners.length / 3);
      const at = steps.map(bend);
      corners.push(...at.map((value) => value / Math.hypot(...at)));
    }
    return known.get(key);
  };
  const sides = [
    (u, v) => [u, v, detail],
    (u, v) => [v, u, 0],
    (u, v) => [detail, u, v],
    (u, v) => [0, v, u],
    (u, v) => [v, detail, u],
    (u, v) => [u, 0, v],
  ];
  for (const side of sides)
    for (let u = 0; u < detail; u++)
      for (let v = 0; v < detail; v++) {
        const [a, b, c, d] = [side(u, v), side(u + 1, v), side(u + 1, v + 1), side(u, v + 1)].map((steps) =>
          corner(...steps),
        );
        faces.push(a, b, c, a, c, d);
      }
  const grid = { corners: Float32Array.from(corners), faces: Uint32Array.from(faces) };
  grids.set(detail, grid);
  return grid;
}

/** A body whose surface is reached from its middle in each direction; `bend` may then move its corners. */
function around(reach, detail, bend) {
  const { corners: directions, faces } = ball(detail);
  const corners = new Float32Array(directions.length);
  const at = [0, 0, 0];
  for (let i = 0; i < corners.length; i += 3) {
    const [x, y, z] = [directions[i], directions[i + 1], directions[i + 2]];
    reach(at, x, y, z);
    bend?.(at, x, y, z);
    corners.set(at, i);
  }
  return { corners, spots: corners, faces };
}

/** Half sizes; `outline` and `edge` say how square it is seen from above and from the side: 2 is round. */
export const body = ([a, b, c], { outline = 2, edge = 2, detail = 8, bend } = {}) =>
  around(
    (at, x, y, z) => {
      const flat = (Math.abs(x) ** outline + Math.abs(y) ** outline) ** (1 / outline);
      const reach = (flat ** edge + Math.abs(z) ** edge) ** (-1 / edge);
      at[0] = x * reach * a;
      at[1] = y * reach * b;
      at[2] = z * reach * c;
    },
    detail,
    bend,
  );

/** What is left after cuts, each given as its direction and its distance from the middle. */
export const carved = (cuts, { sharp = 9, detail = 9, bend } = {}) =>
  around(
    (at, x, y, z) => {
      let sum = 0;
      for (const [a, b, c, far] of cuts) {
        const toward = (a * x + b * y + c * z) / far;
        if (toward > 0) sum += toward ** sharp;
      }
      const reach = sum ** (-1 / sharp);
      at[0] = x * reach;
      at[1] = y * reach;
      at[2] = z * reach;
    },
    detail,
    bend,
  );

/** Joins rings of corners; `spots` are what the rings were made from. */
function rings(count, sides, place, closed) {
  const size = count * sides + (closed ? 2 : 0);
  const [corners, spots, faces] = [new Float32Array(size * 3), new Float32Array(size * 3), []];
  for (let i = 0; i < count; i++)
    for (let k = 0; k < sides; k++) {
      const at = i * sides + k;
      const next = i * sides + ((k + 1) % sides);
      place(i, (k / sides) * Math.PI * 2, corners, spots, at * 3);
      if (i < count - 1) faces.push(at, next + sides, next, at, at + sides, next + sides);
      if (closed && i === 0) faces.push(size - 2, at, next);
      if (closed && i === count - 1) faces.push(size - 1, next, at);
    }
  return { corners, spots, faces };
}

/**
 * Along points, each with its thickness: [x, y, z, radius]. Spots are how far along, and where across.
 * `flat` below 1 presses it.
 */
export function tube(points, { sides = 8, flat = 1 } = {}) {
  const along = [0];
  const frames = points.map((point, i) => {
    const [a, b] = [points[Math.max(0, i - 1)], points[Math.min(points.length - 1, i + 1)]];
    if (i > 0)
      along.push(
        along[i - 1] +
          Math.hypot(point[0] - points[i - 1][0], point[1] - points[i - 1][1], point[2] - points[i - 1][2]),
      );
    const far = Math.hypot(b[0] - a[0], b[1] - a[1], b[2] - a[2]) || 1;
    const [x, y, z] = [(b[0] - a[0]) / far, (b[1] - a[1]) / far, (b[2] - a[2]) / far];
    const level = Math.hypot(x, y);
    const side = level > 1e-4 ? [y / level, -x / level] : [1, 0];
    return { side, up: [side[1] * z, -side[0] * z, side[0] * y - side[1] * x] };
  });
  const shape = rings(
    points.length,
    sides,
    (i, angle, corners, spots, at) => {
      const [x, y, z, thick] = points[i];
      const { side, up } = frames[i];
      const [across, over] = [Math.cos(angle) * thick, Math.sin(angle) * thick * flat];
      corners[at] = x + side[0] * across + up[0] * over;
      corners[at + 1] = y + side[1] * across + up[1] * over;
      corners[at + 2] = z + up[2] * over;
      spots[at] = along[i];
      spots[at + 1] = across;
      spots[at + 2] = over;
    },
    true,
  );
  const ends = shape.corners.length - 6;
  shape.corners.set([...points[0].slice(0, 3), ...points.at(-1).slice(0, 3)], ends);
  shape.spots[ends + 3] = along.at(-1);
  return shape;
}

/** Turned on a lathe: [radius, height] from the inside over the rim to the foot, or from the top down. */
export function turned(profile, { sides = 96, bend } = {}) {
  const at3 = [0, 0, 0];
  return rings(profile.length, sides, (i, angle, corners, spots, at) => {
    const [radius, height] = profile[i];
    at3[0] = Math.cos(angle) * radius;
    at3[1] = Math.sin(angle) * radius;
    at3[2] = height;
    bend?.(at3, angle, i / (profile.length - 1));
    corners.set(at3, at);
    spots.set(at3, at);
  });
}

/** A thin sheet; `place` gives a corner for two shares from 0 to 1. It is seen from both sides. */
export function sheet(place, { long = 10, wide = 5 } = {}) {
  const [corners, spots, faces] = [[], [], []];
  for (let i = 0; i <= long; i++)
    for (let k = 0; k <= wide; k++) {
      corners.push(...place(i / long, k / wide));
      spots.push(i / long, k / wide, 0);
      const at = i * (wide + 1) + k;
      if (i < long && k < wide) faces.push(at, at + wide + 1, at + 1, at + 1, at + wide + 1, at + wide + 2);
    }
  return { corners: Float32Array.from(corners), spots: Float32Array.from(spots), faces, open: true };
}

/** Turned about x, y and z, in this order, then made larger and moved. */
export function moved(shape, { turn: [a = 0, b = 0, c = 0] = [], size = 1, by: [dx, dy, dz] = [0, 0, 0] }) {
  const [ca, sa, cb, sb, cc, sc] = [a, b, c].flatMap((angle) => [Math.cos(angle), Math.sin(angle)]);
  const corners = new Float32Array(shape.corners.length);
  for (let i = 0; i < corners.length; i += 3) {
    const x = shape.corners[i] * size;
    const y = shape.corners[i + 1] * size;
    const z = shape.corners[i + 2] * size;
    const y1 = y * ca - z * sa;
    const z1 = y * sa + z * ca;
    const x2 = x * cb + z1 * sb;
    corners[i] = x2 * cc - y1 * sc + dx;
    corners[i + 1] = x2 * sc + y1 * cc + dy;
    corners[i + 2] = z1 * cb - x * sb + dz;
  }
  return { ...shape, corners };
}
