import { directionOf, SIZE, toUnit } from './meaning';

/**
 * Where each block of the book points, side by side. `found` holds the places of its pieces among all, block after
 * block up to its end, and `shares` how much each says there.
 */
export function meaningsOf(pieces: number[], found: Int32Array, shares: Float32Array, ends: number[]) {
  const directions = pieces.map(directionOf);
  const meanings = new Float32Array(ends.length * SIZE);
  let place = 0;
  ends.forEach((end, block) => {
    const start = block * SIZE;
    for (; place < end; place++) {
      const direction = directions[found[place]!];
      if (!direction) continue;
      const share = shares[place]!;
      for (let at = 0; at < SIZE; at++) meanings[start + at]! += share * direction[at]!;
    }
    toUnit(meanings, start);
  });
  return meanings;
}
