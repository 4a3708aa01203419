import type { FoodRecordItem, ManualFoodItem } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { foodRecords } from '../records/foodRecords';
import { recipes } from '../records/recipes';
import { eatenNutrients } from '../records/recordItems';
import type { PersonalContext } from '../server/context';
import { allFoods, findFood } from './foodTable';
import { highlights, portion } from './manualFoodEntries';
import { nutrientsFor, type FoodNutrients } from './nutrients';
import { GRAMS, MILLILITRES, SERVINGS, unitOf } from './servings';

/** Foods that the person wrote down of late, the last one first, each with the amount of the last time. */
export function recentFoods(context: PersonalContext): ManualFoodItem[] {
  const records = context.own(foodRecords).list({ from: addDays(context.today(), -30) });
  const eaten = records.flatMap((record) => record.items);
  const lastByName = new Map(eaten.map((item) => [item.name, item] as const));
  return [...lastByName.values()].reverse().flatMap((item) => {
    if (!item.weight) return [];
    const times = eaten.filter(({ name }) => name === item.name).length;
    const whole = eatenNutrients({ items: [{ ...item, ratio: 100 }] });
    return {
      // Not the bare name: whoever types that looks for more than the last portion.
      id: `recent:${item.name}`,
      source: 'recent',
      source_id: item.manual_source_id || item.matched_food_id || item.name,
      source_label: '最近记录',
      title: item.name,
      image_path: item.image_path ?? tablePicture(item),
      recommend_reason: times > 1 ? `最近 30 天记录过 ${times} 次` : undefined,
      nutrition_highlights: highlights(whole),
      ...portion(per100g(whole, item.weight), item.weight, `${item.weight}g`, unitOfEaten(item)),
    };
  });
}

/** Foods of an analysis have no picture of their own. */
function tablePicture({ name }: FoodRecordItem) {
  const food = allFoods().find((known) => known.name === name);
  return food && `/pictures/${food.picture}`;
}

/** Two eggs aren't one piece: only the usual portion is counted as it usually is. */
function unitOfEaten({ manual_source_id, matched_food_id, weight }: FoodRecordItem) {
  const food = findFood(manual_source_id || matched_food_id || '');
  const unit = food ? unitOf(food) : GRAMS;
  return unit === MILLILITRES || weight === food?.portion.grams ? unit : GRAMS;
}

/** Meals that the person keeps, each as one food. */
export function favouriteFoods(context: PersonalContext): ManualFoodItem[] {
  const kept = context
    .own(recipes)
    .list({ where: { is_favorite: true } })
    .reverse();
  return kept.flatMap((recipe) => {
    const grams = recipe.total_weight_grams;
    if (!grams) return [];
    const { total_calories, total_protein, total_carbs, total_fat } = recipe;
    return {
      id: recipe.id,
      source: 'recipe',
      source_id: recipe.id,
      source_label: '我的收藏',
      title: recipe.recipe_name,
      image_path: recipe.image_path,
      ...portion(per100g(eatenNutrients(recipe), grams), grams, '1 份', SERVINGS),
      total_calories,
      total_protein,
      total_carbs,
      total_fat,
    };
  });
}

const per100g = (whole: FoodNutrients, grams: number) => nutrientsFor(whole, 10_000 / grams);
