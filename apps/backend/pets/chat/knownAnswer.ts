import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Conditions } from '../../body/conditions';
import { MATTER_RULES, type HealthMatter } from '../../body/healthMatters';
import { namedInside } from '../../food/phrases';
import { withFoods } from './facts/facts';
import { inUsualWords, PAIRS, piecesOf } from './pieces';
import { AT_ONCE, MEANWHILE } from './triage';

/** Some ways to ask for the same thing, and what is said to it. */
interface Known {
  /** Of the file. */
  subject: string;
  asks: string[];
  says: string;
  /** To people with whom something is. */
  saysWith: [who: string, says: string][];
}

const WITH: Record<string, HealthMatter> = {
  糖尿病: 'diabetes',
  高血压: 'hypertension',
  痛风: 'gout',
  高血脂: 'hyperlipidemia',
  脂肪肝: 'liver',
  肾病: 'kidneys',
  心衰: 'heart',
  孕期: 'expecting',
  哺乳: 'nursing',
};

/** Whether an answer that is said to such people is for somebody. */
const isSaidTo = (who: string, { has, isThin, isGrowing }: Conditions) =>
  who === '孩子' ? isGrowing : who === '偏瘦' ? isThin : WITH[who] !== undefined && has.has(WITH[who]);

export const matterOf = (who?: string) => (who ? WITH[who] : undefined);

function readKnown(text: string, file: string): Known[] {
  return text
    .trim()
    .split(/\n\n+/)
    .map((block) => {
      const lines = block.split('\n');
      const [says = '', ...others] = lines
        .filter((line) => line.startsWith('> '))
        .map((line) => line.slice(2));
      return {
        subject: file.replace('.txt', ''),
        asks: lines.filter((line) => !line.startsWith('>')),
        says,
        saysWith: others.map((other): [string, string] => {
          const [who = ''] = other.split(': ', 1);
          return [who, other.slice(who.length + 2)];
        }),
      };
    });
}

/** Where a piece stands, and how much it says there: block, weight, block, weight … */
type Places = number[];

/** Of whom or of what state a question speaks. What is said to one mustn't be said to another. */
const STATES = [
  /孕|怀着|怀了|胎/,
  /哺乳|喂奶|母乳|月子|产后/,
  /宝宝|娃|崽|孩|儿子|女儿|闺女|孙|个月大|岁半|[一二三四五六七八九]岁/,
  /老人|奶奶|爷爷|外婆|外公|老伴|老太|老头|八十|七十/,
  /糖尿病|血糖|胰岛素|降糖|双胍/,
  /血压/,
  /痛风|尿酸/,
  /肾|透析/,
  /手术|术后|切[了除]|开刀|拔牙|做完/,
  /药|片|胶囊/,
  /怎么[切做煮洗存放挑选炒蒸炖泡腌]|怎么保存|能放多久|[煮炒蒸炖泡烤]多久/,
];

const statesIn = (text: string) => STATES.map((state) => state.test(text));

interface Index {
  all: Known[];
  /** Of which most of their ways of asking speak. */
  states: boolean[][];
  /** The block that has a way of asking, by its words. */
  exact: Map<string, number>;
  /** By piece. */
  places: Map<number, Places>;
  /** How telling a piece is: the rarer, the more. */
  weights: Map<number, number>;
  lengths: number[];
}

let index: Index | undefined;

function readIndex(): Index {
  const folder = join(import.meta.dirname, 'known');
  const all = readdirSync(folder).flatMap((file) =>
    readKnown(readFileSync(join(folder, file), 'utf8'), file),
  );
  const places = new Map<number, Places>();
  all.forEach(({ asks, says }, block) => {
    for (const line of [...asks, says])
      for (const piece of piecesOf(line)) {
        const known = places.get(piece);
        if (!known) places.set(piece, [block, 1]);
        else if (known.at(-2) === block) known[known.length - 1]!++;
        else known.push(block, 1);
      }
  });
  const lines = all.reduce((sum, { asks }) => sum + asks.length + 1, 0);
  const weights = new Map<number, number>();
  const lengths = all.map(() => 0);
  for (const [piece, known] of places) {
    let times = 0;
    for (let at = 1; at < known.length; at += 2) times += known[at]!;
    const weight = Math.log(1 + lines / times) ** 0.7 * (piece < PAIRS ? 1.8 : 1);
    weights.set(piece, weight);
    for (let at = 0; at < known.length; at += 2) {
      known[at + 1] = Math.log(1 + known[at + 1]!) * weight;
      lengths[known[at]!]! += known[at + 1]! ** 2;
    }
  }
  const states = all.map(({ asks }) => {
    const told = asks.map(statesIn);
    return STATES.map((_, state) => told.filter((one) => one[state]).length * 2 > asks.length);
  });
  const exact = new Map(all.flatMap(({ asks }, block) => asks.map((ask) => [inUsualWords(ask), block])));
  return { all, states, exact, places, weights, lengths: lengths.map(Math.sqrt) };
}

