import type { StatsSummary } from '@velmora/client';

interface Situation {
  answered: boolean;
  stats?: StatsSummary;
  /** It isn't known yet what there is to read. */
  pending: boolean;
}

/** What the companion says of the way in which it reads. */
export function guidanceFor({ answered, stats, pending }: Situation) {
  if (answered) return '继续追问不会重新读记录；想重新分析就点上方新对话。';
  if (pending) return undefined;
  const known = stats ? `现在已有 ${stats.recorded_days ?? 0} 天饮食记录。` : '';
  return `默认先看最近 7 天。你提到 30 天、最近一个月、长期，我会自动把范围放大。${known}`;
}
