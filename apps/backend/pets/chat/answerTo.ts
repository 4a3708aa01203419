import { conditionsFor, type Conditions } from '../../body/conditions';
import { conditionsOf, healthProfile } from '../../body/healthProfile';
import { dietFor } from '../../food/personalDiet';
import type { PersonalContext } from '../../server/context';
import { alarmFirst } from './alarmFirst';
import { alsoMeant, inFewWords } from './alsoMeant';
import { askedFoods } from './askedFoods';
import type { Block } from './book';
import { SENDS_NOW } from './cryForHelp';
import { factAbout, withFoods } from './facts/facts';
import { MEDICINES } from './facts/medicines';
import { NO_FASTING, NOT_NOW } from './facts/notNow';
import { harmOffered } from './facts/offered';
import { mayHave, SPOILT, VERDICT, wantedCards, wantedIn } from './foodAnswer';
import { isOnCards } from './foodCards';
import { eats, isFor, maySuggest } from './foodFigures';
import { asksOtherThan, isHelpful, isTelling, knownAnswer, SAME, said, type Found } from './knownAnswer';
import { besideLeftOut, leftOutBy, ofThemselves } from './leftOut';
import { measuredValue } from './measuredValue';
import { MEDICINE } from './medicineNames';
import { asksForOwn, OWN_ANSWERS } from './ownAnswers';
import { ownRecords } from './ownRecords';
import {
  asksWhether,
  isMostly,
  mayMeanFood,
  namesJustFood,
  OF_ANOTHER,
  topicMeant,
  wantsJustThis,
  wantsLess,
  wishesFor,
} from './questionMeant';
import { readDays, toldWith, type Question, type Reading, type Said } from './reading';
import {
  allergyToMedicine,
  HAPPENED,
  IN_DANGER,
  isPressing,
  lacksSugar,
  seriousAnswer,
  SHORT,
  SIGN,
} from './seriousAnswers';
import { suitOf } from './suitOf';
import { matterOf } from './theirs';
import { isSerious, type Topic } from './topicOf';
import { tooLightFor, tooThin } from './weightAnswer';
import { ADVISES_NOTHING, withCare } from './withCare';

/**
 * What the companion says. What others have asked just so has its answer in the book. Else whoever needs help gets it
 * first; then comes what somebody like them mustn't have, what only their own days tell, and what is known to everybody.
 */
export function answerTo(context: PersonalContext, question: Question): Said {
  const { text } = question;
  const conditions = withoutMoods(context, text);
  const meant = topicMeant(text, conditions);
  const cards =
    mayMeanFood(text, meant) && wishesFor(text) && !MEDICINE.test(text) && !asksOtherThan(text)
      ? wantedCards(text)
      : [];
  // "胃溃疡能吃蒜薹吗" asks for the garlic shoots.
  const isOfFood =
    cards.length > 0 &&
    ['complaint', 'medicine'].includes(meant) &&
    !SIGN.test(text) &&
    !measuredValue(text)?.isOff;
  const topic = isOfFood && !knownAnswer(text, conditions).isSoon ? 'may' : meant;
  const asked: Asked = {
    cards,
    text,
    topic,
    conditions,
    told: toldWith(text, conditions),
    ruledOut: dietFor(conditions).ruledOut(askedFoods(text).map(({ food }) => food.name)),
    reading: () => readDays(context, question, conditions),
  };
  const said =
    ownRecords(text, asked.reading) ??
    noFasting(asked) ??
    thinner(context, asked) ??
    askedBefore(context, asked) ??
    help(context, asked) ??
    slower(context, asked) ??
    everyday(asked);
  const harm = harmOffered(said.text, [asked.told, ...conditions.notes].join(' '));
  const answer = `${alarmFirst(said.text, text)}${harm ?? ''}`;
  return { ...said, text: `${answer}${besides(answer, asked)}` };
}

/** What they may have meant as well. */
function besides(answer: string, { text, topic, conditions, cards, reading }: Asked) {
  if (cards.length || ADVISES_NOTHING.includes(topic) || NEEDS_HELP.includes(topic)) return '';
  return alsoMeant(text, answer, !isSerious(topic), conditions, isForThem(reading()))
    .map((found) => `\n\n也许你还想问“${inFewWords(found, text)}”：${said(found, maySuggest(reading()))}`)
    .join('');
}

