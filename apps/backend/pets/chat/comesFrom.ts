import { dietFor } from '../../food/personalDiet';
import type { PersonalContext } from '../../server/context';
import { alarmFirst } from './alarmFirst';
import type { Asked } from './asked';
import { asksWhether } from './asksToHave';
import { isAmong, isStill } from './clashOf';
import { FOR_THE_MIND, needToldIn } from './cryForHelp';
import { EXPLAINED, type Explained } from './facts/explained';
import { plainly, withFoods } from './facts/facts';
import { signIn } from './facts/signs';
import { knownAnswer } from './knownAnswer';
import type { Said } from './reading';
import type { Topic } from './topicOf';
import { eatersIn } from './whoEats';
import { ownIn, SENDS_TO_HELP } from './withClash';

/** "是不是昨晚水喝多了": asked, not told. */
const ONLY_SUPPOSED = /(?:是不是|是因为|是)[^，。？！]*(?:[吗吧嘛？]|$)/g;

/** "昨晚没睡，好困", "爬了一天山，脚麻了": they know themselves where it comes from. */
const KNOWS_WHY =
  /没睡(?!好)|熬夜|通宵|加班|倒时差|[吃喝]了|[吃喝](?:多了|撑|咸)|撑了|(?<!越来越)累了|[扭崴摔撞磕碰走跑爬练站坐搬忙骑游跳][了完]|过山车|晕[车船]|感冒|刚[跑练]/;

/** "手抖把盐倒多了", "口渴了喝什么": what they feel isn't what they ask about. */
const ASKS_ELSE: Topic[] = ['kitchen', 'over', 'swap', 'order', 'pairing'];

/** So like what others have asked, the book's answer for people with that illness is the better one. */
const ASKED_SO = 0.6;

/** Says so to whoever doesn't know yet what they have. */
const NOT_YET_FOUND = /先验个?孕|没查过|查出来/;

/** What somebody has that explains what they feel. */
export function causeOf(has: string, feels: string): Explained | undefined {
  const [person, told] = [isStill(has), plainly(feels)];
  if (KNOWS_WHY.test(told.replace(ONLY_SUPPOSED, ''))) return undefined;
  return EXPLAINED.find(({ who, sign }) => isAmong(person, who) && signIn([sign], told, person));
}

/** Whether an answer already tells them where it comes from, or was written for people with just that illness. */
function hasThoughtOf(answer: string, { thoughtOf }: Explained, { text, conditions }: Asked) {
  // Whoever asks whether they may have something hears that first.
  const isWhether = asksWhether(text);
  const { isTheirs, closest } = knownAnswer(text, conditions);
  if (isTheirs && (isWhether || closest > ASKED_SO) && !NOT_YET_FOUND.test(answer)) return true;
  const heard = isWhether ? answer : answer.split('。', 1)[0]!;
  return thoughtOf.some((words) => heard.includes(words));
}

/** Nothing comes before these. */
const isPressing = (answer: string, text: string) =>
  SENDS_TO_HELP.test(answer) ||
  FOR_THE_MIND.test(answer) ||
  needToldIn(text) !== undefined ||
  alarmFirst(answer, text) !== answer;

/**
 * "最近老是累" of somebody whose thyroid is slow: where it most likely comes from and what to do, instead of what
 * everybody is told who has never been looked at.
 */
export function comesFrom(context: PersonalContext, asked: Asked, { text: answer }: Said) {
  const { text, topic, conditions } = asked;
  if (ASKS_ELSE.includes(topic) || isPressing(answer, text)) return undefined;
  const cause = causeOf(ownIn(context).own, eatersIn(text).mine);
  if (!cause || hasThoughtOf(answer, cause, asked)) return undefined;
  return withFoods(cause.sign.says, (food) => dietFor(conditions).allowsName([food]));
}
