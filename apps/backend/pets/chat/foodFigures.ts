/*
 * Answers questions about the energy and nutrients of foods with figures worked out from the food
 * table. `compare` and `richIn` try a row of special cases and return the first answer that fits,
 * so the order of their checks decides what is said. `compare` hands a question without a food to
 * `richIn`, which hands back one that sets more than one food against another. Figures per 100 g
 * are read from `food.per100g`, those of a portion from `nutrients` of what was asked. Foods
 * proposed as sources pass through a test built once per reading from the advice, the profile and
 * the question.
 */
import { getMealTypeLabel, LIMITED_NUTRIENTS, type MicronutrientKey } from '@velmora/domain';
import { estimateExercise } from '../../body/exerciseEstimate';
import { latestWeight } from '../../body/weights';
import { ruledOutBy } from '../../food/avoidedFoods';
import { foodNamed } from '../../food/foodNames';
import { allFoods, nutrientsOf, type Food, type FoodGroup } from '../../food/foodTable';
import { sumNutrients } from '../../food/nutrients';
import { dietFor } from '../../food/personalDiet';
import { namedInside } from '../../food/phrases';
import { mealTarget } from '../../nutrition/meals';
import { energyOfDay } from '../../nutrition/targets';
import { askedFoods, withPortion, type Asked } from './askedFoods';
import { withoutWarnings } from './facts/facts';
import { leftOutBy, ofThemselves } from './leftOut';
import { mealNamed } from './mealNamed';
import { labelOf, meaningOf, type Meaning, type Nutrient } from './nutrientWords';
import type { Reading, Said } from './reading';

/** "牛腱子" counts as beef and is still called what it is. */
const called = ({ food, name }: Asked) => (name.length > 1 ? name : food.name);

/**
 * One decimal below ten, none from there on: 3.14 becomes 3.1 and 12.6 becomes 13.
 */
const rounded = (amount: number) => (amount < 10 ? Math.round(amount * 10) / 10 : Math.round(amount));

function amountOf(key: Nutrient, amount: number) {
  const [, unit] = labelOf(key);
  return `${rounded(amount)} ${unit}`;
}

/** "米饭 1 碗（150 g）约 174 kcal" */
export const energyOfEach = (foods: Asked[]) =>
  foods.map((asked) => `${withPortion(asked)}约 ${Math.round(asked.nutrients.calories)} kcal`).join('，');

/** What may be proposed: neither what the health profile rules out nor what the question does. */
export function maySuggest(reading: Reading) {
  // Built once, outside the returned function, so that a long list of foods can be tested without
  // reading the question again for each.
  const mayEat = eats(reading);
  return (food: string) => reading.advice.mayHave(food) && mayEat(food);
}

/** What somebody eats at all, by their profile and by what they ask; `despite` what their illnesses speak against, too. */
export function eats({ conditions, question }: Pick<Reading, 'conditions' | 'question'>, despite = false) {
  // "蛋白质吃少了" rules out no egg.
  const told = ofThemselves(question.text).replaceAll('蛋白质', '');
  // Both read the text from which "蛋白质" is gone. What they find joins the diet without a
  // `because`, so `despite` never lifts what the question itself leaves out.
  const without = [...leftOutBy(told), ...ruledOutBy(told)];
  // With `despite`, avoidances that give a `because` are dropped and the others stay.
  const avoids = conditions.avoids.filter(({ because }) => !despite || !because);
  // Looks at the question and at the avoidances that are left, so either can tell of it.
  const isLactose = LACTOSE.test([told, ...avoids.map(({ food }) => food)].join());
  // The limits are left empty: this test is about foods to avoid, not about amounts.
  const diet = dietFor({ avoids: [...avoids, ...without.map((food) => ({ food }))], limits: {} });
  return (food: string) =>
    (isLactose && LACTOSE_FREE.test(food)) || !diet.ruledOut([food], { mayHide: true }).length;
}

/** Who can't digest it may well have these. */
export const LACTOSE_FREE = /舒化|酸奶|奶酪|[无零去0]乳糖/;
/**
 * Also understands it without the word: "喝牛奶就拉肚子" has 奶, then 就, then 拉. At most three characters
 * may lie between them and no punctuation, so that two clauses aren't read as one.
 */
