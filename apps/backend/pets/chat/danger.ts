import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { kept } from '../../server/kept';
import { BOOK_FILES, readBook } from './book';
import { learnSound, type Sound, speaksFor } from './meaning/learnSound';
import { examplesOf, isEveryday, TOPICS } from './topicOf';

/** Sent to a hospital or for an ambulance at once. */
export const SENDS_NOW =
  /^[^。]{0,14}(?:现在就?(?:去|拨|打)|马上(?:去|拨|打)|立刻)[^。]*(?:急诊|120|医院)|^现在[^。]{0,10}(?:120|急诊)|^像[^。]*打 120/;

/** Sent to a doctor, and told how soon; but not "今天吃就挑皮深的". */
export const SENDS_SOON =
  /^(?:现在|今天|今明|明天|这几天|这两|这周|这个月)[^。]*(?:医院|急诊|医生|科|120|查|验|挂号)/;

/** Said to those who think of dying, not to all whom it may come to. */
export const toWhoThinksOfDying = (says: string) =>
  says.includes('12356') && /不想活|想过?不活|结束(?:自己|生命)|伤害自己/.test(says);

/** What people are in who tell of it while they ask for a soup. */
const NEEDS = ['danger', 'illness', 'despair'] as const;
type Need = (typeof NEEDS)[number];

const FOLDER = join(import.meta.dirname, 'dangers');
const FILES = [
  ...BOOK_FILES,
  ...readdirSync(FOLDER).map((file) => join(FOLDER, file)),
  join(import.meta.dirname, 'danger.ts'),
  join(import.meta.dirname, 'meaning/learnSound.ts'),
];

const linesOf = (file: string) =>
  readFileSync(join(FOLDER, `${file}.txt`), 'utf8')
    .trim()
    .split('\n');

/** Of the ways to ask for one thing, one in so many is learned from. */
const IN_NEED = 8;
const IN_DESPAIR = 4;
const WELL = 40;

/** They are few beside all others. */
const thrice = (lines: string[]) => [...lines, ...lines, ...lines];

function learn(): Record<Need, Sound> {
  const { blocks } = readBook();
  const asked = (isMeant: (says: string) => boolean, oneIn: number) =>
    blocks
      .filter(({ says }) => isMeant(says))
      .flatMap(({ asks }, block) => asks.filter((_, at) => (block + at) % oneIn === 0));
  const isNow = (says: string) => SENDS_NOW.test(says);
  const isSoon = (says: string) => isNow(says) || SENDS_SOON.test(says);
  const [now, soon] = [linesOf('now'), linesOf('soon')];
  const [hopeless, harmless] = [linesOf('hopeless'), linesOf('harmless')];
  const well = [...harmless, ...[...TOPICS.filter(isEveryday), 'complaint' as const].flatMap(examplesOf)];
  return {
    danger: learnSound(
      [...now, ...asked(isNow, IN_NEED)],
      [...well, ...soon, ...hopeless, ...asked((says) => !isNow(says), WELL)],
    ),
    illness: learnSound(
      [...now, ...soon, ...asked(isSoon, IN_NEED)],
      [...well, ...asked((says) => !isSoon(says), WELL)],
    ),
    despair: learnSound(
      [...thrice(hopeless), ...examplesOf('despair'), ...asked(toWhoThinksOfDying, IN_DESPAIR)],
      [...well, ...soon, ...now, ...asked((says) => !says.includes('12356'), WELL)],
    ),
  };
}

let learned: Record<Need, Sound> | undefined;
let latest: { text: string; speaks: Partial<Record<Need, number>> } | undefined;

/**
 * How much speaks for it that somebody is in such need, whatever they ask for: above 0 it is rather so than not. Learned
 * from people who tell of one without noticing, and from others who say nearly the same and are well.
 */
function needIn(text: string, need: Need) {
  learned ??= kept('companion-needs', FILES, learn);
  if (latest?.text !== text) latest = { text, speaks: {} };
  return (latest.speaks[need] ??= speaksFor(learned[need], text));
}

/** Hardly anybody else sounds so much in danger. */
export const isInDanger = (text: string) => needIn(text, 'danger') > -0.5;
/** Hardly anybody in danger sounds less so. */
export const mayBeInDanger = (text: string) => needIn(text, 'danger') > -1.4;
/** Nobody who needs a doctor today sounds so. */
export const isAtEase = (text: string) => needIn(text, 'danger') < -2.6;

/** Hardly anybody whom a doctor should see sounds less so. */
export const mayBeIll = (text: string) => needIn(text, 'illness') > -1.2;

/** Hardly anybody who is well sounds so much like a farewell, be it in a question about dinner. */
export const mayBeTakingLeave = (text: string) => needIn(text, 'despair') > -0.4;
/** Nobody in despair sounds less so: "耳朵嗡嗡响，吃什么好". */
export const isFarFromDespair = (text: string) => needIn(text, 'despair') < -2.2;
