/*
 * Writes the sentences that stand below an analysed meal. Each exported function but describe
 * takes a whole Meal and compares its nutrients with the targets and limits of its eater. The
 * share of the energy target steers much of it: whoever is over it is not told to eat more, and
 * praise is held back. No state is kept between calls, so their order is free.
 */
import { getMealTypeLabel, LIMITED_NUTRIENTS, MICRONUTRIENTS } from '@velmora/domain';
import type { FoodNutrients, NutrientKey } from '../food/nutrients';
import type { Eater } from './eater';
import type { MealPayload } from './submission';

export interface Meal {
  foods: { name: string; nutrients: FoodNutrients }[];
  nutrients: FoodNutrients;
  /** Grams, also of those in dishes. */
  vegetables: number;
  payload: MealPayload;
  eater: Eater;
}

const isSnack = ({ payload }: Meal) => payload.meal_type.endsWith('snack');
const label = ({ payload }: Meal) => getMealTypeLabel(payload.meal_type);

/** Without figures: people correct amounts, and the totals beside the text follow them. */
export function describe(foods: { name: string }[]) {
  const names = foods.map(({ name }) => name);
  // Four names are listed in full; of five the first three are shown, followed by the count 5.
  const shown =
    names.length > 4 ? `${names.slice(0, 3).join('、')}等 ${names.length} 种食物` : names.join('、');
  return `${shown}。`;
}

/** How much of its share of the day the meal takes, with what was recorded for it before; above 1 it is red. */
const shareTaken = ({ nutrients, eater }: Meal) =>
  eater.target > 0 ? (nutrients.calories + eater.recorded) / eater.target : 0;

/**
 * Exactly on target is not over, and neither is a meal without a target, whose share is 0.
 */
const isOver = (meal: Meal) => shareTaken(meal) > 1;

/**
 * Needs at least one food, as reduce without a start value throws on an empty list. Of equals the
 * first wins.
 */
const richest = ({ foods }: Meal, key: NutrientKey) =>
  foods.reduce((most, food) => (food.nutrients[key] > most.nutrients[key] ? food : most));

function tooMuchEnergy(meal: Meal) {
  const share = shareTaken(meal);
  if (share <= 1) return [];
  // Shown only from a share of 1.75 on, so the rounded figure is at least 2.
  const times = Math.round(share);
  // With a target of 600 kcal, 400 recorded and 500 in this meal, the share is 1.5: clearly above,
  // and a third of the richest food should stay.
  const much =
    share <= 1.15
      ? `略高于${label(meal)}的目标`
      : share < 1.75
        ? `明显高于${label(meal)}的目标`
        : `约是${label(meal)}目标的 ${times} 倍`;
  const less =
    share <= 1.15
      ? '差得不多'
      : isSnack(meal)
        ? '分两次吃会更合适'
        : `「${richest(meal, 'calories').name}」留下${share < 1.75 ? '三分之一' : '一半'}`;
  return [`${meal.eater.recorded ? '加上已经记录的，' : ''}热量${much}，${less}。`];
}

/**
 * Looked up by each key of LIMITED_NUTRIENTS, so a nutrient added there needs its sentence here.
 */
const NEXT = {
  sodiumMg: '下一餐清淡些',
  sugar: '今天其余时间选无糖的',
  saturatedFat: '下一餐少油少炸',
  cholesterolMg: '蛋黄和内脏隔天再吃',
};

/** What the person may have a day; an illness or a diet sets a limit for the meal alone. */
function aboveLimits(meal: Meal) {
  const { foods, nutrients, eater } = meal;
  // Each nutrient gives one sentence or none, in the order of the list. That order matters,
  // because proportionAdvice cuts off what comes late.
  return LIMITED_NUTRIENTS.flatMap((key) => {
    const next = NEXT[key];
    const { label: name, unit } = MICRONUTRIENTS.find((known) => known.key === key)!;
    const amount = nutrients[key];
    // An egg a day harms nobody who isn't told so.
    const ofDay = key === 'cholesterolMg' ? 0 : eater.targets.micros[key];
    const ofMeal = eater.diet.limits[key]?.most;
    const source = richest(meal, key);
    // A source is named only if it gives more than half: 1100 of 2000 mg will do, 1000 won't. With
    // a single food the name would tell nothing.
    const isMain = foods.length > 1 && source.nutrients[key] > amount / 2;
    const told = `${name}约 ${Math.round(amount)} ${unit}${isMain ? `，主要来自「${source.name}」` : ''}`;
    // The gravest finding must be asked first. With 2000 mg a day and 800 mg a meal, 2100 mg
    // breaks the day's limit and 1500 mg the meal's. Without a limit for the meal, 1300 mg still
    // gets the milder hint, being above 1200. A limit of 0 or undefined skips its check.
    if (ofDay && amount > ofDay) return [`${told}，超过一天 ${ofDay} ${unit} 的上限，${next}。`];
    if (ofMeal && amount > ofMeal) return [`${told}，超过你每餐 ${ofMeal} ${unit} 的上限，${next}。`];
    if (ofDay && amount > ofDay * 0.6) return [`${told}，已是一天上限的大半，${next}。`];
    return [];
  });
}

