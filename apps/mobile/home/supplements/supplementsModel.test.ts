/*
 * Checks the wording for a missing, finished and open plan, and the count after an intake.
 */
import { afterIntake, restText } from './supplementsModel';

test.each([
  [{}, '还没有补剂计划，去补剂柜添加'],
  [{ planned_count: 2, completed_count: 2 }, '今日计划已完成'],
  [{ planned_count: 3, completed_count: 1 }, '还有 2 项计划，去补剂柜记录'],
])('%o reads "%s"', (summary, text) => {
  expect(restText(summary)).toBe(text);
});

// The count stays at min(1, 1 + 1) = 1. toEqual ignores keys that are undefined, so the cleared
// pending_supplement needn't be listed.
test('an intake beyond the plan does not count as planned', () => {
  const full = { planned_count: 1, completed_count: 1, pending_supplement: { id: 's1' } };
  expect(afterIntake(full)).toEqual({ planned_count: 1, completed_count: 1 });
});
