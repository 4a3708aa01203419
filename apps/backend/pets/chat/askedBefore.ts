import type { PersonalContext } from '../../server/context';
import type { Asked } from './asked';
import { askedFoods } from './askedFoods';
import { asksWhether } from './asksToHave';
import { isMostly } from './book';
import { careful } from './careful';
import { surelyStarves } from './cryForHelp';
import { SENDS_NOW } from './danger';
import { factAbout } from './facts/facts';
import { MEDICINES } from './facts/medicines';
import { SPOILT, VERDICT } from './foodAnswer';
import { isCard, isOnCards, linesFor } from './foodCards';
import { maySuggest } from './foodFigures';
import { isForThem, isWell, speaksTo } from './forThem';
import { answerMeant, type Found, said, SAME } from './knownAnswer';
import { measuredValue } from './measuredValue';
import { MEDICINE } from './medicineNames';
import { asksForOwn } from './ownAnswers';
import { isOfAnother, OF_ANOTHER, wantsJustThis, wantsLess } from './questionMeant';
import type { Said } from './reading';
import { suitsOf } from './refused';
import {
  allergyToMedicine,
  AT_LEAST_TODAY,
  HAPPENED,
  IN_DANGER,
  isPressing,
  lacksSugar,
  SHORT,
  SIGN,
} from './seriousAnswers';
import type { Topic } from './topicOf';
import { FORBIDS, PERMITS, REFUSES } from './verdicts';
import { withCare } from './withCare';

/** From here on two questions mean the same. */
const CLOSE = 0.4;

/** From here on they are about the same. */
export const ALIKE = 0.3;

/** A long story is never much like another, and names foods that it isn't about. */
const STORY_LENGTH = 24;

const STORY = 0.22;

/** So much like it that it outweighs what tables say of a food in the question. */
const SURELY = 0.36;

/** So much like it that a yes holds against a table's no. */
const JUST_THAT = 0.55;

/** So like a single way to ask for it. */
const ASKED_SO = 0.45;

/** To them nobody says what is only about the same. */
export const NEEDS_HELP: Topic[] = ['urgent', 'lowsugar', 'despair', 'eating'];

/** What the book tells whoever asks much the same, if it suits them. */
export function askedBefore(context: PersonalContext, asked: Asked): Said | undefined {
  const { text, topic, conditions, told } = asked;
  if (IN_DANGER.test(text) || lacksSugar(text, topic, conditions, told)) return undefined;
  // "对虾过敏，今晚想吃点高蛋白的" asks for a dinner.
  const book = answerMeant(text, conditions);
  const isMeant =
    (book.closest >= SAME && !OF_THEIR_DAYS.test(text)) ||
    (book.likeness >= leastLikeness(context, asked, book) &&
      isOfTheSame(book, text) &&
      isOfThatFood(asked, book) &&
      !asksForOwn(text, topic, book));
  if (!isMeant || !isSafe(asked, book) || !isAllowed(context, asked, book)) return undefined;
  const reading = asked.reading();
  if (!isForThem(reading)(book.says, book)) return undefined;
  return withCare({ text: careful(said(book, maySuggest(reading)), topic) }, topic, reading, book.isTheirs);
}

/** "两岁宝宝多重正常" asks for no weight of their own. */
export const OF_THEIR_DAYS = /我|今[天早晚]|昨|[这上本]周|最近/;

/** How like a question has to be to what others asked. */
function leastLikeness(context: PersonalContext, { text, topic }: Asked, book: Found) {
  const isStory =
    text.length > SHORT && !NEEDS_HELP.includes(topic) && (topic !== 'crash' || REFUSES.test(book.says));
  if (isStory) return STORY;
  return isForPeopleLikeThem(context, text, topic, book) ? ALIKE : CLOSE;
}

/** "透析能吃樱桃吗" isn't told of star fruit, and whoever asks for a food in few words gets its card. */
function isOfThatFood({ text, cards }: Asked, book: Found) {
  if (!cards.length) return true;
  const isNamed = cards.some(({ asks: [name = ''] }) => book.asks.some((ask) => ask.includes(name)));
  return isNamed && !isCard(book) && (text.length > SHORT || book.likeness >= CLOSE);
}