/** "不敢喝豆浆，能喝吗": what a question says that they don't eat is an allergy only if it harms them. */
function withoutMoods(context: PersonalContext, text: string): Conditions {
  const told = conditionsOf(context, ofThemselves(text).replace(ASKED_WHETHER, ''));
  if (HARMS_THEM.test(text)) return told;
  const own = new Set(conditionsOf(context).avoids.map(({ food }) => food));
  return { ...told, avoids: told.avoids.filter(({ food, because }) => because || own.has(food)) };
}
const HARMS_THEM = /过敏|不耐|一[吃喝碰]|[吃喝][^，。？！]{0,6}就|疹|[痒肿]/;

function noFasting({ text, told }: Asked): Said | undefined {
  const no = wantsLess(text, 'complaint') ? factAbout(told, NO_FASTING) : undefined;
  return no ? { text: no } : undefined;
}

const THINKS_FAT = /想[到要] ?\d{2}|目标 ?\d{2}|还差[^，。]{0,3}斤|腿(?:还是?|有点|太)?粗|显胖/;

function thinner(context: PersonalContext, { text, topic, conditions }: Asked): Said | undefined {
  const wantsThat =
    conditions.isThin &&
    !conditions.isGrowing &&
    (wantsLess(text, topic) || THINKS_FAT.test(text)) &&
    !OF_ANOTHER.test(text);
  const no = wantsThat && !IN_DANGER.test(text) ? tooThin(healthProfile(context)) : undefined;
  return no ? { text: no } : undefined;
}

interface Asked {
  text: string;
  topic: Topic;
  conditions: Conditions;
  /** The question, and what is with the person. */
  told: string;
  /** Of what they ask to have. */
  cards: Block[];
  /** What their diet forbids of the foods that they name. */
  ruledOut: ReturnType<ReturnType<typeof dietFor>['ruledOut']>;
  reading: () => Reading;
}

/** From here on two questions mean the same. */
const CLOSE = 0.4;
/** From here on they are about the same. */
const ALIKE = 0.3;
/** A long story is never much like another, and names foods that it isn't about. */
const STORY_LENGTH = 24;
const STORY = 0.22;
/** So much like it that it outweighs what tables say of a food in the question. */
const SURELY = 0.36;
const FORBIDS = /^(?:不行|不能|千万|先?别)/;
/** A yes to somebody else isn't one to everybody; a no, or what to do, is. */
const PERMITS = /^(?:可以|能[吃喝]|行[，。]|没事|没问题|[吃喝]吧|放心|照常|偶尔)/;

