import { LIMITED_NUTRIENTS, type MicronutrientKey } from '@velmora/domain';
import type { FoodNutrients, NutrientKey } from '../../food/nutrients';
import { dietOf } from '../../food/personalDiet';
import { targetsOn } from '../../nutrition/targets';
import { recordsOfDay } from '../../records/foodRecords';
import { eatenNutrients } from '../../records/recordItems';
import type { PersonalContext } from '../../server/context';
import { labelOf } from './nutrientWords';

type Limits = ReturnType<typeof dietOf>['limits'];

const limitsOfMeal = (limits: Limits) =>
  (Object.keys(limits) as NutrientKey[]).map((key) => ({ key, most: limits[key]!.most }));

function told(key: NutrientKey, amount: number) {
  const [, unit] = labelOf(key);
  return `${Math.round(amount)} ${unit}`;
}

const held = (key: NutrientKey, portion: FoodNutrients) => `${labelOf(key)[0]}有 ${told(key, portion[key])}`;

/** Of what an illness or a diet limits, even a part is worth a word: a third in passing, most of it as a warning. */
export function nearLimit(
  portion: FoodNutrients,
  { limits }: ReturnType<typeof dietOf>,
): { isMuch: boolean; says: string } | undefined {
  const near = limitsOfMeal(limits).find(({ key, most }) => portion[key] > most / 3);
  if (near) {
    return {
      isMuch: near.key === 'carbs' || portion[near.key] > (near.most * 2) / 3,
      says: `${held(near.key, portion)}，你每餐的上限是 ${told(near.key, near.most)}，吃了它别的就要少`,
    };
  }
  // Starch becomes sugar.
  return limits.sugar !== undefined && portion.carbs > 15
    ? {
        isMuch: true,
        says: `${held('carbs', portion)}，会升血糖，一次一小份，和菜、蛋白质一起吃`,
      }
    : undefined;
}

/** Which limit of the person a portion breaks: one for each meal, by diet and illness, or what is left of the day's. */
export function limitBroken(context: PersonalContext, portion: FoodNutrients, diet = dietOf(context)) {
  const ofMeal = limitsOfMeal(diet.limits).find(({ key, most }) => portion[key] > most);
  if (ofMeal) {
    return `${held(ofMeal.key, portion)}，超过你每餐 ${told(ofMeal.key, ofMeal.most)} 的上限`;
  }
  const today = context.today();
  const had = eatenNutrients({ items: recordsOfDay(context, today).flatMap(({ items }) => items) });
  const { micros } = targetsOn(context, today);
  const breaks = (key: MicronutrientKey) =>
    // What hardly holds any doesn't matter, however much there was already.
    micros[key] > 0 &&
    portion[key] > micros[key] / 10 &&
    had[key] + (key === 'cholesterolMg' ? 0 : portion[key]) > micros[key];
  const ofDay = LIMITED_NUTRIENTS.find(breaks);
  return ofDay
    ? `${held(ofDay, portion)}，今天已有 ${told(ofDay, had[ofDay])}，加起来超过 ${told(ofDay, micros[ofDay])} 的上限`
    : undefined;
}
