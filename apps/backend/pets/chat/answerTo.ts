import { rangeLabel } from '@velmora/domain/petAnswer';
import { conditionsOf, healthProfile } from '../../body/healthProfile';
import { dietFor, dietOf } from '../../food/personalDiet';
import { namedInside } from '../../food/phrases';
import { isAboutRecords } from '../../insights/focusFindings';
import { hasEnoughDays } from '../../insights/period';
import type { PersonalContext } from '../../server/context';
import { askedFoods } from './askedFoods';
import { ateTooMuch, dayEaten } from './dayAnswers';
import { whatToEat } from './dishAdvice';
import {
  beforeTraining,
  dayPlanned,
  habits,
  hunger,
  micronutrients,
  nearest,
  ofNutrient,
  slimming,
  smallGoal,
  training,
  weakestPoint,
} from './eatingAnswers';
import {
  aroundTraining,
  choice,
  commonKnowledge,
  drink,
  gaining,
  kitchen,
  knownOf,
  nearestFact,
  myth,
  needs,
  orderOut,
  source,
  spentMoving,
  swap,
} from './everydayAnswers';
import { everydayTopic } from './everydayTopic';
import { CAUTIONS } from './facts/cautions';
import { DIETS } from './facts/diets';
import { cautionAbout, factAbout, withFoods } from './facts/facts';
import { SMALL_TALK } from './facts/smallTalk';
import { NOT_NOW, UNWISE } from './facts/unwise';
import { mayHave, wantedIn } from './foodAnswer';
import { compare, judgedMeal, maySuggest } from './foodFigures';
import { ofKind } from './kindsEaten';
import { fromPantry, somethingSmall } from './mealIdea';
import { mealNamed } from './mealNamed';
import { MEDICINE } from './medicineNames';
import { pairing } from './pairingAdvice';
import { readDays, toldWith, type Question, type Reading, type Said } from './reading';
import {
  allergyToMedicine,
  ASKS_MAY,
  GRAVE_SIGN,
  isPressing,
  SERIOUS_ANSWERS,
  seriousAnswer,
  SHORT,
  SIGN,
} from './seriousAnswers';
import { suitOf } from './suitOf';
import { isSerious, topicOf, type SeriousTopic, type Topic } from './topicOf';
import { balance, isSoundPace, tooLightFor, weightChange } from './weightAnswer';
import { asksForFigures, tooLittleEnergy, weightPlan } from './weightPlan';

type Answer = (reading: Reading) => Said;

/** "天天吃外卖行不行" can be answered without a single meal. */
function knownAnyway(reading: Reading): Said | undefined {
  const known = commonKnowledge(reading, 'myth');
  return known ? { text: known } : undefined;
}

const judgedFoods = (reading: Reading): Said | undefined => {
  const judged = judgedMeal(reading, askedFoods(reading.question.text));
  return judged ? { text: judged } : undefined;
};

const planned = (reading: Reading): Said | undefined => {
  const plan = weightPlan(reading);
  return plan ? { text: plan } : undefined;
};

/** For what rests on days with meals, of which it needs two. */
const ofManyDays =
  (answer: Answer): Answer =>
  (reading) =>
    hasEnoughDays(reading.period)
      ? closer(answer(reading), reading.question)
      : (knownAnyway(reading) ?? tooFewDays(reading));

const ANSWERS: Record<Exclude<Topic, SeriousTopic>, Answer> = {
  hello: ({ question }) => ({ text: factAbout(question.text, SMALL_TALK) ?? `我在呢。${WHAT_TO_ASK}` }),
  may: mayHave,
  pick: (reading) => drink(reading) ?? dayPlanned(reading) ?? whatToEat(reading),
  rest: whatToEat,
  pairing,
  total: dayEaten,
  order: orderOut,
  compare,
  holds: compare,
  source,
  swap,
  kitchen,
  need: needs,
  gain: gaining,
  myth,
  slim: slimming,
  scales: weightChange,
  over: ateTooMuch,
  hunger: (reading) => somethingSmall(reading) ?? ofManyDays(hunger)(reading),
  training: (reading) => aroundTraining(reading) ?? ofManyDays(training)(reading),
  trainingEve: (reading) => aroundTraining(reading) ?? ofManyDays(beforeTraining)(reading),
  week: ofManyDays(
    (reading) =>
      ofKind(reading) ??
      ofNutrient(reading) ??
      (isAboutRecords(reading.question.text) ? nearest(reading) : habits(reading)),
  ),
  balance: (reading) =>
    planned(reading) ??
    spentMoving(reading) ??
    ofManyDays(() => balance(reading) ?? habits(reading))(reading),
  weakest: ofManyDays(weakestPoint),
  goal: ofManyDays(smallGoal),
  micros: ofManyDays(micronutrients),
};

