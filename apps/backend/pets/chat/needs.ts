/*
 * Answers how much of something a person should have in a day, from their own profile and targets.
 * The cases run from special to general and the first that fits returns, so their order matters: a
 * weight plan, water, basal metabolism, one meal, a micronutrient asked for with a word like 怎么,
 * and at last the day's energy with its split.
 */
import { getMealTypeLabel } from '@velmora/domain';
import { healthProfile } from '../../body/healthProfile';
import { waterGoal } from '../../body/water';
import { tooLowTarget } from '../../nutrition/dayRest';
import { mealTarget } from '../../nutrition/meals';
import { energyOfDay } from '../../nutrition/targets';
import { richIn } from './foodFigures';
import { mealNamed } from './mealNamed';
import { labelOf, meaningOf } from './nutrientWords';
import type { Reading, Said } from './reading';
import { weightPlan } from './weightPlan';

/** "一天要多少蛋白质": by the person's own targets. */
export function needs(reading: Reading): Said {
  const { context, period, question } = reading;
  const { targets } = period;
  const plan = weightPlan(reading);
  if (plan) return { text: plan };
  if (WATER.test(question.text)) return { text: waterNeeded(reading) };
  const { bmr, tdee } = healthProfile(context);
  // Without both figures the question falls through to the cases below.
  if (/基础代谢|基代/.test(question.text) && bmr && tdee) {
    const rest = `你的基础代谢约 ${Math.round(bmr)} kcal，躺着不动也要用掉这些`;
    return { text: `${rest}；算上平常的活动，一天约 ${Math.round(tdee)} kcal。吃的别长期低于基础代谢。` };
  }
  if (question.text.includes('喝')) return { text: waterNeeded(reading) };
  const energy = energyOfDay(context, period.to);
  // A meaning without a key, such as 嘌呤, has no target here and is answered with calories, like a
  // question that names no nutrient.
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
  // Left empty for calories, because the split already begins with the day's energy.
  const first = key === 'calories' ? '' : `${label}一天 ${Math.round(ofDay[key])} ${unit} 左右。`;
  const split = `按你的目标，热量一天 ${energy} kcal，其中蛋白质 ${Math.round(targets.protein)} g、碳水 ${Math.round(targets.carbs)} g、脂肪 ${Math.round(targets.fat)} g。`;
  return { text: `${tooLowTarget(context)}${first}${split}` };
}

function waterNeeded({ context, conditions }: Reading) {
  const water = waterGoal(context);
  // Some kidneys and hearts can't bear what is good for others.
  if (conditions.needs.waterMl && conditions.unknown.length) {
    // Here the goal turns from an aim into an upper limit until a doctor has been asked.
    return `一天能喝多少由医生来定。没问之前别超过 ${water} ml，汤、粥和牛奶都算在里面。`;
  }
  // A cup is 250 ml, rounded: 1900 ml are 7.6, so 8 cups.
  return `按你的体重，一天 ${water} ml 左右，约 ${Math.round(water / 250)} 杯，汤、茶和牛奶都算；白水至少喝 1500 ml，分开慢慢喝，一小时别超过 800 ml。天热、出汗多就再加一两杯，尿色淡黄就够了。`;
}

/**
 * The lookarounds keep out 碳水, 水果 and 水饺; otherwise a question about 碳水 would be answered with
 * water.
 */
const WATER = /(?<!碳)水(?!果|煮|饺|产)|[喝灌]几[升杯瓶]|毫升/;
