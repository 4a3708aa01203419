// Colours, chance and smooth shapes for drawing food with light from the upper left.

export function chance(seed) {
  let state = [...seed].reduce(
    (hash, character) => Math.imul(hash ^ character.charCodeAt(0), 16777619),
    2166136261,
  );
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  return {
    next,
    between: (low, high) => low + next() * (high - low),
    pick: (items) => items[Math.floor(next() * items.length)],
    shuffle(items) {
      const mixed = [...items];
      for (let i = mixed.length - 1; i > 0; i--) {
        const j = Math.floor(next() * (i + 1));
        [mixed[i], mixed[j]] = [mixed[j], mixed[i]];
      }
      return mixed;
    },
  };
}

const channels = (colour) => [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));

export function mix(colour, other, share) {
  const target = channels(other);
  return `#${channels(colour)
    .map((value, i) =>
      Math.round(value + (target[i] - value) * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

export const lighter = (colour, share = 0.35) => mix(colour, '#fff6e6', share);
/** Shadows of food are warm, never grey: wine red on strong colours, the colour of honey on white ones. */
export function darker(colour, share = 0.35) {
  const light = Math.min(...channels(colour)) / 255;
  return mix(colour, mix('#4a1530', '#b07a4e', light ** 2), share);
}

/** Collects the gradients that a picture uses. */
export function palette() {
  const gradients = new Map();
  const add = (key, make) => {
    if (!gradients.has(key)) gradients.set(key, { id: `g${gradients.size}`, make });
    return `url(#${gradients.get(key).id})`;
  };
  return {
    /** A round body lit from the upper left. */
    round: (colour, depth = 0.34) =>
      add(
        `r${colour}${depth}`,
        (id) =>
          `<radialGradient id="${id}" cx=".36" cy=".28" r=".8"><stop offset="0" stop-color="${lighter(colour, 0.42)}"/><stop offset=".45" stop-color="${colour}"/><stop offset="1" stop-color="${darker(colour, depth)}"/></radialGradient>`,
      ),
    /** A flat or upright face, light above. */
    face: (top, bottom, angle = 0.3) =>
      add(
        `f${top}${bottom}${angle}`,
        (id) =>
          `<linearGradient id="${id}" x1="0" y1="0" x2="${angle}" y2="1"><stop offset="0" stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>`,
      ),
    /** The outside of a bowl: bright on the left shoulder, dark towards the foot. */
    wall: (colour) =>
      add(
        `w${colour}`,
        (id) =>
          `<radialGradient id="${id}" cx=".28" cy=".42" r=".85"><stop offset="0" stop-color="${lighter(colour, 0.5)}"/><stop offset=".4" stop-color="${colour}"/><stop offset="1" stop-color="${darker(colour, 0.4)}"/></radialGradient>`,
      ),
    /** Laid over a heap, it rounds the heap. */
    shade: () =>
      add(
        'shade',
        (id) =>
          `<radialGradient id="${id}" cx=".38" cy=".3" r=".78"><stop offset="0" stop-color="#fff" stop-opacity=".16"/><stop offset=".45" stop-color="#4a1530" stop-opacity="0"/><stop offset="1" stop-color="#5a2020" stop-opacity=".24"/></radialGradient>`,
      ),
    defs: () => [...gradients.values()].map(({ id, make }) => make(id)).join(''),
  };
}

const f = (value) => Number(value.toFixed(1));

/** A closed curve through the points. */
export function smooth(points) {
  const at = (i) => points[(i + points.length) % points.length];
  const curves = points.map((point, i) => {
    const [before, next, after] = [at(i - 1), at(i + 1), at(i + 2)];
    const c1 = [point[0] + (next[0] - before[0]) / 6, point[1] + (next[1] - before[1]) / 6];
    const c2 = [next[0] - (after[0] - point[0]) / 6, next[1] - (after[1] - point[1]) / 6];
    return `C${f(c1[0])} ${f(c1[1])} ${f(c2[0])} ${f(c2[1])} ${f(next[0])} ${f(next[1])}`;
  });
  return `M${f(points[0][0])} ${f(points[0][1])}${curves.join('')}Z`;
}

/** An uneven round outline. */
export function blob(luck, rx, ry, { points = 7, rough = 0.14 } = {}) {
  const turn = luck.between(0, 6.28);
  return smooth(
    Array.from({ length: points }, (_, i) => {
      const angle = turn + (i / points) * Math.PI * 2;
      const reach = 1 + luck.between(-rough, rough);
      return [Math.cos(angle) * rx * reach, Math.sin(angle) * ry * reach];
    }),
  );
}
