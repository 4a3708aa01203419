/*
 * Saves weights out of order, two of them for one day and one for tomorrow, and checks that the
 * summary sorts them by day and leaves the future out of the latest figures.
 */
import { backend, me } from '../testing/eachTest';

const YESTERDAY = '2026-05-19';
const TODAY = '2026-05-20';
const TOMORROW = '2026-05-21';

test('a weight belongs to its own day, whenever it is written down', async () => {
  await me.saveBodyWeightRecord(61, TOMORROW, 'a');
  await me.saveBodyWeightRecord(60.2, TODAY, 'b');
  await me.saveBodyWeightRecord(62, YESTERDAY, 'c');
  await backend.pass(60);
  await me.saveBodyWeightRecord(60.4, YESTERDAY, 'd');
  await me.saveBodyWeightRecord(60.6, '2026-05-10', 'e');

  const { weight_entries, ...summary } = await me.getBodyMetricsSummary();
  // Of two weights for one day, the one saved later comes second.
  expect(weight_entries!.map(({ value, recorded_at }) => [value, recorded_at!.slice(0, 10)])).toEqual([
    [60.6, '2026-05-10'],
    [62, YESTERDAY],
    [60.4, YESTERDAY],
    [60.2, TODAY],
    [61, TOMORROW],
  ]);
  const times = weight_entries!.map(({ recorded_at }) => recorded_at!);
  expect(times).toEqual([...times].sort());
  // Tomorrow's 61 is listed but never the latest: 60.2 - 60.4 gives -0.2.
  expect(summary).toMatchObject({
    latest_weight: { value: 60.2 },
    previous_weight: { value: 60.4 },
    weight_change: -0.2,
  });
  expect(summary.weight_trend_daily).toEqual([
    { date: '2026-05-10', value: 60.6 },
    { date: YESTERDAY, value: 60.4 },
    { date: TODAY, value: 60.2 },
  ]);
  expect((await me.getHealthProfile()).weight).toBe(60.2);

  expect(summary.water_goal_ml).toBe(2000);
  await me.updateHealthProfile({ medical_history: ['尿毒症，每周透析'] });
  // Dialysis lowers the goal from 2000 to 1000.
  expect((await me.getBodyMetricsSummary()).water_goal_ml).toBe(1000);
});
