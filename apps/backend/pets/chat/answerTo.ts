import { rangeLabel } from '@velmora/domain/petAnswer';
import { healthProfile } from '../../body/healthProfile';
import { hasDiabetes, notUnderstood } from '../../food/personalDiet';
import { isAboutRecords } from '../../insights/focusFindings';
import { hasEnoughDays } from '../../insights/period';
import { mayLoseWeight } from '../../nutrition/weightGoal';
import type { PersonalContext } from '../../server/context';
import { ateTooMuch, dayEaten } from './dayAnswers';
import { whatToEat } from './dishAdvice';
import {
  beforeTraining,
  habits,
  hunger,
  micronutrients,
  nearest,
  plan,
  slimming,
  smallGoal,
  training,
  weakestPoint,
} from './eatingAnswers';
import {
  balance,
  compare,
  kitchen,
  myth,
  needs,
  orderOut,
  ofNutrient,
  richIn,
  swap,
  withFigures,
} from './everydayAnswers';
import { mayHave } from './foodAnswer';
import { pairing } from './pairingAdvice';
import { readDays, type Question, type Reading, type Said } from './reading';
import { MEDICINE, SERIOUS_ANSWERS } from './seriousAnswers';
import { isSerious, topicOf, type Topic } from './topicOf';
import { weightChange } from './weightAnswer';

type Answer = (reading: Reading) => Said;

/** Each of these rests on the days with meals, of which it needs two. */
const OF_MANY_DAYS: Partial<Record<Topic, Answer>> = {
  week: (reading) =>
    ofNutrient(reading) ?? (isAboutRecords(reading.question.text) ? nearest(reading) : habits(reading)),
  balance: (reading) => balance(reading) ?? habits(reading),
  weakest: weakestPoint,
  goal: smallGoal,
  micros: micronutrients,
  hunger,
  training,
  trainingEve: beforeTraining,
};

const AT_ONCE: Partial<Record<Topic, Answer>> = {
  hello: () => ({ text: `我在呢。${WHAT_TO_ASK}` }),
  may: mayHave,
  pick: whatToEat,
  rest: whatToEat,
  pairing,
  total: dayEaten,
  order: orderOut,
  compare,
  holds: compare,
  source: richIn,
  swap,
  kitchen,
  need: needs,
  gain: needs,
  myth,
  slim: slimming,
  scales: weightChange,
  over: ateTooMuch,
};

export function answerTo(context: PersonalContext, question: Question): Said {
  const topic = topicOf(question.text);
  if (isSerious(topic)) {
    const isDiabetic = isIll(topic) && hasDiabetes(healthProfile(context));
    const isLow = isDiabetic && LOW_SUGAR.test(question.text);
    const first = isDiabetic && topic === 'urgent' && !isLow ? MEASURE_FIRST : '';
    return { text: first + SERIOUS_ANSWERS[isLow ? 'lowsugar' : topic] };
  }
  if (MEASURED.test(question.text)) return { text: SERIOUS_ANSWERS.complaint };
  if (MEDICINE.test(question.text)) return { text: SERIOUS_ANSWERS.medicine };
  const reading = readDays(context, question);
  const wantsLess =
    topic === 'slim' || /减[肥脂重掉]|掉.{0,3}[斤公秤]|[再更想].{0,3}瘦(?!肉)|瘦[到身成]/.test(question.text);
  if (wantsLess && !mayLoseWeight(healthProfile(context), context.today())) {
    return { text: NOT_LESS };
  }
  const atOnce = AT_ONCE[topic]?.(reading);
  if (atOnce) return topic === 'may' ? atOnce : withFigures(withDoctor(atOnce, topic, reading), reading);
  if (!hasEnoughDays(reading.period)) return tooFewDays(reading);
  return closer(withFigures((OF_MANY_DAYS[topic] ?? plan)(reading), reading), question);
}

const isIll = (topic: Topic) => ['urgent', 'complaint'].includes(topic);

/** What a value means is for a doctor to say. */
const MEASURED = /(?:血糖|糖化|空腹|[饭餐]后).{0,8}\d\.\d|血压.{0,6}\d{2,3}|尿酸.{0,6}\d{3}/;

const MEASURE_FIRST = '有糖尿病，先测血糖：低于 3.9 又咽得下，马上吃糖，比如半杯果汁。';

/** Low blood sugar, for whoever has diabetes, unless a high value was measured. */
const LOW_SUGAR =
  /^(?!.*(?<!\d)[1-3]\d\.\d).*([抖颤]|哆嗦|突突|[冷虚冒出]汗|一身汗|心慌|发[虚飘懵]|(?<![\d.])[23]\.\d(?!\d))/;

/** More of something may harm whoever has an illness that no rule here knows. */
function withDoctor(said: Said, topic: Topic, { context, question: { text: question } }: Reading): Said {
  const unknown = notUnderstood(healthProfile(context));
  if (['source', 'swap', 'need', 'gain'].includes(topic) && KIDNEYS.test([question, ...unknown].join()))
    return { text: FOR_KIDNEYS };
  if (!unknown.length || said.recommendation) return said;
  return {
    ...said,
    text: `${said.text}你的健康档案里写着「${unknown.join('、')}」，多吃少吃都以医生说的为准。`,
  };
}

const KIDNEYS = /肾(?!结石)|透析|尿毒|肌酐/;
const FOR_KIDNEYS =
  '肾脏不好的时候，蛋白质、钾、磷、盐和水吃多少，由医生按你的化验来定，先问医生。低钠盐、蛋白粉和补钾的东西都别自己加。';

const NOT_LESS =
  '按你现在的身体情况不适合减重，先吃够三餐。要是一直在变轻，或者总觉得自己胖，找医生聊聊会好很多。';

const WHAT_TO_ASK = '你可以问我今天吃什么、某样食物能不能吃，或者最近为什么总饿。';

function tooFewDays({ period }: Reading): Said {
  const looked = `${rangeLabel(period.range)}里`;
  const [day] = period.days;
  return {
    text: day
      ? `${looked}只有一天饮食记录，共 ${day.nutrients.calories} kcal，还看不出规律。再记一天，我就能回答这个问题。`
      : `${looked}还没有饮食记录，我没有可以读的内容。先记下两天的三餐，再来问我这个问题。`,
  };
}

/** Whoever wants it closely also reads the figures behind it, with their days. */
function closer(said: Said, { closely }: Question): Said {
  const basis = (said.findings ?? []).slice(0, 3).map((finding) => finding.basis);
  return closely && basis.length ? { ...said, text: [said.text, '', '再细看：', ...basis].join('\n') } : said;
}
