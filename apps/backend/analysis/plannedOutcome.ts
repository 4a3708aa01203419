import type { AnalysisResult, AnalysisTaskStatus } from '@velmora/client';
import { foodsInText } from '../food/foodsInText';
import { searchPackagedFoods } from '../food/packagedFoods';
import type { Context } from '../server/context';
import { refuse } from '../server/refusal';
import type { Recognised } from './recognition';

/** What a developer or a test wants the next analysis to come to. */
export interface PlannedOutcome {
  /** 'done', a failure, or one of the words that the kind of analysis knows. */
  outcome?: string;
  message?: string;
  seconds?: number;
  /** Replaces fields of what the analysis would have found. */
  result?: object;
  /** Of a meal, as people write it: '米饭200克，两个鸡蛋'. */
  foods?: string;
  /** Also on the table, as its maker calls it: '纯牛奶'. */
  packaged?: string;
}

/** Each plan is for one analysis. One for this kind goes before one for any. */
export function takePlan({ services: { plans } }: Context, kind: string) {
  const key = plans.has(kind) ? kind : 'any';
  const plan = plans.get(key);
  plans.delete(key);
  return plan;
}

export function plannedFoods({ foods, packaged }: PlannedOutcome): Recognised | undefined {
  if (!foods && !packaged) return undefined;
  return {
    foods: foods ? foodsInText(foods) : [],
    packaged: packaged ? searchPackagedFoods(packaged, 1)[0] : undefined,
  };
}

const FAILURES: Record<string, [AnalysisTaskStatus, string]> = {
  failed: ['failed', '识别服务繁忙，请稍后重试。'],
  refused: ['violated', '没有识别出需要的内容，请换一张清晰的照片重新提交。'],
  timed_out: ['timed_out', '这次识别用时过长，请重新识别。'],
};

/** What may be planned for every kind. */
export const COMMON_OUTCOMES = ['done', ...Object.keys(FAILURES)];

export function plannedFailure({ outcome, message }: PlannedOutcome, refusal?: string) {
  const [status, usual] = FAILURES[outcome ?? ''] ?? [];
  return status && { status, error_message: message ?? (status === 'violated' && refusal ? refusal : usual) };
}

/** For what is recognised while the person waits, without a task: the same plans hold. */
export function recogniseAtOnce<T extends object>(context: Context, kind: string, recognise: () => T): T {
  const plan = takePlan(context, kind) ?? {};
  const failure = plannedFailure(plan);
  if (failure) throw refuse(failure.status === 'violated' ? 422 : 503, failure.error_message!);
  return { ...recognise(), ...plan.result };
}

export const MEAL_OUTCOMES = ['needs_answers', 'needs_retake'];

/** What the result says beside its foods while the person is asked for more. */
export function plannedQuestion(
  { outcome, message }: PlannedOutcome,
  session: AnalysisResult,
): AnalysisResult {
  if (outcome !== 'needs_answers' && outcome !== 'needs_retake') return {};
  const waiting = { ...session, user_action_required: true };
  if (outcome === 'needs_answers') {
    const options = ['熟重', '生重', '不确定'];
    const questions = [
      { id: 'weight_state', prompt: message ?? '这些食物的重量按生重还是熟重计算？', options },
    ];
    return { ...waiting, precision_status: 'needs_user_input', questions };
  }
  const reason = message ?? '照片没有拍到食物的高度';
  const retake_requirements = [
    { role: 'oblique_45', reason, guidance: '从约 45° 斜上方再拍一张，让碗盘边缘完整入镜。' },
  ];
  return { ...waiting, precision_status: 'needs_retake', retake_requirements };
}
