import type { Conditions } from '../../body/conditions';
import { MATTER_RULES } from '../../body/healthMatters';
import { closestOf } from './alike';
import { isMostly } from './book';
import { CHILD } from './childWords';
import { FOR_THE_MIND } from './cryForHelp';
import { SENDS_NOW } from './danger';
import { knownAnswer, type Found, type Told } from './knownAnswer';
import { likenessOf, meaningOf } from './meaning/meaning';
import { piecesOf } from './pieces';

/** What a question is nearly as like as what it was answered. */
const NEARLY = 0.88;

/** From here on two answers say the same. */
const REPEATS = 0.62;

/** So like a single answer that hardly anything else was meant. */
const SURE = 0.48;

/** Whoever asks what to cook isn't sent to a doctor for what they may not even have meant. */
const WORRIES = /医院|就医|急诊|120|[问看找咨询]{1,2}[^，。]{0,3}(?:医生|营养师)/;
const withoutWorries = (says: string) =>
  says
    .split(/(?<=[。；])/)
    .filter((sentence) => !WORRIES.test(sentence))
    .join('')
    .replace(/；$/, '。');

/** Nobody is told both in one breath. */
const REFUSES = /^(?:不|别|先别|千万|少[吃喝]|最好[别不]|尽量[别不]|倒掉|扔)/;
const ALLOWS = /^(?:能|可以|行|放心|没事)/;
const HOW_TO_INJECT = /针头|肚脐|固定星期几/;

const SENDS_TODAY =
  /^(?:(?:今天|今明|这两天)[^。，：]*?(?:去|找|看|问|打)[^。，：]*(?:急诊|院|科|医生)|你说的里面有急的信号)/;

const LONGEST_ASK = 16;

type IsFor = (says: string, found: Told) => boolean;

/** What somebody may have meant as well, where that isn't sure. */
export function alsoMeant(text: string, answer: string, conditions: Conditions, isFor: IsFor) {
  // Whoever needs help hears of nothing else.
  if (SENDS_NOW.test(answer) || SENDS_TODAY.test(answer) || FOR_THE_MIND.test(answer)) return undefined;
  const best = knownAnswer(text, conditions, { isFor });
  if (best.likeness >= SURE) return undefined;
  const other = knownAnswer(text, conditions, {
    isFor: (says, found) =>
      isFor(says, found) &&
      !isOfOthers(found.asks, text, conditions) &&
      !repeats(answer, says) &&
      !isOpposite(answer, says),
  });
  return other.says && other.likeness >= NEARLY * best.likeness ? other : undefined;
}

const repeats = (before: string, says: string) =>
  before.includes(says.slice(0, 12)) ||
  likenessOf(meaningOf(piecesOf(before)), meaningOf(piecesOf(says))) >= REPEATS;

const isOpposite = (before: string, says: string) =>
  (REFUSES.test(before) && HOW_TO_INJECT.test(says)) ||
  (REFUSES.test(before) && ALLOWS.test(says)) ||
  (ALLOWS.test(before) && REFUSES.test(says));

/** As a further part of an answer. */
export const inPassing = (says: string, isEveryday: boolean) => (isEveryday ? withoutWorries(says) : says);

/** The way to ask for something that is most like a question, in few words. */
export function inFewWords({ asks }: Found, text: string) {
  const short = asks.filter(({ length }) => length <= LONGEST_ASK);
  const [best = ''] = (short.length ? short : asks)
    .map((ask) => [ask, closestOf(text, [ask])] as const)
    .toSorted(([, one], [, another]) => another - one)
    .map(([ask]) => ask);
  return best;
}

/** What is asked by people with an illness is nothing for whoever has none, nor what is asked of a child for whoever asks of a parent. */
const isOfOthers = (asks: string[], text: string, { has }: Conditions) =>
  MATTER_RULES.some(({ matter, words }) => !has.has(matter) && !words.test(text) && isMostly(asks, words)) ||
  WHO.some((who) => who.test(text) !== isMostly(asks, who));

const WHO = [new RegExp(`${CHILD}|岁半`), /老人|奶奶|爷爷|外婆|外公|姥|[爸妈爹娘]/];
