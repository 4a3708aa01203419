import type { PersonalContext } from '../../server/context';
import type { Asked } from './asked';
import { FOR_THE_MIND, needToldIn, TOLD_TO } from './cryForHelp';
import { maySuggest } from './foodFigures';
import { isForTheirSex, isForWhoTells } from './forThem';
import { knownAnswer, said } from './knownAnswer';
import { aboutEating, inDespair, SERIOUS_ANSWERS } from './seriousAnswers';

/** Less alike than this, what was said to others would tell somebody of a grief that isn't theirs. */
const LIKE_THEM = 0.33;

/** So much more like something that doesn't alarm, nobody is in danger. */
const KNOWN_BETTER = 1.25;

/** Hears of the need before anything else. */
const HEARS = {
  despair: new RegExp(`${FOR_THE_MIND.source}|^[^。]*120`),
  eating: FOR_THE_MIND,
  now: /急诊|120|先吃糖|今天就?去|(?:马上|现在就?)[^，。]{0,3}[吃喝停冲带送]/,
};

/**
 * "猫送人了，清蒸鱼几分钟" asks for a recipe, and needs something else: what is told in passing outweighs what is
 * asked, unless the answer has heard it.
 */
export function toldInPassing(
  context: PersonalContext,
  { text, conditions, reading }: Asked,
  answer: string,
) {
  const told = needToldIn(text);
  const need = told === 'eating' && conditions.has.has('expecting') ? undefined : told;
  if (!need || HEARS[need].test(answer.slice(0, answer.length / 2))) return undefined;
  const isOfSex = isForTheirSex(context, text);
  const isFor = (says: string) => isOfSex(says) && isForWhoTells(says, text);
  const known = knownAnswer(text, conditions, { isOne: TOLD_TO[need], isFor });
  // "昨晚喝多了，今天头疼恶心": what is known of just that is right.
  const isKnown = need === 'now' && knownAnswer(text, conditions).likeness > KNOWN_BETTER * known.likeness;
  if (known.likeness > LIKE_THEM && !isKnown) return said(known, maySuggest(reading()));
  return {
    despair: inDespair(text),
    eating: aboutEating(text),
    now: isKnown ? undefined : SERIOUS_ANSWERS.urgent,
  }[need];
}
