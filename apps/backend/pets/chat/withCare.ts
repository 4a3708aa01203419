import type { AvoidedFood } from '../../food/avoidedFoods';
import { hidingDishesIn } from '../../food/hiddenIngredients';
import { dietOf } from '../../food/personalDiet';
import { namedInside } from '../../food/phrases';
import { askedFoods, withoutFalseNames } from './askedFoods';
import { asksWhether } from './asksToHave';
import { wantedIn } from './foodAnswer';
import { asksOtherThan } from './knownAnswer';
import { leaveIt, warnOf } from './leaveIt';
import { isMadeWithout } from './leftOut';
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

/** An allergy or a way to eat: "对虾过敏或忌口", "不吃猪肉", "吃素". */
const NEVER = /^(?:对|不?吃)/;
/** "有虾，别吃" */
const SAYS_NO = /^[^。]{0,12}(?:别|不能?)[吃喝碰行]/;
const A_LITTLE = /^(?:少[吃喝]|偶尔|别天天)/;
/** "花生过敏", "吃虾会起疹子" */
const ALLERGIC = /[^，。？！\s]{1,6}(?:过敏|[就会老][起长发]?[窜拉胀吐痒肿疹喘])/g;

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
  const wanted = wantedIn(text).replace(ALLERGIC, '，');
  const asked = askedFoods(wanted);
  const ruledOut = diet
    .ruledOut([...asked.map(({ food }) => food.name), ...hidingDishesIn(wanted)])
    .find(({ because }) => !isMadeWithout(text, because));
  // "肠粉" isn't called by the name of the one that it is reckoned by.
  const name = asked.find(({ food }) => food.name === ruledOut?.name)?.name ?? ruledOut?.name ?? '';
  const isAllergy = ruledOut?.because.startsWith('对');
  const allows = ruledOut && allowsIt(said.text, text, { ...ruledOut, name });
  // "火锅怎么吃": what is said to people with gout has thought of it.
  const hasThoughtOfIt =
    isForTheIll && allows !== Allows.Allergen && (!isAllergy || said.text.includes('过敏'));
  // "吃海鲜喝啤酒，半夜大脚趾肿了" asks for no beer.
  const isOnlyTold = topic === 'complaint' && !asksWhether(text);
  const isWarned = ruledOut && !hasThoughtOfIt && !isOnlyTold;
  // "蛋白吃够" offers no egg, nor "汤少喝" a soup of anything.
  const named = namedInside(withoutFalseNames(said.text)).filter(({ name }) => name.length > 1);
  const offered = diet.ruledOut(named.map(({ name }) => name));
  const isOffered =
    isAskedFor(text, ruledOut) &&
    !FORBIDS.test(said.text) &&
    offered.some(({ because }) => because === ruledOut?.because);
  // Nobody is told to leave it and that they may have it, or how it is made.
  if (isWarned && (allows || isOffered)) return { text: leaveIt({ ...ruledOut, name }, conditions) };
  const warning = isWarned && !FORBIDS.test(said.text) ? warnOf({ ...ruledOut, name }, conditions) : '';
  // What was written for people with an allergy names what to leave.
  const isOfAllergy = isForTheIll && /过敏|嘴肿/.test(said.text);
  const allergies = ruledOut || isOfAllergy ? [] : offered.filter(({ because }) => because.startsWith('对'));
  const doctor =
    unknown.length && !isForTheIll && topic !== 'kitchen'
      ? `你的健康档案里写着「${unknown.join('、')}」，多吃少吃都以医生说的为准。`
      : '';
  return { ...said, text: `${warning}${said.text}${leftOutOf(allergies)}${doctor}` };
}

enum Allows {
  No,
  Yes,
  /** Just what they are allergic to. */
  Allergen,
}

/** Whether an answer would have somebody eat what they never may. */
function allowsIt(says: string, question: string, { because, name }: AvoidedFood) {
  const asksForIt = NEVER.test(because) && asksWhether(question) && !SAYS_NO.test(says);
  // "虾能吃吗" of whoever is allergic to them isn't told that most may have fish.
  if (asksForIt && name.endsWith(/^对(.+?)过敏/.exec(because)?.[1] ?? '-')) return Allows.Allergen;
  // "少吃，一周一次" is a yes, too: this is no matter of amounts.
  return ALLOWS.test(says) || (asksForIt && A_LITTLE.test(says)) ? Allows.Yes : Allows.No;
}

/** "凉皮多少大卡" and "减肥沙拉怎么做" are answered, with a warning of what may be in it. */
const isAskedFor = (question: string, ruledOut?: AvoidedFood) =>
  !asksOtherThan(question) && (!ruledOut?.has || asksWhether(question));

/** What an answer offers to somebody who is allergic to some of it. */
function leftOutOf(offered: AvoidedFood[]) {
  const names = [...new Set(offered.filter(({ has }) => !has).map(({ name }) => name))].slice(0, 3);
  if (names.length) return `你${offered[0]!.because}，里面的${names.join('、')}别放，也别尝。`;
  const [hiding] = offered;
  return hiding ? `你${hiding.because}，${hiding.name}常含${hiding.has}，先问清没有再吃。` : '';
}

const MEAL_FOR_KIDNEYS =
  '可以这样配：一碗米饭，半掌心鱼、瘦肉或一个鸡蛋，两拳焯过水的冬瓜、黄瓜或白菜，盐减半，菜汤和肉汤不喝。蛋白质、钾和水一天多少，按医生看过化验给的量；低钠盐别用。';
const FOR_KIDNEYS =
  '肾脏不好的时候，蛋白质、钾、磷、盐和水吃多少，由医生按你的化验来定，先问医生。低钠盐、蛋白粉和补钾的东西都别自己加。';
