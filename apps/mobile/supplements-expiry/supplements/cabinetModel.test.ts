/*
 * Checks that planProgress rounds to whole percents, gives 0 when nothing is planned and stops at
 * 100 for 4 of 3.
 */
import { planProgress } from './cabinetModel';

test.each([
  [{}, 0],
  [{ planned_count: 0, completed_count: 1 }, 0],
  [{ planned_count: 3, completed_count: 1 }, 33],
  [{ planned_count: 3, completed_count: 2 }, 67],
  [{ planned_count: 3, completed_count: 4 }, 100],
])('%o is %i percent', (day, percent) => {
  expect(planProgress(day)).toBe(percent);
});
