import type { AnalysisTask } from './records/analysisTask';

/** The meal of this analysis is in the diary already. */
export const isRecorded = ({ is_recorded, record_id }: Pick<AnalysisTask, 'is_recorded' | 'record_id'>) =>
  is_recorded === true || Boolean(record_id);
