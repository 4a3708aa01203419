import { rangeLabel, seriousMatter } from '@velmora/domain/petAnswer';
import { isAboutRecords } from '../../insights/focusFindings';
import { hasEnoughDays } from '../../insights/period';
import type { PersonalContext } from '../../server/context';
import { ateTooMuch, dayEaten } from './dayAnswers';
import { whatToEat } from './dishAdvice';
import {
  beforeTraining,
  carbs,
  habits,
  hunger,
  micronutrients,
  nearest,
  plan,
  salt,
  slimming,
  smallGoal,
  training,
  weakestPoint,
} from './eatingAnswers';
import { ASKS_FOR_FOOD, mayHave } from './foodAnswer';
import { pairing } from './pairingAdvice';
import { readDays, type Question, type Reading, type Said } from './reading';
import { SERIOUS_ANSWERS } from './seriousAnswers';
import { weightChange } from './weightAnswer';

type Topic = [words: RegExp, answer: (reading: Reading) => Said];

/** These need no days with meals before today. The first whose words occur in the question. */
const AT_ONCE: Topic[] = [
  [/^(你好|嗨|在吗|早上好|晚上好|谢谢|你是谁)/, () => ({ text: `我在呢。${WHAT_TO_ASK}` })],
  [/怎么(搭配|配)/, pairing],
  [/吃了(多少|什么|啥|哪些)/, dayEaten],
  [/吃(得?太?多了|撑了|了(很|好|太)多)|暴食|停不下来/, ateTooMuch],
  [/(明天|(?<!前)一天|每天).*(怎么吃|吃多少|吃什么)/, plan],
  [
    /吃点?(什么|啥)|怎么吃(比较|更)?合适|今天.*怎么吃|还(能|可以)吃(多少|东西|.?[饭餐])|剩(下|余|多少)|夜宵|食堂|大学/,
    whatToEat,
  ],
  [ASKS_FOR_FOOD, mayHave],
  [/[瘦胖]了|体重.*(变|多少|怎么样|走势|趋势|不掉|[轻重]了)|掉秤|卡住|平台期|瘦不下/, weightChange],
  [/(怎么|如何|想|要|最快).*(减肥|减脂|减重|减 ?\d|瘦)|(减肥|减脂|减重|瘦).*(怎么|最快|快点)/, slimming],
];

const OF_MANY_DAYS: Topic[] = [
  [/训练日?前/, beforeTraining],
  [/微量/, micronutrients],
  [/饿/, hunger],
  [/训练|运动|没劲/, training],
  [/规律|习惯|30 ?天|吃得怎么样/, habits],
  [/小目标|能执行/, smallGoal],
  [/最该|优化/, weakestPoint],
  [/碳水|主食/, carbs],
  [/[咸盐钠]/, salt],
];

export function answerTo(context: PersonalContext, question: Question): Said {
  const serious = seriousMatter(question.text);
  if (serious) return { text: SERIOUS_ANSWERS[serious](context), isSerious: true };
  const reading = readDays(context, question);
  const answerFrom = (topics: Topic[]) => topics.find(([words]) => words.test(question.text))?.[1];
  const said = answerFrom(AT_ONCE)?.(reading);
  if (said) return said;
  const answer = answerFrom(OF_MANY_DAYS) ?? (isAboutRecords(question.text) ? nearest : undefined);
  if (!answer) return { text: NOTHING_FITS };
  if (!hasEnoughDays(reading.period)) return tooFewDays(reading);
  return closer(answer(reading), question);
}

const WHAT_TO_ASK = '你可以问我今天吃什么、某样食物能不能吃，或者最近为什么总饿。';
const NOTHING_FITS = `这个问题，饮食记录里没有答案。${WHAT_TO_ASK}`;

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
