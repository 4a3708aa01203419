import { conditionsFor } from '../../body/conditions';
import { conditionsOf, healthProfile } from '../../body/healthProfile';
import { dietFor } from '../../food/personalDiet';
import type { PersonalContext } from '../../server/context';
import { askedFoods } from './askedFoods';
import { factAbout, withFoods } from './facts/facts';
import { NOT_NOW } from './facts/notNow';
import { mayHave, wantedIn } from './foodAnswer';
import { eats, isFor, maySuggest } from './foodFigures';
import { isTelling, knownAnswer, SAME, said, type Found } from './knownAnswer';
import { besideLeftOut } from './leftOut';
import { MEDICINE } from './medicineNames';
import { asksForOwn, OWN_ANSWERS } from './ownAnswers';
import { asksWhether, mayMeanFood, OF_HEALTH, topicMeant, wantsJustThis, wantsLess } from './questionMeant';
import { readDays, toldWith, type Question, type Said } from './reading';
import { allergyToMedicine, isPressing, seriousAnswer } from './seriousAnswers';
import { suitOf } from './suitOf';
import { isSerious, type Topic } from './topicOf';
import { tooLightFor } from './weightAnswer';
import { withCare } from './withCare';

/**
 * What the companion says. Whoever needs help gets it first; then comes what somebody like them mustn't have, then
 * what only their own days tell, then what is known to everybody.
 */
export function answerTo(context: PersonalContext, question: Question): Said {
  const { text } = question;
  const conditions = conditionsOf(context, text.replace(ASKED_WHETHER, ''));
  const told = toldWith(text, conditions);
  const diet = dietFor(conditions);
  const mayEat = (food: string) => diet.allowsName([food]);
  const heard = topicMeant(text, conditions);
  const book = knownAnswer(text, conditions);
  const isRuledOut = diet.ruledOut(askedFoods(text).map(({ food }) => food.name)).length > 0;
  const isForAll =
    (!asksWhether(text) && !MEDICINE.test(text)) || (!isRuledOut && speaksTo(context, text, book));
  const isSafe = book.closest >= SAME || !isPressing(text, told, conditions);
  if (book.likeness >= CLOSE && isForAll && isSafe && !asksForOwn(text, heard, book)) {
    const reading = readDays(context, question, conditions);
    return withCare({ text: careful(said(book, maySuggest(reading)), heard) }, heard, reading);
  }
  const isIll = isSerious(heard) && heard !== 'crash';
  const known = knownAnswer(text, conditions, { subjects: isIll ? OF_HEALTH : undefined });

  const isKnown = isTelling(known) && (heard !== 'crash' || REFUSES.test(known.says) || known.likeness > 0.5);
  const wanted = wantedIn(text);
  const suits = asksWhether(text) ? suitOf(wanted, conditions, toldWith(wanted, conditions)) : undefined;
  // Who only thinks of swallowing a gall bladder needs a no, who has done so an ambulance.
  const needsHelp = isPressing(text, told, conditions) && !(suits?.refusal && !HAPPENED.test(text));
  const isRefused = suits && !needsHelp && mayMeanFood(text, heard) && (suits.named || isRuledOut);
  const topic = isRefused ? 'may' : heard;

  const serious = seriousAnswer(
    text,
    topic,
    conditions,
    told,
    isKnown ? careful(said(known, mayEat), heard) : undefined,
  );
  if (suits?.refusal && !NEEDS_MORE_THAN_NO.includes(heard) && !allergyToMedicine(text, conditions)) {
    const [no] = suits.refusal.split('。');
    if (needsHelp && serious) return { text: `${serious}你问的：${no}。` };
    return { text: `${suits.refusal}${heard === 'complaint' ? IF_IT_LASTS : ''}` };
  }
  if (serious) return { text: serious };
  const tooLight = tooLightFor(healthProfile(context), text);
  if (tooLight) return { text: tooLight };
  if (wantsLess(text, topic) && !conditions.mayLoseWeight) {
    const notNow = factAbout(told, NOT_NOW);
    return { text: notNow ? `不建议现在减。${withFoods(notNow, mayEat)}` : NOT_LESS };
  }

  const reading = readDays(context, question, conditions);
  const maySay = maySuggest(reading);
  const mayEver = eats(reading);
  const forThem = { isFor: (says: string) => isFor(says, mayEver) };
  const asked = knownAnswer(text, conditions, forThem);
  const suitable = asked.likeness >= CLOSE ? asked : knownAnswer(besideLeftOut(text), conditions, forThem);
  const everybody = isTelling(suitable) ? said(suitable, maySay) : undefined;
  if (isRefused || wantsJustThis(text, topic)) {
    const isAsked = !isPlainWish(text) && !asksForOwn(text, topic, suitable);
    const answer = mayHave(reading, isAsked ? everybody : undefined);
    return heard === 'complaint' ? { text: `${answer.text}${IF_IT_LASTS}` } : answer;
  }
  const own = OWN_ANSWERS[topic];
  const isOwn = own && (!everybody || asksForOwn(text, topic, suitable));
  return withCare(isOwn ? own(reading) : { text: everybody ?? said(known, maySay) }, topic, reading);
}

/** "糖尿病不能吃西瓜吗" doesn't say that somebody does without it. */
const ASKED_WHETHER =
  /(?<=能)不能|(?<=可)不可以|(?:没说)?不(?:能|可以)(?=[吃喝][^，。？]*(?:[吗么吧？]|$))|[说讲传][^，。？！]{0,8}(?:不能|不可以|别)[吃喝][^，。？！]*/g;

const CLOSE = 0.7;

/** Whether all that is with somebody is spoken of in the question, or in the answer. */
function speaksTo(context: PersonalContext, text: string, { saidWith }: Found) {
  const { has, unknown } = conditionsOf(context);
  const named = conditionsFor({}, { today: context.today(), asked: text }).has;
  return !unknown.length && [...has].every((matter) => named.has(matter) || matter === saidWith);
}

/** Whoever has had something, or feels it. */
const HAPPENED =
  /[疼痛晕肿痒咳喘吐烧疹闷慌血](?![糖压脂旺])|没[劲力]|难受|不舒服|[吃喝吞喂咬抓嚼][了过完]|已经|分泌物|坠|见红|出水/;

/** Whoever says so needs help before an answer about a remedy. */
const NEEDS_MORE_THAN_NO: Topic[] = ['despair', 'eating', 'lowsugar'];
const IF_IT_LASTS = '不舒服一直不好或者越来越重，就找医生看看。';

const NOT_LESS =
  '按你现在的身体情况不适合减重，先吃够三餐。要是一直在变轻，或者总觉得自己胖，找医生聊聊会好很多。';

const REFUSES = /^[^。]*?(?:别|不[行能值用要建划]|没用)/;

/** "能吃个苹果吗": what it holds says all. */
function isPlainWish(text: string) {
  const foods = askedFoods(text);
  const rest = foods.reduce((rest, { name }) => rest.replace(name, ''), text);
  return foods.length > 0 && NOTHING_ELSE.test(rest);
}
const NOTHING_ELSE =
  /^[我今天晚上中午早现在还能可以想再吃喝来点个杯碗根块片只份颗一两三半几小了饿馋的吗不么吧呢嘛行，。,？?！!\s\d]*$/;

/** Whoever feels something hears when it wants a doctor. */
const careful = (answer: string, topic: Topic) =>
  topic !== 'complaint' || /医生|医院|急诊/.test(answer) ? answer : `${answer}${IF_IT_LASTS}`;
