import type { AnalysisResult, HealthProfile } from '@velmora/client';
import { sumNutrients } from '../food/nutrients';
import { absorptionNotes, contextAdvice, describe, macroComment, proportionAdvice } from './mealAdvice';
import type { Recognised } from './recognition';
import { itemOfFood, itemOfPackage } from './resultItem';
import type { MealSubmission } from './submission';

/** The outcome of an analysis, as the app shows it. */
export function mealResult(
  { foods, packaged }: Recognised,
  submission: MealSubmission,
  { diet_goal: goal, health_condition }: HealthProfile = {},
): AnalysisResult {
  const { payload } = submission;
  const items = foods.map((found) => itemOfFood(found, submission));
  if (packaged) items.push(itemOfPackage(packaged, submission));
  const basics = {
    execution_mode: payload.execution_mode,
    analysis_engine: payload.analysis_engine,
    items: items.map((item, index) => ({ itemId: index + 1, ...item })),
  };
  if (!items.length) return { ...basics, description: nothingFound(submission) };

  const nutrients = sumNutrients(items.map((item) => item.nutrients));
  const avoided = (health_condition?.allergies ?? []).filter((word) => word !== 'none');
  const meal = { names: items.map(({ name = '' }) => name), nutrients, payload, goal, avoided };
  return {
    ...basics,
    description: describe(meal),
    insight: proportionAdvice(meal),
    pfc_ratio_comment: macroComment(meal),
    absorption_notes: absorptionNotes(meal),
    context_advice: contextAdvice(meal),
    total_calories: nutrients.calories,
    total_protein: nutrients.protein,
    total_carbs: nutrients.carbs,
    total_fat: nutrients.fat,
    total_weight_grams: items.reduce((sum, item) => sum + item.estimatedWeightGrams, 0),
  };
}

function nothingFound({ task_type }: MealSubmission) {
  return task_type === 'food_text'
    ? '没有认出描述里的食物。请写上食物名称和大概的量，例如“一碗米饭，两个鸡蛋”。'
    : '照片里没有看到食物。可以手动添加食物，或重新拍摄整份餐食。';
}
