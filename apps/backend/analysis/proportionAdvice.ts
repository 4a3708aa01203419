/*
 * Writes the few sentences of advice about a meal. The helpers for single matters return lists,
 * empty when there is nothing to say, so proportionAdvice can join and cut them by importance, and
 * isFine can ask whether any has spoken. Which of the eater's own limits are exceeded is worked
 * out in ownLimitsBroken, which the check of the daily limits uses to avoid saying the same thing
 * twice.
 */
import { LIMITED_NUTRIENTS, MICRONUTRIENTS } from '@velmora/domain';
import { hasAlcohol } from '../food/avoidedFoods';
import type { NutrientKey } from '../food/nutrients';
import { BALANCED, balance } from './macroComment';
import { isOver, isSnack, labelOf, richest, shareTaken, withMore, type Meal } from './meal';

/** What the person mustn't have and what an illness limits; only then all else. */
export function proportionAdvice(meal: Meal) {
  // With something for a doctor to judge, energy, daily limits and what is missing are left out;
  // warnings and alcohol still come first.
  if (meal.eater.forDoctor.length) return [...warnings(meal), ...alcohol(meal), forDoctor(meal)].join('');
  const grave = [...warnings(meal), ...aboveOwnLimits(meal), ...alcohol(meal)];
  const tooMuch = [...tooMuchEnergy(meal), ...aboveDaysLimits(meal)];
  // After something grave, one remark on excess at most and none on what is missing. Otherwise two
  // in all, with energy first, so a meal with too much of two things isn't told to add anything.
  const advice = grave.length
    ? [...grave, ...tooMuch.slice(0, 1)]
    : [...tooMuch, ...missing(meal)].slice(0, 2);
  if (advice.length) return advice.join('');
  return isSnack(meal) || balance(meal) === BALANCED
    ? '分量和搭配都合适，照这样吃就好。'
    : '分量合适，照这样吃就好。';
}

/** What is good for them nobody here knows, but a doctor will want these figures. */
function forDoctor(meal: Meal) {
  const figures = (['protein', 'potassiumMg', 'sodiumMg', 'sugar'] as const).map(
    (key) => `${nameOf(key).label} ${amountOf(meal, key)}`,
  );
  const broken = ownLimitsBroken(meal);
  const much = broken.map((key) => nameOf(key).label).join('和');
  return [
    `这餐约含${figures.join('、')}。`,
    ...(broken.length ? [`${much}偏多，${NEXT[broken[0]!]}。`] : []),
    `你的健康档案里写着「${meal.eater.forDoctor.join('、')}」，合不合适以医生说的为准。`,
  ].join('');
}

/** Whether anything at all speaks against the meal. */
export const isFine = (meal: Meal) =>
  ![warnings, aboveOwnLimits, alcohol, tooMuchEnergy, aboveDaysLimits].some((look) => look(meal).length);

function warnings({ foods, words = '', eater }: Meal) {
  const told = eater.diet.warnings([...foods.map(({ name }) => name), ...dishesTold(words)]);
  return told.length ? [`注意：健康档案里写着${told.join('；')}。`] : [];
}

/** "宫保豆腐盖饭" is counted as tofu, and has peanuts all the same. */
const dishesTold = (words: string) =>
  words
    .split(/[^\p{Script=Han}]+|和|加|配/u)
    .filter((dish) => dish.length > 1 && !/[不没别无去]/.test(dish))
    .map((dish) =>
      dish.replace(/^[吃喝了一二两三半]+[份碗个盘杯块片瓶]?|[一二两三半]+[份碗个盘杯块片瓶]$/g, ''),
    )
    .filter(Boolean);

const alcohol = ({ foods, eater }: Meal) => {
  const names = foods.map(({ name }) => name);
  // When the diet already rules out one of the drinks, the general line on alcohol is left out.
  const isWarned = eater.diet.ruledOut(names).some(({ name }) => hasAlcohol([name]));
  return hasAlcohol(names) && !isWarned ? ['酒没有安全的量，能少喝就少喝。'] : [];
};

function tooMuchEnergy(meal: Meal) {
  const share = shareTaken(meal);
  // Who shouldn't lose weight is not told to eat less, however large the meal.
  if (share <= 1 || !meal.eater.mayLoseWeight) return [];
  const label = labelOf(meal);
  // A share of 1.1 is slightly above, 1.5 clearly above, and 2.4 about twice the target. The
  // multiple starts at 1.75, which rounds to 2, so it never says one time.
  const much =
    share <= 1.15
      ? `略高于${label}的目标`
      : share < 1.75
        ? `明显高于${label}的目标`
        : `约是${label}目标的 ${Math.round(share)} 倍`;
  const less =
    share <= 1.15
      ? '差得不多'
      : isSnack(meal)
        ? '分两次吃会更合适'
        : `「${richest(meal, 'calories').name}」留下${share < 1.75 ? '三分之一' : '一半'}`;
  return [`${meal.eater.recorded ? '加上已经记录的，' : ''}热量${much}，${less}。`];
}

