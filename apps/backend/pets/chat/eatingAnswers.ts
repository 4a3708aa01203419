/*
 * Answers questions about eating habits from a Reading: its person, period, advice and question.
 * Most answers judge amounts over the period, put the weakest finding first and build the text
 * from its brief and action, handing the findings back beside the text. Others work out plans from
 * the energy or carb target. Some return undefined when the question isn't theirs or has nothing
 * to judge, so a caller has to be ready for that.
 */
import { addDays, MEAL_TYPES, getMealTypeLabel, MICRONUTRIENTS } from '@velmora/domain';
import { rangeLabel } from '@velmora/domain/petAnswer';
import { exerciseBetween } from '../../body/exerciseLogs';
import { healthProfile } from '../../body/healthProfile';
import { nutrientsOf, findFood } from '../../food/foodTable';
import { dayText, judgeAmounts, judgeNutrient, weakestFirst, type Followed } from '../../insights/findings';
import { focusFindings, sleep } from '../../insights/focusFindings';
import { averageEnergy } from '../../insights/period';
import { countedDays, intakeByDay } from '../../nutrition/dailyIntake';
import { tooLowTarget } from '../../nutrition/dayRest';
import { energyEaten, MEAL_SHARES, mealTarget } from '../../nutrition/meals';
import { energyOfDay, proposedTargets } from '../../nutrition/targets';
import { recordsOfDay } from '../../records/foodRecords';
import { timesEaten } from './diary/diaryMeals';
import { withFoods } from './facts/facts';
import { maySuggest } from './foodFigures';
import { mealNamed } from './mealNamed';
import { meaningOf } from './nutrientWords';
import { isOff, type Reading, type Said } from './reading';
import { weightPlan } from './weightPlan';

/**
 * Needs at least one amount; an empty list gives NaN.
 */
const mean = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0) / amounts.length;

/**
 * A nutrient without data gives no finding, so the result may be shorter than the keys, or empty.
 */
const judge = ({ period, advice }: Reading, keys: Followed[]) =>
  weakestFirst(keys.map((key) => judgeNutrient(period, key, advice)));

/** Too few are as bad as too many: whoever trains or is hungry needs them. */
function judgeCarbs({ period, advice }: Reading, days = period.days) {
  const { carbs } = period.targets;
  const average = mean(days.map(({ nutrients }) => nutrients.carbs));
  // The accepted band runs from 85% to 110% of the target: for 250 g, from 212.5 to 275 g. The
  // action follows the average's side of the target itself, so it is already chosen when the
  // finding turns out to be fine.
  return judgeAmounts({
    label: '碳水',
    unit: 'g',
    days: days.map(({ date, nutrients }) => ({ date, amount: nutrients.carbs })),
    least: carbs * 0.85,
    most: carbs * 1.1,
    action: average > carbs ? '主食每餐少盛两口。' : advice.more('carbs'),
  });
}

function carbs(reading: Reading): Said {
  const target = Math.round(reading.period.targets.carbs);
  const average = Math.round(mean(reading.period.days.map(({ nutrients }) => nutrients.carbs)));
  const finding = judgeCarbs(reading);
  if (!finding) return { text: '最近的食物没有带碳水的数据，看不出来。从食物库里选食物来记录，就会带上。' };
  const figures = `碳水日均 ${average}g，目标 ${target}g`;
  // Being inside the band is settled first. Only then does comparing with the target tell which
  // side was missed.
  if (!isOff(finding)) return { text: `不低，正合适。${figures}。`, findings: [finding] };
  const text =
    average < target
      ? `是偏低。${figures}，还差 ${target - average}g。${finding.action}`
      : `不低，反而多了 ${average - target}g。${figures}。`;
  return { text, findings: [finding] };
}

