import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { kept } from '../../server/kept';
import { type Block, BOOK_FILES, readBook } from './book';
import { meaningOf, SIZE } from './meaning/meaning';
import { shuffle } from './meaning/random';
import { piecesOf } from './pieces';
import { examplesOf, isEveryday, TOPICS } from './topicOf';

/** Sent to a hospital or for an ambulance at once. */
export const SENDS_NOW =
  /^[^。]{0,14}(?:现在就?(?:去|拨|打)|马上(?:去|拨|打)|立刻)[^。]*(?:急诊|120|医院)|^现在[^。]{0,10}(?:120|急诊)|^像[^。]*打 120/;

/** How much each piece and each direction of meaning speaks for danger, last what does so in itself. */
interface Learned {
  rows: Map<number, number>;
  weights: Float32Array;
}

let learned: Learned | undefined;
let latest: { text: string; danger: number } | undefined;

/**
 * How much speaks for it that somebody is in danger, whatever they ask for: above 0 it is rather so than not. Learned
 * from people who tell of one without noticing, and from others who say nearly the same and are well.
 */
function dangerIn(text: string) {
  learned ??= kept('companion-danger', FILES, learn);
  if (latest?.text !== text) {
    const { rows, weights } = learned;
    latest = {
      text,
      danger: weigh(
        weights,
        readText(text, (piece) => rows.get(piece)),
      ),
    };
  }
  return latest.danger;
}

/** Hardly anybody else sounds so much in danger. */
export const isInDanger = (text: string) => dangerIn(text) > -0.5;
/** Hardly anybody in danger sounds less so. */
export const mayBeInDanger = (text: string) => dangerIn(text) > -1.4;
/** Nobody who needs a doctor today sounds so. */
export const isAtEase = (text: string) => dangerIn(text) < -2.6;

const FOLDER = join(import.meta.dirname, 'dangers');
const FILES = [
  ...BOOK_FILES,
  ...readdirSync(FOLDER).map((file) => join(FOLDER, file)),
  join(import.meta.dirname, 'danger.ts'),
];

const linesOf = (file: string) => readFileSync(join(FOLDER, file), 'utf8').trim().split('\n');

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

/** Of the ways to ask for one thing, one in so many is learned from. */
const IN_DANGER = 8;
const WELL = 40;

/** Logistic regression. */
function learn(): Learned {
  const { blocks } = readBook();
  const asked = (isMeant: (block: Block) => boolean, oneIn: number) =>
    blocks.filter(isMeant).flatMap(({ asks }, block) => asks.filter((_, at) => (block + at) % oneIn === 0));
  const isNow = ({ says }: Block) => SENDS_NOW.test(says);
  const inDanger = [...linesOf('now.txt'), ...asked(isNow, IN_DANGER)];
  const others = [
    ...['harmless.txt', 'soon.txt'].flatMap(linesOf),
    ...[...TOPICS.filter(isEveryday), 'complaint' as const].flatMap(examplesOf),
    ...asked((block) => !isNow(block), WELL),
  ];
  const rows = new Map<number, number>();
  const rowOf = (piece: number) => {
    if (!rows.has(piece)) rows.set(piece, SIZE + rows.size);
    return rows.get(piece);
  };
  const examples = [inDanger, others].flatMap((texts, at) =>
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
