/*
 * Reads what the app sends for a meal and makes a submission of it that can be kept with a task.
 * Pictures and text have an entry each, and both take the common payload from `payloadOf`, which
 * fills in whatever the request leaves out. Words from a fixed list fall back to a usual one when
 * they are unknown, whereas missing pictures, too many of them or a missing description are
 * refused.
 */
import type {
  AnalysisResultItem,
  AnalysisTaskPayload,
  AnalyzeSubmitRequest,
  MealType,
} from '@velmora/client';
import { typedWords } from '@velmora/domain/correctionNote';
import { executionModeLabels } from '@velmora/domain/executionModes';
import { readMealType } from '../records/foodRecords';
import { mealAt } from '../records/mealTime';
import { ownPicture } from '../server/addresses';
import type { PersonalContext } from '../server/context';
import { day, flag, number, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { captureDetails } from './captureDetails';
import type { Submission } from './storedTasks';

export interface MealSubmission extends Submission {
  task_type: 'food' | 'food_text';
  payload: MealPayload;
}

/**
 * Meal type, date, mode and engine are required here; `payloadOf` sets them for each new
 * submission, so code that reads a meal's payload needs no defaults for them.
 */
export interface MealPayload extends AnalysisTaskPayload {
  meal_type: MealType;
  date: string;
  execution_mode: string;
  analysis_engine: string;
  /** The pictures show one meal from several sides, not one dish each. */
  is_multi_view?: boolean;
  /** Those of an earlier look at this meal, with all that was said of them: nothing is recognised anew. */
  known_foods?: AnalysisResultItem[];
  precision_round?: number;
  /** The person has answered, or wants an estimate without. */
  nothing_open?: boolean;
}

const MOST_PICTURES = 5;
export const EXECUTION_MODES = Object.keys(executionModeLabels);
const ENGINES = ['ai_direct', 'ai_then_db_exact', 'db_candidates_ai'];
/**
 * The first word is what `known` falls back to when it is given no usual one, so `none` has to
 * stay in front here and in `TIMINGS`.
 */
const GOALS = ['none', 'fat_loss', 'muscle_gain', 'maintain'];
const TIMINGS = ['none', 'post_workout', 'daily', 'before_sleep'];

/** An app of another version may know other words; a meal is analysed all the same. */
const known = (words: string[], value: unknown, usual = words[0]!) =>
  words.find((word) => word === value) ?? usual;

export function pictureSubmission(
  context: PersonalContext,
  body: Unchecked<AnalyzeSubmitRequest>,
): MealSubmission {
  // A list with at least one entry wins over the single address, which is then not read at all.
  const given = Array.isArray(body.image_urls) && body.image_urls.length ? body.image_urls : [body.image_url];
  // An address that gives no picture falls out of the list through the empty array. Both checks
  // below therefore count the pictures that are left, not the addresses sent.
  const image_paths = given.flatMap(
    (address) => optional(address, (value) => ownPicture(context, value)) ?? [],
  );
  if (!image_paths.length) throw refuse(400, '请先选择要识别的图片');
  if (image_paths.length > MOST_PICTURES) throw refuse(400, `一次最多识别 ${MOST_PICTURES} 张图片`);
  // The order of the spreads matters: capture details win over the common payload, and the two
  // fields after them win over both.
  return {
    task_type: 'food',
    image_url: image_paths[0],
    image_paths,
    payload: {
      ...payloadOf(context, body),
      ...captureDetails(body),
      source_type: 'image',
      is_multi_view: optional(body.is_multi_view, flag) ?? false,
    },
  };
}

export function textSubmission(
  context: PersonalContext,
  body: Unchecked<AnalyzeSubmitRequest & { text: string }>,
): MealSubmission {
  const payload = payloadOf(context, body);
  const text_input = optional(body.text, (words) => text(words, '食物描述不能超过 1000 字', 1000)) ?? '';
  // A note alone is enough, so the text may be empty in what is returned.
  if (!text_input && !payload.additional_context) throw refuse(400, '请输入食物描述');
  return { task_type: 'food_text', text_input, payload: { ...payload, source_type: 'text', text_input } };
}

function payloadOf(context: PersonalContext, body: Unchecked<AnalyzeSubmitRequest>): MealPayload {
  const offset = optional(body.timezone_offset_minutes, (value) => number(value, { least: -840, most: 720 }));
  const mode = known(EXECUTION_MODES, body.execution_mode, 'standard');
  // This is only the fallback: an engine that the request names and `ENGINES` lists is taken in a
  // strict mode too.
  const usualEngine = mode.startsWith('strict') ? 'db_candidates_ai' : 'ai_direct';
  return {
    meal_type: optional(body.meal_type, readMealType) ?? mealAt(context.now),
    date: optional(body.date, day) ?? context.today(offset),
    execution_mode: mode,
    analysis_engine: known(ENGINES, body.analysis_engine, usualEngine),
    suggest_ratio_enabled: optional(body.suggest_ratio_enabled, flag) ?? true,
    diet_goal: known(GOALS, body.diet_goal),
    activity_timing: known(TIMINGS, body.activity_timing),
    additional_context: optional(wordsOf(body), (note) => text(note, '补充说明过长，请精简后重试', 1000)),
  };
}

/** What the person wrote beside the picture or the foods. */
export const wordsOf = ({ additionalContext: note }: Unchecked<AnalyzeSubmitRequest>) =>
  typeof note === 'string' ? typedWords(note) : '';
