/*
 * Answers what to eat with a dish by comparing its nutrients with one meal's share of the day's
 * targets. The steps run from refusal to advice: no dish named, ruled out by the diet, unknown,
 * over a limit or too large, and only then what is missing. Each of the earlier steps returns at
 * once, so additions are suggested only for a dish that has passed them all.
 */
import { addDays, getMealTypeLabel, MEAL_TYPES } from '@velmora/domain';
import { foodsInText } from '../../food/foodsInText';
import { nutrientsOf } from '../../food/foodTable';
import { sumNutrients } from '../../food/nutrients';
import { dietOf } from '../../food/personalDiet';
import { isHadToday, restOfToday, roomFor, tooLowTarget } from '../../nutrition/dayRest';
import { MEAL_SHARES, titleOf } from '../../nutrition/meals';
import { targetsOn } from '../../nutrition/targets';
import { visibleFoods } from '../../publicFood/library';
import { foodRecords } from '../../records/foodRecords';
import { eatenNutrients } from '../../records/recordItems';
import type { PersonalContext } from '../../server/context';
import { Viewer } from '../../social/viewer';
import { askedFoods } from './askedFoods';
import { withFoods } from './facts/facts';
import { maySuggest } from './foodFigures';
import { limitBroken } from './limitBroken';
import type { Reading, Said } from './reading';

const MEALS = MEAL_TYPES.map(getMealTypeLabel).join('|');

/** "我想午餐吃牛肉面，怎么搭配更合适？" */
const ASKED = new RegExp(`(${MEALS})?吃(.+?)[，,]?\\s*怎么(?:搭配|配)`);

const WHOLE_MEAL =
  '一顿这样配就完整：一拳主食，一掌心{鱼 瘦牛肉 鸡胸肉 鸡蛋 豆腐}，两拳蔬菜，其中一样是深绿色的。告诉我你想吃哪道菜，我就说还差什么。';

/** What to have with a dish, by what it lacks for a meal. */
export function pairing(reading: Reading): Said {
  const { context, question, advice } = reading;
  // For "我想午餐吃牛肉面，怎么搭配更合适？" this yields 午餐 and 牛肉面. The meal is caught only directly before 吃;
  // otherwise label stays undefined.
  const [, label, dishName] = ASKED.exec(question.text) ?? [];
  // Questions worded differently fall back on the first food found in them.
  const title = dishName ?? askedFoods(question.text)[0]?.name;
  if (!title) return { text: withFoods(WHOLE_MEAL, maySuggest(reading)) };
  const [ruledOut] = dietOf(context).ruledOut([title]);
  if (ruledOut) {
    return {
      text: `先换一道。你${ruledOut.because}，${title}${ruledOut.has ? `常含${ruledOut.has}` : '不适合'}。`,
    };
  }
  const dish = dishCalled(context, title);
  if (!dish) return { text: `食物库里没有「${title}」，我说不准该配什么。换个常见的叫法再问我。` };
  // Without a meal in the question the dish is measured as a lunch.
  const meal = MEAL_TYPES.find((type) => getMealTypeLabel(type) === label) ?? 'lunch';
  const rest = restOfToday(context);
  // Positive when the dish exceeds the meal's room: 700 kcal against room for 600 gives 100.
  const above = Math.round(dish.calories) - roomFor(context, meal, rest);
  const told = `${title}约 ${Math.round(dish.calories)} kcal，蛋白质 ${Math.round(dish.protein)}g，膳食纤维 ${Math.round(dish.fiber)}g。`;
  const faults = [
    limitBroken(context, dish),
    above > 0 && `比${getMealTypeLabel(meal)}合适的量多 ${above} kcal`,
  ].filter(Boolean);
  if (faults.length) {
    const text = `${told}不过${faults.join('，')}。少吃一些，汤汁和酱料留下，配一份蔬菜。`;
    return { text: tooLowTarget(context) + text };
  }

  const targets = targetsOn(context, context.today());
  const share = MEAL_SHARES[meal];
  // With a target of 100 g, a share of 0.4 and 25 g in the dish, 15 g are missing. A dish that
  // gives more than its share yields a negative amount.
  const missing = [
    { key: 'protein', label: '蛋白质', amount: targets.protein * share - dish.protein },
    { key: 'fiber', label: '膳食纤维', amount: targets.micros.fiber * share - dish.fiber },
  ] as const;
  // Gaps under 2 g, negative ones included, aren't worth an extra portion; if none is left, the
  // meal is called complete.
  const additions = missing
    .filter(({ amount }) => amount >= 2)
    .map(({ key, label: name, amount }) => {
      // A food already named in the title isn't suggested again. If that leaves none, the sentence
      // falls back on 别的食材.
      const foods = advice.richIn(key).filter((food) => !title.includes(food));
      return `${name}还差 ${Math.round(amount)}g，配一份${foods.slice(0, 2).join('或') || '别的食材'}`;
    });
  return {
    text: [
      tooLowTarget(context),
      told,
      additions.length ? `${additions.join('；')}。` : '这一餐已经很完整，配一杯水或清茶就好。',
      isHadToday(context, meal) ? '' : `吃完它，今天还剩 ${rest.calories - Math.round(dish.calories)} kcal。`,
    ].join(''),
  };
}

const DAYS_BACK = 45;

/** As the person last had it, else as the public library or the food table knows it. */
function dishCalled(context: PersonalContext, title: string) {
  const own = context
    .own(foodRecords)
    .list({ from: addDays(context.today(), -DAYS_BACK) })
    .findLast((record) => titleOf(record) === title);
  // Used only if the person has no record of that title within the days looked back on.
  const shared = visibleFoods(context, new Viewer(context)).find(({ food_name }) => food_name === title);
  const known = own ?? shared;
  if (known?.items?.length) return eatenNutrients(known);
  const foods = foodsInText(title).map(({ food, grams }) => nutrientsOf(food, grams));
  // Undefined makes pairing say it doesn't know the dish, instead of quoting figures for nothing.
  if (!foods.length) return undefined;
  return sumNutrients(foods);
}
