import { shuffle } from './random';

const ROUNDS = 6;
/** What is rare mustn't be learned by heart. */
const FORGOTTEN = 0.0002;

/**
 * How much each piece speaks for it that a text is one of these and not of the others, as logistic regression finds
 * it; last what speaks for it in itself. A text is given as the rows of its pieces.
 */
export function learnSign(these: Uint32Array[], others: Uint32Array[], size: number) {
  const weights = new Float32Array(size + 1);
  const often = Math.max(1, Math.round(others.length / these.length / 4));
  const all = others.map((rows) => ({ rows, is: 0 }));
  for (let time = 0; time < often; time++) all.push(...these.map((rows) => ({ rows, is: 1 })));
  for (let round = 0; round < ROUNDS; round++) {
    shuffle(all);
    for (const { rows, is } of all) {
      const score = rows.reduce((sum, row) => sum + weights[row]!, weights[size]!);
      const wrong = 1 / (1 + Math.exp(-score)) - is;
      const step = (wrong * 0.3 * (1 - round / (ROUNDS + 1))) / Math.sqrt(rows.length + 1);
      weights[size]! -= step / 10;
      for (const row of rows) weights[row]! -= step + FORGOTTEN * weights[row]!;
    }
  }
  return weights;
}
