import { getMealTypeLabel } from '@velmora/domain';
import { healthProfile } from '../../body/healthProfile';
import { waterGoal } from '../../body/water';
import { allFoods, type Food, type FoodGroup } from '../../food/foodTable';
import { restOfToday, tooLowTarget } from '../../nutrition/dayRest';
import { mealTarget } from '../../nutrition/meals';
import { energyOfDay } from '../../nutrition/targets';
import { askedFoods } from './askedFoods';
import { AMOUNTS } from './facts/amounts';
import { CAUTIONS } from './facts/cautions';
import { CHOICES } from './facts/choices';
import { COMPARISONS } from './facts/comparisons';
import { DRINKS } from './facts/drinks';
import { EATING_OUT } from './facts/eatingOut';
import { closestFact, factAbout, withFoods } from './facts/facts';
import { careOf, type Care } from './facts/foodCare';
import { HABITS } from './facts/habits';
import { COOKING, KEEPING, SPOILED } from './facts/kitchen';
import { PLACES } from './facts/mealIdeas';
import { METHODS } from './facts/methods';
import { OCCASIONS } from './facts/occasions';
import { PLATES } from './facts/plates';
import { RECIPES } from './facts/recipes';
import { GAINING } from './facts/slimming';
import { SWAPS } from './facts/swaps';
import { TRAINING } from './facts/training';
import { TROUBLES } from './facts/troubles';
import { WHETHER } from './facts/whether';
import { WITH_ILLNESS } from './facts/withIllness';
import { worthOf } from './facts/worth';
import {
  againstExercise,
  asSource,
  chosenDishes,
  energyOfEach,
  isFor,
  maySuggest,
  richIn,
} from './foodFigures';
import { mealNamed } from './mealNamed';
import { labelOf, meaningOf } from './nutrientWords';
import { toldWith, type Reading, type Said } from './reading';
import { weightPlan } from './weightPlan';

const SUBJECTS = {
  order: EATING_OUT,
  swap: SWAPS,
  kitchen: [...KEEPING, ...COOKING],
  myth: HABITS,
  need: AMOUNTS,
  training: TRAINING,
};

/** What everybody knows who cooks, shops and eats well. */
export function commonKnowledge(reading: Reading, subject: keyof typeof SUBJECTS): string | undefined {
  const { text } = reading.question;
  // "鸡蛋能和豆浆一起吃吗" may have been taken for a question about amounts.
  const fact =
    factAbout(text, SUBJECTS[subject]) ??
    factAbout(text, [...KEEPING, ...DRINKS, ...HABITS, ...AMOUNTS]) ??
    // Who wonders whether they may have something wants no recipe.
    (subject === 'myth' ? undefined : factAbout(text, COOKING));
  return fact && withFoods(fact, maySuggest(reading));
}

const figuresOf = ({ question }: Reading) => {
  const foods = askedFoods(question.text);
  return foods.length ? `${energyOfEach(foods)}。` : '';
};

function orderedIll(reading: Reading) {
  const fact = factAbout(toldWith(`${reading.question.text} 点`, reading.conditions), WITH_ILLNESS);
  return fact && withFoods(fact, maySuggest(reading));
}

/** "吃火锅怎么点" */
export const orderOut = (reading: Reading): Said => ({
  text:
    chosenDishes(reading) ??
    orderedIll(reading) ??
    commonKnowledge(reading, 'order') ??
    withFoods(
      `先点两份蔬菜或菌菇，再点一份清蒸、白灼或小炒的{鱼 虾 瘦牛肉 豆腐}，主食一小碗。少碰油炸和糖醋，酱汁另放，饮料换成水或无糖茶。${figuresOf(reading)}`,
      maySuggest(reading),
    ),
});

/** "米饭换成什么好" */
export const swap = (reading: Reading): Said => ({
  text:
    commonKnowledge(reading, 'swap') ??
    withFoods(
      `${figuresOf(reading)}可以换成{鸡蛋 豆腐 虾 牛奶 燕麦 玉米 苹果}里合口味的一样，一次一小份，换着来就不腻。`,
      maySuggest(reading),
    ),
});