function askedBefore(
  context: PersonalContext,
  { text, topic, conditions, told, cards, ruledOut, ...asked }: Asked,
) {
  if (IN_DANGER.test(text) || lacksSugar(text, topic, conditions, told)) return undefined;
  const book = knownAnswer(text, conditions);
  const isOfThem = asksWhether(text) || wantsJustThis(text, topic) || MEDICINE.test(text);
  const suits = suitsOf({ text, topic, conditions });
  const isAllowed =
    book.isTheirs || (book.likeness >= CLOSE && isWell(context))
      ? book.likeness > SURELY || FORBIDS.test(book.says) || !FORBIDS.test(suits?.named ?? '')
      : !ruledOut.length && !suits?.named && !suits?.other && speaksTo(context, text, book);
  const tellsWhether = topic !== 'may' || VERDICT.test(book.says);
  const isSaidToThem =
    !isOfThem || (tellsWhether && (isAllowed || (text.length > SHORT && !PERMITS.test(book.says))));
  // What alarms by its words alone may be known to be harmless, but not what alarms by who says it: "发烧" in chemotherapy.
  const isKnownToBeHarmless = () =>
    book.closest >= SAME && (book.isTheirs || isPressing(text, text, { ...conditions, notes: [] }));
  // "阿莫西林，就喝啤酒行吗", while the profile also names metronidazole.
  const isHarmedByDrink =
    DRINK.test(text) && !FORBIDS.test(book.says) && FORBIDS.test(factAbout(told, MEDICINES) ?? '');
  const isSafe =
    !isHarmedByDrink &&
    !allergyToMedicine(text, conditions) &&
    (!isPressing(text, told, conditions) || isKnownToBeHarmless());
  const isOfThin = conditions.isThin && !book.saidWith.includes('偏瘦');
  const wantsTooMuch = wantsLess(text, topic) && !conditions.mayLoseWeight && (!book.isTheirs || isOfThin);
  const least =
    text.length > SHORT && !NEEDS_HELP.includes(topic) && (topic !== 'crash' || REFUSES.test(book.says))
      ? STORY
      : isForPeopleLikeThem(context, text, topic, book)
        ? ALIKE
        : CLOSE;
  // "能生吞鱼胆吗" asks before it has happened.
  const isTooLate = SENDS_NOW.test(book.says) && asksWhether(text) && !HAPPENED.test(text);
  // Whoever asks in few words asks for just that food.
  const isOnCard = cards.length > 0 && (book.subject === 'cards' || text.length <= SHORT);
  // What suits the pregnant may be too sweet for some.
  const isTooSweet =
    conditions.has.has('expecting') &&
    conditions.has.has('diabetes') &&
    PERMITS.test(book.says) &&
    !isMostly(book.asks, /糖/);
  // An allergy is no matter of amounts.
  const isLeftOut =
    PERMITS.test(book.says) &&
    !isMostly(book.asks, /过敏|不耐/) &&
    ruledOut.some(({ because }) => !isOnCards(because));
  // "透析能吃樱桃吗" isn't told of star fruit.
  const isOfOthers =
    cards.length > 0 && !cards.some(({ asks: [name = ''] }) => book.asks.some((ask) => ask.includes(name)));
  if (
    book.likeness < least ||
    isOfOthers ||
    isLeftOut ||
    isTooSweet ||
    isTooLate ||
    isOnCard ||
    !isOfTheSame(book, text) ||
    !isSaidToThem ||
    !isSafe ||
    wantsTooMuch
  )
    return undefined;
  if (asksForOwn(text, topic, book)) return undefined;
  const reading = asked.reading();
  if (!isForThem(reading)(book.says, book)) return undefined;
  return withCare({ text: careful(said(book, maySuggest(reading)), topic) }, topic, reading, book.isTheirs);
}

/** Of whom nothing is known but what they ask, and that the book has heard, too. */
function isWell(context: PersonalContext) {
  const { has, unknown, notes, avoids } = conditionsOf(context);
  return !has.size && !unknown.length && !notes.length && !avoids.length;
}

/** To them nobody says what is only about the same. */
const NEEDS_HELP: Topic[] = ['urgent', 'lowsugar', 'despair', 'eating'];

/** What was written for people with just that illness need only be about the same, but never a recipe for a "may I". */
const isForPeopleLikeThem = (context: PersonalContext, text: string, topic: Topic, book: Found) =>
  book.isTheirs &&
  !NEEDS_HELP.includes(topic) &&
  !measuredValue(text)?.isAlarming &&
  (!asksWhether(text) || book.asks.filter(asksWhether).length * 2 > book.asks.length) &&
  speaksTo(context, text, book);

/** What they hold is proposed; how something is cooked or kept proposes none of it. */
const PROPOSES = ['meals', 'weight'];

/**
 * An answer proposes nothing that they don't eat, nor what an illness speaks against; of what they ask for it may
 * speak. What was written for people with that illness has thought of it.
 */
