import { OF_FEW, readBook, statesIn } from './book';
import { meaningOf, SIZE } from './meaning/meaning';
import { piecesOf } from './pieces';

/** How much less is thought of what is said to somebody in another state; what is meant for the pregnant, the nursing or babies hardly suits others. */
const OF_OTHERS = 0.93;
const ONLY_FOR_THEM = 0.7;

/** What is with somebody counts for less than what they ask. */
const WITH_THEM = 0.6;

/** What is asked must be as like as this to the most alike, before what is with somebody counts. */
const NEAR = 0.4;

/** How much the meaning counts beside the words, and that of what is with somebody. */
const MEANING = 0.6;
const THEIR_MEANING = 0.3;

type Weighted = [piece: number, weight: number];

/** A question is looked up several times: among all that is known, and among some of it. */
const recent = new Map<string, Float64Array>();
const MOST_RECENT = 4;

/** How like a question is to each block, asked by somebody with whom something is: "腿酸" on statins isn't "腿酸" after a run. */
export function likenessesOf(question: string, about: string) {
  const key = `${question}\n${about}`;
  const before = recent.get(key);
  if (before) return before;
  const { blocks, states, pieces, places, lengths, meanings } = readBook();
  const alike = (weighted: Weighted[]) => {
    const sums = new Float64Array(blocks.length);
    for (const [piece, weight] of weighted) {
      const { from, end } = pieces.get(piece)!;
      for (let at = from; at < end; at++) sums[places.block[at]!]! += weight * places.worth[at]!;
    }
    return sums;
  };
  const asked = piecesOf(question);
  const weigh = (some: Iterable<number>, factor: number) =>
    [...some].flatMap((piece): Weighted[] => {
      const known = pieces.get(piece);
      return known ? [[piece, known.weight * factor]] : [];
    });
  const ofQuestion = weigh(asked, 1);
  const ofThem = weigh(piecesOf(about), WITH_THEM).filter(([piece]) => !asked.has(piece));
  const size = (weighted: Weighted[]) => weighted.reduce((sum, [, weight]) => sum + weight ** 2, 0);
  const [length, whole] = [size(ofQuestion), size([...ofQuestion, ...ofThem])];
  const likenesses = alike(ofQuestion);
  const more = alike(ofThem);
  const told = statesIn(question);
  const isTheirs = statesIn(about);
  const most = likenesses.reduce((most, one, block) => Math.max(most, one / lengths[block]!), 0);
  for (let block = 0; block < likenesses.length; block++) {
    const own = likenesses[block]! / lengths[block]!;
    const both = (likenesses[block]! + more[block]!) / lengths[block]! / Math.sqrt(whole || 1);
    likenesses[block] = own > NEAR * most ? both : Math.min(both, own / Math.sqrt(length || 1));
    for (let state = 0; state < told.length; state++)
      if (!isTheirs[state] && states[block]![state] !== told[state])
        likenesses[block]! *= state < OF_FEW && !told[state] ? ONLY_FOR_THEM : OF_OTHERS;
  }
  const meant = meaningOf(asked);
  const withThem = meaningOf(piecesOf(about));
  for (let at = 0; at < SIZE; at++) meant[at]! += THEIR_MEANING * withThem[at]!;
  for (let block = 0; block < likenesses.length; block++) {
    let sum = 0;
    for (let at = 0, from = block * SIZE; at < SIZE; at++) sum += meant[at]! * meanings[from + at]!;
    likenesses[block] = (likenesses[block]! + MEANING * sum) / 2;
  }
  if (recent.size === MOST_RECENT) recent.clear();
  recent.set(key, likenesses);
  return likenesses;
}

/** How like a question is to the nearest of some others, by the pieces that they have in common. */
export function closestOf(question: string, others: string[]) {
  const known = readBook().pieces;
  const weigh = (pieces: Iterable<number>) => {
    let sum = 0;
    for (const piece of pieces) sum += (known.get(piece)?.weight ?? 1) ** 2;
    return sum;
  };
  const asked = piecesOf(question);
  const whole = weigh(asked);
  return Math.max(
    ...others.map((other) => {
      const pieces = piecesOf(other);
      return weigh([...pieces].filter((piece) => asked.has(piece))) / Math.sqrt(weigh(pieces) * whole || 1);
    }),
  );
}
