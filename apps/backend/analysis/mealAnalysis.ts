import { healthProfile } from '../body/healthProfile';
import { mealResult } from './mealResult';
import { MEAL_OUTCOMES, plannedFoods, plannedQuestion } from './plannedOutcome';
import { recognise } from './recognition';
import type { StoredTask, TaskKind } from './storedTasks';
import type { MealSubmission } from './submission';

/** A meal in pictures or in words. */
export const mealAnalysis: TaskKind = {
  outcomes: MEAL_OUTCOMES,
  refusal: '照片里没有找到食物。请拍下整份餐食后重新提交。',

  seconds(submission) {
    const { task_type, payload } = submission as MealSubmission;
    const { execution_mode: mode, analysis_engine: engine } = payload;
    const looking = mode.startsWith('fast') ? 4 : mode.startsWith('strict') ? 12 : 6;
    const comparing = (mode.endsWith('web_search') ? 2 : 0) + (engine === 'ai_direct' ? 0 : 2);
    return (task_type === 'food_text' ? 3 : looking) + comparing;
  },

  outcome(task, context) {
    const meal = task as StoredTask & MealSubmission;
    const { planned = {} } = meal;
    const recognised = plannedFoods(planned) ?? recognise(context, meal);
    if (typeof recognised === 'string') {
      return { status: 'violated', error_message: recognised, trace_id: meal.id };
    }
    return {
      status: 'done',
      result: {
        ...mealResult(recognised, meal, healthProfile(context)),
        ...plannedQuestion(planned, meal.id),
      },
    };
  },
};
