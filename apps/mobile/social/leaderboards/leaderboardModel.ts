/*
 * Turns the server's leaderboard rows and scoring rule into values that screens can show as they
 * are. Both normalizers take the shared fields from person and add their own value and detail.
 * Counts and scores fall back with ??, which keeps a zero; ranks, names and the rule's points use
 * ||, which replaces zero and empty text as well.
 */
import type { CheckinLeaderboardRow, HealthLeaderboardRow, HealthScoringRule } from '@velmora/client';
import { toTenth } from '@velmora/domain';

export type UserBoardName = 'checkin' | 'health';

export interface LeaderboardRow {
  rank: number;
  userId: string;
  nickname: string;
  avatar?: string;
  value: number;
  detail: string;
  isMe: boolean;
  /**
   * Filled from health rows only. ScoringCard shows the viewer's points when none of the three is
   * undefined.
   */
  dietQualityPoints?: number;
  continuityPoints?: number;
  stabilityPoints?: number;
}

export const valueUnit = (board: UserBoardName) => (board === 'health' ? '分' : '次');

export const normalizeCheckinLeaderboardRows = (rows: CheckinLeaderboardRow[]) =>
  rows.map((row, index): LeaderboardRow => {
    // A checkin_count of 0 stands even if record_count is 5; the second is read only when the
    // first is null or undefined.
    const value = row.checkin_count ?? row.record_count ?? 0;
    return { ...person(row, index), value, detail: `${value}次饮食记录` };
  });

export const normalizeHealthLeaderboardRows = (rows: HealthLeaderboardRow[]) =>
  rows.map((row, index): LeaderboardRow => ({
    ...person(row, index),
    value: row.health_index ?? 0,
    detail: `本周记录${row.recorded_days ?? 0}天`,
    dietQualityPoints: row.diet_quality_points,
    continuityPoints: row.continuity_points,
    stabilityPoints: row.stability_points,
  }));

/**
 * Places count from 1, so a rank of 0 is taken as missing and index 2 gives 3.
 */
const person = (row: CheckinLeaderboardRow | HealthLeaderboardRow, index: number) => ({
  rank: row.rank || index + 1,
  userId: row.user_id,
  nickname: row.nickname || '食友',
  avatar: row.avatar,
  isMe: Boolean(row.is_me),
});

/** The points that can be reached, and how they come together. */
export const scoringRule = (rule: HealthScoringRule = {}) => ({
  total: rule.total_points || 100,
  dietQuality: rule.diet_quality_points || 75,
  continuity: rule.continuity_points || 15,
  stability: rule.stability_points || 10,
  description: rule.continuity_description || '历史连续记录3天后长期有效；本周按已有记录计算',
});

/**
 * Without an end the dash goes too: '5/6' and '5/12' give '本周 5/6 – 5/12', '5/6' alone gives '本周
 * 5/6'.
 */
export const weekText = (start = '', end = '') => `本周 ${start}${end && ` – ${end}`}`;

export const FOOD_LEADERBOARD_NUTRIENTS = [
  { key: 'protein', label: '蛋白质' },
  { key: 'fiber', label: '膳食纤维' },
  { key: 'calcium', label: '钙' },
  { key: 'iron', label: '铁' },
  { key: 'potassium', label: '钾' },
  { key: 'magnesium', label: '镁' },
  { key: 'zinc', label: '锌' },
  { key: 'vitamin_a', label: '维生素A' },
  { key: 'vitamin_c', label: '维生素C' },
  { key: 'vitamin_d', label: '维生素D' },
  { key: 'vitamin_e', label: '维生素E' },
  { key: 'vitamin_k', label: '维生素K' },
  { key: 'vitamin_b12', label: '维生素B12' },
  { key: 'folate', label: '叶酸' },
];

export function foodValueText(value: unknown) {
  // Text is not converted, so '7' reads '0', as do NaN and the infinities.
  if (typeof value !== 'number' || !Number.isFinite(value)) return '0';
  // The size is compared before rounding: 99.96 still goes through toTenth and comes out as '100'.
  return String(value >= 100 ? Math.round(value) : toTenth(value));
}
