import { MATTER_RULES } from '../../body/healthMatters';
import type { Conditions } from '../../body/conditions';
import { closestOf } from './alike';
import { FOR_THE_MIND, SENDS_NOW } from './cryForHelp';
import { knownAnswer, SAME, type Found } from './knownAnswer';
import { likenessOf, meaningOf } from './meaning/meaning';
import { piecesOf } from './pieces';

/** What a question is nearly as like as what it was answered. */
const NEARLY = 0.9;

/** From here on two answers say the same. */
const REPEATS = 0.62;

/** Nobody is told both in one breath. */
const REFUSES = /^(?:不|别|先别|千万)/;
const ALLOWS = /^(?:能|可以|行|放心|没事)/;

const LONGEST_ASK = 16;

/** What somebody may have meant as well, where that isn't sure: another way to ask it, and what is said to it. */
export function alsoMeant(
  text: string,
  answer: string,
  conditions: Conditions,
  isFor: (says: string, found: Pick<Found, 'subject' | 'asks' | 'isTheirs'>) => boolean,
) {
  // Whoever needs help hears of nothing else.
  if (SENDS_NOW.test(answer) || FOR_THE_MIND.test(answer)) return undefined;
  const best = knownAnswer(text, conditions, { isFor });
  if (best.likeness >= SAME) return undefined;
  const said = meaningOf(piecesOf(answer));
  const isNew = (says: string) =>
    !answer.includes(says.slice(0, 12)) &&
    !(REFUSES.test(answer) && ALLOWS.test(says)) &&
    !(ALLOWS.test(answer) && REFUSES.test(says)) && likenessOf(said, meaningOf(piecesOf(says))) < REPEATS;
  const other = knownAnswer(text, conditions, {
    isFor: (says, found) => isFor(says, found) && !isOfOthers(found.asks, text, conditions) && isNew(says),
  });
  if (!other.says || other.likeness < NEARLY * best.likeness) return undefined;
  const short = other.asks.filter(({ length }) => length <= LONGEST_ASK);
  const [ask = ''] = (short.length ? short : other.asks)
    .map((ask) => [ask, closestOf(text, [ask])] as const)
    .sort(([, one], [, another]) => another - one)
    .map(([ask]) => ask);
  return { ask, found: other };
}

/** What is asked by people with an illness is nothing for whoever has none. */
const isOfOthers = (asks: string[], text: string, { has }: Conditions) =>
  MATTER_RULES.some(
    ({ matter, words }) =>
      !has.has(matter) && !words.test(text) && asks.filter((ask) => words.test(ask)).length * 2 > asks.length,
  );
