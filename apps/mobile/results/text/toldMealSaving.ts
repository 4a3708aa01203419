/*
 * Decides whether told foods can be saved, builds their diary record and derives feedback from the
 * corrections. feedbackOn takes its items from textRecordRequest, so record and feedback describe
 * the corrected foods alike.
 */
import type { AnalysisFeedbackRequest, FoodRecordSaveRequest } from '@velmora/client';
import { totalsOfAll, type ResultItem } from '../resultModel';
import { recordRequest, type Obstacle, type ReviewedMeal } from '../saveRequests';

export const textObstacle = (items: ResultItem[]): Obstacle | undefined =>
  items.every(({ name, weight }) => name.trim() && weight > 0)
    ? undefined
    : { title: '无法保存', message: '请确认每个食物都有名称，并且重量大于 0g' };

export function textRecordRequest(meal: ReviewedMeal): FoodRecordSaveRequest {
  // Both image fields are taken out here so that the text entry goes without them. The totals are
  // spread later and win over fields of the same name.
  const { image_path, image_paths, ...request } = recordRequest(meal);
  return { ...request, ...totalsOfAll(meal.items), entry_type: 'food_text' };
}

/** What the analysis can learn from the person's corrections. Eating only a part of a food corrects nothing. */
export function feedbackOn(meal: ReviewedMeal, found: ResultItem[]): AnalysisFeedbackRequest | undefined {
  const { task, items } = meal;
  // Foods are paired by position, so items and found need the same order. baseNutrients is
  // compared by identity: a new object counts as a correction even with equal numbers.
  const differs = (field: 'name' | 'baseNutrients' | 'weight' | 'ratio') =>
    items.some((item, index) => item[field] !== found[index]![field]);
  // A corrected name or macro outranks a changed weight.
  const kind =
    differs('name') || differs('baseNutrients')
      ? 'nutrition_mismatch'
      : differs('weight') && !differs('ratio')
        ? 'weight_mismatch'
        : undefined;
  if (!kind) return undefined;
  return {
    feedback_type: kind,
    resolution_state: 'still_distrust',
    source_task_id: task.id,
    before_result: task.result,
    after_result: { ...task.result, items: textRecordRequest(meal).items, ...totalsOfAll(items) },
  };
}
