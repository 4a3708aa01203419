let seed = 1;

/** Always the same numbers, so that the same book teaches the same. */
export function random() {
  seed = (seed * 48271) % 2147483647;
  return seed / 2147483647;
}

export function shuffle<One>(some: One[]) {
  for (let at = some.length - 1; at > 0; at--) {
    const other = Math.floor(random() * (at + 1));
    [some[at], some[other]] = [some[other]!, some[at]!];
  }
}
