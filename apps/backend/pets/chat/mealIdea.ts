import type { MealType } from '@velmora/client';
import { allFoods, type Food } from '../../food/foodTable';
import { askedFoods } from './askedFoods';
import { factAbout, withFoods } from './facts/facts';
import { MEAL_IDEAS, PLACES } from './facts/mealIdeas';
import { energyOfEach, maySuggest } from './foodFigures';
import type { Reading } from './reading';

const BY_MEAL: [meal: RegExp, idea: string][] = [
  [/breakfast/, '可以这样配：一个{水煮蛋}，一杯{牛奶 豆浆}，一根玉米或两片全麦面包，再加个水果。'],
  [/snack/, '可以来一小份{苹果 无糖酸奶 水煮蛋 原味坚果 圣女果}。'],
  [
    /./,
    '可以这样配：一份{清蒸鱼 白灼虾 番茄炒蛋 青椒牛肉丝 家常豆腐}，一盘蒜蓉西兰花或青菜，一小碗杂粮饭。赶时间就煮碗{番茄鸡蛋面 青菜豆腐面}。',
  ],
];

/** What to eat, by where the person is and what there is at home. */
export function mealIdea(reading: Reading, meal: MealType): string {
  const { text } = reading.question;
  const may = maySuggest(reading);
  const [, usual] = BY_MEAL.find(([meals]) => meals.test(meal))!;
  return (
    choice(reading) ??
    fromTheFridge(reading) ??
    withFoods(factAbout(text, [...PLACES, ...MEAL_IDEAS]) ?? usual, may)
  );
}

/** "食堂有红烧鸡腿和清蒸鱼，选哪个": most protein for its energy. */
function choice(reading: Reading) {
  const { text } = reading.question;
  const may = maySuggest(reading);
  const dishes = askedFoods(text).filter(({ food }) => may(food.name));
  if (dishes.length < 2 || !/选|哪|还是|挑/.test(text)) return undefined;
  const [best] = [...dishes].sort((a, b) => valueOf(b.food) - valueOf(a.food));
  return `选${best!.name}，蛋白质多、热量不高。${energyOfEach(dishes)}。`;
}

const valueOf = ({ per100g }: Food) => per100g.protein / per100g.calories;

/** Everybody has them, or does without. */
const IN_EVERY_KITCHEN = /^(葱|生姜|大蒜|香菜|干辣椒|小米辣|米饭|大米|挂面|面粉|淀粉|花椒|芝麻)$/;
const MOST_IDEAS = 3;

/** "冰箱就剩鸡蛋和西红柿": dishes that need hardly anything else. */
function fromTheFridge(reading: Reading) {
  const { text } = reading.question;
  const there = askedFoods(text).map(({ food }) => food);
  if (!/剩|有|冰箱|家里|买了/.test(text) || !there.length || there.some(({ ingredients }) => ingredients)) {
    return undefined;
  }
  const may = maySuggest(reading);
  const dishes = allFoods()
    .flatMap((dish) => {
      const parts = (dish.ingredients ?? []).map(({ food }) => food);
      const used = parts.filter((food) => there.includes(food)).length;
      const missing =
        parts.filter(({ group, name }) => group !== 'other' && !IN_EVERY_KITCHEN.test(name)).length - used;
      return used && missing <= 0 && may(dish.name) ? { dish, used } : [];
    })
    .sort((a, b) => b.used - a.used)
    .slice(0, MOST_IDEAS);
  if (!dishes.length) return undefined;
  const told = dishes.map(({ dish: { name, portion, per100g } }) => {
    const energy = Math.round((per100g.calories * portion.grams) / 100);
    return `${name}（一份约 ${energy} kcal）`;
  });
  return `用家里有的就能做${told.join('、')}。`;
}