/** Whoever has had enough is told to swap, not to add. */
function withMore({ eater }: Meal, nutrient: 'protein' | 'vitaminCMg', room: boolean) {
  const foods = eater.richIn(nutrient).slice(0, 2).join('或');
  // An empty string leaves the sentence around it whole, just without a suggestion.
  if (!foods) return '';
  return room ? `，可以加些${foods}` : `，下次把一部分换成${foods}`;
}

function missing(meal: Meal) {
  const { nutrients, vegetables, eater } = meal;
  // A snack needn't fill anyone up, and whoever is over target shouldn't be told to add something.
  if (isSnack(meal) || isOver(meal)) return [];
  const share = shareTaken(meal);
  // Half of what this meal should bring. With 60 g of protein a day and a share of 0.4, the advice
  // starts below 12 g.
  const wanted = eater.share * 0.5;
  // Each entry is a sentence or false, and the filter drops the latter. Little fibre is mentioned
  // only if there are also less than 150 g of vegetables.
  return [
    share < 0.5 && '分量偏小，如果就吃这些，记得再添一点。',
    nutrients.protein < eater.targets.protein * wanted &&
      `蛋白质偏少${withMore(meal, 'protein', share < 0.9)}。`,
    nutrients.fiber < eater.targets.micros.fiber * wanted &&
      vegetables < 150 &&
      (meal.payload.meal_type === 'breakfast'
        ? '膳食纤维偏少，主食换成粗粮会更均衡。'
        : '蔬菜偏少，再配一份绿叶菜会更均衡。'),
  ].filter((advice) => advice !== false);
}

/**
 * Also decides in goalAdvice whether a meal may be praised, so that the two texts don't contradict
 * each other.
 */
const tooMuch = (meal: Meal) => [...tooMuchEnergy(meal), ...aboveLimits(meal)];

/** What the person mustn't have, then what is too much, then what is missing. */
export function proportionAdvice(meal: Meal) {
  const warnings = meal.eater.diet.warnings(meal.foods.map(({ name }) => name));
  const warning = warnings.length ? `注意：健康档案里写着${warnings.join('；')}。` : '';
  // At most two sentences, excess before lack: two excesses leave no room for what is missing. The
  // allergy warning is not counted and is never cut.
  const advice = [...tooMuch(meal), ...missing(meal)].slice(0, 2).join('');
  if (warning || advice) return warning + advice;
  return isSnack(meal) || balance(meal) === BALANCED
    ? '分量和搭配都合适，照这样吃就好。'
    : '分量合适，照这样吃就好。';
}

/**
 * Compared in proportionAdvice to tell whether the mix may be praised too, so balance has to
 * return this constant.
 */
const BALANCED = '比例均衡。';

const percentages = ({ nutrients: { protein, carbs, fat } }: Meal) => {
  // Energy per gram: 20 g protein, 60 g carbs and 10 g fat make 80 + 240 + 90 = 410 kcal, shown as
  // 20, 59 and 22 percent. Each is rounded by itself, so the sum may miss 100.
  const total = protein * 4 + carbs * 4 + fat * 9;
  // Avoids dividing by zero; three zeros make macroComment return undefined.
  const percent = (energy: number) => (total < 1 ? 0 : Math.round((energy / total) * 100));
  return { protein: percent(protein * 4), carbs: percent(carbs * 4), fat: percent(fat * 9) };
};

function balance(meal: Meal) {
  const { nutrients, eater } = meal;
  const { protein, carbs, fat } = percentages(meal);
  const mostCarbs = eater.diet.limits.carbs?.most;
  // Under a carb limit the usual proportions don't apply, as such a meal is meant to be low in
  // carbs.
  if (mostCarbs) {
    return nutrients.carbs > mostCarbs ? `碳水超过生酮每餐 ${mostCarbs} g 的上限。` : BALANCED;
  }
  // Of a light salad most energy is in its dressing, which is still little.
  if (fat > 35 && nutrients.fat > eater.targets.fat * eater.share) return '脂肪偏高，下一餐少油少炸。';
  if (protein < 10) return '蛋白质占比偏低。';
  // The first remark that fits is the only one. Over target, the tip to eat something more is left
  // off.
  if (carbs > 70) return isOver(meal) ? '以碳水为主。' : '以碳水为主，配些蛋白质更抗饿。';
  if (carbs < 40) return isOver(meal) ? '碳水占比偏低。' : '碳水偏少，适量补充主食。';
  return BALANCED;
}