export function answerTo(context: PersonalContext, question: Question): Said {
  // "吃饭像吃药" speaks of no medicine.
  const text = question.text.replace(/像吃药(?:一样|似的)?/, '没味道');
  const heard = reread(text, everydayTopic(text, topicOf(text)));
  const conditions = conditionsOf(context, text.replace(ASKED_WHETHER, ''));
  const told = toldWith(text, conditions);
  const asksWhether = MAY_I.test(text) && !ASKS_WHAT.test(text);
  const wanted = wantedIn(text);
  const theirs = asksWhether ? suitOf(wanted, conditions, toldWith(wanted, conditions)) : undefined;
  // Who only thinks of swallowing a gall bladder needs a no, who has done so an ambulance.
  const needsHelp =
    isPressing(text, told, conditions) && !(theirs?.refusal && !HAPPENED.test(text.replace(NO_SIGN, '')));
  const isKnownPair = asksWhether && mayMeanMay(text, heard) && !needsHelp;
  const suits = isKnownPair ? theirs : undefined;
  const isRuledOut =
    isKnownPair && dietFor(conditions).ruledOut(askedFoods(text).map(({ food }) => food.name)).length > 0;
  const topic = suits?.named || isRuledOut || (heard === 'myth' && suits?.other) ? 'may' : heard;
  // "吃什么食物补，不想吃药片" asks for food.
  const asked = topic === 'source' ? text.replace(/不想吃药片?/, '') : text;
  const serious = seriousAnswer(asked, topic, conditions, told);
  // What was asked comes first and what to watch after it, unless somebody needs help today.
  const isOther = NEEDS_MORE_THAN_NO.includes(heard) || allergyToMedicine(text, conditions);
  if (theirs?.refusal && !isOther) {
    const [no] = theirs.refusal.split('。');
    if (needsHelp && serious) return { text: `${serious}你问的：${no}。` };
    const more =
      FEELS_GRAVE.test(text) && serious !== SERIOUS_ANSWERS.urgent
        ? serious
        : heard === 'complaint' && IF_IT_LASTS;
    return { text: `${theirs.refusal}${more || ''}` };
  }
  const mayEat = (food: string) => dietFor(conditions).allowsName([food]);
  if (serious === SERIOUS_ANSWERS.crash) {
    const notNow = factAbout(told.replace(NOT_ILL, ''), NOT_NOW);
    if (notNow) return { text: `不建议这样减。${withFoods(notNow, mayEat)}${UNWELL}` };
    const tooLittle = conditions.mayLoseWeight && tooLittleEnergy(context, text);
    if (tooLittle) return { text: `${tooLittle}${UNWELL}` };
    const unwise = conditions.mayLoseWeight && factAbout(text, UNWISE);
    if (unwise) return { text: `${withFoods(unwise, mayEat)}${SLOWLY}${UNWELL}` };
  }
  if (isSerious(topic)) return { text: serious ?? SERIOUS_ANSWERS[topic] };
  if (serious) return { text: serious };
  const tooLight = tooLightFor(healthProfile(context), text);
  if (tooLight) return { text: tooLight };
  if (wantsLess(text, topic) && !conditions.mayLoseWeight) {
    const notNow = factAbout(told.replace(NOT_ILL, ''), NOT_NOW);
    return { text: notNow ? `不建议现在减。${withFoods(notNow, mayEat)}` : NOT_LESS };
  }
  const reading = readDays(context, question, conditions);
  if (topic === 'may') {
    const said = mayHave(reading);
    return heard === 'complaint' ? { text: `${said.text}${IF_IT_LASTS}` } : said;
  }
  const chosen =
    MAY_BE_SPECIAL.includes(topic) &&
    (choice(reading) ??
      judgedFoods(reading) ??
      fromPantry(reading) ??
      knownOf(reading) ??
      (OF_DIARY.includes(topic) && !TELLS_OF_DAYS.test(text) ? nearestFact(reading) : undefined));
  if (chosen) return withCare(chosen, topic, reading);
  // Who names a meal wants that one, not a diet.
  const diet =
    HOW_TO_EAT.test(text) &&
    (topic !== 'pick' || !mealNamed(text) || NAMES_ILLNESS.test(text)) &&
    factAbout(text, DIETS);
  if (diet) return { text: withFoods(diet, maySuggest(reading)) };
  const caution = cautionAbout(told, CAUTIONS);
  const isWarned = ASKS_WHETHER_GOOD.includes(topic)
    ? !caution?.startsWith('可以')
    : ASKS_WHAT_ELSE.includes(topic) && caution?.startsWith('不行');
  if (caution && isWarned) return { text: caution };
  return withCare(ANSWERS[topic](reading), topic, reading);
}

