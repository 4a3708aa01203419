/*
 * Assembles the result from the items, the submission and the eater. Items are copied and numbered
 * from 1 in list order, then made into a meal from which both notes and totals are taken.
 */
import type { AnalysisResult, AnalysisResultItem } from '@velmora/client';
import type { Eater } from './eater';
import { eatenResultGrams, mealOf } from './meal';
import { mealNotes } from './mealNotes';
import type { MealSubmission } from './submission';

/** The outcome of an analysis, as the app shows it. */
export function mealResult(
  items: AnalysisResultItem[],
  submission: MealSubmission,
  eater: Eater,
): AnalysisResult {
  const { payload, text_input } = submission;
  const basics = {
    execution_mode: payload.execution_mode,
    analysis_engine: payload.analysis_engine,
    items: items.map((item, index) => ({ ...item, itemId: index + 1 })),
  };
  // An empty list ends here, with a description but no notes or totals.
  if (!items.length) return { ...basics, description: nothingFound(submission) };

  // Once foods were corrected, the first words hold no longer.
  const words = payload.known_foods ? undefined : text_input;
  const meal = mealOf(items, { ...payload, words }, eater);
  const { nutrients } = meal;
  return {
    ...basics,
    ...mealNotes(meal),
    total_calories: nutrients.calories,
    total_protein: nutrients.protein,
    total_carbs: nutrients.carbs,
    total_fat: nutrients.fat,
    total_weight_grams: Math.round(items.reduce((sum, item) => sum + eatenResultGrams(item), 0)),
  };
}

function nothingFound({ task_type }: MealSubmission) {
  return task_type === 'food_text'
    ? '没有认出描述里的食物。请写上食物名称和大概的量，例如“一碗米饭，两个鸡蛋”。'
    : '照片里没有看到食物。可以手动添加食物，或重新拍摄整份餐食。';
}
