/*
 * Turns a task's kind, mode, label and waiting time into the words that the waiting screen shows.
 * Stage lists and currentStage belong together: the index runs from 0 to 3, so every list needs
 * four names.
 */
import { FULL_MEAL_TYPE_LABELS, type MealType } from '@velmora/domain';
import type { TaskKind } from './taskModel';

/**
 * Hours aren't split off, and a rest of zero is left out: 3600 gives 60m, 125 gives 2m 5s.
 */
export function elapsedText(seconds: number) {
  if (seconds < 60) return `${seconds}s`;
  const rest = seconds % 60;
  return `${Math.floor(seconds / 60)}m${rest ? ` ${rest}s` : ''}`;
}

const stages = {
  exercise: ['内容校验', '动作识别', '消耗估算', '写入记录'],
  food_text: ['读取描述', '拆分食物', '估算份量', '营养计算'],
  food: ['图像校验', '食物识别', '份量估算', '营养计算'],
};
const precisionStages = ['细节校验', '食材拆分', '精准估重', '营养复核'];

export const stagesOf = (kind: TaskKind, executionMode: string) =>
  kind === 'food' && /strict|gemini35/.test(executionMode) ? precisionStages : stages[kind];

const SECONDS_PER_STAGE = 9;

/** Nobody tells how far the analysis is; after the queue the stages go by the time. */
export function currentStage(label: string, seconds: number) {
  // The label goes before the time, so 40 seconds in the queue still show the first stage.
  // Otherwise the second lasts until second 18, the third until 27, and the last one stays.
  if (/排队|已提交/.test(label)) return 0;
  if (label.includes('网络')) return 1;
  return Math.min(3, Math.max(1, Math.floor(seconds / SECONDS_PER_STAGE)));
}

const modeBadges: Partial<Record<string, string>> = {
  fast: '快速模式',
  fast_web_search: '快速联网',
  standard_web_search: '联网校准',
  strict: '精准模式',
  strict_separate: '精准分项',
  strict_web_search: '精准联网',
};

export function modeBadge(kind: TaskKind, executionMode: string) {
  if (kind === 'exercise') return '运动识别';
  if (kind === 'food_text') return '文字分析';
  // A mode without an entry reads as normal, even one like 'gemini35_flash' that gets the
  // precision stages.
  return modeBadges[executionMode] ?? '普通模式';
}

export const headlines: Record<TaskKind, { title: string; subtitle: string }> = {
  exercise: { title: '禾屿正在整理运动', subtitle: '运动消耗会在后台继续计算' },
  food_text: { title: '禾屿正在理解记录', subtitle: '文字记录会在后台继续分析' },
  food: { title: '禾屿正在看这餐', subtitle: '识别会在后台继续完成' },
};

export const mealTypeLabel = (mealType: string) => FULL_MEAL_TYPE_LABELS[mealType as MealType] ?? '本餐';
