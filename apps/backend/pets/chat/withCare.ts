import { dietOf } from '../../food/personalDiet';
import { namedInside } from '../../food/phrases';
import { askedFoods, withoutFalseNames } from './askedFoods';
import { wantedIn } from './foodAnswer';
import { leaveIt } from './leaveIt';
import { isMadeWithout } from './leftOut';
import { asksWhether } from './questionMeant';
import type { Reading, Said } from './reading';
import type { Topic } from './topicOf';
import { ALLOWS, FORBIDS } from './verdicts';

/** There nobody is told what to eat. */
export const ADVISES_NOTHING: Topic[] = [
  'total',
  'week',
  'balance',
  'weakest',
  'goal',
  'micros',
  'hello',
  'pairing',
  'scales',
  'over',
];

const ALLERGIC = /[^，。？！\s]{1,6}过敏/g;

/** What everybody is told may harm whoever has an allergy, or an illness that no rule here knows; less so what is said to people with theirs. */
export function withCare(
  said: Said,
  topic: Topic,
  { context, conditions, question: { text } }: Reading,
  isForTheIll = false,
): Said {
  if (said.recommendation) return said;
  const { has, unknown } = conditions;
  if (['source', 'swap', 'need', 'gain', 'pick'].includes(topic) && has.has('kidneys') && !isForTheIll) {
    return { text: topic === 'pick' ? MEAL_FOR_KIDNEYS : FOR_KIDNEYS };
  }
  const diet = dietOf(context);
  // "花生过敏，路过烤红薯摊" asks for no peanuts.
  const asked = askedFoods(wantedIn(text).replace(ALLERGIC, '，'));
  const ruledOut = diet
    .ruledOut(asked.map(({ food }) => food.name))
    .find(({ because }) => !isMadeWithout(text, because));
  // "肠粉" isn't called by the name of the one that it is reckoned by.
  const name = asked.find(({ food }) => food.name === ruledOut?.name)?.name ?? ruledOut?.name;
  // "火锅怎么吃": what is said to people with gout has thought of it.
  const hasThoughtOfIt = isForTheIll && (!ruledOut?.because.startsWith('对') || said.text.includes('过敏'));
  // "吃海鲜喝啤酒，半夜大脚趾肿了" asks for no beer.
  const isOnlyTold = topic === 'complaint' && !asksWhether(text);
  const isWarned = ruledOut && !hasThoughtOfIt && !isOnlyTold;
  // "蛋白吃够" offers no egg, nor "汤少喝" a soup of anything.
  const named = namedInside(withoutFalseNames(said.text)).filter(({ name }) => name.length > 1);
  const offered = diet.ruledOut(named.map(({ name }) => name));
  const isOffered = !FORBIDS.test(said.text) && offered.some(({ because }) => because === ruledOut?.because);
  // Nobody is told to leave it and that they may have it, or how it is made.
  if (isWarned && (ALLOWS.test(said.text) || isOffered)) {
    return { text: leaveIt(ruledOut.because, `你${ruledOut.because}，${name}不适合`, conditions) };
  }
  const warning = isWarned && !FORBIDS.test(said.text) ? `你${ruledOut.because}，${name}自己就别吃了。` : '';
  const allergies = ruledOut ? [] : offered.filter(({ because }) => because.startsWith('对'));
  const names = [...new Set(allergies.map(({ name }) => name))].slice(0, 3);
  const leftOut = names.length ? `你${allergies[0]!.because}，里面的${names.join('、')}别放，也别尝。` : '';
  const doctor =
    unknown.length && !isForTheIll && topic !== 'kitchen'
      ? `你的健康档案里写着「${unknown.join('、')}」，多吃少吃都以医生说的为准。`
      : '';
  return { ...said, text: `${warning}${said.text}${leftOut}${doctor}` };
}

const MEAL_FOR_KIDNEYS =
  '可以这样配：一碗米饭，半掌心鱼、瘦肉或一个鸡蛋，两拳焯过水的冬瓜、黄瓜或白菜，盐减半，菜汤和肉汤不喝。蛋白质、钾和水一天多少，按医生看过化验给的量；低钠盐别用。';
const FOR_KIDNEYS =
  '肾脏不好的时候，蛋白质、钾、磷、盐和水吃多少，由医生按你的化验来定，先问医生。低钠盐、蛋白粉和补钾的东西都别自己加。';
