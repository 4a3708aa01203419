import { healthProfile } from '../../body/healthProfile';
import { foodsInText } from '../../food/foodsInText';
import { nutrientsOf } from '../../food/foodTable';
import { sumNutrients } from '../../food/nutrients';
import { dietFor } from '../../food/personalDiet';
import { restOfToday, tooLowTarget } from '../../nutrition/dayRest';
import { limitBroken } from './limitBroken';
import type { Reading, Said } from './reading';

const MAY_HAVE = '(?:可不可以|可以|能不能|能|适合|该不该|要不要)[再多天每常]*[吃喝来]';
const BEHIND = new RegExp(`${MAY_HAVE}[点些个]*([^吗么嘛？?].*?)(?:吗|么|嘛|吧|呢|[，。？！,?!]|$)`);
const BEFORE = new RegExp(`^(.+?)[还也]?${MAY_HAVE}`);
const WANTED = /[想要][吃喝](.+?)(?:可以|行|好)[吗么不]/;

/** "今晚还能喝一杯牛奶吗", "牛奶能喝吗"; not "可以吃什么". */
export const ASKS_FOR_FOOD = new RegExp(
  `^(?!.*(?:什么|啥|哪[些种])).*(?:${WANTED.source}|${MAY_HAVE})(?!多少|几|东西|夜宵|[早午晚]?[饭餐](?:吗|$))`,
);

const foodAskedFor = (question: string) =>
  [WANTED, BEHIND, BEFORE].map((pattern) => pattern.exec(question)?.[1]?.trim()).find(Boolean) ?? question;

/** Whether the person may have it, then what it holds, against what the day has left. */
export function mayHave({ context, question }: Reading): Said {
  const asked = foodAskedFor(question.text);
  if (/药|胶囊/.test(asked)) return { text: '吃药的事请问医生或药师，我只懂食物。' };
  const { health_condition = {} } = healthProfile(context);
  const { health_notes = '', medical_history: illnesses = [] } = health_condition;
  if (/孕|哺乳|宝宝|婴儿/.test([question.text, health_notes, ...illnesses].join())) {
    return { text: '孕期、哺乳期和给宝宝吃的东西，我不敢替你决定，先问医生。' };
  }
  // "痛风能吃猪肝吗" asks for somebody who has it, whatever the profile says.
  const medical_history = [...illnesses, question.text];
  const diet = dietFor({ health_condition: { ...health_condition, medical_history } });
  const foods = foodsInText(asked);
  const [ruledOut] = diet.ruledOut([...foods.map(({ name }) => name), asked]);
  if (ruledOut) {
    const { because, name, has } = ruledOut;
    return { text: `先别碰。你${because}，${has ? `${name}通常含${has}` : `${name}不适合`}。` };
  }
  if (!foods.length) return { text: `食物库里没有「${asked}」，我说不准。换成具体的食物再问我。` };
  if (
    !dietFor({ health_condition: { allergies: ['alcohol'] } }).allowsName(foods.map(({ food }) => food.name))
  ) {
    return { text: '酒没有安全的量，能不喝就不喝。正在吃药或有慢性病，一口都别喝。' };
  }

  const portion = sumNutrients(foods.map(({ food, grams }) => nutrientsOf(food, grams)));
  const told = `${foods.map(({ food, grams }) => `${food.name} ${grams}g`).join('加')}约 ${Math.round(portion.calories)} kcal`;
  const limit = limitBroken(context, portion, diet);
  if (limit) return { text: `少来一点。${told}，${limit}。` };

  const { calories: left } = restOfToday(context);
  const more = Math.round(portion.calories) - left;
  const rest =
    more > 0
      ? `少来一点。${told}，${left > 0 ? `今天只剩 ${left} kcal` : '今天已经吃到目标了'}。真的饿就别硬扛。`
      : `可以。${told}，今天还剩 ${left} kcal。`;
  return { text: tooLowTarget(context) + rest };
}
