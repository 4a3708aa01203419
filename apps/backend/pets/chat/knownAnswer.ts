import type { Conditions } from '../../body/conditions';
import { namedInside } from '../../food/phrases';
import { readCount } from '../../server/countInWords';
import { closestOf, likenessesOf } from './alike';
import { asksToHave } from './asksToHave';
import { besidesFood } from './besidesFood';
import { readBook, type Block, isMostly } from './book';
import { CHILD } from './childWords';
import { isInDanger, mayBeInDanger, SENDS_NOW, SENDS_SOON } from './danger';
import { withFoods } from './facts/facts';
import { isCard, toldThem } from './foodCards';
import { besideLeftOut } from './leftOut';
import { sideTold } from './measuredValue';
import { inUsualWords } from './pieces';
import { isForPeopleLike, withThem } from './theirs';
import { AT_ONCE, MEANWHILE } from './triage';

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
  /** What is with them, of which it has thought: 孕期. */
  saidWith: string[];
  /** It was written for people with just what is with them. */
  isTheirs: boolean;
}

/** What is known of an answer before it is given. */
export type Told = Pick<Found, 'subject' | 'asks' | 'isTheirs' | 'likeness'>;

interface Wanted {
  /** The files to look into; all, unless some are named. */
  subjects?: string[];
  /** The answers to look among; all, unless said. */
  isOne?: (block: Block) => boolean;
  /** Whether an answer is for whoever asks; else the next one may be. */
  isFor?: (says: string, found: Told) => boolean;
}

/** How much less is thought of what is said of another food. */
const OF_OTHER_FOOD = 0.85;

/** Who is in no danger hears less of it. */
const OF_DANGER = 0.7;

/** "50斤太急" is no answer to 20 斤, nor what is said of bayberries in liquor one to bayberries. */
const OF_OTHERS_STORY = 0.8;
const WINE = /酒(?![精店席楼窝])|[喝醉]醉|喝多/;
const AMOUNT = /([\d.]+|[一二两三四五六七八九十]+) ?(公?斤|个人|块钱|岁)/g;
const amountsIn = (text: string) =>
  [...text.matchAll(AMOUNT)].map(([, count, unit]) => ({ count: readCount(count!), unit }));

function saysOtherAmount(says: string, question: string) {
  const [asked, ...more] = amountsIn(question);
  const told = amountsIn(says.split(/[，：。；]/, 1)[0]!).filter(({ unit }) => unit === asked?.unit);
  return (
    asked !== undefined && !more.length && told.length > 0 && told.every(({ count }) => count !== asked.count)
  );
}

const OF_OTHER_VALUE = 0.3;
type Value = NonNullable<ReturnType<typeof sideTold>>;
const isAsGood = (one: Value, other: Value) =>
  one.label === other.label &&
  one.isOff === other.isOff &&
  one.isHigh === other.isHigh &&
  (one.isAlarming ?? other.isAlarming) === (other.isAlarming ?? one.isAlarming);

/** "餐后11.2" isn't told that 9 is nearly what it should be. */
const isFar = (one?: number, other?: number) =>
  one !== undefined && other !== undefined && Math.abs(one - other) > FAR * Math.max(one, other);
const FAR = 0.12;
const OF_FAR_VALUE = 0.85;

/** What was written for people like them need only be as like as this to come before what everybody is told. */
const FOR_THEM = 0.3;

/** Of whom parents ask, unless it was the child who had them ask. */
const OF_CHILD = new RegExp(`(?:${CHILD})[子女]?(?![子女]|让|叫|催|劝|非|说|给)`);

/** So many that are less alike are tried, too. */
const TRIED = 8;

/** Of a food somebody may want to know what it holds, or how to keep it: "放得住不", "一百克多少卡". Cards only tell how much of it suits them. */
export const asksOtherThan = (question: string) => ASKS_FIGURE.test(question) || ASKS_TO_KEEP.test(question);
const ASKS_FIGURE =
  /(?:多少|几)\s?(?:大?卡|千卡|热量|克|毫克|糖|蛋白|脂肪|钙|铁|盐|块方糖)|热量|一百克|100 ?(?:克|g)/;
const ASKS_TO_KEEP = /疫苗|放[得多几]|能放|存放?|保存|冷[冻藏]|[塞进放]冰箱|坏[了没]/;