/** "什么鱼刺少" asks for no nutrient. */
export function source(reading: Reading): Said {
  const { text } = reading.question;
  const known = /蘸|酱料/.test(text)
    ? commonKnowledge(reading, 'order')
    : meaningOf(text)
      ? undefined
      : (commonKnowledge(reading, 'swap') ?? commonKnowledge(reading, 'order'));
  return known ? { text: known } : richIn(reading);
}

const CHOOSES =
  /挑.{0,8}[看瞅]|怎么[挑选买]|咋[挑选买]|如何[挑选]|挑.{0,4}(?:什么|啥|哪)|新鲜不|好坏|怎么看|真假/;
const KEEPS =
  /[放存摆搁留].{0,3}(?:多久|几天|多长|几个?月|冰箱|哪)|保存|冷藏|冷冻|冰箱|冻起来|保质|吃不完|隔夜(?!燕麦)|坏|(?:怎么|咋|如何)[放存]|[放存]着?.{0,5}[黑烂蔫]/;

const careAsked = (text: string): Care =>
  CHOOSES.test(text) ? 'choose' : KEEPS.test(text) ? 'keep' : 'cook';

/** What is told of a food and its trouble is more to the point than the whole dish. */
const howToCook = (text: string) =>
  factAbout(
    text,
    COOKING.filter(({ about }) => about.length > 1),
  ) ?? factAbout(text, [...RECIPES, ...COOKING]);

/** What may poison somebody first, then what is special, then what is true of the food that is named. */
function kitchenFact(reading: Reading) {
  const { text } = reading.question;
  const care = careAsked(text);
  const known =
    factAbout(text, SPOILED) ??
    (care === 'cook' ? howToCook(text) : careOf(text, care)) ??
    (care === 'choose' ? factAbout(text, COOKING) : undefined) ??
    careOf(text, care) ??
    (care === 'cook' ? factAbout(text, METHODS) : undefined);
  return known && withFoods(known, maySuggest(reading));
}

export const kitchen = (reading: Reading): Said => ({
  text:
    dishesWith(reading) ??
    kitchenFact(reading) ??
    commonKnowledge(reading, 'kitchen') ??
    recipe(reading) ??
    nearestFact(reading)?.text ??
    '这一样我说不准。熟没熟就看：肉中间没有血色，菜和薯类筷子能扎透，汤滚起大泡；闻着有异味的别吃。换个说法再问我，比如「西兰花焯几分钟」「剩菜能放几天」。',
});

const MOST_DISHES = 4;

/** "南瓜有啥做法": the dishes of which it is the greatest part. */
function dishesWith(reading: Reading) {
  const { text } = reading.question;
  const [asked] = askedFoods(text);
  if (
    !asked ||
    asked.food.ingredients ||
    !/(?:什么|啥|哪些|几[种个样]).{0,3}(?:做法|吃法|花样)|能做(?:什么|点?啥)|做(?:点|些)(?:什么|啥)/.test(
      text,
    )
  ) {
    return undefined;
  }
  const may = maySuggest(reading);
  const shareIn = ({ ingredients = [] }: Food) =>
    (ingredients.find(({ food }) => food === asked.food)?.grams ?? 0) /
    ingredients.reduce((sum, { grams }) => sum + grams, 1);
  const dishes = allFoods()
    .filter((dish) => shareIn(dish) > 0.3 && may(dish.name))
    .sort((a, b) => shareIn(b) - shareIn(a))
    .slice(0, MOST_DISHES);
  if (dishes.length < 2) return undefined;
  const how = careOf(text, 'cook');
  return `${asked.name}可以做${dishes.map(({ name }) => name).join('、')}。${how ?? ''}`;
}

