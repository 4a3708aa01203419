/*
 * Checks how records become the days, points, groups and levels that the trends draw. A fixed
 * today makes the thirty days start on 1 February 2026, so the cases cross the end of a month and
 * can place records just outside.
 */
import type { ExerciseLog, WeightEntry } from '@velmora/client';
import {
  exerciseTrend,
  heatLevel,
  shownWaterDay,
  trendDays,
  waterTrend,
  weightHistory,
  weightPoints,
} from './trendDays';

const TODAY = '2026-03-02';
/**
 * The time orders two weights of one day; most cases leave it out.
 */
const weight = (date: string, value: number, time = ''): WeightEntry => ({
  date,
  value,
  recorded_at: date + time,
});

test('thirty days end today, over the end of a month', () => {
  const days = trendDays(TODAY);
  // February 2026 has 28 days, so index 27 is its last, 28 is 1 March and 29 is today.
  expect([days.length, days[0], days[27], days[29]]).toEqual([30, '2026-02-01', '2026-02-28', TODAY]);
});

test('a day without a weight is a gap, or keeps the last one when only entries are known', () => {
  const weight_trend_daily = [
    { date: '2026-02-28', value: 60 },
    { date: TODAY, value: 59 },
  ];
  const lastThree = (summary: Parameters<typeof weightPoints>[0]) =>
    weightPoints(summary, TODAY)
      .slice(-3)
      .map(({ value }) => value);
  expect(lastThree({ weight_trend_daily })).toEqual([60, null, 59]);
  // The entries are out of order on purpose. The 62 from January lies before the thirty days but
  // still fills 28 February, until 61 and 59 take over.
  expect(
    lastThree({ weight_entries: [weight(TODAY, 59), weight('2026-01-01', 62), weight('2026-03-01', 61)] }),
  ).toEqual([62, 61, 59]);
  expect(lastThree({})).toEqual([null, null, null]);
});

test('the history tells the change from weight to weight and over each month', () => {
  const groups = weightHistory([
    weight('2026-02-10', 61, 'T08:00'),
    weight('2025-02-10', 70),
    weight('2026-02-10', 60.5, 'T20:00'),
    weight('2026-03-01', 60),
  ]);
  // The newest come first: 60 - 60.5 is -0.5, 60.5 - 61 is -0.5 and 61 - 70 is -9. The two
  // Februaries stay apart, and a month with one weight has no total.
  expect(
    groups.map(({ label, totalChange, items }) => [label, totalChange, items.map(({ delta }) => delta)]),
  ).toEqual([
    ['3 月', undefined, [-0.5]],
    ['2 月', -0.5, [-0.5, -9]],
    ['2 月', undefined, [undefined]],
  ]);
});

test('a day that has no water gives way to the newest one that has', () => {
  const { days, recent, points } = waterTrend(
    {
      water_daily: [
        { date: '2026-02-27', total: 300 },
        { date: '2026-02-28', total: 0 },
      ],
      today_water: { date: TODAY, total: 250 },
    },
    TODAY,
  );
  // 1 March has no record and counts as 0; today's 250 comes from today_water.
  expect(points.slice(-4).map(({ value }) => value)).toEqual([300, 0, 0, 250]);
  // 28 February has a record, so it stays despite its total of 0. 1 March has none and gives way
  // to 27 February, not to today.
  expect(['2026-02-28', '2026-03-01', TODAY].map((day) => shownWaterDay(day, days, recent))).toEqual([
    '2026-02-28',
    '2026-02-27',
    TODAY,
  ]);
  expect(shownWaterDay(TODAY, new Map(), [])).toBeUndefined();
});

test('exercise outside the thirty days is listed, but not counted', () => {
  const log = (recorded_on: string, calories_burned: number): ExerciseLog => ({
    id: recorded_on,
    recorded_on,
    calories_burned,
  });
  const logs = [log('2026-01-01', 900), log(TODAY, 100), log(TODAY, 50), log('2026-02-20', 250)];
  // 100 + 50 + 250 is 400 over two different days, so 200 a day. The 900 from January is left out.
  expect(exerciseTrend(logs, TODAY)).toMatchObject({ total: 400, activeDays: 2, activeAverage: 200 });
  expect(exerciseTrend(logs, TODAY).recent.map(({ id }) => id)).toEqual([
    TODAY,
    TODAY,
    '2026-02-20',
    '2026-01-01',
  ]);
});

// The last case has a maximum of 0: any water then counts as the top level.
test.each([
  [1500, 2000, 4],
  [900, 2000, 3],
  [400, 2000, 2],
  [1, 2000, 1],
  [0, 2000, 0],
  [1, 0, 4],
])('%d of %d is level %d', (value, most, level) => {
  expect(heatLevel(value, most)).toBe(level);
});
