import { type Conditions, leastBodyMassIndex } from '../../body/conditions';
import { healthProfile } from '../../body/healthProfile';
import { dietFor } from '../../food/personalDiet';
import type { PersonalContext } from '../../server/context';
import type { Asked } from './asked';
import { type Block, isMostly } from './book';
import { CHILD } from './childWords';
import { factAbout, withFoods } from './facts/facts';
import { NO_FASTING, NOT_NOW } from './facts/notNow';
import { type Found, isTelling, knownAnswer, said } from './knownAnswer';
import { isOfAnother, wantsLess } from './questionMeant';
import type { Said } from './reading';
import { IN_DANGER } from './seriousAnswers';
import { isOfGrowing, isSaidTo } from './theirs';
import { REFUSES } from './verdicts';
import { PERIODS_STOPPED, tooLightFor, tooThin } from './weightAnswer';

export function noFasting({ text, told }: Asked): Said | undefined {
  const no = wantsLess(text, 'complaint') ? factAbout(told, NO_FASTING) : undefined;
  return no ? { text: no, isAll: true } : undefined;
}

const THINKS_FAT = /到 ?\d{2} ?斤|想[到要] ?\d{2}|目标 ?\d{2}|还差[^，。]{0,3}斤|腿(?:还是?|有点|太)?粗|显胖/;

/** "苹果是不是该只吃四分之一" */
const EATS_LITTLE = /只吃(?:了|一|半|四分|[两三几][颗个片口])/;

/** Whoever says so is ill of eating. */
const VOMITS = /弄出来|抠|催吐|吐掉|吐出来/;

const WANTS_MORE = /长[点些]?[肉胖]|增[重肌]|胖回来|想胖|长回来|吃不胖/;

/** So light for their height is hardly anybody who eats enough, unless they are as young as that. */
const STARVED = 17;
const ABOVE_THIN = 0.5;
const STARVING =
  '谢谢你说出来。你已经很瘦了，撑到现在不是身体变强，是它在硬扛：今天就告诉一个信得过的人，一起去医院查心电图、血钾和血糖。先少量多次喝点粥、{牛奶 豆浆}，别一下子吃一大顿。怕胖怕到不敢吃是能治好的病，精神科或进食障碍门诊能帮你，难熬时打 12356；晕倒、心慌，马上打 120。';

/** Whoever is as thin as that and eats less needs a doctor before any meal. */
export function starving(context: PersonalContext, { text, topic, conditions }: Asked): Said | undefined {
  const profile = healthProfile(context);
  const { height, weight } = profile;
  const ofAge = Math.min(STARVED, leastBodyMassIndex(profile, context.today()) + ABOVE_THIN);
  const least = PERIODS_STOPPED.test(text) ? ofAge + 1 : ofAge;
  const isStarved = height && weight && weight / (height / 100) ** 2 < least;
  const eatsLess =
    ['eating', 'crash'].includes(topic) ||
    wantsLess(text, topic) ||
    [THINKS_FAT, EATS_LITTLE].some((words) => words.test(text));
  if (!isStarved || !eatsLess || isOfAnother(text)) return undefined;
  if ([WANTS_MORE, VOMITS, IN_DANGER].some((one) => one.test(text))) return undefined;
  return { text: withFoods(STARVING, mayEat(conditions)), isAll: true };
}

export function thinner(context: PersonalContext, { text, topic, conditions }: Asked): Said | undefined {
  const wantsThat =
    conditions.isThin &&
    !conditions.growing &&
    !WANTS_MORE.test(text) &&
    !VOMITS.test(text) &&
    (wantsLess(text, topic) || THINKS_FAT.test(text)) &&
    !isOfAnother(text);
  const no = wantsThat && !IN_DANGER.test(text) ? tooThin(healthProfile(context), text) : undefined;
  return no ? { text: no, isAll: true } : undefined;
}

/** So much like it a no in the book says more: "马上停，像偷加了禁药". */
const A_NO = 0.33;

/** For whom it isn't the time to lose weight, or not so much. */
export function slower(context: PersonalContext, asked: Asked): Said | undefined {
  const { text, topic, conditions } = asked;
  if (WANTS_MORE.test(text)) return undefined;
  const tooLight = tooLightFor(healthProfile(context), text);
  if (tooLight) return { text: tooLight, isAll: true };
  if (!wantsLess(text, topic) || conditions.mayLoseWeight) return undefined;
  const known = knownAnswer(text, conditions);
  const isNo = !conditions.growing && known.likeness > A_NO && REFUSES.test(known.says);
  if (isTelling(known, text) && (known.isSoon || isNo || isOfThem(known, conditions))) return undefined;
  const theirs = conditions.growing && knownAnswer(text, conditions, { isOne: isToGrowing(conditions) });
  if (theirs && isTelling(theirs, text)) return { text: said(theirs, mayEat(conditions)) };
  return { text: slowerFor(context, asked) ?? NOT_LESS };
}

/** "怎么瘦小腿" of somebody of 16: what was written for those who are growing. */
const isToGrowing = (conditions: Conditions) => (block: Block) =>
  block.saysWith.some(([who]) => isOfGrowing(who) && isSaidTo(who, conditions));

const mayEat = (conditions: Conditions) => (food: string) => dietFor(conditions).allowsName([food]);

/** "胃癌术后怎么长肉", "老师说我胖，我不想吃早饭": it was written for people like them. */
const isOfThem = ({ isTheirs, asks }: Found, { growing }: Conditions) =>
  isTheirs || (growing !== undefined && isMostly(asks, OF_A_CHILD));

const OF_A_CHILD = new RegExp(`${CHILD}|学生|[初高][中一二三]|老师|早熟`);

/** Why somebody like them mustn't lose weight so, or so much. */
export function slowerFor(context: PersonalContext, { text, topic, told, conditions }: Asked) {
  const tooLight = tooLightFor(healthProfile(context), text);
  const person = `${told.replace(/没有?怀[孕上]/g, '')} ${conditions.growing ? '未成年' : ''}`;
  const notNow = factAbout(person, NOT_NOW);
  const no = topic === 'crash' ? '不建议这样减' : '不建议现在减';
  return tooLight ?? (notNow && `${no}。${withFoods(notNow, mayEat(conditions))}`);
}

const NOT_LESS =
  '按你现在的身体情况不适合减重，先吃够三餐。要是一直在变轻，或者总觉得自己胖，找医生聊聊会好很多。';
