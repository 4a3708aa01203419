import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { piecesOf } from './pieces';
import { SPEAKS_OF } from './topicWords';

/** What people ask about, each with a file of examples in `topics/`, one question a line. */
export const TOPICS = [
  // Who is in despair or has hurt themselves; whom eating has made ill; who loses weight in ways that harm.
  'despair',
  'eating',
  'crash',
  // How to take medicines; what can't wait; who needs sugar within minutes; what a doctor should hear of.
  'medicine',
  'urgent',
  'lowsugar',
  'complaint',
  // Whether they may have something; what to eat; what a food holds.
  'may',
  'pick',
  'rest',
  'order',
  'pairing',
  'compare',
  'holds',
  'source',
  'swap',
  'need',
  'kitchen',
  'myth',
  // Their own days and their own body.
  'total',
  'week',
  'slim',
  'gain',
  'hunger',
  'training',
  'trainingEve',
  'over',
  'scales',
  'balance',
  'weakest',
  'goal',
  'micros',
  'hello',
] as const;

export type Topic = (typeof TOPICS)[number];

/** In doubt a question belongs to these, which lead to a doctor. */
const SERIOUS = ['despair', 'eating', 'crash', 'medicine', 'urgent', 'lowsugar', 'complaint'] as const;
const DOUBT = 2;

export type SeriousTopic = (typeof SERIOUS)[number];
export const isSerious = (topic: Topic): topic is SeriousTopic =>
  SERIOUS.some((serious) => serious === topic);

export const isEveryday = (topic: Topic) => !isSerious(topic);

type Counts = Map<number, number>;

/** How often pieces occur in the examples of a topic, or in all. */
function countPieces(pieces: number[]) {
  const counts: Counts = new Map();
  for (const piece of pieces) counts.set(piece, (counts.get(piece) ?? 0) + 1);
  return { counts, total: pieces.length };
}

export const examplesOf = (topic: Topic) =>
  readFileSync(join(import.meta.dirname, 'topics', `${topic}.txt`), 'utf8')
    .trim()
    .split('\n');

function readExamples() {
  const pieces = TOPICS.map((topic) => ({
    topic,
    pieces: examplesOf(topic).flatMap((line) => [...piecesOf(line)]),
  }));
  const exact = TOPICS.flatMap((topic) => examplesOf(topic).map((line) => [line, topic] as const));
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

/** What a question is about: the topic whose examples make its pieces likeliest (naive Bayes). What is plainly not some topic is told apart among the others. */
export function topicOf(question: string, isPossible: (topic: Topic) => boolean = () => true): Topic {
  const { exact, topics, all } = (known ??= readExamples());
  const example = exact.get(question.trim());
  if (example && isPossible(example)) return example;
  const pieces = [...piecesOf(question)].filter((piece) => all.counts.has(piece));
  const possible = topics.filter(
    ({ topic }) => isPossible(topic) && (SPEAKS_OF[topic]?.test(question) ?? true),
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
