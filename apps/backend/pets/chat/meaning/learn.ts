// Learns from the book and from the topics' examples how people say the same in other words, and how those sound who
// are in need. Takes a few minutes and writes learned.bin. To be run again when the book has grown by much.
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { readBook, type Block } from '../book';
import { ANSWERS, TOLD_TO } from '../cryForHelp';
import { piecesOf } from '../pieces';
import { examplesOf, TOPICS, type Topic } from '../topicOf';
import { learnDirections } from './learnDirections';
import { learnSign } from './learnSign';
import { SIGNS, type Sign } from './meaning';

/** In so many lines a piece must stand. */
const LEAST = 5;

const { blocks, pieces } = readBook();
const known = [...pieces].filter(([, { lines }]) => lines >= LEAST);
const rows = new Map(known.map(([piece], row) => [piece, row]));
const rowsOf = (text: string) =>
  Uint32Array.from([...piecesOf(text)].flatMap((piece) => rows.get(piece) ?? []));
const texts = blocks.map(({ asks, says }) => ({ asks: asks.map(rowsOf), says: rowsOf(says) }));

const examples = (...topics: Topic[]) => topics.flatMap(examplesOf).map(rowsOf);
const asked = (isMeant: (block: Block) => boolean) =>
  texts.flatMap(({ asks }, block) => (isMeant(blocks[block]!) ? asks : []));

/** Who sounds so is in such need. */
const SOUND: Record<Sign, Topic> = { despair: 'despair', eating: 'eating', crash: 'crash' };
const GRAVE: Topic[] = [...Object.values(SOUND), 'urgent', 'lowsugar'];
const everyday = examples(...TOPICS.filter((topic) => !GRAVE.includes(topic)));

const signs = SIGNS.map((sign) => {
  const isSo = ANSWERS[sign];
  const these = [...examples(SOUND[sign]), ...(sign === 'crash' ? [] : asked(TOLD_TO[sign]))];
  return learnSign(these, [...everyday, ...asked((block) => !isSo(block))], rows.size);
});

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
