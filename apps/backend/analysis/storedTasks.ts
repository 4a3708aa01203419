import type { AnalysisTask, AnalysisTaskPayload } from '@velmora/client';
import { isRunning } from '@velmora/domain/isRunning';
import type { PersonalContext } from '../server/context';
import { collection, type Stored } from '../server/store';
import type { PlannedOutcome } from './plannedOutcome';

/** What somebody wants to have analysed, as it is kept with its task. */
export interface Submission {
  task_type: string;
  payload: AnalysisTaskPayload;
  text_input?: string;
  image_url?: string;
  image_paths?: string[];
}

export type Outcome = Pick<AnalysisTask, 'status' | 'result' | 'error_message' | 'trace_id'>;

interface TaskFields extends Submission, Outcome {
  /** Repeated analyses of one thing share it: the history shows the last of them. */
  history_group_key: string;
  created_at: string;
  updated_at: string;
  /** The person wants the meal in the diary without looking at it first. */
  auto_record: boolean;
  auto_recorded_at?: string;
  planned?: PlannedOutcome;
  /** A later try of the same thing has taken its place in the history. */
  replaced: boolean;
  /** The meal in the diary that came of it. */
  record_id?: string;
  shelf?: Shelf;
  /** Its result was looked at. */
  opened?: boolean;
}

/** Where the history and the home look for a task, so that nobody reads years of them. */
export type Shelf = (typeof FOOD_SHELVES)[number] | 'other' | 'replaced';

export const FOOD_SHELVES = ['running', 'to_record', 'recorded', 'recorded_by_itself', 'ended'] as const;

export type StoredTask = Stored<TaskFields>;

/** One way to analyse something. */
export interface TaskKind {
  seconds(task: Submission): number;
  outcome(task: StoredTask, context: PersonalContext): Outcome;
  /** Told how it ended, also of a failure. */
  ended?(task: StoredTask, context: PersonalContext): void;
  /** Words of its own for what can be planned; the task has them in `planned.outcome`. */
  outcomes?: readonly string[];
  /** Said when a plan has it refused. */
  refusal?: string;
}

export const analysisTasks = collection<TaskFields>('analysis_tasks', {
  marks: (task) => ({ shelf: shelfOf(task) }),
  missing: '这条识别记录不存在或已被删除',
});

function shelfOf(task: TaskFields): Shelf {
  if (task.replaced) return 'replaced';
  // Exercise and reports have pages of their own.
  if (!/^(food|packaged|precision_)/.test(task.task_type)) return 'other';
  if (isRunning(task.status)) return 'running';
  if (task.record_id) return task.auto_recorded_at ? 'recorded_by_itself' : 'recorded';
  return task.result?.items?.length ? 'to_record' : 'ended';
}

/** Keeps with an analysis which meal came of it; none once that is deleted. */
export function noteRecord(context: PersonalContext, taskId: string, record_id: string | undefined) {
  const task = context.own(analysisTasks).get(taskId);
  if (task) context.own(analysisTasks).put({ ...task, record_id });
}
