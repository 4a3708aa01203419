/*
 * Checks when a finished analysis still waits for the user.
 */
import { needsPrecisionUserAction } from './precision';
import type { AnalysisResult } from './records/analysisTask';

// The status is trimmed, and the camel-case one hides the other even when it asks for nothing. A
// flag counts only as true itself, not as the text 'true'.
test.each<[AnalysisResult | undefined, boolean]>([
  [undefined, false],
  [{}, false],
  [{ precision_status: ' needs_retake ' }, true],
  [{ precisionStatus: 'needs_user_input' }, true],
  [{ precisionStatus: 'done', precision_status: 'needs_retake' }, false],
  [{ user_action_required: true }, true],
  [{ userActionRequired: 'true' as never }, false],
])('a task with the result %j waits for the user: %s', (result, waits) => {
  expect(needsPrecisionUserAction({ id: 't1', task_type: 'food', status: 'done', result })).toBe(waits);
});
