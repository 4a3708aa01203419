import type { AnalysisTask } from './records/analysisTask';

/** The analysis has ended, but asks the user something or wants a photo again before it can be saved. */
export function needsPrecisionUserAction(task: AnalysisTask | null | undefined) {
  const result = task?.result;
  if (!result) return false;
  const status = String(result.precisionStatus ?? result.precision_status ?? '').trim();
  return (
    result.userActionRequired === true ||
    result.user_action_required === true ||
    status === 'needs_user_input' ||
    status === 'needs_retake'
  );
}
