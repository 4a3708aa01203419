import type { AnalysisTask } from '@velmora/client';

const MODES: Record<string, string> = {
  fast: '快速',
  lite: '快速',
  fast_web_search: '快速联网',
  standard: '普通',
  standard_web_search: '普通联网',
  standard_packaged_experiment: '零食库试验',
  strict: '精准',
  strict_separate: '精准分项',
  strict_web_search: '精准联网',
  gemini35_flash: '精准',
  gemini35_flash_grouped: '精准',
  experimental: '试验分析',
};

const ENGINES = {
  ai_direct: 'AI估算',
  ai_then_db_exact: '标准库校准',
  db_candidates_ai: '数据库候选',
};
type AnalysisEngine = keyof typeof ENGINES;

/** How a meal was looked at. A mode that this app doesn't know counts as the usual one. */
export function executionMode({ payload, result }: AnalysisTask) {
  const given = [payload?.execution_mode, payload?.executionMode, result?.execution_mode].find(
    (mode) => typeof mode === 'string',
  );
  return given !== undefined && Object.hasOwn(MODES, given) ? given : 'standard';
}

/** Where its nutrients come from. */
export function taskAnalysisEngine(task: AnalysisTask): AnalysisEngine {
  const given = task.payload?.analysis_engine ?? task.result?.analysis_engine;
  if (given !== undefined && Object.hasOwn(ENGINES, given)) return given as AnalysisEngine;
  const precise = ['strict', 'strict_separate', 'strict_web_search'].includes(executionMode(task));
  return precise && given !== 'legacy_direct' ? 'db_candidates_ai' : 'ai_direct';
}

export const analysisMode = (task: AnalysisTask) => ({
  mode: MODES[executionMode(task)]!,
  engine: ENGINES[taskAnalysisEngine(task)],
});
