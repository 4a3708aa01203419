/*
 * Pins down which entry counts for a day, how weights are written, and how water falls back on its
 * default goal.
 */
import { fixedKilos, signedKilos, waterOn, weightOn } from './bodyModel';

/**
 * Out of order and with a value that isn't a number, so that both sorting and filtering matter.
 */
const weight_entries = [
  { date: '2026-05-03', value: 61.2 },
  { date: '2026-05-01', value: 60 },
  { date: '2026-05-04', value: 'heavy' as never },
];

// On 05-05 the newest entry is also the newest of the days before, hence "0.0".
test.each([
  ['2026-05-03', '61.2', '+1.2', '05-03'],
  ['2026-05-05', '61.2', '0.0', '05-03'],
  ['2026-05-02', '60.0', '0.0', '05-01'],
  ['2026-05-01', '60.0', undefined, '05-01'],
])('on %s the weight is %s (%s), taken on %s', (date, value, change, day) => {
  const { latest, change: difference } = weightOn(date, { weight_entries });
  expect(fixedKilos(latest!.value)).toBe(value);
  expect(difference === undefined ? undefined : signedKilos(difference)).toBe(change);
  expect(latest!.date).toContain(day);
});

test('before the first entry, and without any, there is no weight', () => {
  expect(weightOn('2026-04-30', { weight_entries }).latest).toBeUndefined();
  expect(weightOn('2026-04-30')).toEqual({ latest: undefined, change: undefined });
});

// 1249 of 2000 is 62.45%, rounded to 62.5. Progress may pass 100.
test.each([
  [{ water_daily: [{ date: '2026-05-21', total: 1249 }] }, 1249, 2000, 62.5],
  [{ today_water: { date: '2026-05-21', total: 2500 }, water_goal_ml: 0 }, 2500, 2000, 125],
  [{ today_water: { date: '2026-05-20', total: 2500 }, water_goal_ml: 1500 }, 0, 1500, 0],
  [undefined, 0, 2000, 0],
])('water of %o', (body, total, goal, progress) => {
  expect(waterOn('2026-05-21', body)).toEqual({ total, goal, progress });
});
