import type { AnalysisResult, AnalysisTaskStatus } from '@velmora/client';
import { foodsInText } from '../food/foodsInText';
import { searchPackagedFoods } from '../food/packagedFoods';
import type { Context } from '../server/context';
import { number, oneOf, optional, text } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';
import type { Recognised } from './recognition';

const OUTCOMES = ['done', 'failed', 'refused', 'timed_out', 'needs_answers', 'needs_retake'] as const;

/** What a developer or a test wants the next analysis to come to. */
export interface PlannedOutcome {
  outcome?: (typeof OUTCOMES)[number];
  /** As people write them: '米饭200克，两个鸡蛋'. */
  foods?: string;
  /** Also on the table, as its maker calls it: '纯牛奶'. */
  packaged?: string;
  message?: string;
  seconds?: number;
}

const planned = collection<PlannedOutcome>('planned_analysis');

export function planOutcome(context: Context, body: Record<string, unknown>) {
  const plan: PlannedOutcome = {
    outcome: optional(body.outcome, (value) => oneOf(value, OUTCOMES)),
    foods: optional(body.foods, (value) => text(value)),
    packaged: optional(body.packaged, (value) => text(value)),
    message: optional(body.message, (value) => text(value)),
    seconds: optional(body.seconds, (value) => number(value, { least: 0, most: 86_400 })),
  };
  if (plan.foods && !foodsInText(plan.foods).length) throw refuse(400, `No known food in: ${plan.foods}`);
  if (plan.packaged && !searchPackagedFoods(plan.packaged, 1).length) {
    throw refuse(400, `No such packaged food: ${plan.packaged}`);
  }
  return context.all(planned).put({ id: 'next', ...plan });
}

/** Each plan is for one analysis. */
export function takePlan(context: Context): PlannedOutcome | undefined {
  const plan = context.all(planned).get('next');
  context.all(planned).remove('next');
  return plan;
}

export function plannedFoods({ foods, packaged }: PlannedOutcome): Recognised | undefined {
  if (!foods && !packaged) return undefined;
  return {
    foods: foods ? foodsInText(foods) : [],
    packaged: packaged ? searchPackagedFoods(packaged, 1)[0] : undefined,
  };
}

export function plannedFailure({ outcome, message }: PlannedOutcome) {
  const failures: Record<string, [AnalysisTaskStatus, string]> = {
    failed: ['failed', '识别服务繁忙，请稍后重试。'],
    refused: ['violated', '照片里没有找到食物。请拍下整份餐食后重新提交。'],
    timed_out: ['timed_out', '这次识别用时过长，请重新识别。'],
  };
  const [status, usual] = failures[outcome ?? ''] ?? [];
  return status && { status, error_message: message ?? usual };
}

/** What the result says beside its foods while the person is asked for more. */
export function plannedQuestion({ outcome, message }: PlannedOutcome, sessionId: string): AnalysisResult {
  if (outcome !== 'needs_answers' && outcome !== 'needs_retake') return {};
  const waiting = { user_action_required: true, precision_session_id: sessionId, precision_round_index: 1 };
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
