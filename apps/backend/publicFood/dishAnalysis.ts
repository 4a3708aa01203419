/*
 * Turns a stored canteen dish into an analysis submission and defines what the end of that task
 * writes back to the dish. dishSubmission puts the food's id into the payload as dish_id, and
 * ended reads it to find the food again, so both must use the same field. The estimate itself is
 * left to mealAnalysis.
 */
import { buildFoodRecordItemPayloadFromAnalyzeItem } from '@velmora/domain';
import { mealAnalysis } from '../analysis/mealAnalysis';
import type { TaskKind } from '../analysis/storedTasks';
import type { MealSubmission } from '../analysis/submission';
import { foodsInText } from '../food/foodsInText';
import type { PersonalContext } from '../server/context';
import { publicFoods, type StoredFood } from './publicFoods';

export function dishSubmission(context: PersonalContext, { id, food_name, image_paths }: StoredFood) {
  return {
    task_type: 'campus_food',
    image_url: image_paths?.[0],
    image_paths,
    payload: {
      dish_id: id,
      meal_type: 'lunch',
      date: context.today(),
      execution_mode: 'standard',
      analysis_engine: 'ai_direct',
      is_multi_view: true,
      additional_context: food_name,
    } satisfies MealSubmission['payload'] & { dish_id: string },
  };
}

/** Finds out what a canteen dish holds, for everybody. */
export const dishAnalysis: TaskKind = {
  seconds: () => 5,

  /** Its name tells more than its photo, if it is one that people know. */
  outcome(task, context) {
    // additional_context holds the dish's name, put there by dishSubmission. One recognised food
    // in it is enough for the text analysis.
    const isKnown = foodsInText(task.payload.additional_context ?? '').length > 0;
    return mealAnalysis.outcome({ ...task, task_type: isKnown ? 'food_text' : 'food' }, context);
  },

  ended({ payload, status, result = {} }, context) {
    const dish = context.all(publicFoods).get((payload as { dish_id?: string }).dish_id ?? '');
    // The dish may have been deleted while the task ran.
    if (!dish) return;
    // Done without items counts as failed. The spread below then adds nothing, so figures the dish
    // already had stay.
    const found = status === 'done' && result.items?.length;
    context.all(publicFoods).put({
      ...dish,
      analysis_status: found ? 'done' : status === 'timed_out' ? status : 'failed',
      ...(found && {
        items: result.items!.map(buildFoodRecordItemPayloadFromAnalyzeItem),
        total_calories: result.total_calories,
        total_protein: result.total_protein,
        total_carbs: result.total_carbs,
        total_fat: result.total_fat,
      }),
    });
  },
};
