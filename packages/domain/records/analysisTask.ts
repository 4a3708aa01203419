import type { AnalysisReferenceObject, PrecisionReferenceObject } from './analysisRequest';
import type { FoodProvenance, FoodRecordTotals, Nutrients } from './foodRecord';
import type { HealthReportExtract } from './healthProfile';
import type { StoredMealType } from './mealType';
import type { ExtractedPackagedProduct } from './packagedFood';
import type { TwoSpellings } from './twoSpellings';

export type AnalysisTaskStatus =
  | 'pending'
  | 'queued'
  | 'processing'
  | 'running'
  | 'done'
  | 'failed'
  | 'timed_out'
  | 'cancelled'
  | 'violated';

/** One recognition job: a photo, a text, an exercise screenshot, a report or a package label. */
export interface AnalysisTask {
  id: string;
  /** 'food', 'food_text', 'exercise', 'packaged_product_extract', … */
  task_type: string;
  status: AnalysisTaskStatus;
  payload?: AnalysisTaskPayload;
  result?: AnalysisResult;
  image_url?: string;
  image_paths?: string[];
  /** May be percent-encoded. */
  text_input?: string;
  /** May itself be a JSON text with a `message`. */
  error_message?: string;
  trace_id?: string;
  traceId?: string;
  /** False: finished but not saved yet. Missing doesn't count as unsaved. */
  is_recorded?: boolean;
  record_id?: string;
  created_at?: string;
  updated_at?: string;
}

/** What was submitted. */
export interface AnalysisTaskPayload extends TwoSpellings<{
  meal_type: StoredMealType | '';
  recorded_on: string;
  diet_goal: string;
  activity_timing: string;
  execution_mode: string;
  additional_context: string;
}> {
  date?: string;
  /** 'text' marks a text task whatever its `task_type`. */
  source_type?: string;
  text_input?: string;
  text?: string;
  original_text?: string;
  food_amount?: string;
  suggest_ratio_enabled?: boolean;
  analysis_engine?: string;
  auto_record_meal_type?: StoredMealType | '';
  precision_session_id?: string;
  precision_options?: PrecisionOptions;
  reference_object?: PrecisionReferenceObject;
  reference_objects?: AnalysisReferenceObject[];
  capture_protocol?: string;
  correction_root_task_id?: string;
  /** These two hide a task from the analysis history. */
  expiry_recognition?: unknown;
  exercise?: unknown;
}

export interface PrecisionOptions {
  interactive?: boolean;
  separate?: boolean;
  web_search?: boolean;
}

export interface AnalysisResult
  extends
    Partial<FoodRecordTotals>,
    TwoSpellings<{
      /** 'needs_user_input' and 'needs_retake' wait for the user. */
      precision_status: string;
      user_action_required: boolean;
      precision_session_id: string;
      precision_round_index: number;
      retake_requirements: RetakeRequirement[];
    }>,
    Pick<HealthReportExtract, 'indicators' | 'conclusions' | 'suggestions' | 'medical_notes'> {
  items?: AnalysisResultItem[];
  description?: string;
  insight?: string;
  pfc_ratio_comment?: string;
  absorption_notes?: string;
  context_advice?: string;
  recommendations?: unknown;
  execution_mode?: string;
  analysis_engine?: string;
  reference_objects?: AnalysisReferenceObject[];
  questions?: PrecisionQuestionEntry[];
  packaged_product?: ExtractedPackagedProduct;
  nutrition?: ExtractedPackagedProduct;
}

/** What the user should tell before the next round; each field under one of its names. */
export interface PrecisionQuestionEntry extends TwoSpellings<{
  question_id: string;
  allow_free_text: boolean;
}> {
  id?: string;
  prompt?: string;
  question?: string;
  text?: string;
  options?: (string | { value?: string; label?: string })[];
}

export interface RetakeRequirement {
  /** 'top_down', 'oblique_45' or 'video'; anything else means both photos. */
  role?: string;
  reason?: string;
  guidance?: string;
}

/** One recognised food. */
export interface AnalysisResultItem extends TwoSpellings<FoodProvenance> {
  itemId?: string | number;
  name?: string;
  /** These two: 'custom' for a food that the user has added. */
  type?: string;
  food_type?: string;
  category?: string;
  /** Grams; when 0 or missing the original weight stands in. */
  estimatedWeightGrams?: number;
  originalWeightGrams?: number;
  /** Percent eaten. */
  ratio?: number | null;
  intake?: number;
  grossWeight?: number;
  water_ml?: number;
  waterMl?: number;
  /** For the item's whole weight. */
  nutrients?: Nutrients;
}

export interface AnalyzeHistoryTask extends AnalysisTask {
  /** Entries of one group are one line of the history; the id stands in when it is missing. */
  history_group_key?: string;
  execution_mode?: string;
}

export interface AnalyzeTaskPage {
  tasks?: AnalyzeHistoryTask[];
  next_offset?: number;
  has_more?: boolean;
}

export interface AnalyzeTaskStatusCount {
  recognizing?: number;
  latest_recognizing_task_id?: string;
  waiting_record?: number;
  latest_waiting_record_task_id?: string;
  has_unseen_waiting_record?: boolean;
  latest_auto_recorded_task_id?: string;
  has_unseen_auto_recorded?: boolean;
}
