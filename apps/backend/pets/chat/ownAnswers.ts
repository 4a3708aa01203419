import { rangeLabel } from '@velmora/domain/petAnswer';
import { hasEnoughDays } from '../../insights/period';
import { askedFoods } from './askedFoods';
import { isOfElse } from './diary/diaryQuestion';
import { ofTheirDays } from './diary/fromDiary';
import { whatToEat } from './dishAdvice';
import {
  ateTooMuch,
  beforeTraining,
  dayPlanned,
  habits,
  hunger,
  micronutrients,
  slimming,
  smallGoal,
  training,
  weakestPoint,
} from './eatingAnswers';
import { factAbout } from './facts/facts';
import { SMALL_TALK } from './facts/smallTalk';
import { compare, richIn } from './foodFigures';
import type { Found } from './knownAnswer';
import { needs } from './needs';
import { meaningOf } from './nutrientWords';
import { pairing } from './pairingAdvice';
import type { Question, Reading, Said } from './reading';
import type { Topic } from './topicOf';
import { balance, weightChange } from './weightAnswer';
import { asksForFigures, weightPlan } from './weightPlan';

type Answer = (reading: Reading) => Said;

/** For what rests on days with meals, of which it needs two. */
const ofManyDays =
  (answer: Answer): Answer =>
  (reading) =>
    hasEnoughDays(reading.period) ? closer(answer(reading), reading.question) : tooFewDays(reading);

/** What only somebody's own days, targets and figures tell. */
const OWN_ANSWERS: Partial<Record<Topic, Answer>> = {
  hello: ({ question }) => ({ text: factAbout(question.text, SMALL_TALK) ?? `我在呢。${WHAT_TO_ASK}` }),
  pick: (reading) => dayPlanned(reading) ?? whatToEat(reading),
  rest: whatToEat,
  pairing,
  total: ofTheirDays,
  compare,
  holds: compare,
  source: richIn,
  need: needs,
  slim: slimming,
  scales: weightChange,
  over: ateTooMuch,
  hunger: ofManyDays(hunger),
  training: ofManyDays(training),
  trainingEve: ofManyDays(beforeTraining),
  week: (reading) => closer(ofTheirDays(reading), reading.question),
  balance: (reading) => {
    const plan = weightPlan(reading);
    return plan ? { text: plan } : ofManyDays(() => balance(reading) ?? habits(reading))(reading);
  },
  weakest: ofManyDays(weakestPoint),
  goal: ofManyDays(smallGoal),
  micros: ofManyDays(micronutrients),
};

const OF_DAYS: Topic[] = ['total', 'week'];

/** "昨天吃了三千卡，今天必须断食" wants no figures, and no fasting; "脚趾疼，是不是肉吃多了" doesn't tell of a feast. */
const ATE_TOO_MUCH =
  /(?:^|[，。？！\s])(?![^，。？！\s]*(?:是不是|[吗么嘛]))[^，。？！\s]*[吃喝][^，。？！]{0,6}(?:[千百大]卡|多了|撑)/;

/** "最近失眠" sounds like hunger that keeps somebody awake. */
const HUNGRY = /饿|不饱|馋/;

/** What only their own days tell; nothing where a question only sounds like one of them. */
export function ownAnswer(topic: Topic, { context, question: { text } }: Reading): Answer | undefined {
  if (topic === 'hunger' && !HUNGRY.test(text)) return undefined;
  if (!OF_DAYS.includes(topic) || !isOfElse(text, context.today())) return OWN_ANSWERS[topic];
  return ATE_TOO_MUCH.test(text) ? ateTooMuch : undefined;
}

const OF_DIARY: Topic[] = ['total', 'week', 'balance', 'weakest', 'goal', 'micros', 'pairing', 'hello'];
const TELLS_OF_DAYS =
  /我(?:这|今|昨|前|最近|近|上|目前)|最近(?!想|打算|准备)|这[周几]|昨|前天|上周|记录|我吃得/;
const OF_BODY_SIZE = /斤.{0,3}算?胖[吗不]|bmi|体脂(?!秤|率?怎么).*\d|标准体重|腰围.*\d|身高|多重/i;

