/*
 * Checks the sampling, the scaling and the path text of the four curves.
 */
import { chartPaths, xOf } from './chartPaths';

test('a day becomes lines of 121 points, each below the top of its scale', () => {
  const series = (...values: [minute: number, value: number][]) => {
    const day = new Float64Array(1440);
    for (const [minute, value] of values) day[minute] = value;
    return day;
  };
  // Minute 721 isn't a multiple of 12, so its 99 is skipped and the energy scale ends at 4 * 1.12
  // = 4.48. The 4 then lies at 186 - 4 / 4.48 * 168 = 36.
  const paths = chartPaths({
    absorbPerMin: series([720, 4], [721, 99]),
    outPerMin: series([1439, 1]),
    refOutPerMin: series(),
    fatStoragePctOfPeakAbsorbPerMin: series([0, 2.95], [12, NaN]),
    fatStorageShareOfAbsorbedPct: 0,
    acuteSurplusIntegralKcal: 0,
  });
  expect(paths.absorbed.split('L')).toHaveLength(121);
  // What lies between two samples isn't drawn, nor does it count for the scale.
  expect(paths.absorbed).toContain(`L${xOf(720).toFixed(1)} 36.0 L`);
  // The last minute is drawn though it is no multiple of 12. Spent shares the scale of absorbed:
  // 186 - 1 / 4.48 * 168 = 148.5.
  expect(paths.spent).toMatch(/L288\.0 148\.5$/);
  expect(paths.reference).toMatch(/^M30\.0 186\.0 L32\.2 186\.0 /);
  // Fat falls back to the least top, 5 * 1.18 = 5.9, so 2.95 lies halfway up at 102. NaN is drawn
  // as 0.
  expect(paths.fat).toMatch(/^M30\.0 102\.0 L32\.2 186\.0 /);
});
