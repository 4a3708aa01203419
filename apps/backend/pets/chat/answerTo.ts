import type { PersonalContext } from '../../server/context';
import { alarmFirst } from './alarmFirst';
import { allergyIn } from './allergyIn';
import { alsoMeant, inFewWords, inPassing } from './alsoMeant';
import { type Asked, askedOf } from './asked';
import { askedBefore, NEEDS_HELP, OF_THEIR_DAYS } from './askedBefore';
import { choose } from './choose';
import { comesFrom } from './comesFrom';
import { fromDiary } from './diary/fromDiary';
import { everyday } from './everyday';
import { harmOffered } from './facts/offered';
import { maySuggest } from './foodFigures';
import { isForThem } from './forThem';
import { help } from './help';
import { knownAnswer, SAME, said } from './knownAnswer';
import { noFasting, slower, starving, thinner } from './lessWeight';
import { OF_BODY } from './ownAnswers';
import type { Question, Said } from './reading';
import { soundsLikeIt } from './soundsLikeIt';
import { toBeSeen } from './toBeSeen';
import { toldInPassing } from './toldInPassing';
import { isSerious } from './topicOf';
import { ADVISES_NOTHING } from './withCare';
import { withClash } from './withClash';

/**
 * What the companion says. What others have asked just so has its answer in the book. Else whoever needs help gets it
 * first; then comes what somebody like them mustn't have, what only their own days tell, and what is known to everybody.
 */
export function answerTo(context: PersonalContext, question: Question): Said {
  const asked = askedOf(context, question);
  const { text, conditions } = asked;
  const said =
    noFasting(asked) ??
    starving(context, asked) ??
    thinner(context, asked) ??
    (isNoRecord(asked) ? undefined : fromDiary(context, asked)) ??
    soundsLikeIt(asked) ??
    choose(context, asked) ??
    askedBefore(context, asked) ??
    help(context, asked) ??
    slower(context, asked) ??
    everyday(asked);
  const needed = toldInPassing(context, asked, said.text);
  if (needed) return { text: needed };
  const allergy = allergyIn(said.text, text, conditions);
  if (allergy) return { text: allergy };
  const clash = withClash(context, asked, said);
  if (clash && clash !== said.text) return { text: clash };
  const cause = comesFrom(context, asked, said);
  const says = cause ?? said.text;
  const harm = harmOffered(says, [asked.told, ...conditions.notes].join(' '));
  const answer = `${toBeSeen(context, text, says)}${alarmFirst(says, text)}${harm ?? ''}`;
  if (cause) return { text: answer };
  return { ...said, text: `${answer}${said.isAll || clash ? '' : besides(answer, asked)}` };
}

/** "昨天喝了几瓶啤酒，今早大脚趾又红又肿" has been asked, and nobody wanted the bottles counted. */
function isNoRecord({ text, conditions }: Asked) {
  const { closest, subject } = knownAnswer(text, conditions);
  // "晚上回家晚了吃什么" asks for no record either.
  return (closest > ASKED_SO && OF_BODY.includes(subject)) || (closest >= SAME && !OF_THEIR_DAYS.test(text));
}
const ASKED_SO = 0.6;

/** What they may have meant as well. */
function besides(answer: string, asked: Asked) {
  const { text, topic, conditions, cards } = asked;
  if (cards.length || ADVISES_NOTHING.includes(topic) || NEEDS_HELP.includes(topic)) return '';
  const reading = asked.reading();
  const found = alsoMeant(text, answer, conditions, isForThem(reading));
  // Whoever asks for what they are allergic to isn't told in the same breath how often others have it.
  const isLeftOut = asked.ruledOut.some(({ because }) => because.startsWith('对'));
  if (isLeftOut && !found?.says.includes('过敏')) return '';
  const says = found && inPassing(said(found, maySuggest(reading)), !isSerious(topic));
  return says ? `\n\n也许你还想问“${inFewWords(found, text)}”：${says}` : '';
}