const LACTOSE = /乳糖|奶[^，。？！]{0,3}就[^，。？！]{0,3}[拉窜胀]/;

/** Whether an answer proposes nothing that somebody does without, also where it leaves no choice. A single character may be part of any word: 里面, 粉色. */
export const isFor = (says: string, may: (food: string) => boolean) =>
  namedInside(withoutWarnings(says.replace(/\{.+?\}|蛋白质/g, '，').replace(A_GLASS, '牛奶'))).every(
    ({ name }) => name.length < 2 || may(name),
  );

/** "一天两杯奶" */
const A_GLASS = /(?<=[杯盒斤瓶半袋])奶(?![粉茶酪油昔盖皮嘴])/g;

/**
 * A closing 吗, 么, 嘛 or 没有 counts at the very end of the text, while 是不是 or 超标 counts anywhere.
 */
const ASKS_WHETHER = /是不是|真的|真假|[吗么嘛][？?]?$|超标|多不多|高不高|没有$/;
const COMPARES = /哪|谁|还是|比|更|差|选|跟.+样|和.+样/;

/** "牛奶和豆浆哪个热量高", "一碗米饭多少卡", "一块月饼顶几碗饭" */
export function compare(reading: Reading): Said {
  const { text } = reading.question;
  // "一块月饼顶几碗饭" may name one food; adding rice gives the second one that the division below needs.
  const foods = askedFoods(/几碗米?饭/.test(text) ? `${text}，米饭` : text);
  // Energy is meant when no nutrient is named, or when what is named has no key.
  const { key = 'calories' } = meaningOf(text) ?? {};
  const [first, second] = foods;
  // Comes before the check for a first food, since "打一小时太极能耗多少" names none and still has an
  // answer.
  const burnt = againstExercise(reading);
  if (burnt) return { text: burnt };
  const ofMeal = judgedMeal(reading, foods);
  if (ofMeal) return { text: ofMeal };
  // This can't go round in circles on a text without foods: `richIn` comes back here only for more
  // than one.
  if (!first) return richIn(reading);
  if (!second) {
    // Either part may come to nothing, and then the plain figures of the food are told.
    const asked = ASKS_WHETHER.test(text) && asSource(reading);
    return { text: asked || `${key === 'calories' ? isMuch(reading, first) : ''}${holds(first, key)}。` };
  }
  // "顶饱" and "顶饿" speak of being full, not of being equal. Otherwise the first food's energy is
  // divided by the second's: 300 kcal against rice of 174 kcal is 1.7 portions.
  if (/顶(?!饱|饿)|等于|相当|抵/.test(text)) {
    const times = first.nutrients.calories / second.nutrients.calories;
    return { text: `${energyOfEach(foods)}，前一样约等于 ${rounded(times)} 份${second.food.name}。` };
  }
  // Several foods without a word of comparison get their figures side by side and no verdict.
  if (!COMPARES.test(text)) return { text: `${foods.map((food) => holds(food, key)).join('；')}。` };
  const slower = slowerSugar([first, second], text);
  if (slower) return { text: slower };
  // Without a named nutrient less energy wins. With one, more wins unless the words ask for less:
  // "哪个蛋白质高" puts the highest first.
  const wantsLess = !meaningOf(text) || /[低少]|不[胖腻咸]|清淡|健康|减/.test(text);
  // Tried before the sorting, because cooked and dry staples differ per 100 g by their water
  // alone.
  const dry = key === 'calories' ? asBought(foods) : undefined;
  if (dry) return { text: dry };
  // "哪个补钙好" is about what one really eats of it.
  const amountIn = ({ food, nutrients }: Asked) => (text.includes('补') ? nutrients[key] : food.per100g[key]);
  // Sorts a copy, as `foods` must keep the order of the question for the portions told at the end.
  const sorted = [...foods].sort((a, b) => amountIn(b) - amountIn(a));
  if (wantsLess) sorted.reverse();
  // At least two foods are certain here, because a missing second one has returned above.
  const [best, next] = sorted as [Asked, Asked];
  const [label] = labelOf(key);
  const of100 = sorted.map((one) => `${called(one)} ${amountOf(key, one.food.per100g[key])}`).join('，');
  // Measured against the runner-up: 110 to 100 is 10% apart and counts as alike, 120 to 100 is 20%
  // apart and gets a winner.
  const isClose = Math.abs(amountIn(best) / amountIn(next) - 1) < 0.15;
  const verdict = text.includes('补')
    ? `${called(best)}更好，平常吃一份${label}更多`
    : isClose
      ? `${label}差不多`
      : `${called(best)}的${label}更${wantsLess ? '低' : '高'}`;
  return {
    text: `${verdict}。每 100 g：${of100}。按平常吃的量：${foods.map((food) => holds(food, key)).join('；')}。`,
  };
}