/** "今晚吃什么" names nothing that an answer could go by but their own day. */
const NAMES_NOTHING =
  /^(?:[^，。\s]{2,6}大学|食堂|(?:帮|给)?我|今[天晚]|明[天早]|现在|[等待]会儿?|[早中午晚]|上|饭|餐|怎么|夜宵|加餐|还?[能想该要]|可以|适合|推荐|一下|吃|喝|来|点|些|个|什么|啥|呢|吗|好|呀|啊|比较|一顿|的|[，。？！?!\s])+$/;

/** "帮我找最该优化的一点" */
const WANTS_ANALYSIS = /帮我(?:找|安排训练|看看最近)|^看最近|是不是吃法|一个明天能执行/;

/** "我的基础代谢是多少", "我一天该喝多少水": the book tells what is usual, their profile what is theirs. */
const OF_THEMSELVES =
  /我(?:的|这个?身高|这个?体重|这样|现在|\d+岁?|[ ，]|[每一]天|应?该|需?要|得|到底|算|是不是)*(?:(?:基础代谢|标准体重|理想体重|bmi)|胖(?:吗|不胖)|多重(?:才|合适|正常)|[吃喝](?:多少|几)(?:水(?!果)|杯水|升水|蛋白质?|碳水|脂肪|热量|[大千]?卡))/i;

/** "今天还能吃多少", "还剩多少卡" */
const WHAT_IS_LEFT =
  /剩(?![饭菜]).{0,4}(?:多少|几|量|卡)|额度|余[额量]|目标|还(?:能|可以)[吃喝](?:多少|几)|还有(?:多少|几)|还差/;

/** "植脂末是什么", "大蒜有什么好处" */
const OF_A_THING = /是(?:什么|啥)|什么意思|有(?:什么|啥)(?:好处|营养|功效|作用|区别)|配(?:什么|啥)/;

/** "21个饺子多少卡" is reckoned, unless the book says it of just these. */
const COUNTS = /(?:多少|几)[^，。？]{0,2}(?:大?卡|千卡|热量)/;
const JUST_THIS = 0.5;

/** "站起来天旋地转", "腰围96": no week of meals tells more of that than the book. */
export const OF_BODY = ['complaints', 'weight'];
const ABOUT_THE_SAME = 0.3;

const OF_RECORDS = /我|最近|今天|昨天|明天|这[周几]|本周|记录|微量|营养素|怎么搭配|目标|总结|分析/;
const GREETING = 16;

/** Whether somebody asks for their own figures, or for those of a food. What is asked word for word is known to everybody. */
export function asksForOwn(text: string, topic: Topic, { likeness, closest, subject }: Found) {
  if (
    WANTS_ANALYSIS.test(text) ||
    NAMES_NOTHING.test(text) ||
    (topic === 'holds' && COUNTS.test(text) && likeness < JUST_THIS && askedFoods(text).length > 0) ||
    (topic === 'scales' && OF_BODY_SIZE.test(text)) ||
    ((topic === 'scales' || topic === 'need') && OF_THEMSELVES.test(text)) ||
    (topic === 'hunger' && /最近/.test(text) && closest < 0.5) ||
    (topic === 'rest' && WHAT_IS_LEFT.test(text))
  )
    return true;
  if (
    likeness >= (text.length > 24 ? 0.28 : 0.45) ||
    (closest > 0.55 && OF_BODY.includes(subject)) ||
    (OF_A_THING.test(text) && !/我|最近|今天/.test(text))
  )
    return false;
  // "藜麦是不是智商税" is no question of a diary, nor a story a greeting.
  if (topic === 'hello' && text.length > GREETING) return false;
  const isOfRecords = OF_RECORDS.test(text) || meaningOf(text) !== undefined;
  if (OF_DIARY.includes(topic) && topic !== 'hello' && !isOfRecords) return likeness < 0.2;
  if (OF_DIARY.includes(topic))
    return TELLS_OF_DAYS.test(text) || likeness < ABOUT_THE_SAME || !OF_BODY.includes(subject);
  if (topic === 'compare' || topic === 'holds')
    return (meaningOf(text) !== undefined || /顶|抵/.test(text)) && askedFoods(text).length > 0;
  return asksForFigures(text) || (TELLS_OF_DAYS.test(text) && likeness < (text.length > 24 ? 0.24 : 0.33));
}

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
