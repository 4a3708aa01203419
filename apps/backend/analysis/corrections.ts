/*
 * Starts a new analysis of a meal from a corrected list of foods. The source task supplies the
 * foods found earlier; the edited entries are laid over them, and what was said in words is
 * applied last. The result goes into the payload before the task starts, under the source's
 * history group.
 */
import type { AnalysisResult, AnalysisResultItem, AnalyzeSubmitRequest } from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { eatenPercent } from '@velmora/domain/eatenFood';
import { readItem } from '../records/recordItems';
import type { PersonalContext } from '../server/context';
import { list, text, type Unchecked } from '../server/readers';
import { renamed, reweighed, weightOf } from './knownItems';
import { analysisTasks } from './storedTasks';
import { pictureSubmission, type MealSubmission, wordsOf } from './submission';
import { startTask } from './taskStages';
import { toldOtherwise } from './wordsAboutFoods';

type Request = Unchecked<AnalyzeSubmitRequest>;

/** Looks at a meal again, starting from the foods as the person has left them. */
export function correctMeal(context: PersonalContext, body: Request) {
  const submission = pictureSubmission(context, body);
  const source = context.own(analysisTasks).need(text(body.correction_source_task_id));
  const foods = correctedFoods(body, source.result?.items ?? [], submission);
  submission.payload.known_foods = toldOtherwise(foods, wordsOf(body), submission);
  return startTask(context, submission, source.history_group_key);
}

/** What the request's list says of each food; the foods themselves when it has none. */
export function correctedFoods(body: Request, found: AnalysisResultItem[], submission: MealSubmission) {
  if (!Array.isArray(body.correctionItems)) return found;
  const { items: shown } = Object(body.previousResult) as AnalysisResult;
  const foods = list(body.correctionItems, (entry) => Object(entry) as Record<string, unknown>, 100);
  // Entries and shown items are paired by position, so both lists must be in the same order.
  return foods.map((food, index) =>
    corrected(food, Array.isArray(shown) ? shown[index] : undefined, found, submission),
  );
}

function corrected(
  food: Record<string, unknown>,
  shown: AnalysisResultItem | undefined,
  found: AnalysisResultItem[],
  submission: MealSubmission,
): AnalysisResultItem {
  // Without an itemId the place counts from 1: the third food answers to a sourceItemId of 3. The
  // comparison is strict, so "3" finds nothing.
  const source = found.find(({ itemId }, index) => (itemId ?? index + 1) === food.sourceItemId);
  const ratio = eatenPercent(shown?.ratio);
  // Later spreads win: the edit over what was shown, that over what was found.
  const told = readItem({ ...source, ...shown, ...food, ratio, intake: undefined });
  const { weight, intake, ...rest } = told;
  const item = { ...rest, ratio, estimatedWeightGrams: weight, originalWeightGrams: weight };
  if (!source) return { ...item, type: 'custom', food_type: 'custom' };

  // Edited weights or nutrition stand as given; otherwise the food goes back to the weight it was
  // found with.
  const settled = food.weightEdited === true || food.nutritionEdited === true;
  const weighed = settled ? item : reweighed(item, weightOf(source));
  // Whoever typed the values of the other food themselves knows them better than any table.
  return food.nameEdited === true && hasValuesOf(source, item)
    ? renamed(weighed, item.name, submission)
    : weighed;
}

function hasValuesOf(source: AnalysisResultItem, item: AnalysisResultItem) {
  const caloriesOf = ({ nutrients }: AnalysisResultItem) => normalizeNumber(nutrients?.calories);
  // Compared at the item's own weight: where the source comes to 300 kcal, 302 still counts as its
  // value and 303 as typed in.
  return Math.abs(caloriesOf(reweighed(source, weightOf(item))) - caloriesOf(item)) <= 2;
}
