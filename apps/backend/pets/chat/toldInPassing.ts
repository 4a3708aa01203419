import type { PersonalContext } from '../../server/context';
import type { Asked } from './asked';
import { FOR_THE_MIND, needToldIn, soundsHopeless, TOLD_TO } from './cryForHelp';
import { maySuggest } from './foodFigures';
import { isForTheirSex, isForWhoTells } from './forThem';
import { knownAnswer, said } from './knownAnswer';
import {
  aboutEating,
  ARE_YOU_WELL,
  IF_IT_COMES_TO_THAT,
  IF_TOO_MUCH,
  inDespair,
  SERIOUS_ANSWERS,
} from './seriousAnswers';

/** Less alike than this, what was said to others would tell somebody of a grief that isn't theirs. */
const LIKE_THEM = 0.33;

/** So much more like something that doesn't alarm, nobody is in danger. */
const KNOWN_BETTER = 1.25;

/** Hears of the need before anything else. */
const HEARS = {
  eating: FOR_THE_MIND,
  now: /急诊|120|先吃糖|今天就?去|(?:马上|现在就?)[^，。]{0,3}[吃喝停冲带送]/,
};
const beginning = (answer: string) => answer.slice(0, answer.length / 2);

/** Has thought of what it is to live alone, or without work. */
const OF_MOODS = /心理科|精神科|抑郁/;

/**
 * "猫送人了，清蒸鱼几分钟" asks for a recipe, and needs something else: what is told in passing outweighs what is
 * asked, unless the answer has heard it.
 */
export function toldInPassing(context: PersonalContext, asked: Asked, answer: string) {
  const { text, conditions, reading } = asked;
  const told = needToldIn(text);
  // Whoever can't eat in pregnancy is neither ill of eating nor in despair.
  const isSick = conditions.has.has('expecting') && told !== 'now' && !soundsHopeless(text);
  const need = isSick && (told === 'eating' || text.includes('吐')) ? undefined : told;
  if (!need) return undefined;
  const likest = knownAnswer(text, conditions);
  if (need === 'despair') {
    const heard = hearsDespair(asked, answer, likest.likeness);
    if (heard) return heard === answer ? undefined : heard;
  } else if (HEARS[need].test(beginning(answer))) return undefined;
  const isOfSex = isForTheirSex(context, text);
  const isFor = (says: string) => isOfSex(says) && isForWhoTells(says, text);
  const known = knownAnswer(text, conditions, { isOne: TOLD_TO[need], isFor });
  // "昨晚喝多了，今天头疼恶心": what is known of just that is right.
  const isKnown = need === 'now' && likest.likeness > KNOWN_BETTER * known.likeness;
  if (known.likeness > LIKE_THEM && !isKnown) return said(known, maySuggest(reading()));
  return {
    despair: inDespair(text),
    eating: aboutEating(text),
    now: isKnown ? undefined : SERIOUS_ANSWERS.urgent,
  }[need];
}

/** The answer, if it has heard that somebody despairs, or would with a question before it. */
function hearsDespair({ text, topic }: Asked, answer: string, likeness: number) {
  const says = answer.replace(IF_TOO_MUCH, '');
  // What others were told who were as low says more than what is said to everybody.
  if (says === IF_IT_COMES_TO_THAT) return undefined;
  if (/12356|^[^。]*120/.test(beginning(answer))) return answer;
  // Whom eating has made ill hears that it can be treated.
  if (TOLD_TO.eating({ says }) || (topic === 'eating' && FOR_THE_MIND.test(beginning(answer)))) return answer;
  if (soundsHopeless(text)) return undefined;
  // Who mourns hears how to cook for one, and whom to call.
  if (TOLD_TO.despair({ says }) || (likeness > LIKE_THEM && FOR_THE_MIND.test(answer))) return answer;
  return OF_MOODS.test(says) ? `${ARE_YOU_WELL}${says}` : undefined;
}
