/*
 * Brings the notes of a diary meal in line with its foods. The task that the record came from
 * supplies the foods its analysis judged, unless the caller passes them as `before`. If the
 * record's items still match them, the record comes back as it is and nothing is stored. Otherwise
 * the meal is built anew from the record's own items and the eater, and the record is stored with
 * the new notes.
 */
import type { AnalysisResultItem } from '@velmora/client';
import { eatenAmount } from '@velmora/domain/eatenFood';
import type { Meal as RecordedMeal } from '../nutrition/meals';
import { dayOf, foodRecords } from '../records/foodRecords';
import type { PersonalContext } from '../server/context';
import { eaterOf } from './eater';
import { mealOf } from './meal';
import { describe, mealNotes } from './mealNotes';
import { analysisTasks } from './storedTasks';

/** What an analysis said of a meal no longer holds once its foods were corrected. */
export function withTrueNotes(context: PersonalContext, record: RecordedMeal, before?: AnalysisResultItem[]) {
  const task = context.own(analysisTasks).get(record.source_task_id ?? '');
  const judged = before ?? task?.result?.items ?? [];
  if (!task || !record.insight || areAlike(record.items, judged)) return record;
  const items = record.items.map((item) => ({ ...item, estimatedWeightGrams: item.weight }));
  const eater = eaterOf(
    context,
    { meal_type: record.meal_type, date: dayOf(record) },
    task.history_group_key,
  );
  const { description, ...notes } = mealNotes(mealOf(items, record, eater));
  // A description that differs from the one made of the judged foods stays; only the generated one
  // gives way.
  const isOwn = record.description !== describe(judged);
  return context
    .own(foodRecords)
    .put({ ...record, ...notes, description: isOwn ? record.description : description });
}

/** Rounding on the way is no correction. */
const areAlike = (items: AnalysisResultItem[], others: AnalysisResultItem[]) =>
  items.length === others.length &&
  items.every((item, index) => {
    const other = others[index]!;
    // Foods are compared by position, so a changed order counts as a correction. A difference of
    // exactly 5 does not: 200 and 205 are alike, 200 and 206 are not.
    return item.name === other.name && Math.abs(energyOf(item) - energyOf(other)) <= 5;
  });

const energyOf = (item: AnalysisResultItem) => eatenAmount({ ...item, ratio: item.ratio ?? 100 }, 'calories');
