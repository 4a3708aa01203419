import { LIMITED_NUTRIENTS, MICRONUTRIENTS } from '@velmora/domain';
import type { FoodNutrients } from '../../food/nutrients';
import { dietOf } from '../../food/personalDiet';
import { targetsOn } from '../../nutrition/targets';
import { recordsOfDay } from '../../records/foodRecords';
import { eatenNutrients } from '../../records/recordItems';
import type { PersonalContext } from '../../server/context';

const LIMITED = [
  { key: 'carbs', label: '碳水', unit: 'g' },
  ...MICRONUTRIENTS.filter(({ key }) => LIMITED_NUTRIENTS.some((limited) => limited === key)),
] as const;

/** Of what an illness or a diet limits, even a part is worth a word. */
export function nearLimit(portion: FoodNutrients, { limits }: ReturnType<typeof dietOf>) {
  for (const { key, label, unit } of LIMITED) {
    const most = limits[key]?.most;
    if (most !== undefined && portion[key] > most / 4) {
      return `${label}有 ${Math.round(portion[key])} ${unit}，你每餐的上限是 ${most} ${unit}，吃了它别的就要少`;
    }
  }
  // Starch becomes sugar.
  return limits.sugar !== undefined && portion.carbs > 15
    ? `碳水有 ${Math.round(portion.carbs)} g，会升血糖，一次一小份，和菜、蛋白质一起吃`
    : undefined;
}

/** Which limit of the person a portion breaks: one for each meal, by diet and illness, or what is left of the day's. */
export function limitBroken(context: PersonalContext, portion: FoodNutrients, diet = dietOf(context)) {
  const today = context.today();
  const had = eatenNutrients({ items: recordsOfDay(context, today).flatMap(({ items }) => items) });
  const { micros } = targetsOn(context, today);
  for (const { key, label, unit } of LIMITED) {
    const told = (amount: number) => `${Math.round(amount)} ${unit}`;
    const ofMeal = diet.limits[key]?.most;
    if (ofMeal !== undefined && portion[key] > ofMeal) {
      return `${label}有 ${told(portion[key])}，超过你每餐 ${told(ofMeal)} 的上限`;
    }
    const ofDay = key === 'carbs' ? 0 : micros[key];
    // What hardly holds any doesn't matter, however much there was already.
    if (
      ofDay &&
      portion[key] > ofDay / 10 &&
      had[key] + (key === 'cholesterolMg' ? 0 : portion[key]) > ofDay
    ) {
      return `${label}有 ${told(portion[key])}，今天已有 ${told(had[key])}，加起来超过 ${told(ofDay)} 的上限`;
    }
  }
  return undefined;
}