/** "早饭吃了俩包子一杯豆浆，算多吗": against what such a meal may hold. */
function judgedMeal({ context, period, question: { text } }: Reading, foods: Asked[]) {
  // Wants words that ask for a verdict, such as "算多吗" or "够不够"; a meal that is merely told isn't
  // judged.
  const wantsVerdict = /(?:算|会不会|是不是|太).{0,2}[多少]|多不多|够[吗不么]|够不够|超[了标]?[吗没]/.test(
    text,
  );
  // A whole day or week can't be held against one meal, and a question about a named nutrient is
  // left to the other answers.
  if (
    !foods.length ||
    !wantsVerdict ||
    !/吃|喝/.test(text) ||
    /[一每天]天|一周/.test(text) ||
    meaningOf(text)
  )
    return undefined;
  // A meal that isn't named is judged as lunch.
  const meal = mealNamed(text) ?? 'lunch';
  const target = mealTarget(energyOfDay(context, period.to), meal);
  // Rounded before the share is taken, so the verdict rests on the same number that is told.
  const eaten = Math.round(sumNutrients(foods.map(({ nutrients }) => nutrients)).calories);
  // Against a target of 600 kcal, 800 is a share of 1.33 and a bit much, 350 is 0.58 and too
  // little, 500 is 0.83 and right. Exactly 1.25 or 0.65 still counts as right.
  const share = eaten / target;
  const [verdict, then] =
    share > 1.25
      ? ['有点多', '下一顿主食少半碗就平了。']
      : share < 0.65
        ? ['偏少，不太够', '再加一个蛋或一杯奶，配份水果。']
        : ['正合适', '有菜有水果就更完整。'];
  return `${verdict}。一共约 ${eaten} kcal，你的${getMealTypeLabel(meal)} ${target} kcal 左右。${energyOfEach(foods)}。${then}`;
}

/** "黑米跟白米比，哪个升糖慢": by their fibre. */
function slowerSugar(foods: Asked[], text: string) {
  // Fibre decides between staples alone; with one food of another group the usual comparison goes
  // on.
  if (!/升糖|血糖/.test(text) || !foods.every(({ food }) => food.group === 'staple')) return undefined;
  const [best, next] = [...foods].sort((a, b) => b.food.per100g.fiber - a.food.per100g.fiber) as [
    Asked,
    Asked,
  ];
  const [most, less] = [best, next].map(({ food }) => food.per100g.fiber) as [number, number];
  // Less than 1 apart per 100 g is too little to name a winner, so both energies are told instead.
  if (most - less < 1) return `差别很小，挑喜欢的就行。${energyOfEach([best, next])}。`;
  return `${called(best)}升糖慢一些，每 100 g 膳食纤维 ${amountOf('fiber', most)}，${called(next)} ${amountOf('fiber', less)}。先吃菜和肉再吃它，更平稳。`;
}