/** What is known of a question: the block whose ways of asking are most like it. */
export function knownAnswer(
  question: string,
  conditions: Conditions,
  { subjects, isOne, isFor = () => true }: Wanted = {},
): Found {
  const { blocks, exact } = readBook();
  const isOfCards = !asksOtherThan(question) && (asksToHave(question) || !besidesFood(question));
  const isMeant = (block: Block) =>
    (isOne?.(block) ?? true) && (subjects ? subjects.includes(block.subject) : isOfCards || !isCard(block));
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
  const isOfChild = OF_CHILD.test(`${question} ${conditions.notes.join(' ')}`);
  const isAskedOfChild = ({ asks }: Block) =>
    isOfChild && asks.filter((ask) => OF_CHILD.test(ask)).length * 2 > asks.length;
  const theirs = new Set(
    nearest.filter((block) => isForPeopleLike(conditions, blocks[block]!) || isAskedOfChild(blocks[block]!)),
  );
  // "牙疼" of somebody with a stent means what others with one have asked, not what everybody has.
  const hasTheirs = nearest.some((block) => likeness.get(block)! >= FOR_THEM && theirs.has(block));
  for (const [block, closest] of alike)
    if (closest >= SAME && (!hasTheirs || theirs.has(block)))
      likeness.set(block, Math.max(closest, likeness.get(block)!));
  // Who asks about eggs isn't told of fish, however alike the rest is.
  const foods = namedInside(question).map(({ name }) => name);
  for (const block of nearest)
    if (foods.length && !foods.some((food) => blocks[block]!.asks.some((ask) => ask.includes(food))))
      likeness.set(block, likeness.get(block)! * OF_OTHER_FOOD);
  // "空腹 5.4" isn't told what 6.4 means, nor "血钾低" what is said to "血钾高".
  for (const block of nearest) {
    const { asks, says } = blocks[block]!;
    if (saysOtherAmount(says, question) || (!WINE.test(question) && isMostly(asks, WINE)))
      likeness.set(block, likeness.get(block)! * OF_OTHERS_STORY);
  }
  const value = sideTold(question);
  for (const block of value ? nearest : []) {
    const others = blocks[block]!.asks.flatMap((ask) => sideTold(ask) ?? []);
    if (others.length && !others.some((other) => isAsGood(other, value!)))
      likeness.set(block, likeness.get(block)! * OF_OTHER_VALUE);
    else if (others.length && others.every((other) => isFar(other.value, value!.value)))
      likeness.set(block, likeness.get(block)! * OF_FAR_VALUE);
  }
  // "早上磕了个碗" is no blow to the head.
  if (!mayBeInDanger(question))
    for (const block of nearest)
      if (SENDS_NOW.test(blocks[block]!.says) && alike.get(block)! < SAME)
        likeness.set(block, likeness.get(block)! * OF_DANGER);
  nearest.sort((one, other) => likeness.get(other)! - likeness.get(one)!);
  const pressing = cannotWait(question, nearest, likeness);
  for (const block of pressing ?? nearest) {
    const { subject, asks } = blocks[block]!;
    const { who, says: own } = toldThem(blocks[block]!, conditions);
    const found = { subject, asks, isTheirs: theirs.has(block), likeness: likeness.get(block)! };
    if (isFor(own, found))
      return {
        ...found,
        closest: Math.max(...alike.values()),
        says: own,
        isSoon: SENDS_SOON.test(own),
        saidWith: who,
      };
  }
  return {
    subject: '',
    asks: [],
    likeness: 0,
    closest: 0,
    says: '',
    isSoon: false,
    saidWith: [],
    isTheirs: false,
  };
}

/** What stands beside an allergy must be nearly as like one answer's ways to ask as another's. */
const HEARD = 0.6;

/** "对虾过敏，今晚想吃点高蛋白的" asks for a dinner, of which its answer has to have heard. */
export function answerMeant(question: string, conditions: Conditions, wanted?: Wanted) {
  const whole = knownAnswer(question, conditions, wanted);
  const asked = besideLeftOut(question);
  if (asked === question) return whole;
  const rest = knownAnswer(asked, conditions, wanted);
  return closestOf(asked, whole.asks) < HEARD * closestOf(asked, rest.asks) ? rest : whole;
}

/** Where much of what a question is like can't wait, the likest of that comes first. */
function cannotWait(question: string, nearest: number[], likeness: Map<number, number>) {
  const { blocks } = readBook();
  const urgent = nearest.filter((block) => SENDS_NOW.test(blocks[block]!.says));
  if (!urgent.length || likeness.get(nearest[0]!)! >= SAME || !mayBeInDanger(question)) return undefined;
  const sum = (some: number[]) => some.reduce((sum, block) => sum + likeness.get(block)!, 0);
  const nearly = likeness.get(urgent[0]!)! / likeness.get(nearest[0]!)!;
  const isPressing = nearly > 0.85 && (isInDanger(question) || sum(urgent) > 0.3 * sum(nearest));
  return isPressing ? [...urgent, ...nearest] : undefined;
}

/** From here on a question is the same as another. */
export const SAME = 0.82;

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
