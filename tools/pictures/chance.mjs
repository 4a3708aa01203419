// What looks left to chance, but comes out the same each time.

export function chance(seed) {
  // Each character is mixed in before the multiplication, so their order counts too. The seed must
  // be a string, or something else that can be spread into strings.
  let state = [...seed].reduce(
    (hash, character) => Math.imul(hash ^ character.charCodeAt(0), 16777619),
    2166136261,
  );
  // Every helper below draws from this one state. One draw more or less changes all that come
  // after it.
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    // `>>> 0` makes the number unsigned, so the result is at least 0 and always below 1.
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  return {
    next,
    between: (low, high) => low + next() * (high - low),
    // Since `next` never reaches 1, the index stays inside the list. An empty list gives
    // undefined.
    pick: (items) => items[Math.floor(next() * items.length)],
    shuffle(items) {
      const mixed = [...items];
      for (let i = mixed.length - 1; i > 0; i--) {
        // `i + 1` lets an item stay where it is, which a fair shuffle needs.
        const j = Math.floor(next() * (i + 1));
        [mixed[i], mixed[j]] = [mixed[j], mixed[i]];
      }
      return mixed;
    },
  };
}

/**
 * The numbers 0 to 255, shuffled and written twice, so that a neighbour at index 256 can be read
 * without wrapping.
 */
const order = new Uint8Array(512);
const slopes = new Float32Array(256 * 3);
{
  const luck = chance('noise');
  const shuffled = luck.shuffle(Array.from({ length: 256 }, (_, i) => i));
  for (let i = 0; i < 512; i++) order[i] = shuffled[i & 255];
  for (let i = 0; i < 256; i++) {
    // An even height and an even angle spread the directions evenly over a sphere, and `flat`
    // gives each the length 1.
    const [z, angle] = [luck.between(-1, 1), luck.between(0, Math.PI * 2)];
    const flat = Math.sqrt(1 - z * z);
    slopes.set([Math.cos(angle) * flat, Math.sin(angle) * flat, z], i * 3);
  }
}

const slope = (corner, x, y, z) => {
  const i = order[corner & 511] * 3;
  return slopes[i] * x + slopes[i + 1] * y + slopes[i + 2] * z;
};
/**
 * Runs from 0 to 1 and is level at both ends, so neighbouring cells join without a crease.
 */
const ease = (t) => t * t * t * (t * (t * 6 - 15) + 10);

/** Gradient noise: a smooth value between about -1 and 1 for each spot in space, with features about 1 wide. */
export function noise(x, y, z) {
  // `floor` and `& 255` also serve negative places: -0.25 lies in cell -1, which becomes 255, at
  // 0.75 of its width. The pattern repeats after 256.
  const [floorX, floorY, floorZ] = [Math.floor(x), Math.floor(y), Math.floor(z)];
  const [x0, y0, z0] = [x - floorX, y - floorY, z - floorZ];
  const [x1, y1, z1] = [x0 - 1, y0 - 1, z0 - 1];
  const [u, v, w] = [ease(x0), ease(y0), ease(z0)];
  const left = order[floorX & 255] + (floorY & 255);
  const right = order[(floorX & 255) + 1] + (floorY & 255);
  const deep = floorZ & 255;
  const a = order[left & 511] + deep;
  const b = order[right & 511] + deep;
  const c = order[(left + 1) & 511] + deep;
  const d = order[(right + 1) & 511] + deep;
  const mix = (from, to, share) => from + share * (to - from);
  const near = mix(
    mix(slope(a, x0, y0, z0), slope(b, x1, y0, z0), u),
    mix(slope(c, x0, y1, z0), slope(d, x1, y1, z0), u),
    v,
  );
  const far = mix(
    mix(slope(a + 1, x0, y0, z1), slope(b + 1, x1, y0, z1), u),
    mix(slope(c + 1, x0, y1, z1), slope(d + 1, x1, y1, z1), u),
    v,
  );
  return mix(near, far, w) * 1.5;
}