/** "凉皮热量高不高": by its part of a day. Nothing where only the figure is asked for. */
function isMuch({ context, period, question: { text } }: Reading, { nutrients }: Asked) {
  // An empty string, not undefined, because the caller puts it straight in front of the figures.
  if (!/高[不吗么]|[很太]高|爆|低卡|天天|多不多|大不大|低[不吗么]/.test(text)) return '';
  // Of a day of 2000 kcal, 450 is 0.225 and about a meal, 200 is 0.1 and middling, 150 is 0.075
  // and low.
  const share = nutrients.calories / energyOfDay(context, period.to);
  return share > 0.2 ? '挺高的，差不多是一顿饭。' : share > 0.08 ? '不高不低。' : '不高。';
}

/** What the table knows dry and what it knows cooked weigh the same in the bag. */
function asBought(foods: Asked[]) {
  const isDry = ({ food }: Asked) => food.per100g.waterMl < 20;
  if (!foods.every(({ food }) => food.course === 'staple' || food.group === 'staple')) return undefined;
  // Foods that are all dry or all cooked can be compared as they stand; this is for a mix of both.
  if (foods.every(isDry) || !foods.some(isDry)) return undefined;
  // Brings each to the same dryness, 90 parts of dry matter in 100. Cooked rice of 116 kcal with
  // 70 of water gives 116 / 30 × 90 = 348; dry noodles of 360 kcal with 12 of water give about
  // 368.
  const energy = foods.map(({ food: { per100g } }) => (per100g.calories / (100 - per100g.waterMl)) * 90);
  const [least, most] = [Math.min(...energy), Math.max(...energy)];
  // More than 15% apart is a real difference, so `compare` goes on to name a winner. The 348 and
  // 368 above are 6% apart and are told as 350 to 370.
  if (most / least > 1.15) return undefined;
  return `热量差不多，都按干的算，每 100 g 在 ${Math.round(least / 10) * 10} 到 ${Math.round(most / 10) * 10} kcal。粗粮的那样纤维多一些、更顶饱，看配料表它是不是排第一。一顿吃干的 75 g 左右就好。`;
}

/**
 * One walk of this length is estimated and then scaled to the food.
 */
const STEPS = 10_000;

/** "跑半小时能抵一杯奶茶吗", "打一小时太极能耗多少" */
function againstExercise({ context, question: { text } }: Reading) {
  if (!/[抵顶耗]|跑掉|动掉|走掉|才能|燃烧|多少步|几步/.test(text)) return undefined;
  // Without a recorded weight the estimate is made for 60.
  const weight = latestWeight(context)?.value ?? 60;
  // Foods are looked up here for questions about steps alone; others leave `eaten` undefined and
  // go on to the exercise named in the text.
  const [eaten] = /多少步|几步/.test(text) ? askedFoods(text) : [];
  const walk = eaten && estimateExercise({ text: `走${STEPS}步`, weight });
  if (eaten && walk) {
    // Rounded to steps of 500: a food of 400 kcal, where ten thousand steps burn 300, gives 26.7
    // times 500, told as 13500.
    const steps = Math.round((eaten.nutrients.calories / walk.calories_burned) * (STEPS / 500)) * 500;
    return `约 ${steps} 步。${energyOfEach([eaten])}，按你的体重，一万步约消耗 ${walk.calories_burned} kcal。少喝两口、少吃两口比多走省力。`;
  }
  // "一拳头红薯" is no boxing.
  const exercise = estimateExercise({ text: text.replace(/拳(?!击)头?/g, ''), weight });
  // No exercise was recognised, so `compare` carries on with its other answers.
  if (!exercise) return undefined;
  const { exercise_type, duration_min, calories_burned } = exercise;
  const spent = `${exercise_type} ${duration_min} 分钟约消耗 ${calories_burned} kcal`;
  const [asked] = askedFoods(text);
  if (!asked) return `${spent}，按你的体重估算。动得舒服、天天能坚持，比一次耗得多更有用。`;
  // Scales the time by energy: 300 kcal against 200 burnt in 30 minutes takes 45.
  const minutes = Math.round((asked.nutrients.calories / calories_burned) * duration_min);
  return `${spent}，${energyOfEach([asked])}，要 ${minutes} 分钟才抵得掉。少吃一口比多跑一圈省力。`;
}

/**
 * Puts a portion's energy first and then the nutrient asked for. Where that is energy itself,
 * protein takes the second place.
 */
