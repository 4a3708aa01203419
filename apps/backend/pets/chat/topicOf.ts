import { EXAMPLES } from './examples';

export type Topic = keyof typeof EXAMPLES;

const TOPICS = Object.keys(EXAMPLES) as Topic[];

/** What counts for a piece that no example of a topic has. */
const UNSEEN = 0.1;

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

interface Known {
  topic: Topic;
  /** How often each piece occurs in the topic's examples. */
  counts: Map<string, number>;
  total: number;
}

let topics: Known[] | undefined;
const vocabulary = new Set<string>();

function readExamples({ topic, text }: { topic: Topic; text: string }): Known {
  const counts = new Map<string, number>();
  const pieces = piecesOf(text);
  for (const piece of pieces) {
    vocabulary.add(piece);
    counts.set(piece, (counts.get(piece) ?? 0) + 1);
  }
  return { topic, counts, total: pieces.length };
}

/** What a question is about: the topic whose examples make its pieces likeliest (naive Bayes). */
export function topicOf(question: string): Topic {
  topics ??= TOPICS.map((topic) => readExamples({ topic, text: EXAMPLES[topic] }));
  const pieces = piecesOf(question).filter((piece) => vocabulary.has(piece));
  const likely = topics.map(({ topic, counts, total }) =>
    pieces.reduce(
      (sum, piece) =>
        sum + Math.log(((counts.get(piece) ?? 0) + UNSEEN) / (total + UNSEEN * vocabulary.size)),
      isSerious(topic) ? DOUBT : 0,
    ),
  );
  return TOPICS[likely.indexOf(Math.max(...likely))]!;
}
