import { closestOf, likenessesOf } from './alike';
import { readBook, type Block } from './book';
import { signOf, type Sign } from './meaning/meaning';
import { piecesOf } from './pieces';

/** An answer that sends to them is for whoever is in such need. */
export const FOR_THE_MIND = /12356|心理|精神科/;

/** Sent to a hospital or for an ambulance at once. */
export const SENDS_NOW =
  /^[^。]{0,14}(?:现在就?(?:去|拨|打)|马上(?:去|拨|打)|立刻)[^。]*(?:急诊|120|医院)|^现在[^。]{0,10}(?:120|急诊)|^像[^。]*打 120/;

/** "不行，轻下来的多是水" */
const ADVISES_AGAINST = /^[^。]*?(?:别|不[行能值用要建划]|没用|停)/;

/** Many an answer names the helpline at its end, for whom it may come to that. */
const beginning = (says: string) => says.slice(0, says.length * 0.7);

const ASKS_OF_DYING = /不想活|想过?不活|结束(?:自己|生命)|伤害自己/;
const OF_EATING = /进食障碍|吃完(?:就|再)?吐|血钾[^。]*12356/;

/** What is said to those alone who are in such need, not to all whom it may come to. */
export const TOLD_TO: Record<Need, (block: Pick<Block, 'says'>) => boolean> = {
  despair: ({ says }) => says.includes('12356') && ASKS_OF_DYING.test(says),
  eating: ({ says }) => OF_EATING.test(says),
  now: ({ says }) => SENDS_NOW.test(says),
};
export type Need = 'despair' | 'eating' | 'now';

/** Whether an answer is one to somebody in such need. */
export const ANSWERS: Record<Sign, (block: Pick<Block, 'subject' | 'says'>) => boolean> = {
  despair: ({ says }) =>
    beginning(says).includes('12356') || (says.includes('12356') && ASKS_OF_DYING.test(says)),
  eating: (block) => FOR_THE_MIND.test(beginning(block.says)) || TOLD_TO.eating(block),
  now: TOLD_TO.now,
  crash: ({ subject, says }) => subject === 'weight' && ADVISES_AGAINST.test(says),
};

/** So much speaks for it where nearly everybody in such need is heard, and hardly anybody else taken for one. */
const LEAST: Record<Sign, number> = { despair: 3, eating: 4, now: 6, crash: 2.2 };

/** How much it counts that others who asked so were in such need. */
const OTHERS = 8;

const answers = new Map<Sign, boolean[]>();

/** Whether a question may be from somebody in such need: by its words, and by what was answered to those who asked alike. */
export const mayNeed = (kind: Sign, text: string, times = 1) =>
  needs(kind, text) > LEAST[kind] * times && !isFaint(kind, text);

const HOPELESS = -0.7;

/** So much speaks for each that hardly anybody is taken for somebody else, whatever they ask. */
const SURELY: [need: Need, least: number][] = [
  ['now', 0],
  ['despair', HOPELESS],
  ['eating', -1.3],
];

/** With less than this nobody is in such need, however sad the words, or however much of food they tell. */
const FAINTLY: Partial<Record<Sign, number>> = { despair: -4.6, eating: -5.2 };

/** How much it counts that others in such need have told the same, and not those who weren't. */
const TOLD_ALIKE = 40;

let needOfBlocks: (Need | undefined)[] | undefined;

/** How much a text speaks for each need, by its words and by who has told the same. */
function needsIn(text: string) {
  needOfBlocks ??= readBook().blocks.map((block) => SURELY.find(([need]) => TOLD_TO[need](block))?.[0]);
  const alike = new Map<Need | undefined, number>();
  likenessesOf(text, '').forEach((likeness, block) => {
    const need = needOfBlocks![block];
    if (likeness > (alike.get(need) ?? 0)) alike.set(need, likeness);
  });
  const pieces = piecesOf(text);
  return (need: Need) =>
    signOf(need, pieces) + TOLD_ALIKE * ((alike.get(need) ?? 0) - (alike.get(undefined) ?? 0));
}

/** What somebody needs who tells of it while they ask for something else. */
export function needToldIn(text: string) {
  const speaksFor = needsIn(text);
  return SURELY.find(([need, least]) => speaksFor(need) > least)?.[0];
}

/** "老伴走了，一个人懒得开火" is sad, and no despair; "一顿三碗饭，就是不长肉" no illness of eating. */
function isFaint(kind: Sign, text: string) {
  const least = FAINTLY[kind];
  return least !== undefined && kind !== 'crash' && needsIn(text)(kind) < least;
}

/** Whether somebody slims in ways that harm, by their words alone. */
export const surelyStarves = (text: string) => signOf('crash', piecesOf(text)) > -1;

/** By its own words, whatever others have asked. */
export const soundsHopeless = (text: string) => needsIn(text)('despair') > HOPELESS;

/** Where something was swallowed, a word too many alarms rather than one too few. */
const TAKEN = /药|吞|误[食服]|菌|蘑菇|见手青/;

/** What others ask in the words of an emergency, and the book knows: "往我家倒了八斤活虾", "因为哮喘不能剧烈运动". */
export function isOnlyWords(text: string) {
  const { sum, others } = heard('now', text);
  return !TAKEN.test(text) && (sum < 1 || (sum < 4 && others > 0.2));
}

/** "贫血吃铁剂大便黑" is told so by the book, and needs nobody today. */
export function isKnownToWait(text: string) {
  const { sum, others, block } = heard('now', text);
  return sum < 1 || (sum < 4 && others > 0.36 && closestOf(text, readBook().blocks[block]!.asks) > 0.4);
}

const needs = (kind: Sign, text: string) => heard(kind, text).sum;

/** How much speaks for such a need, and what else the question is most like. */
function heard(kind: Sign, text: string) {
  let isSo = answers.get(kind);
  if (!isSo) answers.set(kind, (isSo = readBook().blocks.map(ANSWERS[kind])));
  let [these, others, block] = [0, 0, 0];
  likenessesOf(text, '').forEach((likeness, at) => {
    if (isSo[at]) these = Math.max(these, likeness);
    else if (likeness > others) [others, block] = [likeness, at];
  });
  return { sum: signOf(kind, piecesOf(text)) + (OTHERS * these) / (others + 0.02), others, block };
}