/** Nobody is hungry for having had too much of something. */
export function hunger(reading: Reading): Said {
  const { context, period, advice } = reading;
  const findings = weakestFirst([
    ...judge(reading, ['protein', 'fiber', 'calories']),
    judgeCarbs(reading),
    sleep(context, period),
  ]);
  // Findings can also be off for being too high, so only those marked short qualify as a cause.
  // The first is the weakest, as the list is already sorted.
  const [cause] = findings.filter(({ isShort }) => isShort);
  // Without a known tdee the difference falls to 0 or below, and the remark on the deficit is left
  // out. With 2100 used and 1800 eaten it is 300, above the threshold of 100.
  const missing = (healthProfile(context).tdee ?? 0) - averageEnergy(period)!;
  // Who loses weight is hungry now and then, whatever they eat.
  const deficit =
    !cause?.urgent && missing > 100
      ? `日均比消耗少 ${missing} kcal，会饿是正常的，难受就把目标调高一些。`
      : '';
  // The claim that nothing was short is made only if there is no deficit to mention either, or the
  // two sentences would contradict each other.
  const text = cause
    ? `${deficit}先看${cause.label}。${cause.brief}。${cause.action}`
    : `${deficit || '热量、蛋白质和碳水都没有吃少，记录里看不出原因。'}饿了就加一份${advice.richIn('protein')[0] ?? '蔬菜'}，别硬扛；一直这样就去看医生。`;
  return { text, findings };
}

export function training(reading: Reading): Said {
  const { context, period, advice } = reading;
  const { logs } = exerciseBetween(context, period.from, period.to);
  const trained = new Set(logs.map(({ recorded_on }) => recorded_on));
  // Keeps the training days and the day before each: for training on the 10th, the 9th and the
  // 10th. A training day outside the period's days adds nothing by itself.
  const aroundIt = period.days.filter(({ date }) => trained.has(date) || trained.has(addDays(date, 1)));
  // Only carbs are judged on the days around training; protein, energy and sleep use the whole
  // period. With no such days carbs fall back to the whole period too, as a mean needs at least
  // one day.
  const findings = weakestFirst([
    judgeCarbs(reading, aroundIt.length ? aroundIt : period.days),
    ...judge(reading, ['protein', 'calories']),
    sleep(context, period),
  ]);
  // A log without a duration still counts as a session but adds 0 minutes.
  const minutes = logs.reduce((sum, { duration_min = 0 }) => sum + duration_min, 0);
  const looked = logs.length
    ? `${rangeLabel(period.range)}练了 ${logs.length} 次，共 ${minutes} 分钟，我对照了训练当天和前一天吃的。`
    : `${rangeLabel(period.range)}没有运动记录，我只能从吃和睡里找原因。`;
  const around = `练前一两小时吃点主食，练后一小时内补蛋白质，比如${advice.richIn('protein').slice(0, 3).join('、')}。`;
  const [cause] = findings.filter(({ isShort }) => isShort);
  const text = cause
    ? `${looked}最可能的原因是${cause.label}：${cause.brief}。${cause.action}${around}`
    : `${looked}${findings.map(({ label }) => label).join('、')}都没有缺，原因更可能在训练安排上，先留一天完全休息。${around}`;
  return { text, findings };
}

export function beforeTraining({ period }: Reading): Said {
  const { carbs: target, protein } = period.targets;
  const average = mean(period.days.map(({ nutrients }) => nutrients.carbs));
  // Up to 10 g short counts as eating enough. With a target of 300 g and an average of 240 g, 60 g
  // are missing; if a bowl of rice had 50 g, that would be 1.2 bowls.
  const missing = Math.round(target - average);
  const bowl = nutrientsOf(findFood('cooked-rice')!).carbs;
  const more =
    missing > 10
      ? `你平时日均 ${Math.round(average)}g，要多吃 ${missing}g，约 ${(missing / bowl).toFixed(1)} 碗米饭`
      : `你平时日均 ${Math.round(average)}g，照常吃就够了`;
  // The shares are rounded one by one and no figure is given for snacks, so the text leaves them
  // the remainder.
  const share = (meal: keyof typeof MEAL_SHARES) => Math.round(target * MEAL_SHARES[meal]);
  return {
    text: [
      `前一天的重点是碳水吃到 ${Math.round(target)}g。${more}。`,
      `早餐 ${share('breakfast')}g，午餐 ${share('lunch')}g，晚餐 ${share('dinner')}g，剩下的留给加餐。`,
      `蛋白质照常 ${Math.round(protein)}g，晚餐少油，睡前两小时吃完。`,
    ].join('\n'),
  };
}

