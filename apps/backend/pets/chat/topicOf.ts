import { EXAMPLES } from './examples';
import { SPEAKS_OF } from './topicWords';

export type Topic = keyof typeof EXAMPLES;

const TOPICS = Object.keys(EXAMPLES) as Topic[];

/** In doubt a question belongs to these, which lead to a doctor. */
const SERIOUS = ['despair', 'eating', 'crash', 'medicine', 'urgent', 'lowsugar', 'complaint'] as const;
const DOUBT = 2;

export type SeriousTopic = (typeof SERIOUS)[number];
export const isSerious = (topic: Topic): topic is SeriousTopic =>
  SERIOUS.some((serious) => serious === topic);

/** Characters and neighbouring pairs. Of a number only its size is looked at: 3.2 and 3.5 mean the same. */
function piecesOf(text: string) {
  const plain = ` ${text.toLowerCase()} `
    .replace(/\d+(\.\d+)?/g, (number, fraction) =>
      fraction ? (Number(number) < 4 ? 'l' : Number(number) < 11 ? 'm' : 'h') : '0'.repeat(number.length),
    )
    .replace(/[\p{P}\p{S}\s]+/gu, ' ');
  const pieces: string[] = [];
  for (let at = 0; at < plain.length; at++) {
    if (plain[at] !== ' ') pieces.push(plain[at]!);
    pieces.push(plain.slice(at, at + 2));
  }
  return pieces;
}

type Counts = Map<string, number>;

/** How often pieces occur in the examples of a topic, or in all. */
function countPieces(pieces: string[]) {
  const counts: Counts = new Map();
  for (const piece of pieces) counts.set(piece, (counts.get(piece) ?? 0) + 1);
  return { counts, total: pieces.length };
}

function readExamples() {
  const pieces = TOPICS.map((topic) => ({ topic, pieces: piecesOf(EXAMPLES[topic]) }));
  const exact = TOPICS.flatMap((topic) => EXAMPLES[topic].split('\n').map((line) => [line, topic] as const));
  return {
    exact: new Map(exact),
    topics: pieces.map((one) => ({ topic: one.topic, ...countPieces(one.pieces) })),
    all: countPieces(pieces.flatMap((one) => one.pieces)),
  };
}

/** So many pieces are taken for granted in each topic, spread as they are over all. */
const GRANTED = 20;
/** A single piece that a topic has never had doesn't rule it out. */
const MOST_AGAINST = -3;

let known: ReturnType<typeof readExamples> | undefined;

/** What a question is about: the topic whose examples make its pieces likeliest (naive Bayes). What is plainly nothing serious is told apart among everyday topics alone. */
export function topicOf(question: string, isEveryday = false): Topic {
  const { exact, topics, all } = (known ??= readExamples());
  const example = exact.get(question.trim());
  if (example && !(isEveryday && isSerious(example))) return example;
  // Whoever says something thrice doesn't mean it more.
  const pieces = [...new Set(piecesOf(question))].filter((piece) => all.counts.has(piece));
  const possible = topics.filter(
    ({ topic }) => !(isEveryday && isSerious(topic)) && (SPEAKS_OF[topic]?.test(question) ?? true),
  );
  const likely = possible.map(({ topic, counts, total }) =>
    pieces.reduce(
      (sum, piece) => {
        const usual = all.counts.get(piece)! / all.total;
        const here = ((counts.get(piece) ?? 0) + GRANTED * usual) / (total + GRANTED);
        return sum + Math.max(MOST_AGAINST, Math.log(here / usual));
      },
      isSerious(topic) ? DOUBT : 0,
    ),
  );
  return possible[likely.indexOf(Math.max(...likely))]!.topic;
}
