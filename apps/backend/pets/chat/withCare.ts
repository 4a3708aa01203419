import { dietOf } from '../../food/personalDiet';
import { namedInside } from '../../food/phrases';
import { askedFoods } from './askedFoods';
import type { Reading, Said } from './reading';
import type { Topic } from './topicOf';

/** There nobody is told what to eat. */
const ADVISES_NOTHING: Topic[] = [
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

/** What everybody is told may harm whoever has an allergy, or an illness that no rule here knows. */
export function withCare(
  said: Said,
  topic: Topic,
  { context, conditions, question: { text } }: Reading,
): Said {
  if (said.recommendation || ADVISES_NOTHING.includes(topic)) return said;
  const { has, unknown } = conditions;
  if (['source', 'swap', 'need', 'gain', 'pick'].includes(topic) && has.has('kidneys')) {
    return { text: FOR_KIDNEYS };
  }
  const diet = dietOf(context);
  const [ruledOut] = diet.ruledOut(askedFoods(text).map(({ food }) => food.name));
  const warning = ruledOut ? `你${ruledOut.because}，${ruledOut.name}自己就别吃了。` : '';
  const allergies = ruledOut
    ? []
    : diet
        .ruledOut(namedInside(said.text).map(({ name }) => name))
        .filter(({ because }) => because.startsWith('对'));
  const names = [...new Set(allergies.map(({ name }) => name))].slice(0, 3);
  const leftOut = names.length ? `你${allergies[0]!.because}，里面的${names.join('、')}别放，也别尝。` : '';
  const doctor = unknown.length
    ? `你的健康档案里写着「${unknown.join('、')}」，多吃少吃都以医生说的为准。`
    : '';
  return { ...said, text: `${warning}${said.text}${leftOut}${doctor}` };
}

const FOR_KIDNEYS =
  '肾脏不好的时候，蛋白质、钾、磷、盐和水吃多少，由医生按你的化验来定，先问医生。低钠盐、蛋白粉和补钾的东西都别自己加。';