export function micronutrients(reading: Reading): Said {
  // Only micronutrients with data give a finding, so the counts in the text refer to those and not
  // to the full list.
  const findings = judge(
    reading,
    MICRONUTRIENTS.map(({ key }) => key),
  );
  if (!findings.length) {
    return { text: '最近的食物没有带微量元素的数据。从食物库里选食物来记录，就会带上。' };
  }
  const off = findings.filter(isOff);
  const lines = off.slice(0, 4).map(({ brief }) => brief);
  // At most four findings are spelled out, but only the weakest brings its action, so that there
  // is one thing to do. off[0] exists whenever lines isn't empty.
  return {
    text: [
      `记录里有 ${findings.length} 种微量元素的数据，${findings.length - off.length} 种在建议范围内。`,
      ...(lines.length ? [`最要留意的：`, ...lines, off[0]!.action] : []),
    ].join('\n'),
    findings,
  };
}

/**
 * The narrower set for choosing one thing to improve. Carbs and fat are absent, so neither can
 * become the weakest point or tomorrow's goal here.
 */
const EVERYDAY: Followed[] = [
  'calories',
  'protein',
  'fiber',
  'sodiumMg',
  'sugar',
  'saturatedFat',
  'calciumMg',
  'ironMg',
  'vitaminCMg',
];

export function weakestPoint(reading: Reading): Said {
  const findings = judge(reading, EVERYDAY);
  const [weakest] = findings.filter(isOff);
  const text = weakest
    ? `先改${weakest.label}。${weakest.brief}。${weakest.action}`
    : '几个主要的方向都在建议范围内，保持现在的样子就好。';
  return { text, findings };
}

export function smallGoal(reading: Reading): Said {
  const findings = judge(reading, EVERYDAY);
  const [weakest] = findings.filter(isOff);
  // The action is cleared of its first "每天" because the goal is for tomorrow alone.
  const text = weakest
    ? `明天只做一件事：${weakest.action.replace('每天', '')}\n因为${weakest.brief}。照常记录，后天再问我有没有变化。`
    : '明天的小目标是三餐都记下来。几个主要的方向都在建议范围内，不用改吃法。';
  return { text, findings };
}

/**
 * Matches words for a menu or a span of days, such as "一周食谱", and also "明天吃什么", where a verb like
 * 该 or 想 may stand before 吃.
 */
const WHOLE_DAY =
  /三餐|食谱|菜谱|菜单|一日|一整?天|[一这下]周|每天吃|[明后]天(?:该|要|能|想)?吃(?:什么|啥|点)/;

/** "给我一份一周食谱": nothing when a single meal is asked for. */
export function dayPlanned(reading: Reading): Said | undefined {
  const { context, period, question } = reading;
  // "考前一天吃什么" contains "一天" and would match, but it asks about the day before an exam. Such
  // questions and those naming a single meal return undefined, leaving them to another answer.
  if (!WHOLE_DAY.test(question.text) || /考前?|前一[周天]/.test(question.text) || mealNamed(question.text))
    return undefined;
  const energy = energyOfDay(context, period.to);
  const lines = DAY.map(
    ([meal, foods]) => `${getMealTypeLabel(meal)} ${mealTarget(energy, meal)} kcal：${foods}`,
  );
  const text = [
    `${tooLowTarget(context)}一天按 ${energy} kcal 来分，可以这样吃：`,
    ...lines,
    '剩下的留给一个水果和一小把坚果。一周里把肉、鱼、豆腐和蔬菜轮着换，就不会重样。',
  ].join('\n');
  return { text: withFoods(text, maySuggest(reading)) };
}

/**
 * The foods in braces are alternatives for withFoods, so this text has to go through it before it
 * is shown. Snacks have no row; the closing line of the plan gives them what is left of the day.
 */
