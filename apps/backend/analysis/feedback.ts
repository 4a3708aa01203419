/*
 * Keeps what a person reports about an analysis, tied to a task, a food record or both. The ids
 * are looked up among the person's own entries before anything is stored.
 */
import type { AnalysisFeedbackRequest } from '@velmora/client';
import { foodRecords } from '../records/foodRecords';
import type { PersonalContext } from '../server/context';
import { optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';
import { analysisTasks } from './storedTasks';

interface Feedback {
  source_task_id?: string;
  source_record_id?: string;
  details: object;
  created_at: string;
}

const feedback = collection<Feedback>('analysis_feedback');

export function keepFeedback(context: PersonalContext, given: Unchecked<AnalysisFeedbackRequest>) {
  // The ids are split off here, so details holds whatever else the request carried, unchecked
  // apart from its size.
  const { source_task_id, source_record_id, ...details } = given;
  const taskId = optional(source_task_id, (id) => text(id));
  const recordId = optional(source_record_id, (id) => text(id));
  if (!taskId && !recordId) throw refuse(400, '请说明反馈的是哪一次识别');
  if (taskId) context.own(analysisTasks).need(taskId);
  if (recordId) context.own(foodRecords).need(recordId);
  // Counts characters of the JSON, not bytes; exactly 500,000 still pass.
  if (JSON.stringify(details).length > 500_000) throw refuse(413, '反馈内容过长，请精简后重试');
  const { id } = context.own(feedback).put({
    source_task_id: taskId,
    source_record_id: recordId,
    details,
    created_at: context.now.toISOString(),
  });
  return { id };
}
