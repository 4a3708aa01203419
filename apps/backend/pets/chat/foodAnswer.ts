import { healthProfile } from '../../body/healthProfile';
import { hasAlcohol, ruledOutBy } from '../../food/avoidedFoods';
import { foodsInText, namedInside } from '../../food/foodsInText';
import { nutrientsOf, type FoodGroup } from '../../food/foodTable';
import { sumNutrients } from '../../food/nutrients';
import { dietFor, notUnderstood } from '../../food/personalDiet';
import { restOfToday, tooLowTarget } from '../../nutrition/dayRest';
import { limitBroken, nearLimit } from './limitBroken';
import type { Reading, Said } from './reading';

/** Each with what such people mustn't have at all, whatever else their doctor says. */
const SPECIAL: [who: RegExp, never: string][] = [
  [/宝宝|婴儿|[个满]月大?的?娃|辅食/, '一岁以内不要蜂蜜、盐、糖、果汁和整粒坚果'],
  [/孕(?!前)|哺乳|母乳|喂奶|月子/, '酒、生的鱼虾肉蛋、没煮透的和腌醉的都不要，肝脏和咖啡要少'],
];

/** What suits the pregnant and nursing like everybody else. */
const PLAIN: FoodGroup[] = ['fruit', 'vegetable', 'dairy', 'staple'];

/** "咸蛋黄焗南瓜" is no pumpkin: who knows what else is in it. */
const PART_OF_DISH = /[焗炒炸煎烤炖煮拌烧焖卤腌酿蒸酱]$/;

/** Named in a question, these ask for somebody of whom only a doctor knows enough. */
const ILL =
  /血[糖压].{0,6}\d|糖耐|病|炎|癌|瘤|症|手术|术后|结[石节]|甲[亢减]|贫血|溃疡|疱疹|透析|肾|肝硬|心衰|房颤|哮喘|[化放]疗|感冒|发烧|咳|拔.?牙|智齿|缝针|拆线|伤口|疫苗|骨折|支架|移植|中风|癫痫|拉肚|[疼痛晕]|吐(?!司)|(?<![鸭猪毛])血(?![压糖脂旺])/;

/**
 * "今晚还能喝一杯牛奶吗". Yes needs grounds: a food that is known, for somebody of whom everything is
 * understood. Allergies come first, then what only a doctor knows, then figures.
 */
export function mayHave({ context, question: { text } }: Reading): Said {
  const profile = healthProfile(context);
  const { health_condition = {} } = profile;
  const { medical_history: illnesses = [], allergies = [] } = health_condition;
  // "痛风能吃猪肝吗" asks for somebody who has it, whatever the profile says.
  const diet = dietFor({
    health_condition: {
      ...health_condition,
      medical_history: [...illnesses, text],
      allergies: [...allergies, ...(/过敏|不耐/.test(text) ? ruledOutBy(text) : [])],
    },
  });
  const counted = new Map(foodsInText(text).map(({ food, grams }) => [food, grams]));
  const foods = namedInside(text).map(({ food, name }) => ({
    food,
    name,
    grams: counted.get(food) ?? food.portion.grams,
  }));
  const [ruledOut] = [...diet.ruledOut(foods.map(({ name }) => name)), ...diet.ruledOut([text])];
  if (ruledOut) {
    const { because, name, has } = ruledOut;
    const what = name === text ? '这样吃' : name;
    return { text: `先别碰。你${because}，${has ? `${what}通常含${has}` : `${what}不适合`}。` };
  }

  const portion = sumNutrients(foods.map(({ food, grams }) => nutrientsOf(food, grams)));
  const told = foods.length
    ? `${foods.map(({ food, grams }) => `${food.name} ${grams}g`).join('加')}约 ${Math.round(portion.calories)} kcal`
    : '';
  const asked = ILL.exec(text) && notUnderstood({ health_condition: { health_notes: text } }).length > 0;
  const unknown = notUnderstood(profile);
  const [, never] = SPECIAL.find(([who]) => who.test([text, ...unknown].join())) ?? [];
  const isPlain =
    foods.length > 0 && foods.every(({ food }) => PLAIN.includes(food.group) && !food.ingredients);
  if (never === SPECIAL[1]![1] && isPlain && !ILL.test([text, ...unknown].join())) {
    return { text: `孕期和哺乳期照常吃就好，洗净热透，一次一份。${told}。拿不准的下次产检问医生。` };
  }
  if (never || unknown.length || asked) {
    const holds =
      told &&
      `${foods.map(({ food, grams }) => `${food.name} ${grams}g`).join('加')}含钠 ${Math.round(portion.sodiumMg)} mg、钾 ${Math.round(portion.potassiumMg)} mg、蛋白质 ${Math.round(portion.protein)} g、糖 ${Math.round(portion.sugar)} g。`;
    const because = unknown.length ? `你的健康档案里写着「${unknown.join('、')}」，` : '';
    return { text: `先问医生。${never ? `${never}。` : ''}${because}这样吃合不合适，医生才知道。${holds}` };
  }
  if (hasAlcohol([text, ...foods.map(({ name }) => name)])) {
    return { text: '酒没有安全的量，能不喝就不喝。正在吃药或有慢性病，一口都别喝。' };
  }
  if (!foods.length)
    return {
      text: '食物库里没有它，我说不准。看看包装上的配料和营养成分，或者换成具体的食物再问我。要是身体不舒服或者在吃药，先问医生。',
    };

  const limit = limitBroken(context, portion, diet) ?? nearLimit(portion, diet);
  if (limit) return { text: `少吃一点。${told}，${limit}。` };
  const avoids = allergies.some((word) => word !== 'none');
  const isCooked = foods.some(({ food }) => food.ingredients);
  const isPart = foods.every(({ name }) => PART_OF_DISH.test(text.slice(0, text.indexOf(name))));
  if ((avoids && isCooked) || ((avoids || Object.keys(diet.limits).length) && isPart)) {
    return { text: `通常没有你忌口的东西，但做法各家不同，先看配料表或问店家。${told}。` };
  }

  const { calories: left } = restOfToday(context);
  const more = Math.round(portion.calories) - left;
  const rest =
    more > 0
      ? `少吃一点。${told}，${left > 0 ? `今天只剩 ${left} kcal` : '今天已经吃到目标了'}。真的饿就别硬扛。`
      : `可以。${told}，今天还剩 ${left} kcal。`;
  return { text: tooLowTarget(context) + rest };
}
