import type { SupplementSummary } from '@velmora/client';

/** What stands there while no supplement waits to be recorded. */
export function restText({ planned_count = 0, completed_count = 0 }: SupplementSummary) {
  if (!planned_count) return '还没有补剂计划，去补剂柜添加';
  const left = planned_count - completed_count;
  return left > 0 ? `还有 ${left} 项计划，去补剂柜记录` : '今日计划已完成';
}

/** For when the intake is stored, but the day can't be loaded anew. */
export const afterIntake = (summary: SupplementSummary): SupplementSummary => ({
  ...summary,
  completed_count: Math.min(summary.planned_count ?? 0, (summary.completed_count ?? 0) + 1),
  pending_supplement: undefined,
});
