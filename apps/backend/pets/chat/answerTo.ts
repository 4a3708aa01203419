import { rangeLabel } from '@velmora/domain/petAnswer';
import { hasEnoughDays } from '../../insights/period';
import type { PersonalContext } from '../../server/context';
import { whatToEat } from './dishAdvice';
import {
  beforeTraining,
  carbs,
  habits,
  hunger,
  micronutrients,
  nearest,
  smallGoal,
  tomorrow,
  training,
  weakestPoint,
} from './eatingAnswers';
import { pairing } from './pairingAdvice';
import { readDays, type Question, type Reading, type Said } from './reading';

type Topic = [words: RegExp, answer: (reading: Reading) => Said];

/** These rest on today, so they need no days before it. */
const OF_TODAY: Topic[] = [
  [/怎么(搭配|配)/, pairing],
  [/明天.*吃/, tomorrow],
  [/吃点?(什么|啥)|怎么吃(比较|更)?合适|今天.*怎么吃|食堂|大学/, whatToEat],
];

/** The first whose words occur in the question. */
const OF_MANY_DAYS: Topic[] = [
  [/训练日?前/, beforeTraining],
  [/微量/, micronutrients],
  [/饿/, hunger],
  [/训练|运动|没劲/, training],
  [/规律|习惯|30 ?天/, habits],
  [/小目标|能执行/, smallGoal],
  [/最该|优化/, weakestPoint],
  [/碳水|主食/, carbs],
  [/^/, nearest],
];

export function answerTo(context: PersonalContext, question: Question): Said {
  const reading = readDays(context, question);
  const answerFrom = (topics: Topic[]) => topics.find(([words]) => words.test(question.text))?.[1];
  const said = answerFrom(OF_TODAY)?.(reading);
  if (said) return said;
  if (!hasEnoughDays(reading.period)) return tooFewDays(reading);
  return closer(answerFrom(OF_MANY_DAYS)!(reading), question);
}

function tooFewDays({ period }: Reading): Said {
  const looked = `${rangeLabel(period.range)}里`;
  const [day] = period.days;
  return {
    text: day
      ? `${looked}只有一天饮食记录，共 ${Math.round(day.nutrients.calories)} kcal，还看不出规律。再记一天，我就能回答这个问题。`
      : `${looked}还没有饮食记录，我没有可以读的内容。先记下两天的三餐，再来问我这个问题。`,
  };
}

/** Whoever wants it closely also reads the figures behind it, with their days. */
function closer(said: Said, { closely }: Question): Said {
  const basis = (said.findings ?? []).slice(0, 3).map((finding) => finding.basis);
  return closely && basis.length ? { ...said, text: [said.text, '', '再细看：', ...basis].join('\n') } : said;
}
