/*
 * Estimates how long a submitted meal takes to analyse and turns the stored task into its outcome.
 * Foods come from the plan first, then from those already known, and only then from recognition.
 * The resulting list feeds both the session state and the meal's result, which are merged into one
 * object.
 */
import { asCorrected } from '../food/packagedProducts';
import type { PersonalContext } from '../server/context';
import { eaterOf } from './eater';
import { mealResult } from './mealResult';
import { MEAL_OUTCOMES, plannedFoods, plannedQuestion } from './plannedOutcome';
import { sessionOf, sessionState } from './precisionState';
import { recognise } from './recognition';
import { itemOfFood, itemOfPackage } from './resultItem';
import type { StoredTask, TaskKind } from './storedTasks';
import type { MealSubmission } from './submission';
import { toldOtherwise } from './wordsAboutFoods';

/** A meal in pictures or in words. */
export const mealAnalysis: TaskKind = {
  outcomes: MEAL_OUTCOMES,
  refusal: '照片里没有找到食物。请拍下整份餐食后重新提交。',

  // A photo whose mode starts with strict and ends with web_search, under an engine other than
  // ai_direct, takes 12 + 2 + 2 = 16; the same submission as text takes 3 + 4 = 7.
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
    const found = foodsOf(context, meal);
    const foods = typeof found === 'string' ? [] : found;
    const session = sessionState(context, meal, foods);
    // Finding no foods fails the task only if the session has no retake requirements; otherwise it
    // is done, with an empty list.
    if (typeof found === 'string' && !session.retake_requirements) {
      return { status: 'violated', error_message: found, trace_id: meal.id };
    }
    return {
      status: 'done',
      result: {
        ...mealResult(foods, meal, eaterOf(context, meal.payload, meal.history_group_key)),
        ...session,
        ...plannedQuestion(planned, sessionOf(meal)),
      },
    };
  },
};

/** A text says why there are none. */
function foodsOf(context: PersonalContext, meal: StoredTask & MealSubmission) {
  const planned = plannedFoods(meal.planned ?? {});
  // Known foods are returned as they are, so neither recognition nor the note below touches them.
  if (!planned && meal.payload.known_foods) return meal.payload.known_foods;
  const recognised = planned ?? recognise(context, meal);
  if (typeof recognised === 'string') return recognised;
  const { foods, packaged } = recognised;
  const seen = foods.map((food) => itemOfFood(food, meal));
  const note = !planned && meal.task_type === 'food' && meal.payload.additional_context;
  const items = note ? toldOtherwise(seen, note, meal) : seen;
  // The packaged product joins after the note was applied, so the note changes only the other
  // foods.
  return packaged ? [...items, itemOfPackage(asCorrected(context, packaged), meal)] : items;
}
