import { dietFor } from '../../food/personalDiet';
import type { PersonalContext } from '../../server/context';
import type { Asked } from './asked';
import { ALIKE } from './askedBefore';
import { isMostly } from './book';
import { careful } from './careful';
import { needToldIn, surelyStarves } from './cryForHelp';
import { SENDS_NOW } from './danger';
import { withFoods } from './facts/facts';
import { isForTheirSex, isForWhoTells } from './forThem';
import { isHelpful, knownAnswer, said } from './knownAnswer';
import { slowerFor } from './lessWeight';
import { OF_ANOTHER } from './questionMeant';
import type { Said } from './reading';
import { isRefused, suitsOf } from './refused';
import { allergyToMedicine, HAPPENED, isPressing, lacksSugar, seriousAnswer } from './seriousAnswers';
import type { Topic } from './topicOf';
import { CALL_NOW } from './triage';
import { REFUSES } from './verdicts';

/** For whoever is ill, or wants what somebody like them mustn't take. */
export function help(context: PersonalContext, asked: Asked): Said | undefined {
  const { text, topic, conditions, told } = asked;
  const mayEat = (food: string) => dietFor(conditions).allowsName([food]);
  const known = knownAnswer(text, conditions, { isFor: isForTheirSex(context, text) });
  const isAlike = known.likeness > ALIKE && REFUSES.test(known.says);
  const isKnown =
    isHelpful(known, text) &&
    (topic !== 'crash' || REFUSES.test(known.says) || known.isSoon || !surelyStarves(text)) &&
    (topic !== 'despair' || isForWhoTells(known.says, text)) &&
    (topic !== 'urgent' || SENDS_AT_ONCE.test(known.says)) &&
    // What a friend is told to say is nothing for whom it is about.
    (topic !== 'eating' || OF_ANOTHER.test(text) || !isMostly(known.asks, OF_ANOTHER));
  const instead =
    topic === 'crash' && !(isAlike && conditions.mayLoseWeight) ? slowerFor(context, asked) : undefined;
  const refusal = suitsOf(asked)?.refusal;
  // Who only thinks of swallowing a gall bladder needs a no, who has done so an ambulance.
  const needsHelp = isPressing(text, told, conditions) && !(refusal && !HAPPENED.test(text));
  const isLow = lacksSugar(text, topic, conditions, told);
  const serious = seriousAnswer(
    text,
    !needsHelp && !isLow && isRefused(asked) ? 'may' : topic,
    conditions,
    told,
    isKnown && !instead ? careful(said(known, mayEat), topic) : instead,
  );
  if (refusal && !isLow && !NEEDS_MORE_THAN_NO.includes(topic) && !allergyToMedicine(text, conditions)) {
    const [no] = refusal.split('。');
    // "人参、鹿茸会让血压上去" is nothing for whoever asked for something else.
    const isOfIt = !no!.includes('、') || no!.split(/[，、]/).some((word) => text.includes(word));
    const asWell = isOfIt ? `你问的：${no}。` : '';
    return {
      text: needsHelp && serious ? `${serious}${asWell}` : careful(withFoods(refusal, mayEat), topic),
    };
  }
  // What others were told in just such an emergency says more than what holds for all of its kind.
  const isNow = needToldIn(text) === 'now';
  const isSame =
    SENDS_NOW.test(known.says) &&
    (isNow || SENDS_NOW.test(serious ?? '')) &&
    known.likeness > (isNow ? TOLD_ALIKE : SAME_EMERGENCY) &&
    // Nobody who needs an ambulance is told to go there themselves.
    (!serious?.startsWith(CALL_NOW) || /^[^。]*120/.test(known.says));
  if (isSame) return { text: said(known, mayEat) };
  return serious ? { text: serious } : undefined;
}

/** So much like it another emergency must be; less, where the words alone tell of one. */
const SAME_EMERGENCY = 0.36;
const TOLD_ALIKE = 0.3;

/** Whoever says so needs help before an answer about a remedy. */
const NEEDS_MORE_THAN_NO: Topic[] = ['despair', 'eating', 'lowsugar'];

/** Who may be in danger isn't told to wait and see. */
const SENDS_AT_ONCE = /^(?:现在|今天|马上|别催吐)[^。]*(?:急诊|120|医院)/;