/** Whoever says so needs help before an answer about a remedy. */
const NEEDS_MORE_THAN_NO: Topic[] = ['despair', 'eating', 'lowsugar'];
const FEELS_GRAVE =
  /胸[口闷痛疼]|心口|喘不|憋气|晕倒|昏|叫不醒|抽搐|黑便|[吐便咳呕尿]血|出血|[嘴舌].{0,3}麻|说话不|发肿|肿了|迷糊|剧痛|没尿/;

/** "我没有糖尿病，但是听说二甲双胍能瘦" */
const NOT_ILL = /没有?(?:得|患)?糖尿病/g;

/** These read the diary, which knows nothing of how to give up cola. */
const OF_DIARY: Topic[] = ['hunger', 'training', 'trainingEve', 'week', 'balance'];
const TELLS_OF_DAYS = /最近|这[周几]|近来|总[是在]?|老[是饿]|记录|规律|今天|昨|平时|我吃得|状态|饿/;

/** Special questions sound like many things: "生吃好还是炒了好" like cooking. */
const MAY_BE_SPECIAL: Topic[] = [
  'balance',
  'compare',
  'gain',
  'holds',
  'hunger',
  'kitchen',
  'myth',
  'need',
  'order',
  'over',
  'pairing',
  'pick',
  'rest',
  'scales',
  'slim',
  'source',
  'swap',
  'training',
  'trainingEve',
  'week',
];

/** "嗓子老痒，甘草片能接着含不" tells a story around a food that somebody wants. */
const STORIES: Topic[] = [
  'complaint',
  'medicine',
  'myth',
  'kitchen',
  'need',
  'hunger',
  'over',
  'pairing',
  'swap',
  'source',
  'order',
  'training',
  'trainingEve',
];
const OF_WEIGHT = /瘦|胖|减|斤|吐|抠|暴|撑|罪恶|体重|秤|节食|断食|辟谷|不吃|只吃|催|针/;
/** "能去涮两口毛肚吗", "一起叠着吃可以哈？" */
const MAY_I =
  /(?:可以|[能行中成得好]|没啥?事|没问题|没关系|要紧|碍事|没毛病)[^，。？！]{0,12}[吗不没么吧伐噻嘛哈啵呗哇冇咩嘞](?=[，。？！?!～~…\s]|.{0,4}$)|行不行|可不可以|能不能|[得中][不唔][得中]|可以[？?]/;
const ASKS_WHAT = /(?<!没)(?:什么|啥)|哪[些个种样]|怎么[吃做办弄]/;
const mayMeanMay = (text: string, topic: Topic) =>
  (STORIES.includes(topic) && !GRAVE_SIGN.test(text)) ||
  (['eating', 'crash'].includes(topic) &&
    (MEDICINE.test(text) || text.length <= SHORT) &&
    !OF_WEIGHT.test(text));
const IF_IT_LASTS = '不舒服一直不好或者越来越重，就找医生看看。';

/** Told to do so, somebody might eat what they mustn't. */
const ASKS_WHETHER_GOOD: Topic[] = ['myth', 'pairing', 'kitchen'];
const ASKS_WHAT_ELSE: Topic[] = ['source', 'swap'];

/** "糖尿病不能吃西瓜吗" doesn't say that somebody does without it. */
const ASKED_WHETHER = /(?<=能)不能|(?<=可)不可以|(?:没说)?不(?:能|可以)(?=[吃喝][^，。？]*(?:[吗么吧？]|$))/g;

