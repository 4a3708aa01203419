import type { AnalysisResult, PrecisionOptions } from './analysisTask';
import type { Nutrients } from './foodRecord';
import type { MealType } from './mealType';

/** A new analysis of photos or of a video, or a second one that starts from the user's corrections. */
export interface AnalyzeSubmitRequest {
  image_url?: string;
  image_urls?: string[];
  meal_type: MealType;
  date?: string;
  /** UTC minus local time: -480 in China. */
  timezone_offset_minutes?: number;
  diet_goal?: string;
  activity_timing?: string;
  additionalContext?: string;
  is_multi_view?: boolean;
  suggest_ratio_enabled?: boolean;
  precise_micronutrients?: boolean;
  execution_mode?: string;
  analysis_engine?: string;
  reference_objects?: AnalysisReferenceObject[];
  capture_protocol?: 'video_keyframes_v1' | 'dual_angle_v1';
  precision_options?: PrecisionOptions;
  capture_views?: CaptureView[];
  video_capture?: VideoCapture;
  reference_object?: PrecisionReferenceObject;
  /** The result as the user has edited it. */
  previousResult?: AnalysisResult;
  correctionItems?: AnalyzeCorrectionItem[];
  correction_source_task_id?: string;
  correction_root_task_id?: string;
  precision_session_id?: string;
}

/** The next round of a precision session: a new capture, answers to its questions, or a remark. */
export interface PrecisionContinueRequest extends Partial<Omit<AnalyzeSubmitRequest, 'execution_mode'>> {
  source_type: 'image';
  answers?: { question_id: string; value: string }[];
  /** Estimate with what is known, though questions are open. */
  continue_with_uncertainty?: boolean;
}

export interface CaptureView {
  /** 'top_down', 'oblique_45', or what the backend calls a key frame of a video. */
  role?: string;
  image_url: string;
  timestamp_ms?: number;
}

export interface VideoCapture {
  video_id: string;
  duration_ms: number;
  width: number;
  height: number;
  size_bytes: number;
  /** Only key frames are kept, never the video. */
  source_retained: false;
}

/** What lies beside the food in a precision capture to show its size; an absent one says nothing more. */
export interface PrecisionReferenceObject {
  presence: 'present' | 'absent';
  kind?: string;
  shape?: 'rectangle' | 'circle' | 'custom';
  dimensions_mm?: { length?: number; width?: number; diameter?: number };
  placement_note?: string;
}

/** An object of known size in the photo. */
export interface AnalysisReferenceObject {
  reference_type: 'preset' | 'custom';
  reference_name: string;
  dimensions_mm?: { length?: number; width?: number; height?: number };
  placement_note?: string;
  /** Names of foods. */
  applies_to_items?: string[];
}

/** One food as the user has corrected it; without a source it was added by hand. */
export interface AnalyzeCorrectionItem {
  name: string;
  weight: number;
  originalWeight: number;
  calorie: number;
  protein: number;
  carbs: number;
  fat: number;
  waterMl: number;
  nutrients: Nutrients;
  sourceName?: string;
  sourceItemId?: string | number;
  nameEdited: boolean;
  weightEdited: boolean;
  nutritionEdited: boolean;
}

/** Belongs to a task, a record or both; what else it says is the sender's. */
export interface AnalysisFeedbackRequest {
  source_task_id?: string;
  source_record_id?: string;
  feedback_type?: 'suspect_distrust' | 'nutrition_mismatch' | 'weight_mismatch';
  resolution_state?: 'still_distrust';
  before_result?: AnalysisResult;
  after_result?: AnalysisResult;
  user_correction_items?: AnalyzeCorrectionItem[];
  payload_snapshot?: Record<string, unknown>;
  analysis_engine?: string;
  [field: string]: unknown;
}
