/*
 * Submits meals for analysis, then reads, lists, retries and deletes the tasks that result. The
 * routes describe what is sent and answered, and analysisTaskOperations wraps them around the
 * given core. Two helpers even out the answers: submission reduces an accepted request to one id
 * and one message, and withKnownState puts the status of a fetched task into the words used here.
 * Callers of the wrapped methods therefore see one spelling, whichever the backend chose.
 */
import type { AnalysisFeedbackRequest, AnalyzeSubmitRequest } from '@velmora/domain/records/analysisRequest';
import type {
  AnalysisTask,
  AnalysisTaskStatus,
  AnalyzeTaskPage,
  AnalyzeTaskStatusCount,
} from '@velmora/domain/records/analysisTask';
import type { MealType } from '@velmora/domain/records/mealType';
import type { TwoSpellings } from '@velmora/domain/records/twoSpellings';
import type { ApiCore } from './core';
import { optionalText, optionalWhole, requiredText } from './values';

export interface TextAnalyzeSubmitRequest {
  text: string;
  additionalContext?: string;
  mealType?: MealType;
  date?: string;
  executionMode?: string;
  analysisEngine?: string;
  suggestRatioEnabled?: boolean;
  preciseMicronutrients?: boolean;
  dietGoal?: string;
  activityTiming?: string;
}

/**
 * What submitTextTask sends. Most names change to snake case on the way, but additionalContext
 * doesn't, so the two types can't simply be swapped.
 */
interface TextAnalysisBody {
  text: string;
  text_input: string;
  meal_type?: MealType;
  date?: string;
  additionalContext?: string;
  execution_mode?: string;
  analysis_engine?: string;
  suggest_ratio_enabled?: boolean;
  precise_micronutrients?: boolean;
  diet_goal?: string;
  activity_timing?: string;
}

export interface AnalyzeTaskQuery {
  task_type?: string;
  status?: string;
  search?: string;
  limit?: number;
  offset?: number;
}

export interface TaskSubmission {
  task_id: string;
  message: string;
}

export interface AutoRecordState {
  enabled: boolean;
  /** 'recorded' once the meal is in the diary. */
  status?: string;
  record_id?: string;
}

/**
 * The id may come under either spelling; submission settles which one is used.
 */
export type TaskAccepted = TwoSpellings<{ task_id: string }> & { message?: string };

export interface AnalysisTaskRoutes {
  'POST /api/analyze/submit': { body: AnalyzeSubmitRequest; answer: TaskAccepted };
  'POST /api/analyze-text/submit': { body: TextAnalysisBody; answer: TaskAccepted };
  'GET /api/analyze/tasks/{taskId}': { answer: AnalysisTask };
  'GET /api/analyze/tasks': { query: AnalyzeTaskQuery; answer: AnalyzeTaskPage };
  'GET /api/analyze/tasks/status-count': { answer: AnalyzeTaskStatusCount };
  'GET /api/analyze/tasks/count': { answer: { count: number } };
  'POST /api/analyze/tasks/retry': { body: { task_id: string }; answer: { task_id: string } };
  'DELETE /api/analyze/tasks/{taskId}': { answer: unknown };
  'PUT /api/analyze/tasks/{taskId}/auto-record': {
    /**
     * The empty text stands for no meal chosen, as the field itself can't be left out.
     */
    body: { enabled: boolean; meal_type: MealType | '' };
    answer: AutoRecordState;
  };
  'POST /api/user/last-seen-analyze-history': { answer: unknown };
  'POST /api/analyze/feedback': { body: AnalysisFeedbackRequest; answer: unknown };
}