const NEXT: Partial<Record<NutrientKey, string>> = {
  carbs: '先吃菜和蛋白质，主食换一半粗粮',
  sodiumMg: '下一餐清淡些',
  potassiumMg: '青菜焯过水再炒，汤少喝',
  sugar: '今天其余时间选无糖的',
  saturatedFat: '下一餐选清蒸或水煮的',
  cholesterolMg: '蛋黄和内脏隔天再吃',
  vitaminARaeMcg: '肝一周吃一次、一次一小份就够',
};

const nameOf = (key: NutrientKey) =>
  MICRONUTRIENTS.find((known) => known.key === key) ?? {
    label: key === 'protein' ? '蛋白质' : '碳水',
    unit: 'g',
  };

const amountOf = ({ nutrients }: Meal, key: NutrientKey) =>
  `${Math.round(nutrients[key])} ${nameOf(key).unit}`;

/** The food that brought most of it. */
function sourceOf(meal: Meal, key: NutrientKey) {
  const source = richest(meal, key);
  // With a total of 1600 mg, a food is named from above 800, and a meal of one food never names
  // it.
  const isMain = meal.foods.length > 1 && source.nutrients[key] > meal.nutrients[key] / 2;
  return isMain ? `，主要来自「${source.name}」` : '';
}

const ownLimitsBroken = ({ nutrients, eater }: Meal) =>
  (Object.keys(eater.diet.limits) as NutrientKey[]).filter(
    (key) => nutrients[key] > eater.diet.limits[key]!.most,
  );

/** An illness or a diet sets them for each meal. */
function aboveOwnLimits(meal: Meal) {
  const { limits } = meal.eater.diet;
  const broken = ownLimitsBroken(meal);
  const reasons = new Set(broken.map((key) => limits[key]!.because));
  // One sentence for each reason, however many limits it sets; source and suggestion follow the
  // first nutrient broken.
  return [...reasons].map((because) => {
    const keys = broken.filter((key) => limits[key]!.because === because);
    const named = (amount: (key: NutrientKey) => string) =>
      keys.map((key) => `${nameOf(key).label} ${amount(key)}`).join('、');
    const most = named((key) => `${limits[key]!.most} ${nameOf(key).unit}`);
    const had = named((key) => amountOf(meal, key));
    return `你${because}，每餐的上限是${most}，这餐约有${had}${sourceOf(meal, keys[0]!)}，${NEXT[keys[0]!]}。`;
  });
}

function aboveDaysLimits(meal: Meal) {
  const { nutrients, eater } = meal;
  const told = new Set(ownLimitsBroken(meal));
  return LIMITED_NUTRIENTS.flatMap((key) => {
    // An egg a day harms nobody who isn't told so.
    const most = key === 'cholesterolMg' ? 0 : eater.targets.micros[key];
    // Of a daily limit of 2000, 1100 passes in silence, 1300 is most of it and 2100 is above it. A
    // nutrient without a limit, or told already under the person's own, is skipped.
    if (!most || nutrients[key] <= most * 0.6 || told.has(key)) return [];
    const { label, unit } = nameOf(key);
    const much = nutrients[key] > most ? `超过一天 ${most} ${unit} 的上限` : '已是一天上限的大半';
    return [`${label}约 ${amountOf(meal, key)}${sourceOf(meal, key)}，${much}，${NEXT[key]}。`];
  });
}

function missing(meal: Meal) {
  const { nutrients, vegetables, eater } = meal;
  if (isSnack(meal) || isOver(meal)) return [];
  const share = shareTaken(meal);
  // Half of what this meal should bring: with a share of 0.4 and 60 g of protein a day, less than
  // 12 g is too little.
  const wanted = eater.share * 0.5;
  return [
    share < 0.5 && '分量偏小，如果就吃这些，记得再添一点。',
    nutrients.protein < eater.targets.protein * wanted &&
      `蛋白质偏少${withMore(meal, 'protein', share < 0.9)}。`,
    nutrients.fiber < eater.targets.micros.fiber * wanted &&
      vegetables < 150 &&
      (meal.meal_type === 'breakfast'
        ? '膳食纤维偏少，主食换成粗粮会更均衡。'
        : '蔬菜偏少，再配一份绿叶菜会更均衡。'),
  ].filter((advice) => advice !== false);
}
