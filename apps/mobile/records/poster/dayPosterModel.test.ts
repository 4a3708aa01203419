/*
 * Checks how a day's poster is put together from the meals, the home's figures, the body summary
 * and the identity. The cases turn on the difference between a known 0 and a figure that nobody
 * gave, and on which source wins when several have one.
 */
import type { HomeDashboard } from '@velmora/client';
import { foodRecord } from '../../shared/testing/examples';
import {
  buildDailySummaryPosterData,
  daysText,
  figureText,
  intakeProgress,
  posterDate,
} from './dayPosterModel';

const date = '2026-03-05';
/**
 * The second meal has no protein, so the sums are 800.5 kcal and 20 g. They differ from the
 * dashboard's 1240 and 60, which shows which source was used.
 */
const records = [
  foodRecord({ total_calories: 500.5, total_protein: 20 }),
  foodRecord({ total_calories: 300, total_protein: undefined }),
];
const macro = { current: 60, target: 95 };
const dashboard: HomeDashboard = {
  intakeData: {
    current: 1240,
    target: 1000,
    progress: 124,
    macros: { protein: macro, carbs: macro, fat: macro },
  },
  meals: [],
  exerciseBurnedKcal: 0,
  achievement: { streak_days: 12, green_days: 8 },
};

test('a day that the home knows is told as there', () => {
  const data = buildDailySummaryPosterData({
    date,
    records,
    dashboard,
    identity: { nickname: '小满', avatar: '', inviteCode: 'AB 12' },
  });
  expect(data).toMatchObject({
    intakeCurrent: 1240,
    macros: { protein: macro },
    exerciseKcal: 0,
    streakDays: 12,
    greenDays: 8,
    nickname: '小满',
    qrValue: 'velmora://invite?fi=AB%2012',
  });
  // Over the target the bar is full, and no longer than that.
  expect(intakeProgress(data)).toBe(100);
});

test('what no answer held is left open; what was eaten is known from the meals', () => {
  // With neither dashboard nor body, eaten amounts come from the sums, targets fall to 0 and the
  // other figures stay undefined, which is written as '--'.
  const data = buildDailySummaryPosterData({ date, records });
  expect(data).toMatchObject({ intakeCurrent: 800.5, intakeTarget: 0, qrValue: '' });
  expect(data.macros.protein).toEqual({ current: 20, target: 0 });
  expect(intakeProgress(data)).toBe(0);
  const { waterCurrentMl, exerciseKcal, streakDays, greenDays } = data;
  expect([waterCurrentMl, exerciseKcal].map(figureText)).toEqual(['--', '--']);
  expect([streakDays, greenDays].map(daysText)).toEqual(['--', '--']);
});

// In turn: the day's entry in the list wins over `today_water`; a drink total of 0 stays 0; a list
// without the day means 0; with no list and another day's `today_water` the amount is unknown.
test.each([
  [{ water_daily: [{ date, total: 1250 }], today_water: { date, total: 1 } }, 1250],
  [{ water_daily: [{ date: '2026-03-04', total: 900 }], today_water: { date, total: 0 } }, 0],
  [{ water_daily: [], today_water: { date: '2026-03-06', total: 300 } }, 0],
  [{ today_water: { date: '2026-03-06', total: 300 } }, undefined],
])('of %j the day has %s ml of water', (body, water) => {
  expect(buildDailySummaryPosterData({ date, records, body }).waterCurrentMl).toBe(water);
});

// A text that is no calendar day comes back as it is, without a weekday.
test.each([
  ['2026-03-05', { day: '2026年3月5日', weekday: '星期四' }],
  ['someday', { day: 'someday' }],
])('%s is written as %j', (day, written) => {
  expect(posterDate(day)).toEqual(written);
});
