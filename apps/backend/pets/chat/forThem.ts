import { conditionsFor } from '../../body/conditions';
import { conditionsOf, healthProfile } from '../../body/healthProfile';
import type { PersonalContext } from '../../server/context';
import { HARMS_THEM } from './asked';
import { asksWhether } from './asksToHave';
import { isMostly } from './book';
import { CHILD } from './childWords';
import { needToldIn } from './cryForHelp';
import { SENDS_NOW } from './danger';
import { eats, isFor, maySuggest } from './foodFigures';
import { isForTheirAge } from './forTheirAge';
import { isForTheirWeight } from './forTheirWeight';
import type { Found, Told } from './knownAnswer';
import { leftOutBy } from './leftOut';
import { MEDICINE } from './medicineNames';
import type { Reading } from './reading';
import { HAPPENED, isOfSomebody, speaksOfThemselves } from './seriousAnswers';
import { matterOf } from './theirs';
import { FORBIDS, PERMITS } from './verdicts';

/** What they hold is proposed; how something is cooked or kept proposes none of it. */
const PROPOSES = ['meals', 'weight'];

/**
 * An answer proposes nothing that they don't eat, nor what an illness speaks against; of what they ask for it may
 * speak. What was written for people with that illness has thought of it.
 */
export function isForThem(reading: Reading) {
  const { text } = reading.question;
  const [mayEver, maySay, mayDespite] = [eats(reading), maySuggest(reading), eats(reading, true)];
  const isIll = reading.conditions.has.size > 0;
  const isOfAge = isForTheirAge(reading);
  const isOfWeight = isForTheirWeight(reading);
  // Who is allergic to shrimps may still ask how to store them.
  const isAsked = (food: string) => text.includes(food) && (isIll || !leftOutBy(text).length);
  const isOfSex = isForTheirSex(reading.context, text);
  // "透析能喝椰子水吗" asks before it has happened.
  const takesNothing = (!isIll || /前期/.test(text)) && !reading.conditions.notes.length && !mayTake(text);
  const isSweetened = reading.conditions.has.has('expecting') && reading.conditions.has.has('diabetes');
  const isOnlyAsked =
    (asksWhether(text) || /要不要|该不该/.test(text)) && !HAPPENED.test(text) && needToldIn(text) !== 'now';
  // "都说不能吃鸡蛋", "没料酒了": who asks much the same is answered so, unless their profile speaks against it.
  const own = { conditions: conditionsOf(reading.context), question: { ...reading.question, text: '' } };
  const mayByProfile = HARMS_THEM.test(text) ? undefined : eats(own, true);
  const isWithout = WITHOUT.test(text);
  return (says: string, { isTheirs, subject, asks, likeness }: Told) => {
    if (!isOfWeight(says, { isTheirs, asks }) || !isOfAge(says, { isTheirs, asks })) return false;
    if (takesNothing && TAKES_ON.test(says)) return false;
    // What suits the pregnant may be too sweet for some.
    if (isSweetened && PERMITS.test(says) && !isMostly(asks, /糖/)) return false;
    if (isOnlyAsked && SENDS_NOW.test(says)) return false;
    // "不放鸡蛋能做蛋糕吗" hears what takes the place of the egg.
    if (isWithout && isMostly(asks, WITHOUT)) return isOfSex(says);
    // What was written for people with an allergy names what to leave.
    if (isTheirs && isMostly(asks, /过敏|不耐|乳糜泻|麸质/)) return isOfSex(says);
    const may = isTheirs || !PROPOSES.includes(subject) ? mayDespite : isIll ? maySay : mayEver;
    // A no to sesame paste names the peanuts in it.
    const proposes = FORBIDS.test(says) ? says.slice(says.indexOf('。') + 1) : says;
    return (
      isOfSex(says) &&
      isFor(
        proposes,
        (food) => isAsked(food) || may(food) || (likeness > MUCH_ALIKE && (mayByProfile?.(food) ?? false)),
      )
    );
  };
}

const WITHOUT = /(?:不[放加用]|没[有得]?|冇|代替|替代)[^，。？！\s]{1,4}/;

const TO_A_CHILD = /^[^。]{0,12}(?:还在长|长个子)/;
const OF_A_CHILD = new RegExp(`${CHILD}|岁|[初高][一二三]|中学`);

const MUCH_ALIKE = 0.33;

/** "空腹 6.4 是达标的，药照常吃" is nothing for whoever asks whether they are ill. */
const TAKES_ON = /[，。；]药(?:照|接着|按|别自己)/;
const mayTake = (text: string) => [/[药针片粒]/, MEDICINE, A_MAN, A_WOMAN].some((words) => words.test(text));

const OF_MEN = /前列腺|睾丸|龟头|包皮|阴茎/;

const OF_WOMEN = /怀孕|孕妇|月经|例假|子宫|卵巢|阴道|白带|痛经|宫颈|妇科/;

const A_MAN = /男|爸|爹|爷|公公|岳父|老公|丈夫|儿子|叔|舅|哥|弟|他/;

const A_WOMAN = /女|妈|娘|婆|奶奶|老婆|媳妇|妻|闺女|姐|妹|姨|嫂|她/;

const OF_HIM = /[他她]/;

/** "先别让他一个人待着" is for who sees it, not for whom it is about. */
export const isForWhoTells = (says: string, text: string) =>
  isOfSomebody(text)
    ? OF_HIM.test(says)
    : (OF_HIM.test(text) && !speaksOfThemselves(text)) || !OF_HIM.test(says.split('。', 1)[0]!);

/** Nobody is told of what only the others can have, unless they ask for one of them. */
export function isForTheirSex(context: PersonalContext, text: string) {
  const { gender } = healthProfile(context);
  const [ofOthers, another] = gender === 'male' ? [OF_WOMEN, A_WOMAN] : [OF_MEN, A_MAN];
  const mayBe = !gender || gender === 'other' || another.test(text) || ofOthers.test(text);
  const isGrown = !conditionsOf(context).growing && !OF_A_CHILD.test(text);
  return (says: string) =>
    (mayBe || !ofOthers.test(says.split('。', 1)[0]!)) && !(isGrown && TO_A_CHILD.test(says));
}

/** Whether all that is with somebody is spoken of in the question, or in the answer and the ways to ask for it. */
export function speaksTo(context: PersonalContext, text: string, { saidWith, isTheirs, asks }: Found) {
  const { has, unknown } = conditionsOf(context);
  const named = conditionsFor({}, { today: context.today(), asked: [text, ...asks].join('，') }).has;
  return (
    (!unknown.length || isTheirs) &&
    [...has].every((matter) => named.has(matter) || saidWith.some((who) => matterOf(who) === matter))
  );
}

/** Of whom nothing is known but what they ask, and that the book has heard, too. */
export function isWell(context: PersonalContext) {
  const { has, unknown, notes, avoids } = conditionsOf(context);
  const leavesAny = avoids.some(({ food }) => food !== 'drinks');
  return !has.size && !unknown.length && !notes.length && !leavesAny;
}