function isForThem(reading: Reading) {
  const { text } = reading.question;
  const [mayEver, maySay, mayDespite] = [eats(reading), maySuggest(reading), eats(reading, true)];
  const isIll = reading.conditions.has.size > 0;
  // Who is allergic to shrimps may still ask how to store them.
  const isAsked = (food: string) => text.includes(food) && (isIll || !leftOutBy(text).length);
  const isOfSex = isForTheirSex(reading.context, text);
  return (says: string, { isTheirs, subject, asks }: Pick<Found, 'isTheirs' | 'subject' | 'asks'>) => {
    if (reading.conditions.isThin && TELLS_TO_LOSE.test(says)) return false;
    // What was written for people with an allergy names what to leave.
    if (isTheirs && isMostly(asks, /过敏/)) return isOfSex(says);
    const may = isTheirs || !PROPOSES.includes(subject) ? mayDespite : isIll ? maySay : mayEver;
    // A no to sesame paste names the peanuts in it.
    const proposes = FORBIDS.test(says) ? says.slice(says.indexOf('。') + 1) : says;
    return isOfSex(says) && isFor(proposes, (food) => isAsked(food) || may(food));
  };
}

/** Nobody thin is told so. */
const TELLS_TO_LOSE = /(?:一个月|一周|每周)[^，。]{0,4}(?:掉|轻|减|瘦)|[饭馍]少半|饭减|减掉/;

const OF_MEN = /前列腺|睾丸|龟头|包皮|阴茎/;
const OF_WOMEN = /怀孕|孕妇|月经|例假|子宫|卵巢|阴道|白带|痛经|宫颈|妇科/;
const A_MAN = /男|爸|爹|爷|公公|岳父|老公|丈夫|儿子|叔|舅|哥|弟|他/;
const A_WOMAN = /女|妈|娘|婆|奶奶|老婆|媳妇|妻|闺女|姐|妹|姨|嫂|她/;

/** Nobody is told of what only the others can have, unless they ask for one of them. */
function isForTheirSex(context: PersonalContext, text: string) {
  const { gender } = healthProfile(context);
  const [ofOthers, another] = gender === 'male' ? [OF_WOMEN, A_WOMAN] : [OF_MEN, A_MAN];
  const mayBe = !gender || gender === 'other' || another.test(text) || ofOthers.test(text);
  return (says: string) => mayBe || !ofOthers.test(says.split('。', 1)[0]!);
}

const DRINK = /酒(?![精店席楼窝])/;

