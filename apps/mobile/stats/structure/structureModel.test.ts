/*
 * Pins down the figures behind the charts: heights, shares and which days are picked. Summaries
 * carry just the fields a case needs, so missing ones are tested along the way.
 */
import type { StatsSummary } from '@velmora/client';
import { waterGoal } from '../../shared/body/bodyRecords';
import { calorieBars, macroStats, mealShares, waterBars } from './structureModel';

const days = (...calories: number[]) =>
  calories.map((value, index) => ({
    date: `2026-03-${String(index + 1).padStart(2, '0')}`,
    calories: value,
  }));

// 2500 sets the top, so 2000 stands at 80, and the empty day is lifted to 10. Without tdee the
// need is 0, and 500 is over it.
test.each<[StatsSummary, [height: number, isOver: boolean][]]>([
  [
    { tdee: 2000, daily_calories: days(2500, 2000, 0) },
    [
      [100, true],
      [80, false],
      [10, false],
    ],
  ],
  [
    { daily_calories: days(500, 0) },
    [
      [100, true],
      [10, false],
    ],
  ],
])('%j is charted against the need', (summary, bars) => {
  expect(calorieBars(summary).map(({ height, isOver }) => [height, isOver])).toEqual(bars);
});

test.each([
  ['month' as const, 14],
  ['week' as const, 7],
  [undefined, 7],
])('of a %s the last %s days are charted', (range, count) => {
  // The values run from 0 to 29, so a last value of 29 shows that the oldest days are dropped.
  const bars = calorieBars({ range, daily_calories: days(...Array(30).keys()) });
  expect(bars).toHaveLength(count);
  expect(bars.at(-1)).toMatchObject({ date: '2026-03-30', value: 29 });
});

const grams = { total_protein: 50, total_carbs: 200, total_fat: 30 };

// Three zeros count as not told: protein is 200 of 1270 kcal, about 16%. One positive share keeps
// the told ones.
test.each<[object, string[]]>([
  [{ ...grams, macro_percent: { protein: 0, carbs: 0, fat: 0 } }, ['50g / 16%', '200g / 63%', '30g / 21%']],
  [
    { ...grams, macro_percent: { protein: 30, carbs: null, fat: '很多' } },
    ['50g / 30%', '200g / 0%', '30g / 0%'],
  ],
  [{}, ['0g / 0%', '0g / 0%', '0g / 0%']],
])('%j gives the shares', (summary, texts) => {
  expect(macroStats(summary).map((macro) => `${macro.grams}g / ${Math.round(macro.percent)}%`)).toEqual(
    texts,
  );
});

// The old snack value counts as the afternoon's only where that is absent; a stored 0 wins over
// it.
test.each<[object, number[], number]>([
  [{ total_calories: 1000, by_meal: { lunch: '1200', snack: 300 } }, [0, 0, 120, 30, 0, 0], 300],
  [{ total_calories: 0, by_meal: { snack: 300, afternoon_snack: 0 } }, [0, 0, 0, 0, 0, 0], 0],
])('%j is shared among the meals', (summary, percents, afternoon) => {
  const shares = mealShares(summary);
  expect(shares.map(({ percent }) => percent)).toEqual(percents);
  expect(shares[3]!.calories).toBe(afternoon);
});

test('water is charted against its goal, or the usual one', () => {
  const body = { water_goal_ml: 0, water_daily: [{ date: '2026-03-01', total: 1000 }] };
  expect(waterGoal(body)).toBe(2000);
  expect(waterBars(body)).toMatchObject([{ height: 50 }]);
});