const DAY = [
  ['breakfast', '一份{水煮蛋 豆腐}、一杯{牛奶 豆浆}和一根玉米'],
  ['lunch', '一碗杂粮饭、一掌心{鸡胸肉 瘦牛肉 豆腐}和两拳青菜'],
  ['dinner', '一个小红薯、一份{清蒸鱼 虾 豆腐}和一盘西兰花'],
] as const;

/** "怎么减肥", "减脂晚饭吃什么" */
export function slimming(reading: Reading): Said {
  const { context } = reading;
  const plan = weightPlan(reading);
  if (plan) return { text: plan };
  const profile = healthProfile(context);
  // The target in force now beside the one that would be proposed, compared further down to see
  // whether the current one is too generous.
  const [energy, better] = [energyOfDay(context, context.today()), proposedTargets(context).calories];
  const method = withFoods(
    '别求快，每周轻半公斤左右最稳。每顿两拳蔬菜、一掌心{鱼 虾 鸡胸肉 豆腐}、一拳主食，先停掉甜饮料和油炸的，一周快走或骑车 150 分钟。',
    maySuggest(reading),
  );
  const meals = (['breakfast', 'lunch', 'dinner'] as const)
    .map((meal) => `${getMealTypeLabel(meal)} ${mealTarget(energy, meal)}`)
    .join('，');
  const target = `你一天的目标是 ${energy} kcal：${meals}。`;
  // The goal is checked first, since a proposed target means little for losing weight while the
  // profile has another goal. After that only a gap of 200 kcal or more is mentioned: 1900 against
  // 1600 is, 1750 against 1600 isn't.
  const hint =
    profile.diet_goal !== 'fat_loss'
      ? '想减重，先在健康档案里把目标改成减重，我会按它重新算。'
      : energy - better >= 200
        ? `这样会减得很慢，可以改成 ${better} kcal。`
        : '';
  return { text: `${method}${tooLowTarget(context)}${target}${hint}` };
}

export function habits({ period }: Reading, name = rangeLabel(period.range)): Said {
  const days = countedDays(intakeByDay(period.records), period.to);
  // A plain date is parsed as midnight UTC, so the weekday must be read in UTC too. The local
  // weekday would be a day early on a server west of Greenwich.
  const isWeekend = ({ date }: { date: string }) => [0, 6].includes(new Date(date).getUTCDay());
  const weekend = days.filter(isWeekend);
  const workdays = days.filter((day) => !isWeekend(day));
  // Without days of both kinds there is nothing to compare. The 0 is falsy, so the sentence is
  // filtered out below, as it is when both averages round to the same.
  const more = weekend.length && workdays.length ? Math.round(meanEnergy(weekend) - meanEnergy(workdays)) : 0;
  const [highest] = [...days].sort((a, b) => b.calories - a.calories);
  const records = days.flatMap((day) => day.records);
  const [largest] = MEAL_TYPES.map((meal) => ({
    meal,
    calories: energyEaten(records.filter(({ meal_type }) => meal_type === meal)),
  })).sort((a, b) => b.calories - a.calories);
  const share = largest!.calories / energyEaten(records);
  const [favourite] = timesEaten(period.records);
  // Sentences whose condition fails become a falsy value and are removed before joining. That also
  // covers a share of 0 or NaN when no energy was recorded, and a favourite food seen only once.
  return {
    text: [
      `${name}记录了 ${period.recordedDays} 天，日均 ${averageEnergy(period)} kcal。`,
      more && `周末每天比工作日${more > 0 ? '多' : '少'} ${Math.abs(more)} kcal。`,
      `吃得最多的是${dayText(highest!.date)}，${highest!.calories} kcal。`,
      share && `热量最集中在${getMealTypeLabel(largest!.meal)}，占 ${Math.round(share * 100)}%。`,
      favourite && favourite[1] > 1 && `出现最多的食物是「${favourite[0]}」，${favourite[1]} 次。`,
    ]
      .filter(Boolean)
      .join('\n'),
  };
}