/** "鱼香肉丝怎么做": what goes into one portion. */
function recipe({ question }: Reading) {
  const dish = askedFoods(question.text).find(({ food }) => food.ingredients);
  if (!dish || !/怎么|咋|如何|做法|配方|教我|步骤/.test(question.text)) return undefined;
  const parts = dish.food.ingredients!.map(({ food, grams }) => `${food.name} ${grams} g`);
  return `${dish.food.name}一份这样配：${parts.join('、')}，约 ${Math.round(dish.nutrients.calories)} kcal。先做要熟得久的，盐和酱油最后放、少放一点。`;
}

function compared(reading: Reading) {
  const fact = factAbout(reading.question.text, COMPARISONS);
  return fact && withFoods(fact, maySuggest(reading));
}

const CHOOSES_OF_TWO =
  /还是|哪(?:个|种|样|一)|选哪|[比跟和与].{1,8}(?:更|差别|区别|差得?多|一样|好(?:吗|不))|(?:差别|区别)大?/;

/** "煮着吃好还是煎着吃好": one of two, and why. Nothing when no choice is asked for, or figures decide it. */
export function choice(reading: Reading): Said | undefined {
  const { text } = reading.question;
  if (!CHOOSES_OF_TWO.test(text) || /热量|[大千]?卡|蛋白质|含量/.test(text)) return undefined;
  const known = closestFact(text, CHOICES);
  return known ? { text: withFoods(known, maySuggest(reading)) } : undefined;
}

/** Whether something is so, and what went wrong with it: the same for everybody who is well. */
export function plainFact(reading: Reading): string | undefined {
  const may = maySuggest(reading);
  const fact = closestFact(
    reading.question.text,
    [...TROUBLES, ...WHETHER].filter(({ says }) => isFor(says, may)),
  );
  return fact && withFoods(fact, may);
}

/** All that isn't about one's own diary. */
const EVERYTHING = [
  ...TROUBLES,
  ...WHETHER,
  ...COMPARISONS,
  ...HABITS,
  ...AMOUNTS,
  ...COOKING,
  ...KEEPING,
  ...RECIPES,
  ...EATING_OUT,
  ...DRINKS,
  ...SWAPS,
];
/** A word of three characters, or two words that stand together. */
const NEAR_ENOUGH = 2.9;

/** What comes closest, whatever the question was taken for. Nothing rather than something that only shares a word. */
export function nearestFact(reading: Reading): Said | undefined {
  const may = maySuggest(reading);
  const fact = closestFact(reading.question.text, EVERYTHING, NEAR_ENOUGH);
  return fact && isFor(fact, may) ? { text: withFoods(fact, may) } : undefined;
}

/** What is known of just such a question, more special than its topic. Nothing that somebody does without. */
export function knownOf(reading: Reading): Said | undefined {
  const { text } = reading.question;
  const may = maySuggest(reading);
  // Where somebody is, and what is with them, says more of their meal than the occasion.
  const occasions = factAbout(text, PLACES)
    ? []
    : factAbout(toldWith(text, reading.conditions), PLATES)
      ? OCCASIONS.filter(({ about }) => factAbout(about.flat().join(' '), PLATES))
      : OCCASIONS;
  const fact = closestFact(
    text,
    [...TROUBLES, ...WHETHER, ...occasions].filter(({ says }) => isFor(says, may)),
  );
  return fact ? { text: withFoods(fact, may) } : undefined;
}

/** What people hope a food does to the body. */
const CLAIMS = /能(?![吃喝放带])|[治防抗解排清降补润丰美]|作用|功效|延缓/;

/** "喝气泡水会掉钙吗", "银耳美白吗": nothing ordinary does much harm or wonders. */
function judgedFood({ question: { text } }: Reading) {
  const worth = worthOf(text);
  const isFeared = /会不会|会.{1,8}[吗么嘛]|伤|坏|有害|致|掉|结石|结节|得病/.test(text);
  return worth && `${isFeared ? '平常的量不用担心。' : CLAIMS.test(text) ? '没有那么神。' : ''}${worth}`;
}

