import type { AnalyzeSubmitRequest, MealType, PrecisionOptions } from '@velmora/client';
import type { ExecutionMode } from '@velmora/domain/executionModes';
import type { ActivityTiming } from '../../shared/food/mealContext';
import { defaultAnalysisEngineForMode, type NutritionEngine } from '../../shared/food/nutritionEngines';
import type { ToldBefore } from '../../shared/food/toldBefore';
import { precisionFields, precisionObstacle, type PrecisionCapture } from '../precision/precisionRequest';

type BaseMode = 'fast' | 'standard' | 'strict';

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

export const baseModes: readonly { key: BaseMode; label: string }[] = [
  { key: 'fast', label: '快速' },
  { key: 'standard', label: '普通' },
  { key: 'strict', label: '精准' },
];

export function executionModeOf({ baseMode, webSearch, separate }: ModeOptions): ExecutionMode {
  if (webSearch) return `${baseMode}_web_search`;
  return baseMode === 'strict' && separate ? 'strict_separate' : baseMode;
}

export interface CaptureChoices {
  baseMode: BaseMode;
  webSearch: boolean;
  /** Precision mode: each food is estimated on its own. */
  separate: boolean;
  /** Precision mode: the analysis may ask before it ends. */
  interactive: boolean;
  engine: NutritionEngine;
  /** The photos show one plate from several sides. */
  multiView: boolean;
  suggestRatio: boolean;
  note: string;
  mealType: MealType;
  activityTiming: ActivityTiming;
}

/** What the person settled once and for all. */
export interface CapturePreferences {
  executionMode?: string;
  engine?: NutritionEngine;
  suggestRatio: boolean;
}

/** Preferences may arrive late, and leave alone what the person has chosen by then. */
export function captureChoices(
  chosen: Partial<CaptureChoices> & Pick<CaptureChoices, 'mealType'>,
  preferences: CapturePreferences = { suggestRatio: true },
): CaptureChoices {
  const { executionMode: mode = '' } = preferences;
  const usual = executionModes[Object.hasOwn(executionModes, mode) ? (mode as ExecutionMode) : 'standard'];
  return {
    separate: false,
    ...usual,
    interactive: true,
    engine: preferences.engine ?? defaultAnalysisEngineForMode(chosen.baseMode ?? usual.baseMode),
    multiView: false,
    suggestRatio: preferences.suggestRatio,
    note: '',
    activityTiming: 'none',
    ...chosen,
  };
}

/** A mode brings its own engine along, also when it is chosen again. */
export const withBaseMode = (baseMode: BaseMode) => ({
  baseMode,
  engine: defaultAnalysisEngineForMode(baseMode),
  ...(baseMode !== 'strict' && { separate: false }),
});

export const MOST_PHOTOS = 5;

export const withPhotos = <Photo>(photos: Photo[], added: Photo[]) =>
  [...photos, ...added].slice(0, MOST_PHOTOS);

export function analysisRequest(
  choices: CaptureChoices,
  { date, imageUrls, precision }: { date: string; imageUrls: string[]; precision?: PrecisionCapture },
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
    is_multi_view: choices.multiView || precision !== undefined,
    suggest_ratio_enabled: choices.suggestRatio,
    analysis_engine: choices.engine,
    precise_micronutrients: true,
    execution_mode: executionModeOf(choices),
    ...(precision && precisionFields(choices, imageUrls, precision)),
  };
}

/** A session goes on in the mode and with the options of its first round, and with what was told then. */
export const sessionChoices = (
  { web_search, separate, interactive }: PrecisionOptions = {},
  { note = '', activityTiming = 'none' }: ToldBefore = {},
) => ({
  baseMode: 'strict' as const,
  webSearch: web_search ?? false,
  separate: separate ?? false,
  interactive: interactive ?? true,
  note,
  activityTiming,
});

/** What still has to be done, as the button says it. */
export function captureObstacle(photos: { uri: string }[], precision?: PrecisionCapture) {
  if (precision) return precisionObstacle(precision, photos);
  return photos.length ? undefined : '请先拍照或选图';
}

/** While a video is worked on, the button tells how far it is. */
export function submitLabel(
  { photos, precision }: { photos: { uri: string }[]; precision?: PrecisionCapture },
  videoPercent?: number,
) {
  if (videoPercent !== undefined) return `${videoPercent}%`;
  const count = `${photos.length} ${precision?.isVideo ? '个关键帧' : '张'}`;
  return captureObstacle(photos, precision) ?? `分析 ${count}`;
}