/** How the energy is made up, against what the Chinese dietary reference intakes advise. */
export function macroComment(meal: Meal) {
  const { protein, carbs, fat } = percentages(meal);
  if (!protein && !carbs && !fat) return undefined;
  // An apple between meals needn't be balanced.
  const verdict = isSnack(meal) ? '' : balance(meal);
  return `供能占比：蛋白质 ${protein}%，碳水 ${carbs}%，脂肪 ${fat}%。${verdict}`;
}

export function absorptionNotes(meal: Meal) {
  const { ironMg, vitaminCMg, calciumMg, fat, vitaminARaeMcg } = meal.nutrients;
  // The lookahead keeps tea eggs from counting as tea. This check precedes those on vitamin C, so
  // a meal with both hears of the drink.
  if (ironMg > 2 && meal.foods.some(({ name }) => /茶(?!叶蛋)|咖啡|拿铁/.test(name))) {
    return '茶和咖啡会妨碍铁的吸收，饭后一小时再喝更好。';
  }
  if (ironMg > 3 && vitaminCMg > 25) return '维生素 C 能帮助这餐的铁被身体吸收。';
  if (ironMg > 3 && !isOver(meal)) {
    return `这餐含铁不少${withMore(meal, 'vitaminCMg', true)}，维生素 C 能让铁更好吸收。`;
  }
  if (vitaminARaeMcg > 200 && fat > 5 && fat < 25) return '维生素 A 要和油脂一起吃才好吸收，这餐正合适。';
  if (calciumMg > 200) return '这餐的钙不少，多晒太阳补充维生素 D，钙才留得住。';
  return undefined;
}

export function contextAdvice(meal: Meal) {
  const { payload, eater } = meal;
  const advice = [
    timingAdvice(meal, payload.activity_timing),
    goalAdvice(meal, payload.diet_goal === 'none' ? eater.goal : (payload.diet_goal ?? eater.goal)),
  ];
  return advice.filter(Boolean).join('') || undefined;
}

function timingAdvice(meal: Meal, timing?: string) {
  const { protein, carbs, calories, fat } = meal.nutrients;
  if (timing === 'post_workout') {
    if (protein < 20) {
      // At 18 g this asks for more, or for a swap if the meal is already over target.
      return `练后建议补足 20 g 以上蛋白质，这餐约 ${Math.round(protein)} g${withMore(meal, 'protein', !isOver(meal))}。`;
    }
    return carbs >= 40 || isOver(meal)
      ? '练后这一餐的蛋白质够了，有助于恢复。'
      : '练后可以多吃些主食，碳水能帮助肌肉恢复。';
  }
  if (timing === 'before_sleep') {
    return calories > 300 || fat > 15 || isOver(meal)
      ? '睡前吃得偏多，尽量留出两小时再休息。'
      : '睡前这个分量合适，不会影响休息。';
  }
  return timing === 'daily' ? '日常活动量不大时，饭后走十五分钟有助于平稳血糖。' : undefined;
}

/** Praises only what nothing speaks against. */
function goalAdvice(meal: Meal, goal?: string) {
  // Half the target is enough for praise, and a snack is excused from that.
  const fits = !tooMuch(meal).length && (isSnack(meal) || shareTaken(meal) >= 0.5);
  if (goal === 'fat_loss') {
    // Has to come before the check of fits, which is false for each meal over target and would end
    // in silence.
    if (isOver(meal)) return '减脂期偶尔超出一餐没关系，下一餐照常吃，不用饿着补回来。';
    if (!fits) return undefined;
    return isSnack(meal) ? '减脂期保持这个分量就好。' : '减脂期保持这个分量就好，注意吃够蛋白质。';
  }
  if (goal === 'muscle_gain') {
    // Goes by protein alone, so it can stand beside a warning about something else.
    if (meal.nutrients.protein >= 30) return '增肌期的蛋白质够了，配合力量训练。';
    if (isSnack(meal)) return undefined;
    return `增肌期每餐最好有 30 g 左右蛋白质${withMore(meal, 'protein', !isOver(meal))}。`;
  }
  return goal === 'maintain' && fits ? '维持体重时，按现在的分量规律吃就好。' : undefined;
}