/** "吃肠粉会胖吗": by what a portion of it takes of a day. */
function fattening({ context, period, question: { text } }: Reading) {
  const [asked] = askedFoods(text);
  if (!asked || !/胖|长肉|肥/.test(text)) return undefined;
  const share = Math.round((asked.nutrients.calories / energyOfDay(context, period.to)) * 100);
  const verdict =
    share < 10
      ? '正常吃不会胖'
      : share < 20
        ? '偶尔一份不会，天天多吃才会'
        : '常吃容易胖，一周一两次、只吃半份就好';
  return `${verdict}。${energyOfEach([asked])}，约占你一天的 ${share}%。胖不胖看一天的总量，吃了它，别的就少吃一点。`;
}

/** "晚上吃水果会胖吗": no single food does, so the figures of those that are named. */
export const myth = (reading: Reading): Said => ({
  text:
    compared(reading) ??
    commonKnowledge(reading, 'myth') ??
    nearestFact(reading)?.text ??
    factAbout(toldWith(reading.question.text, reading.conditions), CAUTIONS) ??
    asSource(reading) ??
    fattening(reading) ??
    judgedFood(reading) ??
    `${CLAIMS.test(reading.question.text) ? '一样食物没有这么大的作用，别当药来吃。' : '胖不胖、好不好，看的是一天的总量和搭配，不看某一样。'}${figuresOf(reading)}今天还剩 ${Math.max(0, restOfToday(reading.context).calories)} kcal，想吃就吃一小份。`,
});

function waterNeeded({ context, conditions }: Reading) {
  const water = waterGoal(context);
  // Some kidneys and hearts can't bear what is good for others.
  if (conditions.needs.waterMl && conditions.unknown.length) {
    return `一天能喝多少由医生来定。没问之前别超过 ${water} ml，汤、粥和牛奶都算在里面。`;
  }
  return `按你的体重，一天 ${water} ml 左右，约 ${Math.round(water / 250)} 杯，汤、茶和牛奶都算；白水至少喝 1500 ml，分开慢慢喝，一小时别超过 800 ml。天热、出汗多就再加一两杯，尿色淡黄就够了。`;
}

const WATER = /(?<!碳)水(?!果|煮|饺|产)|[喝灌]几[升杯瓶]|毫升/;

/** So much of a kind is good for a day, in grams, and of what is dried. */
const A_DAY: Partial<Record<FoodGroup, [fresh: number, dried: number]>> = {
  fruit: [250, 20],
  vegetable: [200, 10],
  protein: [100, 30],
  dairy: [300, 25],
  staple: [200, 60],
  snack: [30, 15],
  soup: [250, 250],
};

/** "红枣一天吃几个": in pieces, spoons or cups, as it is eaten. */
function aDay({ question: { text } }: Reading) {
  const [asked] = askedFoods(text);
  const amounts = asked && A_DAY[asked.food.group];
  if (!asked || !amounts || !/一天|每天|天天|一次/.test(text)) return undefined;
  const { food, name } = asked;
  const grams = amounts[food.per100g.waterMl < 40 ? 1 : 0];
  const [, count = '1', unit = '份'] = /^([\d.]+) ?(.+)$/.exec(food.portion.label) ?? [];
  const pieces = Math.max(1, Math.round((grams / food.portion.grams) * Number(count)));
  const eaten = (pieces / Number(count)) * food.portion.grams;
  const energy = Math.round((food.per100g.calories * eaten) / 100);
  return `${name}一天 ${pieces} ${unit}左右就好，约 ${Math.round(eaten)} g、${energy} kcal，和别的换着吃。`;
}

