/*
 * Turns a reviewed meal into what the service needs: a request for another analysis, or feedback
 * about the current one. Both compare the edited items with the foods in the task's result, found
 * through sourceIndex, and both carry the edited result and a list of corrections with flags. The
 * request for a new analysis also puts the edits into words. Nothing here changes the meal or
 * sends anything.
 */
import type {
  AnalysisFeedbackRequest,
  AnalysisReferenceObject,
  AnalysisResult,
  AnalysisResultItem,
  AnalysisTask,
  AnalyzeCorrectionItem,
  AnalyzeSubmitRequest,
  MealType,
} from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { LIST_EDITS, NOTHING_SAID } from '@velmora/domain/correctionNote';
import { eatenGrams } from '@velmora/domain/eatenFood';
import { photosOf } from '../../shared/photos/photosOf';
import { executionMode, taskAnalysisEngine } from '../analysisMode';
import { nutrientsOf, toPlainGrams, totalsOf, type ResultItem } from '../resultModel';

/** A meal with all that the person has changed in it, not saved yet. */
export interface EditedMeal {
  /**
   * Its result stays as the analysis gave it, since edits are found by comparing with it.
   */
  task: AnalysisTask;
  /**
   * A sourceIndex is a position in the task's result items, not in this list, so it stays valid
   * when foods are removed here.
   */
  items: ResultItem[];
  date: string;
  mealType: MealType;
  /** Objects of known size in its photos. */
  references: AnalysisReferenceObject[];
}

const sourcesOf = ({ result }: AnalysisTask) => result?.items ?? [];

/**
 * Tests for undefined, not falsiness, because 0 is the first food. An index beyond the result
 * gives undefined too, and the food then counts as added.
 */
const sourceOf = (task: AnalysisTask, { sourceIndex }: ResultItem): AnalysisResultItem | undefined =>
  sourceIndex === undefined ? undefined : sourcesOf(task)[sourceIndex];

/** As it was shown. */
const sourceWeight = ({ estimatedWeightGrams, originalWeightGrams }: AnalysisResultItem) =>
  toPlainGrams(normalizeNumber(estimatedWeightGrams || originalWeightGrams));

/** Another way to write the same name is no correction. */
const plainName = (name = '') => name.toLowerCase().replace(/[\s()（）[\]【】,，。./\\\-_:：;；·]/g, '');

const isRenamed = (item: ResultItem, source: AnalysisResultItem) =>
  plainName(item.name) !== plainName(source.name);

/**
 * A strict comparison, so item.weight has to be in the form toPlainGrams gives; an unconverted
 * weight could look like an edit.
 */
const isReweighed = (item: ResultItem, source: AnalysisResultItem) => item.weight !== sourceWeight(source);

/** The result as the person has left it. */
function buildEditedAnalyzeResult({ task, items }: Pick<EditedMeal, 'task' | 'items'>): AnalysisResult {
  return {
    ...task.result,
    items: items.map((item) => {
      const source = sourceOf(task, item);
      // Later spreads win: the provenance replaces package fields of the source, and the edited
      // name, weight and nutrients replace both. The totals after the items likewise replace those
      // of the old result.
      return {
        ...source,
        ...item.provenance,
        ...(!source && {
          type: 'custom',
          food_type: 'custom',
          category: '用户新增',
          nutrition_source: 'manual_user',
        }),
        name: item.name.trim(),
        estimatedWeightGrams: item.weight,
        originalWeightGrams: source?.originalWeightGrams || item.baseWeight,
        ratio: item.ratio,
        intake: Math.round(eatenGrams(item)),
        nutrients: nutrientsOf(item),
      };
    }),
    ...totalsOf(items),
  };
}

const buildAnalyzeCorrectionItems = ({ task, items }: Pick<EditedMeal, 'task' | 'items'>) =>
  items.map((item): AnalyzeCorrectionItem => {
    const source = sourceOf(task, item);
    const nutrients = nutrientsOf(item);
    const { calories = 0, protein = 0, carbs = 0, fat = 0 } = nutrients;
    // Amounts are for the share that nutrientsOf assumes by default. A food without an itemId is
    // identified by its place counted from one, so index 0 becomes 1. An added food has no source
    // id, and its three flags are all true.
    return {
      name: item.name.trim(),
      weight: item.weight,
      originalWeight: source?.originalWeightGrams || item.baseWeight,
      calorie: calories,
      protein,
      carbs,
      fat,
      waterMl: nutrients.waterMl ?? nutrients.water_ml ?? 0,
      nutrients,
      sourceName: source?.name,
      sourceItemId: source && (source.itemId ?? item.sourceIndex! + 1),
      nameEdited: !source || isRenamed(item, source),
      weightEdited: !source || isReweighed(item, source),
      nutritionEdited: !source || hasNewSize(item, source),
    };
  });

