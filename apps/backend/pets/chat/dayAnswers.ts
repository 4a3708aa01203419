/*
 * Answers questions about one day of the user's own, from today back to three days ago, and
 * reassures somebody who ate too much. dayEaten reads the day from the wording, passes water and
 * exercise on to their own helpers, and otherwise lists the meals with their energy. Where the
 * question names a nutrient or calories, amountOfDay sets the amount eaten against a target.
 * Records, goals and targets are looked up through the context of the reading, and no state is
 * kept between calls.
 */
import {
  addDays,
  getMealTypeLabel,
  LIMITED_NUTRIENTS,
  MEAL_TYPES,
  type MicronutrientKey,
} from '@velmora/domain';
import { exerciseBetween } from '../../body/exerciseLogs';
import { healthProfile } from '../../body/healthProfile';
import { waterDays, waterGoal } from '../../body/water';
import { restOfToday, tooLowTarget } from '../../nutrition/dayRest';
import { energyEaten, titleOf, type Meal } from '../../nutrition/meals';
import { energyOfDay, targetsOn } from '../../nutrition/targets';
import { recordsOfDay } from '../../records/foodRecords';
import { eatenNutrients } from '../../records/recordItems';
import type { PersonalContext } from '../../server/context';
import { mealNamed } from './mealNamed';
import { labelOf, meaningOf } from './nutrientWords';
import type { Reading, Said } from './reading';

/**
 * The first match counts, so the order matters: "大前天" also contains "前天" and would be taken for
 * two days back if its row came later. The last row fits any character and makes today the
 * default, so the text must not be empty.
 */
const DAYS: [words: RegExp, name: string, back: number][] = [
  [/大前[天儿]/, '大前天', 3],
  [/前[天儿]/, '前天', 2],
  [/昨/, '昨天', 1],
  [/./, '今天', 0],
];

/** "昨天吃了什么", "今天蛋白质够了吗", "昨天喝了多少水" */
export function dayEaten(reading: Reading): Said {
  const { context, question } = reading;
  const { text } = question;
  const [, name, back] = DAYS.find(([words]) => words.test(text))!;
  const date = addDays(context.today(), -back);
  if (/喝.{0,4}水|水.{0,2}喝/.test(text)) return { text: drunk(context, name, date) };
  if (/消耗|动了|运动|燃烧|烧了/.test(text)) return { text: spent(context, name, date) };
  const records = recordsOfDay(context, date);
  if (!records.length) {
    // For today back is 0, so the answer gives what is left to eat instead of asking for a record.
    const left = back ? '记下来，我就能告诉你。' : `按目标还能吃 ${restOfToday(context).calories} kcal。`;
    return { text: `${name}还没有饮食记录。${left}` };
  }
  const asked = /[饭餐顿宵]|早上|中午|晚上|昨晚/.test(text) ? mealNamed(text) : undefined;
  // A meal that is named but has no record falls back to all meal types, so the answer still shows
  // what the day had.
  const types = asked && records.some(({ meal_type }) => meal_type === asked) ? [asked] : MEAL_TYPES;
  const meals = types.flatMap((type) => {
    const ofMeal = records.filter(({ meal_type }) => meal_type === type);
    return ofMeal.length
      ? `${getMealTypeLabel(type)} ${energyEaten(ofMeal)} kcal：${ofMeal.map(titleOf).join('、')}`
      : [];
  });
  const told = amountOfDay(reading, records);
  return { text: [`${name}一共 ${energyEaten(records)} kcal。${told}`, ...meals].join('\n') };
}

/** Of what the question names, how much the day had of it. */
function amountOfDay({ context, question, period }: Reading, records: Meal[]) {
  const key = meaningOf(question.text)?.key;
  if (!key) return '';
  // The target is today's, also when the records are of an earlier day.
  const targets = targetsOn(context, context.today());
  const target =
    key === 'calories'
      ? energyOfDay(context, context.today())
      : key in targets.micros
        ? targets.micros[key as MicronutrientKey]
        : targets[key as 'protein'];
  const eaten = eatenNutrients({ items: records.flatMap(({ items }) => items) })[key];
  const [label, unit] = labelOf(key);
  // Above zero there is still room up to the target; below zero it is exceeded. With a target of
  // 2000 and 2150 eaten it is -150, told as 150 too much where an excess matters.
  const missing = Math.round(target - eaten);
  const isLimited = key === 'calories' || LIMITED_NUTRIENTS.some((limited) => limited === key);
  // More calories than the target count as too much only for somebody who may lose weight; for
  // others the verdict is that they had enough.
  const mayBeTooMuch = isLimited && (key !== 'calories' || period.mayLoseWeight);
  const verdict =
    missing > 0
      ? mayBeTooMuch
        ? '没有超'
        : `还差 ${missing} ${unit}`
      : mayBeTooMuch
        ? `超了 ${-missing} ${unit}`
        : '吃够了';
  // Calories get no figure of their own, because dayEaten already puts the day's total in front.
  const figure = key === 'calories' ? '' : `${label} ${Math.round(eaten)} ${unit}，`;
  return `${figure}目标 ${Math.round(target)} ${unit}，${verdict}。`;
}

function drunk(context: PersonalContext, name: string, date: string) {
  const total = waterDays(context, date).find((day) => day.date === date)?.total;
  const goal = waterGoal(context);
  // A day without an entry and a total of 0 read the same. A glass is taken as 250 ml, so a goal
  // of 2000 ml makes 8 glasses.
  if (!total) return `${name}还没有喝水记录。一天喝 ${goal} ml 左右，约 ${Math.round(goal / 250)} 杯。`;
  const verdict = total < goal ? `还差 ${goal - total} ml` : '喝够了';
  return `${name}喝了 ${total} ml 水，目标 ${goal} ml，${verdict}。`;
}

function spent(context: PersonalContext, name: string, date: string) {
  const { total_calories: energy } = exerciseBetween(context, date, date);
  const { tdee } = healthProfile(context);
  const moved = energy ? `${name}运动消耗约 ${energy} kcal。` : `${name}还没有运动记录。`;
  return tdee ? `${moved}平常一天一共消耗约 ${Math.round(tdee)} kcal，不动也在消耗。` : moved;
}

/** "今天吃多了怎么办" */
export function ateTooMuch({ context, period }: Reading): Said {
  const energy = energyOfDay(context, context.today());
  const [today, yesterday] = [0, 1].map((back) =>
    energyEaten(recordsOfDay(context, addDays(context.today(), -back))),
  );
  // Empty when the target isn't exceeded, so that yesterday is mentioned only if today has nothing
  // to tell. With a target of 1800, 900 today and 2300 yesterday, the answer says yesterday was
  // 500 kcal over.
  const above = (name: string, eaten: number) =>
    period.mayLoseWeight && eaten > energy ? `${name}比目标多 ${eaten - energy} kcal。` : '';
  return {
    text: `${tooLowTarget(context)}没事，偶尔多吃一顿不会胖。${above('今天', today!) || above('昨天', yesterday!)}下一餐照常吃，不用饿着补回来：两拳蔬菜、一掌心瘦肉或豆腐、半拳主食，少油少盐。多喝点水，饭后走 20 分钟，明天就舒服了。`,
  };
}
