// Learns from the book and from the topics' examples how people say the same in other words, and how those sound who
// are in need. Takes a few minutes and writes learned.bin. To be run again when the book has grown by much.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { readBook } from '../book';
import { FOR_THE_MIND, SENDS_NOW } from '../cryForHelp';
import { piecesOf } from '../pieces';
import { examplesOf, TOPICS, type Topic } from '../topicOf';
import { learnDirections } from './learnDirections';
import { learnSign } from './learnSign';

/** In so many lines a piece must stand. */
const LEAST = 5;

const { blocks, pieces } = readBook();
const known = [...pieces].filter(([, { lines }]) => lines >= LEAST);
const rows = new Map(known.map(([piece], row) => [piece, row]));
const rowsOf = (text: string) =>
  Uint32Array.from([...piecesOf(text)].flatMap((piece) => rows.get(piece) ?? []));
const texts = blocks.map(({ asks, says }) => ({ asks: asks.map(rowsOf), says: rowsOf(says) }));

const examples = (...topics: Topic[]) => topics.flatMap(examplesOf).map(rowsOf);
const asked = (isMeant: (says: string) => boolean) =>
  texts.flatMap(({ asks }, block) => (isMeant(blocks[block]!.says) ? asks : []));

const GRAVE: Topic[] = ['despair', 'eating', 'crash', 'urgent', 'lowsugar'];
const everyday = examples(...TOPICS.filter((topic) => !GRAVE.includes(topic)));
const notOfMind = [...everyday, ...asked((says) => !FOR_THE_MIND.test(says))];
const signs = [
  learnSign(examples('despair'), notOfMind, rows.size),
  learnSign(examples('eating'), notOfMind, rows.size),
  learnSign(
    [...examples('urgent'), ...asked((says) => SENDS_NOW.test(says))],
    [...everyday, ...asked((says) => !SENDS_NOW.test(says))],
    rows.size,
  ),
];

const directions = learnDirections(
  texts,
  known.map(([, { weight }]) => weight),
);

writeFileSync(
  join(import.meta.dirname, 'learned.bin'),
  Buffer.concat(
    [Uint32Array.from(rows.keys()), ...signs, directions].map(({ buffer }) => Buffer.from(buffer)),
  ),
);