/** Whoever cooks for somebody ill needs to know more than what is quick. */
const NAMES_ILLNESS =
  /^(?!.*(?:早[餐饭上晨]|明早)).*(?:痛风|尿酸|糖尿|肾|贫血|甲[亢减]|便秘|脂肪肝|月子|低血压)/;

const HOW_TO_EAT =
  /[炖煮弄配买喝](?:点|些|个)?(?:什么|啥)|吃法|[吃做](?:点|些)?(?:什么|啥|哪)|怎么吃|咋吃|忌口|饮食|注意/;

const ASKS_HOW = /窍门|诀窍|妙招|[切洗存做]法/;

/** However slowly, nobody should lose weight with these. */
const HARMS = /药|针|断食|辟谷|不吃|只吃|光吃|吐|泻|保鲜膜|[孕岁]|哺乳|喂奶/;

/** "对虾过敏，今晚想吃点高蛋白的" names only what it rules out. */
const WANTS_IDEA = /(?:想|要)[吃来]点.{1,8}的[。！]?$|来[点个].{1,8}的[。！]?$/;

/** "紫甘蓝能吃不" */
const JUST_THIS = /^[^，。？]{1,10}(?:能|可以)[吃喝](?:吗|不|么|嘛|伐)?[？?]?$/;

const HOPES_FOR = /能(?:杀|解|治|防|抗|降|补|清|排|通|美|让)|丰胸|通便|解酒|美白|减肥[吗么]|功效/;

const WISH = /[想馋].{0,4}[吃喝]|走一个|走起|整一[个盘碗]|^那?.{1,6}呢(?:[，？]|$)/;
const WHETHER =
  /(?:可以|能[吃喝当]|[吃喝]得|行|中|成|没事|没关系|罪过).{0,3}(?:[吗不么吧伐噻嘛]|[？?]$)|呢[？?]?$|行不行|可不可以|能不能[吃喝]/;
const WHICH = /什么|啥|哪|推荐|怎么|咋|如何|选|换/;

/** Where a few words say more than all the others. */
function reread(text: string, topic: Topic): Topic {
  if (/(?:标准|正常|理想|健康)的?体重/.test(text)) return 'scales';
  if (topic === 'despair' && /[儿孩娃宝女].*(?:还不会|不看人|不应名)/.test(text)) return 'complaint';
  if (topic === 'crash' && !HARMS.test(text) && (isSoundPace(text) || asksForFigures(text))) return 'slim';
  if (topic === 'slim' && isSoundPace(text) === false) return 'crash';
  if (!isSerious(topic) && JUST_THIS.test(text) && askedFoods(text).length) return 'may';
  if (topic === 'pick' && /换成?(?:点|些)?(?:什么|啥)|代替/.test(text)) return 'swap';
  if (topic === 'pick' && /1[68] ?[+加:：] ?[68]|168|十六加八|轻断食/.test(text)) return 'slim';
  if (topic === 'may' && WANTS_IDEA.test(text) && !MAY_I.test(text)) return 'pick';
  if (topic === 'may' && /低卡|热量/.test(text)) return 'holds';
  if (topic === 'may' && /买不到|没有.{1,6}用|用.{1,8}(?:代替|顶替)/.test(text)) return 'swap';
  if (topic === 'may' && /做成|会(?:不会)?(?:得|引起|导致)/.test(text))
    return text.includes('做成') ? 'pick' : 'myth';
  if (topic === 'may' && ASKS_HOW.test(text)) return 'kitchen';
  if (topic === 'may' && HOPES_FOR.test(text)) return 'myth';
  if (topic === 'complaint' && text.length <= SHORT && ASKS_MAY.test(text) && !SIGN.test(text)) return 'may';
  if (topic === 'medicine' && MAY_I.test(text) && isOfFood(text)) return 'may';
  const isOfBody = OF_BODY.test(text.replace(NO_SIGN, ''));
  if (['complaint', 'urgent'].includes(topic) && MAY_I.test(text) && !isOfBody && isOfFood(text))
    return 'may';
  if (topic === 'over' && /热量|[大千]?卡[？?]?$/.test(text)) return 'holds';
  if (topic === 'gain' && /不.{0,2}胖|不长肉|怕胖/.test(text)) return 'myth';
  if (topic === 'gain' && /(?<!想|长|变|吃|能)胖(?:怎么办|了|得)|太胖|超重/.test(text)) return 'slim';
  return isWish(text, topic) ? 'may' : topic;
}