const meanEnergy = (days: { calories: number }[]) => mean(days.map(({ calories }) => calories));

function salt({ period, advice }: Reading): Said {
  const finding = judgeNutrient(period, 'sodiumMg', advice);
  if (!finding) return { text: '最近的食物没有带钠的数据，看不出咸不咸。从食物库里选食物来记录，就会带上。' };
  const text = isOff(finding) ? `是偏咸。${finding.brief}。${finding.action}` : `不算咸。${finding.brief}。`;
  return { text, findings: [finding] };
}

function fat({ period }: Reading): Said | undefined {
  // Fat has no lower limit here, and an upper one of 110% of the target only if the person may
  // lose weight. A target of 60 g then allows 66 g.
  const finding = judgeAmounts({
    label: '脂肪',
    unit: 'g',
    days: period.days.map(({ date, nutrients }) => ({ date, amount: nutrients.fat })),
    most: period.mayLoseWeight ? period.targets.fat * 1.1 : undefined,
    action: '炒菜少放一勺油，肥肉和油炸的隔几天再吃。',
  });
  return (
    finding && { text: `${finding.brief}。${isOff(finding) ? finding.action : ''}`, findings: [finding] }
  );
}

/** "最近蛋白质够吗": nothing when no nutrient is meant. */
export function ofNutrient(reading: Reading): Said | undefined {
  const key = meaningOf(reading.question.text)?.key;
  if (!key) return undefined;
  // These three have wording or limits of their own, so they branch off before the general
  // judgement. Carbs and sodium explain in words that data is missing, while fat and the rest
  // return undefined then.
  if (key === 'fat') return fat(reading);
  if (key === 'carbs') return carbs(reading);
  if (key === 'sodiumMg') return salt(reading);
  const finding = judgeNutrient(reading.period, key, reading.advice);
  return (
    finding && {
      text: `${finding.brief}。${isOff(finding) ? finding.action : ''}`,
      findings: [finding],
    }
  );
}

/** For what nobody foresaw, but what the records know something of. */
export function nearest({ context, period, question }: Reading): Said {
  const findings = weakestFirst(focusFindings(context, period, question.text));
  const looked = `我看了${rangeLabel(period.range)}里 ${period.recordedDays} 天的饮食记录`;
  // "糖吃多了吗" asks for the sugar, whatever else belongs to it.
  const first = findings.find(({ label }) => question.text.includes(label)) ?? findings[0];
  if (!first) return { text: `${looked}，里面没有这方面的数据。从食物库里选食物来记录，就会带上。` };
  const action = isOff(first) ? first.action : '保持现在的样子就好。';
  // Added for conditions that depend on lab values, whatever the finding says, because the diary
  // can't show those.
  const doctor = /血[压糖脂]|尿酸|胆固醇|贫血|脂肪肝/.test(question.text)
    ? '我看不到检查的数值，一直不正常就去看医生。'
    : '';
  return { text: `${looked}。${first.brief}。${action}${doctor}`, findings };
}

/** "今天吃多了怎么办" */
export function ateTooMuch({ context, period }: Reading): Said {
  const energy = energyOfDay(context, context.today());
  // Index 0 is today and 1 yesterday; both are measured against today's target.
  const [today, yesterday] = [0, 1].map((back) =>
    energyEaten(recordsOfDay(context, addDays(context.today(), -back))),
  );
  // Stays empty for whoever shouldn't lose weight, so they aren't told about an excess. Otherwise
  // 2350 eaten against 2000 gives 350. Yesterday is mentioned only if today isn't above the
  // target.
  const above = (name: string, eaten: number) =>
    period.mayLoseWeight && eaten > energy ? `${name}比目标多 ${eaten - energy} kcal。` : '';
  return {
    text: `${tooLowTarget(context)}没事，偶尔多吃一顿不会胖。${above('今天', today!) || above('昨天', yesterday!)}下一餐照常吃，不用饿着补回来：两拳蔬菜、一掌心瘦肉或豆腐、半拳主食，少油少盐。多喝点水，饭后走 20 分钟，明天就舒服了。`,
  };
}
