/*
 * Checks the rules by which choices come about and turn into a request: defaults, preferences,
 * explicit choices, the limit on photos and the extra fields of a precision capture. The functions
 * are called directly with plain objects, without rendering anything.
 */
import { usualReference } from '../precision/referenceModel';
import {
  analysisRequest,
  captureChoices,
  captureObstacle,
  executionModeOf,
  submitLabel,
  withBaseMode,
  withPhotos,
  type CaptureChoices,
  type CapturePreferences,
} from './captureModel';

/**
 * The meal is the one choice that `captureChoices` can't fill in by itself.
 */
const lunch = { mealType: 'lunch' } as const;

// 'lite' is no known mode and falls back to 'standard'. Where a row names no engine preference,
// the expected engine is the default of its base mode; the row with 'ai_then_db_exact' shows a
// preference winning over that default.
test.each<[Partial<CapturePreferences>, Partial<CaptureChoices>]>([
  [{}, { baseMode: 'standard', webSearch: false, engine: 'ai_direct' }],
  [{ executionMode: 'fast_web_search' }, { baseMode: 'fast', webSearch: true, engine: 'ai_direct' }],
  [{ executionMode: 'lite' }, { baseMode: 'standard', webSearch: false }],
  [
    { executionMode: 'fast', engine: 'ai_then_db_exact' },
    { baseMode: 'fast', engine: 'ai_then_db_exact' },
  ],
  [{ executionMode: 'strict_separate' }, { baseMode: 'strict', separate: true, engine: 'db_candidates_ai' }],
])('somebody who prefers %j starts with %j', (preferences, expected) => {
  expect(captureChoices(lunch, { suggestRatio: true, ...preferences })).toMatchObject(expected);
});

test('preferences that load late leave alone what was chosen', () => {
  // `webSearch` isn't among the chosen values, so it is still taken from the late preference,
  // while mode, engine and ratio stay as chosen.
  const chosen = { ...lunch, ...withBaseMode('fast'), suggestRatio: true };
  const preferences = {
    executionMode: 'standard_web_search',
    engine: 'db_candidates_ai',
    suggestRatio: false,
  } as const;
  expect(captureChoices(chosen, preferences)).toMatchObject({
    baseMode: 'fast',
    engine: 'ai_direct',
    suggestRatio: true,
    webSearch: true,
  });
});

// Web search wins over `separate`, even in strict mode, and outside strict mode `separate` has no
// effect on the result.
test.each([
  [{ baseMode: 'fast', webSearch: true, separate: true }, 'fast_web_search'],
  [{ baseMode: 'standard', webSearch: false, separate: true }, 'standard'],
  [{ baseMode: 'strict', webSearch: false, separate: true }, 'strict_separate'],
  [{ baseMode: 'strict', webSearch: true, separate: true }, 'strict_web_search'],
] as const)('%j is sent as %s', (options, mode) => {
  expect(executionModeOf(options)).toBe(mode);
});

test('of too many photos the first are kept', () => {
  expect(withPhotos(['1', '2', '3', '4'], ['5', '6', '7'])).toEqual(['1', '2', '3', '4', '5']);
});

test('the request carries every choice', () => {
  const choices = captureChoices({ ...lunch, note: ' 少油 ', multiView: true, activityTiming: 'daily' });
  // The offset of -480 minutes means a clock 8 hours ahead of UTC, so this test depends on the
  // time zone it is run in.
  const request = analysisRequest(choices, { date: '2026-05-14', imageUrls: ['a', 'b'] });
  expect(request).toEqual({
    image_url: 'a',
    image_urls: ['a', 'b'],
    meal_type: 'lunch',
    date: '2026-05-14',
    timezone_offset_minutes: -480,
    diet_goal: 'none',
    activity_timing: 'daily',
    additionalContext: '少油',
    is_multi_view: true,
    suggest_ratio_enabled: true,
    analysis_engine: 'ai_direct',
    precise_micronutrients: true,
    execution_mode: 'standard',
  });
});

test('a strict look is told the angles, and what lies beside the food', () => {
  const choices = captureChoices({ ...lunch, ...withBaseMode('strict'), separate: true });
  // The empty length is expected to be left out of the dimensions, and the width typed as '60' to
  // arrive as the number 60.
  const precision = {
    isVideo: false,
    reference: { ...usualReference, shape: 'custom', length: '', width: '60' },
  } as const;
  // The order of the images decides their roles: the first is the view from above, the second the
  // oblique one. `is_multi_view` is true although `multiView` wasn't chosen, because a precision
  // capture sets it.
  expect(analysisRequest(choices, { date: '2026-05-14', imageUrls: ['a', 'b'], precision })).toMatchObject({
    is_multi_view: true,
    execution_mode: 'strict_separate',
    capture_protocol: 'dual_angle_v1',
    precision_options: { interactive: true, separate: true, web_search: false },
    capture_views: [
      { role: 'top_down', image_url: 'a' },
      { role: 'oblique_45', image_url: 'b' },
    ],
    reference_object: { presence: 'present', dimensions_mm: { width: 60 } },
  });
  // The same picture given twice doesn't count as two angles.
  expect(captureObstacle([{ uri: 'a' }, { uri: 'a' }], precision)).toBe('请补齐两个拍摄角度');
  expect(submitLabel({ photos: [{ uri: 'a' }, { uri: 'b' }], precision })).toBe('分析 2 张');
});
