import type { Book } from '../book';
import { directionOf, SIZE, toUnit } from './meaning';

/** Where each block of the book points, side by side. There are a million places. */
export function meaningsOf({ blocks, pieces, places }: Book) {
  const meanings = new Float32Array(blocks.length * SIZE);
  for (const [piece, { from, end, weight }] of pieces) {
    const direction = directionOf(piece);
    if (!direction) continue;
    for (let place = from; place < end; place++) {
      const start = places.block[place]! * SIZE;
      const share = places.worth[place]! / weight;
      for (let at = 0; at < SIZE; at++) meanings[start + at]! += share * direction[at]!;
    }
  }
  for (let from = 0; from < meanings.length; from += SIZE) toUnit(meanings, from);
  return meanings;
}