function holds(asked: Asked, key: Nutrient) {
  const { nutrients } = asked;
  const energy = `${withPortion(asked)}约 ${Math.round(nutrients.calories)} kcal`;
  const [label] = labelOf(key);
  // Counts 4.5 g to a cube, so 27 g are 6 cubes; below 5 g none are mentioned.
  const cubes =
    key === 'sugar' && nutrients.sugar >= 5 ? `，约 ${Math.round(nutrients.sugar / 4.5)} 块方糖` : '';
  if (key === 'sodiumMg') {
    // A gram of salt holds about 393 mg of sodium, so 1000 mg are told as 2.5 g.
    return `${energy}，钠 ${amountOf(key, nutrients.sodiumMg)}，约等于 ${rounded(nutrients.sodiumMg / 393)} g 盐`;
  }
  return key === 'calories'
    ? `${energy}，蛋白质 ${amountOf('protein', nutrients.protein)}`
    : `${energy}，${label} ${amountOf(key, nutrients[key])}${cubes}`;
}

/** "虾皮补钙真的假的": what a portion brings of what a day needs, and what brings more. Nothing unless both are named. */
function asSource(reading: Reading) {
  const { text } = reading.question;
  const { key, much = [] } = meaningOf(text) ?? {};
  const may = maySuggest(reading);
  // Takes the first named food they may have, so that one they avoid isn't called a good source.
  const asked = askedFoods(text).find(({ food }) => may(food.name));
  // A share needs a daily amount to divide by, which is there for protein and for the keys of
  // `micros`.
  if (!asked || !key || !(key in reading.period.targets.micros || key === 'protein')) return undefined;
  const { micros, protein } = reading.period.targets;
  // In percent: 240 of a daily 800 is 30.
  const share = Math.round(
    (asked.nutrients[key] / (key === 'protein' ? protein : micros[key as MicronutrientKey])) * 100,
  );
  // For these the daily figure is a ceiling. A high share is then told as a lot instead of as
  // useful, and no further sources are recommended.
  const isLimited = LIMITED_NUTRIENTS.some((limited) => limited === key);
  const [label] = labelOf(key);
  const told = `${withPortion(asked)}有${label} ${amountOf(key, asked.nutrients[key])}，${share < 3 ? '很少' : `约是一天${isLimited ? '上限' : '该有'}的 ${share}%`}。`;
  if (isLimited) return `${share > 35 ? '不少' : '不算多'}。${told}`;
  // Leaves out the food just spoken of and what they may not have, then keeps three at most.
  const more = much.filter((food) => food !== asked.food.name && may(food)).slice(0, 3);
  return `${share >= 15 ? '有用' : '作用不大'}。${told}${label}多的还有${more.join('、')}，换着吃才够。`;
}

/**
 * Several words may stand for one group; `richIn` collects the groups in a set, so "蔬菜" and "青菜"
 * together still count as one.
 */
const GROUPS: [word: string, group: FoodGroup][] = [
  ['水果', 'fruit'],
  ['零食', 'snack'],
  ['主食', 'staple'],
  ['饮料', 'beverage'],
  ['蔬菜', 'vegetable'],
  ['青菜', 'vegetable'],
  ['些菜', 'vegetable'],
];

const wantsMuch = (text: string) =>
  /(?:维.{1,6}|蛋白质?|纤维|钙|铁|钾)含?量?[又更比最]?较?[高多]/i.test(text);
/**
 * Asking for much of something wins: "蛋白质高热量低" has 低 in it and still isn't taken as asking for
 * little.
 */
const wantsLittle = (text: string) => !wantsMuch(text) && /[低少无控慢]|不[高多太甜咸]|友好|代替/.test(text);