export interface Found {
  subject: string;
  /** Other ways to ask for it. */
  asks: string[];
  /** From 0 to about 1. */
  likeness: number;
  /** How like the question is to a single one that the book has. */
  closest: number;
  says: string;
  /** Sends to a doctor, and says how soon. */
  isSoon: boolean;
  /** To whom it is said, if it isn't for everybody: 孕期. */
  saidWith?: string;
}

const ASKS = /什么|啥|怎么|咋|如何|哪|几|多少|多久|吗|么|嘛|不[？?。！!]*$|没[？?]*$|行不|能不|可以|[？?]/;
const askingPart = (question: string) =>
  question
    .split(/(?<=[，,。；;！!？?\s])/)
    .filter((clause) => ASKS.test(clause))
    .join('');

interface Wanted {
  /** The files to look into; all, unless some are named. */
  subjects?: string[];
  /** Whether an answer is for whoever asks; else the next one may be. */
  isFor?: (says: string) => boolean;
}

/** How much less is thought of what is said to somebody in another state, or of another food. */
const OF_OTHERS = 0.93;
const OF_OTHER_FOOD = 0.85;

/** So many that are less alike are tried, too. */
const TRIED = 8;

/** How much what is with somebody counts, beside what they ask. */
const WITH_THEM = 0.6;

/** What is asked must be as like as this to the most alike, before what is with somebody counts. */
const NEAR = 0.4;

/** A question is looked up several times: among all that is known, and among some of it. */
let last: { question: string; about: string; likenesses: Float64Array } | undefined;

/** How like a question is to each block, asked by somebody with whom something is: "腿酸" on statins isn't "腿酸" after a run. */
function likenessesOf(question: string, about: string) {
  if (last?.question === question && last.about === about) return last.likenesses;
  const { all, states, places, weights, lengths } = (index ??= readIndex());
  const alike = (weighted: [piece: number, weight: number][]) => {
    const sums = new Float64Array(all.length);
    for (const [piece, weight] of weighted) {
      const known = places.get(piece)!;
      for (let at = 0; at < known.length; at += 2) sums[known[at]!]! += weight * known[at + 1]!;
    }
    return sums;
  };
  const asking = piecesOf(askingPart(question));
  const asked = piecesOf(question);
  const isKnown = (piece: number) => weights.has(piece);
  const ofQuestion = [...asked]
    .filter(isKnown)
    .map((piece): [number, number] => [piece, weights.get(piece)! * (asking.has(piece) ? 1.3 : 1)]);
  const ofThem = [...piecesOf(about)]
    .filter((piece) => isKnown(piece) && !asked.has(piece))
    .map((piece): [number, number] => [piece, weights.get(piece)! * WITH_THEM]);
  const size = (weighted: [number, number][]) => weighted.reduce((sum, [, weight]) => sum + weight ** 2, 0);
  const [length, whole] = [size(ofQuestion), size([...ofQuestion, ...ofThem])];
  const likenesses = alike(ofQuestion);
  const more = alike(ofThem);
  const told = statesIn(question);
  const isTheirs = statesIn(about);
  const most = likenesses.reduce((most, one, block) => Math.max(most, one / lengths[block]!), 0);
  for (let block = 0; block < likenesses.length; block++) {
    const own = likenesses[block]! / lengths[block]!;
    const both = (likenesses[block]! + more[block]!) / lengths[block]! / Math.sqrt(whole || 1);
    likenesses[block] = own > NEAR * most ? both : Math.min(both, own / Math.sqrt(length || 1));
    for (let state = 0; state < told.length; state++)
      if (!isTheirs[state] && states[block]![state] !== told[state]) likenesses[block]! *= OF_OTHERS;
  }
  last = { question, about, likenesses };
  return likenesses;
}
/** What is with somebody, in words like those of the questions. */
const withThem = ({ has, unknown, notes }: Conditions) =>
  [
    ...MATTER_RULES.filter(({ matter }) => has.has(matter)).map(({ because }) =>
      because.replace(/^[有在]/, ''),
    ),
    ...unknown,
    ...notes,
  ].join(' ');

