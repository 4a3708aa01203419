import { piecesOf } from '../pieces';
import { meaningOf, SIZE } from './meaning';
import { shuffle } from './random';

/** How people in some need sound: how much each direction of meaning and each piece speaks for it, last what does so in itself. */
export interface Sound {
  rows: Map<number, number>;
  weights: Float32Array;
}

/** Above 0 somebody rather is in that need than not. */
export const speaksFor = ({ rows, weights }: Sound, text: string) =>
  weigh(
    weights,
    readText(text, (piece) => rows.get(piece)),
  );

/** The meaning comes first among the weights, then the pieces. */
function readText(text: string, rowOf: (piece: number) => number | undefined) {
  const pieces = [...piecesOf(text)];
  return {
    rows: Uint32Array.from(pieces.flatMap((piece) => rowOf(piece) ?? [])),
    meaning: meaningOf(pieces),
    share: 1 / Math.sqrt(pieces.length + 1),
  };
}

function weigh(weights: Float32Array, { rows, meaning, share }: ReturnType<typeof readText>) {
  let sum = weights.at(-1)!;
  for (let at = 0; at < rows.length; at++) sum += weights[rows[at]!]! * share;
  for (let at = 0; at < SIZE; at++) sum += weights[at]! * meaning[at]!;
  return sum;
}

const ROUNDS = 12;
const RATE = 0.3;
/** What is rare mustn't be learned by heart. */
const FORGOTTEN = 0.0001;

/** Learns within seconds how these people sound, and not the others: logistic regression. */
export function learnSound(these: string[], others: string[]): Sound {
  const rows = new Map<number, number>();
  const rowOf = (piece: number) => {
    if (!rows.has(piece)) rows.set(piece, SIZE + rows.size);
    return rows.get(piece);
  };
  const examples = [these, others].flatMap((texts, at) =>
    texts.map((text) => ({ ...readText(text, rowOf), is: 1 - at })),
  );
  const weights = new Float32Array(SIZE + rows.size + 1);
  for (let round = 0; round < ROUNDS; round++) {
    shuffle(examples);
    for (const text of examples) {
      const wrong = 1 / (1 + Math.exp(-weigh(weights, text))) - text.is;
      const step = wrong * RATE * (1 - round / ROUNDS);
      weights[weights.length - 1]! -= step / 10;
      for (const row of text.rows) weights[row]! -= step * text.share + FORGOTTEN * weights[row]!;
      for (let at = 0; at < SIZE; at++) weights[at]! -= step * text.meaning[at]! + FORGOTTEN * weights[at]!;
    }
  }
  return { rows, weights };
}