/** "补钙吃什么", "哪些东西盐多", "糖少的水果有哪些" */
export function richIn(reading: Reading): Said {
  const { text } = reading.question;
  // "比较" is no comparison here, and neither are questions with "别光" or "从哪", which ask for sources
  // even if they name two foods.
  if (askedFoods(text).length > 1 && /哪[个样种]|还是|强|比(?!较)/.test(text) && !/别光|从哪/.test(text))
    return compare(reading);
  const may = maySuggest(reading);
  const whether = ASKS_WHETHER.test(text) && asSource(reading);
  if (whether) return { text: whether };
  const meaning = meaningOf(text);
  const ofMeal = judgedMeal(reading, askedFoods(text));
  if (ofMeal) return { text: ofMeal };
  if (!meaning)
    return { text: '每天换着吃十几样就不容易缺：谷物、蔬菜、水果、奶、豆和一点瘦肉、鱼、蛋，每样都有份。' };
  const groups = new Set(GROUPS.filter(([word]) => text.includes(word)).map(([, group]) => group));
  // Narrows the answer only when exactly one group is named; "水果" together with "零食" leaves it
  // open.
  const [group] = groups.size === 1 ? groups : [];
  // Comes back empty when the group has too few suitable foods, and then the lists that belong to
  // the nutrient are used.
  const ofKind = group && meaning.key ? withinGroup(reading, group, meaning.key) : undefined;
  if (ofKind) return { text: ofKind };
  const { label, much, little } = meaning;
  const few = little.filter(may).join('、');
  if (little.length && wantsLittle(text)) return { text: `${label}少的有${few}。少碰${much.join('、')}。` };
  // Filtered by what they may have when there is no list of foods with little of it; otherwise the
  // list stands as it is.
  const many = much
    .filter((food) => little.length || may(food))
    .slice(0, MOST_SOURCES)
    .map((food) => withAmount(food, meaning));
  return { text: `${label}多的有${many.join('、')}。${few ? `少的有${few}。` : '每天挑一两样换着吃就够。'}` };
}

const MOST_SOURCES = 6;

/**
 * Adds the amount in a usual portion. A name the table doesn't know, or a meaning without a key,
 * is told bare.
 */
function withAmount(name: string, { key }: Meaning) {
  const food = foodNamed(name);
  if (!food || !key) return name;
  return `${name}（${food.portion.label.replace(' ', '')} ${amountOf(key, nutrientsOf(food)[key])}）`;
}

/** What people buy to eat of it: no spice, and of vegetables and fruit nothing dried or pickled. */
const isOnSale = ({ group, course, name, per100g }: Food) =>
  group === 'vegetable'
    ? per100g.waterMl > 70 && per100g.sodiumMg < 200 && !/葱|姜|蒜|香菜|椒/.test(name)
    : course !== undefined && (group !== 'fruit' || per100g.waterMl > 50);

function withinGroup(reading: Reading, group: FoodGroup, key: Nutrient) {
  const may = maySuggest(reading);
  // "不甜的水果哪个维C高" asks for one nutrient and shuns sugar as well, so sweet fruit has to go before
  // the ranking. When sugar itself is ranked, no such cut is made.
  const notSweet = key !== 'sugar' && /不.{0,3}甜|糖.{0,2}[少低]|低糖|控糖/.test(reading.question.text);
  // The filters make a new array, so sorting it leaves the food table as it was. Foods with
  // `ingredients` are dishes and don't compete with single foods.
  const foods = allFoods()
    .filter((food) => !notSweet || food.per100g.sugar < 10)
    .filter((food) => food.group === group && !food.ingredients && isOnSale(food) && may(food.name))
    .sort((a, b) => a.per100g[key] - b.per100g[key]);
  // The answer lists five foods from one end, so fewer than six would leave nothing to choose
  // from.
  if (foods.length < 6) return undefined;
  const told = (some: typeof foods) =>
    some.map((food) => `${food.name} ${amountOf(key, food.per100g[key])}`).join('、');
  const [label] = labelOf(key);
  // Sorted from least to most, so the start holds the lowest. The end is reversed to name the
  // highest first.
  const [few, many] = [told(foods.slice(0, 5)), told(foods.slice(-3).reverse())];
  return wantsLittle(reading.question.text)
    ? `每 100 g 里${label}少的：${few}。多的是${many}。`
    : `每 100 g 里${label}多的：${told(foods.slice(-5).reverse())}。少的是${told(foods.slice(0, 3))}。`;
}
