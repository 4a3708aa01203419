import type { AnalysisResult, AnalysisResultItem } from '@velmora/client';
import { eatenAmount, eatenPercent } from '@velmora/domain/eatenFood';
import { foodsInText } from '../food/foodsInText';
import { vegetablesIn } from '../food/foodTable';
import { nutrientsBy, sumNutrients } from '../food/nutrients';
import type { Eater } from './eater';
import { weightOf } from './knownItems';
import { absorptionNotes, contextAdvice, describe, macroComment, proportionAdvice } from './mealAdvice';
import type { MealSubmission } from './submission';

/** The outcome of an analysis, as the app shows it. */
export function mealResult(
  items: AnalysisResultItem[],
  submission: MealSubmission,
  eater: Eater,
): AnalysisResult {
  const { payload } = submission;
  const basics = {
    execution_mode: payload.execution_mode,
    analysis_engine: payload.analysis_engine,
    items: items.map((item, index) => ({ ...item, itemId: index + 1 })),
  };
  if (!items.length) return { ...basics, description: nothingFound(submission) };

  const eaten = items.map((item) =>
    nutrientsBy((key) => eatenAmount({ ...item, ratio: item.ratio ?? 100 }, key)),
  );
  const foods = items.map(({ name = '' }, index) => ({ name, nutrients: eaten[index]! }));
  const nutrients = sumNutrients(eaten);
  const meal = { foods, nutrients, vegetables: vegetablesOf(items), payload, eater };
  return {
    ...basics,
    description: describe(foods),
    insight: proportionAdvice(meal),
    pfc_ratio_comment: macroComment(meal),
    absorption_notes: absorptionNotes(meal),
    context_advice: contextAdvice(meal),
    total_calories: nutrients.calories,
    total_protein: nutrients.protein,
    total_carbs: nutrients.carbs,
    total_fat: nutrients.fat,
    total_weight_grams: Math.round(items.reduce((sum, item) => sum + eatenGrams(item), 0)),
  };
}

const eatenGrams = (item: AnalysisResultItem) => (weightOf(item) * eatenPercent(item.ratio)) / 100;

function vegetablesOf(items: AnalysisResultItem[]) {
  return items.reduce((sum, item) => {
    const [known] = foodsInText(item.name ?? '');
    return sum + (known ? vegetablesIn(known.food) * eatenGrams(item) : 0);
  }, 0);
}

function nothingFound({ task_type }: MealSubmission) {
  return task_type === 'food_text'
    ? '没有认出描述里的食物。请写上食物名称和大概的量，例如“一碗米饭，两个鸡蛋”。'
    : '照片里没有看到食物。可以手动添加食物，或重新拍摄整份餐食。';
}