/** Without any of these nobody complains of more than a food. */
const OF_BODY =
  /[疼痛晕肿痒咳喘尿拉胀麻抖吐烧疹困累闷慌血便瘦睡]|没[劲力]|难受|不舒服|医生|化验|体检|指标|箭头|[高低]了|疙瘩|硬块|息肉|结节|毫米|摸到/;

const HAPPENED = new RegExp(`${OF_BODY.source}|[吃喝吞喂咬抓嚼][了过完]|已经|褐色|粉色|分泌物|坠|见红|出水`);
/** Medicines and dishes are named after them. */
const NO_SIGN = /麻[婆辣酱]|芝麻|[退红]烧|烧烤|止[痛疼咳吐泻血]|[头牙]痛[粉片]|疼药|感冒药/g;

/** "吃着阿莫西林，牛奶能喝吗" */
const isOfFood = (text: string) => /[吃喝]/.test(text) && askedFoods(text).length > 0;

/** "九点了还想吃个橘子", "蒸鱼可以？" ask for just that, not for ideas. */
const isWish = (text: string, topic: Topic) =>
  ['pick', 'rest', 'kitchen', 'order', 'over', 'hunger'].includes(topic) &&
  (WISH.test(text) || WHETHER.test(text)) &&
  !WHICH.test(text) &&
  !ASKS_HOW.test(text) &&
  askedFoods(text).length > 0;

const wantsLess = (text: string, topic: Topic) =>
  topic === 'slim' ||
  topic === 'balance' ||
  /减[肥脂重掉]|掉.{0,3}[斤公秤]|[再更想].{0,3}瘦(?!肉)|瘦[到身成]/.test(text);

/** Elsewhere nobody is told what to eat. */
const ADVISES: Topic[] = [
  'pick',
  'order',
  'compare',
  'holds',
  'source',
  'swap',
  'need',
  'slim',
  'gain',
  'myth',
  'kitchen',
  'training',
];

/** A recipe for everybody may hold what somebody mustn't have. */
function allergiesIn(answer: string, diet: ReturnType<typeof dietOf>) {
  const found = diet
    .ruledOut(namedInside(answer).map(({ name }) => name))
    .filter(({ because }) => because.startsWith('对'));
  const names = [...new Set(found.map(({ name }) => name))].slice(0, 3);
  return found[0] ? `你${found[0].because}，里面的${names.join('、')}别放，也别尝。` : '';
}

/** What everybody is told may harm whoever has an allergy, or an illness that no rule here knows. */
function withCare(said: Said, topic: Topic, { context, conditions, question: { text } }: Reading): Said {
  const { has, unknown } = conditions;
  if (said.recommendation || !ADVISES.includes(topic)) return said;
  if (['source', 'swap', 'need', 'gain', 'pick'].includes(topic) && has.has('kidneys')) {
    return { text: FOR_KIDNEYS };
  }
  const names = ['kitchen', 'myth', 'need', 'compare', 'holds', 'order'].includes(topic)
    ? askedFoods(text).map(({ food }) => food.name)
    : [];
  const [ruledOut] = dietOf(context).ruledOut(names);
  const warning = ruledOut ? `你${ruledOut.because}，${ruledOut.name}自己就别吃了。` : '';
  const leftOut = ruledOut || topic !== 'kitchen' ? '' : allergiesIn(said.text, dietOf(context));
  const doctor = unknown.length
    ? `你的健康档案里写着「${unknown.join('、')}」，多吃少吃都以医生说的为准。`
    : '';
  return { ...said, text: `${warning}${said.text}${leftOut}${doctor}` };
}

const FOR_KIDNEYS =
  '肾脏不好的时候，蛋白质、钾、磷、盐和水吃多少，由医生按你的化验来定，先问医生。低钠盐、蛋白粉和补钾的东西都别自己加。';

const NOT_LESS =
  '按你现在的身体情况不适合减重，先吃够三餐。要是一直在变轻，或者总觉得自己胖，找医生聊聊会好很多。';

const SLOWLY = '不建议这样减，每周轻半公斤左右最稳；本来就不胖的，不用减。';
const UNWELL = '已经头晕、心慌、拉肚子或停经，马上找医生。';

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
