/*
 * Turns an analysis task into the requests and drafts that keep or share it. One shared step
 * builds the meal from the task, and the record, the favourite and the public draft all take their
 * figures from it, so they agree on what was eaten. Nothing is sent from here.
 */
import type { AnalyzeHistoryTask as Task, FoodRecordSaveRequest, MealType } from '@velmora/client';
import {
  buildSaveFoodRecordRequestFromTask,
  needsPrecisionUserAction,
  toTenth,
  waitsForPackageSize,
} from '@velmora/domain';
import { withToldShares } from '@velmora/domain/toldShares';
import { favouriteMeal } from '../shared/food/favouriteMeal';
import type { PublicFoodShareDraft } from '../shared/food/foodSharing';
import { photosOf } from '../shared/photos/photosOf';
import { dateOf, mealOf, titleOf } from './historyModel';

/**
 * Without a meal of the caller's choice, the task's own is used; only recordRequest passes one.
 */
function mealRequest(task: Task, mealType = mealOf(task)) {
  const meal = { mealType, date: dateOf(task), entryType: 'analyze_history' };
  return withToldShares(buildSaveFoodRecordRequestFromTask(task, meal), task);
}

/** Why a finished analysis can't be kept as a meal. */
export function obstacleTo(keeping: '记录' | '收藏', task: Task) {
  // The order matters: a task without foods gets this answer first, so the meal below is built
  // only from a result that has some.
  if (!task.result?.items?.length) return `这条记录没有可${keeping}的食物。`;
  if (needsPrecisionUserAction(task)) return `这次识别还在等你补充信息，补充完整后才能${keeping}。`;
  if (mealRequest(task).items.some(waitsForPackageSize))
    return `还有包装食品规格待选择，选好后才能${keeping}。`;
  return undefined;
}

/**
 * The goals are set after the spread and so replace any that the meal brings. Either spelling in
 * the payload will do, the one with underscores first; an empty string counts as missing and ends
 * as none.
 */
export function recordRequest(task: Task, mealType: MealType): FoodRecordSaveRequest {
  const { payload } = task;
  return {
    ...mealRequest(task, mealType),
    diet_goal: payload?.diet_goal || payload?.dietGoal || 'none',
    activity_timing: payload?.activity_timing || payload?.activityTiming || 'none',
  };
}

export function recipeInput(task: Task, name: string) {
  const meal = mealRequest(task);
  // The meal type is read back from the built meal, not from the task, so the favourite has the
  // form that the record would have.
  return favouriteMeal(meal, {
    recipeName: name.trim() || titleOf(task),
    description: task.result?.description ?? '',
    imagePath: photosOf(task)[0],
    mealType: meal.meal_type,
  });
}

/** With what the form of the public food library begins. */
export function publicFoodDraft(task: Task): PublicFoodShareDraft {
  const meal = mealRequest(task);
  // The form holds its amounts as text.
  const amount = (total: number) => String(toTenth(total));
  return {
    foodName: titleOf(task),
    description: task.result?.description ?? '',
    imageUrls: [task.image_url, ...(task.image_paths ?? [])].filter(Boolean).join('\n'),
    calories: String(Math.round(meal.total_calories)),
    protein: amount(meal.total_protein),
    carbs: amount(meal.total_carbs),
    fat: amount(meal.total_fat),
    sourceKind: 'homemade',
    suitableForFatLoss: true,
    tags: '识别记录',
  };
}
