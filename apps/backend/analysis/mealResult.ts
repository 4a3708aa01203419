import type { AnalysisResult, AnalysisResultItem, HealthProfile } from '@velmora/client';
import { eatenAmount, eatenPercent } from '@velmora/domain/eatenFood';
import { nutrientsBy, sumNutrients } from '../food/nutrients';
import { weightOf } from './knownItems';
import { absorptionNotes, contextAdvice, describe, macroComment, proportionAdvice } from './mealAdvice';
import type { MealSubmission } from './submission';

/** The outcome of an analysis, as the app shows it. */
export function mealResult(
  items: AnalysisResultItem[],
  submission: MealSubmission,
  { diet_goal: goal, health_condition }: HealthProfile = {},
): AnalysisResult {
  const { payload } = submission;
  const basics = {
    execution_mode: payload.execution_mode,
    analysis_engine: payload.analysis_engine,
    items: items.map((item, index) => ({ ...item, itemId: index + 1 })),
  };
  if (!items.length) return { ...basics, description: nothingFound(submission) };

  const nutrients = sumNutrients(
    items.map((item) => nutrientsBy((key) => eatenAmount({ ...item, ratio: item.ratio ?? 100 }, key))),
  );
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
    total_weight_grams: Math.round(
      items.reduce((sum, item) => sum + (weightOf(item) * eatenPercent(item.ratio)) / 100, 0),
    ),
  };
}

function nothingFound({ task_type }: MealSubmission) {
  return task_type === 'food_text'
    ? '没有认出描述里的食物。请写上食物名称和大概的量，例如“一碗米饭，两个鸡蛋”。'
    : '照片里没有看到食物。可以手动添加食物，或重新拍摄整份餐食。';
}