/** An answer about lunch tells nothing of the egg in it; the less alike it is, the more it has to be about the egg. */
function isOfTheSame({ asks, likeness, says, isTheirs }: Found, text: string) {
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

/** Whether all that is with somebody is spoken of in the question, or in the answer and the ways to ask for it. */
function speaksTo(context: PersonalContext, text: string, { saidWith, isTheirs, asks }: Found) {
  const { has, unknown } = conditionsOf(context);
  const named = conditionsFor({}, { today: context.today(), asked: [text, ...asks].join('，') }).has;
  return (
    (!unknown.length || isTheirs) &&
    [...has].every((matter) => named.has(matter) || saidWith.some((who) => matterOf(who) === matter))
  );
}

/** For whoever is ill, or wants what somebody like them mustn't take. */
function help(context: PersonalContext, asked: Asked): Said | undefined {
  const { text, topic, conditions, told } = asked;
  const mayEat = (food: string) => dietFor(conditions).allowsName([food]);
  const known = knownAnswer(text, conditions, { isFor: isForTheirSex(context, text) });
  const isAlike = known.likeness > ALIKE && (known.subject === 'weight' || REFUSES.test(known.says));
  const isKnown =
    isHelpful(known, text) &&
    (topic !== 'crash' || REFUSES.test(known.says) || known.isSoon || isAlike) &&
    (topic !== 'urgent' || SENDS_AT_ONCE.test(known.says)) &&
    // What a friend is told to say is nothing for whom it is about.
    (topic !== 'eating' || OF_ANOTHER.test(text) || !isMostly(known.asks, OF_ANOTHER));
  const instead =
    topic === 'crash' && !(isAlike && conditions.mayLoseWeight) ? slowerFor(context, asked) : undefined;
  const refusal = suitsOf(asked)?.refusal;
  // Who only thinks of swallowing a gall bladder needs a no, who has done so an ambulance.
  const needsHelp = isPressing(text, told, conditions) && !(refusal && !HAPPENED.test(text));
  const serious = seriousAnswer(
    text,
    !needsHelp && isRefused(asked) ? 'may' : topic,
    conditions,
    told,
    isKnown && !instead ? careful(said(known, mayEat), topic) : instead,
  );
  if (refusal && !NEEDS_MORE_THAN_NO.includes(topic) && !allergyToMedicine(text, conditions)) {
    const [no] = refusal.split('。');
    return { text: needsHelp && serious ? `${serious}你问的：${no}。` : careful(refusal, topic) };
  }
  return serious ? { text: serious } : undefined;
}

/** What tables say of foods and remedies to somebody with all that is with them. */
function suitsOf({ text, topic, conditions }: Pick<Asked, 'text' | 'topic' | 'conditions'>) {
  const wanted = wantedIn(text);
  const isIll = conditions.unknown.length > 0 || conditions.has.size > 0;
  return asksWhether(text) || wantsJustThis(text, topic) || (isIll && namesJustFood(text))
    ? suitOf(wanted, conditions, toldWith(wanted, conditions))
    : undefined;
}

/** Whether they ask for something of which their diet or a table speaks. */
function isRefused(asked: Asked) {
  const suits = mayMeanFood(asked.text, asked.topic) ? suitsOf(asked) : undefined;
  return suits !== undefined && (suits.named !== undefined || asked.ruledOut.length > 0);
}

/** For whom it isn't the time to lose weight, or not so much. */
function slower(context: PersonalContext, asked: Asked): Said | undefined {
  const { text, topic, conditions } = asked;
  const tooLight = tooLightFor(healthProfile(context), text);
  if (tooLight) return { text: tooLight };
  if (!wantsLess(text, topic) || conditions.mayLoseWeight) return undefined;
  const known = knownAnswer(text, conditions);
  if (isTelling(known, text) && (known.isSoon || isOfThem(known, conditions))) return undefined;
  return { text: slowerFor(context, asked) ?? NOT_LESS };
}

/** "胃癌术后怎么长肉", "老师说我胖，我不想吃早饭": it was written for people like them. */
const isOfThem = ({ isTheirs, asks }: Found, { isGrowing }: Conditions) =>
  isTheirs || (isGrowing && isMostly(asks, OF_A_CHILD));
const OF_A_CHILD = /孩|娃|崽|儿子|女儿|闺女|学生|[初高][中一二三]|老师|早熟/;

/** Why somebody like them mustn't lose weight so, or so much. */
function slowerFor(context: PersonalContext, { text, topic, told, conditions }: Asked) {
  const tooLight = tooLightFor(healthProfile(context), text);
  const notNow = factAbout(told.replace(/没有?怀[孕上]/g, ''), NOT_NOW);
  const mayEat = (food: string) => dietFor(conditions).allowsName([food]);
  const no = topic === 'crash' ? '不建议这样减' : '不建议现在减';
  return tooLight ?? (notNow && `${no}。${withFoods(notNow, mayEat)}`);
}

/** What is less alike than so much of the best is about something else. */
const SAME_MATTER = 0.7;

function everyday(asked: Asked): Said {
  const { text, conditions } = asked;
  const reading = asked.reading();
  const maySay = maySuggest(reading);
  const forThem = { isFor: isForThem(reading) };
  const alike = knownAnswer(text, conditions);
  const theirs = knownAnswer(text, conditions, forThem);
  // Rather the right answer with a word of care than one about something else, but none that proposes what harms.
  const isHarmless = isFor(alike.says, eats(reading, true));
  const whole = theirs.likeness < alike.likeness * SAME_MATTER && isHarmless ? alike : theirs;
  const known = whole.likeness >= CLOSE ? whole : knownAnswer(besideLeftOut(text), conditions, forThem);
  const answer = isTelling(known, text) ? said(known, maySay) : undefined;
  const isOfTable = !isSerious(asked.topic) && asksWhether(text) && suitsOf(asked)?.other !== undefined;
  const topic = isRefused(asked) || isOfTable ? 'may' : asked.topic;
  const wantsOwn = asksForOwn(text, topic, known);
  if (!asksOtherThan(text) && (topic !== asked.topic || wantsJustThis(text, topic))) {
    const isPlain = isPlainWish(text);
    const isOnCard = asked.cards.length > 0 && text.length <= SHORT;
    const isOfAnother = isPlain || isOnCard || wantsOwn || !isOfTheSame(known, text);
    const { text: says } = mayHave(reading, {
      known: isOfAnother ? undefined : answer,
      alike: answer ?? (isHarmless ? said(alike, maySay) : undefined),
      isPlain,
      isTheirs: known.isTheirs,
      isJustThat: known.likeness >= SAME,
    });
    return { text: careful(says, asked.topic) };
  }
  const own = OWN_ANSWERS[topic];
  if (own && (!answer || wantsOwn))
    return ADVISES_NOTHING.includes(topic) ? own(reading) : withCare(own(reading), topic, reading);
  const says = answer ?? said(alike, maySay);
  return withCare({ text: says }, topic, reading, answer !== undefined && known.isTheirs);
}

/** "睡前吃不吃苹果" doesn't say that they leave it, "糖尿病不能吃西瓜吗" doesn't say that somebody does without it, nor "是糖尿病吗" or "胀得像怀孕" that they have it. */
const ASKED_WHETHER =
  /[吃喝]不[吃喝]|(?:算不算|是不是|不算|不是|没有?)(?:糖尿病|高血压|痛风|脂肪肝)|有糖尿病还是没有|是?(?:不是)?过敏了?[吗么]|尿酸\D{0,2}[3-9]\d\d(?!.*(?<![没不冇][有过]?)[疼痛](?!风))|会(?:得|不会)?(?:糖尿病|高血压|痛风|脂肪肝)(?=[吗么嘛不])|像怀孕|(?:冲淡|稀释)胃酸|怀孕似的|[是算得](?:不是)?(?:糖尿病|高血压|痛风|脂肪肝)(?=了?[吗么嘛不没])|没有?怀[孕上]|(?:血糖|糖化|空腹|[饭餐]后)[^，。？]*?[\d.]+(?=[^。？]*(?:糖尿病|正常|偏?高[吗不么]|算高|要紧|怎么回事))|(?:空腹)?血糖(?:[3-6](?:\.\d+)?(?![\d.])|\d+(?:\.\d+)?(?=[^。]*糖尿病[吗么嘛]))|血糖[\d.]+(?=[算是]?(?:偏?高|正常)[吗么嘛不])|伤肾(?=[吗么嘛不])|(?<=能)不能|(?<=可)不可以|(?:没说)?不(?:能|可以)(?=[吃喝][^，。？]*(?:[吗么吧？]|$))|[说讲传][^，。？！]{0,8}(?:不能|不可以|别)[吃喝][^，。？！]*/g;

/** Whoever says so needs help before an answer about a remedy. */
const NEEDS_MORE_THAN_NO: Topic[] = ['despair', 'eating', 'lowsugar'];
const IF_IT_LASTS = '不舒服一直不好或者越来越重，就找医生看看。';

const NOT_LESS =
  '按你现在的身体情况不适合减重，先吃够三餐。要是一直在变轻，或者总觉得自己胖，找医生聊聊会好很多。';

/** Who may be in danger isn't told to wait and see. */
const SENDS_AT_ONCE = /^(?:现在|今天|马上|别催吐)[^。]*(?:急诊|120|医院)/;

const REFUSES = /^[^。]*?(?:别|不[行能值用要建划]|没用|停)/;

/** "能吃个苹果吗": what it holds says all. */
function isPlainWish(text: string) {
  const foods = askedFoods(text);
  const rest = foods.reduce((rest, { name }) => rest.replace(name, ''), text);
  return foods.length > 0 && NOTHING_ELSE.test(rest);
}
const NOTHING_ELSE =
  /^[我今天晚上中午早现在还能可以想再吃喝来点个杯碗根块片只份颗一两三半几小了饿馋的吗不么吧呢嘛行，。,？?！!\s\d]*$/;

/** Whoever feels something hears when it wants a doctor, and that a ward is in a hospital. */
function careful(answer: string, topic: Topic) {
  if (topic !== 'complaint' || /医生|医院|急诊/.test(answer)) return answer;
  const named = answer.replace(/去(?=[^，。；、]{1,8}科(?!学))/, '去医院');
  return named === answer ? `${answer}${IF_IT_LASTS}` : named;
}