function isSafe({ text, topic, conditions, told, cards }: Asked, book: Found) {
  // "三岁能吃螺蛳粉吗": its card has thought of children, what grown-ups are told hasn't.
  const isOfGrownUps =
    conditions.growing === 'child' &&
    !book.isTheirs &&
    cards.some((card) => linesFor(card, conditions).length > 0);
  // What alarms by its words alone may be known to be harmless, but not what alarms by who says it: "发烧" in chemotherapy.
  const isKnownToBeHarmless = () =>
    book.closest >= SAME && (book.isTheirs || isPressing(text, text, { ...conditions, notes: [] }));
  // "阿莫西林，就喝啤酒行吗", while the profile also names metronidazole.
  const isHarmedByDrink =
    DRINK.test(text) && !FORBIDS.test(book.says) && FORBIDS.test(factAbout(told, MEDICINES) ?? '');
  // "能生吞鱼胆吗" asks before it has happened.
  const isTooLate = SENDS_NOW.test(book.says) && asksWhether(text) && !HAPPENED.test(text);
  const isOfThin = conditions.isThin && !book.saidWith.includes('偏瘦');
  const wantsTooMuch = wantsLess(text, topic) && !conditions.mayLoseWeight && (!book.isTheirs || isOfThin);
  // "每天吃800大卡够了吧" isn't told how much a run burns.
  const isTooKind =
    topic === 'crash' && surelyStarves(text) && !REFUSES.test(book.says) && book.likeness < JUST_THAT;
  // "我头晕，血压170" isn't told that all is well as long as nothing is felt.
  const isTooCalm = measuredValue(text)?.isOff && SIGN.test(text) && !AT_LEAST_TODAY.test(book.says);
  // What is said to whoever fears for somebody is nothing for whom it is about.
  const isOfOthers = NEEDS_HELP.includes(topic) && isMostly(book.asks, OF_ANOTHER) && !isOfAnother(text);
  return (
    !isOfOthers &&
    !isOfGrownUps &&
    !isTooCalm &&
    !isTooKind &&
    !isHarmedByDrink &&
    !isTooLate &&
    !wantsTooMuch &&
    !allergyToMedicine(text, conditions) &&
    (!isPressing(text, told, conditions) || isKnownToBeHarmless())
  );
}

/** Whether a yes in the book holds for whoever asks whether they may. */
function isAllowed(context: PersonalContext, asked: Asked, book: Found) {
  const { text, topic, conditions, ruledOut } = asked;
  const isYes = PERMITS.test(book.says);
  // An allergy is no matter of amounts.
  const isLeftOut = ruledOut.some(({ because }) => !isOnCards(because));
  if (isYes && isLeftOut && !isMostly(book.asks, /过敏|不耐/)) return false;
  // A table hears "不会拉肚子吧" as an illness; what was asked so before was understood.
  if (book.closest > ASKED_SO && book.likeness >= CLOSE && (isWell(context) || book.isTheirs)) return true;
  if (!asksWhether(text) && !wantsJustThis(text, topic) && !MEDICINE.test(text)) return true;
  if (topic === 'may' && !VERDICT.test(book.says) && book.likeness < CLOSE) return false;
  if (text.length > SHORT && !isYes) return true;
  const suits = suitsOf(asked);
  if (book.closest >= SAME && !conditions.unknown.length && !FORBIDS.test(suits?.named ?? '')) return true;
  return book.isTheirs || (book.likeness >= CLOSE && isWell(context))
    ? book.likeness > (isYes ? JUST_THAT : SURELY) ||
        FORBIDS.test(book.says) ||
        !FORBIDS.test(suits?.named ?? '')
    : !ruledOut.length && !suits?.named && !suits?.other && speaksTo(context, text, book);
}

/** What was written for people with just that illness need only be about the same, but never a recipe for a "may I". */
const isForPeopleLikeThem = (context: PersonalContext, text: string, topic: Topic, book: Found) =>
  book.isTheirs &&
  !NEEDS_HELP.includes(topic) &&
  !measuredValue(text)?.isAlarming &&
  (!asksWhether(text) || book.asks.filter(asksWhether).length * 2 > book.asks.length) &&
  speaksTo(context, text, book);

const DRINK = /酒(?![精店席楼窝])/;

/** An answer about lunch tells nothing of the egg in it; the less alike it is, the more it has to be about the egg. */
export function isOfTheSame({ asks, likeness, says, isTheirs }: Found, text: string) {
  // "我只对花生过敏，苹果可以吃吗" is about apples.
  const besides = askedFoods(text.replace(/[^，。？！\s]{1,6}过敏/, '，'));
  const foods = besides.length ? besides : askedFoods(text);
  // A long story names more than it is about.
  if (text.length > STORY_LENGTH) return true;
  if (DRINK.test(text) && !DRINK.test(`${says}${asks.join('')}`)) return false;
  const least = likeness < CLOSE ? asks.length / 2 : 1;
  const isNamed = ({ name }: { name: string }) => asks.filter((ask) => ask.includes(name)).length >= least;
  const isAny = SPOILT.test(text) || (isTheirs && likeness > SURELY);
  return isAny ? !foods.length || foods.some(isNamed) : foods.every(isNamed);
}