/**
 * True when a package size was settled during the review. If the source already had it applied, in
 * either spelling, that is no edit. A weight typed by hand for a food with package candidates sets
 * the same mark in weighedByHand, so it counts here as well.
 */
const hasNewSize = ({ provenance }: ResultItem, source: AnalysisResultItem) =>
  provenance.package_weight_applied === true &&
  source.package_weight_applied !== true &&
  source.packageWeightApplied !== true;

/** The corrections as a sentence; nothing when there are none. */
export function describeCorrectionEdits({ task, items }: Pick<EditedMeal, 'task' | 'items'>) {
  // Added foods put undefined in the set, which does no harm: the lookup below uses numeric
  // positions.
  const kept = new Set(items.map(({ sourceIndex }) => sourceIndex));
  const edits = items.map((item) => {
    const source = sourceOf(task, item);
    const name = item.name.trim();
    if (!source) return `新增了“${name}”（${item.weight}g）`;
    const before = `将“${source.name ?? ''}”`;
    const weight = isReweighed(item, source) ? `重量改为 ${item.weight}g` : '';
    if (isRenamed(item, source)) return `${before}改为“${name}”${weight && `，${weight}`}`;
    return weight && before + weight;
  });
  const gone = sourcesOf(task).flatMap(({ name = '' }, index) => (kept.has(index) ? [] : `删除了“${name}”`));
  // Unchanged foods gave an empty string and drop out here; otherwise they would leave stray
  // separators and an untouched list would still produce a sentence.
  const told = [...edits, ...gone].filter(Boolean);
  return told.length ? LIST_EDITS + told.join('；') : '';
}

/** What the next look at a meal is told of this one, whoever asks for it. */
export const knownSoFar = (meal: EditedMeal) => ({
  meal_type: meal.mealType,
  date: meal.date,
  diet_goal: meal.task.payload?.diet_goal || 'none',
  activity_timing: meal.task.payload?.activity_timing || undefined,
  suggest_ratio_enabled: meal.task.payload?.suggest_ratio_enabled !== false,
  previousResult: buildEditedAnalyzeResult(meal),
  correctionItems: buildAnalyzeCorrectionItems(meal),
  reference_objects: meal.references.length ? meal.references : undefined,
});

export function correctionRequest(meal: EditedMeal, words: string): AnalyzeSubmitRequest {
  const { task } = meal;
  const photos = photosOf(task);
  // The person's own words come first, then the listed edits on a new line. Either may be empty;
  // if both are, the request carries NOTHING_SAID instead.
  const note = [words.trim(), describeCorrectionEdits(meal)].filter(Boolean).join('\n');
  // The source is the analysis being corrected, while the root stays the first of the chain:
  // correcting t2, whose root is t1, sends t2 and t1. A task without a root becomes the root
  // itself.
  return {
    ...knownSoFar(meal),
    image_url: photos[0],
    image_urls: photos,
    timezone_offset_minutes: new Date().getTimezoneOffset(),
    additionalContext: note || NOTHING_SAID,
    execution_mode: executionMode(task),
    analysis_engine: taskAnalysisEngine(task),
    correction_source_task_id: task.id,
    correction_root_task_id: task.payload?.correction_root_task_id?.trim() || task.id,
    precision_session_id: precisionSession(task) || undefined,
  };
}

/** The session to which a strict look at a meal belongs; empty for any other. */
export const precisionSession = ({ payload, result }: AnalysisTask) =>
  String(
    payload?.precision_session_id || result?.precision_session_id || result?.precisionSessionId || '',
  ).trim();

/**
 * Sends the untouched result beside the edited one. Here user_feedback holds just the typed words,
 * without the sentence about edits; blank words leave it undefined and has_user_feedback false.
 */
export function feedbackRequest(meal: EditedMeal, words: string): AnalysisFeedbackRequest {
  const { task, items } = meal;
  const engine = taskAnalysisEngine(task);
  return {
    feedback_type: 'suspect_distrust',
    resolution_state: 'still_distrust',
    source_task_id: task.id,
    before_result: task.result,
    after_result: buildEditedAnalyzeResult(meal),
    user_correction_items: buildAnalyzeCorrectionItems(meal),
    payload_snapshot: {
      task_type: task.task_type,
      execution_mode: executionMode(task),
      analysis_engine: engine,
      item_count: items.length,
      has_precision_session: precisionSession(task) !== '',
      has_user_feedback: words.trim() !== '',
      user_feedback: words.trim() || undefined,
    },
    analysis_engine: engine,
  };
}
