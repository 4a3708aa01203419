/*
 * Pins down how the leaderboard model fills gaps in what the server sends, and how it rounds food
 * values.
 */
import {
  foodValueText,
  normalizeCheckinLeaderboardRows,
  normalizeHealthLeaderboardRows,
  scoringRule,
} from './leaderboardModel';

test('a row that tells little still has its place, a name and a figure', () => {
  // A rank of 0 and a missing one both become the position, 1 and 2. The third row keeps its given
  // 2, so two rows may share a place.
  const rows = normalizeCheckinLeaderboardRows([
    { user_id: 'a', rank: 0, checkin_count: 0, record_count: 5 },
    { user_id: 'b', nickname: '阿月', record_count: 4, is_me: true },
    { user_id: 'c', rank: 2 },
  ]);
  expect(
    rows.map(({ rank, nickname, value, detail, isMe }) => [rank, nickname, value, detail, isMe]),
  ).toEqual([
    [1, '食友', 0, '0次饮食记录', false],
    [2, '阿月', 4, '4次饮食记录', true],
    [2, '食友', 0, '0次饮食记录', false],
  ]);
  expect(
    normalizeHealthLeaderboardRows([{ user_id: 'd', health_index: 80, recorded_days: 3 }]),
  ).toMatchObject([{ rank: 1, value: 80, detail: '本周记录3天' }]);
});

test('a rule without points falls back on the usual ones', () => {
  // A total of 0 is replaced, but the 20 given for stability stands beside the fallback of 75.
  expect(scoringRule({ total_points: 0, stability_points: 20 })).toMatchObject({
    total: 100,
    dietQuality: 75,
    stability: 20,
  });
});

test.each([
  [123.45, '123'],
  [99.96, '100'],
  [12.34, '12.3'],
  [5, '5'],
  [undefined, '0'],
  ['7', '0'],
])('%p in 100 g reads %s', (value, text) => {
  expect(foodValueText(value)).toBe(text);
});
