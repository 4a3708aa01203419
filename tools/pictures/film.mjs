// The camera looks down on the table like somebody who is about to eat, from so far that nothing tapers.

const ELEVATION = 0.76;
/** How much is left of a length on the table that leads away from the eye, and of an upright one. */
export const AWAY = Math.sin(ELEVATION);
export const UPRIGHT = Math.cos(ELEVATION);

/** How near a place is to the eye. */
const nearness = (y, z) => z * AWAY - y * UPRIGHT;

const layer = (dots) => ({
  near: new Float32Array(dots).fill(-1e9),
  normals: new Float32Array(dots * 3),
  spots: new Float32Array(dots * 3),
  thing: new Uint32Array(dots),
});

/** What the camera sees at each dot: how near it is, where its surface looks, and which spot of which thing. */
export class Film {
  /** `fine` is how many dots there are to a length of 1. */
  constructor(width, height, fine) {
    Object.assign(this, { width, height, fine, ...layer(width * height) });
    this.things = [];
    this.liquids = [];
  }

  /** `paint` tells what a thing is made of; `size` is how large it is beside its own spots. */
  add(shape, paint, place) {
    const thing = this.things.push({ paint, seed: place?.seed ?? 0, size: place?.size ?? 1 }) - 1;
    this.#expose(this, shape, thing, place);
  }

  /** Glass stands in front of what one sees through it. */
  addGlass(shape, place) {
    this.glass ??= layer(this.width * this.height);
    this.#expose(this.glass, shape, 0, place);
  }

  #expose(target, { corners, spots, faces, open = false }, thing, { x = 0, y = 0, z = 0, size = 1 } = {}) {
    const normals = normalsOf(corners, faces);
    const seen = new Float32Array(corners.length);
    const { fine, width, height } = this;
    for (let i = 0; i < corners.length; i += 3) {
      const [ownY, ownZ] = [corners[i + 1] * size + y, corners[i + 2] * size + z];
      seen[i] = width / 2 + (corners[i] * size + x) * fine;
      seen[i + 1] = height / 2 - (ownY * AWAY + ownZ * UPRIGHT) * fine;
      seen[i + 2] = nearness(ownY, ownZ);
    }
    for (let i = 0; i < faces.length; i += 3)
      this.#fill(target, faces[i] * 3, faces[i + 1] * 3, faces[i + 2] * 3, seen, normals, spots, thing, open);
  }

  #fill(target, a, b, c, seen, normals, spots, thing, open) {
    const { width, height } = this;
    const { near } = target;
    const [ax, ay, bx, by, cx, cy] = [seen[a], seen[a + 1], seen[b], seen[b + 1], seen[c], seen[c + 1]];
    const area = (bx - ax) * (cy - ay) - (by - ay) * (cx - ax);
    // Faces that look at the camera run clockwise here, as y points down on the film.
    if (area === 0 || (area > 0 && !open)) return;
    const left = Math.max(0, Math.ceil(Math.min(ax, bx, cx) - 0.5));
    const right = Math.min(width - 1, Math.floor(Math.max(ax, bx, cx) - 0.5));
    const top = Math.max(0, Math.ceil(Math.min(ay, by, cy) - 0.5));
    const bottom = Math.min(height - 1, Math.floor(Math.max(ay, by, cy) - 0.5));
    const facing = area > 0 ? -1 : 1;
    for (let row = top; row <= bottom; row++)
      for (let column = left; column <= right; column++) {
        const x = column + 0.5 - ax;
        const y = row + 0.5 - ay;
        const ofB = (x * (cy - ay) - y * (cx - ax)) / area;
        const ofC = ((bx - ax) * y - (by - ay) * x) / area;
        const ofA = 1 - ofB - ofC;
        if (ofA < 0 || ofB < 0 || ofC < 0) continue;
        const distance = ofA * seen[a + 2] + ofB * seen[b + 2] + ofC * seen[c + 2];
        const dot = row * width + column;
        if (distance <= near[dot]) continue;
        near[dot] = distance;
        target.thing[dot] = thing;
        for (let i = 0; i < 3; i++) {
          target.normals[dot * 3 + i] =
            (ofA * normals[a + i] + ofB * normals[b + i] + ofC * normals[c + i]) * facing;
          target.spots[dot * 3 + i] = ofA * spots[a + i] + ofB * spots[b + i] + ofC * spots[c + i];
        }
      }
  }

  /**
   * A level surface of something one can look into: `clear` is how deep. `edge` gives its radius for a
   * direction; where it has `shallow` ends there, as sauce on a plate does.
   */
  pour(liquid) {
    this.liquids.push(liquid);
  }
}

function normalsOf(corners, faces) {
  const normals = new Float32Array(corners.length);
  for (let i = 0; i < faces.length; i += 3) {
    const [a, b, c] = [faces[i] * 3, faces[i + 1] * 3, faces[i + 2] * 3];
    const ux = corners[b] - corners[a];
    const uy = corners[b + 1] - corners[a + 1];
    const uz = corners[b + 2] - corners[a + 2];
    const vx = corners[c] - corners[a];
    const vy = corners[c + 1] - corners[a + 1];
    const vz = corners[c + 2] - corners[a + 2];
    for (const at of [a, b, c]) {
      normals[at] += uy * vz - uz * vy;
      normals[at + 1] += uz * vx - ux * vz;
      normals[at + 2] += ux * vy - uy * vx;
    }
  }
  for (let i = 0; i < normals.length; i += 3) {
    const length = Math.hypot(normals[i], normals[i + 1], normals[i + 2]) || 1;
    for (let k = 0; k < 3; k++) normals[i + k] /= length;
  }
  return normals;
}
