import type { Conditions } from '../../body/conditions';
import { MATTER_RULES, type HealthMatter } from '../../body/healthMatters';
import { namedInside } from '../../food/phrases';
import { closestOf, likenessesOf } from './alike';
import { readBook, type Block } from './book';
import { withFoods } from './facts/facts';
import { MEDICINE } from './medicineNames';
import { inUsualWords } from './pieces';
import { AT_ONCE, MEANWHILE } from './triage';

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
  /** It was written for people with just what is with them. */
  isTheirs: boolean;
}

interface Wanted {
  /** The files to look into; all, unless some are named. */
  subjects?: string[];
  /** Whether an answer is for whoever asks; else the next one may be. */
  isFor?: (says: string, found: Pick<Found, 'subject' | 'asks' | 'isTheirs'>) => boolean;
}

/** How much less is thought of what is said of another food. */
const OF_OTHER_FOOD = 0.85;

/** So many that are less alike are tried, too. */
const TRIED = 8;

/** What is with somebody, in words like those of the questions. */
const withThem = ({ has, unknown, notes }: Conditions) =>
  [
    ...MATTER_RULES.filter(({ matter }) => has.has(matter)).map(({ because }) =>
      because.replace(/^[有在]/, ''),
    ),
    ...unknown,
    ...notes,
  ].join(' ');

/** "每天吃阿托伐他汀三年" */
const AROUND_IT =
  /每[天晚周]|长期|一直|现在|正?在|之?前|[去今昨前][年天]|刚|[吃服用打喝做得有][着了过]?|[一二三四五六七八九十两半几\d]+(?:多|来)?(?:年|个?月|周|天|片|次|粒|毫克|期)?|了/g;

/** Whether ways of asking name an illness, a medicine or a time of life that is with somebody. */
function speaksOfThem(asks: string[], { has, unknown, notes }: Conditions) {
  const asked = asks.join('，');
  const names = [...unknown, ...notes].flatMap((note) => {
    const medicines = note.match(new RegExp(MEDICINE, 'g')) ?? [];
    const ills = unknown.includes(note) ? note.replace(AROUND_IT, '，').split('，') : [];
    return [...medicines, ...ills.flatMap((ill) => (ill.length > 3 ? threesOf(ill) : ill))];
  });
  return (
    MATTER_RULES.some(({ matter, words }) => has.has(matter) && words.test(asked)) ||
    names.some((name) => name.length > 1 && asked.includes(name))
  );
}

const threesOf = (name: string) => [...name].slice(2).map((_, at) => name.slice(at, at + 3));

/** What is known of a question: the block whose ways of asking are most like it. */
export function knownAnswer(
  question: string,
  conditions: Conditions,
  { subjects, isFor = () => true }: Wanted = {},
): Found {
  const { blocks, exact } = readBook();
  const isMeant = ({ subject }: Block) => !subjects || subjects.includes(subject);
  const scores = likenessesOf(question, withThem(conditions)).map((likeness, block) =>
    isMeant(blocks[block]!) ? likeness : 0,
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
  if (same !== undefined && !likeness.has(same) && isMeant(blocks[same]!)) {
    nearest.push(same);
    likeness.set(same, 1);
  }
  // Who asks just as somebody has asked before means the same.
  const alike = new Map(nearest.map((block) => [block, closestOf(question, blocks[block]!.asks)]));
  const isTheirs = new Map(nearest.map((block) => [block, speaksOfThem(blocks[block]!.asks, conditions)]));
  const isAsked = [...alike.values()].some((closest) => closest >= SAME);
  for (const [block, closest] of alike) {
    if (closest >= SAME) likeness.set(block, Math.max(closest, likeness.get(block)!));
    // "牙疼" of somebody with a stent means what others with one have asked, not what everybody has.
    if (isAsked && isTheirs.get(block) && closest >= NEARLY_SAME) likeness.set(block, 1 + closest);
  }
  // Who asks about eggs isn't told of fish, however alike the rest is.
  const foods = namedInside(question).map(({ name }) => name);
  for (const block of nearest)
    if (foods.length && !foods.some((food) => blocks[block]!.asks.some((ask) => ask.includes(food))))
      likeness.set(block, likeness.get(block)! * OF_OTHER_FOOD);
  nearest.sort((one, other) => likeness.get(other)! - likeness.get(one)!);
  for (const block of nearest) {
    const { subject, asks, says, saysWith } = blocks[block]!;
    const [who = '', own = says] = saysWith.find(([who]) => isSaidTo(who, conditions)) ?? [];
    const found = { subject, asks, isTheirs: who !== '' || isTheirs.get(block)! };
    if (isFor(own, found))
      return {
        ...found,
        likeness: Math.min(1, likeness.get(block)!),
        closest: Math.max(...alike.values()),
        says: own,
        isSoon: SOON.test(own),
        saidWith: who || undefined,
      };
  }
  return { subject: '', asks: [], likeness: 0, closest: 0, says: '', isSoon: false, isTheirs: false };
}

/** From here on a question is the same as another. */
export const SAME = 0.82;
const NEARLY_SAME = 0.5;

/** "今天就去急诊", but not "今天吃就挑皮深的". */
const SOON = /^(?:现在|今天|今明|明天|这几天|这两|这周|这个月)[^。]*(?:医院|急诊|医生|科|120|查|验|挂号)/;

/** Of what is less alike, something else may be meant; a long story is like nothing that was asked in few words. */
export const isTelling = ({ likeness }: Found, { length }: string) => likeness > (length > 24 ? 0.17 : 0.22);

/** Whoever feels ill is helped more by what is said of something like it than by what is said of everything. */
export const isHelpful = ({ likeness }: Found, { length }: string) => likeness > (length > 24 ? 0.16 : 0.18);

/** As it is told to somebody who does without some foods. */
export function said({ says, isSoon }: Found, mayEat: (food: string) => boolean) {
  const text = withFoods(says, mayEat);
  if (/^现在就?拨?打 120/.test(text)) return `${text}${MEANWHILE}`;
  return isSoon && !text.includes('120') ? `${text}${AT_ONCE}` : text;
}
