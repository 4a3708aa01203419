import { addDays, MEAL_TYPES, getMealTypeLabel, MICRONUTRIENTS } from '@velmora/domain';
import { rangeLabel } from '@velmora/domain/petAnswer';
import { foodsInText } from '../../food/foodsInText';
import { nutrientsOf, findFood } from '../../food/foodTable';
import { dayText, judgeAmounts, judgeNutrient, type Followed } from '../../insights/findings';
import { focusFindings, sleep } from '../../insights/focusFindings';
import { intakeByDay } from '../../nutrition/dailyIntake';
import { MEAL_SHARES } from '../../nutrition/meals';
import { exerciseBetween } from '../../body/exerciseLogs';
import { isOff, weakestFirst, type Reading, type Said } from './reading';

const mean = (amounts: number[]) => amounts.reduce((sum, amount) => sum + amount, 0) / amounts.length;

const judge = ({ period, advice }: Reading, keys: Followed[]) =>
  weakestFirst(keys.map((key) => judgeNutrient(period, key, advice)));

/** Too few are as bad as too many: whoever trains or is hungry needs them. */
function judgeCarbs({ period, advice }: Reading, days = period.days) {
  const { carbs } = period.targets;
  return judgeAmounts({
    label: '碳水',
    unit: 'g',
    days: days.map(({ date, nutrients }) => ({ date, amount: nutrients.carbs })),
    today: period.to,
    least: carbs * 0.85,
    most: carbs * 1.1,
    action: advice.more('carbs'),
  });
}

export function carbs(reading: Reading): Said {
  const target = Math.round(reading.period.targets.carbs);
  const average = Math.round(mean(reading.period.days.map(({ nutrients }) => nutrients.carbs)));
  const findings = weakestFirst([judgeCarbs(reading)]);
  const figures = `碳水日均 ${average}g，目标 ${target}g`;
  if (average < target * 0.85) {
    return {
      text: `是偏低。${figures}，还差 ${target - average}g。${reading.advice.more('carbs')}`,
      findings,
    };
  }
  const verdict = average > target * 1.1 ? `不低，反而多了 ${average - target}g` : '不低，正合适';
  return { text: `${verdict}。${figures}。`, findings };
}

export function hunger(reading: Reading): Said {
  const { context, period } = reading;
  const findings = weakestFirst([
    ...judge(reading, ['protein', 'fiber', 'calories']),
    judgeCarbs(reading),
    sleep(context, period),
  ]);
  const [cause] = findings.filter(isOff);
  const text = cause
    ? `先看${cause.label}。${cause.brief}。${cause.action}`
    : `吃法没有明显的问题，${findings.map(({ label }) => label).join('、')}都在建议范围内。饿的时候先喝一杯水，等十分钟再看。`;
  return { text, findings };
}

export function training(reading: Reading): Said {
  const { context, period } = reading;
  const { logs } = exerciseBetween(context, period.from, period.to);
  const trained = new Set(logs.map(({ recorded_on }) => recorded_on));
  const aroundIt = period.days.filter(({ date }) => trained.has(date) || trained.has(addDays(date, 1)));
  const findings = weakestFirst([
    judgeCarbs(reading, aroundIt.length ? aroundIt : period.days),
    ...judge(reading, ['protein', 'calories']),
    sleep(context, period),
  ]);
  const minutes = logs.reduce((sum, { duration_min = 0 }) => sum + duration_min, 0);
  const looked = logs.length
    ? `${rangeLabel(period.range)}练了 ${logs.length} 次，共 ${minutes} 分钟，我对照了训练当天和前一天吃的。`
    : `${rangeLabel(period.range)}没有运动记录，我只能从吃和睡里找原因。`;
  const [cause] = findings.filter(isOff);
  const text = cause
    ? `${looked}最可能的原因是${cause.label}：${cause.brief}。${cause.action}`
    : `${looked}${findings.map(({ label }) => label).join('、')}都在建议范围内，原因更可能在训练安排上，先留一天完全休息。`;
  return { text, findings };
}

