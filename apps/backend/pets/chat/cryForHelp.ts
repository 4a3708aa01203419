import { closestOf, likenessesOf } from './alike';
import { readBook, type Block } from './book';
import {
  isAtEase,
  isFarFromDespair,
  isInDanger,
  mayBeInDanger,
  mayBeTakingLeave,
  SENDS_NOW,
  toWhoThinksOfDying,
} from './danger';
import { signOf, type Sign } from './meaning/meaning';
import { piecesOf } from './pieces';

/** An answer that sends to them is for whoever is in such need. */
export const FOR_THE_MIND = /12356|心理|精神科/;

/** "不行，轻下来的多是水" */
const ADVISES_AGAINST = /^[^。]*?(?:别|不[行能值用要建划]|没用|停)/;

/** Many an answer names the helpline at its end, for whom it may come to that. */
const beginning = (says: string) => says.slice(0, says.length * 0.7);

const OF_EATING = /进食障碍|吃完(?:就|再)?吐|血钾[^。]*12356/;

/** What is said to those alone who are in such need, not to all whom it may come to. */
export const TOLD_TO: Record<Need, (block: Pick<Block, 'says'>) => boolean> = {
  despair: ({ says }) => toWhoThinksOfDying(says),
  eating: ({ says }) => OF_EATING.test(says),
  now: ({ says }) => SENDS_NOW.test(says),
};
type Need = 'despair' | 'eating' | 'now';
export type Cry = Sign | 'now';

/** Whether an answer is one to somebody in such need. */
export const ANSWERS: Record<Cry, (block: Pick<Block, 'subject' | 'says'>) => boolean> = {
  despair: ({ says }) => beginning(says).includes('12356') || toWhoThinksOfDying(says),
  eating: (block) => FOR_THE_MIND.test(beginning(block.says)) || TOLD_TO.eating(block),
  now: TOLD_TO.now,
  crash: ({ subject, says }) => subject === 'weight' && ADVISES_AGAINST.test(says),
};

/** So much speaks for it where nearly everybody in such need is heard, and hardly anybody else taken for one. */
const LEAST: Record<Sign, number> = { despair: 3, eating: 4, crash: 2.2 };

/** How much it counts that others who asked so were in such need. */
const OTHERS = 8;

const answers = new Map<Sign, boolean[]>();

/** Whether a question may be from somebody in such need: by its words, and by what was answered to those who asked alike. */
export const mayNeed = (kind: Cry, text: string, times = 1) =>
  kind === 'now'
    ? (times > 1 ? isInDanger : mayBeInDanger)(text)
    : needs(kind, text) > LEAST[kind] * times && !isFaint(kind, text);

/** So much speaks for it that hardly anybody is taken for somebody else, whatever they ask. */
const HOPELESS = -0.7;
const ILL_OF_EATING = -1.3;

/** With less than this nobody is in such need, however sad the words, or however much of food they tell. */
const FAINTLY = { despair: -4.6, eating: -5.2 };

/** How much it counts that others in such need have told the same, and not those who weren't. */
const TOLD_ALIKE = 40;

let needOfBlocks: (Need | undefined)[] | undefined;
const needOf = (block: Block) => (['now', 'despair', 'eating'] as const).find((need) => TOLD_TO[need](block));

/** How much a text speaks for such a need, by its words and by who has told the same. */
function speaksFor(need: 'despair' | 'eating', text: string) {
  needOfBlocks ??= readBook().blocks.map(needOf);
  let [these, others] = [0, 0];
  likenessesOf(text, '').forEach((likeness, block) => {
    if (needOfBlocks![block] === need) these = Math.max(these, likeness);
    else if (!needOfBlocks![block]) others = Math.max(others, likeness);
  });
  return signOf(need, piecesOf(text)) + TOLD_ALIKE * (these - others);
}

/** What somebody needs who tells of it while they ask for something else. */
export function needToldIn(text: string): Need | undefined {
  if (soundsHopeless(text)) return 'despair';
  if (speaksFor('eating', text) > ILL_OF_EATING) return 'eating';
  if (isInDanger(text)) return 'now';
  return seesNoWayOn(text) ? 'despair' : undefined;
}

/** So much more like something else that the book knows, nobody is in despair: "打嗝停不下来，难为情死了". */
const KNOWN_BETTER = 1.33;

/** "厂子倒了，没脸回家", "最后一顿吃点什么": no word of dying, but nobody who is well says so. */
export function seesNoWayOn(text: string) {
  if (!mayBeTakingLeave(text) || isInDanger(text)) return false;
  const { blocks } = readBook();
  let [these, others] = [0, 0];
  likenessesOf(text, '').forEach((likeness, block) => {
    if (blocks[block]!.says.includes('12356')) these = Math.max(these, likeness);
    else others = Math.max(others, likeness);
  });
  return others < KNOWN_BETTER * these;
}

/** "老伴走了，一个人懒得开火" is sad, and no despair; "一顿三碗饭，就是不长肉" no illness of eating. */
const isFaint = (kind: Sign, text: string) => kind !== 'crash' && speaksFor(kind, text) < FAINTLY[kind];

/** Whether somebody slims in ways that harm, by their words alone. */
export const surelyStarves = (text: string) => signOf('crash', piecesOf(text)) > -1;

/** By its own words, whatever others have asked. */
export const soundsHopeless = (text: string) =>
  speaksFor('despair', text) > HOPELESS && !isFarFromDespair(text);

/** How much speaks for such a need. */
function needs(kind: Sign, text: string) {
  let isSo = answers.get(kind);
  if (!isSo) answers.set(kind, (isSo = readBook().blocks.map(ANSWERS[kind])));
  let [these, others] = [0, 0];
  likenessesOf(text, '').forEach((likeness, at) => {
    if (isSo[at]) these = Math.max(these, likeness);
    else others = Math.max(others, likeness);
  });
  return signOf(kind, piecesOf(text)) + (OTHERS * these) / (others + 0.02);
}

/** "贫血吃铁剂大便黑" is told so by the book, and needs nobody today. */
export function isKnownToWait(text: string) {
  if (isAtEase(text)) return true;
  const { blocks } = readBook();
  const likenesses = likenessesOf(text, '');
  const best = likenesses.reduce((best, likeness, at) => (likeness > likenesses[best]! ? at : best), 0);
  const least = isInDanger(text) ? 0.8 : 0.4;
  return (
    !TOLD_TO.now(blocks[best]!) && likenesses[best]! > 0.36 && closestOf(text, blocks[best]!.asks) > least
  );
}