export const analysisTaskOperations = (core: ApiCore) => ({
  async submitAnalyzeTask(request: AnalyzeSubmitRequest) {
    return submission(await core.send('POST /api/analyze/submit', { body: request }));
  },

  // The text may be blank if there is a remark: ' ' with ' 少油 ' sends '' and '少油'. With both blank
  // it rejects before any request.
  async submitTextTask(request: TextAnalyzeSubmitRequest) {
    const text = request.text.trim();
    const additionalContext = optionalText(request.additionalContext);
    if (!text && !additionalContext) throw new Error('请输入食物描述');
    // The same text goes out under two names, text and text_input; a change to one has to reach
    // the other.
    const answer = await core.send('POST /api/analyze-text/submit', {
      body: {
        text,
        text_input: text,
        meal_type: request.mealType,
        date: request.date,
        additionalContext,
        execution_mode: request.executionMode,
        analysis_engine: request.analysisEngine,
        suggest_ratio_enabled: request.suggestRatioEnabled,
        precise_micronutrients: request.preciseMicronutrients,
        diet_goal: request.dietGoal,
        activity_timing: request.activityTiming,
      },
    });
    // Words its refusal differently from the default in submission.
    return submission(answer, '服务端未返回识别进度信息');
  },

  async getAnalyzeTask(taskId: string) {
    return withKnownState(await core.send('GET /api/analyze/tasks/{taskId}', { params: { taskId } }));
  },

  // Can be called with nothing at all, which sends no filters. A limit is held between 1 and 200
  // and an offset at 0 or above, so 500 asks for 200 tasks.
  async listAnalyzeTasks({ task_type, status, search, limit, offset }: AnalyzeTaskQuery = {}) {
    const page: AnalyzeTaskPage = await core.send('GET /api/analyze/tasks', {
      query: {
        task_type,
        status,
        search: optionalText(search),
        limit: optionalWhole(limit, 1, 200),
        offset: optionalWhole(offset, 0),
      },
      timeoutMs: 20_000,
    });
    // A page without tasks stays without them, so callers must still expect undefined.
    return { ...page, tasks: page.tasks?.map(withKnownState) };
  },

  getAnalyzeTaskStatusCount: () => core.send('GET /api/analyze/tasks/status-count'),

  getAnalyzeTaskCount: () => core.send('GET /api/analyze/tasks/count'),

  /** Answers with the new task that analyses the same content. */
  retryAnalyzeTask: (taskId: string) =>
    core.send('POST /api/analyze/tasks/retry', { body: { task_id: taskId } }),

  // Waits for the deletion but drops the answer; a failure still rejects.
  async deleteAnalysisTask(taskId: string) {
    await core.send('DELETE /api/analyze/tasks/{taskId}', { params: { taskId } });
  },

  // A blank task id rejects before the request. Without a meal, '' is sent in its place.
  async setAnalyzeTaskAutoRecord(taskId: string, enabled: boolean, mealType?: MealType) {
    return core.send('PUT /api/analyze/tasks/{taskId}/auto-record', {
      params: { taskId: requiredText(taskId, '缺少识别任务编号') },
      body: { enabled, meal_type: mealType ?? '' },
    });
  },

  markAnalyzeHistorySeen: () => core.send('POST /api/user/last-seen-analyze-history'),

  // Feedback has to belong to a task or a record. Either id will do, and blank ones count as
  // missing.
  async submitAnalysisFeedback(request: AnalysisFeedbackRequest) {
    const source_task_id = optionalText(request.source_task_id);
    const source_record_id = optionalText(request.source_record_id);
    if (!source_task_id && !source_record_id) throw new Error('分析反馈缺少关联任务或记录');
    // The cleaned ids must follow the spread, or the untrimmed ones from the request would win.
    return core.send('POST /api/analyze/feedback', {
      body: { ...request, source_task_id, source_record_id },
    });
  },
});

/** Parts of the backend have their own words for how a task ends. */
const STATES = new Map<string, AnalysisTaskStatus>([
  ['completed', 'done'],
  ['error', 'failed'],
  ['canceled', 'cancelled'],
]);

/**
 * Returns a copy with the status translated: 'completed' becomes 'done', while 'done' or an
 * unlisted word stays as it is. The type parameter keeps the extra fields of a more detailed task
 * visible to the caller.
 */
export const withKnownState = <Task extends AnalysisTask>(task: Task): Task => ({
  ...task,
  status: STATES.get(task.status) ?? task.status,
});

/**
 * Takes task_id first and taskId when that is empty or missing, then makes it a text: a taskId of
 * 123 gives '123'. With neither, the empty text makes requiredText throw the refusal, so a caller
 * never gets a submission it can't follow. An id of 0 counts as missing too.
 */
export function submission(
  { task_id, taskId, message }: TaskAccepted,
  refusal = '服务器未返回识别进度信息，请稍后重试',
): TaskSubmission {
  // Only a missing message gets the default; an empty one is kept.
  return {
    task_id: requiredText(String(task_id || taskId || ''), refusal),
    message: message ?? '任务已提交',
  };
}
