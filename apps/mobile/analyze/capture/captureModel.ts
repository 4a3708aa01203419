import type { AnalyzeSubmitRequest, MealType } from '@velmora/client';
import type { ExecutionMode } from '../../shared/executionModes';
import { defaultAnalysisEngineForMode, type NutritionEngine } from '../../shared/nutritionEngines';
import type { ActivityTiming } from '../../shared/mealContext';

export type BaseMode = 'fast' | 'standard' | 'strict';

/** What a mode consists of. Estimating each food on its own belongs to precision mode alone. */
interface ModeOptions {
  baseMode: BaseMode;
  webSearch: boolean;
  separate?: boolean;
}

const executionModes: Record<ExecutionMode, ModeOptions> = {
  fast: { baseMode: 'fast', webSearch: false },
  fast_web_search: { baseMode: 'fast', webSearch: true },
  standard: { baseMode: 'standard', webSearch: false },
  standard_web_search: { baseMode: 'standard', webSearch: true },
  strict: { baseMode: 'strict', webSearch: false },
  strict_separate: { baseMode: 'strict', webSearch: false, separate: true },
  strict_web_search: { baseMode: 'strict', webSearch: true },
};

/** Precision mode joins them once its two photos can be taken. */
export const baseModes: readonly { key: BaseMode; label: string }[] = [
  { key: 'fast', label: '快速' },
  { key: 'standard', label: '普通' },
];

export function executionModeOf({ baseMode, webSearch, separate }: ModeOptions): ExecutionMode {
  if (webSearch) return `${baseMode}_web_search`;
  return baseMode === 'strict' && separate ? 'strict_separate' : baseMode;
}

export interface CaptureChoices {
  baseMode: BaseMode;
  webSearch: boolean;
  engine: NutritionEngine;
  /** The photos show one plate from several sides. */
  multiView: boolean;
  suggestRatio: boolean;
  note: string;
  mealType: MealType;
  activityTiming: ActivityTiming;
}

/** So far. The meal is known from the start. */
export type ChosenForCapture = Partial<CaptureChoices> & Pick<CaptureChoices, 'mealType'>;

/** What the person settled once and for all. */
export interface CapturePreferences {
  executionMode?: string;
  engine?: NutritionEngine;
  suggestRatio: boolean;
}

/** Preferences may arrive late, and leave alone what the person has chosen by then. */
export function captureChoices(
  chosen: ChosenForCapture,
  preferences: CapturePreferences = { suggestRatio: true },
): CaptureChoices {
  const mode = offeredMode(preferences.executionMode);
  const { baseMode, webSearch } = executionModes[mode];
  return {
    baseMode,
    webSearch,
    engine: preferences.engine ?? defaultAnalysisEngineForMode(mode),
    multiView: false,
    suggestRatio: preferences.suggestRatio,
    note: '',
    activityTiming: 'none',
    ...chosen,
  };
}

function offeredMode(preferred = ''): ExecutionMode {
  const known = Object.hasOwn(executionModes, preferred) ? (preferred as ExecutionMode) : 'standard';
  return baseModes.some(({ key }) => key === executionModes[known].baseMode) ? known : 'standard';
}

/** A mode brings its own engine along, also when it is chosen again. */
export const withBaseMode = (baseMode: BaseMode) => ({
  baseMode,
  engine: defaultAnalysisEngineForMode(baseMode),
});

export const MOST_PHOTOS = 5;

export const withPhotos = <Photo>(photos: Photo[], added: Photo[]) =>
  [...photos, ...added].slice(0, MOST_PHOTOS);

export function analysisRequest(
  choices: CaptureChoices,
  { date, imageUrls }: { date: string; imageUrls: string[] },
): AnalyzeSubmitRequest {
  return {
    image_url: imageUrls[0],
    image_urls: imageUrls,
    meal_type: choices.mealType,
    date,
    timezone_offset_minutes: new Date().getTimezoneOffset(),
    diet_goal: 'none',
    activity_timing: choices.activityTiming,
    additionalContext: choices.note.trim() || undefined,
    is_multi_view: choices.multiView,
    suggest_ratio_enabled: choices.suggestRatio,
    analysis_engine: choices.engine,
    precise_micronutrients: true,
    execution_mode: executionModeOf(choices),
  };
}
