/*
 * Answers an everyday question about food from what is already known, fitted to who asks. The
 * question is matched twice, against all known answers and against those for this person, and the
 * better usable match is kept. A question whether something may be had, or one turned into that by
 * a refusal or the table, goes to mayHave with these matches as material. Any other gets an answer
 * of its own topic or the known one, mostly through withCare.
 */
import type { Asked } from './asked';
import { isOfTheSame } from './askedBefore';
import { askedFoods } from './askedFoods';
import { asksWhether } from './asksToHave';
import { careful } from './careful';
import { mayHave } from './foodAnswer';
import { isCard } from './foodCards';
import { eats, isFor, maySuggest } from './foodFigures';
import { isForThem } from './forThem';
import { answerMeant, asksOtherThan, isTelling, knownAnswer, said, SAME } from './knownAnswer';
import { asksForOwn, ownAnswer } from './ownAnswers';
import { wantsJustThis } from './questionMeant';
import type { Said } from './reading';
import { isRefused, suitsOf } from './refused';
import { SHORT } from './seriousAnswers';
import { isSerious } from './topicOf';
import { ADVISES_NOTHING, withCare } from './withCare';

/** What is less alike than so much of the best is about something else. */
const SAME_MATTER = 0.7;

/** So much like it what others have told is. */
const TOLD_ALIKE = 0.33;

export function everyday(asked: Asked): Said {
  const { text, conditions } = asked;
  const reading = asked.reading();
  const maySay = maySuggest(reading);
  const forThem = { isFor: isForThem(reading) };
  const alike = knownAnswer(text, conditions);
  const theirs = knownAnswer(text, conditions, forThem);
  // Rather the right answer with a word of care than one about something else, but none that proposes what harms.
  const isHarmless = isFor(alike.says, eats(reading, true));
  // With a best likeness of 0.9 the bar is 0.63: a personal match of 0.6 gives way to the general
  // one if that is harmless, one of 0.65 stays.
  const whole = theirs.likeness < alike.likeness * SAME_MATTER && isHarmless ? alike : theirs;
  const known = whole === alike ? alike : answerMeant(text, conditions, forThem);
  const answer = isTelling(known, text) ? said(known, maySay) : undefined;
  // Of a long story a table hears a single word.
  const isTold = text.length > SHORT && known.likeness > TOLD_ALIKE;
  const isOfTable =
    !isTold && !isSerious(asked.topic) && asksWhether(text) && suitsOf(asked)?.other !== undefined;
  // From here on topic may differ from asked.topic, and that difference alone opens the branch
  // below.
  const topic = isRefused(asked) || isOfTable ? 'may' : asked.topic;
  const wantsOwn = asksForOwn(text, topic, known);
  if (!asksOtherThan(text) && (topic !== asked.topic || wantsJustThis(text, topic))) {
    const isPlain = isPlainWish(text);
    const isOnCard = asked.cards.length > 0 && text.length <= SHORT;
    const isOfAnother = isPlain || isOnCard || wantsOwn || !isOfTheSame(known, text);
    const beside = knownAnswer(text, conditions, { ...forThem, isOne: (block) => !isCard(block) });
    const { text: says } = mayHave(reading, {
      known: isOfAnother ? undefined : answer,
      alike: answer ?? (isHarmless ? said(alike, maySay) : undefined),
      ofMore: { asks: beside.asks, says: said(beside, maySay) },
      isPlain,
      isTheirs: known.isTheirs,
      isOfMore: !asked.cards.length,
      isJustThat: known.likeness >= SAME,
    });
    // Care goes by the topic first found, since topic may have become 'may' by now.
    return { text: careful(says, asked.topic) };
  }
  const own = ownAnswer(topic, reading);
  // A known answer that tells enough goes before the topic's own, unless the question wants the
  // latter.
  if (own && (!answer || wantsOwn))
    return ADVISES_NOTHING.includes(topic) ? own(reading) : withCare(own(reading), topic, reading);
  const says = answer ?? said(alike, maySay);
  return withCare({ text: says }, topic, reading, answer !== undefined && known.isTheirs);
}

/** "能吃个苹果吗": what it holds says all. */
function isPlainWish(text: string) {
  const foods = askedFoods(text);
  const rest = foods.reduce((rest, { name }) => rest.replace(name, ''), text);
  // An empty rest matches too, so a bare food name is a plain wish; without a food, "能吃吗" would
  // pass as one.
  return foods.length > 0 && NOTHING_ELSE.test(rest);
}

const NOTHING_ELSE =
  /^[我今天晚上中午早现在还能可以想再吃喝来点个杯碗根块片只份颗一两三半几小了饿馋的吗不么吧呢嘛行，。,？?！!\s\d]*$/;
