/*
 * Holds what a person tells about a meal and turns it into the request for its analysis. withFood
 * lengthens the description; textRequest joins it with the amount and adds the settled choices.
 */
import type { MealType, TextAnalyzeSubmitRequest } from '@velmora/client';
import type { ActivityTiming, DietGoal } from '../../shared/food/mealContext';
import type { NutritionEngine } from '../../shared/food/nutritionEngines';

export const MOST_WORDS = 500;

export const COMMON_FOODS = ['米饭', '面条', '鸡蛋', '鸡胸肉', '苹果', '香蕉', '牛奶', '面包'];

/** What the person has written and chosen. The rest is proposed, and may still change. */
export interface ToldMeal {
  description: string;
  amount: string;
  /**
   * Undefined until somebody chooses. textRequest takes meal type and engine from settled, not
   * from here.
   */
  mealType?: MealType;
  engine?: NutritionEngine;
  dietGoal: DietGoal;
  activityTiming: ActivityTiming;
}

export const nothingTold: ToldMeal = {
  description: '',
  amount: '',
  dietGoal: 'none',
  activityTiming: 'none',
};

export function withFood(description: string, food: string) {
  // Blanks alone count as nothing told, so no separator leads the text.
  const told = description.trim();
  // Exactly 500 characters still fit. Beyond that the description comes back untouched, outer
  // blanks included.
  const longer = told ? `${told}、${food}` : food;
  // Half a word would be taken for another food.
  return longer.length > MOST_WORDS ? description : longer;
}

export function textRequest(
  { description, amount, dietGoal, activityTiming }: ToldMeal,
  settled: { mealType: MealType; engine: NutritionEngine; date: string; suggestRatio: boolean },
): TextAnalyzeSubmitRequest {
  // An amount of blanks trims to an empty string and is filtered out, so no line break trails the
  // description.
  return {
    text: [description.trim(), amount.trim() && `数量：${amount.trim()}`].filter(Boolean).join('\n'),
    mealType: settled.mealType,
    date: settled.date,
    dietGoal,
    activityTiming,
    analysisEngine: settled.engine,
    suggestRatioEnabled: settled.suggestRatio,
    preciseMicronutrients: true,
  };
}
