/*
 * Pins down the rules of the body day helpers: which day a page opens for, how weights are
 * ordered, how water is measured against its goal, and which typed numbers count. The cases are
 * plain objects passed straight to the functions, with DAY standing in for today or the chosen
 * day.
 */
import { amountIn, lastWeightText, recordDay, waterOn, weightIn, weightsOn } from './bodyDay';

const DAY = '2026-05-21';
const weight = (value: number, date = DAY, recorded_at?: string) => ({ value, date, recorded_at });

// The blanks must go before the text is cut to 10 characters, or ' 2026-03-05 ' would lose its
// last digit. February 30 has the right shape but is no real day, so it falls back to DAY.
test.each([
  ['2026-03-05T08:30:00', '2026-03-05'],
  [' 2026-03-05 ', '2026-03-05'],
  ['2026-02-30', DAY],
  ['2026-3-5', DAY],
  [undefined, DAY],
])('%s opens %s', (given, day) => {
  expect(recordDay(given, DAY)).toBe(day);
});

// Equal times keep their order in the stable sort, giving 60, 62, 63. Reversing that puts 63, the
// later one in the list, first.
test('a day lists its own weights, the latest first', () => {
  const weight_entries = [
    weight(60, DAY, `${DAY}T08:00`),
    weight(61, '2026-05-20'),
    weight(62, DAY, `${DAY}T23:59`),
    // Saved after the one before, in the same second.
    weight(63, DAY, `${DAY}T23:59`),
  ];
  expect(weightsOn(DAY, { weight_entries }).map(({ value }) => value)).toEqual([63, 62, 60]);
});

// Without a goal 2000 applies: 1800 leaves 200 missing and makes 90 percent. Water dated on
// another day counts as 0.
test.each([
  [{ water_daily: [{ date: DAY, total: 1800 }] }, 1800, 200, 90],
  [{ today_water: { date: DAY, total: 2500 }, water_goal_ml: 0 }, 2500, 0, 100],
  [{ today_water: { date: '2026-05-20', total: 2500 }, water_goal_ml: 1500 }, 0, 1500, 0],
])('water of %j', (summary, total, missing, progress) => {
  expect(waterOn(DAY, summary)).toMatchObject({ total, missing, progress });
});

test('old days hold bare amounts, which have no id to be deleted by', () => {
  const { drinks } = waterOn(DAY, { water_daily: [{ date: DAY, total: 550, logs: [250, 300] }] });
  expect(drinks.map(({ id, amount_ml }) => [id, amount_ml])).toEqual([
    [undefined, 250],
    [undefined, 300],
  ]);
});

test.each([
  [{ latest_weight: weight(70), previous_weight: weight(70.5) }, '最近一次 70kg，较上次 -0.5kg'],
  [{ latest_weight: weight(69.9), previous_weight: weight(69.9) }, '最近一次 69.9kg，较上次 +0.0kg'],
  [{ latest_weight: weight(70), weight_change: 1 }, '最近一次 70kg，较上次 +1.0kg'],
  [{ latest_weight: weight(70) }, '最近一次 70kg'],
  [{}, '保存后会同步更新首页和健康档案体重'],
])('%j is told as %s', (summary, text) => {
  expect(lastWeightText(summary)).toBe(text);
});

// The bounds 20, 300 and 5000 themselves are accepted. '0.4' is above 0 but rounds to 0, which is
// turned into undefined.
test('what is out of bounds is no weight and no drink', () => {
  expect(['19.9', '20', '300', '300.1', '', '.'].map(weightIn)).toEqual([
    undefined,
    20,
    300,
    undefined,
    undefined,
    undefined,
  ]);
  expect(['0', '0.4', '1', '5000', '5001', ''].map(amountIn)).toEqual([
    undefined,
    undefined,
    1,
    5000,
    undefined,
    undefined,
  ]);
});