export function beforeTraining({ period }: Reading): Said {
  const { carbs: target, protein } = period.targets;
  const average = mean(period.days.map(({ nutrients }) => nutrients.carbs));
  const missing = Math.round(target - average);
  const bowl = nutrientsOf(findFood('cooked-rice')!).carbs;
  const more =
    missing > 10
      ? `你平时日均 ${Math.round(average)}g，要多吃 ${missing}g，约 ${(missing / bowl).toFixed(1)} 碗米饭`
      : `你平时日均 ${Math.round(average)}g，照常吃就够了`;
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
  const findings = judge(
    reading,
    MICRONUTRIENTS.map(({ key }) => key),
  );
  if (!findings.length) {
    return { text: '最近的食物没有带微量元素的数据。从食物库里选食物来记录，就会带上。' };
  }
  const off = findings.filter(isOff);
  const lines = off.slice(0, 4).map(({ brief }) => brief);
  return {
    text: [
      `记录里有 ${findings.length} 种微量元素的数据，${findings.length - off.length} 种在建议范围内。`,
      ...(lines.length ? [`最要留意的：`, ...lines, off[0]!.action] : []),
    ].join('\n'),
    findings,
  };
}

const EVERYDAY: Followed[] = [
  'calories',
  'protein',
  'fiber',
  'sodiumMg',
  'potassiumMg',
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
  const text = weakest
    ? `明天只做一件事：${weakest.action.replace(/^每天/, '')}\n因为${weakest.brief}。照常记录，后天再问我有没有变化。`
    : '明天的小目标是三餐都记下来。几个主要的方向都在建议范围内，不用改吃法。';
  return { text, findings };
}

export function tomorrow(reading: Reading): Said {
  const { calories } = reading.period.targets;
  const findings = judge(reading, EVERYDAY);
  const [weakest] = findings.filter(isOff);
  const meals = (['breakfast', 'lunch', 'dinner'] as const).map(
    (meal) => `${getMealTypeLabel(meal)} ${Math.round(calories * MEAL_SHARES[meal])}`,
  );
  const hint = weakest ? `最近要照顾的是${weakest.label}，${weakest.brief}。${weakest.action}` : '';
  return { text: `明天按 ${calories} kcal 来分：${meals.join('，')}，剩下的留给加餐。${hint}`, findings };
}

export function habits({ period }: Reading): Said {
  const days = intakeByDay(period.records);
  const average = mean(days.map(({ calories }) => calories));
  const isWeekend = ({ date }: { date: string }) => [0, 6].includes(new Date(date).getUTCDay());
  const weekend = days.filter(isWeekend);
  const workdays = days.filter((day) => !isWeekend(day));
  const more = weekend.length && workdays.length ? Math.round(meanEnergy(weekend) - meanEnergy(workdays)) : 0;
  const [highest] = [...days].sort((a, b) => b.calories - a.calories);
  const total = average * days.length;
  const [largest] = MEAL_TYPES.map((meal) => ({
    meal,
    calories: days.reduce((sum, { byMeal }) => sum + (byMeal[meal] ?? 0), 0),
  })).sort((a, b) => b.calories - a.calories);
  const [favourite] = timesEaten(period.records.flatMap(({ items }) => items.map(({ name }) => name)));
  return {
    text: [
      `${rangeLabel(period.range)}记录了 ${days.length} 天，日均 ${Math.round(average)} kcal。`,
      more && `周末每天比工作日${more > 0 ? '多' : '少'} ${Math.abs(more)} kcal。`,
      `吃得最多的是${dayText(highest!.date)}，${Math.round(highest!.calories)} kcal。`,
      `热量最集中在${getMealTypeLabel(largest!.meal)}，占 ${Math.round((largest!.calories / total) * 100)}%。`,
      favourite && favourite[1] > 1 && `出现最多的食物是「${favourite[0]}」，${favourite[1]} 次。`,
    ]
      .filter(Boolean)
      .join('\n'),
  };
}

const meanEnergy = (days: { calories: number }[]) => mean(days.map(({ calories }) => calories));

function timesEaten(names: string[]) {
  const times = new Map<string, number>();
  for (const name of names) times.set(name, (times.get(name) ?? 0) + 1);
  return [...times].sort(([, a], [, b]) => b - a);
}

/** For what nobody foresaw: the nearest that the records tell, and what was looked at. */
export function nearest(reading: Reading): Said {
  const { context, period, question } = reading;
  const [food] = foodsInText(question.text);
  const about = focusFindings(context, period, question.text).concat(
    food ? focusFindings(context, period, food.name) : [],
  );
  const findings = weakestFirst(about);
  const looked = `我看了${rangeLabel(period.range)}里 ${period.days.length} 天的饮食记录`;
  const [first] = findings;
  if (first) {
    const action = isOff(first) ? first.action : '保持现在的样子就好。';
    return { text: `${looked}，和这个问题最近的是${first.label}。${first.brief}。${action}`, findings };
  }
  const weakest = weakestPoint(reading);
  return { ...weakest, text: `${looked}，里面没有直接的答案。${weakest.text}` };
}
