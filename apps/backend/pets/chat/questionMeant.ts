import type { Conditions } from '../../body/conditions';
import { closestOf } from './alike';
import { asksWhether, isWish, MAY_I, WISH } from './asksToHave';
import { isMostly } from './book';
import { ANSWERS, type Cry, mayNeed } from './cryForHelp';
import { knownAnswer } from './knownAnswer';
import { MEDICINE } from './medicineNames';
import { GRAVE_SIGN, SHORT, SIGN } from './seriousAnswers';
import { examplesOf, isEveryday, isSerious, topicOf, type Topic } from './topicOf';

const OF_HEALTH = ['complaints', 'families', 'medicines', 'whether'];
const OF_FOOD = ['kitchen', 'foods', 'meals'];

/** "出国怕拉肚子" */
const AFRAID_OF = /怕[^，。？！]{1,4}/g;

/** There learned signs tell cries for help from what only sounds like one. */
const NEEDS: Partial<Record<Topic, Cry>> = {
  despair: 'despair',
  eating: 'eating',
  urgent: 'now',
  crash: 'crash',
};

/** Who isn't the one who asks. */
export const OF_ANOTHER =
  /女儿|闺女|丫头|儿子|孩子|侄女|妹妹?|姐姐?|室友|同学|朋友|学生|媳妇|老婆|女友|老公|老伴|男友|男朋友|弟弟|哥哥/;

/** "姐妹们都说我够瘦了", "别让室友看到": of themselves all the same. */
const SEES_ME =
  /[^，。？！\s]{1,5}[说夸劝笑]我|(?:被|怕|瞒着?|不让|别让)[^，。？！\s]{1,6}(?:看到|看见|发现|知道)/g;
export const isOfAnother = (text: string) => OF_ANOTHER.test(text.replace(SEES_ME, ''));

/** "一天吃800大卡行不" */
const TOO_LITTLE =
  /(?:一天|每天|全天)[^，。？！]{0,6}?(?<!\d)[2-9]\d\d ?(?:大?卡|千卡|kcal)(?![^，。]{0,3}(?:赤字|缺口))/i;

/** "吃完二十分钟内都弄出来了" */
const BRINGS_UP = /(?:吃完|吃了|饭后|每次吃)[^。？！]{0,24}(?:弄|抠)(?:出来|干净)/;

/** What it sounds like, unless that is a cry for help and nothing else speaks for one. */
function soundsLike(text: string, { isThin, has }: Conditions) {
  if (isThin && mayNeed('eating', text, 1.5)) return 'eating';
  const guessed = topicOf(text);
  // Whoever vomits in pregnancy isn't ill of eating.
  if (guessed === 'eating' && has.has('expecting') && text.includes('吐')) return 'complaint';
  const need = NEEDS[guessed];
  // Who is thin is heard more easily.
  const times = guessed === 'eating' && isThin ? 0.5 : 1;
  return need && !mayNeed(need, text, times)
    ? topicOf(text, (topic) => !NEEDS[topic] || (topic !== guessed && mayNeed(NEEDS[topic], text)))
    : guessed;
}

/** From here on the book answers just what is asked. */
const WELL_KNOWN = 0.36;

/** What a question is about. What others have asked just so isn't taken for an illness. */
export function topicMeant(text: string, conditions: Conditions): Topic {
  if (TOO_LITTLE.test(text)) return 'crash';
  if (BRINGS_UP.test(text)) return 'eating';
  const guessed = soundsLike(text, conditions);
  if (!isSerious(guessed)) return guessed;
  const known = knownAnswer(text, conditions);
  const { subject, asks, likeness, closest, isSoon } = known;
  // Whoever worries about a fat child has no trouble with eating.
  if (guessed === 'eating' && OF_ANOTHER.test(text) && likeness > 0.33 && isMostly(asks, OF_ANOTHER))
    return 'complaint';
  const need = NEEDS[guessed];
  if (need && guessed !== 'crash') {
    // "狗狗走了，吃不下饭" has its own answer, which sends nobody to a doctor.
    const isKnown = likeness > WELL_KNOWN && closest > 0.3 && !ANSWERS[need](known);
    return isKnown && !mayNeed(need, text, 2) ? 'complaint' : guessed;
  }
  if (guessed === 'complaint' || guessed === 'medicine') {
    const ofIllness = knownAnswer(text, conditions, { subjects: OF_HEALTH }).likeness;
    const hasSign = isSoon || SIGN.test(text.replace(AFRAID_OF, ''));
    const isKnown = likeness > 0.19 && likeness > ofIllness * 1.15 && !hasSign;
    const instead = topicOf(text, isEveryday);
    // "这半年总是渴，尿得勤": no week of meals explains that.
    if (!isKnown || instead === 'week') return guessed;
    // What the book tells them says more than their own days.
    return instead === 'pick' ? 'kitchen' : instead;
  }
  // Nobody who may lack sugar is kept from it for words that others used, too.
  const isOfFood = guessed === 'crash' && likeness > 0.28 && OF_FOOD.includes(subject);
  const isCloser = closest > closestOf(text, examplesOf(guessed)) * 1.1;
  if (!isOfFood && !(closest > (guessed === 'crash' ? 0.33 : 0.6) && isCloser)) return guessed;
  if (subject === 'medicines') return 'medicine';
  return subject === 'complaints' || subject === 'families' ? 'complaint' : topicOf(text, isEveryday);
}

/** "对虾过敏，今晚想吃点高蛋白的" names only what it rules out. */
const SOME_OF_A_KIND = /[吃喝来]点.{1,8}的[。！]?$/;

/** Such questions often hold the words of a wish. */
const MAY_BE_WISH: Topic[] = ['pick', 'rest', 'order', 'over', 'hunger'];

/** "九点了还想吃个橘子", "蒸鱼可以？", "来根烤玉米" ask for just that, not for ideas. */
export const wantsJustThis = (text: string, topic: Topic) =>
  topic === 'may'
    ? asksWhether(text) ||
      ((WISH.test(text) || text.length <= SHORT) && !SOME_OF_A_KIND.test(text) && isWish(text))
    : MAY_BE_WISH.includes(topic) && (WISH.test(text) || MAY_I.test(text)) && isWish(text);

/** "腊肠煲仔饭", said by somebody ill. */
export const namesJustFood = (text: string) => text.length <= SHORT && isWish(text);

const OF_WEIGHT = /瘦|胖|减|斤|吐|抠|暴|撑|罪恶|体重|秤|节食|断食|辟谷|不吃|只吃|催|针/;

/** "嗓子老痒，甘草片能接着含不" tells a story around what somebody wants. */
export const mayMeanFood = (text: string, topic: Topic) =>
  topic === 'eating' || topic === 'crash'
    ? (MEDICINE.test(text) || text.length <= SHORT) && !OF_WEIGHT.test(text)
    : !['despair', 'urgent', 'lowsugar'].includes(topic) && !GRAVE_SIGN.test(text);

export const wantsLess = (text: string, topic: Topic) =>
  topic === 'slim' ||
  topic === 'balance' ||
  /减[肥脂重掉]|掉.{0,3}[斤公秤]|[再更想].{0,3}瘦(?!肉)|瘦[到身成]/.test(text);
