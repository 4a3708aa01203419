import type { MealType } from '@velmora/client';
import { allFoods, type Food } from '../../food/foodTable';
import { askedFoods } from './askedFoods';
import { EATING_OUT } from './facts/eatingOut';
import { closestFact, factAbout, withFoods } from './facts/facts';
import { BREAKFASTS, MEAL_IDEAS, PLACES } from './facts/mealIdeas';
import { PANTRY, PLATES } from './facts/plates';
import { chosenDishes, isFor, maySuggest } from './foodFigures';
import { toldWith, type Reading, type Said } from './reading';

const SNACK =
  '来一小份，装进碗里慢慢吃：{苹果 草莓 圣女果 黄瓜}、{无糖酸奶 水煮蛋 毛豆}或一小把{原味坚果}，100 到 150 kcal。先喝杯水等十分钟，还想吃就吃，不用心虚。';

const BY_MEAL: [meal: RegExp, idea: string][] = [
  [
    /breakfast/,
    '可以这样配：一份{水煮蛋 豆腐干 无糖酸奶}，一杯{牛奶 豆浆}，一根玉米或两片全麦面包，再加个水果。',
  ],
  [/snack/, '可以来一小份{苹果 无糖酸奶 水煮蛋 原味坚果 圣女果}。'],
  [
    /./,
    '可以这样配：一份{清蒸鱼 白灼虾 番茄炒蛋 青椒牛肉丝 家常豆腐}，一盘蒜蓉西兰花或青菜，一小碗杂粮饭。赶时间就煮碗{番茄鸡蛋面 青菜豆腐面}。',
  ],
];

interface Idea {
  text: string;
  /** Answers the question by itself, so that it stands first. */
  isAsked: boolean;
}

/** What to eat, by what there is at home, by an illness, and by where the person is. */
export function mealIdea(reading: Reading, meal: MealType): Idea {
  const { text } = reading.question;
  const may = maySuggest(reading);
  const [, usual] = BY_MEAL.find(([meals]) => meals.test(meal))!;
  const ideas = meal === 'breakfast' ? [...BREAKFASTS, ...PLACES] : [...PLACES, ...MEAL_IDEAS];
  const known = ideas.filter(({ says }) => isFor(says, may));
  const asked =
    chosenDishes(reading) ??
    (isLittleLeft(text) ? factAbout(text, PANTRY) : undefined) ??
    fromTheFridge(reading) ??
    (isMain(meal) && !/[煲炖熬喝].{0,4}汤/.test(text) ? factAbout(text, PLATES) : undefined) ??
    factAbout(text, known) ??
    closestFact(text, EATING_OUT, 2.9);
  const forIll = isMain(meal) ? factAbout(toldWith(text, reading.conditions), PLATES) : undefined;
  return { text: withFoods(asked ?? forIll ?? usual, may), isAsked: asked !== undefined };
}

/** "就剩泡面，怎么煮能健康一点": nothing when somebody only wants to know how long it takes. */
export function fromPantry(reading: Reading): Said | undefined {
  const { text } = reading.question;
  const wants = isLittleLeft(text) ? /咋|怎么|啥|什么|营养|健康|凑合|对付/ : /(?:健康|营养|好)(?:一?点|些)/;
  const fact = wants.test(text) && !/多久|几分钟|坏|放/.test(text) && factAbout(text, PANTRY);
  return fact ? { text: withFoods(fact, maySuggest(reading)) } : undefined;
}

const isMain = (meal: MealType) => meal === 'lunch' || meal === 'dinner';

/** "冰箱就剩鸡蛋", "手头只有挂面" */
const isLittleLeft = (text: string) => /剩|冰箱|家里?有|[就只]有|买了|手头|翻出/.test(text);

/** Everybody has them, or does without. */
const IN_EVERY_KITCHEN = /^(葱|生姜|大蒜|香菜|干辣椒|小米辣|米饭|大米|挂面|面粉|淀粉|花椒|芝麻)$/;
const MOST_IDEAS = 3;

/** "冰箱就剩鸡蛋和西红柿": dishes that need hardly anything else. */
function fromTheFridge(reading: Reading) {
  const { text } = reading.question;
  const there = askedFoods(text).map(({ food }) => food);
  if (!isLittleLeft(text) || !there.length || there.some(({ ingredients }) => ingredients)) return undefined;
  const may = maySuggest(reading);
  const together = fried(there.filter(({ name }) => may(name)));
  if (together) return together;
  const dishes = allFoods()
    .flatMap((dish) => {
      const parts = (dish.ingredients ?? []).map(({ food }) => food).filter(({ group }) => group !== 'other');
      const missing = parts.filter((food) => !there.includes(food) && !IN_EVERY_KITCHEN.test(food.name));
      const used = parts.filter((food) => there.includes(food)).length;
      return used > missing.length && may(dish.name) ? { dish, used, missing } : [];
    })
    .sort((a, b) => b.used - a.used || a.missing.length - b.missing.length)
    .slice(0, MOST_IDEAS);
  if (!dishes.length) return undefined;
  const told = dishes.map(({ dish: { name, portion, per100g }, missing }) => {
    const energy = Math.round((per100g.calories * portion.grams) / 100);
    const buy = missing.length ? `，再加${missing.map((food) => food.name).join('和')}` : '';
    return `${name}（一份约 ${energy} kcal${buy}）`;
  });
  return `用家里有的就能做${told.join('、')}。`;
}

/** "鸡蛋和半颗白菜": whatever vegetable and whatever else there is make a dish and a soup. */
function fried(there: Food[]) {
  const vegetable = there.find(({ group, name }) => group === 'vegetable' && !IN_EVERY_KITCHEN.test(name));
  const protein = there.find(({ group }) => group === 'protein');
  if (!vegetable || !protein || there.length > 3) return undefined;
  const isEgg = protein.name.includes('蛋');
  const first = isEgg ? '先把蛋炒散盛出来' : `${protein.name}切小、先炒熟盛出来`;
  return `做${vegetable.name}炒${protein.name}：${first}，${vegetable.name}大火炒软，再倒回去，放一点盐。不想动锅铲就一起煮成汤，下一把挂面或配碗饭，10 分钟好，约 400 kcal。`;
}

/** "嘴巴寂寞，嚼点啥": nothing when somebody wonders why they are hungry. */
export const somethingSmall = (reading: Reading): Said | undefined =>
  /(?:[吃嚼喝来垫整]点?|有)(?:什么|啥)/.test(reading.question.text)
    ? { text: withFoods(SNACK, maySuggest(reading)) }
    : undefined;
