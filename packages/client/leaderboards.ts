/*
 * Fetches three community rankings: check-ins, health and the foods richest in a nutrient. The
 * first two take no arguments and share the shape of a person's row and of a week's board, while
 * the food board has rows and a unit of its own. The lists are optional in the types, so readers
 * have to allow for an answer without one.
 */
import type { ApiCore } from './core';
import { optionalText, wholeWithin } from './values';

/**
 * What the rows of both boards of people have in common; `user_id` is the one field that is sure
 * to be there.
 */
interface RankedPerson {
  user_id: string;
  rank?: number;
  nickname?: string;
  avatar?: string;
  is_me?: boolean;
}

export interface CheckinLeaderboardRow extends RankedPerson {
  checkin_count?: number;
  /** Counts when `checkin_count` is missing. */
  record_count?: number;
}

export interface HealthLeaderboardRow extends RankedPerson {
  health_index?: number;
  recorded_days?: number;
  diet_quality_points?: number;
  continuity_points?: number;
  stability_points?: number;
}

/** The points that can be reached. */
export interface HealthScoringRule {
  total_points?: number;
  /**
   * This and the next two fields carry the names used in HealthLeaderboardRow, so points earned
   * can be set beside points reachable.
   */
  diet_quality_points?: number;
  continuity_points?: number;
  stability_points?: number;
  continuity_description?: string;
}

/** Days are YYYY-MM-DD. */
interface WeekBoard<Row> {
  list?: Row[];
  week_start?: string;
  week_end?: string;
}

export type CheckinLeaderboard = WeekBoard<CheckinLeaderboardRow>;

export interface HealthLeaderboard extends WeekBoard<HealthLeaderboardRow> {
  scoring_rule?: HealthScoringRule;
}

export interface FoodNutrientLeaderboardRow {
  food_id: string;
  rank: number;
  name: string;
  image_url?: string;
  /** In 100 g, in the board's unit. */
  value: number;
}

export interface FoodNutrientLeaderboard {
  list?: FoodNutrientLeaderboardRow[];
  unit?: string;
}

export interface LeaderboardRoutes {
  'GET /api/community/checkin-leaderboard': { answer: CheckinLeaderboard };
  'GET /api/community/health-leaderboard': { answer: HealthLeaderboard };
  'GET /api/community/food-nutrient-leaderboard': {
    query: { nutrient: string; limit: number };
    answer: FoodNutrientLeaderboard;
  };
}

export const leaderboardOperations = (core: ApiCore) => ({
  communityGetCheckinLeaderboard: () => core.send('GET /api/community/checkin-leaderboard'),

  communityGetHealthLeaderboard: () => core.send('GET /api/community/health-leaderboard'),

  // A blank nutrient falls back to 'protein', as a missing one does, and the limit is held to 1 to
  // 100. Both query fields are therefore filled in each request.
  communityGetFoodNutrientLeaderboard: (nutrient = '', limit = 50) =>
    core.send('GET /api/community/food-nutrient-leaderboard', {
      access: 'public',
      query: { nutrient: optionalText(nutrient) ?? 'protein', limit: wholeWithin(limit, 1, 100) },
    }),
});
