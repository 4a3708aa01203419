/*
 * Fetches the leaderboards and offers them to screens as queries. For the boards of people,
 * loadBoard picks the loader by name, and rows and week are already in the model's form when the
 * query resolves.
 */
import type { HealthScoringRule } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { useScreenQuery } from '../../shared/queries';
import {
  type LeaderboardRow,
  normalizeCheckinLeaderboardRows,
  normalizeHealthLeaderboardRows,
  type UserBoardName,
  weekText,
} from './leaderboardModel';

interface UserBoard {
  rows: LeaderboardRow[];
  week: string;
  rule?: HealthScoringRule;
}

/**
 * Record asks for a loader for each UserBoardName, so a new name doesn't compile until it has one
 * here.
 */
const loadBoard: Record<UserBoardName, () => Promise<UserBoard>> = {
  async checkin() {
    const { list = [], week_start, week_end } = await apiClient.communityGetCheckinLeaderboard();
    return { rows: normalizeCheckinLeaderboardRows(list), week: weekText(week_start, week_end) };
  },
  async health() {
    const { list = [], week_start, week_end, scoring_rule } = await apiClient.communityGetHealthLeaderboard();
    return {
      rows: normalizeHealthLeaderboardRows(list),
      week: weekText(week_start, week_end),
      rule: scoring_rule,
    };
  },
};

export const useUserBoard = (board: UserBoardName) =>
  useScreenQuery({ queryKey: ['leaderboard', board], queryFn: loadBoard[board] });

export const useFoodBoard = (nutrient: string) =>
  useScreenQuery({
    queryKey: ['leaderboard', 'food', nutrient],
    // Foods pass through as they come, unlike the rows of people; a missing list becomes an empty
    // one and a missing unit grams.
    queryFn: async () => {
      const { list = [], unit = 'g' } = await apiClient.communityGetFoodNutrientLeaderboard(nutrient);
      return { foods: list, unit };
    },
  });