/** "一天要多少蛋白质": by the person's own targets. */
export function needs(reading: Reading): Said {
  const { context, period, question } = reading;
  const { targets } = period;
  const plan = weightPlan(reading);
  if (plan) return { text: plan };
  if (WATER.test(question.text)) return { text: waterNeeded(reading) };
  const { bmr, tdee } = healthProfile(context);
  if (/基础代谢|基代/.test(question.text) && bmr && tdee) {
    const rest = `你的基础代谢约 ${Math.round(bmr)} kcal，躺着不动也要用掉这些`;
    return { text: `${rest}；算上平常的活动，一天约 ${Math.round(tdee)} kcal。吃的别长期低于基础代谢。` };
  }
  // Who asks for both wants their own figures.
  const both = /热量.*蛋白|蛋白.*热量/.test(question.text);
  const known = both ? undefined : (commonKnowledge(reading, 'need') ?? aDay(reading));
  if (known) return { text: known };
  if (question.text.includes('喝')) return { text: waterNeeded(reading) };
  const energy = energyOfDay(context, period.to);
  const key = meaningOf(question.text)?.key ?? 'calories';
  const meal = mealNamed(question.text);
  if (meal && key === 'calories') {
    const ofMeal = `${getMealTypeLabel(meal)} ${mealTarget(energy, meal)} kcal 左右，一天一共 ${energy} kcal。`;
    return {
      text: `${tooLowTarget(context)}${ofMeal}一拳主食、一掌心肉或豆腐、两拳蔬菜，差不多就是这么多。`,
    };
  }
  const ofDay = {
    calories: energy,
    protein: targets.protein,
    carbs: targets.carbs,
    fat: targets.fat,
    ...targets.micros,
  };
  const [label, unit] = labelOf(key);
  // "素食者怎么吃够铁" asks for foods.
  if (key in targets.micros && /怎么|咋|如何|靠/.test(question.text)) {
    return { text: `${richIn(reading).text}${label}一天要 ${Math.round(ofDay[key])} ${unit} 左右。` };
  }
  const first = key === 'calories' ? '' : `${label}一天 ${Math.round(ofDay[key])} ${unit} 左右。`;
  const split = `按你的目标，热量一天 ${energy} kcal，其中蛋白质 ${Math.round(targets.protein)} g、碳水 ${Math.round(targets.carbs)} g、脂肪 ${Math.round(targets.fat)} g。`;
  return { text: `${tooLowTarget(context)}${first}${split}` };
}

/** "太瘦了想长点肉" */
export function gaining(reading: Reading): Said {
  const { context, period } = reading;
  const protein = Math.round(period.targets.protein);
  const known = factAbout(reading.question.text, GAINING);
  if (known) return { text: withFoods(known, maySuggest(reading)) };
  return {
    text: withFoods(
      `每天多吃 300 kcal 左右，一个月重一两公斤最好，再快长的就是脂肪。每顿多盛半碗饭，再加两次加餐：{牛奶 酸奶 豆浆}配{坚果 香蕉 全麦面包}，或者两个{鸡蛋}。蛋白质一天 ${protein} g，别超过每公斤体重 2 g，一周练三次力量，长的才是肌肉。你现在一天的目标是 ${energyOfDay(context, period.to)} kcal。`,
      maySuggest(reading),
    ),
  };
}

/** "想喝点甜的": nothing when somebody wants to eat. */
export function drink(reading: Reading): Said | undefined {
  const { text } = reading.question;
  const fact = /喝/.test(text) && !/吃[什点啥]/.test(text) && factAbout(text, DRINKS);
  return fact ? { text: withFoods(fact, maySuggest(reading)) } : undefined;
}

/** "走一万步消耗多少": nothing when no sport is named. */
export function spentMoving(reading: Reading): Said | undefined {
  const burnt = againstExercise(reading);
  return burnt ? { text: burnt } : undefined;
}

/** "练完吃什么": nothing when somebody wonders why they have no strength. */
export function aroundTraining(reading: Reading): Said | undefined {
  const fact = factAbout(reading.question.text, TRAINING);
  return spentMoving(reading) ?? (fact ? { text: withFoods(fact, maySuggest(reading)) } : undefined);
}