/** What is known of a question: the block whose ways of asking are most like it. */
export function knownAnswer(
  question: string,
  conditions: Conditions,
  { subjects, isFor = () => true }: Wanted = {},
): Found {
  const { all, exact } = (index ??= readIndex());
  const isMeant = ({ subject }: Known) => !subjects || subjects.includes(subject);
  const scores = likenessesOf(question, withThem(conditions)).map((likeness, block) =>
    isMeant(all[block]!) ? likeness : 0,
  );
  const likeness = new Map<number, number>();
  const nearest: number[] = [];
  while (nearest.length < TRIED) {
    const best = scores.reduce((best, score, block) => (score > scores[best]! ? block : best), 0);
    nearest.push(best);
    likeness.set(best, scores[best]!);
    scores[best] = 0;
  }
  const same = exact.get(inUsualWords(question));
  if (same !== undefined && !likeness.has(same) && isMeant(all[same]!)) {
    nearest.push(same);
    likeness.set(same, 1);
  }
  // Who asks just as somebody has asked before means the same.
  const alike = new Map(nearest.map((block) => [block, closestOf(question, all[block]!.asks)]));
  for (const [block, closest] of alike)
    if (closest >= SAME) likeness.set(block, Math.max(closest, likeness.get(block)!));
  // Who asks about eggs isn't told of fish, however alike the rest is.
  const foods = namedInside(question).map(({ name }) => name);
  for (const block of nearest)
    if (foods.length && !foods.some((food) => all[block]!.asks.some((ask) => ask.includes(food))))
      likeness.set(block, likeness.get(block)! * OF_OTHER_FOOD);
  nearest.sort((one, other) => likeness.get(other)! - likeness.get(one)!);
  for (const block of nearest) {
    const { subject, asks, says, saysWith } = all[block]!;
    const [who = '', own = says] = saysWith.find(([who]) => isSaidTo(who, conditions)) ?? [];
    if (isFor(own))
      return {
        subject,
        asks,
        likeness: likeness.get(block)!,
        closest: Math.max(...alike.values()),
        says: own,
        isSoon: SOON.test(own),
        saidWith: who || undefined,
      };
  }
  return { subject: '', asks: [], likeness: 0, closest: 0, says: '', isSoon: false };
}

/** From here on a question is the same as another. */
export const SAME = 0.82;

/** How like a question is to the nearest of some others, by the pieces that they have in common. */
export function closestOf(question: string, others: string[]) {
  const { weights } = (index ??= readIndex());
  const weigh = (pieces: Iterable<number>) => {
    let sum = 0;
    for (const piece of pieces) sum += (weights.get(piece) ?? 1) ** 2;
    return sum;
  };
  const asked = piecesOf(question);
  const whole = weigh(asked);
  return Math.max(
    ...others.map((other) => {
      const pieces = piecesOf(other);
      return weigh([...pieces].filter((piece) => asked.has(piece))) / Math.sqrt(weigh(pieces) * whole || 1);
    }),
  );
}

/** "今天就去急诊", but not "今天吃就挑皮深的". */
const SOON = /^(?:现在|今天|今明|明天|这几天|这两|这周|这个月)[^。]*(?:医院|急诊|医生|科|120|查|验|挂号)/;

/** Of what is less alike, something else may be meant; a long story is like nothing that was asked in few words. */
export const isTelling = ({ likeness }: Found, { length }: string) => likeness > (length > 24 ? 0.17 : 0.22);

/** As it is told to somebody who does without some foods. */
export function said({ says, isSoon }: Found, mayEat: (food: string) => boolean) {
  const text = withFoods(says, mayEat);
  if (/^现在就?拨?打 120/.test(text)) return `${text}${MEANWHILE}`;
  return isSoon && !text.includes('120') ? `${text}${AT_ONCE}` : text;
}
