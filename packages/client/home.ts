/*
 * Fetches the home dashboard, reads and saves its targets, and asks for a preview of meal
 * suggestions. Each operation is one call of `core.send`, whose route key fixes the types of
 * query, body and answer through HomeRoutes. Nothing is kept between calls.
 */
import type {
  DashboardTargets,
  DashboardTargetsUpdate,
  HomeDashboard,
} from '@velmora/domain/records/homeDashboard';
import type { MealSuggestionPreview } from '@velmora/domain/records/mealSuggestion';
import type { MealType } from '@velmora/domain/records/mealType';
import type { ApiCore } from './core';

export interface HomeRoutes {
  'GET /api/home/dashboard': { query: { date?: string; _t: number }; answer: HomeDashboard };
  'GET /api/user/dashboard-targets': { answer: DashboardTargets };
  'PUT /api/user/dashboard-targets': { body: DashboardTargetsUpdate; answer: unknown };
  'POST /api/diet/recommendations/preview': {
    body: { meal_type: MealType };
    answer: MealSuggestionPreview;
  };
}

export const homeOperations = (core: ApiCore) => ({
  // The current milliseconds in `_t` give calls at different times different addresses, which
  // helps even where a cache ignores the headers.
  getHomeDashboard: (date?: string) =>
    core.send('GET /api/home/dashboard', {
      // No cache on the way may answer with an older day.
      query: { date, _t: Date.now() },
      headers: { 'Cache-Control': 'no-cache, no-store, must-revalidate', Pragma: 'no-cache' },
      timeoutMs: 30_000,
    }),

  getDashboardTargets: () => core.send('GET /api/user/dashboard-targets'),

  // The answer is typed as unknown, so read the targets again with `getDashboardTargets` if the
  // stored values are needed.
  updateDashboardTargets: (targets: DashboardTargetsUpdate) =>
    core.send('PUT /api/user/dashboard-targets', { body: targets }),

  previewMeals: (wanted: { meal_type: MealType }) =>
    core.send('POST /api/diet/recommendations/preview', { body: wanted, timeoutMs: 15_000 }),
});
